/*
 * Builds the little scenes for buttons and registers them under PictureKeys. AddTo runs through a
 * table of key and drawing; the methods after it build one picture each and share no state. Gears,
 * egg and star are borrowed from SignModels, SceneModels and BoxModels, and two pictures take over
 * the mesh of another recipe. Points of a Profile are depth and height, and the outline is
 * stretched along x; points of a Turned shape are radius and height.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Models that only sit for the pictures on buttons.</summary>
static class IconModels
{
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (key, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)
            [(PictureKeys.Shop, Chest), (PictureKeys.Build, Build), (PictureKeys.Map, Map), (PictureKeys.Jobs, Clipboard), (PictureKeys.Post, PostBox),
                (PictureKeys.Settings, Gears),
             (PictureKeys.Season, JamJar), (PictureKeys.SeasonOf(1), PaintedEgg), (PictureKeys.SeasonOf(2), JarLantern),
             (PictureKeys.Event, Clapper), (PictureKeys.City, City), (PictureKeys.Raffle, RaffleWheel),
             (PictureKeys.Income, Income), (PictureKeys.Statistics, Chute), (PictureKeys.Cheese, Cheese)])
            all.Add(key, draw, ModelRecipes.Studio);
        // Find stands inside the lambda, so it is asked when the picture is drawn and not here;
        // Manager(4) and Classic(8) need to be registered only by then. The ! merely quiets the
        // compiler and does nothing about a missing key. Both lines leave Add's third argument at
        // its default, unlike the loop above.
        all.Add(PictureKeys.Managers, mesh => mesh.Add(all.Find(PictureKeys.Manager(4))!));
        all.Add(PictureKeys.Classics, mesh => mesh.Add(all.Find(PictureKeys.Classic(8))!));
    }

    static void Chest(MeshBuilder mesh)
    {
        var wood = Rgba.Of(0xC98B52);
        mesh.Box(0, 0, 0, 9, 4.4f, 6, wood, 0.3f);
        // The lid begins at 4.5, a slit of 0.1 above the box. The silver bands repeat its outline
        // slightly further out, so that they lie on the wood and not in it.
        mesh.Profile(0, 9.3f, [new(-3.2f, 4.5f), new(3.2f, 4.5f), new(3, 6), new(1.8f, 7.1f), new(-1.8f, 7.1f), new(-3, 6)], wood.Shade(1.14f), 0.25f);
        foreach (var x in (ReadOnlySpan<float>)[-3.2f, 3.2f])
        {
            mesh.Box(x, 0, 0, 0.9f, 4.6f, 6.3f, Paint.Silver, 0.15f);
            mesh.Profile(x, 0.9f, [new(-3.35f, 4.5f), new(3.35f, 4.5f), new(3.15f, 6.1f), new(1.9f, 7.25f), new(-1.9f, 7.25f), new(-3.15f, 6.1f)],
                Paint.Silver);
        }
        // Reaches from 3.5 to 5.7 and so bridges the slit between box and lid.
        mesh.Box(0, 3.5f, 3.1f, 1.9f, 2.2f, 0.5f, Paint.Gold, 0.2f);
        mesh.Box(0, 3.9f, 3.36f, 0.4f, 0.8f, 0.1f, Paint.Coal);
    }

    static void Build(MeshBuilder mesh)
    {
        // Rows of three, two and one. A row moves in by 1.3, half the 2.6 from brick to brick, so
        // a brick sits over the joint below it; being 2.5 wide, the bricks leave joints of 0.1.
        for (var i = 0; i < 3; i++)
            for (var k = 0; k < 3 - i; k++)
                mesh.Box(-2.6f + k * 2.6f + i * 1.3f, i * 1.35f, 0, 2.5f, 1.3f, 1.9f, i == 2 ? Paint.Gold : Rgba.Of(0xD9704F).Shade(1 + k * 0.05f), 0.14f);
        using (mesh.At(2.6f, 2, 1.4f, roll: -32))
        {
            mesh.Column(0, 0, 0, 0.32f, 0.28f, 4.6f, Paint.Plank, 8);
            mesh.Box(0, 4.3f, 0, 2.9f, 1.3f, 1.2f, Paint.Iron, 0.2f);
        }
    }

    static void Map(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
        {
            var (from, to) = (-4.5f + i * 3, -1.5f + i * 3);
            // Even folds climb and odd ones fall, so neighbours meet at the same height: the first
            // ends at 1.2, where the second begins.
            var (low, high) = (i % 2 == 0 ? 0.3f : 1.2f, i % 2 == 0 ? 1.2f : 0.3f);
            mesh.Quad(new(from, low, 4), new(to, high, 4), new(to, high, -4), new(from, low, -4), Rgba.Of(0x9CCB78).Shade(i % 2 == 0 ? 1.08f : 0.95f));
            // The underside, 0.25 lower, has its corners the other way round so that it faces
            // down.
            mesh.Quad(new(to, high - 0.25f, 4), new(from, low - 0.25f, 4), new(from, low - 0.25f, -4), new(to, high - 0.25f, -4), Paint.Cream);
            mesh.Quad(new(from, low - 0.25f, 4), new(to, high - 0.25f, 4), new(to, high, 4), new(from, low, 4), Paint.White);
            mesh.Quad(new(from, low + 0.06f, 1.6f), new(to, high + 0.06f, i == 1 ? -0.4f : 1), new(to, high + 0.06f, i == 1 ? -1.4f : 0),
                new(from, low + 0.06f, 0.6f), Rgba.Of(0xE6D2A6));
        }
        // Closes the side at the right. Its heights, 1.2 and 0.25 less, hold only while the last
        // fold climbs, that is with an odd number of folds.
        mesh.Quad(new(4.5f, 0.95f, 4), new(4.5f, 0.95f, -4), new(4.5f, 1.2f, -4), new(4.5f, 1.2f, 4), Paint.White);
        using (mesh.At(1.4f, 0.7f, -0.6f)) mesh.Turned([new(0, 0), new(1.7f, 3.6f), new(1.5f, 4.8f), new(0, 5.6f)], Paint.Red, 12);
        mesh.Ball(1.4f, 4.7f, 0.8f, 0.7f, Paint.White, 8);
    }

    /// <summary>Much comes in above, little gets through the red middle.</summary>
    static void Chute(MeshBuilder mesh)
    {
        var steel = Rgba.Of(0x5F8FD6);
        // Both funnels reach 0.1 into the red tube, which runs from 2.8 to 4, so no gap shows at
        // the joins.
        mesh.Turned([new(0, 0), new(2.5f, 0), new(2.5f, 0.7f), new(1, 2.9f), new(0, 2.9f)], steel, 12);
        mesh.Column(0, 2.8f, 0, 1.05f, 1.05f, 1.2f, Paint.Red, 12);
        mesh.Turned([new(0, 3.9f), new(1, 3.9f), new(3, 6.4f), new(3, 7), new(0, 7)], steel.Shade(1.12f), 12);
        mesh.Ring(0, 7, 0, 3, 0.35f, Paint.Silver, 16);
        foreach (var (x, z, colour) in (ReadOnlySpan<(float, float, Rgba)>)[(-1.3f, 0.6f, Paint.Orange), (0.9f, 1.1f, Paint.Green), (0.4f, -1, Paint.Pink),
            (1.9f, -0.4f, Paint.Gold)])
            mesh.Box(x, 6.7f, z, 1.5f, 1.5f, 1.5f, colour, 0.15f, yaw: x * 40);
    }

    static void Clipboard(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, roll: 6))
        {
            mesh.Box(0, 0, 0, 5.4f, 7, 0.5f, Paint.Wood, 0.2f);
            mesh.Box(0, 0.4f, 0.25f, 4.6f, 5.8f, 0.2f, Paint.White, 0.05f);
            mesh.Box(0, 6, 0.3f, 2.4f, 1.2f, 0.5f, Paint.Silver, 0.15f);
            for (var i = 0; i < 3; i++)
            {
                // i counts from the bottom, so the lowest box stays silver and the two above it
                // are green.
                mesh.Box(-1.5f, 0.9f + i * 1.7f, 0.4f, 0.95f, 0.95f, 0.14f, i > 0 ? Paint.Green : Paint.Silver, 0.05f);
                mesh.Box(0.8f, 1.2f + i * 1.7f, 0.4f, 2.4f, 0.35f, 0.1f, Paint.Iron);
            }
        }
    }

    static void PostBox(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 0.8f, 3.4f, 0.8f, Paint.Wood, 0.1f);
        mesh.Profile(0, 3.6f, [new(-2.6f, 3.2f), new(2.6f, 3.2f), new(2.6f, 5.2f), new(1.9f, 6.4f), new(-1.9f, 6.4f), new(-2.6f, 5.2f)], Paint.Blue, 0.2f);
        // The slot stands 0.06 before the front at 2.6; in one plane with it the two faces would
        // flicker.
        mesh.Profile(0, 3, [new(2.4f, 3.6f), new(2.66f, 3.6f), new(2.66f, 5.1f), new(2.4f, 5.6f)], Paint.Coal);
        using (mesh.At(0, 3.9f, 2.6f, pitch: -6)) mesh.Box(0, 0, 0.5f, 2.5f, 1.2f, 0.25f, Paint.White, 0.04f);
        mesh.Box(0, 4.3f, 3.3f, 0.45f, 0.45f, 0.1f, Paint.Red);
        mesh.Box(2, 4.4f, -0.6f, 0.2f, 2.8f, 0.3f, Paint.Red);
        mesh.Box(2, 6.4f, -0.1f, 0.2f, 0.9f, 1.4f, Paint.Red, 0.05f);
    }

    static void Gears(MeshBuilder mesh)
    {
        using (mesh.At(-0.8f, 3.4f, 0)) SignModels.Gear(mesh, 2.9f, 1.2f, Rgba.Of(0x8FA3C0));
        using (mesh.At(2.6f, 1.4f, 0.8f, roll: 14)) SignModels.Gear(mesh, 1.7f, 1, Paint.Gold);
    }

    static void JamJar(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0)) mesh.Turned([new(0, 0), new(2.1f, 0), new(2.4f, 0.5f), new(2.4f, 3.9f), new(1.9f, 4.6f), new(0, 4.6f)], Rgba.Of(0x9C3F73), 12);
        mesh.Column(0, 4.4f, 0, 2, 2, 0.6f, Rgba.Of(0xE0EEF2), 12);
        // Twelve pieces 30 degrees apart make the full turn. Their number must be even, or two of
        // one colour would meet where the circle closes.
        for (var i = 0; i < 12; i++) using (mesh.At(0, 4.9f, 0, i * 30)) mesh.Box(0, -0.7f, 2, 1.15f, 1, 0.3f, i % 2 == 0 ? Paint.Red : Paint.White, 0.06f);
        mesh.Column(0, 5, 0, 2.3f, 2, 0.5f, Paint.Red, 12, 0.12f);
        mesh.Box(0, 1.2f, 2.35f, 2.6f, 1.9f, 0.2f, Paint.Cream, 0.08f);
        mesh.Ball(-0.3f, 2.1f, 2.45f, 0.5f, Rgba.Of(0x9C3F73), 8);
        mesh.Ball(0.45f, 1.9f, 2.45f, 0.42f, Paint.Orange, 8);
    }

    static void PaintedEgg(MeshBuilder mesh)
    {
        SceneModels.Egg(mesh, 0, 0.8f, 0, 2.4f, Rgba.Of(0xFFD84A), Rgba.Of(0xE9509A), pattern: 1);
        mesh.Turned([new(1.5f, 0), new(1.7f, 0), new(2.3f, 1.7f), new(2, 1.7f)], Rgba.Of(0xFFF4DC), 14);
    }

    static void JarLantern(MeshBuilder mesh)
    {
        var (light, iron) = (Rgba.Of(0xFFF0A0, 0.9f), Rgba.Of(0x34478C)); // an alpha below 1 shines by itself
        mesh.Column(0, 0, 0, 2.5f, 2.5f, 0.7f, iron, 14, 0.12f);
        mesh.Turned([new(2.1f, 0.6f), new(2.3f, 1), new(2.3f, 3.8f), new(1.8f, 4.6f), new(0, 4.6f)], light, 14);
        mesh.Column(0, 4.4f, 0, 2.1f, 2.1f, 0.9f, iron, 14, 0.12f);
        mesh.Pipe([new(-2, 4.9f, 0), new(-1.5f, 7.2f, 0), new(1.5f, 7.2f, 0), new(2, 4.9f, 0)], 0.3f, iron, 6);
        // The flame reaches 1.75 + 0.95 = 2.7 forward, past the glass at 2.3; it has to pierce the
        // glass to be seen.
        using (mesh.At(0.7f, 0.9f, 1.75f))
            mesh.Turned([new(0, 0), new(0.95f, 0.7f), new(0.75f, 1.5f), new(0.25f, 2.5f), new(0, 3.1f)], Rgba.Of(0xF5842A, 0.9f), 12);
    }

    static void Clapper(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 7, 4.4f, 0.7f, Rgba.Of(0x3B4460), 0.15f);
        // The upper stick turns about its left end, so it opens like a jaw. Its colours start with
        // white where the row below starts with coal.
        using (mesh.At(-3.3f, 4.5f, 0, roll: 14))
            for (var i = 0; i < 6; i++) mesh.Box(0.65f + i * 1.16f, 0, 0, 1.15f, 1, 0.7f, i % 2 == 0 ? Paint.White : Paint.Coal);
        for (var i = 0; i < 6; i++) mesh.Box(-2.9f + i * 1.16f, 3.5f, 0.1f, 1.15f, 0.9f, 0.7f, i % 2 == 0 ? Paint.Coal : Paint.White);
        using (mesh.At(0, 1.7f, 0.4f)) BoxModels.Star(mesh, 1.3f, 0.12f, Paint.Gold);
    }

    static void City(MeshBuilder mesh)
    {
        foreach (var (x, z, w, h, colour) in (ReadOnlySpan<(float, float, float, float, Rgba)>)[(-2.6f, -0.6f, 2.6f, 5.4f, Rgba.Of(0xE58A5C)),
            (0.2f, -1, 2.6f, 7.6f, Rgba.Of(0x6F8FC9)), (2.8f, 0, 2.4f, 4.4f, Rgba.Of(0xE8DFCF)), (-0.8f, 1.6f, 2.2f, 3, Rgba.Of(0x7FBF7A))])
        {
            mesh.Box(x, 0, z, w, h, 2.4f, colour, 0.12f);
            mesh.Box(x, h, z, w + 0.3f, 0.35f, 2.7f, Paint.Cream, 0.1f);
            // A window is 0.75 high, so stopping short of h - 0.9 leaves more than 0.15 of wall
            // under the roof. The house of 5.4 gets rows at 0.8, 2.1 and 3.4.
            for (var y = 0.8f; y < h - 0.9f; y += 1.3f)
                foreach (var side in (ReadOnlySpan<float>)[-0.55f, 0.55f]) mesh.Box(x + side, y, z + 1.2f, 0.6f, 0.75f, 0.1f, Paint.Lamp);
        }
    }

    internal static void RaffleWheel(MeshBuilder mesh)
    {
        Rgba[] fields = [Paint.Red, Paint.Cream, Paint.Blue, Paint.Yellow, Paint.Green, Paint.Pink, Paint.Orange, Paint.Teal];
        using (mesh.At(0, 4.2f, 0.4f))
        {
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / 16);
                // Two neighbouring triangles share a colour, since i / 2 is a whole number: 4 and
                // 5 both give fields[2]. Hence sixteen steps need just eight colours.
                mesh.Triangle(new(0, 0, 0.3f), new(cos * 3.2f, sin * 3.2f, 0.3f), new(nextCos * 3.2f, nextSin * 3.2f, 0.3f), fields[i / 2]);
                mesh.Ball(cos * 3.4f, sin * 3.4f, 0.4f, 0.22f, Paint.Lamp, 5);
            }
            using (mesh.At(0, 0, 0, pitch: 90)) mesh.Ring(0, 0, 0, 3.4f, 0.42f, Paint.Wood, 20, 5);
            mesh.Ball(0, 0, 0.4f, 0.65f, Paint.Gold, 9);
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Beam(new(side * 2.6f, 0, -0.6f), new(0, 4.2f, -0.4f), 0.5f, Paint.Wood);
        // The tip hangs at 7.3 - 0.3 = 7 and so reaches over the fields, which end at 4.2 + 3.2 =
        // 7.4.
        using (mesh.At(0, 7.3f, 1)) mesh.Plate([new(-0.5f, 1), new(0, -0.3f), new(0.5f, 1)], 0.3f, Paint.Red);
    }

    static void Income(MeshBuilder mesh)
    {
        // The bars grow evenly from 1.8 to 7.2, and the last is gold instead of a still lighter
        // green.
        for (var i = 0; i < 4; i++) mesh.Box(-3.6f + i * 2.4f, 0, 0, 1.9f, 1.8f + i * 1.8f, 2, i == 3 ? Paint.Gold : Paint.Green.Shade(1 + i * 0.05f), 0.25f);
    }

    static void Cheese(MeshBuilder mesh)
    {
        var yellow = Rgba.Of(0xFFCF3F);
        using (mesh.At(0, 0, 0, yaw: -25)) mesh.Profile(0, 3.4f, [new(-3, 0), new(3.4f, 0), new(-3, 3.4f)], yellow, 0.18f);
        // The same turn as the wedge, so the holes are given in its own measure. The balls are
        // half sunk: three on the side at 3.4 / 2 = 1.7, the others on the slope, which is about
        // 1.8 high at depth 0.
        using (mesh.At(0, 0, 0, yaw: -25))
            foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(1.7f, 0.9f, -1.6f, 0.55f), (1.7f, 0.7f, 0.6f, 0.4f),
                (1.7f, 2, -2.1f, 0.35f), (0.4f, 1.8f, 0, 0.5f), (-0.7f, 2.7f, -1.6f, 0.4f)]) mesh.Ball(x, y, z, r, Rgba.Of(0xE0A52C), 8);
    }
}
