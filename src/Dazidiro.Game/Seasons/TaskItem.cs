/*
 * Builds one row of the task list from a SeasonTask: stamp, text with bar, and at most one button.
 * The task is read once, so a change needs a new row.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>One task; its stamp is on the left, so that the eye adds them up.</summary>
public sealed class TaskItem : Row
{
    public TaskItem(SeasonTheme theme, SeasonTask task)
    {
        (Height, Padding, Spacing, Align, Radius) = (146, new(14, 0, 18, 0), 20, Align.Centre, 32);
        // a white stamp must stand out
        (Gradient, Shadow) = (task.IsDone ? FourCornerColor.Of(0xF1FCE4, 0xD3F2BE) : FourCornerColor.Of(0xFFF9EF, 0xF1E6D8), SoftShadow.Of(8, 0.16f));
        Add(new StampView($"+{task.Stamps}", 112, theme.Accent, 0.34f));
        // Takes the width that stamp and button leave. The cast comes before the division, so that
        // whole numbers, too, give a fraction: 3 of 4 is 0.75.
        Add(new Column
        {
            Grow = 1, Width = 0, Spacing = 10,
            Children =
            {
                new Label(task.Text, UiStyle.Strong),
                new ProgressBar(task.IsDone ? UiStyle.Green : UiStyle.Blue, 38) { Value = (float)task.Current / task.Required, Text = task.Progress },
            },
        });
        // Done goes first: a finished task offers its claim and no way there, even if CanGo is
        // true.
        if (task.IsDone) Add(new PushButton(LocalizationService.Localize("Label.Claim")) { Size = new(200, 104), Face = { TextStyle = UiStyle.Bright(42) } });
        else if (task.CanGo) Add(new PushButton("", ButtonStyle.Blue, PictureKeys.Next) { Size = new(104, 104) });
    }
}
