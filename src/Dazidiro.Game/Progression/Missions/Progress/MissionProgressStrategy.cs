using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.Progression;

/// <summary>What all ways of counting have in common. A mission whose data does not fit fails in the constructor.</summary>
public abstract class MissionProgressStrategy : IMissionProgressStrategy
{
    readonly ReactiveProperty<string> missionDescription;
    readonly ReactiveProperty<bool> isCompleted;
    readonly ReactiveProperty<(double Current, double Required)> progress;
    readonly IMissionDataProvider missionDataProvider;

    /// <param name="missionLifecycle">Ends with the mission; everything that is subscribed for it belongs there.</param>
    protected MissionProgressStrategy(IMissionProgressPersistence persistence, IMissionDataProvider missionDataProvider, IDisposer missionLifecycle)
    {
        this.missionDataProvider = missionDataProvider;
        Persistence = persistence;
        MissionLifecycle = missionLifecycle;
        Data = missionDataProvider.GetMissionData(persistence.MissionId)
            ?? throw new KeyNotFoundException($"This junkyard has no mission {persistence.MissionId}");
        missionDescription = new ReactiveProperty<string>("").AddTo(missionLifecycle);
        isCompleted = new ReactiveProperty<bool>().AddTo(missionLifecycle);
        progress = new ReactiveProperty<(double, double)>((0, Data.RequiredAmount)).AddTo(missionLifecycle);
    }

    public IReadOnlyReactiveProperty<string> MissionDescription => missionDescription;
    public IReadOnlyReactiveProperty<bool> IsCompleted => isCompleted;
    public IReadOnlyReactiveProperty<(double Current, double Required)> Progress => progress;

    protected MissionsSheet.Row Data { get; }
    protected IMissionProgressPersistence Persistence { get; }
    protected IDisposer MissionLifecycle { get; }

    protected T ParseComponent<T>() where T : struct, Enum => Enum.Parse<T>(Data.RequiredComponent);
    protected int ParseSubtype() => int.Parse(Data.RequiredSubtype, CultureInfo.InvariantCulture);

    /// <param name="values">For the placeholders of the description; asked again in another language.</param>
    protected void Describe(Func<object[]> values) => LocalizationService.Synchronise(
        () => string.Format(LocalizationService.Culture, LocalizationService.GetMissionDescription(missionDataProvider.GetMissionType(Data)), values()),
        MissionLifecycle)
        .ChannelTo(missionDescription).AddTo(MissionLifecycle);

    /// <summary>Done when so much is reached as the mission asks for.</summary>
    protected void Follow(IObservable<double> current) => Follow(current, current.Select(value => value >= Data.RequiredAmount));

    protected void Follow(IObservable<double> current, IObservable<bool> completed)
    {
        current.Subscribe(value => progress.Value = (value, Data.RequiredAmount)).AddTo(MissionLifecycle);
        completed.ChannelTo(isCompleted).AddTo(MissionLifecycle);
    }

    /// <summary>For what is either done or not.</summary>
    protected void Follow(IObservable<bool> completed)
    {
        completed.Subscribe(value => progress.Value = (value ? 1 : 0, 1)).AddTo(MissionLifecycle);
        completed.ChannelTo(isCompleted).AddTo(MissionLifecycle);
    }

    /// <summary>Adds up what comes from now on, also across restarts.</summary>
    protected void Accumulate(IObservable<double> gains)
    {
        gains.Subscribe(gain => Persistence.AccumulatedValue.Value += gain).AddTo(MissionLifecycle);
        Follow(Persistence.AccumulatedValue);
    }
}
