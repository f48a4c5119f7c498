using Dazidiro.Engine.Storage;

namespace Dazidiro.Balance;

/// <summary>With it the makers keep remote balances off their computer. Release builds ignore it.</summary>
public sealed class RemoteBalanceSwitch(IBuildInfoProvider buildInfoProvider, IKeyValueStore preferences)
{
    const string Key = "Cheat.RemoteBalanceService.Cheat_IsRemoteBalanceForbidden";

    public bool IsForbidden
    {
        get => buildInfoProvider.IsDebugBuild && preferences.GetInt(Key) == 1;
        set => preferences.SetInt(Key, value ? 1 : 0);
    }
}
