/*
 * Builds the small scenes that are each drawn for one picture, and keeps the view that belongs to
 * each. AddTo passes every scene through Add, which stores its PictureSet in Sets and its drawing
 * as a recipe under the same key. When a recipe runs, it wraps the mesh in a new Stagehand,
 * through which the drawing method sets a palette, lays the ground and places other recipes'
 * models between its own loose shapes. Later shapes often rest on heights and positions fixed
 * earlier, such as a sill top at y 1, and halos in AddTo repeat positions from the drawings.
 */
using System.Numerics;
using Dazidiro.Desktop.Pictures;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.Models;

/// <summary>Small worlds that only stand for one picture: the event's announcement, the seasons, the letters.</summary>
static class SceneModels
{
    /// <summary>
    /// Filled by Add only, under the same keys as the recipes, so it is empty until AddTo has run.
    /// Adding a key again replaces its view.
    /// </summary>
    public static readonly Dictionary<string, PictureSet> Sets = [];

    static readonly Rgba Plum = Rgba.Of(0x8E3A78), Apricot = Rgba.Of(0xF6A24E), Mint = Rgba.Of(0x8FD8B8);

    public static void AddTo(ModelRecipes all)
    {
        // The halos share the sun's middle, (0, 18.5, -20), with the ring and rays drawn in
        // OneMoreTake; the faint last one lies one unit nearer. Move the sun in both places.
        Add(all, "Scene.OneMoreTake", OneMoreTake, new(new(3, 3.2f, 46), new(0.4f, 13.2f, 0), 34, 1, Rgba.Of(0xE4685A), Rgba.Of(0xFFDF9E),
            Sun(-0.5f, 0.62f, 0.75f))
        {
            Reach = 52,
            Halos = [new(new(0, 18.5f, -20), 15, Rgba.Of(0xFFE9B0), IsBehind: true), new(new(0, 18.5f, -20), 36, Rgba.Of(0xFFB860, 0.8f), IsBehind: true),
                new(new(0, 18.5f, -19), 40, Rgba.Of(0xFF9A50, 0.08f))],
        });

        // A close view of the horse alone. It stands at the origin here, not at its place in the
        // full scene, so the view is aimed separately.
        Add(all, "Scene.OneMoreTake.Horse", on => on.Put("HorseStatue", 0, 0, 40, 1.28f),
            new(new(3, 8, 40), new(0.9f, 10.6f, 0), 15, 1, Rgba.Of(0xD9483F), Rgba.Of(0xFFA85A), Sun(-0.5f, 0.62f, 0.75f))
        {
            Size = 192,
            Halos = [new(new(0, 11.5f, -5), 8.5f, Rgba.Of(0xFFD070, 0.55f), IsBehind: true)],
        });

        // A wide window has the same curtain at both sides, without what stands before it.
        foreach (var isAside in (ReadOnlySpan<bool>)[false, true])
            Add(all, isAside ? "Scene.Raffle.Aside" : "Scene.Raffle", on => Raffle(on, isAside),
                new(new(0, 11, 60), new(0, 10, 0), 40, 0.5625f, Rgba.Of(0x5A1830), Rgba.Of(0x5A1830), Sun(-0.3f, 0.42f, 1.1f))
            {
                Reach = 40, Size = isAside ? 384 : 768,
                Halos = [new(new(0, 13.6f, -4), 21, Rgba.Of(0xFFB070, isAside ? 0 : 0.4f)),
                    .. Enumerable.Range(0, 11).Select(i => new Halo(new(-12.5f + i * 2.5f, 0.9f, 12.4f), 2.6f, Rgba.Of(0xFFD070, 0.75f)))],
            });

        // Shared by the season scenes; the letters below have their own aspect.
        const float headerAspect = 2;
        Add(all, "Scene.Season.0", JamSeason, new(new(0, 8.5f, 33), new(0, 6.9f, 0), 27, headerAspect, Rgba.Of(0x9FD3F0), Rgba.Of(0xFFF0CF),
            Sun(0.45f, 0.62f, 1)) { Reach = 34 });
        Add(all, "Scene.Season.1", EggSeason, new(new(0, 8.6f, 31), new(0, 6.2f, 0), 27, headerAspect, Rgba.Of(0x74D6CC), Rgba.Of(0xFFF0A8),
            Sun(-0.45f, 0.7f, 1)) { Reach = 34 });
        // One array gives both the jars in LanternSeason and their halos, so light and jar stay
        // together. Y is roughly the middle of the jar, not its foot.
        Vector3[] lanterns = [new(-13, 4.4f, 3), new(-4.6f, 3.1f, 6), new(2.4f, 2.6f, 8), new(12, 4.4f, 3)];
        Add(all, "Scene.Season.2", mesh => LanternSeason(mesh, lanterns), new(new(0, 6.4f, 38), new(0, 7.6f, 0), 27, headerAspect, Rgba.Of(0x141F4A),
            Rgba.Of(0x4F69B4), Sun(-0.4f, 0.9f, 0.7f).Tinted(Rgba.Of(0x6E82C8)))
        {
            // Each lantern gets a wide faint halo and a small strong one. The last two halos
            // belong to no lantern: they hang at z -8, either side of x 2.35, before the chalet at
            // x 2, and do not follow it when it is moved.
            Reach = 44,
            Halos =
            [
                .. lanterns.Select(at => new Halo(at, 9, Rgba.Of(0xFF9C3C, 0.55f))), .. lanterns.Select(at => new Halo(at, 2.4f, Rgba.Of(0xFFE9A0, 0.9f))),
                new(new(-1.6f, 7.1f, -8), 5, Rgba.Of(0xFFB450, 0.35f)), new(new(6.3f, 7.1f, -8), 5, Rgba.Of(0xFFB450, 0.35f)),
            ],
        });

        const float letterAspect = 1.5f;
        Add(all, "Scene.Post.0", RollingCheese, new(new(-2, 7.5f, 36), new(0.6f, 6.4f, 0), 27, letterAspect, Rgba.Of(0x8CCBEE), Rgba.Of(0xF4F3DC),
            Sun(-0.35f, 0.75f, 1)) { Reach = 40 });
        Add(all, "Scene.Post.1", LeftGloves, new(new(1, 6.5f, 28), new(-0.2f, 4.4f, 0), 27, letterAspect, Rgba.Of(0x9AD4EF), Rgba.Of(0xFBEFD2),
            Sun(-0.35f, 0.7f, 1)) { Reach = 34 });
        Add(all, "Scene.Post.2", TipFromTheCrane, new(new(-3, 8, 44), new(0.4f, 6.6f, 0), 27, letterAspect, Rgba.Of(0x8CCBEE), Rgba.Of(0xF4F3DC),
            Sun(-0.35f, 0.75f, 1)) { Reach = 44 });
        Add(all, "Scene.Post.3", TenCornersSings, new(new(2, 7, 44), new(0, 7, 0), 27, letterAspect, Rgba.Of(0xF0A27C), Rgba.Of(0xFCE6C0),
            Sun(0.4f, 0.7f, 1)) { Reach = 44 });
        Add(all, "Scene.Post.4", TubaWanted, new(new(0, 5, 28), new(0, 4.6f, 0), 27, letterAspect, Rgba.Of(0xF2A66A), Rgba.Of(0xFCE3B0),
            Sun(-0.6f, 0.8f, 0.75f)) { Reach = 34 });
        // Passing the constant on keeps the later letters in the same shape as these five.
        LaterLetterModels.AddTo(all, letterAspect);
    }

    /// <summary>
    /// The vector points towards the sun and is passed on without being normalised. Callers keep y
    /// and z positive, so light falls from above and from the viewer's side, and the sign of x
    /// chooses left or right.
    /// </summary>
    internal static Atmosphere Sun(float x, float y, float z) => new() { ToSun = new(x, y, z) };

    /// <summary>
    /// Ties a view and a drawing to one key. The draw delegate sees a Stagehand, not the bare mesh,
    /// which is why scenes can ask for other models by name.
    /// </summary>
    internal static void Add(ModelRecipes all, string key, Action<Stagehand> draw, PictureSet set)
    {
        Sets[key] = set;
        // A new Stagehand for each run means the palette starts at Meadow again, so no scene
        // inherits the palette of another. Models are looked up in the same collection when the
        // drawing runs, not when it is registered.
        all.Add(key, mesh => draw(new(mesh, all)), ModelRecipes.Studio); // in full light down to the ground
    }

    static void OneMoreTake(Stagehand on)
    {
        var mesh = on.Mesh;
        // Set before anything else: Ground's colours are read from it and Put adds its name to
        // each model key, so a later change would leave the first models in the wrong palette.
        on.Palette = Palette.Western;
        on.Ground(on.Palette.Land, on.Palette.Yard.Shade(1.05f), 13);

        // The sun, on its tripod.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) mesh.Beam(new(side * 8, 0, -22), new(0, 13, -21), 0.6f, Paint.Iron);
        // Pitch 90 turns the ring's axis from upright to facing the viewer. The profile ends where
        // it began, which makes a hollow ring between radius 9.2 and 10, and 16 rays at 22.5
        // degrees close the circle.
        using (mesh.At(0, 18.5f, -20, pitch: 90))
        {
            // open: the sky's own glow is the light
            mesh.Turned([new(9.2f, 0.4f), new(9.2f, -1.2f), new(10, -1.2f), new(10, 0.4f), new(9.2f, 0.4f)], Paint.Coal, 28);
            for (var i = 0; i < 16; i++) using (mesh.At(0, 0, 0, i * 22.5f)) mesh.Box(0, 0, 11.7f, 1.5f, 0.5f, 2.6f, Paint.Orange, 0.15f);
        }

        // The star's outer frame below repeats this x, z and yaw, and its inner frame then steps
        // to a spot measured from the horse. That step is not multiplied by 1.28, so a new scale
        // here also needs a new step there.
        on.Put("HorseStatue", 0.4f, 2, 40, 1.28f);
        using (mesh.At(0.4f, 0, 2, 40)) using (mesh.At(0, 2.95f, 4.75f)) BoxModels.Star(mesh, 0.72f, 0.1f, Paint.Cream);
        on.Put("CanvasMountain", -21, -27, 12, 0.95f);
        on.Put("CanvasMountain", 23, -30, -10, 1.05f);
        on.Put("Front.Hotel", -16.5f, -7, 52, 1.06f);
        on.Put("Front.Bank", 18, -8, -50, 1.1f);
        on.Put("Front.Tearoom", 17, 8, -64, 0.95f);
        on.Put("Cactus.Paper", -9.2f, -1, 18, 1.05f);
        on.Put("Cactus.0", 10.5f, -8, 0, 1);
        on.Put("Barrels", 10.6f, 2, 0, 0.9f);

        // Those who make it.
        on.Put("FilmCamera", -5.8f, 12, 146, 1);
        on.Put(ModelKeys.Manager(20), -8.1f, 12.4f, 42, 1.02f);
        on.Put("DirectorChair", 7, 17, 214, 1.15f);
        on.Put("Tumbleweed", 3.8f, 14.5f, 0, 0.7f);
        // The room is the full extent, so the pieces fall within x -13 to 13, y 7 to 25 and z -2
        // to 14.
        Confetti(mesh, new(0, 16, 6), new(26, 18, 16), 90, 0.42f, 5);
    }

    /// <summary>A small stage for the wheel: its middle stands 13.6 above the boards.</summary>
    static void Raffle(Stagehand on, bool isAside)
    {
        var mesh = on.Mesh;
        on.Palette = Palette.Western;
        var (velvet, boards) = (Rgba.Of(0xC23A4A), Rgba.Of(0xC98F5E));
        // Folds of radius 1.15 stand 1.5 apart, so they overlap and leave no gap. The remainder
        // keeps its sign in C#: odd folds left of the middle get z -8.5 and those right of it
        // -9.5, while the test for even holds on both sides.
        for (var i = -26; i <= 26; i++) mesh.Column(i * 1.5f, -4, -9 - i % 2 * 0.5f, 1.15f, 1.15f, 60, velvet.Shade(i % 2 == 0 ? 1 : 0.86f), 10);
        // The boards are 1 high from y -1, so their top is y 0, the floor for all that stands on
        // the stage. Each is 2.9 wide at steps of 3, which leaves a narrow seam.
        for (var i = -12; i <= 12; i++) mesh.Box(i * 3, -1, 4, 2.9f, 1, 40, boards.Shade(i % 2 == 0 ? 1 : 0.93f), 0.06f);
        mesh.Box(0, -4, 24, 80, 3.6f, 1, Rgba.Of(0x7A2436));
        // Pennants along the top.
        for (var i = -8; i <= 8; i++)
            using (mesh.At(i * 3.7f, 36, -6.4f, scale: 1.1f))
            {
                // The lowest bit tells odd from even for negative i too.
                var cloth = (i & 1) == 0 ? Rgba.Of(0xFFCF5A) : Rgba.Of(0xE8695C);
                mesh.Plate([new(0, -5.2f), new(1.7f, -2.6f), new(1.7f, 0), new(-1.7f, 0), new(-1.7f, -2.6f)], 0.3f, cloth, 0.1f);
                mesh.Ball(0, -5.4f, 0.2f, 0.45f, Paint.Gold, 8);
            }
        // Its lower edge at y 33 covers the tops of the pennants, whose points reach down to 36 -
        // 5.2 * 1.1 = 30.28.
        mesh.Box(0, 33, -6.6f, 90, 8, 1.4f, velvet);
        // The 11 bulbs run from x -12.5 to 12.5. AddTo lays one halo over each by the same count
        // and step, slightly higher and nearer, so both loops must change together.
        for (var i = 0; i < 11; i++) mesh.Ball(-12.5f + i * 2.5f, 0.4f, 12, 0.55f, Paint.Lamp, 8);
        // The side picture stops here with curtain, boards, pennants and bulbs; whatever should
        // show at the sides of a wide window must be drawn above this line.
        if (isAside) return;
        // The wheel's own stand.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Beam(new(side * 7.4f, 0, -3), new(side * 1, 14, -3), 1.2f, Paint.Wood);
            mesh.Box(side * 7.6f, 0, -2.4f, 3, 0.8f, 4.6f, Paint.Plank, 0.15f);
        }
        on.Put("Cactus.Paper", -9.6f, 2, 14, 0.92f);
        using (mesh.At(9.8f, 0, 1.4f, yaw: -48, scale: 1.15f)) ClassicModels.Horse(mesh, Paint.Gold, Paint.Red);
    }

    /// <summary>A row of jars on a sill; behind them the yard's own meadow.</summary>
    static void JamSeason(Stagehand on)
    {
        var mesh = on.Mesh;
        // Width 0 draws no street, so the default colour is never used.
        on.Ground(on.Palette.Land, default, 0);
        Meadow(on, on.Palette.Plants);
        on.Put("Windmill.Whole", 25, -46, -20, 0.8f);
        Sill(mesh, Paint.Plank, Paint.Wood);

        var fruit = (Plum, Apricot);
        // Jars and fruit are placed at y 1, the top of the sill.
        foreach (var (x, z, size, isPlum, yaw) in (ReadOnlySpan<(float, float, float, bool, float)>)
            [(-13.6f, 0.4f, 1.02f, true, 12), (-8.6f, -0.6f, 1.22f, false, -6), (-3.4f, 0.5f, 1, true, 4), (1.6f, -0.3f, 1.34f, false, -8),
                (7.2f, 0.4f, 1.08f, true, 6), (12.8f, -0.5f, 1.2f, false, -14)])
            using (mesh.At(x, 1, z, yaw, scale: size)) Jar(mesh, isPlum ? fruit.Plum : fruit.Apricot, isPlum ? Paint.Cream : Paint.Red, isPlum);
        foreach (var (x, z, isPlum) in (ReadOnlySpan<(float, float, bool)>)[(-5.9f, 3, true), (-4.6f, 3.5f, true), (4.6f, 3.3f, false), (5.9f, 2.8f, false),
            (4.9f, 2.5f, false), (10.1f, 3.2f, true)])
            Fruit(mesh, x, 1, z, isPlum ? Plum : Apricot);
        // One slice is ready, one bite is gone.
        using (mesh.At(-10.6f, 1, 3.4f, yaw: 18))
        {
            mesh.Box(0, 0, 0, 2.8f, 0.5f, 2.4f, Rgba.Of(0xE9B872), 0.2f);
            // Starts at 0.42, a little inside the 0.5 thick slice, so that it seems spread on it
            // and does not float.
            mesh.Box(0, 0.42f, 0, 2.3f, 0.2f, 1.9f, Apricot, 0.1f);
        }
    }

    /// <summary>Painted eggs in the boxes that the workshop makes of old news.</summary>
    static void EggSeason(Stagehand on)
    {
        var mesh = on.Mesh;
        var grass = Rgba.Of(0xA6DDA0);
        on.Ground(grass, default, 0);
        Meadow(on, Rgba.Of(0x86DDB0), 0.72f);
        for (var i = 0; i < 60; i++)
        {
            // The sine scatters x between -40 and 40 without a random generator, so the meadow is
            // the same each time. The Y of this vector is used as z: it steps back from -16 to
            // -51.2 in 17 rows.
            var at = new Vector2(MathF.Sin(i * 7.3f) * 40, -16 - i % 17 * 2.2f);
            mesh.Ball(at.X, 0.5f, at.Y, 0.55f, i % 3 == 0 ? Paint.White : Rgba.Of(0xFFD84A), 6);
        }
        Sill(mesh, Rgba.Of(0xFFDB70), Rgba.Of(0xD9E8D8));

        // The six entries match the % 6 below. The boxes start at 0 and 3, so their eggs show
        // every colour once, and a band two places further on never has its own shell's colour.
        Rgba[] shells = [Mint, Rgba.Of(0xFFD84A), Paint.Pink, Rgba.Of(0x6FC3EE), Paint.White, Rgba.Of(0xFFB27A)];
        var paper = Rgba.Of(0xC9B79C);
        foreach (var (left, first) in (ReadOnlySpan<(float, int)>)[(-9.6f, 0), (5.2f, 3)])
            using (mesh.At(left, 1, 0))
            {
                // Its cups are seen from the side, and the lid stands open behind.
                for (var i = 0; i < 3; i++) mesh.Cup(-3.6f + i * 3.6f, [new(1.1f, 0), new(1.3f, 0), new(1.95f, 1.5f), new(1.6f, 1.5f)], paper);
                // The tray covers y 1.1 to 1.45 within the box, so it hides the feet of the eggs,
                // which start at 0.7.
                mesh.Box(0, 1.1f, 0, 11.2f, 0.35f, 4.2f, paper.Shade(1.06f), 0.1f);
                using (mesh.At(0, 1.2f, -2.1f, pitch: -14)) mesh.Box(0, 0, 0, 11, 2.6f, 0.5f, paper.Shade(0.92f), 0.2f);
                for (var i = 0; i < 3; i++) Egg(mesh, -3.6f + i * 3.6f, 0.7f, 0, 1.8f, shells[(first + i) % 6], shells[(first + i + 2) % 6], i + first);
            }
        // One went out, in a helmet.
        Egg(mesh, -1.4f, 1, 3.2f, 1.5f, Rgba.Of(0xFFF4DC), Mint, 9);
        using (mesh.At(-1.4f, 3.55f, 3.2f, pitch: 8))
            mesh.Turned([new(1.75f, 0), new(1.75f, 0.16f), new(1.3f, 0.3f), new(1.1f, 0.9f), new(0.5f, 1.25f), new(0, 1.3f)], Paint.Yellow, 14);
        // The eyes sit 1.35 before the egg's axis, near the surface of its 1.5 radius, and below
        // the helmet's rim at 3.55.
        foreach (var side in (ReadOnlySpan<float>)[-0.45f, 0.45f]) mesh.Ball(-1.4f + side, 2.9f, 4.55f, 0.17f, Paint.Coal, 6);
    }

    /// <summary>Jars with a light in them, along a way through the snow.</summary>
    static void LanternSeason(Stagehand on, ReadOnlySpan<Vector3> lanterns)
    {
        var mesh = on.Mesh;
        on.Palette = Palette.Snow;
        on.Ground(Paint.White, Rgba.Of(0xDCE8F4), 5);
        on.Put("Mountain.Small", -34, -64, 0, 1.1f);
        on.Put("Mountain.Small", 30, -70, 40, 1.3f);
        on.Put("Chalet", 2, -16, 0, 0.95f);
        foreach (var (x, z, kind, size) in (ReadOnlySpan<(float, float, int, float)>)
            [(-17, -12, 0, 1.2f), (-24, -20, 1, 1.4f), (-11.5f, -22, 2, 1), (19, -14, 1, 1.25f), (26, -22, 0, 1.5f), (14, -26, 2, 1.1f), (-30, -8, 2, 1.3f),
                (31, -8, 1, 1.1f)])
            on.Put($"Tree.Pine.{kind}", x, z, x * 9, size);
        on.Put("Snowman", 7.2f, 2, -20, 0.95f);
        foreach (var at in lanterns)
        {
            // The limit of 4 parts the jars on posts (4.4) from the low ones (3.1 and 2.6).
            var isHigh = at.Y > 4;
            // For Y 4.4 the post is 2.7 high, its snow cap spans 2.6 to 3.1, and the jar's foot
            // stands at 4.4 - 1.3 = 3.1, right on the snow. The three offsets belong together.
            if (isHigh) mesh.Box(at.X, 0, at.Z, 1.5f, at.Y - 1.7f, 1.5f, Paint.Wood, 0.1f);
            if (isHigh) mesh.Box(at.X, at.Y - 1.8f, at.Z, 2.4f, 0.5f, 2.4f, Paint.White, 0.2f);
            using (mesh.At(at.X, isHigh ? at.Y - 1.3f : at.Y - 2, at.Z, at.X * 20, scale: isHigh ? 0.95f : 1.1f)) LanternJar(mesh);
        }
        // The fixed seed gives the same snowfall on every build. Arguments are evaluated from left
        // to right, so reordering the random calls below moves all the flakes.
        var random = new Random(8);
        for (var i = 0; i < 90; i++)
            mesh.Ball((random.NextSingle() - 0.5f) * 46, random.NextSingle() * 22, random.NextSingle() * 24 - 12, 0.09f + random.NextSingle() * 0.1f,
                Rgba.White, 5);
    }

    /// <summary>"The cheese rolled away." It is faster than Mr Gloss.</summary>
    static void RollingCheese(Stagehand on)
    {
        var mesh = on.Mesh;
        on.Ground(on.Palette.Land, default, 0);
        Meadow(on, on.Palette.Plants);
        // The way runs down to the left.
        using (mesh.At(0, 2.6f, 0, roll: 9))
        {
            // The top of this block is y 0 of the tilted frame. All that follows inside the frame
            // is placed on that level and leans with the slope.
            mesh.Box(0, -12, -1, 120, 12, 16, on.Palette.Land.Shade(1.04f));
            mesh.Box(0, -0.05f, 1.6f, 120, 0.12f, 6.4f, on.Palette.Yard);
            var yellow = Rgba.Of(0xFFD54A);
            // Pitch 90 stands the cheese on its rim, and a height of 4.2 equals its radius, so it
            // just touches the way.
            using (mesh.At(-5.6f, 4.2f, 1.6f, yaw: 14, pitch: 90))
            {
                mesh.Column(0, -1.8f, 0, 4.2f, 4.2f, 3.6f, yellow, 28, 0.35f);
                // The holes are dark discs from 1.7 to 1.86, which show 0.06 above the face at
                // 1.8; any lower than that face and they would vanish in it.
                foreach (var (x, z, r) in (ReadOnlySpan<(float, float, float)>)[(-1.6f, -1.2f, 0.8f), (1.7f, -1.7f, 0.55f), (0.7f, 1.5f, 0.95f),
                    (-2.1f, 1.7f, 0.5f), (2.6f, 0.7f, 0.4f), (-0.2f, -2.9f, 0.42f)])
                    mesh.Column(x, 1.7f, z, r, r, 0.16f, Rgba.Of(0xDE9C22), 12);
            }
            // Lies at 0.09 because the way's surface reaches 0.07.
            mesh.Inlay(8, 0.09f, 1.7f, 27, 1.6f, on.Palette.Yard.Shade(0.88f)); // its track
            // He has no time for his hat.
            using (mesh.At(8.6f, 0.1f, 1.8f, yaw: -58, pitch: 16, scale: 1.3f)) mesh.Add(on.Find("Speaker.Gloss"));
            mesh.Pipe([new(6.9f, 2.6f, 3.2f), new(5.6f, 3.9f, 3.2f), new(4.2f, 3.3f, 3), new(2.8f, 4.6f, 2.8f)], 0.3f, Rgba.Of(0xF2D9A0), 6);
            using (mesh.At(1.7f, 4.9f, 2.8f, pitch: 70)) mesh.Ring(0, 0, 0, 1.2f, 0.16f, Rgba.Of(0xF2D9A0), 14, 5);
        }
    }

    /// <summary>"Forty left gloves", on the fence.</summary>
    static void LeftGloves(Stagehand on)
    {
        var mesh = on.Mesh;
        on.Ground(on.Palette.Land, on.Palette.Yard, 0);
        Meadow(on, on.Palette.Plants);
        for (var i = 0; i < 6; i++) mesh.Box(-15 + i * 6, 0, 0, 0.8f, 7, 0.8f, Paint.Wood, 0.12f);
        foreach (var y in (ReadOnlySpan<float>)[2.7f, 5.9f]) mesh.Box(0, y, 0.2f, 36, 0.55f, 0.5f, Paint.Plank, 0.08f);
        Rgba[] wool = [Paint.Red, Paint.Blue, Paint.Yellow, Paint.Teal, Paint.Pink, Paint.Orange, Paint.Violet, Paint.Green, Paint.Cream];
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 11; i++)
            {
                // The second row is shifted by 0.8, so its gloves do not hang straight below the
                // first.
                var x = -13.3f + i * 2.55f + row * 0.8f;
                // The heights 6 and 2.8 lie just above the undersides of the two rails, so a moved
                // rail needs its row moved too. The sine gives each glove a fixed tilt of at most
                // 9 degrees.
                using (mesh.At(x, row == 0 ? 6 : 2.8f, 0.75f, roll: MathF.Sin(i * 2.7f + row) * 9, scale: 0.98f))
                    Glove(mesh, wool[(i * 4 + row * 5) % wool.Length], wool[(i * 5 + 3 + row) % wool.Length]);
            }
        on.Put(ModelKeys.Manager(5), -5.6f, 4.4f, 14, 1.6f);
        on.Put("Crate", 11.4f, 3.6f, 20, 1);
        using (mesh.At(11.4f, 2.2f, 3.6f, pitch: -70, roll: 20)) Glove(mesh, Paint.Blue, Paint.Cream);
    }

    /// <summary>"Hold the upgrade button," says Tove.</summary>
    static void TipFromTheCrane(Stagehand on)
    {
        on.Ground(on.Palette.Land, on.Palette.Yard, 40);
        Meadow(on, on.Palette.Plants);
        on.Put(PictureKeys.Station(StationType.PickUp, 1, 1), 3.5f, -8, -24, 0.8f);
        on.Put(ModelKeys.Manager(4), -6.6f, 8, 16, 1.9f);
        on.Put("Cone", -11.6f, 6, 0, 1.3f);
    }

    /// <summary>"Please open a window on Sunday." A heap leads the choir.</summary>
    static void TenCornersSings(Stagehand on)
    {
        var mesh = on.Mesh;
        on.Palette = Palette.City;
        on.Ground(Rgba.Of(0xB9BEC8), on.Palette.Yard, 40);
        on.Put("House.0", -13, -14, 12, 0.95f);
        on.Put("House.1", 1, -17, 0, 1);
        on.Put("House.2", 14, -14, -14, 0.95f);
        on.Put(ModelKeys.Heap(9), -0.6f, 2, 8, 0.95f);
        Rgba[] ink = [Paint.Blue, Paint.Red, Paint.Violet, Paint.Teal];
        // The last number chooses the ink and also the tilt, i * 9 - 12, from -12 to 15 degrees,
        // so it must stay within the four inks.
        foreach (var (x, y, i) in (ReadOnlySpan<(float, float, int)>)[(-8.6f, 8.4f, 0), (-5.6f, 11.6f, 1), (6.4f, 11, 2), (9.4f, 7.6f, 3), (-11.4f, 12, 2),
            (11.6f, 12.4f, 0)])
            using (mesh.At(x, y, 6, roll: i * 9 - 12, scale: 1.25f))
            {
                mesh.Ball(0, 0, 0, 0.62f, ink[i], 8);
                mesh.Box(0.5f, 0, 0, 0.22f, 2.3f, 0.22f, ink[i]);
                mesh.Box(0.95f, 1.95f, 0, 1.1f, 0.4f, 0.22f, ink[i]);
            }
    }

    /// <summary>"Wanted: one tuba player." The chair is free.</summary>
    static void TubaWanted(Stagehand on)
    {
        var mesh = on.Mesh;
        on.Ground(on.Palette.Land, default, 0);
        Meadow(on, on.Palette.Plants);
        // With the floor laid on it the stage is 1.05 high, so the posts and the players below
        // start at y 1.
        mesh.Column(0, 0, -1, 12.4f, 12.4f, 0.9f, Paint.Cream, 10, 0.1f);
        mesh.Column(0, 0.9f, -1, 11.8f, 11.8f, 0.15f, Paint.Plank, 10);
        for (var i = 0; i < 10; i++)
        {
            // SinCos returns the sine first. The half step puts the ten posts at 18, 54, 90
            // degrees and so on, around the stage's middle at z -1.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 10);
            // Leaves the side towards the viewer open: 18 to 162 degrees have a sine of at least
            // 0.309 and are skipped, which keeps the five posts from 198 to 342.
            if (sin > 0.3f) continue;
            mesh.Column(cos * 11, 1, sin * 11 - 1, 0.3f, 0.3f, 12, Paint.White, 7);
            mesh.Beam(new(cos * 11, 3, sin * 11 - 1), new(MathF.Cos((i + 1.5f) * MathF.Tau / 10) * 11, 3, MathF.Sin((i + 1.5f) * MathF.Tau / 10) * 11 - 1),
                0.25f, Paint.White);
        }
        foreach (var (x, id, yaw) in (ReadOnlySpan<(float, int, float)>)[(-8, 1, 22), (8, 10, -22)])
        {
            on.Put(ModelKeys.Manager(id), x, -2.6f, yaw, 1.35f, 1);
            // Taking 0.86 of the player's x brings the horn in towards the middle, to 6.88 on
            // either side, and works for both signs.
            using (mesh.At(x * 0.86f, 3, -0.7f, yaw, pitch: 62, scale: 0.9f))
                mesh.Turned([new(0.2f, 0), new(0.24f, 2), new(0.9f, 2.8f), new(0.7f, 2.8f), new(0, 2.4f)], Paint.Gold, 12);
        }
        on.Put("Product.Bottle", -0.2f, -1.4f, 0, 0.9f, 1);
        using (mesh.At(0.2f, 2.7f, -0.6f, yaw: -18, scale: 0.92f)) mesh.Add(on.Find(PictureKeys.BrassBand));
    }

    /// <summary>Hills and trees that lie behind a sill or a fence.</summary>
    internal static void Meadow(Stagehand on, Rgba green, float height = 1)
    {
        var mesh = on.Mesh;
        // Only the hills follow the height: at 0.72 a flatness of 0.3 becomes 0.216. The trees
        // keep their size.
        foreach (var (x, z, radius, flat) in (ReadOnlySpan<(float, float, float, float)>)[(-40, -90, 46, 0.3f), (28, -100, 60, 0.28f), (70, -80, 40, 0.3f),
            (-90, -100, 50, 0.35f)])
            mesh.Ball(x, -1, z, radius, green.Shade(1.12f), 22, flat * height);
        // The yaw comes from x, so equal trees look different yet stand the same each time. They
        // are found in the current palette, which must be set before this method is called.
        foreach (var (x, z, kind, size) in (ReadOnlySpan<(float, float, int, float)>)
            [(18, -34, 0, 1), (25, -40, 1, 1.2f), (31, -36, 2, 1), (-34, -44, 1, 1.2f), (-28, -48, 0, 1), (9, -52, 2, 1.1f), (2, -56, 1, 1)])
            on.Put($"Tree.Pine.{kind}", x, z, x * 11, size);
    }

    /// <summary>
    /// Turned works around the axis of the current frame, so the cup is moved by moving the frame.
    /// </summary>
    static void Cup(this MeshBuilder mesh, float x, ReadOnlySpan<Vector2> profile, Rgba colour)
    {
        using (mesh.At(x, 0, 0)) mesh.Turned(profile, colour, 14);
    }

    /// <summary>
    /// The board runs from y 0.2 to 1, and callers rely on that top of 1. The wall below ends at
    /// 0.2, where the board begins.
    /// </summary>
    static void Sill(MeshBuilder mesh, Rgba board, Rgba wall)
    {
        mesh.Box(0, 0.2f, 0.6f, 60, 0.8f, 9.4f, board, 0.2f);
        mesh.Box(0, -12, 3.6f, 60, 12.2f, 1, wall);
    }

    /// <summary>
    /// Its foot is y 0 and its axis the frame's middle. Each profile starts at the point where the
    /// one below ends, (2.15, 0.45) and (2, 3.8), so glass and jam meet without a gap; the cloth
    /// overlaps the neck.
    /// </summary>
    static void Jar(MeshBuilder mesh, Rgba jam, Rgba cloth, bool isDotted)
    {
        var glass = Rgba.Of(0xE0EEF2);
        mesh.Turned([new(0, 0), new(1.9f, 0), new(2.15f, 0.3f), new(2.15f, 0.45f)], glass, 14);
        mesh.Turned([new(2.15f, 0.45f), new(2.15f, 3.5f), new(2, 3.8f)], jam, 14);
        mesh.Turned([new(2, 3.8f), new(1.7f, 4.2f), new(1.7f, 4.5f), new(0, 4.5f)], glass, 14);
        mesh.Turned([new(2.2f, 3.9f), new(1.85f, 4.5f), new(1.8f, 4.9f), new(1.2f, 5.15f), new(0, 5.2f)], cloth, 14);
        mesh.Column(0, 4.35f, 0, 1.94f, 1.94f, 0.2f, Paint.Plank, 14);
        // Seven dots at steps of 51 degrees nearly close the circle; the last gap is 54. The dots
        // are plum whatever the jam.
        if (isDotted) for (var i = 0; i < 7; i++) using (mesh.At(0, 4.95f, 0, i * 51)) mesh.Ball(0, 0, 1.35f, 0.24f, Plum, 6, 0.6f);
        mesh.Box(0, 1.1f, 1.95f, 2.5f, 1.8f, 0.4f, Paint.White, 0.1f);
        Fruit(mesh, 0, 1.35f, 2.1f, jam, 0.62f);
    }

    /// <summary>
    /// Here y is the foot, not the middle. With the usual radius of 0.85 the ball's middle is 0.765
    /// higher and the leaf 1.49 higher, and both scale with the radius.
    /// </summary>
    static void Fruit(MeshBuilder mesh, float x, float y, float z, Rgba colour, float radius = 0.85f)
    {
        mesh.Ball(x, y + radius * 0.9f, z, radius, colour.Shade(1.06f), 10, 0.95f);
        using (mesh.At(x, y + radius * 1.75f, z, roll: -30)) mesh.Box(0.35f * radius, 0, 0, radius * 0.7f, 0.1f * radius, radius * 0.36f, Paint.Green, 0.02f);
    }

    /// <summary>
    /// Here y is the foot of the egg. The pattern should not be negative: its remainder by three
    /// chooses bands and tilt (-5, 0 or 5 degrees), and its full value sets the yaw. The loose
    /// egg's 9, for example, is banded like 0 but turned to 333 degrees.
    /// </summary>
    internal static void Egg(MeshBuilder mesh, float x, float y, float z, float radius, Rgba shell, Rgba band, int pattern)
    {
        Vector2 Shell(float t) // 0 at its foot, 1 at its top
        {
            // X is the distance from the axis and Y the height. The half below t 0.5 is up to a
            // little wider, and the upper one is stretched by 1.28, so an egg is 2.28 radii high:
            // 4.1 for a radius of 1.8. The cosine is 0 at the join, so the change of factor leaves
            // no step.
            var (sin, cos) = MathF.SinCos(t * MathF.PI);
            return new(sin * radius * (1 - 0.16f * (t - 0.5f) * 2), (1 - cos * (t < 0.5f ? 1 : 1.28f)) * radius);
        }
        using (mesh.At(x, y, z, pattern * 37, roll: pattern % 3 * 5 - 5))
        {
            for (var i = 0; i < 16; i++)
            {
                // The shell is 16 rings from foot to top, and a band is a ring in the other
                // colour. Ring 8, for example, spans t 0.5 to 0.5625, just above the widest part.
                var isBand = (pattern % 3) switch { 0 => i is 7 or 8 or 11, 1 => i is 6 or 9 or 12, _ => i is 8 };
                mesh.Turned([Shell(i / 16f), Shell((i + 1) / 16f)], isBand ? band : shell, 18);
            }
            // The dots take height and distance from Shell itself, so they sit on the surface,
            // alternating above the single band (0.68) and below it (0.4).
            if (pattern % 3 == 2)
                for (var i = 0; i < 8; i++)
                    using (mesh.At(0, 0, 0, i * 45))
                        mesh.Ball(0, Shell(i % 2 == 0 ? 0.68f : 0.4f).Y, Shell(i % 2 == 0 ? 0.68f : 0.4f).X, radius * 0.17f, band, 10);
        }
    }

    /// <summary>
    /// Stands on y 0, with the body closed at 2.6 and the lid starting at 2.5 to cover the join.
    /// The light colour only suggests a flame; the glow comes from the halos in AddTo.
    /// </summary>
    static void LanternJar(MeshBuilder mesh)
    {
        mesh.Turned([new(0, 0), new(1.2f, 0), new(1.35f, 0.25f), new(1.35f, 2.2f), new(1.05f, 2.6f), new(0, 2.6f)], Rgba.Of(0xFFF0B0), 12);
        mesh.Column(0, 2.5f, 0, 1.15f, 1.15f, 0.4f, Paint.Gold, 12, 0.06f);
        mesh.Pipe([new(-1.1f, 2.6f, 0), new(-0.8f, 3.8f, 0), new(0.8f, 3.8f, 0), new(1.1f, 2.6f, 0)], 0.14f, Paint.Gold, 5);
    }

    /// <summary>Hangs from its cuff at y = 0, its thumb to the right.</summary>
    static void Glove(MeshBuilder mesh, Rgba wool, Rgba cuff)
    {
        mesh.Box(0, -0.7f, 0, 1.5f, 0.8f, 0.6f, cuff, 0.15f);
        mesh.Box(0, -2, 0, 1.6f, 1.4f, 0.55f, wool, 0.2f);
        // A box is placed by its underside, so lifting the outer two by 0.25 makes them end at
        // -2.7 and look shorter, while their upper ends vanish in the hand.
        for (var i = 0; i < 4; i++) mesh.Box(-0.6f + i * 0.4f, -2.95f + (i is 0 or 3 ? 0.25f : 0), 0, 0.36f, 1.15f, 0.46f, wool, 0.1f);
        using (mesh.At(0.75f, -1.2f, 0, roll: 38)) mesh.Box(0, -1.1f, 0, 0.42f, 1.1f, 0.46f, wool, 0.12f);
        mesh.Box(0, -0.05f, 0.1f, 0.22f, 0.5f, 0.8f, Paint.Plank, 0.04f); // a peg
    }

    /// <summary>
    /// The seed fixes the whole shower. Any gives -1 up to 1, and half the room on either side of
    /// the middle makes room a full size. Colours go round in order, so 90 pieces are 15 of each.
    /// </summary>
    static void Confetti(MeshBuilder mesh, Vector3 middle, Vector3 room, int count, float size, int seed)
    {
        Rgba[] colours = [Paint.Red, Paint.Yellow, Paint.Pink, Paint.Teal, Paint.White, Paint.Blue];
        var random = new Random(seed);
        float Any() => random.NextSingle() * 2 - 1;
        for (var i = 0; i < count; i++)
            using (mesh.At(middle.X + Any() * room.X / 2, middle.Y + Any() * room.Y / 2, middle.Z + Any() * room.Z / 2, random.Next(360), random.Next(180),
                random.Next(180)))
                mesh.Box(0, 0, 0, size, size * 0.12f, size * 0.7f, colours[i % colours.Length]);
    }
}

/// <summary>Carries models to their places.</summary>
sealed class Stagehand(MeshBuilder mesh, ModelRecipes all)
{
    public MeshBuilder Mesh => mesh;
    /// <summary>
    /// Read on each lookup, so a change counts only for models placed after it.
    /// </summary>
    public Palette Palette { get; set; } = Palette.Meadow;

    /// <summary>
    /// The key is the model's name, @ and the palette's name. The exclamation mark checks nothing
    /// at run time, so a misspelt name is not caught here.
    /// </summary>
    public MeshData Find(string model) => all.Find($"{model}@{Palette.Name}")!;

    /// <summary>
    /// Mind the order: z follows x, and y comes last because most things stand on the ground. It
    /// draws into the frame that is open on the mesh and turns by yaw only; a model that must lean
    /// needs its own frame and Find.
    /// </summary>
    public void Put(string model, float x, float z, float yaw = 0, float scale = 1, float y = 0)
    {
        using (mesh.At(x, y, z, yaw, scale: scale)) mesh.Add(Find(model));
    }

    /// <summary>Land to the horizon, and a lighter street that comes towards us.</summary>
    public void Ground(Rgba land, Rgba street, float width)
    {
        mesh.Inlay(0, 0, -100, 700, 500, land);
        // The width is half of the street's: 40 gives 80, and 0 gives none. The street lies 0.05
        // above the land, since two surfaces at one height would flicker through each other.
        if (width > 0) mesh.Inlay(0, 0.05f, -20, width * 2, 260, street);
    }
}
