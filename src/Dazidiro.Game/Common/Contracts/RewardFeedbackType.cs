/*
 * Names how a reward is presented, from not at all to fullscreen.
 */
namespace Dazidiro.Common;

public enum RewardFeedbackType
{
    Silent = 0,
    CurrencyParticles = 1,
    Fullscreen = 2,
    Toolbox = 3,
}
