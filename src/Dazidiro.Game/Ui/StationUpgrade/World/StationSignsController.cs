/*
 * Gives each station of the level a clear button over its building and a sign above it, and opens
 * the panel when either is tapped. The constructor builds both and wires the taps, while MakeSign
 * ties the station's models to its sign. These subscriptions all end with the one disposer.
 * StationSigns, once for buttons and once for signs, shows its nodes only while their stations are
 * active.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Lets the stations of the level tell how far they are, and opens their panel when they are tapped.</summary>
public sealed class StationSignsController
{
    const int Puffs = 24;

    /// <summary>Flies off the roof of a station that is tapped.</summary>
    static readonly EmitterStyle Dust = EmitterStyle.Dust with
    {
        Spread = 13, StartSize = 2, EndSize = 4.5f, Start = Rgba.White.Fade(0.9f), End = Rgba.White.Fade(0),
    };

    readonly IComponentUpgradeEffectModel effects;
    readonly IStationPanelBlockerModel blocker;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly IFeatureUnlockCollectionModel features;
    readonly IInterstitialAdService commercials;
    readonly string cash;
    readonly IDisposer disposer;
    readonly Dictionary<IStationModel, StationSign> all = [];

    public StationSignsController(
        LevelWorld level, IAllStationsCollectionModel stations, IStationUpgradePanelModel panel, IComponentUpgradeEffectModel effects,
        IStationPanelBlockerModel blocker, ISuperTruckCollectionModel superTrucks, IFeatureUnlockCollectionModel features,
        IInterstitialAdService commercials, IStageCurrencyProvider currencies, YardOverlay overlay, UiTree tree, IDisposer disposer)
    {
        this.effects = effects;
        this.blocker = blocker;
        this.superTrucks = superTrucks;
        this.features = features;
        this.commercials = commercials;
        this.disposer = disposer;
        cash = currencies.GetPicture(CurrencyType.Cash);
        var (buttons, signs) = (overlay.Buildings.Add(new StationSigns()), overlay.Signs.Add(new StationSigns()));
        // A building in front covers those behind it, for the finger, too.
        foreach (var station in stations.All.OrderByDescending(station => tree.Camera.DepthOf(NodeOf(station).Position)))
        {
            var node = NodeOf(station);
            // Found even while it is inactive. Each station's node needs one, since the dust, the
            // sign and the unlock effect all hang on it.
            var place = node.Find(StationNodes.Sign, inactive: true)!;
            // It emits nothing by itself; puffs come only from the burst on a tap.
            var dust = place.Add(new Emitter(tree.Clock, Dust) { IsEmitting = false });
            var (button, sign) = (new StationButton(node, station.StationType), all[station] = MakeSign(station, node, place));
            buttons.Add(node, button);
            button.OnClickAsObservable().Merge(sign.Button.OnClickAsObservable()).Subscribe(() =>
            {
                // OpenAt returns silently for a blocked station, so the dust below does not tell
                // whether the panel has opened.
                panel.OpenAt(station.StationType, station.Id);
                if (station.UnlockModel.IsUnlocked.Value) dust.Burst(Puffs);
            }).AddTo(disposer);
            signs.Add(node, sign);
            overlay.Room.Add(place, sign, sign.Button);
        }

        SceneNode NodeOf(IStationModel station) => level.Station(station.StationType, station.Id);
    }

    /// <summary>
    /// Looks up by the model itself, not by type and id, and throws for a station that was not in
    /// the collection at construction.
    /// </summary>
    public StationSign this[IStationModel station] => all[station];

    StationSign MakeSign(IStationModel station, SceneNode node, SceneNode place)
    {
        var sign = new StationSign(node, place, $"Sign.{station.StationType}.{station.Id}");
        var (price, level) = (sign.UnlockView, sign.UpgradeableView);
        var (unlock, upgrade) = (station.UnlockModel, station.UpgradeModel);
        unlock.IsUnlocked.Subscribe(value => sign.IsUnlocked = value).AddTo(disposer);
        // Answers the switch to unlocked, not the state, and holds the effect back until
        // OnYardSeen gives a value.
        unlock.IsUnlocked.IfSwitchedToTrue().SelectMany(_ => commercials.OnYardSeen())
            .Subscribe(() => effects.Play(ScreenAnchor.Of(place), ComponentUpgradeEffectType.RankUp)).AddTo(disposer);
        unlock.CanUnlock.Subscribe(value => price.CanUnlock = value).AddTo(disposer);
        unlock.UnlockCost.Subscribe(cost => price.SetUnlockCost(cost, cash)).AddTo(disposer);
        station.Level.Subscribe(value => level.Level = value).AddTo(disposer);
        // Either kind of upgrade is enough to mark the sign, so it is cleared only when neither is
        // possible.
        upgrade.CanUpgrade.CombineUsingOr(upgrade.CanUpgradeFriction).Subscribe(value => level.CanUpgrade = value).AddTo(disposer);
        upgrade.CanUpgrade10Times.Subscribe(value => level.CanUpgrade10Times = value).AddTo(disposer);
        // Level and friction are watched apart, so that a rise in either plays the animation.
        // Zeros are dropped before rises are looked for: of 0, 1, 2 only 1 and 2 get through, so
        // the first step has no 0 to be compared with.
        foreach (var steps in (ReadOnlySpan<IObservable<int>>)[station.Level, upgrade.FrictionLevel])
            steps.Where(value => value > 0).RegisterIncrease().SubscribeBlind(level.PlayUpgradeAnimation).AddTo(disposer);
        // The signal does not say which station has changed, so each sign asks again for its own.
        blocker.OnChanged.Subscribe(() =>
        {
            sign.IsBlocked = blocker.IsStationBlocked(station.StationType, station.Id);
            price.IsPointedAt = blocker.IsException(station.StationType, station.Id);
        }).AddTo(disposer);
        // The face shows while station and manager are both unlocked and the debut is still to
        // come; it goes once the debut is performed.
        if (station.ManagerModel is { } manager)
            unlock.IsUnlocked.CombineUsingAnd(manager.IsUnlocked, manager.DebutPerformed.Negate()).Subscribe(isNew => level.HasFace = isNew).AddTo(disposer);
        if (station is GarageStationModel garage) garage.AsksForClassic(superTrucks, features).Subscribe(value => level.HasFace = value).AddTo(disposer);
        // Only an empty station calls for a worker: with one assigned the picture goes, even if
        // more could be assigned.
        if (station.WorkersModel is { } workers)
            workers.CanAssign.CombineLatest(workers.AssignedWorkersCount, (canAssign, assigned) => canAssign && assigned == 0)
                .Subscribe(value => level.CanAssignWorker = value).AddTo(disposer);
        return sign;
    }
}

/// <summary>Things of the interface that are only there while their stations are.</summary>
sealed class StationSigns : UiNode
{
    readonly List<(SceneNode Station, UiNode Node)> all = [];

    public StationSigns() => Anchor = Anchor.Fill;

    /// <summary>
    /// Makes the node a child and remembers its station. A node added through the base method alone
    /// would not follow any station.
    /// </summary>
    public void Add(SceneNode station, UiNode node)
    {
        all.Add((station, node));
        Add(node);
    }

    protected override void OnUpdate()
    {
        // Active is written anew at each update, so hiding one of these nodes from elsewhere does
        // not last while its station is active.
        foreach (var (station, node) in all) node.Active = station.ActiveInHierarchy;
    }
}
