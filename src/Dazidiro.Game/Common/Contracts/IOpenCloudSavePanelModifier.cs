namespace Dazidiro.Common;

/// <summary>Leads to the savegames in the cloud.</summary>
public interface IOpenCloudSavePanelModifier
{
    void OpenFromSettings();
}
