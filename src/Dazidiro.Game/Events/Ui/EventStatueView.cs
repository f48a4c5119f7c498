/*
 * Links the horse statue in the yard to the boost offer. Initialize looks for the statue in the
 * level's scenery and Show puts sparkles and a tappable sign on it. From then on the boost's stat
 * value decides which of the two is seen, while the boost model triggers the sound. Without a
 * statue in the plan nothing is set up.
 */
using System.Numerics;
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Levels;
using Dazidiro.Shop;
using Dazidiro.Stats;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The golden horse in the yard: a tap on him or his sign offers the boost; once he runs, he sparkles.</summary>
public sealed class EventStatueView(
    LevelWorld level, YardOverlay overlay, IStatListenerRegistry stats, IPermanentEventStatueBoostModel boost, IPanelManagementService panels, GameClock clock,
    IDisposer disposer) : IInitializable
{
    const string Statue = "HorseStatue";
    const float SignHeight = 13.4f;

    static readonly StatId Boost =
        new(StatOwner.PermanentBoosts, StatId.AnyOwner, StatNames.PermanentBoosts.EventStatue, StatCategories.PermanentBoosts.Multiplier);

    static readonly EmitterStyle Glitter = EmitterStyle.Sparkles with { Rate = 26, Lifetime = 1.3f, Spread = 6, StartSize = 1.6f, EndSize = 0.2f };

    public void Initialize()
    {
        var places = level.Plan.Scenery.Values.SelectMany(items => items).Where(item => item.Model == Statue).SelectMany(item => item.At ?? []);
        // Only the first statue found gets a sign. The plan's flat At.Y becomes the world's Z, and
        // its Height becomes Y.
        foreach (var place in places.Take(1)) Show(new(place.At.X, place.Height, place.At.Y));
    }

    void Show(Vector3 place)
    {
        var sparkles = level.Root.Add(new SceneNode("HorseSparkles") { LocalPosition = place + new Vector3(0, SignHeight / 2, 0) }).Add(
            new Emitter(clock, Glitter) { IsEmitting = false });
        var sign = overlay.Marks.Add(new HorseSign(place + new Vector3(0, SignHeight, 0)));
        sign.Button.OnClickAsObservable().Merge(sign.Horse.OnClickAsObservable())
            .Subscribe(panels.OpenPanel<EventDazidiroBoostOfferPanelView>).AddTo(sign.Lifetime);
        // Sign and sparkles exclude each other: at 0 or below the sign shows, above 0 the sparkles
        // run. The horse's tap area is a child of the sign and goes with it.
        stats.RegisterListener(Boost).ValueOrZero().Subscribe(value => (sign.Active, sparkles.IsEmitting) = (value <= 0, value > 0)).AddTo(disposer);
        // Skips the value that is there on subscribing, so entering the yard with the boost
        // already active plays no sound.
        boost.IsActive.Skip(1).IfTrue().SubscribeBlind(() => SoundEffectService.Play(SoundEffectId.HorseTrot)).AddTo(disposer);
    }
}
