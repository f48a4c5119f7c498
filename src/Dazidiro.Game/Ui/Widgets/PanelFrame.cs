using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The card of a panel: a coloured heading with title and close button, and a body for everything else.</summary>
public sealed class PanelFrame : Column
{
    const float HeadingHeight = 116;

    public PanelFrame(string title, FourCornerColor? heading = null)
    {
        Radius = UiStyle.PanelRadius;
        Shadow = UiStyle.PanelShadow;
        TitleText = new(title, UiStyle.Title) { Name = "Title", Grow = 1 };
        CloseButton = PushButton.Close();
        Heading = Add(new Row
        {
            Height = HeadingHeight,
            Gradient = heading ?? UiStyle.Header,
            Radius = UiStyle.PanelRadius,
            HasFlatBottom = true,
            Padding = new(40, 0, 20, 0),
            Spacing = UiStyle.Gap,
            Children = { TitleText, CloseButton },
        });
        Body = Add(new Column { Padding = new(32, 28), Spacing = UiStyle.Gap, Grow = 1, Gradient = UiStyle.Panel, Radius = UiStyle.PanelRadius,
            HasFlatTop = true });
    }

    public string Title { get => TitleText.Text; set => TitleText.Text = value; }

    public Label TitleText { get; }

    /// <summary>Insert before its last child what belongs between title and close button.</summary>
    public Row Heading { get; }
    public Column Body { get; }
    public PushButton CloseButton { get; }
}
