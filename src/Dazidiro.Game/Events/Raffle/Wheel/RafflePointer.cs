using Dazidiro.Engine.Interface;

namespace Dazidiro.Events;

/// <summary>Each peg of the wheel bends it until it slips off, with a tick, and springs back.</summary>
sealed class RafflePointer : Picture
{
    /// <summary>Degrees of the wheel for which a peg holds it.</summary>
    public const float Reach = 6.2f;

    const float MostBent = 24, SpringsBack = 260; // degrees, and in a second

    float bent;

    public RafflePointer() : base("Flat.Pointer", 150) => Origin = new(0.5f, 0.25f);

    /// <summary>The wheel has turned from one angle to another; its pegs are so many degrees apart.</summary>
    /// <returns>Whether a peg has slipped past.</returns>
    public bool Feel(float from, float to, float apart)
    {
        var hasTicked = PegsUntil(to) > PegsUntil(from);
        var touching = to - apart / 2 - MathF.Floor((to - apart / 2) / apart) * apart; // since the last peg was right below
        bent = MathF.Max(bent, hasTicked ? MostBent : touching < Reach ? MostBent * touching / Reach : 0);
        return hasTicked;

        float PegsUntil(float angle) => MathF.Floor((angle - apart / 2 - Reach) / apart);
    }

    protected override void OnLateUpdate()
    {
        Rotation = new(0, 0, -bent);
        bent = MathF.Max(0, bent - SpringsBack * Tree!.Clock.UnscaledDeltaTime);
    }
}
