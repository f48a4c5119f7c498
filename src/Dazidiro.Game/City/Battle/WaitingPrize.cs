using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Whoever went away from an empty corner before he took the prize finds it on his next visit.</summary>
sealed class WaitingPrize(ICityCleanupPersistence persistence, ILoadingScreenModel loadingScreen, IOpenPanelService panels, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        if (persistence.HasWonBattle.Value) Offer(disposer.CreateCancellationTokenSource().Token).Forget();
    }

    async Task Offer(CancellationToken token)
    {
        await Wait.Until(() => !loadingScreen.IsOffloading, token);
        panels.OpenPanel<CityCleanupVictoryPanelView>();
    }
}
