namespace Dazidiro.Economy;

/// <summary>What is kept for each stage and ends with it, such as its missions. Being bound is enough: a completed stage has it removed.</summary>
public interface IStageRecords
{
    void RemoveAll(StageId stageId);
}
