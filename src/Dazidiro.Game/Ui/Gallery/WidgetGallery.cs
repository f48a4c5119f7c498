using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class WidgetGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Texts", Texts),
        new("Buttons", Buttons),
    ];

    static UiNode Card(params UiNode[] content) =>
        new Column { Width = 960, Padding = 36, Spacing = 24, Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow, Children = { content } };

    static UiNode Texts() => Card(
        new Label("Crane Yard <size=70%>Lv 18</size>", UiStyle.Title),
        new Label("Upgrade the crane to level 25", UiStyle.Strong),
        new Label("Loading speed", UiStyle.Text),
        new Label("Żółć Ärger Ωμέγα Її щастя <u>underlined</u> <i>italic</i> <color=#E83B3B>red</color>", UiStyle.Small),
        new Label("Baptiste waves at trucks. They wave back. He has done so since the cheese was milk, and nobody has ever asked him to stop.", UiStyle.Paragraph) { Wraps = true });

    static UiNode Buttons()
    {
        var styles = new Grid { Columns = 3, Spacing = new(20, 20), Children = { Enum.GetValues<ButtonStyle>().Select(style => new PushButton(style.ToString().Replace("_", " "), style)) } };
        return Card(
            styles,
            new PushButton("Cannot be used", ButtonStyle.Green) { Interactable = false },
            new Row { Spacing = 20, Children = { new PushButton("x10", ButtonStyle.Gray) { Width = 220 }, new HoldButton("UPGRADE  1.25M", icon: "Truck.Speedy.Red") { Grow = 1 } } });
    }
}
