/*
 * Simulates a yard purchase by purchase: Run takes finished jobs, refreshes the bonus from
 * helpers, lets Choose pick a post, then jumps the clock to the moment its price is covered and
 * buys one level. Yard supplies prices and flow for the current levels, and Claim checks jobs
 * against levels and the totals that Count keeps up. Log and MilestoneTimes hold the result.
 * Rewards change Belongings in place, so passing the same object to the next player carries them
 * on.
 */
using static Dazidiro.Balance.Tool.Curves;

namespace Dazidiro.Balance.Tool;

/// <summary>What the player keeps from yard to yard.</summary>
sealed class Belongings
{
    public SortedSet<int> Managers { get; init; } = [];
    public SortedSet<int> Classics { get; init; } = [];
    public double Sandwiches { get; set; }
    public double Bolts { get; set; }
    public int MissionSlots { get; set; } = 1;

    /// <summary>
    /// The sets are spread into new ones, so a manager added to the copy does not appear in the
    /// source.
    /// </summary>
    public Belongings Copy() => new() { Managers = [.. Managers], Classics = [.. Classics], Sandwiches = Sandwiches, Bolts = Bolts,
        MissionSlots = MissionSlots };
}

/// <summary>One purchase, and how things stood after it.</summary>
sealed record Step(
    double Time, double Wait, double Idle, int Post, string Weakest, double Income, int[] Levels, Dictionary<string, double> Counts, int Spent);

/// <summary>A sensible player: buys what pays back soonest, does not save for long, and takes the jobs along.</summary>
sealed class Player
{
    readonly YardCurve curve;
    readonly GameBalanceData data;
    readonly ItemBook items;
    readonly Yard yard;
    readonly Belongings owned;
    readonly MissionsSheet.Row[] jobs;
    readonly bool isAlone; // no managers, workers, classics and projects
    readonly Queue<InvestmentsSheet.Row> projects;
    readonly int[] levels;
    readonly Dictionary<string, double> counts = new() { ["Collect"] = 0, ["Burn"] = 0, ["Maintenance"] = 0 };
    readonly Dictionary<int, double> openJobs = []; // and the count at which each began
    readonly HashSet<int> doneJobs = [];
    double cash, built;
    int spent;

    public Player(YardCurve curve, GameBalanceData data, ItemBook items, Belongings owned, MissionsSheet.Row[]? jobs = null, bool isAlone = false)
    {
        this.curve = curve;
        this.data = data;
        this.items = items;
        this.owned = owned;
        this.jobs = jobs ?? [];
        this.isAlone = isAlone;
        yard = new(curve, data);
        // The first station of each kind starts open at level 1, and so does its worker where
        // HasPost allows workers. HasPost reads curve and isAlone, so both must be set before
        // this.
        levels = [.. yard.Posts.Select(post => post.Id == 0 && HasPost(post) ? 1 : 0)];
        projects = new(data.InvestmentsSheet.Rows.Where(row => row.Dazidiro == curve.Id));
        cash = data.DazidirosSheet.Rows.First(row => row.Dazidiro == curve.Id).StartCash;
        foreach (var (type, _, _) in Junk) counts[type] = 0;
    }

    public double Time { get; private set; }

    /// <summary>1 and what projects and managers add.</summary>
    public double Bonus { get; private set; } = 1;

    public List<Step> Log { get; } = [];
    public List<double> MilestoneTimes { get; } = [];

    public Post[] Posts => yard.Posts;

    /// <summary>Plays until the last job is claimed, or for so many seconds.</summary>
    public Player Run(double until)
    {
        // The limit is checked before a purchase, so the last wait may carry Time past it. Without
        // jobs only the limit ends the loop.
        while (Time < until && (jobs.Length == 0 || doneJobs.Count < jobs.Length))
        {
            if (!isAlone)
            {
                // Claim comes before UseHelpers, so a manager won just now already counts in the
                // income below.
                Claim();
                UseHelpers();
            }
            var (income, links) = (Income(), yard.LinksAt(levels).Links);
            var (post, idle) = Choose(income);
            var price = yard.Posts[post].Prices[levels[post]];
            var wait = Math.Max(0, price - cash) / income;
            // The wait is spent at the old levels, so junk and counts are worked out before the
            // level goes up.
            var junk = yard.Flow(levels).Junk * wait;
            Time += wait;
            cash = cash + wait * income - price;
            Count(wait, income, junk, links);
            levels[post]++;
            // Levels and counts are copied because later purchases change them. Idle is capped at
            // the wait, as the post chosen may be affordable before its turn in the comparison of
            // all posts would suggest.
            Log.Add(new(Time, wait, Math.Min(idle, wait), post, links.Weakest, income, [.. levels], new(counts), spent));
        }
        return this;
    }

    void Count(double wait, double income, double junk, Links links)
    {
        // Workshops run for the seconds their junk takes at full speed, but no longer than the
        // wait: 300 junk at 10 a second is 30 busy seconds, so 2 batches for each open workshop.
        const double batchSeconds = 15;
        var garage = yard.IndexOf(StationType.Garage, 0);
        counts["Collect"] += wait * income;
        counts["Burn"] += junk;
        // One repair for every seven loads of the first garage: 1400 junk at a load of 100 makes
        // 2.
        counts["Maintenance"] += junk / yard.Posts[garage].Does[levels[garage]] / 7;
        for (var workshop = 0; workshop < yard.Count(StationType.Recycle); workshop++)
            if (levels[yard.IndexOf(StationType.Recycle, workshop)] > 0) counts[Workshops[workshop]] += Math.Min(wait, junk / links.Recycling) / batchSeconds;
    }

    bool HasPost(Post post) => !post.IsCrew || curve.Id > 0 && !isAlone; // workers come with the managers, in yard 1

    /// <summary>
    /// Every ten full levels of a station give one idea, so levels 25 and 9 give 2. Garages and
    /// workers give none, and ideas already spent are taken off.
    /// </summary>
    int Ideas() => yard.Posts.Select((post, i) => post.Kind != StationType.Garage && !post.IsCrew ? levels[i] / 10 : 0).Sum() - spent;

    double Income()
    {
        var hope = projects.Count > 0 && !isAlone ? ProjectBoost / 3 * Ideas() : 0; // an idea in hand counts, too
        return yard.Flow(levels).Cash * (Bonus + hope);
    }

    /// <summary>Builds projects, and adds up what they, managers and classics bring. Food keeps everybody on one level.</summary>
    void UseHelpers()
    {
        // Projects are built strictly in sheet order. In yard 0 a player with jobs builds none
        // before the third milestone.
        while (projects.Count > 0 && Ideas() >= projects.Peek().Cost && (curve.Id > 0 || MilestoneTimes.Count > 2 || jobs.Length == 0))
        {
            var project = projects.Dequeue();
            spent += project.Cost;
            built += project.IncomeBoost;
        }
        var fed = LevelFrom(owned.Sandwiches, owned.Managers.Count, 130);
        var oiled = LevelFrom(owned.Bolts, owned.Classics.Count, 700);
        // Starts again from 1 on every pass; adding to the old Bonus would count the same managers
        // over and over.
        Bonus = 1 + built;
        foreach (var manager in owned.Managers.Select(id => data.ManagersSheet.Rows[id]))
        {
            var rarity = Rarities.First(rarity => rarity.Name == manager.ManagerRarity);
            yard.Managers[(manager.ManagerType, manager.ManagerSubtype)] = rarity.Value * Math.Pow(1.005, fed);
            Bonus += rarity.ProfitBoost * Math.Pow(1.03, fed);
        }
        // Yard pairs these with the garages by position, so the best classic goes to garage 0 and
        // those beyond the number of garages drop out.
        yard.Classics = [.. owned.Classics.Select(id => data.SuperTrucksSheet.Rows[id].LoadCap * Math.Pow(1.03, oiled)).OrderDescending()];
    }

    /// <summary>
    /// Solves food per eater = price * (1.15^level - 1) for the level, which may be a fraction: 130
    /// food for one eater at price 130 gives about 4.96. With no eaters it divides by 1 instead of
    /// 0.
    /// </summary>
    static double LevelFrom(double food, int eaters, double price) => Math.Log(1 + food / Math.Max(1, eaters) / price) / Math.Log(1.15);

    /// <summary>
    /// The second case must stay above "Recycle" and the last one, as it goes by the component
    /// whatever the type. A type without a count measures 0.
    /// </summary>
    double Measure(MissionsSheet.Row job) => job.MissionType switch
    {
        "Unlock" or "UpgradeTo" => levels[PostOf(job)],
        _ when job.RequiredComponent == "InvestmentCurrency" => spent,
        "Recycle" => counts[job.RequiredComponent],
        _ => counts.GetValueOrDefault(job.MissionType),
    };

    int PostOf(MissionsSheet.Row job) => yard.IndexOf(Enum.Parse<StationType>(job.RequiredComponent.Replace("Station", "")), int.Parse(job.RequiredSubtype));

    /// <summary>Takes finished jobs and milestones, and hangs up the next ones.</summary>
    void Claim()
    {
        // Loops over a copy, since finished jobs are removed from openJobs on the way.
        foreach (var (i, start) in openJobs.ToArray())
        {
            var job = jobs[i];
            if (job.MissionType != "Upgrade" && Measure(job) - start < job.RequiredAmount) continue; // newcomers are trained at once
            openJobs.Remove(i);
            doneJobs.Add(i);
            Receive(job.RewardGameItemId, job.RewardAmount);
            // A milestone falls on each full group and on the very last job: 12 jobs in groups of
            // 5 give milestones at 5, 10 and 12.
            if (doneJobs.Count % curve.JobsForMilestone != 0 && doneJobs.Count != jobs.Length) continue;
            // The number of milestones reached so far is the ID of the next, so the row is looked
            // up before the time is added.
            var milestone = data.MissionMilestonesSheet.Rows.First(row => (row.DazidiroId, row.MilestoneId) == (curve.Id, MilestoneTimes.Count));
            MilestoneTimes.Add(Time);
            Receive(milestone.RewardId1, milestone.RewardAmount1);
            Receive(milestone.RewardId2, milestone.RewardAmount2);
            Receive(milestone.RewardId3, milestone.RewardAmount3);
        }
        var first = curve.JobsForMilestone * MilestoneTimes.Count;
        // Only jobs of the current group are hung up, as far as slots allow. Levels and spent
        // ideas are measured from zero, the other counts from where they stand now: a Collect job
        // for 200 opened at 500 is done at 700.
        for (var i = first; i < Math.Min(first + curve.JobsForMilestone, jobs.Length); i++)
            if (openJobs.Count < owned.MissionSlots && !openJobs.ContainsKey(i) && !doneJobs.Contains(i))
                openJobs[i] = jobs[i].MissionType is "Unlock" or "UpgradeTo" or "Spend" or "Upgrade" ? 0 : Measure(jobs[i]);
    }

    void Receive(int item, double amount)
    {
        // Cash stays in this yard, while all other rewards handled here go into owned. The sets
        // ignore a manager or truck that is already there, and a name that fits no branch changes
        // nothing.
        var name = items.NameOf(item);
        if (name == "Cash") cash += amount;
        else if (name == "CashMinutes") cash += amount * 60 * Income();
        else if (name == "Sandwiches") owned.Sandwiches += amount;
        else if (name == "Bolts") owned.Bolts += amount;
        else if (name == "MissionSlot") owned.MissionSlots += (int)amount;
        else if (name.StartsWith("Manager ")) owned.Managers.Add(int.Parse(name[8..]));
        else if (name.StartsWith("Truck ")) owned.Classics.Add(int.Parse(name[6..]));
        else if (name.EndsWith("Truck")) // luck, but fixed
            owned.Classics.UnionWith(
                data.SuperTrucksSheet.Rows.Where(row => row.Rarity + "Truck" == name && row.ID % 4 == MilestoneTimes.Count % 4).Select(row => row.ID));
    }

    /// <summary>What pays back soonest, among what is not far off. What a job asks for counts as a quick return.</summary>
    /// <returns>The post, and the seconds until anything at all could be bought.</returns>
    (int Post, double Idle) Choose(double income)
    {
        const double quickReturn = 60;
        var asked = openJobs.Keys.Select(i => jobs[i]).Where(job => job.MissionType is "Unlock" or "UpgradeTo").Select(PostOf).ToHashSet();
        // Grows from 30 seconds at the start to the full 900 after 29000 seconds of play.
        var patience = Math.Min(900, 30 + 0.03 * Time);
        (double Seconds, int Post)? best = null, soonest = null;
        for (var i = 0; i < levels.Length; i++)
        {
            var (post, level) = (yard.Posts[i], levels[i]);
            if (!HasPost(post) || level == MaxLevel || post.IsCrew && levels[yard.IndexOf(post.Kind, post.Id)] == 0) continue;
            var wait = Math.Max(0, post.Prices[level] - cash) / income;
            // Noted before the patience check, so there is a post to fall back on when everything
            // is too far off, and a figure for idle time.
            soonest = Sooner(soonest, (wait, i));
            if (wait > patience) continue;
            // Besides the next level, the next multiple of ten is tried, so a leap in output can
            // justify the levels before it: 14 looks at 15 and 20, but 19 only at 20.
            var leap = level == 0 ? 1 : level / 10 * 10 + 10;
            foreach (var target in leap == level + 1 ? [leap] : new[] { level + 1, leap })
            {
                var cost = post.Prices.AsSpan(level, target - level).ToArray().Sum();
                // Income reads levels, so the target is set for a moment and put back before
                // anything else looks.
                levels[i] = target;
                var gain = Income() - income;
                levels[i] = level;
                // Posts that bring nothing are skipped unless a job asks for them. With 200 cash,
                // income 10, cost 500 and gain 5 the score is 30 + 100 = 130 seconds; asked for by
                // a job it is 30 + 60 = 90.
                if (gain <= 0 && !asked.Contains(i)) continue;
                best = Sooner(best, (Math.Max(0, cost - cash) / income + (asked.Contains(i) ? quickReturn : cost / gain), i));
            }
        }
        return ((best ?? soonest)!.Value.Post, soonest!.Value.Seconds);
    }

    /// <summary>Of two that come at the same time, the first by name.</summary>
    (double, int) Sooner((double Seconds, int Post)? a, (double Seconds, int Post) b) =>
        a is not { } best || b.Seconds < best.Seconds || b.Seconds == best.Seconds && string.CompareOrdinal(NameOf(b.Post), NameOf(best.Post)) < 0 ? b : best;

    string NameOf(int post) => $"{yard.Posts[post].Kind}{yard.Posts[post].Id}{yard.Posts[post].IsCrew}";
}
