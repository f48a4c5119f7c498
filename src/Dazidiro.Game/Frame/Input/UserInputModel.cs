namespace Dazidiro.Frame;

/// <summary>Lets the player act, or not while something plays by itself. Not counted: the last call wins.</summary>
public interface IUserInputModel
{
    IReadOnlyReactiveProperty<bool> IsEnabled { get; }
    void SetIsEnabled(bool isEnabled);
    void Enable();
    void Disable();
}

public sealed class UserInputModel(ITutorialInputBlockingModel tutorialInputBlockingModel, IDisposer disposer) : IUserInputModel
{
    readonly ReactiveProperty<bool> isEnabled = new ReactiveProperty<bool>(true).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsEnabled => isEnabled;

    public void Enable() => SetIsEnabled(true);
    public void Disable() => SetIsEnabled(false);

    public void SetIsEnabled(bool isEnabled)
    {
        this.isEnabled.Value = isEnabled;
        tutorialInputBlockingModel.ToggleInputBlocking(!isEnabled);
    }
}
