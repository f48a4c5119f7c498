/*
 * Shows the choices as clear buttons lying over a sliding marker. Setting Index recolours the
 * captions, disables the chosen button and starts the slide. A press changes nothing by itself:
 * whoever uses Buttons has to handle it and set Index.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>How many rounds one press pays for: 1, 2 or 5. The white marker slides to the one that is chosen.</summary>
sealed class StepTabs : UiNode
{
    const float SlideSeconds = 0.2f;

    /// <summary>
    /// Must keep the numbers and order of CleanupSteps in CityCleanupStageModel, as only the index
    /// passes between them.
    /// </summary>
    static readonly int[] Steps = [1, 2, 5];

    readonly Box marker = new(UiStyle.Panel, 28) { AnchorMax = new(1f / Steps.Length, 1), Margin = 6 };
    readonly Label[] captions = [.. Steps.Select(steps => new Label($"×{steps}", UiStyle.Dark(36)) { Anchor = Anchor.Fill, Align = Align.Centre })];
    Tween? slide;

    public StepTabs()
    {
        Height = 68;
        // Button i spans i/3 to (i+1)/3 of the width. Without the cast to float, integer division
        // would put each left edge at 0.
        Buttons = [.. captions.Select((caption, i) => new ReactiveButton(Rgba.Clear, 28)
        {
            Name = $"Steps{Steps[i]}", AnchorMin = new((float)i / Steps.Length, 0), AnchorMax = new((i + 1f) / Steps.Length, 1), Margin = new(0, -14),
            Children = { caption },
        })];
        Add(new Box(Rgba.Of(0x0F1837, 0.65f), 34) { Anchor = Anchor.Fill, Children = { marker, Buttons } });
    }

    public IReadOnlyList<ReactiveButton> Buttons { get; }

    /// <summary>Of the chosen one.</summary>
    public int Index
    {
        set
        {
            for (var i = 0; i < captions.Length; i++)
            {
                captions[i].Style = captions[i].Style with { Color = i == value ? UiStyle.Ink : Rgba.Of(0xB9C4DC) };
                Buttons[i].Interactable = i != value;
            }
            // Ends a slide still under way, so that two tweens do not pull at the marker.
            slide?.Kill();
            var width = 1f / Steps.Length;
            // Starts from wherever the marker is now. Both anchors move together to keep its
            // width: index 2 ends with the edges at 2/3 and 1.
            slide = Change.To(() => marker.AnchorMin.X, x => (marker.AnchorMin, marker.AnchorMax) = (new(x, 0), new(x + width, 1)), value * width, SlideSeconds)
                .Unscaled().TieTo(this);
        }
    }
}
