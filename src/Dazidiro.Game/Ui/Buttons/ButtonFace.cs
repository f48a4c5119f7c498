using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// What every button of the game looks like: a face with light on its upper edge over a darker foot. It sinks when it is
/// pressed, clicks, and turns gray while the button cannot be used.
/// </summary>
public sealed class ButtonFace : UiNode
{
    const float Depth = 8, IconSize = 56;

    static readonly Edges AroundIcon = new(16, 8), AroundText = new(24, 8);

    readonly ButtonStyleComponent style;
    readonly Label label = new("", UiStyle.Number) { Active = false, Align = Align.Centre };
    readonly Picture icon = new(null, IconSize) { Active = false };

    public ButtonFace(ReactiveButton button, ButtonStyle buttonStyle, float radius = UiStyle.ButtonRadius)
    {
        Anchor = Anchor.Fill;
        var foot = Add(new Box(Rgba.White, radius) { Anchor = Anchor.Fill, Margin = new(0, Depth, 0, 0), Shadow = UiStyle.PillShadow, TakesTouches = false });
        var background = new Box(Rgba.White, radius) { Anchor = Anchor.Fill, TakesTouches = false };
        var rimLight = new Box(Rgba.White, radius * 0.7f) { AnchorMax = new(1, 0.4f), Margin = new(9, 6, 9, 0), TakesTouches = false };
        var overlay = new Box(Rgba.White, radius) { Anchor = Anchor.Fill, Alpha = 0, TakesTouches = false };
        Content = new() { Anchor = Anchor.Fill, Padding = AroundIcon, Spacing = 12, Justify = Align.Centre, Children = { icon, label } };
        var face = Add(new UiNode { Anchor = Anchor.Fill, Margin = new(0, 0, 0, Depth), Children = { background, rimLight, Content, overlay } });

        style = Add(new ButtonStyleComponent
        {
            ReactiveButton = button,
            BevelImages = [foot],
            BackgroundImages = [background],
            RimLightImages = [rimLight],
            PressedOverlayImage = overlay,
            Content = () => Content.Children,
            ButtonStyle = buttonStyle,
        });
        Add(new ButtonAnimationComponent { ReactiveButton = button, Face = face, Depth = Depth, PressedOverlay = overlay });
        Sound = Add(new ButtonSoundComponent { Button = button });
    }

    /// <summary>What stands on the face, side by side: icon, text, and whatever else is put there.</summary>
    public Row Content { get; }

    /// <summary>Empty for none.</summary>
    public string Text
    {
        get => label.Text;
        set => (label.Text, label.Active, Content.Padding) = (value, value.Length > 0, value.Length > 0 ? AroundText : AroundIcon);
    }

    /// <inheritdoc cref="LocalizationExtensions.SetText(Label, Func{string})"/>
    public void SetText(Func<string> term)
    {
        (label.Active, Content.Padding) = (true, AroundText);
        label.SetText(term);
    }

    /// <summary>Size of the text; the colours come from the style.</summary>
    public TextStyle TextStyle { set => label.Style = label.Style with { Size = value.Size, Font = value.Font }; }

    /// <summary>Key of a picture, null for none.</summary>
    public string? Icon
    {
        get => icon.Key;
        set => (icon.Key, icon.Active) = (value, value is not null);
    }

    public ButtonSoundComponent Sound { get; }
    public ButtonStyle ButtonStyle { get => style.ButtonStyle; set => style.ButtonStyle = value; }

    /// <summary>Puts something on the face, in the colours of the style.</summary>
    public T Put<T>(T part) where T : UiNode
    {
        Content.Add(part);
        style.ApplyStyle();
        return part;
    }
}
