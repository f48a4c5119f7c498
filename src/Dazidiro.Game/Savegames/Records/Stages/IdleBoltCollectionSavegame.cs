/*
 * Remembers for each stage when its idle bolts were last collected.
 */
namespace Dazidiro.Savegames;

public sealed class IdleBoltCollectionSavegame : CollectionSavegame<IdleBoltSavegame>;

public sealed class IdleBoltSavegame
{
    public StageId StageId;
    public DateTime LastIdleBoltCollectionTime;
}
