using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public interface IRewardedVideoButtonView
{
    AdLocation AdLocation { get; }
    IButton AdButton { get; }

    /// <summary>Lies over it while there is no commercial.</summary>
    IButton ButtonOverlay { get; }

    /// <summary>What stands there in place of "Take".</summary>
    string OverwriteAvailableButtonText { set; }
    string OverwriteUnavailableButtonText { set; }
}

/// <summary>
/// Brings something for a commercial. What it knows comes from an <see cref="IRewardedVideoButtonController"/>; how it looks is
/// its own matter.
/// </summary>
public abstract class AbstractRewardedVideoButtonView(AdLocation adLocation) : UiNode, IRewardedVideoButtonView
{
    string availableText = "", unavailableText = "";
    bool availableTextOverwritten, unavailableTextOverwritten;

    public AdLocation AdLocation => adLocation;
    public abstract IButton AdButton { get; }
    public abstract IButton ButtonOverlay { get; }

    /// <summary>There is a commercial.</summary>
    public bool IsAvailable { get; set => Change(ref field, value); }

    /// <summary>It takes no commercial.</summary>
    public bool IsFree { get; set => Change(ref field, value); }

    /// <summary>The player waits for one.</summary>
    public bool IsLoading { get; set => Change(ref field, value); }

    /// <summary>Its owner has reasons of his own.</summary>
    public bool IsLocked { get; set => Change(ref field, value); }

    /// <summary>None is there, but the player may wait for one.</summary>
    public bool ShowOverlay { get; set => Change(ref field, value); }

    public string AvailableButtonText
    {
        set
        {
            if (!availableTextOverwritten) Change(ref availableText, value);
        }
    }

    public string UnavailableButtonText
    {
        set
        {
            if (!unavailableTextOverwritten) Change(ref unavailableText, value);
        }
    }

    public string OverwriteAvailableButtonText
    {
        set
        {
            availableTextOverwritten = true;
            Change(ref availableText, value);
        }
    }

    public string OverwriteUnavailableButtonText
    {
        set
        {
            unavailableTextOverwritten = true;
            Change(ref unavailableText, value);
        }
    }

    protected bool CanBePressed => IsAvailable || ShowOverlay || IsFree;
    protected bool IsWaiting => IsLoading && !ShowOverlay && !IsFree;
    protected string Text => CanBePressed ? availableText : unavailableText;

    protected abstract void Refresh();

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Refresh();
    }
}

/// <summary>The player waits for a film.</summary>
sealed class TurningReel(float size) : Picture(PictureKeys.Cycle, size)
{
    const float DegreesPerSecond = 180;

    protected override void OnUpdate() => Rotation = new(0, 0, (float)(Tree!.Clock.UnscaledTime * DegreesPerSecond % 360));
}
