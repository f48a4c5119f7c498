namespace Dazidiro.Ui;

/// <summary>Finds the game's own kinds of steps: the number of a kind is that of its class, from a million upwards.</summary>
public static class CustomAnimationResolver
{
    const int CustomAnimationStartId = 1_000_000;
    const string Undefined = "Undefined";

    static Dictionary<int, ICustomAnimationTween>? known;

    public static IReadOnlyCollection<int> CustomTypes => Known.Keys;

    /// <summary>A new step, made after the one that shows what the kind is. Null for a kind that is none of the game's own.</summary>
    public static IAnimationTween? GetCustomAnimationTween(int type) => Known.GetValueOrDefault(type)?.Copy();

    public static Type GetCustomAnimationTweenType(int type)
    {
        if (Known.TryGetValue(type, out var tween)) return tween.GetType();
        MainThread.Report(new ArgumentException($"Animation type {type} was not set up. Returning dummy!"));
        return typeof(DummyAnimationTween);
    }

    public static string GetCustomAnimationDisplayName(int type) => Known.TryGetValue(type, out var tween) ? tween.DisplayName : Undefined;

    static Dictionary<int, ICustomAnimationTween> Known => known ??= Register(typeof(CustomAnimationResolver).Assembly.GetTypes()
        .Where(type => type.IsAssignableTo(typeof(ICustomAnimationTween)) && !type.IsAbstract)
        .Select(type => (ICustomAnimationTween)Activator.CreateInstance(type)!));

    internal static Dictionary<int, ICustomAnimationTween> Register(IEnumerable<ICustomAnimationTween> tweens)
    {
        var all = tweens.ToArray();
        if (all.Any(tween => tween.Id < 0))
        {
            MainThread.Report(new InvalidOperationException("Custom animations with negative ID detected. All custom animations IDs should be above 0!"));
            return [];
        }
        var unique = all.DistinctBy(tween => tween.Id).ToDictionary(tween => tween.Id + CustomAnimationStartId);
        if (unique.Count < all.Length)
            MainThread.Report(new InvalidOperationException("Multiple custom animations share the same ID, please check your custom animations!"));
        return unique;
    }
}
