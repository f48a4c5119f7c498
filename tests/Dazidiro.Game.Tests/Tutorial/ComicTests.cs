/*
 * Plays the animated comic in a running game and checks that it takes over the shown scene and
 * hides the HUD, then gives both back. Each test starts the show without awaiting it and then
 * advances game time itself. The second one loads a level meanwhile, to see what outlives the
 * change of yards.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

public sealed class ComicTests
{
    [Theory]
    [InlineData(0, 28, 32)]
    [InlineData(6, 1, 8)]
    public async Task It_plays_to_its_end_or_as_fast_as_one_taps_and_the_yard_is_back(int taps, int atLeast, int atMost)
    {
        await using var game = PlayedGame.Start();
        var (comic, scene, tree) = (game.Resolve<IAnimatedComicResolver>(), game.Resolve<Scene>(), game.Resolve<UiTree>());
        var before = game.Time.GetUtcNow();

        game.Do(() => comic.Show().Forget());
        game.Run(TimeSpan.FromSeconds(0.1));
        Assert.True(comic.IsShown);
        Assert.Equal(("Comic", 0f), (scene.Shown.Name, tree[UiLayer.Hud].Alpha));
        // Six taps with 0.65 seconds after each make 3.9 seconds, and the 0.1 before them makes 4,
        // inside the 1 to 8 allowed.
        for (var i = 0; i < taps; i++)
        {
            game.Tap("Comic/Skip");
            game.Run(TimeSpan.FromSeconds(0.65));
        }
        game.RunUntil(() => !comic.IsShown);

        Assert.InRange((game.Time.GetUtcNow() - before).TotalSeconds, atLeast, atMost);
        Assert.Equal((scene.Root, 1f), (scene.Shown, tree[UiLayer.Hud].Alpha));
    }

    [Fact]
    public async Task It_goes_on_while_another_yard_comes_behind_it_and_only_it_stays()
    {
        await using var game = PlayedGame.Start();
        var scene = game.Resolve<Scene>();
        var forgotten = scene.Root.Add(new SceneNode("Forgotten"));
        game.Do(() => game.Resolve<IAnimatedComicResolver>().Show().Forget());
        game.Run(TimeSpan.FromSeconds(0.1));
        var (picture, before) = (scene.Shown, game.Resolve<LevelScene>());

        game.Do(() => game.Resolve<ILevelManagementService>().TryLoadLevel(LevelId.Dazidiro_0, LoadingScreenType.WexelPeek).Forget());
        // The new yard's node has the same name as the old one, so only comparing the nodes
        // themselves tells that it has come.
        game.RunUntil(() => game.Resolve<Scene>().Root.Children.Any(node => node.Name == before.Node.Name && node != before.Node));

        Assert.Equal((false, true), (picture.IsDestroyed, forgotten.IsDestroyed));
    }
}
