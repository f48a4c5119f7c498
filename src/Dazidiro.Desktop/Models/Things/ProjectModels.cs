using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>One thing for each kind of project.</summary>
static class ProjectModels
{
    public static void AddTo(ModelRecipes all)
    {
        foreach (var (type, draw) in (ReadOnlySpan<(string, Action<MeshBuilder>)>)
            [("CleanUpDazidiro", Broom), ("Electricity", Lamp), ("EmployeeMotivation", Deckchair), ("FixPotholes", Roller), ("GreenTaxBenefits", Sapling),
             ("GreenWashing", Soap), ("GuidanceSystem", Signpost), ("HealthyFood", SoupPot), ("Logistical", Pallet), ("TrashOrganization", Bins)])
            all.Add(PictureKeys.Project(type), draw, ModelRecipes.Studio);
    }

    static void Broom(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, roll: -24))
        {
            mesh.Column(0, 2.6f, 0, 0.22f, 0.22f, 6, Paint.Plank, 8);
            mesh.Column(0, 1.9f, 0, 1, 0.5f, 1, Paint.Red, 10);
            for (var i = 0; i < 9; i++) using (mesh.At(-0.9f + i * 0.22f, 2, 0, roll: -(i - 4) * 5f))
                mesh.Box(0, -2.3f, 0, 0.3f, 2.4f, 0.8f, i % 2 == 0 ? Rgba.Of(0xE9C766) : Rgba.Of(0xD2AE50));
        }
    }

    static void Lamp(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 1.1f, 0.8f, 0.8f, Paint.Blue.Shade(0.8f), 10, 0.12f);
        mesh.Column(0, 0.7f, 0, 0.3f, 0.25f, 5, Paint.Blue.Shade(0.8f), 8);
        mesh.Column(0, 5.5f, 0, 0.8f, 1.2f, 1.7f, Paint.Lamp, 8);
        for (var i = 0; i < 4; i++) using (mesh.At(0, 5.5f, 0, i * 90 + 45)) mesh.Beam(new(0, 0, 0.85f), new(0, 1.7f, 1.25f), 0.18f, Paint.Coal);
        mesh.Column(0, 7.2f, 0, 1.5f, 0.3f, 0.9f, Paint.Blue, 8);
    }

    static void Deckchair(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, yaw: -20, scale: 1.7f)) StreetModels.Deckchair(mesh, Paint.Orange);
    }

    static void Roller(MeshBuilder mesh)
    {
        using (mesh.At(0, 1.5f, 2, roll: 90)) mesh.Column(0, -1.7f, 0, 1.5f, 1.5f, 3.4f, Paint.Silver, 14, 0.12f);
        using (mesh.At(0, 1.3f, -2, roll: 90)) mesh.Column(0, -1.5f, 0, 1.3f, 1.3f, 3, Paint.Rubber, 14, 0.12f);
        mesh.Box(0, 1.9f, -1, 2.8f, 1.8f, 3.4f, Paint.Crane, 0.25f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Box(side * 1.85f, 1.4f, 1.1f, 0.25f, 0.6f, 2.4f, Paint.Crane.Shade(0.85f), 0.06f);
            foreach (var z in (ReadOnlySpan<float>)[-2.4f, 0.2f]) mesh.Box(side * 1.2f, 3.6f, z, 0.2f, 2.2f, 0.2f, Paint.Coal);
        }
        mesh.Box(0, 5.8f, -1.1f, 3.1f, 0.35f, 3.4f, Paint.Crane, 0.12f);
        mesh.Box(0, 3.6f, -1.8f, 1.4f, 1.1f, 0.4f, Paint.Coal, 0.1f);
    }

    static void Sapling(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 1.5f, 2.1f, 2.4f, Rgba.Of(0xC96A43), 12);
        mesh.Column(0, 2.2f, 0, 2.3f, 2.3f, 0.6f, Rgba.Of(0xD97B52), 12, 0.1f);
        mesh.Column(0, 2.75f, 0, 1.9f, 1.9f, 0.08f, Paint.Brown, 12);
        mesh.Column(0, 2.7f, 0, 0.22f, 0.16f, 2.6f, Paint.Green.Shade(0.8f), 7);
        foreach (var (side, y) in (ReadOnlySpan<(float, float)>)[(-1, 4.2f), (1, 4.8f)])
            using (mesh.At(0, y, 0, roll: side * -52))
                mesh.Profile(0, 0.9f, [new(-0.12f, 0), new(0.12f, 0), new(0.2f, 1.5f), new(0, 2.9f), new(-0.2f, 1.5f)],
                Paint.Green.Shade(side > 0 ? 1.1f : 1), 0.1f);
    }

    static void Soap(MeshBuilder mesh)
    {
        mesh.Box(0, 0, 0, 5, 2, 3.2f, Rgba.Of(0x8FD9C8), 0.7f);
        mesh.Box(0, 1.98f, 0, 2.6f, 0.14f, 1.2f, Rgba.Of(0x74C2B0), 0.05f);
        foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-1.6f, 2.4f, 0.6f, 0.9f), (-0.4f, 3, -0.4f, 1.2f),
            (1.2f, 2.5f, 0.4f, 0.8f), (0.6f, 4.5f, 0, 0.65f), (-1.4f, 4.3f, 0.2f, 0.5f), (2.2f, 4, 0, 0.4f)]) mesh.Ball(x, y, z, r,
            y > 4 ? Rgba.Of(0xD3F0FA) : Paint.White, 9);
    }

    static void Signpost(MeshBuilder mesh) => StreetModels.Signpost(mesh, Paint.Orange, Paint.Blue, 0);

    static void SoupPot(MeshBuilder mesh)
    {
        mesh.Column(0, 0, 0, 2.3f, 2.5f, 3, Paint.Red, 14, 0.15f);
        mesh.Column(0, 2.7f, 0, 2.65f, 2.65f, 0.35f, Paint.Red.Shade(1.15f), 14, 0.08f);
        mesh.Column(0, 3.02f, 0, 2.2f, 2.2f, 0.05f, Paint.Orange, 14);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Pipe([new(side * 2.4f, 2.2f, -0.6f), new(side * 3.2f, 2.2f, -0.5f), new(side * 3.2f, 2.2f, 0.5f), new(side * 2.4f, 2.2f, 0.6f)], 0.32f,
            Paint.Coal, 6);
        mesh.Beam(new(0.4f, 2.8f, -0.3f), new(1.9f, 6, -1.2f), 0.3f, Paint.Plank, 6);
        foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-0.8f, 3.1f, 0.9f, 0.4f), (0.7f, 3.1f, 1, 0.3f),
            (-1.2f, 3.1f, -0.5f, 0.32f)]) mesh.Ball(x, y, z, r, Paint.Green, 7, 0.5f);
        foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-0.7f, 4.4f, 0.45f), (-0.2f, 5.3f, 0.6f), (-0.9f, 6.3f, 0.75f)])
            mesh.Ball(x, y, 0, r, Paint.White, 8);
    }

    static void Pallet(MeshBuilder mesh)
    {
        using (mesh.At(0, 0, 0, scale: 1.7f))
        {
            StreetModels.Pallet(mesh, 0);
            mesh.Crate(-0.55f, 0.46f, 0.2f, 1.35f, 6);
            mesh.Box(0.75f, 0.46f, -0.2f, 1, 1.1f, 1.6f, Paint.Blue, 0.1f);
            mesh.Crate(-0.2f, 1.8f, 0, 1.1f, -14);
        }
    }

    static void Bins(MeshBuilder mesh)
    {
        foreach (var (x, colour) in (ReadOnlySpan<(float, Rgba)>)[(-2.4f, Rgba.Of(0xEE8D4A)), (0, Rgba.Of(0x58B5A8)), (2.4f, Rgba.Of(0xB08AD6))])
            using (mesh.At(x, 0, 0)) StreetModels.Bin(mesh, colour);
    }
}
