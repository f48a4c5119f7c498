using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.App;

/// <summary>For the project context: the shipped data and what never changes about it.</summary>
public sealed class BalanceProjectInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        var files = new BalanceFiles();
        binder.Instance(files);
        binder.Make(_ => files.ReadGameBalance()); // the tool that writes them brings its own
        binder.Make(_ => files.ReadItems());
        binder.Instance(ConfigFile.Read<StagesConfig>());
        binder.Instance(ConfigFile.Read<OrlicketConfig>());
        binder.Instance(ConfigFile.Read<IdleCashBalancingConfig>());
        binder.Instance(ConfigFile.Read<IdleCurrencyConfig>());
        binder.Instance(ConfigFile.Read<InstantCurrencyConfig>());
        binder.Instance(ConfigFile.Read<InstantGemsConfig>());
        binder.Instance(ConfigFile.Read<StationVisualProgressionConfig>());
        binder.Instance(ConfigFile.Read<GachaFallbackConfig>());
        binder.Instance(ConfigFile.Read<GameItemRarityLocalFallbackConfig>());
        binder.Bind<GameItemImporter>();
        binder.Bind<GameItemWeightsImporter>();
        binder.Bind<BalanceValidator>();
        binder.Bind<GameBalanceProvider>();
    }
}

/// <summary>For the root context: what the maker and the stages change. It needs the remote configuration and the scene management.</summary>
public sealed class BalanceServiceInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<RemoteBalanceSwitch>();
        binder.Bind<RemoteBalanceService>().Eager();
        binder.Bind<EventStageBalanceRegistry>();
        binder.Bind<StageBalanceService>();
    }
}

/// <summary>For the game context.</summary>
public sealed class DataInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<MissionDataProvider>();
        binder.Bind<GameItemRarityProvider>();
    }
}

/// <summary>For a level of the main progression.</summary>
public sealed class StageDataInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<MainProgressionMilestoneDataProvider>();
}
