using System.Collections.Concurrent;
using System.Reflection;

namespace Dazidiro.Entities;

/// <summary>The properties of a component class that may be kept: plain values, texts, and classes that know of their changes.</summary>
static class PersistableProperties
{
    static readonly ConcurrentDictionary<Type, PropertyInfo[]> Known = new();

    public static PropertyInfo[] Of(Type component) => Known.GetOrAdd(component, static type =>
        [.. type.GetProperties().Where(property => property.IsDefined(typeof(PersistableAttribute)) && CanKeep(property.PropertyType))]);

    static bool CanKeep(Type type) => type.IsValueType || type == typeof(string) || typeof(IPersistableClass).IsAssignableFrom(type);
}
