using System.ComponentModel;
using Dazidiro.Economy;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Events;

[Category("Remote Event")]
public sealed class PombrookRemoteEventCheatContainer(
    IEventDazidiroFeatureModel feature, IEventRepository<EventDazidiroAppearance> events, IStageStateCollectionPersistence stages,
    IStageSwitchModel stageSwitch, ILogger logger) : ICheatContainer
{
    /// <summary>How far the event of the moment is, and when it is announced, begins and ends.</summary>
    [Sort(0)]
    public string Current => feature.Current.Value.FirstOrDefault()?.MetaModel is { } meta
        ? $"{meta.State.Value}: {meta.AnnounceAtUtc:u}, {meta.StartAtUtc:u}, {meta.EndAtUtc:u}" : "none";

    /// <summary>All that the service has sent, also those to come.</summary>
    [Sort(0)]
    public void LogEvents() =>
        logger.Log(LogLevel.Information, "Events:\n" + events.RemoteEvents.Values.OrderBy(one => one.StartAt).ToMultiLineString());

    [Sort(0)] public void ToEventDazidiro() => stageSwitch.SwitchToStage(StageId.Event_WildWest, persistAsLastStage: false).Forget();
    [Sort(1)] public void ToNormalDazidiro() => stageSwitch.SwitchToStage(stages.LastStageId.Value, persistAsLastStage: false).Forget();
}
