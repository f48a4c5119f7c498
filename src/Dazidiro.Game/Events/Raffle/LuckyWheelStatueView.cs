/*
 * Puts a sign over the raffle stand in the yard, which opens the wheel's panel and shows the
 * tickets against the cost of a turn.
 */
using System.Numerics;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Levels;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The raffle stand in the yard. A tap leads to its wheel.</summary>
public sealed class LuckyWheelStatueView(
    LevelWorld level, YardOverlay overlay, IOpenPanelService panels, IStageCurrencyProvider currencies, IRngModel rngModel) : IInitializable
{
    const string Stand = "RaffleStand";

    public void Initialize()
    {
        // Without a stand, or with one that has no place, there is no sign; of several places the
        // first counts.
        if (level.Plan.Scenery.Values.SelectMany(items => items).FirstOrDefault(item => item.Model == Stand)?.At is not [var place, ..]) return;
        // The plan is flat: its Y becomes the depth, and Height goes between.
        var sign = overlay.Marks.Add(new RaffleSign(new Vector3(place.At.X, place.Height, place.At.Y)));
        sign.Button.OnClickAsObservable().Subscribe(panels.OpenPanel<LuckyWheelPanelView>).AddTo(sign.Lifetime);
        currencies[CurrencyType.RngCurrency].Amount.Subscribe(tickets => sign.Show(tickets, rngModel.RngCostPerTurn)).AddTo(sign.Lifetime);
    }
}
