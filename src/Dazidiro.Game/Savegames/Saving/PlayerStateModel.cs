using Newtonsoft.Json;

namespace Dazidiro.Savegames;

/// <summary>The savegame once more, as a text that people can read and change. Nobody but the makers has one.</summary>
public interface IPlayerStateModel
{
    /// <summary>As long as it is there, each save renews it.</summary>
    bool Exists { get; set; }

    /// <summary>The game goes on with what stands there now.</summary>
    void Load();
    void Save();
}

public sealed class PlayerStateModel(
    Savegame savegame, ISavegameStorageModel storage, IJsonSerializerSettingsProvider settings, ISavegamePathProvider paths) : IPlayerStateModel
{
    readonly string path = Path.Combine(paths.GetDirectoryPath(), "savegame.debug.json");

    public bool Exists
    {
        get => File.Exists(path);
        set
        {
            if (value) Write();
            else File.Delete(path);
        }
    }

    public void Load()
    {
        if (Exists) storage.ReplaceLocal(File.ReadAllText(path));
    }

    public void Save()
    {
        if (Exists) Write();
    }

    void Write() => File.WriteAllText(path, JsonConvert.SerializeObject(savegame, Formatting.Indented, settings.GetSettings()));
}
