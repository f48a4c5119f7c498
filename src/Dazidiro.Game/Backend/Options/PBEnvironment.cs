namespace Dazidiro.Backend;

/// <summary>For whom a service is.</summary>
public enum PBEnvironment
{
    /// <summary>Those who make the game.</summary>
    Testing = 0,

    /// <summary>The players.</summary>
    Production = 1,
}
