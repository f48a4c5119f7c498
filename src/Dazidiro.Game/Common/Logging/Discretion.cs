using System.Text.RegularExpressions;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Common;

/// <summary>Takes out of a text what it would tell about the user to whoever gets to read it: where his files lie, and his name.</summary>
public sealed partial class Discretion
{
    readonly (string Private, string Shown)[] folders;
    readonly Regex userName = new($@"(?<=[\\/]){Regex.Escape(Environment.UserName)}(?=[\\/\s""',:)]|$)", RegexOptions.CultureInvariant);

    public Discretion(ProfileFolder profile) => folders =
    [
        .. new[]
        {
            (profile.Path, "{profile}"),
            (ContentFolder.PathOf(), "{content}"),
            (AppContext.BaseDirectory, "{game}"),
            (Path.GetTempPath(), "{temp}"),
            (Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), "~"),
        }
            .Select(folder => (Private: Path.TrimEndingDirectorySeparator(folder.Item1), Shown: folder.Item2))
            .Where(folder => folder.Private.Length > 1)
            .SelectMany(folder => new[] { folder, (Private: folder.Private.Replace(@"\", @"\\"), folder.Shown) }) // within JSON
            .Distinct().OrderByDescending(folder => folder.Private.Length),
    ];

    public string Clean(string text)
    {
        foreach (var (path, shown) in folders) text = text.Replace(path, shown, StringComparison.Ordinal);
        text = SourceFolder().Replace(text, " in ");
        return Environment.UserName.Length > 0 ? userName.Replace(text, "{user}") : text;
    }

    /// <summary>Where somebody has built the game himself, as stack traces name it.</summary>
    [GeneratedRegex(""" in (?=[A-Za-z]:|[\\/~{])[^\n"]*[\\/](?=[^\\/\n"]+:line \d)""")]
    private static partial Regex SourceFolder();
}
