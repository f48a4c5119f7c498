namespace Dazidiro.Savegames;

public interface ICurrentSavegameVersionProvider
{
    int Version { get; }
}

/// <summary>Goes up by one with each new migration.</summary>
public sealed class CurrentSavegameVersionProvider : ICurrentSavegameVersionProvider
{
    public int Version => 21;
}
