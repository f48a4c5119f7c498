/*
 * Checks that a milestone reached in the event stage is reported with the id of the running event.
 * Cash is given to reach it, and the same id must be among the values that go with UI
 * interactions.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Events.Tests;

public sealed class EventYardReportTests
{
    [Fact]
    public async Task What_is_reported_from_the_event_yard_says_which_event_it_was()
    {
        await using var yard = EventYard.Start();
        var id = yard.Resolve<IEventDazidiroModel>().MetaModel.Id;
        var reports = new List<ProgressionMilestoneEventPayload>();
        // Subscribed before the cash is given, or the reports of the next second would be missed.
        using var listening = yard.Resolve<IProgressionMilestoneEventBus>().OnEvent.Subscribe(reports.Add);

        yard.Give(CurrencyType.Cash, 8e6);
        yard.Game.Run(TimeSpan.FromSeconds(1));

        Assert.All(reports, report => Assert.Equal("MilestoneCompleteMilestoneEventDazidiro", report.ProgressionMilestone));
        // Compared in order, so a key that moves fails as well as one that is missing.
        Assert.Equal(
            ["EventDazidiroMilestoneId", "PrestigeId", "CityId", "StageProgressMilestone", "TruckTransferPerSecond", "RecycleBurnPerSecond",
                "EventDazidiroPombrookId", "EventDazidiroCurrentMilestone", "EventDazidiroPurchasedStatue"],
            reports[0].Context.Keys);
        Assert.Equal(id, reports[0].Context["EventDazidiroPombrookId"]);
        Assert.Equal(id, yard.Resolve<IUiInteractionPayloadRegistry>().PayloadContextAdditionalValues["EventDazidiroPombrookId"]);
    }
}
