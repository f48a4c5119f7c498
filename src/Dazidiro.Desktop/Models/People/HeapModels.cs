/*
 * Builds ten heaps, each from one Heap record, and registers them by name in AddTo. Body makes a
 * round core from Radius, covers it ring by ring with copies of the record's Thing, skips the
 * places IsFace names and puts the Hat on top; Face fills the free place for a HeapMood. Both read
 * the same Radius and Up, so they stay together when Width or Height changes. Things and hats are
 * shapes around their own origin, which callers place through At; each At holds until it is
 * disposed, and nested ones add up.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// The ten heaps of "Ten Corners". Each is of one colour and one kind of thing, wears one of them as a hat, and would
/// rather be left alone. The face is a model of its own, so that it can change while the heap stands there.
/// </summary>
static class HeapModels
{
    /// <summary>How the things lie on a heap.</summary>
    enum Lie { Flat, Upright }

    /// <summary>
    /// Seen while the heap sulks: Lip and Teeth add a part to the bow that Mouth draws, Flat bends
    /// it less, and Keys replaces it.
    /// </summary>
    enum Pout { Lip, Teeth, Flat, Keys }

    /// <param name="Skin">Between the things, and round the eyes.</param>
    /// <param name="Thing">Some 2 units large, standing on y = 0, its front along +Z; the number makes it one of a few kinds.</param>
    /// <param name="Size">Of a thing on the heap.</param>
    /// <param name="Lids">Degrees above the middle of the eye to which they hang.</param>
    /// <param name="Slant">Degrees that lids and brows fall towards the nose.</param>
    /// <param name="Aside">Where it looks, in degrees, as does <paramref name="Down"/>.</param>
    /// <param name="Room">From one thing to the next.</param>
    sealed record Heap(Rgba Skin, Rgba Nose, Action<MeshBuilder, int> Thing, Lie Lie, float Size, float Room, float Width, float Height,
        Action<MeshBuilder> Hat, Pout Pout, float Lids = 20, float Slant = 12, float Aside = 0, float Down = 9)
    {
        /// <summary>
        /// Falls from Width at the ground to 0 at Height; half way up it is still about 0.91 of
        /// Width. Max keeps the root from a negative number above Height. y must not be below 0,
        /// where Pow with 2.5 gives NaN, and since Up asks 0.1 lower, its y has to be at least 0.1.
        /// </summary>
        public float Radius(float y) => Width * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(y / Height, 2.5f)));

        /// <summary>Degrees that the side looks up.</summary>
        public float Up(float y) => MathF.Atan((Radius(y - 0.1f) - Radius(y + 0.1f)) / 0.2f) * 180 / MathF.PI;
    }

    /// <summary>
    /// The order counts: heap number n is entry n - 1, and the number goes into the model names.
    /// Lids, Slant, Aside and Down serve the sulking face; the other moods bring their own values.
    /// </summary>
    static readonly Heap[] Heaps =
    [
        new(Rgba.Of(0xEBB872), Rgba.Of(0xF7E3B5), Loaf, Lie.Flat, 1.15f, 2.3f, 5.8f, 8.8f, LoafHat, Pout.Lip),
        new(Rgba.Of(0xB23B4E), Rgba.Of(0xFFE1C4), Button, Lie.Flat, 1.2f, 2.25f, 5.2f, 9.4f, ButtonHat, Pout.Teeth),
        new(Rgba.Of(0x2F5FB0), Rgba.Of(0xFFD24A), Umbrella, Lie.Flat, 1.15f, 2.7f, 5.2f, 8.8f, UmbrellaHat, Pout.Teeth, Slant: 16),
        new(Rgba.Of(0x2E8F86), Rgba.Of(0xFFD9A0), Clock, Lie.Upright, 1.15f, 2.4f, 5.3f, 9, ClockHat, Pout.Flat, Lids: 8, Slant: 4, Down: 17),
        new(Rgba.Of(0x5A4364), Rgba.Of(0xE9DCC8), Piano, Lie.Upright, 1.5f, 3.1f, 5.9f, 9.2f, PianoHat, Pout.Keys),
        new(Rgba.Of(0xD9746A), Rgba.Of(0xFFF0C0), Lamp, Lie.Flat, 1.1f, 2.3f, 5.2f, 8.8f, LampHat, Pout.Lip, Lids: 34, Slant: 5, Down: -13),
        new(Rgba.Of(0x6B4A9C), Rgba.Of(0xF5C24A), Hat, Lie.Flat, 1.15f, 2.6f, 5.4f, 8.6f, HatHat, Pout.Flat, Lids: 8, Slant: 3, Aside: 27, Down: 6),
        new(Rgba.Of(0x6FA36B), Rgba.Of(0xF08A6A), Map, Lie.Flat, 1.2f, 2.4f, 5.6f, 8.4f, MapHat, Pout.Lip, Lids: 42, Slant: -13),
        new(Rgba.Of(0xC98A1E), Rgba.Of(0xFFEFA8), Bell, Lie.Upright, 1.15f, 2.4f, 5.5f, 9, BellHat, Pout.Teeth, Slant: 18),
        new(Rgba.Of(0x44587C), Rgba.Of(0xF3B63A), Key, Lie.Flat, 1.5f, 2.6f, 5.2f, 9.2f, KeyHat, Pout.Flat, Slant: 14, Aside: -25, Down: 4),
    ];

    /// <summary>
    /// Registers for each heap the body alone, the whole heap sulking, a truck load, a ride home on
    /// each classic model, three kinds of its thing, and a face by itself for each mood. Bodies and
    /// faces are built in the same space, so a face can be laid over a body and exchanged.
    /// </summary>
    public static void AddTo(ModelRecipes all)
    {
        for (var i = 0; i < Heaps.Length; i++)
        {
            // Declared inside the loop, so that each lambda keeps its own heap. i is one variable
            // for the whole loop, and a recipe that read it after the loop would index past the
            // end.
            var (heap, number) = (Heaps[i], i + 1);
            all.Add($"{ModelKeys.Heap(number)}.Body", mesh => Body(mesh, heap));
            all.Add(ModelKeys.Heap(number), mesh =>
            {
                Body(mesh, heap);
                Face(mesh, heap, HeapMood.Sulks);
            });
            all.Add($"{ModelKeys.Heap(number)}.Load", mesh => Load(mesh, heap), 2);
            for (var id = 0; id < ClassicModels.Count; id++)
            {
                // A copy for each round, since the lambdas would share id and find it at
                // ClassicModels.Count after the loop.
                var classic = id;
                all.Add(ModelKeys.RideHome(number, classic), mesh => Ride(mesh, all, heap, classic));
            }
            for (var kind = 0; kind < 3; kind++)
            {
                var one = kind;
                all.Add($"{ModelKeys.Heap(number)}.Thing.{kind}", mesh => heap.Thing(mesh, one), 5);
            }
            foreach (var mood in Enum.GetValues<HeapMood>()) all.Add($"{ModelKeys.Heap(number)}.{mood}", mesh => Face(mesh, heap, mood));
        }
    }

    /// <summary>As it lies on a truck.</summary>
    static void Load(MeshBuilder mesh, Heap heap)
    {
        // A fixed seed, so that the load looks the same each time it is built.
        var random = new Random(4);
        mesh.Box(0, 0, 0, 3.5f, 0.7f, 5.6f, heap.Skin, 0.3f);
        // Eight things in two columns and four rows, then three more a layer up: i / 8 is the
        // layer and i % 8 / 2 the row, both whole numbers. For i = 9 that gives x = 0.85, y = 1.3
        // and z = -2.2.
        for (var i = 0; i < 11; i++)
            using (mesh.At((i % 2 - 0.5f) * 1.7f, 0.5f + i / 8 * 0.8f, -2.2f + i % 8 / 2 * 1.45f, random.Next(360), random.Next(-24, 24),
                random.Next(-24, 24), 0.78f)) heap.Thing(mesh, i);
    }

    /// <summary>What is left of it goes home with the crew.</summary>
    static void Ride(MeshBuilder mesh, ModelRecipes all, Heap heap, int classic)
    {
        // The ! checks nothing at run time, so the classic model has to be in all before this
        // recipe runs.
        mesh.Add(all.Find(ModelKeys.Classic(classic))!);
        using (mesh.At(0, 2.6f, -1.5f, 62, scale: 0.46f))
        {
            Body(mesh, heap);
            Face(mesh, heap, HeapMood.GivesUp);
        }
    }

    /// <summary>
    /// number counts from 1 to 10; any other throws at the index.
    /// </summary>
    public static void Thing(MeshBuilder mesh, int number, int kind) => Heaps[number - 1].Thing(mesh, kind);

    /// <summary>One of the things of a heap, as a shop that sells them hangs it out.</summary>
    public static void Sign(MeshBuilder mesh, int number, float size)
    {
        var heap = Heaps[number - 1];
        // A flat thing is tipped 68 degrees forward to show its top. An upright one faces the
        // viewer already and just hangs askew; the inner At lowers it by 1, about half its height,
        // so that it turns and scales around its middle.
        using (mesh.At(0, 0, 0, 0, heap.Lie == Lie.Flat ? 68 : 0, heap.Lie == Lie.Flat ? 0 : -6, size))
        using (mesh.At(0, heap.Lie == Lie.Flat ? 0 : -1, 0)) heap.Thing(mesh, 1);
    }

    /// <summary>
    /// The seed is fixed and drawn from anew on each call, so the heap is the same with a face,
    /// without one and in Ride. Otherwise a face laid over a body could not count on the things
    /// around it.
    /// </summary>
    static void Body(MeshBuilder mesh, Heap heap)
    {
        Span<Vector2> side = stackalloc Vector2[10];
        for (var i = 1; i < side.Length; i++)
        {
            // The sine runs from 0 to 1 over nine points and brings them closer together near the
            // top, where the radius shrinks fastest: at Height 9 the first step is 1.76 and the
            // last 0.17. side[0] is left at (0, 0) and closes the bottom.
            var y = heap.Height * MathF.Sin((i - 1) * MathF.PI / 2 / (side.Length - 2));
            side[i] = new(heap.Radius(y) * 0.97f, y);
        }
        mesh.Turned(side, heap.Skin, 16);

        // Rings of things from the ground up, each half a thing further round.
        var random = new Random(3);
        var ring = 0;
        for (var y = 0.55f; y < heap.Height * 0.93f; ring++)
        {
            var (radius, up) = (heap.Radius(y), heap.Up(y));
            // As many things as fit round at Room apart, but at least 1, which also keeps the
            // division below from zero. The first heap has radius 5.8 at y = 0.55: 36.4 / 2.3
            // gives 16 things, 22.5 degrees apart, and odd rings start at 11.25.
            var count = Math.Max(1, (int)MathF.Round(MathF.Tau * radius / heap.Room));
            for (var i = 0; i < count; i++)
            {
                var turn = (i + ring % 2 * 0.5f) * 360 / count;
                // Left out before any random number is drawn for it, so a change to IsFace also
                // changes the look of the things that follow.
                if (IsFace(turn, y, heap)) continue;
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                var size = heap.Size * (0.92f + random.NextSingle() * 0.22f);
                // up is near 0 at the foot and grows towards the top, so pitch 90 - up points a
                // flat thing's own Y straight out of the surface; the inner At sinks it by 0.15
                // and adds spin and tilt. An upright thing stays standing and leans back by three
                // quarters of the slope.
                if (heap.Lie == Lie.Flat)
                    using (mesh.At(sin * radius, y, cos * radius, turn, 90 - up))
                    using (mesh.At(0, -0.15f, 0, random.Next(-26, 26), random.Next(-12, 12), scale: size)) heap.Thing(mesh, random.Next(60));
                else
                    using (mesh.At(sin * radius, y, cos * radius, turn, -up * 0.75f, random.Next(-14, 14), size))
                    using (mesh.At(0, -0.9f, -0.1f)) heap.Thing(mesh, random.Next(60));
            }
            // Room * 0.8 is meant along the surface, and the cosine takes the part of it that goes
            // up, so rings keep their distance where the side flattens. The floor of 0.3 keeps y
            // growing near the top: with Room 2.3 a step is between 0.55 and 1.84.
            y += heap.Room * 0.8f * MathF.Max(0.3f, MathF.Cos(up * MathF.PI / 180));
        }
        // 0.35 below the tip, so that the hat sits down over the heap, and a little askew.
        using (mesh.At(0, heap.Height - 0.35f, 0.2f, roll: -7, pitch: 4)) heap.Hat(mesh);
    }

    /// <summary>The face stays free.</summary>
    static bool IsFace(float turn, float y, Heap heap)
    {
        // IEEERemainder brings turn into -180 to 180, so that 350 counts as 10 degrees from the
        // front. Times the radius this becomes a length along the surface, which keeps the free
        // place equally wide at each height: at radius 5 those 10 degrees are 0.87.
        var aside = MathF.Abs(MathF.IEEERemainder(turn, 360)) * heap.Radius(y) * MathF.PI / 180;
        return y > 1.7f && y < heap.Height * 0.86f && aside < 3.6f;
    }

    static void Face(MeshBuilder mesh, Heap heap, HeapMood mood)
    {
        const float eye = 1.45f;
        var (y, dark) = (heap.Height * 0.62f, heap.Skin.Shade(0.5f));
        // The middle of the eyes lies 0.75 behind the front of the heap, so of their radius of
        // 1.45 some 0.7 stands out.
        var z = heap.Radius(y) - 0.75f;
        // lids is the lower edge in degrees above the eye's middle: 48 leaves the eye wide open,
        // -38 pulls the lid far below the middle. A negative slant lets the outer ends droop.
        var (lids, slant) = mood switch { HeapMood.Shouts => (48, 26), HeapMood.GivesUp => (-38, -12), _ => (heap.Lids, heap.Slant) };
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 1.42f, y, z))
            {
                mesh.Ball(0, 0, 0, eye, Paint.White, 16);
                // -side * 11 turns each eye 11 degrees towards the nose, and a sulking heap adds
                // its Aside. A positive pitch looks down, so a Down of -13 looks up.
                using (mesh.At(0, 0, 0, mood == HeapMood.Sulks ? heap.Aside - side * 11 : -side * 11,
                    mood switch { HeapMood.Sulks => heap.Down, HeapMood.GivesUp => 30, _ => 9 }))
                using (mesh.At(0, 0, eye * 0.86f, pitch: 90))
                {
                    // Pitch 90 makes the column's height point out of the eye, where it ends at
                    // about 1.25 + 0.25 = 1.5, just beyond the ball's 1.45.
                    mesh.Column(0, 0, 0, 0.62f, 0.56f, 0.25f, Rgba.Of(0x2B2A3A), 12);
                    mesh.Column(0.2f, 0.2f, -0.22f, 0.17f, 0.17f, 0.08f, Paint.White, 7);
                }
                // Lid and brow share this roll, and side mirrors it, so that a positive slant
                // drops both towards the nose.
                using (mesh.At(0, 0, 0, roll: side * slant))
                {
                    Lid(mesh, eye * 1.09f, lids, heap.Skin.Shade(1.12f));
                    // The brow rises with the lid: 20 gives 1.45 * (0.55 + 0.18) = 1.06 and 48
                    // gives 1.43. Lids below the middle count as 0, which holds the brow at 0.80.
                    using (mesh.At(0, eye * (0.55f + MathF.Max(lids, 0) / 110), eye * 0.95f, pitch: -18))
                        mesh.Box(side * 0.16f, 0, 0, 2, 0.6f, 0.6f, dark, 0.2f);
                }
            }
        mesh.Ball(0, y - 1.35f, z + 1.35f, 0.72f, heap.Nose, 10, 0.85f);
        var low = y - 2.75f;
        using (mesh.At(0, low, heap.Radius(low) + 0.02f, pitch: -heap.Up(low))) Mouth(mesh, mood, heap.Pout, dark);
        // The outer At swings 33 degrees round the heap's axis and the inner one goes out to the
        // surface and tips with it, so that the cheeks lie on the curve.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(0, 0, 0, side * 33)) using (mesh.At(0, y - 1.75f, heap.Radius(y - 1.75f) - 0.02f, pitch: 90 - heap.Up(y - 1.75f)))
                mesh.Column(0, 0, 0, 0.75f, 0.7f, 0.12f, Rgba.Lerp(heap.Skin.Shade(1.2f), Rgba.Of(0xFF8A80), 0.6f), 12);
    }

    /// <summary>The upper part of a ball, down to some degrees above its middle.</summary>
    static void Lid(MeshBuilder mesh, float radius, float from, Rgba colour)
    {
        Span<Vector2> side = stackalloc Vector2[7];
        // Six points from the lower edge to the pole: from = 20 gives 20, 34, 48, 62, 76 and 90
        // degrees.
        for (var i = 1; i < side.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((from + (90 - from) * (i - 1) / (side.Length - 2)) * MathF.PI / 180);
            side[i] = new(cos * radius, sin * radius);
        }
        // Set last because it needs side[1]: a point on the axis at the same height closes the lid
        // underneath.
        side[0] = new(0, side[1].Y);
        mesh.Turned(side, colour, 16);
    }

    static void Mouth(MeshBuilder mesh, HeapMood mood, Pout pout, Rgba dark)
    {
        // Comes before any look at pout, so a shout has the same shape on each heap.
        if (mood == HeapMood.Shouts)
        {
            mesh.Plate([new(-1.7f, -0.9f), new(-1, -1.6f), new(1, -1.6f), new(1.7f, -0.9f), new(1.4f, 0.5f), new(0.7f, 0.95f), new(-0.7f, 0.95f),
                new(-1.4f, 0.5f)], 0.35f, Rgba.Of(0x5A1F2E), 0.08f);
            mesh.Plate([new(-0.9f, -1.4f), new(0.9f, -1.4f), new(0.6f, -0.7f), new(-0.6f, -0.7f)], 0.45f, Rgba.Of(0xF0707A), 0.08f);
            foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.5f]) mesh.Box(x, 0.25f, 0.3f, 0.8f, 0.55f, 0.35f, Paint.White, 0.08f);
            return;
        }
        if (pout == Pout.Keys && mood == HeapMood.Sulks)
        {
            mesh.Box(0, -0.45f, 0, 3.3f, 1.05f, 0.4f, dark, 0.15f);
            for (var i = 0; i < 6; i++) mesh.Box(-1.25f + i * 0.5f, -0.33f, 0.2f, 0.44f, 0.8f, 0.14f, Paint.White);
            // Each black key stands between two white ones; 2 is left out to leave a gap as on a
            // keyboard.
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 3, 4]) mesh.Box(-1 + i * 0.5f, 0.02f, 0.3f, 0.24f, 0.46f, 0.12f, Paint.Coal);
            return;
        }
        // A bow that hangs at its ends.
        var (wide, bend) = mood == HeapMood.GivesUp ? (0.9f, 0.7f) : pout switch { Pout.Lip => (1.15f, 0.75f), Pout.Flat => (1.25f, 0.12f),
            _ => (1.5f, 0.8f) };
        const int parts = 8;
        for (var i = 0; i < parts; i++)
        {
            // A parabola over -1 to 1: for Lip the middle is at y = 0.3 and the ends at x = 1.15
            // to either side, y = 0.3 - 0.75 = -0.45. Each beam starts where the one before ended,
            // so the bow has no gaps.
            Vector3 At(int j) => new(wide * (j * 2f / parts - 1), 0.3f - bend * MathF.Pow(j * 2f / parts - 1, 2), 0.12f);
            mesh.Beam(At(i), At(i + 1), 0.4f, dark, 6);
        }
        if (mood != HeapMood.Sulks) return;
        // Two teeth in the wrong place, or a lower lip pushed out.
        if (pout == Pout.Teeth) foreach (var x in (ReadOnlySpan<float>)[-0.55f, 0.5f]) mesh.Box(x, 0.2f, 0.22f, 0.46f, 0.55f, 0.26f, Paint.White, 0.1f);
        if (pout == Pout.Lip) mesh.Ball(0, -0.3f, 0.1f, 0.62f, dark.Shade(1.3f), 10, 0.5f);
    }

    /// <summary>
    /// kind must not be negative, since its remainder is an index. The shape goes by 4 and the
    /// crust by 3, so the pairs repeat after 12.
    /// </summary>
    static void Loaf(MeshBuilder mesh, int kind)
    {
        Rgba[] crusts = [Rgba.Of(0xC9822F), Rgba.Of(0xAF6826), Rgba.Of(0xDB9840)];
        var crust = crusts[kind % 3];
        if (kind % 4 == 0)
        {
            mesh.Ball(0, 0.35f, 0, 1.15f, crust, 10, 0.75f);
            foreach (var yaw in (ReadOnlySpan<float>)[0, 90]) using (mesh.At(0, 1.13f, 0, yaw)) mesh.Box(0, 0, 0, 1.2f, 0.12f, 0.2f, Rgba.Of(0xF8E0B0));
            return;
        }
        mesh.Box(0, 0, 0, 2.7f, 1.15f, 1.35f, crust, 0.5f);
        foreach (var x in (ReadOnlySpan<float>)[-0.65f, 0, 0.65f]) using (mesh.At(x, 1.08f, 0, 24)) mesh.Box(0, 0, 0, 0.2f, 0.12f, 0.85f, Rgba.Of(0xF8E0B0));
    }

    /// <summary>A long one, worn like an admiral's.</summary>
    static void LoafHat(MeshBuilder mesh)
    {
        var (crust, cut) = (Rgba.Of(0xD08A36), Rgba.Of(0xFFF0CC));
        mesh.Box(0, -0.1f, 0, 4.2f, 2.3f, 2.6f, crust, 0.8f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 1.7f, 0.15f, 0, roll: side * 17))
            {
                mesh.Box(side * 1.5f, 0, 0, 3.4f, 1.9f, 2.2f, crust, 0.75f);
                using (mesh.At(side * 1.2f, 1.85f, 0, 26)) mesh.Box(0, 0, 0, 0.42f, 0.14f, 1.7f, cut);
            }
        foreach (var x in (ReadOnlySpan<float>)[-0.9f, 0.7f]) using (mesh.At(x, 2.14f, 0, 26)) mesh.Box(0, 0, 0, 0.45f, 0.14f, 1.9f, cut);
    }

    static void Button(MeshBuilder mesh, int kind)
    {
        Rgba[] colours = [Rgba.Of(0xF0604F), Rgba.Of(0xFFE9D2), Rgba.Of(0xF59AB5), Rgba.Of(0xE8504A)];
        var colour = colours[kind % 4];
        mesh.Column(0, 0.1f, 0, 1.2f, 1.2f, 0.42f, colour, 12, 0.1f);
        mesh.Column(0, 0.44f, 0, 0.82f, 0.82f, 0.1f, colour.Shade(0.84f), 12);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0.3f, 0.3f), (-0.3f, 0.3f), (0.3f, -0.3f), (-0.3f, -0.3f)])
            mesh.Column(x, 0.5f, z, 0.16f, 0.16f, 0.06f, Rgba.Of(0x6A2438), 5);
    }

    static void ButtonHat(MeshBuilder mesh)
    {
        using (mesh.At(0.3f, 0.1f, 0.2f, 30, 26, scale: 2.7f))
        {
            Button(mesh, 1);
            // The thread crosses at y = 0.6, just above the holes, which end at 0.56 and lie under
            // its four ends.
            mesh.Beam(new(-0.3f, 0.6f, -0.3f), new(0.3f, 0.6f, 0.3f), 0.14f, Paint.Blue, 5);
            mesh.Beam(new(0.3f, 0.6f, -0.3f), new(-0.3f, 0.6f, 0.3f), 0.14f, Paint.Blue, 5);
        }
    }

    static void Umbrella(MeshBuilder mesh, int kind)
    {
        var (one, two) = (kind % 3) switch { 0 => (Rgba.Of(0x3F7FE0), Paint.White), 1 => (Rgba.Of(0x57B8E8), Rgba.Of(0x3F7FE0)),
            _ => (Rgba.Of(0xFFD24A), Paint.White) };
        using (mesh.At(0, 0.1f, 0)) Canopy(mesh, one, two, 1.6f, 0.95f);
        mesh.Column(0, 0.95f, 0, 0.12f, 0.05f, 0.5f, Paint.Wood, 6);
    }

    static void UmbrellaHat(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 0.2f, 0.2f, 3, Paint.Wood, 7);
        using (mesh.At(0, 1.7f, 0)) Canopy(mesh, Rgba.Of(0xF0604F), Paint.White, 4.1f, 2.1f);
        mesh.Column(0, 3.6f, 0, 0.22f, 0.05f, 0.9f, Paint.Wood, 7);
    }

    /// <summary>Eight panels between ribs, their edge drawn up a little between them.</summary>
    static void Canopy(MeshBuilder mesh, Rgba one, Rgba two, float radius, float height)
    {
        for (var i = 0; i < 8; i++)
        {
            Vector3 Rib(float at, float r, float y)
            {
                var (sin, cos) = MathF.SinCos(at * MathF.Tau / 8);
                return new(sin * r * radius, y * height, cos * r * radius);
            }
            var colour = i % 2 == 0 ? one : two;
            // a and b lie on the rim, d and c at 0.62 of the radius and 0.66 of the height. That
            // is higher than a straight line to the top would be, so the canopy bulges.
            var (a, b, c, d, top) = (Rib(i, 1, 0), Rib(i + 1, 1, 0), Rib(i + 1, 0.62f, 0.66f), Rib(i, 0.62f, 0.66f), new Vector3(0, height, 0));
            mesh.Quad(a, b, c, d, colour);
            mesh.Triangle(d, c, top, colour);
            // b before a runs the other way round than above, so that this face looks down and the
            // canopy has an underside.
            mesh.Triangle(b, a, new(0, height * 0.5f, 0), colour.Shade(0.86f));
        }
    }

    static void Clock(MeshBuilder mesh, int kind)
    {
        Rgba[] colours = [Rgba.Of(0x49C2B1), Rgba.Of(0xF4F1E6), Rgba.Of(0x2FA093)];
        using (mesh.At(0, 1.05f, 0, pitch: 90))
        {
            mesh.Column(0, -0.3f, 0, 1.1f, 1.1f, 0.75f, colours[kind % 3], 12, 0.1f);
            mesh.Column(0, 0.44f, 0, 0.86f, 0.86f, 0.06f, Paint.White, 12);
        }
        // With 6 degrees for each kind, the kinds 0 to 59 that Body draws take this hand once
        // round. The box starts at -0.05, so it turns about its lower end.
        using (mesh.At(0, 1.05f, 0.52f, roll: kind * 6)) mesh.Box(0, -0.05f, 0, 0.14f, 0.62f, 0.06f, Paint.Coal);
        using (mesh.At(0, 1.05f, 0.52f, roll: 90 + kind * 20)) mesh.Box(0, -0.05f, 0, 0.16f, 0.42f, 0.06f, Paint.Red);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            using (mesh.At(side * 0.62f, 1.95f, 0, roll: -side * 32)) mesh.Ball(0, 0.12f, 0, 0.42f, Paint.Brass, 6, 0.8f);
            mesh.Beam(new(side * 0.5f, 0.2f, 0), new(side * 0.8f, -0.1f, 0), 0.18f, Paint.Brass);
        }
    }

    static void ClockHat(MeshBuilder mesh)
    {
        using (mesh.At(0, 0.1f, 0, scale: 1.75f))
        {
            Clock(mesh, 0);
            mesh.Ring(0, 2.3f, 0, 0.01f, 0.12f, Paint.Brass, 6, 4);
        }
    }

    static void Piano(MeshBuilder mesh, int kind)
    {
        Rgba[] woods = [Rgba.Of(0x3B3A4A), Rgba.Of(0x7A4630), Rgba.Of(0x2E2C3A)];
        var wood = woods[kind % 3];
        mesh.Box(0, 0, -0.2f, 2.2f, 2, 0.9f, wood, 0.08f);
        mesh.Box(0, 0.72f, 0.5f, 2.2f, 0.28f, 0.85f, wood, 0.05f);
        mesh.Box(0, 1, 0.55f, 1.96f, 0.09f, 0.66f, Paint.White);
        for (var i = 0; i < 5; i++) mesh.Box(-0.72f + i * 0.36f, 1.07f, 0.4f, 0.16f, 0.07f, 0.36f, Paint.Coal);
        foreach (var side in (ReadOnlySpan<float>)[-0.95f, 0.95f]) mesh.Box(side, 0, 0.75f, 0.18f, 0.75f, 0.2f, wood);
        mesh.Box(0, 1.35f, 0.27f, 1.1f, 0.5f, 0.06f, Paint.Cream);
    }

    static void PianoHat(MeshBuilder mesh)
    {
        using (mesh.At(0, -0.1f, 0, scale: 1.75f)) Piano(mesh, 1);
    }

    static void Lamp(MeshBuilder mesh, int kind)
    {
        Rgba[] shades = [Rgba.Of(0xFFD978, 0.5f), Rgba.Of(0xFFB08A), Rgba.Of(0xFFE9A8, 0.4f)];
        mesh.Column(0, 0, 0, 0.2f, 0.2f, 0.5f, Paint.Brass, 6);
        mesh.Column(0, 0.3f, 0, 1.15f, 0.6f, 1.15f, shades[kind % 3], 12);
        mesh.Column(0, 0.25f, 0, 1.2f, 1.18f, 0.14f, Rgba.Of(0xE8655A), 12);
        mesh.Ball(0, 1.55f, 0, 0.18f, Paint.Brass, 6);
    }

    static void LampHat(MeshBuilder mesh)
    {
        // Lasts to the end of the method, so that the whole hat is raised and enlarged.
        using var raised = mesh.At(0, 0.75f, 0, scale: 1.08f);
        mesh.Column(0, -0.5f, 0, 3, 1.5f, 3, Rgba.Of(0xFFF6DC, 0.4f), 14);
        mesh.Column(0, -0.62f, 0, 3.1f, 3.05f, 0.35f, Rgba.Of(0xE8655A), 14);
        mesh.Column(0, 2.4f, 0, 1.58f, 1.5f, 0.25f, Rgba.Of(0xE8655A), 14);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 14);
            mesh.Ball(sin * 3, -0.85f, cos * 3, 0.24f, Paint.White, 6);
        }
        mesh.Ball(0, 2.85f, 0, 0.4f, Paint.Brass, 8);
    }

    static void Hat(MeshBuilder mesh, int kind)
    {
        Rgba[] colours = [Rgba.Of(0x8E6BC8), Rgba.Of(0x5B3F8C), Rgba.Of(0xC9A2FF)];
        var colour = colours[kind % 3];
        mesh.Column(0, 0, 0, 1.4f, 1.4f, 0.2f, colour, 14, 0.05f);
        // Even kinds are round and odd ones flat on top; with three colours that makes six
        // different hats. The band's 0.97 is wider than either shape, so it shows on both.
        if (kind % 2 == 0) mesh.Ball(0, 0.25f, 0, 0.95f, colour, 12);
        else mesh.Column(0, 0.1f, 0, 0.85f, 0.92f, 1.3f, colour, 12, 0.1f);
        mesh.Column(0, 0.2f, 0, 0.97f, 0.97f, 0.3f, Rgba.Of(0xF5C24A), 12);
    }

    static void HatHat(MeshBuilder mesh)
    {
        var black = Rgba.Of(0x3A2C5C);
        mesh.Column(0, 0, 0, 3.1f, 3.1f, 0.4f, black, 16, 0.12f);
        mesh.Column(0, 0.3f, 0, 1.85f, 2.15f, 3.4f, black, 14, 0.15f);
        mesh.Column(0, 0.4f, 0, 1.95f, 1.98f, 0.8f, Rgba.Of(0xF5C24A), 14);
        using (mesh.At(1.7f, 1, 0.9f, roll: -20)) mesh.Box(0, 0, 0, 0.3f, 2.6f, 0.7f, Rgba.Of(0xF08FB0), 0.1f);
    }

    static void Map(MeshBuilder mesh, int kind)
    {
        var paper = Rgba.Of(0xF6EBCB);
        if (kind % 3 == 0)
        {
            using (mesh.At(0, 0.45f, 0, roll: 90))
            {
                mesh.Column(0, -1.5f, 0, 0.48f, 0.48f, 3, paper, 10);
                mesh.Column(0, -0.3f, 0, 0.53f, 0.53f, 0.55f, Paint.Red, 10);
                mesh.Column(0, -1.52f, 0, 0.2f, 0.2f, 3.04f, Rgba.Of(0xB99B68), 6);
            }
            return;
        }
        // A sheet that was never folded back the right way.
        for (var i = 0; i < 4; i++)
        {
            // The panels go from 0.15 up to 0.6 and back in turn, so that each begins at the
            // height where the one before ended.
            var (x, low, high) = (-1.5f + i * 0.75f, i % 2 == 0 ? 0.15f : 0.6f, i % 2 == 0 ? 0.6f : 0.15f);
            Rgba[] inks = [Rgba.Of(0xA9D08A), paper, Rgba.Of(0x8CC7E8), paper.Shade(0.95f)];
            mesh.Quad(new(x, low, 1.1f), new(x + 0.75f, high, 1.1f), new(x + 0.75f, high, -1.1f), new(x, low, -1.1f), inks[(i + kind) % 4]);
            mesh.Quad(new(x, low + 0.03f, 0.25f), new(x + 0.75f, high + 0.03f, 0.05f), new(x + 0.75f, high + 0.03f, -0.15f), new(x, low + 0.03f, 0.05f),
                Paint.Red);
        }
    }

    /// <summary>A paper hat, folded from the map of the town.</summary>
    static void MapHat(MeshBuilder mesh)
    {
        var paper = Rgba.Of(0xF6EBCB);
        using (mesh.At(0, 0, 0, 10))
        {
            Vector3 left = new(-3.7f, 0.2f, 0), right = new(3.7f, 0.2f, 0), top = new(0, 4.4f, 0);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                Vector3 belly = new(0, -0.1f, side * 1.7f), brimLeft = new(-3.4f, 1.3f, side * 0.25f), brimRight = new(3.4f, 1.3f, side * 0.25f),
                    brim = new(0, 1.2f, side * 1.95f);
                void Sheet(Vector3 a, Vector3 b, Vector3 c, Rgba colour)
                {
                    // For side -1 the shape is mirrored in z, which would turn its triangles
                    // inside out; swapping two corners keeps them facing outwards.
                    if (side < 0) (a, b) = (b, a);
                    mesh.Triangle(a, b, c, colour);
                }
                Sheet(left, belly, top, Rgba.Of(0xFFF3D2));
                Sheet(belly, right, top, Rgba.Of(0x8CC7E8));
                // The brim's lower edge is the hat's own edge moved out by 0.1 to 0.25, so that it
                // lies before the sheets above.
                Sheet(left + new Vector3(0, 0, side * 0.1f), belly + new Vector3(0, 0, side * 0.25f), brim, paper);
                Sheet(belly + new Vector3(0, 0, side * 0.25f), right + new Vector3(0, 0, side * 0.1f), brim, paper);
                Sheet(left + new Vector3(0, 0, side * 0.1f), brim, brimLeft, paper.Shade(0.94f));
                Sheet(right + new Vector3(0, 0, side * 0.1f), brimRight, brim, paper.Shade(0.94f));
            }
            mesh.Beam(new(-1.5f, 1.9f, 1.35f), new(0.3f, 2.9f, 0.75f), 0.22f, Paint.Red);
            mesh.Beam(new(0.3f, 2.9f, 0.75f), new(1.4f, 1.9f, 1.35f), 0.22f, Paint.Red);
        }
    }

    static void Bell(MeshBuilder mesh, int kind)
    {
        Rgba[] metals = [Rgba.Of(0xFFCB3D), Rgba.Of(0xF2AE22), Rgba.Of(0xFFE07A)];
        var metal = metals[kind % 3];
        // Starts on the axis to close the underside, goes out to the rim and up, and ends on the
        // axis again.
        mesh.Turned([new(0, 0.1f), new(1.2f, 0), new(1.12f, 0.25f), new(0.72f, 0.85f), new(0.62f, 1.4f), new(0.3f, 1.7f), new(0, 1.7f)], metal, 10);
        mesh.Ball(0, 1.85f, 0, 0.25f, metal.Shade(0.7f), 7);
    }

    static void BellHat(MeshBuilder mesh)
    {
        using (mesh.At(0, -0.4f, 0, scale: 2.2f))
        {
            mesh.Turned([new(0, 0.1f), new(1.35f, 0), new(1.25f, 0.25f), new(0.8f, 0.8f), new(0.72f, 1.4f), new(0.4f, 1.75f), new(0, 1.75f)],
                Rgba.Of(0xFFD44F), 14);
            mesh.Column(0, 0.3f, 0, 1.27f, 1.08f, 0.22f, Rgba.Of(0xC98A1E), 14);
            using (mesh.At(0, 1.95f, 0, pitch: 90)) mesh.Ring(0, 0, 0, 0.3f, 0.1f, Rgba.Of(0xC98A1E), 10, 5);
        }
    }

    static void Key(MeshBuilder mesh, int kind)
    {
        Rgba[] metals = [Rgba.Of(0xDDE8F4), Rgba.Of(0xB4C6DA), Rgba.Of(0xF3B63A)];
        // Kinds divisible by 7 take the third metal and the others alternate: 14 gives 2, 15 gives
        // 1 and 16 gives 0.
        var metal = metals[kind % 7 == 0 ? 2 : kind % 2];
        using (mesh.At(0, 0.25f, 0, kind * 47))
        {
            mesh.Ring(-1, 0, 0, 0.62f, 0.24f, metal, 10, 5);
            mesh.Box(0.6f, -0.18f, 0, 2.2f, 0.36f, 0.36f, metal, 0.05f);
            foreach (var x in (ReadOnlySpan<float>)[1, 1.5f]) mesh.Box(x, -0.16f, 0.42f, 0.28f, 0.32f, 0.6f, metal);
        }
    }

    /// <summary>As if one could wind it up.</summary>
    static void KeyHat(MeshBuilder mesh)
    {
        var brass = Rgba.Of(0xF3B63A);
        mesh.Column(0, 0, 0, 0.45f, 0.45f, 2, brass, 10);
        mesh.Column(0, 0.1f, 0, 1.1f, 0.9f, 0.4f, brass.Shade(0.8f), 12, 0.08f);
        // The rings stand 1.3 from the middle with radius 1, so their inner sides reach into the
        // ball below, which joins them to the shaft.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(side * 1.3f, 2.7f, 0, pitch: 90)) mesh.Ring(0, 0, 0, 1, 0.38f, brass, 14, 6);
        mesh.Ball(0, 2.4f, 0, 0.6f, brass, 8);
    }
}

/// <summary>What a heap's face does.</summary>
enum HeapMood { Sulks, Shouts, GivesUp }
