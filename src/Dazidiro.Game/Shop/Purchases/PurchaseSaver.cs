using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>Whoever has bought something finds it again, even if the game is killed while it is shown to him.</summary>
public sealed class PurchaseSaver(IRemoteShopEventBus eventBus, ISavegameScheduler savegameScheduler, IDisposer disposer) : IInitializable
{
    public void Initialize() =>
        eventBus.OnPurchaseSuccess.ThrottleFrame(1).SubscribeBlind(savegameScheduler.SaveFile).AddTo(disposer); // all of it has been given then
}
