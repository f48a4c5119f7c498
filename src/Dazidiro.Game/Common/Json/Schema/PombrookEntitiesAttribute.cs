/*
 * Marks a member as a link to backend entities and says which kinds are allowed. SchemaSerializer
 * reads it and writes the enum names as text, so renaming an enum member changes the exported
 * schema.
 */
namespace Dazidiro.Common;

/// <summary>The member refers to things that the backend keeps.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class PombrookEntitiesAttribute : Attribute
{
    public PombrookEntitiesAttribute(params PombrookEntity[] entities) : this(entities, []) { }

    public PombrookEntitiesAttribute(PombrookEntity[] entities, PombrookEntityProperty[] properties)
    {
        // Runs when reflection creates the attribute, not when the code is compiled, so an empty
        // list surfaces while a schema is being analysed.
        if (entities.Length == 0) throw new ArgumentException("Need to specify at least type of requested entity");
        (Entities, Properties) = (entities, properties);
    }

    public PombrookEntity[] Entities { get; }
    public PombrookEntityProperty[] Properties { get; }
}

// Written to the schema by these names.
public enum PombrookEntity
{
    configuration = 0,
    @event = 1,
    offer = 2,
    message = 3,
}

public enum PombrookEntityProperty
{
    name = 0,
    version = 1,
    content = 2,
    createdAt = 3,
}
