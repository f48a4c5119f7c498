/*
 * Draws a small panel of live figures at the left edge for debugging. The constructor ties each
 * figure to a reactive value and, where there is one, to its bottleneck flags; OnUpdate then
 * rewrites the whole text in each frame. The colour depends on what a figure remembers from the
 * frame before, so the figures have to be asked regularly.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>What the yard manages, over the game: green what has just grown, yellow what holds up the rest.</summary>
public sealed class YardFigures : Row
{
    const double FreshSeconds = 2;

    readonly IBottleneckModel bottleneck;
    readonly Label label = new("", ConsoleStyle.Text);
    readonly TextBuffer text = new(640); // it is written in every frame
    readonly Figure[] figures;

    public YardFigures(
        IBottleneckModel bottleneck, IStageActiveCashCalculationModel activeCash, IStatListenerRegistry stats, ICurrentStage currentStage)
    {
        this.bottleneck = bottleneck;
        (Name, Anchor, Position, Padding) = ("YardFigures", Anchor.Left, new(UiStyle.ScreenMargin, 0), new(16, 8));
        (Radius, Gradient, TakesTouches) = (18, ConsoleStyle.Panel, false);
        Add(label);

        var links = bottleneck.BottleneckCurrentValues;
        StatId paid = new(StatOwner.IdleCash, (int)currentStage.CurrentId.Value, StatNames.IdleCash.CashPerSecond, StatCategories.IdleCash.Recyclers);
        // Cash per second divided by junk per second is the price of a piece: 300 over 60 gives 5.
        // While nothing is recycled it shows 0 instead of dividing by zero.
        var price = stats.RegisterListener(paid).ValueOrZero().CombineLatest(links[Bottleneck.Recycle], (cash, junk) => junk > 0 ? cash / junk : 0);
        // The order here is the order on screen. Trucks carry two flags, and either one marks
        // them; the last two figures have none and so never turn yellow.
        figures =
        [
            new(StatisticType.PickUpTransferRate, links[Bottleneck.PickUp], Bottleneck.PickUp),
            new(StatisticType.TruckTotalTransferRate, links[Bottleneck.TruckTransferRate], Bottleneck.TruckTransferRate | Bottleneck.TruckTotalCapacity),
            new(StatisticType.DropOffCapacity, links[Bottleneck.DropOff], Bottleneck.DropOff),
            new(StatisticType.RecycleBurnRate, links[Bottleneck.Recycle], Bottleneck.Recycle),
            new(StatisticType.TrashPrice, price.ToReactiveProperty().AddTo(Lifetime)),
            new(StatisticType.IdleCashPerSecond, activeCash.ActiveCashPerSecond),
        ];
    }

    protected override void OnUpdate()
    {
        text.Clear();
        foreach (var figure in figures)
        {
            if (text.CurrentIndex > 0) text.NewLine();
            text.Span(figure.Sign).Space().Span(ColourOf(figure))
                .ExponentialSuffixed(figure.Value.RoundSafe(1), round: false, thresholdDigitsCount: 3, showDecimalZeroes: 0)
                .Span(StringExtensions.GetColorTagClose());
            if (figure.IsRate) text.Append('/').Term("Suffix.Seconds");
        }
        // The buffer is longer than the text, so only the part written in this frame is passed on.
        label.SetText(text.Buffer.AsSpan(0, text.CurrentIndex));
    }

    /// <summary>
    /// Growth is asked first and wins over the bottleneck. HasGrown also stores the value for the
    /// next comparison, so it must run even for a figure that is held up.
    /// </summary>
    string ColourOf(Figure figure) => figure.HasGrown(Tree!.Clock.UnscaledTime) ? Colour.Grown
        : (bottleneck.CurrentBottleneck.Value & figure.Link) != Bottleneck.None ? Colour.Narrow : Colour.Usual;

    static class Colour
    {
        public const string Grown = $"<color={InlineTextColor.Upgrade}>", Narrow = $"<color={InlineTextColor.Yellow}>", Usual = "<color=#FFFFFF>";
    }

    sealed class Figure(StatisticType type, IReadOnlyReactiveProperty<double> value, Bottleneck link = Bottleneck.None)
    {
        /// <summary>
        /// Negative infinity makes the time since the last growth infinite, so nothing starts out
        /// green.
        /// </summary>
        double last, grownAt = double.NegativeInfinity;

        public string Sign { get; } = InLineSprite.ToInLineSprite(type);
        public bool IsRate => type is not (StatisticType.TrashPrice or StatisticType.DropOffCapacity);
        public Bottleneck Link => link;
        public double Value => value.Value;

        /// <summary>
        /// If the value rises from 40 to 42 at second 10, this is true until just before second 12.
        /// A further rise starts the time afresh, while a fall leaves it running. Call it once a
        /// frame, as it changes the state.
        /// </summary>
        public bool HasGrown(double now)
        {
            if (last > 0 && Value > last) grownAt = now; // at first none is known
            last = Value;
            return now - grownAt < FreshSeconds;
        }
    }
}
