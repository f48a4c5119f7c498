/*
 * Builds the models named "Stall.…", mostly by setting out several scaled copies of goods that
 * already have a model. AddTo first fetches those meshes from the recipes, then registers one
 * drawing for each offer through its local Add; the drawings capture the fetched meshes and share
 * them. Containers, stands and the cat are put together here from simple shapes. Many containers
 * are closed just below the rim or are solid blocks, and the goods are sunk into them so that only
 * their upper parts show.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Goods as they stand on the stall's shelves: the more one gets, the fuller the bag, the tray, the bucket.</summary>
static class StallModels
{
    static readonly Rgba Straw = Rgba.Of(0xF0D27A), Linen = Rgba.Of(0xD9B98C);

    /// <summary>
    /// The currencies and the envelope are fetched at once, not when a drawing runs, so their
    /// recipes must be in place before this is called.
    /// </summary>
    public static void AddTo(ModelRecipes all)
    {
        MeshData marble = Of(CurrencyType.Premium), coin = Of(CurrencyType.Cash), sandwich = Of(CurrencyType.ManagerCurrency),
            bolt = Of(CurrencyType.SuperTruckCurrency), can = Of(CurrencyType.CityCleanupCurrency);
        var envelope = all.Find(PictureKeys.EarlyPay)!;

        Add("Marbles", mesh =>
        {
            foreach (var (x, y, z, yaw) in (ReadOnlySpan<(float, float, float, float)>)[(-2.1f, 0, 0.4f, 0), (2.1f, 0, 0.2f, 50), (0, 0, 3, -25),
                (0, 2.9f, 1.1f, 15)])
                Put(mesh, marble, x, y, z, 0.66f, yaw);
        });
        Add("Marbles.Bag", mesh =>
        {
            // The outline runs up the outside, narrows to 3.1 at the neck and flares again above
            // it; the red cord at 4.95 sits in that narrowing.
            using (mesh.At(0, 0, 0))
                mesh.Turned([new(0, 0), new(3.2f, 0.1f), new(4.1f, 1.4f), new(4, 3.4f), new(3.1f, 5), new(3.5f, 6), new(3.1f, 6.1f), new(2.6f, 5.2f)], Linen,
                    14);
            mesh.Ring(0, 4.95f, 0, 3.15f, 0.28f, Paint.Red, 14, 5);
            foreach (var (x, y, z, yaw) in (ReadOnlySpan<(float, float, float, float)>)[(-1.6f, 4.9f, 0.9f, 0), (1.5f, 4.9f, 1, 70), (0, 4.9f, -1.6f, 20),
                (0, 6.5f, 0.4f, -20)]) Put(mesh, marble, x, y, z, 0.5f, yaw);
            // These two lie on the floor, nearly 5 from the middle, and so clear of the bag's
            // widest radius of 4.1.
            Put(mesh, marble, 4, 0, 2.9f, 0.46f, 30);
            Put(mesh, marble, -3.6f, 0, 3.4f, 0.46f, -15);
        });
        Add("Pay.Bundle", mesh =>
        {
            foreach (var (x, z, roll) in (ReadOnlySpan<(float, float, float)>)[(-1.5f, -1.6f, 22), (1.5f, -1, -20)]) using (mesh.At(x, 1.7f, z, roll: roll))
                BoostModels.Envelope(mesh, Rgba.Of(0xF7E2B0));
            Put(mesh, envelope, 0, 0, 0.4f, 1);
        });
        Add("Pay.Sack", mesh =>
        {
            var canvas = Rgba.Of(0x6F9FD8);
            foreach (var (x, z, roll) in (ReadOnlySpan<(float, float, float)>)[(-2, -0.9f, 24), (0.2f, -1.2f, 3), (2.1f, -0.8f, -20), (-0.8f, 0.5f, 10),
                (1.2f, 0.6f, -8)]) using (mesh.At(x, 4.6f, z, roll: roll)) BoostModels.Envelope(mesh, Rgba.Of(x < 0 ? 0xF7E2B0u : 0xFBEFD2u));
            // A solid block rather than an open sack: it hides the lower parts of the envelopes,
            // which are placed at 4.6 while the block and its hem reach 6.1.
            mesh.Box(0, 0, 0, 8.4f, 5.8f, 4.6f, canvas, 0.9f);
            mesh.Box(0, 5.3f, 0, 8.7f, 0.8f, 4.9f, canvas.Shade(0.82f), 0.3f);
            foreach (var x in (ReadOnlySpan<float>)[-2.9f, 2.9f]) mesh.Box(x, 0.2f, 2.3f, 0.9f, 5.6f, 0.22f, Paint.Wood, 0.08f);
            // Pitched by 90, heights become distances towards the viewer: the gold disc ends at
            // 2.9, the white face at 2.97, and the hands at 3.02 lie just in front.
            using (mesh.At(0, 2.9f, 2.4f, pitch: 90))
            {
                mesh.Column(0, -0.2f, 0, 2, 2, 0.7f, Paint.Gold, 16, 0.12f);
                mesh.Column(0, 0.5f, 0, 1.6f, 1.6f, 0.07f, Paint.White, 16);
            }
            mesh.Box(0, 2.85f, 3.02f, 0.24f, 1.25f, 0.08f, Paint.Coal);
            // The same upright hand as above, rolled a quarter turn to the right, so that the dial
            // shows three o'clock.
            using (mesh.At(0, 2.9f, 3.02f, roll: -90)) mesh.Box(0, 0, 0, 0.24f, 0.9f, 0.08f, Paint.Coal);
        });
        Add("Sandwiches", mesh =>
        {
            // On a stand of two plates, as for a visit.
            foreach (var (y, radius) in (ReadOnlySpan<(float, float)>)[(0.9f, 4.7f), (5.2f, 3.1f)])
            {
                mesh.Column(0, y, 0, radius * 0.8f, radius, 0.5f, Paint.White, 20, 0.12f);
                mesh.Column(0, y + 0.46f, 0, radius * 0.82f, radius * 0.82f, 0.1f, Rgba.Of(0x9CCBEF), 20);
            }
            mesh.Column(0, 0, 0, 2.4f, 0.5f, 1, Paint.White, 14);
            mesh.Column(0, 1.3f, 0, 0.3f, 0.3f, 4, Paint.Gold, 8);
            // The turn comes first and the step of 2.7 along z after it, which sets the sandwiches
            // in a circle round the stem. Their height of 1.4 is the top of the lower plate, 0.9 +
            // 0.5; the upper one gives 5.7 in the same way.
            foreach (var yaw in (ReadOnlySpan<float>)[-62, 0, 62, 150]) using (mesh.At(0, 1.4f, 0, yaw)) Put(mesh, sandwich, 0, 0, 2.7f, 0.62f);
            foreach (var (x, z, yaw) in (ReadOnlySpan<(float, float, float)>)[(-1, 0.9f, 20), (1.3f, 0.2f, -24)]) Put(mesh, sandwich, x, 5.7f, z, 0.62f, yaw);
        });
        Add("Bolts", mesh =>
        {
            foreach (var (x, y, z, yaw, roll) in (ReadOnlySpan<(float, float, float, float, float)>)[(-1.5f, 4.1f, 0.3f, 0, 25), (1.3f, 4.3f, 0.6f, 30, -30),
                (0, 4.9f, -1, 60, -5), (0.1f, 3.6f, 1.7f, 10, 60)])
                using (mesh.At(x, y, z, yaw, roll: roll, scale: 0.68f)) mesh.Add(bolt);
            using (mesh.At(0, 0, 0))
                mesh.Turned([new(0, 0), new(2.6f, 0), new(3.5f, 4.7f), new(3.8f, 4.7f), new(3.8f, 5.1f), new(3.4f, 5.1f), new(3.3f, 4.2f)], Paint.Red, 18);
            // A false bottom just below the rim. The bolts are stuck through it, and the bucket
            // needs no inside further down.
            mesh.Column(0, 4.1f, 0, 3.3f, 3.3f, 0.1f, Paint.Iron, 18);
            // The band follows the slant of the bucket, about 0.1 outside its wall, so that it is
            // not swallowed by it.
            mesh.Column(0, 0.2f, 0, 2.72f, 2.85f, 0.5f, Paint.Cream, 18);
            mesh.Pipe([new(-3.6f, 4.7f, 0), new(-3.7f, 3.2f, 2.2f), new(0, 2, 3.6f), new(3.7f, 3.2f, 2.2f), new(3.6f, 4.7f, 0)], 0.26f, Paint.Silver, 5);
        });
        Add("Fuel", mesh =>
        {
            Put(mesh, can, -2.2f, 0, -1.2f, 1, 14);
            Put(mesh, can, 2, 0, 0.9f, 1, -12);
        });
        Add("Starter", mesh =>
        {
            mesh.Box(0, 0, 0, 11.4f, 3, 6.4f, Straw.Shade(0.86f));
            // Scattered by arithmetic, so the straw lies the same way each time. The remainder of
            // i * 37 by 50 jumps about without repeating in 16 steps: i = 1 gives 37 and z = 1.3,
            // i = 2 gives 24 and z = 0, i = 3 gives 11 and z = -1.3.
            for (var i = 0; i < 16; i++) using (mesh.At(-5 + i * 0.68f, 2.7f, -2.4f + i * 37 % 50 * 0.1f, i * 47, roll: 74))
                mesh.Box(0, -0.9f, 0, 0.26f, 2.2f, 0.26f, Straw);
            using (mesh.At(-3.1f, 2.3f, -1.3f, 14, roll: 10, scale: 1.08f)) mesh.Add(envelope);
            using (mesh.At(3.6f, 1.9f, -1.5f, -16, roll: -8, scale: 0.95f)) mesh.Add(coin);
            Put(mesh, sandwich, 0.4f, 2.6f, 0.9f, 1.08f, -12);
            Put(mesh, sandwich, -3.6f, 2.6f, 1.5f, 0.74f, 30);
            OpenCrate(mesh, 12, 4, 7);
            // A ribbon and a bow: somebody has packed this for you.
            mesh.Box(0, -0.05f, 3.72f, 1.3f, 4.2f, 0.2f, Paint.Red);
            // Loops and tails are drawn pointing up and then rolled outwards: by 64 degrees for a
            // loop, by 152 for a tail, which so hangs down. The ball in the middle hides where
            // they meet.
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                using (mesh.At(side * 0.3f, 3.1f, 3.95f, roll: side * -64))
                    mesh.Plate([new(-0.3f, 0), new(0.3f, 0), new(1, 2.1f), new(0.6f, 2.5f), new(-0.6f, 2.5f), new(-1, 2.1f)], 0.4f, Paint.Red.Shade(1.1f),
                        0.1f);
                using (mesh.At(side * 0.2f, 3, 3.9f, roll: side * -152))
                    mesh.Plate([new(-0.3f, 0), new(0.3f, 0), new(0.6f, 2.3f), new(0, 1.9f), new(-0.6f, 2.3f)], 0.3f, Paint.Red);
            }
            mesh.Ball(0, 3.1f, 4.2f, 0.6f, Paint.Red.Shade(1.25f), 8);
        });

        Add("Stall", mesh =>
        {
            // The shop itself, in small: an awning, a counter, and three things that one would like to have.
            mesh.Box(0, 0, 0, 10, 3.4f, 4.6f, Paint.Plank, 0.2f);
            for (var i = 0; i < 5; i++) mesh.Box(-4 + i * 2, 0.25f, 2.3f, 1.8f, 2.8f, 0.16f, i % 2 == 0 ? Paint.Teal : Paint.Teal.Shade(1.25f), 0.05f);
            mesh.Box(0, 3.4f, 0.2f, 10.8f, 0.6f, 5.6f, Paint.Wood, 0.15f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(side * 4.7f, 4, -1.7f, 0.5f, 5.2f, 0.5f, Paint.Wood);
            // The counter's top is at 3.4 + 0.6 = 4, and posts and goods stand on that height.
            Put(mesh, marble, -3, 4, 1, 0.42f);
            Put(mesh, sandwich, 0.2f, 4, 0.8f, 0.58f, -10);
            Put(mesh, coin, 3.2f, 3.9f, 0.6f, 0.44f, -20);
            const int Stripes = 7;
            // Seven stripes of 1.7 fill the 11.9 from -5.95 to 5.95, with the first centred at
            // -5.1. An odd number makes both ends red.
            var width = 11.9f / Stripes;
            for (var i = 0; i < Stripes; i++)
            {
                var (x, colour) = (-5.95f + (i + 0.5f) * width, i % 2 == 0 ? Paint.Red : Paint.White);
                // Each slat hangs from a line at the back, 10.4 high, and the pitch lets its front
                // end slope down.
                using (mesh.At(x, 10.4f, -2.4f, pitch: 27)) mesh.Box(0, -0.45f, 3.3f, width, 0.45f, 6.8f, colour);
                mesh.Plate([new(x - width / 2, 7.4f), new(x + width / 2, 7.4f), new(x + width / 2, 6.2f), new(x + width * 0.3f, 5.6f),
                    new(x - width * 0.3f, 5.6f), new(x - width / 2, 6.2f)], 0.35f, colour.Shade(0.94f));
            }
        });

        Add("Cat", mesh =>
        {
            // Rolled up, with its tail for a pillow.
            var (fur, dark) = (Rgba.Of(0xF0A04B), Rgba.Of(0xD67F30));
            mesh.Ball(0.8f, 1.9f, -0.4f, 3.1f, fur, 14, 0.72f);
            // The stripes are drawn round a true ball and flattened by the same 0.72 as the body,
            // then moved to its middle; in any other proportion they would sink in or stand off.
            using (mesh.At(Matrix4x4.CreateScale(1, 0.72f, 1) * Matrix4x4.CreateTranslation(0.8f, 1.9f, -0.4f)))
                foreach (var x in (ReadOnlySpan<float>)[-0.5f, 0.7f, 1.9f]) using (mesh.At(x, 0, 0, roll: 90))
                    mesh.Ring(0, 0, 0, MathF.Sqrt(9.4f - x * x) - 0.16f, 0.3f, dark, 14, 5);
            // Face and ears are placed relative to the middle of the head, so they turn and tilt
            // along with it.
            using (mesh.At(-2.2f, 1.5f, 1.3f, yaw: -18, roll: 14))
            {
                mesh.Ball(0, 0, 0, 1.65f, fur, 12, 0.86f);
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    using (mesh.At(side * 0.85f, 0.95f, 0, roll: side * -16)) mesh.Column(0, 0, 0, 0.6f, 0.05f, 1.15f, dark, 4);
                    mesh.Box(side * 0.62f, 0.1f, 1.42f, 0.62f, 0.13f, 0.12f, Paint.Coal);
                }
                mesh.Ball(0, -0.5f, 1.35f, 0.62f, Paint.Cream, 8, 0.8f);
                mesh.Ball(0, -0.22f, 1.86f, 0.19f, Paint.Pink, 6);
            }
            // The tail starts at the body's right and curls round the front towards the head; the
            // pale ball after it caps the open end.
            mesh.Pipe([new(3.4f, 0.7f, 0.8f), new(2.7f, 0.65f, 2.2f), new(1.1f, 0.6f, 3), new(-0.6f, 0.6f, 3.1f)], 1.15f, fur, 8);
            mesh.Ball(-0.8f, 0.6f, 3.1f, 0.66f, Paint.Cream, 8);
        });

        void Add(string name, Action<MeshBuilder> draw) => all.Add("Stall." + name, draw, ModelRecipes.Studio);
        MeshData Of(CurrencyType type) => all.Find(PictureKeys.Currency(type))!;
    }

    /// <summary>
    /// Nothing is measured here: the thing's own origin lands on the given point, and scale and yaw
    /// work about that origin. A thing stands on y only if its model has its foot at 0.
    /// </summary>
    static void Put(MeshBuilder mesh, MeshData thing, float x, float y, float z, float scale, float yaw = 0)
    {
        using (mesh.At(x, y, z, yaw, scale: scale)) mesh.Add(thing);
    }

    /// <summary>
    /// Four walls without floor or lid, so the caller must fill it. Width and depth run between the
    /// middles of the walls, which makes the outside 0.4 larger.
    /// </summary>
    static void OpenCrate(MeshBuilder mesh, float width, float height, float depth)
    {
        for (var i = 0; i < 3; i++)
        {
            // Each board gives up 0.08 above and below, which leaves a gap of 0.16 between
            // neighbours. At a height of 4 the boards are about 1.17 high and start at 0.08, 1.41
            // and 2.75.
            var (y, colour) = (i * height / 3, i % 2 == 0 ? Paint.Plank : Paint.Plank.Shade(0.92f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Box(0, y + 0.08f, side * depth / 2, width, height / 3 - 0.16f, 0.4f, colour, 0.08f);
                mesh.Box(side * width / 2, y + 0.08f, 0, 0.4f, height / 3 - 0.16f, depth, colour, 0.08f);
            }
        }
        // The corner posts are thicker than the boards and 0.3 higher than the crate, and so cover
        // the ends where two walls cross.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            foreach (var z in (ReadOnlySpan<float>)[-1, 1]) mesh.Box(x * width / 2, 0, z * depth / 2, 0.9f, height + 0.3f, 0.9f, Paint.Wood, 0.12f);
    }
}
