namespace Dazidiro.Common;

/// <summary>One alternative of a record marked with <see cref="OneOfAttribute"/>: which one it is, and what it holds.</summary>
public class OneOfKeyValue<TKey, TValue> where TKey : struct, Enum
{
    public TKey key;
    public TValue value = default!;
}
