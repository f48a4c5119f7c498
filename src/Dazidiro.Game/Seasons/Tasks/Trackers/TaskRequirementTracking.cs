/*
 * Turns a task's type into a tracker that counts progress, and holds what the trackers have in
 * common. TaskRequirementTrackingFactory looks up the factory for the type and lets it build the
 * tracker. StartTrackingProgress then subscribes to game events through Count or Add, both of
 * which end in TryIncrease, the one place here that writes the stored progress. Trackers derived
 * from GuidingTaskRequirementTrackingModel also answer FindWay, from which CanFocus and Focus both
 * follow. The subscriptions live as long as the disposer handed to StartTrackingProgress.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <param name="Max">No more than this is counted.</param>
public sealed record TaskRequirementDto(TaskType Type, TaskComponent Component, double Max);

public interface ITaskRequirementFocusModel
{
    bool CanFocus { get; }
    void Focus();
}

/// <summary>Counts what a task asks for, and knows where it is done.</summary>
public interface ITaskRequirementTrackingModel : ITaskRequirementFocusModel
{
    bool ShouldShowProgress { get; }

    /// <param name="progressDisposer">Ends the counting. What happens until the next start is not counted.</param>
    void StartTrackingProgress(IDisposer progressDisposer);

    string GetDescription(double requiredAmount);
}

/// <summary>For tasks that need to know nothing of their row.</summary>
public interface ITaskRequirementTrackingModelFactory : IFactory<ITaskRequirementPersistence, ITaskRequirementTrackingModel>
{
    TaskType Type { get; }
}

public interface ITaskRequirementTrackingModelDtoFactory : IFactory<TaskRequirementDto, ITaskRequirementPersistence, ITaskRequirementTrackingModel>
{
    TaskType Type { get; }
}

public interface ITaskRequirementTrackingFactory
{
    /// <exception cref="KeyNotFoundException">Nobody counts this here.</exception>
    ITaskRequirementTrackingModel Create(ITaskRequirementPersistence persistence, TaskType type, TaskRequirementDto requirementDto);
}

/// <summary>
/// Two kinds of factories are kept apart because one needs only the persistence and the other the
/// task's data too. Both lists are turned into dictionaries at construction, so two factories of
/// one list with the same type throw there and not at the first task.
/// </summary>
public sealed class TaskRequirementTrackingFactory(
    IReadOnlyList<ITaskRequirementTrackingModelFactory> factories, IReadOnlyList<ITaskRequirementTrackingModelDtoFactory> dtoFactories)
    : ITaskRequirementTrackingFactory
{
    /// <summary>
    /// In this initialiser the name on the right means the constructor parameter; in Create it
    /// means this field.
    /// </summary>
    readonly Dictionary<TaskType, ITaskRequirementTrackingModelFactory> factories = factories.ToDictionary(factory => factory.Type);
    readonly Dictionary<TaskType, ITaskRequirementTrackingModelDtoFactory> dtoFactories = dtoFactories.ToDictionary(factory => factory.Type);

    /// <summary>
    /// A factory that needs no task data wins if both dictionaries know the type. The second lookup
    /// uses the indexer, so a type unknown to both throws the KeyNotFoundException the interface
    /// promises.
    /// </summary>
    public ITaskRequirementTrackingModel Create(ITaskRequirementPersistence persistence, TaskType type, TaskRequirementDto requirementDto) =>
        factories.TryGetValue(type, out var factory) ? factory.Create(persistence) : dtoFactories[type].Create(requirementDto, persistence);
}

/// <summary>What all kinds of counting share.</summary>
public abstract class TaskRequirementTrackingModel(TaskRequirementDto task, ITaskRequirementPersistence persistence, ILogger logger)
    : ITaskRequirementTrackingModel
{
    /// <summary>Each tracker's own, bound with the others of its level: the type says which tasks it gets.</summary>
    public abstract class TrackerFactory<TTracker>(TaskType type, CustomFactory factory)
        : CustomFactory<TaskRequirementDto, ITaskRequirementPersistence, ITaskRequirementTrackingModel, TTracker>(factory),
            ITaskRequirementTrackingModelDtoFactory
        where TTracker : class, ITaskRequirementTrackingModel
    {
        public TaskType Type => type;
    }

    /// <summary>
    /// These hand the constructor's arguments on to derived trackers, so that they need not capture
    /// the same parameters a second time.
    /// </summary>
    protected TaskRequirementDto Task => task;
    protected TaskComponent Component => task.Component;
    protected ILogger Logger => logger;
    protected string ComponentName => LocalizationService.Localize(LocalizationService.GetTaskComponentTypeNameLocaKey(Component));

    public virtual bool ShouldShowProgress => true;
    public virtual bool CanFocus => false;
    public virtual void Focus() { }
    public abstract void StartTrackingProgress(IDisposer progressDisposer);

    /// <summary>
    /// The key and the values come from two virtual members, so a tracker can change its wording
    /// without touching the localisation call.
    /// </summary>
    public string GetDescription(double requiredAmount) =>
        LocalizationService.Localize(DescriptionKey, DescriptionValues(requiredAmount));

    protected virtual string DescriptionKey => LocalizationService.GetTaskDescriptionLocaKey(task.Type);

    /// <summary>
    /// The order matters, as the texts get the values by position: first the required amount, then
    /// the localised component name.
    /// </summary>
    protected virtual object[] DescriptionValues(double requiredAmount) => [requiredAmount, ComponentName];

    /// <summary>
    /// Each event counts as one, whatever value it carries. Use Add where the value itself is the
    /// amount.
    /// </summary>
    protected void Count<T>(IObservable<T> events, IDisposer disposer) => events.SubscribeBlind(() => TryIncrease(1)).AddTo(disposer);
    protected void Add(IObservable<double> amounts, IDisposer disposer) => amounts.Subscribe(TryIncrease).AddTo(disposer);

    protected void TryIncrease(double amount)
    {
        // Nothing is added once the day's task has been collected. Otherwise the sum stops at the
        // maximum: with 14 stored, 10 added and a Max of 20, the result is 20, not 24.
        if (!persistence.HasCollectedOnCurrentDay.Value) persistence.Current.Value = Math.Min(persistence.Current.Value + amount, task.Max);
    }

    protected void LogUnknownComponent() => logger.Error("Can't track task progress for TaskType={0} and TaskComponent={1}", task.Type, Component);
}

/// <summary>One whose tasks may be done at a place.</summary>
public abstract class GuidingTaskRequirementTrackingModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, ITutorialResolver tutorials, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    /// <summary>
    /// The way is looked up anew at each call, so the answer follows the state of the game. FindWay
    /// must therefore only return the action and not carry it out, or merely asking would move the
    /// player.
    /// </summary>
    public override bool CanFocus => FindWay() is not null;

    public override void Focus()
    {
        // A running tutorial keeps the player where they are. CanFocus does not look at this, so
        // it may be true while Focus does nothing.
        if (tutorials.IsAnyRunning.Value) return;
        // The way is looked up again here, since it may have gone since CanFocus was asked. A
        // missing way is logged as an error only if the tracker does not expect that to happen.
        if (FindWay() is { } way) way();
        else if (!MayLead) Logger.Error("Can't Focus for TaskType={0} and TaskComponent={1}", Task.Type, Component);
    }

    /// <summary>Whether there can be a way at another time.</summary>
    protected virtual bool MayLead => false;

    /// <summary>
    /// Returns the action that leads to the place, or null if there is none at the moment.
    /// </summary>
    protected abstract Action? FindWay();
}

public static class TaskComponentExtensions
{
    /// <summary>
    /// Components that name no currency, such as Stations, give an empty optional instead of
    /// throwing, so the caller decides what to do about them.
    /// </summary>
    public static IOptional<CurrencyType> ToCurrencyType(this TaskComponent component) => component switch
    {
        TaskComponent.Cash => Optional.Of(CurrencyType.Cash),
        TaskComponent.PremiumCurrency => Optional.Of(CurrencyType.Premium),
        TaskComponent.InvestmentCurrency => Optional.Of(CurrencyType.InvestmentCurrency),
        TaskComponent.SuperTruckCurrency => Optional.Of(CurrencyType.SuperTruckCurrency),
        TaskComponent.ManagerCurrency => Optional.Of(CurrencyType.ManagerCurrency),
        TaskComponent.CityCleanupCurrency => Optional.Of(CurrencyType.CityCleanupCurrency),
        _ => Optional.Empty<CurrencyType>(),
    };

    /// <summary>
    /// Gacha is the one component that maps to an item type here; the others give an empty
    /// optional.
    /// </summary>
    public static IOptional<GameItemType> ToGameItemType(this TaskComponent component) =>
        component == TaskComponent.Gacha ? Optional.Of(GameItemType.Gacha) : Optional.Empty<GameItemType>();
}
