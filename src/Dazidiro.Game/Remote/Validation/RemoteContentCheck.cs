/*
 * Reads the JSON files and level packs of the local service's content folder and gathers a line of
 * text for each fault. Run is the entry: it has FindFaults go through offers, configuration,
 * events, messages and packs, and passes the result on as a report. RemoteContentRules judges the
 * single items; this class reads the files, catches what is thrown and adds file and line.
 */
using Dazidiro.Balance;
using Dazidiro.Levels;
using Dazidiro.LocalBackend.Remote;
using Newtonsoft.Json;

namespace Dazidiro.Remote;

/// <summary>Checks what the local service offers, content/remote, and names file and line of each fault.</summary>
public sealed class RemoteContentCheck(string folder)
{
    /// <summary>
    /// FindFaults returns this very list and does not empty it, so each check needs a new object; a
    /// second call would repeat the faults.
    /// </summary>
    readonly List<string> faults = [];

    /// <returns>Whether all of it is sound.</returns>
    public static bool Run(TextWriter output) =>
        ContentCheck.Report("Remote content", new RemoteContentCheck(ContentFolder.PathOf("remote")).FindFaults(), output);

    /// <returns>What is wrong; nothing if all of it reaches the player.</returns>
    public List<string> FindFaults()
    {
        var balance = new BalanceFiles();
        // Read ahead of the others because the rules need the whole list of offers, to compare
        // them and to look up the ids that other items name.
        var offers = Read("offers");
        var rules = new RemoteContentRules(balance.ReadGameBalance(), new GameItemImporter(balance.ReadItems()), offers, folder);
        Check("offers", offers, rules.OfOffer);
        Check("configuration", Read("configuration"), rules.OfConfiguration);
        Check("events", Read("events"), rules.OfEvent);
        Check("messages", Read("messages"), rules.OfMessage);
        CheckPacks();
        return faults;

        void Check(string file, List<RemoteItem> items, Func<RemoteItem, IEnumerable<string>> ofKind)
        {
            foreach (var item in items)
            {
                // The rules are iterators, so they throw while this loop runs and not when they
                // are called. Faults found before the exception are kept, the remaining rules of
                // that item are skipped, and the next item is checked as usual.
                try
                {
                    foreach (var fault in rules.OfAll(item).Concat(ofKind(item))) Report(file, item.Line, $"{item.Id}: {fault}");
                }
                catch (Exception e) when (e is JsonException or FormatException or ArgumentException or InvalidCastException or OverflowException)
                {
                    Report(file, item.Line, $"{item.Id}: {e.Message}");
                }
            }
        }
    }

    void CheckPacks()
    {
        var packs = Path.Combine(folder, "packs");
        // A missing packs folder counts as having no packs and is no fault.
        foreach (var pack in Directory.Exists(packs) ? Directory.GetDirectories(packs) : [])
        {
            var name = "remote/packs/" + Path.GetFileName(pack);
            // The folder name must match a LevelId letter for letter. A wrong name does not end
            // the check; the contents are still examined.
            if (!Enum.GetNames<LevelId>().Contains(Path.GetFileName(pack))) faults.Add($"{name}: nobody fetches a pack of that name");
            try
            {
                foreach (var poster in LevelFile.ReadAddition(Path.Combine(pack, LevelAddition.FileName)).Posters)
                    if (!File.Exists(Path.Combine(pack, poster.Picture))) faults.Add($"{name}: there is no {poster.Picture}");
            }
            catch (Exception e) when (e is InvalidDataException or IOException)
            {
                faults.Add($"{name}: {e.Message}");
            }
        }
    }

    List<RemoteItem> Read(string file)
    {
        try
        {
            return RemoteFile.Parse(File.ReadAllText(Path.Combine(folder, file + ".json")), (line, fault) => Report(file, line, fault));
        }
        catch (JsonException e)
        {
            Report(file, (e as JsonReaderException)?.LineNumber ?? 1, e.Message);
            return [];
        }
    }

    void Report(string file, int line, string fault) => faults.Add($"remote/{file}.json:{line}: {fault}");
}
