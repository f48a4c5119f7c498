using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Ui;

/// <summary>A text whose links open when they are tapped. What they may open is decided by the platform's opener.</summary>
public sealed class LinkOpener : Label, IPressTarget
{
    readonly IAddressOpener addresses;

    public LinkOpener(IAddressOpener addresses, string text = "", TextStyle? style = null) : base(text, style)
    {
        this.addresses = addresses;
        TakesTouches = true;
    }

    void IPressTarget.Clicked()
    {
        if (LinkAt(Tree!.Input.Pointer) is { } link) addresses.Open(link);
    }

    void IPressTarget.Pressed() { }
    void IPressTarget.Released() { }
    void IPressTarget.DragStarted() { }
    void IPressTarget.Cancelled() { }
}
