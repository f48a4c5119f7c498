using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// The whole interface: one node for each layer, as large as the window, and everything in them. Sizes count in units of
/// the reference screen; a window of other proportions has more room, never a stretched picture.
/// </summary>
public sealed class UiTree
{
    /// <summary>Portrait. At least this much fits into every window.</summary>
    public static readonly Vector2 ReferenceSize = new(1080, 1920);

    /// <summary>Window pixels that a finger may tremble before its touch is a drag, for buttons, scrolling and the camera alike.</summary>
    public const float DragThreshold = 10;

    readonly UiNode[] layers;
    readonly List<UiNode> lifted = [];
    readonly HashSet<string> expected = [];
    readonly UiPainter painter = new();

    public UiTree(FrameLoop loop, GameClock clock, UserInput input, WorldCamera camera)
    {
        Clock = clock;
        Input = input;
        Camera = camera;
        layers = [.. Enum.GetValues<UiLayer>().Select(layer => new UiNode(this, layer is UiLayer.Hud or UiLayer.Panels) { Name = layer.ToString() })];
        var pointer = new PointerEvents(this, input);
        loop.On(FramePhase.Input, input.BeginFrame);
        loop.On(FramePhase.Pointer, pointer.Run);
        loop.On(FramePhase.Update, () => Updates.Run(UiNode.Update));
        loop.On(FramePhase.LateUpdate, () => LateUpdates.Run(UiNode.LateUpdate));
        loop.Pauses.Subscribe(isPaused =>
        {
            if (isPaused) pointer.Cancel();
        });
    }

    public GameClock Clock { get; }
    public UserInput Input { get; }

    /// <summary>Through it the world is seen behind the interface. A new one looks into the same window.</summary>
    public WorldCamera Camera
    {
        get;
        set
        {
            if (field is { } before) value.Window = before.Window;
            field = value;
        }
    }

    /// <summary>Window pixels to a unit.</summary>
    public float Scale => MathF.Min(Camera.Window.X / ReferenceSize.X, Camera.Window.Y / ReferenceSize.Y);

    /// <summary>The window in units.</summary>
    public Vector2 Size => Camera.Window / Scale;

    /// <summary>
    /// Window pixels at the sides where a device has a notch or round corners. HUD and panels keep away from there; a computer
    /// has none.
    /// </summary>
    public Edges Insets
    {
        get;
        set
        {
            field = value;
            foreach (var layer in layers)
                foreach (var view in layer.Children)
                    view.InvalidateLayout();
        }
    }

    /// <summary>How often it was drawn.</summary>
    public long PictureCount { get; private set; }

    internal LiveList<UiNode> Updates { get; } = new();
    internal LiveList<UiNode> LateUpdates { get; } = new();

    /// <summary>What is added here lies over what was there before.</summary>
    public UiNode this[UiLayer layer] => layers[(int)layer];

    /// <summary>The first node found by its name or path, in front first. See <see cref="UiNode.Find(string, bool)"/>.</summary>
    public UiNode? Find(string path, bool inactive = false) =>
        layers.Reverse().Select(layer => layer.Find(path, inactive)).FirstOrDefault(node => node is not null);

    /// <summary>Says that a picture will be wanted, so that whoever draws can have it ready.</summary>
    public void Prepare(string picture) => expected.Add(picture);

    /// <summary>For whoever draws: the next picture that will be wanted.</summary>
    public bool TryPrepare([NotNullWhen(true)] out string? picture)
    {
        picture = expected.Count > 0 ? expected.First() : null;
        return picture is not null && expected.Remove(picture);
    }

    /// <summary>Everything that takes touches at a point of the window, front to back.</summary>
    public void HitsAt(Vector2 point, List<UiHit> hits)
    {
        hits.Clear();
        for (var layer = layers.Length - 1; layer >= 0; layer--)
        {
            var root = layers[layer];
            root.Settle();
            for (var i = lifted.Count - 1; i >= 0; i--)
                if (lifted[i].Lifted == (UiLayer)layer && Matrix3x2.Invert(lifted[i].Parent!.WindowMatrix(), out var back))
                    lifted[i].Find(Vector2.Transform(point, back), (UiLayer)layer, hits);
            root.Find(point, (UiLayer)layer, hits);
        }
    }

    /// <summary>Writes down everything that shows, back to front. The list has begun with the window's size.</summary>
    public void Draw(UiDrawList list)
    {
        PictureCount++;
        painter.Begin(list);
        var whole = painter.State;
        foreach (var root in layers) root.Settle();
        SortLifted();
        for (var layer = 0; layer < layers.Length; layer++)
        {
            layers[layer].Draw(painter);
            foreach (var node in lifted)
            {
                if (node.Lifted != (UiLayer)layer) continue;
                painter.State.At = node.Parent!.WindowMatrix();
                painter.State.Alpha = node.AlphaAround();
                node.Draw(painter);
                painter.State = whole;
            }
        }
    }

    internal void Lift(UiNode node) => lifted.Add(node);
    internal void Drop(UiNode node) => lifted.Remove(node);

    /// <summary>They are few, and seldom out of order.</summary>
    void SortLifted()
    {
        for (var i = 1; i < lifted.Count; i++)
            for (var j = i; j > 0 && lifted[j - 1].Order > lifted[j].Order; j--)
                (lifted[j - 1], lifted[j]) = (lifted[j], lifted[j - 1]);
    }
}
