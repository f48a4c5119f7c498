namespace Dazidiro.Entities;

/// <summary>The two text blocks in which a level keeps its entities: who was made while playing, and the values of all.</summary>
public interface IEntitiesState
{
    string DynamicEntitiesState { get; set; }
    string EntityComponentsState { get; set; }
}
