/*
 * Plays sounds for what happens to a button, through the static SoundEffectService. Both
 * components subscribe when they are created and stop with their Lifetime; the button has to be
 * set before that.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class ButtonSoundComponent : UiBehaviour
{
    public ReactiveButton Button { get; init; } = null!;
    public SoundEffectId SoundIdOnClick { get; set; } = SoundEffectId.ButtonDefault;
    public SoundEffectId SoundIdOnPointerDown { get; set; }
    public SoundEffectId SoundIdOnPointerUp { get; set; }

    protected override void OnCreated()
    {
        // The ids are passed as functions and read at each signal, so a sound that is changed
        // later is heard from the next click on.
        Play(Button.OnClickAsObservable(), () => SoundIdOnClick);
        Play(Button.OnPointerDownAsObservable(), () => SoundIdOnPointerDown);
        Play(Button.OnPointerUpAsObservable(), () => SoundIdOnPointerUp);
    }

    void Play(IObservable<System.Reactive.Unit> signals, Func<SoundEffectId> sound) => signals.Subscribe(_ =>
    {
        // Asked when the signal comes, so a button that takes no input at that moment stays
        // silent.
        if (Button.TakesInput) SoundEffectService.Play(sound());
    }).AddTo(Lifetime);
}

/// <summary>One for each repeat of a button that is held.</summary>
public sealed class LongPressButtonSoundComponent : UiBehaviour
{
    public LongPressReactiveButton LongPressReactiveButton { get; init; } = null!;
    public SoundEffectId SoundOnLongPress { get; set; }

    protected override void OnCreated() => LongPressReactiveButton.OnDownRampedAsObservable().Subscribe(_ =>
    {
        // Repeats of a held button fall silent once it is no longer interactable.
        if (LongPressReactiveButton.IsInteractable.Value) SoundEffectService.Play(SoundOnLongPress);
    }).AddTo(Lifetime);
}
