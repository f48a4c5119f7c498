using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Events;
using Dazidiro.Inventory;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.App;

// In the place of services that the game can start without: each says at once that all is well.

/// <summary>He was not asked yet.</summary>
sealed class UnaskedConsent : IDataPrivacyService
{
    public bool HasConsentStatusStored => false;
    public bool HasConsentPBPersonalizedContent => false;
    public IObservable<Unit> OnPrivacyStateChanged { get; } = Observable.Never<Unit>();
}

/// <summary>Nobody looks where the player is.</summary>
sealed class UnknownPlace : IGeoLocationProvider
{
    public Task<string> GetCountryCode() => Task.FromResult("");
}

sealed class ShippedContentOnly : IRemoteContentInitializer, IQuorrelContentSetupService
{
    public Task Initialize() => Task.CompletedTask;
    public Task<bool> Setup() => Task.FromResult(true);
}

sealed class UnheardMarketing : IAttributionKitAnalyticsProvider
{
    public void TrackEvent(string name, IReadOnlyDictionary<string, string>? payload) { }
}

/// <summary>They are over after a frame, and nobody has to pay for being without them.</summary>
sealed class NoCommercials : IRewardedVideoCollectionModel, IInterstitialAdService, INoAdsModel
{
    public Task<InterstitialAdResult> PlayAd(InterstitialAdLocation adLocation) => Task.FromResult(InterstitialAdResult.Skipped);

    public IReadOnlyReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);
    public IRewardedVideoModel this[AdLocation adLocation] => new Commercial(adLocation);

    sealed record Commercial(AdLocation AdLocation) : IRewardedVideoModel
    {
        public IReadOnlyReactiveProperty<bool> IsAvailable { get; } = new ReactiveProperty<bool>(true);

        public async Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object> context, CancellationToken cancellationToken)
        {
            await Wait.Frames(1, cancellationToken);
            return new(RewardedVideoResult.Finished);
        }
    }
}

sealed class NoTutorials : ITutorialResolver
{
    public IReadOnlyReactiveProperty<bool> IsAnyRunning { get; } = new ReactiveProperty<bool>(false);
}

/// <summary>Nobody has anything to say.</summary>
sealed class NoDialogs : IDialogTriggerMonitoringModel
{
    public IReadOnlyReactiveProperty<bool> IsAnyRunning { get; } = new ReactiveProperty<bool>(false);
    public Task StartDialog(int dialogId) => Task.CompletedTask;
}

/// <summary>Its first block is still to come.</summary>
sealed class NoCityCleanup : ICityCleanupPersistence
{
    public IReadOnlyReactiveProperty<int> CurrentStageId { get; } = new ReactiveProperty<int>(0);
}

/// <summary>It begins anew with every visit.</summary>
sealed class NoEvent(ICurrentStage currentStage) : IEventDazidiroModel
{
    public StageId StageId { get; } = currentStage.CurrentId.Value;
    public IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; } =
        new ReactiveProperty<MilestoneSavegame>(new() { Id = MilestoneSavegame.UninitializedId });
}

/// <summary>Nobody explains missions, so they are there from the start.</summary>
sealed class FirstMissionSlot(IGameItemCollectionModel gameItems) : IInitializable
{
    public void Initialize()
    {
        var slots = gameItems[GameItemType.MissionSlot, 0];
        if (!slots.HasAny.Value) slots.SetAmount(1);
    }
}
