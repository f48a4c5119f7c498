/*
 * Compares the projects of InvestmentsSheet with the groups of scenery in the level files, in both
 * directions. The public Check goes through the levels that have a file and hands the names of
 * their groups to the private one. That one looks for keys of projects without a group, and for
 * groups that wait for a project which never comes.
 */
using Dazidiro.Economy;
using Dazidiro.Levels;

namespace Dazidiro.Balance;

/// <summary>What projects switch on and off must stand in the level, and what a level keeps back must come one day.</summary>
static class SceneryRules
{
    public static List<string> Check(GameBalanceData data)
    {
        var rules = new SheetRules();
        foreach (var level in Enum.GetValues<LevelId>())
            if (LevelFile.Exists(level)) Check(level, LevelFile.Read(level).Scenery.Keys, data.InvestmentsSheet, rules);
        return rules.Faults;
    }

    static void Check(LevelId level, IEnumerable<string> groups, InvestmentsSheet projects, SheetRules rules)
    {
        var ofLevel = projects.Rows.Where(row => row.Dazidiro == (int)level).ToArray();
        var (enabled, disabled) = (KeysOf(row => row.Enables), KeysOf(row => row.Disables));
        // Goes over the whole sheet and skips rows of other levels, rather than using ofLevel: the
        // line in a fault is derived from the index of the row in the sheet.
        rules.Check(projects, row => row.Dazidiro != (int)level ? [] :
        [
            .. DazidiroVisualProgression.KeysOf(row.Enables)
            .Concat(DazidiroVisualProgression.KeysOf(row.Disables)).Select(key => (groups.Contains(key), $"{level} has no group of scenery \"{key}\"")),
        ]);
        foreach (var group in groups)
        {
            // The prefix of its name tells what a group waits for: a project that enables it, or
            // one that disables it. Groups with neither prefix need no project.
            if (group.StartsWith(LevelBuilder.Project) && !enabled.Contains(group)) rules.Faults.Add($"levels/{level}.json: no project brings \"{group}\"");
            if (group.StartsWith(LevelBuilder.BeforeProject) && !disabled.Contains(group))
                rules.Faults.Add($"levels/{level}.json: no project clears \"{group}\" away");
        }

        HashSet<string> KeysOf(Func<InvestmentsSheet.Row, string> column) => [.. ofLevel.SelectMany(row => DazidiroVisualProgression.KeysOf(column(row)))];
    }
}
