using Dazidiro.Savegames;

namespace Dazidiro.Backend;

/// <summary>The savegame here, as the cloud sees it: also before a game is there to play it.</summary>
[ClientImplementation]
public interface ILocalSavegameProvider
{
    /// <summary>Not on a new computer, before its first game has begun.</summary>
    bool HasSavegame { get; }

    /// <summary>Whether it is fit to be compared with another one.</summary>
    bool IsSavegameValid { get; }

    CloudSaveMetadata GetCloudSaveMetadata();
    string GetSerializedSavegame();

    /// <summary>Whether a game could go on from this text.</summary>
    bool CanLoad(string savegame);

    void ReplaceLocal(string savegame);
}

public sealed class LocalSavegameProvider(
    CloudSaveMetadataFactory metadataFactory, LocalSavegameFileWriter files, ISavegameLoaderService loader, ISavegameJsonParser parser,
    ISavegameConverter converter) : ILocalSavegameProvider
{
    Savegame? savegame;
    ISavegameStorageModel? storageModel;

    /// <summary>Called by each game that begins.</summary>
    public void SetDependencies(Savegame savegame, ISavegameStorageModel storageModel) => (this.savegame, this.storageModel) = (savegame, storageModel);

    public bool HasSavegame => savegame is not null;
    public bool IsSavegameValid => true; // no game begins with a savegame that cannot be read

    public CloudSaveMetadata GetCloudSaveMetadata() => metadataFactory.Create(savegame);

    public string GetSerializedSavegame() => savegame is null ? "{}" : parser.ToJson(converter.ToStorable(savegame));

    public bool CanLoad(string savegame) => loader.CanLoad(savegame);

    public void ReplaceLocal(string savegame)
    {
        if (storageModel is null) files.WriteSavegame(() => savegame);
        else storageModel.ReplaceLocal(savegame);
    }
}

/// <summary>Tells the services that outlive it of the game that has begun.</summary>
public sealed class CloudSaveOfGame
{
    public CloudSaveOfGame(LocalSavegameProvider provider, Savegame savegame, ISavegameStorageModel storageModel) =>
        provider.SetDependencies(savegame, storageModel);
}
