/*
 * Runs the heap's side of the fight, once per update for its entity. TrashpileSystem moves the
 * view's clocks on and ends the heap when its amount is used up. TrashpileDamageSystem fills the
 * danger bar, starts the throw and deals the damage once the view's attack sequence is over, so it
 * relies on those clocks being advanced. Both read the heap's transfer rate as the sign that a
 * truck is loading.
 */
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

static partial class CityCleanupSystems
{
    /// <summary>What the heap does to be seen, and its end.</summary>
    public sealed class TrashpileSystem : PerEntitySystem
    {
        public override Type[] Filter { get; } =
            [typeof(CityCleanupTrashpileComponent), typeof(CityCleanupTrashpileViewComponent), typeof(CityCleanupSpeechBubbleComponent),
                typeof(InteractionPointComponent), typeof(CapacitanceComponent), typeof(TransferRateComponent)];

        protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
        {
            var (heap, view) = (entity.Get<CityCleanupTrashpileComponent>(), entity.Get<CityCleanupTrashpileViewComponent>());
            view.Advance(elapsedSeconds);
            view.IsTransferringTrash = entity.IsActive() && heap.IsAlive && entity.Get<TransferRateComponent>().TransferPerSecond > 0;
            // IsAlive is cleared just below, so the farewell is said and the death sequence
            // started only once.
            if (!entity.IsActive() || !heap.IsAlive || entity.Get<CapacitanceComponent>().Amount > 0) return;
            heap.IsAlive = view.IsTransferringTrash = false;
            entity.Get<CityCleanupSpeechBubbleComponent>().ShowSpeechBubble(BattleDialogType.Defeat, duration: 2, delay: 0.5f);
            view.PlayDeathSequence();
        }
    }

    /// <summary>Lets the heap's temper rise, faster while it is loaded, and lets it throw.</summary>
    public sealed class TrashpileDamageSystem(ITruckArchetypeRegistry trucks) : PerEntitySystem
    {
        public override Type[] Filter { get; } =
            [typeof(CityCleanupTrashpileComponent), typeof(CityCleanupTrashpileViewComponent), typeof(CityCleanupSpeechBubbleComponent),
                typeof(CapacitanceComponent), typeof(TransferRateComponent)];

        protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
        {
            var (heap, view) = (entity.Get<CityCleanupTrashpileComponent>(), entity.Get<CityCleanupTrashpileViewComponent>());
            // A halted fight empties the bar and calls off a throw in progress; after a restore
            // the heap starts again from zero.
            if (!entity.IsActive())
            {
                (heap.AccumulatedDanger, heap.IsAttackPending) = (0, false);
                return;
            }
            if (entity.Get<CapacitanceComponent>().Amount <= 0) return;
            heap.AccumulatedDanger += heap.DangerBarConstantSpeed * elapsedSeconds;
            if (!heap.IsAttackPending)
            {
                // With a constant speed of 1, an attack speed of 2 and a MaxDanger of 12, the bar
                // takes 12 seconds when nobody loads and 4 when somebody does.
                if (entity.Get<TransferRateComponent>().TransferPerSecond > 0) heap.AccumulatedDanger += heap.DangerBarAttackSpeed * elapsedSeconds;
                if (heap.AccumulatedDanger < heap.MaxDanger) return;
                heap.IsAttackPending = true;
                view.PlayAttackSequence();
                // Divided by TimeScale: at 2, the bubble's 3 becomes 1.5 and its 0.1 becomes 0.05.
                entity.Get<CityCleanupSpeechBubbleComponent>().ShowSpeechBubble(BattleDialogType.Attack, 3 / TimeScale, 0.1f / TimeScale);
            }
            // The sequence has just been set to zero when a throw begins, so that update stops
            // here. Damage falls in the first update after 0.5 + 0.6 = 1.1 seconds of view time.
            if (!heap.IsAlive || view.IsAttackSequencePlaying) return;
            (heap.IsAttackPending, heap.AccumulatedDanger) = (false, 0);
            view.Landed.OnNext(heap.DamagePerOutburst);
            // The damage is not shared out: each truck takes the full amount.
            foreach (var truck in trucks.Entities) Hit(truck, heap.DamagePerOutburst, entity.Get<CityCleanupSpeechBubbleComponent>());
        }

        static void Hit(IEntity truck, float damage, CityCleanupSpeechBubbleComponent speech)
        {
            var wear = truck.Get<DurabilityComponent>();
            if (wear.Durability <= 0) return; // the economy has not said yet how much it can take
            // Broken trucks go on collecting damage, but the heap mocks them only at the moment
            // they break.
            var wasBroken = wear.IsBroken;
            wear.AccumulatedDamage += damage;
            wear.IsBroken = wear.Remaining <= 0;
            if (wear.IsBroken && !wasBroken) speech.ShowSpeechBubble(BattleDialogType.TruckBroken, duration: 3, delay: 0.5f);
        }
    }
}
