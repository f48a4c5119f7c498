/*
 * Shows one link as a wide button: picture, a gap for the chute, then name, value, station tiles
 * and the two upgrade ways. The station type is fixed at construction; picture, value,
 * IsBottleneck and the tiles are set again from outside at each refresh. ShowStations builds tiles
 * only when their number changes and otherwise just hands them new states, which Tile turns into
 * colour and size.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What one link is, what it manages, and who works there. A tap unfolds its stations.</summary>
public sealed class StatisticsSectionView : ReactiveButton
{
    const float PictureSize = 236, FlowRoom = 396, TilesRoom = 336, TileWidth = 46, TileGap = 8;

    static readonly FourCornerColor TooNarrow = FourCornerColor.Of(0xFFE9DF, 0xFFD3C4);

    readonly Label name = new("", UiStyle.Dark(40));
    readonly Row stations = new() { Spacing = TileGap, Height = 62 }, ways;

    public StatisticsSectionView(StationType stationType, string sign)
    {
        StationType = stationType;
        Name = $"{stationType}";
        Gradient = Rgba.Clear;
        name.SetText(() => LocalizationService.Localize($"Panel.Statistics.{stationType}"));
        UpgradeButton.Face.SetText(() => LocalizationService.Localize("Label.Upgrade"));
        ways = new() { Spacing = 12, Margin = new(0, 8, 0, 0), Active = false, Children = { UpgradeButton, OpenWorkerManagementButton } };
        // The empty node of FlowRoom keeps the stretch free over which StatisticsPanelView lays
        // the chute.
        Add(new Row { Anchor = Anchor.Fill, Padding = new(26, 0, 30, 0), Children = { Picture, new UiNode { Width = FlowRoom },
            new Column { Grow = 1, Spacing = 6,
            Children = { name, new Row { Spacing = 10, Children = { new IconTile(sign, 44), ValueText } }, stations, ways } },
            } });
        Add(new ButtonSoundComponent { Button = this });
    }

    public StationType StationType { get; }
    public Picture Picture { get; } = new(null, PictureSize);
    public Label ValueText { get; } = new("", UiStyle.Dark(34));

    /// <summary>Leads to the weakest station of the link.</summary>
    public PushButton UpgradeButton { get; } = new("", ButtonStyle.Green) { Name = "Upgrade", Height = 96, Grow = 1 };

    /// <summary>The other way to widen it.</summary>
    public PushButton OpenWorkerManagementButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Worker) { Name = "Workers", Width = 104, Height = 96 };

    /// <summary>It holds the yard up: only then it is red and has buttons.</summary>
    public bool IsBottleneck
    {
        // Sets colour, buttons and text in both directions, so a link that no longer holds the
        // yard up loses its red at the next refresh.
        set
        {
            Gradient = value ? TooNarrow : Rgba.Clear;
            ways.Active = value;
            ValueText.Style = ValueText.Style with { Color = value ? UiStyle.Bad : UiStyle.SoftInk };
        }
    }

    /// <summary>A tile for each station of the kind.</summary>
    public void ShowStations(IReadOnlyList<StationState> states)
    {
        if (stations.Children.Count != states.Count)
        {
            // Goes over a copy, since destroying a tile takes it out of Children.
            foreach (var old in stations.Children.ToArray()) old.Destroy();
            // Up to six tiles keep the full 46 units; eight get (336 - 7 * 8) / 8 = 35 each, so
            // the row never outgrows its room.
            var width = MathF.Min(TileWidth, (TilesRoom - TileGap * (states.Count - 1)) / states.Count);
            for (var i = 0; i < states.Count; i++) stations.Add(new Tile(i + 1, width));
        }
        // The cast holds because only the loop above adds to this row.
        for (var i = 0; i < states.Count; i++) ((Tile)stations.Children[i]).State = states[i];
    }

    sealed class Tile : Box
    {
        readonly Label number;

        public Tile(int number, float width) : base(UiStyle.Track, 14)
        {
            (Size, TakesTouches) = (new(width, 54), false);
            this.number = Add(new Label($"{number}", UiStyle.Dark(30)) { Anchor = Anchor.Fill, Align = Align.Centre });
        }

        public StationState State
        {
            set
            {
                // Gradient, text style and scale are set for each state, so nothing of the weak
                // look stays when a tile changes back.
                Gradient = value switch { StationState.Weak => UiStyle.Red, StationState.Locked => Rgba.Of(0xCBD2E4, 0.55f), _ => UiStyle.Track };
                number.Style = value == StationState.Weak ? UiStyle.Bright(30)
                    : UiStyle.Dark(30) with { Color = value == StationState.Locked ? UiStyle.PaleInk : UiStyle.Ink };
                Scale = new(value == StationState.Weak ? 1.12f : 1);
            }
        }
    }
}

public enum StationState
{
    Open,
    Locked,

    /// <summary>Open, and too weak for what the yard needs of it.</summary>
    Weak,
}
