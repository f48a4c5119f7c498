/*
 * Searches the game's source code for text keys and checks each against the first column of the
 * English table. Key finds the candidates, and Root locates the repository, so the test needs the
 * source tree on disk and not just the built assemblies.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Dazidiro.Common.Tests;

public sealed partial class TextKeysTests
{
    [Fact]
    public void Every_text_that_the_code_asks_for_stands_in_the_table()
    {
        var root = Root();
        string[] keys = [.. File.ReadLines(Path.Combine(root, "content/texts/English.csv")).Select(line => line.Split(',')[0])];
        var asked = 0;
        var missing = new List<string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(root, "src/Dazidiro.Game"), "*.cs", SearchOption.AllDirectories))
        {
            // Build output lies below the source folder too and is left out.
            if (file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")) continue;
            foreach (Match match in Key().Matches(File.ReadAllText(file)))
            {
                // Of a key that is put together, the beginning must fit.
                var (key, isWhole) = (match.Groups["key"].Value.Split('{')[0], !match.Value.Contains('{') && !match.Groups["more"].Success);
                asked++;
                if (!(isWhole ? keys.Contains(key) : Array.Exists(keys, known => known.StartsWith(key, StringComparison.Ordinal))))
                    missing.Add($"{Path.GetFileName(file)}: {key}");
            }
        }
        Assert.Empty(missing);
        // Guards the search itself: if the pattern stopped matching, nothing would be missing and
        // the test would pass without checking anything.
        Assert.True(asked > 150, $"Only {asked} keys were found");
    }

    /// <summary>What is given to those who look texts up, and what cannot be anything else.</summary>
    [GeneratedRegex("""(?:\b(?:Localize|GetTerm|GetTermWithSeconds|ShowBannerForLocaKey)\(\s*\$?"(?<key>[^"]+)"|"(?<key>(?:Panel|Feedback)\.[^"\s]+)")(?<more>\s*\+)?""")]
    private static partial Regex Key();

    /// <summary>
    /// The compiler fills in the path of this source file. Four steps up from its folder Texts lead
    /// past Common, Dazidiro.Game.Tests and tests to the root, so moving the file to another depth
    /// breaks the lookup.
    /// </summary>
    static string Root([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(here)!, "../../../.."));
}
