using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>What hangs over the stations and trucks of a junkyard.</summary>
public sealed class SignsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<YardOverlay>();
        binder.Bind<BottleneckIndicators>().Eager();
        binder.Bind<YardSigns>().Eager();
        binder.Bind<StationBillboards>();
        binder.Bind<StationBillboardCollectionController>().Eager();
    }
}
