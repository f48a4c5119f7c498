using Dazidiro.Backend;
using Dazidiro.Engine.Storage;
using Newtonsoft.Json;

namespace Dazidiro.Help;

/// <param name="Words">Start the game for the same player; the reminder itself comes last.</param>
public sealed record ReminderCommand(IReadOnlyList<string> Words);

/// <summary>
/// A click on a reminder starts the program, which leaves it in the profile: the game that begins then finds it there, and
/// one that is minimised comes back for it.
/// </summary>
public sealed class ReminderClick(ProfileFolder profile, ReminderCommand? command = null)
{
    readonly string file = profile.File("opened-by");

    public bool IsThere => File.Exists(file);

    /// <returns>Nothing where no program is known.</returns>
    public IReadOnlyList<string> CommandFor(LocalPushNotificationIntent reminder) =>
        command is null ? [] : [.. command.Words, JsonConvertProxy.Serialize(reminder, Formatting.None)];

    /// <param name="reminder">The last word of the command.</param>
    public void Leave(string reminder) => File.WriteAllText(file, reminder);

    public void Forget() => File.Delete(file);

    public IOptional<LocalPushNotificationIntent> Read()
    {
        try
        {
            if (IsThere) return Optional.Of(JsonConvertProxy.Deserialize<LocalPushNotificationIntent>(File.ReadAllText(file)));
        }
        catch (Exception e) when (e is IOException || JsonConvertProxy.IsBadText(e))
        {
        }
        return Optional.Empty<LocalPushNotificationIntent>();
    }
}
