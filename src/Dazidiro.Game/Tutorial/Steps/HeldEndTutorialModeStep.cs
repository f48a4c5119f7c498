using System.Reactive.Linq;

namespace Dazidiro.Tutorial;

/// <summary>Ends when whoever tries the tutorial out has seen enough.</summary>
public sealed class HeldEndTutorialModeStep(ITutorialModeModel mode, TutorialRehearsalCheatContainer rehearsal, IDisposer disposer) : EndTutorialModeStep(mode)
{
    protected override void AwaitEndInternal(Action complete) => rehearsal.IsStaying.IfFalse().Take(1).Subscribe(_ => complete()).AddTo(disposer);
}
