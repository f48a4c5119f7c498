using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>A manager, or a classic: both are collected as cards, levelled and promoted.</summary>
public interface IManagerModel : IUnlockProvider, IDisposable
{
    int Id { get; }
    Rarity Rarity { get; }
    CollectableCardType CollectableCardType { get; }

    /// <summary>The kind of station that he runs.</summary>
    StationType StationType { get; }

    /// <summary>His station in the level that is being played.</summary>
    IStationModel? ManagedStation { get; }

    IManagerUpgradeModel UpgradeModel { get; }

    /// <summary>His cards may turn up in boxes.</summary>
    IReadOnlyReactiveProperty<bool> CanBeCollected { get; }

    /// <summary>Cards beyond the first.</summary>
    IReadOnlyReactiveProperty<int> Copies { get; }

    /// <summary>0 while he is locked.</summary>
    IReadOnlyReactiveProperty<int> Level { get; }
    IReadOnlyReactiveProperty<int> Rank { get; }

    /// <summary>The player has met him at his station.</summary>
    IReadOnlyReactiveProperty<bool> DebutPerformed { get; }

    /// <summary>Lists show the heaviest first.</summary>
    IReadOnlyReactiveProperty<int> OrderWeight { get; }

    bool HasBeenReceivedInToolboxBefore { get; }

    /// <summary>What his levels change; null for a manager without a station.</summary>
    UpgradeableStatDTO? UpgradeAffectedStatDto { get; }

    void AssignStation(IStationModel stationModel);
    void SetAsSeen();
    void MarkManagerDebutPerformed();
}
