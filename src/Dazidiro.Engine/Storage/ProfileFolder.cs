namespace Dazidiro.Engine.Storage;

/// <summary>Where everything lies that the game writes for one player.</summary>
public sealed class ProfileFolder
{
    const int SmallestRoom = 256 * 1024; // for a savegame, its backup and what is written beside them

    /// <exception cref="IOException">Nothing can be written there; the message says so to the user.</exception>
    public ProfileFolder(string path)
    {
        Path = System.IO.Path.GetFullPath(path);
        try
        {
            Directory.CreateDirectory(Path);
            SafeFile.Write(File("writable"), new byte[SmallestRoom]); // an empty file fits on a full disk, too
            System.IO.File.Delete(File("writable"));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The profile folder {Path} cannot be written: {e.Message}", e);
        }
    }

    /// <summary>In the data folder of the user.</summary>
    public static string DefaultPath => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Dazidiro");

    public string Path { get; }

    public string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Keeps a second game out, as each would write over what the other has earned. The claim ends with the process at the latest.</summary>
    /// <exception cref="IOException">Another game plays on it; the message says so to the user.</exception>
    public IDisposable Claim()
    {
        try
        {
            return new FileStream(File("in-use"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException e)
        {
            throw new IOException("Dazidiro runs already: look for its window.", e);
        }
    }
}
