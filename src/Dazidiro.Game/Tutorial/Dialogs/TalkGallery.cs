/*
 * Builds sample screens of the speakers, the dialog view, the tutorial pointer and the great
 * moment, each listed under a name in Entries. An entry holds a function that builds its nodes
 * anew when called, and the animated samples start their animation or timer while they are being
 * built. The dialog views are made directly from fixed pages, without DialogModel or
 * DialogPanelController, so nothing here subscribes to their taps.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>The three who talk, in all their moods.</summary>
sealed class TalkGallery : IGallery
{
    /// <summary>
    /// These become part of the picture keys, so they have to match the names in CharacterVariant,
    /// which DialogPanelController turns into text for the same purpose. Each is a row in the grid
    /// of Speakers: six expressions for three speakers make 18 portraits.
    /// </summary>
    static readonly string[] Expressions = ["Default", "Explaining", "Shocked", "CountSmirk", "Angry", "Happy"];

    /// <summary>
    /// Shared by both pointing samples, which each put it into a DialogView of their own. It lies
    /// under the counters, while the button it talks about is in the centre.
    /// </summary>
    static readonly SpeechPage Help = new(Speaker.Marga, "Explaining", "Give the crane some cash. It will load faster.")
    {
        Visualization = DialogVisualizationType.Hint, Place = SpeechPlace.UnderCounters,
    };

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Speakers", Speakers),
        new("Shine", Shine),
        new("Talk", () => new DialogView(new(Speaker.Marga, "Happy", "You won second prize? Good. I am Marga. I came with the yard.") { HasButton = true,
            HasHint = true })),
        new("Talk.Right", () => new DialogView(new(Speaker.Gloss, "CountSmirk", "I won the cheese, you know. It is very... large.") { HasButton = true,
            IsRight = true })),
        new("Talk.Choices", () => new DialogView(new(Speaker.Kito, "Happy", "Everything works. On to the next yard?") { Choices = ["To the next yard",
            "Stay here"] })),
        new("Talk.Hint", () => Pointing(hasCutOut: false)),
        new("Talk.CutOut", () => Pointing(hasCutOut: true)),
        new("Talk.GreatMoment", GreatMoment),
    ];

    /// <summary>
    /// The button has to exist first, as the cut-out is made for it and the hand is anchored to it.
    /// Both samples differ only in the cut-out, so they can be compared.
    /// </summary>
    static UiNode Pointing(bool hasCutOut)
    {
        var button = new PushButton("Upgrade") { Anchor = Anchor.Centre, Size = new(440, 132) };
        var screen = new UiNode { Anchor = Anchor.Fill, Children = { button } };
        if (hasCutOut) screen.Add(new TutorialCutOutView(button));
        var hand = new TutorialArrowView { Position = new(60, 52) };
        screen.Children.Add([new DialogView(Help), new WorldWidget(ScreenAnchor.Of(button)) { Children = { hand } }]);
        return screen;
    }

    static UiNode GreatMoment()
    {
        // Uses the same pictures as Celebrate in DialogPanelController, so a change there has to
        // be repeated here to keep the sample true.
        var moment = new GreatMoment(UiTree.ReferenceSize / 2, PictureKeys.Station(StationType.Recycle, 0, 0), PictureKeys.Product("Newspaper"));
        moment.Play();
        // Shade is 0 because the great moment brings its own dusk, and a second one would darken
        // the picture further. DialogPanelController does the same for such pages.
        return new UiNode
        {
            Anchor = Anchor.Fill,
            Children = { moment, new DialogView(new(Speaker.Marga, "Happy",
                "DAZIDIRO! That is what we shout when a dead thing works again.") { HasButton = true, Shade = 0 }) },
        };
    }

    /// <summary>A column for each, as large as they are in the smallest window: a face must be read at this size.</summary>
    static UiNode Speakers() => new Grid
    {
        Columns = 3,
        Width = 1010,
        Spacing = new(14, 10),
        Children =
        {
            Speaker.All.Select(speaker => new NamePlate(speaker) { Height = 58 }),
            Expressions.SelectMany(expression => Speaker.All.Select(speaker => Portrait(speaker, expression))),
        },
    };

    /// <summary>One sweep, in four moments.</summary>
    static UiNode Shine() => new Column
    {
        Width = 760,
        Spacing = 44,
        Children = { Enumerable.Range(0, 4).Select(Moment) },
    };

    /// <summary>
    /// Shows one stage of the sweep by starting it later for each number: 0 to 3 begin after 0.5,
    /// 4.5, 8.5 and 12.5 seconds. When the last one starts, the first has had 12 seconds, the
    /// second 8 and the third 4.
    /// </summary>
    static UiNode Moment(int number)
    {
        var button = new PushButton("Brass Band", ButtonStyle.Gold, PictureKeys.BrassBand) { Height = 150 };
        var shine = new ShinyEffectAnimationView(UiStyle.ButtonRadius) { AnimationDuration = 20 };
        // Goes beside the content, into its parent, so the content must already be attached to
        // one.
        button.Face.Content.Parent!.Add(shine);
        Trigger().Forget();
        return button;

        // Not awaited, so the button is returned at once and the shine follows when its wait is
        // over.
        async Task Trigger()
        {
            await Wait.Seconds(4 * number + 0.5f);
            shine.Trigger();
        }
    }

    /// <summary>
    /// The speaker's ground is a box of its own behind the picture, and the mask gives both the
    /// same rounded corners.
    /// </summary>
    static UiNode Portrait(Speaker speaker, string expression) => new Mask
    {
        Radius = UiStyle.CardRadius,
        Height = 298,
        Children =
        {
            new Box(speaker.Ground) { Anchor = Anchor.Fill },
            new Picture(PictureKeys.Speaker(speaker.Key, expression)) { Anchor = Anchor.Fill },
        },
    };
}
