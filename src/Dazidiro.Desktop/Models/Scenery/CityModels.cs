/*
 * Registers the recipes for five houses and a post box. AddTo hands each house a wall colour, a
 * floor count and a number, and House builds every one of them from these: the floor count sets
 * the height and the rows of windows, while the number, even or odd, picks the roof and the flower
 * boxes. The front faces +Z.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>"Ten Corners": houses of a friendly town.</summary>
static class CityModels
{
    public static void AddTo(ModelRecipes all)
    {
        Rgba[] colours = [Rgba.Of(0xE58A5C), Rgba.Of(0x6F8FC9), Rgba.Of(0xE8C77A), Rgba.Of(0xC98AA8), Rgba.Of(0x7FB9A8)];
        for (var i = 0; i < colours.Length; i++)
        {
            // The locals matter: a recipe that captured i itself would share the loop's one
            // variable and find it at 5 once the loop is over. The product comes before the
            // remainder, so the floors run 2, 4, 3, 2, 4.
            var (colour, floors, number) = (colours[i], 2 + i * 2 % 3, i);
            all.Add($"House.{i}", (mesh, palette) => House(mesh, colour, palette, floors, number));
        }
        all.Add("PostBox", (mesh, palette) =>
        {
            mesh.Column(0, 0, 0, 0.8f, 0.8f, 2.7f, palette.Warm, 12);
            mesh.Column(0, 2.7f, 0, 0.95f, 0.5f, 0.6f, palette.Warm, 12, 0.1f);
            mesh.Box(0, 2.1f, 0.75f, 0.9f, 0.2f, 0.2f, Paint.Coal);
        });
    }

    static void House(MeshBuilder mesh, Rgba wall, Palette palette, int floors, int number)
    {
        var height = floors * 4.4f + 1;
        mesh.Box(0, -0.3f, 0, 12.4f, 0.7f, 10.4f, Paint.Silver, 0.1f);
        mesh.Box(0, 0.3f, 0, 12, height, 10, wall, 0.12f);
        mesh.Box(0, 0.3f, 0, 12.3f, 4.4f, 10.3f, wall.Shade(0.85f), 0.1f);
        // Starts at 1, as the door and the wide window below fill the ground floor.
        for (var floor = 1; floor < floors; floor++)
            for (var i = 0; i < 3; i++)
            {
                mesh.Window(-3.8f + i * 3.8f, 0.9f + floor * 4.4f, 5, 1.7f, 2.2f);
                if (floor == 1 && number % 2 == 0) mesh.Box(-3.8f + i * 3.8f, 5, 5.5f, 2.2f, 0.5f, 0.7f, palette.Plants, 0.12f);
                // Yaw 90 turns the front to +X, so two windows per floor go on that side wall.
                if (i < 2) using (mesh.At(6, 0, 0, yaw: 90)) mesh.Window(-2.4f + i * 4.8f, 0.9f + floor * 4.4f, 0, 1.7f, 2.2f);
            }
        mesh.Door(-3.4f, 5.15f, 1.8f, 3, palette.Cool);
        mesh.Window(2.2f, 1.4f, 5.15f, 4, 2, Paint.Wood);
        using (mesh.At(2.2f, 3.9f, 5.1f, pitch: 24))
            for (var i = 0; i < 6; i++) mesh.Box(-2.1f + i * 0.84f, 0, 0.9f, 0.84f, 0.16f, 1.9f, i % 2 == 0 ? palette.Warm : Paint.Cream);
        if (number % 2 == 0) mesh.Gable(0, height + 0.3f, 0, 13, 4, 11.6f, palette.Cool.Shade(0.8f));
        else
        {
            mesh.FlatRoof(0, height + 0.3f, 0, 13, 11, Paint.Cream);
            mesh.Box(-3, height + 1.1f, -1, 2.4f, 2.4f, 2.4f, Paint.Plank, 0.1f);
        }
        mesh.Box(4, height + 1, -2.6f, 1.3f, 4, 1.3f, Rgba.Of(0xB08070), 0.08f);
    }
}
