using System.Globalization;
using Dazidiro.Ads;
using Dazidiro.Economy;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Cheats;

/// <summary>
/// Takes the junkyard from level to level, all stations together, and writes down what it would earn at each. What it
/// changes stays changed.
/// </summary>
public sealed class IdleCashReportAgent(
    ILevelStatePersistence level, IAllStationsCollectionModel stations, IInvestmentCollectionModel investments, IOrlicketConvergeTracker convergeTracker,
    IDazidiroWorkersModel workers, IInstantCurrencyData instantCurrency, IInstantCurrencyCalculationModel instantCash, IStatRegistry stats,
    IStageCurrencyProvider currencies, ICurrentStage currentStage, IInterstitialAdServiceCheat commercials, DebugIO files, ILogger logger, IDisposer disposer)
{
    const char Separator = '\t';

    /// <summary>A price is cheap below this part of what the player gets at once.</summary>
    const double CheapShare = 0.1;

    /// <summary>It pays with this, so that nothing but its own rules holds it up.</summary>
    const double AllTheMoney = 9e99;

    readonly CancellationToken levelEnded = disposer.CreateCancellationTokenSource().Token;

    public bool IdleCashReportInProgress { get; private set; }

    /// <summary>That the last step has reached.</summary>
    public int CurrentLevel { get; private set; }

    /// <summary>From here on it looks after workers, too.</summary>
    public int WorkersUnlockLevel { get; set; }

    /// <summary>What the player would get at once for a commercial.</summary>
    public double CurrentInstantCashAmount { get; set; }

    /// <summary>In which a step goes through them.</summary>
    public IReadOnlyList<IStationModel> Stations { get; set; } = [];

    /// <summary>The columns of the report; the last one is an income in a second.</summary>
    public IReadOnlyList<StatId> ObservedStats { get; set; } = [];

    /// <summary>Step after step, until there is nothing left to change. It ends with the level.</summary>
    public async Task CalculateIdleCashReport()
    {
        if (IdleCashReportInProgress)
        {
            logger.Error("The report is on its way");
            return;
        }
        (IdleCashReportInProgress, CurrentLevel) = (true, 0);
        Stations = [.. stations.All.OrderBy(GetSortingWeight)];
        var stage = (int)currentStage.CurrentId.Value;
        ObservedStats =
        [
            new(StatOwner.IdleCash, stage, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Trucks),
            new(StatOwner.IdleCash, stage, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Recyclers),
            StageActiveCashCalculationModel.CashPerSecondStatId((StageId)stage),
        ];
        var cash = currencies[CurrencyType.Cash];
        var (own, hadNoCommercials) = (cash.Amount.Value, commercials.Cheat_DisableInterstitialAd);
        CurrentInstantCashAmount = own;
        commercials.Cheat_DisableInterstitialAd = true; // a new station is followed by one
        try
        {
            var lines = new List<string> { string.Join(Separator, "Level", "Junk per second, trucks", "Junk per second, recyclers", "Cash per second") };
            while (true)
            {
                cash.SetAmount(AllTheMoney);
                var (canContinue, line) = await ExecuteStep();
                if (!canContinue) break;
                lines.Add(string.Create(CultureInfo.InvariantCulture, $"{CurrentLevel}{Separator}{line}"));
            }
            CreateReport(string.Join(Environment.NewLine, lines));
        }
        finally
        {
            cash.SetAmount(own);
            commercials.Cheat_DisableInterstitialAd = hadNoCommercials;
            IdleCashReportInProgress = false;
        }
    }

    /// <returns>Whether anything has changed, and if so a line of the report.</returns>
    public async Task<(bool CanContinue, string Line)> ExecuteStep()
    {
        CurrentLevel++;
        investments.AvailableInvestments.FirstOrDefault(investment => investment.CanPurchase.Value)?.TryPurchase();
        var hasChanged = false;
        foreach (var station in Stations) hasChanged |= Advance(station);
        if (!hasChanged) return (false, "");

        await convergeTracker.StartTracking();
        levelEnded.ThrowIfCancellationRequested();
        var values = ObservedStats.Select(Read).ToArray();
        CurrentInstantCashAmount = instantCash.GetCurrentRawInstantCurrency(TimeUtils.HoursToSeconds(instantCurrency.GameHoursOfIncome));
        return (true, string.Concat(values.Select(value => value.ToString("0.0", CultureInfo.InvariantCulture) + Separator)));
    }

    /// <summary>In the profile, in place of one from the same minute.</summary>
    public void CreateReport(string text) => files.WriteTable(text, "Idle Cash Report");

    /// <summary>Those with few workers first, garages last.</summary>
    public static int GetSortingWeight(IStationModel station) => station.StationType == StationType.Garage ? 999
        : station.WorkersModel!.AssignedWorkersCount.Value * 100 + station.StationType switch
        {
            StationType.Recycle => 0,
            StationType.PickUp => 1,
            StationType.DropOff => 2,
            StationType.Maintenance => 3,
            _ => throw new ArgumentOutOfRangeException(nameof(station), station.StationType, null),
        };

    bool Advance(IStationModel station)
    {
        if (station.WorkersModel is { } places && CurrentLevel >= WorkersUnlockLevel) LookAfterWorkers(station, places);
        if (!station.UnlockModel.IsUnlocked.Value)
        {
            if (CurrentInstantCashAmount < station.UnlockModel.UnlockCost.Value) return false;
            station.UnlockModel.TryUnlock();
            return station.UnlockModel.IsUnlocked.Value;
        }
        if (station.UpgradeModel.MaxLevel.Value < CurrentLevel) return false;
        level.GetStations(station.StationType)[station.Id].Level.Value = CurrentLevel;
        return true;
    }

    void LookAfterWorkers(IStationModel station, IStationWorkersModel places)
    {
        if (workers.AvailableWorkers.Value > 0 && places.CanAssign.Value) places.AssignWorker();
        var price = new StatId(station.StationType.ToWorkerStatOwner(), station.Id, StatNames.Shared.UpgradeCost, StatCategories.Shared.Current);
        if (station.UnlockModel.IsUnlocked.Value && stats.AllStats.ContainsKey(price) && stats.GetValue(price) < CurrentInstantCashAmount * CheapShare)
            station.UpgradeModel.TryUpgradeFriction();
    }

    double Read(StatId stat) => stats.AllStats.GetIfExists(stat).Value;
}
