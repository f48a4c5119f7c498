using System.Drawing;
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>
/// Makes room for the signs of the stations, as for a class photo: whoever stands in front keeps his place, whoever stands behind
/// is lifted on a pole until he can be seen. Whoever would be cut off by the edge or stand behind the HUD steps into sight, if
/// it is not too far. Everything that hangs at one station moves together.
/// </summary>
public sealed class SignRoom : UiNode
{
    const float HighestPole = 260, Touching = 9, PoleWidth = 8, ShortestPole = 10; // units
    const float Edge = 10, FarthestStep = 170, FarthestFromHud = 230, StepAside = 90; // units
    const float Haste = 9; // a sign loses e^-haste of its way in a second

    readonly Dictionary<SceneNode, Crowd> crowds = [];
    readonly List<Crowd> byNearness = [];
    readonly List<RectangleF> taken = [];

    readonly MainHudView hud;
    int cards; // of the HUD, which come first in what is taken

    /// <param name="hud">Lies before the signs.</param>
    public SignRoom(MainHudView hud)
    {
        this.hud = hud;
        Anchor = Anchor.Fill;
    }

    /// <param name="place">Where the station's sign stands.</param>
    /// <param name="widget">Is lifted with the others there.</param>
    /// <param name="body">What must be seen of it; null for what comes and goes and may be covered.</param>
    public void Add(SceneNode place, WorldWidget widget, UiNode? body)
    {
        if (!crowds.TryGetValue(place, out var crowd)) byNearness.Add(crowd = crowds[place] = new(place));
        crowd.Widgets.Add(widget);
        if (body is not null) crowd.Bodies.Add(body);
    }

    protected override void OnLateUpdate()
    {
        var (camera, scale) = (Tree!.Camera, Tree.Scale);
        foreach (var crowd in byNearness) crowd.Depth = camera.DepthOf(crowd.Place.Position);
        byNearness.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        taken.Clear();
        TakePlaces(hud);
        cards = taken.Count;
        var step = 1 - MathF.Exp(-Haste * Tree.Clock.UnscaledDeltaTime);
        foreach (var crowd in byNearness)
        {
            crowd.Widgets.RemoveAll(widget => widget.IsDestroyed);
            if (crowd.Bounds(scale) is not { } bounds) continue;
            // Whole, or not at all.
            var seen = FromEdge(bounds, scale) is { } inside && !hud.IsCut(inside) ? BesideHud(inside, scale) : null;
            var place = seen is { } own ? Free(own, scale) : bounds;
            if (seen is not null) taken.Add(place);
            crowd.Move += (new Vector2(place.X - bounds.X, place.Y - bounds.Y) / scale - crowd.Move) * (crowd.IsNew ? 1 : step);
            crowd.Alpha += ((seen is null ? 0 : 1) - crowd.Alpha) * (crowd.IsNew ? 1 : step);
            crowd.IsNew = false;
            foreach (var widget in crowd.Widgets) (widget.Position, widget.Alpha) = (crowd.Move, crowd.Alpha);
        }
    }

    /// <summary>Each card for itself, as what holds them has gaps.</summary>
    void TakePlaces(UiNode part)
    {
        foreach (var card in part.Children)
            if (!card.IsLive) continue;
            else if (card is Column || card.Anchor == Anchor.Fill) TakePlaces(card);
            else if (card.WindowBounds is { Width: > 1, Height: > 1 } bounds) taken.Add(bounds);
    }

    /// <summary>Within the window. What is farther away goes out of sight with its station.</summary>
    RectangleF? FromEdge(RectangleF place, float scale)
    {
        var step = MathF.Max(Edge * scale - place.Left, 0) + MathF.Min(Tree!.Camera.Window.X - Edge * scale - place.Right, 0);
        return MathF.Abs(step) <= FarthestStep * scale ? place with { X = place.X + step } : null;
    }

    /// <summary>Beside what covers it, to the middle of the window: up, down or aside, whichever is nearest.</summary>
    /// <returns>Null if that is too far, or if the cards there leave no room between them and push it to and fro.</returns>
    RectangleF? BesideHud(RectangleF place, float scale)
    {
        var (free, air, middle, pushes) = (place, Edge * scale, Tree!.Camera.Window / 2, 0);
        for (var i = 0; i < cards; i++)
        {
            var card = taken[i];
            if (!card.IntersectsWith(free)) continue;
            var along = card.Top < middle.Y ? card.Bottom + air - free.Top : card.Top - air - free.Bottom;
            var aside = card.Left > middle.X ? card.Left - air - free.Right : card.Right + air - free.Left;
            if (MathF.Abs(along) < MathF.Abs(aside)) free.Y += along;
            else free.X += aside;
            if (MathF.Abs(free.X - place.X) + MathF.Abs(free.Y - place.Y) > FarthestFromHud * scale || ++pushes > cards) return null;
            i = -1; // there may be another one now
        }
        return free;
    }

    /// <summary>The lowest free place above its own, or else the highest below it, or else one a step aside.</summary>
    RectangleF Free(RectangleF bounds, float scale)
    {
        var place = bounds;
        place.Inflate(-Touching * scale, -Touching * scale);
        var free = Near(place) ?? Near(place with { X = place.X - StepAside * scale }) ?? Near(place with { X = place.X + StepAside * scale })
            ?? place; // too many: it stays, and is covered
        free.Inflate(Touching * scale, Touching * scale);
        return free;

        RectangleF? Near(RectangleF from) => Beyond(from, -1, HighestPole * scale) ?? Beyond(from, 1, FarthestStep * scale);
    }

    /// <param name="place">Where it would stand.</param>
    /// <param name="way">1 for down, -1 for up.</param>
    /// <param name="farthest">Null if it would have to go farther, or up into the HUD.</param>
    RectangleF? Beyond(RectangleF place, int way, float farthest)
    {
        var home = place.Y;
        for (var i = 0; i < taken.Count; i++)
        {
            if (!taken[i].IntersectsWith(place)) continue;
            place.Y = way < 0 ? taken[i].Top - place.Height - 1 : taken[i].Bottom + 1;
            if (MathF.Abs(place.Y - home) > farthest || way < 0 && i < cards) return null;
            i = -1; // there may be others now
        }
        return place;
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        foreach (var crowd in byNearness)
        {
            var lift = -crowd.Move.Y;
            if (lift < ShortestPole || crowd.Alpha < 0.5f || crowd.Foot() is not { } foot) continue;
            var at = FromWindow(foot);
            painter.Shape(new(at.X - PoleWidth / 2 - 3, at.Y - lift - 6, PoleWidth + 6, lift + 6), Rgba.Of(0x1E2A4A, 0.35f), 6);
            painter.Shape(new(at.X - PoleWidth / 2, at.Y - lift - 6, PoleWidth, lift + 4),
                FourCornerColor.Horizontal(Rgba.White, Rgba.Of(0xC4CEE6)), 4);
        }
    }

    sealed class Crowd(SceneNode place)
    {
        public SceneNode Place { get; } = place;
        public List<WorldWidget> Widgets { get; } = [];
        public List<UiNode> Bodies { get; } = [];
        public float Depth { get; set; }

        /// <summary>In units, from where everything would hang.</summary>
        public Vector2 Move { get; set; }
        public float Alpha { get; set; }
        public bool IsNew { get; set; } = true;

        /// <summary>Round everything that can be seen here, as if nothing had moved; null if nothing can.</summary>
        public RectangleF? Bounds(float scale)
        {
            RectangleF? all = null;
            Bodies.RemoveAll(body => body.IsDestroyed);
            foreach (var body in Bodies)
                if (body.Tree is not null && AtRest(body) is { Width: > 1 } part)
                    all = all is { } others ? RectangleF.Union(others, part) : part;
            if (all is { } found) return found with { X = found.X - Move.X * scale, Y = found.Y - Move.Y * scale };
            return null;
        }

        /// <summary>A sign that jumps for joy does not push its neighbours.</summary>
        static RectangleF AtRest(UiNode body)
        {
            var (scale, rotation) = (body.Scale, body.Rotation);
            (body.Scale, body.Rotation) = (Vector2.One, Vector3.Zero);
            var bounds = body.WindowBounds;
            (body.Scale, body.Rotation) = (scale, rotation);
            return bounds;
        }

        /// <summary>In the window, where the pole stands.</summary>
        public Vector2? Foot() => Widgets.Find(widget => widget.Tree is not null) is { Tree: { } tree } sign ? sign.Pin.In(tree) : null;
    }
}
