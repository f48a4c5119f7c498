/*
 * Builds card faces from fixed tables, without any models behind them. An id is the position in
 * its table, and Manager and Classic combine that row with the picture and localized texts for the
 * same id. The two lists for a player then add levels, marks and states by hand.
 */
namespace Dazidiro.Ui;

/// <summary>Everybody who can be collected, with made-up levels.</summary>
static class SampleCards
{
    /// <summary>
    /// The order matters, as ids are positions: 7 is the legendary one at maintenance station 1.
    /// Inserting a row shifts everybody after it, also in the lists below.
    /// </summary>
    static readonly (Rarity Rarity, StationType Station, int Number)[] Managers =
    [
        (Rarity.Common, StationType.PickUp, 0), (Rarity.Common, StationType.DropOff, 0), (Rarity.Rare, StationType.Recycle, 0),
            (Rarity.Epic, StationType.Maintenance, 0),
        (Rarity.Common, StationType.PickUp, 1), (Rarity.Common, StationType.DropOff, 1), (Rarity.Rare, StationType.Recycle, 1),
            (Rarity.Legendary, StationType.Maintenance, 1),
        (Rarity.Common, StationType.PickUp, 2), (Rarity.Rare, StationType.DropOff, 2), (Rarity.Common, StationType.Recycle, 2),
            (Rarity.Common, StationType.PickUp, 3),
        (Rarity.Epic, StationType.DropOff, 3), (Rarity.Rare, StationType.Recycle, 3), (Rarity.Common, StationType.PickUp, 4),
            (Rarity.Rare, StationType.Recycle, 4),
        (Rarity.Epic, StationType.PickUp, 5), (Rarity.Common, StationType.Recycle, 5), (Rarity.Legendary, StationType.PickUp, 6),
            (Rarity.Rare, StationType.Recycle, 6),
        (Rarity.Event, StationType.PickUp, 0), (Rarity.Event, StationType.DropOff, 0), (Rarity.Event, StationType.Recycle, 0),
            (Rarity.Event, StationType.Maintenance, 0),
    ];

    static readonly TruckArchetype[] Archetypes = [TruckArchetype.Speedy, TruckArchetype.Heavy, TruckArchetype.Endurance, TruckArchetype.Efficient];

    /// <summary>
    /// The second number is a position in Archetypes.
    /// </summary>
    static readonly (Rarity Rarity, int Archetype)[] Classics =
    [
        (Rarity.Common, 0), (Rarity.Common, 1), (Rarity.Common, 2), (Rarity.Common, 3), (Rarity.Common, 0), (Rarity.Common, 1),
        (Rarity.Rare, 2), (Rarity.Rare, 3), (Rarity.Rare, 0), (Rarity.Rare, 1), (Rarity.Epic, 2), (Rarity.Epic, 3), (Rarity.Epic, 0), (Rarity.Epic, 1),
        (Rarity.Legendary, 2), (Rarity.Legendary, 3), (Rarity.Event, 0), (Rarity.Event, 1), (Rarity.Event, 2),
    ];

    /// <summary>
    /// Valid ids run from 0 to one less than this, so 0 to 23 for managers and 0 to 18 for
    /// classics. Others throw when the table is read.
    /// </summary>
    public static int ManagerCount => Managers.Length;
    public static int ClassicCount => Classics.Length;

    /// <summary>
    /// Level, rank and mark are left at their defaults, for callers to set using with.
    /// </summary>
    public static CardFace Manager(int id) =>
        new(PictureKeys.Manager(id), LocalizationService.GetManagerName(id), Managers[id].Rarity,
            ManagerCardVisualsResolver.GetFactionSprite(Managers[id].Station), ManagerCardVisualsResolver.GetColors(Managers[id].Station))
            { Line = LocalizationService.GetManagerLine(id) };

    /// <summary>
    /// For manager 7 it asks for the name of Maintenance with number 1.
    /// </summary>
    public static string StationOf(int manager) => LocalizationService.GetStationName(Managers[manager].Station, Managers[manager].Number);

    public static CardFace Classic(int id) =>
        new(PictureKeys.Classic(id), LocalizationService.GetSuperTruckName(id), Classics[id].Rarity,
            TruckArchetypeIconConfig.GetIcon(ArchetypeOf(id)), UiStyle.Blue) { Line = LocalizationService.GetSuperTruckLine(id) };

    /// <summary>
    /// Takes two steps: classic 9 has archetype 1, which is Heavy.
    /// </summary>
    public static TruckArchetype ArchetypeOf(int classic) => Archetypes[Classics[classic].Archetype];

    /// <summary>A game in its third junkyard: some are here, some may come out of any box, some nobody has seen.</summary>
    public static IReadOnlyList<CardFace> ManagersOfAPlayer =>
    [
        Manager(7) with { Level = 4, Mark = CardMark.Upgrade },
        Manager(3) with { Level = 20, Rank = 1, Mark = CardMark.Promote },
        Manager(9) with { Level = 13, Rank = 1 },
        Manager(2) with { Level = 24, Rank = 2, Mark = CardMark.Upgrade },
        Manager(4) with { Level = 31, Rank = 3 },
        Manager(0) with { Level = 28, Rank = 2 },
        .. new[] { 12, 13, 6, 8, 1 }.Select(id => Manager(id) with { State = CardState.Reachable }),
        .. new[] { 18, 16, 15, 19, 5, 17, 14, 11, 10 }.Select(id => Manager(id) with { State = CardState.Unknown }),
    ];

    /// <summary>
    /// Covers ids 0 to 15 once each and leaves out the event's 16 to 18. The missing ones are all
    /// Reachable, as IsReachable has it for classics outside events. Each read builds the list
    /// anew, so the names follow the current language.
    /// </summary>
    public static IReadOnlyList<CardFace> ClassicsOfAPlayer =>
    [
        Classic(15) with { Level = 3 },
        Classic(12) with { Level = 10, Mark = CardMark.Promote, WorksAt = "Garage 2" },
        Classic(8) with { Level = 14, Rank = 1, Mark = CardMark.Upgrade },
        Classic(9) with { Level = 9 },
        Classic(4) with { Level = 26, Rank = 2, WorksAt = "Garage 1" },
        Classic(5) with { Level = 17, Rank = 1 },
        .. new[] { 14, 10, 11, 13, 6, 7, 0, 1, 2, 3 }.Select(id => Classic(id) with { State = CardState.Reachable }),
    ];
}
