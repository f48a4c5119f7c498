namespace Dazidiro.Common;

/// <summary>A text of fixed length that is written anew all the time, without making garbage. What is too long goes on at its start.</summary>
public sealed class TextBuffer(int capacity)
{
    public char[] Buffer { get; } = new char[capacity];
    public int CurrentIndex { get; private set; }

    public TextBuffer Append(char symbol)
    {
        Buffer[CurrentIndex] = symbol;
        CurrentIndex = (CurrentIndex + 1) % Buffer.Length;
        return this;
    }

    public TextBuffer Append(ReadOnlySpan<char> text)
    {
        foreach (var symbol in text) Append(symbol);
        return this;
    }

    public TextBuffer Clear()
    {
        Buffer.AsSpan().Fill(' ');
        CurrentIndex = 0;
        return this;
    }

    /// <summary>The whole buffer, with the blanks after the last written character.</summary>
    public override string ToString() => new(Buffer);
}
