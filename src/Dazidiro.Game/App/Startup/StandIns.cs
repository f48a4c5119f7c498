using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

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
