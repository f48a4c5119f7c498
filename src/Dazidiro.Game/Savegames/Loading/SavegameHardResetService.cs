/*
 * Turns the error of a migration that gave up into a fresh savegame, which keeps the reset history
 * of the discarded one and adds an entry for this reset. SavegameLoaderService chains it behind
 * its loading steps, so other errors must pass through unchanged.
 */
namespace Dazidiro.Savegames;

public interface ISavegameHardResetService
{
    /// <summary>Starts anew if a migration demands it; any other error stays one.</summary>
    IPromise<Savegame, ILoadError> TryCatchHardResetError(ILoadError error);
}

public sealed class SavegameHardResetService(ISavegameFactory factory, ICurrentSavegameVersionProvider currentVersion, ITimeService timeService)
    : ISavegameHardResetService
{
    public IPromise<Savegame, ILoadError> TryCatchHardResetError(ILoadError error)
    {
        if (error is not SavegameHardResetNeededError) return Promise.Reject<Savegame, ILoadError>(error);
        var discarded = new JsonMigrationObject(error.Data);
        var savegame = factory.CreateNew();
        // Earlier resets survive this way; the new savegame's own history is the fallback when the
        // old document has none.
        savegame.ResetHistorySavegame = discarded.Get("ResetHistorySavegame", savegame.ResetHistorySavegame)!;
        // MigrationService raises Version after each finished step, so a file stored as 5 whose
        // step 8 gave up is recorded as 7.
        savegame.ResetHistorySavegame.ResetEntries.Add(new()
        {
            CreatedAtUtc = timeService.UtcNow,
            FromVersion = discarded.GetInt("Version"),
            ToVersion = currentVersion.Version,
        });
        return Promise.Resolve<Savegame, ILoadError>(savegame);
    }
}
