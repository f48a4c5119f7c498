/*
 * Builds a fixed-size button for one numbered station and switches it between a locked and an open
 * look. The constructor lays out the parts once; Show then only changes the picture and which
 * parts are active, so it can be called again whenever the state changes. LevelText and StatText
 * start empty and are filled by the caller, since Show touches their visibility and not their
 * words.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>One station of a link, with its level and what it manages. It leads there.</summary>
public sealed class StatisticsStationComponentView : ReactiveButton
{
    const float PictureSize = 160;

    readonly Picture picture = new(null, PictureSize) { Anchor = Anchor.Top, Position = new(0, 2) };
    readonly IconTile sign;
    readonly Picture lockSign = new(PictureKeys.Lock, 64) { Anchor = Anchor.Centre, Tint = UiStyle.SoftInk };
    readonly AlertBadge warning = new();

    public StatisticsStationComponentView(int number, string statIcon) : base(UiStyle.Row, UiStyle.CardRadius)
    {
        Name = $"Station{number}";
        (Size, Shadow) = (new(190, 250), UiStyle.PillShadow);
        sign = new(statIcon, 34);
        Children.Add([
            picture, lockSign,
            new Box(UiStyle.Night, 20) { Anchor = Anchor.TopLeft, Position = new(10, 10), Size = new(40), TakesTouches = false,
                Children = { new Label($"{number}", UiStyle.Bright(26)) { Anchor = Anchor.Fill, Align = Align.Centre } } },
            new Column { Anchor = Anchor.FillBottom, Margin = new(8, 0, 8, 10), Spacing = 0, Align = Align.Centre,
                Children = { LevelText, new Row { Spacing = 6, Children = { sign, StatText } } } },
            warning,
            new ButtonSoundComponent { Button = this },
        ]);
    }

    public Label LevelText { get; } = new("", UiStyle.Dark(30));
    public Label StatText { get; } = new("", UiStyle.Small);

    /// <param name="state">Whether it is open, and good enough.</param>
    /// <param name="pictureKey">Of the station as it looks now.</param>
    public void Show(StationState state, string pictureKey)
    {
        // Locked gives the dimmed picture with the lock on it, Weak gives level, stat and badge,
        // and any other state gives level and stat alone. Icon and texts go by the opposite of the
        // lock, so the two looks never mix.
        var isLocked = state == StationState.Locked;
        (picture.Key, picture.Tint) = (pictureKey, isLocked ? Rgba.Of(0x8A93B5, 0.5f) : Rgba.White);
        (lockSign.Active, sign.Active, StatText.Active, LevelText.Active) = (isLocked, !isLocked, !isLocked, !isLocked);
        warning.Active = state == StationState.Weak;
    }
}
