using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Where trucks lose time: a line round every place at which they have stood behind others, and in each of its hexagons, as
/// wide as a truck is long, for how many seconds. It counts from when it is shown.
/// </summary>
public sealed class JamMap : UiNode
{
    const float TileSize = 10, LeastSeconds = 1;
    const int Widest = 64; // in hexagons; no yard is half as wide

    static readonly Type[] Trucks = [typeof(NavigationAgentComponent)];
    static readonly TextStyle Waited = ConsoleStyle.Text with { OutlineWidth = 0.2f };

    static readonly GridPosition Corner = default(GridPosition).ToOffsetPosition(Widest, Widest); // yards lie round the middle of the world

    readonly EntityWorldRegistry world;
    readonly WorldLines outline = new(UIColors.Orange);
    readonly UiNode signs = new() { Anchor = Anchor.Fill, Touchable = false };
    float[] seconds = []; // row after row, as far as there were jams
    GridPosition size;
    float sinceDrawn;

    public JamMap(EntityWorldRegistry world)
    {
        this.world = world;
        (Name, Anchor, Touchable) = ("JamMap", Anchor.Fill, false);
        Children.Add([outline, signs]);
    }

    protected override void OnUpdate()
    {
        var passed = Tree!.Clock.DeltaTime;
        foreach (var truck in world.World.GetBy(Trucks).Select(truck => truck.Get<NavigationAgentComponent>()))
            if (truck.WaitingTime > 0) Add(truck.Position.ToPlaneXZ().WorldToGridPosition(TileSize) - Corner, passed);
        if ((sinceDrawn += passed) < 1) return;
        sinceDrawn = 0;
        Draw();
    }

    void Add(GridPosition cell, float passed)
    {
        if (cell.X < 0 || cell.Y < 0) return; // too far away to be seen
        var needed = new GridPosition(Math.Max(size.X, cell.X + 1), Math.Max(size.Y, cell.Y + 1));
        if (needed != size) (seconds, size) = (seconds.ResizeGridMap(size, needed), needed);
        seconds[cell.ToGridArrayIndex(size.X)] += passed;
    }

    void Draw()
    {
        var jams = Enumerable.Range(0, seconds.Length).Where(index => seconds[index] >= LeastSeconds)
            .ToDictionary(index => index.ToGridPosition(size.X) + Corner, index => seconds[index]);
        outline.Lines =
        [
            .. from cell in jams.Keys
               let middle = Middle(cell)
               from edge in HexagonMesh.GetOutline(cell.GetNeighborhoodBinaryIndex(jams.Keys.Where(other => cell.AreNeighbours(other))))
               select (middle + edge.From * TileSize, middle + edge.To * TileSize),
        ];
        while (signs.Children.Count < jams.Count)
            signs.Add(new WorldWidget(default) { Pivot = new(0.5f), Children = { new Label("", Waited) { Anchor = Anchor.Centre } } });
        foreach (var ((cell, waited), sign) in jams.Zip(signs.Children))
        {
            ((WorldWidget)sign).Pin = ScreenAnchor.Of(Middle(cell));
            ((Label)sign.Children[0]).Text = $"{waited:0}";
        }
    }

    static Vector3 Middle(GridPosition cell) => cell.GridToWorldPosition(TileSize).FromPlaneXZ();
}
