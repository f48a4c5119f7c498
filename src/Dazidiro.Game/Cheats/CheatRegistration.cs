using Dazidiro.Engine.Composition;

namespace Dazidiro.Cheats;

/// <summary>Offers the cheats of its context in the console for as long as the context lives.</summary>
public sealed class CheatRegistration([Local] IReadOnlyList<ICheatContainer> containers, IDebugConsole console, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        foreach (var container in containers)
        {
            console.Add(container);
            disposer.OnDisposal(() => console.Remove(container));
        }
    }
}
