using System.Text;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Engine.Systems;

public sealed class Device : IDevice
{
    readonly string path;

    public Device(ProfileFolder folder)
    {
        path = folder.File("device-id");
        var stored = File.Exists(path) ? File.ReadAllText(path) : "";
        Id = Guid.TryParseExact(stored, "D", out var id) ? id.ToString() : Guid.NewGuid().ToString();
        if (Id != stored) SafeFile.Write(path, Encoding.ASCII.GetBytes(Id));
    }

    public string Id { get; }

    /// <summary>From the next start on the profile passes for one on another computer.</summary>
    public void Forget() => File.Delete(path);
}
