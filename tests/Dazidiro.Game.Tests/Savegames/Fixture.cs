using System.Runtime.CompilerServices;

namespace Dazidiro.Savegames.Tests;

static class Fixture
{
    public static int CurrentVersion { get; } = new CurrentSavegameVersionProvider().Version;

    /// <summary>The text of a savegame of today that cannot be unpacked.</summary>
    public static string Spoiled { get; } = $$"""{"Version":{{CurrentVersion}},"Data":"?"}""";

    /// <summary>A player in the fourth junkyard, who has finished the first tutorial.</summary>
    public static string Version7 => Read("version7.json");

    /// <summary>All kinds of records that a savegame has, a line for each.</summary>
    public static string[] Format => Read("format.txt").Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries);

    static string Read(string name, [CallerFilePath] string here = "") => File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "Fixtures", name));
}
