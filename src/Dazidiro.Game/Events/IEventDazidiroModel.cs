using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>The event junkyard.</summary>
public interface IEventDazidiroModel
{
    StageId StageId { get; }

    /// <summary>Stored with the event.</summary>
    IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; }
}
