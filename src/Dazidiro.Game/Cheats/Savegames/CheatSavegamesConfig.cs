using Dazidiro.Engine.Storage;

namespace Dazidiro.Cheats;

/// <param name="Version">Of the game that wrote it.</param>
/// <param name="Name">What the tester reads.</param>
public sealed record CheatSavegameEntryConfig(Version Version, string Name, string Path)
{
    public string ReadText() => File.ReadAllText(Path);
}

/// <summary>
/// The savegames in content/savegames and those that were kept in this profile: a folder for each version of the game, a
/// savegame file for each state worth a look.
/// </summary>
public sealed class CheatSavegamesConfig
{
    public CheatSavegamesConfig(ProfileFolder profile)
    {
        SavegamesPath = profile.File("savegames");
        Refresh();
    }

    /// <summary>Where more can be kept.</summary>
    public string SavegamesPath { get; }

    /// <summary>The newest version first, by name within it.</summary>
    public IReadOnlyList<CheatSavegameEntryConfig> Savegames { get; private set; } = [];

    /// <summary>Looks through the folders again.</summary>
    public void Refresh() => Savegames =
    [
        .. from path in new[] { ContentFolder.PathOf("savegames"), SavegamesPath }
           where Directory.Exists(path)
           from folder in Directory.EnumerateDirectories(path)
           let version = Version.TryParse(Path.GetFileName(folder), out var named) ? named : new()
           from file in Directory.EnumerateFiles(folder, "*.json")
           let name = Path.GetFileNameWithoutExtension(file)
           orderby version descending, name
           select new CheatSavegameEntryConfig(version, name, file),
    ];
}
