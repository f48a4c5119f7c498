using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Objects;

/// <summary>Gives off smoke, steam or sparkles where its node is. What has left it stays behind when the node moves on.</summary>
public sealed class Emitter(GameClock clock, EmitterStyle style) : Component
{
    readonly List<Puff> puffs = [];
    float owed;

    public EmitterStyle Style { get; set; } = style;

    /// <summary>Stops or starts giving off; what flies ends its flight.</summary>
    public bool IsEmitting { get; set; } = true;

    public ReadOnlySpan<Puff> Puffs => CollectionsMarshal.AsSpan(puffs);

    /// <summary>So many more at once.</summary>
    public void Burst(int count)
    {
        for (var i = 0; i < count; i++) Emit();
    }

    public void Clear() => puffs.Clear();

    protected override void OnDisabled() => Clear();

    protected override void OnUpdate()
    {
        var seconds = clock.DeltaTime;
        foreach (ref var puff in CollectionsMarshal.AsSpan(puffs))
        {
            puff.Age += seconds / puff.Lifetime;
            puff.Velocity.Y -= Style.Gravity * seconds;
            puff.Position += puff.Velocity * seconds;
        }
        for (var i = puffs.Count - 1; i >= 0; i--)
        {
            if (puffs[i].Age < 1) continue;
            puffs[i] = puffs[^1];
            puffs.RemoveAt(puffs.Count - 1);
        }
        if (!IsEmitting) return;
        for (owed += Style.Rate * seconds; owed >= 1; owed--) Emit();
    }

    void Emit() => puffs.Add(new()
    {
        Position = Node.Position,
        Velocity = Vector3.Transform(Style.Velocity, Node.Rotation) + new Vector3(Any(), Any(), Any()) * Style.Spread,
        Lifetime = Style.Lifetime * (1 + Any() * 0.3f),
    });

    static float Any() => Random.Shared.NextSingle() * 2 - 1;

    /// <summary>One dot on its way.</summary>
    public struct Puff
    {
        internal Vector3 Velocity;
        internal float Lifetime;

        public Vector3 Position { get; internal set; }

        /// <summary>0 is new, 1 is gone.</summary>
        public float Age { get; internal set; }
    }
}
