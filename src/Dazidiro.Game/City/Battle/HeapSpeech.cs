using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>What a heap says beside its head. It is red when the heap throws things.</summary>
sealed class HeapSpeech : WorldWidget
{
    public HeapSpeech(SceneNode heap, string text, bool isLoud) : base(ScreenAnchor.Of(heap, new(-13, 14.5f, 0)))
    {
        var style = isLoud ? UiStyle.Bright(50) : UiStyle.Dark(46);
        Add(new SpeechBubble(new(text, style) { Wraps = true, Width = 300, Align = Align.Centre }, Anchor.BottomRight, isLoud ? UiStyle.Red : UiStyle.Panel));
    }
}
