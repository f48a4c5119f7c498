/*
 * Tests how the balance the game runs on is layered: shipped sheets at the bottom, a remote
 * balance over them, the sheets of a stage on top. The class itself plays the remote config
 * service and the scene loading state, so a test sends JSON through remoteBalance or
 * remoteStageBalance and lets it in by setting isLoading. StartRemoteBalance or a
 * StageBalanceService then checks the JSON with the shared validator and passes it to the shared
 * provider, whose result is read through Current. A refusal shows in two places: Current keeps
 * what it had, and the logger gets an error.
 */
using System.Reactive.Linq;
using Dazidiro.App;
using Dazidiro.Backend;
using Dazidiro.Engine.Storage;
using Dazidiro.Tests;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Balance.Tests;

/// <summary>What the maker and the stages change about the shipped balance.</summary>
public sealed class BalanceOverlayTests : IRemoteConfigService, ISceneLoadState
{
    /// <summary>
    /// Collects errors instead of failing on them, because many cases here expect a refusal and
    /// count its lines.
    /// </summary>
    readonly TestLogger logger = new();
    /// <summary>
    /// Kept as the reference for Assert.Same: a sheet that is the same object as the one in here
    /// was not replaced by any overlay.
    /// </summary>
    readonly GameBalanceData shipped = new BalanceFiles().ReadGameBalance();
    readonly GameBalanceProvider provider;
    readonly BalanceValidator validator;
    /// <summary>
    /// Starts as false, so a remote balance that arrives is held back until a test sets this to
    /// true.
    /// </summary>
    readonly ReactiveProperty<bool> isLoading = new();
    /// <summary>
    /// Null stands for nothing sent; GetRemoteConfig then answers with the caller's default value.
    /// </summary>
    readonly ReactiveProperty<string?> remoteBalance = new();
    /// <summary>
    /// Handed out only for the config id "spring", so a test must both set this and register that
    /// id for the stage.
    /// </summary>
    string? remoteStageBalance;

    public BalanceOverlayTests()
    {
        provider = new(shipped, logger);
        validator = new(new GameItemImporter(new BalanceFiles().ReadItems()), ConfigFile.Read<StagesConfig>());
    }

    GameBalanceData Current => provider.CurrentBalance.Value.Data;

    /// <summary>
    /// Builds a new service on each access, with a registry in which no config id is registered, so
    /// these calls use no remote stage balance. What was applied still carries over from call to
    /// call, because it is held by the shared provider.
    /// </summary>
    StageBalanceService StageBalances => new(provider, shipped, new(), validator, this, new EventStageBalanceRegistry(this), logger);

    [Fact]
    public async Task Sheets_of_the_stage_win_over_remote_ones_and_these_over_the_shipped_ones()
    {
        // Only two sheets are set. A sheet that the remote balance leaves out falls through to the
        // shipped one, as ManagersSheet shows below.
        var remote = new GameBalanceData { RecycleItemsSheet = new(), MissionsSheet = new() };
        provider.ApplyRemoteBalanceData(remote);
        await StageBalances.ApplyStageBalance(StageId.Stage_3);
        // The stage brings its own recycle items, which cover the empty remote sheet, while the
        // remote missions stay visible because the stage has none.
        Assert.Equal("BathDuck", Current.RecycleItemsSheet.Rows[0].RecName);
        Assert.Same(remote.MissionsSheet, Current.MissionsSheet);
        Assert.Same(shipped.ManagersSheet, Current.ManagersSheet);

        await StageBalances.ApplyStageBalance(StageId.Stage_1); // changes nothing
        // The remote sheet is back, so the sheets of Stage_3 were taken off again and not merged
        // into the layer below.
        Assert.Same(remote.RecycleItemsSheet, Current.RecycleItemsSheet);
        // Additional sheets belong to the stage that brings them. Asking for one that is not there
        // throws instead of giving null.
        Assert.Throws<ArgumentOutOfRangeException>(provider.CurrentBalance.Value.GetAdditionalSheet<EventStatuesSheet>);
        await StageBalances.ApplyStageBalance(StageId.Event_WildWest);
        Assert.Equal(2, provider.CurrentBalance.Value.GetAdditionalSheet<EventStatuesSheet>().Rows[0].BoostFactor);
    }

    /// <summary>
    /// Wires up the service that listens for remote balances. Whether isLoading is already true at
    /// this point decides if a balance sent next is taken at once or has to wait.
    /// </summary>
    void StartRemoteBalance()
    {
        var preferences = new NoPreferences();
        var buildInfo = new BuildInfoProvider(ConfigFile.Read<CurrentVersion>(), preferences, new RuntimePlatformService());
        var neverSwitched = new RemoteBalanceSwitch(buildInfo, preferences);
        // The test class is passed twice, once for each of the two interfaces it implements. The
        // instance can be dropped because it does its work by reacting to these sources and
        // writing to the provider.
        _ = new RemoteBalanceService(shipped, provider, new(), validator, this, this, neverSwitched, logger, new Disposer(logger, DisposerType.Project));
    }

    [Fact]
    public void A_remote_balance_waits_for_the_next_loading_and_an_unsound_one_is_refused()
    {
        StartRemoteBalance();
        var friction = """{ "FrictionSheet": { "Rows": [{ "SectionId": 7, "FrictionStat": "Mud" }] } }""";
        remoteBalance.Value = friction;
        // Nothing is loading yet, so the sheet must not change under a running stage.
        Assert.Same(shipped.FrictionSheet, Current.FrictionSheet);
        isLoading.Value = true;
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);

        // One unknown station type refuses the whole balance. What stays is the balance accepted
        // before it, with its friction row 7, and not the bare shipped one.
        remoteBalance.Value = """{ "ManagersSheet": { "Rows": [{ "ManagerId": 4, "ManagerRarity": "Common", "ManagerType": "Crane" }] } }""";
        Assert.Same(shipped.ManagersSheet, Current.ManagersSheet);
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);
        Assert.Contains(logger.Errors, error => error.Contains("\"Crane\" is no StationType"));
    }

    [Fact]
    public async Task A_balance_with_which_the_game_cannot_go_on_is_refused_and_the_one_before_stays()
    {
        // Plays a part of the game that breaks on a certain balance. The data passes validation,
        // and the fault comes only when the provider publishes it, so the earlier balance has to
        // be put back after a failed attempt.
        provider.CurrentBalance.Subscribe(balance =>
        {
            if (balance.Data.FrictionSheet.Rows is [{ SectionId: 8 }]) throw new InvalidOperationException("eight");
        });
        isLoading.Value = true;
        StartRemoteBalance();
        var friction = """{ "FrictionSheet": { "Rows": [{ "SectionId": 7 }] } }""";
        remoteBalance.Value = friction;
        // The text holds a single 7, the section id, so the replacement changes that value and
        // nothing else.
        remoteBalance.Value = friction.Replace('7', '8');
        Assert.Equal("Remote balance refused: eight", Assert.Single(logger.Errors));
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);

        // The same poisonous row now comes by way of the stage. The raw string has two dollar
        // signs, so double braces insert a value and single ones are plain JSON.
        remoteStageBalance = $$"""{ "StageId": 10000, "BalanceData": {{friction.Replace('7', '8')}} }""";
        var registry = new EventStageBalanceRegistry(this);
        registry.RegisterStageBalanceConfigId(StageId.Event_WildWest, "spring");
        await new StageBalanceService(provider, shipped, new(), validator, this, registry, logger).ApplyStageBalance(StageId.Event_WildWest);
        // One error is left from the remote balance above, and the second is for the stage
        // balance.
        Assert.Equal(2, logger.Errors.Count);
        Assert.Equal(7, Current.FrictionSheet.Rows[0].SectionId);
        // The refused JSON names no milestones, so these rows come from the shipped sheets of the
        // event: the stage still gets its own balance without the remote part.
        Assert.NotEmpty(provider.CurrentBalance.Value.GetAdditionalSheet<EventMilestonesSheet>().Rows);
    }

    /// <summary>Each case changes one row of a shipped sheet: a cell, or "+" for a second row with that key, "-" for none.</summary>
    [Theory]
    [InlineData(true, "MissionsSheet", 29, "-")] // 29 jobs where DazidirosSheet says 30
    [InlineData(true, "MissionsSheet", 3, "+")]
    [InlineData(true, "MissionMilestonesSheet", 2, "RewardId1", "999")]
    [InlineData(true, "InvestmentsSheet", 8, "-")]
    [InlineData(true, "StationBaseValuesSheet", 0, "+")]
    [InlineData(true, "WorkerUnlocksSheet", 0, "+")]
    [InlineData(true, "CityCleanupSheet", 0, "+")]
    [InlineData(true, "DazidiroMultipliersSheet", 0, "JunkLoadUp_Bracket", "[]")]
    [InlineData(true, "WorkerUnlocksSheet", 0, "ManagerRequirement", "[]")]
    [InlineData(false, "ManagersSheet", 0, "+")]
    [InlineData(false, "ManagerUpgradesSheet", 0, "+")]
    [InlineData(false, "RecycleItemsSheet", 0, "+")]
    [InlineData(false, "RecycleTypesSheet", 0, "+")]
    [InlineData(false, "SuperTrucksSheet", 0, "+")]
    [InlineData(false, "MissionsSheet", 0, "RewardGameItemId", "999")]
    [InlineData(false, "StationBaseValuesSheet", 0, "JunkLoadSec", "\"NaN\"")]
    [InlineData(false, "StationLevelBracketsSheet", 0, "Level_Bracket", "[]")]
    public void A_remote_balance_may_be_untidy_as_long_as_it_can_be_played(bool isAccepted, string sheet, int row, string column, string value = "")
    {
        // FromObject builds a new tree, so the edits below never reach the shipped data. The row
        // is a position in the sheet counted from 0, not an id: 29 is the thirtieth mission.
        var rows = (JArray)JObject.FromObject(shipped)[sheet]!["Rows"]!;
        // The copy goes to the end, which leaves the first row with that key in front of it. The
        // value is parsed as JSON in the last branch, so a text such as NaN needs its own quotes.
        if (column == "+") rows.Add(rows[row].DeepClone());
        else if (column == "-") rows.RemoveAt(row);
        else rows[row][column] = JToken.Parse(value);
        Assert.Equal(isAccepted, IsAccepted(sheet, rows));
        // An accepted double row is dropped: with 30 shipped rows the JSON has 31, and 30 must
        // arrive.
        if (isAccepted && column == "+") Assert.Equal(rows.Count - 1, Current.AllSheets.Single(member => member.Name == sheet).Sheet!.AllRows.Count);
    }

    [Theory]
    [InlineData(true, StageId.Stage_2, "CompleteStage", "CityCleanup", "3")]
    [InlineData(true, StageId.Stage_2, "UpgradeTo", "Manager", "7")]
    [InlineData(true, StageId.Stage_2, "Recycle", "Any", "Cardboard")]
    [InlineData(true, StageId.Stage_0, "Burn", "", "")]
    [InlineData(true, StageId.Event_WildWest, "Upgrade", "LuckyWheel", "Any")]
    [InlineData(true, StageId.Event_WildWest, "UpgradeTo", "LuckyWheel", "0")]
    [InlineData(true, StageId.Event_WildWest, "Spend", "RngCurrency", "Any")]
    [InlineData(true, (StageId)9, "Unlock", "PickUpStation", "12")] // not in this build
    [InlineData(false, StageId.Stage_2, "Upgrade", "LuckyWheel", "Any")]
    [InlineData(false, StageId.Stage_2, "Collect", "RngCurrency", "Any")]
    [InlineData(false, StageId.Event_WildWest, "Spend", "InvestmentCurrency", "Any")] // there are no projects
    [InlineData(false, StageId.Event_WildWest, "Collect", "CityCleanupCurrency", "Any")] // there is no fuel
    [InlineData(false, StageId.Stage_2, "Spend", "SkillPoint", "Any")]
    [InlineData(false, StageId.Stage_2, "Unlock", "Any", "Any")]
    [InlineData(false, StageId.Stage_2, "Unlock", "PickUpStation", "Any")]
    [InlineData(false, StageId.Stage_2, "UpgradeTo", "Manager", "99")]
    [InlineData(false, StageId.Stage_2, "UpgradeTo", "Manager", "20")] // works at the event
    [InlineData(false, StageId.Event_WildWest, "UpgradeTo", "SuperTruck", "0")] // stays at home
    [InlineData(false, StageId.Stage_2, "Recycle", "Paper", "Abacus")]
    [InlineData(false, StageId.Stage_0, "Maintenance", "Any", "Any")] // there is no pit stop
    [InlineData(false, StageId.Stage_2, "CompleteStage", "CityCleanup", "999")]
    [InlineData(false, StageId.Stage_2, "Admire", "Any", "Any")]
    public void A_remote_balance_may_ask_for_any_job_that_can_be_done(bool isAccepted, StageId stage, string type, string component, string subtype)
    {
        // Adds one job behind the shipped ones, so a refusal can only be due to this job. Id 500
        // leaves a gap after the 30 jobs of Stage_0, and the accepted case there shows that a gap
        // alone is no reason to refuse.
        var job = new MissionsSheet.Row
        {
            DazidiroId = (int)stage, Id = 500, MissionType = type, RequiredAmount = 2, RequiredComponent = component, RequiredSubtype = subtype,
            RewardGameItemId = 1, RewardAmount = 5,
        };
        Assert.Equal(isAccepted, IsAccepted("MissionsSheet", JArray.FromObject(shipped.MissionsSheet.Rows.Append(job))));
    }

    /// <summary>
    /// Sends a balance with a single sheet and tells whether it was taken. It expects a fresh test
    /// instance with an empty log, as xUnit gives to each case, so it can be called only once in a
    /// test.
    /// </summary>
    bool IsAccepted(string sheet, JArray rows)
    {
        // Must come before the balance is sent; otherwise it would wait, and every case would look
        // refused.
        isLoading.Value = true;
        StartRemoteBalance();
        remoteBalance.Value = new JObject { [sheet] = new JObject { ["Rows"] = rows } }.ToString();
        // The log has to agree with the outcome: exactly one error for a refusal and none for an
        // accepted balance.
        Assert.Equal(Current == shipped ? 1 : 0, logger.Errors.Count);
        return Current != shipped;
    }

    [Theory]
    [InlineData("Game.Data.GeneratedSheets.EventStatuesSheet", "10000", 3, 3)]
    [InlineData("Game.Data.GeneratedSheets.EventStatuesSheet", "null", 3, 3)] // what a row begins with
    [InlineData("Game.Data.GeneratedSheets.EventStatuesSheet", "10000", 0, 2)] // would take income away
    [InlineData("System.Diagnostics.Process", "10000", 3, 2)]
    public async Task A_remote_stage_balance_may_only_bring_sound_sheets_that_the_game_knows(string type, string yard, double factor, double expected)
    {
        // The shipped boost factor is 2 and the sound remote one is 3, so the expected number
        // tells which sheet was used. A factor of 0 or a type that is no known sheet gives 2
        // again.
        remoteStageBalance = $$"""
            {
              "StageId": 10000, "BalanceData": {},
              "AdditionalSheets": [{ "Rows": [{ "DazidiroId": {{yard}}, "BoostFactor": {{factor}} }] }], "AdditionalSheetTypes": ["{{type}}"]
            }
            """;
        var registry = new EventStageBalanceRegistry(this);
        // Without this entry the service would not find the remote config, and each case would end
        // with the shipped 2.
        registry.RegisterStageBalanceConfigId(StageId.Event_WildWest, "spring");
        var balance = await new StageBalanceService(provider, shipped, new(), validator, this, registry, logger).GetStageBalance(StageId.Event_WildWest);
        // Single also checks that the remote sheet takes the place of the shipped one and is not
        // put beside it.
        Assert.Equal(expected, balance!.AdditionalSheets.OfType<EventStatuesSheet>().Single().Rows[0].BoostFactor);
    }

    IReadOnlyReactiveProperty<bool> ISceneLoadState.IsLoading => isLoading;

    /// <summary>
    /// Ignores the data type and serves the same stream to each caller. The property gives its
    /// current value on subscription, so a service that starts before anything was sent gets its
    /// default first.
    /// </summary>
    IObservable<T> IRemoteConfigService.GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties) =>
        remoteBalance.Select(json => json is null ? defaultValue : Read<T>(json));

    /// <summary>
    /// Throws so that a test fails visibly if the code under test begins to use this overload.
    /// </summary>
    IObservable<T> IRemoteConfigService.GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties) =>
        throw new NotSupportedException();
    IEnumerable<T> IRemoteConfigService.FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties) => [];

    /// <summary>
    /// An unknown id gives the default, which means no remote stage balance. For "spring" the JSON
    /// must have been set before, as parsing null throws.
    /// </summary>
    T? IRemoteConfigService.FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties) where T : default =>
        configId == "spring" ? Read<T>(remoteStageBalance!) : default;

    static T Read<T>(string json) => JToken.Parse(json).ToObject<T>(JsonConvertProxy.Serializer)!;

    /// <summary>
    /// A store that forgets everything: reads give back the caller's default and writes are
    /// dropped. The balance switch therefore finds no stored choice, and no case can influence
    /// another through preferences.
    /// </summary>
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
