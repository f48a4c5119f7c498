/*
 * Registers the picture scenes of the later letters and draws them. AddTo gives each key, drawing
 * method and view to SceneModels.Add, which keeps the view and wraps the drawing in a recipe that
 * starts with a fresh Stagehand. Every drawing sets its palette first, because both the ground
 * colours and the models it looks up depend on it. Then it lays the ground, puts finished models
 * on it and adds a few loose shapes where they are needed.
 */
namespace Dazidiro.Desktop.Models;

/// <summary>Photographs in the letters that come from Last Stop on, and from the film set.</summary>
static class LaterLetterModels
{
    /// <summary>
    /// The aspect is handed in by SceneModels.AddTo, which uses the same 1.5 for its own letters,
    /// so all letter pictures keep one shape.
    /// </summary>
    public static void AddTo(ModelRecipes all, float aspect)
    {
        SceneModels.Add(all, "Scene.Post.5", TrainArrives, new(new(-4, 9, 46), new(0.4f, 6.4f, 0), 27, aspect, Rgba.Of(0xF2A66A), Rgba.Of(0xFCE8C0),
            SceneModels.Sun(-0.35f, 0.75f, 1)) { Reach = 44 });
        SceneModels.Add(all, "Scene.Post.6", CableCarRuns, new(new(0, 8, 46), new(0.2f, 8, 0), 27, aspect, Rgba.Of(0x7FBDEB), Rgba.Of(0xEAF5FC),
            SceneModels.Sun(-0.4f, 0.75f, 1)) { Reach = 44 });
        SceneModels.Add(all, "Scene.Post.7", RobotGreets, new(new(2, 7, 40), new(0, 6.2f, 0), 27, aspect, Rgba.Of(0x6D5FB0), Rgba.Of(0xF4B9C8),
            SceneModels.Sun(0.4f, 0.75f, 1)) { Reach = 44 });
        SceneModels.Add(all, "Scene.Post.8", RocketLacksBolt, new(new(-2, 7, 44), new(0.6f, 7.6f, 0), 27, aspect, Rgba.Of(0x6D5FB0), Rgba.Of(0xF4B9C8),
            SceneModels.Sun(-0.4f, 0.75f, 1)) { Reach = 44 });
        SceneModels.Add(all, "Scene.Post.9", ExtrasWanted, new(new(0, 7, 40), new(0, 6, 0), 27, aspect, Rgba.Of(0xE4685A), Rgba.Of(0xFFDF9E),
            SceneModels.Sun(-0.5f, 0.62f, 0.75f)) { Reach = 44 });
    }

    /// <summary>"Then he asked for a waffle."</summary>
    static void TrainArrives(Stagehand on)
    {
        on.Palette = Palette.Autumn;
        on.Ground(on.Palette.Land, on.Palette.Yard, 0);
        SceneModels.Meadow(on, on.Palette.Plants);
        // The rails at z -5.4 and -2.6 have their middle at -4, which is the tram's z below, so
        // they must move together.
        foreach (var z in (ReadOnlySpan<float>)[-5.4f, -2.6f]) on.Mesh.Box(0, 0, z, 120, 0.3f, 0.35f, Paint.Iron);
        on.Put("Tram", 4.4f, -4, 84, 1.75f);
        on.Put("WaffleStall", -11.6f, 5, 24, 1.25f);
        on.Put("Speaker.Kito", -4, 10, 12, 1.5f);
    }

    /// <summary>"He had just finished his book."</summary>
    static void CableCarRuns(Stagehand on)
    {
        on.Palette = Palette.Snow;
        on.Ground(Paint.White, Rgba.Of(0xDCE8F4), 5);
        on.Put("Mountain.Small", -34, -64, 0, 1.1f);
        on.Put("Mountain.Small", 30, -70, 40, 1.3f);
        foreach (var (x, z, kind) in (ReadOnlySpan<(float, float, int)>)[(-17, -12, 0), (-24, -20, 1), (19, -14, 1), (26, -22, 0)])
            on.Put($"Tree.Pine.{kind}", x, z, x * 9, 1.25f);
        // The rope falls from y 22 to 13.4 over 120 units of x. At the gondola's x of 2.6 it hangs
        // at about 22 - 8.6 * 0.522 = 17.5, hence the 17.4 that ends the next call; a changed rope
        // needs that height worked out again.
        on.Mesh.Beam(new(-60, 22, -12), new(60, 13.4f, 4), 0.22f, Paint.Coal);
        on.Put("Gondola", 2.6f, -3, 68, 1.7f, 17.4f);
        // The book that was read for nine years, on the bench.
        on.Put("Bench", -8.4f, 6, 18, 1.5f);
        // The frame repeats the bench's x and yaw, so the book lies along it. The halves tilt 12
        // degrees in opposite ways, and the pages start at 0.12, inside the 0.14 thick cover, so
        // no gap shows.
        using (on.Mesh.At(-8.4f, 2.2f, 6.6f, yaw: 18))
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                using (on.Mesh.At(side * 0.62f, 0, 0, roll: side * 12))
                {
                    on.Mesh.Box(0, 0, 0, 1.3f, 0.14f, 1.9f, Paint.Red, 0.03f);
                    on.Mesh.Box(0, 0.12f, 0, 1.15f, 0.2f, 1.7f, Paint.Cream, 0.03f);
                }
    }

    /// <summary>"We said it back."</summary>
    static void RobotGreets(Stagehand on)
    {
        on.Palette = Palette.Dusk;
        on.Ground(on.Palette.Land, on.Palette.Yard, 40);
        on.Put("Globe", 8, -34, 0, 0.8f);
        on.Put("NeonSign", -15, -16, 16, 1);
        on.Put("Robot", 4.6f, 5, -24, 1.6f);
        on.Put("Speaker.Marga", -5, 7, 26, 1.55f);
    }

    /// <summary>"For the cheese, he says."</summary>
    static void RocketLacksBolt(Stagehand on)
    {
        on.Palette = Palette.Dusk;
        on.Ground(on.Palette.Land, on.Palette.Yard, 40);
        on.Put("Rocket", 6, -14, 0, 0.72f);
        on.Put("Speaker.Gloss", -6, 8, 20, 1.5f);
    }

    /// <summary>"A cactus will show you how."</summary>
    static void ExtrasWanted(Stagehand on)
    {
        on.Palette = Palette.Western;
        on.Ground(on.Palette.Land, on.Palette.Yard.Shade(1.05f), 13);
        // Palette, ground and both mountains match SceneModels.OneMoreTake; a change to the film
        // set has to be made in both places.
        on.Put("CanvasMountain", -21, -27, 12, 0.95f);
        on.Put("CanvasMountain", 23, -30, -10, 1.05f);
        on.Put("Cactus.Paper", 1.4f, 2, 14, 1.2f);
        on.Put(ModelKeys.Manager(1), 6.2f, 4, -8, 1.45f);
        on.Put("FilmCamera", -8, 9, 130, 1);
        on.Put("DirectorChair", 10.4f, -1, 214, 1);
    }
}
