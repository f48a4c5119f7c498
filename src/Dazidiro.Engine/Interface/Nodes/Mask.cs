namespace Dazidiro.Engine.Interface;

/// <summary>A window for its children: what lies outside neither shows nor takes touches.</summary>
public class Mask : UiNode
{
    /// <summary>Of its corners; half the side makes a circle.</summary>
    public float Radius { get; set; }

    private protected override float? MaskRadius => Radius;
}
