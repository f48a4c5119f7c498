/*
 * Asks for consent with the game's own view. Initialize says whether a question is due, ShowPanel
 * puts ConsentView on the overlay and turns the button pressed into a response, and GetPurposes
 * reports the one purpose known here. The flag of having answered lies in the storage; the answers
 * themselves are read back from the privacy service.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ads;

/// <summary>Asks by itself, once, and keeps the answer on this computer.</summary>
public sealed class ValleyConsentKit(
    UiTree tree, PlayerPrefsStorage storage, IDataPrivacyService privacy, IDataPrivacyConfig config, RivuletDispatcher dispatcher,
    BackendConnection? connection = null) : IConsentKit
{
    const string AnsweredKey = "Game.HasAnsweredConsent";
    const int PersonalContentPurpose = 4;

    bool? chosenPersonalContent; // by itself, before it is stored

    public bool IsInitialized { get; private set; }

    /// <summary>Laws differ by ruleset, so there are no settings.</summary>
    public string SettingsId => "";
    public string RulesetId { get; set; } = "";
    public bool FullScreen { get; set; }

    /// <summary>Whoever has answered may change his mind.</summary>
    public ConsentVariant? Variant => ConsentVariant.TCF;

    /// <summary>
    /// Both are needed: if the privacy service has no status, he is asked again although the flag
    /// is set.
    /// </summary>
    bool HasAnswered => storage.GetBool(AnsweredKey) && privacy.HasConsentStatusStored;

    /// <summary>Of what the game would like to take notes.</summary>
    IEnumerable<string> Kinds => new[] { config.AdMediationKit, config.Facebook, config.TelemetryKit, config.AttributionKit, config.CampaignLift }
        .Where(id => id.Length > 0);

    /// <summary>
    /// The answer comes through the dispatcher, and failed is never called, as nothing is fetched
    /// that could fail.
    /// </summary>
    public void Initialize(Action<bool> ready, Action<string> failed) => dispatcher.Post(() =>
    {
        IsInitialized = true;
        ready(!HasAnswered);
    });

    public void ShowPanel(Action<ConsentResponse> dismissed)
    {
        var service = connection is { Setting: not null } ? connection.Address.Host : "";
        // Before the first answer every switch starts off, whatever the service reports.
        var allowed = privacy.GetFullConsentStatus().Where(record => HasAnswered && record.HasConsent).Select(record => record.ServiceId).ToHashSet();
        var view = tree[UiLayer.Overlay].Add(new ConsentView(Kinds.ToDictionary(id => id, allowed.Contains), service, HasAnswered));
        view.No.OnClickAsObservable().Subscribe(() => Answer(ConsentInteraction.DenyAll)).AddTo(view.Lifetime);
        view.Yes.OnClickAsObservable().Subscribe(() => Answer(ConsentInteraction.AcceptAll)).AddTo(view.Lifetime);
        view.Save.OnClickAsObservable().Subscribe(() => Answer(ConsentInteraction.Granular)).AddTo(view.Lifetime);

        void Answer(ConsentInteraction interaction)
        {
            // These are the switches as they stand, also for Yes and No, where he may not have
            // seen them; there the interaction carries the answer.
            ServiceConsent[] services = [.. view.Allowed.Select(kind => new ServiceConsent(kind.Key, kind.Value))];
            // Only a choice one by one is kept here. Yes and No reset it to null, and GetPurposes
            // then asks the privacy service.
            chosenPersonalContent = interaction == ConsentInteraction.Granular ? view.Allowed.GetValueOrDefault(config.CampaignLift) : null;
            // Leaving makes the view untouchable, so a second press while it fades can't answer
            // twice.
            view.Leave();
            // Set before the callback, so that code run by it already finds the flag.
            storage.SetBool(AnsweredKey, true);
            dismissed(new(interaction, services));
        }
    }

    /// <summary>
    /// A fresh choice comes first, then what the service has stored, and null if he hasn't
    /// answered.
    /// </summary>
    public void GetPurposes(Action<IReadOnlyList<(int Id, bool? Consent)>> got) =>
        got([(PersonalContentPurpose, chosenPersonalContent ?? (HasAnswered ? privacy.HasConsentPBPersonalizedContent : null))]);
}
