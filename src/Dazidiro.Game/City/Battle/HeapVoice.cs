
namespace Dazidiro.City;

/// <summary>What the heaps say: each has lines of its own beside those that any heap may say.</summary>
public interface ICityCleanupBattleDialogConfig
{
    string GetLocaKey(BattleDialogType type);
}

/// <summary>Every line comes once before one comes again; each round begins with the first.</summary>
sealed class CityCleanupBattleDialogConfig(IReadOnlyDictionary<BattleDialogType, string[]> locaKeys) : ICityCleanupBattleDialogConfig
{
    readonly Dictionary<BattleDialogType, (int Index, int Step)> next = [];

    /// <param name="corner">From 1 on.</param>
    public static CityCleanupBattleDialogConfig Of(int corner) => new(Enum.GetValues<BattleDialogType>().ToDictionary(type => type,
        type => (string[])[$"CityCleanup.Heap.{corner}.{type}", $"CityCleanup.Heap.{type}"]));

    public string GetLocaKey(BattleDialogType type)
    {
        var keys = locaKeys[type];
        if (keys.Length == 0) throw new InvalidOperationException("No localization keys available.");
        var (index, step) = next.GetValueOrDefault(type, (0, 1));
        if (index == 0 && keys.Length > 1) step = keys.Length.FindCoprimeStep();
        next[type] = ((index + step) % keys.Length, step);
        return keys[index];
    }
}

/// <summary>Reads a heap's lines out.</summary>
sealed class HeapVoice
{
    readonly Dictionary<int, CityCleanupBattleDialogConfig> heaps = [];

    /// <param name="corner">From 1 on.</param>
    public string Say(int corner, BattleDialogType type) =>
        LocalizationService.Localize(heaps.GetOrAdd(corner, CityCleanupBattleDialogConfig.Of).GetLocaKey(type));
}
