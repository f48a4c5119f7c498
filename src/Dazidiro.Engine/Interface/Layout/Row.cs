namespace Dazidiro.Engine.Interface;

/// <summary>Children from left to right, by default in the middle of its height.</summary>
public class Row : RowOrColumn
{
    public Row() : base(isColumn: false) => Align = Align.Centre;
}
