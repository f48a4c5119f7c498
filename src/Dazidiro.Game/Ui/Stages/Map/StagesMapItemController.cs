/*
 * Connects one map item with its settings and its stage. The name and picture come from the
 * settings; the visual state follows the stage for as long as the given lifecycle lasts.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;

namespace Dazidiro.Ui;

/// <summary>Fills a place on the map with what is known of its junkyard.</summary>
public sealed class StagesMapItemController(IDazidiroMapSettingsProvider mapSettings, IStageCollectionModel stageCollectionModel,
    IFeedbackBannerModel feedbackBanner)
{
    public void SetUp(StagesMapItemView view, IDisposer lifecycle)
    {
        var settings = mapSettings.Get(view.StageId);
        view.DazidiroName.SetText(() => LocalizationService.Localize(settings.NameLoca));
        view.DazidiroImage.Key = settings.DazidiroImage;
        if (view.StageId == StageId.None)
        {
            // A place without a stage gets a fixed look and leaves before the collection is asked
            // for it.
            view.SetVisualState(StageState.Undefined);
            return;
        }
        var stage = stageCollectionModel[view.StageId];
        stage.IsUnlocked.CombineLatest(stage.IsCompleted, StateOf).Subscribe(view.SetVisualState).AddTo(lifecycle);
        view.Button.OnClickAsObservable().Subscribe(() => feedbackBanner.ShowBannerForLocaKey("Feedback.Description.CompleteAllMissions")).AddTo(lifecycle);
    }

    /// <summary>
    /// Locked comes first: a stage that is completed but not unlocked still counts as locked.
    /// </summary>
    static StageState StateOf(bool isUnlocked, bool isCompleted) => !isUnlocked ? StageState.Locked : isCompleted ? StageState.Completed : StageState.Active;
}
