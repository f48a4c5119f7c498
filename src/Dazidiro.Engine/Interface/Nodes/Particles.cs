/*
 * Simulates and paints short-lived particles, with the style giving their ranges and the node's
 * area their starting places. Play throws the burst and starts emission; each update then moves
 * what flies, drops what has expired and throws what the rate owes. Emission and flight end
 * separately, so the node keeps playing until its list is empty. Play, StopEmitting and Clear pass
 * down through directly nested emitters unless told otherwise.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

/// <summary>Throws particles from anywhere in its area. Emitters in it belong to the same effect.</summary>
public class Particles(ParticleStyle style) : UiNode
{
    readonly List<Particle> flying = [];
    /// <summary>
    /// Seconds emitted since Play, and the fraction of a particle carried over to the next update.
    /// </summary>
    float emitted, owed;

    public ParticleStyle Style { get; set; } = style;

    public bool IsEmitting { get; private set; }

    /// <summary>Emits, or something still flies.</summary>
    public bool IsPlaying => IsEmitting || flying.Count > 0;

    /// <summary>
    /// Restarts the timing but keeps what still flies, so repeated calls pile up bursts.
    /// </summary>
    public void Play(bool withChildren = true)
    {
        IsEmitting = true;
        emitted = owed = 0;
        for (var i = 0; i < Style.Burst; i++) Throw();
        if (withChildren)
            foreach (var child in Children)
                (child as Particles)?.Play();
    }

    /// <summary>What flies ends its flight.</summary>
    public void StopEmitting(bool withChildren = true)
    {
        IsEmitting = false;
        if (withChildren)
            foreach (var child in Children)
                (child as Particles)?.StopEmitting();
    }

    /// <summary>Nothing emits, nothing flies.</summary>
    public void Clear(bool withChildren = true)
    {
        StopEmitting(withChildren: false);
        flying.Clear();
        if (withChildren)
            foreach (var child in Children)
                (child as Particles)?.Clear();
    }

    protected override void OnDisabled() => Clear(withChildren: false);

    protected override void OnUpdate()
    {
        if (!IsPlaying) return;
        var seconds = Tree!.Clock.UnscaledDeltaTime;
        // Comes before throwing, so new particles keep age 0 until the next update.
        Fly(seconds);
        if (!IsEmitting) return;
        emitted += seconds;
        // At a rate of 30 and 0.05 seconds, 1.5 are owed: one is thrown and 0.5 waits.
        for (owed += Style.Rate * seconds; owed >= 1; owed--) Throw();
        // Without a rate only the burst counts, so emission ends at the first update, even with a
        // duration of 0.
        if (Style.Duration > 0 && emitted >= Style.Duration || Style.Rate == 0) IsEmitting = false;
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        var at = painter.State;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(flying))
        {
            var age = particle.Age / particle.Lifetime;
            // Pops up, flies, melts away.
            var side = particle.Size * MathF.Min(1, MathF.Min(age * 8, (1 - age) * 3));
            // Size is full from 1/8 to 2/3 of the lifetime; fading starts at 3/4.
            var color = particle.Color.Fade(MathF.Min(1, (1 - age) * 4));
            // Applied from left to right: turn round the particle's own origin, move within the
            // node, then the painter's incoming transform.
            painter.State.At = Matrix3x2.CreateRotation(particle.Angle) * Matrix3x2.CreateTranslation(particle.Position) * at.At;
            if (Style.Picture is not null) painter.Picture(Style.Picture, new(-side / 2, -side / 2, side, side), color);
            else painter.Shape(new(-side / 2, -side / 2, side, side * (1 + Style.Roundness) / 2), color, side / 2 * Style.Roundness);
        }
        painter.State = at;
    }

    void Fly(float seconds)
    {
        var particles = CollectionsMarshal.AsSpan(flying);
        foreach (ref var particle in particles)
        {
            particle.Age += seconds;
            // The floor of 0 keeps a long frame from reversing the flight: drag 2 over 0.6 seconds
            // would give -0.2.
            particle.Speed = (particle.Speed + Style.Gravity * seconds) * MathF.Max(0, 1 - Style.Drag * seconds);
            particle.Position += particle.Speed * seconds;
            particle.Angle += particle.Spin * seconds;
        }
        // Backwards, because the last particle fills the gap and has already been checked; order
        // is not kept.
        for (var i = flying.Count - 1; i >= 0; i--)
            if (flying[i].Age >= flying[i].Lifetime)
            {
                flying[i] = flying[^1];
                flying.RemoveAt(flying.Count - 1);
            }
    }

    void Throw()
    {
        // Direction -90 with spread 60 gives -120 to -60 degrees.
        var direction = (Style.Direction + (Any() - 0.5f) * Style.Spread) * MathF.PI / 180;
        flying.Add(new()
        {
            Position = new Vector2(Any(), Any()) * LayoutSize,
            Speed = new Vector2(MathF.Cos(direction), MathF.Sin(direction)) * Between(Style.Speed),
            Size = Between(Style.Size),
            Lifetime = Between(Style.Lifetime),
            Color = Style.Colors[Random.Shared.Next(Style.Colors.Length)],
            Angle = Style.Spin == 0 ? 0 : Any() * MathF.Tau,
            Spin = (Any() * 2 - 1) * Style.Spin * MathF.PI / 180,
        });
    }

    static float Any() => Random.Shared.NextSingle();
    static float Between((float Min, float Max) range) => float.Lerp(range.Min, range.Max, Any());

    struct Particle
    {
        public Vector2 Position, Speed;
        public float Size, Age, Lifetime, Angle, Spin;
        public Rgba Color;
    }
}
