/*
 * Builds the rolling street and plays the pile's part of a cleanup on it. Initialize sets up
 * street and dust, then listens on the start bus: a pile enters, junk flies from it to the trucks,
 * the pile leaves. Each of these steps reports on the completion bus with the event that started
 * it, and the animation model waits there for the entry and the junk. How long the junk flies
 * depends on the station state, which the trucks' side changes.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The street that rolls past the crew, and the moment when it stands still because something lies there.</summary>
sealed class PatrolStage(
    LevelScene level, ICityCleanupPersistence persistence, ICityCleanupPatrolAnimationModel animation, ICityCleanupTruckCollectionModel crew,
    PatrolStationStateModel state, AnimationStartEventBus start, AnimationCompletionEventBus completion, CameraStand camera, GameClock clock,
    IDisposer disposer) : IInitializable
{
    /// <summary>
    /// A negative speed rolls the street towards lower x, so FarEnd is where tiles leave.
    /// </summary>
    const float HouseSpeed = -6, TileLength = 24, ShopLength = 13.8f, FarEnd = -90;
    const float TrashPileMoveDuration = 0.5f, ShakeSeconds = 0.6f, PieceEvery = 0.06f, PieceSeconds = 0.5f;

    static readonly Vector3 SpawnPosition = new(75, 0, 1.5f), CleanupPosition = new(14, 0, 1.5f);
    static readonly EmitterStyle DustStyle = EmitterStyle.Dust with { Rate = 40, Spread = 8, StartSize = 1.6f, EndSize = 4.5f,
        Start = Rgba.Of(0xFBF6EA, 0.9f), End = Rgba.White.Fade(0) };

    readonly CancellationToken end = disposer.CreateCancellationTokenSource().Token;
    /// <summary>
    /// Set in Initialize, before the handlers that use it are registered.
    /// </summary>
    SceneNode root = null!;
    Emitter dust = null!;
    /// <summary>
    /// The pile now on the street, or null once it has been removed.
    /// </summary>
    SceneNode? pile;

    /// <returns>What rolls; the street's own place is the parent of its node.</returns>
    public static ParallaxMovementController Build(SceneNode above, int corner, GameClock clock)
    {
        var root = CityStreet.Open(above, corner);
        SceneNode Tile(float x, float z) => root.Add(new SceneNode("Tile") { LocalPosition = new(x, 0, z) });
        // Nine tiles of 24 reach from -90 to 102, sixteen shops of 13.8 from -90 to 117; both rows
        // go beyond the spawn point at 75.
        SceneNode[] ground = [.. Enumerable.Range(0, 9).Select(i =>
        {
            var tile = Tile(FarEnd + i * TileLength, 0);
            // Hung on the root and not on the tile, so the ground stays put while marks and
            // furniture roll over it.
            CityStreet.Stand(root, "Street.Ground".In("City"), tile.LocalPosition); // looks the same wherever it is
            tile.Add(new SceneNode("Marks") { Model = "Street.Marks".In("City") });
            CityStreet.Furnish(tile, i, 0, park: true, isStatic: false);
            return tile;
        })];
        SceneNode[] shops = [.. Enumerable.Range(0, 16).Select(i =>
        {
            var tile = Tile(FarEnd + i * ShopLength, -20);
            tile.Add(new SceneNode("Shop") { Model = CityStreet.Shop(corner, corner + i * 3) });
            return tile;
        })];
        // Each row's limit lies half a piece beyond FarEnd: -102 for the ground, -96.9 for the
        // shops.
        return root.Add(new ParallaxMovementController([
            new(HouseSpeed, FarEnd - TileLength / 2, TileLength, ground), new(HouseSpeed, FarEnd - ShopLength / 2, ShopLength, shops),
        ], clock));
    }

    public void Initialize()
    {
        // The stage is read once here; the street built for it is not rebuilt by this class when
        // the stage changes.
        var street = Build(level.Node, persistence.CurrentStageId.Value + 1, clock);
        root = street.Node;
        // The atmosphere belongs to the scene, not to the street, so it is put back to noon at the
        // end; the root may have left its scene by then.
        disposer.OnDisposal(() => root.Scene?.Atmosphere = Atmosphere.Noon);
        dust = root.Add(new SceneNode("Dust") { LocalPosition = CleanupPosition }).Add(new Emitter(clock, DustStyle) { IsEmitting = false });
        animation.BackgroundSpeedModifier.Subscribe(speed => street.SpeedModifier = speed).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.TrashPileEnter).SubscribeBlind(() => EnterPile().Forget()).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.CleanupParticle).SubscribeBlind(() => Clean().Forget()).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.TrashPileExit).SubscribeBlind(() => RemovePile().Forget()).AddTo(disposer);
    }

    async Task EnterPile()
    {
        var kind = Random.Shared.Next(5);
        // Clears a pile that was left over, so that only one lies on the street.
        pile?.Destroy();
        pile = CityStreet.Put(root, ModelKeys.Pile((RecycleType)kind), SpawnPosition, scale: 0.74f);
        await pile.MoveTo(CleanupPosition, TrashPileMoveDuration);
        completion.Publish(PatrolAnimationEvent.TrashPileEnter);
    }

    /// <summary>Junk flies from the pile onto each bed until the first truck has unloaded.</summary>
    async Task Clean()
    {
        dust.IsEmitting = true;
        camera.Shake(ShakeSeconds);
        // Goes on while the full crew stands at the drop-off: with 3 trucks it runs at 3 and ends
        // at 2. An empty crew ends it too, which also keeps the modulo below from dividing by
        // zero.
        for (var i = 0; state.TotalTruckCount > 0 && state.ResolvingDropOffStationCount >= state.TotalTruckCount && crew.Models.Count > 0; i++)
        {
            // Pieces hang on the root, so the truck's world position is turned into one relative
            // to it.
            Fly(crew.Models[i % crew.Models.Count].Entity.Node.Position - root.Position + new Vector3(-1, 2, 0), i);
            await Wait.Seconds(PieceEvery, end);
        }
        // Even if the loop did not run once, completion comes a frame after the start.
        await Wait.Frames(1, end);
        dust.IsEmitting = false;
        dust.Burst(16);
        completion.Publish(PatrolAnimationEvent.CleanupParticle);
    }

    void Fly(Vector3 to, int number)
    {
        var from = CleanupPosition + new Vector3(0, 2, 0);
        // Runs through kinds 1 to 4 in turn; kind 0 is not thrown.
        var piece = CityStreet.Put(root, ModelKeys.Piece((RecycleType)(number % 4 + 1)), from, scale: 0.9f);
        Change.Run(0f, 1f, PieceSeconds, t =>
        {
            // A straight line plus an arc that is zero at both ends and highest halfway: 22 * 0.5
            // * 0.5 = 5.5.
            piece.LocalPosition = Vector3.Lerp(from, to, t) + new Vector3(0, 22 * t * (1 - t), 0);
            piece.LocalRotation = Quaternion.CreateFromYawPitchRoll(t * 6, number, t * 4);
        }).TieTo(piece).OnCompleted(piece.Destroy);
    }

    async Task RemovePile()
    {
        // Without a pile no completion is published; the animation model does not wait for the
        // exit.
        if (pile is null) return;
        await pile.ScaleTo(0, TrashPileMoveDuration).Ease(Ease.InBack);
        pile.Destroy();
        pile = null;
        completion.Publish(PatrolAnimationEvent.TrashPileExit);
    }
}
