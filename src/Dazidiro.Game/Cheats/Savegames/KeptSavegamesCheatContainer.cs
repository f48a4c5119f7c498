using System.ComponentModel;
using System.Reactive.Linq;
using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

/// <summary>For whoever has changed what is saved, or how old savegames are brought up to date.</summary>
[Category("Savegame")]
public sealed class KeptSavegamesCheatContainer(CheatSavegamesConfig config, ISavegameLoaderService loader, ILogger logger) : ICheatContainer
{
    /// <summary>Whether the game could go on from each of the kept savegames, and if not, why. One in each frame, so that it goes on meanwhile.</summary>
    [Sort(4), DisplayName("Check Kept Files")]
    public void CheckFiles() => Promise.AllToPromise(MainThread.EveryUpdate.Zip(config.Savegames, (_, file) => file).SelectMany(Check, Return.ItSelf))
        .Then(answers => logger.Log(LogLevel.Information, answers.DefaultIfEmpty("No savegame is kept").ToMultiLineString()), e => logger.Error(e.Message, e));

    /// <summary>Value and reason both say how it is.</summary>
    IPromise<string, string> Check(CheatSavegameEntryConfig file) => loader.Read(file.ReadText())
        .ThenSelect((Savegame _) => $"{file.Version} {file.Name} is fine")
        .ThenSelectError(error => $"{file.Version} {file.Name} cannot be played. {error.Description.Split("\n   at ")[0]}");
}
