/*
 * Checks that client tests put players into groups by their device, evenly and repeatably, and
 * that events and lists name those groups. A service is built for a numbered device and a test is
 * registered with its variants and a control; what the service then reports is compared.
 */
using Dazidiro.Engine.Systems;

namespace Dazidiro.Analytics.Tests;

public sealed class TestGroupTests
{
    [Fact]
    public void Players_are_divided_evenly_and_stay_in_their_group()
    {
        var variant = new BoolClientAbTestingVariant(true);
        var groups = Enumerable.Range(0, 3000).Select(number =>
        {
            // Two services for one device share nothing but its id, so agreement shows that the
            // group follows from that id.
            var (first, second) = (Service(number), Service(number));
            foreach (var service in new[] { first, second }) service.RegisterClientAbTest("Test", [variant, null], new BoolClientAbTestingVariant(false));
            Assert.Equal(first.IsClientVariantNull("Test"), second.IsClientVariantNull("Test"));
            // True is the variant, false the control, and null the second variant, so the three
            // groups can be told apart.
            return first.GetClientVariant("Test") is BoolClientAbTestingVariant found ? found.Variant ? "A" : "Control" : "B";
        }).CountBy(group => group).ToArray();

        Assert.Equal(3, groups.Length);
        // 3000 devices in three groups give 1000 on average; a tenth either way is allowed.
        Assert.All(groups, group => Assert.InRange(group.Value, 900, 1100));
    }

    [Fact]
    public void Events_say_in_which_groups_the_player_is_as_soon_as_there_are_any()
    {
        var service = Service(0);
        Assert.Null(service.CurrentAbTestMetadata);
        foreach (var name in new[] { "One", "Two" }) service.RegisterClientAbTest(name, [new BoolClientAbTestingVariant(true)], null);
        Assert.Matches("^One: (Control|Variant_A), Two: (Control|Variant_A)$", service.CurrentAbTestMetadata!.ABTestingGroup);
        Assert.All(service.Groups, group => Assert.Matches(@"^(One|Two): (Control \(nothing new\)|Variant_A \(on\))$", group));
    }

    [Fact]
    public void A_test_without_groups_and_one_that_exists_are_refused()
    {
        var service = Service(0);
        Assert.Throws<ClientAbTestingException>(() => service.RegisterClientAbTest("Test", [null], null));
        // The refused registration must leave nothing behind, so the name is still unknown here.
        Assert.Throws<ClientAbTestingException>(() => service.GetClientVariant("Test"));
        service.RegisterClientAbTest("Test", [new BoolClientAbTestingVariant(true)], null);
        Assert.Throws<ClientAbTestingException>(() => service.RegisterClientAbTest("Test", [new BoolClientAbTestingVariant(true)], null));
    }

    static ClientAbTestingService Service(int device) => new(null!, new SomeDevice($"device {device}"));

    sealed record SomeDevice(string Id) : IDevice;
}
