/*
 * Poses a battle as a still picture, without entities or simulation. Battle builds the stage for a
 * corner, sets heap, trucks and flying things by fixed numbers, lays the same widgets over it that
 * a real fight uses, and aims the camera. Its two flags choose the moment: attack for the heap
 * throwing, isOver for the street after it has gone. The scene goes under the shared root, while
 * the returned node holds only the interface.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.City;

/// <summary>
/// A heap that has made itself comfortable in a side street, and the crew that wants to load it. A truck comes from its
/// bay over the near street, stands before the heap, tips its load into the skip and goes back to a bay.
/// </summary>
sealed partial class CityGallery
{
    /// <summary>
    /// Index into crew, not a truck's id: here the second entry, id 2, stands at Stop.
    /// </summary>
    const int Turn = 1;
    static readonly Vector3 Stop = new(-5.5f, 0, 3.2f);

    UiNode Battle(int corner, bool attack = false, bool isOver = false)
    {
        var screen = new UiNode { Anchor = Anchor.Fill };
        var root = BattleStage.Build(scene.Root, corner);
        CityStreet.Put(root, "Street.Turn", Stop);
        // Kept because the face, the danger bar and the speech bubble are all attached to it.
        var heap = CityStreet.Put(root, $"{ModelKeys.Heap(corner)}.Body", new(1.5f, 0.4f, attack ? -13 : -15), 8, 1.8f);
        if (attack) (heap.LocalScale, heap.LocalRotation) = (new(1.94f, 1.76f, 1.94f), Quaternion.CreateFromYawPitchRoll(0.1f, -0.1f, 0.05f));
        CityStreet.Put(heap, $"{ModelKeys.Heap(corner)}.{(attack ? "Shouts" : "Sulks")}", default);

        (int Id, float Strength)[] crew = [(13, 0.86f), (2, 0.64f), (8, 0.24f), (4, 0.95f)];
        for (var i = 0; i < crew.Length; i++)
        {
            var isTurn = i == Turn;
            // Bays lie 7.9 apart from -9.9 on, so the others stand at x -9.9, 5.9 and 13.8; the
            // gap at -2 belongs to the truck whose turn it is.
            var truck = CityStreet.Truck(root, crew[i].Id, isTurn ? Stop : new(-9.9f + i * 7.9f, 0, 16.6f), isTurn ? 90 : 24, isTurn ? 1 : 0,
                $"{ModelKeys.Heap(corner)}.Load");
            if (attack)
            {
                // Even trucks tip one way and odd ones the other. The lift comes before the dust,
                // which takes its place from the raised truck.
                truck.LocalRotation *= Quaternion.CreateFromYawPitchRoll(0, 0, i.IsEven() ? 0.12f : -0.1f);
                truck.LocalPosition += new Vector3(0, 0.5f, 0);
                root.Add(new SceneNode("Dust") { LocalPosition = truck.LocalPosition + new Vector3(0, 1, 2.5f) }).Add(new Emitter(clock,
                    EmitterStyle.Dust with { Rate = 26, Spread = 6, StartSize = 1.4f, EndSize = 4, Start = Rgba.Of(0xFBF6EA, 0.95f),
                    End = Rgba.White.Fade(0) }));
            }
            // Only after the truck is placed: the crew stays in the picture, just without signs.
            if (isOver) continue;
            // The weakest truck drops from 0.24 to 0.12, so each strength stays above 0.
            var sign = screen.Add(new StrengthSign(truck) { IsTurn = isTurn, Strength = crew[i].Strength - (attack ? 0.12f : 0) });
            if (attack) sign.ShowDamage(90);
        }

        // What it gives to be loaded flies to the side, what it throws comes at everybody.
        (Vector3 Place, float Size)[] flying = isOver ? [] : attack
            ? [(new(-16, 13, -4), 1.5f), (new(-13, 8, 9), 1.9f), (new(-5.5f, 13, 8), 1.7f), (new(14, 15, -3), 1.5f), (new(15, 7, 8), 2), (new(8, 5, 12), 2),
                (new(3, 4, 24), 2.3f), (new(-15, 3, 26), 2.4f), (new(-1, 9, 15), 1.8f)]
            : [(new(-10, 4, -8), 1.1f), (new(-11.5f, 7.5f, -6), 1.1f), (new(-11, 9.5f, -3), 1.1f), (new(-9, 8.5f, 0), 1.1f)];
        // Kind and rotation follow from i alone, the kinds running 0, 2, 1 and over again, so each
        // picture scatters them alike.
        for (var i = 0; i < flying.Length; i++)
            CityStreet.Put(root, $"{ModelKeys.Heap(corner)}.Thing.{i * 2 % 3}", flying[i].Place,
                scale: flying[i].Size).LocalRotation = Quaternion.CreateFromYawPitchRoll(i * 1.3f, 0.5f + i % 3 * 0.35f, i % 2 * 0.6f - 0.3f);

        if (attack) screen.Add(new AlarmFrame());
        if (isOver) heap.Active = false;
        else
        {
            // The bar and its text are set separately and must agree: 1,240 of 2,000 is 0.62.
            screen.Add(new CityCleanupBattleHUDView { HeaderText = { Text = $"Corner {corner}" }, HealthBar = { Value = 0.62f, Text = "1,240 / 2,000" },
                SpeedButton = { Text = "×1" } });
            // 0.68 lies below the bar's restless mark of 0.8, so its head keeps still; 1 makes it
            // red and shakes it.
            screen.Add(new DangerBar(heap) { Danger = attack ? 1 : 0.68f });
            screen.Add(new CityCleanupSpeechBubbleView(heap).Saying(attack ? "Mind your bumpers!" : "I was here first.", attack));
        }
        LookAt(new(0.6f, 0, -5), LevelId.CityCleanupBattle);
        // Tilts the view that LookAt has just set up, so it has to come after it.
        if (attack) camera.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.045f);
        return screen;
    }
}
