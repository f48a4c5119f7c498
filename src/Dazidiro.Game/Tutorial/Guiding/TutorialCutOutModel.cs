using System.Numerics;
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
    ScreenCenter = 1000,
    ScreenCenterMedium = 1001,
    ScreenCenterBig = 1002,
}

/// <summary>Darkens everything but one thing, without keeping anybody from tapping.</summary>
public interface ITutorialCutOutModel
{
    /// <summary>Waits for it if it is not on the screen yet.</summary>
    Task ShowAt(CutOutLocation location, CancellationToken token);

    void HideCutOut();
}

public sealed class TutorialCutOutModel : ITutorialCutOutModel
{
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

    readonly ITutorialArrowResolver anchors;
    readonly TutorialOverlay overlay;
    UiNode? shown;

    public TutorialCutOutModel(ITutorialArrowResolver anchors, TutorialOverlay overlay, IDisposer disposer)
    {
        (this.anchors, this.overlay) = (anchors, overlay);
        disposer.OnDisposal(HideCutOut);
    }

    public async Task ShowAt(CutOutLocation location, CancellationToken token)
    {
        var target = Buttons.TryGetValue(location, out var button) ? await anchors.WaitForAnchor(button, id: null, token) : null;
        HideCutOut();
        shown = overlay.CutOuts.Add(new UiNode { Name = "CutOut", Anchor = Anchor.Fill, Touchable = false });
        shown.Add(new TutorialCutOutView(target ?? shown.Add(Middle(location))));
    }

    public void HideCutOut()
    {
        shown?.Destroy();
        shown = null;
    }

    static UiNode Middle(CutOutLocation size) => new()
    {
        Anchor = Anchor.Centre,
        Size = new Vector2(320 * (1 + size - CutOutLocation.ScreenCenter)),
        TakesTouches = false,
    };
}
