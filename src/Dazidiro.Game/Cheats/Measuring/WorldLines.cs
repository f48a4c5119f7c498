/*
 * Keeps one child box for each entry of Lines and stretches it, in each late update, between the
 * two ends as the camera sees them. Child and line are matched by index, so nothing else may be
 * added as a child.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>Lines between places in the world, over everything.</summary>
public class WorldLines : UiNode
{
    const float LineWidth = 4;

    readonly Rgba color;

    public WorldLines(Rgba color)
    {
        this.color = color;
        (Anchor, Touchable) = (Anchor.Fill, false);
    }

    public IReadOnlyList<(Vector3 From, Vector3 To)> Lines
    {
        get;
        set
        {
            // Boxes are reused: going from 5 lines to 3 destroys the last two, going back adds
            // two. The first loop ends only because Destroy takes the child out of Children at
            // once.
            field = value;
            while (Children.Count > value.Count) Children[^1].Destroy();
            while (Children.Count < value.Count) Add(new Box(color) { Height = LineWidth, Origin = new(0, 0.5f) });
        }
    } = [];

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < Lines.Count; i++)
        {
            var (from, to) = (Seen(Lines[i].From), Seen(Lines[i].To));
            var line = Children[i];
            line.Position = from - new Vector2(0, LineWidth / 2);
            line.Width = Vector2.Distance(from, to);
            line.Rotation = new(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        }
    }

    Vector2 Seen(Vector3 place) => Tree!.Camera.WorldToScreen(place) / Tree.Scale;
}
