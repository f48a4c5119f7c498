namespace Dazidiro.Help;

public interface ISupportChatConfig
{
    /// <returns>Null if there is no support on this platform.</returns>
    SupportChatConfigEntry? GetConfig(RuntimePlatform platform);
}

/// <param name="Platform">For which it is.</param>
/// <param name="PlatformId">By which the support knows the game there.</param>
/// <param name="DomainName">Of the support's account.</param>
/// <param name="EnableInAppNotifications">Says so when an answer has come.</param>
/// <param name="EnableLogging">Of the support's own kit.</param>
public sealed record SupportChatConfigEntry(
    RuntimePlatform Platform, string PlatformId, string DomainName, bool EnableInAppNotifications, bool EnableLogging);

public sealed class SupportChatConfig(IReadOnlyList<SupportChatConfigEntry> entrySettings) : ISupportChatConfig
{
    readonly Dictionary<RuntimePlatform, SupportChatConfigEntry> platformEntries = entrySettings.ToDictionary(entry => entry.Platform);

    public SupportChatConfigEntry? GetConfig(RuntimePlatform platform) => platformEntries.GetValueOrDefault(platform);
}
