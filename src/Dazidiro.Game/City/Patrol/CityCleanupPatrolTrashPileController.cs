/*
 * Plays the three pile steps of the patrol animation: enter, clean up, exit. Each step waits for
 * its event on the start bus and, when its motion is done, publishes the same event on the
 * completion bus, so whoever runs the sequence can go on. The steps share one pile node and one
 * dust emitter; Initialize must run first, since it creates the emitter and subscribes.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A pile slides in, junk flies from it onto the trucks, and nothing is left of it.</summary>
sealed class CityCleanupPatrolTrashPileController(
    CityCleanupCityBackgroundController city, ICityCleanupTruckCollectionModel crew, PatrolStationStateModel state, AnimationStartEventBus start,
    AnimationCompletionEventBus completion, CameraShakerView camera, GameClock clock, IDisposer disposer) : IInitializable
{
    /// <summary>
    /// A piece flies 0.5 s and a new one leaves each 0.06 s, so about eight are in the air at once.
    /// </summary>
    const float TrashPileMoveDuration = 0.5f, ShakeSeconds = 0.6f, PieceEvery = 0.06f, PieceSeconds = 0.5f;

    static readonly Vector3 SpawnPosition = new(75, 0, 1.5f), CleanupPosition = new(14, 0, 1.5f);
    static readonly EmitterStyle DustStyle = EmitterStyle.Dust with { Rate = 40, Spread = 8, StartSize = 1.6f, EndSize = 4.5f,
        Start = Rgba.Of(0xFBF6EA, 0.9f), End = Rgba.White.Fade(0) };

    readonly CancellationToken end = disposer.CreateCancellationTokenSource().Token;
    Emitter dust = null!;
    SceneNode? pile;

    public void Initialize()
    {
        // The dust hangs on the street at the cleanup spot and not on the pile, so it outlives
        // each pile.
        dust = city.Street.Add(new SceneNode("Dust") { LocalPosition = CleanupPosition }).Add(new Emitter(clock, DustStyle) { IsEmitting = false });
        start.ListenTo(PatrolAnimationEvent.TrashPileEnter).SubscribeBlind(() => EnterPile().Forget()).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.CleanupParticle).SubscribeBlind(() => Clean().Forget()).AddTo(disposer);
        start.ListenTo(PatrolAnimationEvent.TrashPileExit).SubscribeBlind(() => RemovePile().Forget()).AddTo(disposer);
    }

    async Task EnterPile()
    {
        var kind = Random.Shared.Next(5);
        // Clears a pile left from an earlier entry, so that no more than one stands on the street.
        pile?.Destroy();
        pile = CityStreet.Put(city.Street, ModelKeys.Pile((RecycleType)kind), SpawnPosition, scale: 0.74f);
        await pile.MoveTo(CleanupPosition, TrashPileMoveDuration);
        completion.Publish(PatrolAnimationEvent.TrashPileEnter);
    }

    /// <summary>Junk flies from the pile onto each bed until the first truck has unloaded.</summary>
    async Task Clean()
    {
        dust.IsEmitting = true;
        camera.Shake(ShakeSeconds);
        // Goes on while the resolving count has not fallen below the number of trucks. The crew is
        // read anew on each pass, as it may change during a wait, and the remainder deals pieces
        // out in turn: with four trucks, piece 5 goes to truck 1.
        for (var i = 0; state.TotalTruckCount > 0 && state.ResolvingDropOffStationCount >= state.TotalTruckCount && crew.Models.Count > 0; i++)
        {
            Fly(crew.Models[i % crew.Models.Count].Entity.Node.Position - city.Street.Position + new Vector3(-1, 2, 0), i);
            await Wait.Seconds(PieceEvery, end);
        }
        await Wait.Frames(1, end);
        dust.IsEmitting = false;
        dust.Burst(16);
        // Published without waiting for the last pieces, which finish their flight on their own.
        completion.Publish(PatrolAnimationEvent.CleanupParticle);
    }

    void Fly(Vector3 to, int number)
    {
        var from = CleanupPosition + new Vector3(0, 2, 0);
        var piece = CityStreet.PutPiece(city.Street, number, from);
        Change.Run(0f, 1f, PieceSeconds, t =>
        {
            // A straight line plus an arc that is zero at both ends and highest halfway: 22 * 0.5
            // * 0.5 = 5.5 units up.
            piece.LocalPosition = Vector3.Lerp(from, to, t) + new Vector3(0, 22 * t * (1 - t), 0);
            piece.LocalRotation = Quaternion.CreateFromYawPitchRoll(t * 6, number, t * 4);
        }).TieTo(piece).OnCompleted(piece.Destroy);
    }

    async Task RemovePile()
    {
        if (pile is null) return;
        await pile.ScaleTo(0, TrashPileMoveDuration).Ease(Ease.InBack);
        pile.Destroy();
        pile = null;
        completion.Publish(PatrolAnimationEvent.TrashPileExit);
    }
}
