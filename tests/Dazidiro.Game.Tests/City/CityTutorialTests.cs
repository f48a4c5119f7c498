/*
 * Follows the tutorials of the patrol and of the first battle in a game that is loaded from a
 * prepared profile. A first game writes the tutorial states, and a second one on the same profile
 * plays them through.
 */
using Dazidiro.Testing;
using Dazidiro.Tutorial;
using Dazidiro.Tutorial.Tests;
using Dazidiro.Ui;

namespace Dazidiro.City.Tests;

public sealed class CityTutorialTests
{
    [Fact]
    public async Task A_new_patrol_is_led_by_the_hand_and_the_first_heap_is_introduced()
    {
        using var profile = new TemporaryProfile();
        // This game is disposed at the end of the block, before the second one opens the same
        // profile.
        await using (var before = PlayedCity.Start(level: 8, profile.Path))
        {
            var known = before.Resolve<ITutorialCollectionPersistence>();
            // All count as done at first, so that no other tutorial gets in the way; then the two
            // under test are opened again.
            foreach (var id in Enum.GetValues<TutorialId>()) known[id].State.Value = TutorialExecutionState.Completed;
            foreach (var id in (ReadOnlySpan<TutorialId>)[TutorialId.CityCleanupPatrolPartTwo, TutorialId.CityCleanupBattle])
                known[id].State.Value = TutorialExecutionState.None;
        }

        await using var city = new PlayedCity(PlayedGame.Start(profile.Path, hasPlayer: true));
        city.Game.Run(TimeSpan.FromSeconds(5));
        city.Resolve<IPanelManagementService>().CloseAllPanels(); // an offer
        city.Enter();
        city.Game.Follow(TutorialId.CityCleanupPatrolPartTwo);
        Assert.True(city.State.CleanupProgress.Value > 0);

        city.Game.Run(TimeSpan.FromSeconds(15));
        city.GoToBattle();
        city.Game.Follow(TutorialId.CityCleanupBattle);
    }
}
