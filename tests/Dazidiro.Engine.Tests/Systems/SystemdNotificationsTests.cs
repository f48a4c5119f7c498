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
}
