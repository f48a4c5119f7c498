using System.Numerics;
using Newtonsoft.Json;

namespace Dazidiro.Levels;

/// <summary>What came after the level and stands in it, too: as <see cref="FileName"/> in the pack with the level's name.</summary>
/// <param name="Scenery">Groups like those of the level; one of the same name joins it.</param>
public sealed record LevelAddition(IReadOnlyDictionary<string, SceneryItem[]> Scenery)
{
    public const string FileName = "Level.json";

    public LevelPoster[] Posters { get; init; } = [];

    public LevelPlan Join(LevelPlan plan) => plan with
    {
        Scenery = plan.Scenery.Concat(Scenery).GroupBy(group => group.Key, group => group.Value)
            .ToDictionary(group => group.Key, group => group.SelectMany(items => items).ToArray()),
    };
}

/// <summary>A picture that hangs over the ground and looks at the player.</summary>
/// <param name="Picture">Its file in the pack.</param>
/// <param name="At">Where its middle is.</param>
/// <param name="Size">Width and height.</param>
public sealed record LevelPoster([property: JsonRequired] string Picture, Vector2 At, float Height, float Size);
