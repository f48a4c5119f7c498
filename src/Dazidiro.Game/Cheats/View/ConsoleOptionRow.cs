using System.Globalization;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>One option, with the control that fits its kind.</summary>
sealed class ConsoleOptionRow : Row
{
    const float ControlWidth = 430;

    readonly CheatOption option;
    readonly Action<string> run;
    Action<string> show = _ => { };

    /// <param name="option">What it is for.</param>
    /// <param name="run">Gives the option a value, and deals with what comes of it.</param>
    public ConsoleOptionRow(CheatOption option, Action<CheatOption, string> run)
    {
        this.option = option;
        this.run = value => run(option, value);
        (Padding, Spacing, Align, Gradient, Radius, MinHeight) = (new(20, 10), 16, Align.Centre, ConsoleStyle.Line, 14, 84);
        if (option.Kind == CheatOptionKind.Button) Add(new ConsoleButton(option.Name, () => run(option, "")) { Name = option.Name, Grow = 1 });
        else
        {
            Add(new Label(option.Name, ConsoleStyle.Text) { Grow = 1 });
            Add(MakeControl());
        }
        Refresh();
    }

    public void Refresh() => show(option.Read());

    UiNode MakeControl()
    {
        switch (option.Kind)
        {
            case CheatOptionKind.Toggle:
                var toggle = new ConsoleButton("", () => run(option.Read() == bool.TrueString ? bool.FalseString : bool.TrueString), 150);
                show = value =>
                {
                    toggle.Text = value == bool.TrueString ? "On" : "Off";
                    toggle.Gradient = value == bool.TrueString ? ConsoleStyle.On : ConsoleStyle.Control;
                };
                return toggle;
            case CheatOptionKind.Choice:
                return MakeChoice();
            case CheatOptionKind.Number when option.Range is var (least, most) && most < double.MaxValue:
                return MakeSlider(least, most);
            case CheatOptionKind.Number or CheatOptionKind.Text:
                var field = new TextField(style: ConsoleStyle.Field) { Width = ControlWidth };
                field.Entered += run;
                show = field.Show;
                return field;
            default:
                var label = new Label("", ConsoleStyle.Text) { Width = ControlWidth, Align = Align.End };
                show = value => label.Text = value;
                return label;
        }
    }

    Row MakeChoice()
    {
        var label = new Label("", ConsoleStyle.Text) { Grow = 1, Align = Align.Centre };
        show = value => label.Text = value;
        return new()
        {
            Width = ControlWidth,
            Align = Align.Centre,
            Children = { new ConsoleButton("<", () => Choose(-1), 70), label, new ConsoleButton(">", () => Choose(1), 70) },
        };
    }

    Row MakeSlider(double least, double most)
    {
        var label = new Label("", ConsoleStyle.Text) { Width = 130, Align = Align.End };
        var slider = new Slider { Grow = 1, Height = 50, Radius = 25, Gradient = Rgba.Of(0x101522), Bar = new Box(ConsoleStyle.On, 25) };
        var isTouched = true;
        slider.Changed += share =>
        {
            if (!isTouched) return;
            var value = least + share * (most - least);
            run(value.ToString(option.IsWhole ? "0" : "0.##", CultureInfo.InvariantCulture));
        };
        show = value =>
        {
            label.Text = value;
            if (!double.TryParse(value, CultureInfo.InvariantCulture, out var number)) return;
            isTouched = false;
            slider.Value = (float)((number - least) / (most - least));
            isTouched = true;
        };
        return new() { Width = ControlWidth, Align = Align.Centre, Spacing = 12, Children = { slider, label } };
    }

    void Choose(int step)
    {
        var at = option.Choices.ToList().IndexOf(option.Read());
        run(option.Choices[(at + step + option.Choices.Count) % option.Choices.Count]);
    }
}
