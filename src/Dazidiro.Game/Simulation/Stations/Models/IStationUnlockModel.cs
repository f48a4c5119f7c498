namespace Dazidiro.Simulation;

/// <summary>Buying a station.</summary>
public interface IStationUnlockModel : IUnlockProvider
{
    /// <summary>0 for a free station, and while the price is not known.</summary>
    IReadOnlyReactiveProperty<double> UnlockCost { get; }

    /// <summary>False while the price is not known.</summary>
    IReadOnlyReactiveProperty<bool> CanUnlock { get; }

    /// <summary>Nothing happens while it cannot be done.</summary>
    void TryUnlock();
}
