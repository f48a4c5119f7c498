/*
 * Watches crew and heap and turns them into one battle state, which in turn drives everything
 * else. Initialize builds the streams: broken trucks and an empty heap are combined, the result
 * goes into battleState, and its changes stop or start the simulation, open panels or send the
 * crew home. A lost crew may be restored from outside, which brings the state back to InProgress
 * through the same streams. The fight's subscriptions hang on battleLifecycle and end with the
 * victory; the back button stays until the disposer goes.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Decides when the fight is over, and what comes then.</summary>
public sealed class CityCleanupBattleModel : IInitializable
{
    /// <summary>So long everybody may look at the empty corner.</summary>
    static readonly TimeSpan ClearedDelay = TimeSpan.FromSeconds(4.5);
    const float SpawnDelay = 0.3f;

    readonly ICityCleanupTruckCollectionModel crew;
    readonly ICityCleanupTrashpileModel heap;
    readonly EntityWorldRegistry world;
    readonly ICityCleanupDefeatModel defeat;
    readonly ICityCleanupPersistence persistence;
    readonly IPanelManagementService panels;
    readonly IBackButtonService backButton;
    readonly ILoadingScreenModel loadingScreen;
    readonly IDisposer disposer;
    readonly ICustomLifecycle battleLifecycle;
    readonly ReactiveProperty<State> battleState;
    /// <summary>
    /// Stays set after a restore, so the second loss goes straight to the patrol without another
    /// offer.
    /// </summary>
    bool hasFailedOnce;

    public CityCleanupBattleModel(
        ICityCleanupTruckCollectionModel crew, ICityCleanupTrashpileModel heap, EntityWorldRegistry world, ICityCleanupDefeatModel defeat,
        ICityCleanupPersistence persistence, IPanelManagementService panels, IBackButtonService backButton, ILoadingScreenModel loadingScreen,
        IDisposer disposer)
    {
        this.crew = crew;
        this.heap = heap;
        this.world = world;
        this.defeat = defeat;
        this.persistence = persistence;
        this.panels = panels;
        this.backButton = backButton;
        this.loadingScreen = loadingScreen;
        this.disposer = disposer;
        battleLifecycle = CustomLifecycle.Create(disposer);
        battleState = new ReactiveProperty<State>(State.InProgress).AddTo(disposer);
    }

    public enum State
    {
        InProgress = 0,
        Lost = 1,
        Won = 2,
    }

    public IReadOnlyReactiveProperty<State> BattleState => battleState;

    public void Initialize()
    {
        // The condition is built anew whenever the number of trucks changes, so trucks that spawn
        // later count too.
        var allBroken = crew.Models.ObserveCountChanged(notifyCurrentCount: true)
            .Select(_ => crew.Models.Select(truck => truck.RemainingDurability.Select(left => left <= 0))).Unwrap(all => all.CombineUsingAnd());
        var isGone = heap.RemainingTrashAmount.Select(left => left <= 0);
        // Written without the delay, so the win is on record 4.5 seconds before the state says
        // Won. A loss outweighs an empty heap here as well as in the state.
        allBroken.CombineLatest(isGone, (hasLost, hasWon) => hasWon && !hasLost)
            .Subscribe(hasWon => persistence.HasWonBattle.Value = hasWon).AddTo(battleLifecycle);
        allBroken.CombineLatest(isGone, (hasLost, hasWon) => hasLost || hasWon).IfTrue().SubscribeBlind(TakeBackQuestion).AddTo(battleLifecycle);
        // The first value is delayed too. CombineLatest waits for it, so battleState keeps its
        // initial InProgress until then.
        var cleared = isGone.Delay(ClearedDelay, MainThread.Scheduler);
        allBroken.CombineLatest(cleared, (hasLost, hasWon) => hasLost ? State.Lost : hasWon ? State.Won : State.InProgress)
            .ChannelTo(battleState).AddTo(battleLifecycle);
        // Subscribed ahead of the two outcomes, so the fight stands still before a panel opens.
        battleState.Select(state => state == State.InProgress).DistinctUntilChanged().Subscribe(SetInProgress).AddTo(battleLifecycle);
        battleState.Where(state => state == State.Lost).SubscribeBlind(OnBattleLost).AddTo(battleLifecycle);
        battleState.Where(state => state == State.Won).SubscribeBlind(FinishBattle).AddTo(battleLifecycle);
        crew.SpawnTrucks(SpawnDelay).Forget();
        backButton.OnBackButtonPressed.Subscribe(HandleBackButtonPressed).AddTo(disposer);
    }

    /// <summary>The player wants to leave. He is not asked once the heap is gone: its prize comes at once.</summary>
    public void HandleBackButtonPressed()
    {
        // The order counts: nothing closes while the level is being left, and a press that closes
        // a panel is used up by that.
        if (loadingScreen.IsOffloading || panels.TryCloseTopMostPanel() || heap.RemainingTrashAmount.Value <= 0) return;
        panels.OpenPanel<CityCleanupLeavePanelView>();
    }

    void TakeBackQuestion()
    {
        if (panels.IsPanelOpen(typeof(CityCleanupLeavePanelView))) panels.ClosePanel<CityCleanupLeavePanelView>();
    }

    void SetInProgress(bool inProgress)
    {
        world.Runner.SimulationTimeScale = inProgress ? 1 : 0;
        heap.IsTrashpileActive = inProgress;
        foreach (var truck in crew.Models) truck.IsActive = inProgress;
    }

    /// <summary>The crew may go on once.</summary>
    void OnBattleLost()
    {
        if (hasFailedOnce) defeat.ReturnToPatrol();
        else panels.OpenPanel<CityCleanupContinuePanelView>();
        hasFailedOnce = true;
    }

    void FinishBattle()
    {
        panels.OpenPanel<CityCleanupVictoryPanelView>();
        // Drops the streams above, so none of them writes HasWonBattle or battleState while the
        // prize is being settled.
        battleLifecycle.Reset();
    }
}
