namespace Dazidiro.Engine.Interface;

/// <summary>A distance for each side. A plain number is the same for all.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float sides, float ends) : this(sides, ends, sides, ends) { }

    public float Width => Left + Right;
    public float Height => Top + Bottom;

    public static implicit operator Edges(float all) => new(all, all, all, all);
}
