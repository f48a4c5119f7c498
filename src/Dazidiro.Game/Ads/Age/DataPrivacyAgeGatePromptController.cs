/*
 * Connects one prompt view with the privacy service and the analytics milestones. The constructor
 * subscribes to whichever controls the view has, each change recomputes whether the button may be
 * pressed, and a valid click completes the task that AgeGate awaits. Clicks on the disabled button
 * only feed the analytics.
 */
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Lets the player go on as soon as he has given an answer that will do, and reports how he gets there.</summary>
public sealed class DataPrivacyAgeGatePromptController
{
    readonly DataPrivacyAgeGatePromptView view;
    readonly IDataPrivacyService privacy;
    readonly IDataPrivacyMilestones milestones;
    readonly TaskCompletionSource confirmed = new();
    /// <summary>
    /// Set once the player has tried the disabled button with an answer that says he is too young,
    /// and never cleared, so that a later confirmation can be reported as a changed answer.
    /// </summary>
    bool disabledConfirmTriedWithUnderAgeInfo;
    int attempt = 1;

    public DataPrivacyAgeGatePromptController(DataPrivacyAgeGatePromptView view, IDataPrivacyService privacy, IDataPrivacyMilestones milestones)
    {
        this.view = view;
        this.privacy = privacy;
        this.milestones = milestones;
        if (view.AgeSlider is { } slider)
        {
            slider.Changed += OnAgeSliderValueChanged;
            slider.Touched += milestones.PublishAgeGateSliderInteractedEvent;
        }
        foreach (var toggle in (ReadOnlySpan<ReactiveToggle?>)[view.AboveAgeToggle, view.PrivacyPolicyToggle])
            toggle?.IsOnAsReactiveProperty.SubscribeBlind(OnAnyToggleChanged).AddTo(view.Lifetime);
        // Comes after the toggle subscriptions, so the button starts disabled even if one of them
        // has already called back.
        view.SetConfirmAvailability(false);
        view.ConfirmButton.OnClickAsObservable().Subscribe(OnConfirmButtonClicked).AddTo(view.Lifetime);
        view.ConfirmButton.OnClickNonInteractableAsObservable().Subscribe(OnDisabledConfirmButton).AddTo(view.Lifetime);
    }

    public Task WaitForAgeConsent() => confirmed.Task;

    /// <summary>0 if he was not asked for a number.</summary>
    public int GetCurrentAge() => view.AgeSlider?.Age ?? 0;

    void OnAgeSliderValueChanged(float _)
    {
        view.SetAgeText(GetCurrentAge());
        view.SetConfirmAvailability(privacy.IsAgeAboveThreshold(GetCurrentAge()));
    }

    /// <summary>
    /// A missing policy switch counts as agreed, a missing age switch as not. With the age switch
    /// on and no policy switch, the button is available.
    /// </summary>
    void OnAnyToggleChanged() => view.SetConfirmAvailability(view.AboveAgeToggle is { IsOn: true } && view.PrivacyPolicyToggle is null or { IsOn: true });

    void OnConfirmButtonClicked()
    {
        if (disabledConfirmTriedWithUnderAgeInfo) milestones.PublishAgeInfoModifiedAfterDisabledConfirmTriedEvent();
        // TrySetResult lets a second click pass without an exception, where SetResult would throw.
        confirmed.TrySetResult();
    }

    void OnDisabledConfirmButton()
    {
        if (view.AgeSlider is not null)
        {
            milestones.PublishAgeGateDisabledConfirmTriedEvent(GetCurrentAge(), attempt++);
            // Age 0 does not count as an answer: a try at 0 leaves the flag as it was, a try at 12
            // sets it.
            disabledConfirmTriedWithUnderAgeInfo |= GetCurrentAge() > 0;
        }
        else disabledConfirmTriedWithUnderAgeInfo |= view is { PrivacyPolicyToggle.IsOn: true, AboveAgeToggle.IsOn: false };
    }
}
