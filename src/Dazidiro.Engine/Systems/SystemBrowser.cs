using System.Diagnostics;

namespace Dazidiro.Engine.Systems;

public sealed class SystemBrowser : IBrowser
{
    public void Show(Uri address) => Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
}
