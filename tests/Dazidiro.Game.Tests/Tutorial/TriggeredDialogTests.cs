/*
 * Gives the player a DialogTrigger item and checks what the dialog of that number then does. The
 * usual way is to skip the beginning, put dialogs into DialogConfig, set the trigger's amount to
 * 1, run the game, and read the open page or IsAnyRunning. The config has to be filled before the
 * trigger is given, as the trigger only carries a number. Other tests look at a running tutorial,
 * a changed safe area and the last mission.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Newtonsoft.Json;

namespace Dazidiro.Tutorial.Tests;

public sealed class TriggeredDialogTests
{
    /// <summary>As the service sends them.</summary>
    const string Thanks = """
        { "Dialogs": [{ "Id": 77, "DialogTexts": [
            { "Pages": [{ "Speaker": 1, "FacialExpression": 5, "BlockInput": true, "Anchoring": 200, "Text": { "English": "Thanks! <S_Clock> {0}" } }] },
            { "Pages": [{ "Speaker": 0, "BlockInput": true, "Text": { "English": "Here." } }],
              "Rewards": [{ "RewardFeedbackType": 2, "Reward": { "GameItemType": 1, "SubType": 1000000, "Amount": 15 } }] }] }] }
        """;

    [Fact]
    public async Task What_somebody_brings_is_the_players_before_he_has_heard_all()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        // Without this the first tutorial would run, and a triggered dialog waits while one does,
        // as Nobody_interrupts_a_tutorial shows.
        game.SkipTheBeginning();
        game.Resolve<DialogConfig>().Dialogs = JsonConvert.DeserializeObject<DialogRemoteConfig>(Thanks)!.Dialogs;
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.DialogTrigger, 77].SetAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        // The spaces on both sides of the tag are left, hence two in a row.
        Assert.Contains("Thanks!  {0}", game.TextOf("Dialog")); // the clock is a picture
        // The reward hangs on the second text, yet the 15 are there while the first is still open.
        Assert.Equal(15, Marbles());
        game.Restart();
        game.Run(TimeSpan.FromSeconds(5));
        // Still 15 and not 30, and nobody speaks: a restart in the middle neither pays again nor
        // repeats the talk.
        Assert.Equal((15, false), (Marbles(), game.Resolve<IDialogTriggerMonitoringModel>().IsAnyRunning.Value));

        double Marbles() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
    }

    /// <summary>Or the game would stand still behind it.</summary>
    [Theory]
    [InlineData(DialogVisualizationType.Default)]
    [InlineData(DialogVisualizationType.Hint)]
    public async Task A_page_from_afar_can_always_be_turned(DialogVisualizationType look)
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        game.Resolve<DialogConfig>().Dialogs =
            [new(77, [new() { Visualization = look, Pages = [new() { Speaker = CharacterId.MainDude, Text = new(null, "Hello") }] }])];
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.DialogTrigger, 77].SetAmount(1));
        game.Run(TimeSpan.FromSeconds(2));
        // The page's data sets no BlockInput, and a tap anywhere must still end it in both looks.
        game.Tap("Dialog/Anywhere");
        game.RunUntil(() => !game.Resolve<IDialogTriggerMonitoringModel>().IsAnyRunning.Value);
    }

    [Fact]
    public async Task A_page_that_nobody_can_say_ends_its_text_and_begins_no_other()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        // The value 55 makes page Three fail with an ArgumentOutOfRangeException. The dialog must
        // then end without waiting for Four, and 78 must still be able to open.
        game.Resolve<DialogConfig>().Dialogs = [new(77, [new() { Pages = [Page("One"), Page("Two"), Page("Three", (WildCardType)55), Page("Four")] }]),
            new(78, [new() { Pages = [Page("Next")] }])];
        game.ExpectsFailures = true;
        Say(77);
        game.Tap("Dialog/Anywhere");
        game.RunUntil(() => !game.Resolve<IDialogTriggerMonitoringModel>().IsAnyRunning.Value);
        Assert.IsType<ArgumentOutOfRangeException>(Assert.Single(game.Failures));
        game.Failures.Clear();
        Say(78);
        Assert.Contains("Next", game.TextOf("Dialog"));

        void Say(int dialog)
        {
            game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.DialogTrigger, dialog].SetAmount(1));
            game.Run(TimeSpan.FromSeconds(2));
        }

        static RewardDialogPage Page(string text, params WildCardType[] wildCards) => new() { Text = new(null, text), WildCards = [.. wildCards] };
    }

    [Fact]
    public async Task Nobody_interrupts_a_tutorial()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        // The two dialog models are told apart by their type argument: TutorialId for the pages of
        // tutorials, DialogId for triggered ones.
        var (tutorial, talk) = (game.Resolve<TutorialCollectionModel>()[TutorialId.Shop], game.Resolve<IDialogModel<DialogId>>());
        game.Do(tutorial.Begin);
        game.RunUntil(() => game.Resolve<IDialogModel<TutorialId>>().Dialog.Value is not null);
        // The trigger is given in the middle of the tutorial and is not lost: its dialog stays
        // null until Skip ends the tutorial, and then opens by itself.
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.DialogTrigger, 1].SetAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((null, true), (talk.Dialog.Value, game.Resolve<ITutorialModeModel>().IsActive.Value));
        game.Do(tutorial.Skip);
        game.RunUntil(() => talk.Dialog.Value is not null);
    }

    [Fact]
    public async Task Whoever_speaks_keeps_away_from_a_notch()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        game.Resolve<DialogConfig>().Dialogs = JsonConvert.DeserializeObject<DialogRemoteConfig>(Thanks)!.Dialogs;
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.DialogTrigger, 77].SetAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        var before = ButtonHeight();
        game.Cheat("Safe Area/SetIPhoneReferenceSafeArea");
        game.Run(TimeSpan.FromSeconds(0.1));
        // The button's centre moves by 100 with the safe area, and the last argument allows a
        // difference of 1.
        Assert.Equal(before - 100, ButtonHeight(), 1d);

        float ButtonHeight() => game.Resolve<UiTree>().Find("Dialog/Continue")!.WindowCentre.Y;
    }

    [Fact]
    public async Task The_last_job_of_all_lets_the_three_speak_once_more()
    {
        using var profile = new TemporaryProfile();
        // The savegame has to be in place before Start, which is given this folder.
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 5.json"), Path.Combine(profile.Path, "savegame.json"));
        await using var game = PlayedGame.Start(profile.Path, hasPlayer: true);
        game.Do(() => game.Resolve<TutorialCheatContainer>().SkipAll());
        game.Run(TimeSpan.FromSeconds(5));
        game.Cheat("Missions/CompleteAllMissionsExceptLast");
        game.Run(TimeSpan.FromSeconds(5));
        // The game is not run between the 37 events; the second after them lets the last mission
        // take them in before its reward is collected.
        for (var mended = 0; mended < 37; mended++) game.Resolve<ICoreLoopEventsBuffer>().PublishMaintenanceCompleted();
        game.Run(TimeSpan.FromSeconds(1));
        // Single throws unless exactly one mission is left, which the cheat above sees to.
        game.Do(game.Resolve<IMissionCollectionModel>().All.Single().RewardModel.CollectReward);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("It flies!", game.TextOf("Dialog"));
        Assert.Contains(PictureKeys.Speaker("Kito", "Happy"), Prepared()); // he is next
        game.Restart(); // whoever quits while they speak has heard them
        game.Run(TimeSpan.FromSeconds(5));
        Assert.False(game.Resolve<IDialogTriggerMonitoringModel>().IsAnyRunning.Value);

        // As an iterator it takes out pictures only while the assertion asks for more, and it ends
        // when TryPrepare returns false.
        IEnumerable<string> Prepared()
        {
            while (game.Resolve<UiTree>().TryPrepare(out var picture)) yield return picture;
        }
    }
}
