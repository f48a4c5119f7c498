/*
 * Builds single tutorial steps from a type and a piece of JSON, without a whole tutorial around
 * them, and checks when they report completion. The tests all go through Start: it parses and
 * fills the data, has the game's factory create the step, subscribes, starts it and returns a
 * function that tells whether it has completed. xUnit makes a new instance for each test, so game
 * and scope are not shared between them. InitializeAsync unlocks the features before a test, so
 * that no step is held up for want of one.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;
using Dazidiro.Ui;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Tutorial.Tests;

/// <summary>Scripts can ask for more than those that are shipped do.</summary>
public sealed class RareStepsTests : IAsyncLifetime
{
    readonly PlayedGame game = PlayedGame.Start();
    readonly DisposalScope scope = new();

    public ValueTask InitializeAsync()
    {
        game.Run(TimeSpan.FromSeconds(2));
        foreach (var id in Enum.GetValues<FeatureId>()) game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[id].Unlock);
        game.Run(TimeSpan.FromSeconds(2));
        return default;
    }

    public ValueTask DisposeAsync()
    {
        // The scope goes first, since what was registered in it may still reach into the game.
        scope.Dispose();
        return game.DisposeAsync();
    }

    /// <summary>
    /// Each row completes within 2 seconds without a tap: the timed dialog, for instance, has a
    /// wait of 0.5 seconds, and the shop that is to be closed was never opened.
    /// </summary>
    [Theory]
    [InlineData(TutorialStepType.WaitForTimedDialogWithArrow, """{ "ArrowLocation": "ShopHudButton", "WaitTimeSeconds": 0.5 }""")]
    [InlineData(TutorialStepType.WaitUntilPanelIsClosed, """{ "Panel": "Shop" }""")]
    [InlineData(TutorialStepType.WaitForTruckEmpty, "{}")]
    [InlineData(TutorialStepType.WaitUntilNoRewardFeedbackInQueue, "{}")]
    [InlineData(TutorialStepType.CompleteMission, "{}")]
    [InlineData(TutorialStepType.Label, """{ "LabelText": "Part 2" }""")]
    [InlineData(TutorialStepType.SetFeatureEnable, """{ "FeatureId": "Navigation", "Enable": true }""")]
    [InlineData(TutorialStepType.SetBackButtonEnable, """{ "Enable": true }""")]
    [InlineData(TutorialStepType.ToggleUserInput, """{ "Enable": true }""")]
    [InlineData(TutorialStepType.ToggleScrolling, """{ "Enable": false }""")]
    [InlineData(TutorialStepType.UnlockSuperTruck, """{ "SuperTruckId": 4 }""")]
    public void They_do_it_and_go_on(TutorialStepType type, string data)
    {
        var isCompleted = Start(type, data);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.True(isCompleted());
    }

    [Fact]
    public void Two_levels_that_are_paid_are_two_levels()
    {
        var crane = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
        game.Do(() => crane.UnlockModel.TryUnlock());
        // With the cash at 0 first, the upgrades have to be paid by what the step gives.
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(0));
        game.Run(TimeSpan.FromSeconds(1));
        var (level, before) = (new StatId(StatOwner.PickUpStation, 0, StatNames.Shared.Level, StatCategories.Shared.Current), crane.Level.Value);
        Start(TutorialStepType.GiveUpgradeCost, JsonConvert.SerializeObject(new
        {
            CurrencyType = CurrencyType.Cash, TargetStatId = level.With(StatNames.Shared.UpgradeCost), LevelStatId = level, TargetLevel = 2,
        }));
        // Three tries and a rise of exactly 2: the money must cover both levels and not a third.
        for (var time = 0; time < 3; time++)
        {
            game.Do(crane.UpgradeModel.TryUpgrade);
            game.Run(TimeSpan.FromSeconds(0.2));
        }
        Assert.Equal(before + 2, crane.Level.Value);
    }

    [Fact]
    public void A_step_may_be_about_what_another_one_has_chosen()
    {
        Start(TutorialStepType.DisableStationButtons, """{ "StationType": "PickUp", "StationId": 1 }""");
        // With the id -1 the step takes the station that DisableStationButtons was given, station
        // 1. So unlocking station 0 in the first round does not complete it, and unlocking station
        // 1 in the second does.
        var isCompleted = Start(TutorialStepType.UpgradeItem, """{ "UpgradeableType": "PickUpStation", "UpgradeableId": -1, "TargetLevel": 1 }""");
        foreach (var id in new[] { 0, 1 })
        {
            Assert.False(isCompleted());
            game.Cheat("Stations/Single Station Id", $"{id}");
            game.Cheat("Stations/Unlock Station");
            game.Run(TimeSpan.FromSeconds(0.5));
        }
        Assert.True(isCompleted());
    }

    [Fact]
    public void Whoever_finds_the_way_without_the_hand_has_found_it()
    {
        var isCompleted = Start(TutorialStepType.OpenPanel, """{ "Panel": "Shop", "ArrowLocation": "SuperTruckCard" }""");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(isCompleted());
        game.Do(game.Resolve<IOpenPanelService>().OpenPanel<Shop.ShopPanelView>);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(isCompleted());
    }

    [Fact]
    public void The_hand_leads_out_of_the_panel_that_is_meant()
    {
        game.Do(game.Resolve<IOpenPanelService>().OpenPanel<CardCollectionPanelView>);
        game.Do(game.Resolve<IOpenPanelService>().OpenPanel<Shop.ShopPanelView>);
        game.Run(TimeSpan.FromSeconds(1));
        // Two panels are open, the shop being the later one. FollowTheHand taps what the arrow
        // points at, so the step completes only if that leads out of the shop.
        var isCompleted = Start(TutorialStepType.ClosePanel, """{ "Panel": "Shop", "ArrowLocation": "FullScreenPanelBackButton" }""");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(isCompleted());
        game.FollowTheHand();
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(isCompleted());
    }

    [Fact]
    public void Whoever_opens_a_station_before_the_hand_is_there_and_closes_it_again_is_shown_the_way_back()
    {
        var (arrow, panels) = (game.Resolve<ITutorialArrowModel>(), game.Resolve<IPanelManagementService>());
        var garage = game.Resolve<IStationPositionProvider>().GetPosition(StationType.Garage, 0);
        game.Do(() => game.Resolve<IGameCameraController>().FocusOn(garage, CameraZoomLevel.Focus, storeZoomBeforeFocus: false).Forget());
        game.Run(TimeSpan.FromSeconds(2));
        var isCompleted = Start(TutorialStepType.OpenWorldLocationUpgradeMenu, """{ "WorldLocation": "PickUpSection" }""");
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.PickUp, 0));
        // The step is complete without any Run since the panel was opened, and before an arrow was
        // set, so the next step starts with no target.
        Assert.Equal((true, null), (isCompleted(), arrow.Target.Value));
        scope.Dispose(); // the next step begins

        game.Run(TimeSpan.FromSeconds(1));
        // The arrow is put on a button inside the panel, and then the panel closes under it. The
        // hand has to move to the station's sign instead of pointing at something that is gone.
        game.Do(() => arrow.ShowAt(game.Resolve<UiTree>().Find("StationUpgrade/Open")!));
        game.Do(() => panels.CloseAllPanels());
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal("Sign.PickUp.0", arrow.Target.Value?.Target?.Name);
    }

    [Fact]
    public void A_classic_is_taken_for_no_manager()
    {
        game.Do(() => game.Resolve<ICardCollectionPanelModel>().OpenFor(CardCollectionPanelModel.Tab.Managers));
        var isCompleted = Start(TutorialStepType.OpenManagerUpgradePanel, """{ "ManagerId": 0 }""");
        game.Run(TimeSpan.FromSeconds(1));
        // Truck and manager are both taken at index 0, so a step that looked only at the number
        // would take one for the other.
        game.Do(() => game.Resolve<ISuperTruckUpgradePanelModel>().OpenFor(game.Resolve<ISuperTruckCollectionModel>()[0]!));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(isCompleted());
        game.Do(() => game.Resolve<IManagerUpgradePanelModel>().OpenFor(game.Resolve<IManagerCollectionModel>()[0]!));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(isCompleted());
    }

    [Fact]
    public void What_is_meant_stays_bright_or_shines()
    {
        Start(TutorialStepType.ShowCutOut, """{ "Location": "HudShopButton" }""");
        Start(TutorialStepType.ShowButtonShine, """{ "Location": "AdCampaignButton" }""");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((true, true), (IsCutOut(), Shines()));
        // The scope is still open here, so it is these two steps that take back what the first two
        // did, and not a disposal.
        Start(TutorialStepType.HideCutOut, "{}");
        Start(TutorialStepType.HideButtonShine, """{ "Location": "AdCampaignButton" }""");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((false, false), (IsCutOut(), Shines()));

        bool IsCutOut() => game.Resolve<UiTree>().Find("CutOut") is not null;
        bool Shines() => game.Resolve<UiTree>().Find("BrassBand")!.GetAll<ShinyEffectAnimationView>().Any();
    }

    /// <summary>
    /// The result is a live question and not a value: the lambda reads the captured flag at each
    /// call, so a test can ask before and after running the game.
    /// </summary>
    Func<bool> Start(TutorialStepType type, string json)
    {
        var data = TutorialCollectionConfig.DataOf(new(type, JObject.Parse(json), Line: 1));
        data.Populate(TutorialId.Shop, new Scope(scope));
        var step = game.Resolve<ITutorialStepFactory>().CreateTutorialStep(type, data);
        var isCompleted = false;
        // Subscribed before Start, because a step may complete within it. A failure ends the test
        // with the step's own error.
        step.OnCompleted.Subscribe(_ => isCompleted = true).AddTo(scope);
        step.OnFailed.Subscribe(error => Assert.Fail(error.ToString())).AddTo(scope);
        game.Do(step.Start);
        return () => isCompleted;
    }

    /// <summary>
    /// One scope serves as both the step's and the tutorial's disposer, so what several steps
    /// register lasts side by side until that scope is disposed.
    /// </summary>
    sealed class Scope(IDisposer disposer) : ITutorialContext
    {
        public IDisposer StepDisposer => disposer;
        public IDisposer TutorialDisposer => disposer;
    }
}
