/*
 * Writes the ad-free end date directly, long past or one day ahead, and leaves the permanent flag
 * alone.
 */
using System.ComponentModel;

namespace Dazidiro.Ads;

[Category("No Ads")]
public sealed class NoAdsCheatsContainer(NoAdsPersistence persistence, ITimeService timeService) : ICheatContainer
{
    public void ResetNoAds() => persistence.ExpirationDate.Value = DateTime.MinValue;

    public void EnableNoAds() => persistence.ExpirationDate.Value = timeService.UtcNow.AddDays(1);
}
