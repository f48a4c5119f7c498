namespace Dazidiro.Savegames;

public sealed class ManagerCollectionSavegame : CollectionSavegame<ManagerSavegame>;

/// <summary>What the player has reached with a manager or a classic.</summary>
public class ManagerSavegame
{
    public int Id;
    public int Level;
    public int Rank;
    public bool IsUnlocked;
    public bool CanBeCollected;
    public int Copies;
    public bool DebutPerformed;
}
