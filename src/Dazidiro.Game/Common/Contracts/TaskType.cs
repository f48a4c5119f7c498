namespace Dazidiro.Common;

/// <summary>What a daily task of the season asks for.</summary>
public enum TaskType
{
    None = 0,
    Collect = 1,
    Upgrade = 2,
    Unlock = 3,
    Spend = 4,
    Complete = 5,
    Perform = 6,
    Login = 7,
    WatchOrSkipAds = 8,
}
