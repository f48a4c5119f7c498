using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What the shop has for somebody who wants to earn more.</summary>
public interface IIncomeOffers
{
    /// <summary>The next radio; null when he has all of them, or no shop yet.</summary>
    IReadOnlyReactiveProperty<IncomeOffer?> Radio { get; }

    /// <summary>The event's prize; null everywhere else, and once he has it.</summary>
    IReadOnlyReactiveProperty<IncomeOffer?> Statue { get; }

    /// <summary>Whether managers can be found in boxes here.</summary>
    bool HasBoxes { get; }

    void OpenBoxes();
}

/// <param name="Factor">By which it multiplies the income.</param>
/// <param name="MakeButton">Makes the button that sells it, which ends with the scope.</param>
public sealed record IncomeOffer(int Factor, Func<IDisposer, UiNode> MakeButton);
