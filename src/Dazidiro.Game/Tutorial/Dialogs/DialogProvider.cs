/*
 * Answers lookups about dialogs, their texts, pages and rewards from one config object, which
 * starts as the local config and is replaced whenever the remote config emits another. The lookups
 * go through TextsOf, so an unknown dialog, text or page gives an empty list, null, zero or a
 * default instead of an exception. No result is kept between calls, so a replacement can change
 * the answers while a dialog is on the screen.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Tutorial;

public interface IDialogProvider
{
    int DialogTextCount(DialogId id);
    IReadOnlyList<RewardFeedbackDto> GetDialogRewards(DialogId id, int textId);
}

/// <summary>The dialogs of certain moments, as the service has them last.</summary>
public sealed class DialogProvider(DialogConfig localConfig, IRemoteConfigService remoteConfig, ILogger logger, IDisposer disposer)
    : IDialogProvider, IDialogConfig<DialogId>, IInitializable
{
    DialogRemoteConfig dialogs = localConfig;

    public void Initialize() =>
        remoteConfig.GetRemoteConfig<DialogRemoteConfig>("DialogConfig", localConfig).Subscribe(config => dialogs = config).AddTo(disposer);

    public float DialogContinueDelay => dialogs.DialogContinueDelay;
    public bool IsTurnedByPlayerOnly => true;
    public int DialogTextCount(DialogId id) => TextsOf(id).Length;
    public IReadOnlyList<RewardFeedbackDto> GetDialogRewards(DialogId id, int textId) => TextsOf(id).ElementAtOrDefault(textId)?.Rewards ?? [];
    /// <summary>
    /// Gives 0 for a text past the last one. DialogPanelController relies on that when it asks for
    /// the text after the current one to prepare a face.
    /// </summary>
    public int GetPageCount(DialogId type, int textId) => TextsOf(type).ElementAtOrDefault(textId)?.Pages.Length ?? 0;

    public DialogPage? GetPage(DialogDto<DialogId> page)
    {
        var found = Find(page);
        if (found is null) logger.Error("Try to get dialog page {0}.{1}.{2} but it does not exist!", page.Type.Id, page.TextId, page.Page);
        return found;
    }

    public DialogVisualizationType GetDialogVisualizationType(DialogDto<DialogId> page) =>
        TextsOf(page.Type).ElementAtOrDefault(page.TextId)?.Visualization ?? default;

    public float GetPanelBackgroundAlpha(DialogDto<DialogId> page)
    {
        if (Find(page) is not { ShowPanelBackground: true }) return 0;
        var visualization = GetDialogVisualizationType(page);
        // The first mapping for the visualization wins. Without one the yard stays bright and the
        // gap is logged.
        if (Array.Find(dialogs.BackgroundAlphaMapping, mapping => mapping.Visualization == visualization) is { } found) return found.Alpha;
        logger.Error("Try to get alpha for {0} but it does not exist!", visualization);
        return 0;
    }

    public LocalizedString GetText(DialogDto<DialogId> page) => Find(page)?.Text ?? default;

    RewardDialogPage? Find(DialogDto<DialogId> page) => TextsOf(page.Type).ElementAtOrDefault(page.TextId)?.Pages.ElementAtOrDefault(page.Page);
    RewardDialogText[] TextsOf(DialogId id) => Array.Find(dialogs.Dialogs, dialog => dialog.Id == id.Id)?.DialogTexts ?? [];
}
