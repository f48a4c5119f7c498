namespace Dazidiro.Engine.Assets;

/// <summary>One place that assets of a kind come from: a folder of files, recipes in code, a downloaded package.</summary>
public interface IAssetSource<T> where T : class
{
    bool Has(string key);

    /// <summary>Only asked for keys that it has. What is local gives a completed task.</summary>
    Task<T> Load(string key);
}
