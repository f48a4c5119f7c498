/*
 * Checks delivery on a bus whose events are plain numbers: subscribers note what they hear, and
 * the order of the notes shows how nested publishing, late subscription and exceptions work out.
 */
namespace Dazidiro.Foundation.Tests;

public class EventBusTests
{
    sealed class Horn : GenericEventBus<int>;

    [Fact]
    public void Events_reach_those_present_in_order_and_may_nest()
    {
        var bus = new Horn();
        var heard = new List<string>();
        bus.Publish(0);
        bus.OnEvent.Subscribe(e =>
        {
            heard.Add($"first {e}");
            if (e != 1) return;
            bus.OnEvent.Subscribe(late => heard.Add($"late {late}"));
            bus.Publish(2);
        });
        bus.OnEvent.Subscribe(e => heard.Add($"second {e}"));

        // The nested 2 is delivered completely before second hears 1. The late subscriber hears 2
        // but not 1, whose delivery had begun before it joined.
        bus.Publish(1);

        Assert.Equal(["first 1", "first 2", "second 2", "late 2", "second 1"], heard);
    }

    [Fact]
    public void A_failing_subscriber_reaches_the_publisher_and_the_bus_lives_on()
    {
        var bus = new Horn();
        var heard = new List<int>();
        bus.OnEvent.Subscribe(e => { if (e == 1) throw new InvalidOperationException(); });
        bus.OnEvent.Subscribe(heard.Add);

        // The exception also ends the delivery of 1: the later subscriber never gets it.
        Assert.Throws<InvalidOperationException>(() => bus.Publish(1));
        bus.Publish(2);

        Assert.Equal([2], heard);
    }
}
