using System.Collections.Concurrent;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.Models;

/// <summary>
/// Every model of the game as a recipe in code. "Tree.Pine@Snow" is the pine of the snowy place; a model that is not
/// painted in the colours of its place is the same everywhere. Without a place it is that of the meadow.
/// </summary>
public sealed class ModelRecipes : IModelLibrary
{
    /// <summary>The height of things that only sit for pictures: no ground is near that could shade them.</summary>
    internal const float Studio = 100;

    readonly Dictionary<string, Recipe> recipes = [];
    readonly ConcurrentDictionary<string, MeshData> made = [];

    public ModelRecipes()
    {
        TruckModels.AddTo(this);
        ClassicModels.AddTo(this);
        ManagerModels.AddTo(this);
        SpeakerModels.AddTo(this);
        WorkerModels.AddTo(this);
        JunkModels.AddTo(this);
        ProductModels.AddTo(this);
        BoxModels.AddTo(this);
        CurrencyModels.AddTo(this);
        BoostModels.AddTo(this);
        CloudModels.AddTo(this);
        StallModels.AddTo(this);
        CommercialModels.AddTo(this);
        ProjectModels.AddTo(this);
        PictureModels.AddTo(this);
        HeroModels.AddTo(this);
        IconModels.AddTo(this);
        SignModels.AddTo(this);
        GuideModels.AddTo(this);
        CraneModels.AddTo(this);
        SorterModels.AddTo(this);
        WorkshopModels.AddTo(this);
        PitStopModels.AddTo(this);
        GarageModels.AddTo(this);
        GroundModels.AddTo(this);
        PlantModels.AddTo(this);
        FenceModels.AddTo(this);
        StreetModels.AddTo(this);
        MeadowModels.AddTo(this);
        HarbourModels.AddTo(this);
        RailwayModels.AddTo(this);
        SkiModels.AddTo(this);
        FairModels.AddTo(this);
        WesternModels.AddTo(this);
        CityModels.AddTo(this);
        HeapModels.AddTo(this);
        StreetOfShopsModels.AddTo(this);
        YardModels.AddTo(this);
        SceneModels.AddTo(this);
        FlatModels.AddTo(this);
        ComicModels.AddTo(this);
    }

    public IEnumerable<string> Keys => recipes.Keys;

    public MeshData? Find(string key)
    {
        var at = key.IndexOf('@', StringComparison.Ordinal);
        var name = at < 0 ? key : key[..at];
        if (!recipes.TryGetValue(name, out var recipe)) return null;

        var palette = at < 0 ? Palette.Meadow : Palette.Find(key[(at + 1)..]);
        if (palette is null) return null;
        var full = recipe.InColoursOfPlace ? $"{name}@{palette.Name}" : name;
        if (made.TryGetValue(full, out var mesh)) return mesh;

        var builder = new MeshBuilder(recipe.Height);
        recipe.Draw(builder, palette);
        return made[full] = builder.Build();
    }

    /// <param name="height">How high above the ground it hangs.</param>
    internal void Add(string key, Action<MeshBuilder> draw, float height = 0) => recipes.Add(key, new((mesh, _) => draw(mesh), height, false));

    /// <summary>A model in the colours of its place.</summary>
    internal void Add(string key, Action<MeshBuilder, Palette> draw, float height = 0) => recipes.Add(key, new(draw, height, true));

    sealed record Recipe(Action<MeshBuilder, Palette> Draw, float Height, bool InColoursOfPlace);
}
