/*
 * Puts one gallery entry on the screen: Initialize looks for a widget of that name first and for a
 * model only if there is none, and Tick then turns the model. An unknown name ends in a
 * LaunchException with exit code 2.
 */
using System.Numerics;
using Dazidiro.Desktop.Models;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Ui;

namespace Dazidiro.Desktop.Launch;

/// <summary>Shows one widget or one model alone, as --gallery NAME asks.</summary>
sealed class GalleryRoom(
    string entry, IEnumerable<IGallery> galleries, ModelRecipes models, UiTree tree, Scene scene, WorldCamera camera, IGameCameraConfig usual, GameClock clock)
    : IInitializable, ITickable
{
    const float DegreesPerSecond = 20, LargestWhole = 300;

    SceneNode? model;

    public void Initialize()
    {
        if (galleries.SelectMany(gallery => gallery.Entries).FirstOrDefault(found => found.Name == entry) is { } widget)
        {
            var node = widget.Build();
            if (node.Anchor == default) node.Anchor = Anchor.Centre;
            tree[UiLayer.Panels].Add(node);
        }
        else if (models.Find(entry) is { } mesh)
        {
            Vector3 min = mesh.Positions.Aggregate(Vector3.Min), max = mesh.Positions.Aggregate(Vector3.Max);
            // The ground of a whole yard is made smaller: the camera doesn't see so far.
            var scale = MathF.Min(1, LargestWhole / Vector3.Distance(min, max));
            // With a diagonal of 600 the scale is 300 / 600 = 0.5, and the camera gets 600 * 0.5 *
            // 5 = 1500; a diagonal of 100 keeps scale 1 and gets 500.
            model = scene.Root.Add(new SceneNode(entry) { Model = entry, LocalScale = new(scale) });
            // From where one sees it in a yard.
            camera.FieldOfView = usual.FOV;
            camera.LookAt((min + max) / 2 * scale, Vector3.Distance(min, max) * scale * 5, usual.YawAngle, usual.PitchAngle);
        }
        else throw new LaunchException($"The gallery has no {entry}; --gallery lists what it has.", exitCode: 2);
    }

    public void Tick()
    {
        // The angle comes from the clock's whole time rather than from steps, so the frame rate
        // doesn't matter: a turn takes 360 / 20 = 18 seconds. A widget leaves model null and
        // stands still.
        if (model is not null) model.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, (float)clock.Time * DegreesPerSecond * MathF.PI / 180);
    }
}
