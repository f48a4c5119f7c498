using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Hexagons round the place that was touched last, to count distances by: from each to the next it is as far whichever way
/// one goes, however slanted the view is.
/// </summary>
public sealed class GroundGrid(UserInput input, EntityWorldRegistry world, IDynamicEntityResolver entities) : WorldLines(UIColors.Green_InWorld)
{
    public static readonly Type[] Posts = [typeof(ActiveTagComponent), typeof(TransformComponent)];

    const float TileSize = 10; // as long as a truck

    IEntity? post;

    protected override void OnUpdate()
    {
        post ??= world.World.GetBy(Posts).FirstOrDefault();
        if (input.Touches is [{ Phase: TouchPhase.Began } touch] && Tree!.Camera.ScreenRay(touch.Position).OnGround() is { } place)
        {
            if (post is null) entities.Resolve(GridPostTemplate.Name, place, made => post = made);
            else post.Get<TransformComponent>().Position = place;
        }
        if (post is not null) Surround(post.Get<ActiveTagComponent>(), post.Get<TransformComponent>().Position);
    }

    void Surround(ActiveTagComponent tag, Vector3 place)
    {
        tag.TargetTile = place.ToPlaneXZ().WorldToGridPosition(TileSize);
        if (tag.TargetTile == tag.LastTargetTile && Lines.Count > 0) return;
        tag.LastTargetTile = tag.TargetTile;
        var cells = tag.TargetTile.GetNeighboursInRadius(tag.VisibilityRange).ToHashSet();
        Lines =
        [
            .. from cell in cells
               let middle = cell.GridToWorldPosition(TileSize)
               from side in EnumHelper<HexagonDirection>.Iterator
               where side < HexagonDirection.Left || !cells.Contains(cell.GetNeighbour(side)) // a neighbour there has drawn it
               let edge = HexagonMesh.GetWireMesh()[(int)side]
               select (At(middle, edge.From), At(middle, edge.To)),
        ];
    }

    static Vector3 At(Vector2 middle, Vector3 corner) => new Vector3(middle.X, 0, middle.Y) + corner * TileSize;
}
