using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>
/// The level of an open station. It turns green, with an arrow, when the player can afford the next one. While there is nothing to
/// do for him, it is a small number that leaves the station in sight.
/// </summary>
public sealed class UpgradeableView : Row
{
    const float QuietHeight = 44;

    readonly Picture upgradeArrow = new(PictureKeys.Up, 40) { Active = false }, secondArrow = new(PictureKeys.Up, 40) { Position = new(0, -15) },
        worker = new(PictureKeys.Worker, 56) { Active = false };
    readonly Label levelText = new("", UiStyle.Dark(36));
    bool hasFace;
    Tween? jump;

    public UpgradeableView()
    {
        (Spacing, Shadow, TakesTouches) = (4, UiStyle.PillShadow, false);
        Children.Add([worker, upgradeArrow, levelText]);
        upgradeArrow.Add(secondArrow);
        CanUpgrade10Times = false;
        Arrange();
    }

    public int Level { set => levelText.Text = value.ToString(LocalizationService.Culture); }

    public bool CanUpgrade
    {
        set
        {
            upgradeArrow.Active = value;
            Arrange();
        }
    }

    /// <summary>It gets a second arrow.</summary>
    public bool CanUpgrade10Times
    {
        set
        {
            secondArrow.Active = value;
            upgradeArrow.Position = new(0, value ? 8 : 0);
        }
    }

    /// <summary>Somebody new waits here: his face takes the place of the arrow.</summary>
    public bool HasFace
    {
        set
        {
            hasFace = value;
            Arrange();
        }
    }

    /// <summary>A place is free here, and somebody to fill it.</summary>
    public bool CanAssignWorker
    {
        set
        {
            worker.Active = value;
            Arrange();
        }
    }

    /// <summary>It has got better.</summary>
    public void PlayUpgradeAnimation()
    {
        jump?.Kill(); // a held button is quicker
        Scale = new(1);
        jump = this.PunchScale(0.25f, 0.3f, vibrato: 2);
    }

    void Arrange()
    {
        var (canUpgrade, isQuiet) = (upgradeArrow.Active, !upgradeArrow.Active && !worker.Active && !hasFace);
        (Height, MinWidth) = isQuiet ? (QuietHeight, 64) : (StationSign.LevelHeight, 110);
        Width = hasFace ? StationSign.FaceWidth : null;
        (Padding, Justify) = hasFace ? (new Edges(0, 0, 20, 0), Align.End) : (new Edges(isQuiet ? 14 : 20, 0), Align.Centre);
        (Radius, Gradient) = (Height.Value / 2, canUpgrade ? UiStyle.Green : UiStyle.Row);
        levelText.Style = canUpgrade ? UiStyle.Bright(36) : UiStyle.Dark(isQuiet ? 28 : 36);
        upgradeArrow.Alpha = hasFace ? 0 : 1;
    }
}
