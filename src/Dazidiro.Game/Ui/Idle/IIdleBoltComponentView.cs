using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Bolts that gather by themselves: how many lie there, how fast they come, how full the crate is. A tap fetches them.</summary>
public interface IIdleBoltComponentView
{
    Label IdleBoltSpeed { get; }
    Label IdleBoltAmount { get; }
    ProgressBar Progress { get; }
    ReactiveButton CollectButton { get; }
    bool IsWiggling { set; }
}
