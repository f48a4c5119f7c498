using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Levels;

/// <summary>
/// The scene nodes of a station. Below "Recycle.0" are "Asleep", which shows while nobody has opened it, and "Open" with
/// the steps "Step.0" to "Step.3" of its growth (one of them shows) and the parts that move. "Manager" and "Sign" only
/// mark places.
/// </summary>
public static class StationNodes
{
    public const string Asleep = "Asleep", Open = "Open", Step = "Step.", Manager = "Manager", Sign = "Sign";

    /// <summary>Junk that lies there; scale its height with the stock.</summary>
    public const string Stock = "Stock";

    /// <summary>Parts of a crane, see <see cref="CraneArm"/>.</summary>
    public const string Arm = "Arm", Rope = "Rope", Tool = "Tool";

    /// <summary>Parts of a sorter: its horn looks along its own +Z and turns to aim, its belt runs along X.</summary>
    public const string Horn = "Horn", Belt = "Belt";

    /// <summary>Arms under the truck at a pit stop.</summary>
    public const string Lift = "Lift";

    /// <summary>The gate through which a garage's trucks come; its height is 1 when it is shut.</summary>
    public const string Gate = "Gate";

    /// <summary>Parts of a workshop: where smoke comes from, and what turns on its tower.</summary>
    public const string Smoke = "Smoke", Product = "Product";

    public static SceneNode Build(LevelStation station, string palette)
    {
        var root = new SceneNode(station.Name) { LocalPosition = new(station.At.X, 0, station.At.Y), LocalRotation = Yaw(station.Facing) };
        root.Add(new SceneNode(Asleep) { Model = ModelKeys.StationAsleep(station.Kind).In(palette), IsStatic = true, Active = false });
        root.Add(new SceneNode(Sign) { LocalPosition = StationLayout.Sign(station.Kind) });

        var open = root.Add(new SceneNode(Open));
        open.Add(new SceneNode(Manager) { LocalPosition = StationLayout.Manager(station.Kind) });
        for (var step = 0; step < StationLayout.Steps; step++)
        {
            var look = open.Add(new SceneNode(Step + step) { Active = step == 0 });
            look.Add(new SceneNode("Body") { Model = Body(station, step).In(palette), IsMostlyStill = true }); // it swells when the station gets better
            AddParts(look, station, step);
        }
        if (station.Kind == StationType.PickUp)
            open.Add(new SceneNode(Stock) { Model = ModelKeys.Pile(RecycleType.Any), IsMostlyStill = true, LocalPosition = new(-1.1f, 0.35f, -0.7f) });
        if (station.Kind == StationType.DropOff)
            open.Add(new SceneNode(Stock) { Model = ModelKeys.Stock(RecycleType.Any), LocalPosition = new(0, 0.6f, 0.2f) });
        return root;
    }

    static string Body(LevelStation station, int step) => station.Kind switch
    {
        StationType.Recycle => ModelKeys.Workshop(station.Id, step),
        StationType.Garage => ModelKeys.Garage(station.Id, step),
        _ => ModelKeys.StationBody(station.Kind, step),
    };

    static void AddParts(SceneNode look, LevelStation station, int step)
    {
        switch (station.Kind)
        {
            case StationType.PickUp:
                var arm = look.Add(new SceneNode(Arm) { Model = ModelKeys.CraneArm(step),
                    LocalPosition = new(CraneLayout.Mast.X, CraneLayout.MastHeight(step), CraneLayout.Mast.Y), LocalRotation = Yaw(CraneLayout.OverHeap) });
                arm.Add(new SceneNode(Rope) { Model = ModelKeys.CraneRope, LocalPosition = new(0, 0.3f, CraneLayout.Reach),
                    LocalScale = new(1, CraneLayout.ShortRope, 1) });
                arm.Add(new SceneNode(Tool) { Model = ModelKeys.CraneTool(station.Id),
                    LocalPosition = new(0, 0.3f - CraneLayout.ShortRope, CraneLayout.Reach) });
                break;
            case StationType.DropOff:
                look.Add(new SceneNode(Horn) { Model = ModelKeys.SorterHorn(station.Id, golden: step == StationLayout.Steps - 1),
                    LocalPosition = SorterLayout.Horn, LocalRotation = Yaw(180) });
                if (step > 0) look.Add(new SceneNode(Belt) { Model = ModelKeys.SorterBelt, LocalPosition = SorterLayout.Belt });
                break;
            case StationType.Garage:
                look.Add(new SceneNode(Gate) { Model = ModelKeys.GarageGate(station.Id), LocalPosition = GarageLayout.Gate,
                    LocalScale = new(1, GarageLayout.OpenGate, 1) });
                break;
            case StationType.Maintenance when step > 0:
                look.Add(new SceneNode(Lift) { Model = ModelKeys.PitStopLift, LocalPosition = new(0, 0.4f, -0.6f) });
                look.Add(new SceneNode("Name") { Model = ModelKeys.PitStopSign(station.Id, neon: step == StationLayout.Steps - 1),
                    LocalPosition = new(3.4f, step == 3 ? 8.6f : 7.3f, 1.2f) });
                break;
            case StationType.Recycle:
                look.Add(new SceneNode(Smoke) { LocalPosition = WorkshopLayout.Smoke(step) });
                if (step == StationLayout.Steps - 1) look.Add(new SceneNode(Product) { LocalPosition = WorkshopLayout.Product });
                break;
        }
    }

    static Quaternion Yaw(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * MathF.PI / 180);
}
