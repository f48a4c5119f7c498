/*
 * Plays the first minutes of a game in which the player is asked about privacy and age. Start
 * builds the game with the project's bindings and an attended device, and lets a test replace more
 * of them. The tests then tap through the panels and read the result from IDataPrivacyService.
 * Restart is used to see what was kept: a question that comes again, or does not, shows whether
 * the stored answer was understood.
 */
using System.Numerics;
using Dazidiro.Analytics;
using Dazidiro.App;
using Dazidiro.Cheats;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Ads.Tests;

public sealed class FirstStartTests
{
    static readonly TimeSpan Minute = TimeSpan.FromMinutes(1);

    [Theory]
    [InlineData("No", false, false)]
    [InlineData("Yes", true, true)]
    public async Task A_first_start_asks_one_question_and_a_second_one_none(string answer, bool allowsNotes, bool allowsOffers)
    {
        await using var game = Start();
        game.RunUntil(() => game.Tappable.Contains("Yes"));
        // Loading is held back until the question is answered.
        Assert.True(game.Resolve<ILoadingScreenModel>().IsOffloading);

        game.Tap($"Consent/{answer}");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        var privacy = game.Resolve<IDataPrivacyService>();
        Assert.Equal(DataPrivacyRegulation.TCF, privacy.Regulation);
        Assert.All(privacy.GetFullConsentStatus(), record => Assert.Equal(allowsNotes, record.HasConsent));
        Assert.Equal(allowsOffers, privacy.HasConsentPBPersonalizedContent);
        game.Cheat("Data Privacy/LogConsentKit");
        Assert.Contains(game.Resolve<DebugLog>().Last(5), line => line.Text.EndsWith("by the law that applies", StringComparison.Ordinal));

        game.Restart();
        // Nobody taps this time, so a question would keep the loading screen up and the wait would
        // fail.
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
    }

    [Fact]
    public async Task Whoever_answers_one_by_one_can_change_his_mind_in_the_settings()
    {
        await using var game = Start();
        game.RunUntil(() => game.Tappable.Contains("Choose"));
        game.Tap("Consent/Choose");
        // Only this one is ticked, and whatever was not chosen must be saved as refused.
        game.Tap("Consent/Crashes");
        game.Tap("Consent/Save");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        Assert.Equal(["Crashes"], Allowed(game));

        game.Run(TimeSpan.FromSeconds(2));
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("Settings/Notes");
        game.Tap("Consent/Ads");
        game.Resolve<UserInput>().PressKey(Key.Escape); // he has thought better of it
        game.Run(TimeSpan.FromSeconds(1));
        // The tick at Ads was never saved, so Escape has to drop it.
        Assert.Equal(["Crashes"], Allowed(game));
        game.Tap("Settings/Notes");
        game.Tap("Consent/Offers");
        game.Tap("Consent/Save");
        // Crashes was not touched again, so the panel must open with the saved answers; without
        // Ads in the list, the dropped tick has not come back either.
        Assert.Equal(["Crashes", "Offers"], Allowed(game));
        Assert.True(game.Resolve<IDataPrivacyService>().HasConsentPBPersonalizedContent);
    }

    /// <summary>
    /// "null" is valid JSON without a list in it, "[{" is broken JSON. Both must lead back to the
    /// question and not stop the start.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("[{")]
    public async Task An_answer_that_cannot_be_read_is_none(string stored)
    {
        await using var game = Start();
        game.RunUntil(() => game.Tappable.Contains("Yes"));
        game.Tap("Consent/Yes");
        game.Resolve<PlayerPrefsStorage>().SetString(DataPrivacyKeys.Consents, stored);
        game.Restart();
        game.RunUntil(() => game.Tappable.Contains("Yes"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Nothing_about_privacy_keeps_the_game_from_starting(bool throws)
    {
        await using var game = Start(binder =>
        {
            // The kit either throws or reports a failure, and the start time below is no date.
            // Nobody taps anything, so the game has to get through by itself within a minute.
            binder.Instance(new BrokenConsentKit(throws)).Only<IConsentKit>().Replace();
            binder.Instance(new DataPrivacyConfig { IsAgeGateEnabled = true, IsAbTesting = true, AbTestStartTime = "in spring" }).Replace();
        });
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading, Minute);
        Assert.True(game.Resolve<IDataPrivacyService>().HasConsentStatusStored);
    }

    [Fact]
    public async Task Whoever_is_too_young_cannot_go_on()
    {
        await using var game = Start(binder => binder.Instance(new DataPrivacyConfig { IsAgeGateEnabled = true, CampaignLift = "Offers" }).Replace());
        game.RunUntil(() => game.Tappable.Contains("Confirm"));
        var slider = (AgeSlider)game.Resolve<UiTree>().Find("Age/Slider")!;
        var finger = game.Resolve<UserInput>();
        // The point is given in the handle's own coordinates and turned into those of the window,
        // where the finger lives.
        finger.Press(Vector2.Transform(new(10, 48), slider.Handle!.ToWindow)); // its handle may be taken anywhere
        // Two frames between press, move and release let the game see each of them as a separate
        // step.
        game.Run(FrameLoop.LengthOf(2));
        // The half puts the finger in the middle of a year's stretch: 15.5 of 99 has to read as 15
        // and, further down, 16.5 as 16, so fractions are cut off and not rounded.
        var place = Vector2.Transform(new(slider.Size.X * 15.5f / 99, 32), slider.ToWindow);
        finger.Move(place);
        game.Run(FrameLoop.LengthOf(2));
        finger.Release(place);
        game.Tap("Age/Confirm");
        Assert.Equal("15", game.TextOf("Age/Years"));
        // At 15 the button changes nothing and the panel stays.
        Assert.Contains("Confirm", game.Tappable);

        // Sixteen is accepted, so the limit lies between the two ages tried here.
        slider.Value = 16.5f / 99;
        game.Tap("Age/Confirm");
        game.RunUntil(() => game.Tappable.Contains("Yes"));
        Assert.Equal(16, game.Resolve<IDataPrivacyService>().PlayerAge);
    }

    [Fact]
    public async Task Whoever_is_only_asked_whether_he_is_old_enough_says_so()
    {
        var config = new DataPrivacyConfig { IsAgeGateEnabled = true, AgeGatePanel = AgeGateForm.Toggles };
        await using var game = Start(binder => binder.Instance(config).Replace());
        game.RunUntil(() => game.Tappable.Contains("Confirm"));
        game.Tap("Age/Confirm");
        // Confirming without the tick must not let the player through.
        Assert.Contains("Confirm", game.Tappable);
        game.Tap("Age/OldEnough");
        game.Tap("Age/Confirm");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.DoesNotContain("Confirm", game.Tappable);
    }

    [Fact]
    public async Task The_maker_can_stop_all_notes_from_afar_and_allow_them_again()
    {
        using var content = new TemporaryProfile();
        foreach (var file in new[] { "offers", "events", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        // Written before the start, so the first run already finds the ban.
        Send("true");
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        var notes = game.Resolve<NotesPermission>();
        game.RunUntil(() => notes.Play.Value == false);
        Send("false");
        // The new file counts from the next start on, and has to lift the ban that the first run
        // took over.
        game.Restart();
        game.RunUntil(() => game.Resolve<NotesPermission>().Play.Value == true);

        // With two dollar signs only {{optOut}} is filled in, and single braces stay part of the
        // JSON. Send("true") writes "OptOutUser": true, without quotes.
        void Send(string optOut) => File.WriteAllText(Path.Combine(content.Path, "configuration.json"), $$"""
            [{"id": "one", "version": 1, "content": {"key": "DataPrivacyRemoteDisable", "value": {"OptOutUser": {{optOut}} } } }]
            """);
    }

    [Theory]
    [InlineData("Yes", "user id set")]
    [InlineData("No", "no user id")]
    public async Task A_network_that_may_know_players_again_knows_those_who_allow_it(string answer, string told)
    {
        await using var game = Start(binder => binder.Bind<PermittedUserIdProvider>());
        game.RunUntil(() => game.Tappable.Contains("Yes"));
        game.Tap($"Consent/{answer}");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        // Both possible lines contain "user id", so exactly one of them may have been sent, and it
        // has to fit the answer.
        Assert.Equal(told, Assert.Single(game.Resolve<ValleyAdKit>().Calls, call => call.Contains("user id")));
    }

    /// <summary>With somebody in front of it, who can be asked.</summary>
    static PlayedGame Start(Action<Binder>? change = null) => PlayedGame.Start(binder =>
    {
        binder.Install<ProjectInstaller>();
        binder.Instance(new Attended()).Only<IDataPrivacyAppState>().Replace();
        // Comes last, so that a test's Replace acts on what the installer and the line above have
        // bound.
        change?.Invoke(binder);
    });

    /// <summary>
    /// Sorted, so the comparison does not depend on the order in which the service lists its
    /// records.
    /// </summary>
    static IEnumerable<string> Allowed(PlayedGame game) =>
        game.Resolve<IDataPrivacyService>().GetFullConsentStatus().Where(record => record.HasConsent).Select(record => record.ServiceId).Order();

    /// <summary>
    /// Fixed answers in place of the real device, so the result does not depend on the machine that
    /// runs the tests.
    /// </summary>
    sealed class Attended : IDataPrivacyAppState
    {
        public bool IsDebug => true;
        public bool IsEditor => false;
        public bool IsAndroid => false;
        public bool HasInternetConnection => true;
    }

    /// <summary>
    /// Never becomes ready: Initialize either throws or calls failed, so both ways in which a kit
    /// can let the game down are tried.
    /// </summary>
    sealed class BrokenConsentKit(bool throws) : IConsentKit
    {
        public bool IsInitialized => false;
        public string SettingsId => "";
        public string RulesetId { get; set; } = "";
        public bool FullScreen { set { } }
        public ConsentVariant? Variant => null;

        public void Initialize(Action<bool> ready, Action<string> failed)
        {
            if (throws) throw new InvalidOperationException("broken");
            failed("no ruleset");
        }

        /// <summary>
        /// This and the next method throw in both cases, so a start that still turned to them after
        /// the failure would have to bear that too.
        /// </summary>
        public void ShowPanel(Action<ConsentResponse> dismissed) => throw new InvalidOperationException("broken");
        public void GetPurposes(Action<IReadOnlyList<(int Id, bool? Consent)>> got) => throw new InvalidOperationException("broken");
    }
}
