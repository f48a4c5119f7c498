using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Finds what can be pointed at now.</summary>
public sealed class TutorialAnchors(UiTree tree)
{
    const float Patience = 15, LooksEvery = 0.1f; // seconds

    public IEnumerable<GuideAnchor> GetAnchors(Enum location) =>
        Enum.GetValues<UiLayer>().SelectMany(layer => tree[layer].GetAll<GuideAnchor>()).Where(anchor => anchor.Location.Equals(location));

    public GuideAnchor? FindNow(Enum location, int? id) =>
        GetAnchors(location).FirstOrDefault(anchor => id is null || anchor.Id is null || anchor.Id == id);

    /// <summary>It may still be on its way to the screen.</summary>
    /// <exception cref="TimeoutException">It never came.</exception>
    public async Task<GuideAnchor> Find(Enum location, int? id, CancellationToken token)
    {
        for (var waited = 0f; waited < Patience; waited += LooksEvery)
        {
            if (FindNow(location, id) is { } found) return found;
            await Wait.UnscaledSeconds(LooksEvery, token);
        }
        throw new TimeoutException($"{location}{id} did not come to the screen");
    }
}
