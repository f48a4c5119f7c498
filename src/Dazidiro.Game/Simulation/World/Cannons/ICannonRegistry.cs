using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Simulation;

/// <summary>The horns of the sorters and what they aim at. They only show what the distribution does.</summary>
public interface ICannonRegistry
{
    IReadOnlyReactiveCollection<ICannonView> Cannons { get; }
    IReadOnlyReactiveCollection<ICannonTargetView> Targets { get; }
    bool TryGetCannon(int dropOffId, [MaybeNullWhen(false)] out ICannonView cannon);
    bool TryGetTarget(int recycleId, [MaybeNullWhen(false)] out ICannonTargetView target);
    void RegisterCannon(ICannonView view);
    void UnregisterCannon(ICannonView view);
    void RegisterTarget(ICannonTargetView view);
    void UnregisterTarget(ICannonTargetView view);
}
