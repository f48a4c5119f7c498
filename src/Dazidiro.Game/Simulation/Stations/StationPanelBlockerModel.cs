using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Simulation;

/// <summary>Lets the tutorial keep the player at one station.</summary>
public interface IStationPanelBlockerModel
{
    /// <summary>With <see cref="ExceptionStationId"/> the only station that opens; without one of them all do.</summary>
    StationType? ExceptionStationType { set; }
    int? ExceptionStationId { set; }

    IObservable<Unit> OnChanged { get; }

    bool IsStationBlocked(StationType stationType, int stationId);

    /// <summary>It is the only one that opens.</summary>
    bool IsException(StationType stationType, int stationId);
}

public sealed class StationPanelBlockerModel : IStationPanelBlockerModel
{
    readonly Subject<Unit> onChanged = new(); // a tutorial that ends with the level still lets go of it
    StationType? type;
    int? id;

    public StationType? ExceptionStationType { set => Change(value, id); }
    public int? ExceptionStationId { set => Change(type, value); }
    public IObservable<Unit> OnChanged => onChanged;

    public bool IsStationBlocked(StationType stationType, int stationId) =>
        type is not null && id is not null && !IsException(stationType, stationId);

    public bool IsException(StationType stationType, int stationId) => (type, id) == (stationType, stationId);

    void Change(StationType? newType, int? newId)
    {
        (type, id) = (newType, newId);
        if (type is null == id is null) onChanged.OnNext(Unit.Default); // else the other half is still to come
    }
}
