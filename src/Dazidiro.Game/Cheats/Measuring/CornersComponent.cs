using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Cheats;

/// <summary>Corners of a road or an outline that is being planned.</summary>
public sealed class CornersComponent : IEntityComponent
{
    [Persistable] public PersistableList<Vector3> Corners { get; set; } = [];

    public void Add(Vector3 corner)
    {
        Corners.Add(corner);
        Corners.HasChanges = true;
    }

    public void Clear()
    {
        Corners.Clear();
        Corners.HasChanges = true;
    }
}
