/*
 * Checks how notes are handed to systemd: quoting for unit files, the shell command that shows a
 * note and waits for a click, the timer's date, and the removal of files. The command is really
 * run on Linux, with small scripts in a temporary folder in place of the programs it calls. Each
 * folder is deleted even when a check fails.
 */
using System.Diagnostics;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Engine.Tests;

public class SystemdNotificationsTests
{
    /// <summary>
    /// In a unit file % and $ are special and are doubled, while quotes and backslashes get a
    /// backslash before them. A line break becomes a space, since otherwise the rest of the text
    /// would be read as a setting of its own.
    /// </summary>
    [Theory]
    [InlineData("Tea is ready", "\"Tea is ready\"")]
    [InlineData("100% \"full\"", "\"100%% \\\"full\\\"\"")]
    [InlineData("$HOME\\", "\"$$HOME\\\\\"")]
    [InlineData("now\nExecStart=rm", "\"now ExecStart=rm\"")]
    public void Whatever_a_text_says_it_stays_one_word_of_the_command(string text, string word) => Assert.Equal(word, SystemdNotifications.Quote(text));

    /// <summary>Whatever shows notes says with "default" that one was clicked. Older programs refuse to wait for that.</summary>
    [Theory]
    [InlineData("echo default", "Tea $HOME | ready \"now\" | --opened-by {\"Id\": 7}")]
    [InlineData("echo", "Tea $HOME | ready \"now\"")]
    [InlineData("case \"$*\" in *--action*) exit 1;; esac", "Tea $HOME | ready \"now\"")]
    public void A_click_starts_the_game_and_every_note_is_shown(string answer, string told)
    {
        // Elsewhere the test passes without checking anything, as it needs a shell and Unix file
        // modes.
        if (!OperatingSystem.IsLinux()) return;
        var folder = Directory.CreateTempSubdirectory("dazidiro-");
        try
        {
            // The first script gives its answer and then logs its last two arguments, title and
            // text. If that answer is to fail on --action, nothing is logged until the command
            // tries again without it. The second script skips five arguments and appends the next
            // two, which are those that follow "game", so the log shows whether a click started
            // it.
            var (show, start, log) = (Program("show", $"{answer}\nshift $(($# - 2)); printf '%s | %s' \"$1\" \"$2\" > \"$LOG\""),
                Program("systemd-run", "shift 5; printf ' | %s %s' \"$1\" \"$2\" >> \"$LOG\""), Path.Combine(folder.FullName, "log"));
            var words = new SystemdNotifications(folder.FullName, show).WordsFor(new(
                "7", new("Dazidiro", "Reminders", "reminder"), "Tea $HOME", "ready \"now\"", default, ["game", "--opened-by", "{\"Id\": 7}"]));
            // The folder goes first in PATH, so that the script is found before a real
            // systemd-run. Both scripts learn from LOG where to write.
            var run = new ProcessStartInfo(words[0], words.Skip(1))
                { Environment = { ["LOG"] = log, ["PATH"] = $"{Path.GetDirectoryName(start)}:{Environment.GetEnvironmentVariable("PATH")}" } };
            using var process = Process.Start(run)!;
            process.WaitForExit();
            // The command has to succeed without a click too, and the title must arrive with $HOME
            // unexpanded.
            Assert.Equal((0, told), (process.ExitCode, File.ReadAllText(log)));
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        string Program(string name, string script)
        {
            var path = Path.Combine(folder.FullName, name);
            File.WriteAllText(path, $"#!/bin/sh\n{script}\n");
            // The scripts are started directly through their first line, which needs the right to
            // execute.
            File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserExecute);
            return path;
        }
    }

    /// <summary>
    /// The date is written with its zone, so systemd doesn't read it as local time.
    /// </summary>
    [Fact]
    public void A_reminder_is_due_at_its_moment_in_every_time_zone() => Assert.Contains("OnCalendar=2030-05-01 08:00:00 UTC", SystemdNotifications.TimerFor(
        new("7", new("Dazidiro", "Reminders", "reminder"), "Tea", "ready", new(2030, 5, 1, 8, 0, 0, DateTimeKind.Utc), ["game"])));

    [Fact]
    public void What_is_called_off_leaves_no_file_though_the_manager_never_linked_it()
    {
        var folder = Directory.CreateTempSubdirectory("dazidiro-");
        try
        {
            // The id stands between the prefix and the kind in the file names, and both files are
            // there before the note is cancelled.
            var files = new[] { "timer", "service" }.Select(kind => Path.Combine(folder.FullName, "dazidiro-no-such-note." + kind)).ToArray();
            foreach (var file in files) File.WriteAllText(file, "");
            Record.Exception(() => new SystemdNotifications(folder.FullName, "notify-send").Cancel("no-such-note")); // there may be no manager here
            Assert.DoesNotContain(files, File.Exists);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
