using System.ComponentModel;
using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

/// <summary>The savegame as a file to read, and to change as a whole.</summary>
[Category("Savegame")]
public sealed class PlayerStateCheatContainer(IPlayerStateModel playerState, ILogger logger) : ICheatContainer
{
    /// <summary>The file savegame.debug.json in the profile. Each save renews it.</summary>
    [Sort(20), DisplayName("Readable Copy")]
    public bool HasReadableCopy { get => playerState.Exists; set => playerState.Exists = value; }

    [Sort(21), DisplayName("Load Readable Copy")]
    public void LoadReadableCopy()
    {
        if (playerState.Exists) playerState.Load();
        else logger.Log(LogLevel.Information, "There is no readable copy yet");
    }
}
