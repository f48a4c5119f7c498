using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

/// <summary>
/// Makes a station in the world answer to taps. It fills the screen and shows nothing; what counts is whether the finger
/// points at the building.
/// </summary>
public sealed class StationButton : ReactiveButton
{
    readonly SceneNode station;
    readonly List<UiHit> hits = [];
    readonly Vector3 min, max; // of the building, in the station's own space

    public StationButton(SceneNode station, StationType stationType) : base(Rgba.Clear)
    {
        this.station = station;
        Name = station.Name;
        Anchor = Anchor.Fill;
        var (ground, roof) = (StationLayout.Size(stationType) / 2, StationLayout.Sign(stationType).Y * 0.6f); // the sign floats well above the roof
        (min, max) = (new(-ground.X, 0, -ground.Y), new(ground.X, roof, ground.Y));
    }

    /// <summary>On the building, and if possible where no sign and no other building covers it.</summary>
    public override Vector2 TouchPoint
    {
        get
        {
            float[] parts = [0.5f, 0.1f, 0.9f];
            var places = from y in parts from z in parts from x in parts
                         select Tree!.Camera.WorldToScreen(Vector3.Transform(min + (max - min) * new Vector3(x, y, z), station.World));
            return places.FirstOrDefault(IsOnTop, places.First());
        }
    }

    bool IsOnTop(Vector2 place)
    {
        Tree!.HitsAt(place, hits);
        return hits.Count > 0 && hits[0].Node == this;
    }

    protected override bool Contains(Vector2 point, Vector2 size)
    {
        if (Tree is null || !station.ActiveInHierarchy || !Matrix4x4.Invert(station.World, out var back)) return false;
        var ray = Tree.Camera.ScreenRay(point * Tree.Scale);
        return new Ray(Vector3.Transform(ray.Origin, back), Vector3.TransformNormal(ray.Direction, back)).Hits(min, max);
    }
}
