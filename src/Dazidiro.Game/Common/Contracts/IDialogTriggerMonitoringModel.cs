namespace Dazidiro.Common;

/// <summary>Lets somebody talk to the player.</summary>
public interface IDialogTriggerMonitoringModel
{
    IReadOnlyReactiveProperty<bool> IsAnyRunning { get; }

    /// <summary>Completes when the last page has been tapped away.</summary>
    Task StartDialog(int dialogId);
}
