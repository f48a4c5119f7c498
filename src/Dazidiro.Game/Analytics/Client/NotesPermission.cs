namespace Dazidiro.Analytics;

/// <summary>What the player has said to "May the game take notes?". Whoever asks him sets it.</summary>
public sealed class NotesPermission
{
    /// <summary>Of what he does in the game. Null until he has answered.</summary>
    public ReactiveProperty<bool?> Play { get; } = new(null);

    /// <summary>Of the commercials that he watches.</summary>
    public bool Commercials { get; set; }

    /// <summary>Whether an event may be noted. Those about commercials are called "AdStarted", "ad_watched" or "ak_ad_click".</summary>
    public bool Allows(string eventName, object? payload = null) => Play.Value == true && (Commercials || !IsAboutCommercials(eventName, payload));

    static bool IsAboutCommercials(string eventName, object? payload) => payload is UiInteractionPayload { IsAboutCommercials: true }
        || eventName.StartsWith("ad", StringComparison.OrdinalIgnoreCase) || eventName.StartsWith("ak_ad_", StringComparison.Ordinal);
}
