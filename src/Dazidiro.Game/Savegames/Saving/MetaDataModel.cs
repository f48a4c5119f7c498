namespace Dazidiro.Savegames;

/// <summary>Stamps every save with its time and with the game that wrote it.</summary>
public sealed class MetaDataModel
{
    public MetaDataModel(
        IMetadataPersistence metaData, IClientInfoService client, ISavegameScheduler scheduler, ITimeService timeService, IDisposer disposer) =>
        scheduler.OnBeforeSaving.Subscribe(_ =>
        {
            metaData.UpdatedAtUtc = timeService.UtcNow;
            metaData.ClientVersion = client.Version;
            metaData.ClientBuild = client.Build;
            metaData.PlayTimeTicks = (metaData.UpdatedAtUtc - metaData.CreatedAtUtc).Ticks;
        }).AddTo(disposer);
}
