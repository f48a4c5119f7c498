/*
 * Plays the help panel and the way to the support. Questions are opened from the settings and can
 * lead to another panel; unread answers show as a dot in the settings; a letter opens a mail
 * address filled with facts about the game. Panels get half a second after each tap before the
 * next step looks for them.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Help.Tests;

public class HelpTests
{
    [Fact]
    public async Task A_question_is_answered_and_leads_to_the_place()
    {
        await using var game = PlayedGame.Start();
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(0.5));
        game.Tap("Settings/Help");
        game.Run(TimeSpan.FromSeconds(0.5));
        // Help takes the place of the settings and does not lie on top of them.
        Assert.False(game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(SettingsPanelView)));
        Assert.DoesNotContain("Write", game.Tappable); // there is no mailbox yet

        game.Tap("Help/Hold/Question");
        game.Run(TimeSpan.FromSeconds(0.5));
        // The whole list is compared, so it also shows that no other question is open.
        Assert.Equal(["Hold"], game.Resolve<UiTree>().Find("Help")!.GetAll<HelpQuestionView>()
            .Where(question => question.IsOpen).Select(question => question.Name));
        Assert.Contains("Hold the upgrade button.", game.TextOf("Help/Hold"), StringComparison.Ordinal);

        game.Tap("Help/Upgrade/Question");
        game.Run(TimeSpan.FromSeconds(0.5));
        // The button belongs to the answer, which is why the question is opened first.
        game.Tap("Help/Upgrade/Show");
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.True(game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(StatisticsPanelView)));
    }

    [Fact]
    public async Task Answers_are_seen_from_the_settings_until_they_are_read()
    {
        await using var game = PlayedGame.Start();
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(0.5));
        // Kept from the open settings, so the same dot can be watched while the number of messages
        // changes.
        var dot = game.Resolve<UiTree>().Find("Settings")!.GetAll<SettingsPanelView>().Single().AnswersAlert;
        Assert.False(dot.Active);
        game.Cheat("Support/UnreadMessages", "2");
        Assert.Equal((true, "2"), (dot.Active, dot.Text));
        // Opening the conversation counts as reading it, which puts the dot out.
        game.Do(game.Resolve<ISupportChatService>().ShowConversation);
        Assert.False(dot.Active);
    }

    [Fact]
    public async Task A_letter_to_us_says_which_game_it_is_about()
    {
        // Set before the game starts and disposed after it, since usings end in reverse order.
        using var links = new Links(new() { FeedbackEmailAddress = "mailto:help@example.org" });
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<ISupportChatService>().ShowConversation);
        // Single also checks that exactly one address was opened. It is unescaped because spaces
        // and colons are encoded in a mail link.
        var mail = Uri.UnescapeDataString(Assert.Single(game.OpenedAddresses).AbsoluteUri);
        Assert.StartsWith("mailto:help@example.org?", mail, StringComparison.Ordinal);
        Assert.Contains($"Game Version: {game.Resolve<IBuildInfoProvider>().Version}", mail, StringComparison.Ordinal);
        Assert.Contains("Current Stage: Stage_0", mail, StringComparison.Ordinal);
        Assert.DoesNotContain(game.Resolve<IDevice>().Id, mail, StringComparison.Ordinal); // with which it signs in
        // With a slash behind it the user name would be part of a folder path, which has no place
        // in a letter.
        Assert.DoesNotContain(Environment.UserName + "/", mail, StringComparison.Ordinal);
    }
}
