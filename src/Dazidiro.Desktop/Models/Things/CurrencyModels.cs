/*
 * Registers two pictures for each of eight currencies, one for the yards and one for the event.
 * AddTo walks a table of type, yard drawing and event drawing and hands both to the recipes; a
 * drawing is a method that builds its shape into the MeshBuilder it is given. The shapes turn
 * their front towards +z, so details are laid on with a slightly larger z than the face below.
 * mesh.At shifts and turns what is drawn until its using block ends, so a part moved out of the
 * block loses the tilt.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>What one pays with, in the yards and at the event.</summary>
static class CurrencyModels
{
    public static void AddTo(ModelRecipes all)
    {
        // Where both drawings are the same method, as for Premium, yard and event show the same
        // shape. Coin needs its colour as a second argument, so a lambda wraps it to fit
        // Action<MeshBuilder>.
        foreach (var (type, yard, western) in (ReadOnlySpan<(CurrencyType, Action<MeshBuilder>, Action<MeshBuilder>)>)
            [(CurrencyType.Cash, mesh => Coin(mesh, Paint.Gold), PaintedGold), (CurrencyType.Premium, Marble, Marble),
                (CurrencyType.ManagerCurrency, Sandwich, Beans),
             (CurrencyType.SuperTruckCurrency, Bolt, Horseshoe), (CurrencyType.InvestmentCurrency, Bulb, Script),
             (CurrencyType.CityCleanupCurrency, Fuel, Fuel),
             (CurrencyType.RngCurrency, Ticket, Ticket), (CurrencyType.SkillPoint, Medal, Medal)])
        {
            all.Add(PictureKeys.Currency(type), yard, ModelRecipes.Studio);
            all.Add(PictureKeys.Currency(type, atEvent: true), western, ModelRecipes.Studio);
        }
    }

    /// <summary>Upright, a slice of cheese stamped on it.</summary>
    static void Coin(MeshBuilder mesh, Rgba gold)
    {
        // Turned by 90 degrees, the column's height becomes the coin's thickness, from -0.5 to 0.5
        // in depth. Lifted by its radius of 3, the coin just touches the ground.
        using (mesh.At(0, 3, 0, pitch: 90))
        {
            mesh.Column(0, -0.5f, 0, 3, 3, 1, gold.Shade(0.9f), 22, 0.2f);
            mesh.Turned([new(3, 0.3f), new(2.85f, 0.62f), new(2.35f, 0.62f), new(2.25f, 0.5f)], gold.Shade(1.15f), 22);
        }
        using (mesh.At(0, 3, 0.5f))
        {
            mesh.Plate([new(-1.5f, -0.9f), new(1.5f, -0.9f), new(1.5f, 0), new(-0.9f, 1.1f), new(-1.5f, 0.6f)], 0.25f, gold.Shade(1.3f));
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-0.8f, -0.3f, 0.24f), (0.3f, -0.5f, 0.2f), (0.9f, -0.25f, 0.17f),
                (-0.4f, 0.35f, 0.18f)])
                using (mesh.At(x, y, 0.2f, pitch: 90)) mesh.Column(0, 0, 0, r, r, 0.1f, gold.Shade(0.8f), 8);
        }
    }

    static void PaintedGold(MeshBuilder mesh)
    {
        // The stone band below has a radius of 3.04 against the coin's 3, so it lies just outside
        // the edge instead of vanishing in it.
        Coin(mesh, Rgba.Of(0xF2C44A));
        // Where the paint ran out one sees the stone.
        using (mesh.At(0, 3, 0, pitch: 90)) mesh.Turned([new(3.04f, -0.2f), new(3.04f, 0.2f)], Rgba.Of(0xB4B2AC), 22);
        mesh.Box(1.3f, 4.4f, 0.5f, 0.8f, 0.55f, 0.22f, Rgba.Of(0xB4B2AC), 0.05f);
    }

    static void Marble(MeshBuilder mesh)
    {
        var blue = Rgba.Of(0x3FA0F0);
        mesh.Ball(0, 3, 0, 3, blue, 16);
        // A white twist winds over the glass.
        for (var i = 0; i < 10; i++)
        {
            // The quads start 0.2 radians apart but are 0.24 long, so they overlap and no gap
            // opens. The angles run from -0.9 to 1.14, where the cosine stays positive, which
            // keeps the twist on the front half.
            var (sin, cos) = MathF.SinCos(-0.9f + i * 0.2f);
            var (sin2, cos2) = MathF.SinCos(-0.9f + i * 0.2f + 0.24f);
            // The direction is brought to length 3.12 and then moved to the ball's centre at y =
            // 3. With 3.12 against the ball's 3, the flat quads stay above the curved glass even
            // in their middle; s * 0.75 makes the twist lean as it climbs.
            Vector3 On(float s, float c, float turn) =>
                new Vector3(s * 0.75f + turn, s, c) * 3.12f / new Vector3(s * 0.75f + turn, s, c).Length() + new Vector3(0, 3, 0);
            var (a, b, c1, d) = (On(sin, cos, -0.12f), On(sin, cos, 0.2f), On(sin2, cos2, 0.2f), On(sin2, cos2, -0.12f));
            mesh.Quad(a, b, c1, d, Paint.White);
        }
        mesh.Ball(-1.2f, 4.6f, 2, 0.42f, Paint.White, 7);
    }

    static void Sandwich(MeshBuilder mesh)
    {
        Vector2[] slice = [new(-2.6f, -1.6f), new(2.6f, -1.6f), new(0, 2.4f)];
        // Negating Y turns the order of the corners round, and with it the side the faces look to;
        // Reverse restores it. A factor above 1 lets a filling stick out past the bread.
        Vector2[] Bigger(float by) => [.. slice.Select(point => new Vector2(point.X, -point.Y) * by).Reverse()];
        using (mesh.At(0, 0, 0, yaw: 180))
        {
            // A slab starts at the height where the one below ends: 0, 0.8, 1.1, 1.6, 1.85, up to
            // 2.75. Whoever changes one thickness must move those above it.
            mesh.Slab(Bigger(1), 0, 0.8f, Rgba.Of(0xE9B872), 0.12f);
            mesh.Slab(Bigger(1.12f), 0.8f, 1.1f, Paint.Green);
            mesh.Slab(Bigger(1.05f), 1.1f, 1.6f, Rgba.Of(0xFFCF3F), 0.1f);
            mesh.Slab(Bigger(1.08f), 1.6f, 1.85f, Paint.Red);
            mesh.Slab(Bigger(1), 1.85f, 2.75f, Rgba.Of(0xF2C98A), 0.2f);
        }
        mesh.Column(0, 2.7f, 0, 0.1f, 0.1f, 2.4f, Paint.Plank, 5);
        // Two quads with their corners in opposite order, so that the flag is seen from both
        // sides.
        mesh.Quad(new(0.05f, 4.2f, 0), new(1.6f, 4.35f, 0), new(1.6f, 5.1f, 0), new(0.05f, 5.1f, 0), Paint.Blue);
        mesh.Quad(new(1.6f, 4.35f, 0), new(0.05f, 4.2f, 0), new(0.05f, 5.1f, 0), new(1.6f, 5.1f, 0), Paint.Blue);
    }

    static void Beans(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 2, 2, 4, Paint.Silver, 14);
        mesh.Column(0, 0.5f, 0, 2.05f, 2.05f, 3, Paint.Red, 14);
        mesh.Column(0, 1.5f, 0, 2.1f, 2.1f, 1, Paint.Cream, 14);
        mesh.Column(0, 3.9f, 0, 1.8f, 1.8f, 0.12f, Rgba.Of(0xA34A2A), 14);
        for (var i = 0; i < 8; i++)
        {
            // Turning on by 2.4 radians while the distance grows by 0.18 scatters the beans in a
            // spiral. The last lies at 7 * 0.18 = 1.26 and with its radius of 0.45 stays inside
            // the sauce's 1.8.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using (mesh.At(cos * i * 0.18f, 4.1f, sin * i * 0.18f, i * 50)) mesh.Ball(0, 0, 0, 0.45f, Rgba.Of(0xD9703F), 7, 0.7f);
        }
        using (mesh.At(1.1f, 4, -0.6f, pitch: 20, roll: -24)) mesh.Box(0, 0, 0, 0.3f, 2.8f, 0.18f, Paint.Silver, 0.06f);
    }

    static void Bolt(MeshBuilder mesh)
    {
        var steel = Rgba.Of(0x6F9FD8);
        using (mesh.At(0, 2.6f, 0, roll: 32))
        {
            mesh.Column(0, -3, 0, 1, 1, 3.8f, steel.Shade(1.25f), 12, 0.15f);
            // The fifth thread ends at y = 0, clear of the head, which begins at 0.6 and swallows
            // the shaft's end at 0.8.
            for (var i = 0; i < 5; i++) mesh.Column(0, -2.7f + i * 0.6f, 0, 1.16f, 1.05f, 0.3f, steel, 12);
            mesh.Column(0, 0.6f, 0, 2.3f, 2.3f, 1.6f, steel, 6, 0.3f);
        }
    }

    static void Horseshoe(MeshBuilder mesh)
    {
        var iron = Rgba.Of(0x7C95B8);
        Vector3 At(int i)
        {
            // The arc runs from -0.28 to 1.28 half turns and the sine is subtracted. So i = 6 is
            // the lowest point, at 2.9 - 2.5 = 0.4, and the gap is at the top between two ends
            // near y = 4.8.
            var (sin, cos) = MathF.SinCos(MathF.PI * (-0.28f + i * 1.56f / 12));
            return new(cos * 2.1f, 2.9f - sin * 2.5f, 0);
        }
        for (var i = 0; i < 12; i++) mesh.Beam(At(i), At(i + 1), 1.05f, iron.Shade(i % 2 == 0 ? 1 : 1.06f), 6);
        for (var i = 1; i < 12; i += 2) mesh.Box(At(i).X, At(i).Y - 0.15f, 0.45f, 0.3f, 0.3f, 0.16f, Paint.Coal);
    }

    static void Bulb(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 0.5f, 0.8f, 0.4f, Paint.Coal, 10);
        for (var i = 0; i < 3; i++) mesh.Column(0, 0.4f + i * 0.45f, 0, 1.05f, 1.05f, 0.38f, Paint.Silver, 12, 0.08f);
        using (mesh.At(0, 1.7f, 0)) mesh.Turned([new(1, 0), new(1.2f, 0.6f), new(2.2f, 1.9f), new(2.35f, 3), new(1.8f, 4.1f), new(0.8f, 4.7f), new(0, 4.8f)],
            Rgba.Of(0xFFE27A), 14);
        mesh.Ball(-0.9f, 5, 1.5f, 0.45f, Paint.White, 7);
    }

    static void Script(MeshBuilder mesh)
    {
        // The later sheets step back by 0.16, a little more than their thickness of 0.14, and turn
        // from -8 to 0 degrees, so that they peep out behind the first.
        for (var i = 0; i < 3; i++) using (mesh.At(i * 0.12f, 0.4f, -i * 0.16f, roll: -8 + i * 4))
            mesh.Box(0, 0, 0, 3.8f, 5, 0.14f, i == 0 ? Paint.White : Rgba.Of(0xE8E2D2));
        // The same shift and roll as the front sheet, so that the writing lies straight on it.
        using (mesh.At(0, 0.4f, 0.1f, roll: -8))
        {
            for (var i = 0; i < 6; i++) mesh.Box(i % 3 == 0 ? 0 : 0.2f, 0.7f + i * 0.55f, 0, 2.6f - i % 3 * 0.5f, 0.18f, 0.12f, Paint.Iron);
            mesh.Box(0, 4.2f, 0, 2.6f, 0.4f, 0.14f, Paint.Red);
            foreach (var y in (ReadOnlySpan<float>)[0.5f, 2.4f, 4.4f]) mesh.Ball(-1.65f, y, 0.05f, 0.16f, Paint.Gold, 6);
        }
    }

    static void Fuel(MeshBuilder mesh)
    {
        var green = Rgba.Of(0x4FAF5C);
        mesh.Box(0, 0, 0, 4, 4.8f, 2.2f, green, 0.4f);
        using (mesh.At(0, 2.3f, 1.12f))
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) using (mesh.At(0, 0, 0, roll: side * 40)) mesh.Box(0, -2, 0, 0.4f, 4, 0.16f, green.Shade(0.8f));
        mesh.Pipe([new(-1.5f, 4.7f, 0), new(-1.4f, 5.7f, 0), new(0.3f, 5.7f, 0), new(0.4f, 4.7f, 0)], 0.45f, green.Shade(0.8f), 6);
        using (mesh.At(1.5f, 4.5f, 0, roll: -35))
        {
            mesh.Column(0, 0, 0, 0.5f, 0.45f, 1.4f, Paint.Crane, 9);
            mesh.Column(0, 1.3f, 0, 0.6f, 0.6f, 0.4f, Paint.Coal, 9);
        }
        using (mesh.At(0, 1.9f, 1.25f)) mesh.Turned([new(0, 0), new(0.8f, 0.5f), new(0.7f, 1.1f), new(0, 2)], Rgba.Of(0xF7C843), 9);
    }

    static void Ticket(MeshBuilder mesh)
    {
        var pink = Rgba.Of(0xF07FA8);
        using (mesh.At(0, 2.4f, 0, roll: 16))
        {
            mesh.Box(0, -1.5f, 0, 5.2f, 3, 0.35f, pink, 0.08f);
            mesh.Box(0, -1.2f, 0.14f, 4.6f, 2.4f, 0.14f, pink.Shade(1.3f));
            for (var i = 0; i < 5; i++) foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Box(side * 2.65f, -1.35f + i * 0.58f, 0, 0.35f, 0.32f, 0.38f, pink, 0.1f);
            for (var i = 0; i < 5; i++) mesh.Box(-1.3f, -1.05f + i * 0.46f, 0.25f, 0.12f, 0.24f, 0.1f, pink);
            using (mesh.At(0.6f, 0, 0.25f)) BoxModels.Star(mesh, 0.95f, 0.08f, Paint.Red);
        }
    }

    static void Medal(MeshBuilder mesh)
    {
        // The lower ends of the ribbons lie behind the front of the disc, which hides them; from
        // there they lean apart.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            using (mesh.At(side * 0.6f, 3, -0.2f, roll: side * -16)) mesh.Box(0, 0, 0, 1.1f, 3, 0.25f, side < 0 ? Paint.Blue : Paint.Red, 0.06f);
        using (mesh.At(0, 2, 0, pitch: 90)) mesh.Column(0, -0.3f, 0, 2, 2, 0.6f, Paint.Gold, 16, 0.15f);
        using (mesh.At(0, 2, 0.35f)) BoxModels.Star(mesh, 1.2f, 0.12f, Paint.Cream);
    }
}
