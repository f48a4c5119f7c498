/*
 * Lays out three pairs of icon and text in one of two forms, fixed at construction: small and of
 * set width, or as a full row with a background and arrows between the pairs. The controller reads
 * ShowWorkerStats to pick the matching stats, then writes the texts and the output icon.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a workshop makes of a batch: so much junk, so many seconds, so much cash.</summary>
public sealed class RecycleUpgradeComponentView : Row
{
    const float SmallWidth = 400;

    /// <param name="showWorkerStats">Those of its workers in place of its own, in small.</param>
    public RecycleUpgradeComponentView(bool showWorkerStats)
    {
        ShowWorkerStats = showWorkerStats;
        var (iconSize, textSize) = showWorkerStats ? (40, 32) : (52, 38);
        TrashText = new("", UiStyle.Dark(textSize));
        TimeText = new("", UiStyle.Dark(textSize));
        OutputText = new("", UiStyle.Dark(textSize));
        OutputIcon = new(PictureKeys.Currency(CurrencyType.Cash), iconSize + 6);
        Justify = Align.Centre;
        Children.Add([Part(new IconTile(PictureKeys.Trash, iconSize), TrashText), Part(new IconTile(PictureKeys.Clock, iconSize), TimeText),
            Part(OutputIcon, OutputText)]);
        // The small form ends here, without background or arrows.
        if (showWorkerStats)
        {
            (Width, Spacing) = (SmallWidth, 14);
            return;
        }
        (Grow, MinHeight, Spacing) = (1, UiStyle.TouchTarget, 24);
        (Radius, Gradient) = (UiStyle.RowRadius, UiStyle.Row);
        // Backwards, so that an insertion does not shift the places still to come: arrows go in at
        // 2, then at 1, which gives part, arrow, part, arrow, part. Stopping before 0 keeps one
        // from standing in front.
        for (var i = Children.Count - 1; i > 0; i--) Children.Insert(i, new Picture(PictureKeys.Next, 44) { Tint = UiStyle.PaleInk });

        static Row Part(UiNode icon, Label text) => new() { Spacing = 8, Children = { icon, text } };
    }

    public bool ShowWorkerStats { get; }
    public Label TrashText { get; }
    public Label TimeText { get; }
    public Label OutputText { get; }
    public Picture OutputIcon { get; }
}
