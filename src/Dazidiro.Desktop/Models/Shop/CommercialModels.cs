/*
 * Builds the models named "Commercial.…", each a single thing standing on a round wooden
 * turntable. AddTo registers them all through its local Add, which draws the turntable, lifts the
 * origin onto its top and only then runs the drawing given to it. Four things are drawn by hand
 * here; the others are finished meshes looked up in the same recipes, which Put measures and fits.
 * Each drawing therefore takes y = 0 as its floor and x = z = 0 as the axis it goes round. Moves
 * made with mesh.At nest, and each lasts until its using block ends.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What the valley's own commercials show, and the little turntable on which it goes round.</summary>
static class CommercialModels
{
    /// <summary>How wide and how high something may be that goes round on the turntable.</summary>
    const float Width = 11.4f, Height = 8.6f;

    /// <summary>
    /// A borrowed model is looked up inside its lambda, so only when that lambda runs. Its recipe
    /// must be findable by then, for the "!" merely silences the compiler about null.
    /// </summary>
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (name, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)[("Umbrella", Umbrella), ("Sock", Sock), ("Soup", Soup), ("Clock", Clocks)])
            Add(name, draw);
        // The rest is taken from the yards, as it stands there.
        foreach (var (name, model) in (ReadOnlySpan<(string, string)>)[("Gloss", PictureKeys.Product("Bottle")), ("Tuba", PictureKeys.BrassBand),
            ("Lantern", PictureKeys.Product("Jar")), ("Piano", "Piano"), ("Boat", "Rowboat"), ("Igloo", "Igloo"), ("Gull", "Gull"),
            ("Cheese", "Comic.Cheese"), ("Toaster", "Toaster"), ("Deckchair", "Deckchair")])
            Add(name, mesh => Put(mesh, all.Find(model)!));

        void Add(string name, Action<MeshBuilder> draw) => all.Add("Commercial." + name, mesh =>
        {
            Turntable(mesh);
            // 1.5 is the height of the turntable's two steps, 1 + 0.5; change one and the other
            // must follow.
            using (mesh.At(0, 1.5f, 0)) draw(mesh);
        }, ModelRecipes.Studio);
    }

    /// <summary>In the middle, and as large as there is room.</summary>
    static void Put(MeshBuilder mesh, MeshData thing)
    {
        // Starting from the opposite extremes lets the first corner replace both, so there must be
        // at least one corner.
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var corner in thing.Positions) (least, most) = (Vector3.Min(least, corner), Vector3.Max(most, corner));
        var size = most - least;
        // The footprint counts by its diagonal, since the corners sweep a circle as it turns. A
        // thing 6 by 8 and 4 high has a diagonal of 10: the width allows 11.4 / 10 = 1.14, the
        // height 8.6 / 4 = 2.15, and the smaller wins. With no height at all the division gives
        // infinity, and the width decides alone.
        var scale = MathF.Min(Width / new Vector2(size.X, size.Z).Length(), Height / size.Y);
        // Moving comes before scaling, so that the thing grows from the middle of its own foot and
        // stays centred, with its lowest corner at y = 0.
        using (mesh.At(Matrix4x4.CreateTranslation(-(least.X + most.X) / 2, -least.Y, -(least.Z + most.Z) / 2) * Matrix4x4.CreateScale(scale))) mesh.Add(thing);
    }

    static void Turntable(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 6.4f, 6.1f, 1, Paint.Wood, 28, 0.2f);
        mesh.Column(0, 1, 0, 5.6f, 5.6f, 0.5f, Paint.Cream, 28, 0.12f);
        mesh.Column(0, 1.5f, 0, 4.4f, 4.4f, 0.03f, Rgba.Of(0xD9D5E6), 28); // what stands there would throw a shadow
        // An even number of bulbs keeps the two colours alternating where the circle closes: the
        // last, 13, is red and the first is not.
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            mesh.Ball(cos * 6.3f, 0.55f, sin * 6.3f, 0.3f, i % 2 == 0 ? Paint.Lamp : Paint.Red, 6);
        }
    }

    /// <summary>Open, upright, and with the last drops still on it.</summary>
    static void Umbrella(MeshBuilder mesh)
    {
        Rgba[] cloth = [Paint.Red, Paint.Cream];
        // Half a cross-section from rim to tip, as distance from the pole and height. The last
        // point lies on the pole, so the topmost quads close to a point.
        Vector2[] dome = [new(5.4f, 5.6f), new(4.6f, 7.1f), new(3, 8.4f), new(0.9f, 9.1f), new(0, 9.2f)];
        const int Panels = 8;
        using (mesh.At(0, 0, 0, yaw: 10, roll: -9))
        {
            for (var i = 0; i < Panels; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Panels);
                var (sin2, cos2) = MathF.SinCos((i + 1) * MathF.Tau / Panels);
                var (midSin, midCos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Panels);
                // Swings a point of the cross-section round the pole to the angle whose sine and
                // cosine are given.
                Vector3 On(Vector2 point, float s, float c) => new(point.X * c, point.Y, point.X * s);
                for (var k = 0; k + 1 < dome.Length; k++)
                {
                    mesh.Quad(On(dome[k], sin2, cos2), On(dome[k], sin, cos), On(dome[k + 1], sin, cos), On(dome[k + 1], sin2, cos2), cloth[i % 2]);
                    // The same quad with its corners in the opposite order, so that the cloth has
                    // an inside too, in a darker shade.
                    mesh.Quad(On(dome[k], sin, cos), On(dome[k], sin2, cos2), On(dome[k + 1], sin2, cos2), On(dome[k + 1], sin, cos),
                        cloth[i % 2].Shade(0.7f));
                }
                // The rim sags between its ribs.
                var low = On(new(4.9f, 5.1f), midSin, midCos);
                mesh.Triangle(On(dome[0], sin2, cos2), low, On(dome[0], sin, cos), cloth[i % 2].Shade(0.92f));
                mesh.Triangle(On(dome[0], sin, cos), low, On(dome[0], sin2, cos2), cloth[i % 2].Shade(0.7f));
                // Only odd ribs carry a drop, four in all, hung just below the rim's height of
                // 5.6.
                if (i % 2 == 1) mesh.Ball(cos * 5.3f, 5, sin * 5.3f, 0.34f, Rgba.Of(0x8FD3F5), 7, 1.4f);
            }
            mesh.Column(0, 9.1f, 0, 0.22f, 0.1f, 0.9f, Paint.Coal, 7);
            mesh.Column(0, 1, 0, 0.2f, 0.2f, 8.2f, Paint.Silver, 8);
            mesh.Pipe([new(0, 1.4f, 0), new(0, 0.5f, 0), new(0.45f, 0, 0), new(1.1f, 0, 0), new(1.5f, 0.5f, 0), new(1.5f, 1, 0)], 0.6f, Paint.Wood, 8);
        }
    }

    /// <summary>A left one.</summary>
    static void Sock(MeshBuilder mesh)
    {
        Rgba[] wool = [Paint.Teal, Paint.Cream, Paint.Orange, Paint.Cream];
        // The foot is built along z, and this turn lays it sideways.
        using (mesh.At(0, 0, 0, yaw: 90))
        {
            // Rings are 0.97 high but only 0.95 apart, so each overlaps the next and no gap shows.
            // The last ends at 8.87, just inside the cuff that starts at 8.8.
            for (var i = 0; i < 7; i++) mesh.Column(0, 2.2f + i * 0.95f, -1.4f, 1.5f, 1.5f + i * 0.02f, 0.97f, wool[i % 4], 12);
            mesh.Column(0, 8.8f, -1.4f, 1.8f, 1.8f, 1.1f, Paint.Orange, 12, 0.2f);
            mesh.Ball(0, 1.75f, -1.4f, 1.75f, Paint.Orange, 12);
            // Pitched by 90 these rings lie along z, from the heel ball to the toe cap. Starting
            // one colour further on keeps the stripes going.
            for (var i = 0; i < 4; i++) using (mesh.At(0, 1.6f, -0.8f + i * 0.95f, pitch: 90)) mesh.Column(0, 0, 0, 1.5f, 1.5f, 0.97f, wool[(i + 1) % 4], 12);
            mesh.Ball(0, 1.6f, 3.1f, 1.5f, Paint.Orange, 12);
            // The big toe looks out.
            mesh.Ball(-0.5f, 1.9f, 4.3f, 0.62f, Rgba.Of(0xF2C4A0), 8);
        }
    }

    /// <summary>Back to back, so that nobody can compare them.</summary>
    static void Clocks(MeshBuilder mesh)
    {
        // One half clock is drawn facing +z with its back at z = 0, then again turned by 180. The
        // last two numbers are the angles of the hands in degrees, where 0 points straight up.
        foreach (var (side, colour, hour, minute) in (ReadOnlySpan<(float, Rgba, float, float)>)[(0, Paint.Red, 100, 0), (180, Paint.Teal, -35, 150)])
            using (mesh.At(0, 0, 0, yaw: side))
            {
                foreach (var x in (ReadOnlySpan<float>)[-1, 1])
                {
                    mesh.Beam(new(x * 1.7f, 1.7f, 0.9f), new(x * 2.5f, 0, 0.9f), 0.6f, Paint.Wood, 6);
                    mesh.Ball(x * 1.8f, 7.7f, 0.9f, 1.1f, Paint.Silver, 10, 0.8f);
                }
                using (mesh.At(0, 4.3f, 0, pitch: 90))
                {
                    mesh.Column(0, 0, 0, 3.6f, 3.6f, 1.7f, colour, 24, 0.3f);
                    mesh.Column(0, 1.7f, 0, 3, 3, 0.08f, Paint.White, 24);
                }
                // The hands lie at 1.85, in front of the dial, which ends at 1.78. Each starts 0.2
                // below the pivot, so that the red knob covers where they cross.
                foreach (var (angle, length, hand) in (ReadOnlySpan<(float, float, Rgba)>)[(hour, 1.5f, Paint.Coal), (minute, 2.3f, Paint.Coal)])
                    using (mesh.At(0, 4.3f, 1.85f, roll: angle)) mesh.Box(0, -0.2f, 0, 0.36f, length, 0.1f, hand);
                mesh.Ball(0, 4.3f, 1.9f, 0.35f, Paint.Red, 8);
            }
    }

    /// <summary>What is in it today? Nobody asked.</summary>
    static void Soup(MeshBuilder mesh)
    {
        var enamel = Paint.Blue;
        using (mesh.At(0, 0, 0))
            mesh.Turned([new(0, 0), new(3.4f, 0), new(3.9f, 0.7f), new(3.9f, 4.6f), new(4.2f, 4.9f), new(4.2f, 5.2f), new(3.7f, 5.2f), new(3.6f, 4.6f)],
                enamel, 20);
        // The soup closes the pot: its radius of 3.65 is a little more than the 3.6 at which the
        // inner wall ends, and its top is at that wall's lower edge, 4.6. Nothing is modelled
        // beneath it.
        mesh.Column(0, 4.3f, 0, 3.65f, 3.65f, 0.3f, Paint.Orange, 20);
        foreach (var (x, z, colour) in (ReadOnlySpan<(float, float, Rgba)>)[(-1.5f, 1.4f, Paint.Green), (1.2f, 1.8f, Paint.Yellow),
            (-0.4f, -0.8f, Paint.Red), (-2.4f, -0.5f, Paint.Yellow), (0.3f, 2.7f, Paint.Green)]) mesh.Ball(x, 4.65f, z, 0.5f, colour, 7, 0.7f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Pipe([new(side * 3.8f, 3.6f, 0.9f), new(side * 5, 3.7f, 0.7f), new(side * 5, 3.7f, -0.7f), new(side * 3.8f, 3.6f, -0.9f)], 0.5f,
                Paint.Cream, 6);
        // Angles are in radians. The dots are centred at 3.75, inside the wall's 3.9, so only a
        // flat cap of each shows; their heights keep to the straight part of the wall, between 0.7
        // and 4.6.
        foreach (var (angle, y) in (ReadOnlySpan<(float, float)>)[(0.3f, 1.5f), (0.8f, 2.9f), (1.3f, 1.4f), (1.8f, 3), (2.3f, 1.6f), (2.8f, 2.9f), (4, 2),
            (5, 2.6f)]) mesh.Ball(MathF.Cos(angle) * 3.75f, y, MathF.Sin(angle) * 3.75f, 0.38f, Paint.White, 7);
        using (mesh.At(1.6f, 4.4f, -1.2f, roll: -28)) mesh.Column(0, 0, 0, 0.25f, 0.3f, 6, Paint.Wood, 7);
    }
}
