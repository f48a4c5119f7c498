/*
 * Turns a simulated run through one yard into its jobs and milestone rewards. Write lets a Player
 * play the yard, AddJobs cuts the log into one stretch for each job and asks for something done in
 * that stretch, and AddMilestones adds the rewards from fixed tables. Both append to the sheets in
 * data. What has been asked for so far is kept only within one AddJobs call, so each yard starts
 * afresh.
 */
using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>The jobs of a yard follow a good player's own way, in his order: one plays it without jobs, and they ask for what he did.</summary>
sealed class JobSheets(GameBalanceData data, ItemBook items)
{
    const int LastYard = 4;

    public void Write(YardCurve yard, Belongings owned)
    {
        // Yard 0 plans 52 minutes with a reach of 1.25, so the run lasts 3900 seconds. The player
        // gets a copy of the belongings, as this run only serves to plan the jobs.
        var player = new Player(yard, data, items, owned.Copy()).Run(yard.Minutes * 60 * yard.Reach);
        AddJobs(yard, player);
        // Cards and MilestoneBoxes are indexed by yard id, which for the event yard would be far
        // out of range.
        if (!yard.IsEvent) AddMilestones(yard);
    }

    void AddJobs(YardCurve yard, Player player)
    {
        var (posts, log) = (player.Posts, player.Log);
        // Stations in the order in which they opened: those open in the first step, then the
        // others as the log first touches them. A crew post counts as its station.
        var stations = log[0].Levels.Select((level, post) => (level, post)).Where(open => open.level > 0).Select(open => open.post)
            .Concat(log.Select(step => step.Post)).Select(post => StationOf(posts[post])).Distinct().ToArray();
        // The level that jobs have asked for so far; a station is missing until its unlock job.
        var asked = new Dictionary<(StationType Kind, int Id), int>();
        var spent = 0;
        // The power 1.5 puts early jobs close together: job 15 of 30 falls at 35 % of the run, not
        // at half. If no step is that early, the first one stands in.
        Step Seen(int job) => log.FindLast(step => step.Time <= log[^1].Time * Math.Pow((double)job / yard.Jobs, 1.5)) ?? log[0];

        for (var i = 0; i < yard.Jobs; i++)
        {
            var (before, after) = (Seen(i), Seen(i + 1));
            int LevelIn(Step step, (StationType Kind, int Id) station) =>
                step.Levels[Array.FindIndex(posts, post => StationOf(post) == station && !post.IsCrew)];
            int LevelOf((StationType Kind, int Id) station) => LevelIn(after, station);
            // Beginners buy what is new as soon as they can, so the first jobs ask for it a little earlier.
            var soon = yard.Id == 0 && i < yard.JobsForMilestone ? Seen(i + 2) : after;
            double More(string count) => after.Counts[count] - before.Counts[count];
            // Stations that open in the same stretch wait here and get one unlock job after
            // another.
            var opened = stations.Where(station => !asked.ContainsKey(station) && LevelIn(soon, station) > 0).ToArray();
            // The default of 99 lies above MaxLevel, so a station without an unlock job comes out
            // negative. It is then never chosen, and asked is not read for a key that it lacks.
            // Among the others, the one whose new levels raised income most wins.
            var grown = posts.Where(post => !post.IsCrew).Select(StationOf)
                .Select(station => (Levels: LevelOf(station) - asked.GetValueOrDefault(station, 99), Station: station))
                .OrderByDescending(growth => growth.Levels > 0 ? Gain(log, posts, growth.Station, asked[growth.Station], after.Time) : 0).First();
            // Even jobs ask for levels. Odd ones take turns: job 1 Collect, 3 Recycle, 5 Burn, 7
            // Maintenance, 9 Collect again.
            var turn = i % 2 == 0 ? "UpgradeTo" : new[] { "Collect", "Recycle", "Burn", yard.Id > 0 ? "Maintenance" : "Recycle" }[i / 2 % 4];
            // The card of the milestone just reached. Yard 1 has 6 jobs for each, so job 6 trains
            // Manager 4. Names without a number, such as RareManager, do not split in two and lead
            // to no such job.
            var newcomer = i > 0 && i % yard.JobsForMilestone == 0 && !yard.IsEvent ? Cards[yard.Id][i / yard.JobsForMilestone - 1].Split(' ') : [];

            var job = new MissionsSheet.Row { DazidiroId = yard.Id, Id = i, RequiredSubtype = "Any" };
            if (newcomer.Length == 2) // a new face, and then a job to train it
                (job.MissionType, job.RequiredAmount, job.RequiredComponent, job.RequiredSubtype) =
                    ("Upgrade", 2, newcomer[0] == "Truck" ? "SuperTruck" : newcomer[0], "0");
            else if (opened.Length > 0)
            {
                // In the very first yard Marga opens all of the first ones with the player, so only one job is already done.
                foreach (var station in yard.Id == 0 && i == 0 ? opened : opened[..1]) asked[station] = 1;
                AskFor(job, "Unlock", 1, opened[0]);
            }
            else if (after.Spent > spent && i % 4 == 3 && (yard.Id > 0 || i > 14)) // projects open with job 14 of yard 0
            {
                // The job names the total spent so far, not what was added since the last one.
                spent = after.Spent;
                (job.MissionType, job.RequiredAmount, job.RequiredComponent) = ("Spend", spent, "InvestmentCurrency");
            }
            else if (turn == "UpgradeTo" && grown.Levels > 0)
            {
                // This brings asked up to the level at the end of the stretch: 5 asked and 9
                // reached gives a job for level 9, not for 4 more.
                asked[grown.Station] += grown.Levels;
                AskFor(job, turn, asked[grown.Station], grown.Station);
            }
            else if (turn is "Collect" or "Burn" or "Maintenance" && More(turn) >= 2)
                (job.MissionType, job.RequiredAmount, job.RequiredComponent) = (turn, Math.Floor(Nice(More(turn))), turn == "Collect" ? "Cash" : "Any");
            else
            {
                // Also catches turns with too little to ask for. The junk with the largest
                // increase wins, and the amount is at least 2.
                var junk = Workshops[..yard.Stations[2]].MaxBy(More)!;
                (job.MissionType, job.RequiredAmount, job.RequiredComponent) = ("Recycle", Math.Max(2, Math.Round(More(junk))), junk);
            }
            (job.RewardGameItemId, job.RewardAmount) = RewardOf(yard, i, before.Income);
            data.MissionsSheet.Rows.Add(job);
        }
    }

    (int Item, double Amount) RewardOf(YardCurve yard, int job, double income)
    {
        if (yard.Id == LastYard && job == yard.Jobs - 1) return (items["Finale"], 1);
        // In yard 0 the integer division turns 0, 1, 2 into 0, 0, 2: cash twice, then marbles.
        var (prefix, turn) = (yard.IsEvent ? "Event" : "", yard.Id > 0 ? job % 3 : job % 3 / 2 * 2); // no sandwiches in yard 0
        return turn switch
        {
            0 => (items[prefix + "Cash"], Nice(income * 12)),
            1 when yard.IsEvent => (items["Ticket"], 10), // two turns of the wheel, from the first minutes on
            1 => (items["Sandwiches"], 10),
            _ => (items["Marbles"], 5),
        };
    }

    void AddMilestones(YardCurve yard)
    {
        for (var i = 0; i < yard.Milestones; i++)
        {
            var card = Cards[yard.Id][i];
            var rewards = new List<(string Item, double Amount)>();
            if (card.Length > 0) rewards.Add((card, card.EndsWith("Manager") ? 3 : 1));
            if (yard.Id > 0) rewards.Add((card.Contains("Truck") ? "Bolts" : "Sandwiches", 100 + 100 * yard.Id));
            var (ofManagers, ofClassics) = MilestoneBoxes[yard.Id];
            // Yard 1 ends with Box 2 instead of Box 1; a truck card would still take the box for
            // classics.
            if (i == yard.Milestones - 1) ofManagers = Math.Max(ofManagers, PicnicBasket); // a yard does not end with a paper bag
            rewards.Add(yard.Id > 0 && i % 2 == 1 ? ($"Box {(card.Contains("Truck") ? ofClassics : ofManagers)}", 1) : ("Marbles", 20 + 5 * yard.Id));
            // The empty entry fills the third place when a milestone of yard 0 has no card. Only
            // the first three rewards are written, so their order matters.
            rewards.AddRange([("CashMinutes", 2 + 3 * yard.Id), ("", 0)]);
            data.MissionMilestonesSheet.Rows.Add(new()
            {
                DazidiroId = yard.Id, MilestoneId = i, RewardId1 = items[rewards[0].Item], RewardAmount1 = rewards[0].Amount,
                RewardId2 = items[rewards[1].Item], RewardAmount2 = rewards[1].Amount, RewardId3 = items[rewards[2].Item],
                RewardAmount3 = rewards[2].Amount,
            });
        }
    }

    /// <summary>By how much the levels beyond this one have raised his income until then.</summary>
    static double Gain(List<Step> log, Post[] posts, (StationType Kind, int Id) station, int level, double until)
    {
        var gain = 1d;
        for (var i = 0; i + 1 < log.Count && log[i].Time <= until; i++)
        {
            var post = posts[log[i].Post];
            // A step counts if it belongs to the station itself, not its crew, and stands above
            // the given level. Its effect is the next step's income over its own, so the last step
            // cannot count; rises of 10 % and 20 % multiply to 1.32.
            if (!post.IsCrew && StationOf(post) == station && log[i].Levels[log[i].Post] > level) gain *= log[i + 1].Income / log[i].Income;
        }
        return gain;
    }

    static (StationType Kind, int Id) StationOf(Post post) => (post.Kind, post.Id);

    static void AskFor(MissionsSheet.Row job, string type, double amount, (StationType Kind, int Id) station) =>
        (job.MissionType, job.RequiredAmount, job.RequiredComponent, job.RequiredSubtype) = (type, amount, $"{station.Kind}Station", station.Id.ToString());
}
