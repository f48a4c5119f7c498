/*
 * Queues news of changed values and shows them one by one on cards from a pool. Schedule adds or
 * replaces entries, and ProcessQueue works from the front until the list is empty. An entry stays
 * in the list while it is shown, which lets Schedule see both what is on the screen and whether
 * the loop is running.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Shows one floater after the other. Of each value only the newest news counts; it takes over the card of an older one.</summary>
public sealed class UpgradeFloaterController(
    IUpgradeFloaterModel model, IViewPool<UpgradeFloaterView> viewPool, ITutorialResolver tutorials, UiTree tree, ICustomLifecycle showing,
    IDisposer disposer)
    : IInitializable
{
    readonly List<UpgradeFloaterDto> scheduledFloaters = []; // the first one is on the screen
    Tween? appearance;

    public void Initialize()
    {
        model.OnShowUpgradeFloater.Subscribe(Schedule).AddTo(disposer);
        disposer.OnDisposal(scheduledFloaters.Clear);
    }

    void Schedule(UpgradeFloaterDto dto)
    {
        if (scheduledFloaters.TryFindIndexOf(scheduled => scheduled.Header == dto.Header, out var index))
        {
            scheduledFloaters[index] = dto;
            // The card on the screen is out of date: ending its tween lets the loop go on and show
            // the new entry at once.
            if (index == 0) appearance?.Kill();
            return;
        }
        scheduledFloaters.Add(dto);
        // A count of 1 means the list was empty and no loop is running; with more, the running
        // loop gets there by itself.
        if (scheduledFloaters.Count == 1) ProcessQueue().Forget();
    }

    async Task ProcessQueue()
    {
        while (scheduledFloaters.Count > 0)
        {
            var view = viewPool.Spawn(showing, tree[UiLayer.Effects]);
            // Goes round again on the same card if the front entry was replaced meanwhile.
            // Compared by reference, because records with equal values count as equal and a
            // repeated piece of news would be missed.
            for (UpgradeFloaterDto? shown = null; scheduledFloaters is [var newest, ..] && !ReferenceEquals(shown, newest); shown = newest)
            {
                view.IsBelowHint = tutorials.IsAnyRunning.Value;
                view.Show(newest, newest.StatType is { } type ? UpgradeableStatSpritesConfig.GetIcon(type) : null);
                await (appearance = view.Play());
            }
            showing.Reset();
            // Disposal can clear the list during the wait, and then there is nothing to remove.
            if (scheduledFloaters.Count > 0) scheduledFloaters.RemoveAt(0);
        }
    }
}
