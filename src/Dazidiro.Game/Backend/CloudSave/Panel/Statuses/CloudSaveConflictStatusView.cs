/*
 * Shows both savegames side by side, each with its button, above a row that explains the drawer
 * and a button for later. The constructor keeps both sides so that Choose can animate them. Choose
 * only plays the animation and changes no status: its caller awaits it and then goes on to the
 * next question.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Two yards, one choice. Both sides look alike and say the same things on the same lines; what is ahead is green.</summary>
public sealed class CloudSaveConflictStatusView : Column
{
    /// <summary>
    /// Shared by moving and shrinking, so that both end together.
    /// </summary>
    const float DrawerSeconds = 0.4f;

    /// <summary>
    /// The buttons arrive with their clicks and countdowns attached; here they are only placed, and
    /// the one for later is sized.
    /// </summary>
    public CloudSaveConflictStatusView(
        ICloudSaveStatusLocalizationProvider texts, CloudSaveItem local, CloudSaveItem cloud, PushButton keepLocal, PushButton takeCloud, PushButton later)
    {
        (Width, Padding, Spacing) = (1024, new(30, 40, 30, 32), 22);
        (Radius, Gradient, Shadow) = (UiStyle.PanelRadius, FourCornerColor.Of(0xEAF5FF, 0xD3E3F8), UiStyle.PanelShadow);
        (later.Height, later.Width, later.AlignSelf) = (100, 420, Align.Centre);
        var soft = UiStyle.Dark(33) with { Color = UiStyle.SoftInk };
        Children.Add([
            new Label(texts.RestoreSaveGame, UiStyle.Dark(58)) { Align = Align.Centre },
            new Label($"{texts.ConflictDetected} {texts.DifferentSavegameDescription}", soft) { Align = Align.Centre, Wraps = true },
            new Row
            {
                Spacing = 24,
                Align = Align.Stretch,
                Children =
                {
                    (Local = new(texts, PictureKeys.Computer, texts.ThisDevice, local, keepLocal)),
                    (Cloud = new(texts, PictureKeys.Cloud, texts.Cloud, cloud, takeCloud)),
                },
            },
            new Row
            {
                Spacing = 16,
                Padding = new(24, 10, 30, 10),
                Radius = UiStyle.RowRadius,
                Gradient = Rgba.White.Fade(0.6f),
                Children = { Drawer, new Label(texts.CancelCloudSaveDescription, soft) { Grow = 1, Wraps = true } },
            },
            later,
        ]);
    }

    /// <summary>
    /// Both sides are assigned within the constructor's list of children.
    /// </summary>
    CloudSaveSavegameItemView Local { get; }
    CloudSaveSavegameItemView Cloud { get; }

    /// <summary>Where the other one goes.</summary>
    Picture Drawer { get; } = new(PictureKeys.Drawer, 120);

    /// <summary>The chosen yard comes forward, the other one goes into the drawer.</summary>
    public async Task Choose(bool cloud)
    {
        // Stops a second choice during the animation. It is not set back, as a card is made anew
        // each time that it is shown.
        Touchable = false;
        var (chosen, other) = cloud ? (Cloud, Local) : (Local, Cloud);
        // Both centres are brought from the window into the parent's coordinates, so that their
        // difference is a way within the parent. With the drawer at (500, 700) and the other side
        // at (760, 400) there, it is (-260, 300).
        var way = other.Parent!.FromWindow(Drawer.WindowCentre) - other.Parent.FromWindow(other.WindowCentre);
        // Growing and flying start together and take 0.4 seconds, the longer of the two. Then the
        // other side vanishes and the drawer's punch adds 0.25, so the caller waits about 0.65
        // seconds, whatever the game's time scale.
        await new Sequence()
            .Append(chosen.ScaleTo(1.06f, 0.2f).Ease(Ease.OutBack))
            .Join(other.MoveTo(way, DrawerSeconds).Ease(Ease.InCubic))
            .Join(other.ScaleTo(0.08f, DrawerSeconds).Ease(Ease.InCubic))
            .Call(() => other.Alpha = 0)
            .Append(Drawer.PunchScale(0.12f, 0.25f, vibrato: 3))
            .Unscaled();
    }
}
