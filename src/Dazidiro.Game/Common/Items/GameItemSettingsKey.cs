namespace Dazidiro.Common;

/// <summary>Selects the items for which a setting holds. A missing member stands for any.</summary>
public readonly record struct GameItemSettingsKey(int? GameItemId, GameItemType? GameItemType, int? GameItemSubType)
{
    public override string ToString() =>
        $"Id: {GameItemId?.ToString() ?? "Any"}, Type: {GameItemType?.ToString() ?? "Any"}, SubType: {GameItemSubType?.ToString() ?? "Any"}";
}
