using Dazidiro.Progression;

namespace Dazidiro.Simulation;

public interface IUpgradeableCollectionModel
{
    IReadOnlyList<IUpgradeableModel> All { get; }

    /// <summary>Fails for what is not there.</summary>
    IUpgradeableModel this[UpgradeableType upgradeableType, int id] { get; }
}

/// <summary>Whatever has levels in this level of the game, found by kind and id.</summary>
/// <param name="others">Whatever else is bound as one.</param>
public sealed class UpgradeableCollectionModel(
    IAllStationsCollectionModel stations, IManagerCollectionModel managers, ISuperTruckCollectionModel superTrucks, IReadOnlyList<IUpgradeableModel> others,
    ICurrentStage currentStage) : IUpgradeableCollectionModel
{
    public IReadOnlyList<IUpgradeableModel> All =>
    [
        .. stations.All.Select(station => station.UpgradeModel),
        .. managers.Managers.Value.Concat(superTrucks.Managers.Value).Where(card => card.Rarity != Rarity.Event || IsAtEvent)
            .Select(card => card.UpgradeModel),
        .. others,
    ];

    /// <summary>Elsewhere its managers and classics are guests: jobs that count levels would miss theirs when they leave.</summary>
    bool IsAtEvent => currentStage.CurrentId.Value.IsEventDazidiro();

    public IUpgradeableModel this[UpgradeableType upgradeableType, int id] =>
        All.FirstOrThrow(model => (model.UpgradeableType, model.Id) == (upgradeableType, id), () => $"{upgradeableType} {id}");
}
