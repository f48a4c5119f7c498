namespace Dazidiro.Savegames;

/// <summary>A savegame on its way into the game: the text of a file or of the document in it, and the version that it has.</summary>
public sealed record SavegameJsonObject(int Version, string JsonString)
{
    /// <summary>The version that it had before it was brought up to date.</summary>
    public int StoredVersion { get; init; } = Version;
}
