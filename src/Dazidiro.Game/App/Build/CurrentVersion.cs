namespace Dazidiro.App;

/// <summary>What the build says about itself.</summary>
public sealed record CurrentVersion(string BundleIdentifier, string Version, int BuildNumber, BackendConfiguration BackendConfiguration);
