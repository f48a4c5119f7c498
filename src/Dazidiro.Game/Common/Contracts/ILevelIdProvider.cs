namespace Dazidiro.Common;

/// <summary>The level to which the context belongs that asks.</summary>
public interface ILevelIdProvider
{
    LevelId Id { get; }
}
