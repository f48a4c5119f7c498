/*
 * Plays a whole game on a balance that arrives as remote configuration and checks that rare kinds
 * of jobs can really be completed. Send writes the balance into a temporary content folder, which
 * must be done before the game starts from it. The test then works through two jobs in the first
 * junkyard and two at the event, reading their state through Jobs after each part.
 */
using Dazidiro.Economy;
using Dazidiro.Events;
using Dazidiro.Events.Tests;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Testing;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Balance.Tests;

/// <summary>A game whose maker has sent another balance.</summary>
public sealed class PlayedBalanceTests
{
    [Fact]
    public async Task Unusual_jobs_from_afar_can_be_done()
    {
        using var content = new TemporaryProfile();
        // Empty lists keep other offers, events and messages out of the run, so only the balance
        // differs.
        foreach (var file in new[] { "offers", "events", "messages" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        // The one project costs 1 idea. Stage_0 gets 2 special jobs and 10 Burn jobs, which makes
        // 12 for its 6 milestones.
        Send(content, new()
        {
            InvestmentsSheet = new() { Rows = [new() { Cost = 1, InvestmentType = nameof(InvestmentType.GreenWashing) }] },
            MissionsSheet = new()
            {
                Rows =
                [
                    Job(0, StageId.Stage_0, MissionType.CompleteStage, nameof(MissionComponents.CityCleanup), "0"),
                    Job(1, StageId.Stage_0, MissionType.Spend, nameof(CurrencyType.InvestmentCurrency), "Any"),
                    .. Enumerable.Range(2, 10).Select(id => Job(id, StageId.Stage_0, MissionType.Burn, "", "")), // two for each milestone
                    Job(0, StageId.Event_WildWest, MissionType.Upgrade, nameof(MissionComponents.LuckyWheel), "Any"),
                    Job(1, StageId.Event_WildWest, MissionType.UpgradeTo, nameof(MissionComponents.LuckyWheel), "Any"),
                ],
            },
        });
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        var yard = new EventYard(game);
        // Two slots are needed so that both special jobs are active at the same time and count
        // progress together.
        game.Do(() => yard.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].SetAmount(2));
        Assert.Equal([false, false], Jobs());
        game.Do(() => yard.Resolve<ICityCleanupPersistence>().CurrentStageId.Value++);
        yard.Give(CurrencyType.InvestmentCurrency, 1);
        // The job asks for 2 ideas, but only 1 is given and spent. It still completes, because the
        // amount is limited to what the projects cost in all.
        game.Do(() => yard.Resolve<IInvestmentCollectionModel>().AvailableInvestments.Single().TryPurchase());
        Assert.Equal([true, true], Jobs()); // more ideas than his projects cost nobody can spend

        EventYard.LetBegin(game);
        yard.Enter();
        Assert.Equal([false, false], Jobs());
        for (var level = 0; level < 2; level++)
        {
            // Cash is given anew in each round so that the second upgrade cannot fail for lack of
            // money. Both jobs ask for 2, hence two rounds.
            yard.Give(CurrencyType.Cash, 1e9);
            game.Do(yard.Resolve<IRngModel>().LevelUpRng);
        }
        Assert.Equal([true, true], Jobs());

        // Resolves the collection again on each call, so after entering the event it reads the
        // jobs of the event and not those of the first junkyard.
        bool[] Jobs() => [.. yard.Resolve<IMissionCollectionModel>().All.Take(2).Select(job => job.IsCompleted.Value)];
    }

    static MissionsSheet.Row Job(int id, StageId stage, MissionType type, string component, string subtype) => new()
    {
        DazidiroId = (int)stage, Id = id, MissionType = $"{type}", RequiredAmount = 2, RequiredComponent = component, RequiredSubtype = subtype,
        RewardGameItemId = 1, RewardAmount = 5,
    };

    /// <summary>
    /// Wraps the data as one configuration item under the key RemoteBalance. Sheets that were not
    /// set are left out of the JSON instead of being written as null, so the balance names only
    /// what it changes.
    /// </summary>
    static void Send(TemporaryProfile content, GameBalanceData data)
    {
        var balance = JObject.FromObject(data, new() { NullValueHandling = NullValueHandling.Ignore });
        var item = new JObject { ["id"] = "balance", ["version"] = 1, ["content"] = new JObject { ["key"] = "RemoteBalance", ["value"] = balance } };
        File.WriteAllText(Path.Combine(content.Path, "configuration.json"), new JArray(item).ToString());
    }
}
