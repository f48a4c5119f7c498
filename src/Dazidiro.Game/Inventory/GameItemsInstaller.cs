/*
 * Binds the services that grant items: the facade sends a reward through the card processors and
 * hands the result to GameItemProcessor.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Inventory;

/// <summary>Game context.</summary>
public sealed class GameItemsInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<GameItemProcessor>();
        binder.Bind<GameItemProcessorFacade>();
        binder.Bind<RandomManagerCardRewardItemProcessor>();
        binder.Bind<RandomTruckCardRewardItemProcessor>();
        // Bound after both draws, since a card drawn after it would stay unmarked.
        binder.Bind<NewCardRewardItemProcessor>();
        binder.Bind<GameItemCollectionModel>();
        binder.Bind<GameItemFactory>();
        binder.Bind<GameItemMaxAmountResolver>();
    }
}
