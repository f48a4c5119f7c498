/*
 * Keeps horns and chimneys, each under its station's id for lookup and in a reactive collection
 * that tells subscribers who comes and goes. The public methods only choose the pair of stores;
 * Register and Unregister do the work for both kinds and report a wrong call to the log instead of
 * throwing.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Simulation;

public sealed class CannonRegistry(ILogger logger) : ICannonRegistry
{
    readonly Dictionary<int, ICannonView> cannonsByDropOffId = [];
    readonly Dictionary<int, ICannonTargetView> targetsByRecycleId = [];
    readonly ReactiveCollection<ICannonView> cannons = [];
    readonly ReactiveCollection<ICannonTargetView> targets = [];

    public IReadOnlyReactiveCollection<ICannonView> Cannons => cannons;
    public IReadOnlyReactiveCollection<ICannonTargetView> Targets => targets;

    public bool TryGetCannon(int dropOffId, [MaybeNullWhen(false)] out ICannonView cannon) => cannonsByDropOffId.TryGetValue(dropOffId, out cannon);
    public bool TryGetTarget(int recycleId, [MaybeNullWhen(false)] out ICannonTargetView target) => targetsByRecycleId.TryGetValue(recycleId, out target);

    public void RegisterCannon(ICannonView view) => Register(cannonsByDropOffId, cannons, view.DropOffStationId, view);
    public void UnregisterCannon(ICannonView view) => Unregister(cannonsByDropOffId, cannons, view.DropOffStationId, view);
    public void RegisterTarget(ICannonTargetView view) => Register(targetsByRecycleId, targets, view.RecycleStationId, view);
    public void UnregisterTarget(ICannonTargetView view) => Unregister(targetsByRecycleId, targets, view.RecycleStationId, view);

    void Register<T>(Dictionary<int, T> byId, ReactiveCollection<T> all, int id, T view)
    {
        // The id goes in before the announcement, so a subscriber told of a view can already look
        // it up. If the id is taken, the first view stays, and the second is neither stored nor
        // announced.
        if (byId.TryAdd(id, view)) all.Add(view);
        else logger.Error("{0} with Id={1} has already been registered.", typeof(T).Name, id);
    }

    void Unregister<T>(Dictionary<int, T> byId, ReactiveCollection<T> all, int id, T view)
    {
        // The id goes first, so whoever hears of the departure no longer finds it. An unknown id
        // leaves both stores as they were.
        if (byId.Remove(id)) all.Remove(view);
        else logger.Error("{0} with Id={1} has not been registered.", typeof(T).Name, id);
    }
}
