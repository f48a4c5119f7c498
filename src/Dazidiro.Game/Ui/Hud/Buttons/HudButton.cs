using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Where a button of the HUD stands, from left to right in the bar at the bottom.</summary>
public enum HudSlot
{
    Raffle,
    Shop,
    Cards,
    Build,
    Map,
    City,
}

/// <summary>
/// A button in the bar below the junkyard. The feature to which it leads binds it with
/// <see cref="HudButtonBinderExtensions.BindHudButton{TButton}"/> in its level installer.
/// </summary>
public abstract class HudButton(HudSlot slot, string icon, string text, ButtonStyle style) : NavigationButton(icon, text, style)
{
    public HudSlot Slot => slot;

    /// <summary>Until then a press only says why not.</summary>
    protected void LockUntil(IObservable<bool> isUnlocked, IFeedbackBannerModel feedbackBanner, string feedbackTerm, params object[] formatValues)
    {
        isUnlocked.Subscribe(value => Interactable = value).AddTo(Lifetime);
        OnClickNonInteractableAsObservable().Subscribe(() => feedbackBanner.ShowBannerForLocaKey(feedbackTerm, formatValues)).AddTo(Lifetime);
    }

    protected void ShowWhile(IObservable<bool> isVisible) => isVisible.Subscribe(value => Active = value).AddTo(Lifetime);
}

/// <summary>One that opens a screen.</summary>
public abstract class OpenPanelButtonView<TPanel> : HudButton where TPanel : IPanelView
{
    readonly IOpenPanelService panelService;

    protected OpenPanelButtonView(IOpenPanelService panelService, HudSlot slot, string icon, string text, ButtonStyle style) : base(slot, icon, text, style)
    {
        this.panelService = panelService;
        Name = $"Open{typeof(TPanel).Name.Replace("PanelView", "")}";
        OnClickAsObservable().Subscribe(OpenPanel).AddTo(Lifetime);
    }

    protected virtual void OpenPanel() => panelService.OpenPanel<TPanel>();
}

public static class HudButtonBinderExtensions
{
    public static void BindHudButton<TButton>(this Binder binder) where TButton : HudButton => binder.Bind<TButton>().Only<HudButton>();
}
