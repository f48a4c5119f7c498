/*
 * Plays the cloud save through with two computers on one account and one service. The usual course
 * is that a game does jobs and uploads them, the other computer does more, and the first then
 * finds a conflict, which is settled through the synchronizer or by tapping through the panel.
 * WorkAndUpload makes such a state, Ask runs a call inside the simulated game, and JobsOf and
 * JobsIn read which game lies where. The games of a test run one after another, and what passes
 * between them is in the three profile folders.
 */
using System.Net;
using System.Numerics;
using System.Runtime.CompilerServices;
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Help.Tests;
using Dazidiro.LocalBackend;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Backend.Tests;

/// <summary>Two computers, one account: what each has is told apart by its number of jobs done.</summary>
public sealed class CloudSaveTests : IDisposable
{
    const string Account = "both-play-for-me";

    /// <summary>
    /// The service has a folder of its own, so what was uploaded outlives the game that did it.
    /// </summary>
    readonly TemporaryProfile service = new(), desk = new(), laptop = new();
    /// <summary>
    /// Null means the ordinary service. Once set, the same box goes into each game that Play
    /// starts, so they share its number.
    /// </summary>
    StrongBox<int>? ahead; // for an OtherService

    public void Dispose()
    {
        service.Dispose();
        desk.Dispose();
        laptop.Dispose();
    }

    [Theory]
    [InlineData(""" "CreatedAt":"2030-01-02T03:04:05Z","UpdatedAt":"0001-01-01T00:00:00" """, "2030-01-02T03:04:05Z")]
    [InlineData(""" "CreatedAt":"2030-01-02T03:04:05Z","UpdatedAt":"2031-01-02T03:04:05Z" """, "2031-01-02T03:04:05Z")]
    [InlineData(""" "UpdatedAt":"0001-01-01T00:00:00" """, null)]
    [InlineData(""" "UpdatedAt":"yesterday" """, null)]
    public async Task What_an_older_game_says_about_its_savegame_is_understood(string times, string? updatedAt)
    {
        await using var game = PlayedGame.Start();
        var text = $$"""{"Id":"old","Version":7,"PlayTimeTicks":5,{{times}}}""";
        var metadata = game.Resolve<CloudSaveMetadataFactory>().Create(new CloudSaveMetadataDto(true, 1, default, "", text));
        // A date of year 1 counts as missing and CreatedAt takes its place; without a usable date
        // there is no metadata at all, hence the null.
        Assert.Equal(updatedAt, metadata?.UpdatedAt.ToString("yyyy-MM-ddTHH:mm:ssK"));
        // The text names no device, so where metadata comes out the factory must have filled one
        // in.
        Assert.Equal(updatedAt is null, string.IsNullOrEmpty(metadata?.CreatedByDeviceId));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public async Task What_the_player_chooses_holds_on_both_computers_and_the_other_game_is_kept(bool keepsLaptop, bool isOtherService)
    {
        // Has to be set before the first Play, which looks at it when it builds the game.
        if (isOtherService) ahead = new();
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop))
        {
            Assert.Equal(1, JobsOf(game)); // it has come along by itself
            // Offline, so that these 20 jobs stay on the laptop: 1 + 20 = 21. The desk meanwhile
            // brings the cloud to 1 + 300 = 301.
            game.ServiceFaults.Always(Fault.Offline);
            Work(game, jobs: 20);
        }
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 300);

        await using (var game = Play(laptop))
        {
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
            Assert.Equal((21, 301), (JobsIn(cloud.LocalMetaData), JobsIn(cloud.RemoteMetaData)));
            // Either choice must end the same way: the chosen game here and in the cloud, the
            // other in the backup slot.
            await Ask(game, () => Done(keepsLaptop ? cloud.TakeLocal : cloud.TakeRemote));
            game.Run(TimeSpan.FromSeconds(10));
            // Taking the cloud's game shows itself only in a game that is built from it, so the
            // count is read after a restart.
            game.Restart();
            Assert.Equal(keepsLaptop ? 21 : 301, JobsOf(game));
            Assert.Equal(CloudSaveSyncState.Synced, await Ask(game, game.Resolve<ICloudSaveSynchronizer>().EvaluateStatus));
            var api = game.Resolve<IPombrookAPI>().CloudSave;
            var backup = await Ask(game, () => api.GetMetadata(CloudSaveUploader.SavegameSlotBackup));
            // The game that lost, so the numbers are the other way round than above.
            Assert.Equal(keepsLaptop ? 301 : 21, JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(backup.Metadata)!));
            var kept = await Ask(game, () => api.DownloadSavegame(CloudSaveUploader.SavegameSlotBackup));
            // Good metadata alone would not help the player; the stored game itself must be
            // loadable.
            Assert.True(game.Resolve<ISavegameLoaderService>().CanLoad(kept.SavegameData));
        }

        await using (var game = Play(desk))
        {
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            // If the laptop's game won, the desk still holds its 301 jobs and is asked in turn. If
            // the cloud's won, that was the desk's own game, and there is nothing to decide.
            if (keepsLaptop)
            {
                Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
                await Ask(game, () => Done(cloud.TakeRemote));
                game.Run(TimeSpan.FromSeconds(10));
                game.Restart();
            }
            Assert.Equal(keepsLaptop ? 21 : 301, JobsOf(game));
            Assert.Equal(CloudSaveSyncState.Synced, await Ask(game, game.Resolve<ICloudSaveSynchronizer>().EvaluateStatus));
        }
    }

    [Fact]
    public async Task A_conflict_opens_the_panel_by_itself_and_nothing_is_decided_unread()
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        // The laptop starts from the desk's one job, so the cloud holds 4 afterwards.
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 3);
        await using (var game = Play(desk))
        {
            game.RunUntil(() => game.Resolve<ICloudSaveUploader>().HasConflict.Value);
            game.Run(TimeSpan.FromSeconds(0.5));
            // While the feature is locked no panel opens; a mark on the settings button is all
            // there is.
            Assert.Equal("!", game.TextOf("OpenSettings"));

            // The unlock alone must bring up the panel, without a tap.
            game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CloudSave].Unlock);
            game.Run(TimeSpan.FromSeconds(1.5));
            Assert.Contains("Two games", game.TextOf("CloudSaveMaster"), StringComparison.Ordinal);
            Assert.Equal("Use the cloud's (3)", game.TextOf("TakeRemoteButton"));
            // The button still counts down from 3, so this tap must do nothing, as the unchanged
            // panel shows 3.5 seconds later.
            game.Tap("TakeRemoteButton");
            game.Run(TimeSpan.FromSeconds(3.5));
            Assert.Contains("Two games", game.TextOf("CloudSaveMaster"), StringComparison.Ordinal);

            // The countdown is over and the same tap now leads to the question that ConfirmButton
            // answers.
            game.Tap("TakeRemoteButton");
            game.Run(TimeSpan.FromSeconds(5));
            game.Tap("ConfirmButton");
            // The cloud's game is loaded behind a loading screen, which must first come and then
            // go.
            game.RunUntil(() => game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(4, JobsOf(game));
            // The game built anew must not ask about the conflict that was just settled.
            Assert.DoesNotContain("ConfirmButton", game.Tappable);
            Assert.False(game.Resolve<ICloudSaveUploader>().HasConflict.Value);
        }
    }

    [Fact]
    public async Task Whoever_needs_a_newer_game_is_led_to_it_once_he_has_read_why()
    {
        using var links = new Links(new() { Store = "https://store.example/dazidiro" });
        await using var game = Play(desk);
        // The cheat shows this state of the panel directly, without a service that demands a newer
        // game.
        game.Cheat("Cloud Save Panel/Select Cloud Save Panel Status", "Update");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal("Back (3)", game.TextOf("GoBackButton"));
        // Tapped during the countdown: no address may be opened yet.
        game.Tap("UpdateButton");
        Assert.Empty(game.OpenedAddresses);
        game.Run(TimeSpan.FromSeconds(3));
        game.Tap("UpdateButton");
        Assert.Equal("https://store.example/dazidiro", Assert.Single(game.OpenedAddresses).AbsoluteUri);
        // The panel stays usable, in case the player comes back without having updated.
        Assert.Contains("UpdateButton", game.Tappable);
    }

    [Fact]
    public async Task Whoever_asks_a_cloud_that_has_just_gone_away_hears_so_at_once()
    {
        await using var game = Play(desk);
        // The game talks to the cloud first, so that it goes away from one that was there.
        game.Run(TimeSpan.FromSeconds(10));
        game.ServiceFaults.Always(Fault.Offline);
        var places = new HashSet<Vector2>();
        // Opened twice, since a trace of the first card would only show at the second.
        for (var time = 0; time < 2; time++)
        {
            game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
            game.Run(TimeSpan.FromSeconds(2));
            Assert.Contains("Nobody answers", game.TextOf("CloudSaveMaster"), StringComparison.Ordinal);
            places.Add(game.Resolve<UiTree>().Find("GoBackButton")!.WindowCentre);
            game.Tap("GoBackButton");
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Single(places); // where a card has sunk to is not where the next one stands
    }

    [Theory]
    [InlineData("TakeLocalButton")]
    [InlineData("TakeRemoteButton")]
    public async Task Whoever_chooses_while_the_cloud_goes_away_keeps_his_game_for_now(string choice)
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 3);
        await using (var game = Play(desk))
        {
            // Makes the desk's game 2 jobs against the cloud's 4, so that the count tells later
            // which one was kept.
            Work(game, jobs: 1);
            game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
            game.Run(TimeSpan.FromSeconds(5));
            game.Tap(choice);
            game.Run(TimeSpan.FromSeconds(5));
            // The network fails between the choice and its confirmation, the last moment at which
            // nothing has been sent yet.
            game.ServiceFaults.Always(Fault.Offline);
            game.Tap("ConfirmButton");
            game.Run(TimeSpan.FromSeconds(2));
            Assert.Contains("Nobody answers", game.TextOf("CloudSaveMaster"), StringComparison.Ordinal);
            game.Tap("GoBackButton");

            game.ServiceFaults.Always(null);
            // Back online, the game gets time to upload or to find the conflict again by itself.
            game.Run(TimeSpan.FromMinutes(2));
            Assert.Equal(2, JobsOf(game));
            // Only the game that was here could be chosen without being asked again.
            Assert.Equal(choice == "TakeRemoteButton", game.Resolve<ICloudSaveUploader>().HasConflict.Value);
        }
    }

    [Fact]
    public async Task Whoever_reads_that_both_are_the_same_can_shut_his_computer_down()
    {
        await using (var game = Play(desk))
        {
            Work(game, jobs: 7);
            game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
            // The button may appear only when the upload has arrived. The game is shut right after
            // it, so a later upload would be lost and the laptop would not see the 7 jobs.
            game.RunUntil(() => game.Tappable.Contains("AwesomeButton"));
        }
        await using (var game = Play(laptop)) Assert.Equal(7, JobsOf(game));
    }

    [Fact]
    public async Task Whoever_has_only_spoiled_files_goes_on_with_his_game_from_the_cloud()
    {
        await using var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>());
        game.RunUntil(IsPlaying);
        await WorkAndUpload(game, jobs: 7);
        game.ExpectsFailures = true;
        // Writes that are still waiting are finished first, or they could put a good game back
        // over the spoiled files.
        game.Resolve<AsyncLocalSavegameFileWriter>().Finish();
        // Both the savegame and its backup, so that nothing on the disk can help.
        foreach (var name in new[] { "savegame.json", "savegame_bkp.json" }) File.WriteAllText(Path.Combine(game.Profile, name), "?");
        // A kill, as an orderly end might save the good game once more.
        game.KillAndRestart();
        game.Run(TimeSpan.FromSeconds(5));

        // Even the tap on a new game must lead to the 7 jobs, as the account still has them in the
        // cloud.
        game.Tap("NewGame");
        game.RunUntil(IsPlaying);
        Assert.Equal(7, JobsOf(game));

        bool IsPlaying() => game.Resolve<ISceneManagementService>().ActiveScene.Value == SceneId.LevelScene;
    }

    [Fact]
    public async Task Whoever_looks_while_an_older_copy_is_still_on_its_way_reads_it_when_the_new_one_is_there()
    {
        await using (var game = Play(desk))
        {
            game.Run(TimeSpan.FromSeconds(30)); // the savegames have been compared at the start
            var isOnItsWay = false;
            // The condition keeps its result: from the first HEAD for the savegame on, each
            // further request is slow too, until the fault is lifted below.
            game.ServiceFaults.Always(Fault.Delay(TimeSpan.FromSeconds(15)), request =>
                isOnItsWay |= request.Method == HttpMethod.Head && request.RequestUri!.AbsolutePath.EndsWith("savegame", StringComparison.Ordinal));
            game.RunUntil(() => isOnItsWay, TimeSpan.FromMinutes(3));
            // Only what has already left stays slow; the requests for the 7 new jobs go at full
            // speed and could overtake it.
            game.ServiceFaults.Always(null);
            Work(game, jobs: 7);
            game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
            game.RunUntil(() => game.Tappable.Contains("AwesomeButton"));
        }
        await using (var game = Play(laptop)) Assert.Equal(7, JobsOf(game));
    }

    [Fact]
    public async Task Nobody_reads_that_both_are_the_same_while_the_cloud_takes_nothing()
    {
        await using var game = Play(desk);
        await WorkAndUpload(game, jobs: 1);
        // Only PUT is refused. The cloud can still be read, so the panel could easily take it for
        // reachable and well.
        game.ServiceFaults.Always(Fault.Status(HttpStatusCode.Forbidden), request => request.Method == HttpMethod.Put);
        Work(game, jobs: 7);
        game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
        // The panel has to end with this error in its text instead of the AwesomeButton.
        game.RunUntil(() => game.TextOf("CloudSaveMaster").Contains("1005", StringComparison.Ordinal));
    }

    /// <summary>It would pass for none at all, and make way for the cloud's without a copy.</summary>
    [Fact]
    public async Task A_game_that_has_lost_its_id_is_not_compared()
    {
        await using var game = Play(desk);
        await WorkAndUpload(game, jobs: 1);
        game.Resolve<Savegame>().Id = "";
        var refusal = await Assert.ThrowsAsync<CloudSaveSyncException>(() => Ask(game, game.Resolve<ICloudSaveSynchronizer>().EvaluateStatus));
        Assert.Equal(CloudSaveSyncError.LocalSavegameMetaDataInvalid, refusal.Error);
    }

    [Fact]
    public async Task While_the_games_are_compared_nobody_leaves()
    {
        await using var game = Play(desk);
        game.Run(TimeSpan.FromSeconds(10));
        // Three seconds for each answer keep the comparison open when Escape is pressed after one.
        game.ServiceFaults.Always(Fault.Delay(TimeSpan.FromSeconds(3)));
        game.Do(game.Resolve<IOpenCloudSavePanelModifier>().OpenFromSettings);
        game.Run(TimeSpan.FromSeconds(1));
        game.Resolve<UserInput>().PressKey(Key.Escape);
        // Had Escape closed the panel, this button would never come and the wait would fail.
        game.RunUntil(() => game.Tappable.Contains("AwesomeButton"));
    }

    [Fact]
    public async Task Whoever_finds_the_conflict_in_the_settings_and_leaves_it_is_not_asked_again()
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 3);
        await using (var game = Play(desk))
        {
            game.Run(TimeSpan.FromSeconds(5));
            game.Tap("OpenSettings/Open");
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap("Settings/CloudSave");
            game.Run(TimeSpan.FromSeconds(5));
            // Unlocked only now, with the panel open, so the game has a reason to open it by
            // itself once it is closed.
            game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CloudSave].Unlock);
            // Leaving takes two taps: cancel, then confirm that it is meant.
            foreach (var button in new[] { "CancelButton", "ConfirmButton" })
            {
                game.Tap(button);
                game.Run(TimeSpan.FromSeconds(5));
            }
            Assert.False(game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(CloudSaveMasterPanelView)));
            // The conflict is still there and the feature unlocked, so only the player's leaving
            // keeps the panel shut.
            Assert.True(game.Resolve<ICloudSaveUploader>().HasConflict.Value);
        }
    }

    /// <summary>The service has done what it was told, but the answer was lost: the other game must stay in the drawer.</summary>
    [Fact]
    public async Task A_decision_whose_answer_is_lost_is_taken_up_again()
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 100);
        await using (var game = Play(desk))
        {
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
            // Enough spoiled answers in a row that the call fails in the end in spite of its
            // repeats.
            game.ServiceFaults.Next([.. Enumerable.Repeat(Fault.Body("spoiled on its way"), 4)]);
            await Assert.ThrowsAsync<CloudSaveSyncException>(() => Ask(game, () => Done(cloud.TakeLocal)));
            // Called with nothing, it empties the queue, so that no leftover spoils the calls
            // below.
            game.ServiceFaults.Next();

            // The game goes on after the lost answer, and this must not be taken for a new
            // conflict.
            Work(game, jobs: 1);
            game.Restart();
            cloud = game.Resolve<ICloudSaveSynchronizer>();
            // The comparison itself takes up the open decision, without asking the player again.
            Assert.Equal(CloudSaveSyncState.Synced, await Ask(game, cloud.EvaluateStatus));
            var backup = await Ask(game, () => game.Resolve<IPombrookAPI>().CloudSave.DownloadSavegame(CloudSaveUploader.SavegameSlotBackup));
            // 1 + 100 jobs: the laptop's game still lies in the backup and was not pushed out by a
            // second copy of the desk's.
            Assert.Equal(101, JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(backup.Metadata)!));
        }
    }

    /// <summary>A service that acts once for each decision may answer the second time with what lies there by now: another game.</summary>
    [Fact]
    public async Task A_decision_whose_answer_is_lost_does_not_reach_what_another_computer_has_put_there_since()
    {
        // Takes the place of the method of the same name within this test, and adds the handler
        // below to each game.
        PlayedGame Play(TemporaryProfile computer) => PlayedGame.Start(computer.Path, service.Path, Account,
            installMore: binder => binder.Instance(new ServiceOfTheMoment()).Only<DelegatingHandler>());

        // Expects a conflict, decides for the game that is here, and returns how things stand
        // afterwards, which is where the callers differ.
        async Task<CloudSaveSyncState> Keep(PlayedGame game)
        {
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
            await Ask(game, () => Done(cloud.TakeLocal));
            return await Ask(game, cloud.EvaluateStatus);
        }

        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 100);
        await using (var game = Play(desk))
        {
            game.Run(TimeSpan.FromSeconds(10));
            // Each PUT loses its answer, so the desk's decision stays open when its game ends.
            game.ServiceFaults.Always(Fault.Body("spoiled on its way"), request => request.Method == HttpMethod.Put);
            await Assert.ThrowsAsync<CloudSaveSyncException>(() => Keep(game));
        }
        // Meanwhile the laptop meets the desk's game in the cloud and puts its own there instead.
        await using (var game = Play(laptop)) Assert.Equal(CloudSaveSyncState.Synced, await Keep(game));
        await using (var game = Play(desk))
        {
            // The repeated decision is answered with the laptop's game. Counting as done here
            // would hide that game, so the result must be a conflict.
            Assert.Equal(CloudSaveSyncState.Conflict, await Keep(game)); // the player is asked anew
            game.Run(TimeSpan.FromSeconds(1));
            // The second decision is a new one, made about what really lies there, and settles it.
            Assert.Equal(CloudSaveSyncState.Synced, await Keep(game));
            var backup = await Ask(game, () => game.Resolve<IPombrookAPI>().CloudSave.DownloadSavegame(CloudSaveUploader.SavegameSlotBackup));
            Assert.Equal(101, JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(backup.Metadata)!));
        }
    }

    /// <summary>
    /// After a successful transaction it looks up the slot and writes the headers found there over
    /// those of the answer. A repeated transaction thus tells what the slot holds now, not what it
    /// held when the decision was carried out.
    /// </summary>
    sealed class ServiceOfTheMoment : DelegatingHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var answer = await base.SendAsync(request, cancellationToken);
            const string Transaction = "/transaction";
            var address = request.RequestUri!.GetLeftPart(UriPartial.Path);
            if (!answer.IsSuccessStatusCode || !address.EndsWith(Transaction, StringComparison.Ordinal)) return answer;
            // The slot's address is that of the transaction without its last part; the key 0 picks
            // the slot to look at.
            using var look = new HttpRequestMessage(HttpMethod.Head, address[..^Transaction.Length] + "?saveGameKey=0");
            // The extra request goes out for the same player, so it needs the same authorization.
            look.Headers.TryAddWithoutValidation("Authorization", request.Headers.GetValues("Authorization"));
            using var slot = await base.SendAsync(look, cancellationToken);
            foreach (var (name, values) in slot.Headers.Where(header => header.Key.StartsWith("X-Savegame", StringComparison.Ordinal)))
            {
                // Removed first, as adding alone would leave the old value beside the new one.
                answer.Headers.Remove(name);
                answer.Headers.TryAddWithoutValidation(name, values);
            }
            return answer;
        }
    }

    /// <summary>Killed between both, the player would be asked again, and his answer would push the other game out of the drawer.</summary>
    [Fact]
    public async Task A_decision_is_open_until_what_came_of_it_is_on_the_disk()
    {
        // SavedMoments.Play is given only the profile, whose service lies in its "service" folder;
        // the earlier games must use the same one.
        var shared = Path.Combine(desk.Path, "service");
        await using (var game = PlayedGame.Start(desk.Path, shared, Account)) await WorkAndUpload(game, jobs: 1);
        await using (var game = PlayedGame.Start(laptop.Path, shared, Account)) await WorkAndUpload(game, jobs: 100);
        // Notes at each saved moment the known cloud version and whether a decision id is stored,
        // which means that the decision is still open.
        var moments = new SavedMoments<(int Version, bool IsOpen)>(store => (
            store.GetInt(PBClientStorage.StorageKeys.CloudSaveVersion), store.GetString(PBClientStorage.StorageKeys.CloudSaveDecisionId).Length > 0));
        await using (var game = moments.Play(desk.Path, new(Account)))
        {
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
            var before = game.Resolve<IPBClientStorage>().CloudSaveVersion;
            // What was saved during the start and the comparison is of no interest; only the
            // decision is to be watched.
            moments.Clear();
            await Ask(game, () => Done(cloud.TakeLocal));
            Assert.Equal((before, true), moments[0]);
            Assert.False(moments[^1].IsOpen);
            // Closed with the old version still stored is the state that a kill must never find.
            // In order: open with the old version, then the new version, and closed no earlier
            // than that.
            Assert.DoesNotContain((before, false), moments);
        }
    }

    [Fact]
    public async Task A_game_that_has_gone_on_since_it_was_seen_is_not_taken()
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop)) await WorkAndUpload(game, jobs: 100);
        await using (var game = Play(desk))
        {
            var (cloud, api) = (game.Resolve<ICloudSaveSynchronizer>(), game.Resolve<IPombrookAPI>().CloudSave);
            Assert.Equal(CloudSaveSyncState.Conflict, await Ask(game, cloud.EvaluateStatus));
            var seen = await Ask(game, () => api.DownloadSavegame(CloudSaveUploader.SavegameSlotMain));
            // Another computer is imitated by uploading the same game with a space at its end: the
            // same metadata, but no longer the copy that was compared.
            await Ask(game, () => api.UploadSavegame(CloudSaveUploader.SavegameSlotMain, seen.Metadata.SavegameMetadata, seen.SavegameData + " "));
            // The decision was made about the earlier copy, so it must fail rather than load what
            // the player has not been shown.
            await Assert.ThrowsAsync<CloudSaveSyncException>(() => Ask(game, () => Done(cloud.TakeRemote)));
        }
    }

    [Fact]
    public async Task A_clock_that_was_ahead_for_a_while_makes_no_second_game_of_one()
    {
        await using var game = Play(desk);
        await WorkAndUpload(game, jobs: 1);
        var today = game.Time.GetUtcNow();
        // A month ahead, so that the copy uploaded now bears a later time than anything the game
        // saves after the clock is put right.
        game.Time.SetDate(today.AddDays(30));
        game.Run(TimeSpan.FromMinutes(3)); // a copy of that day goes into the cloud
        game.Time.SetDate(today.AddMinutes(3));
        Work(game, jobs: 1);
        // Judged by time alone, the cloud's copy would look newer than the game here, although
        // this is the one that went on.
        Assert.Equal(CloudSaveSyncState.Synced, await Ask(game, game.Resolve<ICloudSaveSynchronizer>().EvaluateStatus));
        game.Run(TimeSpan.FromMinutes(3));
        var slot = await Ask(game, () => game.Resolve<IPombrookAPI>().CloudSave.GetMetadata(CloudSaveUploader.SavegameSlotMain));
        // Both jobs have arrived, so the copy with the later date did not block the upload.
        Assert.Equal(2, JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(slot.Metadata)!));
    }

    [Fact]
    public async Task A_game_that_goes_on_for_another_player_reaches_his_cloud()
    {
        await using (var game = Play(desk)) await WorkAndUpload(game, jobs: 1);
        // The desk's profile keeps its game when the account changes: 1 + 1 = 2 jobs, which must
        // end up with the new account.
        await using (var game = Play(desk, "somebody-else")) await WorkAndUpload(game, jobs: 1);
        await using (var game = Play(laptop, "somebody-else")) Assert.Equal(2, JobsOf(game));
    }

    [Fact]
    public async Task Whoever_looks_into_the_game_of_another_player_does_not_write_over_his_own_copy()
    {
        string player;
        await using (var game = Play(laptop, "somebody-else"))
        {
            await WorkAndUpload(game, jobs: 5);
            // The id is read here, as the desk needs it to look into this player's game.
            player = game.Resolve<IAccountService>().Id;
        }
        await using (var game = Play(desk))
        {
            await WorkAndUpload(game, jobs: 1);
            game.Cheat("Pombrook/ForeignAccountId", $"0.1.0r (1) {player}"); // as his settings say it
            game.Cheat("Pombrook/Load savegame of foreign account");
            game.RunUntil(() => game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            // Time enough for an upload by itself, which is what must not reach the desk's own
            // slot now.
            game.Run(TimeSpan.FromMinutes(3));
            Assert.Equal(5, JobsOf(game));
            var own = await Ask(game, () => game.Resolve<IPombrookAPI>().CloudSave.GetMetadata(CloudSaveUploader.SavegameSlotMain));
            // The game on screen has 5 jobs, but the player's own copy in the cloud still has his
            // 1.
            Assert.Equal(1, JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(own.Metadata)!));
        }
    }

    /// <summary>
    /// Starts a computer's game against the common service; with ahead set, OtherService stands in
    /// the line of its requests.
    /// </summary>
    PlayedGame Play(TemporaryProfile computer, string account = Account) => PlayedGame.Start(computer.Path, service.Path, account, installMore: binder =>
    {
        if (ahead is not null) binder.Instance(new OtherService(ahead)).Only<DelegatingHandler>();
    });

    static void Work(PlayedGame game, int jobs)
    {
        var missions = game.Resolve<Savegame>().Data.StageMissionCollectionSavegame.Savegames[0].CompletedMissions;
        // The count serves as the next mission number: with 3 done, two jobs add 3 and 4.
        for (var job = 0; job < jobs; job++) missions.Add(missions.Count);
        // The game gets time to notice the jobs and to save them.
        game.Run(TimeSpan.FromSeconds(15));
    }

    static async Task WorkAndUpload(PlayedGame game, int jobs)
    {
        Work(game, jobs);
        // The upload that began with the game may arrive last, and without them.
        for (var isThere = false; !isThere; game.Run(TimeSpan.FromSeconds(10)))
        {
            var slot = await Ask(game, () => game.Resolve<IPombrookAPI>().CloudSave.GetMetadata(CloudSaveUploader.SavegameSlotMain));
            // Compared by the number of jobs and not just by existence, since an older copy may
            // lie there. After a match the loop still runs ten seconds more before it ends.
            isThere = slot.Metadata.Exists && JobsIn(game.Resolve<CloudSaveMetadataFactory>().Create(slot.Metadata)!) == JobsOf(game);
            // A limit in the game's time, so that an upload that never comes fails with a message
            // instead of going round forever.
            Assert.True(game.Time.GetUtcNow() < PlayedGame.FirstMorning + TimeSpan.FromMinutes(10), "The jobs never reach the cloud");
        }
    }

    /// <summary>
    /// A game without any stage yet counts as 0 jobs.
    /// </summary>
    static int JobsOf(PlayedGame game) => game.Resolve<Savegame>().Data.StageMissionCollectionSavegame.Savegames.FirstOrDefault()?.CompletedMissions.Count ?? 0;

    static int JobsIn(ICloudSaveMetadata metadata) => metadata.CustomData!.ToObject<CloudSaveProgress>()!.Jobs;

    /// <summary>
    /// Gives a task without a result one, so that it can be passed to Ask.
    /// </summary>
    static async Task<bool> Done(Func<Task> work)
    {
        await work();
        return true;
    }

    /// <summary>
    /// Starts the call within a step of the game and then lets time run until it has an answer.
    /// Awaiting it directly would wait for a game that nobody moves on. The await at the end hands
    /// over the result or throws the call's own exception, which the tests with ThrowsAsync rely
    /// on.
    /// </summary>
    static async Task<T> Ask<T>(PlayedGame game, Func<Task<T>> call)
    {
        Task<T> answer = null!;
        game.Do(() => answer = call());
        game.RunUntil(() => answer.IsCompleted);
        return await answer;
    }
}
