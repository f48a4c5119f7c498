using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The places for workers at a station, and the buttons that send one there or call him back.</summary>
public sealed class WorkerAssignmentComponentView : Row
{
    const int MostPlaces = 3;

    public WorkerAssignmentComponentView()
    {
        Spacing = UiStyle.Gap;
        StateViews = [.. MostPlaces.TimesSelect(() => new WorkerAssignmentItemComponentView())];
        TooltipComponentView = PlusButton.Add(new TooltipComponentView(TooltipComponentView.TipDirection.BottomCenter, TooltipText));
        Children.Add([new Row { Grow = 1, Spacing = UiStyle.Gap, Children = { StateViews } }, MinusButton, PlusButton]);
    }

    public PushButton PlusButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Plus) { Name = "Plus", Width = UiStyle.TouchTarget };
    public PushButton MinusButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Minus) { Name = "Minus", Width = UiStyle.TouchTarget };
    public TooltipComponentView TooltipComponentView { get; }

    /// <summary>Says why nobody can be sent.</summary>
    public Label TooltipText { get; } = new("", UiStyle.Text);
    public IReadOnlyList<WorkerAssignmentItemComponentView> StateViews { get; }

    /// <param name="assignedCount">Places with somebody in them.</param>
    /// <param name="availableCount">Places that can be used.</param>
    /// <param name="unlockedCount">Places that show, those that still wait for the manager included.</param>
    /// <param name="requirementLevelGetter">The manager's level that opens a place.</param>
    public void SetWorkerAssignStateIcons(int assignedCount, int availableCount, int unlockedCount, Func<int, int> requirementLevelGetter)
    {
        for (var i = 0; i < StateViews.Count; i++)
        {
            var place = StateViews[i];
            place.Active = i < unlockedCount;
            if (!place.Active) continue;
            var state = i < assignedCount ? WorkerPlaceState.Assigned : i < availableCount ? WorkerPlaceState.Empty : WorkerPlaceState.Unavailable;
            place.Set(state, state == WorkerPlaceState.Unavailable ? requirementLevelGetter(i) : 0);
        }
    }
}

public enum WorkerPlaceState
{
    Assigned,
    Empty,
    Unavailable,
}

/// <summary>One place: somebody, nobody, or a padlock, and whose level opens it: the manager's.</summary>
public sealed class WorkerAssignmentItemComponentView : Box
{
    const float Side = 88;

    static readonly FourCornerColor Filled = FourCornerColor.Of(0xD9F3FF, 0xB9E2F8);

    readonly IconTile padlock = new(PictureKeys.Lock, 38) { Anchor = Anchor.TopRight, Position = new(10, -10) };

    public WorkerAssignmentItemComponentView() : base(UiStyle.Row, UiStyle.RowRadius)
    {
        (Width, Height, TakesTouches) = (Side, Side, false);
        Children.Add([Icon, padlock, Requirement]);
    }

    public Picture Icon { get; } = new() { Anchor = Anchor.Centre };
    public Label Requirement { get; } = new("", UiStyle.Dark(28)) { Anchor = Anchor.FillBottom, Margin = new(4, 0, 4, 2), Align = Align.Centre };

    public void Set(WorkerPlaceState state, int requiredLevel)
    {
        Gradient = state == WorkerPlaceState.Assigned ? Filled : UiStyle.Track;
        (Icon.Key, Icon.Tint, Icon.Size) = state switch
        {
            WorkerPlaceState.Assigned => (PictureKeys.Worker, Rgba.White, new(84)),
            WorkerPlaceState.Empty => (PictureKeys.Person, Rgba.White.Fade(0.6f), new(60)),
            _ => (PictureKeys.Managers, Rgba.White, new System.Numerics.Vector2(60)),
        };
        padlock.Active = Requirement.Active = state == WorkerPlaceState.Unavailable;
        Icon.Position = new(0, Requirement.Active ? -14 : 0);
        if (Requirement.Active) Requirement.SetText(() => LocalizationService.Localize("Label.LevelWithWildcard", requiredLevel));
    }
}
