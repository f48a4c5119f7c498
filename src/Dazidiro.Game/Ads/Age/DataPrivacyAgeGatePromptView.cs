using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Before the first game: a card with one question. Its two forms ask for a number, or only whether he is old enough.</summary>
public sealed class DataPrivacyAgeGatePromptView : UiNode
{
    const float CardWidth = 920;

    readonly Label ageText = new("0", UiStyle.Dark(150)) { Align = Align.Centre, Name = "Years" };
    readonly PushButton confirmButton;

    public DataPrivacyAgeGatePromptView(AgeGateForm form, IAgeGateLocalization texts, IAddressOpener addresses)
    {
        (Name, Anchor) = ("Age", Anchor.Fill);
        Add(new Roadside());
        confirmButton = new(texts.GetConfirmText(), ButtonStyle.Blue) { Name = "Confirm", Height = 132, Margin = new(0, 20, 0, 0),
            Face = { TextStyle = new(50) } };
        var card = Add(new Column
        {
            Anchor = Anchor.Centre, Width = CardWidth, Padding = new(56, 56, 56, 48), Spacing = 24,
            Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow,
            Children = { new Label(texts.GetTitleText(), UiStyle.Dark(66)) { Align = Align.Centre } },
        });
        if (form == AgeGateForm.Slider)
        {
            AgeSlider = new() { Name = "Slider", Margin = new(48, 16) };
            card.Children.Add([
                Line(texts.GetSelectYourAgeText()), ageText, AgeSlider, Line(LocalizationService.Localize("AgeGate.Description")),
                Links(texts.GetConfirmingPrivacyPolicyText()),
            ]);
        }
        else
        {
            AboveAgeToggle = new() { Name = "OldEnough" };
            card.Add(new InfoRow(null, texts.GetCertifyAboveAgeText()) { Children = { AboveAgeToggle } });
            if (texts.GetCertifyTermsAndConditionsText() is { Length: > 0 } terms)
            {
                PrivacyPolicyToggle = new() { Name = "Terms" };
                card.Add(new Row { Spacing = UiStyle.Gap, Children = { Links(terms), PrivacyPolicyToggle } });
            }
        }
        card.Add(confirmButton);

        LinkOpener Links(string text) => new(addresses, text, UiStyle.Paragraph) { Wraps = true, Align = Align.Centre, Grow = 1, Active = text.Length > 0 };
    }

    public AgeSlider? AgeSlider { get; }
    public SlidingSwitch? AboveAgeToggle { get; }

    /// <summary>Only where there is something to read.</summary>
    public SlidingSwitch? PrivacyPolicyToggle { get; }
    public IReadOnlyButton ConfirmButton => confirmButton;

    public void SetAgeText(int age) => ageText.SetText($"{age}");
    public void SetConfirmAvailability(bool isAvailable) => confirmButton.Interactable = isAvailable;

    static Label Line(string text) => new(text, UiStyle.Paragraph with { Size = 40 }) { Wraps = true, Align = Align.Centre };
}
