/*
 * Follows the current main stage and its completed missions, and stores the progress state that
 * results.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.Backend;

/// <summary>Notes each step of the player for a service that makes him a player later.</summary>
public sealed class AbTestProgressModel
{
    /// <summary>
    /// Switch drops the missions of the previous stage when a new one comes; emitting on subscribe
    /// records a state at once, before any mission changes.
    /// </summary>
    public AbTestProgressModel(AbTestSaveGameStateStorage storage, ICurrentStage stages, ICompletedMissions missions, IDisposer disposer) =>
        stages.CurrentId.Where(stage => stage.IsMainProgressionDazidiro())
            .Select(stage => missions.Of(stage).ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => StateIn(stage, missions.Of(stage).Count)))
            .Switch()
            .Subscribe(storage.SetAbTestSaveGameProgressState)
            .AddTo(disposer);

    /// <summary>
    /// Jobs count in Stage_0 only: none gives ZeroProgress, one gives AnyProgress. Stages beyond
    /// Stage_2 share Level3Progress.
    /// </summary>
    static AbTestProgressState StateIn(StageId stage, int jobsDone) => stage switch
    {
        StageId.Stage_0 => jobsDone > 0 ? AbTestProgressState.AnyProgress : AbTestProgressState.ZeroProgress,
        StageId.Stage_1 => AbTestProgressState.Level1Progress,
        StageId.Stage_2 => AbTestProgressState.Level2Progress,
        _ => AbTestProgressState.Level3Progress,
    };
}
