/*
 * Debug page that starts boosts of a chosen type and length and lists the existing ones, four at a
 * time. The previews share one page number and look up their boost anew on each read.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Economy;

[Category("Timed Boosts")]
public sealed class TimedBoostsCheatContainer(ITimedBoostCollectionModel boosts) : ICheatContainer
{
    const int PageSize = 4;

    int page;

    [Sort(0)] public TimedBoostType Type { get; set; }

    /// <summary>In seconds.</summary>
    [Sort(1), Range(0, 1_000_000)] public double Duration { get; set; } = 30;

    [Sort(3)] public string BoostPreview0 => Preview(0);
    [Sort(4)] public string BoostPreview1 => Preview(1);
    [Sort(5)] public string BoostPreview2 => Preview(2);
    [Sort(6)] public string BoostPreview3 => Preview(3);

    [Sort(2)] public void Schedule() => boosts.CreateBoost(Type, TimeSpan.FromSeconds(Duration));
    [Sort(7)] public void NextPage() => page++;
    [Sort(8)] public void PreviousPage() => page--;

    /// <summary>
    /// Page 1, place 2 shows element 6. An index past the end, or a negative one after paging back
    /// from page 0, gives null and so a dash.
    /// </summary>
    string Preview(int place) => boosts.All.ElementAtOrDefault(page * PageSize + place) switch
    {
        null => "-",
        { IsExhausted: true } boost => $"[{boost.Id}] : {boost.Type}, exhausted",
        var boost => $"[{boost.Id}] : {boost.Type}, ends in {boost.RemainingTime.Value.TotalSeconds:0}s",
    };
}
