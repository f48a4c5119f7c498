using Dazidiro.Desktop.Pictures;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// Who stands alone on the stage: managers on their own feet, classics with their own load, each on the small white disc
/// that takes their shadow; and the two larger discs below it.
/// </summary>
static class HeroModels
{
    /// <summary>A stage fits into this, whoever is on it, so that all its pictures lie exactly over each other.</summary>
    public static readonly PictureFrame Stage = new(new(0, 4.9f, 0), 10.51f);

    /// <summary>Degrees that the camera stands aside. People turn towards it.</summary>
    public const float Yaw = 38;

    /// <summary>What is seen of a garage and its forecourt.</summary>
    public static readonly PictureFrame Garage = new(new(0, 4, 8), 21.55f);

    static readonly (float Radius, float Top)[] Discs = [(5.7f, 0), (6.9f, -0.6f), (8.1f, -1.2f)];

    public static void AddTo(ModelRecipes all)
    {
        for (var id = 0; id < ManagerModels.Count; id++)
        {
            var own = id;
            all.Add(PictureKeys.Hero(PictureKeys.Manager(id)), mesh =>
            {
                Disc(mesh, 0);
                using (mesh.At(0, 0, 0, yaw: Yaw - 14, scale: 2.55f)) ManagerModels.OnStage(mesh, own);
            }, ModelRecipes.Studio);
        }
        for (var id = 0; id < ClassicModels.Count; id++)
        {
            var own = id;
            all.Add(PictureKeys.Hero(PictureKeys.Classic(id)), mesh =>
            {
                Disc(mesh, 0);
                using (mesh.At(0, 0, -0.2f, scale: 1.06f)) mesh.Add(all.Find(PictureKeys.Classic(own))!);
            }, ModelRecipes.Studio);
        }
        for (var id = 1; id <= BoxModels.Count; id++)
        {
            var alone = id;
            all.Add(PictureKeys.BoxAlone(id), mesh =>
            {
                using (mesh.At(0, 0, 0, yaw: Yaw - 24, scale: 1.08f)) BoxModels.Draw(mesh, alone, isOpen: false);
            }, ModelRecipes.Studio);
            foreach (var isOpen in (ReadOnlySpan<bool>)[false, true])
            {
                var (own, lid) = (id, isOpen);
                all.Add(PictureKeys.BoxOnStage(id, isOpen), mesh =>
                {
                    Disc(mesh, 0);
                    // As long as it is closed it cannot wait, and jumps.
                    using (mesh.At(0, lid ? 0 : 1.3f, 0, yaw: Yaw - 24, roll: lid ? 0 : -7, scale: 1.08f)) BoxModels.Draw(mesh, own, lid);
                }, ModelRecipes.Studio);
            }
        }
        for (var garage = 0; garage < 3; garage++)
            for (var classic = -1; classic < ClassicModels.Count; classic++)
            {
                var (building, guest) = (garage, classic);
                all.Add(PictureKeys.Forecourt(garage, classic), (mesh, palette) => Forecourt(mesh, all, palette, building, guest), ModelRecipes.Studio);
            }
        // White, to be tinted in the colours of whoever stands there.
        for (var i = 0; i < Discs.Length; i++)
        {
            var own = i;
            all.Add(PictureKeys.StageDisc(i), mesh => Disc(mesh, own), ModelRecipes.Studio);
        }
    }

    static void Disc(MeshBuilder mesh, int number)
    {
        var (radius, top) = Discs[number];
        using (mesh.At(0, top - 0.6f, 0))
            mesh.Turned([new(0, 0), new(radius, 0), new(radius, 0.42f), new(radius - 0.18f, 0.6f), new(0, 0.6f)], Paint.White, 40);
    }

    /// <summary>A garage with the classic that works for it before the open gate. The ground goes on beyond the picture.</summary>
    static void Forecourt(MeshBuilder mesh, ModelRecipes all, Palette palette, int garage, int classic)
    {
        var road = Rgba.Of(0x858B98);
        mesh.Box(0, -1, 0, 160, 1, 160, palette.Yard);
        mesh.Box(0, -0.95f, 27, 160, 1, 15, road);
        foreach (var z in (ReadOnlySpan<float>)[19.6f, 34.4f]) mesh.Box(0, -0.9f, z, 160, 1.05f, 0.7f, Rgba.Of(0xD9DCE0));
        for (var i = 0; i < 14; i++) mesh.Box(-60 + i * 9, -0.92f, 27, 4.5f, 1, 0.5f, Paint.White);
        // Bays before the gates.
        foreach (var x in (ReadOnlySpan<float>)[-14, -4.8f, 4.8f, 14]) mesh.Box(x, -0.97f, 13, 0.5f, 1, 10.5f, Paint.White);
        using (mesh.At(0, 0, 0)) mesh.Add(all.Find(PictureKeys.Station(StationType.Garage, garage, 2).In(palette.Name))!);
        if (classic >= 0) using (mesh.At(-9.4f, 0, 14.5f, scale: 1.25f)) mesh.Add(all.Find(PictureKeys.Classic(classic))!);
        foreach (var (x, z, size) in (ReadOnlySpan<(float, float, float)>)[(-26, 4, 1), (24, 11, 0.8f), (30, -6, 1.2f), (-33, -8, 1.1f)])
            using (mesh.At(x, 0, z, x * 20, scale: size)) mesh.Add(all.Find("Bush".In(palette.Name))!);
    }
}
