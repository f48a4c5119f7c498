/*
 * Builds street and yard furniture, clutter and road damage from mesh primitives. AddTo gives
 * ModelRecipes a named recipe for each model; small ones are drawn right in their lambda, larger
 * ones by a helper. Some helpers are public, so that other model code can draw the same bin or
 * parasol into a mesh of its own. Worn or unlit variants reuse the helper of the intact model with
 * other arguments. Loose rubbish comes from JunkModels, and RoadNetwork.Surface gives the height
 * for spots on the road. No state is kept between recipes, and random shapes start from fixed
 * seeds.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>What people put up in every yard: lamps, signs, benches, bins.</summary>
static class StreetModels
{
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Lamp", (mesh, palette) => Lamp(mesh, palette.Cool, lit: true));
        all.Add("Lamp.Off", (mesh, _) => Lamp(mesh, Paint.Iron, lit: false));
        // One recipe per kind of waste, named "Bin.Paper" and so on. Each pass has its own colour
        // variable, so each lambda keeps the colour of its own bin.
        foreach (var (name, colour) in (ReadOnlySpan<(string, Rgba)>)[("Paper", Rgba.Of(0xEE8D4A)), ("Plastic", Rgba.Of(0x58B5A8)),
            ("Metal", Rgba.Of(0xB08AD6)), ("Glass", Rgba.Of(0x5E9BE0))])
            all.Add($"Bin.{name}", mesh => Bin(mesh, colour));
        all.Add("Signpost", (mesh, palette) => Signpost(mesh, palette.Warm, palette.Cool, 0));
        // The tilt of 11 does more than lean the post: Signpost also takes a positive tilt as the
        // sign to draw it worn.
        all.Add("Signpost.Old", mesh => Signpost(mesh, Paint.Wood, Paint.Wood.Shade(0.9f), 11));
        all.Add("Bench", (mesh, palette) => Bench(mesh, palette.Warm));
        all.Add("Picnic", (mesh, palette) => Picnic(mesh, palette.Warm));
        all.Add("Parasol", (mesh, palette) => Parasol(mesh, 0, 0, palette.Cool));
        all.Add("Deckchair", (mesh, palette) => Deckchair(mesh, palette.Warm));
        all.Add("Shelf", Shelf);
        all.Add("Pallets", mesh =>
        {
            // Each pallet is turned 5 degrees further, from -7 to 8, so the stack looks piled by
            // hand.
            for (var i = 0; i < 4; i++) using (mesh.At(0, i * 0.55f, 0, i * 5 - 7)) Pallet(mesh);
        });
        all.Add("SoupKitchen", (mesh, palette) => SoupKitchen(mesh, palette.Warm));
        all.Add("Washing", Washing);
        all.Add("Ladder", (mesh, palette) => Ladder(mesh, palette.Warm));
        all.Add("Bucket", (mesh, palette) =>
        {
            mesh.Column(0, 0, 0, 0.55f, 0.75f, 1.1f, palette.Cool, 10);
            mesh.Ball(0, 1.05f, 0, 0.55f, Paint.White, 8, 0.5f);
            mesh.Ball(0.3f, 1.3f, 0.2f, 0.25f, Paint.White, 6);
        });
        all.Add("Bunting", Bunting);
        all.Add("Crate", mesh => mesh.Crate(0, 0, 0, 1.9f));
        all.Add("Crates", mesh =>
        {
            mesh.Crate(0, 0, 0, 1.9f, 8);
            mesh.Crate(2.1f, 0, 0.4f, 1.9f, -12);
            // The two lower crates are 1.9 high, so this one starts at 1.9; at x = 0.8 it rests
            // across both.
            mesh.Crate(0.8f, 1.9f, 0.2f, 1.7f, 30);
        });
        all.Add("Barrel", (mesh, palette) => mesh.Barrel(0, 0, 0, 0.8f, 2, palette.Cool));
        all.Add("Barrels", (mesh, palette) =>
        {
            mesh.Barrel(0, 0, 0, 0.8f, 2, palette.Cool);
            mesh.Barrel(1.8f, 0, 0.3f, 0.8f, 2, palette.Warm);
            mesh.Barrel(0.9f, 0, -1.4f, 0.8f, 2, Paint.Crane);
        });
        all.Add("Tyres", mesh =>
        {
            for (var i = 0; i < 4; i++) mesh.Ring(i % 2 * 0.15f, 0.32f + i * 0.62f, 0, 0.85f, 0.34f, Paint.Rubber, 12);
            // The roll of 72 sets this tyre almost upright, leaning against the stack.
            using (mesh.At(1.5f, 0.9f, 0.4f, 20, 0, 72)) mesh.Ring(0, 0, 0, 0.85f, 0.34f, Paint.Rubber, 12);
        });
        all.Add("Cone", mesh =>
        {
            mesh.Box(0, 0, 0, 1.1f, 0.15f, 1.1f, Paint.Orange, 0.04f);
            mesh.Column(0, 0.1f, 0, 0.42f, 0.12f, 1.5f, Paint.Orange, 8);
            // The band follows the cone's taper just outside it: the cone is 0.32 wide in radius
            // at y = 0.6 and 0.24 at y = 1, the band 0.36 and 0.27.
            mesh.Column(0, 0.6f, 0, 0.36f, 0.27f, 0.4f, Paint.Cream, 8);
        });
        // What nobody has cleared away yet.
        all.Add("Litter", mesh =>
        {
            // Placement and Piece draw from the same generator. Any change in how many numbers
            // Piece takes therefore moves the pieces that come after it.
            var random = new Random(12);
            for (var i = 0; i < 9; i++)
                using (mesh.At(random.NextSingle() * 7 - 3.5f, 0, random.NextSingle() * 5 - 2.5f, random.Next(360), random.Next(30)))
                    JunkModels.Piece(mesh, RecycleType.Any, random, 0.5f + random.NextSingle() * 0.4f);
        });
        all.Add("Mess", mesh => JunkModels.Heap(mesh, RecycleType.Any, new(3.4f, 2.6f), 2.4f, 30, 17));
        // On a road: what time has done to it, and what mends it.
        all.Add("Pothole", mesh => Spot(mesh, 0.01f, 1.25f, Rgba.Of(0x5E6068), 5));
        // The same seed as the open hole gives the same outline, enlarged from 1.25 to 1.6. Lying
        // 0.01 higher as well, the patch covers the hole if both are at one place.
        all.Add("Pothole.Filled", mesh => Spot(mesh, 0.02f, 1.6f, Rgba.Of(0x777D8A), 5));
    }

    /// <summary>
    /// Whether the lamp is lit changes only the colour of the bulb; no light is created here.
    /// </summary>
    static void Lamp(MeshBuilder mesh, Rgba colour, bool lit)
    {
        mesh.Column(0, -0.2f, 0, 0.5f, 0.4f, 0.9f, colour.Shade(0.8f), 8, 0.08f);
        mesh.Column(0, 0.6f, 0, 0.17f, 0.13f, 6.2f, colour.Shade(0.8f), 6);
        mesh.Pipe([new(0, 6.7f, 0), new(0, 7.3f, 0.4f), new(0, 7.3f, 1.3f)], 0.24f, colour.Shade(0.8f), 5);
        mesh.Column(0, 6.75f, 1.4f, 0.65f, 0.25f, 0.5f, colour, 8);
        // The bulb's centre is 0.05 under the rim of the hood, so its upper half hides inside and
        // the lower half shows.
        mesh.Ball(0, 6.7f, 1.4f, 0.42f, lit ? Paint.Lamp : Paint.Steel, 8);
    }

    public static void Bin(MeshBuilder mesh, Rgba colour)
    {
        // The outline widens from 0.75 at the bottom to 0.95 at the top, on either side. It starts
        // at 0.25 to leave room for the wheels.
        mesh.Profile(0, 1.9f, [new(-0.75f, 0.25f), new(0.75f, 0.25f), new(0.95f, 2.4f), new(-0.95f, 2.4f)], colour, 0.1f);
        using (mesh.At(0, 2.4f, 0, pitch: 7)) mesh.Box(0, 0, 0, 2.2f, 0.35f, 2.2f, colour.Shade(0.8f), 0.12f);
        mesh.Box(0, 1.15f, 0.82f, 0.9f, 0.7f, 0.12f, Paint.Cream, 0.05f);
        // The wheels' centres are as high as their radius, 0.28, so they just touch the ground.
        foreach (var x in (ReadOnlySpan<float>)[-0.75f, 0.75f]) mesh.Wheel(x, 0.28f, -0.7f, 0.28f, 0.2f, Paint.Rubber, Paint.Silver, 8);
    }

    /// <summary>
    /// Draws a post with three pointed boards. Tilt is in degrees and doubles as a mark of age:
    /// above 0 the post is darker, the knob is wood instead of gold, and the boards lose their
    /// lettering stripe. A negative tilt would lean the post but leave it looking new.
    /// </summary>
    public static void Signpost(MeshBuilder mesh, Rgba one, Rgba two, float tilt)
    {
        using (mesh.At(0, 0, 0, roll: tilt))
        {
            mesh.Column(0, -0.3f, 0, 0.2f, 0.17f, 5.3f, Paint.Cream.Shade(tilt > 0 ? 0.8f : 1), 6);
            mesh.Ball(0, 5.1f, 0, 0.3f, tilt > 0 ? Paint.Wood : Paint.Gold, 6);
            foreach (var (y, yaw, colour) in (ReadOnlySpan<(float, float, Rgba)>)[(4, 15, one), (3.05f, 200, two), (2.1f, 75, one.Shade(0.9f))])
                using (mesh.At(0, y, 0, yaw))
                {
                    // Before its yaw the board points along +Z, with its tip at 2.6, and sits
                    // beside the post's middle at x = 0.18. Boards are 0.76 high and 0.95 apart,
                    // so 0.19 stays free between them.
                    mesh.Profile(0.18f, 0.18f, [new(-0.4f, 0), new(2, 0), new(2.6f, 0.38f), new(2, 0.76f), new(-0.4f, 0.76f)], colour);
                    if (tilt <= 0) mesh.Box(0.28f, 0.3f, 0.8f, 0.04f, 0.16f, 1.7f, Paint.Cream);
                }
        }
    }

    static void Bench(MeshBuilder mesh, Rgba colour)
    {
        foreach (var x in (ReadOnlySpan<float>)[-1.5f, 1.5f])
        {
            mesh.Box(x, 0, 0, 0.25f, 0.9f, 1.1f, Paint.Iron, 0.05f);
            // The pitch of -12 leans the back towards -Z. The slats of the backrest below use the
            // same angle and height, and would cut through these supports if only one of the two
            // were changed.
            using (mesh.At(x, 0.9f, -0.5f, pitch: -12)) mesh.Box(0, 0, 0, 0.25f, 1.3f, 0.2f, Paint.Iron);
        }
        foreach (var z in (ReadOnlySpan<float>)[-0.35f, 0, 0.35f]) mesh.Box(0, 0.85f, z, 3.8f, 0.16f, 0.3f, colour, 0.04f);
        using (mesh.At(0, 0.9f, -0.45f, pitch: -12)) foreach (var y in (ReadOnlySpan<float>)[0.4f, 0.85f]) mesh.Box(0, y, 0, 3.8f, 0.32f, 0.16f, colour, 0.04f);
    }

    static void Picnic(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, 1.6f, 0, 4, 0.22f, 1.9f, Paint.Plank, 0.06f);
        foreach (var z in (ReadOnlySpan<float>)[-1.7f, 1.7f]) mesh.Box(0, 0.9f, z, 4, 0.2f, 0.7f, Paint.Plank, 0.05f);
        foreach (var x in (ReadOnlySpan<float>)[-1.3f, 1.3f])
        {
            // The legs lean inwards from z = 1.8 on the ground to 0.3 at the top. They end at 1.7,
            // inside the table top, which spans 1.6 to 1.82.
            mesh.Beam(new(x, 0, -1.8f), new(x, 1.7f, -0.3f), 0.25f, Paint.Wood);
            mesh.Beam(new(x, 0, 1.8f), new(x, 1.7f, 0.3f), 0.25f, Paint.Wood);
        }
        mesh.Box(0, 1.83f, 0, 1.6f, 0.04f, 1.95f, colour);
        mesh.Column(-0.4f, 1.85f, 0.2f, 0.2f, 0.24f, 0.4f, Paint.Cream, 7);
        mesh.Column(0.4f, 1.85f, -0.3f, 0.3f, 0.4f, 0.25f, Paint.Blue, 8);
    }

    /// <summary>
    /// X and Z say where the pole stands, so a caller can plant a parasol in a larger model without
    /// opening a placement.
    /// </summary>
    public static void Parasol(MeshBuilder mesh, float x, float z, Rgba colour)
    {
        mesh.Column(x, 0, z, 0.13f, 0.13f, 4.4f, Paint.Cream, 6);
        // The canopy's rim is at 3.6 and its peak at 4.8, so the pole, 4.4 long, ends hidden
        // beneath it. Ten segments, an even number, keep the stripes alternating where the last
        // one meets the first.
        using (mesh.At(x, 3.6f, z))
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 10);
                var (a, b, top) = (new Vector3(cos * 2.5f, 0, sin * 2.5f), new Vector3(nextCos * 2.5f, 0, nextSin * 2.5f), new Vector3(0, 1.2f, 0));
                mesh.Triangle(b, a, top, i % 2 == 0 ? colour : Paint.Cream);
                // The underside repeats the segment with its corners in the opposite order, so it
                // faces down. Its peak is 0.05 lower, which keeps the two skins from coinciding
                // away from the rim.
                mesh.Triangle(a, b, top - new Vector3(0, 0.05f, 0), colour.Shade(0.7f));
            }
    }

    public static void Deckchair(MeshBuilder mesh, Rgba colour)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.85f, 0.85f])
        {
            mesh.Beam(new(x, 0, 1.3f), new(x, 2.1f, -1.2f), 0.18f, Paint.Plank);
            mesh.Beam(new(x, 0, -1.1f), new(x, 1.2f, 0.6f), 0.18f, Paint.Plank);
        }
        // Five strips, 0.34 apart from x = -0.68 to 0.68, form the cloth. Their middle point at
        // 0.75 is lower than both ends, which gives the seat its sag. The odd number puts the
        // chair's own colour on both edges.
        for (var i = 0; i < 5; i++)
        {
            var x = -0.68f + i * 0.34f;
            mesh.Pipe([new(x, 1.05f, 0.8f), new(x, 0.75f, 0), new(x, 2, -1.15f)], 0.33f, i % 2 == 0 ? colour : Paint.Cream, 4);
        }
    }

    static void Shelf(MeshBuilder mesh)
    {
        foreach (var x in (ReadOnlySpan<float>)[-3, 0, 3]) mesh.Box(x, 0, 0, 0.3f, 4.6f, 1.7f, Paint.Crane, 0.05f);
        for (var floor = 0; floor < 3; floor++)
        {
            // The boards lie at 0.4, 1.9 and 3.4. Above each one 1.3 is free up to the next,
            // enough for the tallest goods, which are 0.9.
            var y = 0.4f + floor * 1.5f;
            mesh.Box(0, y, 0, 6.2f, 0.2f, 1.8f, Paint.Plank, 0.04f);
            for (var i = 0; i < 5; i++)
            {
                var x = -2.4f + i * 1.2f;
                // The 3 shifts the colours from floor to floor, so equal ones don't stand above
                // each other. Anything must hold at least seven entries, or the index runs past
                // its end.
                var colour = JunkModels.Anything[(i + floor * 3) % 7];
                // Every third place gets a tin instead of a box, one step further left on each
                // floor: places 0 and 3 at the bottom, 2 in the middle, 1 and 4 at the top.
                if ((i + floor) % 3 == 0) mesh.Column(x, y + 0.2f, 0.1f, 0.42f, 0.42f, 0.85f, colour, 8);
                else mesh.Box(x, y + 0.2f, 0.1f, 0.95f, 0.6f + (i + floor) % 2 * 0.3f, 1.1f, colour, 0.06f);
            }
        }
    }

    static void Pallet(MeshBuilder mesh)
    {
        foreach (var x in (ReadOnlySpan<float>)[-1.2f, 0, 1.2f]) mesh.Box(x, 0, 0, 0.3f, 0.3f, 2.6f, Paint.Wood);
        foreach (var z in (ReadOnlySpan<float>)[-1.05f, -0.35f, 0.35f, 1.05f]) mesh.Box(0, 0.3f, z, 2.8f, 0.16f, 0.48f, Paint.Plank);
    }

    static void SoupKitchen(MeshBuilder mesh, Rgba colour)
    {
        mesh.Box(0, 0, 0, 5, 1.8f, 1.7f, Paint.Plank, 0.1f);
        mesh.Box(0, 1.8f, 0, 5.4f, 0.22f, 2.1f, Paint.Cream, 0.06f);
        foreach (var x in (ReadOnlySpan<float>)[-2.4f, 2.4f]) mesh.Box(x, 0, -1, 0.25f, 4.8f, 0.25f, Paint.Cream);
        // The pitch of 16 lowers the awning towards the front. Its seven stripes are as wide as
        // their spacing, 0.85, so they meet without gaps and cover 5.95 in all.
        using (mesh.At(0, 4.5f, -0.1f, pitch: 16))
            for (var i = 0; i < 7; i++) mesh.Box(-2.55f + i * 0.85f, 0, 0, 0.85f, 0.16f, 3, i % 2 == 0 ? colour : Paint.Cream);
        mesh.Column(-0.9f, 2, 0, 0.85f, 0.9f, 1.1f, Paint.Silver, 12, 0.08f);
        // The soup ends at 3.11, a hair above the pot's rim at 3.1; any lower and the pot's closed
        // top would hide it.
        mesh.Column(-0.9f, 3.06f, 0, 0.72f, 0.72f, 0.05f, Paint.Orange, 10);
        for (var i = 0; i < 4; i++) mesh.Column(0.6f + i * 0.5f, 2, 0.3f - i % 2 * 0.5f, 0.2f, 0.27f, 0.3f, i % 2 == 0 ? Paint.Blue : Paint.Cream, 7);
        mesh.Beam(new(-0.7f, 2.9f, 0.2f), new(0, 4, 0.5f), 0.12f, Paint.Silver);
    }

    static void Washing(MeshBuilder mesh, Palette palette)
    {
        foreach (var x in (ReadOnlySpan<float>)[-4, 4]) mesh.Box(x, -0.2f, 0, 0.3f, 4.4f, 0.3f, Paint.Wood);
        mesh.Pipe([new(-4, 4, 0), new(0, 3.6f, 0), new(4, 4, 0)], 0.09f, Paint.Cream, 4);
        Rgba[] cloths = [Paint.Cream, palette.Warm, palette.Cool, Paint.Yellow, Paint.White];
        // What a cloth gains at its lower edge it loses in length, so the tops all hang at 3.7
        // while the hems vary between 1.7, 2 and 2.3. The yaw swings between -7 and 7.
        for (var i = 0; i < 5; i++) using (mesh.At(-3 + i * 1.5f, 0, 0, yaw: i % 2 * 14 - 7))
            mesh.Box(0, 1.7f + i % 3 * 0.3f, 0, 1.15f, 2 - i % 3 * 0.3f, 0.1f, cloths[i]);
    }

    static void Ladder(MeshBuilder mesh, Rgba colour)
    {
        // Rails and rungs share this placement, so they lean towards -Z as one piece, with the
        // foot staying at the origin.
        using (mesh.At(0, 0, 0, pitch: -14))
        {
            foreach (var x in (ReadOnlySpan<float>)[-0.55f, 0.55f]) mesh.Box(x, 0, 0, 0.2f, 8.6f, 0.2f, colour);
            // Ten rungs fit, from 0.7 to 8.35, all below the rails' end at 8.6.
            for (var y = 0.7f; y < 8.4f; y += 0.85f) mesh.Box(0, y, 0, 1.1f, 0.14f, 0.14f, Paint.Plank);
        }
    }

    /// <summary>Little flags over 12 units along X, hung as high as a house's door.</summary>
    static void Bunting(MeshBuilder mesh, Palette palette)
    {
        Rgba[] colours = [palette.Warm, Paint.Cream, palette.Cool, Paint.Yellow];
        foreach (var x in (ReadOnlySpan<float>)[-6, 6]) mesh.Column(x, -0.2f, 0, 0.2f, 0.16f, 6.4f, Paint.Cream, 6);
        // Height of the string at x: 4.8 in the middle and 6.1 at the poles, as x * x / 36 grows
        // from 0 to 1. String and flags both use it, so the flags stay attached when it changes.
        float Sag(float x) => 4.8f + x * x / 36 * 1.3f;
        for (var i = 0; i < 12; i++)
        {
            var (from, to) = (-6f + i, -5f + i);
            mesh.Beam(new(from, Sag(from), 0), new(to, Sag(to), 0), 0.08f, Paint.Cream);
            var (a, b, tip) = (new Vector3(from + 0.1f, Sag(from), 0), new Vector3(to - 0.1f, Sag(to), 0),
                new Vector3((from + to) / 2, Sag(from) - 1.1f, 0.15f));
            // Each flag goes in twice with the corners in opposite order, which gives it a face on
            // both sides.
            mesh.Triangle(a, tip, b, colours[i % 4]);
            mesh.Triangle(a, b, tip, colours[i % 4]);
        }
    }

    /// <summary>
    /// Draws a flat, ragged patch of nine corners, a little above the road's surface so that the
    /// two don't flicker. The height depends on RoadNetwork.Surface, so the patch fits only where a
    /// road lies.
    /// </summary>
    static void Spot(MeshBuilder mesh, float above, float radius, Rgba colour, int seed)
    {
        var random = new Random(seed);
        Span<Vector3> rim = stackalloc Vector3[9];
        for (var i = 0; i < rim.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / rim.Length);
            // Each corner gets 0.8 to 1.15 times the radius, and X is stretched by 1.15 more. A
            // radius of 1.25 thus reaches 1 to 1.44 out from the middle.
            rim[i] = new Vector3(cos * 1.15f, 0, sin) * (radius * (0.8f + random.NextSingle() * 0.35f)) + new Vector3(0, RoadNetwork.Surface + above, 0);
        }
        // Seven triangles fan out from corner 0. The later corner is named before the earlier one,
        // which makes the patch face up; swapped, it would face into the road.
        for (var i = 2; i < rim.Length; i++) mesh.Triangle(rim[0], rim[i], rim[i - 1], colour);
    }
}
