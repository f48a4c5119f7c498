namespace Dazidiro.Balance;

/// <summary>Marks the columns by which a row is looked up. Of several rows with the same key the first counts.</summary>
/// <param name="isUnique">A second row is a fault, wherever the sheet comes from.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class KeyAttribute(bool isUnique = false) : Attribute
{
    public bool IsUnique => isUnique;
}
