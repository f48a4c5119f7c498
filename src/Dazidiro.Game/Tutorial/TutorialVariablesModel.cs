namespace Dazidiro.Tutorial;

/// <summary>What one step leaves for a later one.</summary>
public sealed class TutorialVariablesModel
{
    readonly Dictionary<string, string> variables = [];

    public void Set(string key, string value) => variables[key] = value;
    public string? Get(string key) => variables.GetValueOrDefault(key);
}
