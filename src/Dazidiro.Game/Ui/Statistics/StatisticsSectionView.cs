using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What one link is, what it manages, and who works there.</summary>
public sealed class StatisticsSectionView : Row
{
    const float PictureSize = 236, FlowRoom = 396;

    public StatisticsSectionView(string picture, string name, string sign, string value, bool isNarrowest = false)
    {
        (Grow, Padding, Spacing) = (1, new(26, 0, 30, 0), 0);
        Gradient = isNarrowest ? FourCornerColor.Of(0xFFE9DF, 0xFFD3C4) : Rgba.Clear;
        Stations = new() { Spacing = 8, Height = 66 };
        var facts = new Column { Grow = 1, Spacing = 6, Children = { new Label(name, UiStyle.Dark(40)),
            new Row { Spacing = 10, Children = { new IconTile(sign, 44), new Label(value,
            UiStyle.Dark(34) with { Color = isNarrowest ? UiStyle.Bad : UiStyle.SoftInk }) } }, Stations } };
        if (isNarrowest) facts.Add(new Row { Spacing = 12, Margin = new(0, 8, 0, 0), Children = { UpgradeButton, WorkersButton } });
        Children.Add([new Picture(picture, PictureSize), new UiNode { Width = FlowRoom }, facts]);
    }

    /// <summary>A tile for each station of the kind; weak ones carry a mark.</summary>
    public Row Stations { get; }

    /// <summary>Leads to the weakest station of the link.</summary>
    public PushButton UpgradeButton { get; } = new(LocalizationService.Localize("Label.Upgrade"), ButtonStyle.Green) { Name = "Upgrade", Height = 96,
        Grow = 1 };

    /// <summary>The other way to widen it.</summary>
    public PushButton WorkersButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Worker) { Name = "Workers", Width = 104, Height = 96 };

    public void AddStation(int number, bool isWeak = false, bool isLocked = false)
    {
        var tile = Stations.Add(new Box(isWeak ? UiStyle.Red : isLocked ? Rgba.Of(0xCBD2E4, 0.55f) : UiStyle.Track, 14)
        {
            Size = new(46, 54), Children = { new Label(number.ToString(LocalizationService.Culture),
                isWeak ? UiStyle.Bright(30) : UiStyle.Dark(30) with { Color = isLocked ? UiStyle.PaleInk : UiStyle.Ink }) { Anchor = Anchor.Fill,
                Align = Align.Centre } },
        });
        if (isWeak) tile.Scale = new(1.12f);
    }
}
