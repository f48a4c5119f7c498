/*
 * Draws a set of fixed truck models from boxes, columns, turned outlines and single triangles, and
 * registers a recipe for each. AddTo passes the methods in the Classics table to the recipe
 * collection as delegates, and a recipe adds its parts to whichever MeshBuilder it is given. The
 * recipes share no changing state, only the Floor and Middle constants and helpers such as Bed,
 * Wheels and Lights for repeated parts. The front is +Z, the ground is y = 0, and mirrored parts
 * come from looping side over -1 and 1. A placement from mesh.At holds until its using ends, so
 * parts inside it use local coordinates.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// The classics, one of a kind each. Junk lies where the garages' trucks have their bed: some 4 wide and 6 long about
/// z = -1.2, on a floor at y = 2.2.
/// </summary>
static class ClassicModels
{
    /// <summary>
    /// Both numbers tie the load area to the space where junk lies. Bodies that don't call Bed,
    /// such as the bath and the carousel, place their floor from the same two constants, so a
    /// change here moves the beds but not the cabs and wheels, whose coordinates are written out.
    /// </summary>
    const float Floor = 2.1f, Middle = -1.2f;

    /// <summary>
    /// The position in this table is the id that goes into the model key. Inserting or reordering
    /// entries gives existing ids another truck, so new ones belong at the end. With 19 entries the
    /// ids run from 0 to 18.
    /// </summary>
    static readonly Action<MeshBuilder>[] Classics =
    [
        QuickPost, NumberNine, LadderDay, EarlyMilk, HayFever, ColdFeet, PaperBoat, TinWhistle, SoftServe, TwoSugars,
        MoonErrand, Hush, BathDay, BigAunt, FamilyPhoto, SlowWaltz, StageLeft, DryWell, IronCardboard,
    ];

    /// <summary>
    /// Taken from the table, so the valid ids are 0 up to Count - 1 and a new entry is counted
    /// without a second edit.
    /// </summary>
    public static int Count => Classics.Length;

    public static void AddTo(ModelRecipes all)
    {
        // This stores the delegate and does not call it here, so registering builds no geometry.
        for (var id = 0; id < Count; id++) all.Add(ModelKeys.Classic(id), Classics[id]);
    }

    /// <summary>
    /// Makes an open box of a floor and four walls. The walls start at Floor - 0.2, so the default
    /// height of 1.5 ends at 1.9 + 1.5 = 3.4. Their outer faces lie at x = 2.14, which is why
    /// decorations on the sides sit at about 2.13 to 2.2: further in, they would vanish into the
    /// wall.
    /// </summary>
    static void Bed(MeshBuilder mesh, Rgba colour, float wall = 1.5f, Rgba? floor = null)
    {
        // The slab reaches from 1.8 to 2.15 and the walls begin at 1.9, so they overlap and leave
        // no slit along the edge. A null floor means steel.
        mesh.Box(0, Floor - 0.3f, Middle, 4.2f, 0.35f, 6.5f, floor ?? Paint.Steel, 0.05f);
        // One pass adds a long wall and an end wall: side * 2 is the offset in x, and side * 3.1
        // the offset in z from Middle, which gives ends at -4.3 and 1.9.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2, Floor - 0.2f, Middle, 0.28f, wall, 6.5f, colour, 0.08f);
            mesh.Box(0, Floor - 0.2f, Middle + side * 3.1f, 4.2f, wall, 0.28f, colour, 0.08f);
        }
    }

    /// <summary>
    /// Adds a left and a right wheel for each z in places, so three values make six wheels and none
    /// makes none. The radius is also the height of the centre, which keeps the tyre on the ground
    /// at y = 0 whatever its size. Trucks with another track width or tyre colour call mesh.Wheel
    /// themselves and must keep that rule.
    /// </summary>
    static void Wheels(MeshBuilder mesh, float radius, Rgba hub, params ReadOnlySpan<float> places)
    {
        foreach (var z in places)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Wheel(side * 1.75f, radius, z, radius, 0.8f, Paint.Rubber, hub);
    }

    /// <summary>
    /// Adds a pair of headlamps at x = -apart and x = apart. Columns grow along y, so the pitch of
    /// 90 lays them down to point forwards.
    /// </summary>
    static void Lights(MeshBuilder mesh, float y, float z, float apart = 1.3f)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * apart, y, z, pitch: 90))
            {
                mesh.Column(0, 0, 0, 0.42f, 0.42f, 0.2f, Paint.Silver, 10);
                // The lamp starts 0.1 inside the silver rim and ends at 0.28, while the rim ends
                // at 0.2. It therefore stands out by 0.08 instead of being hidden in the rim.
                mesh.Column(0, 0.1f, 0, 0.32f, 0.32f, 0.18f, Paint.Lamp, 10);
            }
    }

    static void QuickPost(MeshBuilder mesh)
    {
        var (yellow, blue) = (Rgba.Of(0xF7C52E), Rgba.Of(0x2F5FA8));
        TruckModels.Chassis(mesh, -4.6f, 3.6f, 1.1f);
        // Profile points are (z, y) pairs of the side view, drawn out across the width of 3.6
        // around x = 0.
        mesh.Profile(0, 3.6f, [new(2.1f, 1.2f), new(5, 1.2f), new(5.4f, 2.1f), new(4.9f, 3.1f), new(4.1f, 5.3f), new(2.1f, 5.5f)], yellow, 0.4f);
        // The pane must follow the slope of the cab and stay just in front of it. At y = 3.15 the
        // cab's sloping front is at about z = 4.88 and the pane at 5; at y = 5 they are at about
        // 4.21 and 4.3. Changing the cab outline means moving these points too, and the same goes
        // for the other cabs made of a Profile.
        mesh.Profile(0, 3, [new(4.3f, 3.15f), new(5, 3.15f), new(4.3f, 5), new(4, 5)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.78f, 3.2f, 3.2f, 0.12f, 1.5f, 1.3f, Paint.Pane, 0.05f);
        Lights(mesh, 2.2f, 5.1f, 1);
        mesh.Box(0, 1.2f, 5.4f, 2, 0.5f, 0.3f, Paint.Silver, 0.1f);
        Bed(mesh, yellow, 2);
        // An envelope on each side.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 2.16f, Floor + 0.25f, Middle, yaw: side * 90))
            {
                mesh.Box(0, 0, 0, 2.6f, 1.3f, 0.08f, Paint.Cream);
                // The flap lies at 0.06 because the paper is 0.08 thick and its face is at 0.04;
                // in the same plane the two would flicker. The yaw of side * 90 turns local +Z
                // outwards on both sides, so this one winding works for left and right.
                mesh.Triangle(new(-1.3f, 1.3f, 0.06f), new(0, 0.5f, 0.06f), new(1.3f, 1.3f, 0.06f), blue);
            }
        using (mesh.At(0, 5.4f, 3, pitch: 62)) SorterModels.Bell(mesh, Paint.Brass, Paint.Brass.Shade(0.6f), 0.7f, 1.7f);
        // The front has a single wheel in the middle, which Wheels can't make since it adds pairs.
        // Its height and radius are both 1, so it stands on the ground like the back pair.
        mesh.Wheel(0, 1, 4.1f, 1, 0.9f, Paint.Rubber, blue);
        Wheels(mesh, 1.05f, blue, -2.8f);
    }

    static void NumberNine(MeshBuilder mesh)
    {
        var blue = Rgba.Of(0x3D78D6);
        TruckModels.Chassis(mesh, -5, 5.4f, 1);
        mesh.Box(0, 1.2f, 3.9f, 4.4f, 6.6f, 3.4f, blue, 0.35f);
        mesh.Box(0, 4.4f, 3.9f, 4.46f, 0.35f, 3.46f, Paint.Cream, 0.05f);
        // The two values are the lower edges of the windows on the two decks. With a height of
        // 1.35 the lower row ends at 4.25 and the upper begins at 5.1, which leaves room for the
        // cream band from 4.4 to 4.75.
        foreach (var y in (ReadOnlySpan<float>)[2.9f, 5.1f])
        {
            mesh.Box(0, y, 5.56f, 3.7f, 1.35f, 0.14f, Paint.Pane, 0.05f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.18f, y, 3.9f, 0.14f, 1.35f, 2.7f, Paint.Pane, 0.05f);
        }
        mesh.Box(0, 6.65f, 5.5f, 2.2f, 0.85f, 0.3f, Paint.Coal, 0.08f);
        // The nine.
        using (mesh.At(0, 6.72f, 5.7f))
            foreach (var (x, y, w, h) in (ReadOnlySpan<(float, float, float, float)>)[(0, 0.58f, 0.4f, 0.1f), (-0.2f, 0.36f, 0.1f, 0.3f),
                (0.2f, 0.02f, 0.1f, 0.64f), (0, 0.3f, 0.4f, 0.1f), (0, 0, 0.4f, 0.1f)])
                mesh.Box(x, y, 0, w, h, 0.06f, Paint.Lamp);
        Lights(mesh, 2, 5.5f, 1.5f);
        mesh.Box(0, 1, 5.6f, 4.4f, 0.5f, 0.35f, Paint.Silver, 0.1f);
        Bed(mesh, blue, 1.3f);
        // The posts start at 3.1, a little below the wall top at 3.2, and end at 5, inside the
        // rail that starts at 4.9. A change to the wall height of 1.3 above needs a matching
        // change here.
        foreach (var z in (ReadOnlySpan<float>)[-4.2f, -1.2f, 1.8f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Column(side * 2, Floor + 1, z, 0.1f, 0.1f, 1.9f, Paint.Crane, 6);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2, Floor + 2.8f, Middle, 0.18f, 0.18f, 6.2f, Paint.Crane);
        Wheels(mesh, 1.05f, Paint.Cream, -3.6f, -1.2f, 3.8f);
    }

    static void LadderDay(MeshBuilder mesh)
    {
        var red = Rgba.Of(0xE03C31);
        TruckModels.Chassis(mesh, -5, 5, 1.2f);
        TruckModels.Cab(mesh, 3.7f, 1.6f, red);
        mesh.Box(0, 2.3f, 3.7f, 4.28f, 0.4f, 2.9f, Paint.Cream, 0.05f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Column(side * 1.1f, 5.3f, 3.9f, 0.4f, 0.32f, 0.6f, Paint.Blue, 8, 0.08f);
        Bed(mesh, red);
        foreach (var z in (ReadOnlySpan<float>)[-3.4f, -1.6f, 0.2f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.13f, Floor, z, 0.12f, 0.9f, 1.3f, Paint.Silver, 0.04f);
        // The origin is the foot of the ladder, so the pitch swings it up over the cab from there:
        // 10 units further on it has risen by about 10 * sin 9° = 1.6. The two iron props below
        // reach up to 5.1 and meet it at this end.
        using (mesh.At(0, 4.9f, -4.6f, pitch: -9))
        {
            foreach (var side in (ReadOnlySpan<float>)[-0.7f, 0.7f]) mesh.Box(side, 0, 4.8f, 0.2f, 0.35f, 10.4f, Paint.Silver);
            // Gives 11 rungs, from 0 to 9.5, all between the ends of the rails at -0.4 and 10.
            // Each is 1.4 wide and so reaches the middle of both rails at 0.7.
            for (var z = 0f; z < 10; z += 0.95f) mesh.Box(0, 0.1f, z, 1.4f, 0.16f, 0.16f, Paint.Silver);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 0.9f, Floor, -4.5f, 0.25f, 3, 0.25f, Paint.Iron);
        // The cat that was fetched last has stayed.
        mesh.Ball(0.9f, 5.9f, 2.9f, 0.42f, Paint.Orange, 7);
        mesh.Ball(0.9f, 6.4f, 3.15f, 0.3f, Paint.Orange, 7);
        foreach (var side in (ReadOnlySpan<float>)[-0.15f, 0.15f]) mesh.Column(0.9f + side, 6.6f, 3.15f, 0.1f, 0, 0.22f, Paint.Orange, 4);
        Wheels(mesh, 1.05f, Paint.Silver, -3.4f, 3.4f);
    }

    static void EarlyMilk(MeshBuilder mesh)
    {
        var blue = Rgba.Of(0x8CC7E8);
        TruckModels.Chassis(mesh, -4.8f, 4.6f, 0.9f);
        mesh.Profile(0, 4, [new(2.1f, 1.1f), new(4.6f, 1.1f), new(4.9f, 2.6f), new(4.5f, 5.1f), new(2.1f, 5.1f)], Paint.Cream, 0.4f);
        mesh.Box(0, 1.2f, 3.5f, 4.06f, 0.9f, 2.7f, blue, 0.15f);
        mesh.Profile(0, 3.3f, [new(4.4f, 2.9f), new(4.93f, 2.9f), new(4.63f, 4.7f), new(4.4f, 4.7f)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1.97f, 2.9f, 3.4f, 0.12f, 1.6f, 1.5f, Paint.Pane, 0.05f);
        Lights(mesh, 2.2f, 4.7f);
        // Only a floor here and no call to Bed, because the sides are open between the posts. The
        // slab ends exactly at Floor, where the posts and the bottles stand.
        mesh.Box(0, Floor - 0.5f, Middle, 4.3f, 0.5f, 6.5f, blue, 0.08f);
        foreach (var z in (ReadOnlySpan<float>)[-4.3f, 1.9f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2, Floor, z, 0.22f, 3.6f, 0.22f, Paint.Cream);
        mesh.Box(0, 5.6f, -1.2f, 4.7f, 0.35f, 7, blue, 0.14f);
        mesh.Box(0, 5.9f, -1.2f, 3.2f, 0.25f, 5.6f, Paint.Cream, 0.1f);
        // Eight bottles on each side, from z = -4 to 1.46, between the corner posts. At x = 1.75
        // with a radius of 0.24 they leave about 3 units free in the middle for the load. Numbers
        // 0, 3 and 6 are silver.
        for (var i = 0; i < 8; i++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                using (mesh.At(side * 1.75f, Floor, -4 + i * 0.78f))
                    mesh.Turned([new(0, 0), new(0.24f, 0), new(0.24f, 0.6f), new(0.11f, 0.85f), new(0.13f, 1.05f), new(0, 1.05f)],
                        i % 3 == 0 ? Paint.Silver : Paint.White, 6);
        Wheels(mesh, 0.95f, Paint.Cream, -3.2f, 3.5f);
    }

    static void HayFever(MeshBuilder mesh)
    {
        // This one is a tractor with a trailer, so it has no common chassis: the tractor has its
        // own frame and wheels, and the call to Bed further down is the trailer.
        var (green, hay) = (Rgba.Of(0x3F9A4E), Rgba.Of(0xE9C766));
        mesh.Box(0, 1.5f, 4, 1.6f, 0.8f, 4.4f, Paint.Coal, 0.1f);
        mesh.Box(0, 2.1f, 5, 1.9f, 1.7f, 3, green, 0.35f);
        mesh.Box(0, 2.3f, 6.45f, 1.5f, 1.3f, 0.2f, Paint.Cream, 0.05f);
        // The bars reach z = 6.6 and the cream plate behind them 6.55, so they stand out by 0.05.
        for (var i = 0; i < 4; i++) mesh.Box(0, 2.45f + i * 0.3f, 6.55f, 1.3f, 0.12f, 0.1f, Paint.Coal);
        mesh.Column(0.65f, 3.6f, 5.2f, 0.17f, 0.17f, 2.2f, Paint.Silver, 7);
        mesh.Box(0, 2.3f, 2.9f, 1.5f, 0.5f, 1.2f, Paint.Red, 0.15f);
        mesh.Box(0, 2.7f, 2.4f, 1.5f, 1.1f, 0.3f, Paint.Red, 0.12f);
        using (mesh.At(0, 3.4f, 3.7f, pitch: -55)) mesh.Ring(0, 0, 0, 0.45f, 0.08f, Paint.Coal, 10, 4);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(1.2f, 2.2f), (-1.2f, 2.2f), (1.2f, 4), (-1.2f, 4)])
            mesh.Beam(new(x, 2.6f, z), new(x, 5.7f, z), 0.16f, Paint.Coal);
        mesh.Box(0, 5.6f, 3.1f, 3.1f, 0.3f, 2.7f, green, 0.12f);
        mesh.Ball(0.7f, 6, 2.7f, 0.5f, hay, 7, 0.6f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Wheel(side * 1.85f, 1.75f, 3, 1.75f, 0.9f, Paint.Rubber, Paint.Yellow);
            mesh.Wheel(side * 1.25f, 0.95f, 5.7f, 0.95f, 0.55f, Paint.Rubber, Paint.Yellow);
            mesh.Profile(side * 1.9f, 1, [new(1.5f, 3.4f), new(4.4f, 3.4f), new(3.9f, 3.75f), new(2, 3.75f)], green);
            mesh.Column(side * 0.65f, 2.7f, 6.5f, 0.26f, 0.26f, 0.3f, Paint.Lamp, 8);
        }
        // The drawbar runs from z = 0.6 to 2.6. It overlaps the tractor's frame, which begins at
        // 1.8, and passes under the trailer's floor, so the two halves are joined.
        mesh.Box(0, 1.35f, 1.6f, 0.4f, 0.3f, 2, Paint.Iron);
        Bed(mesh, Paint.Plank, 1.2f, Paint.Wood);
        foreach (var z in (ReadOnlySpan<float>)[-4.1f, 1.6f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.05f, Floor - 0.3f, z, 0.3f, 2.2f, 0.3f, Paint.Wood, 0.04f);
        mesh.Ball(-1.6f, Floor + 0.7f, -3.9f, 0.7f, hay, 7, 0.7f);
        Wheels(mesh, 1, Paint.Yellow, -2.6f);
    }

    static void ColdFeet(MeshBuilder mesh)
    {
        var orange = Rgba.Of(0xF2803A);
        TruckModels.Chassis(mesh, -5, 5, 1.3f);
        TruckModels.Cab(mesh, 3.6f, 1.7f, orange);
        mesh.Column(0, 5.4f, 3.5f, 0.42f, 0.3f, 0.6f, Paint.Orange, 8, 0.08f);
        Bed(mesh, orange);
        // The plough, bent forwards.
        for (var i = 0; i < 5; i++)
            using (mesh.At(-2.6f + i * 1.3f, 0.3f, 6.3f - MathF.Abs(i - 2) * 0.35f, (i - 2) * 13f, -14))
                mesh.Box(0, 0, 0, 1.45f, 2.3f, 0.3f, i % 2 == 0 ? Paint.Crane : Paint.Coal, 0.06f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Beam(new(side, 1.6f, 4.8f), new(side, 1.3f, 6.2f), 0.35f, Paint.Iron);
        foreach (var z in (ReadOnlySpan<float>)[-3.4f, 3.3f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                using (mesh.At(side * 1.75f, 1.05f, z, roll: 90))
                {
                    // Woollen socks in stripes.
                    for (var i = 0; i < 4; i++) mesh.Column(0, -0.55f + i * 0.28f, 0, 1.05f, 1.05f, 0.28f, i % 2 == 0 ? Paint.Red : Paint.White, 12);
                    // The hub runs from -0.62 to 0.64 and the stripes from -0.55 to 0.57. It shows
                    // at both ends, so the same roll can serve the left and the right wheel.
                    mesh.Column(0, -0.62f, 0, 0.5f, 0.5f, 1.26f, Paint.Red, 10);
                }
    }

    static void PaperBoat(MeshBuilder mesh)
    {
        var (paper, fold) = (Rgba.Of(0xF7F4EA), Rgba.Of(0xDCE6EE));
        mesh.Box(0, 0.9f, 0.2f, 2.4f, 0.5f, 8, Paint.Wood, 0.08f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            // Each side is one folded sheet.
            var (bow, stern) = (new Vector3(0, 4.6f, 6.4f), new Vector3(0, 4.6f, -6.2f));
            var (rimBow, rimStern) = (new Vector3(side * 2.3f, 3.5f, 2.5f), new Vector3(side * 2.3f, 3.5f, -4.4f));
            var (keelBow, keelStern) = (new Vector3(side * 0.7f, 1.2f, 3.8f), new Vector3(side * 0.7f, 1.2f, -4.6f));
            // Adds a triangle with both windings, since the hull is seen from outside and from
            // within; the inner face is a little darker.
            void Sheet(Vector3 a, Vector3 b, Vector3 c, Rgba colour)
            {
                // Mirroring x turns the winding round. Swapping two corners on the left side
                // undoes this, so the full colour stays outside on both halves.
                if (side < 0) (a, b) = (b, a);
                mesh.Triangle(a, b, c, colour);
                mesh.Triangle(b, a, c, colour.Shade(0.9f));
            }
            Sheet(keelStern, rimStern, keelBow, paper);
            Sheet(rimStern, rimBow, keelBow, paper);
            Sheet(keelBow, rimBow, bow, fold);
            Sheet(stern, rimStern, keelStern, fold);
        }
        mesh.Box(0, Floor - 0.2f, Middle, 3.4f, 0.2f, 6.3f, fold);
        // The peak in the middle is where the driver sits.
        mesh.Quad(new(-1.7f, 2.6f, 3), new(1.7f, 2.6f, 3), new(0.15f, 6.6f, 2.6f), new(-0.15f, 6.6f, 2.6f), paper);
        mesh.Quad(new(1.7f, 2.6f, 2.2f), new(-1.7f, 2.6f, 2.2f), new(-0.15f, 6.6f, 2.6f), new(0.15f, 6.6f, 2.6f), paper);
        mesh.Triangle(new(1.7f, 2.6f, 3), new(1.7f, 2.6f, 2.2f), new(0.15f, 6.6f, 2.6f), fold);
        mesh.Triangle(new(-1.7f, 2.6f, 2.2f), new(-1.7f, 2.6f, 3), new(-0.15f, 6.6f, 2.6f), fold);
        // The strips lie 0.02 above the paper floor, which ends at Floor, so that they don't
        // flicker with it.
        for (var i = 0; i < 4; i++) mesh.Inlay(0, Floor + 0.02f, -3.6f + i * 1.5f, 2.6f, 0.14f, Paint.Steel);
        mesh.Flag(0, 6.4f, 2.6f, 2, Paint.Red);
        Wheels(mesh, 1.05f, Paint.Red, -3.2f, 2.9f);
    }

    static void TinWhistle(MeshBuilder mesh)
    {
        var teal = Rgba.Of(0x36A79B);
        TruckModels.Chassis(mesh, -4.8f, 4.6f, 1);
        TruckModels.Cab(mesh, 3.5f, 1.4f, teal);
        Bed(mesh, teal, 1.7f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Beam(new(side * 1.6f, 1.6f, 4.6f), new(side * 2, 0.9f, 5.8f), 0.3f, Paint.Iron);
            // The brush narrows from 1.25 at the ground to 0.7 at y = 0.75, where the dark cap of
            // the next line begins.
            mesh.Column(side * 2, 0.05f, 5.9f, 1.25f, 0.7f, 0.7f, Paint.Crane, 12);
            mesh.Column(side * 2, 0.75f, 5.9f, 0.6f, 0.6f, 0.25f, Paint.Coal, 10);
        }
        // The whistle.
        using (mesh.At(0, 5.9f, 3, pitch: 90))
        {
            mesh.Column(0, -1.6f, 0, 0.4f, 0.4f, 3.4f, Paint.Silver, 10);
            // With a pitch of 90 local -Z points up, so the finger holes end up on top of the
            // tube. They reach 0.43 from its axis and the tube 0.4, which leaves 0.03 to be seen.
            for (var i = 0; i < 4; i++) mesh.Box(0, -0.9f + i * 0.55f, -0.36f, 0.22f, 0.22f, 0.14f, Paint.Coal);
            mesh.Column(0, 1.5f, 0, 0.46f, 0.4f, 0.3f, Paint.Brass, 10);
        }
        foreach (var z in (ReadOnlySpan<float>)[2.2f, 3.8f]) mesh.Box(0, 5, z, 0.3f, 0.7f, 0.3f, Paint.Iron);
        Wheels(mesh, 1, Paint.Silver, -3.2f, 3.1f);
    }

    static void SoftServe(MeshBuilder mesh)
    {
        var (pink, mint) = (Rgba.Of(0xF59AB5), Rgba.Of(0x9BDCC8));
        TruckModels.Chassis(mesh, -4.9f, 4.8f, 1);
        mesh.Profile(0, 4.3f, [new(2.1f, 1.2f), new(4.9f, 1.2f), new(5.1f, 2.7f), new(4.4f, 5.2f), new(2.1f, 5.2f)], Paint.Cream, 0.45f);
        mesh.Box(0, 1.25f, 3.6f, 4.4f, 1.2f, 3.2f, pink, 0.2f);
        mesh.Profile(0, 3.5f, [new(4.5f, 2.95f), new(5.09f, 2.95f), new(4.6f, 4.75f), new(4.3f, 4.75f)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.13f, 3, 3.4f, 0.12f, 1.5f, 1.6f, Paint.Pane, 0.05f);
        Lights(mesh, 2, 5);
        using (mesh.At(0, 5.1f, 3.3f))
        {
            mesh.Turned([new(0, 0), new(0.35f, 0), new(1.15f, 2.3f), new(0, 2.3f)], Rgba.Of(0xE0A458), 10);
            // Each ring is higher, narrower and thinner than the one before. The last has a radius
            // of 0.95 - 0.81 = 0.14 and a tube of 0.45 - 0.18 = 0.27; the tube is wider than the
            // radius, so the hole closes and the tip can stand on it. More rings would need
            // smaller steps, as the radius would drop below 0.
            for (var i = 0; i < 4; i++) mesh.Ring(0, 2.5f + i * 0.6f, 0, 0.95f - i * 0.27f, 0.45f - i * 0.06f, i % 2 == 0 ? Paint.White : pink, 10, 5);
            mesh.Column(0, 4.4f, 0, 0.3f, 0.02f, 0.7f, Paint.White, 7);
            mesh.Ball(0.5f, 4.1f, 0.3f, 0.3f, Paint.Red, 7);
        }
        Bed(mesh, mint);
        // The blocks are as long as their step of 0.8, so they join into one striped edge from z =
        // -4.4 to 2, along the top of the wall.
        for (var i = 0; i < 8; i++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Box(side * 2.2f, Floor + 1, -4 + i * 0.8f, 0.35f, 0.35f, 0.8f, i % 2 == 0 ? pink : Paint.Cream, 0.05f);
        Wheels(mesh, 1.05f, pink, -3.2f, 3.4f);
    }

    static void TwoSugars(MeshBuilder mesh)
    {
        var copper = Rgba.Of(0xD07A45);
        mesh.Box(0, 1.1f, 0, 2.8f, 0.6f, 10, Paint.Coal, 0.08f);
        using (mesh.At(0, 1.5f, 3.9f))
        {
            mesh.Turned([new(0, 0), new(1.9f, 0), new(2.3f, 1), new(2.2f, 2.2f), new(1.5f, 3.3f), new(0.9f, 3.6f), new(0, 3.6f)], copper, 14);
            // This outline doesn't touch the axis, so it makes a bare band. Its radius of 2.4
            // clears the widest part of the kettle, 2.3 at the same height.
            mesh.Turned([new(2.34f, 0.8f), new(2.4f, 1), new(2.34f, 1.2f)], Paint.Brass, 14);
            mesh.Turned([new(1, 3.5f), new(1, 3.8f), new(0.4f, 4.1f), new(0, 4.1f)], Paint.Brass, 12);
            mesh.Ball(0, 4.35f, 0, 0.32f, Paint.Coal, 8);
            // Spout and handle begin inside the kettle, which hides their ends. At the handle's
            // height of 3.1 the body still has a radius of about 1.6, and the handle starts 1.3
            // from the axis.
            mesh.Pipe([new(0, 1.2f, 1.9f), new(0, 2.3f, 3), new(0, 3.7f, 3.3f)], 0.75f, copper, 8);
            mesh.Pipe([new(0, 3.1f, -1.3f), new(0, 4.9f, -1), new(0, 5.3f, 0.2f), new(0, 4.8f, 1.3f), new(0, 3.1f, 1.4f)], 0.28f, Paint.Coal, 6);
        }
        Lights(mesh, 2, 6.1f, 1.1f);
        Bed(mesh, Paint.Wood, 1.4f, Paint.Plank);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.16f, Floor + 0.3f, Middle, 0.1f, 0.5f, 5.8f, Paint.Brass);
        // Two lumps of sugar ride behind the kettle.
        mesh.Box(-1, 1.8f, 1.4f + 0.8f, 1, 1, 0.8f, Paint.White, 0.12f);
        mesh.Box(0.6f, 1.8f, 2.2f, 1, 1, 0.8f, Paint.White, 0.12f);
        foreach (var z in (ReadOnlySpan<float>)[-3.2f, 3.6f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Wheel(side * 2.1f, 1.2f, z, 1.2f, 0.6f, Paint.Red.Shade(0.8f), Paint.Brass);
    }

    static void MoonErrand(MeshBuilder mesh)
    {
        var foil = Rgba.Of(0xF0B93C);
        mesh.Box(0, 1.6f, 0, 3, 0.4f, 9.4f, Paint.White, 0.1f);
        mesh.Box(0, 1.2f, 0.4f, 2.2f, 0.45f, 7, foil, 0.1f);
        Bed(mesh, Paint.White, 1.1f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 0.85f, 2, 3.2f, 1.2f, 0.5f, 1.2f, foil, 0.12f);
            mesh.Box(side * 0.85f, 2.4f, 2.7f, 1.2f, 1.5f, 0.3f, foil, 0.12f);
            foreach (var z in (ReadOnlySpan<float>)[-3.5f, 4])
            {
                mesh.Wheel(side * 2.5f, 1.25f, z, 1.25f, 0.9f, Paint.Silver, foil, 12);
                mesh.Beam(new(side * 1.2f, 1.7f, z), new(side * 2.3f, 1.25f, z), 0.3f, Paint.Iron);
                // The mudguard is given relative to the wheel's z, so it follows when the axle
                // moves. Its lower edge at 2.5 is the top of the wheel, twice the radius of 1.25.
                mesh.Profile(side * 2.5f, 1, [new(z - 1.3f, 2.5f), new(z + 1.3f, 2.5f), new(z + 0.7f, 2.9f), new(z - 0.7f, 2.9f)], Paint.Orange);
            }
        }
        mesh.Column(-1.2f, 2, 4.6f, 0.12f, 0.12f, 3.6f, Paint.Silver, 6);
        // The outline runs out along the underside to the rim and back along the upper side, which
        // gives the dish some thickness. It sits at 5.6, where the mast ends.
        using (mesh.At(-1.2f, 5.6f, 4.6f, 25, 40)) mesh.Turned([new(0, 0), new(0.8f, 0.25f), new(1.5f, 0.8f), new(0.7f, 0.4f), new(0, 0.3f)], foil, 12);
        mesh.Box(1, 2, 4.6f, 1.2f, 1, 0.9f, Paint.Silver, 0.1f);
        mesh.Flag(1.7f, 2, -4.4f, 4, Paint.Red);
        using (mesh.At(0.9f, 3, 4.6f)) mesh.Ball(0, 0.35f, 0, 0.55f, Rgba.Of(0xB4B2AC), 6);
    }

    static void Hush(MeshBuilder mesh)
    {
        var (wine, cream) = (Rgba.Of(0x8E3B52), Rgba.Of(0xF2E2C4));
        TruckModels.Chassis(mesh, -5.2f, 5.2f, 1);
        mesh.Profile(0, 4.4f, [new(2.1f, 1.2f), new(5.3f, 1.2f), new(5.4f, 3), new(5.1f, 5.8f), new(2.1f, 5.8f)], wine, 0.5f);
        mesh.Box(0, 3, 5.3f, 3.6f, 1.9f, 0.2f, Paint.Pane, 0.08f);
        mesh.Box(0, 5.1f, 5.2f, 3, 0.6f, 0.3f, cream, 0.08f);
        Lights(mesh, 1.9f, 5.3f, 1.5f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.18f, 3, 3.8f, 0.14f, 1.9f, 1.9f, Paint.Pane, 0.06f);
        // The walls are only 0.6 high, up to 2.5, so that the books above the lower shelf can be
        // seen.
        Bed(mesh, wine, 0.6f);
        Rgba[] backs = [Paint.Red, Paint.Teal, cream, Paint.Yellow, Paint.Blue, Paint.Green, Paint.Violet];
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2.1f, Floor, Middle, 0.35f, 0.2f, 6.4f, Paint.Wood);
            mesh.Box(side * 2.1f, Floor + 1.6f, Middle, 0.6f, 0.18f, 6.5f, Paint.Wood);
            // The sums stand in for chance and give the same shelf each time. The term i * 7 % 4
            // runs 0, 3, 2, 1, so the tallest book is 0.95 + 0.36 = 1.31 and ends at Floor + 1.51,
            // just under the upper shelf at Floor + 1.6. The term i * 3 % 7 visits all seven
            // colours before one returns; the 7 must match the length of backs.
            for (var i = 0; i < 14; i++) mesh.Box(side * 2.1f, Floor + 0.2f, -4.15f + i * 0.45f, 0.5f, 0.95f + i * 7 % 4 * 0.12f, 0.36f, backs[i * 3 % 7]);
        }
        using (mesh.At(0, 5.8f, 3.6f))
        {
            // An open book for a roof.
            mesh.Quad(new(-2, 0.7f, 1.4f), new(0, 0.15f, 1.4f), new(0, 0.15f, -1.4f), new(-2, 0.7f, -1.4f), Paint.White);
            mesh.Quad(new(0, 0.15f, 1.4f), new(2, 0.7f, 1.4f), new(2, 0.7f, -1.4f), new(0, 0.15f, -1.4f), cream);
            mesh.Quad(new(0, 0.05f, 1.4f), new(-2, 0.6f, 1.4f), new(-2, 0.6f, -1.4f), new(0, 0.05f, -1.4f), wine);
        }
        Wheels(mesh, 1.05f, cream, -3.6f, 3.6f);
    }

    static void BathDay(MeshBuilder mesh)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 1, 0.9f, 0, 0.4f, 0.4f, 9, Paint.Brass, 0.06f);
        // Fourteen points of an ellipse around Middle, 2.4 to each side and 4 to front and back.
        // The tub is made of rings that are scaled copies of it.
        Vector2[] rim = new Vector2[14];
        for (var i = 0; i < rim.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / rim.Length);
            rim[i] = new(cos * 2.4f, sin * 4 + Middle);
        }
        // Scales a rim point around the centre of the tub and not around z = 0, or the smaller
        // rings would slide forwards. A point at z = 2.8 with size 0.72 becomes 4 * 0.72 - 1.2 =
        // 1.68.
        Vector3 At(Vector2 p, float y, float size) => new(p.X * size, y, (p.Y - Middle) * size + Middle);
        for (var i = 0; i < rim.Length; i++)
        {
            // The remainder joins the last point to the first and closes the ring.
            var (a, b) = (rim[i], rim[(i + 1) % rim.Length]);
            // The quads follow the tub's section without a break: up the outside, out to the lip,
            // inwards over the edge and down the inside to Floor, where triangles around the
            // centre close it. Along that path the order b, a keeps each face turned to the
            // visible side, so new steps must be added in the same direction.
            mesh.Quad(At(b, 1.2f, 0.72f), At(a, 1.2f, 0.72f), At(a, 3.6f, 1), At(b, 3.6f, 1), Paint.White);
            mesh.Quad(At(b, 3.6f, 1), At(a, 3.6f, 1), At(a, 3.85f, 1.08f), At(b, 3.85f, 1.08f), Paint.White);
            mesh.Quad(At(b, 3.85f, 1.08f), At(a, 3.85f, 1.08f), At(a, 3.85f, 0.92f), At(b, 3.85f, 0.92f), Paint.White);
            mesh.Quad(At(b, 3.85f, 0.92f), At(a, 3.85f, 0.92f), At(a, Floor, 0.86f), At(b, Floor, 0.86f), Rgba.Of(0xE3EDF2));
            mesh.Triangle(new(0, Floor, Middle), At(b, Floor, 0.86f), At(a, Floor, 0.86f), Rgba.Of(0xCFE6F0));
        }
        mesh.Box(0, 1.2f, 4.3f, 2, 1.5f, 1.8f, Paint.Iron, 0.15f);
        // The roll has the opposite sign of side, so the pipes lean outwards on both sides.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 3; i++) using (mesh.At(side * 0.8f, 2.4f, 3.7f + i * 0.6f, roll: -side * 50))
                mesh.Column(0, 0, 0, 0.22f, 0.28f, 1.3f, Paint.Silver, 7);
        mesh.Pipe([new(0, 2.6f, 3.4f), new(0, 7.2f, 3.3f), new(0, 7.6f, 2.6f), new(0, 7.4f, 1.8f)], 0.22f, Paint.Brass, 6);
        mesh.Column(0, 6.8f, 1.7f, 0.85f, 0.3f, 0.6f, Paint.Brass, 10);
        foreach (var side in (ReadOnlySpan<float>)[-0.8f, 0.8f]) mesh.Column(side, 3.9f, 3, 0.28f, 0.28f, 0.4f, side < 0 ? Paint.Red : Paint.Blue, 6);
        Lights(mesh, 2, 5.2f, 0.9f);
        mesh.Ball(1.9f, 4.1f, -3.4f, 0.45f, Paint.Yellow, 7);
        mesh.Ball(1.9f, 4.65f, -3.1f, 0.28f, Paint.Yellow, 7);
        Wheels(mesh, 1, Paint.Brass, -3.4f, 3.4f);
    }

    static void BigAunt(MeshBuilder mesh)
    {
        var (green, rose) = (Rgba.Of(0x2F6B4F), Rgba.Of(0xE58AA0));
        TruckModels.Chassis(mesh, -5.8f, 5.8f, 1.2f);
        mesh.Box(0, 1.6f, 5, 3.2f, 2.3f, 2.4f, green, 0.35f);
        mesh.Box(0, 1.8f, 6.2f, 2.2f, 1.7f, 0.2f, Paint.Silver, 0.08f);
        mesh.Profile(0, 4.3f, [new(2.2f, 1.6f), new(4, 1.6f), new(4, 4), new(3.7f, 6), new(2.2f, 6)], green, 0.3f);
        mesh.Profile(0, 3.5f, [new(3.7f, 4.1f), new(4.06f, 4.1f), new(3.84f, 5.6f), new(3.6f, 5.6f)], Paint.Pane);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2.13f, 4, 3.1f, 0.12f, 1.4f, 1.1f, Paint.Pane, 0.05f);
            mesh.Box(side * 1.45f, 4.1f, 4, 0.5f, 1.5f, 0.16f, rose, 0.05f); // curtains
            mesh.Column(side * 1.9f, 2.2f, 4.3f, 0.25f, 0.25f, 5, Paint.Silver, 8);
            mesh.Column(side * 1.9f, 7.1f, 4.3f, 0.32f, 0.32f, 0.3f, Paint.Coal, 8);
        }
        Lights(mesh, 2.6f, 6.2f, 1.4f);
        mesh.Box(0, 1.1f, 6.4f, 4.2f, 0.6f, 0.5f, Paint.Silver, 0.12f);
        // The floor is laid without Bed, as stakes take the place of walls.
        mesh.Box(0, Floor - 0.3f, Middle, 4.2f, 0.35f, 6.5f, Paint.Iron, 0.05f);
        foreach (var z in (ReadOnlySpan<float>)[-4, -1.2f, 1.6f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.1f, Floor - 0.3f, z, 0.35f, 3, 0.4f, rose, 0.06f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 1.65f, Floor + 0.4f, Middle, pitch: 90)) mesh.Column(0, -3.3f, 0, 0.42f, 0.4f, 6.6f, Paint.Bark, 8);
        // Her hat.
        mesh.Column(0, 6, 3, 1.7f, 1.7f, 0.15f, Rgba.Of(0xE9C766), 12);
        mesh.Column(0, 6.1f, 3, 0.95f, 0.8f, 0.8f, Rgba.Of(0xE9C766), 10, 0.1f);
        // The ribbon is a little wider than the crown, 1 against 0.95, or it would be hidden
        // inside.
        mesh.Column(0, 6.15f, 3, 1, 0.97f, 0.25f, rose, 10);
        Wheels(mesh, 1.15f, Paint.Silver, -4.3f, -1.9f, 4.6f);
    }

    static void FamilyPhoto(MeshBuilder mesh)
    {
        TruckModels.Chassis(mesh, -5, 5, 1.2f);
        // Post yellow door, bus red roof, ice-cream nose: everybody gave something.
        mesh.Profile(0, 2.1f, [new(2.2f, 1.5f), new(5, 1.5f), new(5, 3.2f), new(4.5f, 5.2f), new(2.2f, 5.2f)], Paint.Yellow, 0.2f);
        mesh.Profile(1.05f, 2.1f, [new(2.2f, 1.5f), new(5, 1.5f), new(5, 3.2f), new(4.5f, 5.2f), new(2.2f, 5.2f)], Paint.Teal, 0.2f);
        mesh.Profile(-1.05f, 2.1f, [new(2.2f, 1.5f), new(5, 1.5f), new(5, 3.2f), new(4.5f, 5.2f), new(2.2f, 5.2f)], Paint.Pink, 0.2f);
        mesh.Profile(0, 3.5f, [new(4.6f, 3.3f), new(5.05f, 3.3f), new(4.66f, 4.9f), new(4.4f, 4.9f)], Paint.Pane);
        mesh.Box(0, 5.1f, 3.4f, 4.4f, 0.4f, 2.7f, Paint.Red, 0.12f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.1f, 3.3f, 3.4f, 0.14f, 1.4f, 1.5f, Paint.Pane, 0.05f);
        Lights(mesh, 2.3f, 5);
        mesh.Box(0, Floor - 0.3f, Middle, 4.2f, 0.35f, 6.5f, Paint.Steel, 0.05f);
        Rgba[] panels = [Paint.Red, Paint.Cream, Paint.Green, Paint.Orange, Paint.Blue, Paint.Violet, Paint.Yellow, Paint.Teal];
        for (var i = 0; i < 4; i++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Box(side * 2, Floor - 0.2f, -3.65f + i * 1.63f, 0.28f, 1.3f + i % 2 * 0.4f, 1.6f, panels[side > 0 ? i : i + 4], 0.08f);
        mesh.Box(0, Floor - 0.2f, -4.3f, 4.2f, 1.5f, 0.28f, Paint.Plank, 0.08f);
        using (mesh.At(-1.2f, 5.4f, 3.3f)) SorterModels.Bell(mesh, Paint.Brass, Paint.Red, 0.7f, 1.4f);
        mesh.Column(1.2f, 5.4f, 3.3f, 0.35f, 0.3f, 0.6f, Paint.Blue, 8, 0.06f);
        mesh.Flag(0, 5.4f, 2.5f, 2.6f, Paint.Green);
        // The radii differ from wheel to wheel, so Wheels can't be used. Passing r as the height
        // as well keeps all four on the ground.
        foreach (var (x, z, r, hub) in (ReadOnlySpan<(float, float, float, Rgba)>)[(1.75f, -3.3f, 1.25f, Paint.Yellow), (-1.75f, -3.3f, 1.05f, Paint.Red),
            (1.75f, 3.4f, 1.05f, Paint.Cream), (-1.75f, 3.4f, 1.2f, Paint.Teal)]) mesh.Wheel(x, r, z, r, 0.8f, Paint.Rubber, hub);
    }

    static void SlowWaltz(MeshBuilder mesh)
    {
        var (rose, navy) = (Rgba.Of(0xE86A7E), Rgba.Of(0x3B4C8C));
        TruckModels.Chassis(mesh, -5, 5.2f, 1.1f);
        TruckModels.Cab(mesh, 3.8f, 1.5f, navy);
        mesh.Box(0, 2.4f, 3.8f, 4.28f, 0.3f, 2.9f, Paint.Gold, 0.05f);
        mesh.Column(0, Floor - 0.4f, Middle, 3.3f, 3.3f, 0.45f, Paint.Cream, 16, 0.1f);
        mesh.Column(0, Floor - 0.5f, Middle, 3.35f, 3.35f, 0.3f, Paint.Gold, 16);
        for (var i = 0; i < 6; i++)
            using (mesh.At(0, 0, Middle, i * 60 + 30))
            {
                mesh.Column(0, Floor, 2.85f, 0.11f, 0.11f, 4.4f, Paint.Gold, 6);
                // This placement is nested in the turned one, so yaw 90 points the horse along the
                // circle. Odd horses hang 0.5 higher, and the scale makes each about 4 * 0.55 =
                // 2.2 long.
                using (mesh.At(0, Floor + 0.8f + i % 2 * 0.5f, 2.85f, yaw: 90, scale: 0.55f)) Horse(mesh, i % 2 == 0 ? Paint.White : Paint.Brown, rose);
            }
        using (mesh.At(0, Floor + 4.2f, Middle))
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
                var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 12);
                var colour = i % 2 == 0 ? rose : Paint.Cream;
                mesh.Quad(new(nextCos * 3.6f, 0, nextSin * 3.6f), new(cos * 3.6f, 0, sin * 3.6f), new(cos * 3.5f, 0.7f, sin * 3.5f),
                    new(nextCos * 3.5f, 0.7f, nextSin * 3.5f), i % 2 == 0 ? Paint.Gold : navy);
                mesh.Triangle(new(nextCos * 3.5f, 0.7f, nextSin * 3.5f), new(cos * 3.5f, 0.7f, sin * 3.5f), new(0, 2.5f, 0), colour);
            }
        mesh.Flag(0, Floor + 6.5f, Middle, 1.7f, Paint.Gold);
        Wheels(mesh, 1.05f, Paint.Gold, -3.4f, 3.6f);
    }

    /// <summary>A wooden horse along +Z, some 4 units long, its hooves at y = 0.</summary>
    public static void Horse(MeshBuilder mesh, Rgba coat, Rgba saddle)
    {
        mesh.Box(0, 1.5f, 0, 1.1f, 1.3f, 2.8f, coat, 0.3f);
        // Neck and mane share the pitch of 28 so that they stay parallel. The neck is 1.8 long and
        // ends near y = 3.9 and z = 2, where the head on the next line is placed; changing the
        // angle or length means moving the head and the ears.
        using (mesh.At(0, 2.3f, 1.2f, pitch: 28)) mesh.Box(0, 0, 0, 0.7f, 1.8f, 0.8f, coat, 0.18f);
        using (mesh.At(0, 3.7f, 2, pitch: 20)) mesh.Box(0, -0.2f, 0.3f, 0.65f, 0.7f, 1.5f, coat, 0.16f);
        foreach (var side in (ReadOnlySpan<float>)[-0.2f, 0.2f]) mesh.Column(side, 4, 1.8f, 0.13f, 0.02f, 0.5f, coat, 4);
        using (mesh.At(0, 2.5f, 0.85f, pitch: 28)) mesh.Box(0, 0, 0, 0.25f, 2, 0.35f, coat.Shade(0.6f), 0.06f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0.35f, 1.1f), (-0.35f, 1.1f), (0.35f, -1.1f), (-0.35f, -1.1f)])
            mesh.Box(x, 0, z, 0.32f, 1.7f, 0.36f, coat, 0.06f);
        using (mesh.At(0, 2.6f, -1.4f, pitch: -30)) mesh.Box(0, -1.6f, 0, 0.3f, 1.6f, 0.3f, coat.Shade(0.6f), 0.08f);
        mesh.Box(0, 2.7f, -0.1f, 1.16f, 0.22f, 1.1f, saddle, 0.08f);
    }

    /// <summary>
    /// Adds two larger wheels at the back and two smaller ones in front. The height given to At
    /// equals the size given to Cartwheel, so the two numbers must change together.
    /// </summary>
    static void CoachWheels(MeshBuilder mesh, float back, float front)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            using (mesh.At(side * 2.35f, 1.55f, back, yaw: 90)) MeadowModels.Cartwheel(mesh, 1.55f);
            using (mesh.At(side * 2.2f, 1.15f, front, yaw: 90)) MeadowModels.Cartwheel(mesh, 1.15f);
        }
    }

    static void StageLeft(MeshBuilder mesh)
    {
        var (red, gold) = (Rgba.Of(0xB8423C), Rgba.Of(0xE8B84C));
        mesh.Box(0, 1.4f, 0, 2.6f, 0.4f, 10, Paint.Wood, 0.08f);
        mesh.Profile(0, 4, [new(2.2f, 2.4f), new(2.9f, 1.7f), new(4.5f, 1.7f), new(5.2f, 2.4f), new(5.3f, 5.6f), new(2.1f, 5.6f)], red, 0.25f);
        mesh.Box(0, 5.5f, 3.7f, 4.3f, 0.35f, 3.5f, gold, 0.1f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 2, 3.5f, 3.7f, 0.14f, 1.5f, 1.5f, Paint.Coal, 0.05f);
            // The curtains cover the outer parts of the window and reach x = 2.12, in front of the
            // dark pane at 2.07.
            mesh.Box(side * 2.06f, 3.5f, 3.25f, 0.12f, 1.5f, 0.5f, gold);
            mesh.Box(side * 2.06f, 3.5f, 4.15f, 0.12f, 1.5f, 0.5f, gold);
        }
        mesh.Box(0, 3.6f, 5.2f, 2.8f, 1.4f, 0.16f, Paint.Pane, 0.05f);
        mesh.Box(0, 2.4f, 5.9f, 3, 0.3f, 1.2f, Paint.Wood, 0.06f);
        Lights(mesh, 3, 5.4f, 1.7f);
        Bed(mesh, red, 1.3f, Paint.Plank);
        // The luggage stands at 5.85, the top of the roof: 5.5 plus its thickness of 0.35.
        mesh.Crate(-0.9f, 5.85f, 3.4f, 1.3f, 6);
        mesh.Box(0.8f, 5.85f, 3.6f, 1.4f, 0.8f, 1, Paint.Brown, 0.15f);
        CoachWheels(mesh, -3, 3.9f);
    }

    static void DryWell(MeshBuilder mesh)
    {
        var blue = Rgba.Of(0x4F9FC0);
        mesh.Box(0, 1.4f, 0, 2.6f, 0.4f, 10, Paint.Wood, 0.08f);
        // A barrel that was sawn open: the water was painted on the outside.
        Span<Vector2> half = stackalloc Vector2[8];
        for (var i = 0; i < half.Length; i++)
        {
            // The angle goes from half a turn to a full one, so the points run from the left edge
            // (-2.5, 4) down through the bottom to the right edge (2.5, 4). The 7 is the number of
            // points less one and must follow the size of half.
            var (sin, cos) = MathF.SinCos(MathF.PI + i * MathF.PI / 7);
            half[i] = new(cos * 2.5f, sin * 2 + 4);
        }
        for (var i = 0; i + 1 < half.Length; i++)
        {
            // Scales a point around the barrel's axis at y = 4: 0.92 gives the second layer of
            // staves and 1.03 the hoops. The point is passed in because a local function can't
            // capture a span.
            Vector3 P(Vector2 p, float z, float size = 1) => new(p.X * size, (p.Y - 4) * size + 4, z);
            var colour = i % 2 == 0 ? Paint.Plank : Paint.Wood;
            mesh.Quad(P(half[i], 2.2f), P(half[i + 1], 2.2f), P(half[i + 1], -4.6f), P(half[i], -4.6f), i is 2 or 4 ? blue : colour);
            mesh.Quad(P(half[i + 1], 2.2f, 0.92f), P(half[i], 2.2f, 0.92f), P(half[i], -4.6f, 0.92f), P(half[i + 1], -4.6f, 0.92f), colour.Shade(0.8f));
            foreach (var z in (ReadOnlySpan<float>)[-3.6f, -1.2f, 1.2f]) mesh.Beam(P(half[i], z, 1.03f), P(half[i + 1], z, 1.03f), 0.3f, Paint.Iron);
        }
        foreach (var z in (ReadOnlySpan<float>)[-4.6f, 2.2f])
        {
            // Each end is a fan of six triangles from the first point, drawn with both windings so
            // that it can be seen from the bed and from outside.
            using (mesh.At(0, 0, z)) for (var i = 1; i + 1 < half.Length; i++)
            {
                mesh.Triangle(new(half[0], 0), new(half[i], 0), new(half[i + 1], 0), Paint.Plank);
                mesh.Triangle(new(half[0], 0), new(half[i + 1], 0), new(half[i], 0), Paint.Plank);
            }
        }
        mesh.Box(0, 2, 4, 3, 0.9f, 1.4f, Paint.Wood, 0.1f);
        mesh.Box(0, 2.8f, 3.5f, 3, 1.4f, 0.3f, Paint.Wood, 0.1f);
        mesh.Beam(new(0, 4.8f, 2.3f), new(0, 4.8f, 3.2f), 0.4f, Paint.Brass, 6);
        mesh.Beam(new(0, 4.9f, 3.1f), new(0, 4.1f, 3.1f), 0.4f, Paint.Brass, 6);
        Lights(mesh, 2.3f, 4.8f, 1.2f);
        CoachWheels(mesh, -3, 3.9f);
    }

    static void IronCardboard(MeshBuilder mesh)
    {
        var (card, edge) = (Rgba.Of(0xC99F6C), Rgba.Of(0xA97E4E));
        TruckModels.Chassis(mesh, -5, 5, 1);
        // Lays the boiler down along the truck, so that y within this block is the distance
        // forwards from z = 3.8. The bands and the front rim have a larger radius than the 1.7 of
        // the tube and so stand out from it.
        using (mesh.At(0, 3.3f, 3.8f, pitch: 90))
        {
            mesh.Column(0, -1.8f, 0, 1.7f, 1.7f, 3.4f, card, 12);
            mesh.Column(0, 1.6f, 0, 1.8f, 1.8f, 0.25f, edge, 12);
            foreach (var y in (ReadOnlySpan<float>)[-1, 0.6f]) mesh.Column(0, y, 0, 1.76f, 1.76f, 0.3f, Paint.Coal, 12);
        }
        // The chimney starts at 4.8, below the top of the boiler at 3.3 + 1.7 = 5, because a flat
        // end set on the round tube would leave gaps at the sides.
        mesh.Column(0, 4.8f, 4.7f, 0.42f, 0.75f, 2.3f, Paint.Coal, 10);
        mesh.Column(0, 4.8f, 3.3f, 0.5f, 0.4f, 0.8f, Paint.Gold, 8, 0.1f);
        mesh.Box(0, 3, 5.7f, 0.9f, 0.9f, 0.4f, Paint.Lamp, 0.12f);
        for (var i = 0; i < 6; i++) using (mesh.At(-1.6f + i * 0.64f, 0.2f, 6, pitch: -38)) mesh.Box(0, 0, 0, 0.34f, 1.8f, 0.25f, Paint.Red);
        mesh.Box(0, 0.9f, 5.2f, 4, 0.5f, 0.5f, Paint.Red, 0.08f);
        Bed(mesh, card, 1.7f, edge);
        // Tape holds it together.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 2.16f, Floor + 0.5f, -2.6f, roll: 0, pitch: 24)) mesh.Box(0, 0, 0, 0.06f, 0.4f, 2, Paint.Cream);
        foreach (var z in (ReadOnlySpan<float>)[-3.3f, -0.9f, 3.2f])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Wheel(side * 2, 1.1f, z, 1.1f, 0.4f, Paint.Red.Shade(0.85f), Paint.Coal);
        // The rod is centred at -2.1, halfway between the wheels at -3.3 and -0.9, and with a
        // length of 3 it passes both hubs. It must move with those two axles.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 2.3f, 1, -2.1f, 0.14f, 0.25f, 3, Paint.Silver);
    }
}
