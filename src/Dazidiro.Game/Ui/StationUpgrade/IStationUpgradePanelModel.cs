using System.Reactive;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Something of which one after the other can be shown.</summary>
public interface ISwipeableModel
{
    /// <summary>There is another one to show.</summary>
    bool CanSwipe { get; }

    void Swipe(SwipeDirection direction);
}

/// <summary>What is being upgraded, for a panel on which that can change.</summary>
public interface IUpgradePanelModel : ISwipeableModel
{
    IReadOnlyList<UpgradeableStatDTO> UpgradeableStats { get; }

    /// <summary>Asks the panel to open.</summary>
    IObservable<Unit> OnOpenPanel { get; }

    /// <summary>Something else is selected: every part of the panel shows it.</summary>
    IObservable<Unit> OnUpdatePanel { get; }

    void OnClose();
}

public interface IStationUpgradePanelModel : IUpgradePanelModel
{
    /// <summary>Null while the panel is closed.</summary>
    IStationModel? SelectedStation { get; }

    /// <summary>Shows a station, and brings the camera to it. Nothing happens while the tutorial keeps the player elsewhere.</summary>
    void OpenAt(StationType stationType, int id);

    /// <summary>The panel begins to go.</summary>
    void OnClosing();
}
