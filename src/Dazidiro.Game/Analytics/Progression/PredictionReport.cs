using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Analytics;

/// <summary>Notes once in which groups the service sees a player, so that it can be compared with what he does from then on.</summary>
public sealed class PredictionReport(
    IStageMilestonePersistence milestones, ICurrentStage stage, IPombrookAPI api, IMistravenAnalyticsProvider analytics, ITimeService time,
    IDisposer disposer) : IInitializable
{
    const string PredictionId = "PlayerSegments";
    const int PredictionVersion = 1;

    public void Initialize()
    {
        if ((int)stage.CurrentId.Value != MarketingEventConstants.ProgressionBankId) return;
        milestones.HighestCompletedMilestoneId.RegisterIncrease().Where(id => id == MarketingEventConstants.ProgressionMilestoneId)
            .SubscribeBlind(Ask).AddTo(disposer);
    }

    async Task Ask()
    {
        var asked = time.UtcNow;
        try
        {
            var answer = await api.Account.GetSegments();
            string[] groups = [.. answer.Response?.currentPlayerSegments.Select(group => group.segmentId) ?? []];
            analytics.OnMistravenEvent(
                new PredictionReceivedPayload(PredictionId, PredictionVersion, groups.Length, asked, answer.WebResponse.HttpCode, groups));
        }
        catch (PBException)
        {
            // Without a network or an account nobody foretells anything.
        }
    }
}
