namespace Dazidiro.Remote;

/// <summary>Lets every pack find out how much of it is here.</summary>
public interface IQuorrelContentSetupService
{
    /// <returns>Whether there are any.</returns>
    Task<bool> Setup();
}

public sealed class QuorrelContentSetupService(IReadOnlyList<IQuorrelContentService> contentServices, ILogger logger) : IQuorrelContentSetupService
{
    public async Task<bool> Setup()
    {
        foreach (var service in contentServices)
        {
            try
            {
                await service.SetupContentService();
            }
            catch (Exception e)
            {
                // The others can do without it, and so can the level that waits for them.
                logger.Error($"Quorrel Content service for {service.GetType().Name} failed validation", e);
            }
        }
        return contentServices.Count > 0;
    }
}
