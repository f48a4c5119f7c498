/*
 * Turns savegame text into an object, or builds a fresh savegame under a new GUID. A parsed one
 * has its null sections filled and then goes through MissingValues before it is handed out. An
 * exception on the way becomes a SavegameCreationError, so callers of Create see failures in the
 * promise.
 */
using System.Globalization;

namespace Dazidiro.Savegames;

public interface ISavegameFactory
{
    IPromise<Savegame, ILoadError> Create(SavegameJsonObject savegameJsonObject);
    Savegame CreateNew();
}

/// <summary>Makes the savegame that the game plays with: from the text of a current one, or a new one.</summary>
public sealed class SavegameFactory(
    ICurrentSavegameVersionProvider currentVersion, ISavegameJsonParser parser, ITimeService timeService, IBuildInfoProvider buildInfo) : ISavegameFactory
{
    public IPromise<Savegame, ILoadError> Create(SavegameJsonObject savegameJsonObject)
    {
        try
        {
            var savegame = parser.FromJson<Savegame>(savegameJsonObject.JsonString);
            // If Data itself is null, reflection throws here, and the catch turns that into a
            // creation error.
            FillMissingSections(savegame.Data);
            MissingValues.Mend(savegame);
            return Promise.Resolve<Savegame, ILoadError>(savegame);
        }
        catch (Exception e)
        {
            return SavegameCreationError.CreationError(e);
        }
    }

    public Savegame CreateNew()
    {
        // Invariant culture keeps the text of the build number the same whatever the computer's
        // language.
        var build = buildInfo.BuildNumber.ToString(CultureInfo.InvariantCulture);
        var metaData = new MetaDataSavegame
        {
            CreatedAtUtc = timeService.UtcNow,
            ClientVersionCreatedAt = buildInfo.Version,
            ClientBuildCreatedAt = build,
            ClientVersion = buildInfo.Version,
            ClientBuild = build,
        };
        return new(Guid.NewGuid().ToString(), currentVersion.Version, new(), metaData, new());
    }

    /// <summary>
    /// A null in the text can overwrite the default that a section's field initializer gave it.
    /// GetFields returns the public fields, and their types need a public parameterless constructor
    /// for Activator.
    /// </summary>
    static void FillMissingSections(SavegameData data)
    {
        foreach (var section in typeof(SavegameData).GetFields())
            if (section.GetValue(data) is null)
                section.SetValue(data, Activator.CreateInstance(section.FieldType));
    }
}
