/*
 * Listens for missions that leave the collection and works out from their id how far the stage is.
 * Past a limit it sends an event, and a key in the preferences keeps it from being sent again.
 */
using System.Globalization;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Analytics;

/// <summary>Tells the attribution service once of each junkyard that is half done, and of each that is nearly finished.</summary>
public sealed class MarketingProgressionEventModel(
    IMissionCollectionModel missions, IMissionDataProvider missionData, IStageCollectionModel stages, IAttributionKitAnalyticsProvider attribution,
    PlayerPrefsStorage preferences, IDisposer disposer) : IInitializable
{
    public void Initialize() => missions.All.ObserveRemove().Subscribe(removed => Report(removed.Value.MissionId)).AddTo(disposer);

    void Report(int missionId)
    {
        var count = missionData.GetMissionIds().Length;
        // Without missions the division would give infinity for a positive id, and both events
        // would go out.
        if (count == 0) return;
        // With 40 missions, id 20 gives 0.5 and reports nothing, 21 gives 0.525 and reports the
        // first event, 39 gives 0.975 and asks for both.
        var progress = (float)missionId / count;
        if (progress > 0.5f) ReportOnce(MarketingEvent.AKDazidiro50PercentCompletion);
        if (progress > 0.95f) ReportOnce(MarketingEvent.AKDazidiro95PercentCompletion);
    }

    void ReportOnce(MarketingEvent marketingEvent)
    {
        // The formatted name is both the event and the key that marks it as sent.
        var name = string.Format(CultureInfo.InvariantCulture, marketingEvent.GetStringRepresentation()!, (int)stages.CurrentId.Value);
        if (preferences.HasKey(name)) return;
        attribution.TrackEvent(name);
        preferences.SetInt(name, 1);
    }
}
