namespace Dazidiro.Backend;

/// <summary>A service outside that all players of this build use. Without an address the game has its own.</summary>
/// <param name="Keys">File with the keys of that service, as it has made them itself.</param>
public sealed record BackendConfig(string Address, string Keys);
