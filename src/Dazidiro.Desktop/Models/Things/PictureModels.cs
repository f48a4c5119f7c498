/*
 * Registers recipes for composed pictures: trucks with bed and load, classics with their cargo,
 * and stations at each building step. AddTo hands over lambdas that look up their parts by key
 * when they run, so those parts must be in the same ModelRecipes by then. Stations take a longer
 * way: a scene node tree is built, one step is left active, and the private Add flattens the tree
 * into a single mesh.
 */
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>Whole trucks and stations in one piece, as they sit for their pictures.</summary>
static class PictureModels
{
    /// <summary>Of workshops 1, 2 and so on in every yard.</summary>
    static readonly RecycleType[] Materials =
        [RecycleType.Paper, RecycleType.Plastic, RecycleType.Metal, RecycleType.Glass, RecycleType.Plastic, RecycleType.Metal, RecycleType.Glass];

    public static void AddTo(ModelRecipes all)
    {
        foreach (var archetype in Enum.GetValues<TruckArchetype>())
            for (var garage = 0; garage < 3; garage++)
            {
                // A for loop has one variable for all its passes, so a lambda run after the loop
                // would read 3; the copy keeps this pass's garage.
                var own = garage;
                all.Add(PictureKeys.Truck(archetype, garage), mesh =>
                {
                    mesh.Add(all.Find(ModelKeys.Truck(archetype, own))!);
                    using (mesh.At(0, 1.85f, -1.2f)) mesh.Add(all.Find(ModelKeys.TruckBed(own))!);
                    using (mesh.At(0, 2.2f, -1.2f)) mesh.Add(all.Find(ModelKeys.Load(RecycleType.Any))!);
                });
            }
        all.Add("Picture.Truck.Empty", mesh =>
        {
            mesh.Add(all.Find(ModelKeys.Truck(TruckArchetype.None, 0))!);
            using (mesh.At(0, 1.85f, -1.2f)) mesh.Add(all.Find(ModelKeys.TruckBed(0))!);
        });
        for (var id = 0; id < ClassicModels.Count; id++)
        {
            var own = id;
            all.Add(PictureKeys.Classic(id), mesh =>
            {
                mesh.Add(all.Find(ModelKeys.Classic(own))!);
                ClassicCargo.AddTo(mesh, own);
            });
        }

        // The largest id is 6, the last index of the seven Materials, so a kind with more than 7
        // ids needs a longer array.
        foreach (var (kind, ids) in (ReadOnlySpan<(StationType, int)>)[(StationType.PickUp, 7), (StationType.DropOff, 4), (StationType.Recycle, 7),
            (StationType.Maintenance, 2), (StationType.Garage, 3)])
            for (var id = 0; id < ids; id++)
                for (var step = 0; step < StationLayout.Steps; step++)
                {
                    var (station, shown) = (new LevelStation(kind, id, default, 0, Materials[id]), step);
                    all.Add(PictureKeys.Station(kind, id, step), (mesh, palette) =>
                    {
                        var node = StationNodes.Build(station, palette.Name);
                        // With shown = 1, step 1 stays active and the others are switched off,
                        // which makes Add skip them.
                        for (var i = 0; i < StationLayout.Steps; i++) node.Find(StationNodes.Step + i, inactive: true)!.Active = i == shown;
                        Add(mesh, all, node);
                    });
                }
    }

    static void Add(MeshBuilder mesh, ModelRecipes all, SceneNode node)
    {
        // An inactive node drops its whole subtree, not just its own model.
        if (!node.Active) return;
        // The placement ends before the children are visited, so each child is placed by its own
        // World alone.
        if (node.Model is { } model) using (mesh.At(node.World)) mesh.Add(all.Find(model)!);
        foreach (var child in node.Children) Add(mesh, all, child);
    }
}
