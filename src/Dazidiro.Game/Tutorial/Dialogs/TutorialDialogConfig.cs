/*
 * Looks everything but the term up in the tutorial's script by indices that count from 0, so an
 * index outside the script gives no page, a count of 0 or a panel without background.
 */
namespace Dazidiro.Tutorial;

/// <summary>What is said in tutorials: pages from their scripts, words from the texts.</summary>
public sealed class TutorialDialogConfig(ITutorialCollectionConfig tutorials) : IDialogConfig<TutorialId>
{
    public float DialogContinueDelay => 0.4f;
    public bool IsTurnedByPlayerOnly => false;

    public int GetPageCount(TutorialId type, int textId) => TextOf(type, textId)?.Pages.Count ?? 0;
    public DialogPage? GetPage(DialogDto<TutorialId> page) => TextOf(page.Type, page.TextId)?.Pages.ElementAtOrDefault(page.Page);
    public DialogVisualizationType GetDialogVisualizationType(DialogDto<TutorialId> page) => TextOf(page.Type, page.TextId)?.Visualization ?? default;
    public float GetPanelBackgroundAlpha(DialogDto<TutorialId> page) => GetPage(page) is { ShowPanelBackground: true } ? 1 : 0;
    /// <summary>
    /// Made from the indices alone, without a look into the script: text 0, page 2 gives a term
    /// that ends in .1.3.
    /// </summary>
    public LocalizedString GetText(DialogDto<TutorialId> page) => new(TermOf(page.Type, page.TextId, page.Page));

    /// <summary>People count from 1.</summary>
    public static string TermOf(TutorialId type, int textId, int page) => $"Tutorials.{type}.{textId + 1}.{page + 1}";

    DialogText? TextOf(TutorialId type, int textId) => tutorials.GetTutorialConfig(type).Texts.ElementAtOrDefault(textId);
}
