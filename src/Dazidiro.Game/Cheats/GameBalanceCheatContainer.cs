using System.ComponentModel;
using Dazidiro.App;
using Dazidiro.Balance;

namespace Dazidiro.Cheats;

[Category("Game Balance")]
public sealed class GameBalanceCheatContainer(RemoteBalanceService remoteBalance, ISceneManagementService scenes) : ICheatContainer
{
    /// <summary>Balances change only while scenes load, so the game is built anew.</summary>
    [DisplayName("Allow Remote Balance")]
    public bool AllowRemoteBalanceOverride
    {
        get => !remoteBalance.Cheat_IsRemoteBalanceForbidden;
        set
        {
            remoteBalance.Cheat_IsRemoteBalanceForbidden = !value;
            scenes.ReloadSavegame();
        }
    }
}
