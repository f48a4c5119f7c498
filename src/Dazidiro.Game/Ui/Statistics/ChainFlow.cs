/*
 * Turns the state of stations, trucks and bottleneck into a text and a FlowLink for each link of
 * the chain. Links is settled at construction, while the texts, the flags and the picture are
 * worked out from the models at each call, so a caller has to ask again to see a change. Draw
 * joins the pieces: the bottleneck flags and Output give the width, the place before or behind the
 * first narrow link gives the fill, and PiecesOf gives what drifts in it.
 */
using Dazidiro.Economy;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>What the links of the yard's chain can do and what is on its way there, as numbers and as a picture.</summary>
public sealed class ChainFlow(IBottleneckModel bottleneck, IAllStationsCollectionModel stations, ITruckArchetypeRegistry trucks,
    IStageCurrencyProvider currencies)
{
    const string EmptyTruck = "Picture.Truck.Empty";
    /// <summary>
    /// The gap between 0.55 and 0.78 keeps a narrow link visibly narrower than the others, however
    /// close their figures are.
    /// </summary>
    const float Narrowest = 0.3f, WidestNarrow = 0.55f, LeastWide = 0.78f; // of the whole chute
    /// <summary>
    /// Shares of the places in the chute that carry a piece: 1 fills them all, 0 leaves them empty.
    /// </summary>
    const float Flowing = 0.85f, HalfEmpty = 0.3f;

    /// <summary>In the order in which junk passes them.</summary>
    public IReadOnlyList<StationType> Links { get; } =
        [.. new[] { StationType.PickUp, StationType.Garage, StationType.DropOff, StationType.Recycle, StationType.Maintenance }
            .Where(type => stations[type].Count > 0)];

    double Waiting => trucks.Entities.Count(truck => truck.Get<DurabilityComponent>().IsBroken);

    /// <summary>Nothing runs before each link but the pit stops has a station.</summary>
    public bool IsAsleep => Links.Any(link => link != StationType.Maintenance && !HasOpenOne(link));

    /// <summary>
    /// Several links can be narrow at once, when the current bottleneck carries more than one flag.
    /// </summary>
    public bool IsTooNarrow(StationType link) => (bottleneck.CurrentBottleneck.Value & FlagsOf(link)).HasAnyFlagExcept(Bottleneck.None);

    public string Describe(StationType link) => link switch
    {
        StationType.DropOff =>
            $"{Numbers.Minified(stations[link].OfType<DropOffStationModel>().Sum(sorter => sorter.Amount))}/{Numbers.Minified(Output(link))}",
        StationType.Maintenance => Waiting > 0
            ? LocalizationService.Localize("Panel.Statistics.Maintenance.Waiting", Waiting) : LocalizationService.Localize("Panel.Statistics.Maintenance.Idle"),
        _ => $"{Numbers.MinifiedStat(Output(link))}/{LocalizationService.SuffixSeconds()}",
    };

    /// <summary>A link is drawn narrow only if it holds the others up. Before it everything is jammed, behind it the chute runs half empty.</summary>
    public FlowLink[] Draw()
    {
        // Equals Links.Count if nothing is narrow, which the fill below relies on.
        var firstNarrow = Links.TakeWhile(link => !IsTooNarrow(link)).Count();
        var best = Links.Where(IsRate).Max(Output);
        return [.. Links.Select((link, place) =>
        {
            var isNarrow = IsTooNarrow(link);
            // With outputs of 4000, 3000 and 1000 the shares are 1, 0.75 and 0.25; a narrow last
            // one is then drawn at 0.3 and a wide second one at 0.78. A link without a comparable
            // rate gets the narrowest or the full width.
            var share = best > 0 && IsRate(link) ? (float)(Output(link) / best) : isNarrow ? 0 : 1;
            var width = isNarrow ? Math.Clamp(share, Narrowest, WidestNarrow) : Math.Clamp(share, LeastWide, 1);
            // With the third of five links narrow, places 0 to 2 are full and 3 and 4 get 0.3. A
            // link without an open station stays empty in either case.
            var fill = !HasOpenOne(link) ? 0 : firstNarrow == Links.Count ? Flowing : place <= firstNarrow ? 1 : HalfEmpty;
            var pieces = PiecesOf(link);
            return link switch
            {
                StationType.Garage => new FlowLink(width, fill, pieces, isNarrow ? 84 : 128, isNarrow, HasLanes: true),
                StationType.DropOff => new(width, fill, pieces, isNarrow ? 40 : 62, isNarrow, HasLanes: true),
                StationType.Maintenance => new(width, Waiting > 0 ? Flowing : MathF.Min(fill, HalfEmpty), pieces, 132, HasLanes: true),
                _ => new(width, fill, pieces, IsNarrowest: isNarrow),
            };
        })];
    }

    static Bottleneck FlagsOf(StationType link) =>
        link == StationType.Garage ? Bottleneck.TruckTransferRate | Bottleneck.TruckTotalCapacity : link.ToBottleneck();

    /// <summary>What passes in a second can be compared; what a sorter holds cannot.</summary>
    static bool IsRate(StationType link) => link is StationType.PickUp or StationType.Garage or StationType.Recycle;

    /// <summary>
    /// Infinite values and NaN become 0, as they would spoil the maximum and the shares in Draw.
    /// </summary>
    double Output(StationType link) =>
        bottleneck.BottleneckCurrentValues[link == StationType.Garage ? Bottleneck.TruckTransferRate : link.ToBottleneck()].Value is var value
            && double.IsFinite(value) ? value : 0;

    string[] PiecesOf(StationType link)
    {
        var workshops = OpenOnes<IRecycleStationModel>(StationType.Recycle);
        string[] pieces = link switch
        {
            StationType.Garage => [.. OpenOnes<GarageStationModel>(link).Take(2).Select(garage => PictureKeys.Truck(garage.GarageArchetype, garage.Id))],
            StationType.Recycle => [.. workshops.Where(workshop => workshop.ItemName.Value is not null)
                .SelectMany(workshop => new[] { PictureKeys.Product(workshop.ItemName.Value!), currencies.GetPicture(CurrencyType.Cash) })],
            StationType.Maintenance => [EmptyTruck, EmptyTruck],
            _ => [.. workshops.Select(workshop => ModelKeys.Piece(workshop.RecycleType)).Distinct()],
        };
        // JunkFlow indexes into the pieces, so there has to be at least one. A single one is
        // doubled to give two lanes.
        return pieces.Length switch { 0 => [ModelKeys.Piece(RecycleType.Paper)], 1 => [pieces[0], pieces[0]], _ => pieces };
    }

    bool HasOpenOne(StationType link) => OpenOnes<IStationModel>(link).Any();

    IEnumerable<T> OpenOnes<T>(StationType type) => stations[type].Where(station => station.UnlockModel.IsUnlocked.Value).OfType<T>();
}
