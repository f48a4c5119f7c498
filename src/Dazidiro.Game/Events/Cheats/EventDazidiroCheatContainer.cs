/*
 * Puts debug buttons for the event yard into the cheat menu: two queue its panels and one raises
 * the saved wheel level, while the installer binds them beside the mission cheats.
 */
using System.ComponentModel;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>For whoever is at the event.</summary>
[Category("Event Dazidiro")]
public sealed class EventDazidiroCheatContainer(IPanelManagementService panels, IEventDazidiroPersistence persistence) : ICheatContainer
{
    [Sort(0)] public void OpenAnnouncePanel() => panels.EnqueuePanelSafe<EventDazidiroAnnouncementPanelView>(priority: 0);
    [Sort(1)] public void OpenLuckyWheelPanel() => panels.EnqueuePanelSafe<LuckyWheelPanelView>(priority: 0);
    /// <summary>
    /// The property writes back to the savegame, so the raised level stays after the session.
    /// </summary>
    [Sort(2)] public void LevelUpLuckyWheel() => persistence.RngLevel.Value++;
}

public sealed class EventDazidiroCheatInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<EventDazidiroCheatContainer>();
        binder.Bind<MissionsCheatContainer>();
    }
}
