using System.Diagnostics;

namespace Dazidiro.Engine.Systems;

public sealed class SystemBrowser : IBrowser
{
    /// <summary>In which the system notices that it has nothing for an address. A browser that ends later has shown it.</summary>
    static readonly TimeSpan Answer = TimeSpan.FromSeconds(5);

    public async Task Show(Uri address)
    {
        using var opener = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
        if (opener is null) return; // a program that was open already has it
        var exit = opener.WaitForExitAsync();
        if (await Task.WhenAny(exit, Task.Delay(Answer)) == exit && opener.ExitCode != 0)
            throw new InvalidOperationException($"The system's opener ended with {opener.ExitCode}");
    }
}
