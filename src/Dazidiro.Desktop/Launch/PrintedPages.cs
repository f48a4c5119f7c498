/*
 * Answers command-line options that ask for printed text, so that no window is needed. TryPrint
 * goes through the options in a fixed order and acts on the first that applies; its nullable
 * result tells the caller whether to go on to the game. A failed content check gives exit code 1,
 * while a request that cannot be met is thrown as a LaunchException.
 */
using Dazidiro.Analytics;
using Dazidiro.Balance;
using Dazidiro.Cheats;
using Dazidiro.Engine.Storage;
using Dazidiro.LocalBackend;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Tutorial;
using Newtonsoft.Json;

namespace Dazidiro.Desktop.Launch;

/// <summary>What the program prints in place of the game.</summary>
static class PrintedPages
{
    /// <returns>The program's exit code; nothing if the game is to be played.</returns>
    public static int? TryPrint(LaunchOptions options, TextWriter output)
    {
        // The order decides when several options are given: --help beside --schema prints only the
        // usage. The checks are joined with & and not &&, so each still runs and reports after an
        // earlier one has failed.
        if (options.Help) output.WriteLine(LaunchOptions.Usage);
        else if (options.CheckContent) return ContentCheck.Run(output) & ToolboxRules.Run(output) & RemoteContentCheck.Run(output)
            & TutorialCheck.Run(output) & ContentCheck.Report("Texts", TextsCheck.FindFaults(), output) ? 0 : 1;
        else if (options.Schema) return SchemaList.Print(options.SchemaRecord, output) ? 0
            : throw new LaunchException($"There is no {options.SchemaRecord}; --schema lists what there is.", exitCode: 2);
        else if (options.Economy is { } stage) EconomyTable.Print(stage, output, options.Levels);
        else if (options.Autoplay is { } minutes) Autoplay.Run(new(minutes, options.Stage, options.Profile, options.Sensible), Service(), output);
        else if (options.Cheats.Any(cheat => cheat.Path.Length == 0)) CheatList.Print(Service(), output);
        else if (options.Events) PrintEvents(new(options.Profile ?? ProfileFolder.DefaultPath), output);
        else if (options.Savegame is { } file) PrintSavegame(file, output);
        else if (options.Serve is { } port) SharedService.Run(port, options.Profile, output);
        else if (options is { Gallery: true, GalleryEntry: null })
            foreach (var name in Gallery.Names()) output.WriteLine(name);
        else if (!TextsGallery.TryPrint(options.GalleryEntry, output)) return null;
        // Branches that printed without returning a code of their own end here, so an empty list
        // counts as success too.
        return 0;

        // Called only by the branches that need a service. No frames are drawn here, so the
        // service may work on the calling thread.
        ServiceInstaller Service() => new(options.Backend, besideTheFrames: false);
    }

    /// <summary>A service for several games keeps them in its own folder, one within the game in the profile's.</summary>
    static void PrintEvents(ProfileFolder profile, TextWriter output)
    {
        var sent = new NotedEvents(profile.File("service")).Read().Concat(new NotedEvents(profile.Path).Read());
        // Kept as an array because the stories are walked first and counted afterwards.
        var stories = EventStory.Read(sent, EventStory.ReadWaiting(profile)).ToArray();
        foreach (var story in stories) story.Print(output);
        if (stories.Length == 0) output.WriteLine("Nothing was noted down.");
    }

    static void PrintSavegame(string file, TextWriter output)
    {
        var parser = new SavegameJsonParser(new JsonSerializerSettingsProvider(new JsonConvertersProvider()));
        var converter = new CompressedSavegameConverter(parser, new GzipCompression());
        try
        {
            // The file's text is wrapped as a storable, turned back into JSON by the converter,
            // and only then parsed for the outline.
            var document = new JsonMigrationObject(converter.FromStorable(new(0, File.ReadAllText(file))).JsonString);
            foreach (var line in JsonOutline.Describe(document)) output.WriteLine(line);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidJsonTypeException)
        {
            // An unreadable file and broken JSON end in the same message, with the cause appended;
            // other exceptions pass through unchanged.
            throw new LaunchException($"There is no savegame in {file}: {e.Message}");
        }
    }
}
