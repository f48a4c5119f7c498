namespace Dazidiro.Savegames;

public interface ISavegameStateModel : ITogglableFeature;

/// <summary>Switches saving off for a while, as tutorials do: what happens then can be played again.</summary>
public sealed class SavegameStateModel(ISavegameScheduler scheduler, IDisposer disposer) : ISavegameStateModel
{
    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);

    public TogglableFeatureId FeatureId => TogglableFeatureId.SavegameSaving;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    public void SetIsEnabled(bool value)
    {
        enabled.Value = value;
        if (value) scheduler.Resume();
        else scheduler.Suspend();
    }
}
