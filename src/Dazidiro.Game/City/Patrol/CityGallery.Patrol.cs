/*
 * Sets up a fixed picture of the patrol, scene and screen, with sample values in place of live
 * models. Patrol builds the street, trucks and pile, aims the camera and returns the view that
 * PatrolScreen fills. One flag chooses between driving and cleaning, and both methods must follow
 * it for street and panel to agree. The classics on the cards are the same four as on the street,
 * so a change to one list calls for the same in the other.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The street that rolls past the crew, and the moment when it stands still because something lies there.</summary>
sealed partial class CityGallery
{
    UiNode Patrol(bool isCleaning = false)
    {
        var root = CityStreet.Build(scene.Root, Corner, gap: 26);
        (int Id, float X, float Z)[] crew = isCleaning
            ? [(4, -8.5f, 6), (8, -6.5f, -5.6f), (2, 3, 6), (13, 5, -5.6f)]
            : [(4, -12.3f, 6.1f), (8, -8.8f, -5.9f), (2, -0.2f, 6.1f), (13, 3, -5.9f)];
        var pile = CityStreet.Put(root, ModelKeys.Pile(RecycleType.Any), isCleaning ? new(13.5f, 0, 1.5f) : new(14.5f, 0, 4), scale: 0.74f);
        // Lower than it is wide, as a pile that is already partly cleared.
        if (isCleaning) pile.LocalScale = new(0.7f, 0.55f, 0.7f);
        CityStreet.Put(root, ModelKeys.Heap(Corner), new(13.4f, 0.4f, -13), 18);
        for (var i = 0; i < crew.Length; i++)
        {
            var truck = CityStreet.Truck(root, crew[i].Id, new(crew[i].X, 0, crew[i].Z), 90, isCleaning ? 0.8f : 0.35f);
            if (!isCleaning)
            {
                // Starts 5.6 units behind the truck and drifts further back, which suggests speed
                // although the truck stands still.
                root.Add(new SceneNode("Exhaust") { LocalPosition = truck.LocalPosition + new Vector3(-5.6f, 0.9f, 0) })
                    .Add(new Emitter(clock, EmitterStyle.Smoke with { Rate = 5, Lifetime = 0.9f, Velocity = new(-7, 1.2f, 0), StartSize = 0.5f,
                        EndSize = 1.9f, Start = Rgba.White.Fade(0.75f) }));
                // Driving trucks get smoke and no junk; the pieces below belong to cleaning.
                continue;
            }
            // From the pile onto each bed.
            for (var j = 1; j < 5; j++)
            {
                // t runs 0.2, 0.4, 0.6, 0.8, so four pieces hang between pile and bed and none
                // sits on either end.
                var (t, to) = (j / 5f, truck.LocalPosition + new Vector3(-1, 3, 0));
                // The same arc as in the trash pile controller, frozen: at t = 0.4 a piece is 22 *
                // 0.4 * 0.6 = 5.28 above the straight line.
                var place = Vector3.Lerp(pile.LocalPosition + new Vector3(0, 2, 0), to, t) + new Vector3(0, 22 * t * (1 - t), 0);
                CityStreet.PutPiece(root, i + j, place).LocalRotation = Quaternion.CreateFromYawPitchRoll(i + j, j, i);
            }
        }
        if (isCleaning)
            root.Add(new SceneNode("Dust") { LocalPosition = pile.LocalPosition }).Add(new Emitter(clock,
                EmitterStyle.Dust with { Rate = 40, Spread = 8, StartSize = 1.6f, EndSize = 4.5f, Start = Rgba.Of(0xFBF6EA, 0.9f),
                End = Rgba.White.Fade(0) }));
        LookAt(new(1.3f, 2.8f, 0), LevelId.CityCleanupPatrol);
        return PatrolScreen(isCleaning);
    }

    static PatrolPanelView PatrolScreen(bool isCleaning)
    {
        // Braces without new fill the child views that PatrolPanelView has already made; they do
        // not replace them.
        var view = new PatrolPanelView
        {
            ActionComponentView =
            {
                Heap = { Key = ModelKeys.Heap(Corner) }, BattleIdText = { Text = "1-3" }, Fuel = { Text = "2" }, CleanupButton = { Interactable = !isCleaning },
                CanDefeatBossGlow = { Active = false }, CleanupStepIndex = 1,
            },
            TruckAssignComponentView = { AssignedPowerSumText = { Text = "1,840" } },
            ProgressComponentView =
            {
                ProgressSubTitle = { Text = "Corner 3" }, AtHome = [PictureKeys.Shield], TotalCleanupText = { Text = "4K" }, Leader = 13,
                Treasure = { Key = PictureKeys.Box(4) }, NextTreasureLocked = { Active = false },
            },
            IdleBoltComponentView = { IdleBoltAmount = { Text = "36" }, IdleBoltSpeed = { Text = "0.8/s" }, Progress = { Value = 0.62f } },
            Refill = { FreeButton = { Text = "+12" } },
        };
        // Below 0.74 the view still shows the total, and from 0.45 on it puts the caption on the
        // left, so both states keep the same layout.
        view.ProgressComponentView.SetProgress(isCleaning ? 0.66f : 0.55f, 0.74f);
        // Free wins over video, so only the green button appears.
        view.Refill.Show(free: true, video: true);
        // Cleaning shows 12 instead of 14, in step with the 2 in the Fuel text.
        view.Counters.Children.Add([
            new CounterPill(PictureKeys.Currency(CurrencyType.CityCleanupCurrency)) { Width = 204, Number = { Text = isCleaning ? "12" : "14" } },
            new CounterPill(PictureKeys.Currency(CurrencyType.SuperTruckCurrency)) { Width = 234, Number = { Text = "1,280" } },
            new CounterPill(PictureKeys.Currency(CurrencyType.Premium)) { Width = 214, Number = { Text = "360" } },
        ]);
        (int Classic, Rarity Rarity, string Kind, string Power)[] crew =
            [(13, Rarity.Epic, PictureKeys.Weight, "720"), (2, Rarity.Common, PictureKeys.Shield, "510"), (8, Rarity.Rare, PictureKeys.Lightning, "340"),
                (4, Rarity.Common, PictureKeys.Lightning, "270")];
        for (var i = 0; i < crew.Length; i++)
        {
            var slot = view.TruckAssignComponentView.TruckAssignSlots[i];
            // Only the second card is marked, the one whose shield matches the kind in AtHome.
            slot.Show(crew[i].Classic, crew[i].Rarity, crew[i].Kind, isAtHome: i == 1);
            slot.PowerText.Text = crew[i].Power;
        }
        if (isCleaning) view.Add(new UiNode { Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X, Children = { new PowerSparks() } });
        return view;
    }
}
