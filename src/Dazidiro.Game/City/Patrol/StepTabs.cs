using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>How many rounds one press pays for: 1, 2 or 5. The white marker slides to the one that is chosen.</summary>
sealed class StepTabs : Row
{
    public StepTabs(int chosen)
    {
        Gradient = Rgba.Of(0x0F1837, 0.65f);
        Radius = 34;
        Height = 68;
        Padding = 6;
        Spacing = 4;
        foreach (var steps in (ReadOnlySpan<int>)[1, 2, 5])
        {
            var isChosen = steps == chosen;
            Add(new Box(isChosen ? UiStyle.Panel : Rgba.Clear, 28) { Grow = 1, Width = 1,
                Children = { new Label($"×{steps}", isChosen ? UiStyle.Dark(36)
                : UiStyle.Dark(36) with { Color = Rgba.Of(0xB9C4DC) }) { Anchor = Anchor.Fill, Align = Align.Centre } } });
        }
    }
}
