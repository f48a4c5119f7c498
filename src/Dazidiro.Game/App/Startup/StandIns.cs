using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.App;

// In the place of services that the game can start without: each says at once that all is well.

/// <summary>It begins anew with every visit.</summary>
sealed class NoEvent(ICurrentStage currentStage) : IEventProgress
{
    public StageId StageId { get; } = currentStage.CurrentId.Value;
    public IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; } =
        new ReactiveProperty<MilestoneSavegame>(new() { Id = MilestoneSavegame.UninitializedId });
}
