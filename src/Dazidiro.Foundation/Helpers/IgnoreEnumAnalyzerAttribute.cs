namespace Dazidiro.Foundation;

/// <summary>Marks a second name for another member: a switch that handles all members needs no case for it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class IgnoreEnumAnalyzerAttribute : Attribute;
