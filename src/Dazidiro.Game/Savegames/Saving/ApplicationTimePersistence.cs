using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

public interface IApplicationTimePersistence
{
    /// <summary>In UTC; the smallest time if that is not known.</summary>
    DateTime LastSavedTimeStamp { get; }
}

/// <summary>Notes each save among the preferences, as it tells something of this computer and not of the player.</summary>
public sealed class ApplicationTimePersistence(
    ISavegameScheduler savegameScheduler, IApplicationTimeSavegameFactory applicationTimes, Savegame savegame, PlayerPrefsStorage preferences,
    IDisposer disposer)
    : IApplicationTimePersistence, IInitializable
{
    readonly string key = PlayerPrefsKeys.ApplicationTime(savegame.Id);

    public DateTime LastSavedTimeStamp =>
        DateTime.SpecifyKind((preferences.GetFromJson<ApplicationTimeSavegame>(key) ?? new()).LastSavedTimeStamp.Time, DateTimeKind.Utc);

    public void Initialize() =>
        savegameScheduler.OnBeforeSaving.Subscribe(() => preferences.SetAsJson(key, applicationTimes.CreateSavegame())).AddTo(disposer);
}
