/*
 * Holds the one thing that stays bright as a reactive value, for others to watch and draw the dark
 * around. ShowAt translates the cut-out location into an arrow location, waits for that anchor
 * through the resolver and then publishes both together. A location without a translation has no
 * button and is published at once. HideCutOut sets the value back to null.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>What can be left bright while all else goes dark.</summary>
public enum CutOutLocation
{
    UpgradeMainComponentButton = 10,
    StationUpgradeCloseButton = 11,
    StationUnlockButton = 12,
    CompleteMission = 20,
    HudShopButton = 21,
    TrucksCollectionButton = 30,
    TrucksCollectionUpgradeButton = 31,
    GarageSuperTruckAssignmentButton = 32,
    SuperTruckAssignmentPanelUpgradeComponent = 33,
    SuperTruckAssignmentPanelStat = 34,
    SuperTruckUpgradePanelStats = 35,
    SuperTruckUpgradePanelBoost = 36,
    CityCleanupHUDButton = 40,
    SmallSingleItemOffer = 50,
    /// <summary>
    /// The values from here on must stay consecutive, because the size of the bright middle is
    /// computed from their distance to this one.
    /// </summary>
    ScreenCenter = 1000,
    ScreenCenterMedium = 1001,
    ScreenCenterBig = 1002,
}

/// <summary>Darkens everything but one thing, without keeping anybody from tapping.</summary>
public interface ITutorialCutOutModel
{
    /// <summary>What stays bright; null while nothing is dark.</summary>
    IReadOnlyReactiveProperty<TutorialCutOutTarget?> Target { get; }

    /// <summary>Waits for it if it is not on the screen yet.</summary>
    Task ShowAt(CutOutLocation location, CancellationToken token);

    void HideCutOut();
}

/// <param name="Button">Null for the middle of the screen.</param>
public sealed record TutorialCutOutTarget(CutOutLocation Location, UiNode? Button);

public sealed class TutorialCutOutModel(ITutorialArrowResolver anchors, IDisposer disposer) : ITutorialCutOutModel
{
    /// <summary>
    /// A location that is missing here is treated as the middle of the screen. A new location for a
    /// button therefore needs an entry, or ShowAt publishes it with a null button and waits for
    /// nothing.
    /// </summary>
    static readonly Dictionary<CutOutLocation, ArrowLocation> Buttons = new()
    {
        [CutOutLocation.UpgradeMainComponentButton] = ArrowLocation.UpgradeMainComponentButton,
        [CutOutLocation.StationUpgradeCloseButton] = ArrowLocation.UpgradeStationCloseButton,
        [CutOutLocation.StationUnlockButton] = ArrowLocation.UnlockStationButton,
        [CutOutLocation.CompleteMission] = ArrowLocation.CompleteMission,
        [CutOutLocation.HudShopButton] = ArrowLocation.ShopHudButton,
        [CutOutLocation.TrucksCollectionButton] = ArrowLocation.TrucksCollectionButton,
        [CutOutLocation.TrucksCollectionUpgradeButton] = ArrowLocation.TrucksCollectionUpgradeButton,
        [CutOutLocation.GarageSuperTruckAssignmentButton] = ArrowLocation.SuperTruckAssignmentButton,
        [CutOutLocation.SuperTruckAssignmentPanelUpgradeComponent] = ArrowLocation.SuperTruckCardAssignmentButton,
        [CutOutLocation.SuperTruckAssignmentPanelStat] = ArrowLocation.SuperTruckCard,
        [CutOutLocation.SuperTruckUpgradePanelStats] = ArrowLocation.SuperTruckUpgradeButton,
        [CutOutLocation.SuperTruckUpgradePanelBoost] = ArrowLocation.SuperTruckUpgradeButton,
        [CutOutLocation.CityCleanupHUDButton] = ArrowLocation.CityCleanupHudButton,
        [CutOutLocation.SmallSingleItemOffer] = ArrowLocation.ShopSmallSingleItemOffer,
    };

    readonly ReactiveProperty<TutorialCutOutTarget?> target = new ReactiveProperty<TutorialCutOutTarget?>(null).AddTo(disposer);

    public IReadOnlyReactiveProperty<TutorialCutOutTarget?> Target => target;

    /// <summary>
    /// The value is set only after the wait, so what was bright before stays so until the new
    /// button is found. If the wait times out or is cancelled, the exception goes to the caller and
    /// the value remains as it was.
    /// </summary>
    public async Task ShowAt(CutOutLocation location, CancellationToken token) =>
        target.Value = new(location, Buttons.TryGetValue(location, out var button) ? await anchors.WaitForAnchor(button, id: null, token) : null);

    public void HideCutOut() => target.Value = null;
}
