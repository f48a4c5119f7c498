namespace Dazidiro.Common;

/// <summary>A record that the content editor fills in: tools export a schema for it.</summary>
/// <param name="allowAutoGeneration">Not for what only stands inside another record: that names it.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class CreateSchemaAttribute(bool allowAutoGeneration = true) : Attribute
{
    public bool AllowAutoGeneration => allowAutoGeneration;

    /// <summary>The key under which it is sent, if it is a configuration.</summary>
    public string? Configuration { get; init; }
}

/// <summary>Leaves a member, or a value of an enumeration, out of the schema.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IgnoreInSchemaAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TitleAttribute(string title) : Attribute
{
    public string Title => title;
}

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DescriptionAttribute(string description) : Attribute
{
    public string Description => description;
}

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinimumAttribute(double minimum) : Attribute
{
    public double Minimum => minimum;
}

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MaximumAttribute(double maximum) : Attribute
{
    public double Maximum => maximum;
}

/// <summary>The object is a text in several languages.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IsLocaAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IsAssetAttribute : Attribute;

/// <summary>The list names groups of players.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IsSegmentPickerAttribute : Attribute;

/// <summary>The list holds game items.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IsItemAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class IsItemIdAttribute : Attribute;

[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonPropertyNameAttribute(string propertyName) : Attribute
{
    public string PropertyName => propertyName;
}

/// <summary>The members of the record are alternatives: the content holds one of them.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class OneOfAttribute : Attribute;

/// <summary>The alternative that is meant when its key member holds this value.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class OneOfKeyAttribute(object enumValue, string keyName) : Attribute
{
    public object EnumValue => enumValue;
    public string KeyName => keyName;
}
