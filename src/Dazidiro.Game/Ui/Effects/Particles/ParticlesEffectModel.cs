/*
 * Turns a request for flying currency into one throw of the view. The type's mapping gives
 * picture, goal and usual origin, and an override pushed beforehand replaces that origin for one
 * play. From the throw until the first arrival the type counts as playing, as does every type
 * while the held task is unfinished.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class ParticlesEffectModel(FloatersParticlesEffectView view, IFloatersParticleLocationsProvider locations, UiTree tree) : IParticlesEffectModel
{
    readonly Dictionary<ParticleType, Queue<Vector2?>> originOverrides = []; // in window pixels
    readonly HashSet<ParticleType> playing = [];
    Task countersHeld = Task.CompletedTask;

    public int MaximumParticles => 20;

    public bool IsParticleTypePlaying(ParticleType type) => playing.Contains(type) || !countersHeld.IsCompleted;
    public void HoldCounters(Task until) => countersHeld = until;

    /// <summary>
    /// A place that is gone is queued as null all the same: it uses up its turn, and that play
    /// falls back to the usual origin.
    /// </summary>
    public void PushParticlesOriginOverride(ParticleType type, ScreenAnchor origin) =>
        originOverrides.AddOrGet(type).Enqueue(origin.IsThere ? origin.In(tree) : null);

    public void PlayParticles(ParticleType type, int subType) => PlayParticles(type, subType, ParticlesConfig.Get(type).DefaultAmount, null);

    public void PlayDefaultParticles(ParticleType type, double amount, Action? onGoalReached) => PlayParticles(type, subType: 0, amount, onGoalReached);

    public void PlayParticles(ParticleType type, int subType, double amount, Action? onGoalReached)
    {
        var mapping = ParticlesConfig.Get(type);
        var origin = originOverrides.GetValueOrDefault(type)?.TryDequeue(out var queued) == true && queued is { } place
            ? place
            : locations.GetFloatersParticleEffectLocation(mapping.DefaultOriginPosition).In(tree);
        var target = locations.GetFloatersParticleEffectLocation(mapping.DefaultTargetPosition);
        playing.Add(type);
        SoundEffectService.Play(SoundEffectId.CashGainPop);
        // Amounts of 0.4, 7.9 and 5000 make 1, 7 and 20 particles. Cutting at the maximum before
        // the cast keeps huge doubles out of int.
        view.Throw(mapping.GetSprite(subType), Math.Max(1, (int)Math.Min(amount, MaximumParticles)), origin, target, mapping.Animation, () =>
        {
            // Remove succeeds once, so particles after the first stay silent unless the type was
            // thrown again meanwhile.
            if (playing.Remove(type)) SoundEffectService.Play(SoundEffectId.CashGainCollect);
            onGoalReached?.Invoke();
        });
    }
}
