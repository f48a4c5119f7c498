/*
 * Offers the city's screens by name, each behind a function that builds it. Patrol and Battle
 * supply the street, LookAt sets the camera for a level, and Over puts a shade and a card on top.
 * Heaps needs no street: it lays out flat cards from HeapCard. Crew, prizes and amounts are
 * written out here, so no saved game decides what a screen shows.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The screens of "Ten Corners" with made-up data.</summary>
sealed partial class CityGallery(Scene scene, WorldCamera camera, IGameCameraConfig cameraConfig, GameClock clock) : IGallery
{
    /// <summary>
    /// The corner for most battle screens; the card for the next one shows Corner + 1, which is 4.
    /// </summary>
    const int Corner = 3;

    /// <summary>
    /// The won and next-corner cards show Crew[1], here truck 2, so the list needs at least two
    /// ids.
    /// </summary>
    static readonly int[] Crew = [13, 2, 8, 4];
    static readonly PrizeFace[]
        Prize = [new(PictureKeys.Box(VictoryBoxes.Free), ""), new(PictureKeys.Currency(CurrencyType.SuperTruckCurrency), "60")],
        BetterPrize = [new(PictureKeys.Box(VictoryBoxes.Better), ""), new(PictureKeys.Currency(CurrencyType.SuperTruckCurrency), "180"),
            new(PictureKeys.Currency(CurrencyType.Premium), "10")];

    /// <summary>
    /// Each read makes a new list. The range yields City.Battle.1 to City.Battle.10; City.Clean
    /// passes 11 of 10, the state after the last corner, with no rates to compare.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("City.Heaps", Heaps),
        new("City.Patrol", () => Patrol()),
        new("City.Patrol.Cleaning", () => Patrol(isCleaning: true)),
        .. Enumerable.Range(1, 10).Select(corner => new GalleryEntry($"City.Battle.{corner}", () => Battle(corner))),
        new("City.Battle.Attack", () => Battle(Corner, attack: true)),
        new("City.Before", () => Over(Patrol(), new BattleOfferCard(Corner, "I was here first.", Crew, "1,840", "2,400",
            danger: LocalizationService.Localize("CityCleanup.Panel.BossInfo.Difficulty.Hard")))),
        new("City.GoOn", () => Over(Battle(Corner, isOver: true), new BattleRetryCard(Corner, "Oops. Was that yours?", Crew, "40"))),
        new("City.Won", () => Over(Battle(Corner, isOver: true), new BattleWonCard(Corner, Crew[1], "Fine. I was leaving anyway.", Prize, BetterPrize))),
        new("City.Next", () => Over(Battle(Corner, isOver: true), new NextCornerCard(Corner + 1, 10, Crew[1], "0.8/s", "1.1/s"))),
        new("City.Clean", () => Over(Battle(10, isOver: true), new NextCornerCard(11, 10, Crew[1], "", ""))),
        new("City.Lost", () => Over(Patrol(), new BattleLostCard(Crew, "Soft Serve", box: 4))),
    ];

    /// <summary>As the level shows it.</summary>
    void LookAt(Vector3 focus, LevelId level)
    {
        // Field of view, zoom, yaw and pitch all come from the level's own configuration, so a
        // change there shows in the gallery too.
        camera.FieldOfView = cameraConfig.GetLevelFOV(level);
        camera.LookAt(focus, cameraConfig.GetLevelZoom(level), cameraConfig.GetLevelYaw(level), cameraConfig.GetLevelPitch(level));
    }

    /// <summary>
    /// The order of the children matters: the shade has to lie over the street but under the card.
    /// </summary>
    static UiNode Over(UiNode behind, UiNode card) =>
        new() { Anchor = Anchor.Fill, Children = { behind, new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, card } };

    /// <summary>The ten heaps side by side, and once more as small as a thumbnail.</summary>
    static UiNode Heaps()
    {
        // Two cards of 504 and a gap of 16 make 1024, and with the margins of 28 on both sides
        // 1080. Ten cards give five rows.
        var cards = new Grid { Columns = 2, Spacing = new(16, 16), Children = { Enumerable.Range(1, 10).Select(HeapCard) } };
        // Ten pictures of 90 with nine gaps of 12 take 1008, which still fits into the 1024 of the
        // grid above.
        var small = new Row { Justify = Align.Centre, Spacing = 12,
            Children = { Enumerable.Range(1, 10).Select(corner => new Picture(ModelKeys.Heap(corner), 90)) } };
        return new Box(FourCornerColor.Of(0x33436F, 0x1F2B4E))
        {
            Anchor = Anchor.Fill, Children = { new Column { Anchor = Anchor.FillTop, Margin = new(28, 28, 28, 0), Spacing = 22,
                Children = { cards, small } } },
        };
    }

    /// <summary>
    /// Corner has to be 1 to 10, as CityLight.At takes it as a place in its list. The dark oval
    /// comes before the picture so that the heap stands on it.
    /// </summary>
    static Box HeapCard(int corner) => new(CityLight.At(corner).Card, UiStyle.CardRadius)
    {
        Height = 334, Width = 504,
        Children =
        {
            new Box(Rgba.Of(0x1F2B4E, 0.18f), 30) { Anchor = Anchor.Bottom, Size = new(270, 44), Margin = new(0, 0, 0, 12) },
            new Picture(ModelKeys.Heap(corner), 326) { Anchor = Anchor.Centre, Position = new(0, -4) },
            new Label($"{corner}", UiStyle.Title) { Anchor = Anchor.TopLeft, Margin = new(24, 12, 0, 0) },
            new Label(LocalizationService.Localize($"Name.Corner.{corner}"), UiStyle.Caption) { Anchor = Anchor.BottomLeft, Margin = new(24, 0, 0, 14) },
        },
    };
}
