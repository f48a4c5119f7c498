namespace Dazidiro.Tutorial;

/// <summary>Lets somebody talk to the player.</summary>
public interface IDialogTriggerMonitoringModel
{
    /// <summary>Completes when the last page has been tapped away.</summary>
    Task StartDialog(int dialogId);
}
