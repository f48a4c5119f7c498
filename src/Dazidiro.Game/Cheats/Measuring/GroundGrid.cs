using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Hexagons round the place that was touched last, to count distances by: from each to the next it is as far whichever way
/// one goes, however slanted the view is. The places touched one after the other are joined, and logged as a level's file lists them.
/// </summary>
public sealed class GroundGrid(
    UserInput input, IInputModel pointer, EntityWorldRegistry world, IDynamicEntityResolver entities, ILogger logger) : WorldLines(UIColors.Green_InWorld)
{
    public static readonly Type[] Posts = [typeof(ActiveTagComponent), typeof(TransformComponent)];

    const float TileSize = 10; // as long as a truck

    IEntity? post;
    int shownCorners;

    protected override void OnUpdate()
    {
        post ??= world.World.GetBy(Posts).FirstOrDefault();
        if (pointer.FindWorldTouch(input) is { } touch && Tree!.Camera.ScreenRay(touch).OnGround() is { } place)
        {
            if (post is null) entities.Resolve(GridPostTemplate.Name, place, made => post = made);
            else post.Get<TransformComponent>().Position = place;
            Join(post!.Get<CornersComponent>(), place);
        }
        if (post is not null) Surround(post.Get<ActiveTagComponent>(), post.Get<TransformComponent>().Position, post.Get<CornersComponent>().Corners);
    }

    void Join(CornersComponent path, Vector3 corner)
    {
        path.Add(corner);
        logger.Log(LogLevel.Information, $"[{path.Corners.Select(place => FormattableString.Invariant($"[{place.X:0.#}, {place.Z:0.#}]")).Join()}]");
    }

    void Surround(ActiveTagComponent tag, Vector3 place, List<Vector3> corners)
    {
        tag.TargetTile = place.ToPlaneXZ().WorldToGridPosition(TileSize);
        if (tag.TargetTile == tag.LastTargetTile && corners.Count == shownCorners && Lines.Count > 0) return;
        (tag.LastTargetTile, shownCorners) = (tag.TargetTile, corners.Count);
        var cells = tag.TargetTile.GetNeighboursInRadius(tag.VisibilityRange).ToHashSet();
        Lines =
        [
            .. from cell in cells
               let middle = cell.GridToWorldPosition(TileSize)
               from side in EnumHelper<HexagonDirection>.Iterator
               where side < HexagonDirection.Left || !cells.Contains(cell.GetNeighbour(side)) // a neighbour there has drawn it
               let edge = HexagonMesh.GetWireMesh()[(int)side]
               select (At(middle, edge.From), At(middle, edge.To)),
            .. corners.Zip(corners.Skip(1)),
        ];
    }

    static Vector3 At(Vector2 middle, Vector3 corner) => new Vector3(middle.X, 0, middle.Y) + corner * TileSize;
}
