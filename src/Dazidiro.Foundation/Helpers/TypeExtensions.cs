namespace Dazidiro.Foundation;

public static class TypeExtensions
{
    /// <summary>Whether the type or one of its base classes is made from the same generic class, whatever its type arguments.</summary>
    public static bool IsSubclassOfRawGeneric(this Type generic, Type toCheck)
    {
        if (!generic.IsGenericType) return false;
        var definition = generic.GetGenericTypeDefinition();
        for (var type = toCheck; type is not null; type = type.BaseType)
            if (type.IsGenericType && type.GetGenericTypeDefinition() == definition) return true;
        return false;
    }
}
