using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class ComponentUpgradeEffectModel(UpgradeEffectsView view) : IComponentUpgradeEffectModel
{
    public void Play(ScreenAnchor position, ComponentUpgradeEffectType type)
    {
        if (type == ComponentUpgradeEffectType.RankUp) SoundEffectService.Play(SoundEffectId.CardLevelUp);
        view.Sparkle(position, type);
    }

    public void PlayUpgradeButtonToItemParticleEffect(ScreenAnchor origin, ScreenAnchor target, Action? onReachedObject) =>
        view.Throw(origin, target, onReachedObject);
}
