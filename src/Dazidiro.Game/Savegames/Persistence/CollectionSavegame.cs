namespace Dazidiro.Savegames;

/// <summary>A section, or a part of one, that holds a list of records.</summary>
public class CollectionSavegame<T>
{
    public List<T> Savegames = [];
}
