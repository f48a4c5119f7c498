using System.ComponentModel;

namespace Dazidiro.Ads;

/// <summary>Lets a player come through an advertisement, which all his later events then say.</summary>
[Category("Attribution")]
public sealed class AttributionCheatContainer(OwnAttributionKit kit, ILogger logger) : ICheatContainer
{
    /// <summary>Empty if nobody can tell.</summary>
    [Sort(0)] public string MediaSource { get; set; } = "Newspaper";

    [Sort(1)] public void OpenThroughAdvertisement() => kit.OpenThroughAdvertisement(MediaSource);

    /// <summary>What the kit was told about the player.</summary>
    [Sort(2)] public void LogCalls() => logger.Log(LogLevel.Information, kit.Calls.ToMultiLineString());
}
