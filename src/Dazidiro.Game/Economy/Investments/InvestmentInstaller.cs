/*
 * Binds the investment classes of one junkyard; VisualProgressionModel applies earlier purchases
 * to the scene in its constructor, so it is bound eagerly.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Context of a junkyard.</summary>
public sealed class InvestmentInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<InvestmentCollectionModel>();
        binder.Bind<InvestmentCoinsSynchronisationModel>().Eager();
        binder.Bind<DazidiroVisualProgression>();
        binder.Bind<VisualProgressionModel>().Eager();
    }
}
