using System.ComponentModel;

namespace Dazidiro.Ads;

[Category("AdMediationKit")]
public sealed class AdMediationKitCheatContainer(IAdKit kit) : ICheatContainer
{
    /// <summary>What the kit was asked to do, in the log.</summary>
    [Sort(10), DisplayName("Show Mediation Debugger")] public void ShowMediationDebugger() => kit.ShowDebugger();
}
