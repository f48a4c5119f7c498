/*
 * Checks which failures LaunchException.For turns into an end of the game with a sentence for the
 * player, and for which it returns null.
 */
using Dazidiro.Desktop.Launch;
using Dazidiro.Frame;

namespace Dazidiro.Desktop.Tests;

public class LaunchExceptionTests
{
    /// <summary>
    /// In the first case the cause lies inside two other exceptions, and the sentence is expected
    /// to hold the first line of its message.
    /// </summary>
    public static TheoryData<Exception, string?> Failures => new()
    {
        { new LaunchFailedException(new AggregateException(new InvalidDataException("yard.json: a road is missing\nand more"))),
            "files is damaged or missing; mend it or fetch the game again: yard.json: a road is missing" },
        { new LaunchFailedException(new InvalidOperationException("Nobody is at home.")), "The game cannot start: Nobody is at home. Its log" },
        { new InvalidOperationException("A button is out of order"), null },
    };

    /// <summary>
    /// Without discovery enumeration the test runner need not serialise the exceptions to list the
    /// cases.
    /// </summary>
    [Theory, MemberData(nameof(Failures), DisableDiscoveryEnumeration = true)]
    public void Only_what_leaves_nothing_to_play_ends_the_game(Exception failure, string? sentence)
    {
        var end = LaunchException.For(failure);

        if (sentence is null) Assert.Null(end);
        else Assert.Contains(sentence, end!.Message);
    }
}
