using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public static class PicturesAhead
{
    static readonly Vector2 LargePicture = new(1080, 540);

    /// <summary>Has a large picture taken before the player comes to where it hangs; that can last a moment.</summary>
    public static void ComesWith(this ReactiveButton button, string picture) => button.Children.Insert(0, new Mask { InLayout = false,
        Anchor = Anchor.Centre, Size = new(2), Children = { new Picture(picture) { Anchor = Anchor.Centre, Size = LargePicture, Aspect = 0 } } });
}
