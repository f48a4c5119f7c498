namespace Dazidiro.Savegames;

/// <summary>The text is a savegame of this version, but one that the records do not know.</summary>
public sealed class SavegameCreationError : LoadError
{
    SavegameCreationError(Exception e) : base(LoadErrorReason.SavegameCreationError, With("The savegame could not be created from its text:", e), "") { }

    public static ILoadError Create(Exception e) => new SavegameCreationError(e);
    public static IPromise<Savegame, ILoadError> CreationError(Exception e) => Promise.Reject<Savegame, ILoadError>(Create(e));
}
