using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.App;

// In the place of services that the game can start without: each says at once that all is well.

/// <summary>Nobody reminds the player.</summary>
sealed class NoReminders : ILocalPushNotificationService, ILocalPushNotificationsPermissionModel
{
    public IReadOnlyReactiveProperty<bool> IsEnabled { get; } = new ReactiveProperty<bool>(false);
    public void SetIsEnabled(bool value) { }
    public bool Schedule(LocalPushNotification notification) => false;
    public void Cancel(string type) { }
}

/// <summary>It begins anew with every visit.</summary>
sealed class NoEvent(ICurrentStage currentStage) : IEventProgress
{
    public StageId StageId { get; } = currentStage.CurrentId.Value;
    public IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; } =
        new ReactiveProperty<MilestoneSavegame>(new() { Id = MilestoneSavegame.UninitializedId });
}
