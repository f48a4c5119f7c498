using Dazidiro.Stats;
using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Balance.Tool;

/// <summary>A station, or the worker beside it: what each of its levels costs and does. Level 0 is not open yet.</summary>
sealed record Post(StationType Kind, int Id, bool IsCrew)
{
    public double[] Prices { get; } = new double[MaxLevel + 1];

    /// <summary>Junk a second that it loads, takes in or repairs, junk that it holds, or the load of a truck.</summary>
    public double[] Does { get; } = new double[MaxLevel + 1];

    /// <summary>Junk a second that a workshop recycles, or the speed of trucks.</summary>
    public double[] DoesToo { get; } = new double[MaxLevel + 1];
}

/// <summary>What could hold a yard up, as junk a second that each link of its chain could move.</summary>
readonly record struct Links(double Loading, double Unloading, double Recycling, double Repairing, double Hauling)
{
    public (string Name, double Junk)[] All =>
        [("loading", Loading), ("unloading", Unloading), ("recycling", Recycling), ("repairing", Repairing), ("hauling", Hauling)];

    public string Weakest => All.MinBy(link => link.Junk).Name;
}

/// <summary>
/// A yard in numbers. Prices and outputs come from the game's own stat engine; how trucks, queues and batches play together
/// is estimated, as the game needs minutes of driving to show it.
/// </summary>
sealed class Yard
{
    const double Dock = 2.5; // seconds to drive into a station: ten units of road at the fixed speed of 4
    const double LoadsUntilRepair = 7;

    readonly YardCurve curve;
    readonly Dictionary<(StationType, int, bool), int> indexes;

    public Yard(YardCurve curve, GameBalanceData data)
    {
        this.curve = curve;
        Posts =
        [
            .. from kind in Kinds from id in Enumerable.Range(0, Count(kind)) select new Post(kind, id, false),
            .. from kind in Kinds[..4] from id in Enumerable.Range(0, Count(kind)) select new Post(kind, id, true),
        ];
        indexes = Posts.Select((post, i) => (post, i)).ToDictionary(item => (item.post.Kind, item.post.Id, item.post.IsCrew), item => item.i);
        ReadLevels(data);
    }

    public Post[] Posts { get; }

    /// <summary>What a manager makes of his station.</summary>
    public Dictionary<(string Kind, int Id), double> Managers { get; } = [];

    /// <summary>What classics make of the load of a garage, the best first.</summary>
    public double[] Classics { get; set; } = [];

    public int Count(StationType kind) => kind == StationType.Garage ? curve.Garages.Length : curve.Stations[Array.IndexOf(Kinds, kind)];

    public int IndexOf(StationType kind, int id, bool isCrew = false) => indexes[(kind, id, isCrew)];

    /// <summary>Junk and cash a second: the weakest link, softened where others are close.</summary>
    public (double Junk, double Cash) Flow(int[] levels)
    {
        var (links, cash) = LinksAt(levels);
        var junk = curve.Traffic * Math.Pow(links.All.Sum(link => Math.Pow(link.Junk, -6)), -1 / 6d);
        return (junk, junk * cash);
    }

    /// <summary>The links, and the cash for a piece of junk.</summary>
    public (Links Links, double Cash) LinksAt(int[] levels)
    {
        double trucks = 0, total = 0;
        var loads = new double[curve.Garages.Length];
        for (var garage = 0; garage < loads.Length; garage++)
        {
            var post = IndexOf(StationType.Garage, garage);
            var count = curve.Garages[garage].Unlocks.Count(unlock => unlock <= levels[post]);
            loads[garage] = Posts[post].Does[levels[post]];
            trucks += count;
            total += count * loads[garage];
        }
        var ofClassics = loads.Zip(Classics, (load, factor) => load * factor).Where(load => load > 0).ToArray();
        total += ofClassics.Sum();
        trucks += ofClassics.Length;
        var load = total / trucks;

        var cranes = Outputs(levels, StationType.PickUp).Select(rate => Dock + load / rate).ToArray();
        var sorters = Outputs(levels, StationType.DropOff).Select(room => Dock + load / Math.Min(load / 4, room)).ToArray(); // emptied once a second
        var repairs = Outputs(levels, StationType.Maintenance).Select(rate => Dock + Math.Min(30, LoadsUntilRepair * load / rate)).ToArray();
        var firstGarage = IndexOf(StationType.Garage, 0);
        var driving = curve.Route / Posts[firstGarage].DoesToo[levels[firstGarage]] + repairs.FirstOrDefault() / LoadsUntilRepair;
        var gap = (driving + cranes[0] + sorters[0]) / trucks;

        var junk = Outputs(levels, StationType.Recycle)
            .Zip(Outputs(levels, StationType.Recycle, too: true), (take, burn) => take * burn / (take + burn)).ToArray();
        var cash = Open(levels, StationType.Recycle).Select(post => CashFor(Workshops[post.Id]));
        var recycling = junk.Sum();
        return (new(
            cranes.Sum(hold => load / hold), sorters.Sum(hold => load / hold), recycling,
            repairs.Length == 0 ? 1e99 : repairs.Sum(hold => LoadsUntilRepair * load / hold),
            total / (driving + SecondsServed(cranes, gap) + SecondsServed(sorters, gap))), junk.Zip(cash, (a, b) => a * b).Sum() / recycling);
    }

    static double CashFor(string junk) => Junk.First(type => type.Type == junk).Cash;

    /// <summary>Seconds that a truck spends at a group of stations: one comes after every gap and takes the newest that is free.</summary>
    static double SecondsServed(double[] holds, double gap)
    {
        double seconds = 0, left = 1;
        foreach (var hold in holds)
        {
            var share = Math.Min(left, gap / hold);
            seconds += share * hold;
            left -= share;
        }
        return seconds + left * holds[^1];
    }

    /// <summary>What the open stations of a kind do, with their workers and managers, newest first.</summary>
    IEnumerable<double> Outputs(int[] levels, StationType kind, bool too = false)
    {
        foreach (var post in Open(levels, kind))
        {
            var (station, crew) = (IndexOf(kind, post.Id), IndexOf(kind, post.Id, isCrew: true));
            double At(int index) => (too ? Posts[index].DoesToo : Posts[index].Does)[levels[index]];
            yield return (At(station) + At(crew)) * Managers.GetValueOrDefault((kind.ToString(), post.Id), 1);
        }
    }

    IEnumerable<Post> Open(int[] levels, StationType kind) => Posts.Where((post, i) => post.Kind == kind && !post.IsCrew && levels[i] > 0).Reverse();

    void ReadLevels(GameBalanceData data)
    {
        using var economy = new JunkyardEconomy((StageId)curve.Id, curve.Route, new ThrowingLogger(), data);
        var stats = economy.Resolve<IStatRegistry>();
        // The plan leaves out what the archetype of a garage adds: the player has it in reserve.
        for (var garage = 0; garage < curve.Garages.Length; garage++)
            economy.Resolve<IGarageStationDataStatsAllocator>().AllocateStationForElement(garage, nameof(TruckArchetype.None));
        for (var level = 1; level <= MaxLevel; level++)
        {
            foreach (var post in Posts) stats.UpdateOrRegisterStat(new(OwnerOf(post), post.Id, Level, Current), level);
            foreach (var post in Posts)
            {
                double Read(StatName name, StatCategory category) => economy.Read(new(OwnerOf(post), post.Id, name, category));
                var (first, second) = post.Kind switch
                {
                    StationType.DropOff => (Capacity, StatName.Any),
                    StationType.Maintenance => (post.IsCrew ? TransferRate : Durability, StatName.Any),
                    StationType.Recycle => (TransferRate, Burn),
                    StationType.Garage => (Capacity, Speed),
                    _ => (TransferRate, StatName.Any),
                };
                post.Prices[level] = Read(UpgradeCost, Current);
                post.Does[level] = Read(first, Current);
                if (second != StatName.Any) post.DoesToo[level] = Read(second, Current);
            }
        }
        foreach (var post in Posts)
            if (!post.IsCrew) post.Prices[0] = economy.UnlockPrice(post.Kind, post.Id);
    }

    static StatOwnerType OwnerOf(Post post) => post.IsCrew ? post.Kind.ToWorkerStatOwner() : post.Kind.ToStatOwnerType();

    sealed class ThrowingLogger : ILogger
    {
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace)
        {
            if (level >= LogLevel.Error) throw new InvalidDataException(string.Format(null, message, values ?? []));
        }
    }
}
