using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>
/// Hexagons round the place that was touched last, to count distances by: from each to the next it is as far whichever way
/// one goes, however slanted the view is.
/// </summary>
public sealed class GroundGrid(UserInput input) : WorldLines
{
    const float TileSize = 10; // as long as a truck
    const int Radius = 4;

    protected override void OnUpdate()
    {
        if (input.Touches is not [{ Phase: TouchPhase.Began } touch] || Tree!.Camera.ScreenRay(touch.Position).OnGround() is not { } place) return;
        var cells = new Vector2(place.X, place.Z).WorldToGridPosition(TileSize).GetNeighboursInRadius(Radius);
        Lines =
        [
            .. from cell in cells
               let middle = cell.GridToWorldPosition(TileSize)
               from edge in HexagonMesh.GetWireMesh()
               select (At(middle, edge.From), At(middle, edge.To)),
        ];
    }

    static Vector3 At(Vector2 middle, Vector3 corner) => new Vector3(middle.X, 0, middle.Y) + corner * TileSize;
}
