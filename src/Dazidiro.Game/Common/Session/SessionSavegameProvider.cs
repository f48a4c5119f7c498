using Dazidiro.Savegames;

namespace Dazidiro.Common;

/// <summary>Told of the session record whenever a savegame comes into use.</summary>
public interface ISessionSavegameDependentService
{
    void SetSessionSavegame(ISessionSavegame savegame);
}

public interface ISessionSavegameProvider
{
    /// <summary>The record in use, if there is one, and every one after it.</summary>
    IObservable<ISessionSavegame> OnSessionSavegameUpdated { get; }
}

public sealed class SessionSavegameProvider : ISessionSavegameProvider, ISessionSavegameDependentService
{
    readonly ReactiveProperty<ISessionSavegame?> onSessionSavegameUpdated = new(null);

    public IObservable<ISessionSavegame> OnSessionSavegameUpdated => onSessionSavegameUpdated.IfNotNull();

    public void SetSessionSavegame(ISessionSavegame savegame) => onSessionSavegameUpdated.Value = savegame;
}
