/*
 * Checks that the models named by pictures and levels have recipes and that the recipes give
 * usable shapes. All tests share one ModelRecipes, in which Find returns null for an unknown key.
 * The test of the levels builds each one into a scene and walks its nodes.
 */
using System.Reflection;
using Dazidiro.Common;
using Dazidiro.Desktop.Models;
using Dazidiro.Engine.Assets;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Levels;
using Dazidiro.Testing;

namespace Dazidiro.Desktop.Tests;

public sealed class ModelTests
{
    const int TrianglesOfLevel = 150_000; // that stand still; more costs frames without a graphics card

    static readonly ModelRecipes Models = new();

    /// <summary>
    /// Only levels with a file become cases; other values of the enum are left out.
    /// </summary>
    public static TheoryData<LevelId> Levels => [.. Enum.GetValues<LevelId>().Where(LevelFile.Exists)];

    [Fact]
    public void Every_recipe_gives_a_sound_shape()
    {
        foreach (var key in Models.Keys)
        {
            var mesh = Models.Find(key)!;
            Assert.True(mesh.Triangles is > 0 and < 20_000, $"{key} has {mesh.Triangles} triangles");
            // One coordinate that is NaN or infinite makes the squared length so too, so a single
            // check covers all three.
            Assert.True(mesh.Positions.All(corner => float.IsFinite(corner.LengthSquared())), $"{key} has a corner that is nowhere");
            Assert.True(mesh.Normals.All(normal => MathF.Abs(normal.Length() - 1) < 0.01f), $"{key} has a face that looks nowhere");
        }
    }

    [Fact]
    public void Every_picture_that_the_game_names_can_be_taken()
    {
        // Constant keys are found by reflection, but those made by methods are not, so ranges or
        // samples of their arguments are listed here.
        string[] named =
        [
            .. typeof(PictureKeys).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (string)field.GetValue(null)!),
            .. Enum.GetValues<CurrencyType>().SelectMany(type => new[] { PictureKeys.Currency(type), PictureKeys.Currency(type, atEvent: true) }),
            .. Enumerable.Range(0, 24).Select(PictureKeys.Manager), .. Enumerable.Range(1, 7).Select(PictureKeys.Box),
            .. Enumerable.Range(0, 19).Select(PictureKeys.Classic),
            PictureKeys.Speaker("Marga", "Happy"), PictureKeys.Truck(TruckArchetype.Heavy, 1), PictureKeys.Station(StationType.PickUp, 6, 3),
            PictureKeys.Product("Spectacles"),
            .. typeof(InLineSprite.Keys).GetFields().Select(field => (string)field.GetValue(null)!),
            .. Levels.Select(level => PictureKeys.Yard(level.Data)),
        ];
        Assert.DoesNotContain(named, key => Models.Find(PictureCatalogue.Find(key).Model) is null);
    }

    [Theory, MemberData(nameof(Levels))]
    public void A_level_names_only_models_that_there_are_and_not_too_many(LevelId level)
    {
        var root = new SceneNode("Test");
        var packs = new AssetCatalogue();
        // Packs are read from the content folder; null stands for a pack without a file.
        packs.Add(new LocalAssets<LevelAddition>(key =>
            ContentFolder.PathOf("remote", "packs", key, LevelAddition.FileName) is var path && File.Exists(path) ? LevelFile.ReadAddition(path) : null));
        new LevelBuilder(new GameClock(TimeProvider.System), packs).Build(level, root);
        var nodes = Below(root).Where(node => node.Model is not null).ToArray();
        // Comparing with an empty list shows the missing names when it fails. It must come before
        // the sum below, which relies on every model being found.
        Assert.Equal([], nodes.Select(node => node.Model!).Where(model => Models.Find(model) is null).Distinct());
        // A model counts once for each node that shows it, and hidden or moving nodes do not
        // count. The lower limit of 1 catches a level in which nothing was built.
        Assert.InRange(nodes.Where(node => node.IsStatic && node.ActiveInHierarchy).Sum(node => Models.Find(node.Model!)!.Triangles), 1, TrianglesOfLevel);
    }

    /// <summary>
    /// Gives the node itself first and then everything below it.
    /// </summary>
    static IEnumerable<SceneNode> Below(SceneNode node) => node.Children.SelectMany(Below).Prepend(node);
}
