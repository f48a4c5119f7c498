/*
 * Says how little and how much of each kind of item there can be. GameItemMaxAmountResolver makes
 * one provider for each GameItemType when it is created and passes every question on to it; the
 * item models ask it whenever they check or change an amount. The providers here all start at 0
 * and ignore the sub type, so the limit holds for each sub type by itself.
 */
namespace Dazidiro.Inventory;

/// <summary>Between which amounts the items of one kind must stay.</summary>
public interface IGameItemAmountConstraintProvider
{
    GameItemType GameItemType { get; }
    double GetMinAmount(int subType);
    double GetMaxAmount(int subType);
}

public class UpperLimitGameItemAmountConstraintModel(GameItemType gameItemType, double maxAmount) : IGameItemAmountConstraintProvider
{
    public GameItemType GameItemType => gameItemType;
    public double GetMinAmount(int subType) => 0;
    public double GetMaxAmount(int subType) => maxAmount;
}

/// <summary>
/// The limit is the greatest finite double, so an amount that has overflowed to infinity still lies
/// above it.
/// </summary>
public sealed class DefaultGameItemAmountConstraintModel(GameItemType gameItemType) : UpperLimitGameItemAmountConstraintModel(gameItemType, double.MaxValue);

/// <summary>One has it or not.</summary>
public sealed class SingleGameItemAmountConstraintModel(GameItemType gameItemType) : UpperLimitGameItemAmountConstraintModel(gameItemType, 1);

public interface IGameItemAmountConstraintResolver
{
    double GetMinAmount(GameItemType gameItemType, int subType);
    double GetMaxAmount(GameItemType gameItemType, int subType);
}

public sealed class GameItemMaxAmountResolver : IGameItemAmountConstraintResolver
{
    const double MissionSlots = 3;

    /// <summary>
    /// Enum.GetValues repeats a value that has two names, and without Distinct ToDictionary would
    /// throw on the second one. A number outside the enum gets no provider, so asking for its
    /// limits throws.
    /// </summary>
    readonly Dictionary<GameItemType, IGameItemAmountConstraintProvider> maxAmountProviders =
        Enum.GetValues<GameItemType>().Distinct().Select(CreateMaxAmountModel).ToDictionary(kind => kind.GameItemType);

    public double GetMinAmount(GameItemType gameItemType, int subType) => maxAmountProviders[gameItemType].GetMinAmount(subType);
    public double GetMaxAmount(GameItemType gameItemType, int subType) => maxAmountProviders[gameItemType].GetMaxAmount(subType);

    /// <summary>
    /// A new kind falls through to the last case and has practically no limit. If one can only have
    /// it or not, it must be named here.
    /// </summary>
    static IGameItemAmountConstraintProvider CreateMaxAmountModel(GameItemType type) => type switch
    {
        GameItemType.MissionSlot => new UpperLimitGameItemAmountConstraintModel(type, MissionSlots),
        GameItemType.DialogTrigger or GameItemType.NoAdsPermanent or GameItemType.PermanentBoost or GameItemType.EventStatue or GameItemType.SeasonPassTicket =>
            new SingleGameItemAmountConstraintModel(type),
        _ => new DefaultGameItemAmountConstraintModel(type),
    };
}
