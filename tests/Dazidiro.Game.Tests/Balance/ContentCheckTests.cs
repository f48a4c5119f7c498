/*
 * Checks the rules for balance files from both sides: the shipped files must pass, and a copy with
 * one spoiled cell must be reported with file, line and rule. Each case copies the whole balance
 * folder to a temporary one, replaces one text there and runs ContentCheck.FindFaults on the copy,
 * so the shipped files stay untouched. Dispose removes the copy afterwards.
 */
namespace Dazidiro.Balance.Tests;

public sealed class ContentCheckTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so each one spoils its own folder and sees no
    /// damage from another.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void The_shipped_balance_keeps_all_rules()
    {
        var output = new StringWriter();
        // The report becomes the failure message, so a broken rule can be read straight from the
        // test result.
        Assert.True(ContentCheck.Run(output), output.ToString());
    }

    /// <summary>Each case spoils one cell: the first occurrence of a text in a file.</summary>
    [Theory]
    [InlineData("DazidirosSheet", "0,10,0.8,30,", "0,10,x,30,", "DazidirosSheet.csv:2: CostTierUp cannot be \"x\"")]
    [InlineData("DazidirosSheet", "CostTierUp", "CostTierUpp", "DazidirosSheet.csv:1: there is no column CostTierUpp")]
    [InlineData("DazidirosSheet", "0,10,0.8,30,6", "0,10,0.8,30,7", "DazidirosSheet.csv:2: there must be 7 rows of milestones")]
    [InlineData("DazidirosSheet", "1,10,0.8,48,8", "1,10,0.8,48,9", "DazidirosSheet.csv:3: 48 missions never complete 9 milestones")]
    [InlineData("StationLevelBracketsSheet", "PickUp,1,1;10;", "PickUp,1,1;", "StationLevelBracketsSheet.csv:3: there must be 10 brackets")]
    [InlineData("WorkerLevelBracketsSheet", "PickUp,1,1;10;", "PickUp,1,10;1;", "WorkerLevelBracketsSheet.csv:3: each bracket must begin later")]
    [InlineData("StationLevelBracketsSheet", "PickUp,1,", "PickUp,9,", "StationBaseValuesSheet.csv:3: StationLevelBracketsSheet has no row for it")]
    [InlineData("MissionsSheet", "0,4,Unlock,1,RecycleStation,1,1,140", "0,4,Unlock,1,RecycleStation,1,999,140",
        "MissionsSheet.csv:6: GameItemId 999 at MissionsSheet.RewardGameItemId[0][4] not found")]
    [InlineData("MissionsSheet", "0,7,Unlock,1,PickUpStation,1", "0,7,Unlock,1,PickUpStation,5",
        "MissionsSheet.csv:9: nobody can do this here: Unlock PickUpStation 5")]
    [InlineData("MissionMilestonesSheet", "0,2,2,20,6,2", "0,2,2,20,9,2", "MissionMilestonesSheet.csv:4: after a first reward that flies")]
    [InlineData("MissionsSheet", "0,4,Unlock", "0,9,Unlock", "MissionsSheet.csv:6: the numbers of 0 must run")]
    [InlineData("InvestmentsSheet", "0,0,1,", "0,0,99,", "Not enough investment coins in Dazidiro_0 to buy all investments. Achievable: 48; Requires: 112.")]
    [InlineData("RecycleItemsSheet", "Glass", "Glas", "RecycleItemsSheet.csv:9: RecycleTypesSheet has no row for Glas")]
    [InlineData("ManagersSheet", "4,Common", "44,Common", "ManagerGameItemsSheet.csv:6: there is no ManagerCard 4")]
    [InlineData("TruckGameItemsSheet", "35,3,0", "34,3,0", "TruckGameItemsSheet.csv:2: item id 34 must be above 0 and in no other row")]
    [InlineData("Event_WildWest.Balance/EventMilestonesSheet", "10000,1,", "10000,1,0.", "EventMilestonesSheet.csv:3: MilestoneRequirement may not fall")]
    [InlineData("Stage_2.Balance/RecycleItemsSheet", "Bicycle,Metal,1,10", "Bicycle,Metal,1,0",
        "balance/Stage_2.Balance/RecycleItemsSheet.csv:3: both multipliers must be above 0")]
    public void A_wrong_cell_is_found_with_file_line_and_rule(string sheet, string sound, string wrong, string fault)
    {
        // Copies all sheets and not only the spoiled one, because many rules compare sheets with
        // each other.
        foreach (var file in Directory.GetFiles(ContentFolder.PathOf("balance"), "*.csv", SearchOption.AllDirectories))
        {
            // The relative path keeps stage folders such as Stage_2.Balance, on which the stage
            // sheets and the reported names depend.
            var copy = Path.Combine(folder.FullName, Path.GetRelativePath(ContentFolder.PathOf("balance"), file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        var path = Path.Combine(folder.FullName, sheet + ".csv");
        var text = File.ReadAllText(path);
        var at = text.IndexOf(sound, StringComparison.Ordinal);
        // If the sound text is no longer in the file, the index is -1 and the slice throws, so an
        // outdated case fails instead of testing nothing. The rest of the line stays as it was:
        // for investments a cost of 1 becomes 99, and the sum of 14 rises to 14 - 1 + 99 = 112.
        File.WriteAllText(path, text[..at] + wrong + text[(at + sound.Length)..]);

        var faults = ContentCheck.FindFaults(new(folder.FullName));
        // One wrong cell may break several rules, so it is enough that the expected text is part
        // of one fault; the message lists them all.
        Assert.True(faults.Exists(found => found.Contains(fault)), string.Join('\n', faults));
    }
}
