namespace Dazidiro.Ui;

/// <summary>A mark says that another game lies in the cloud: whoever has begun anew finds his old one there.</summary>
public sealed class OpenSettingsPanelButtonView : DisappearingHudButtonView
{
    public OpenSettingsPanelButtonView(IPanelManagementService panels, IOpenCloudSavePanelModel cloudSave) : base(panels, PictureKeys.Settings, place: 0)
    {
        Name = "OpenSettings";
        var mark = OpenButton.Add(new AlertBadge());
        cloudSave.HasConflict.Subscribe(hasConflict => mark.Active = hasConflict).AddTo(Lifetime);
        OpenButton.OnClickAsObservable().Subscribe(panels.OpenPanel<SettingsPanelView>).AddTo(Lifetime);
    }
}
