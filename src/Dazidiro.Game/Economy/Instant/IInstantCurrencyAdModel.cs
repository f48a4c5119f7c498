namespace Dazidiro.Economy;

/// <summary>Currency for a commercial, which is offered from time to time.</summary>
public interface IInstantCurrencyAdModel
{
    CurrencyType CurrencyType { get; }

    /// <summary>What it pays now.</summary>
    IReadOnlyReactiveProperty<double> Amount { get; }

    /// <summary>How many times the usual that is.</summary>
    double AdMultiplier { get; }
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    /// <summary>The player looks at the offer. Cash waits for his answer.</summary>
    bool IsPanelOpen { set; }

    /// <summary>The offer goes, and the next one comes after a while.</summary>
    void Dismiss();

    /// <summary>Pays if the commercial was watched to its end. The offer stays until it is dismissed.</summary>
    Task ShowAd();
}

/// <summary>For debug tools.</summary>
public interface ICheatInstantCurrencyPanelModel
{
    /// <summary>The next offer comes at once.</summary>
    void ForceAvailability();
}
