using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a workshop makes of a batch: so much junk, so many seconds, so much cash.</summary>
public sealed class RecycleUpgradeComponentView : Row
{
    /// <param name="showWorkerStats">Those of its workers in place of its own.</param>
    public RecycleUpgradeComponentView(bool showWorkerStats)
    {
        ShowWorkerStats = showWorkerStats;
        Radius = UiStyle.RowRadius;
        Gradient = UiStyle.Row;
        Padding = new(24, 14);
        Spacing = 14;
        Justify = Align.Centre;
        Children.Add([
            new IconTile(PictureKeys.Trash, 52), TrashText, Arrow(),
            new IconTile(PictureKeys.Clock, 52), TimeText, Arrow(),
            OutputIcon, OutputText,
        ]);
    }

    public bool ShowWorkerStats { get; }
    public Label TrashText { get; } = Number();
    public Label TimeText { get; } = Number();
    public Label OutputText { get; } = Number();
    public Picture OutputIcon { get; } = new(PictureKeys.Currency(CurrencyType.Cash), 58);

    static Label Number() => new("", UiStyle.Dark(38));
    static Picture Arrow() => new(PictureKeys.Next, 44) { Tint = UiStyle.PaleInk, Margin = new(10, 0) };
}
