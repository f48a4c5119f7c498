using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public enum ComponentUpgradeEffectType
{
    Upgrade = 0,
    RankUp = 1,
}

/// <summary>What is seen of an upgrade: something flies from the button to the thing, and the thing sparkles.</summary>
public interface IComponentUpgradeEffectModel
{
    void Play(ScreenAnchor position, ComponentUpgradeEffectType type);

    /// <summary>A glowing ball that bursts at its goal.</summary>
    void PlayUpgradeButtonToItemParticleEffect(ScreenAnchor origin, ScreenAnchor target, Action? onReachedObject = null);
}
