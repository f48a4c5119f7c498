using System.Text;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Engine.Systems;

public sealed class Device : IDevice
{
    public Device(ProfileFolder folder)
    {
        var path = folder.File("device-id");
        var stored = File.Exists(path) ? File.ReadAllText(path) : "";
        Id = Guid.TryParseExact(stored, "D", out var id) ? id.ToString() : Guid.NewGuid().ToString();
        if (Id != stored) SafeFile.Write(path, Encoding.ASCII.GetBytes(Id));
    }

    public string Id { get; }
}
