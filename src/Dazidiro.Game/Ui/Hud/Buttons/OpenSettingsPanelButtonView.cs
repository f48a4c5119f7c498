using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>In the upper corner, as long as no panel is open.</summary>
public sealed class OpenSettingsPanelButtonView : UiNode
{
    public OpenSettingsPanelButtonView(IPanelManagementService panelManagementService)
    {
        Name = "OpenSettings";
        (Anchor, Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 24));
        var button = Add(new PushButton("", ButtonStyle.Gray) { Name = "Open", Width = 96 });
        button.Face.Put(new Picture(PictureKeys.Settings, 72));
        button.OnClickAsObservable().Subscribe(panelManagementService.OpenPanel<SettingsPanelView>).AddTo(Lifetime);
        panelManagementService.IsAnyPanelOpen.Subscribe(isOpen => Active = !isOpen).AddTo(Lifetime);
    }
}
