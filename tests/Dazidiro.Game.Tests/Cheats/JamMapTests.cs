/*
 * Holds the yard still, puts one waiting truck in three places in turn and checks the outline and
 * the seconds the jam map shows for each.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class JamMapTests
{
    [Fact]
    public async Task One_line_goes_round_places_that_lie_side_by_side()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Cheat("Measuring/StandStill", "true");
        yard.Game.Cheat("Measuring/ShowJams", "true");
        var truck = yard.Resolve<ITruckArchetypeRegistry>().Entities[0].Get<NavigationAgentComponent>();
        truck.WaitingTime = 1;

        Wait(new(0, 0, 0), seconds: 3);
        Assert.Equal(6, Map().GetAll<WorldLines>().Single().Lines.Count);
        Wait(new(10, 0, 0), seconds: 2);
        // A single cell has 6 sides. Its neighbour brings 6 more, and the shared side drops out of
        // both: 12 - 2 = 10. The third lies apart and adds all 6, giving 16.
        Assert.Equal(10, Map().GetAll<WorldLines>().Single().Lines.Count);
        Wait(new(-40, 0, 40), seconds: 5);
        Assert.Equal(16, Map().GetAll<WorldLines>().Single().Lines.Count);
        Assert.Equal(["3", "2", "5"], Map().GetAll<Label>().Select(label => label.Text));

        JamMap Map() => yard.Resolve<UiTree>()[UiLayer.Debug].GetAll<JamMap>().Single();

        void Wait(Vector3 place, double seconds)
        {
            truck.Position = place;
            yard.Game.Run(TimeSpan.FromSeconds(seconds));
        }
    }
}
