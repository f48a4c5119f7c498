/*
 * Builds the upgrade screen for one card in a single pass: a stage with the hero and his name on
 * top, and below it a sheet with level, stats and buttons. Nothing listens for changes, so other
 * values need a new view. Whether the level has reached its cap decides which of two endings the
 * sheet gets. The buttons carry names but no handlers.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>One manager or classic, large, with what the next level gives. Managers and classics share it.</summary>
sealed class UpgradeView : UiNode
{
    /// <param name="card">Who it is.</param>
    /// <param name="place">Where he works.</param>
    /// <param name="stats">What he is worth now, and after the next level.</param>
    /// <param name="copies">Spare cards, and how many the next star takes.</param>
    /// <param name="currency">That the next level costs.</param>
    public UpgradeView(CardFace card, string place, (string Icon, string Label, string Now, string Next)[] stats, (int Has, int Needs) copies,
        CurrencyType currency, string cost)
    {
        Anchor = Anchor.Fill;
        var panel = Add(new Box(UiStyle.Panel, UiStyle.PanelRadius)
        {
            Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin, Margin = new(0, 132, 0, UiStyle.ScreenMargin),
                Shadow = UiStyle.PanelShadow,
        });
        var column = panel.Add(new Column { Anchor = Anchor.Fill });
        column.Add(Stage(card, place));
        // The negative margin pulls the sheet up over the stage by one corner radius, so its round
        // upper corners lie on the stage and not on a bare edge.
        var body = column.Add(new Column { Padding = new(32, 30, 32, 32), Spacing = UiStyle.Gap, Gradient = UiStyle.Panel, Radius = UiStyle.PanelRadius,
            Margin = new(0, -UiStyle.PanelRadius, 0, 0) });

        // At 14 of 20 the bar is green and 0.7 full. At 20 of 20 it is amber and full, and the
        // promotion takes over.
        var needsStar = card.Level >= card.LevelCap;
        body.Add(new Row
        {
            Spacing = 18, Padding = new(10, 0),
            Children =
            {
                new Label(LocalizationService.Level(card.Level), UiStyle.Dark(46)) { MinWidth = 130 },
                new ProgressBar(needsStar ? UiStyle.Amber : UiStyle.Green, 40) { Grow = 1, Value = card.Level / (float)card.LevelCap },
                new Label($"{card.LevelCap}", UiStyle.Dark(40) with { Color = UiStyle.PaleInk }),
            },
        });
        foreach (var (icon, label, now, next) in stats) body.Add(new BeforeAfterRow(icon, label, now, next));

        // Matters only at the cap, where it decides whether the promotion can be pressed.
        var hasAll = copies.Has >= copies.Needs;
        // Made before the choice below because both endings contain it, alone in its row or beside
        // the promotion.
        var upgrade = new HoldButton($"{LocalizationService.Localize("Label.Upgrade")} {cost}", ButtonStyle.Green, PictureKeys.Currency(currency))
        {
            Name = "Upgrade", Grow = 1, Height = 132, Face = { TextStyle = new(46) },
        };
        // Below the cap the spare cards get a row of their own. At the cap the promotion button
        // carries that count itself, so the row would say it twice.
        if (!needsStar)
        {
            body.Add(new CopiesRow(card, copies.Has, copies.Needs));
            body.Add(new Row { Margin = new(0, 8, 0, 0), Children = { upgrade } });
            return;
        }
        // Stays visible but cannot be pressed while copies are missing: 1 of 2 blocks it, 5 of 4
        // does not.
        var promote = new PushButton("", ButtonStyle.Gold) { Name = "Promote", Grow = 1, Height = 132, Interactable = hasAll };
        promote.Face.Put(new MiniCard(card) { Size = new(70, 86) });
        promote.Face.Put(new Label($"{copies.Has}/{copies.Needs}", UiStyle.Bright(46)));
        promote.Face.Put(new Picture(PictureKeys.Next, 36));
        promote.Face.Put(new Picture(PictureKeys.Star, 64));
        body.Add(new Row { Spacing = 20, Margin = new(0, 8, 0, 0), Children = { promote, upgrade } });
    }

    /// <summary>
    /// Grows into the height that the sheet leaves free in the column.
    /// </summary>
    static UiNode Stage(CardFace card, string place)
    {
        // The kind is read from the picture's key, with case respected. A classic whose key lacks
        // this word would be shown in the size and position of a manager.
        var isClassic = card.Picture.Contains("Classic", StringComparison.Ordinal);
        // Both arrows differ only in name, sign and side. The names are what tells them apart from
        // outside, as they have no text.
        var swipe = (string name, string sign, Anchor side) =>
            new PushButton("", ButtonStyle.Blue, sign) { Name = name, Anchor = side, Margin = new(22, 0), Size = new(UiStyle.TouchTarget, 132) };
        var close = PushButton.Close();
        (close.Anchor, close.Margin) = (Anchor.TopRight, 22);
        return new UiNode
        {
            Grow = 1,
            Children =
            {
                // Its lower corners lie under the sheet with the numbers.
                new StageView(card.Picture, card.Rarity, isClassic ? 1230 : 1080, below: isClassic ? 60 : 20) { Anchor = Anchor.Fill,
                    Margin = new(0, 0, 0, -UiStyle.PanelRadius) },
                new Column
                {
                    Anchor = Anchor.TopLeft, Margin = new(36, 24, 0, 0), Spacing = 4, Align = Align.Start,
                    Children =
                    {
                        new Label(card.Name, UiStyle.Bright(88)),
                        new StarsView(card.Rank, 66, places: 5) { Margin = new(0, 0, 0, 10) },
                        new Row
                        {
                            Height = 64, Padding = new(8, 0, 26, 0), Spacing = 12, Radius = 32, Gradient = UiStyle.Night,
                            Children = { new Box(card.SignColors, 24) { Size = new(48),
                                Children = { new Picture(card.Sign, 36) { Anchor = Anchor.Centre } } }, new Label(place, UiStyle.Bright(33)) },
                        },
                    },
                },
                close,
                swipe("Previous", PictureKeys.Back, Anchor.Left),
                swipe("Next", PictureKeys.Next, Anchor.Right),
            },
        };
    }
}
