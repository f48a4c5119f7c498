namespace Dazidiro.Savegames;

/// <summary>What happened to each letter, by its id. Ids stay after the letter has gone.</summary>
public sealed class NewsSavegame
{
    public HashSet<string> DismissedNews = [];
    public HashSet<string> ReadNews = [];
    public HashSet<string> ClaimedNews = [];
    public Dictionary<string, DateTime> DismissAtUtc = [];
}
