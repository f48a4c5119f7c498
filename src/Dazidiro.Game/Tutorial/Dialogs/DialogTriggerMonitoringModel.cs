/*
 * Runs dialogs that are started by a direct call or by a trigger item whose amount rises above
 * zero, and lets a new run cancel the one before. A run grants the rewards of all its texts, waits
 * until no tutorial is running, holds tutorials back and disables the back button. Then it shows
 * text after text through IDialogTrigger and plays the feedback for each text's rewards. The field
 * running marks the newest run, and only that one restores the shared state when it ends.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Lets people talk when somebody asks for it, or when the player gets a dialog as a reward.</summary>
public sealed class DialogTriggerMonitoringModel(
    IGameItemCollectionModel gameItems, IPanelManagementService panels, IDialogTrigger<DialogId> dialogs, IDialogProvider provider,
    IGameItemProcessorFacade processor, IRewardFeedbackModel feedback, IBackButtonService backButton, ITutorialResolver tutorials, ILogger logger,
    IDisposer disposer, UnattendedSession? skipped = null)
    : IDialogTriggerMonitoringModel, IInitializable
{
    readonly ReactiveProperty<bool> isAnyRunning = new ReactiveProperty<bool>(false).AddTo(disposer);
    readonly HashSet<int> watched = [];
    CancellationTokenSource? running;

    public IReadOnlyReactiveProperty<bool> IsAnyRunning => isAnyRunning;

    public void Initialize()
    {
        foreach (var item in gameItems.All.Where(item => item.GameItemType == GameItemType.DialogTrigger).ToArray()) Watch(item);
        gameItems.OnGameItemModelLazyCreated.Where(item => item.GameItemType == GameItemType.DialogTrigger).Subscribe(Watch).AddTo(disposer);
    }

    public async Task StartDialog(int dialogId)
    {
        running?.Cancel();
        // Stays with this run while the field moves on to a newer one, so comparing the two at the
        // end tells whether this run has been replaced.
        var own = running = disposer.CreateCancellationTokenSource();
        var id = new DialogId(dialogId);
        isAnyRunning.Value = true;
        IDisposable? silence = null;
        try
        {
            // Read once, so the rewards granted below and the feedback played later come from the
            // same lists even if the config is replaced meanwhile. The index is the text id. An
            // unknown dialog gives an empty array, and the run then ends without a page.
            var texts = Enumerable.Range(0, provider.DialogTextCount(id)).Select(text => provider.GetDialogRewards(id, text)).ToArray();
            // All of them are the player's before anybody speaks: whoever quits in the middle loses nothing.
            foreach (var reward in texts.SelectMany(rewards => rewards)) processor.Process(new(RewardFeedbackType.Silent, reward.Reward));
            if (tutorials.IsAnyRunning.Value) await Wait.Until(() => !tutorials.IsAnyRunning.Value, own.Token);
            silence = tutorials.HoldBack();
            if (panels.IsPanelOpen(typeof(CloseGameConfirmPanelView))) panels.ClosePanel<CloseGameConfirmPanelView>(skipTransition: false);
            backButton.SetIsEnabled(false);
            // The token is checked here as well because RewardAsync doesn't take it: a run
            // cancelled during feedback finishes the feedback of that text and then stops.
            for (var text = 0; text < texts.Length && !own.IsCancellationRequested; text++)
            {
                if (skipped is null) await Say(id, text, own.Token);
                foreach (var reward in texts[text]) await feedback.RewardAsync(new(reward.RewardFeedbackType, reward.Reward));
            }
        }
        catch (OperationCanceledException) when (own.IsCancellationRequested)
        {
            // Somebody else has the word.
        }
        catch (Exception e)
        {
            logger.Error("Dialog {0} ends before its end", e, dialogId);
        }
        finally
        {
            // A run that has been replaced must leave the back button and the flag alone, as they
            // now belong to the newer run.
            if (running == own)
            {
                running = null;
                backButton.SetIsEnabled(true);
                isAnyRunning.Value = false;
            }
            silence?.Dispose(); // last, as a tutorial may begin at once, and take the back button
        }
    }

    async Task Say(DialogId id, int text, CancellationToken token)
    {
        // Has to come before ShowDialog, which can raise DialogCompleted before it returns, when
        // dialogs are skipped or the text has no pages. The subject doesn't repeat it for later
        // subscribers.
        var end = dialogs.DialogCompleted.FirstToPromise().OnMainThread();
        dialogs.ShowDialog(id, text);
        await end.ToTask(token);
    }

    void Watch(IGameItemModel item)
    {
        // SubType serves as the dialog id. An item met twice, in the first list and again when
        // announced, would otherwise start its dialog twice.
        if (!watched.Add(item.SubType)) return;
        // The amount is no count of runs: an amount of 3 starts the dialog once, and the 0 set
        // below doesn't pass the filter.
        item.Amount.Where(amount => amount > 0).Subscribe(_ =>
        {
            item.SetAmount(0); // or it would be said again at each start
            StartDialog(item.SubType).Forget();
        }).AddTo(disposer);
    }
}
