namespace Dazidiro.Entities;

/// <summary>Marks the tile on which its entity stands, and those round it.</summary>
public sealed class ActiveTagComponent : IEntityComponent
{
    static readonly GridPosition Nowhere = new(-1, -1);

    /// <summary>How many tiles round it.</summary>
    public int VisibilityRange { get; set; } = 2;
    [Persistable] public bool IsActive { get; set; }
    public GridPosition TargetTile { get; set; } = Nowhere;

    /// <summary>The tile when the marks were made.</summary>
    public GridPosition LastTargetTile { get; set; } = Nowhere;
}
