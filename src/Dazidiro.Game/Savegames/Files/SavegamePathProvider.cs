/*
 * Places the savegame and its backup side by side in the profile's folder. Whoever reads or writes
 * them asks here, so a changed name leaves files under the old one unfound.
 */
using Dazidiro.Engine.Storage;

namespace Dazidiro.Savegames;

public interface ISavegamePathProvider
{
    string GetCompleteInternalPath();
    string GetDirectoryPath();
    string GetCompleteBackupPath();
}

public sealed class DefaultSavegamePathProvider(ProfileFolder profile) : ISavegamePathProvider
{
    public const string Filename = "savegame.json";
    public const string BackupFileName = "savegame_bkp.json";

    public string GetCompleteInternalPath() => profile.File(Filename);
    public string GetDirectoryPath() => profile.Path;
    public string GetCompleteBackupPath() => profile.File(BackupFileName);
}
