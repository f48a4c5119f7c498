namespace Dazidiro.Tutorial;

/// <summary>Turns what somebody says into what the player reads.</summary>
public interface IDialogDataProvider
{
    /// <summary>What stands for a placeholder: a name, or how the words after it look.</summary>
    string GetWildCard(WildCardType type);

    /// <summary>Plain English is said as it is written.</summary>
    string GetTranslation(LocalizedString text, object[] wildCards);
}

public static class DialogDataProviderExtensions
{
    public static object[] GetWildCards(this IDialogDataProvider provider, IEnumerable<WildCardType> wildCards) => [.. wildCards.Select(provider.GetWildCard)];
}

public sealed class DialogDataService : IDialogDataProvider
{
    static readonly Rgba Green = Rgba.Of(0x3E9B45), Blue = Rgba.Of(0x2F7FC4);

    public string GetTranslation(LocalizedString text, object[] wildCards) =>
        TagParser.ReplaceTags(text.LocalKey is { Length: > 0 } term ? LocalizationService.Localize(term, wildCards) : text.English);

    public string GetWildCard(WildCardType type) => type switch
    {
        WildCardType.None => "",
        WildCardType.MainDude => Speaker.Marga.Name,
        WildCardType.ExplorerTilda => Speaker.Kito.Name,
        WildCardType.CountMurkwell => Speaker.Gloss.Name,
        WildCardType.TextColorReset => "</color>",
        WildCardType.TextColorGreen => Green.GetColorTagOpen(),
        WildCardType.TextColorBlue => Blue.GetColorTagOpen(),
        WildCardType.TextEffectBold => "<b>",
        WildCardType.TextBoldReset => "</b>",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
