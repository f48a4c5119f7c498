namespace Dazidiro.Savegames;

public sealed class ManagerCollectionSavegame : CollectionSavegame<ManagerSavegame>;

public sealed class ManagerSavegame
{
    public int Id;
    public int Level;
    public int Rank;
    public bool IsUnlocked;
    public bool CanBeCollected;
    public int Copies;
    public bool DebutPerformed;
}
