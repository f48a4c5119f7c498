using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Paints the parts of a button from one table, and makes it gray as long as the game does not let it be used.</summary>
public sealed class ButtonStyleComponent : UiBehaviour
{
    ButtonStyle buttonStyle;

    public ButtonStyleConfig Config { get; init; } = ButtonStyleConfig.Default;
    public ReactiveButton ReactiveButton { get; init; } = null!;

    public IReadOnlyList<Graphic> BevelImages { get; init; } = [];
    public IReadOnlyList<Graphic> BackgroundImages { get; init; } = [];
    public IReadOnlyList<Graphic> RimLightImages { get; init; } = [];
    public Graphic? PressedOverlayImage { get; init; }

    /// <summary>Texts and icons may still come and go: those that are there now are painted.</summary>
    public Func<IEnumerable<UiNode>> Content { get; init; } = () => [];

    /// <summary>Painted at once, also on a button that cannot be used.</summary>
    public ButtonStyle ButtonStyle { get => buttonStyle; set => SetStyle(value); }

    public void SetStyle(ButtonStyle style)
    {
        buttonStyle = style;
        ApplyStyle();
    }

    public void ApplyStyle() => Paint(buttonStyle);

    protected override void OnCreated() =>
        ReactiveButton.IsInteractable.Subscribe(isInteractable => Paint(isInteractable ? buttonStyle : ButtonStyle.Gray)).AddTo(Lifetime);

    void Paint(ButtonStyle style)
    {
        var settings = Config.GetStyle(style);
        foreach (var image in BevelImages) image.Gradient = settings.BevelColor;
        foreach (var image in BackgroundImages) image.Gradient = settings.BackgroundColor;
        foreach (var image in RimLightImages) image.Gradient = settings.RimLightColor;
        if (PressedOverlayImage is not null) PressedOverlayImage.Gradient = settings.PressedOverlayColor;
        foreach (var part in Content())
            switch (part)
            {
                case Label text:
                    text.Style = text.Style with { Color = settings.TextColor, Outline = settings.TextBorder,
                        OutlineWidth = settings.TextBorder.A > 0 ? 0.09f : 0 };
                    text.Gradient = settings.TextGradient ?? FourCornerColor.White;
                    break;
                case Picture icon:
                    icon.Tint = icon.Key is { } key && PictureKeys.IsSign(key) ? settings.TextColor : settings.IconTint;
                    break;
            }
    }
}
