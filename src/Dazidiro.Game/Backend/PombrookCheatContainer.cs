using System.ComponentModel;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

[Category("Pombrook")]
public sealed class PombrookCheatContainer(PBDebug debug, IPombrookAPI pbApi, IDevicePlatformAuthService signIn, IClipboard clipboard, FrameLoop loop)
    : ICheatContainer
{
    public string AccountId => pbApi.Account.Id;

    [DisplayName("Remote configs to clipboard")]
    public void CopyRemoteConfig() =>
        clipboard.Text = string.Join('\n', pbApi.RemoteConfig.ItemsUnfiltered.Select(item => item.Content.ToString()));

    public void SignOut() => signIn.Logout();

    [DisplayName("Forget player and quit")]
    public void ClearAll()
    {
        debug.ClearLocalStorage();
        debug.ClearRemoteDataCache();
        loop.Quit();
    }
}
