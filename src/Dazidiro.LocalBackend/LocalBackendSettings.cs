namespace Dazidiro.LocalBackend;

public sealed record LocalBackendSettings
{
    /// <summary>Where players, their savegames and the keys lie.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Where configuration.json, events.json, offers.json and messages.json lie, and the folder files.</summary>
    public required string ContentFolder { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Faults Faults { get; init; } = new();
    public ILogger? Logger { get; init; }

    /// <summary>What the geo look-up answers: a country's two letters, or XX.</summary>
    public string Country { get; init; } = "XX";
}
