using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>Where the player is on the way through an event.</summary>
public interface IEventProgress
{
    StageId StageId { get; }

    /// <summary>Stored with the event.</summary>
    IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; }
}
