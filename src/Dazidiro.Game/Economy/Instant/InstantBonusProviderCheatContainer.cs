/*
 * Makes the instant offers it is given appear at once, at the push of a debug button.
 */
using System.ComponentModel;

namespace Dazidiro.Economy;

[Category("Instant Bubbles")]
public sealed class InstantBonusProviderCheatContainer(IReadOnlyList<ICheatInstantCurrencyPanelModel> offers) : ICheatContainer
{
    [DisplayName("Show Instant Bubble")] public void ShowAdBubble()
    {
        foreach (var offer in offers) offer.ForceAvailability();
    }
}
