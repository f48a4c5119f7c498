namespace Dazidiro.Foundation;

/// <summary>A switch met a member that it has no case for.</summary>
public sealed class IncompleteEnumHandlerException<T> : Exception where T : struct, Enum
{
    public IncompleteEnumHandlerException() { }

    public IncompleteEnumHandlerException(T value) : base($"No case for {typeof(T).Name}.{value}") { }
}
