/*
 * Binds the hub from which badge views get their channels.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

public sealed class NotificationBadgesInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<NotificationBadgesHubModel>();
}
