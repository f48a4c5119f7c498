namespace Dazidiro.LocalBackend.Players;

sealed record Device(string DeviceId, string OperatingSystem);

sealed record LinkedAccount(string Provider, string Id);

sealed class Player
{
    public List<Device> Devices { get; init; } = [];
    public List<LinkedAccount> Accounts { get; init; } = [];
    public bool HasConsentPersonalizedContent { get; set; } = true;

    /// <summary>What devices sign with of which nothing else is known.</summary>
    public List<string> AcceptedHashes { get; init; } = [];

    /// <summary>How many unknown devices were sent here by a switch of accounts.</summary>
    public int AwaitedDevices { get; set; }

    public void Register(Device device)
    {
        if (!Devices.Contains(device)) Devices.Add(device);
    }
}
