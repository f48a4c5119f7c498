/*
 * Debug commands for the event: two queue its panels, and one raises the wheel's level straight in
 * the persistence, past any price. The installer binds the container through DebugInstaller, which
 * is given the build info.
 */
using System.ComponentModel;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Events;

[Category("Event Dazidiro")]
sealed class EventDazidiroCheatContainer(IOpenPanelService panels, IEventDazidiroPersistence persistence) : ICheatContainer
{
    [Sort(0)] public void OpenAnnouncePanel() => panels.EnqueuePanelSafe<EventDazidiroAnnouncementPanelView>(0);
    [Sort(1)] public void OpenLuckyWheelPanel() => panels.EnqueuePanelSafe<LuckyWheelPanelView>(0);

    /// <summary>Without paying.</summary>
    [Sort(2)] public void LevelUpLuckyWheel() => persistence.RngLevel.Value++;
}

sealed class EventDazidiroCheatInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder) => binder.Bind<EventDazidiroCheatContainer>();
}
