/*
 * Shares upgrade effects out between two views: sparks at the thing itself go to one, the ball
 * from button to thing goes to the other. Only a rank up gets a sound here.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class ComponentUpgradeEffectModel(ComponentLevelUpEffectView flying, ComponentUpgradeEffectView sparkling) : IComponentUpgradeEffectModel
{
    public void Play(ScreenAnchor position, ComponentUpgradeEffectType type)
    {
        if (type == ComponentUpgradeEffectType.RankUp) SoundEffectService.Play(SoundEffectId.CardLevelUp);
        sparkling.Play(position, type);
    }

    public void PlayUpgradeButtonToItemParticleEffect(ScreenAnchor origin, ScreenAnchor target, Action? onReachedObject) =>
        flying.Throw(origin, target, onReachedObject);
}
