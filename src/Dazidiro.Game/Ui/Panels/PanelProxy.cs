namespace Dazidiro.Ui;

/// <summary>What the panel service knows of a panel. The type of its view is its name everywhere.</summary>
public interface IPanelProxy
{
    Type ViewType { get; }
    OpenPanelType OpenPanelType { get; }
    bool IsViewFullScreen { get; }

    void Open();

    /// <param name="instantly">Without the transition; then nothing is called back.</param>
    /// <param name="callBack">Runs when the transition has ended.</param>
    void Close(bool instantly, Action? callBack);
}

public sealed class PanelProxy(Type viewType, OpenPanelType openPanelType, bool isViewFullScreen, Action open, Action<bool, Action?> close) : IPanelProxy
{
    public Type ViewType => viewType;
    public OpenPanelType OpenPanelType => openPanelType;
    public bool IsViewFullScreen => isViewFullScreen;

    public void Open() => open();
    public void Close(bool instantly, Action? callBack) => close(instantly, callBack);
}
