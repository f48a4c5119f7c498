using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Finds what can be pointed at.</summary>
public interface ITutorialArrowResolver
{
    /// <summary>All that is on the screen now.</summary>
    IEnumerable<GuideAnchor> GetAnchors(Enum location);

    /// <param name="id">Which one of several; any if not given.</param>
    /// <returns>Null if it is not on the screen.</returns>
    GuideAnchor? GetAnchor(Enum location, int? id);

    /// <summary>It may still be on its way to the screen.</summary>
    /// <exception cref="TimeoutException">It never came.</exception>
    Task<GuideAnchor> WaitForAnchor(Enum location, int? id, CancellationToken token);
}

public sealed class TutorialArrowResolver(UiTree tree) : ITutorialArrowResolver
{
    const float Patience = 15, LooksEvery = 0.1f; // seconds

    public IEnumerable<GuideAnchor> GetAnchors(Enum location) =>
        Enum.GetValues<UiLayer>().SelectMany(layer => tree[layer].GetAll<GuideAnchor>()).Where(anchor => anchor.Location.Equals(location));

    public GuideAnchor? GetAnchor(Enum location, int? id) =>
        GetAnchors(location).FirstOrDefault(anchor => id is null || anchor.Id is null || anchor.Id == id);

    public async Task<GuideAnchor> WaitForAnchor(Enum location, int? id, CancellationToken token)
    {
        for (var waited = 0f; waited < Patience; waited += LooksEvery)
        {
            if (GetAnchor(location, id) is { } found) return found;
            await Wait.UnscaledSeconds(LooksEvery, token);
        }
        throw new TimeoutException($"{location}{id} did not come to the screen");
    }
}
