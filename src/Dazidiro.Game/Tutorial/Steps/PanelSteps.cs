/*
 * Leads the player to open or close panels and to choose cards and tabs, mostly with an arrow.
 * Scripts name panels by a short name, which TutorialPanels turns into a type. Most steps hand
 * their work to Run, which completes the step when that work ends; others complete on an event or
 * a state of the panel service. The step for world locations also moves the camera, because its
 * target can lie outside the view.
 */
using System.Drawing;
using System.Numerics;
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>For steps that wait for a panel, by its name: "Investment" is <see cref="InvestmentPanelView"/>.</summary>
public abstract class PanelStepData : BaseTutorialStepData
{
    public string Panel { get; set; } = "";
    /// <summary>
    /// Throws for an unknown name, while FindFaults reports the same name as text, so a script can
    /// be checked without running its steps.
    /// </summary>
    public Type PanelType => TutorialPanels.Find(Panel) ?? throw new KeyNotFoundException($"There is no panel {Panel}");

    public override IEnumerable<string> FindFaults() => TutorialPanels.Find(Panel) is null ? [$"there is no panel '{Panel}'"] : [];
}

/// <summary>Our own panels and nothing else: scripts name them.</summary>
static class TutorialPanels
{
    /// <summary>
    /// Built once by reflection, on first use. The key is the class name without "PanelView", so
    /// StationUpgradePanelView is found as "StationUpgrade". Renaming a panel class therefore
    /// breaks the scripts that name it, and two panels with the same short name would make
    /// ToDictionary throw.
    /// </summary>
    static readonly Dictionary<string, Type> All = typeof(PanelView).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(PanelView)) && !type.IsAbstract)
        .ToDictionary(type => type.Name.Replace("PanelView", ""));

    public static Type? Find(string name) => All.GetValueOrDefault(name);
}

public sealed class OpenWorldLocationUpgradeMenuTutorialStepData : BaseTutorialStepData
{
    public WorldLocation WorldLocation { get; set; }

    /// <summary>Which of several stations there.</summary>
    public int StationId { get; set; }
}

/// <summary>Points at a station until its panel is open.</summary>
public sealed class OpenWorldLocationUpgradeMenuTutorialStep(
    OpenWorldLocationUpgradeMenuTutorialStepData data, ITutorialArrowModel arrow, IWorldLocationResolver places, IStationPositionProvider stations,
    IPanelManagementService panels, IGameCameraController camera, UiTree tree) : AbstractTutorialStep(data)
{
    const float LooksEvery = 0.5f, Patience = 3; // seconds

    // Parts of the screen: where nothing else lies, and where one still sees what is pointed at.
    static readonly RectangleF Clear = new(0.15f, 0.3f, 0.7f, 0.5f), Seen = new(0.1f, 0.12f, 0.8f, 0.76f);

    public override bool DelayStepCompletion => true;

    public override void Start()
    {
        var station = StationAt(data.WorldLocation);
        // Stations are found by type and id, other locations by the level's own places. A location
        // the level lacks throws here, before anything is shown.
        var place = station is { } type ? stations.GetPosition(type, data.StationId)
            : places.TryGet(data.WorldLocation, out var point) ? point.Position
            : throw new KeyNotFoundException($"This level has no {data.WorldLocation}");
        // The classic who waits over his garage leads past its panel.
        CompleteOn(panels.IsPanelOpened<StationUpgradePanelView>().CombineUsingOr(panels.IsPanelOpened<TruckAssignmentPanelView>()).IfTrue());
        // For a pick-up station with id 0 the name is "Sign.PickUp.0". There may be no sign, and
        // then the arrow points at the place in the world.
        var sign = tree.Find($"Sign.{station}.{data.StationId}");
        if (sign is not null) arrow.AddToWay(sign);
        // Point loops without an end of its own; the token from StepDisposer stops it when the
        // step is over.
        Point(sign, place, StepDisposer.CreateCancellationTokenSource().Token).Forget();
    }

    async Task Point(UiNode? sign, Vector3 place, CancellationToken token)
    {
        // Moves the camera only if the target is outside the clear part, so a player who already
        // sees it well keeps his view.
        if (!IsIn(Clear, sign?.WindowCentre ?? tree.Camera.WorldToScreen(place))) await LookThere();
        // The camera calls take no token, so the step may have ended during the move; without this
        // check an arrow would appear for a step that is over.
        if (token.IsCancellationRequested) return;
        // The sign can also have gone during the move, so it is asked again whether it is live.
        if (sign is { IsLive: true }) arrow.ShowAt(sign);
        else arrow.ShowAt(place);

        // The player may look round, but not lose it. Its sign stays in the window by itself.
        for (var away = 0f; ; away = IsIn(Seen, tree.Camera.WorldToScreen(place)) || panels.IsAnyPanelOpen.Value ? 0 : away + LooksEvery)
        {
            // At a look every 0.5 seconds, the sixth look in a row that misses the place brings
            // away to 3 and the camera back. One look that finds it, or an open panel, sets the
            // count to 0, so the camera is not pulled away behind a panel.
            if (away >= Patience) await LookThere();
            await Wait.UnscaledSeconds(LooksEvery, token);
        }

        // The parts are fractions of the window, so pixels are divided by its size first. In a
        // window 1000 wide, Clear reaches from 150 to 850.
        bool IsIn(RectangleF part, Vector2 point) => part.Contains(point.X / tree.Camera.Window.X, point.Y / tree.Camera.Window.Y);

        // Focuses and lets go at once, so the player can move the camera again. The zoom from
        // before is neither stored nor restored.
        async Task LookThere()
        {
            await camera.FocusOn(place, CameraZoomLevel.Default, storeZoomBeforeFocus: false);
            await camera.Unfocus(restoreZoomBeforeFocus: false);
        }
    }

    /// <summary>
    /// Null means that the location is no station, and sends Start to the level's places.
    /// </summary>
    static StationType? StationAt(WorldLocation location) => location switch
    {
        WorldLocation.PickUpSection => StationType.PickUp,
        WorldLocation.DropOffSection => StationType.DropOff,
        WorldLocation.RecyclingSection => StationType.Recycle,
        WorldLocation.MaintenanceSection => StationType.Maintenance,
        WorldLocation.GarageSection => StationType.Garage,
        _ => null,
    };
}

public sealed class OpenPanelTutorialStepData : PanelStepData
{
    public ArrowLocation ArrowLocation { get; set; }
}

public sealed class OpenPanelTutorialStep(OpenPanelTutorialStepData data, ITutorialArrowModel arrow, IPanelManagementService panels)
    : AbstractTutorialStep(data)
{
    public override bool DelayStepCompletion => true;

    public override void Start() => Run(token => arrow.PointUntil(data.ArrowLocation, () => panels.IsPanelOpen(data.PanelType), token));
}

public sealed class ClosePanelTutorialStepData : PanelStepData
{
    public ArrowLocation ArrowLocation { get; set; }
}

public sealed class ClosePanelTutorialStep(
    ClosePanelTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override bool DelayStepCompletion => true;

    public override void Start() => Run(async token =>
    {
        // A panel that is not open needs no arrow: the work ends here and the step completes.
        if (IsClosed()) return;
        // Another panel below it may have such a button, too.
        if (anchors.GetAnchors(data.ArrowLocation).FirstOrDefault(anchor => anchor.GetAbove<PanelView>()?.GetType() == data.PanelType) is { } button)
        {
            // The button was chosen because the panel above it is of the wanted type; the arrow
            // stays on it and only the closing is waited for.
            arrow.ShowAt(button);
            await Wait.Until(IsClosed, token);
        }
        else await arrow.PointUntil(data.ArrowLocation, IsClosed, token);
    });

    bool IsClosed() => !panels.IsPanelOpen(data.PanelType);
}

public sealed class ClosePanelNoArrowTutorialStepData : PanelStepData;

public sealed class ClosePanelNoArrowTutorialStep(ClosePanelNoArrowTutorialStepData data, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override bool DelayStepCompletion => true;
    /// <summary>
    /// Waits for the event of closing and does not ask whether the panel is open, unlike
    /// ClosePanelTutorialStep.
    /// </summary>
    public override void Start() => CompleteOn(panels.OnPanelClosed.Where(closed => closed == data.PanelType));
}

public sealed class CloseAllPanelsTutorialStep(NoStepData data, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        panels.CloseAllPanels();
        Complete();
    }
}

public sealed class OpenManagerUpgradePanelTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; } = ArrowLocation.ManagersCollectionCardButton;
    public int ManagerId { get; set; }
}

/// <summary>Points at a manager's card until he is on the screen.</summary>
public sealed class OpenManagerUpgradePanelTutorialStep(
    OpenManagerUpgradePanelTutorialStepData data, ITutorialArrowModel arrow, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override void Start() => Run(async token =>
    {
        // Follows the panel's state only while the arrow points; the using ends the subscription
        // with the work, also when it is cancelled.
        using var isOpen = panels.IsPanelOpened<ManagerUpgradePanelView>().ToReactiveProperty(); // that of a classic is another one
        await arrow.PointUntil(data.ArrowLocation, isOpen.GetValue, token, data.ManagerId);
    });
}

public sealed class OpenSuperTruckUpgradePanelTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; } = ArrowLocation.SuperTruckCard;
    public int SuperTruckId { get; set; }
}

/// <inheritdoc cref="OpenManagerUpgradePanelTutorialStep"/>
public sealed class OpenSuperTruckUpgradePanelTutorialStep(
    OpenSuperTruckUpgradePanelTutorialStepData data, ITutorialArrowModel arrow, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override void Start() =>
        Run(token => arrow.PointUntil(data.ArrowLocation, () => panels.IsPanelOpen(typeof(SuperTruckUpgradePanelView)), token, data.SuperTruckId));
}

public sealed class OpenCardCollectionTabTutorialStepData : BaseTutorialStepData
{
    public CardCollectionTabType TabType { get; set; }
}

public sealed class OpenCardCollectionTabTutorialStep(OpenCardCollectionTabTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow)
    : AbstractTutorialStep(data)
{
    public override void Start() => Run(async token =>
    {
        // The tab may not be there yet, so its anchor is awaited. The tab type's number serves as
        // the anchor's id.
        var tab = await anchors.WaitForAnchor(ArrowLocation.CardCollectionTabButton, (int)data.TabType, token);
        // Ends the step at once if the tab is already selected, or if the anchor does not sit in a
        // tab button.
        if (tab.Parent is not CardCollectionTabButtonView { IsSelected: false } button) return;
        arrow.ShowAt(button);
        // A button that is gone can no longer be selected, so its end counts too; otherwise the
        // step would wait forever after the panel closes.
        await Wait.Until(() => button.IsSelected || !button.IsLive, token);
    });
}
