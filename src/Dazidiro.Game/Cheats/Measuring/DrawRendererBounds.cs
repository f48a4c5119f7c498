using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Cheats;

/// <summary>Draws a box round the thing that was touched last, and says which model it is and where it stands.</summary>
public sealed class DrawRendererBounds : UiNode
{
    readonly UserInput input;
    readonly Scene scene;
    readonly IModelLibrary? models;
    readonly WorldLines box = new();
    readonly Label text = new("", ConsoleStyle.Mark) { Margin = new(14, 4) };
    readonly WorldWidget sign;

    /// <param name="input">Says what is touched.</param>
    /// <param name="scene">Holds the things.</param>
    /// <param name="models">Not there without a window.</param>
    public DrawRendererBounds(UserInput input, Scene scene, IModelLibrary? models = null)
    {
        (this.input, this.scene, this.models) = (input, scene, models);
        (Name, Anchor, Touchable) = ("RendererBounds", Anchor.Fill, false);
        sign = new(default) { Active = false, Children = { new Row { Gradient = ConsoleStyle.Control, Radius = 18, Children = { text } } } };
        Children.Add([box, sign]);
    }

    protected override void OnUpdate()
    {
        if (input.Touches is [{ Phase: TouchPhase.Began } touch]) Select(Tree!.Camera.ScreenRay(touch.Position));
    }

    /// <summary>Of all that lies there the smallest: the ground is everywhere.</summary>
    void Select(Ray ray)
    {
        var found = Below(scene.Shown).Select(node => (Node: node, Mesh: models?.Find(node.Model!))).Where(thing => thing.Mesh is not null)
            .Select(thing => (thing.Node, Bounds: Bounds.Of(thing.Mesh!, thing.Node))).Where(thing => thing.Bounds.IsHitBy(ray))
            .MinBy(thing => thing.Bounds.Volume);
        sign.Active = found.Node is not null;
        box.Lines = sign.Active ? found.Bounds.Edges : [];
        if (found.Node is not { } node) return;
        sign.Pin = ScreenAnchor.Of(found.Bounds.Top);
        text.Text = $"{node.Model}, {node.Position.X:0.#}, {node.Position.Z:0.#}";
    }

    static IEnumerable<SceneNode> Below(SceneNode node) => node.Children.Where(child => child.Active)
        .SelectMany(child => Below(child).Concat(child.Model is null ? [] : [child]));
}
