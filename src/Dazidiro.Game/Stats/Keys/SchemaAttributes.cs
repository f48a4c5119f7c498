namespace Dazidiro.Stats;

/// <summary>Marks the table of owner types.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StatOwnersAttribute : Attribute;

/// <summary>Says whose stats a table of constants names. Within one owner type no value may have two names.</summary>
public abstract class StatSchemaAttribute(StatOwnerType ownerType) : Attribute
{
    public StatOwnerType OwnerType => ownerType;
}

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class StatNameSchemaAttribute(StatOwnerType ownerType) : StatSchemaAttribute(ownerType);

[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class StatCategorySchemaAttribute(StatOwnerType ownerType) : StatSchemaAttribute(ownerType);
