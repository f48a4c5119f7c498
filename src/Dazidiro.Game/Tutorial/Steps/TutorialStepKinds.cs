/*
 * Pairs each listed kind of step with the class that performs it and the class that holds what a
 * script says about it. The table serves two sides. Whenever TutorialCollectionConfig.DataOf turns
 * a script entry into data, as it does for each step while a script is read, it asks
 * GetTutorialStepDataType which class to deserialize into. When a level is installed,
 * BaseTutorialInstaller walks All and binds the type that ResolverOf builds for each kind. Nothing
 * changes the table after it is filled, so both sides work from the same pairs.
 */
namespace Dazidiro.Tutorial;

/// <summary>Which class does each kind of step, and what a script can say about it. A new kind joins with its line.</summary>
static class TutorialStepKinds
{
    /// <summary>
    /// The compiler checks neither half of a pair, since both are plain Type values. Data must
    /// derive from BaseTutorialStepData, because DataOf casts to it, and must declare the
    /// properties that scripts use, because it deserializes strictly. Kinds may share a Data class:
    /// SetBackButtonEnable, ToggleUserInput and ToggleScrolling all use SwitchTutorialStepData,
    /// with a Step class each. Names do not always match, as WaitUntilLevelSwitchTo is done by
    /// WaitUntilLevelSwitchTutorialStep, so the pair counts and not the name. A second line for the
    /// same kind would replace the first without an error, as the indexer assigns and does not add.
    /// </summary>
    static readonly Dictionary<TutorialStepType, (Type Step, Type Data)> Kinds = new()
    {
        [TutorialStepType.ShowDialog] = (typeof(ShowDialogTutorialStep), typeof(NoStepData)),
        [TutorialStepType.WaitForDialog] = (typeof(WaitForDialogTutorialStep), typeof(WaitForDialogTutorialStepData)),
        [TutorialStepType.WaitForTimedDialogWithArrow] = (typeof(WaitForTimedDialogWithArrowTutorialStep), typeof(WaitForTimedDialogWithArrowTutorialStepData)),
        [TutorialStepType.ContinueDialog] = (typeof(ContinueDialogTutorialStep), typeof(NoStepData)),
        [TutorialStepType.ShowCutOut] = (typeof(ShowCutOutTutorialStep), typeof(ShowCutOutTutorialStepData)),
        [TutorialStepType.HideCutOut] = (typeof(HideCutOutTutorialStep), typeof(NoStepData)),
        [TutorialStepType.FocusWorldLocation] = (typeof(FocusWorldLocationTutorialStep), typeof(FocusWorldLocationTutorialStepData)),
        [TutorialStepType.OpenWorldLocationUpgradeMenu] =
        (typeof(OpenWorldLocationUpgradeMenuTutorialStep), typeof(OpenWorldLocationUpgradeMenuTutorialStepData)),
        [TutorialStepType.CameraUnfocus] = (typeof(CameraUnfocusTutorialStep), typeof(NoStepData)),
        [TutorialStepType.CameraOverviewDazidiro] = (typeof(CameraOverviewDazidiroTutorialStep), typeof(CameraOverviewDazidiroTutorialStepData)),
        [TutorialStepType.UpgradeItem] = (typeof(UpgradeItemTutorialStep), typeof(UpgradeItemTutorialStepData)),
        [TutorialStepType.UpgradeManager] = (typeof(UpgradeManagerTutorialStep), typeof(UpgradeManagerTutorialStepData)),
        [TutorialStepType.OpenPanel] = (typeof(OpenPanelTutorialStep), typeof(OpenPanelTutorialStepData)),
        [TutorialStepType.ClosePanel] = (typeof(ClosePanelTutorialStep), typeof(ClosePanelTutorialStepData)),
        [TutorialStepType.ClosePanelNoArrow] = (typeof(ClosePanelNoArrowTutorialStep), typeof(ClosePanelNoArrowTutorialStepData)),
        [TutorialStepType.OpenManagerUpgradePanel] = (typeof(OpenManagerUpgradePanelTutorialStep), typeof(OpenManagerUpgradePanelTutorialStepData)),
        [TutorialStepType.CloseAllPanels] = (typeof(CloseAllPanelsTutorialStep), typeof(NoStepData)),
        [TutorialStepType.OpenCardCollectionTab] = (typeof(OpenCardCollectionTabTutorialStep), typeof(OpenCardCollectionTabTutorialStepData)),
        [TutorialStepType.WaitForSeconds] = (typeof(WaitForSecondsTutorialStep), typeof(WaitForSecondsTutorialStepData)),
        [TutorialStepType.WaitUntilPanelIsOpened] = (typeof(WaitUntilPanelIsOpenedTutorialStep), typeof(WaitForPanelTutorialStepData)),
        [TutorialStepType.WaitUntilPanelIsClosed] = (typeof(WaitUntilPanelIsClosedTutorialStep), typeof(WaitForPanelTutorialStepData)),
        [TutorialStepType.WaitForRecycleComplete] = (typeof(WaitForRecycleCompleteTutorialStep), typeof(WaitForRecycleCompleteStepData)),
        [TutorialStepType.WaitForTruckArrive] = (typeof(WaitForTruckArriveTutorialStep), typeof(WaitForTruckArriveStepData)),
        [TutorialStepType.WaitForTruckEmpty] = (typeof(WaitForTruckEmptyTutorialStep), typeof(WaitForTruckEmptyStepData)),
        [TutorialStepType.WaitUntilLevelSwitchTo] = (typeof(WaitUntilLevelSwitchTutorialStep), typeof(WaitUntilLevelSwitchTutorialStepData)),
        [TutorialStepType.WaitUntilNoRewardFeedbackInQueue] = (typeof(WaitUntilNoRewardFeedbackInQueueTutorialStep), typeof(NoStepData)),
        [TutorialStepType.WaitForAnimatedComic] = (typeof(WaitForAnimatedComicTutorialStep), typeof(NoStepData)),
        [TutorialStepType.GiveReward] = (typeof(GiveRewardTutorialStep), typeof(GiveRewardTutorialStepData)),
        [TutorialStepType.GiveUpgradeCost] = (typeof(GiveUpgradeCostStep), typeof(GiveUpgradeCostTutorialStepData)),
        [TutorialStepType.GiveUpgradeRankCost] = (typeof(GiveUpgradeRankCostStep), typeof(GiveUpgradeRankCostTutorialStepData)),
        [TutorialStepType.CoverUpgradeCost] = (typeof(CoverUpgradeCostTutorialStep), typeof(CoverUpgradeCostTutorialStepData)),
        [TutorialStepType.FollowTruck] = (typeof(FollowTruckStep), typeof(FollowTruckTutorialStepData)),
        [TutorialStepType.CameraUnfollow] = (typeof(CameraUnfollowStep), typeof(NoStepData)),
        [TutorialStepType.FollowSuperTruck] = (typeof(FollowSuperTruckStep), typeof(FollowSuperTruckTutorialStepData)),
        [TutorialStepType.Label] = (typeof(LabelTutorialStep), typeof(LabelTutorialStepData)),
        [TutorialStepType.SetFeatureEnable] = (typeof(SetFeatureEnableStep), typeof(SetFeatureEnableTutorialStepData)),
        [TutorialStepType.SetBackButtonEnable] = (typeof(SetBackButtonEnableStep), typeof(SwitchTutorialStepData)),
        [TutorialStepType.ToggleUserInput] = (typeof(ToggleUserInputTutorialStep), typeof(SwitchTutorialStepData)),
        [TutorialStepType.ToggleScrolling] = (typeof(ToggleScrollingTutorialStep), typeof(SwitchTutorialStepData)),
        [TutorialStepType.UnlockFeature] = (typeof(UnlockFeatureStep), typeof(UnlockFeatureTutorialStepData)),
        [TutorialStepType.PublishTutorialEvent] = (typeof(PublishTutorialEventStep), typeof(PublishTutorialEventTutorialStepData)),
        [TutorialStepType.PublishMarketingTutorialCompletionEvent] = (typeof(PublishMarketingTutorialCompletionEventStep), typeof(NoStepData)),
        [TutorialStepType.CompleteMission] = (typeof(CompleteMissionTutorialStep), typeof(NoStepData)),
        [TutorialStepType.ClickMission] = (typeof(ClickMissionTutorialStep), typeof(ClickMissionTutorialStepData)),
        [TutorialStepType.ShowButtonShine] = (typeof(ShowButtonShineTutorialStep), typeof(ButtonShineTutorialStepData)),
        [TutorialStepType.HideButtonShine] = (typeof(HideButtonShineTutorialStep), typeof(ButtonShineTutorialStepData)),
        [TutorialStepType.AdjustStat] = (typeof(AdjustStatTutorialStep), typeof(AdjustStatStepData)),
        [TutorialStepType.DisableStationButtons] = (typeof(DisableStationButtonsTutorialStep), typeof(DisableStationButtonsTutorialStepData)),
        [TutorialStepType.EnableStationButtons] = (typeof(EnableStationButtonsTutorialStep), typeof(NoStepData)),
        [TutorialStepType.PurchaseInvestment] = (typeof(PurchaseInvestmentTutorialStep), typeof(NoStepData)),
        [TutorialStepType.WaitFirstSuperTruckAssignment] = (typeof(WaitFirstSuperTruckAssignmentTutorialStep), typeof(NoStepData)),
        [TutorialStepType.UpgradeSuperTruck] = (typeof(UpgradeSuperTruckTutorialStep), typeof(UpgradeSuperTruckTutorialStepData)),
        [TutorialStepType.OpenSuperTruckUpgradePanel] = (typeof(OpenSuperTruckUpgradePanelTutorialStep), typeof(OpenSuperTruckUpgradePanelTutorialStepData)),
        [TutorialStepType.UnlockSuperTruck] = (typeof(UnlockSuperTruckTutorialStep), typeof(UnlockSuperTruckTutorialStepData)),
        [TutorialStepType.PurchaseOffer] = (typeof(PurchaseOfferTutorialStep), typeof(PurchaseOfferTutorialStepData)),
        [TutorialStepType.ScrollToShopSection] = (typeof(ScrollToShopSectionTutorialStep), typeof(ScrollToShopSectionTutorialStepData)),
        [TutorialStepType.GiveCityCleanupCost] = (typeof(GiveCityCleanupCostTutorialStep), typeof(GiveCityCleanupCostTutorialStepData)),
        [TutorialStepType.WaitUntilPatrolTruckAssign] = (typeof(WaitUntilPatrolTruckAssignTutorialStep), typeof(PatrolTutorialStepData)),
        [TutorialStepType.WaitUntilPatrolCleanup] = (typeof(WaitUntilPatrolCleanupTutorialStep), typeof(PatrolTutorialStepData)),
        [TutorialStepType.SetSimulationTimeScale] = (typeof(SetSimulationTimeScaleTutorialStep), typeof(SetSimulationTimeScaleTutorialStepData)),
    };

    /// <summary>
    /// The kinds that have a line here, not the values of the enum. BaseTutorialInstaller binds one
    /// resolver for each of them, so a value of TutorialStepType without a line gets none there. A
    /// script step of such a kind is reported and left out as soon as the script is read, because
    /// GetTutorialStepDataType throws and ReadAll catches the KeyNotFoundException. This is a view
    /// of the table's keys and not a copy. A Dictionary promises no order for them, so nothing
    /// should depend on which kind comes first.
    /// </summary>
    public static IEnumerable<TutorialStepType> All => Kinds.Keys;

    /// <exception cref="KeyNotFoundException">Nobody can do that.</exception>
    public static Type GetTutorialStepDataType(TutorialStepType type) =>
        Kinds.TryGetValue(type, out var kind) ? kind.Data : throw new KeyNotFoundException($"there is no step that does {type}");

    /// <summary>
    /// Closes the open generic with the step class first and its data class second: Label gives
    /// TutorialStepResolver&lt;LabelTutorialStep, LabelTutorialStepData&gt;. As no two lines name
    /// the same Step class, each kind gets a resolver type of its own, even where the Data class is
    /// shared. MakeGenericType checks the constraints of the generic only at run time, so a pair
    /// that breaks them throws when a level is installed and not when the code is built. The plain
    /// indexer throws KeyNotFoundException for an unlisted kind, which cannot happen to a caller
    /// that takes its kinds from All.
    /// </summary>
    public static Type ResolverOf(TutorialStepType type) => typeof(TutorialStepResolver<,>).MakeGenericType(Kinds[type].Step, Kinds[type].Data);
}
