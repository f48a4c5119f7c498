using Dazidiro.Engine.Objects;
using Dazidiro.Levels;

namespace Dazidiro.Economy;

/// <summary>The groups of scenery that projects switch on and off.</summary>
public interface IDazidiroVisualProgressionView
{
    /// <param name="keys">As in the balance: "Dazidiro_0/Fences,Dazidiro_0/!Lamps". What is before the first slash only tells people where it is.</param>
    IReadOnlyList<SceneNode> FindObjects(string keys);
}

public sealed class DazidiroVisualProgression(LevelWorld level, ILogger logger) : IDazidiroVisualProgressionView
{
    readonly SceneNode scenery = level.Root.Find(LevelBuilder.Scenery, inactive: true)!;

    public IReadOnlyList<SceneNode> FindObjects(string keys)
    {
        var found = new List<SceneNode>();
        foreach (var key in KeysOf(keys))
            if (scenery.Find(key, inactive: true) is { } group) found.Add(group);
            else logger.Error("Couldn't find visual progression view {0}", key);
        return found;
    }

    /// <summary>The names of the groups in such a list.</summary>
    public static IEnumerable<string> KeysOf(string keys) => keys.Length == 0 ? [] : keys.Split(',').Select(key => key[(key.IndexOf('/') + 1)..]);
}
