/*
 * Judges single missions for MissionRules and EventRules, which pass Of as the rule for their
 * rows. Of checks the plain columns and asks CanBeDone, which goes by the kind of mission and
 * looks for the station, currency, level or block it needs. Where a level counts, FindHighestLevel
 * works out the limit. The data must already have the sheets of the stage laid over it, while what
 * the stage adds is searched through FindSheet.
 */
namespace Dazidiro.Balance;

/// <summary>Whether a mission can be done where it is asked for: one that nobody can do holds up its junkyard for good.</summary>
/// <param name="data">The balance of the junkyards that are concerned.</param>
/// <param name="additionalSheets">What their stage brings besides.</param>
/// <param name="concerns">Other junkyards are not judged: they may have other sheets, or not be in this build.</param>
sealed class JobRules(GameBalanceData data, IReadOnlyList<Sheet> additionalSheets, ItemRules items, Func<StageId, bool> concerns)
{
    public bool IsConcerned(int dazidiro) => concerns((StageId)dazidiro);

    /// <summary>
    /// A mission of a junkyard that isn't concerned yields an empty array, and so no fault. For the
    /// others the rules are worked out together, so CanBeDone must cope with a MissionType that is
    /// no member.
    /// </summary>
    public (bool, string)[] Of(MissionsSheet.Row job) => !IsConcerned(job.DazidiroId) ? [] :
    [
        SheetRules.IsMember<MissionType>(job.MissionType),
        (job.RequiredAmount > 0 || job.MissionType is nameof(MissionType.Unlock) or nameof(MissionType.CompleteStage), "RequiredAmount must be above 0"),
        (CanBeDone(job), $"nobody can do this here: {job.MissionType} {job.RequiredComponent} {job.RequiredSubtype}, {job.RequiredAmount} times"),
        items.IsKnown(job.RewardGameItemId, $"MissionsSheet.RewardGameItemId[{job.DazidiroId}][{job.Id}]"),
        (job.RewardAmount >= 0, "RewardAmount may not be below 0"),
    ];

    /// <summary>
    /// Types without an arm count as possible, even unknown ones, which IsMember reports in Of. A
    /// new type that needs something of its junkyard must get an arm here, or its missions pass
    /// unchecked.
    /// </summary>
    bool CanBeDone(MissionsSheet.Row job) => job.MissionType switch
    {
        nameof(MissionType.Collect) or nameof(MissionType.Spend) => job.RequiredComponent switch
        {
            nameof(CurrencyType.RngCurrency) => IsAtEvent(job),
            nameof(CurrencyType.CityCleanupCurrency) => !IsAtEvent(job),
            nameof(CurrencyType.SkillPoint) => false, // nobody gives any, and they have no name
            nameof(CurrencyType.InvestmentCurrency) => data.InvestmentsSheet.Rows.Exists(project => project.Dazidiro == job.DazidiroId),
            var currency => Enum.GetNames<CurrencyType>().Contains(currency),
        },
        nameof(MissionType.Recycle) => IsMade(job),
        nameof(MissionType.Maintenance) => StationsOf(job, nameof(StationType.Maintenance)).Any(),
        nameof(MissionType.Unlock) => KindOfStation(job) is not null && FindHighestLevel(job) > 0,
        nameof(MissionType.Upgrade) => job.RequiredComponent switch
        {
            nameof(MissionComponents.Any) or nameof(MissionComponents.Manager) or nameof(MissionComponents.SuperTruck) => true,
            nameof(MissionComponents.LuckyWheel) => IsAtEvent(job),
            _ => KindOfStation(job) is { } kind && StationsOf(job, kind).Any(),
        },
        nameof(MissionType.UpgradeTo) => job.RequiredAmount <= FindHighestLevel(job),
        nameof(MissionType.CompleteStage) => job.RequiredComponent is nameof(MissionComponents.CityCleanup) or nameof(MissionComponents.Any)
            && int.TryParse(job.RequiredSubtype, out var corner) && data.CityCleanupSheet.Rows.Exists(row => row.StageId == corner),
        _ => true,
    };

    /// <summary>How far that one station, manager or classic can be brought; 0 for what isn't there.</summary>
    double FindHighestLevel(MissionsSheet.Row job)
    {
        // LevelId starts at 0, so a wheel with 11 rows goes up to level 10. Without the sheet of a
        // stage the result is 0, and an UpgradeTo mission with an amount above 0 fails.
        if (job.RequiredComponent == nameof(MissionComponents.LuckyWheel)) return FindSheet<RNGLevelProgressionSheet>()?.Rows.LastOrDefault()?.LevelId ?? 0;
        // From here on one certain station, manager or truck is meant; a subtype that is no number
        // names none.
        if (!int.TryParse(job.RequiredSubtype, out var id)) return 0;
        // The limit is the level of the station times the factor of the junkyard: 50 and 2 give
        // 100, so a mission for level 101 is a fault. If either row is missing, the product is
        // null and becomes 0.
        if (KindOfStation(job) is { } kind)
            return !StationsOf(job, kind).Contains(id) ? 0
                : data.StationBaseValuesSheet.Rows.FindByColumn(station => (station.StationType, station.StationId), (kind, id))?.Max_Level
                * data.DazidiroMultipliersSheet.Rows.FindByColumn(multipliers => multipliers.Dazidiro, job.DazidiroId)?.MaxLevel ?? 0;
        // An availability sheet narrows the choice only when there is one. Without it the lookup
        // gives null, which is not false, so the id goes on to the general sheet; with it, an id
        // that isn't listed ends up without a rarity.
        var rarity = job.RequiredComponent switch
        {
            nameof(MissionComponents.Manager) when FindSheet<EventManagerAvailabilitySheet>()?.Rows.Exists(row => row.ManagerId == id) != false =>
                data.ManagersSheet.Rows.FindByColumn(manager => manager.ManagerId, id)?.ManagerRarity,
            nameof(MissionComponents.SuperTruck) when FindSheet<EventSuperTruckAvailabilitySheet>()?.Rows.Exists(row => row.Id == id) != false =>
                data.SuperTrucksSheet.Rows.FindByColumn(truck => truck.ID, id)?.Rarity,
            _ => null,
        };
        // Managers and trucks of the rarity Event can't be raised outside an event, so they count
        // as absent there.
        var isGuest = rarity == nameof(Rarity.Event) && !IsAtEvent(job);
        // Super trucks take their MaxLevel from the upgrades of managers, too, by rarity. Without
        // a rarity no row is found, and the level is 0.
        return isGuest ? 0 : data.ManagerUpgradesSheet.Rows.FindByColumn(upgrades => upgrades.ManagerRarity, rarity)?.MaxLevel ?? 0;
    }

    /// <summary>A workshop makes the first thing on the list of its junk.</summary>
    bool IsMade(MissionsSheet.Row job) =>
        StationsOf(job, nameof(StationType.Recycle)).Select(id => $"{RecycleStationDataProvider.JunkOf(id)}")
            .Where(junk => job.RequiredComponent == nameof(RecycleType.Any) || job.RequiredComponent == junk)
            .Any(junk => job.RequiredSubtype == "Any"
                || job.RequiredSubtype == data.RecycleItemsSheet.Rows.FindByColumn(thing => thing.RecType, junk)?.RecName);

    /// <summary>
    /// Garages stand in a sheet of their own, so they are not looked for among the stations with
    /// workers.
    /// </summary>
    IEnumerable<int> StationsOf(MissionsSheet.Row job, string kind) => kind == nameof(StationType.Garage)
        ? data.TruckStationUnlocksSheet.Rows.Where(garage => garage.DazidiroId == job.DazidiroId).Select(garage => garage.StationId)
        : data.WorkerUnlocksSheet.Rows.Where(station => (station.DazidiroId, station.StationType) == (job.DazidiroId, kind))
            .Select(station => station.StationId);

    /// <summary>
    /// Turns "RecycleStation" into "Recycle", the form that StationType has in the sheets. Null
    /// means that the mission isn't about a station, and callers choose their branch by it.
    /// </summary>
    static string? KindOfStation(MissionsSheet.Row job)
    {
        const string suffix = "Station";
        return job.RequiredComponent.EndsWith(suffix) ? job.RequiredComponent[..^suffix.Length] : null;
    }

    static bool IsAtEvent(MissionsSheet.Row job) => ((StageId)job.DazidiroId).IsEventDazidiro();
    /// <summary>
    /// Null when no sheet of this type came with a stage, as in a check of the balance alone.
    /// </summary>
    T? FindSheet<T>() where T : Sheet => additionalSheets.OfType<T>().FirstOrDefault();
}
