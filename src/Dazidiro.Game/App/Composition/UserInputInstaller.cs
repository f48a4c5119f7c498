/*
 * Binds the models of player input and panel scrolling, and the tutorial's input blocking as a
 * model, a controller and a view that is made through a factory.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.App;

public sealed class UserInputInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TutorialInputBlockingModel>();
        binder.BindViewFactory<TutorialInputBlockingView>();
        binder.Bind<TutorialInputBlockingController>();
        binder.Bind<UserInputModel>();
        binder.Bind<InputModel>();
        binder.Bind<PanelScrollingModel>();
        binder.Bind<SwipeUpgradePanelToggleableFeature>();
    }
}
