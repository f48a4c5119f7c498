/*
 * Holds the ids and texts that go with notifications; the desktop connection puts the channel's id
 * into each intent and passes its name, description and category to the system.
 */
namespace Dazidiro.Help;

/// <summary>What the system tells the player about our notifications.</summary>
public interface ILocalPushNotificationConfig
{
    string ChannelId { get; }
    string ChannelName { get; }
    string ChannelDescription { get; }
    string CategoryIdentifier { get; }
    string ThreadIdentifier { get; }
    bool RequestPermissionOnStartup { get; }
}

public sealed record LocalPushNotificationConfig(
    string ChannelId, string ChannelName, string ChannelDescription, string CategoryIdentifier, string ThreadIdentifier, bool RequestPermissionOnStartup)
    : ILocalPushNotificationConfig;
