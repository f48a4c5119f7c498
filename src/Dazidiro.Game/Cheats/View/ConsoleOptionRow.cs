/*
 * Builds the control for one cheat option and keeps it in step with the option's value. Values
 * travel as text in both directions: a control calls run with the new value, and Refresh reads the
 * option and passes the result to show. MakeControl picks the control by the option's kind and
 * sets show along the way, so it has to run before the first Refresh. A choice can also unfold a
 * grid with all its values below the row.
 */
using System.Globalization;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>One option, with the control that fits its kind.</summary>
sealed class ConsoleOptionRow : Column
{
    const float ControlWidth = 360;

    /// <summary>Beyond this a slider is too coarse.</summary>
    const double LongestSlider = 1000;

    readonly CheatOption option;
    readonly Action<string> run;
    readonly Grid choices = new() { Spacing = new(8), Active = false };
    /// <summary>
    /// Stays like this for a button, which has no value to show, so that Refresh can be called on
    /// every row.
    /// </summary>
    Action<string> show = _ => { };

    /// <param name="option">What it is for.</param>
    /// <param name="label">What it is called here.</param>
    /// <param name="run">Gives the option a value, and deals with what comes of it.</param>
    public ConsoleOptionRow(CheatOption option, string label, Action<CheatOption, string> run)
    {
        this.option = option;
        this.run = value => run(option, value);
        if (option.Kind == CheatOptionKind.Button) Add(new ConsoleButton(label, () => run(option, "")) { Name = option.Name });
        else
        {
            (Padding, Spacing, Gradient, Radius) = (new(16, 8), 8, ConsoleStyle.Line, 14);
            // MakeControl assigns show while this row is being built; the Refresh at the end of
            // the constructor relies on that.
            Add(new Row
            {
                Spacing = 14,
                MinHeight = 60,
                Children = { new Label(label, ConsoleStyle.Text) { Grow = 1, Wraps = true }, MakeControl() },
            });
            Add(choices);
        }
        Refresh();
    }

    public bool IsButton => option.Kind == CheatOptionKind.Button;

    /// <summary>
    /// The row does not call this after run. Whoever owns it has to, for instance to turn a
    /// toggle's text from "Off" to "On".
    /// </summary>
    public void Refresh() => show(option.Read());

    UiNode MakeControl()
    {
        switch (option.Kind)
        {
            case CheatOptionKind.Toggle:
                // The new value is the opposite of what the option holds at the click, not of what
                // the button shows, so a change made elsewhere is respected.
                var toggle = new ConsoleButton("", () => run($"{option.Read() != bool.TrueString}"), 120) { Name = option.Name };
                show = value =>
                {
                    toggle.Text = value == bool.TrueString ? "On" : "Off";
                    toggle.Gradient = value == bool.TrueString ? ConsoleStyle.On : ConsoleStyle.Control;
                };
                return toggle;
            case CheatOptionKind.Choice:
                return MakeChoice();
            // Only a number with a range whose upper end is at most 1000 gets a slider. One from 0
            // to 5000, or without a range, falls through to the text field.
            case CheatOptionKind.Number when option.Range is var (least, most) && most <= LongestSlider:
                return MakeSlider(least, most);
            case CheatOptionKind.Number or CheatOptionKind.Text:
                var field = new TextField(style: ConsoleStyle.Field) { Name = option.Name, Width = ControlWidth };
                field.Entered += run;
                show = field.Show;
                return field;
            // Whatever is left gets a label that only displays the value and never calls run.
            default:
                var label = new Label("", ConsoleStyle.ReadOnly) { Width = ControlWidth, Align = Align.End, Wraps = true };
                show = value => label.Text = value;
                return label;
        }
    }

    /// <summary>One step at a time, or all to choose from.</summary>
    Row MakeChoice()
    {
        var chosen = new ConsoleButton("", ToggleChoices) { Name = option.Name, Grow = 1 };
        show = value => chosen.Text = value;
        return new()
        {
            Width = ControlWidth,
            Spacing = 6,
            Children = { new ConsoleButton("<", () => Step(-1), 56), chosen, new ConsoleButton(">", () => Step(1), 56) },
        };
    }

    void Step(int step)
    {
        var at = option.Choices.ToList().IndexOf(option.Read());
        // Adding the count keeps the remainder from going negative, so stepping wraps around: with
        // three choices, -1 from the first gives (0 - 1 + 3) % 3 = 2, the last.
        run(option.Choices[(at + step + option.Choices.Count) % option.Choices.Count]);
    }

    void ToggleChoices()
    {
        choices.Active = !choices.Active;
        // The buttons are made anew at each opening, so that the outline marks the value of that
        // moment; closing leaves the grid empty.
        choices.Children.Clear();
        if (!choices.Active) return;
        var chosen = option.Read();
        choices.Children.Add(option.Choices.Select(choice =>
            new ConsoleButton(choice, () => Choose(choice)) { Name = choice, IsChosen = choice == chosen }));
    }

    void Choose(string choice)
    {
        run(choice);
        // The grid is open whenever one of its buttons can be clicked, so toggling closes it.
        if (!IsDestroyed) ToggleChoices(); // what it did may have closed the console
    }

    Row MakeSlider(double least, double most)
    {
        var label = new Label("", ConsoleStyle.Text) { Width = 110, Align = Align.End };
        var slider = new Slider { Grow = 1, Height = 46, Radius = 23, Gradient = ConsoleStyle.Well, Bar = new Box(ConsoleStyle.On, 23) };
        // False only while show moves the slider. Without it, displaying a value could count as
        // input and run the option again, with a rounded value.
        var isTouched = true;
        slider.Changed += share =>
        {
            if (!isTouched) return;
            var value = least + share * (most - least);
            // The share from 0 to 1 is stretched over the range: from 0 to 10, a share of 0.73
            // gives 7.3, which is sent as "7" for a whole number and as "7.3" otherwise. The
            // invariant culture keeps the decimal point, which show expects when it parses.
            run(value.ToString(option.IsWhole ? "0" : "0.##", CultureInfo.InvariantCulture));
        };
        show = value =>
        {
            label.Text = value;
            // Text that is no number still appears in the label, but the slider stays where it
            // was.
            if (!double.TryParse(value, CultureInfo.InvariantCulture, out var number)) return;
            isTouched = false;
            // The reverse of the stretching above: 7 in a range from 0 to 10 puts the slider at
            // 0.7.
            slider.Value = (float)((number - least) / (most - least));
            isTouched = true;
        };
        return new() { Width = ControlWidth, Spacing = 12, Children = { slider, label } };
    }
}
