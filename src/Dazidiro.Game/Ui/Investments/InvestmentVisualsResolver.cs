using Dazidiro.Levels;

namespace Dazidiro.Ui;

/// <summary>A project is shown by what it builds: the first thing of its group in the level's scenery, in the colours of the place.</summary>
static class InvestmentVisualsResolver
{
    /// <summary>Some work leaves little to look at: then it is the tool, or the whole of which a part is new.</summary>
    static readonly Dictionary<string, string> MoreTelling = new()
    {
        ["Pothole.Filled"] = PictureKeys.Project("Roller"),
        ["Raked"] = PictureKeys.Project("Broom"),
        ["Bench"] = PictureKeys.Project("Broom"),
        ["Ladder"] = PictureKeys.Project("Soap"),
        ["Bin.Paper"] = PictureKeys.Project("Bins"),
        ["Grit"] = "Bucket",
        ["Clock.Hand"] = "ClockTower",
    };

    public static string GetIconSprite(LevelPlan level, int project)
    {
        var thing = level.Scenery[$"!Investment_{project}"][0].Model;
        return $"{MoreTelling.GetValueOrDefault(thing, thing)}@{level.Palette}";
    }
}
