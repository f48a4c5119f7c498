/*
 * Errors for JSON trees that are edited or read in a way they do not allow. MigrationException
 * carries the node concerned, and its subclasses write that node into their message.
 * InvalidJsonTypeException stands apart: it derives from Exception directly, so a handler for
 * MigrationException does not catch it.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common;

/// <summary>An edit of a JSON tree that the tree does not allow. Names the node on which it failed.</summary>
public class MigrationException(string message, JToken failingMigrationObject) : Exception(message)
{
    public JToken FailingMigrationObject { get; } = failingMigrationObject;

    /// <summary>
    /// Replaces the whole text that Exception would give, type name and stack trace included. It
    /// adds the node because a plain message need not contain it.
    /// </summary>
    public override string ToString() => $"MigrationFailure on {FailingMigrationObject}: {Message}.";
}

public sealed class PropertyAlreadyExistsMigrationException(string propertyName, JToken failing)
    : MigrationException($"MigrationFailure: Property already exists \"{propertyName}\".\n{failing}", failing)
{
    /// <summary>
    /// The message already ends with the node, which the inherited text would print a second time.
    /// </summary>
    public override string ToString() => Message;
}

public sealed class PropertyDoesNotExistMigrationException(string propertyName, JToken failing)
    : MigrationException($"MigrationFailure: Can't find property \"{propertyName}\".\n{failing}", failing)
{
    /// <summary>
    /// Kept apart from the message, so that a handler can read the name without parsing text.
    /// </summary>
    public string MissingPropertyName { get; } = propertyName;

    public override string ToString() => Message;
}

public sealed class ValueHasNoIndexerMigrationException : MigrationException
{
    public ValueHasNoIndexerMigrationException(JToken failing, int index)
        : base($"{failing} has no indexer, but was called with index {index}", failing) { }

    public ValueHasNoIndexerMigrationException(JToken failing) : base($"{failing} has no indexer", failing) { }

    public override string ToString() => Message;
}

/// <summary>A node is of another kind than the caller insisted on.</summary>
public sealed class InvalidJsonTypeException(string message, object? instance, JToken parent)
    : Exception($"{message}\ninstance:\n{instance}\n\nparent:\n{parent}");
