namespace Dazidiro.Savegames;

/// <summary>
/// Turns a savegame of the version before into one of its own, by editing its text: old files stay readable when the
/// records change. What fails here leaves the stored file as it was.
/// </summary>
public interface ISafeMigration
{
    /// <summary>The version that it makes.</summary>
    int Number { get; }

    /// <param name="savegame">The whole document, changed in place.</param>
    void Migrate(JsonMigrationObject savegame);
}

/// <summary>Thrown by a migration that can make nothing of a savegame: the player starts anew, and the new savegame says so.</summary>
public sealed class HardSavegameResetNeededException : Exception;
