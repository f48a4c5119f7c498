/*
 * Names why loading failed; the reason picks the player's text and decides whether the backup is
 * tried and a broken copy kept.
 */
namespace Dazidiro.Savegames;

public enum LoadErrorReason
{
    Unknown = 0,
    SavegameVersionTooHigh = 1,
    NoFile = 2,
    JsonParsing = 3,
    JsonMigrationObjectCreation = 4,
    NoVersion = 5,
    SavegameCreationError = 6,
    MigrationError = 7,
    EmptyJsonString = 8,
    HardResetNeeded = 9,
}
