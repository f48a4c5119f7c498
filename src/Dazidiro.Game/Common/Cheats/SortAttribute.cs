namespace Dazidiro.Common;

/// <summary>Where an option stands in its category; lower is higher up.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
public sealed class SortAttribute(int value) : Attribute
{
    public int Value => value;
}
