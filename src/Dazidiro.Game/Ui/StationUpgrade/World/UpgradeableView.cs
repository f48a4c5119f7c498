using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>The level of an open station. It turns green, with an arrow, when the player can afford the next one.</summary>
public sealed class UpgradeableView : Row
{
    readonly Picture upgradeArrow = new(PictureKeys.Up, 40), secondArrow = new(PictureKeys.Up, 40) { Position = new(0, -15) },
        worker = new(PictureKeys.Worker, 56);
    readonly Label levelText = new("", UiStyle.Dark(36));
    Tween? jump;

    public UpgradeableView()
    {
        (Height, MinWidth, Padding, Spacing, Justify) = (StationSign.LevelHeight, 110, new(20, 0), 4, Align.Centre);
        (Radius, Shadow, TakesTouches) = (StationSign.LevelHeight / 2, UiStyle.PillShadow, false);
        Children.Add([worker, upgradeArrow, levelText]);
        upgradeArrow.Add(secondArrow);
        (CanUpgrade, CanUpgrade10Times, CanAssignWorker) = (false, false, false);
    }

    public int Level { set => levelText.Text = value.ToString(LocalizationService.Culture); }

    public bool CanUpgrade
    {
        set
        {
            upgradeArrow.Active = value;
            Gradient = value ? UiStyle.Green : UiStyle.Row;
            levelText.Style = value ? UiStyle.Bright(36) : UiStyle.Dark(36);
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
            Width = value ? StationSign.FaceWidth : null;
            (Padding, Justify) = value ? (new Edges(0, 0, 20, 0), Align.End) : (new Edges(20, 0), Align.Centre);
            upgradeArrow.Alpha = value ? 0 : 1;
        }
    }

    /// <summary>A place is free here, and somebody to fill it.</summary>
    public bool CanAssignWorker { set => worker.Active = value; }

    /// <summary>It has got better.</summary>
    public void PlayUpgradeAnimation()
    {
        jump?.Kill(); // a held button is quicker
        Scale = new(1);
        jump = this.PunchScale(0.25f, 0.3f, vibrato: 2);
    }
}
