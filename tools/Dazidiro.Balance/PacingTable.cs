/*
 * Turns one played yard into a printed line whose columns follow Header, so widths in RowOf and
 * words in Header have to change together.
 */
namespace Dazidiro.Balance.Tool;

/// <summary>How a yard feels: how long it takes, how long one waits, and what holds it up.</summary>
static class PacingTable
{
    public const string Header = "yard  minutes  goal  purchases  9 in 10 waits, s  longest  can buy  without helpers  weakest link; minutes of milestones";

    public static string RowOf(YardCurve yard, Player player, Player alone)
    {
        var (log, waits) = (player.Log, player.Log.Select(step => step.Wait).Order().ToArray());
        var weakest = log.GroupBy(step => step.Weakest).Select(link => (Name: link.Key, Share: link.Sum(step => step.Wait) / player.Time))
            .Where(link => link.Share > 0.01).Select(link => $"{link.Name} {link.Share:0%}");
        // Time the lone player needs to collect as much, over the helped player's; if he never
        // gets there his whole run counts, so the factor is then a lower bound.
        var slower = (alone.Log.Find(step => step.Counts["Collect"] >= log[^1].Counts["Collect"])?.Time ?? alone.Time) / player.Time;
        // With 50 purchases the 9 in 10 wait is entry 45 of the sorted waits.
        return $"{yard.Id,4}{player.Time / 60,9:0}{yard.Minutes,6}{waits.Length,11}{waits[waits.Length * 9 / 10],18:0}{waits[^1],9:0} "
            + $"{1 - log.Sum(step => step.Idle) / player.Time,8:0%}{slower,16:0.00} x  {string.Join(", ", weakest)}; "
            + string.Join(' ', player.MilestoneTimes.Select(time => $"{time / 60:0}"));
    }
}
