namespace Dazidiro.Engine.Interface;

/// <summary>Does something to other nodes and shows nothing itself. Add it among the children of what it belongs to; it lives and ends with them.</summary>
public abstract class UiBehaviour : UiNode
{
    protected UiBehaviour() => InLayout = false;
}
