using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Before the first game: one question, two answers of the same size and colour.</summary>
public sealed class ConsentView : UiNode
{
    public ConsentView()
    {
        Anchor = Anchor.Fill;
        var answers = new Row { Spacing = 24, Margin = new(0, 20, 0, 6), Children = { No, Yes } };
        var card = new Column
        {
            Width = 920, Padding = new(56, 70, 56, 48), Spacing = 24, Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow,
            Children =
            {
                new Label(LocalizationService.Localize("Consent.Title"), UiStyle.Dark(66)) { Align = Align.Centre },
                new Label(LocalizationService.Localize("Consent.Description"), UiStyle.Paragraph with { Size = 40 })
                {
                    Wraps = true, Align = Align.Centre,
                },
                answers,
            },
        };
        // He looks over the card's edge.
        var kito = new Picture(PictureKeys.Speaker("Kito", "Default"), 440) { Anchor = Anchor.Top, Margin = new(0, -372, 0, 0) };
        Add(new UiNode { Anchor = Anchor.Centre, Position = new(0, 120), Children = { kito, card } });
    }

    public PushButton No { get; } = Answer("No");
    public PushButton Yes { get; } = Answer("Yes");

    static PushButton Answer(string answer) =>
        new(LocalizationService.Localize("Consent." + answer), ButtonStyle.Blue) { Name = answer, Grow = 1, Width = 300, Height = 132,
            Face = { TextStyle = new(50) } };
}
