using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Comes in from the side over the yard while a task gets on, and goes by itself.</summary>
public sealed class TaskToaster : Row
{
    public TaskToaster(SeasonTheme theme, SeasonTask task)
    {
        (Width, Height, Padding, Spacing, Align, Radius) = (560, 148, new(16, 0, 30, 0), 18, Align.Centre, 40);
        (Gradient, Shadow) = (UiStyle.Paper, UiStyle.CardShadow);
        Margin = new(0, 0, -40, 0); // its right corners lie outside
        Add(new StampView($"+{task.Stamps}", 116, theme.Accent, 0.34f));
        Add(new Column
        {
            Grow = 1, Width = 0, Spacing = 12, Margin = new(0, 0, 40, 0),
            Children = { new Label(task.Text, UiStyle.Dark(30)), new ProgressBar(task.IsDone ? UiStyle.Green : UiStyle.Blue,
                38) { Value = (float)task.Current / task.Required, Text = task.Progress } },
        });
    }
}
