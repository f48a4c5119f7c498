/*
 * Checks that a level which was left can be collected and no longer steers the game. Leave notes
 * the current level in a weak reference, goes away by the given route and waits until the next one
 * stands. Only after the last route is the memory collected and the list looked through.
 */
using System.Runtime.CompilerServices;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.App.Tests;

public class LeftLevelTests
{
    /// <summary>Else a long evening fills the memory, one junkyard after the other.</summary>
    [Fact]
    public async Task What_was_left_is_forgotten()
    {
        await using var game = PlayedGame.Start();
        var left = new List<WeakReference>();

        game.Cheat("Stages/StageId", "Stage_1");
        Leave(() => game.Cheat("Stages/Switch To"));
        Leave(() => game.Do(() => game.Resolve<ICityCleanupStageSwitchModel>().SwitchToCityCleanup().Forget()));
        Leave(() => game.Do(() => game.Resolve<ICityCleanupStageSwitchModel>().SwitchToDazidiro().Forget()));
        Leave(() => game.Do(game.Resolve<ISavegameStorageModel>().ResetLocal));
        GC.Collect();

        Assert.DoesNotContain(left, level => level.IsAlive);

        void Leave(Action way)
        {
            // Noted before the way is taken, since afterwards Resolve would give the new level.
            left.Add(Remember(game));
            way();
            // This second lets the switch begin; otherwise the wait below could end before the
            // loading screen is up.
            game.Run(TimeSpan.FromSeconds(1));
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.Run(TimeSpan.FromSeconds(5));
        }
    }

    [Fact]
    public async Task Nobody_is_led_out_of_the_game_that_he_has_chosen_by_the_one_that_he_has_left()
    {
        await using var game = PlayedGame.Start();
        // Held from the game that is about to be replaced; its late call below must not move the
        // new one.
        var left = game.Resolve<ILevelManagementService>();
        game.Do(game.Resolve<ISavegameStorageModel>().ResetLocal);
        game.Do(() => left.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek).Forget()); // as a battle that is lost
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        Assert.Equal(LevelId.Dazidiro_0, game.Resolve<ISceneManagementService>().ActiveLevel.Value);
    }

    /// <summary>Not in the test itself, whose own frame would hold it.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Remember(PlayedGame game) => new(game.Resolve<LevelScene>());
}
