using System.Numerics;
using Dazidiro.Engine.Interface;
using static Dazidiro.Common.PictureKeys;

namespace Dazidiro.Ui;

/// <summary>An icon for light ground: pictures stand there as they are, a white sign gets a coloured tile.</summary>
public sealed class IconTile : Box
{
    const float SignShare = 0.72f;

    readonly Picture picture = new() { Anchor = Anchor.Centre };

    /// <param name="key">Null shows nothing.</param>
    /// <param name="size">Width and height.</param>
    public IconTile(string? key, float size)
    {
        TakesTouches = false;
        Size = new(size);
        Radius = size * 0.28f;
        Add(picture);
        Key = key;
    }

    public string? Key
    {
        get => picture.Key;
        set
        {
            picture.Key = value;
            var isSign = value is not null && IsSign(value);
            Gradient = isSign ? GroundOf(value!) : Rgba.Clear;
            picture.Size = new Vector2(Width!.Value) * (isSign ? SignShare : 1);
        }
    }

    static FourCornerColor GroundOf(string sign) => sign switch
    {
        Coins or Up or Star or Percent or Wheel => UiStyle.Amber,
        Lightning or Flask or Cycle => UiStyle.Purple,
        Shield or Wrench or Trash or Check => UiStyle.Green,
        Alert or Flame or Minus => UiStyle.Red,
        _ => UiStyle.Blue,
    };
}
