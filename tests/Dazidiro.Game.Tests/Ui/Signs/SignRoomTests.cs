/*
 * Checks that the signs over the stations move or fade when something is in their way. The
 * constructor starts a game, fixes the zoom and picks the sign of the first recycling station;
 * Bring then moves the camera until that sign would hang at a chosen point of the window. Other
 * tests open a station's panel instead and use AssertNothingIsCutBy to find the signs behind it.
 * Fading and camera moves take time, so each change is followed by a run of the game before
 * anything is measured.
 */
using System.Numerics;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class SignRoomTests : IAsyncDisposable
{
    /// <summary>
    /// Started anew for each test case, as xUnit creates the class each time, and ended by
    /// DisposeAsync.
    /// </summary>
    readonly PlayedGame game = PlayedGame.Start();
    readonly WorldCamera camera;
    readonly UiNode sign;

    public SignRoomTests()
    {
        camera = game.Resolve<WorldCamera>();
        sign = game.Resolve<UiTree>().Find("Sign.Recycle.0")!;
        game.Resolve<CameraStand>().Zoom(0);
        game.Run(TimeSpan.FromSeconds(2));
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();

    [Theory]
    [InlineData(1, 0.5f)] // cut off by the edge
    [InlineData(0.2f, 0.215f)] // behind the jobs
    public void The_sign_of_a_station_steps_into_sight(float x, float y)
    {
        var place = Bring(x, y);

        // Place is the lower left corner of the sign, so at x = 1 the whole sign would hang beyond
        // the right edge. It has to have moved for its right side to be within the window.
        Assert.InRange(sign.WindowBounds.Right, 0, camera.Window.X);
        Assert.InRange(Vector2.Distance(Place(), place), 5, 300); // its place is where it should have been hidden
        // The cards are the children of the columns, not of the collection itself; comparing with
        // the columns would include the gaps between cards.
        var cards = game.Resolve<MainHudView>().MissionsCollection.Children.OfType<Column>().SelectMany(column => column.Children);
        Assert.All(cards, card => Assert.True(!card.WindowBounds.IntersectsWith(sign.WindowBounds), $"{sign.WindowBounds} lies behind {card.WindowBounds}"));
    }

    [Fact]
    public void A_sign_too_far_outside_is_not_seen_by_half()
    {
        Bring(-0.2f, 0.5f);

        // The visibility is read from the sign's parent, and up to 0.01 counts as invisible
        // because the fade may not have ended exactly at 0.
        Assert.InRange(sign.Parent!.Alpha, 0, 0.01f);
    }

    [Fact]
    public void A_sign_between_two_cards_without_room_for_it_is_not_seen()
    {
        Bring(0.45f, 0.5f);
        // WindowBounds is in window pixels while Position and Size are in units of the tree, hence
        // the divisions by scale.
        var (bounds, scale) = (sign.WindowBounds, game.Resolve<UiTree>().Scale);
        var (size, overlap) = (new Vector2(300, 900), 10);
        // Each card reaches 10 units over one side of the sign, so the gap is 20 units narrower
        // than the sign. With a height of 900, centred on the sign's upper edge, they also leave
        // it no way out just above or below.
        AddCard(bounds.Left / scale + overlap - size.X);
        AddCard(bounds.Right / scale - overlap);
        game.Run(TimeSpan.FromSeconds(2));

        Assert.InRange(sign.Parent!.Alpha, 0, 0.01f);

        void AddCard(float x) => game.Resolve<MainHudView>()
            .Add(new UiNode { Anchor = Anchor.TopLeft, Position = new(x, bounds.Top / scale - size.Y / 2), Size = size });
    }

    [Fact]
    public void What_the_panel_of_a_station_would_cut_stays_away()
    {
        var hud = game.Resolve<MainHudView>();
        var offer = hud.Side.Add(new UiNode { Size = new(150), Margin = new(0, 1000, 0, 0) });
        var job = hud.MissionsCollection.Add(new UiNode { Size = new(150), Margin = new(0, 1000, 0, 0) });
        // Adding the node to the collection only shows it; it is also entered in Jobs so that the
        // HUD treats it as a job.
        hud.Jobs.Add(job);
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.PickUp, 0));
        game.Run(TimeSpan.FromSeconds(3));

        AssertNothingIsCutBy(((PanelView)game.Resolve<UiTree>().Find("StationUpgrade")!).OpenCards[0]);
        Assert.Equal((0, 0), (offer.Alpha, job.Alpha));
    }

    [Fact]
    public void What_the_manager_over_that_panel_would_cut_stays_away_too()
    {
        game.Cheat("Stages/StageId", nameof(StageId.Stage_1));
        game.Cheat("Stages/Switch To");
        // The stage switch has to be over before the steps below, because the feature, the station
        // and the panel have to be those of the new stage.
        game.Run(TimeSpan.FromSeconds(20));
        game.Cheat("Unlockable Features/FeatureId", nameof(FeatureId.Workers));
        game.Cheat("Unlockable Features/Unlock");
        game.Do(game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UnlockModel.TryUnlock);
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.PickUp, 0));
        game.Run(TimeSpan.FromSeconds(3));

        AssertNothingIsCutBy(game.Resolve<UiTree>().Find("StationUpgrade")!.GetAll<StationManagerComponentView>().Single());
    }

    [Fact]
    public void A_station_with_nothing_to_offer_has_a_small_sign()
    {
        var (crane, cash) = (game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0], game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash]);
        game.Do(crane.UnlockModel.TryUnlock);
        // With 0 cash nothing can be bought, with 1e9 something can. The sign is looked up again
        // for each amount, and the first height must stay under three quarters of the second.
        var heights = Array.ConvertAll([0, 1e9], amount =>
        {
            game.Do(() => cash.SetAmount(amount));
            game.Run(TimeSpan.FromSeconds(1));
            return game.Resolve<UiTree>().Find("Sign.PickUp.0")!.Size.Y;
        });
        Assert.True(heights[0] < 0.75f * heights[1]);
    }

    void AssertNothingIsCutBy(UiNode card)
    {
        var place = card.WindowBounds;
        var behind = game.Resolve<YardOverlay>().Signs.GetAll<StationSign>().Where(sign => sign.Button.WindowBounds.IntersectsWith(place)).ToArray();
        // Without a sign behind the card, the check below would pass on an empty array and prove
        // nothing.
        Assert.NotEmpty(behind);
        Assert.All(behind, sign => Assert.InRange(sign.Alpha, 0, 0.01f));
    }

    /// <summary>Moves the camera until the station's sign would hang there.</summary>
    Vector2 Bring(float x, float y)
    {
        var place = camera.Window * new Vector2(x, y);
        // The camera moves by the distance on the ground between the two points. If the sign
        // stands over ground x = 8 and the wanted point shows x = 3, the camera moves by 5, and
        // the wanted point then shows 8.
        game.Resolve<CameraStand>().CameraTargetPosition += Ground(Place()) - Ground(place);
        game.Run(TimeSpan.FromSeconds(2));
        return place;

        // Throws if the point looks past the ground, so a place above the horizon cannot be asked
        // for.
        Vector3 Ground(Vector2 point) => camera.ScreenRay(point).OnGround()!.Value;
    }

    Vector2 Place() => new(sign.WindowBounds.X, sign.WindowBounds.Bottom);
}
