using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Testing;

namespace Dazidiro.Game.Tests.Cheats;

public class DebugSavegamesTests
{
    [Fact]
    public async Task A_tester_goes_back_to_his_quick_save()
    {
        await using var game = await PlayedGame.Start();
        game.Cheat("Savegames/Open Panel");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("CheatSavegames/QuickSave");
        game.Cheat("Unlockable Features/Unlock");
        Assert.True(HasShop(game));

        game.Tap("CheatSavegames/QuickLoad");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);

        Assert.False(HasShop(game));
        Assert.Null(game.Resolve<UiTree>().Find("CheatSavegames"));
    }

    static bool HasShop(PlayedGame game) => game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].IsUnlocked.Value;
}
