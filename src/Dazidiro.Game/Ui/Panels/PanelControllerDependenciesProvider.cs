using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What every panel controller needs, from the context that makes it.</summary>
public interface IPanelControllerDependenciesProvider
{
    IDisposer Disposer { get; }
    IPanelManagementService PanelManagementService { get; }

    /// <summary>Where its view appears.</summary>
    UiNode Layer { get; }
}

public sealed class PanelControllerDependenciesProvider(IDisposer disposer, IPanelManagementService panelManagementService, UiTree tree)
    : IPanelControllerDependenciesProvider
{
    public IDisposer Disposer => disposer;
    public IPanelManagementService PanelManagementService => panelManagementService;
    public UiNode Layer => tree[UiLayer.Panels];
}
