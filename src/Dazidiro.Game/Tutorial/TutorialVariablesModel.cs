using System.Globalization;

namespace Dazidiro.Tutorial;

/// <summary>What one step leaves for a later one.</summary>
public interface ITutorialVariablesModel
{
    void Set(string key, string value);

    /// <summary>Null if nobody has left it.</summary>
    string? Get(string key);
}

public sealed class TutorialVariablesModel : ITutorialVariablesModel
{
    readonly Dictionary<string, string> variables = [];

    public void Set(string key, string value) => variables[key] = value;
    public string? Get(string key) => variables.GetValueOrDefault(key);
}

/// <summary>The names under which it is left.</summary>
static class TutorialVariable
{
    public const string UpgradeableId = "UpgradeableId", GiveUpgradeCostId = "GiveUpgradeCostId";

    public static int GetId(this ITutorialVariablesModel variables, string key) =>
        int.TryParse(variables.Get(key), CultureInfo.InvariantCulture, out var id) ? id : throw new KeyNotFoundException($"No step before has left a {key}");
}
