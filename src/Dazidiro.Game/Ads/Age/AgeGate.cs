/*
 * Decides whether the player still has to be asked for his age, and asks him. IsWanted weighs the
 * config, the stored age and, during an A/B test, the player's group. Ask checks none of this, so
 * a caller has to consult IsWanted first. It then shows the configured view, lets a controller
 * wait for the answer and stores the age.
 */
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Asks the player once how old he is, where that has to be known.</summary>
public sealed class AgeGate(
    IDataPrivacyService privacy, IDataPrivacyMilestones milestones, IDataPrivacyConfig config, IClientAbTestingService tests,
    [Id(AgeGateForm.Slider)] IViewFactory<DataPrivacyAgeGatePromptView> sliders,
    [Id(AgeGateForm.Toggles)] IViewFactory<DataPrivacyAgeGatePromptView> toggles, UiTree tree, ITimeService timeService)
{
    const string AGE_GATE_AB_TESTING_NAME = "AgeGate";

    /// <exception cref="FormatException">The dates of the test cannot be read.</exception>
    public bool IsWanted(bool isFirstTimeInstall)
    {
        var isMissing = config.IsAgeGateEnabled && !privacy.HasPlayerAgeStored && (!config.ShowAgeGateOnlyAtFirstInstall || isFirstTimeInstall);
        if (!config.IsAbTesting) return isMissing;
        if (!config.IsAbTestingTime(timeService.UtcNow)) return isMissing && config.IsAllowingAgeGateOutsideAbTestingTimes;
        // The order matters: IsInTestGroup registers the test and publishes an event, so it must
        // run only for players who would be asked at all.
        return isMissing && IsInTestGroup();
    }

    public async Task Ask()
    {
        using var opening = new DisposalScope();
        var view = (config.AgeGatePanel == AgeGateForm.Slider ? sliders : toggles).Instantiate(opening, tree[UiLayer.Overlay]);
        var controller = new DataPrivacyAgeGatePromptController(view, privacy, milestones);
        milestones.PublishAgeGateOpenedEvent();
        await controller.WaitForAgeConsent();
        // The toggle form has no slider, so the age passed on there is 0.
        privacy.SetPlayerAge(controller.GetCurrentAge());
        milestones.PublishAgeGateClosedEvent();
    }

    bool IsInTestGroup()
    {
        // Only the variant true is registered, with null as control. A player whose variant is
        // null therefore counts as outside the group and is not asked.
        tests.RegisterClientAbTest(AGE_GATE_AB_TESTING_NAME, [new BoolClientAbTestingVariant(true)], controlVariant: null);
        tests.PublishAbTestingEvent(AGE_GATE_AB_TESTING_NAME, isPublishedImmediately: true, isExcludingMetaData: !config.CacheAnalyticsEventsOnly);
        return !tests.IsClientVariantNull(AGE_GATE_AB_TESTING_NAME);
    }
}
