using Dazidiro.Progression;

namespace Dazidiro.Simulation;

/// <summary>A station as everybody knows it: what it is, how far it is, and what can be done with it.</summary>
public interface IStationModel
{
    int Id { get; }
    StationType StationType { get; }

    /// <summary>0 while it is locked.</summary>
    IReadOnlyReactiveProperty<int> Level { get; }

    /// <summary>What its upgrades change, those of the station before those of its workers.</summary>
    IReadOnlyList<UpgradeableStatDTO> UpgradeableStats { get; }

    IStationUnlockModel UnlockModel { get; }
    IStationUpgradeModel UpgradeModel { get; }

    /// <summary>Garages have none.</summary>
    IStationInvestmentModel? InvestmentModel { get; }

    /// <inheritdoc cref="InvestmentModel"/>
    IStationWorkersModel? WorkersModel { get; }

    /// <summary>Null if nobody runs this station.</summary>
    IManagerModel? ManagerModel { get; }

    /// <summary>"Crane 2": people count from 1.</summary>
    string Name => LocalizationService.GetStationName(StationType, Id);
}

/// <summary>The stations of one kind in the level, by id.</summary>
public interface IStationCollectionModel
{
    StationType StationType { get; }
    IStationModel this[int id] { get; }
    IReadOnlyList<IStationModel> Models { get; }
}

public interface IAllStationsCollectionModel
{
    /// <summary>Kind after kind: recycling, pick-up, drop-off, maintenance, garages.</summary>
    IReadOnlyList<IStationModel> All { get; }

    IReadOnlyList<IStationModel> this[StationType stationType] { get; }
    IStationModel this[StationType stationType, int id] { get; }
}
