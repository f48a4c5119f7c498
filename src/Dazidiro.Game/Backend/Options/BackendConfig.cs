namespace Dazidiro.Backend;

/// <summary>The services outside that all players of this build use, and those who make it.</summary>
/// <param name="Production">For every build but a development build.</param>
/// <param name="Testing">Only for a development build, and there until the debug console says otherwise.</param>
public sealed record BackendConfig(BackendAddress Production, BackendAddress Testing)
{
    public BackendAddress For(PBEnvironment environment) => environment == PBEnvironment.Testing ? Testing : Production;
}

/// <param name="Address">Without one the game has its own service.</param>
/// <param name="Keys">File with the keys of that service, as it has made them itself.</param>
public sealed record BackendAddress(string Address, string Keys);
