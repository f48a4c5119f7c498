using System.Text.RegularExpressions;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Common;

/// <summary>Takes out of a text what it would tell about the user to whoever gets to read it: where his files lie, and his name.</summary>
public sealed partial class Discretion
{
    readonly Dictionary<string, string> folders = [];
    readonly Regex privateFolder, userName;

    public Discretion(ProfileFolder profile)
    {
        Add(profile.Path, "{profile}");
        Add(ContentFolder.PathOf(), "{content}");
        Add(AppContext.BaseDirectory, "{game}");
        Add(Path.GetTempPath(), "{temp}");
        Add(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), "~");
        var paths = string.Join('|', folders.Keys.OrderByDescending(path => path.Length).Select(Regex.Escape));
        privateFolder = new($@"(?<![\w.-])({paths})(?![\w-])", RegexOptions.CultureInvariant);
        userName = new($@"(?<=[\\/]){Regex.Escape(Environment.UserName)}(?![\w.-])", RegexOptions.CultureInvariant);
    }

    public string Clean(string text)
    {
        text = SourceFolder().Replace(privateFolder.Replace(text, path => folders[path.Value]), " in ");
        return Environment.UserName.Length > 0 ? userName.Replace(text, "{user}") : text;
    }

    void Add(string path, string shown)
    {
        path = Path.TrimEndingDirectorySeparator(path);
        if (path.Length < 2) return;
        folders.TryAdd(path, shown);
        folders.TryAdd(path.Replace(@"\", @"\\"), shown); // within JSON
    }

    /// <summary>Where somebody has built the game himself, as stack traces name it.</summary>
    [GeneratedRegex(""" in (?=[A-Za-z]:|[\\/~{])[^\n"]*[\\/](?=[^\\/\n"]+:line \d)""")]
    private static partial Regex SourceFolder();
}
