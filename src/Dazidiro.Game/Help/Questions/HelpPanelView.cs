using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Marga has heard every question before. One is open at a time; its answer has a picture and the way there.</summary>
public sealed class HelpPanelView : PanelView
{
    /// <summary>Beside the cards, so that the scroll view does not cut their shadows.</summary>
    const float ShadowRoom = 14;

    readonly Column list;
    readonly Scroll scroll;

    public HelpPanelView()
    {
        CloseButtons.Add(Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill }));
        var frame = Add(new PanelFrame(LocalizationService.Localize("Panel.Settings.Help"), FourCornerColor.Of(0xFFB55A, 0xEE8438))
        {
            Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin,
            Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 10),
        });
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(28 - ShadowRoom, 0, 28 - ShadowRoom, 24);
        list = new() { Spacing = 14, Padding = new(ShadowRoom, 4, ShadowRoom, 14), Children = { Facts } };
        frame.Body.Children.Add([
            new Row
            {
                Height = 240, Spacing = 24, Align = Align.End, Padding = new(ShadowRoom, 0),
                Children =
                {
                    new Picture(PictureKeys.Speaker("Marga", "Default"), 226),
                    new SpeechBubble(new(LocalizationService.Localize("Panel.Help.Greeting"), UiStyle.Dark(42)) { Wraps = true }, Anchor.Left)
                        { Grow = 1, MinHeight = 130, Margin = new(0, 0, 0, 44) },
                },
            },
            scroll = new(list) { Grow = 1 },
            WriteButton,
        ]);
        WriteButton.Add(AnswersAlert);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public HelpFactsView Facts { get; } = new();
    public PushButton WriteButton { get; } = new(LocalizationService.Localize("Panel.Help.Write"), ButtonStyle.Blue, PictureKeys.Letter)
        { Name = "Write", Height = 112, Margin = new(ShadowRoom, 8, ShadowRoom, 0) };
    public AlertBadge AnswersAlert { get; } = new() { Active = false };

    public IReadOnlyList<HelpQuestionView> Questions
    {
        get;
        set
        {
            foreach (var old in field) old.Destroy();
            field = value;
            for (var i = 0; i < value.Count; i++)
            {
                var question = value[i];
                list.Children.Insert(i, question);
                question.Head.OnClickAsObservable().Subscribe(() => Toggle(question)).AddTo(question.Lifetime);
            }
        }
    } = [];

    /// <summary>From the top, with the first question answered.</summary>
    public void Reset()
    {
        scroll.Stop();
        scroll.Offset = 0;
        foreach (var question in Questions) question.Open(question == Questions[0], instantly: true);
    }

    public void ScrollToEnd() => scroll.Offset = 10_000; // from there it comes back to its end

    /// <summary>The list follows an answer that would unfold below its edge, and one that moves up because another one closes.</summary>
    protected override void OnLateUpdate()
    {
        if (Questions.FirstOrDefault(question => question.IsUnfolding) is not { } open) return;
        float middle = scroll.FromWindow(open.WindowCentre).Y, half = open.Size.Y / 2 + ShadowRoom;
        if (middle + half > scroll.Size.Y) scroll.Offset += middle + half - scroll.Size.Y;
        else if (middle < half) scroll.Offset += middle - half;
    }

    void Toggle(HelpQuestionView chosen)
    {
        foreach (var question in Questions) question.Open(question == chosen && !chosen.IsOpen);
    }
}
