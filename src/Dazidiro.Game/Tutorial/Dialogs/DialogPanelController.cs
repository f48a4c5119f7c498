using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Puts the pages of one kind of dialog on the screen, and turns them when the player taps.</summary>
public sealed class DialogPanelController<TType>(
    IDialogModel<TType> model, IDialogConfig<TType> config, IDialogDataProvider data, ITutorialArrowModel arrow, TutorialOverlay overlay,
    IPanelManagementService panels, UiTree tree, IAudioPlayer sound, IDisposer disposer) : IInitializable
{
    /// <summary>Until a panel has come up with what is pointed at, or the view rests after it was dragged.</summary>
    static readonly TimeSpan Settling = TimeSpan.FromSeconds(0.4);

    const float Turn = 0.2f, SecondTap = 0.5f, Rise = 60, Slide = 80; // seconds, units
    const float Trembling = 0.01f; // of the screen's height, which signs do even if nobody moves them

    DialogView? shown;
    UiNode? moment;

    public void Initialize()
    {
        model.Dialog.Subscribe(Show).AddTo(disposer);
        Observable.Interval(Settling, MainThread.UnscaledScheduler).Where(_ => shown is { Visualization: DialogVisualizationType.Hint })
            .Select(_ => PlaceOfTarget()).Pairwise().WhereTuple(IsAtRest).Subscribe((_, place) => MakeWayFor(place)).AddTo(disposer);
        disposer.OnDisposal(() => Show(null));
    }

    /// <summary>How high it is, from 0 at the upper edge of the screen to 1 at the lower one, and whether the player has opened something over it.</summary>
    (float? Height, bool IsCovered) PlaceOfTarget() => arrow.Target.Value is not { } target ? (null, false)
        : target.IsReachableIn(tree) ? (target.Anchor.In(tree).Y / tree.Camera.Window.Y, false) : (null, true);

    static bool IsAtRest((float? Height, bool IsCovered) before, (float? Height, bool IsCovered) now) =>
        before.IsCovered == now.IsCovered && before.Height is null == now.Height is null && !(MathF.Abs((before.Height - now.Height) ?? 0) > Trembling);

    /// <summary>A hint never covers what it is about, nor what has nothing to do with it.</summary>
    void MakeWayFor((float? Height, bool IsCovered) target)
    {
        // That of a station leaves the upper half of the screen free.
        shown!.IsOverPanel = panels.OpenPanels.LastOrDefault() is { } panel && panel.ViewType != typeof(StationUpgradePanelView);
        shown.StepsAside = target.IsCovered;
        if (!target.IsCovered) shown.MakeWayFor(target.Height);
    }

    void Show(DialogDto<TType>? dialog)
    {
        var before = shown;
        shown = null;
        Leave(before);
        if (dialog is null || config.GetPage(dialog) is not { } page)
        {
            Leave(moment);
            moment = null;
            if (dialog is not null) model.Continue(); // it has been withdrawn meanwhile
            return;
        }
        if (page.IsGreatMoment) Celebrate();
        var spoken = Describe(dialog, page);
        shown = overlay.Pages.Add(new DialogView(spoken) { Name = "Dialog" });
        shown.Alpha = 0;
        shown.FadeTo(1, Turn).Delay(before is null ? 0 : Turn).Unscaled();
        if (before is null)
        {
            var (way, seconds, ease) = spoken.Visualization == DialogVisualizationType.Hint ? (Slide, 0.25f, Ease.OutCubic) : (Rise, 0.3f, Ease.OutBack);
            shown.Position = new(0, page.Anchoring < DialogAnchoring.Bottom0 ? -way : way);
            shown.MoveYTo(0, seconds).Ease(ease);
        }
        var panel = shown;
        var comes = tree.Clock.UnscaledTime;
        panel.Continued.Subscribe(_ => Answer(null)).AddTo(panel.Lifetime);
        panel.Answered.Subscribe(number => Answer(dialog.Choices[number])).AddTo(panel.Lifetime);
        PrepareFaceAfter(dialog);

        // Whoever still taps on the page before must not turn this one as well.
        void Answer(DialogChoiceDto? choice)
        {
            if (panel != shown || tree.Clock.UnscaledTime - comes < config.DialogContinueDelay) return;
            choice?.OnButtonClick();
            model.Continue();
        }
    }

    /// <summary>Whoever speaks next, in this text or the one after it, is painted while this page is read.</summary>
    void PrepareFaceAfter(DialogDto<TType> dialog)
    {
        var (text, number) = dialog.HasNextPage ? (dialog.TextId, dialog.Page + 1) : (dialog.TextId + 1, 0);
        if (number >= config.GetPageCount(dialog.Type, text)) return;
        var next = new DialogDto<TType>(dialog.Type, text, number, hasNextPage: false, choices: []);
        if (config.GetPage(next) is { } page && Describe(next, page).Face is { } face) tree.Prepare(face);
    }

    SpeechPage Describe(DialogDto<TType> dialog, DialogPage page)
    {
        var waits = page.BlockInput || config.IsTurnedByPlayerOnly;
        return new(SpeakerOf(page.Speaker), page.FacialExpression.ToString(),
            data.GetTranslation(config.GetText(dialog), data.GetWildCards(page.WildCards)))
        {
            Portrait = SpeakerOf(page.Portrait ?? page.Speaker),
            Visualization = config.GetDialogVisualizationType(dialog) == DialogVisualizationType.Hint || !waits && dialog.Choices.Count == 0
                ? DialogVisualizationType.Hint : DialogVisualizationType.Default,
            Place = PlaceOf(page.Anchoring),
            IsRight = page.DialogSide == DialogSide.Right || page.FlipPortrait,
            Shade = page.IsGreatMoment ? 0 : config.GetPanelBackgroundAlpha(dialog),
            HasButton = waits && dialog.Choices.Count == 0,
            HasHint = page.ShowContinueText,
            Choices = [.. dialog.Choices.Select(choice => choice.ButtonText())],
        };
    }

    void Celebrate()
    {
        var great = new GreatMoment(tree.Size / 2, PictureKeys.Station(StationType.Recycle, 0, 0), PictureKeys.Product("Newspaper"));
        moment = overlay.CutOuts.Add(great);
        great.Play();
        sound.PlaySfx("Dazidiro");
    }

    static void Leave(UiNode? node)
    {
        if (node is null) return;
        // Whoever taps a page twice means it both times, and not the map that lies behind it.
        node.Touchable = node is DialogView { Visualization: DialogVisualizationType.Default };
        node.FadeTo(0, Turn).Unscaled();
        new Sequence().Wait(node.Touchable ? SecondTap : Turn).Call(node.Destroy).Unscaled().TieTo(node);
    }

    static Speaker? SpeakerOf(CharacterId character) => character switch
    {
        CharacterId.MainDude => Speaker.Marga,
        CharacterId.ExplorerTilda => Speaker.Kito,
        CharacterId.CountMurkwell => Speaker.Gloss,
        _ => null,
    };

    static SpeechPlace PlaceOf(DialogAnchoring anchoring) => anchoring switch
    {
        DialogAnchoring.Center0 => new(Anchor.Centre, default),
        DialogAnchoring.Bottom0 => SpeechPlace.Bottom,
        DialogAnchoring.Bottom1 => SpeechPlace.OverNavigation,
        >= DialogAnchoring.Bottom2 => SpeechPlace.OverNavigation with { Margin = new(0, 0, 0, SpeechPlace.OverNavigation.Margin.Bottom
            + 220 * (anchoring - DialogAnchoring.Bottom1)) },
        _ => SpeechPlace.UnderCounters with { Margin = new(0, SpeechPlace.UnderCounters.Margin.Top + 220 * (anchoring - DialogAnchoring.Top0), 0, 0) },
    };
}
