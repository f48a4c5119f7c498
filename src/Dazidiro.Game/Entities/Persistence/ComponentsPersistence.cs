/*
 * Carries chosen component properties from one session to the next. Initialize parses the stored
 * text and must run before OnEnabled, which writes the values into an entity and starts tracking
 * it. OnDisabled takes over the values of an entity that leaves, and Save does so for those still
 * in the world before it rewrites the whole text. persistedComponents holds the JSON to be saved,
 * storedValues the matching objects.
 */
using System.Reflection;
using System.Text;
using Newtonsoft.Json;

namespace Dazidiro.Entities;

public interface IComponentsPersistence : IEntitiesPersistence
{
    void OnEnabled(IEntity entity);
    void OnDisabled(IEntity entity);

    /// <summary>Forgets all that is stored for the entity: it starts from its template next time.</summary>
    void OnDestroyed(IEntity entity);
}

/// <summary>
/// Keeps chosen values of entities as text, a line each: "entity.Component.Property", a tab, the value as JSON.
/// An entity gets its values back when it enters the world; what never entered keeps its lines untouched.
/// </summary>
public sealed class ComponentsPersistence(IEntitiesState state, ILogger logger) : EntitiesPersistence, IComponentsPersistence
{
    readonly Dictionary<string, string> persistedComponents = [];
    readonly Dictionary<string, (IEntity Entity, IEntityComponent Component, PropertyInfo Property)> trackedComponents = [];
    /// <summary>
    /// OnEnabled looks here before it parses text, and Take compares with it to skip values that
    /// have not changed.
    /// </summary>
    readonly Dictionary<string, object?> storedValues = [];
    readonly Dictionary<string, IEntity> trackedEntities = [];

    public override void Initialize()
    {
        persistedComponents.Clear();
        // Lines without a value are skipped, and of two with the same key the first counts.
        foreach (var line in Read(state.EntityComponentsState))
            if (line is [var key, var value, ..]) persistedComponents.TryAdd(key, value);
    }

    public void OnEnabled(IEntity entity)
    {
        if (!TryGetIdentifier(entity, out var id)) return;
        // A newcomer may take the name of an entity that is about to complete; dropping the old
        // values first keeps it from inheriting them.
        if (trackedEntities.TryGetValue(id, out var before) && IsLeaving(before)) OnDestroyed(before); // it stays as long as the world stands still
        // The second holder of a name is not tracked, and its OnDisabled and OnDestroyed leave the
        // first one's values alone.
        if (!trackedEntities.TryAdd(id, entity))
        {
            logger.Error("Can't keep {0}: another entity has this name already", id);
            return;
        }
        foreach (var (component, property) in PersistingProperties(entity))
        {
            var key = Key(id, component, property);
            // Tracked even if nothing is stored yet, so that the next Save can pick up the present
            // value.
            trackedComponents[key] = (entity, component, property);
            if (!storedValues.TryGetValue(key, out var value))
            {
                // With missing or unreadable text the property keeps the value it has.
                if (!persistedComponents.TryGetValue(key, out var text) || !TryRead(text, property.PropertyType, key, out value)) continue;
                storedValues[key] = value;
            }
            property.SetValue(component, value);
        }
    }

    public void OnDisabled(IEntity entity)
    {
        // After OnDestroyed the name is no longer tracked, so a later OnDisabled returns here and
        // cannot bring forgotten values back.
        if (!TryGetIdentifier(entity, out var id) || trackedEntities.GetValueOrDefault(id) != entity) return;
        trackedEntities.Remove(id);
        foreach (var (component, property) in PersistingProperties(entity))
        {
            var key = Key(id, component, property);
            if (trackedComponents.Remove(key)) Take(key, component, property);
        }
    }

    public void OnDestroyed(IEntity entity)
    {
        // The default is the entity itself: one outside the world can still be forgotten, but not
        // while another entity holds its name.
        if (!TryGetIdentifier(entity, out var id) || trackedEntities.GetValueOrDefault(id, entity) != entity) return;
        // A key may stand in just one of the three dictionaries, hence the union; ToArray is
        // needed because the loop removes from them.
        foreach (var key in persistedComponents.Keys.Union(storedValues.Keys).Union(trackedComponents.Keys).Where(key => BelongsTo(key, id)).ToArray())
        {
            persistedComponents.Remove(key);
            storedValues.Remove(key);
            trackedComponents.Remove(key);
        }
        trackedEntities.Remove(id);
    }

    public override void Save()
    {
        // Take changes the other dictionaries but not this one, so the loop may run over it.
        foreach (var (key, (_, component, property)) in trackedComponents) Take(key, component, property);
        var block = new StringBuilder();
        foreach (var (key, value) in persistedComponents) block.Append(key).Append('\t').Append(value).Append('\n');
        state.EntityComponentsState = block.ToString();
    }

    void Take(string key, IEntityComponent component, PropertyInfo property)
    {
        var value = property.GetValue(component);
        // A property that has become null leaves its last stored text in place.
        if (value is null) return;
        // Such an object changes in place and would equal its own stored reference, so its flag
        // decides; clearing the flag marks the change as taken. Other values are compared: 5 after
        // 5 is skipped, 6 after 5 is written.
        if (value is IPersistableClass changing)
        {
            if (!changing.HasChanges) return;
            changing.HasChanges = false;
        }
        else if (storedValues.TryGetValue(key, out var stored) && value.Equals(stored)) return;
        persistedComponents[key] = JsonConvert.SerializeObject(value);
        storedValues[key] = value;
    }

    bool TryRead(string text, Type type, string key, out object? value)
    {
        try
        {
            value = JsonConvert.DeserializeObject(text, type);
            if (value is null) return false;
            // Infinity and NaN fall through to the same error as text that cannot be parsed, while
            // a JSON null above is turned down without a log entry.
            if (value is not double number || double.IsFinite(number)) return true;
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException or ArgumentException) { }
        logger.Error("{0} is stored as {1}, which is no {2}: it starts afresh", key, text, type.Name);
        value = null;
        return false;
    }

    /// <summary>
    /// A property must be persistable by its type and also chosen by the entity's persistence
    /// component; without that component there are none.
    /// </summary>
    static IEnumerable<(IEntityComponent Component, PropertyInfo Property)> PersistingProperties(IEntity entity)
    {
        if (!entity.TryGet<IPersistenceComponent>(out var persistence)) yield break;
        foreach (var component in entity.Components)
            foreach (var property in PersistableProperties.Of(component.GetType()))
                if (persistence.HasMember(component.GetType(), property.Name)) yield return (component, property);
    }

    static bool IsLeaving(IEntity entity) => entity.TryGet<LifecycleComponent>(out var lifecycle) && lifecycle.ShouldComplete;

    /// <summary>
    /// Built from type and property names, so renaming either one loses the values stored under the
    /// old key.
    /// </summary>
    static string Key(string id, IEntityComponent component, PropertyInfo property) => $"{id}.{component.GetType().Name}.{property.Name}";

    /// <summary>Ids may contain dots, so the rest must be exactly a component and a property: "Truck" does not own "Truck.1".</summary>
    static bool BelongsTo(string key, string id) =>
        key.Length > id.Length + 1 && key[id.Length] == '.' && key.StartsWith(id, StringComparison.Ordinal) && key.AsSpan(id.Length + 1).Count('.') == 1;
}
