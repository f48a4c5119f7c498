namespace Dazidiro.Common;

/// <summary>A player who comes to a new computer, or whose savegame is spoiled, goes on with his game from the cloud.</summary>
public interface ICloudSaveSavegamePreloader
{
    /// <summary>Whatever fails, the start goes on.</summary>
    Task Resolve();
}
