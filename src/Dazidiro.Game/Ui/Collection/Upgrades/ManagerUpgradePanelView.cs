/*
 * Lays out the upgrade panel: a stage with the hero on top, and below it an overlapping sheet with
 * level, stats, copies and buttons. The code that drives it pushes state in through ShowHero,
 * ShowLevel, ShowCopies and ShowButtons, and plays effects through the Play methods. ShowHero
 * resets the stars from the card's rank, while PlayPromotion changes them when its flying star
 * lands. The class is left unsealed because the classics' view derives from it without changes.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>One manager or classic, large, with what the next level gives. Managers and classics share it.</summary>
public class ManagerUpgradePanelView : PanelView, ISwipeableView
{
    /// <summary>
    /// RiseSeconds times the panel's entry and is also handed to the stage when a landing
    /// accompanies that entry, so the two stay matched.
    /// </summary>
    const float RiseSeconds = 0.3f, Rise = 400, StarSeconds = 0.5f, StarSize = 90;

    readonly StageView stage = new() { Anchor = Anchor.Fill, Margin = new(0, 0, 0, -UiStyle.PanelRadius) }; // its lower corners lie under the sheet
    readonly UiNode stars = new() { Name = "Stars", Margin = new(0, 0, 0, 10) }, promoteCard = new() { Size = new(70, 86) };
    readonly Label name = new("", UiStyle.Bright(88)) { Name = "Name" }, place = new("", UiStyle.Bright(33)) { Name = "Place" };
    readonly Label line = new("", UiStyle.Dark(33)) { Name = "Line", Wraps = true, Width = 930, Margin = new(8, 8, 0, 0) };
    readonly Box signGround = new(Rgba.Clear, 24) { Size = new(48) };
    readonly Picture sign = new(null, 36) { Anchor = Anchor.Centre };
    readonly PushedLabel level = new(UiStyle.Dark(46)) { MinWidth = 130 };
    readonly Label levelCap = new("", UiStyle.Dark(40) with { Color = UiStyle.PaleInk });
    readonly ProgressBar levelBar = new(UiStyle.Green, 40) { Grow = 1 };
    readonly CopiesRow copies = new();
    readonly Label promoteText;

    public ManagerUpgradePanelView()
    {
        // The shade fills the view and is added before the panel, so it lies behind it. It joins
        // the close buttons below, which makes a press beside the panel close it.
        var shade = Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill });
        var panel = Add(new Box(UiStyle.Panel, UiStyle.PanelRadius)
        {
            Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin, Shadow = UiStyle.PanelShadow,
            Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, UiStyle.ScreenMargin),
        });
        var close = PushButton.Close();
        (close.Anchor, close.Margin) = (Anchor.TopRight, 22);
        CloseButtons.AddRange([close, shade]);
        signGround.Add(sign);
        var column = panel.Add(new Column { Anchor = Anchor.Fill });
        column.Add(new UiNode
        {
            Grow = 1,
            Children =
            {
                stage,
                new Column
                {
                    Anchor = Anchor.TopLeft, Margin = new(36, 24, 0, 0), Spacing = 4, Align = Align.Start,
                    Children =
                    {
                        name, stars,
                        new Row { Height = 64, Padding = new(8, 0, 26, 0), Spacing = 12, Radius = 32, Gradient = UiStyle.Night,
                        Children = { signGround, place } },
                        line,
                    },
                },
                close, SwipeLeftButton, SwipeRightButton,
            },
        });

        promoteText = new Label("", UiStyle.Bright(46));
        // One button answers to three arrow locations because managers and classics share this
        // view.
        UpgradeButton.KnownAs(ArrowLocation.ManagerUpgradeButton).KnownAs(ArrowLocation.SuperTruckUpgradeButton)
            .KnownAs(ArrowLocation.TrucksCollectionUpgradeButton);
        // The order of these calls is the order on the button: the card, the count, an arrow, then
        // the star it buys.
        PromoteButton.Face.Put(promoteCard);
        PromoteButton.Face.Put(promoteText);
        PromoteButton.Face.Put(new Picture(PictureKeys.Next, 36));
        PromoteButton.Face.Put(new Picture(PictureKeys.Star, 64));
        // The negative top margin pulls the sheet up by one corner radius. The stage reaches down
        // by the same amount, so the rounded corners have picture behind them instead of a gap;
        // change both together.
        column.Add(new Column
        {
            Padding = new(32, 30, 32, 32), Spacing = UiStyle.Gap, Gradient = UiStyle.Panel, Radius = UiStyle.PanelRadius,
            Margin = new(0, -UiStyle.PanelRadius, 0, 0),
            Children =
            {
                new Row { Name = "Level", Spacing = 18, Padding = new(10, 0), Children = { level, levelBar, levelCap } },
                Stats, copies,
                new Row { Spacing = 20, Margin = new(0, 8, 0, 0), Children = { PromoteButton, UpgradeButton } },
            },
        });
        OpenTransition = new SlideContentPanelTransitionComponent(this, panel, new(0, Rise), default)
        {
            CanvasGroup = this, TweenDuration = RiseSeconds, SoundId = SoundEffectId.PanelOpen,
        };
        CloseTransition = PanelTransitions.SinkOut(this, panel);
    }

    public bool IsActive => Active;
    public ReactiveButton SwipeRightButton { get; } = Swipe("Next", PictureKeys.Next, Anchor.Right);
    public ReactiveButton SwipeLeftButton { get; } = Swipe("Previous", PictureKeys.Back, Anchor.Left);
    public bool CanSwipe { set => SwipeRightButton.Active = SwipeLeftButton.Active = value; }

    public HoldButton UpgradeButton { get; } = new("")
    {
        Name = "Upgrade", Grow = 1, Height = 132, HasPrice = true, Face = { TextStyle = new(46) },
    };
    public PushButton PromoteButton { get; } = new("", ButtonStyle.Gold) { Name = "Promote", Grow = 1, Height = 132 };

    /// <summary>What he is worth now, and after the next level.</summary>
    public Column Stats { get; } = new() { Name = "Stats", Spacing = UiStyle.Gap };

    public string StationText { set => place.Text = value; }

    /// <summary>Somebody else steps on the stage.</summary>
    public void ShowHero(CardFace card)
    {
        // The picture key's prefix tells a classic from a manager, and classics are drawn larger
        // and with a different lower offset. Renaming those keys would silently change the size on
        // stage.
        var isClassic = card.Picture.StartsWith("Picture.", StringComparison.Ordinal);
        stage.Show(card.Picture, card.Rarity, isClassic ? 1230 : 1080, below: isClassic ? 60 : 20);
        (name.Text, line.Text, sign.Key, signGround.Gradient) = (card.Name, card.Line, card.Sign, card.SignColors);
        copies.Card = card;
        promoteCard.Children.Clear();
        promoteCard.Add(new MiniCard(card) { Anchor = Anchor.Fill });
        // Goes through the setter below, which rebuilds the row of stars without any flight.
        Stars = card.Rank;
    }

    /// <summary>
    /// A landing without the panel's entry, as after a swipe, passes zero instead of the rise time.
    /// </summary>
    public void PlayLanding(bool withPanel) => stage.PlayLanding(withPanel ? RiseSeconds : 0);
    public void PlayUpgrade() => stage.PlayUpgrade();

    public int Stars
    {
        set
        {
            // Replaces the whole row, leaving exactly one StarsView as the child. PlayPromotion
            // matches on that shape to find the places.
            stars.Children.Clear();
            stars.Add(new StarsView(value, 66, StarsView.Most));
        }
    }

    /// <summary>The new star flies from the button into its dent.</summary>
    public void PlayPromotion(int rank)
    {
        // The flight needs window positions, hence a tree, and a place for the new star. With 5
        // places, ranks 1 to 5 can fly; rank 0 or 6, or a view outside the tree, sets the stars at
        // once and plays no effect.
        if (Tree is null || stars.Children is not [StarsView places] || rank < 1 || rank > places.Children.Count)
        {
            Stars = rank;
            return;
        }
        // The star is positioned by its top left corner, so half its size, 45, is taken off to
        // centre it. A target centre at 500, 900 gives the position 455, 855.
        var half = new System.Numerics.Vector2(StarSize / 2);
        var star = Add(new Picture(PictureKeys.Star, StarSize) { Anchor = Anchor.TopLeft, Gradient = FourCornerColor.Of(0xFFF2A8, 0xFFB62E) });
        star.Position = FromWindow(PromoteButton.WindowCentre) - half;
        // Ranks count from one and places from zero, so rank 3 flies to index 2. The old stars
        // stay until the landing; then the flying picture goes, the row is rebuilt with the new
        // rank, and the stage plays its effect.
        star.MoveTo(FromWindow(places.Children[rank - 1].WindowCentre) - half, StarSeconds).Ease(Ease.InOutCubic).OnCompleted(() =>
        {
            star.Destroy();
            Stars = rank;
            stage.PlayPromotion();
        });
    }

    /// <summary>
    /// The cast avoids integer division: level 30 of 40 fills 0.75 instead of 0. A level above the
    /// cap is held at a full bar, and the bar turns amber from the cap on.
    /// </summary>
    public void ShowLevel(int value, int cap)
    {
        (level.Text, levelCap.Text) = (LocalizationService.Level(value), $"{cap}");
        (levelBar.Value, levelBar.Fill) = (MathF.Min(1, value / (float)cap), value >= cap ? UiStyle.Amber : UiStyle.Green);
    }

    /// <param name="needsPromotion">Below the cap his spare cards fill a bar; there the bar becomes a button.</param>
    /// <param name="isMax">Nothing is left to learn.</param>
    public void ShowButtons(bool needsPromotion, bool isMax)
    {
        // Below the cap, the copies row and the upgrade button show. When a promotion is needed,
        // the promote button replaces the copies row while the upgrade button stays. At the
        // maximum, both the copies row and the upgrade button go.
        PromoteButton.Active = needsPromotion;
        copies.Active = !needsPromotion && !isMax;
        UpgradeButton.Active = !isMax;
    }

    /// <param name="has">Spare cards.</param>
    /// <param name="needs">That the next star takes.</param>
    public void ShowCopies(int has, int needs)
    {
        // Feeds both the row and the promote button, since ShowButtons may switch between them.
        // With 3 of 5 the 3 is red; from 5 on it is green. The colour does not enable or disable
        // the button.
        copies.Show(has, needs);
        var enough = Rgba.Lerp(UiStyle.Good, Rgba.Black, 0.4f); // dark, as it stands on gold
        promoteText.Text = $"{$"{has}".Colorize(has < needs ? UIColors.Red : enough)}/{needs}";
    }

    /// <summary>
    /// Static, because the property initialisers above call it before the constructor body runs.
    /// </summary>
    static PushButton Swipe(string name, string icon, Anchor side) =>
        new("", ButtonStyle.Blue, icon) { Name = name, Anchor = side, Margin = new(22, 0), Size = new(UiStyle.TouchTarget, 132) };
}

/// <summary>The same for a classic.</summary>
public sealed class SuperTruckUpgradePanelView : ManagerUpgradePanelView;
