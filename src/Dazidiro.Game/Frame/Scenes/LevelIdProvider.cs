/*
 * Keeps the latest level id at hand, so that readers need no subscription of their own.
 */
namespace Dazidiro.Frame;

public sealed class LevelIdProvider : ILevelIdProvider
{
    public LevelIdProvider(ILevelManagementService levelManagementService, IDisposer disposer) =>
        levelManagementService.CurrentLoadedLevelId.Subscribe(id => Id = id).AddTo(disposer);

    public LevelId Id { get; private set; }
}
