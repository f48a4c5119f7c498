/*
 * Stores timed boosts by creation time and full duration; neither an end nor a remaining time is
 * kept.
 */
namespace Dazidiro.Savegames;

public sealed class TimedBoostCollectionSavegame : CollectionSavegame<TimedBoostSavegame>;

public sealed class TimedBoostSavegame
{
    public int Id;
    public TimedBoostType Type;
    public DateTime CreationTime;

    /// <summary>In seconds, with every extension.</summary>
    public double FullDuration;
}
