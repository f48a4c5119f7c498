namespace Dazidiro.Savegames;

/// <summary>A savegame that can be edited, and the version that it was stored in.</summary>
public sealed record MigrationObject(JsonMigrationObject JsonMigrationObject, int Version);

public interface IMigrationObjectCreator
{
    IPromise<MigrationObject, ILoadError> Create(SavegameJsonObject savegameJsonObject);
}

public sealed class MigrationObjectCreator : IMigrationObjectCreator
{
    public IPromise<MigrationObject, ILoadError> Create(SavegameJsonObject savegameJsonObject)
    {
        try
        {
            // Nothing protects the head of a file, so the packed document must say the same.
            var savegame = new JsonMigrationObject(savegameJsonObject.JsonString);
            return savegame.GetInt("Version") == savegameJsonObject.Version
                ? Promise.Resolve<MigrationObject, ILoadError>(new(savegame, savegameJsonObject.Version))
                : SavegameLoadingMigrationError.JsonMigrationConversionFailed();
        }
        catch (Exception)
        {
            return SavegameLoadingMigrationError.JsonMigrationConversionFailed();
        }
    }
}
