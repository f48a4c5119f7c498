using System.ComponentModel;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Events;

[Category("Remote Event")]
public sealed class PombrookRemoteEventCheatContainer(IStageStateCollectionPersistence stages, IStageSwitchModel stageSwitch) : ICheatContainer
{
    [Sort(0)] public void ToEventDazidiro() => stageSwitch.SwitchToStage(StageId.Event_WildWest, persistAsLastStage: false).Forget();
    [Sort(1)] public void ToNormalDazidiro() => stageSwitch.SwitchToStage(stages.LastStageId.Value, persistAsLastStage: false).Forget();
}
