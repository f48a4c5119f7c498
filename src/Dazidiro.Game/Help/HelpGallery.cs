using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Questions, answers, and one question of ours.</summary>
sealed class HelpGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Help", Help),
        new("RateUs", RateUs),
    ];

    static HelpPanelView Help()
    {
        var view = new HelpPanelView("Help", "Ask away. The kettle is on.");
        var answer = new Column
        {
            Padding = new(30, 0, 30, 28), Spacing = 18,
            Children =
            {
                new Label("The yard is as fast as its slowest link. It wears a red mark. Upgrade that one first.",
                    UiStyle.Dark(34) with { Font = FontFace.Medium, LineSpacing = 1.12f }) { Wraps = true },
                new Row { Justify = Align.Centre, Spacing = 6, Children = { Link(StationType.PickUp, 0, 2), Arrow(),
                    Link(StationType.DropOff, 1, 1, weak: true), Arrow(), Link(StationType.Recycle, 0, 2), new UiNode { Grow = 1 },
                    new PushButton("Show me", ButtonStyle.Green) { Width = 260, Height = 100 } } },
            },
        };
        view.Questions.Children.Add([
            new HelpQuestionView(PictureKeys.Coins, "How do I earn more?", answer),
            new HelpQuestionView(PictureKeys.Clock, "Does the yard work while I sleep?"),
            new HelpQuestionView(PictureKeys.Currency(CurrencyType.InvestmentCurrency), "Where do ideas come from?"),
            new HelpQuestionView(PictureKeys.Worker, "How do I get more workers?"),
            new HelpQuestionView(PictureKeys.Wrench, "Why does that truck stand still?"),
            new HelpQuestionView(PictureKeys.Box(1), "What is in the boxes?"),
            new HelpQuestionView("Thing.Cloud", "Is my yard safe?"),
            new HelpQuestionView(PictureKeys.Currency(CurrencyType.Premium), "What are marbles good for?"),
        ]);
        return view;

        static Label Arrow() => new("›", UiStyle.Dark(64) with { Color = UiStyle.PaleInk });
        static UiNode Link(StationType type, int id, int step, bool weak = false)
        {
            var picture = new Picture(PictureKeys.Station(type, id, step), 140);
            if (weak) picture.Add(new AlertBadge());
            return picture;
        }
    }

    static RateUsPanelView RateUs() => new("Do you like it here?", "Tell others. Honest words, please. We can take it.");
}
