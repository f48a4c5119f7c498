/*
 * Plays the game up to the moments when a player is asked for feedback, for a store rating or
 * about deleting his account. A test sets the scene first, with a content folder from Configure or
 * with addresses held by Links, then finishes missions through Complete and looks at open panels,
 * tappable buttons and the addresses that were opened. The addresses sit in a static setting that
 * Links puts back when disposed, so its scope has to enclose the steps that read them. The
 * platform's own rating dialog is checked without a game: NativeRateUsController runs against the
 * nested Platform.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Dazidiro.Tests;
using Dazidiro.Ui;

namespace Dazidiro.Help.Tests;

public class OpinionTests
{
    static bool IsOpen<TView>(PlayedGame game) => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(TView));

    /// <summary>
    /// Puts the mission straight into the saved progress instead of playing it, then lets a second
    /// of game time pass so that whatever watches the missions can react before the caller looks.
    /// </summary>
    static void Complete(PlayedGame game, int mission)
    {
        game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions.Add(mission);
        game.Run(TimeSpan.FromSeconds(1));
    }

    /// <summary>The service sends nothing else.</summary>
    static TemporaryProfile Configure(string key, string value)
    {
        // The caller owns this folder and has to keep it until the game is gone. Declaring it
        // before the game does that, since using declarations are undone in reverse order.
        var content = new TemporaryProfile();
        foreach (var file in new[] { "offers", "events", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        // With two dollar signs, single braces are plain JSON and double ones insert a value. The
        // key is put in quotes but the value is not, so it has to be valid JSON itself.
        File.WriteAllText(Path.Combine(content.Path, "configuration.json"), $$"""
            [{"id": "one", "version": 1, "content": {"key": "{{key}}", "value": {{value}} } }]
            """);
        return content;
    }

    [Fact]
    public async Task Whoever_has_seen_enough_is_asked_once_for_his_opinion_and_paid_once()
    {
        using var content = Configure("PlayerFeedbackConfig", """
            {"StageId": 0, "MissionId": 3, "Url": "https://example.org/form", "Rewards": [{"GameItemType": 1, "SubType": 1000000, "Amount": 20}]}
            """);
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        game.Run(TimeSpan.FromSeconds(2));
        var marbles = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount;
        // The reward is measured against this amount, so the test does not depend on what a new
        // player starts with.
        var before = marbles.Value;
        Complete(game, 2);
        Assert.False(IsOpen<PlayerFeedbackPanelView>(game));
        Complete(game, 3);
        Assert.True(IsOpen<PlayerFeedbackPanelView>(game));
        game.Run(TimeSpan.FromSeconds(10)); // that he was asked is saved meanwhile
        game.Tap("PlayerFeedback/Open");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal("https://example.org/form", Assert.Single(game.OpenedAddresses).AbsoluteUri);
        Assert.Equal(before + 20, marbles.Value);

        // The kill must not overtake the writing of the save, or the restart would read an older
        // state and the last checks would depend on timing.
        game.Resolve<AsyncLocalSavegameFileWriter>().Finish();
        game.KillAndRestart();
        Assert.Equal(before + 20, game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value);
        // Mission 4 lies past the configured 3, so a rule that looked at progress alone would ask
        // again here.
        Complete(game, 4);
        Assert.False(IsOpen<PlayerFeedbackPanelView>(game));
    }

    [Fact]
    public async Task Whoever_has_the_first_yard_running_may_rate_the_game_once()
    {
        using var links = new Links(new() { Store = "https://example.org/dazidiro" });
        await using var game = PlayedGame.Start();
        Complete(game, 21);
        Assert.False(IsOpen<RateUsPanelView>(game));
        Complete(game, 22);
        game.Tap("RateUs/Yes");
        Assert.Equal("https://example.org/dazidiro", Assert.Single(game.OpenedAddresses).AbsoluteUri);
        // Mission 22 is still completed after the restart, so the panel can stay closed just
        // because the game remembers that it has asked.
        game.Restart();
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(IsOpen<RateUsPanelView>(game));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_the_platform_asks_itself_it_does_so_at_once_and_once(bool hasDialog)
    {
        using var scope = new DisposalScope();
        var (platform, log) = (new Platform(hasDialog), new TestLogger());
        // One object plays both the model and the review service. Initialize has to come before
        // OnNext, because a Subject does not repeat its values to late subscribers.
        new NativeRateUsController(platform, platform, log, scope).Initialize();
        platform.OnOpenReview.OnNext(default);
        Assert.Equal((1, true), (platform.Asked, platform.HasSeenPanel));
        // A refused review is logged as one error, yet it counts as asked and seen like a
        // successful one.
        Assert.Equal(hasDialog ? 0 : 1, log.Errors.Count);
    }

    sealed class Platform(bool hasDialog) : IRateUsModel, INativeInAppReviewService
    {
        public int Asked { get; private set; }
        public bool HasSeenPanel { get; private set; }
        public Subject<Unit> OnOpenReview { get; } = new();
        /// <summary>
        /// The interface shows a plain observable, while the test keeps the Subject so that it can
        /// send the request itself.
        /// </summary>
        IObservable<Unit> IRateUsModel.OnOpenReview => OnOpenReview;

        public void SetHasSeenPanel() => HasSeenPanel = true;

        public IPromise RequestReview()
        {
            Asked++;
            return hasDialog ? Promise.ResolveUnit() : Promise.Reject(new InvalidOperationException("There is none"));
        }
    }

    [Fact]
    public async Task Whoever_could_not_be_asked_then_is_asked_at_the_next_start()
    {
        await using var game = PlayedGame.Start();
        Complete(game, 22);
        // The mission was completed before this address was set, and no further one follows, so it
        // is the restart that has to catch up on the question.
        using var links = new Links(new() { Store = "https://example.org/dazidiro" });
        game.Restart();
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(IsOpen<RateUsPanelView>(game));
    }

    [Theory]
    [InlineData("https://example.org/leave", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("", false)]
    public async Task An_account_is_deleted_on_a_page_after_two_questions(string page, bool isOffered)
    {
        using var links = new Links(new() { AccountDeletion = page });
        await using var game = PlayedGame.Start();
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.Equal(isOffered, game.Tappable.Contains("DeleteAccount"));
        // Without the button there is nothing to follow. The web address is offered, the file
        // address and the empty one are not.
        if (!isOffered) return;
        game.Tap("Settings/DeleteAccount");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("AccountDeletionLegal/Confirm");
        // The first confirmation must not open the page yet; the second one does.
        Assert.Empty(game.OpenedAddresses);
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("AccountDeletionConsequences/Confirm");
        Assert.Equal(page, Assert.Single(game.OpenedAddresses).AbsoluteUri);
    }

    [Fact]
    public async Task What_is_sent_about_the_end_of_an_account_counts_as_far_as_it_can_be_read()
    {
        // Three degrees of readable: the address is plain text, the title has an English
        // translation, and the text has no translations, so it falls back to the game's own
        // localized sentence.
        using var content = Configure("AccountDeletionConfig", """
            {"AccountDeletionUrl": "https://example.org/leave", "AccountDeletionEnabled": true,
             "AccountDeletionLegalTitle": {"providerType": "Embedded", "translationsList": {"en": "Off you go?"}},
             "AccountDeletionLegalText": {"providerType": "Embedded"}}
            """);
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        var data = game.Resolve<IAccountDeletionRemoteDataProvider>();
        Assert.Equal("https://example.org/leave", data.AccountDeletionUrl);
        Assert.Equal("Off you go?", data.AccountDeletionLegalTitle);
        Assert.Equal(LocalizationService.Localize("Panel.AccountDeletion.Legal.Description"), data.AccountDeletionLegalText);
    }
}
