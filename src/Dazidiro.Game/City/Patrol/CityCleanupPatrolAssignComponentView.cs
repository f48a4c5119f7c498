/*
 * Lays out four crew slots in a row and, to their right, the power sum above the button for the
 * best crew. It holds no logic: the controller fills the cards and the sum and listens to the
 * clicks.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The crew side by side, what they can do together, and the button that picks the strongest.</summary>
sealed class CityCleanupPatrolAssignComponentView : Row
{
    public CityCleanupPatrolAssignComponentView()
    {
        Spacing = 14;
        AssignButton.KnownAs(ArrowLocation.CityCleanupAssignButton);
        Children.Add([.. TruckAssignSlots, new Column { Grow = 1, Spacing = 14, Justify = Align.End, Children = { AssignedPowerSumText, AssignButton } }]);
    }

    /// <summary>
    /// The controller loops over this list, so its length alone sets how many trucks are shown.
    /// </summary>
    public IReadOnlyList<TruckAssignSlotComponentView> TruckAssignSlots { get; } =
        [.. Enumerable.Range(0, 4).Select(i => new TruckAssignSlotComponentView { Name = $"Crew{i}" })];

    public Label AssignedPowerSumText { get; } = new("", UiStyle.Bright(46)) { Align = Align.Centre };
    public PushButton AssignButton { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Patrol.Best"), ButtonStyle.Blue) { Name = "BestCrew",
        Height = 96 };
}
