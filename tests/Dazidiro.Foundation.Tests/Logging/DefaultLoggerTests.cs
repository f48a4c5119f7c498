namespace Dazidiro.Foundation.Tests;

public class DefaultLoggerTests
{
    readonly StringWriter written = new();
    readonly List<string> provided = [];

    [Fact]
    public void An_error_reaches_the_console_and_the_providers_filled_in()
    {
        var logger = Logger();
        var failure = new InvalidOperationException("why");
        logger.Error("Load failed {0}", failure, 3);
        logger.Error("a {b}");
        logger.Critical("Boom");

        Assert.Equal(["Error Load failed 3 why", "Error a {b} ", "Error [FATAL] Boom ", "Critical Boom "], provided);
#if DEBUG
        string[] failed = ["Load failed 3", $"{failure}"];
#else
        string[] failed = ["Load failed 3: why"]; // players read the sentence, the file has the rest
#endif
        Assert.Equal([.. failed, "a {b}", "[FATAL] Boom"], Lines());
    }

    [Fact]
    public void A_debug_tool_hears_everything_while_it_listens()
    {
        var (logger, heard) = (Logger(), new List<string>());
        using (logger.Add(new Provider(heard.Add))) logger.Log(LogLevel.Information, "one");
        logger.Log(LogLevel.Information, "two");
        Assert.Equal(["Log one"], heard);
    }

    [Fact]
    public void Nothing_keeps_a_message_from_being_logged()
    {
        var logger = new DefaultLogger([new Provider(_ => throw new IOException("disk full")), new Provider(provided.Add)], new(written, false));
        logger.Error("Broken {0", 3);
        logger.Error("Too few {0} {1}", 3);
        Assert.Equal(["Error Broken {0 ", "Error Too few {0} {1} "], provided);
        Assert.Equal(["Broken {0", "Provider failed to log: disk full", "Too few {0} {1}", "Provider failed to log: disk full"], Lines());
    }

    [Fact]
    public void Levels_outside_the_list_are_refused()
    {
        Logger().Log(LogLevel.None, "silent");
        Assert.Empty(written.ToString());
        Assert.Throws<ArgumentOutOfRangeException>("level", () => Logger().Log((LogLevel)7, ""));
    }

    [Theory]
    [InlineData("Ads are true", "<color=#14e1e1>Ads</color> are <color=#26ca07>true</color>")]
    [InlineData("Adsense is untrue", "Adsense is untrue")]
    [InlineData("[FATAL] x", "[<color=#fa2e39>FATAL</color>] x")]
    public void Whole_keywords_are_coloured(string text, string expected) => Assert.Equal(expected, LogColorizer.Colorize(text));

    [Fact]
    public void Colours_are_for_short_texts_and_terminals()
    {
        var text = "true" + new string(' ', 996);
        Assert.NotEqual(text, LogColorizer.Colorize(text));
        Assert.Equal(text + " ", LogColorizer.Colorize(text + " "));

        new LogConsole(written, isTerminal: true).Write("is " + LogColorizer.Colorize("true"));
        Assert.Equal(["is \e[38;2;38;202;7mtrue\e[39m"], Lines());
    }

    [Fact]
    public void The_file_rolls_over_and_keeps_the_last_five()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            using (var log = new RollingLogFile(folder.FullName, () => DateTimeOffset.UnixEpoch, text => text))
                for (var entry = 0; entry < 130; entry++)
                    log.Error($"entry {entry} {new string('x', 50_000)}", null);

            var files = folder.GetFiles().OrderBy(file => file.Name).ToArray();
            Assert.Equal(["log.1.txt", "log.2.txt", "log.3.txt", "log.4.txt", "log.txt"], files.Select(file => file.Name));
            Assert.All(files, file => Assert.InRange(file.Length, 1, 1_000_000));
            Assert.StartsWith("1970-01-01 00:00:00.000 error: entry 114 ", File.ReadAllText(files[^1].FullName));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    DefaultLogger Logger() => new([new Provider(provided.Add)], new(written, isTerminal: false));

    string[] Lines() => written.ToString().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);

    sealed class Provider(Action<string> write) : ILogProvider
    {
        public void Trace(string message) => write($"Trace {message}");
        public void Log(string message) => write($"Log {message}");
        public void Warning(string message, Exception? e) => write($"Warning {message} {e?.Message}");
        public void Error(string message, Exception? e) => write($"Error {message} {e?.Message}");
        public void Critical(string message, Exception? e) => write($"Critical {message} {e?.Message}");
    }
}
