/*
 * Shows Bounds as a wire frame: in each late update both corners of every edge are projected to
 * the screen, and one thin box is laid from the first to the second.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>The edges of a room in the world, over everything.</summary>
public sealed class WireBox : UiNode
{
    const float LineWidth = 4;

    static readonly Rgba Magenta = new(1, 0, 1);

    /// <summary>Corners that differ in one axis, see <see cref="Bounds.Corner"/>.</summary>
    static readonly (int From, int To)[] Edges =
        [.. Enumerable.Range(0, 8).SelectMany(corner => new[] { 1, 2, 4 }.Where(axis => (corner & axis) == 0).Select(axis => (corner, corner | axis)))];

    /// <summary>
    /// One box for each entry of Edges, at the same index: 8 corners with 3 axes each, every pair
    /// counted once, make 12.
    /// </summary>
    readonly Box[] lines = [.. Edges.Select(_ => new Box(Magenta) { Height = LineWidth, Origin = new(0, 0.5f), TakesTouches = false })];

    public WireBox() => Children.Add(lines);

    public Bounds Bounds { get; set; }

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < lines.Length; i++)
        {
            var (from, to) = (Seen(Edges[i].From), Seen(Edges[i].To));
            lines[i].Position = from - new Vector2(0, LineWidth / 2);
            lines[i].Width = Vector2.Distance(from, to);
            // Atan2 gives radians, the rotation takes degrees: an end 10 right of and 10 below the
            // start gives 45.
            lines[i].Rotation = new(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        }
    }

    Vector2 Seen(int corner) => Tree!.Camera.WorldToScreen(Bounds.Corner(corner)) / Tree.Scale;
}
