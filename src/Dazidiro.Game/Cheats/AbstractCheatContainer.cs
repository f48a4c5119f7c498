using System.ComponentModel;

namespace Dazidiro.Cheats;

/// <summary>Whose public properties and actions the debug console offers, while its context lives. See <see cref="CheatOption"/>.</summary>
public interface ICheatContainer : INotifyPropertyChanged;

public abstract class AbstractCheatContainer(IDisposer disposer) : ICheatContainer
{
    public event PropertyChangedEventHandler? PropertyChanged;

    protected IDisposer Disposer => disposer;

    /// <summary>Tells the console to show the new value of an option that changed by itself.</summary>
    protected void OnPropertyChanged(string propertyName) => PropertyChanged?.Invoke(this, new(propertyName));
}
