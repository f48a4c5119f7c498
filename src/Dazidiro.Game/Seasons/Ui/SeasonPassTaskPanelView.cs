using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The day's tasks, below the season's bar. What is done comes first.</summary>
public sealed class SeasonPassTaskPanelView : PanelView
{
    readonly PanelFrame frame;
    readonly Column allTaskCompletedParent;
    readonly Label taskCompletionText = new("", UiStyle.Dark(44)) { Wraps = true, Align = Align.Centre };

    public SeasonPassTaskPanelView(SeasonTheme theme)
    {
        frame = new(LocalizationService.Localize("Panel.SeasonPass.Tasks.Title"), theme.Accent) { Anchor = Anchor.Bottom, Position = new(0, -24),
            Width = 1000 };
        frame.TitleText.Grow = 0;
        frame.Heading.Children.Insert(1, TaskRefreshTimerText);
        frame.Heading.Children.Insert(2, new UiNode { Grow = 1 });
        allTaskCompletedParent = new()
        {
            Padding = new(0, 30), Spacing = 26, Align = Align.Centre, Justify = Align.Centre, Grow = 1, Active = false,
            Children = { new Picture(PictureKeys.Speaker("Kito", "Happy"), 380), taskCompletionText },
        };
        frame.Body.Children.Add([TaskItemContainer, allTaskCompletedParent]);
        var around = new ReactiveButton(Rgba.Clear) { Anchor = Anchor.Fill };
        Children.Add([around, frame]);
        CloseButtons.AddRange([frame.CloseButton, around]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public TimePill TaskRefreshTimerText { get; } = new("", 32) { Margin = new(8, 0) };
    public Column TaskItemContainer { get; } = new() { Spacing = SeasonPassTaskItemComponentView.Distance };

    /// <summary>Said in place of the tasks; null while there are some.</summary>
    public string? TaskCompletionText
    {
        set
        {
            (TaskItemContainer.Active, allTaskCompletedParent.Active) = (value is null, value is not null);
            taskCompletionText.Text = value ?? "";
        }
    }

    /// <summary>Where a task goes the next one takes its place, so that its button comes under the same finger.</summary>
    public void KeepHeight()
    {
        frame.MinHeight = 0;
        frame.MinHeight = frame.Size.Y;
    }
}
