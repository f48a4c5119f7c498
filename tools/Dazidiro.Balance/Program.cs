/*
 * Fills the sheets from the curves, then plays the yards in order with one shared Belongings, so
 * what is won in one yard shapes the jobs and pace of the next. Station sheets come first because
 * players read prices and start cash from them, and a yard's jobs must be written before it is
 * played. The exit code is 1 on a missing folder or any fault.
 */
using Dazidiro.Balance;
using Dazidiro.Balance.Tool;

// Writes all balance sheets from the curves, checks them, plays yards 0 to 4 and prints how that went.
//     dotnet run -c Release --project tools/Dazidiro.Balance [FOLDER]
var folder = args.FirstOrDefault("content/balance");
if (!Directory.Exists(folder))
{
    Console.Error.WriteLine($"There is no folder {folder}. Start the tool in the root of the project.");
    return 1;
}

var data = StationSheets.Write(GameBalanceData.CreateEmpty());
var items = new ItemBook();
CollectionSheets.Write(data);
CitySheets.Write(data, items);
var jobs = new JobSheets(data, items);
var owned = new Belongings();
Console.WriteLine(PacingTable.Header);
foreach (var yard in Curves.Yards.Where(yard => !yard.IsEvent))
{
    jobs.Write(yard, owned);
    var player = new Player(yard, data, items, owned, [.. data.MissionsSheet.Rows.Where(job => job.DazidiroId == yard.Id)]).Run(1e6);
    // The lone player never claims anything, so sharing owned does not change it.
    Console.WriteLine(PacingTable.RowOf(yard, player, new Player(yard, data, items, owned, isAlone: true).Run(2 * player.Time)));
    var row = data.DazidirosSheet.Rows.First(row => row.Dazidiro == yard.Id);
    // Replaces the boosts that AddYard set: a final Bonus of 1.9 gives 0.3 and 0.72.
    row.MinimumProfitBoost = Rounding.Nice((player.Bonus - 1) / 3);
    row.RecommendedProfitBoost = Rounding.Nice((player.Bonus - 1) * 0.8);
}
var atTheEvent = new Belongings { Managers = [20, 21, 22, 23], Classics = [16, 17, 18], MissionSlots = owned.MissionSlots };
jobs.Write(Curves.Yards[^1], atTheEvent);
StageBalanceData[] stages =
[
    .. Curves.Yards.Select(yard => StationSheets.OfYard(yard, data)).OfType<StageBalanceData>(),
    EventSheets.Create(data, items, atTheEvent),
];

var validator = new BalanceValidator(new GameItemImporter(items.Sheets), ConfigFile.Read<StagesConfig>());
var faults = validator.Validate(data, stages);
foreach (var fault in faults) Console.WriteLine(fault);
// Files are written even when there are faults.
new BalanceFiles(folder).Write(data, items.Sheets, stages);
Console.WriteLine(faults.Count == 0 ? "All rules hold." : $"{faults.Count} faults: turn the curves, not the sheets.");
return faults.Count == 0 ? 0 : 1;
