namespace Dazidiro.Ads;

/// <summary>Asks the player what he agrees to, and knows which law protects him.</summary>
public interface IConsentKit
{
    bool IsInitialized { get; }

    /// <summary>Of these two ids only one may be set.</summary>
    string SettingsId { get; }
    /// <inheritdoc cref="SettingsId"/>
    string RulesetId { get; set; }
    bool FullScreen { set; }

    /// <summary>Null while it is not known.</summary>
    ConsentVariant? Variant { get; }

    /// <summary>Calls exactly one of the two.</summary>
    /// <param name="ready">With whether the player has to be asked.</param>
    /// <param name="failed">With the reason.</param>
    void Initialize(Action<bool> ready, Action<string> failed);

    void ShowPanel(Action<ConsentResponse> dismissed);

    /// <summary>What he agreed to, by the purposes that the law knows.</summary>
    void GetPurposes(Action<IReadOnlyList<(int Id, bool? Consent)>> got);
}

public enum ConsentVariant
{
    Default,
    CCPA,
    TCF,
}

public enum ConsentInteraction
{
    None,
    AcceptAll,
    DenyAll,

    /// <summary>One by one.</summary>
    Granular,
}

public sealed record ConsentResponse(ConsentInteraction Interaction, IReadOnlyList<ServiceConsent> Services);

/// <param name="IsEssential">The game cannot do without it.</param>
public sealed record ServiceConsent(string TemplateId, bool HasConsent, bool IsEssential = false);
