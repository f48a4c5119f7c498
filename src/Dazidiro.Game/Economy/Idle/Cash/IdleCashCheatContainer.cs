using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Economy;

[Category("Idle Cash")]
public sealed class IdleCashCheatContainer(IStageCollectionModel stages, IDebugPlayerPrefs preferences) : ICheatContainer
{
    [DisplayName("Idle Minutes"), Range(0, 1_000_000)] public double IdleMinutes { get; set; } = 60;

    /// <summary>To look at the panel again and again: what has come in stays there.</summary>
    [DisplayName("Show Close Button")]
    public bool ShowCloseButton
    {
        get => preferences.ForceShowIdleCashCloseButton;
        set => preferences.ForceShowIdleCashCloseButton = value;
    }

    /// <summary>As if the player came back now.</summary>
    [DisplayName("Set Idle Time")]
    public void SetIdleTime() => ((IDebugStageSessionModel)Session).ForceOfflineTime(TimeUtils.MinutesToSeconds(IdleMinutes));

    /// <summary>Since when the junkyard is being played, and until when that is noted: time away counts from there.</summary>
    public string Played => $"{Session.StartedAtUtc.Value:HH:mm:ss} to {Session.EndedAtUtc.Value:HH:mm:ss}";

    IStageSessionModel Session => stages.Current.Session;
}
