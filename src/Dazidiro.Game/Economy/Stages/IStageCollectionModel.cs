namespace Dazidiro.Economy;

/// <summary>All junkyards of the game and the one that is being played.</summary>
public interface IStageCollectionModel : ICurrentStage
{
    /// <summary>The stages that are offered, in the order of the progression.</summary>
    IReadOnlyList<StageId> AllStageIds { get; }

    /// <summary>Always the same model for the same stage, made when it is first asked for.</summary>
    IStageModel this[StageId id] { get; }

    IStageModel Current => this[CurrentId.Value];

    /// <summary>Says which stage is played. Unloading one level and loading the other is the caller's part.</summary>
    /// <param name="stageId">The stage that is entered.</param>
    /// <param name="persistAsLastStage">Whether the game starts here the next time. Events and visits pass false.</param>
    void SetCurrentStage(StageId stageId, bool persistAsLastStage);

    /// <summary>Forgets the model, not the record.</summary>
    void UnloadStageModel(StageId stageId);
}

/// <summary>For debug tools.</summary>
public interface ICheatStageCollectionModel
{
    /// <summary>Those that somebody has asked for since the start.</summary>
    IReadOnlyCollection<IStageModel> AllStageModels { get; }
}
