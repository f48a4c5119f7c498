/*
 * Holds whether the player wants notifications, as a property that others can watch, and writes
 * each choice to the player preferences.
 */
using Dazidiro.Engine.Systems;

namespace Dazidiro.Help;

/// <summary>The player's own switch. It stays on this computer.</summary>
public sealed class LocalPushNotificationsPermissionModel(PlayerPrefsStorage preferences, ISystemNotifications system)
    : ILocalPushNotificationsPermissionModel
{
    public const string Key = "DurnhalGames.LocalPushNotifications.IsEnabled";

    /// <summary>
    /// Only a stored text that parses as false turns notifications off; a missing or unreadable one
    /// fails to parse and counts as on.
    /// </summary>
    readonly ReactiveProperty<bool> isEnabled = new(!bool.TryParse(preferences.GetString(Key), out var wanted) || wanted);

    public bool IsAvailable => system.IsAvailable;
    public IReadOnlyReactiveProperty<bool> IsEnabled => isEnabled;

    public void SetIsEnabled(bool value)
    {
        isEnabled.Value = value;
        preferences.SetString(Key, value.ToString());
    }
}
