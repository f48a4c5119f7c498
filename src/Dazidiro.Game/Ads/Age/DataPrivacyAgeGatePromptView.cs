/*
 * Builds the card that asks for the player's age, in two forms on one base class. The base
 * constructor makes the title and the confirm button; the derived constructor creates its own
 * controls and passes them to Ask, which completes the card. Controls that a form lacks stay null,
 * and the controller reads from that which answers it has to expect. The view decides nothing
 * itself: the controller sets the age text and the state of the button.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Before the first game: a card with one question. There is one for each <see cref="AgeGateForm"/>.</summary>
public abstract class DataPrivacyAgeGatePromptView : UiNode
{
    const float CardWidth = 920;

    readonly IAddressOpener addresses;
    readonly Column card;
    /// <summary>
    /// Created in the base constructor but placed on the card only by Ask, so that it comes last. A
    /// derived class that never calls Ask shows no button.
    /// </summary>
    readonly PushButton confirmButton;

    protected DataPrivacyAgeGatePromptView(IAgeGateLocalization texts, IAddressOpener addresses)
    {
        this.addresses = addresses;
        (Name, Anchor) = ("Age", Anchor.Fill);
        Add(new Roadside());
        confirmButton = new(texts.GetConfirmText(), ButtonStyle.Blue) { Name = "Confirm", Height = 132, Margin = new(0, 20, 0, 0),
            Face = { TextStyle = new(50) } };
        card = Add(new Column
        {
            Anchor = Anchor.Centre, Width = CardWidth, Padding = new(56, 56, 56, 48), Spacing = 24,
            Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow,
            Children = { new Label(texts.GetTitleText(), UiStyle.Dark(66)) { Align = Align.Centre } },
        });
    }

    /// <summary>
    /// Null in the toggle form. The controller then reports age 0 and judges by the switches.
    /// </summary>
    public AgeSlider? AgeSlider { get; protected init; }
    public SlidingSwitch? AboveAgeToggle { get; protected init; }

    /// <summary>Only where there is something to read.</summary>
    public SlidingSwitch? PrivacyPolicyToggle { get; protected init; }
    public IReadOnlyButton ConfirmButton => confirmButton;

    /// <summary>
    /// Exists in both forms, but only the slider form puts it on its card.
    /// </summary>
    protected Label AgeText { get; } = new("0", UiStyle.Dark(150)) { Align = Align.Centre, Name = "Years" };

    public void SetAgeText(int age) => AgeText.SetText($"{age}");
    /// <summary>
    /// The disabled button still matters: the controller listens for clicks on it, too.
    /// </summary>
    public void SetConfirmAvailability(bool isAvailable) => confirmButton.Interactable = isAvailable;

    /// <summary>Puts the question between the title and the button.</summary>
    protected void Ask(params IEnumerable<UiNode> question) => card.Children.Add([.. question, confirmButton]);

    /// <summary>
    /// An empty text makes the node inactive, so callers can pass on a missing text without
    /// checking it.
    /// </summary>
    protected LinkOpener Links(string text) =>
        new(addresses, text, UiStyle.Paragraph) { Wraps = true, Align = Align.Centre, Grow = 1, Active = text.Length > 0 };
}

/// <summary>How old are you?</summary>
sealed class AgeSliderPromptView : DataPrivacyAgeGatePromptView
{
    public AgeSliderPromptView(IAgeGateLocalization texts, IAddressOpener addresses) : base(texts, addresses)
    {
        AgeSlider = new() { Name = "Slider", Margin = new(48, 16) };
        // The order of the arguments is the order on the card, between title and button.
        Ask(Line(texts.GetSelectYourAgeText()), AgeText, AgeSlider, Line(LocalizationService.Localize("AgeGate.Description")),
            Links(texts.GetConfirmingPrivacyPolicyText()));
    }

    static Label Line(string text) => new(text, UiStyle.Paragraph with { Size = 40 }) { Wraps = true, Align = Align.Centre };
}

/// <summary>I am old enough.</summary>
sealed class AgeTogglesPromptView : DataPrivacyAgeGatePromptView
{
    public AgeTogglesPromptView(IAgeGateLocalization texts, IAddressOpener addresses) : base(texts, addresses)
    {
        AboveAgeToggle = new() { Name = "OldEnough" };
        var age = new SwitchRow(null, texts.GetCertifyAboveAgeText(), AboveAgeToggle);
        // Without terms to read the constructor ends early and PrivacyPolicyToggle stays null,
        // which the controller takes as agreed. An empty switch here would instead block the
        // button until it was turned on.
        if (texts.GetCertifyTermsAndConditionsText() is not { Length: > 0 } terms)
        {
            Ask(age);
            return;
        }
        PrivacyPolicyToggle = new() { Name = "Terms" };
        Ask(age, new Row { Spacing = UiStyle.Gap, Children = { Links(terms), PrivacyPolicyToggle } });
    }
}
