using Dazidiro.Engine.Storage;

namespace Dazidiro.Desktop.Launch;

/// <summary>Keeps a second game off the same savegame: each would write over the other's progress. It ends with the process, however that ends.</summary>
static class ProfileClaim
{
    /// <exception cref="LaunchException">Another game plays there.</exception>
    public static IDisposable Take(ProfileFolder profile)
    {
        try
        {
            return new FileStream(profile.File("playing"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            throw new LaunchException("Dazidiro is running already, in another window. A second game needs a savegame of its own: --profile DIR.");
        }
    }
}
