namespace Dazidiro.Savegames;

/// <summary>Writes and reads everything that is saved, strictly: a member that its type does not know is an error.</summary>
public interface ISavegameJsonParser
{
    string ToJson(ISavegame savegame);
    string ToJson(object value);
    T FromJson<T>(string json);
}
