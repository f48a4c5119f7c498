namespace Dazidiro.Common;

/// <summary>An item that belongs to a stage, as money does.</summary>
public readonly record struct CashItemId(GameItemType Type, int CashStageId)
{
    public CashItemId(GameItemId id) : this(id.Type, id.Key1) { }

    /// <summary>The cash of a stage.</summary>
    public CashItemId(int owner) : this(GameItemType.Cash, owner) { }

    public GameItemId ToGameItemId() => new(Type, CashStageId);
}
