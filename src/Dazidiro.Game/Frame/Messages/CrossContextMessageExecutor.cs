using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

/// <summary>Runs what was scheduled for its scene, each message once. One that fails does not keep back the others.</summary>
public sealed class CrossContextMessageExecutor(MessageContext context, ICrossContextMessageScheduler crossContextMessageScheduler, Context container,
    ILogger logger)
    : IInitializable
{
    public void Initialize()
    {
        foreach (var message in crossContextMessageScheduler.PullMessages(context))
        {
            try
            {
                message.Execute(container);
            }
            catch (Exception e)
            {
                logger.Error("A message for {0} failed", e, context);
            }
        }
    }
}
