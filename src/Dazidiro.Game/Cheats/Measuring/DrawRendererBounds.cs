using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Draws a box round the thing that was touched last, and says which model it is and where it stands.</summary>
public sealed class DrawRendererBounds : UiNode
{
    readonly Scene scene;
    readonly IModelLibrary? models;
    readonly WorldLines box = new(new(1, 0, 1));
    readonly Label text = new("", ConsoleStyle.Mark) { Margin = new(14, 4) };
    readonly WorldWidget sign;

    /// <param name="input">Says what is touched.</param>
    /// <param name="pointer">Tells the world from the interface.</param>
    /// <param name="scene">Holds the things.</param>
    /// <param name="models">Not there without a window.</param>
    public DrawRendererBounds(UserInput input, IInputModel pointer, Scene scene, IModelLibrary? models = null)
    {
        (this.scene, this.models) = (scene, models);
        (Name, Anchor, Touchable) = ("RendererBounds", Anchor.Fill, false);
        sign = new(default) { Active = false, Children = { new Row { Gradient = ConsoleStyle.Control, Radius = 18, Children = { text } } } };
        Children.Add([box, sign]);
        pointer.OnWorldTapped(input).Subscribe(place => Select(Tree!.Camera.ScreenRay(place))).AddTo(Lifetime);
    }

    /// <summary>Of all that lies there the smallest: the ground is everywhere.</summary>
    void Select(Ray ray)
    {
        sign.Active = false;
        box.Lines = [];
        Below(scene.Shown).WhereIsPresent(node => BoundsOf(node).Where(bounds => bounds.IsHitBy(ray))).OrderBy(found => found.Value.Volume).FirstOrEmpty()
            .IfPresent(found => Mark(found.Element, found.Value));
    }

    IOptional<Bounds> BoundsOf(SceneNode node) => (models?.Find(node.Model!)).ToOptional().Select(mesh => Bounds.Of(mesh, node));

    void Mark(SceneNode node, Bounds bounds)
    {
        sign.Active = true;
        sign.Pin = ScreenAnchor.Of(bounds.Top);
        text.Text = $"{node.Model}, {node.Position.X:0.#}, {node.Position.Z:0.#}";
        box.Lines = bounds.Edges;
    }

    static IEnumerable<SceneNode> Below(SceneNode node) => node.Children.Where(child => child.Active)
        .SelectMany(child => Below(child).Concat(child.Model is null ? [] : [child]));
}
