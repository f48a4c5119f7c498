namespace Dazidiro.Entities;

public interface IEntityRegistrationConfig
{
    /// <summary>How many requests one frame carries out.</summary>
    int EntityEventProcessBatchSize { get; }

    /// <summary>At least 2.</summary>
    int EntityEventsBufferSize { get; }
}

public sealed record EntityRegistrationConfig(int EntityEventProcessBatchSize = 64, int EntityEventsBufferSize = 256) : IEntityRegistrationConfig;
