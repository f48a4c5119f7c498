using Dazidiro.Engine.Assets;

namespace Dazidiro.Desktop.Interface;

/// <summary>Makes each texture when it is first asked for, and keeps it until somebody releases it.</summary>
sealed class QuorrelSpriteAtlasManager : IQuorrelSpriteAtlasManager
{
    readonly Dictionary<string, PictureSheet> loadedAtlases = [];

    /// <summary>What was in it is gone.</summary>
    public event Action<string>? OnReleased;

    public PictureSheet? Find(string atlasName) => loadedAtlases.GetValueOrDefault(atlasName);

    public PictureSheet Request(string atlasName, int side) => Find(atlasName) ?? (loadedAtlases[atlasName] = new(side));

    /// <param name="atlasName">Of one that is there.</param>
    /// <param name="atlas">Holds what is kept of it.</param>
    public void Replace(string atlasName, PictureSheet atlas)
    {
        loadedAtlases[atlasName].Dispose();
        loadedAtlases[atlasName] = atlas;
    }

    public void ReleaseAtlas(string atlasName)
    {
        if (!loadedAtlases.Remove(atlasName, out var atlas)) return;
        atlas.Dispose();
        OnReleased?.Invoke(atlasName);
    }

    public void ReleaseAllAtlases()
    {
        foreach (var name in loadedAtlases.Keys.ToArray()) ReleaseAtlas(name);
    }
}
