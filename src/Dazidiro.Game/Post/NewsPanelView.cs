using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>The post: one letter at a time on its paper, and below it the whole bundle.</summary>
public sealed class NewsPanelView : PanelView
{
    const float Corner = (1080 - NewsItemView.PaperWidth) / 2;

    readonly UiNode room = new() { Anchor = Anchor.Centre, Size = new(1080, 1800) }, sheets = new() { Anchor = Anchor.Fill };
    readonly Box noNews;

    public NewsPanelView()
    {
        var shade = Add(new ReactiveButton(FourCornerColor.Vertical(Rgba.Of(0x1A2448, 0.6f), Rgba.Of(0x1A2448, 0.86f))) { Anchor = Anchor.Fill });
        var desk = room.Add(new UiNode { Anchor = Anchor.Fill });
        Add(room);
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(22 - Corner, 74));
        noNews = Paper(0, 1);
        noNews.Add(new Column
        {
            Anchor = Anchor.Centre, Width = 700, Spacing = 40, Align = Align.Centre,
            Children = { new Picture(PictureKeys.Speaker("Kito", "Happy"), 460),
                new Label(LocalizationService.Localize("Panel.News.Empty"), new TextStyle(52) { Color = Rgba.Of(0x3B3F5C) }) { Wraps = true,
                Align = Align.Centre } },
        });
        desk.Children.Add([Paper(2.6f, 0.9f), Paper(-1.8f, 0.95f), noNews, sheets, close, Socials, Bundle]);
        CloseButtons.AddRange([close, shade]);
        OpenTransition = PanelTransitions.RiseIn(this, desk);
        CloseTransition = PanelTransitions.SinkOut(this, desk);
    }

    public Bundle Bundle { get; } = new() { Anchor = Anchor.Bottom };

    /// <summary>Between the letter and the bundle.</summary>
    public SocialButtons Socials { get; } = new() { Anchor = Anchor.Top, Position = new(0, 120 + NewsItemView.PaperHeight), Width = 800 };

    public bool HasNews { set => (Bundle.Active, sheets.Active, noNews.Active) = (value, value, !value); }

    /// <summary>Lays a new sheet on the desk; the one before goes to the back of the heap.</summary>
    /// <param name="side">Where that one goes: 1 to the right, -1 to the left, 0 if it is the first to come.</param>
    public NewsItemView NextSheet(int side)
    {
        foreach (var old in sheets.Children.OfType<NewsItemView>().ToArray())
            if (side == 0) old.Destroy();
            else if (old.Touchable) old.PlayPutAway(side);
        var sheet = new NewsItemView();
        sheets.Children.Insert(0, sheet);
        if (side == 0) sheet.PlayUnfold();
        return sheet;
    }

    /// <summary>Smaller beside a notch.</summary>
    protected override void OnUpdate() => room.Scale = new(MathF.Min(1, Size.Y / room.Size.Y));

    static Box Paper(float turn, float light) => new(NewsItemView.Paper(light), 18)
    {
        Anchor = Anchor.Top, Position = new(0, 96), Size = new(NewsItemView.PaperWidth, NewsItemView.PaperHeight), Rotation = new(0, 0, turn),
        Shadow = SoftShadow.Of(28, 0.4f),
    };
}
