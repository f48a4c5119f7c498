/*
 * Builds one question row and, below it, the answer if there is one. Whether the question is open
 * is settled at construction by the answer being there; nothing here changes it later.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>A question with its picture; the answer folds out below it.</summary>
public sealed class HelpQuestionView : Column
{
    public HelpQuestionView(string picture, string question, UiNode? answer = null)
    {
        var isOpen = answer is not null;
        (Radius, Gradient, Shadow) = (UiStyle.CardRadius, isOpen ? FourCornerColor.Of(0xFFF6E6, 0xFFEBCB) : UiStyle.Row, UiStyle.PillShadow);
        // The same › marks both states, turned by -90 when open and by 90 when closed.
        Add(new Row
        {
            Height = 112, Padding = new(18, 0, 30, 0), Spacing = 20,
            Children = { new IconTile(picture, 84), new Label(question, UiStyle.Dark(36)) { Grow = 1 },
                new Label("›", UiStyle.Dark(60) with { Color = UiStyle.PaleInk }) { Rotation = new(0, 0, isOpen ? -90 : 90) } },
        });
        if (answer is not null) Add(answer);
    }
}
