using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Keeps a text and everything in it visible where a mask around it ends.</summary>
public sealed class TextUnmaskFixer(Label text) : UiBehaviour
{
    protected override void OnEnabled()
    {
        text.TextChanged += Unmask;
        Unmask();
    }

    protected override void OnDisabled() => text.TextChanged -= Unmask;

    void Unmask()
    {
        foreach (var graphic in text.GetAll<Graphic>(inactive: true)) graphic.IgnoresMasks = true;
    }
}
