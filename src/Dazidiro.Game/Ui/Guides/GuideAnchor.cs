using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Marks what somebody may point at while he explains the game. It covers its parent and shows nothing.</summary>
/// <param name="location">What it is called in the scripts: an <see cref="ArrowLocation"/> or <see cref="ShineLocation"/>.</param>
/// <param name="id">Which one of several it is.</param>
public sealed class GuideAnchor(Enum location, Func<int?>? id = null) : UiNode
{
    public Enum Location => location;
    public int? Id => id?.Invoke();
}

public static class GuideAnchorExtensions
{
    /// <inheritdoc cref="GuideAnchor"/>
    public static T KnownAs<T>(this T node, Enum location, Func<int?>? id = null) where T : UiNode
    {
        node.Add(new GuideAnchor(location, id) { Anchor = Anchor.Fill, InLayout = false, TakesTouches = false, Touchable = false });
        return node;
    }
}

/// <summary>Things on the screen that the hand can point at.</summary>
public enum ArrowLocation
{
    UnlockStationButton = 1,
    UpgradeMainComponentButton = 2,
    UpgradeStationCloseButton = 3,
    FullScreenPanelBackButton = 4,
    CompleteMission = 10,
    ClickMission = 11,
    TrucksCollectionButton = 20,
    TrucksCollectionUpgradeButton = 21,
    SuperTruckAssignmentButton = 22,
    SuperTruckCardAssignmentButton = 23,
    SuperTruckCard = 24,
    SuperTruckUpgradeButton = 25,
    ManagersCollectionButton = 30,
    ManagersCollectionCardButton = 31,
    ManagerUpgradeButton = 32,
    InvestmentsHudButton = 40,
    InvestmentPurchaseButton = 41,
    ShopHudButton = 50,
    ShopSmallSingleItemOffer = 51,
    CardCollectionTabButton = 60,
    CityCleanupHudButton = 100,
    CityCleanupAssignButton = 101,
    CityCleanupCleanButton = 102,
}

/// <summary>Buttons that can shine until they are noticed.</summary>
public enum ShineLocation
{
    AdCampaignButton = 1,
}
