namespace Dazidiro.Backend;

/// <summary>Sent by name.</summary>
public enum PBPlatform
{
    editor = 0,
    android = 1,
    ios = 2,
}

public interface IPBWebRequestOptions
{
    PBRoutes Routes { get; }

    /// <summary>Of one attempt.</summary>
    float TimeoutSeconds { get; set; }

    int MaxRetryCount { get; set; }

    /// <summary>Doubled with each attempt, the first one included.</summary>
    float RetryDelaySeconds { get; set; }

    /// <summary>Tells the log of each answer.</summary>
    bool VerboseRequestLogs { get; set; }
}

public interface IPBDataSyncOptions
{
    int DataSyncIntervalSeconds { get; set; }
    string DataCacheDir { get; set; }

    /// <summary>Nothing that was delivered is kept for a start without the service.</summary>
    bool DataCacheInMemoryOnly { get; set; }
}

public interface IPBOptions : IPBWebRequestOptions, IPBDataSyncOptions
{
    PBEnvironment Environment { get; }
    string AuthSalt { get; }
    int HashIterations { get; }
    string GameId { get; }
    string Version { get; }
    PBPlatform Platform { get; }
}

public sealed class PBOptions : IPBOptions
{
    public PBEnvironment Environment { get; init; }
    public required PBRoutes Routes { get; init; }
    public string AuthSalt { get; init; } = "";
    public int HashIterations { get; init; } = 1000;
    public required string GameId { get; init; }
    public required string Version { get; init; }
    public PBPlatform Platform { get; init; } = PBPlatform.android;

    public float TimeoutSeconds { get; set; } = 10;
    public int MaxRetryCount { get; set; } = 3;
    public float RetryDelaySeconds { get; set; } = 5;
    public bool VerboseRequestLogs { get; set; }

    public int DataSyncIntervalSeconds { get; set; } = 600;
    public required string DataCacheDir { get; set; }
    public bool DataCacheInMemoryOnly { get; set; }

    /// <summary>That of the build, unless the debug console says otherwise.</summary>
    public static PBEnvironment AutoEnv(IBuildInfoProvider buildInfo) =>
        buildInfo.IsDevelopmentBackend ? PBEnvironment.Testing : PBEnvironment.Production;
}
