/*
 * Holds a single flag without counting, so the last call wins. UserInputModel sets it as the
 * reverse of its own state: disabling input there turns BlockInput on.
 */
namespace Dazidiro.Frame;

/// <summary>Whether a shield over the whole screen takes every tap.</summary>
public interface ITutorialInputBlockingModel
{
    IReadOnlyReactiveProperty<bool> BlockInput { get; }
    void ToggleInputBlocking(bool enabled);
}

public sealed class TutorialInputBlockingModel(IDisposer disposer) : ITutorialInputBlockingModel
{
    readonly ReactiveProperty<bool> blockInput = new ReactiveProperty<bool>(false).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> BlockInput => blockInput;

    public void ToggleInputBlocking(bool enabled) => blockInput.Value = enabled;
}
