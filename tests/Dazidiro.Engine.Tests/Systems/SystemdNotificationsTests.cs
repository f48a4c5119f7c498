using Dazidiro.Engine.Systems;

namespace Dazidiro.Engine.Tests;

public class SystemdNotificationsTests
{
    [Theory]
    [InlineData("Tea is ready", "\"Tea is ready\"")]
    [InlineData("100% \"full\"", "\"100%% \\\"full\\\"\"")]
    [InlineData("$HOME\\", "\"$$HOME\\\\\"")]
    [InlineData("now\nExecStart=rm", "\"now ExecStart=rm\"")]
    public void Whatever_a_text_says_it_stays_one_word_of_the_command(string text, string word) => Assert.Equal(word, SystemdNotifications.Quote(text));

    [Fact]
    public void What_is_called_off_leaves_no_file_though_the_manager_never_linked_it()
    {
        var folder = Directory.CreateTempSubdirectory("dazidiro-");
        try
        {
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
