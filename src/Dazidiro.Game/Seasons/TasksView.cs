using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <param name="Stamps">What it brings.</param>
/// <param name="CanGo">Whether there is a place where it can be done.</param>
public sealed record SeasonTask(string Text, int Current, int Required, int Stamps, bool CanGo = false)
{
    public bool IsDone => Current >= Required;
    public string Progress => IsDone ? LocalizationService.Localize("Label.Completed") : $"{Current} / {Required}";
}

/// <summary>The day's tasks, over the season's ladder. What is done comes first.</summary>
public sealed class TasksView : UiNode
{
    public TasksView(SeasonTheme theme, IReadOnlyList<SeasonTask> tasks, string time)
    {
        Anchor = Anchor.Fill;
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame(LocalizationService.Localize("Panel.SeasonPass.Tasks.Title"), theme.Accent) { Anchor = Anchor.Centre, Width = 1000 });
        frame.TitleText.Grow = 0;
        frame.Heading.Children.Insert(1, new TimePill(time, 32) { Margin = new(8, 0) });
        frame.Heading.Children.Insert(2, new UiNode { Grow = 1 });
        frame.Body.Spacing = 18;
        frame.Body.Children.Add(tasks.OrderBy(task => !task.IsDone).Select(task => new TaskItem(theme, task)));
    }
}
