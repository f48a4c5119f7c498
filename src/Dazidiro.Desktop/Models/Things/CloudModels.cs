/*
 * Draws the pictures for where savegames are kept: a cloud, the same cloud with its plug pulled, a
 * computer and a drawer. AddTo registers the four as studio recipes under keys written out here.
 * Unplugged reuses Cloud in a raised frame, while the other models stand alone. They are layered
 * from back to front, so a change in depth can hide a detail.
 */
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>Where savegames live: on this computer, in the cloud, and the cable between them.</summary>
static class CloudModels
{
    public static void AddTo(ModelRecipes all)
    {
        all.Add("Thing.Cloud", mesh => Cloud(mesh), ModelRecipes.Studio);
        all.Add("Thing.Cloud.Unplugged", Unplugged, ModelRecipes.Studio);
        all.Add("Thing.Computer", Computer, ModelRecipes.Studio);
        all.Add("Thing.Drawer", Drawer, ModelRecipes.Studio);
    }

    static void Cloud(MeshBuilder mesh)
    {
        var (white, blue) = (Rgba.White, Rgba.Of(0xBFDDFB));
        foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)
            [(-3.1f, 1.5f, 0, 1.6f), (-1.2f, 2.9f, -0.2f, 2.2f), (1.5f, 2.4f, -0.3f, 2), (3.3f, 1.4f, 0, 1.5f), (0.2f, 1.5f, 1, 1.7f),
                (-1.6f, 1.2f, 0.9f, 1.4f), (1.9f, 1.2f, 0.9f, 1.4f)])
            mesh.Ball(x, y, z, r, y > 2 ? white : Rgba.Lerp(blue, white, 0.3f), 14);
        mesh.Box(0, 0, 0.2f, 7.6f, 1.1f, 3, blue, 0.5f);
    }

    /// <summary>Its cable hangs down, and the plug looks for somewhere to go.</summary>
    static void Unplugged(MeshBuilder mesh)
    {
        using (mesh.At(0, 3.6f, 0)) Cloud(mesh);
        // The cable starts at 4, inside the cloud whose base is at 3.6, and ends at 0.6 inside the
        // top of the tilted plug. Move one and the other has to follow.
        mesh.Pipe([new(0.4f, 4, 0.6f), new(0.5f, 2.6f, 0.8f), new(-0.5f, 1.6f, 0.8f), new(0.1f, 0.6f, 0.8f)], 0.26f, Paint.Iron, 7);
        using (mesh.At(0.25f, -1.2f, 0.8f, roll: 14))
        {
            mesh.Box(0, 0, 0, 1.7f, 1.9f, 1.2f, Paint.Red, 0.3f);
            foreach (var side in (ReadOnlySpan<float>)[-0.4f, 0.4f]) mesh.Box(side, -0.9f, 0, 0.26f, 1, 0.3f, Paint.Silver, 0.05f);
        }
    }

    /// <summary>An honest old machine with a yard on its screen and a mug beside it.</summary>
    static void Computer(MeshBuilder mesh)
    {
        var shell = Rgba.Of(0xEADFC6);
        mesh.Box(0, 0, -0.6f, 4, 0.7f, 3, shell.Shade(0.86f), 0.15f);
        mesh.Box(0, 0.7f, -0.6f, 1.7f, 0.7f, 1.6f, shell.Shade(0.78f));
        mesh.Box(0, 1.3f, -0.4f, 7, 5.2f, 3.2f, shell, 0.4f);
        // From here each layer of the screen comes a little further forward: frame 1.3, sky 1.4,
        // ground 1.475, buildings 1.525.
        mesh.Box(0, 2.1f, 0.75f, 5.9f, 3.8f, 1.1f, Paint.Coal, 0.2f);
        mesh.Box(0, 2.35f, 0.85f, 5.4f, 3.3f, 1.1f, Rgba.Of(0x8FD2F2), 0.1f);
        mesh.Box(0, 2.35f, 0.95f, 5.4f, 1.1f, 1.05f, Rgba.Of(0x9CCB78), 0.05f);
        mesh.Box(-0.9f, 3.1f, 1, 1.6f, 1.3f, 1.05f, Paint.Orange, 0.08f);
        mesh.Box(1.3f, 3.1f, 1, 0.5f, 1.7f, 1.05f, Paint.Crane, 0.05f);
        mesh.Box(-0.4f, 0, 3.2f, 6.2f, 0.5f, 1.9f, shell.Shade(0.95f), 0.12f);
        for (var row = 0; row < 3; row++) mesh.Box(-0.4f, 0.4f, 2.65f + row * 0.55f, 5.4f, 0.22f, 0.38f, row == 1 ? Paint.Cream : Paint.Silver, 0.04f);
        // The outline goes up the outside, over the rim and down to 1.3 inside, so the mug is
        // hollow at the top.
        using (mesh.At(4, 0, 2.6f)) mesh.Turned([new(0, 0), new(0.7f, 0), new(0.8f, 1.5f), new(0.6f, 1.5f), new(0.6f, 1.3f), new(0, 1.3f)], Paint.Red, 10);
    }

    /// <summary>For the yard that is not chosen: it is kept.</summary>
    static void Drawer(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 6, 5.6f, 4, Paint.Wood, 0.25f);
        // A dark front at z = 2.2, just before the cabinet's own at 2, passes for the opening
        // behind the pulled drawer.
        mesh.Box(0, 3, 0.2f, 5.2f, 2, 4, Paint.Wood.Shade(0.6f));
        mesh.Box(0, 0.4f, 0.2f, 5.2f, 2.1f, 4, Paint.Plank, 0.12f);
        mesh.Box(0, 1.2f, 2.3f, 1.4f, 0.4f, 0.4f, Paint.Brass, 0.1f);
        mesh.Box(0, 2.9f, 2.4f, 5.2f, 1.5f, 3.4f, Paint.Plank, 0.12f);
        mesh.Box(0, 3.5f, 4.2f, 1.4f, 0.4f, 0.4f, Paint.Brass, 0.1f);
        // They start at 3.2 inside the drawer and reach 5.2 to 5.8, so their tops show above its
        // edge at 4.4.
        foreach (var (x, colour, h) in (ReadOnlySpan<(float, Rgba, float)>)[(-1.5f, Paint.Blue, 2.2f), (0, Paint.Yellow, 2.6f), (1.4f, Paint.Cream, 2)])
            mesh.Box(x, 3.2f, 2.2f, 1.3f, h, 1.6f, colour, 0.08f);
    }
}
