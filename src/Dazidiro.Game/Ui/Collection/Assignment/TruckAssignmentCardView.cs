using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A classic that could work for the garage, with the button that sends it there or gives it a rest.</summary>
public sealed class TruckAssignmentCardView : Column
{
    readonly Box border = new(UiStyle.Green, 46) { Anchor = Anchor.Fill, Margin = -10 };

    public TruckAssignmentCardView(CardFace card)
    {
        Spacing = 14;
        CardView = new(card) { Anchor = Anchor.FillTop };
        AssignButton.KnownAs(ArrowLocation.SuperTruckCardAssignmentButton);
        Children.Add([new UiNode { Children = { border, CardView } }, AssignButton]);
        (IsHere, IsTaken) = (false, card.WorksAt is not null);
    }

    public ManagerItemCardView CardView { get; }
    public PushButton AssignButton { get; } = new("") { Name = "Assign", Height = 96 };

    /// <summary>It works for the garage that is shown.</summary>
    public bool IsHere { set => border.Active = value; }

    /// <summary>It works somewhere, so it can be taken out.</summary>
    public bool IsTaken
    {
        set => (AssignButton.Text, AssignButton.Face.ButtonStyle) =
            (LocalizationService.Localize(value ? "Label.Unassign" : "Label.Assign"), value ? ButtonStyle.Red : ButtonStyle.Green);
    }
}
