/*
 * Hands the savegame to the file writer, as the main file or as the backup. The snapshot is taken
 * during the call to Save, while the text is made only when the writer runs the function it
 * receives.
 */
namespace Dazidiro.Savegames;

public sealed class LocalSaver : AbstractSaver
{
    readonly ISavegameFileWriter writer;

    public LocalSaver(ISavegameJsonParser parser, ISavegameConverter converter, ISavegameFileWriter writer, int saveIntervalSeconds, bool useCompression)
        : base(parser, converter, saveIntervalSeconds, useCompression)
    {
        this.writer = writer;
        // With an interval of 10 seconds the saves come at 5, 15, 25 and so on.
        DueTime = Interval / 2;
    }

    public override void Save<T>(ISavegame<T> savegame) => writer.WriteSavegame(GetStorableJson(savegame));
}

public sealed class BackupSaver(ISavegameJsonParser parser, ISavegameConverter converter, ISavegameFileWriter writer, int saveIntervalSeconds,
    bool useCompression)
    : AbstractSaver(parser, converter, saveIntervalSeconds, useCompression)
{
    public override void Save<T>(ISavegame<T> savegame) => writer.WriteBackup(GetStorableJson(savegame));
}
