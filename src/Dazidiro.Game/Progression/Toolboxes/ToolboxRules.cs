/*
 * Judges the prizes in boxes. FindFault looks at one item by itself and also serves as the filter
 * for remote boxes. FindFaults reads a file, puts each item through FindFault and compares the box
 * ids with the sheet in both directions; Run reports the result for the shipped file. Faults are
 * gathered in a list, so one run can name many.
 */
using Dazidiro.Balance;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Progression;

/// <summary>What makes sense in a box of prizes, for those that are shipped and those from afar.</summary>
public static class ToolboxRules
{
    /// <returns>What is wrong with it, or null.</returns>
    public static string? FindFault(GachaItemDto item) =>
        !Enum.IsDefined(item.GameItemType) || item.GameItemType == GameItemType.Gacha ? $"{item.GameItemType} cannot be in a box"
        : item.Amount <= 0 ? $"{item.GameItemType}: an amount of {item.Amount}"
        : !(item.Probability > 0) || !float.IsFinite(item.Probability) ? $"{item.GameItemType}: a probability of {item.Probability}"
        : item.GameItemType.IsRandomCard() && (!Enum.IsDefined(item.Rarity) || item.Rarity == Rarity.Undefined)
            ? $"{item.GameItemType}: there are no cards of rarity {item.Rarity}"
        : null;

    /// <returns>Whether all shipped boxes are sound.</returns>
    public static bool Run(TextWriter output) => ContentCheck.Report(
        "Boxes", FindFaults(ContentFolder.PathOf("config", nameof(GachaFallbackConfig) + ".json"), new BalanceFiles().ReadItems()), output);

    /// <summary>Names file and line of each fault.</summary>
    public static List<string> FindFaults(string path, ItemSheets items)
    {
        var (name, faults) = ($"config/{Path.GetFileName(path)}", new List<string>());
        try
        {
            // Line positions must be loaded with the tokens, because Report reads them from there.
            var boxes = JToken.Parse(File.ReadAllText(path), new() { LineInfoHandling = LineInfoHandling.Load })[nameof(GachaRemoteDto.Toolboxes)];
            var ids = new HashSet<int>();
            foreach (var box in boxes ?? throw new JsonException("It has no boxes"))
            {
                // A box without an id counts as 0, so it is reported below unless the sheet has a
                // box 0.
                var id = (int?)box[nameof(GachaToolboxDto.Id)] ?? 0;
                if (!ids.Add(id)) Report(box, $"box {id} is there twice");
                if (!items.GachaGameItems.Rows.Exists(row => row.SubType == id)) Report(box, $"GachaGameItemsSheet has no box {id}");
                if (box[nameof(GachaToolboxDto.GachaItems)] is not JArray { Count: > 0 } contents) Report(box, $"box {id} is empty");
                else foreach (var content in contents) Check(content, id);
            }
            foreach (var missing in items.GachaGameItems.Rows.Where(row => !ids.Contains(row.SubType)))
                faults.Add($"{name}:1: nobody knows what is in box {missing.SubType}");
        }
        catch (Exception e) when (e is JsonException or ArgumentException or FormatException or InvalidCastException or OverflowException)
        {
            // Faults found before the exception stay in the list, but the rest of the file is not
            // looked at. A file that cannot be opened is not handled here: its IOException goes to
            // the caller.
            faults.Add($"{name}:{(e as JsonReaderException)?.LineNumber ?? 1}: {e.Message}");
        }
        return faults;

        void Check(JToken content, int box)
        {
            // Caught for each item, so one that cannot be converted does not hide the faults of
            // those after it.
            try
            {
                var item = content.ToObject<GachaItemDto>()!;
                // Files are held to a stricter rule than remote items: a probability of 1.5 passes
                // FindFault, but is a fault here.
                var fault = FindFault(item) ?? (item.Probability > 1 ? $"{item.GameItemType}: a probability of {item.Probability}" : null);
                if (fault is not null) Report(content, $"box {box}: {fault}");
            }
            catch (JsonException e)
            {
                Report(content, $"box {box}: {e.Message}");
            }
        }

        void Report(IJsonLineInfo at, string fault) => faults.Add($"{name}:{at.LineNumber}: {fault}");
    }
}
