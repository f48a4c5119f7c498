/*
 * Shows one question as a clickable head with a drawer below it that holds the answer. The view
 * does not react to its own head: the panel listens to Head and calls Open on each question, which
 * is how only one stays unfolded. Open is the single place that changes IsOpen, the background,
 * the arrow and the drawer. While a fold runs the drawer has a fixed height; at rest its height is
 * null and an inactive drawer means closed.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>A question with its picture; the answer folds out below it.</summary>
public sealed class HelpQuestionView : Column
{
    const float FoldSeconds = 0.3f;

    static readonly FourCornerColor OpenGround = FourCornerColor.Of(0xFFF6E6, 0xFFEBCB);

    readonly Label arrow = new("›", UiStyle.Dark(60) with { Color = UiStyle.PaleInk }) { Width = 18, Rotation = new(0, 0, 90) };
    readonly Column answer = new() { Anchor = Anchor.FillTop, Padding = new(30, 0, 30, 28), Spacing = 18 };
    readonly Mask drawer;
    Tween? fold;

    public HelpQuestionView(string picture, string question, string answer)
    {
        (Radius, Gradient, Shadow) = (UiStyle.CardRadius, UiStyle.Row, UiStyle.PillShadow);
        Head.Add(new Row
        {
            Anchor = Anchor.Fill, Padding = new(18, 0, 30, 0), Spacing = 20, Align = Align.Centre,
            Children = { new IconTile(picture, 84), new Label(question, UiStyle.Dark(36)) { Grow = 1, Wraps = true, Height = 100 }, arrow },
        });
        Head.Add(new ButtonSoundComponent { Button = Head });
        AnswerText = new(answer, UiStyle.Dark(34) with { Font = FontFace.Medium, LineSpacing = 1.12f }) { Wraps = true, Grow = 1 };
        this.answer.Add(new Row { Spacing = 20, Align = Align.Centre, Children = { AnswerText, ShowButton } });
        drawer = new() { Active = false, Children = { this.answer } };
        Children.Add([Head, drawer]);
    }

    public ReactiveButton Head { get; } = new(Rgba.Clear) { Name = "Question", Height = 112 };
    public Label AnswerText { get; }

    /// <summary>Leads to what the answer is about.</summary>
    public PushButton ShowButton { get; } = new(LocalizationService.Localize("Panel.Help.Show")) { Name = "Show", Width = 260, Height = 100, Active = false };

    /// <summary>Below the words, beside the way there.</summary>
    public UiNode Illustration { set => answer.Add(new Row { Spacing = 20, Align = Align.Centre, Children = { value, ShowButton } }); }

    public bool IsOpen { get; private set; }
    /// <summary>
    /// A closing drawer has a playing fold as well, so IsOpen has to be tested too.
    /// </summary>
    public bool IsUnfolding => IsOpen && fold is { IsPlaying: true };

    public void Open(bool isOpen, bool instantly = false)
    {
        // The panel calls this on all its questions at once; those that already are as wanted must
        // not start a new fold.
        if (IsOpen == isOpen) return;
        IsOpen = isOpen;
        Gradient = isOpen ? OpenGround : UiStyle.Row;
        // An earlier fold may still be running and would pull the same height towards its old
        // target.
        fold?.Kill();
        // Sets the same end state that a finished fold leaves behind, without a tween.
        if (instantly)
        {
            (drawer.Active, drawer.Height, arrow.Rotation) = (isOpen, null, new(0, 0, isOpen ? -90 : 90));
            return;
        }
        // Starts from zero only when the drawer was fully closed. If it is reopened halfway
        // through closing, it is still active and unfolds from the height it has.
        if (isOpen && !drawer.Active) (drawer.Active, drawer.Height) = (true, 0);
        arrow.RotateTo(new(0, 0, isOpen ? -90 : 90), FoldSeconds).Ease(Ease.OutCubic);
        // The answer is measured at the current width, since its wrapped text gets taller as the
        // view gets narrower.
        fold = drawer.HeightTo(isOpen ? answer.NaturalHeight(Size.X) : 0, FoldSeconds).Ease(Ease.OutCubic);
        // The drawer stays active until the end so that closing can be seen. Clearing the height
        // ends the fixed size that the tween has set.
        fold.Completed += () => (drawer.Active, drawer.Height) = (isOpen, null);
    }
}
