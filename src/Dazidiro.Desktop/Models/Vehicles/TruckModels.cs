/*
 * Registers a recipe for each truck body and each bed in red, blue and green, which builds its
 * shapes into whatever mesh it is handed. The truck looks along positive z, stands on y = 0 and is
 * mirrored about x = 0, so most pairs come from a loop over side -1 and 1. Most bodies are put
 * together from Chassis, Cab and Axle with their own extras; Speedy shapes its own nose instead of
 * a Cab. The bed is a recipe apart, built round its own origin, so its measures and the gap behind
 * the cabs must change together.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// The garages' own trucks: one body for each archetype, painted in the garage's colour. Behind the cab all leave room for
/// the same bed: 6.5 long and 4.2 wide, its floor at y = 1.85, its middle at z = -1.2.
/// </summary>
static class TruckModels
{
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (name, colour) in (ReadOnlySpan<(string, Rgba)>)[("Red", Paint.Red), ("Blue", Paint.Blue), ("Green", Paint.Green)])
        {
            // The loop variables are new on each round, so every recipe keeps its own colour
            // although it runs later.
            all.Add($"Truck.None.{name}", mesh => Plain(mesh, colour));
            all.Add($"Truck.Speedy.{name}", mesh => Speedy(mesh, colour));
            all.Add($"Truck.Heavy.{name}", mesh => Heavy(mesh, colour));
            all.Add($"Truck.Endurance.{name}", mesh => Endurance(mesh, colour));
            all.Add($"Truck.Efficient.{name}", mesh => Efficient(mesh, colour));
            all.Add($"Truck.Bed.{name}", mesh => Bed(mesh, colour), 2);
        }
    }

    static void Plain(MeshBuilder mesh, Rgba colour)
    {
        Chassis(mesh, -4.9f, 5, 1.1f);
        // The cab's back is at 3.6 - 1.4 = 2.2, while the bed ends at -1.2 + 3.25 = 2.05; moving
        // the cab back by more than 0.15 would push it into the bed.
        Cab(mesh, 3.6f, 1.5f, colour);
        foreach (var z in (ReadOnlySpan<float>)[-3.6f, -1.2f, 3.4f]) Axle(mesh, z, 1.1f);
    }

    static void Speedy(MeshBuilder mesh, Rgba colour)
    {
        Chassis(mesh, -4.6f, 3.4f, 1.1f);
        // A nose that runs out over the one front wheel.
        mesh.Profile(0, 3.9f, [new(2.15f, 1.2f), new(5, 1.2f), new(5.3f, 2), new(4.5f, 2.9f), new(3.8f, 4.9f), new(2.15f, 5.1f)], colour, 0.35f);
        mesh.Profile(0, 3.3f, [new(3.92f, 3), new(4.62f, 3), new(4.05f, 4.65f), new(3.8f, 4.65f)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 1.93f, 3.1f, 3.05f, 0.12f, 1.3f, 1.3f, Paint.Pane, 0.05f);
            mesh.Box(side * 1.1f, 2.05f, 5, 0.75f, 0.6f, 0.5f, Paint.Lamp, 0.15f);
        }
        mesh.Profile(0, 0.35f, [new(2.2f, 4.9f), new(4, 5), new(2.6f, 6.5f), new(1.9f, 6.6f)], colour.Shade(0.85f), 0.08f);
        mesh.Box(0, 1.25f, 5.25f, 1.9f, 0.5f, 0.3f, Paint.Silver, 0.1f);
        // A single wheel in the middle, so Axle, which sets pairs, does not serve here.
        mesh.Wheel(0, 1.05f, 4, 1.05f, 1, Paint.Rubber, Paint.Silver);
        Axle(mesh, -2.6f, 1.25f);
    }

    static void Heavy(MeshBuilder mesh, Rgba colour)
    {
        Chassis(mesh, -5.6f, 5.4f, 1.1f);
        Cab(mesh, 4.1f, 1.5f, colour, tall: 0.5f);
        mesh.Box(0, 6, 4.2f, 3, 0.3f, 0.6f, colour.Shade(0.8f), 0.1f);
        // The pipes stand at z = 2.4, in the gap between the bed's end at 2.05 and this cab's back
        // at 2.7.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Column(side * 1.75f, 1.8f, 2.4f, 0.28f, 0.28f, 4.9f, Paint.Silver, 8, 0.08f);
        foreach (var z in (ReadOnlySpan<float>)[-4.5f, -2.2f, 0.9f, 4]) Axle(mesh, z, 1.05f);
    }

    static void Endurance(MeshBuilder mesh, Rgba colour)
    {
        Chassis(mesh, -4.9f, 4.8f, 1.1f);
        Cab(mesh, 3.7f, 1.7f, colour);
        mesh.Box(0, 1.1f, 5.2f, 4.3f, 0.8f, 0.5f, Paint.Coal, 0.12f);
        // Cab puts the roof at 1.7 + 3.7 = 5.4; the ring and the lamps are set by hand to that
        // height and do not follow the cab's floor.
        mesh.Ring(0, 5.75f, 3.3f, 0.9f, 0.36f, Paint.Rubber, 12);
        foreach (var x in (ReadOnlySpan<float>)[-1.2f, -0.4f, 0.4f, 1.2f]) mesh.Column(x, 5.3f, 4.5f, 0.28f, 0.28f, 0.45f, Paint.Lamp, 8, 0.06f);
        foreach (var z in (ReadOnlySpan<float>)[-3, 3.2f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // These wheels reach from x = 2.25 to 3.25, outside the body, which Axle cannot
                // do; the iron stubs below bridge the way from the frame.
                mesh.Wheel(side * 2.75f, 1.55f, z, 1.55f, 1, Paint.Rubber, Paint.Crane);
                mesh.Box(side * 1.9f, 1.3f, z, 1.4f, 0.4f, 0.4f, Paint.Iron);
                mesh.Box(side * 2.7f, 3.2f, z, 1.3f, 0.2f, 2.2f, colour.Shade(0.85f), 0.08f);
            }
    }

    static void Efficient(MeshBuilder mesh, Rgba colour)
    {
        Plain(mesh, colour);
        // A fork that folds up over the cab.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // The arms run at x = 2.3 because the cab is 2.1 wide to each side.
            mesh.Pipe([new(side * 2.3f, 2.4f, 2), new(side * 2.3f, 5.9f, 2.9f), new(side * 2.3f, 5.6f, 5.5f)], 0.35f, Paint.Crane, 4);
            mesh.Box(side * 1.1f, 5.3f, 6, 0.3f, 0.2f, 2, Paint.Iron);
        }
        mesh.Box(0, 5.4f, 5.4f, 4.9f, 0.35f, 0.35f, Paint.Crane, 0.08f);
    }

    public static void Chassis(MeshBuilder mesh, float back, float front, float height)
    {
        // Back and front are the z of the two ends: -4.9 and 5 give a frame 9.9 long round z =
        // 0.05.
        mesh.Box(0, height, (back + front) / 2, 3, 0.7f, front - back, Paint.Coal, 0.1f);
        mesh.Box(0, height + 0.1f, back + 0.1f, 3.9f, 0.5f, 0.3f, Paint.Coal, 0.08f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.5f, height + 0.2f, back, 0.6f, 0.35f, 0.25f, Paint.Red, 0.05f);
    }

    public static void Cab(MeshBuilder mesh, float z, float floor, Rgba colour, float tall = 0)
    {
        // Extra height lifts the roof and stretches windscreen and side windows, while everything
        // below the windows stays.
        var top = floor + 3.7f + tall;
        mesh.Profile(0, 4.2f, [new(z - 1.4f, floor), new(z + 1.45f, floor), new(z + 1.45f, floor + 1.7f), new(z + 1, top), new(z - 1.4f, top)], colour, 0.3f);
        // Points are z, then y. The pane's front edge lies slightly before the sloping body, or
        // the paint would cover it.
        mesh.Profile(0, 3.5f, [new(z + 0.9f, floor + 1.85f), new(z + 1.5f, floor + 1.85f), new(z + 1.13f, top - 0.4f), new(z + 0.9f, top - 0.4f)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2.07f, floor + 1.85f, z + 0.05f, 0.14f, 1.35f + tall, 1.5f, Paint.Pane, 0.06f);
            mesh.Box(side * 2.1f, floor + 1.2f, z - 0.5f, 0.14f, 0.15f, 0.5f, Paint.Silver);
            mesh.Box(side * 1.4f, floor + 0.65f, z + 1.45f, 0.8f, 0.6f, 0.2f, Paint.Lamp, 0.08f);
            mesh.Box(side * 2.35f, floor + 2, z + 1.25f, 0.35f, 0.9f, 0.2f, Paint.Coal, 0.05f);
        }
        mesh.Box(0, floor + 0.6f, z + 1.45f, 1.7f, 0.75f, 0.16f, Paint.Coal, 0.04f);
        mesh.Box(0, floor - 0.3f, z + 1.45f, 4.2f, 0.65f, 0.45f, Paint.Silver, 0.12f);
    }

    public static void Axle(MeshBuilder mesh, float z, float radius, float width = 0.85f)
    {
        // The outer face stays at x = 2.15 for any width, as a wider tyre grows inwards; the hub
        // is one radius up, so the tyre touches the ground.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Wheel(side * (2.15f - width / 2), radius, z, radius, width, Paint.Rubber, Paint.Silver);
    }

    /// <summary>Tips over the edge of either side. Its floor is y = 0, its middle the origin.</summary>
    static void Bed(MeshBuilder mesh, Rgba colour)
    {
        const float length = 6.5f, wall = 1.7f;
        mesh.Box(0, 0, 0, 4.2f, 0.35f, length, Paint.Steel, 0.05f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2, 0.1f, 0, 0.28f, wall, length, colour, 0.08f);
            foreach (var z in (ReadOnlySpan<float>)[-2.4f, -0.8f, 0.8f, 2.4f]) mesh.Box(side * 2.15f, 0.1f, z, 0.22f, wall, 0.35f, colour.Shade(0.85f), 0.05f);
            // Here side picks the end instead: 1 is the wall towards the cab, 2.5 high, and -1 the
            // rear one, 1.7 high. Taking off 0.14, half the thickness, keeps both flush with the
            // floor's ends.
            mesh.Box(0, 0.1f, side * (length / 2 - 0.14f), 4.2f, side > 0 ? wall + 0.8f : wall, 0.28f, colour, 0.08f);
        }
    }
}
