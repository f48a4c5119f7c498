/*
 * Checks how a stored event record follows repeated announcements of the same event, before and
 * after the player has taken part, and when its values stop being written through.
 */
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Events.Tests;

public sealed class EventDazidiroPersistenceTests
{
    sealed record Scheduled(DateTime StartAt) : IRemoteEvent<EventDazidiroAppearance>
    {
        public bool IsLocal => true;
        public string ServerId => "take";
        public int Version => 1;
        public DateTime AnnouncedAt => StartAt.AddDays(-1);
        public DateTime EndAt => StartAt.AddDays(3);
        public EventDazidiroAppearance Appearance { get; init; } = new(StageId.Event_WildWest, "", "", "spring");
    }

    [Fact]
    public async Task An_event_can_be_put_off_until_the_player_enters_it_then_only_its_end_moves()
    {
        await using var game = PlayedGame.Start();
        var events = game.Resolve<IRemoteEventPersistenceCollection<EventDazidiroPersistence, EventDazidiroAppearance>>();
        var savegame = game.Resolve<Savegame>().Data.EventDazidiroCollectionSavegame;
        var day = PlayedGame.FirstMorning.UtcDateTime.AddDays(100);
        events.AddOrUpdate(new Scheduled(day));
        // Both objects are fetched once, so the later updates have to change them in place.
        var (saved, record) = (events.GetEventById("take")!, savegame.Events["take"]);

        events.AddOrUpdate(new Scheduled(day.AddDays(1)) { Appearance = new(StageId.Stage_0, "", "", null) });
        // The second schedule starts at day + 1, so it is announced at day and ends at day + 4.
        Assert.Equal((day, day.AddDays(1), day.AddDays(4)), (record.MetaSavegame.AnnounceAtUtc, record.MetaSavegame.StartAtUtc, record.MetaSavegame.EndAtUtc));
        saved.HasParticipatedInEvent.Value = true;
        events.AddOrUpdate(new Scheduled(day.AddDays(2)));
        // A start at day + 2 would move all three dates, but after participation only the end
        // follows, to day + 5.
        Assert.Equal((day, day.AddDays(1), day.AddDays(5)), (record.MetaSavegame.AnnounceAtUtc, record.MetaSavegame.StartAtUtc, record.MetaSavegame.EndAtUtc));
        Assert.Equal((StageId.Event_WildWest, "spring"), (saved.StageId, saved.EventStageBalanceConfigId));

        saved.RngLevel.Value = 3;
        saved.Dispose();
        // Disposing cuts the link to the record, which therefore keeps 3.
        saved.RngLevel.Value = 4;
        Assert.Equal((3, MilestoneSavegame.UninitializedId), (record.RngLevel, record.CurrentMilestone.Id));
    }
}
