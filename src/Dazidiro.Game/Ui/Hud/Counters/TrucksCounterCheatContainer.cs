/*
 * Switches a counter of trucks on and off in the missions column; the field holds the counter and
 * is at the same time the state of the switch.
 */
using System.ComponentModel;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

[Category("Trucks")]
public sealed class TrucksCounterCheatContainer(MainHudView hud, CustomFactory factory) : ICheatContainer
{
    TrucksCounterHudView? counter;

    /// <summary>Below the jobs. It goes with the junkyard.</summary>
    [Sort(4)]
    public bool ShowTrucksCounter
    {
        get => counter is not null;
        set
        {
            // Otherwise setting true twice would destroy the counter and build it anew.
            if (value == ShowTrucksCounter) return;
            counter?.Destroy();
            counter = value ? hud.MissionsCollection.Add(factory.Create<TrucksCounterHudView>()) : null;
        }
    }
}
