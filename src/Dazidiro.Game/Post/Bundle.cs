using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>All letters as they lie in the box: sealed, opened, or tied with a ribbon as long as a gift is in them.</summary>
public sealed class Bundle : Row
{
    const float Side = 164;

    public Bundle(IReadOnlyList<Letter> letters, int page)
    {
        (Height, Spacing, Align) = (310, 14, Align.End);
        Add(Arrow(PictureKeys.Back, page > 0));
        for (var i = 0; i < letters.Count; i++)
        {
            var (letter, isOpen) = (letters[i], i == page);
            var envelope = new Picture(letter.Gift is not null ? "Thing.Letter.Gift" : letter.IsRead || isOpen ? "Thing.Letter.Open" : PictureKeys.Letter,
                isOpen ? Side * 1.12f : Side * 0.92f) { Anchor = Anchor.Bottom, Position = new(0, isOpen ? -34 : -10),
                Alpha = letter.IsRead && !isOpen ? 0.75f : 1 };
            var slot = Add(new ReactiveButton(isOpen ? Rgba.Of(0xFFFFFF, 0.18f) : Rgba.Clear) { Radius = 32,
                Size = new(isOpen ? Side + 14 : Side - 8, isOpen ? 216 : 176), Children = { envelope } });
            if (!letter.IsRead && !isOpen) slot.Add(new AlertBadge("!") { Position = new(-26, 20) });
        }
        Add(Arrow(PictureKeys.Next, page + 1 < letters.Count));
    }

    static PushButton Arrow(string sign, bool isOn) => new("", ButtonStyle.Blue, sign) { Size = new(88, 124), Margin = new(0, 0, 0, 24), Interactable = isOn };
}
