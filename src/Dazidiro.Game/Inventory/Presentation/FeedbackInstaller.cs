/*
 * Binds the chain that shows rewards: the model queues them, the aggregator arranges them, the
 * factory picks a command, and the item models reach the panels.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Inventory;

/// <summary>Game context.</summary>
public sealed class FeedbackInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<DefaultFeedbackItemModel>();
        binder.Bind<ToolboxFeedbackItemModel>();
        binder.Bind<FeedbackVisualsCommandFactory>();
        binder.Bind<RewardFeedbackAggregator>();
        binder.Bind<RewardFeedbackModel>();
    }
}
