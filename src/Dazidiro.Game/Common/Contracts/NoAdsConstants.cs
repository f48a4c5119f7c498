namespace Dazidiro.Common;

public static class NoAdsConstants
{
    /// <summary>How many times as much players without ads get where others would watch one, unless the maker says otherwise.</summary>
    public const int VipRewardMultiplier = 2;
}
