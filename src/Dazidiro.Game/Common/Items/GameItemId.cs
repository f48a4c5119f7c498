namespace Dazidiro.Common;

/// <summary>Which item is meant: its kind, and the numbers that tell it from others of that kind. Most have one, the sub type.</summary>
public readonly record struct GameItemId(GameItemType Type, int Key1 = 0, int Key2 = 0, int Key3 = 0, int Key4 = 0)
{
    const int Keys = 4;

    /// <summary>0 for a key that it does not have.</summary>
    public int this[int index] => index switch { 0 => Key1, 1 => Key2, 2 => Key3, 3 => Key4, _ => 0 };

    /// <summary>"Cash.3": further keys follow only as far as there are any.</summary>
    public override string ToString()
    {
        var text = $"{Type}.{Key1}";
        for (var i = 1; i < Keys && (this[i], this[i + 1], this[i + 2]) != default; i++) text += $".{this[i]}";
        return text;
    }
}
