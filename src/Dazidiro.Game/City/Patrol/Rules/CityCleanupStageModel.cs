/*
 * Keeps the economy of the patrol: it derives steps, cost and permissions from city data,
 * progress, crew power and fuel, and carries out a press. StartCleanup takes the fuel, processes
 * the rewards at once with their display held back by a task, signals the start and then adds
 * progress. ShowFeedbackForCleanup must follow when the animation is over: it completes that task
 * and tries to give the treasure. The constructor builds the reactive values in order of
 * dependence, then starts two tasks, one that sends out the crew and one that tries the treasure
 * once after loading.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Stats;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>What the patrol costs, how far it brings the player, and when a treasure is his.</summary>
public interface ICityCleanupStageModel
{
    IReadOnlyReactiveProperty<int> CurrentStageId { get; }
    IReadOnlyReactiveProperty<double> CleanupProgress { get; }

    /// <summary>Fuel for the next press.</summary>
    IReadOnlyReactiveProperty<double> CleanupCost { get; }

    /// <summary>Rounds that the next press pays for: never more than the treasure still needs.</summary>
    IReadOnlyReactiveProperty<int> ActualCleanupStep { get; }
    /// <summary>
    /// The player's choice before ActualCleanupStep caps it.
    /// </summary>
    IReadOnlyReactiveProperty<int> SelectedCleanupStep { get; }
    IReadOnlyReactiveProperty<bool> CanStartCleanup { get; }
    IReadOnlyReactiveProperty<double> RequiredCleanup { get; }
    IReadOnlyReactiveProperty<IReadOnlyList<TruckArchetype>> BonusArchetypes { get; }

    /// <summary>The player has come far enough in his junkyards.</summary>
    IReadOnlyReactiveProperty<bool> CanClaimCurrentTreasure { get; }
    IReadOnlyReactiveProperty<bool> CanDefeatBossBattle { get; }
    IObservable<Unit> OnCleanupStarted { get; }
    IObservable<Unit> OnGoToBattle { get; }

    /// <summary>Takes the fuel and pays for the press. The player sees his pay when the street is clean.</summary>
    void StartCleanup();

    /// <param name="index">Of 1, 2 or 5 rounds.</param>
    void SetCleanupStepIndex(int index);

    /// <summary>The street is clean: shows what the press has paid, and gives the treasure if it is reached.</summary>
    void ShowFeedbackForCleanup();
    bool TryGetFeedbackForCanNotStartCleanupReason(out string reason);
    void GotoBattle();
}

public interface ICityCleanupStageCheatModel
{
    void CompletePatrolProgress();
}

public sealed class CityCleanupStageModel : ICityCleanupStageModel, ICityCleanupStageCheatModel
{
    /// <summary>
    /// The player prefs store an index into this array, not the number of rounds. StepTabs shows
    /// the same numbers in the same order, so both must change together.
    /// </summary>
    static readonly int[] CleanupSteps = [1, 2, 5];

    readonly ICityCleanupDataProvider city;
    readonly ICityCleanupPersistence persistence;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly IStageMilestonePersistence milestones;
    readonly ICurrentStage currentStage;
    readonly IGameItemProcessorFacade rewards;
    readonly IRewardFeedbackModel rewardFeedback;
    readonly IParticlesEffectModel particles;
    readonly IPlayerPrefs playerPrefs;
    readonly ICurrencyModel fuel;
    readonly ReactiveProperty<int> selectedCleanupStep;
    readonly Subject<Unit> onCleanupStarted, onGoToBattle;
    /// <summary>
    /// Set from the first payment until the feedback is shown. Presses in between share it, so
    /// their pay appears together.
    /// </summary>
    TaskCompletionSource? streetIsClean;

    public CityCleanupStageModel(
        ICityCleanupDataProvider city, ICityCleanupPersistence persistence, ICityCleanupTruckCollectionModel crew, IMilestoneCollectionPersistence milestones,
        ICurrentStage currentStage, IGameItemProcessorFacade rewards, IRewardFeedbackModel rewardFeedback, IParticlesEffectModel particles,
        IStageCurrencyProvider currencies, IPlayerPrefs playerPrefs,
        ILoadingScreenModel loadingScreen, IOrlicketConvergeTracker convergeTracker, IDisposer disposer)
    {
        this.city = city;
        this.persistence = persistence;
        this.crew = crew;
        // The parameter holds the milestones of many stages; the field keeps only those of the
        // stage that is current now.
        this.milestones = milestones.GetOrAdd(currentStage.CurrentId.Value);
        this.currentStage = currentStage;
        this.rewards = rewards;
        this.rewardFeedback = rewardFeedback;
        this.particles = particles;
        this.playerPrefs = playerPrefs;
        fuel = currencies[CurrencyType.CityCleanupCurrency];
        onCleanupStarted = new Subject<Unit>().AddTo(disposer);
        onGoToBattle = new Subject<Unit>().AddTo(disposer);
        // A stored index outside the array is pulled to its nearest end: 7 selects 5 rounds and -1
        // selects 1.
        selectedCleanupStep = new ReactiveProperty<int>(CleanupSteps[Math.Clamp(playerPrefs.CityCleanupStepIndex, 0, CleanupSteps.Length - 1)]).AddTo(disposer);

        RequiredCleanup = city.Data.Select(data => data.RequiredCleanup).ToReactiveProperty().AddTo(disposer);
        BonusArchetypes = city.Data.Select(data => data.TruckArchetypes).ToReactiveProperty().AddTo(disposer);
        CanClaimCurrentTreasure = city.Data.Select(IsWithinReach).ToReactiveProperty().AddTo(disposer);
        // With 100 required, 70 done and a power of 12.9, 30 are missing and each round brings 12,
        // so 3 rounds are needed: a choice of 5 becomes 3, a choice of 2 stays. RequiredCleanup
        // must be assigned above this line, because the property object is taken here and not
        // looked up later.
        ActualCleanupStep = CleanupProgress.CombineLatest(RequiredCleanup, crew.AssignedTruckPowerSum, selectedCleanupStep,
            (progress, required, power, selected) => Math.Min(selected, StepsTo(required - progress, Math.Floor(power)))).ToReactiveProperty().AddTo(disposer);
        CleanupCostPerStep = city.Data.Select(data => data.CleanupCost).ToReactiveProperty().AddTo(disposer);
        CleanupCost = ActualCleanupStep.CombineLatest(CleanupCostPerStep, (steps, cost) => steps * cost).ToReactiveProperty().AddTo(disposer);
        // A crew with power below 1 has 0 steps and thus a cost of 0, which the first condition
        // refuses. The count is sent on subscription as well, otherwise CombineLatest would stay
        // silent until the crew changes.
        CanStartCleanup = CleanupCost.CombineLatest(fuel.Amount, crew.AssignedTruckIds.ObserveCountChanged(notifyCurrentCount: true),
            (cost, has, trucks) => cost > 0 && has >= cost && trucks > 0).ToReactiveProperty().AddTo(disposer);
        // Power equal to the recommendation is not enough.
        CanDefeatBossBattle = crew.AssignedTruckPowerSum.CombineLatest(city.Data, (power, data) => power > data.RecommendedPower).ToReactiveProperty()
            .AddTo(disposer);

        var end = disposer.CreateCancellationTokenSource();
        SendOutCrew(convergeTracker, disposer).Forget();
        LookForTreasure(loadingScreen, end.Token).Forget();
    }

    public IReadOnlyReactiveProperty<int> CurrentStageId => persistence.CurrentStageId;
    public IReadOnlyReactiveProperty<double> CleanupProgress => persistence.CleanupProgress;
    public IReadOnlyReactiveProperty<double> CleanupCost { get; }
    public IReadOnlyReactiveProperty<double> CleanupCostPerStep { get; }
    public IReadOnlyReactiveProperty<int> ActualCleanupStep { get; }
    public IReadOnlyReactiveProperty<int> SelectedCleanupStep => selectedCleanupStep;
    public IReadOnlyReactiveProperty<bool> CanStartCleanup { get; }
    public IReadOnlyReactiveProperty<double> RequiredCleanup { get; }
    public IReadOnlyReactiveProperty<IReadOnlyList<TruckArchetype>> BonusArchetypes { get; }
    public IReadOnlyReactiveProperty<bool> CanClaimCurrentTreasure { get; }
    public IReadOnlyReactiveProperty<bool> CanDefeatBossBattle { get; }
    public IObservable<Unit> OnCleanupStarted => onCleanupStarted;
    public IObservable<Unit> OnGoToBattle => onGoToBattle;

    public void StartCleanup()
    {
        if (!CanStartCleanup.Value) return;
        // Worked out before anything is paid or signalled, since ActualCleanupStep recalculates as
        // soon as progress or power changes. The last round counts in full: 3 rounds at a power of
        // 12.9 bring 36, so progress of 70 may reach 106 of 100.
        var gain = ActualCleanupStep.Value * Math.Floor(crew.AssignedTruckPowerSum.Value);
        // When the deduction fails, the press ends here without pay, signal or progress.
        if (!fuel.TryDeduct(CleanupCost.Value, EconomyTransactionSource.StartCityCleanup)) return;
        PayForCleanup();
        onCleanupStarted.OnNext(Unit.Default);
        // Subscribers run inside the OnNext above and therefore still read the progress from
        // before this press.
        persistence.CleanupProgress.Value += gain;
    }

    public void SetCleanupStepIndex(int index)
    {
        // Expects 0 to 2, a position in CleanupSteps: index 2 selects 5 rounds.
        playerPrefs.CityCleanupStepIndex = index;
        selectedCleanupStep.Value = CleanupSteps[index];
    }

    public void ShowFeedbackForCleanup()
    {
        // Completing the task releases the held rewards and counters; clearing the field lets the
        // next press begin a new hold. Without a press before it, only the treasure is tried.
        streetIsClean?.TrySetResult();
        streetIsClean = null;
        TryGiveTreasure();
    }

    public bool TryGetFeedbackForCanNotStartCleanupReason(out string reason)
    {
        reason = "";
        // Fuel is measured against a single round, because CleanupCost is 0 when the crew has no
        // power. It is asked first, so it is the reason given when both fuel and trucks are
        // lacking.
        if (fuel.Amount.Value < CleanupCostPerStep.Value) reason = LocalizationService.NotEnoughCurrency(CurrencyType.CityCleanupCurrency);
        else if (crew.AssignedTruckIds.Count == 0) reason = LocalizationService.Localize("CityCleanup.Panel.NoTruckAssigned");
        return reason.Length > 0;
    }

    public void GotoBattle() => onGoToBattle.OnNext(Unit.Default);

    public void CompletePatrolProgress()
    {
        // Fills the progress without taking fuel, and before the signal, so subscribers already
        // read the full value. The treasure itself still waits for ShowFeedbackForCleanup.
        persistence.CleanupProgress.Value = RequiredCleanup.Value;
        PayForCleanup();
        onCleanupStarted.OnNext(Unit.Default);
    }

    /// <summary>Whoever has enough already still pays for one round.</summary>
    static int StepsTo(double missing, double power) =>
        power <= 0 ? 0 : missing <= power ? 1 : (int)Math.Min(int.MaxValue, Math.Ceiling(missing / power));

    /// <summary>
    /// A later stage is enough whatever its milestones; in the required stage the highest completed
    /// milestone must lie beyond the required one. For stage 3 and milestone 10, stage 4 passes,
    /// and so does stage 3 with milestone 11, but not with 10. TryGiveTreasure calls this afresh,
    /// while CanClaimCurrentTreasure is recalculated only when the city data emits.
    /// </summary>
    bool IsWithinReach(CityCleanupData data)
    {
        var (dazidiro, milestone) = data.TreasureRequirements;
        var stage = (int)currentStage.CurrentId.Value;
        return data.IsTreasureGiven && (stage > dazidiro || stage == dazidiro && milestones.HighestCompletedMilestoneId.Value > milestone);
    }

    /// <summary>Whoever quits while his crew is busy has his pay all the same.</summary>
    void PayForCleanup()
    {
        // The hold must be in place before the rewards are processed below, or their display would
        // not wait for the street. An open hold is reused.
        if (streetIsClean is null)
        {
            streetIsClean = new();
            rewardFeedback.HoldUntil(streetIsClean.Task);
            particles.HoldCounters(streetIsClean.Task);
        }
        foreach (var reward in city.Data.Value.CleanupRewards) rewards.Process(new(RewardFeedbackType.CurrencyParticles, reward));
    }

    /// <summary>What the crew has done beyond the treasure is lost.</summary>
    void TryGiveTreasure()
    {
        // Kept in a local, so that the check and the reward use the same data even if the city
        // data changes on the way.
        var data = city.Data.Value;
        if (persistence.HasReceivedTreasure.Value || !IsWithinReach(data) || persistence.CleanupProgress.Value < data.RequiredCleanup) return;
        // Raised first, because the setters below notify subscribers at once: a nested call then
        // returns at the check above and cannot give the treasure twice.
        persistence.HasReceivedTreasure.Value = true;
        if (data.TreasureRewards is { } treasure) rewards.Process(new(RewardFeedbackType.Silent, treasure));
        // Reset before the number rises, so whoever reacts to the new treasure finds no old
        // progress.
        persistence.CleanupProgress.Value = 0;
        persistence.CurrentTreasureId.Value++;
        persistence.HasReceivedTreasure.Value = false;
    }

    async Task SendOutCrew(IOrlicketConvergeTracker convergeTracker, IDisposer disposer)
    {
        // Both the assignment and the first spawn wait for this. A crew that fits its slots is
        // left as it is.
        await convergeTracker.StartTracking();
        if (crew.AssignedTruckIds.Count > crew.TruckSlots) crew.AutoAssignTrucks(); // only now it is known who is the strongest
        // Emitting on subscription brings out the crew that is already assigned. The throttle
        // gathers changes that come close together into one spawn, and changes during a running
        // spawn are dropped.
        crew.AssignedTruckIds.ObserveContentChangeAsUnit(emitOnSubscribe: true).ThrottleFrame(1)
            .SubscribeAwait((_, _) => crew.SpawnTrucks(0), AwaitOperation.Drop).AddTo(disposer);
    }

    /// <summary>The player may have come far enough in his junkyard since he was last here.</summary>
    async Task LookForTreasure(ILoadingScreenModel loadingScreen, CancellationToken token)
    {
        // Gives a treasure that is already due without a further press, but not while the loading
        // screen is still offloading.
        await Wait.Until(() => !loadingScreen.IsOffloading, token);
        TryGiveTreasure();
    }
}
