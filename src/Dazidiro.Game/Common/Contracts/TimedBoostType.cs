/*
 * Holds a single timed boost, which at 0 is the default value.
 */
namespace Dazidiro.Common;

public enum TimedBoostType
{
    X2ProductionBoost = 0,
}
