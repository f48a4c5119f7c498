/*
 * Reads every tutorial script with the same reader as the game, then compares its dialog steps
 * with its texts and looks up each text key, also those of the general dialogs, collecting all
 * faults instead of stopping at the first.
 */
using Dazidiro.Balance;

namespace Dazidiro.Tutorial;

/// <summary>Checks the scripts in content/tutorials and what is said in them, and names file and line of each fault.</summary>
public static class TutorialCheck
{
    /// <returns>Whether all of it is sound.</returns>
    public static bool Run(TextWriter output) => ContentCheck.Report("Tutorials", FindFaults(), output);

    public static List<string> FindFaults()
    {
        var faults = new List<string>();
        var texts = TermTables.Of(Language.English);
        foreach (var id in Enum.GetValues<TutorialId>())
        {
            // The script comes back without the entries that were reported, so a faulty ShowDialog
            // step can also cause a fault in the count below.
            var script = TutorialCollectionConfig.Read(id, (line, fault) => faults.Add($"tutorials/{id}.json:{line}: {fault}"));
            for (var text = 0; text < script.Texts.Count; text++)
                for (var page = 0; page < script.Texts[text].Pages.Count; page++)
                    CheckText(TutorialDialogConfig.TermOf(id, text, page), $"tutorials/{id}.json");
            // Dialog steps take their texts by counting up, so the numbers must match: 4 such
            // steps with 3 texts are a fault.
            var spoken = script.Steps.Count(step => step.Type == TutorialStepType.ShowDialog);
            if (spoken != script.Texts.Count) faults.Add($"tutorials/{id}.json: {spoken} steps say something, but there are {script.Texts.Count} texts");
        }
        foreach (var page in ConfigFile.Read<DialogConfig>().Dialogs.SelectMany(dialog => dialog.DialogTexts ?? []).SelectMany(text => text.Pages))
            if (page.Text.LocalKey is { } key) CheckText(key, "config/DialogConfig.json");
        return faults;

        void CheckText(string key, string file)
        {
            if (!texts.ContainsKey(key)) faults.Add($"{file}: there is no text {key}");
        }
    }
}
