/*
 * Ties a section's button to its opening and closing tweens and stores the outcome under the
 * section's Id. SetView has to come first, since toggling works on the view it sets.
 */
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Opens and closes a section, and remembers how the player left it.</summary>
public sealed class ExpandComponentController(IKeyValueStore preferences, ICustomLifecycle lifecycle)
{
    ExpandComponentView view = null!;
    Tween? transition;

    public void SetView(ExpandComponentView expandView)
    {
        lifecycle.Reset();
        view = expandView;
        view.Button.OnClickAsObservable().Subscribe(_ => ToggleDropDown()).AddTo(lifecycle);
        if (view.Id.Length > 0 && preferences.GetInt(view.Id) == 1) view.SetInstantaneousOpened();
    }

    void ToggleDropDown()
    {
        // Taps during a running tween are dropped.
        if (transition is { IsPlaying: true }) return;
        transition = view.IsOpen ? view.CreateClosingAnimation() : view.CreateOpenAnimation();
        if (view.Id.Length == 0) return;
        // Creating the tween has already switched IsOpen, so this stores the state being moved to.
        preferences.SetInt(view.Id, view.IsOpen ? 1 : 0);
        preferences.Save();
    }
}
