namespace Dazidiro.Cheats;

/// <param name="Version">Of the game that wrote it.</param>
/// <param name="Name">What the tester reads.</param>
public sealed record CheatSavegameEntryConfig(Version Version, string Name, string Path)
{
    public string ReadText() => File.ReadAllText(Path);
}

/// <summary>The savegames in content/savegames: a folder for each version of the game, a savegame file for each state worth a look.</summary>
public sealed class CheatSavegamesConfig
{
    static readonly string SavegamesPath = ContentFolder.PathOf("savegames");

    /// <summary>The newest version first, by name within it.</summary>
    public IReadOnlyList<CheatSavegameEntryConfig> Savegames { get; } = !Directory.Exists(SavegamesPath) ? [] :
    [
        .. from folder in Directory.EnumerateDirectories(SavegamesPath)
           let version = Version.Parse(Path.GetFileName(folder))
           from file in Directory.EnumerateFiles(folder, "*.json")
           orderby version descending, file
           select new CheatSavegameEntryConfig(version, Path.GetFileNameWithoutExtension(file), file),
    ];
}
