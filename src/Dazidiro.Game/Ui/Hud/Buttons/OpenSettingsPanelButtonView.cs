namespace Dazidiro.Ui;

public sealed class OpenSettingsPanelButtonView : DisappearingHudButtonView
{
    public OpenSettingsPanelButtonView(IPanelManagementService panels) : base(panels, PictureKeys.Settings, place: 0)
    {
        Name = "OpenSettings";
        OpenButton.OnClickAsObservable().Subscribe(panels.OpenPanel<SettingsPanelView>).AddTo(Lifetime);
    }
}
