/*
 * Turns the saved season into a live one and republishes its state for the rest of the game. A new
 * value of the persistence's CurrentPersistence rebuilds Current; State then switches over to that
 * season's own state, and HasSeasonInActiveState is derived from State. The three are therefore
 * assigned in that order in the constructor.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

/// <summary>The season of the moment.</summary>
public interface ISeasonPassFeatureModel
{
    IReadOnlyReactiveProperty<IOptional<ISeasonPassModel>> Current { get; }
    IReadOnlyReactiveProperty<bool> HasSeasonInActiveState { get; }

    /// <summary>Inactive without a season.</summary>
    IReadOnlyReactiveProperty<EventState> State { get; }
}

public sealed class SeasonPassFeatureModel : ISeasonPassFeatureModel
{
    public SeasonPassFeatureModel(
        ISeasonPassFeaturePersistence persistence, IFactory<ISeasonPassPersistence, IDisposer, ISeasonPassModel> seasons, IDisposer disposer)
    {
        var seasonLifecycle = CustomLifecycle.Create(disposer);
        IReadOnlyReactiveProperty<EventState> inactive = new ReactiveProperty<EventState>(EventState.Inactive);
        Current = persistence.CurrentPersistence.Select(saved =>
        {
            // One lifecycle serves one season after another: it must be reset before the next
            // season is created with it, or the old season's subscriptions would go on.
            seasonLifecycle.Reset();
            return saved.Select(present => seasons.Create(present, seasonLifecycle));
        }).ToReactiveProperty().AddTo(disposer);
        State = Current.Select(season => season.Match(present => present.State, () => inactive)).Switch().ToReactiveProperty().AddTo(disposer);
        HasSeasonInActiveState = State.Select(state => state == EventState.Active).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IOptional<ISeasonPassModel>> Current { get; }
    public IReadOnlyReactiveProperty<bool> HasSeasonInActiveState { get; }
    public IReadOnlyReactiveProperty<EventState> State { get; }
}
