using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>
/// One thing on a shelf. A label on the shelf's edge says what or how much it is, its price hangs below. Alone on a shelf
/// it has the price beside it, where its neighbour would stand, and room for a few words.
/// </summary>
public sealed class SingleItemShopOfferView : AbstractShopOfferView
{
    const float ShelfHeight = 258, LowShelfHeight = 196, LabelHeight = 54, TitleHeight = 40;
    static readonly Vector2 OnCorner = new(8, 0);

    readonly UiNode goods;
    readonly ReactiveButton touch = new(Rgba.Clear) { Name = "Look", Anchor = Anchor.Fill, Active = false };
    readonly Picture picture;
    readonly Label label, title, description;
    readonly Column words;
    readonly Row plate;
    readonly Picture ownedSign = new(PictureKeys.Check, 130) { Anchor = Anchor.Centre, Tint = UiStyle.Good, Active = false };
    readonly ITweenAnimationView taking;
    bool isAlone;

    public SingleItemShopOfferView(string? key, string text, ShopPurchaseButtonView button)
    {
        PurchaseButtonView = button;
        (Grow, Width) = (1, 300);
        picture = new(key) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 8) };
        label = new(text, UiStyle.Dark(37));
        title = new("", UiStyle.Dark(30) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };
        description = new("", UiStyle.Dark(26) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };
        plate = new()
        {
            Anchor = Anchor.Bottom, Position = new(0, (StallPlank.Thickness + LabelHeight) / 2), // over the middle of the edge
            Height = LabelHeight, MinWidth = 108, Padding = new(20, 0), Justify = Align.Centre,
            Radius = 14, Gradient = UiStyle.Paper, Shadow = UiStyle.PillShadow, Children = { label },
        };
        goods = new()
        {
            Children =
            {
                new Box(Rgba.Clear, 80)
                {
                    Anchor = Anchor.Centre, Size = new(150), Position = new(0, -40), Shadow = new(100, Rgba.White.Fade(0.55f)), TakesTouches = false,
                },
                picture, ownedSign, plate, touch, Badge, TimerView, FreeAvailable, Duration, Banner, DiscountBadge,
            },
        };
        words = new() { Spacing = 2, Children = { title, description } };
        Children.Add([goods, words, button]);
        taking = Add(Taking());
        Arrange();
    }

    public ShopPurchaseButtonView PurchaseButtonView { get; }

    /// <summary>Where the plank lies.</summary>
    public float PlankTop { get; private set; }

    public string? Key { set => picture.Key = value; }

    /// <summary>On the shelf's edge.</summary>
    public string Text { set => label.Text = value; }

    /// <summary>Of the label.</summary>
    public OfferTitleColorSettings TitleColour
    {
        set => (plate.Gradient, label.Style) = (value.Gradient, value.IsTextBright ? UiStyle.Bright(37) : UiStyle.Dark(37));
    }

    /// <summary>The player has it, so it is only shown.</summary>
    public bool IsOwned { set => (picture.Alpha, ownedSign.Active) = (value ? 0.45f : 1, value); }

    /// <summary>Above it; empty for what the label says.</summary>
    public string Title
    {
        set
        {
            title.Text = value;
            Arrange();
        }
    }

    /// <summary>Only where there is room.</summary>
    public string Description { set => description.Text = value; }

    /// <summary>For whoever wants to know more about it.</summary>
    public ReactiveButton Touch
    {
        get
        {
            touch.Active = true;
            return touch;
        }
    }

    public bool IsAlone
    {
        set
        {
            if (isAlone == value) return;
            isAlone = value;
            Arrange();
        }
    }

    public override ShopDiscountBadgeView DiscountBadge { get; } = new(84);
    public override ShopBadgeView Badge { get; } = new() { Anchor = Anchor.TopLeft, Position = OnCorner };
    public override ShopBadgeView Banner { get; } = new() { Anchor = Anchor.TopLeft };
    public override ShopTimerView TimerView { get; } = new(28, hasClock: false)
    {
        Anchor = Anchor.TopLeft, Position = OnCorner, Height = 50, Padding = new(17, 0), Shadow = UiStyle.PillShadow, TakesTouches = false,
    };

    /// <summary>How many films are left.</summary>
    public ShopBadgeView FreeAvailable { get; } = new() { Anchor = Anchor.TopLeft, Position = OnCorner };

    /// <summary>Of the income that one gets.</summary>
    public ShopBadgeView Duration { get; } = new() { Anchor = Anchor.TopLeft, Position = OnCorner };

    /// <summary>It is taken: it jumps, and there is a new one.</summary>
    public void PlayTaken() => taking.PlayAnimation();

    TweenAnimationView Taking()
    {
        var jump = picture.Add(new TweenAnimationView
        {
            TweenData = { new MoveAnchorPositionAnimationTween { Target = picture, StartPosition = new(), EndPosition = new() { Position = new(0, -30) },
                Values = new() { Duration = 0.15f } } },
        });
        return new()
        {
            TweenData =
            {
                new SubTweenAnimationTween { Tween = jump },
                new ScaleAnimationTween { Target = picture, Values = new() { StartScale = 1, EndScale = 0, Duration = 0.2f, Ease = Ease.InBack } },
                new ResetAnimationTween { Animation = jump },
                new ScaleAnimationTween { Target = picture, Values = new() { Duration = 0.25f, Ease = Ease.OutBack } },
            },
        };
    }

    // The corner has room for one of them; a banner comes below it.
    protected override void OnUpdate()
    {
        ReadOnlySpan<UiNode> signs = [Badge, TimerView, FreeAvailable, Duration];
        var isTaken = false;
        foreach (var sign in signs)
        {
            sign.Alpha = isTaken ? 0 : 1;
            isTaken |= sign.Active;
        }
        Banner.Position = isTaken ? OnCorner + new Vector2(0, 58) : OnCorner;
    }

    void Arrange()
    {
        var above = isAlone || title.Text.Length == 0 ? 0 : TitleHeight;
        PlankTop = (isAlone ? LowShelfHeight : ShelfHeight) + above;
        Height = PlankTop + StallPlank.Thickness + 18 + (isAlone ? 0 : ShopPurchaseButtonView.ButtonHeight);
        (goods.Height, picture.Size, goods.Margin) = (PlankTop - above, new(PlankTop - above - 8), new(0, above, 0, 0));
        (goods.AnchorMin, goods.AnchorMax) = (new(0, 0), new(isAlone ? 0.5f : 1, 0));
        words.Anchor = PurchaseButtonView.Anchor = isAlone ? new(new(0.5f, 0), new(1, 0), new(0.5f, 0)) : Anchor.FillTop;
        words.Margin = new(12, 0);
        if (!isAlone) PurchaseButtonView.Anchor = Anchor.FillBottom;
        PurchaseButtonView.Margin = new(12, isAlone ? 96 : 0, 12, 0);
        (title.Active, description.Active) = (title.Text.Length > 0, isAlone);
    }
}
