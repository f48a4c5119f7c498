namespace Dazidiro.Common;

/// <param name="IsEnabled">Whether the stage is offered in the progression.</param>
public sealed record StageSettings(StageId StageId, LevelId LevelId, bool IsEnabled);

/// <summary>The stages in the order in which one follows the other, and where each is played.</summary>
public sealed record StagesConfig(StageSettings[] Stages)
{
    /// <summary>Nothing for a stage without a level, which is logged.</summary>
    public LevelId? FindLevelId(StageId stageId, ILogger logger)
    {
        if (TryFindLevelId(stageId, out var levelId)) return levelId;
        logger.Error("No LevelId is defined for Stage {0}", stageId);
        return null;
    }

    public bool TryFindLevelId(StageId stageId, out LevelId levelId)
    {
        var isFound = Stages.TryFindByColumn(settings => settings.StageId, stageId, out var found);
        levelId = found?.LevelId ?? default;
        return isFound;
    }

    /// <summary>Whether an enabled stage comes later; for a stage that is not listed, whether there is any.</summary>
    public bool HasNextStage(StageId currentStage) => Stages.Skip(IndexOf(currentStage) + 1).Any(settings => settings.IsEnabled);

    /// <summary>The entry that follows, enabled or not. After the last one, and for a stage that is not listed, the first.</summary>
    public StageSettings GetNextStage(StageId stageId) => Stages[(IndexOf(stageId) + 1) % Stages.Length];

    int IndexOf(StageId stageId) => Array.FindIndex(Stages, settings => settings.StageId == stageId);
}
