/*
 * Lays out one savegame as a card, from a CloudSaveItem whose values are already clamped and put
 * into words. The constructor builds the whole tree once, from top to bottom: title, yard,
 * progress, three facts and the button. SkyOf picks the colours behind the yard and Fact builds
 * each line of the comparison. Nothing is updated afterwards, so a changed item needs a new view.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>One of the two games, as a player recognises it.</summary>
/// <param name="Yard">Where he is.</param>
/// <param name="Jobs">Done there, of all that there are.</param>
/// <param name="IsNewer">Played later than the other.</param>
/// <param name="HasMore">Played longer than the other.</param>
public sealed record CloudSaveItem(LevelId Yard, int Jobs, int AllJobs, string Begun, string LastPlayed, string Played, bool IsNewer, bool HasMore);

/// <summary>Whose game it is, its yard, how far it is, and the button that keeps it.</summary>
public sealed class CloudSaveSavegameItemView : Column
{
    /// <summary>
    /// The button is made by the caller, who decides what it does, but its height and text style
    /// are overwritten here and it becomes a child of this card. Each card therefore needs a button
    /// of its own.
    /// </summary>
    public CloudSaveSavegameItemView(ICloudSaveStatusLocalizationProvider texts, string device, string title, CloudSaveItem item, PushButton button)
    {
        (Grow, Width, Padding, Spacing) = (1, 460, new(24, 22, 24, 24), 14);
        (Radius, Gradient, Shadow) = (36, UiStyle.Panel, UiStyle.CardShadow);
        (button.Height, button.Face.TextStyle) = (120, UiStyle.Bright(34));
        // The bar takes a fraction: 12 of 40 jobs gives 0.3. The cast to float comes before the
        // division, as whole numbers would give 0 until all is done, and a stage without jobs
        // gives 0 instead of a division by zero. The day a game was begun is not compared, so its
        // row stays plain. The other two marks are independent: one game can be the newer while
        // the other has been played longer.
        Children.Add([
            new Row { Spacing = 12, Height = 96, Justify = Align.Centre, Children = { new Picture(device, 96), new Label(title, UiStyle.Dark(38)) } },
            new Mask
            {
                Height = 372,
                Radius = 28,
                Children =
                {
                    new Box(SkyOf(item.Yard)) { Anchor = Anchor.Fill, TakesTouches = false },
                    new UiNode { Anchor = Anchor.Centre, Size = new(10), Children = { new RaysImage(330) { Color = Rgba.White.Fade(0.45f) } } },
                    new Picture(PictureKeys.Yard(item.Yard), 424) { Anchor = Anchor.Centre, Position = new(0, -12) },
                    new Label(LocalizationService.Localize($"Name.Dazidiro.{(int)item.Yard}"), UiStyle.Bright(46)) { Anchor = Anchor.FillBottom,
                    Margin = new(10, 12), Align = Align.Centre },
                },
            },
            new ProgressBar(UiStyle.Amber, 40) { Value = item.AllJobs > 0 ? (float)item.Jobs / item.AllJobs : 0, Text = $"{item.Jobs}/{item.AllJobs}" },
            new Column
            {
                Spacing = 8,
                Children =
                {
                    Fact(texts.DateCreated, item.Begun, isAhead: false),
                    Fact(texts.LastModified, item.LastPlayed, item.IsNewer),
                    Fact(texts.TotalPlayTime, item.Played, item.HasMore),
                },
            },
            button,
        ]);
    }

    /// <summary>The light of the place.</summary>
    static FourCornerColor SkyOf(LevelId yard) => yard switch
    {
        LevelId.Dazidiro_0 => FourCornerColor.Of(0xBFE6F7, 0x8CC46A),
        LevelId.Dazidiro_1 => FourCornerColor.Of(0xC9F0F2, 0x6FB9C4),
        LevelId.Dazidiro_2 => FourCornerColor.Of(0xFFE3A8, 0xE09A5A),
        LevelId.Dazidiro_3 => FourCornerColor.Of(0xBFDDF5, 0x7FA6D0),
        _ => FourCornerColor.Of(0xDCCBF5, 0x9384CC),
    };

    /// <summary>
    /// Being ahead changes both the background and the colour of the value. The name grows to fill
    /// the row, which pushes the value to its far end.
    /// </summary>
    static Row Fact(string name, string value, bool isAhead) => new()
    {
        Height = 62,
        Padding = new(20, 0),
        Spacing = 10,
        Radius = UiStyle.RowRadius,
        Gradient = isAhead ? FourCornerColor.Of(0xE3F8DA, 0xD0F0C4) : UiStyle.Row,
        Children =
        {
            new Label(name, UiStyle.Dark(29) with { Color = UiStyle.SoftInk, Font = FontFace.Medium }) { Grow = 1 },
            new Label(value, UiStyle.Dark(34) with { Color = isAhead ? Rgba.Of(0x2C8A36) : UiStyle.Ink }),
        },
    };
}
