using System.Reactive.Linq;
using Dazidiro.App;
using Dazidiro.Engine.Storage;
using Dazidiro.Tests;
using Newtonsoft.Json;

namespace Dazidiro.Balance.Tests;

/// <summary>What the maker and the stages change about the shipped balance.</summary>
public sealed class BalanceOverlayTests : IRemoteConfigService, ISceneLoadState
{
    readonly TestLogger logger = new();
    readonly GameBalanceData shipped = new BalanceFiles().ReadGameBalance();
    readonly GameBalanceProvider provider;
    readonly BalanceValidator validator;
    readonly ReactiveProperty<bool> isLoading = new();
    readonly ReactiveProperty<string?> remoteBalance = new();
    string? remoteStageBalance;

    public BalanceOverlayTests()
    {
        provider = new(shipped, logger);
        validator = new(new GameItemImporter(new BalanceFiles().ReadItems()), ConfigFile.Read<StagesConfig>());
    }

    GameBalanceData Current => provider.CurrentBalance.Value.Data;

    StageBalanceService StageBalances => new(provider, shipped, new(), validator, this, new EventStageBalanceRegistry(this), logger);

    [Fact]
    public async Task Sheets_of_the_stage_win_over_remote_ones_and_these_over_the_shipped_ones()
    {
        var remote = new GameBalanceData { RecycleItemsSheet = new(), MissionsSheet = new() };
        provider.ApplyRemoteBalanceData(remote);
        await StageBalances.ApplyStageBalance(StageId.Stage_3);
        Assert.Equal("BathDuck", Current.RecycleItemsSheet.Rows[0].RecName);
        Assert.Same(remote.MissionsSheet, Current.MissionsSheet);
        Assert.Same(shipped.ManagersSheet, Current.ManagersSheet);

        await StageBalances.ApplyStageBalance(StageId.Stage_1); // changes nothing
        Assert.Same(remote.RecycleItemsSheet, Current.RecycleItemsSheet);
        Assert.Throws<ArgumentOutOfRangeException>(provider.CurrentBalance.Value.GetAdditionalSheet<EventStatuesSheet>);
        await StageBalances.ApplyStageBalance(StageId.Event_WildWest);
        Assert.Equal(2, provider.CurrentBalance.Value.GetAdditionalSheet<EventStatuesSheet>().Rows[0].BoostFactor);
    }

    [Fact]
    public void A_remote_balance_waits_for_the_next_loading_and_an_unsound_one_is_refused()
    {
        var preferences = new NoPreferences();
        var buildInfo = new BuildInfoProvider(ConfigFile.Read<CurrentVersion>(), preferences, new RuntimePlatformService());
        var neverSwitched = new RemoteBalanceSwitch(buildInfo, preferences);
        _ = new RemoteBalanceService(shipped, provider, validator, this, this, neverSwitched, logger, new Disposer(logger, DisposerType.Project));
        var friction = """{ "FrictionSheet": { "Rows": [{ "SectionId": 7, "FrictionStat": "Mud" }] } }""";
        remoteBalance.Value = friction;
        Assert.Same(shipped.FrictionSheet, Current.FrictionSheet);
        isLoading.Value = true;
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);

        remoteBalance.Value = """{ "ManagersSheet": { "Rows": [{ "ManagerId": 4, "ManagerRarity": "Common", "ManagerType": "Crane" }] } }""";
        Assert.Same(shipped.ManagersSheet, Current.ManagersSheet);
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);
        Assert.Contains(logger.Errors, error => error.Contains("\"Crane\" is no StationType"));
    }

    [Theory]
    [InlineData("Game.Data.GeneratedSheets.EventStatuesSheet", 3, 3)]
    [InlineData("Game.Data.GeneratedSheets.EventStatuesSheet", 0, 2)] // would take income away
    [InlineData("System.Diagnostics.Process", 3, 2)]
    public async Task A_remote_stage_balance_may_only_bring_sound_sheets_that_the_game_knows(string type, double factor, double expected)
    {
        remoteStageBalance = $$"""
            { "StageId": 10000, "BalanceData": {}, "AdditionalSheets": [{ "Rows": [{ "DazidiroId": 10000, "BoostFactor": {{factor}} }] }], "AdditionalSheetTypes": ["{{type}}"] }
            """;
        var registry = new EventStageBalanceRegistry(this);
        registry.RegisterStageBalanceConfigId(StageId.Event_WildWest, "spring");
        var balance = await new StageBalanceService(provider, shipped, new(), validator, this, registry, logger).GetStageBalance(StageId.Event_WildWest);
        Assert.Equal(expected, balance!.AdditionalSheets.OfType<EventStatuesSheet>().Single().Rows[0].BoostFactor);
    }

    IReadOnlyReactiveProperty<bool> ISceneLoadState.IsLoading => isLoading;

    IObservable<T> IRemoteConfigService.GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties) =>
        remoteBalance.Select(json => json is null ? defaultValue : JsonConvert.DeserializeObject<T>(json)!);

    IObservable<T> IRemoteConfigService.GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties) =>
        throw new NotSupportedException();
    IEnumerable<T> IRemoteConfigService.FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties) => [];

    T? IRemoteConfigService.FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties) where T : default =>
        configId == "spring" ? JsonConvert.DeserializeObject<T>(remoteStageBalance!) : default;

    sealed class NoPreferences : IKeyValueStore
    {
        public int GetInt(string key, int absent) => absent;
        public float GetFloat(string key, float absent) => absent;
        public string GetString(string key, string absent) => absent;
        public void SetInt(string key, int value) { }
        public void SetFloat(string key, float value) { }
        public void SetString(string key, string value) { }
        public bool Has(string key) => false;
        public void Delete(string key) { }
        public void DeleteAll() { }
        public void Save() { }
    }
}
