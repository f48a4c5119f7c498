using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Hexagons round the place that was touched last, to count distances by: from each to the next it is as far whichever way
/// one goes, however slanted the view is. The places touched one after the other are joined, and logged as a level's file lists them.
/// </summary>
public sealed class GroundGrid : WorldLines
{
    public static readonly Type[] Posts = [typeof(ActiveTagComponent), typeof(TransformComponent)];

    const float TileSize = 10; // as long as a truck

    readonly EntityWorldRegistry world;
    readonly IDynamicEntityResolver entities;
    readonly ILogger logger;
    IEntity? post;
    int shownCorners;

    public GroundGrid(UserInput input, IInputModel pointer, EntityWorldRegistry world, IDynamicEntityResolver entities, ILogger logger)
        : base(UIColors.Green_InWorld)
    {
        (this.world, this.entities, this.logger) = (world, entities, logger);
        pointer.OnWorldTapped(input).Subscribe(tapped => Tree!.Camera.ScreenRay(tapped).OnGround().IfPresent(Put)).AddTo(Lifetime);
    }

    protected override void OnUpdate()
    {
        post ??= world.World.GetBy(Posts).FirstOrDefault();
        if (post is not null) Surround(post.Get<ActiveTagComponent>(), post.Get<TransformComponent>().Position, post.Get<CornersComponent>().Corners);
    }

    void Put(Vector3 place)
    {
        if (post is null) entities.Resolve(GridPostTemplate.Name, place, made => post = made);
        else post.Get<TransformComponent>().Position = place;
        var path = post!.Get<CornersComponent>();
        path.Add(place);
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
