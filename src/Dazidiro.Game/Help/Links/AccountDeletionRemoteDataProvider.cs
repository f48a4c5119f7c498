/*
 * Supplies the address, the switch and the texts for account deletion, each from remote config or,
 * failing that, from the game itself. Initialize subscribes to the config and keeps the newest
 * one, parsed, in remote. The properties look at that field at every read, so a change shows the
 * next time a text is asked for. Before Initialize, everything is the game's own.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Shop;
using Newtonsoft.Json;

namespace Dazidiro.Help;

/// <summary>
/// The attributes hold the JSON names, which carry a prefix that the properties leave out. A
/// property can be renamed here without touching the config, but its JSON name cannot.
/// </summary>
[CreateSchema(Configuration = "AccountDeletionConfig")]
public sealed record AccountDeletionConfigDto(
    [property: JsonProperty("AccountDeletionUrl")] string? Url,
    [property: JsonProperty("AccountDeletionEnabled")] bool Enabled,
    [property: JsonProperty("AccountDeletionLegalText")] LocalizedStringDto? LegalText,
    [property: JsonProperty("AccountDeletionConsequencesText")] LocalizedStringDto? ConsequencesText,
    [property: JsonProperty("AccountDeletionLegalTitle")] LocalizedStringDto? LegalTitle,
    [property: JsonProperty("AccountDeletionConsequencesTitle")] LocalizedStringDto? ConsequencesTitle,
    [property: JsonProperty("AccountDeletionConfirmButtonText")] LocalizedStringDto? ConfirmButtonText,
    [property: JsonProperty("AccountDeletionCancelButtonText")] LocalizedStringDto? CancelButtonText,
    [property: JsonProperty("AccountDeletionOpenButtonText")] LocalizedStringDto? OpenButtonText);

/// <summary>What the two questions before the end of an account say. Each may come from afar; else it is the game's own.</summary>
public interface IAccountDeletionRemoteDataProvider
{
    string AccountDeletionUrl { get; }
    string AccountDeletionLegalText { get; }
    string AccountDeletionConsequencesText { get; }
    string AccountDeletionLegalTitle { get; }
    string AccountDeletionConsequencesTitle { get; }
    string AccountDeletionConfirmButtonText { get; }
    string AccountDeletionCancelButtonText { get; }
    string AccountDeletionOpenButtonText { get; }
    bool AccountDeletionEnabled { get; }
}

public sealed class AccountDeletionRemoteDataProvider(IRemoteConfigService remoteConfig, IMultiLanguageStringFactory texts, IDisposer disposer)
    : IAccountDeletionRemoteDataProvider, IInitializable
{
    const string RemoteAccountDeletionConfigKey = "AccountDeletionConfig";

    /// <summary>
    /// Null until a config has arrived, and again whenever a null one comes.
    /// </summary>
    ParsedAccountDeletionConfig? remote;

    /// <summary>
    /// Only a null address gives way to the game's own; an empty one is passed on, so callers ask
    /// WebLinks.IsPage first.
    /// </summary>
    public string AccountDeletionUrl => remote?.Url ?? WebLinks.AccountDeletion;
    /// <summary>
    /// Text tries the player's language, then English, then the game's own term. If only English
    /// was sent and the player reads German, he gets the English text that was sent, not the game's
    /// German one. For this property the own term is Panel.AccountDeletion.Legal.Description.
    /// </summary>
    public string AccountDeletionLegalText => Text(remote?.LegalText, "Legal.Description");
    public string AccountDeletionConsequencesText => Text(remote?.ConsequencesText, "Consequences.Description");
    public string AccountDeletionLegalTitle => Text(remote?.LegalTitle, "Legal.Title");
    public string AccountDeletionConsequencesTitle => Text(remote?.ConsequencesTitle, "Consequences.Title");
    public string AccountDeletionConfirmButtonText => Text(remote?.ConfirmButtonText, "Confirm");
    public string AccountDeletionCancelButtonText => Text(remote?.CancelButtonText, "Cancel");
    public string AccountDeletionOpenButtonText => Text(remote?.OpenButtonText, "Open");
    /// <summary>
    /// On without a config; once there is one, its own flag decides.
    /// </summary>
    public bool AccountDeletionEnabled => remote?.Enabled ?? true;

    /// <summary>
    /// The cast picks the overload that takes a value; a bare null would fit the one that takes a
    /// function as well.
    /// </summary>
    public void Initialize() =>
        remoteConfig.GetRemoteConfig<AccountDeletionConfigDto?>(RemoteAccountDeletionConfigKey, (AccountDeletionConfigDto?)null)
            .Subscribe(value => remote = value is null ? null : new(value, texts)).AddTo(disposer);

    /// <summary>The game's own text, too, where the other one speaks neither the player's language nor English.</summary>
    static string Text(IMultiLanguageString? sent, string term) =>
        sent is not null && (sent.TryGetLocalized(LocalizationService.Language.GetStringRepresentation() ?? "en", out var text)
            || sent.TryGetLocalized("en", out text)) ? text : LocalizationService.Localize($"Panel.AccountDeletion.{term}");

    /// <summary>A text that cannot be told is missing.</summary>
    sealed class ParsedAccountDeletionConfig(AccountDeletionConfigDto sent, IMultiLanguageStringFactory texts)
    {
        public string? Url => sent.Url;
        public bool Enabled => sent.Enabled;
        /// <summary>
        /// The texts are created once for each config, not at every read.
        /// </summary>
        public IMultiLanguageString? LegalText { get; } = texts.Create(sent.LegalText);
        public IMultiLanguageString? ConsequencesText { get; } = texts.Create(sent.ConsequencesText);
        public IMultiLanguageString? LegalTitle { get; } = texts.Create(sent.LegalTitle);
        public IMultiLanguageString? ConsequencesTitle { get; } = texts.Create(sent.ConsequencesTitle);
        public IMultiLanguageString? ConfirmButtonText { get; } = texts.Create(sent.ConfirmButtonText);
        public IMultiLanguageString? CancelButtonText { get; } = texts.Create(sent.CancelButtonText);
        public IMultiLanguageString? OpenButtonText { get; } = texts.Create(sent.OpenButtonText);
    }
}
