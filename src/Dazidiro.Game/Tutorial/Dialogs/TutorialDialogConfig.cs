namespace Dazidiro.Tutorial;

/// <summary>What is said in tutorials: pages from their scripts, words from the texts.</summary>
public sealed class TutorialDialogConfig(TutorialScripts scripts) : IDialogConfig<TutorialId>
{
    public float DialogContinueDelay => 0.4f;

    public int GetPageCount(TutorialId type, int textId) => TextOf(type, textId)?.Pages.Count ?? 0;
    public DialogPage? GetPage(DialogDto<TutorialId> page) => TextOf(page.Type, page.TextId)?.Pages.ElementAtOrDefault(page.Page);
    public DialogVisualizationType GetVisualization(DialogDto<TutorialId> page) => TextOf(page.Type, page.TextId)?.Visualization ?? default;
    public float GetPanelBackgroundAlpha(DialogDto<TutorialId> page) => GetPage(page) is { ShowPanelBackground: true } ? 1 : 0;
    public string GetText(DialogDto<TutorialId> page) =>
        TagParser.ReplaceTags(LocalizationService.Localize(TermOf(page.Type, page.TextId, page.Page), WildCards.Of(GetPage(page))));

    /// <summary>People count from 1.</summary>
    public static string TermOf(TutorialId type, int textId, int page) => $"Tutorials.{type}.{textId + 1}.{page + 1}";

    DialogText? TextOf(TutorialId type, int textId) => scripts[type].Texts.ElementAtOrDefault(textId);
}

/// <summary>Names and emphasis that can be put into what is said.</summary>
static class WildCards
{
    public static object[] Of(DialogPage? page) => [.. page?.WildCards.Select(Of) ?? []];

    static string Of(WildCardType type) => type switch
    {
        WildCardType.None => "",
        WildCardType.MainDude => Speaker.Marga.Name,
        WildCardType.ExplorerTilda => Speaker.Kito.Name,
        WildCardType.CountMurkwell => Speaker.Gloss.Name,
        WildCardType.TextColorReset => "</color>",
        WildCardType.TextColorGreen => "<color=#3E9B45>",
        WildCardType.TextColorBlue => "<color=#2F7FC4>",
        WildCardType.TextEffectBold => "<b>",
        WildCardType.TextBoldReset => "</b>",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
