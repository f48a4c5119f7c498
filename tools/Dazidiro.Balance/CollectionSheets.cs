/*
 * Builds the item list and the sheets for managers, classics and projects from the curves.
 * ItemBook does its work in the constructor: it numbers the items, fills the item sheets, then
 * writes a definition and a weight for each kind; after that its indexer turns names into ids.
 * CollectionSheets.Write appends rows to the data it is given, in three steps that do not read
 * each other's rows. Position is identity here: the order of items, of stations and of the letters
 * in Managers and Classics decides the ids, so an insertion in the middle shifts whatever comes
 * behind it.
 */
using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Balance.Tool;

/// <summary>Items by name, as the curves call them.</summary>
sealed class ItemBook
{
    const int MainYard = 2000000, Everywhere = 1000000; // sub types: the last main yard, and no yard at all

    /// <summary>All kinds, in the order in which rewards are shown.</summary>
    static readonly GameItemType[] Shown =
    [
        Cash, InstantCash, PremiumCurrency, ManagerCurrency, SuperTruckCurrency, CityCleanupCurrency, InvestmentCurrency, RngCurrency,
        InstantSuperTruckCurrency, SkillPoint, Worker, MissionSlot, DialogTrigger, PermanentBoost, EventStatue, NoAds, NoAdsPermanent,
        SeasonPassTicket, Gacha, RandomTruckCard, RandomManagerCard, TruckCard, ManagerCard,
    ];

    /// <summary>
    /// Ids run from 1 without gaps, in the order of the Add calls and across the sheets that they
    /// fill.
    /// </summary>
    readonly Dictionary<string, int> ids = [];

    public ItemBook()
    {
        Add(Sheets.GameItems,
        [
            ("Cash", Cash, MainYard), ("Marbles", PremiumCurrency, Everywhere), ("Sandwiches", ManagerCurrency, MainYard),
            ("Bolts", SuperTruckCurrency, MainYard), ("Fuel", CityCleanupCurrency, MainYard), ("CashMinutes", InstantCash, MainYard),
            ("BoltMinutes", InstantSuperTruckCurrency, MainYard), ("Worker", Worker, MainYard), ("MissionSlot", MissionSlot, 0), ("NoAds", NoAds, 0),
            ("NoAdsPermanent", NoAdsPermanent, 0), ("Radio", PermanentBoost, 2), ("BigRadio", PermanentBoost, 4), ("SilverPass", SeasonPassTicket, 0),
            ("GoldPass", SeasonPassTicket, 1), ("Idea", InvestmentCurrency, MainYard), ("SkillPoint", SkillPoint, MainYard),
            ("Finale", DialogTrigger, 0), .. Rarities[..4].Select((rarity, i) => (rarity.Name + "Manager", RandomManagerCard, i)),
            .. Rarities[..4].Select((rarity, i) => (rarity.Name + "Truck", RandomTruckCard, i)), ("EventCash", Cash, EventYard),
            ("EventSandwiches", ManagerCurrency, EventYard), ("EventBolts", SuperTruckCurrency, EventYard),
            ("EventCashMinutes", InstantCash, EventYard), ("Ticket", RngCurrency, EventYard), ("EventWorker", Worker, EventYard),
            ("GoldenHorse", EventStatue, EventYard), ("EventTruck", RandomTruckCard, (int)Rarity.Event),
        ]);
        // The sub type of a card is the number of the classic, which has to match the ID that
        // AddClassics writes. 16 letters and 3 event classics give Truck 0 to Truck 18; with 34
        // items before them, Truck 0 has item id 35.
        Add(Sheets.TruckGameItems, Enumerable.Range(0, Classics.Length + EventClassics).Select(id => ($"Truck {id}", TruckCard, id)));
        // The sub type must match the ManagerId from AddManagers: 20 letters and 4 event managers
        // give Manager 0 to Manager 23.
        Add(Sheets.ManagerGameItems, Enumerable.Range(0, Managers.Length + EventManagers).Select(id => ($"Manager {id}", ManagerCard, id)));
        // Boxes count from 1, unlike trucks and managers, so there is no Box 0.
        Add(Sheets.GachaGameItems, Enumerable.Range(1, 7).Select(id => ($"Box {id}", Gacha, id)));
        // Rows go by enum value, and the place in Shown survives as the weight, in steps of ten:
        // Cash 0, InstantCash 10, PremiumCurrency 20. A kind left out of Shown gets neither a
        // definition nor a weight.
        foreach (var kind in Shown.Order())
        {
            Sheets.Definitions.Rows.Add(new()
            {
                GameItemType = (int)kind,
                IsConsumable = kind is not (MissionSlot or NoAdsPermanent or Worker or PermanentBoost or EventStatue or SeasonPassTicket),
                IsCurrency = kind.IsCurrency() || kind == SkillPoint,
            });
            Sheets.Weights.Rows.Add(new() { GameItemType = (int)kind, Weight = 10 * Array.IndexOf(Shown, kind) });
        }
    }

    public ItemSheets Sheets { get; } = new(new(), new(), new(), new(), new(), new());

    /// <summary>-1 for no item.</summary>
    public int this[string name] => name.Length == 0 ? -1 : ids[name];

    /// <summary>
    /// Searches the values, because the dictionary is keyed by name. An unknown id gives an empty
    /// string, whereas an unknown name makes the indexer throw.
    /// </summary>
    public string NameOf(int id) => ids.FirstOrDefault(item => item.Value == id).Key ?? "";

    void Add<TRow>(Sheet<TRow> sheet, IEnumerable<(string Name, GameItemType Kind, int SubType)> items) where TRow : GameItemsSheet.Row, new()
    {
        foreach (var (name, kind, subType) in items)
        {
            // Count is read before the name goes in, so the first item gets 1. A name used twice
            // throws here, before its row is added.
            ids.Add(name, ids.Count + 1);
            sheet.Rows.Add(new() { Id = ids[name], GameItemType = (int)kind, SubType = subType });
        }
    }
}

/// <summary>Managers, classics and projects.</summary>
static class CollectionSheets
{
    /// <summary>
    /// The id of a classic modulo 4 picks its archetype, so reordering these changes the strengths
    /// of the classics.
    /// </summary>
    static readonly string[] Archetypes = ["Speedy", "Heavy", "Endurance", "Efficient"];

    /// <summary>
    /// Indexed by classic id: first one name for each letter of Classics, then the event classics,
    /// 16 + 3 = 19 in all.
    /// </summary>
    static readonly string[] ClassicNames =
    [
        "Quick Post", "Number Nine", "Ladder Day", "Early Milk", "Hay Fever", "Cold Feet", "Paper Boat", "Tin Whistle", "Soft Serve",
        "Two Sugars", "Moon Errand", "Hush", "Bath Day", "Big Aunt", "Family Photo", "Slow Waltz", "Stage Left", "Dry Well", "Iron Cardboard",
    ];

    static readonly InvestmentType[] Projects =
    [
        InvestmentType.CleanUpDazidiro, InvestmentType.TrashOrganization, InvestmentType.FixPotholes, InvestmentType.Electricity,
        InvestmentType.GuidanceSystem, InvestmentType.HealthyFood, InvestmentType.Logistical, InvestmentType.EmployeeMotivation,
        InvestmentType.GreenWashing, InvestmentType.GreenTaxBenefits,
    ];

    public static void Write(GameBalanceData data)
    {
        AddManagers(data);
        AddClassics(data);
        // Ideas covers yards 0 to 4, so the event yard gets no projects.
        for (var yard = 0; yard < Ideas.Length; yard++) AddProjects(data, yard);
    }

    /// <summary>
    /// Epic and Event share the letter E. First takes Epic because it stands earlier in Rarities,
    /// so the event rarity has to stay behind it and is chosen by position instead.
    /// </summary>
    static RarityCurve RarityOf(char letter) => Rarities.First(rarity => rarity.Name[0] == letter);

    static void AddManagers(GameBalanceData data)
    {
        // Station by station through the kinds: manager 0 to 3 work at the first of each, 4 to 7 at the second, and so on.
        var places = from id in Enumerable.Range(0, 7) from kind in Kinds[..4] where id < Output(kind).Length select (kind, id);
        // Kinds with fewer stations drop out of later rounds: 7 + 4 + 7 + 2 stations give 20
        // places, one for each letter of Managers. The four places added at the end, at the first
        // station of each kind, are for the event managers 20 to 23.
        foreach (var (kind, id) in places.Concat(Kinds[..4].Select(kind => (kind, 0))))
        {
            // The row count serves as the id, so the sheet must be empty when this starts.
            var manager = data.ManagersSheet.Rows.Count;
            data.ManagersSheet.Rows.Add(new()
            {
                ManagerId = manager, ManagerRarity = manager < Managers.Length ? RarityOf(Managers[manager]).Name : nameof(Rarity.Event),
                ManagerType = kind.ToString(), ManagerSubtype = id,
            });
        }
        foreach (var rarity in Rarities)
        {
            var isEvent = rarity.Name == nameof(Rarity.Event);
            data.ManagerUpgradesSheet.Rows.Add(new()
            {
                ManagerRarity = rarity.Name, SpecialValue = rarity.Value, SpecialUp = 0.005, ProfitBoost = rarity.ProfitBoost, ProfitBoostUp = 0.03,
                SpecialCopies1 = rarity.Copies[0], SpecialCopies2 = rarity.Copies[1], SpecialCopies3 = rarity.Copies[2],
                SpecialCopies4 = rarity.Copies[3], SpecialCopies5 = rarity.Copies[4], UpgradeCost = rarity.FirstPrice, UpgradeCostUp = 0.15,
                ManagerPromoLevel = isEvent ? 0 : 10, MaxLevel = isEvent ? 20 : 50,
            });
        }
    }

    static void AddClassics(GameBalanceData data)
    {
        foreach (var rarity in Rarities)
            data.SuperTruckRaritySheet.Rows.Add(new()
            {
                Rarity = rarity.Name, UpgradeCost = rarity.FirstPrice * 5, UpgradeCostUp = 0.12, BonusPower = rarity.Load, BonusUpPower = 1,
            });
        for (var id = 0; id < ClassicNames.Length; id++)
        {
            // Ids past the letters of Classics are event classics and take the last rarity.
            var (kind, rarity) = (Archetypes[id % 4], id < Classics.Length ? RarityOf(Classics[id]) : Rarities[^1]);
            data.SuperTrucksSheet.Rows.Add(new()
            {
                // Each archetype is best at one thing.
                ID = id, Name = ClassicNames[id], Rarity = rarity.Name, Element = kind, BonusEffectId = kind, TrashValue = 1,
                LoadCap = kind == "Heavy" ? Nice(rarity.Load * 1.15, 3) : rarity.Load, LoadCapUp = 0.03,
                DropSec = kind == "Efficient" ? 2.5 : 3, DropSecUp = -0.01,
                Speed = kind == "Speedy" ? 32 : 28, SpeedUp = 0.003,
                Durability = kind == "Endurance" ? 13 : 10, DuraUp = ClassicEndurance,
            });
        }
        foreach (var kind in Archetypes)
            data.SuperTruckClassBonusSheet.Rows.Add(new()
            {
                Type = kind, TruckLoadCap = 0.05, TruckLoadCapUp = 0.03, TruckDropSec = 0.05, TruckDropSecUp = 0.03, TruckSpeed = 0.05,
                TruckSpeedUp = 0.03, TruckDurability = 0.05, TruckDurabilityUp = 0.03,
            });
        // None matches none of the comparisons below, so its row has no bonus at all.
        foreach (var kind in Archetypes.Prepend("None"))
            data.TruckStationTypesSheet.Rows.Add(new()
            {
                Element = kind, LoadCapBonus = kind == "Heavy" ? 0.1 : 0, DropSecBonus = kind == "Efficient" ? 0.1 : 0,
                SpeedBonus = kind == "Speedy" ? 0.1 : 0, Durability = kind == "Endurance" ? 0.1 : 0,
            });
    }

    static void AddProjects(GameBalanceData data, int yard)
    {
        var count = yard < 2 ? 9 : 12;
        // The numbers 1 to count add up to count * (count + 1) / 2, so before rounding these
        // rising costs add up to Ideas[yard]. Yard 0 has 14 ideas for 9 projects: 0.31 to 2.8, cut
        // down and raised to at least 1, gives six times 1 and three times 2, together 12.
        var costs = Enumerable.Range(1, count).Select(i => Math.Max(1, (int)(2d * Ideas[yard] * i / count / (count + 1)))).ToArray();
        // In yard 0 the 2 missing ideas make the last two projects cost 3 each. Cutting takes less
        // than 1 from each cost, so left stays below count and the index in range.
        for (var left = Ideas[yard] - costs.Sum(); left > 0; left--) costs[^left]++; // what rounding left over goes to the last ones
        for (var i = 0; i < count; i++)
        {
            // From yard 1 on, every third project brings two workers instead of an income boost:
            // numbers 2, 5, 8 and so on.
            var workers = yard > 0 && i % 3 == 2 ? 2 : 0;
            data.InvestmentsSheet.Rows.Add(new()
            {
                Dazidiro = yard, Investment = i, Cost = costs[i], IncomeBoost = workers > 0 ? 0 : ProjectBoost, WorkersReward = workers,
                InvestmentType = Projects[i % Projects.Length].ToString(), LocaKey = $"Investments.{yard}.{i}",
                Enables = $"Dazidiro_{yard}/!Investment_{i}", Disables = $"Dazidiro_{yard}/Before_{i}",
            });
        }
    }
}
