/*
 * Ties the battle's state to what the player sees of it. Initialize puts up the alarm, the HUD and
 * a world layer with danger bar, speech bubble and a sign for each truck, then subscribes to
 * clicks, battle state, hits and spoken lines. Tick copies the entities' components into the bars
 * and signs, while the costlier health text follows on a slower timer. The signs list is filled by
 * a subscription and read by both Tick and Hit. Subscriptions and top nodes go to the disposer, so
 * they end with it.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Entities;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>All that one reads of a fight: the heap's rest and temper, each truck's strength, how fast time runs.</summary>
sealed class CityCleanupBattleHUDController(
    BattleStage stage, CityCleanupBattleModel battle, ICityCleanupTrashpileModel heap, ICityCleanupTruckCollectionModel crew, EntityWorldRegistry world,
    HeapVoice voice, UiTree tree, GameClock clock, IDisposer disposer) : IInitializable, ITickable
{
    /// <summary>
    /// ChangeSpeed steps through these by index and wraps round: ×1, ×2, ×5, ×1. Index 0 has to
    /// stay the normal speed, as ShowSpeed(0) is the reset and paints the button blue.
    /// </summary>
    static readonly int[] Speeds = [1, 2, 5];
    static readonly TimeSpan TextInterval = TimeSpan.FromSeconds(0.2);

    readonly CityCleanupBattleHUDView view = new();
    readonly List<(ICityCleanupTruckModel Truck, StrengthSign Sign)> signs = [];
    readonly AlarmFrame alarm = new() { Alpha = 0, Touchable = false };
    DangerBar dangerBar = null!;
    CityCleanupSpeechBubbleView speech = null!;
    UiNode signLayer = null!;
    int speedIndex;

    public void Initialize()
    {
        // Ids count from 0, but the texts and HeapVoice count corners from 1.
        var corner = heap.Id.Value + 1;
        // The danger bar, the speech and the signs hang below this node, so switching it off hides
        // them together when the battle is not in progress.
        signLayer = tree[UiLayer.World].Add(new UiNode { Name = "Fight", Anchor = Anchor.Fill }).AddTo(disposer);
        tree[UiLayer.Hud].Add(alarm).AddTo(disposer);
        tree[UiLayer.Hud].Add(view).AddTo(disposer);
        dangerBar = signLayer.Add(new DangerBar(stage.Heap));
        speech = signLayer.Add(new CityCleanupSpeechBubbleView(stage.Heap));
        view.HeaderText.SetText(() => LocalizationService.Localize("CityCleanup.Battle.HUD.Header", corner));
        view.Leave.OnClickAsObservable().Subscribe(battle.HandleBackButtonPressed).AddTo(disposer);
        view.SpeedButton.OnClickAsObservable().Subscribe(ChangeSpeed).AddTo(disposer);
        ShowSpeed(0);
        // ShowSpeed touches only the index and the button; the runner's time scale is written in
        // ChangeSpeed.
        battle.BattleState.Where(state => state != CityCleanupBattleModel.State.InProgress).SubscribeBlind(() => ShowSpeed(0)).AddTo(disposer);
        battle.BattleState.Select(state => state == CityCleanupBattleModel.State.InProgress).Subscribe(isOn => signLayer.Active = isOn).AddTo(disposer);

        crew.Models.ObserveAdd(true).Subscribe(added => signs.Add((added.Value, signLayer.Add(new StrengthSign(added.Value.Entity.Node))))).AddTo(disposer);
        stage.HeapEntity.Get<CityCleanupTrashpileViewComponent>().Landed.Subscribe(Hit).AddTo(disposer);
        stage.HeapEntity.Get<CityCleanupSpeechBubbleComponent>().Said.Subscribe(line => Say(corner, line)).AddTo(disposer);
        Say(corner, new(BattleDialogType.Start, Duration: 3, Delay: 0.5f));
        // Five times a second is enough for a readable number and spares building a string in each
        // Tick. The unscaled scheduler keeps that pace at any battle speed.
        Observable.Interval(TextInterval, MainThread.UnscaledScheduler).SubscribeBlind(ShowRest).AddTo(disposer);
    }

    public void Tick()
    {
        var (danger, junk) = (stage.HeapEntity.Get<CityCleanupTrashpileComponent>(), stage.HeapEntity.Get<CapacitanceComponent>());
        dangerBar.Danger = danger.AccumulatedDanger / danger.MaxDanger;
        dangerBar.Active = danger.IsAlive;
        // A capacity of 0 counts as a full bar, which avoids dividing by zero.
        view.HealthBar.Value = junk.Capacity > 0 ? (float)(junk.Amount / junk.Capacity) : 1;
        if (stage.HeapEntity.Get<TransferRateComponent>().TransferPerSecond <= 0) // no truck loads: the bar behind it catches up
        {
            // The gap shrinks by a share of itself: from 0.8 to 0.6 with a DeltaTime of 0.05, a
            // tenth of 0.2 goes, leaving 0.78. Below 0.005 it closes at once, and so does a
            // negative gap, which lifts the bar to the health bar. Math.Min stops a long frame
            // from overshooting.
            var rest = view.DelayHealthBar.Value - view.HealthBar.Value;
            view.DelayHealthBar.Value -= rest < 0.005f ? rest : rest * Math.Min(1, 2 * clock.DeltaTime);
        }
        var current = stage.Current;
        foreach (var (truck, sign) in signs)
        {
            var wear = truck.Entity.Get<DurabilityComponent>();
            // The pattern also fails on a null node, so a truck without one merely loses its sign.
            sign.Active = truck.Entity.Node is { IsDestroyed: false, Active: true };
            sign.IsTurn = truck.Entity == current;
            sign.Strength = wear.Durability > 0 ? (float)(wear.Remaining / wear.Durability) : 1;
        }
    }

    void ShowRest()
    {
        var junk = stage.HeapEntity.Get<CapacitanceComponent>();
        // Rounded up, so that a rest of 0.2 counts as 1 and 0 means truly empty.
        view.HealthBar.Text = $"{Numbers.MinifiedStat(Math.Ceiling(junk.Amount))} / {Numbers.MinifiedStat(junk.Capacity)}";
    }

    void Hit(float damage)
    {
        // Set to full before fading, so a hit during an earlier fade flashes at full strength
        // again.
        alarm.Alpha = 1;
        alarm.FadeTo(0, 0.4f).Unscaled();
        SoundEffectService.Play(SoundEffectId.Stamp);
        // Active is what the last Tick found, so trucks that are gone show no damage.
        foreach (var (_, sign) in signs)
            if (sign.Active) sign.ShowDamage(damage);
    }

    void Say(int corner, HeapLine line)
    {
        if (line.Type is BattleDialogType.Attack or BattleDialogType.Defeat) SoundEffectService.Play(SoundEffectId.HeapGroan);
        speech.Say(voice.Say(corner, line.Type), line.Type == BattleDialogType.Attack, line.Type == BattleDialogType.Defeat, line.Duration, line.Delay);
    }

    void ChangeSpeed()
    {
        if (battle.BattleState.Value != CityCleanupBattleModel.State.InProgress) return; // time stands still
        // ShowSpeed stores the new index, which the next line reads; swapped, the runner would get
        // the previous speed.
        ShowSpeed((speedIndex + 1) % Speeds.Length);
        world.Runner.SimulationTimeScale = Speeds[speedIndex];
    }

    void ShowSpeed(int index)
    {
        speedIndex = index;
        view.SpeedButton.Text = $"×{Speeds[index]}";
        view.SpeedButton.Face.ButtonStyle = index == 0 ? ButtonStyle.Blue : ButtonStyle.Green;
    }
}
