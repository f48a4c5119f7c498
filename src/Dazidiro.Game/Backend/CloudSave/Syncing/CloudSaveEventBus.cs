using Dazidiro.Analytics;

namespace Dazidiro.Backend;

/// <summary>Lets the makers know how well savegames travel.</summary>
public interface ICloudSaveEventBus
{
    void Publish(CloudSaveDecisionSyncEvent decision);
    void Publish(CloudSaveHealthAlertEvent alert);
}

/// <param name="Trigger">See <see cref="CloudSaveTrigger"/>.</param>
/// <param name="Succeeded">What was decided has been done.</param>
/// <param name="Context">The decision, and the savegame that goes on.</param>
public sealed record CloudSaveSyncPayload(string Trigger, bool Succeeded, IReadOnlyDictionary<string, object> Context) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.CloudSaveSync);
}

public sealed class CloudSaveEventBus(IDataPlatformRelay dataPlatform) : ICloudSaveEventBus
{
    public void Publish(CloudSaveDecisionSyncEvent decision) =>
        dataPlatform.Publish(new CloudSaveSyncPayload(decision.Trigger.ToString(), decision.IsSuccess, new Dictionary<string, object>
        {
            ["Type"] = decision.Decision.ToString(),
            ["CreatedOn"] = decision.MetaData.CreatedAt,
            ["LastModified"] = decision.MetaData.UpdatedAt,
            ["TotalPlayTimeSeconds"] = decision.MetaData.PlayTimeSeconds,
        }));

    public void Publish(CloudSaveHealthAlertEvent alert) => dataPlatform.Publish(new TechnicalHealthAlertPayload("CloudSave" + alert.Type, alert.Context));
}
