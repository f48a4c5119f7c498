namespace Dazidiro.Analytics;

/// <summary>What the player has said to "May the game take notes?". Whoever asks him sets it.</summary>
public sealed class NotesPermission
{
    /// <summary>Of what he does in the game. Null until he has answered.</summary>
    public ReactiveProperty<bool?> Play { get; } = new(null);

    /// <summary>Of the commercials that he watches.</summary>
    public bool Commercials { get; set; }
}
