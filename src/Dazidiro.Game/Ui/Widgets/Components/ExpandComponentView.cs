using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A section that opens and closes under its heading, and pushes what comes below it.</summary>
public sealed class ExpandComponentView : Column
{
    static readonly System.Numerics.Vector3 Closed = new(0, 0, 90), Open = new(0, 0, -90); // the arrow points right

    readonly Mask mask = new() { Height = 0 };
    readonly Label dropdownImage = new("›", UiStyle.Title with { Color = UiStyle.SoftInk, OutlineWidth = 0 }) { Rotation = Closed };

    /// <param name="id">Key under which it remembers whether it is open; empty for not at all.</param>
    /// <param name="heading">Stands beside the arrow, always visible.</param>
    /// <param name="items">What opens.</param>
    public ExpandComponentView(string id, string heading, UiNode items)
    {
        Id = id;
        Items = items;
        items.Anchor = Anchor.FillTop;
        mask.Add(items);
        Children.Add([Button, mask]);
        Button.Add(new Row
        {
            Anchor = Anchor.Fill,
            Padding = new(28, 0),
            Children = { new Label(heading, UiStyle.Strong) { Grow = 1 }, dropdownImage },
        });
    }

    public string Id { get; }
    public UiNode Items { get; }
    public ReactiveButton Button { get; } = new(UiStyle.Row, UiStyle.RowRadius) { Name = "Expand", Height = UiStyle.TouchTarget };
    public bool IsOpen { get; private set; }

    /// <summary>Seconds.</summary>
    public float AnimationTime { get; init; } = 0.3f;
    public Ease Ease { get; init; } = Ease.OutCubic;

    /// <summary>Gives the section its controller, which lives as long as it.</summary>
    public void Inject(ExpandComponentController controller) => controller.SetView(this);

    public void SetInstantaneousOpened() => Set(true);
    public void SetInstantaneousClosed() => Set(false);

    public Tween CreateOpenAnimation() => Animate(true);
    public Tween CreateClosingAnimation() => Animate(false);

    Tween Animate(bool open)
    {
        IsOpen = open;
        return new Sequence()
            .Append(mask.HeightTo(open ? OpenHeight : 0, AnimationTime).Ease(Ease))
            .Join(dropdownImage.RotateTo(open ? Open : Closed, AnimationTime).Ease(Ease))
            .OnCompleted(() => Set(open))
            .Unscaled()
            .TieTo(this);
    }

    void Set(bool open)
    {
        IsOpen = open;
        mask.Height = open ? null : 0; // open, it follows what is in it
        dropdownImage.Rotation = open ? Open : Closed;
    }

    float OpenHeight => Items.NaturalHeight(Size.X - Items.Margin.Width) + Items.Margin.Height;
}
