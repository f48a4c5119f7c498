namespace Dazidiro.Ads;

/// <summary>Which law applies, and what the player has agreed to.</summary>
public interface IDataPrivacyState
{
    DataPrivacyRegulation GetRegulation();
    bool RegulationIs(DataPrivacyRegulation regulation);
    bool GetHasConsent(string serviceId);
    bool GetHasConsentOrRegulation(string serviceId, DataPrivacyRegulation regulation);

    /// <summary>The player may change his mind later.</summary>
    bool GetCanModifySettings();
}

/// <summary>Asks the player once what must be asked.</summary>
public interface IDataPrivacyProcessor : IDataPrivacyState
{
    bool IsEditor { get; }
    bool IsDebug { get; }

    /// <summary>The consent kit can be used.</summary>
    bool IsInitialized { get; }

    /// <summary>The player has answered in this run.</summary>
    bool IsCMPPanelShown { get; }
    IReadOnlyReactiveProperty<bool> IsCMPStatusAvailable { get; }

    /// <param name="isFirstTimeInstall">There is no savegame yet.</param>
    /// <param name="onComplete">Called exactly once, whatever fails.</param>
    Task InitializePrivacyFlowAsync(bool isFirstTimeInstall, Action? onComplete);
    void ShowConsentPanel(Action? onComplete);
    void SetDataEventsReady();
    bool CanEnterConsentFlow(bool logError);
}
