using Dazidiro.Engine.Tweens;
using static Dazidiro.Ui.FloatersParticleLocation;

namespace Dazidiro.Ui;

/// <summary>How a particle springs out of its origin, circles a moment and flies to its goal. Times are seconds, lengths units.</summary>
public sealed record FloatersParticlesAnimationConfig
{
    public float RadiusFactor { get; init; } = 170;
    public float EndTargetRadius { get; init; } = 12;
    public float CircleDuration { get; init; } = 0.32f;
    public (float Min, float Max) CircleDurationRange { get; init; } = (0, 0.25f);
    public float MoveDuration { get; init; } = 0.45f;
    public (float Min, float Max) MoveDurationRange { get; init; } = (0, 0.2f);

    /// <summary>How long it circles and flies at once.</summary>
    public float InsertPosition { get; init; } = 0.1f;

    /// <summary>Side of its picture at the start, and factors of it.</summary>
    public float BaseSize { get; init; } = 52;
    public float ScaleUpEndValue { get; init; } = 1.35f;
    public float ScaleDownEndValue { get; init; } = 0.9f;

    /// <summary>Two that differ make a bend.</summary>
    public Ease XMoveEase { get; init; } = Ease.OutQuad;
    public Ease YMoveEase { get; init; } = Ease.OutBack;
    public Ease EndMoveEase { get; init; } = Ease.InCubic;
}

/// <summary>What flies for a currency, and from where to where if nobody says otherwise.</summary>
public sealed record ParticleMapping(ParticleType Type, string Sprite, int DefaultAmount, FloatersParticleLocation DefaultOriginPosition,
    FloatersParticleLocation DefaultTargetPosition)
{
    /// <summary>Pictures of sub types that look different.</summary>
    public IReadOnlyDictionary<int, string> SubItems { get; init; } = new Dictionary<int, string>();

    public FloatersParticlesAnimationConfig Animation { get; init; } = new();

    public string GetSprite(int subType) => SubItems.GetValueOrDefault(subType, Sprite);
}

public static class ParticlesConfig
{
    static readonly Dictionary<ParticleType, ParticleMapping> Mappings = new ParticleMapping[]
    {
        new(ParticleType.Cash, PictureKeys.Currency(CurrencyType.Cash), 10, Center, HudCash) { SubItems = AtEvent(CurrencyType.Cash) },
        new(ParticleType.PremiumCurrency, PictureKeys.Currency(CurrencyType.Premium), 8, Center, HudPremium),
        new(ParticleType.ManagerCurrency, PictureKeys.Currency(CurrencyType.ManagerCurrency), 8, Center,
        HudManagerCurrency) { SubItems = AtEvent(CurrencyType.ManagerCurrency) },
        new(ParticleType.SuperTruckCurrency, PictureKeys.Currency(CurrencyType.SuperTruckCurrency), 8, Center,
        HudSuperTruckCurrency) { SubItems = AtEvent(CurrencyType.SuperTruckCurrency) },
        new(ParticleType.InvestmentCurrency, PictureKeys.Currency(CurrencyType.InvestmentCurrency), 1, StationMilestoneReward,
        InvestmentsButton) { SubItems = AtEvent(CurrencyType.InvestmentCurrency) },
        new(ParticleType.CityCleanupCurrency, PictureKeys.Currency(CurrencyType.CityCleanupCurrency), 5, Center, FloatersParticleLocation.CityCleanupCurrency),
        new(ParticleType.CityCleanupPower, PictureKeys.Star, 8, Center, FloatersParticleLocation.CityCleanupPower),
        new(ParticleType.RngCurrency, PictureKeys.Currency(CurrencyType.RngCurrency), 3, Center, FloatersParticleLocation.RngCurrency),
        new(ParticleType.SeasonPassPoints, "Flat.Stamp.Star", 5, Center, SeasonPassProgressBar),
    }.ToDictionary(mapping => mapping.Type);

    public static ParticleMapping Get(ParticleType type) => Mappings[type];

    static Dictionary<int, string> AtEvent(CurrencyType type) => new() { [(int)StageId.Event_WildWest] = PictureKeys.Currency(type, atEvent: true) };
}
