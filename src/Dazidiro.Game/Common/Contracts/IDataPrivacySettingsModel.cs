namespace Dazidiro.Common;

/// <summary>Lets the player change his mind about what he has agreed to.</summary>
public interface IDataPrivacySettingsModel
{
    IReadOnlyReactiveProperty<bool> CanModify { get; }
    IReadOnlyReactiveProperty<bool> CanOpen { get; }
    void Open();
}
