/*
 * Offers a switch for remote balance, stored the other way round as a prohibition.
 */
using System.ComponentModel;
using Dazidiro.Balance;
using Dazidiro.Savegames;

namespace Dazidiro.Cheats;

[Category("Game Balance")]
public sealed class GameBalanceCheatContainer(RemoteBalanceService remoteBalance, ISavegameStorageModel storage, Savegame savegame) : ICheatContainer
{
    /// <summary>Balances change only while scenes load, so the game is built anew.</summary>
    [DisplayName("Allow Remote Balance")]
    public bool AllowRemoteBalanceOverride
    {
        get => !remoteBalance.Cheat_IsRemoteBalanceForbidden;
        set
        {
            // The flag has to be set before the savegame is replaced, so that it already holds
            // when the game is rebuilt.
            remoteBalance.Cheat_IsRemoteBalanceForbidden = !value;
            storage.ReplaceLocal(savegame);
        }
    }
}
