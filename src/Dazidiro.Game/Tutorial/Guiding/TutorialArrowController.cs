using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Tutorial;

/// <summary>Lets the hand tap where it shall, and follow what moves.</summary>
public sealed class TutorialArrowController(ITutorialArrowModel model, TutorialOverlay overlay, IDisposer disposer) : IInitializable
{
    static readonly TimeSpan LooksAgain = TimeSpan.FromSeconds(0.4);

    WorldWidget? shown;

    public void Initialize()
    {
        model.Target.Subscribe(Show).AddTo(disposer);
        Observable.Interval(LooksAgain, MainThread.UnscaledScheduler).Where(_ => shown is not null).SubscribeBlind(model.LookAgain).AddTo(disposer);
        disposer.OnDisposal(() => Show(null));
    }

    void Show(TutorialArrowDto? target)
    {
        shown?.Destroy();
        shown = target is null ? null : overlay.Hands.Add(new Pointer(target));
    }

    /// <summary>The fingertip lies on the lower edge of its target, never on the text.</summary>
    sealed class Pointer : WorldWidget
    {
        const float LowestPart = 0.88f, RightmostPart = 0.84f; // of the screen

        readonly TutorialArrowDto target;
        readonly TutorialArrowView hand;

        public Pointer(TutorialArrowDto target) : base(target.Anchor)
        {
            this.target = target;
            (Name, TakesTouches, Touchable) = ("GuidingHand", false, false);
            hand = Add(new TutorialArrowView { Gesture = target.Animation });
        }

        protected override void OnUpdate()
        {
            // What is hidden for a moment, as while its panel comes up, has no place.
            Alpha = target.IsReachableIn(Tree!) ? 1 : 0;
            if (target.Target is not { IsLive: true } node) return;
            var size = node.WindowBounds.Size / Tree!.Scale;
            hand.ComesFromAbove = node.WindowCentre.Y > Tree.Camera.Window.Y * LowestPart;
            hand.ComesFromLeft = node.WindowCentre.X > Tree.Camera.Window.X * RightmostPart;
            hand.Position = new(size.Width * (hand.ComesFromLeft ? -0.12f : 0.12f), size.Height * (hand.ComesFromAbove ? -0.2f : 0.46f));
        }
    }
}
