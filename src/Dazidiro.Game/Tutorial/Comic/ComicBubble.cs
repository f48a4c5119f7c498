using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>What somebody says. The tail of the bubble ends at his mouth wherever the window puts him, and the bubble stays inside.</summary>
sealed class ComicBubble : UiBehaviour, IComicWords
{
    const float Comes = 0.9f;
    const int TailParts = 60;
    const float TailWidth = 62, Edge = 36, Foot = 170; // the arrow that goes on is below

    readonly Vector3 mouth;
    readonly Vector2 beside;
    readonly Box bubble;
    readonly Box[] tail;

    /// <param name="text">Few words.</param>
    /// <param name="mouth">In the world.</param>
    /// <param name="beside">From there to the middle of the bubble, in units.</param>
    public ComicBubble(string text, Vector3 mouth, Vector2 beside)
    {
        (this.mouth, this.beside) = (mouth, beside);
        Anchor = Anchor.Fill;
        var hanging = new Anchor(default, default, new(0.5f));
        bubble = new(Rgba.Of(0xFFFDF6), 58) { Anchor = hanging, TakesTouches = false,
            Children = { new Label(text, UiStyle.Dark(70)) { Align = Align.Centre, Margin = new(54, 36) } } };
        // A row of discs that grow towards the bubble: together they are a smooth tail.
        tail = [.. Enumerable.Range(1, TailParts).Select(i => Add(new Box(Rgba.Of(0xFFFDF6), 99) { Anchor = hanging,
            Size = new(6 + (TailWidth - 6) * i / TailParts), TakesTouches = false }))];
        foreach (var disc in tail) disc.Radius = disc.Width!.Value / 2;
        Add(bubble);
    }

    /// <summary>It grows out of the mouth.</summary>
    public void Show(float seconds) => Scale = new(MathF.Max(0, Ease.OutBack.At(Math.Clamp((seconds - Comes) / 0.35f, 0, 1))));

    protected override void OnLateUpdate()
    {
        var tree = Tree!;
        var tip = tree.Camera.WorldToScreen(mouth) / tree.Scale;
        var room = bubble.Size / 2 + new Vector2(Edge);
        bubble.Position = Vector2.Clamp(tip + beside, room, Vector2.Max(room, Size - room - new Vector2(0, Foot - Edge)));
        Origin = tip / Size;
        for (var i = 0; i < tail.Length; i++) tail[i].Position = Vector2.Lerp(tip, bubble.Position, i / (float)tail.Length);
    }
}
