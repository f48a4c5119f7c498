using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Shows a text letter by letter.</summary>
public sealed class TypewriterAnimationTween : ICustomAnimationTween
{
    const int Everything = 99999;

    string? text; // what is being revealed

    public int Id => CustomAnimationTweenIds.TypewriterAnimationId;
    public string DisplayName => "Typewriter";

    public Label TargetText { get; set; } = null!;

    /// <summary>Seconds for the whole text.</summary>
    public float Duration { get; set; }

    /// <summary>Key of the text; empty for what the label says already.</summary>
    public string TextLocaTerm { get; set; } = "";

    public Tween CreateAnimation()
    {
        text = TextLocaTerm.Length > 0 ? LocalizationService.Localize(TextLocaTerm) : TargetText.Text;
        TargetText.Text = text;
        TargetText.VisibleCharacters = 0;
        return Change.Run(0, TargetText.CharacterCount, Duration, count => TargetText.VisibleCharacters = count);
    }

    public void ResetAnimation()
    {
        if (text is not null) TargetText.Text = text;
        TargetText.VisibleCharacters = Everything;
        text = null;
    }

    public IAnimationTween Copy() => new TypewriterAnimationTween { Duration = Duration };
}
