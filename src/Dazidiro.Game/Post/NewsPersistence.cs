/*
 * Records in the savegame, by letter id, what was read, claimed and dismissed, and when a letter
 * may go. NewsItemModel loads its state from here and writes each change back; entries leave
 * through Reset alone.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Post;

/// <summary>What happened to each letter.</summary>
public interface INewsPersistence
{
    void MarkNewsAsDismissed(string id);
    bool IsNewsDismissed(string id);
    void MarkNewsAsRead(string id);
    bool IsNewsRead(string id);
    void MarkRewardAsClaimed(string id);
    bool IsRewardClaimed(string id);

    /// <summary>The first time that is set for a letter stays.</summary>
    void SetDismissAtUtc(string id, DateTime time);

    /// <summary>The earliest date if none is set.</summary>
    DateTime GetDismissAtUtc(string id);
}

public interface ICheatNewsPersistence
{
    void Reset();
}

public sealed class NewsPersistence(NewsSavegame savegame) : INewsPersistence, ICheatNewsPersistence
{
    public void MarkNewsAsDismissed(string id) => savegame.DismissedNews.Add(id);
    public bool IsNewsDismissed(string id) => savegame.DismissedNews.Contains(id);
    public void MarkNewsAsRead(string id) => savegame.ReadNews.Add(id);
    public bool IsNewsRead(string id) => savegame.ReadNews.Contains(id);
    public void MarkRewardAsClaimed(string id) => savegame.ClaimedNews.Add(id);
    public bool IsRewardClaimed(string id) => savegame.ClaimedNews.Contains(id);
    /// <summary>
    /// TryAdd leaves an existing date alone, so opening a letter again does not prolong its stay.
    /// </summary>
    public void SetDismissAtUtc(string id, DateTime time) => savegame.DismissAtUtc.TryAdd(id, time);
    /// <summary>
    /// DateTime.MinValue stands for no date, and NewsItemModel checks for it before comparing.
    /// </summary>
    public DateTime GetDismissAtUtc(string id) => savegame.DismissAtUtc.GetValueOrDefault(id, DateTime.MinValue);

    /// <summary>
    /// Models already created keep their values and need their own Reset.
    /// </summary>
    public void Reset()
    {
        savegame.ReadNews.Clear();
        savegame.ClaimedNews.Clear();
        savegame.DismissedNews.Clear();
        savegame.DismissAtUtc.Clear();
    }
}
