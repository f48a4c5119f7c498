/*
 * Takes one tooltip view through showing and hiding, with the current scale tween in running and
 * the hide subscription in tooltipLifecycle. Show clears both before it starts, and a finished
 * hide ends in the same clearing. Show and HideWithAnimation can overlap, because each awaits its
 * tween.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Lets a tooltip pop up, and go away with the next tap or its own button.</summary>
public sealed class TooltipComponentController
{
    const float HideDuration = 0.2f;

    readonly TooltipComponentView view;
    readonly IInputModel inputModel;
    readonly ICustomLifecycle tooltipLifecycle;
    Tween? running;

    public TooltipComponentController(TooltipComponentView view, IInputModel inputModel, IDisposer disposer)
    {
        this.view = view;
        this.inputModel = inputModel;
        tooltipLifecycle = CustomLifecycle.Create(disposer);
        view.ScaledTransform.Active = false;
    }

    public interface IFactory : IFactory<TooltipComponentView, IDisposer, TooltipComponentController>;

    public async Task Show()
    {
        ClearAndHideImmediately();
        var hide = view.HideButton?.OnClickAsObservable() ?? inputModel.OnClick;
        hide.Subscribe(_ => HideWithAnimation().Forget()).AddTo(tooltipLifecycle);
        view.PositionTip();
        // Shrunk to nothing before it is activated, so that it does not appear at full size first.
        view.ScaledTransform.Scale = default;
        view.ScaledTransform.Active = true;
        running = view.ScaledTransform.ScaleTo(1, view.ScaleDuration).Ease(Ease.OutExpo);
        await running;
    }

    public async Task HideWithAnimation()
    {
        if (!view.ScaledTransform.Active) return;
        running?.Kill();
        // The local copy lets the check after the await tell whether running still holds this
        // tween. A later Show or hide replaces it, and the clearing is then left to that call.
        var hiding = running = view.ScaledTransform.ScaleTo(0, HideDuration).Ease(Ease.InExpo);
        await hiding;
        // Shown again meanwhile, it stays.
        if (running == hiding) ClearAndHideImmediately();
    }

    void ClearAndHideImmediately()
    {
        tooltipLifecycle.Reset();
        running?.Kill();
        running = null;
        view.ScaledTransform.Active = false;
    }

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<TooltipComponentView, IDisposer, TooltipComponentController, TooltipComponentController>(factory), IFactory;
}
