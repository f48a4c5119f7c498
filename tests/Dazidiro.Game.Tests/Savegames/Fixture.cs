using System.Runtime.CompilerServices;

namespace Dazidiro.Savegames.Tests;

static class Fixture
{
    /// <summary>A player in the fourth junkyard, who has finished the first tutorial.</summary>
    public static string Version7 => Read("version7.json");

    static string Read(string name, [CallerFilePath] string here = "") => File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "Fixtures", name));
}
