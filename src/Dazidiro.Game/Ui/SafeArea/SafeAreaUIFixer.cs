using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The part of the window without notches, for what must be seen or pressed on a view that fills all of it.</summary>
public sealed class SafeAreaUIFixer : UiNode
{
    public SafeAreaUIFixer() => Anchor = Anchor.Fill;

    protected override void OnUpdate()
    {
        var (insets, scale) = (Tree!.Insets, Tree.Scale);
        Margin = new(insets.Left / scale, insets.Top / scale, insets.Right / scale, insets.Bottom / scale);
    }
}
