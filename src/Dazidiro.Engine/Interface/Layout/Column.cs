namespace Dazidiro.Engine.Interface;

/// <summary>Children from top to bottom, by default as wide as the column.</summary>
public class Column : RowOrColumn
{
    public Column() : base(isColumn: true) => Align = Align.Stretch;
}
