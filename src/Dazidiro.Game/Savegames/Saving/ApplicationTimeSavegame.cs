namespace Dazidiro.Savegames;

public sealed class ApplicationTimeSavegame
{
    /// <summary>By the computer's clock, wherever a tester may have put the game's.</summary>
    public SerializableTimestamp LastSavedTimeStamp = new();
}
