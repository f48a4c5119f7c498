using System.Collections.Concurrent;
using System.Reflection;

namespace Dazidiro.Engine.Objects;

/// <summary>Which of the frequent callbacks a class of components or interface nodes overrides; the others are never called.</summary>
sealed record Callbacks(bool FixedUpdate, bool Update, bool LateUpdate)
{
    static readonly ConcurrentDictionary<Type, Callbacks> Known = new();

    public static Callbacks Of(Type type) => Known.GetOrAdd(type, static type =>
        new(Overrides(type, "OnFixedUpdate"), Overrides(type, "OnUpdate"), Overrides(type, "OnLateUpdate")));

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic, []) is { } found
            && found.DeclaringType != found.GetBaseDefinition().DeclaringType;
}
