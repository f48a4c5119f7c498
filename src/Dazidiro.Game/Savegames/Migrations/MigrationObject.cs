using Newtonsoft.Json;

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
            return Promise.Resolve<MigrationObject, ILoadError>(new(new(savegameJsonObject.JsonString), savegameJsonObject.Version));
        }
        catch (JsonException)
        {
            return SavegameLoadingMigrationError.JsonMigrationConversionFailed();
        }
    }
}
