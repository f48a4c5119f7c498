/*
 * Lays out the whole season screen in one constructor, on a centred page 1080 wide. Fixed offsets
 * stack picture, hem, progress card, track heads and the scrolling SeasonTracks from the top down,
 * while the fade and the task button hang from the bottom. The caller hands in finished texts and
 * numbers, and reaches CloseButton, TaskButton and TaskBadge through the properties. Progress is
 * not observed here, so the layout shows what was passed in.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>
/// Decides what SeasonTracks.Cell lays over the prizes; Unreached adds nothing to the plain tiles.
/// </summary>
public enum TrackState
{
    Unreached,
    Claimable,
    Claimed,
    Locked,
}

/// <param name="Level">As it is shown, from 1 on.</param>
/// <param name="Gold">One or two.</param>
public sealed record SeasonStep(int Level, PrizeFace Free, PrizeFace Silver, PrizeFace[] Gold);

/// <summary>The ladder of a season: a picture that tells which one it is, how far one has come, and three tracks side by side.</summary>
public sealed class SeasonView : UiNode
{
    /// <summary>
    /// These depend on each other: the card ends at 586 + 146 = 732, the heads run from 758 to 894,
    /// and the rows begin at 896. Whoever changes one height must move what is below.
    /// </summary>
    const float PictureHeight = 540, HemHeight = 56, CardTop = 586, HeadsTop = 758, RowsTop = 896, FootHeight = 190;

    /// <param name="stamps">How many one has for the next level, and needs.</param>
    /// <param name="progress">The same for the bar.</param>
    /// <param name="prices">Of the silver and the gold track; null if one has it.</param>
    public SeasonView(SeasonTheme theme, IReadOnlyList<SeasonStep> steps, int reached, string time, string stamps, float progress,
        (string? Silver, string? Gold) prices)
    {
        Anchor = Anchor.Fill;
        Add(new Box(theme.Ground) { Anchor = Anchor.Fill });
        var page = Add(new UiNode { Anchor = new(new(0.5f, 0), new(0.5f, 1), new(0.5f, 0)), Width = 1080 });
        page.Add(new SeasonTracks(theme, steps, reached) { Anchor = Anchor.Fill, Margin = new(0, RowsTop, 0, 0) });
        page.Add(new WidePicture(theme.Picture, 1080, PictureHeight));
        page.Add(new Hem(theme) { Anchor = Anchor.Top, Position = new(0, PictureHeight - HemHeight / 2) });

        page.Add(new Label(theme.Name, new TextStyle(108) { Outline = theme.TitleLine, OutlineWidth = 0.17f }) { Position = new(40, 34), Width = 860,
            Height = 128, Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFEFC0) });
        page.Add(new TimePill(time, 36) { Position = new(44, 168) });
        CloseButton = page.Add(PushButton.Close());
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 28));

        // Height is cleared so that the anchor can stretch the bar over its holder, which is 52
        // high and takes the width left between the two stamps.
        var bar = new ProgressBar(theme.Accent, 52) { Anchor = Anchor.Fill, Height = null, Value = progress, Text = stamps };
        page.Add(new Row
        {
            Anchor = Anchor.FillTop, Position = new(0, CardTop), Margin = new(UiStyle.ScreenMargin, 0), Height = 146, Padding = new(22, 0), Spacing = 18,
                Align = Align.Centre,
            Gradient = UiStyle.Paper, Radius = 44, Shadow = UiStyle.PanelShadow,
            Children = { new LevelStamp(reached, theme, true, 124), new UiNode { Grow = 1, Height = 52, Children = { bar } },
                new LevelStamp(reached + 1, theme, false, 124) },
        });

        page.Add(new Row
        {
            Anchor = Anchor.FillTop, Position = new(0, HeadsTop), Margin = new(SeasonTracks.RailWidth, 0, SeasonTracks.Side, 0), Height = 136,
                Spacing = SeasonTracks.Gap, Align = Align.Stretch,
            Children = { new TrackHead(LocalizationService.Localize("Label.Free"), SeasonTracks.Free),
                new TrackHead(LocalizationService.Localize("Label.Pass.Premium"), SeasonTracks.Silver, prices.Silver),
                new TrackHead(LocalizationService.Localize("Label.Pass.Ultimate"), SeasonTracks.Gold, prices.Gold) },
        });

        // The fade goes from clear to the lower colour of the ground, so that rows vanish behind
        // the buttons; it takes no touches, which are meant for the list.
        var dark = theme.Ground.BottomLeft;
        page.Add(new Box(FourCornerColor.Vertical(dark.Fade(0), dark)) { Anchor = Anchor.FillBottom, Height = FootHeight + 70, TakesTouches = false });
        // TaskBadge can be used here because property initializers run before the constructor
        // body.
        TaskButton = new("", ButtonStyle.Green) { Width = 620, Height = 136, Children = { TaskBadge } };
        TaskButton.Face.Put(new Picture(PictureKeys.Jobs, 104));
        TaskButton.Face.Put(new Label(LocalizationService.Localize("Panel.SeasonPass.Tasks.Title"), UiStyle.Bright(56)));
        page.Add(new Row { Anchor = Anchor.Bottom, Position = new(0, -34), Spacing = 22,
            Children = { new PushButton("", ButtonStyle.Gray, PictureKeys.Info) { Width = 136, Height = 136 }, TaskButton } });
    }

    public PushButton CloseButton { get; }
    public PushButton TaskButton { get; }

    /// <summary>How many tasks are done and wait.</summary>
    public AlertBadge TaskBadge { get; } = new("") { Active = false };

    /// <summary>The edge of a cloth, as it lies on jam.</summary>
    sealed class Hem : UiNode
    {
        /// <summary>
        /// 71 scallops of 72 make 5112, far beyond the page of 1080, so that the hem also covers
        /// wider screens.
        /// </summary>
        const int EachSide = 35;
        const float Scallop = 72;

        public Hem(SeasonTheme theme)
        {
            // The node is one scallop wide, so that the top anchor puts scallop 0 in the middle
            // and the others spread evenly to both sides.
            Size = new(Scallop, HemHeight);
            // The remainder is compared with 0 because it is -1 for odd negative numbers. The 2
            // extra units of width let neighbours overlap without a seam.
            for (var i = -EachSide; i <= EachSide; i++)
                Add(new Box(i % 2 == 0 ? theme.Cloth.One : theme.Cloth.Other, HemHeight / 2) { Position = new(i * Scallop, 0),
                    Size = new(Scallop + 2, HemHeight + 16), Shadow = SoftShadow.Of(8, 0.2f), TakesTouches = false });
        }
    }
}
