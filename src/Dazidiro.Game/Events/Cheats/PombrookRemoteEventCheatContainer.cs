using System.ComponentModel;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Events;

[Category("Remote Event")]
public sealed class PombrookRemoteEventCheatContainer(
    IEventDazidiroFeatureModel feature, IStageStateCollectionPersistence stages, IStageSwitchModel stageSwitch) : ICheatContainer
{
    /// <summary>How far the event of the moment is, and when it is announced, begins and ends.</summary>
    [Sort(0)]
    public string Current => feature.Current.Value.FirstOrDefault()?.MetaModel is { } meta
        ? $"{meta.State.Value}: {meta.AnnounceAtUtc:u}, {meta.StartAtUtc:u}, {meta.EndAtUtc:u}" : "none";

    [Sort(0)] public void ToEventDazidiro() => stageSwitch.SwitchToStage(StageId.Event_WildWest, persistAsLastStage: false).Forget();
    [Sort(1)] public void ToNormalDazidiro() => stageSwitch.SwitchToStage(stages.LastStageId.Value, persistAsLastStage: false).Forget();
}
