/*
 * Checks the enum helpers on two small enums made for their edge cases, then the dictionary
 * helpers and HashList. The dictionary checks build on each other, since each works on the stock
 * the previous one left.
 */
namespace Dazidiro.Foundation.Tests;

public class EnumExtensionsTests
{
    /// <summary>
    /// Recycle and Scrap share the value 1, but only Scrap carries a text, so a lookup by name
    /// would miss it for Recycle.
    /// </summary>
    enum Task
    {
        Any = -1,
        [StringRepresentation("haul")] Haul = 0,
        Recycle = 1,
        [StringRepresentation("scrap")] Scrap = Recycle,
        Melt = 2,
    }

    [Flags]
    enum Doors
    {
        Left = 1,
        Right = 2,
        Roof = 4,
    }

    [Fact]
    public void Stepping_stays_at_the_ends_or_wraps_with_negative_members_last()
    {
        // The order for stepping is 0, 1, 2, -1, which makes Any the last member. The undefined 9
        // wraps to the first member going forward and to the last going back.
        Assert.Equal(Task.Any, Task.Melt.Next());
        Assert.Equal(Task.Any, Task.Any.Next());
        Assert.Equal(Task.Haul, Task.Any.NextWrap());
        Assert.Equal(Task.Any, Task.Haul.PreviousWrap());
        Assert.Equal(Task.Haul, Task.Haul.Previous());
        Assert.Equal((Task.Haul, Task.Any), (((Task)9).NextWrap(), ((Task)9).PreviousWrap()));
    }

    [Fact]
    public void A_member_has_its_text_under_any_of_its_names()
    {
        Assert.Equal("haul", Task.Haul.GetStringRepresentation());
        Assert.Equal("scrap", Task.Recycle.GetStringRepresentation());
        Assert.Null(Task.Melt.GetStringRepresentation());
        Assert.Throws<ArgumentOutOfRangeException>(() => ((Task)9).GetStringRepresentation());
    }

    [Fact]
    public void Flags_are_counted_and_unknown_values_reported()
    {
        Assert.False(Doors.Left.HasMultipleFlags());
        Assert.True((Doors.Left | Doors.Roof).HasMultipleFlags());
        // The excepted flag is left out before counting: only Roof remains here, and nothing in
        // the next check.
        Assert.False((Doors.Left | Doors.Roof).HasMultipleFlagsExcept(Doors.Left));
        Assert.False(Doors.Left.HasAnyFlagExcept(Doors.Left));

        // Validation doesn't throw but adds a message to the list, and a defined value adds none.
        var errors = new List<string>();
        Task.Haul.ValidateEnumExists(errors);
        ((Task)7).ValidateEnumExists(errors);
        Assert.Equal([$"Enum '{typeof(Task).FullName}' does not contain value '7'"], errors);
    }

    [Fact]
    public void Dictionaries_give_what_they_have_or_make_it()
    {
        var stock = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 };
        // The factory's 5 is ignored for b, which exists, but stored for c. The lookups of d store
        // nothing, as the list after the overwrite shows.
        Assert.Equal(2, stock.GetOrAdd("b", () => 5));
        Assert.Equal(5, stock.GetOrAdd("c", () => 5));
        Assert.Equal(0, stock.GetIfExists("d"));
        Assert.Equal(7, stock.GetOrDefault("d", 7));
        Assert.Equal([("a", 1), ("b", 3), ("c", 5)],
            stock.AddRangeOverwrite(new Dictionary<string, int> { ["b"] = 3 }).Select(entry => (entry.Key, entry.Value)));
        stock.RemoveWhere(key => key == "a");
        stock.RemoveMatchingValue(value => value == 5);
        Assert.Equal(["b"], stock.Keys);

        var list = new HashList<string>();
        foreach (var name in new[] { "x", "y", "z" }) list.Add(name);
        list.Remove("y");
        // Removing y closes the gap, so z moves from index 2 to 1; an index kept across a removal
        // may point elsewhere.
        Assert.Equal((2, "z", false), (list.Count, list[1], list.Contains("y")));
    }
}
