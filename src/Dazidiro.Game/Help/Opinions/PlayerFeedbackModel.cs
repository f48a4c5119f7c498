using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <param name="StageId">From this yard on.</param>
/// <param name="MissionId">Once this job there is done, or a later one.</param>
/// <param name="Url">A form on the web; without one nobody is asked.</param>
/// <param name="Rewards">For opening it.</param>
[CreateSchema(Configuration = "PlayerFeedbackConfig")]
public sealed record PlayerFeedbackRemoteConfig(StageId StageId, int MissionId, string? Url, IReadOnlyList<RewardItem>? Rewards);

public interface IPlayerFeedbackModel
{
    string Url { get; }
    IReadOnlyList<IRewardItem> Rewards { get; }
}

/// <summary>Asks once what the player thinks, when he has seen enough to have an opinion.</summary>
public sealed class PlayerFeedbackModel(
    IStageMissionPersistenceProvider missions, IPlayerFeedbackPersistence persistence, ICurrentStage stage, IOpenPanelService panels,
    IRemoteConfigService remoteConfig, IDisposer disposer) : IPlayerFeedbackModel, IInitializable
{
    const string Key = "PlayerFeedbackConfig";

    readonly ICustomLifecycle configLifecycle = CustomLifecycle.Create(disposer);

    public string Url { get; private set; } = "";
    public IReadOnlyList<IRewardItem> Rewards { get; private set; } = [];

    public void Initialize()
    {
        if (persistence.HasShownPlayerFeedbackPanel.Value) return;
        remoteConfig.GetRemoteConfig(Key, () => new PlayerFeedbackRemoteConfig(StageId.Stage_2, MissionId: 2, WebLinks.FeedbackForm, Rewards: []))
            .Subscribe(Follow).AddTo(disposer);
    }

    void Follow(PlayerFeedbackRemoteConfig config)
    {
        (Url, Rewards) = (config.Url ?? "", config.Rewards ?? []);
        configLifecycle.Reset();
        if (!WebLinks.IsPage(Url) || stage.CurrentId.Value < config.StageId || persistence.HasShownPlayerFeedbackPanel.Value) return;
        missions.Current.CompletedMissions.ObserveAdd(emitExistingOnSubscribe: true).Where(added => added.Value >= config.MissionId).Take(1)
            .SubscribeBlind(Invite).AddTo(configLifecycle);
    }

    void Invite()
    {
        persistence.HasShownPlayerFeedbackPanel.Value = true;
        panels.EnqueuePanelSafe<PlayerFeedbackPanelView>(0);
    }
}
