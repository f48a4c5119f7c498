namespace Dazidiro.Engine.Interface;

/// <summary>Where something stands in more room than it needs.</summary>
public enum Align
{
    Start,
    Centre,
    End,

    /// <summary>It takes all the room. Text then starts at the start.</summary>
    Stretch,
}

static class AlignExtensions
{
    public static float Share(this Align align) => align switch { Align.Centre => 0.5f, Align.End => 1, _ => 0 };
}
