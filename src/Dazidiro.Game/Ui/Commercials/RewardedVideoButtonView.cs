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
/// Brings something for a commercial. Purple shows a short film, gold is free, a turning reel waits for a film. What is
/// more than its looks comes from an <see cref="IRewardedVideoButtonController"/>.
/// </summary>
public sealed class RewardedVideoButtonView : UiNode, IRewardedVideoButtonView
{
    const float DegreesPerSecond = 180;

    readonly PushButton button = new("", ButtonStyle.Purple, PictureKeys.Play) { Anchor = Anchor.Fill };
    readonly ReactiveButton overlay = new(Rgba.Clear, UiStyle.ButtonRadius) { Anchor = Anchor.Fill };
    readonly Box loading = new(UiStyle.Track, UiStyle.ButtonRadius) { Anchor = Anchor.Fill };
    readonly Picture reel = new(PictureKeys.Cycle, 72) { Anchor = Anchor.Centre, Tint = UiStyle.SoftInk };
    string availableText = "", unavailableText = "";
    bool availableTextOverwritten, unavailableTextOverwritten;

    public RewardedVideoButtonView(AdLocation adLocation, string name = "Watch")
    {
        (AdLocation, Name) = (adLocation, name);
        (MinHeight, MinWidth) = (UiStyle.TouchTarget, UiStyle.TouchTarget);
        loading.Add(reel);
        Children.Add([button, loading, overlay]);
        Refresh();
    }

    public AdLocation AdLocation { get; }
    public IButton AdButton => button;
    public IButton ButtonOverlay => overlay;
    public ButtonFace Face => button.Face;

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

    protected override void OnUpdate()
    {
        if (loading.Active) reel.Rotation = new(0, 0, (float)(Tree!.Clock.UnscaledTime * DegreesPerSecond % 360));
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Refresh();
    }

    void Refresh()
    {
        var canBePressed = IsAvailable || ShowOverlay || IsFree;
        loading.Active = IsLoading && !ShowOverlay && !IsFree;
        button.Active = !loading.Active;
        button.Interactable = canBePressed && !IsLocked;
        overlay.Active = ShowOverlay && !IsLocked;
        button.Text = canBePressed ? availableText : unavailableText;
        button.Icon = IsFree ? null : PictureKeys.Play;
        button.Face.ButtonStyle = IsFree ? ButtonStyle.Gold : ButtonStyle.Purple;
    }
}
