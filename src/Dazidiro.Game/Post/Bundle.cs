/*
 * Shows a row of envelopes between two arrows and reports which one was tapped. Fill comes first
 * and builds an envelope for each letter; Show then sets the look of one place and can be repeated
 * whenever its letter changes. Taps go from the envelope's click stream into one shared subject
 * and out through OnChosen. The arrows do nothing by themselves: whoever owns the row subscribes
 * to them.
 */
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>All letters as they lie in the box: sealed, opened, or tied with a ribbon as long as a gift is in them. One tap opens one.</summary>
public sealed class Bundle : Row
{
    const int Usual = 5;

    readonly Row envelopes = new() { Height = 310, Spacing = 14, Align = Align.End, Justify = Align.Centre };
    readonly Subject<int> onChosen = new();
    readonly Scroll scroll;

    public Bundle()
    {
        Name = "Bundle";
        (Height, Spacing, Align) = (310, 14, Align.End);
        Previous = Add(Arrow("Previous", PictureKeys.Back));
        scroll = Add(new Scroll(envelopes, isHorizontal: true) { Height = 310 });
        Next = Add(Arrow("Next", PictureKeys.Next));
    }

    public PushButton Previous { get; }
    public PushButton Next { get; }

    /// <summary>The place of the envelope that was tapped.</summary>
    public IObservable<int> OnChosen => onChosen;

    public void Fill(int count)
    {
        envelopes.Children.Clear();
        // Up to five envelopes leave the width unset and dragging off. Six would need 6 * 164 + 5
        // * 14 = 1054, so from there on the strip is held at 860 and can be dragged.
        scroll.Width = count > Usual ? 860 : null;
        scroll.TakesDrags = count > Usual;
        for (var i = 0; i < count; i++)
        {
            // A for loop has one i for all its rounds: without this copy, every tap would report
            // count.
            var place = i;
            var envelope = envelopes.Add(new Envelope { Name = $"Letter{i}" });
            envelope.OnClickAsObservable().Subscribe(() => onChosen.OnNext(place)).AddTo(envelope.Lifetime);
        }
    }

    /// <param name="place">From 0 on.</param>
    /// <param name="hasGift">There is still something in it.</param>
    /// <param name="isRead">No mark asks for a look.</param>
    /// <param name="isOpen">It is the one on the desk.</param>
    public void Show(int place, bool hasGift, bool isRead, bool isOpen)
    {
        // The place has to lie within the last Fill, or the index throws.
        var envelope = (Envelope)envelopes.Children[place];
        envelope.Show(hasGift, isRead, isOpen);
        if (isOpen && scroll is { TakesDrags: true, Tree: not null }) scroll.Offset = scroll.OffsetOf(envelope);
    }

    static PushButton Arrow(string name, string sign) => new("", ButtonStyle.Blue, sign) { Name = name, Size = new(88, 124), Margin = new(0, 0, 0, 24) };

    sealed class Envelope : ReactiveButton
    {
        const float Side = 164, Rise = 34, Rest = 10;

        readonly Picture picture = new(PictureKeys.Letter, Side) { Anchor = Anchor.Bottom, Position = new(0, -Rest), Scale = new(0.92f) };
        readonly AlertBadge badge = new() { Position = new(-26, 20), Active = false };
        bool? isOpen;

        public Envelope()
        {
            (Size, Radius) = (new(Side, 200), 32);
            Children.Add([picture, badge, new ButtonSoundComponent { Button = this }]);
        }

        public void Show(bool hasGift, bool isRead, bool isOpen)
        {
            // A gift outranks the rest: a letter that is read but still holds one keeps the gift's
            // picture and full opacity, without a badge.
            picture.Key = hasGift ? "Thing.Letter.Gift" : isRead || isOpen ? "Thing.Letter.Open" : PictureKeys.Letter;
            picture.Alpha = isRead && !isOpen && !hasGift ? 0.75f : 1;
            badge.Active = !isOpen && !isRead;
            Gradient = isOpen ? Rgba.Of(0xFFFFFF, 0.18f) : Rgba.Clear;
            // The field starts as null, so the first call gets past this. Later calls with the
            // same state stop here and don't restart the movement, while picture and badge are
            // already up to date.
            if (this.isOpen == isOpen) return;
            this.isOpen = isOpen;
            picture.MoveYTo(isOpen ? -Rise : -Rest, 0.3f).Ease(Ease.OutBack).Unscaled();
            picture.ScaleTo(isOpen ? 1.12f : 0.92f, 0.3f).Ease(Ease.OutBack).Unscaled();
        }
    }
}
