/*
 * Counts on each update the trucks with a waiting time above 0 and all trucks, and rewrites the
 * text when one of the two has changed.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>How many trucks stand behind others, of all on the road. For whoever builds roads.</summary>
public sealed class TrucksCounterHudView : UiNode
{
    readonly ITruckArchetypeRegistry trucks;
    readonly CounterPill pill;
    (int Waiting, int All) shown = (-1, 0);

    public TrucksCounterHudView(ITruckArchetypeRegistry trucks)
    {
        this.trucks = trucks;
        Name = "TrucksCounter";
        pill = Add(new CounterPill(PictureKeys.Truck(TruckArchetype.Speedy, 0)));
    }

    protected override void OnUpdate()
    {
        (int Waiting, int All) now = (trucks.Entities.Count(truck => truck.Get<NavigationAgentComponent>().WaitingTime > 0), trucks.Entities.Count);
        // Spares the text while nothing changes. The field starts at -1 waiting, which no count
        // gives, so the first update writes even when there are no trucks.
        if (now == shown) return;
        shown = now;
        pill.Number.Text = LocalizationService.XOutOfY(now.Waiting, now.All);
    }
}
