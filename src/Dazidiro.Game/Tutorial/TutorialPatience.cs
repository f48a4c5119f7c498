using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Tutorial;

/// <summary>Nothing is saved while the hand waits, so whoever has other plans must not be kept.</summary>
public sealed class TutorialPatience(IStageCurrencyProvider currencies, IDialogModel<TutorialId> talk, ITutorialArrowModel arrow, UiTree tree)
{
    static readonly TimeSpan Longest = TimeSpan.FromMinutes(1), Moment = TimeSpan.FromSeconds(1);

    /// <summary>Tells when nobody has followed for a minute, or something else was paid than what the hand points at.</summary>
    /// <param name="steps">A value whenever the tutorial goes on.</param>
    public IObservable<Unit> Ends(IObservable<int> steps)
    {
        var signsOfLife = steps.Select(Return.Unit).Merge(talk.Dialog.Select(Return.Unit))
            .Merge(arrow.Way.ObserveAdd.Select(Return.Unit)); // what is pointed at may come to the screen late
        // What belongs to the step completes it in this moment.
        var spentElsewhere = steps.Select(_ => Spendings().Delay(Moment, MainThread.UnscaledScheduler)).Switch();
        return signsOfLife.Throttle(Longest, MainThread.UnscaledScheduler).Merge(spentElsewhere).Take(1);
    }

    IObservable<Unit> Spendings() =>
        Enum.GetValues<CurrencyType>().Select(type => currencies[type].Amount.RegisterDecrease()).Merge().Where(_ => !IsAtTheHand()).Select(Return.Unit);

    bool IsAtTheHand() => arrow.Target.Value?.Target is { IsLive: true } target && target.WindowBounds.Contains(tree.Input.Pointer.X, tree.Input.Pointer.Y);
}
