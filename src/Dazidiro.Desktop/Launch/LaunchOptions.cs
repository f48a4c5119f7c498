/*
 * Turns the words after the program's name into a record that the launch code reads. Parse goes
 * through them once from left to right and copies the record with one change for each option, so
 * the last of a repeated option counts, except that --tap and --cheat collect theirs. Numbers,
 * sizes, stages and accounts are checked as they are read, and Refuse makes the exception for a
 * wrong one. CommandForReminders goes the other way: it writes the words that lead back to the
 * same player, in a form that Parse understands.
 */
using System.Globalization;
using System.Numerics;
using Dazidiro.Engine.Storage;
using Dazidiro.Help;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Launch;

/// <summary>What the words after the program's name ask for.</summary>
sealed record LaunchOptions
{
    /// <summary>
    /// Nothing ties this text to the switch in Parse: an option that is added or changed there has
    /// to be described here by hand.
    /// </summary>
    public const string Usage = """
        Dazidiro: a junkyard that earns while you sleep.

          --profile DIR        keep the savegame and the settings there
          --size WxH           size of the window in pixels
          --quality low|high   low is for computers without a graphics card; chosen by itself if not given
          --speed N            let the game's time run N times as fast
          --tap NAME|X,Y       press a button or a place in the window; repeat it for more, in order
          --shot FILE          save a picture of the window (PNG)
          --after SECONDS      when to take the picture, or to quit
          --quit               quit after the picture or the time
          --fps                print how long the frames took
          --cheat [NAME [VALUE]]
                               press a button of the debug console ("Category/Name") or set a value; repeat it for
                               more; F1 then opens the console itself. Without a name, list them
          --gallery [NAME]     show a widget or a model alone, NAME/de in German; without a name, list them
          --backend URL KEYS   talk to the service at this address; KEYS is the file that it keeps its keys in
          --account ID         play for this account, as on another computer or with another profile
          --former-account ID  with --account: it takes the place of this one, and keeps its player
          --opened-by REMINDER what a reminder says that was clicked; it starts the game with that by itself

        Without a window:
          --check-content      say what is wrong with the balance sheets, levels and texts
          --schema [NAME]      print what may stand in an offer, a letter, an event or a configuration, as a JSON
                               schema; without a name, list them
          --economy STAGE [LEVELS]
                               print what everything costs and earns in a junkyard, on levels such as 1,5,12
          --autoplay MINUTES   let the computer play a new game, and print how it gets on; with --profile DIR it
                               plays on there, and its savegame is kept
          --stage STAGE        the junkyard in which --autoplay begins
          --sensible           --autoplay by a player who does the jobs, finishes junkyards and moves on
          --events             print what the game has noted down, in order and with its gaps; --profile DIR says
                               whose notes
          --savegame FILE      print what a savegame holds, also one that this game cannot play
          --serve PORT         be the service behind the game, for several games on this computer
          --help               print this

        STAGE is a number from 0 on, or Event_WildWest.
        """;

    /// <summary>
    /// Null if not given; DesktopGame and CommandForReminders then take ProfileFolder.DefaultPath.
    /// </summary>
    public string? Profile { get; private init; }
    public (int Width, int Height)? Size { get; private init; }
    /// <summary>
    /// Three cases: true for high, false for low, and null if the choice is left to the program.
    /// </summary>
    public bool? HighQuality { get; private init; }
    /// <summary>
    /// Parse lets through 0.01 to 1000, so time can neither stand still nor run backwards.
    /// </summary>
    public double Speed { get; private init; } = 1;
    public IReadOnlyList<string> Taps { get; private init; } = [];
    public string? Shot { get; private init; }
    /// <summary>
    /// Seconds, from 0 to a million. Without --after it is 0, which cannot be told from --after 0.
    /// </summary>
    public double After { get; private init; }
    public bool Quit { get; private init; }
    public bool Fps { get; private init; }
    /// <summary>
    /// In the order of the words: --cheat Category/Name 5 adds the pair (Category/Name, 5).
    /// </summary>
    public IReadOnlyList<(string Path, string Value)> Cheats { get; private init; } = [];
    /// <summary>
    /// Says that the word was there; GalleryEntry stays null if no name came behind it. Schema and
    /// SchemaRecord share the work in the same way.
    /// </summary>
    public bool Gallery { get; private init; }
    public string? GalleryEntry { get; private init; }
    public (string Address, string Keys)? Backend { get; private init; }
    public string? Account { get; private init; }
    public string? FormerAccount { get; private init; }
    public string? OpenedBy { get; private init; }
    public bool CheckContent { get; private init; }
    public bool Schema { get; private init; }
    public string? SchemaRecord { get; private init; }
    public StageId? Economy { get; private init; }
    /// <summary>
    /// Null if --economy came without levels. Otherwise they are all above 0, in the order given,
    /// with repeated ones kept.
    /// </summary>
    public IReadOnlyList<int>? Levels { get; private init; }
    public double? Autoplay { get; private init; }
    /// <summary>
    /// Without --stage this is the enum's zero value, not null, so a reader cannot see whether a
    /// stage was asked for.
    /// </summary>
    public StageId Stage { get; private init; }
    public bool Sensible { get; private init; }
    public bool Events { get; private init; }
    public string? Savegame { get; private init; }
    public int? Serve { get; private init; }
    public bool Help { get; private init; }

    /// <summary>Starts the game for the same player again, from whatever folder; the reminder that was clicked comes behind it.</summary>
    public ReminderCommand CommandForReminders()
    {
        var words = new List<string> { Environment.ProcessPath! };
        // Run as "dotnet game.dll", the process is dotnet itself, which needs the path of the
        // game's assembly as its first word.
        if (Path.GetFileNameWithoutExtension(words[0]) == "dotnet") words.Add(Environment.GetCommandLineArgs()[0]); // else the game is a program by itself
        // A relative path would point elsewhere when the reminder starts the game from another
        // folder, so paths are written in full, here and for the key file below. The profile is
        // named even if it is the default one.
        words.AddRange(["--profile", Path.GetFullPath(Profile ?? ProfileFolder.DefaultPath)]);
        if (Backend is var (address, keys)) words.AddRange(["--backend", address, Path.GetFullPath(keys)]);
        if (Account is { } account) words.AddRange(["--account", account]);
        // The option comes last and without its value, as the reminder is put behind it and Parse
        // reads it from there. Options not named above, such as --size or --speed, are not passed
        // on, so a game opened by a reminder has their defaults.
        return new([.. words, "--opened-by"]);
    }

    /// <exception cref="LaunchException">A word that isn't one of ours, or a value that it cannot have.</exception>
    public static LaunchOptions Parse(IReadOnlyList<string> words)
    {
        var options = new LaunchOptions();
        // Optional and Value move i on past the words they take, so the loop sees only options. In
        // "--backend URL KEYS --quit", i goes from 0 to 2 while the first option is read, and the
        // loop's own step brings it to --quit at 3.
        for (var i = 0; i < words.Count; i++)
        {
            // Kept apart from words[i], so that a refusal still names the option after i has moved
            // on.
            var word = words[i];
            // Only two dashes mark the next option, so a value such as -5 is taken. If nothing is
            // found i stays where it is; of the two calls for --cheat, the second then finds
            // nothing either.
            string? Optional() => i + 1 < words.Count && !words[i + 1].StartsWith("--", StringComparison.Ordinal) ? words[++i] : null;
            // Takes the next word whatever it looks like, also one that begins with two dashes; it
            // refuses only when there are no more words.
            string Value(string what) => ++i < words.Count ? words[i] : throw Refuse($"{word} needs {what}");
            // The arms read the record as it was before this option, which is how --tap and
            // --cheat add to their lists. Calls within an arm run from left to right, so for
            // --backend the first Value takes the address and the second the key file; changing
            // their order would swap the two.
            options = word switch
            {
                "--profile" => options with { Profile = Value("a folder") },
                "--size" => options with { Size = ParseSize(Value("a size such as 720x1280")) },
                "--quality" => options with { HighQuality =
                Value("low or high") switch { "low" => false, "high" => true, var other => throw Refuse($"--quality is low or high, not {other}") } },
                "--speed" => options with { Speed = Number(word, Value("a number"), from: 0.01, to: 1000) },
                "--tap" => options with { Taps = [.. options.Taps, Value("a name or a place such as 360,640")] },
                "--shot" => options with { Shot = Value("a file") },
                "--after" => options with { After = Number(word, Value("a number of seconds"), from: 0, to: 1e6) },
                "--quit" => options with { Quit = true },
                "--fps" => options with { Fps = true },
                "--cheat" => options with { Cheats = [.. options.Cheats, (Optional() ?? "", Optional() ?? "")] },
                "--gallery" => options with { Gallery = true, GalleryEntry = Optional() },
                "--backend" => options with { Backend = (Value("an address and the file with its keys"), Value("the file with the keys of the service")) },
                "--account" => options with { Account = ParseAccount(Value("an account's id")) },
                "--former-account" => options with { FormerAccount = ParseAccount(Value("an account's id")) },
                "--opened-by" => options with { OpenedBy = Value("a reminder") },
                "--check-content" => options with { CheckContent = true },
                "--schema" => options with { Schema = true, SchemaRecord = Optional() },
                "--economy" => options with { Economy = ParseStage(Value("a junkyard such as 0")),
                Levels = Optional() is { } levels ? ParseLevels(levels) : null },
                "--autoplay" => options with { Autoplay = Number(word, Value("a number of minutes"), from: 1, to: 100_000) },
                "--sensible" => options with { Sensible = true },
                "--stage" => options with { Stage = ParseStage(Value("a junkyard such as 0")) },
                "--events" => options with { Events = true },
                "--savegame" => options with { Savegame = Value("a file") },
                "--serve" => options with { Serve = (int)Number(word, Value("a port"), from: 1, to: 65535) },
                "--help" or "-h" => options with { Help = true },
                _ => throw Refuse($"Unknown option {word}"),
            };
        }
        // Checked after the loop, so that the two options may come in either order.
        if (options is { FormerAccount: not null, Account: null }) throw Refuse("--former-account needs --account, which takes its place");
        return options;
    }

    /// <summary>A place in the window, if the word names one rather than a button.</summary>
    public static Vector2? Place(string tap) =>
        tap.Split(',') is [var x, var y] && float.TryParse(x, CultureInfo.InvariantCulture, out var left)
            && float.TryParse(y, CultureInfo.InvariantCulture, out var top) ? new(left, top) : null;

    /// <summary>
    /// Needs exactly two numbers around a small x: 720x1280 gives (720, 1280), while 720, 720X1280
    /// and 100x1280 are refused.
    /// </summary>
    static (int, int) ParseSize(string text) =>
        text.Split('x') is [var width, var height]
            && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w is >= 200 and <= 16384 && h is >= 200 and <= 16384
            ? (w, h) : throw Refuse($"--size is a width and a height from 200 to 16384, such as 720x1280, not {text}");

    /// <summary>
    /// Takes a number or a name, as Enum.TryParse reads both. It also accepts numbers that no
    /// member has, so the stage must be in the list of junkyards as well, and a level file must
    /// exist under the same number.
    /// </summary>
    static StageId ParseStage(string text)
    {
        StageId[] junkyards = [.. StageIdExtensions.AllMainProgressionDazidiroStageIds, .. StageIdExtensions.AllEventDazidiroStageIds];
        // The refusal names just the junkyards that would pass, by the same test for a level file.
        return Enum.TryParse<StageId>(text, out var stage) && junkyards.Contains(stage) && LevelFile.Exists((LevelId)stage) ? stage
            : throw Refuse($"There is no junkyard {text}, but {string.Join(", ", junkyards.Where(known => LevelFile.Exists((LevelId)known)))}");
    }

    /// <summary>The service links no shorter one, and the game would go on without its cloud.</summary>
    static string ParseAccount(string id) => id.Length > 4 ? id : throw Refuse($"An account's id has at least five characters, unlike {id}");

    /// <summary>
    /// One bad part refuses the whole list, and the message quotes all of it: 1,5,12 gives three
    /// levels, but 1,,5 and 0,5 give none.
    /// </summary>
    static int[] ParseLevels(string text) =>
        Array.ConvertAll(text.Split(','), level =>
            int.TryParse(level, out var number) && number > 0 ? number : throw Refuse($"Levels are numbers from 1 on, such as 1,5,12, not {text}"));

    /// <summary>
    /// Both limits are allowed. The invariant culture makes 0.5 mean the same on a computer set to
    /// German, and without thousands separators 1,000 is refused rather than read as 1000. NaN can
    /// be parsed but fails both comparisons. --serve casts the result to int, which cuts off a
    /// fraction.
    /// </summary>
    static double Number(string option, string text, double from, double to) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= from && number <= to
            ? number : throw Refuse(string.Create(CultureInfo.InvariantCulture, $"{option} is a number from {from} to {to}, not {text}"));

    /// <summary>
    /// Exit code 2 tells a wrong command line from other launch failures, which have 1 unless they
    /// say otherwise. The full stop is added here, so callers leave it out.
    /// </summary>
    static LaunchException Refuse(string what) => new($"{what}. See --help.", exitCode: 2);
}
