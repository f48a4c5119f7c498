using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class WidgetGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Text", () => new Column
        {
            Width = 900, Padding = 30, Spacing = 20, Radius = 40, Gradient = FourCornerColor.Of(0xFFFEFA, 0xECEFF8), Shadow = SoftShadow.Of(26, 0.5f),
            Children =
            {
                new Label("Crane Yard <size=70%>12.4/s</size>", new(46) { OutlineWidth = 0.1f, Outline = Rgba.Of(0x1E2A4A) }),
                new Label("Upgrade the crane to level 25", new(27) { Color = Rgba.Of(0x3A466B) }),
                new Label("Żółć Ärger Ωμέγα Її щастя <u>underlined</u> <i>italic</i> <color=#E83B3B>red</color>", new(30) { Color = Rgba.Of(0x3A466B), Font = FontFace.Medium }),
                new Label("Long text that wraps because the column is narrower than it is, and goes on for another line or even two of them.", new(30) { Color = Rgba.Of(0x3A466B), Font = FontFace.Medium }) { Wraps = true },
                new Row { Spacing = 20, Children = { new Box(FourCornerColor.Of(0x8BE36A, 0x46B043), 24) { Height = 80, Grow = 1 }, new Box(FourCornerColor.Of(0xFF7D72, 0xE2473F), 24) { Height = 80, Width = 80 } } },
            },
        }),
    ];
}
