/*
 * Unlocks every feature in a running game, then per call replaces each offer by a copy with the
 * next version and runs the frame that has to digest them all.
 */
using Dazidiro.Common;
using Dazidiro.Engine.Time;
using Dazidiro.Shop;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>New versions of all offers come in one frame, while the player is doing something else.</summary>
sealed class ShopBenchmark : Benchmark
{
    public override string Name => "Shop: all offers change in one frame";

    public override Action Prepare()
    {
        var game = PlayedGame.Start();
        foreach (var feature in Enum.GetValues<FeatureId>()) game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock);
        game.Run(TimeSpan.FromSeconds(1));
        var offers = game.Resolve<IRemoteShopBackendRepository>();
        var frame = FrameLoop.LengthOf(1);
        return () =>
        {
            game.Do(() =>
            {
                // Goes through a copy, because Replace changes the collection. The higher version
                // makes each offer differ from the stored one.
                foreach (var offer in offers.Packages.ToArray()) offers.Replace(offer with { Version = offer.Version + 1 });
            });
            game.Run(frame);
        };
    }
}
