/*
 * Holds who is selected in an upgrade panel and moves that selection on a swipe. OpenFor sets the
 * selection, takes a sorted snapshot of the unlocked models and opens the panel; Swipe then walks
 * that snapshot in a circle. The two sealed classes at the end bind a collection to its view type.
 */
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Whom an upgrade panel shows. A swipe leads to the next one whom the player has.</summary>
public interface ISwipeUpgradePanelModel : ISwipeableModel
{
    /// <summary>Null before the first opening.</summary>
    IReadOnlyReactiveProperty<IManagerModel?> SelectedManagerModel { get; }

    void OpenFor(IManagerModel manager);
}

public interface IManagerUpgradePanelModel : ISwipeUpgradePanelModel;

public interface ISuperTruckUpgradePanelModel : ISwipeUpgradePanelModel;

public abstract class SwipeUpgradePanelModel<TPanel> : ISwipeUpgradePanelModel
{
    readonly IManagerCollectionModel collection;
    readonly IOpenPanelService openPanelService;
    readonly ReactiveProperty<IManagerModel?> selectedModel;
    /// <summary>
    /// Refreshed by OpenFor alone, so the order holds still while the player swipes. Somebody
    /// unlocked meanwhile joins at the next opening.
    /// </summary>
    IManagerModel[] unlockedModels = [];

    protected SwipeUpgradePanelModel(IManagerCollectionModel collection, IOpenPanelService openPanelService, IDisposer disposer)
    {
        this.collection = collection;
        this.openPanelService = openPanelService;
        selectedModel = new ReactiveProperty<IManagerModel?>(null).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IManagerModel?> SelectedManagerModel => selectedModel;
    /// <summary>
    /// Counts the live collection, not the snapshot.
    /// </summary>
    public bool CanSwipe => collection.Managers.Value.Count(manager => manager.IsUnlocked.Value) > 1;

    public void OpenFor(IManagerModel manager)
    {
        // Selected before the panel opens, so the panel finds its hero there.
        selectedModel.Value = manager;
        unlockedModels = [.. collection.Managers.Value.Where(model => model.IsUnlocked.Value).OrderByDescending(model => model.OrderWeight.Value)];
        openPanelService.OpenPanel<TPanel>();
    }

    public void Swipe(SwipeDirection direction)
    {
        // Also keeps the remainder below from dividing by zero.
        if (unlockedModels.Length == 0) return;
        var (current, count) = (Array.IndexOf(unlockedModels, selectedModel.Value), unlockedModels.Length);
        // With three models, right from index 2 gives 3 % 3 = 0, and left from 0 gives 5 % 3 = 2.
        // A selection outside the snapshot has index -1; adding twice the count keeps the left
        // index from going negative even then.
        selectedModel.Value = direction switch
        {
            SwipeDirection.Right => unlockedModels[(current + 1) % count],
            SwipeDirection.Left => unlockedModels[(current + 2 * count - 1) % count],
            _ => selectedModel.Value,
        };
    }
}

public sealed class ManagerUpgradePanelModel(IManagerCollectionModel managers, IOpenPanelService openPanelService, IDisposer disposer)
    : SwipeUpgradePanelModel<ManagerUpgradePanelView>(managers, openPanelService, disposer), IManagerUpgradePanelModel;

public sealed class SuperTruckUpgradePanelModel(ISuperTruckCollectionModel trucks, IOpenPanelService openPanelService, IDisposer disposer)
    : SwipeUpgradePanelModel<SuperTruckUpgradePanelView>(trucks, openPanelService, disposer), ISuperTruckUpgradePanelModel;
