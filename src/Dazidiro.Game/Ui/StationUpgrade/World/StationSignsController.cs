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
    readonly IStationUpgradePanelModel panel;
    readonly IComponentUpgradeEffectModel effects;
    readonly IStationPanelBlockerModel blocker;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly IFeatureUnlockCollectionModel features;
    readonly string cash;
    readonly IDisposer disposer;

    public StationSignsController(
        LevelWorld level, IAllStationsCollectionModel stations, IStationUpgradePanelModel panel, IComponentUpgradeEffectModel effects,
        IStationPanelBlockerModel blocker, ISuperTruckCollectionModel superTrucks, IFeatureUnlockCollectionModel features,
        IStageCurrencyProvider currencies, YardOverlay overlay, UiTree tree, IDisposer disposer)
    {
        this.panel = panel;
        this.effects = effects;
        this.blocker = blocker;
        this.superTrucks = superTrucks;
        this.features = features;
        this.disposer = disposer;
        cash = currencies.GetPicture(CurrencyType.Cash);
        var (buttons, signs) = (overlay.Buildings.Add(new StationSigns()), overlay.Signs.Add(new StationSigns()));
        // A building in front covers those behind it, for the finger, too.
        foreach (var station in stations.All.OrderByDescending(station => tree.Camera.DepthOf(NodeOf(station).Position)))
        {
            var node = NodeOf(station);
            buttons.Add(node, MakeButton(station, node));
            var sign = MakeSign(station, node);
            signs.Add(node, sign);
            overlay.Room.Add(node.Find(StationNodes.Sign, inactive: true)!, sign, sign.Button);
        }

        SceneNode NodeOf(IStationModel station) => level.Station(station.StationType, station.Id);
    }

    StationButton MakeButton(IStationModel station, SceneNode node)
    {
        var button = new StationButton(node, station.StationType);
        button.OnClickAsObservable().Subscribe(() => panel.OpenAt(station.StationType, station.Id)).AddTo(disposer);
        return button;
    }

    StationSign MakeSign(IStationModel station, SceneNode node)
    {
        var place = node.Find(StationNodes.Sign, inactive: true)!;
        var sign = new StationSign(node, place, $"Sign.{station.StationType}.{station.Id}");
        var (unlock, upgrade) = (station.UnlockModel, station.UpgradeModel);
        sign.Button.OnClickAsObservable().Subscribe(() => panel.OpenAt(station.StationType, station.Id)).AddTo(disposer);
        unlock.IsUnlocked.Subscribe(value => sign.IsUnlocked = value).AddTo(disposer);
        unlock.IsUnlocked.IfSwitchedToTrue().SubscribeBlind(() => effects.Play(ScreenAnchor.Of(place), ComponentUpgradeEffectType.RankUp)).AddTo(disposer);
        unlock.CanUnlock.Subscribe(value => sign.CanUnlock = value).AddTo(disposer);
        unlock.UnlockCost.Subscribe(cost => sign.SetUnlockCost(cost, cash)).AddTo(disposer);
        station.Level.Subscribe(value => sign.Level = value).AddTo(disposer);
        upgrade.CanUpgrade.CombineUsingOr(upgrade.CanUpgradeFriction).Subscribe(value => sign.CanUpgrade = value).AddTo(disposer);
        upgrade.CanUpgrade10Times.Subscribe(value => sign.CanUpgrade10Times = value).AddTo(disposer);
        foreach (var steps in (ReadOnlySpan<IObservable<int>>)[station.Level, upgrade.FrictionLevel])
            steps.Where(value => value > 0).RegisterIncrease().SubscribeBlind(sign.PlayUpgradeAnimation).AddTo(disposer);
        blocker.OnChanged.Subscribe(() =>
        {
            sign.IsBlocked = blocker.IsStationBlocked(station.StationType, station.Id);
            sign.IsPointedAt = blocker.IsException(station.StationType, station.Id);
        }).AddTo(disposer);
        if (station.ManagerModel is { } manager)
            unlock.IsUnlocked.CombineUsingAnd(manager.IsUnlocked, manager.DebutPerformed.Negate()).Subscribe(isNew => sign.HasFace = isNew).AddTo(disposer);
        if (station is GarageStationModel garage) garage.AsksForClassic(superTrucks, features).Subscribe(value => sign.HasFace = value).AddTo(disposer);
        if (station.WorkersModel is { } workers)
            workers.CanAssign.CombineLatest(workers.AssignedWorkersCount, (canAssign, assigned) => canAssign && assigned == 0)
                .Subscribe(value => sign.CanAssignWorker = value).AddTo(disposer);
        return sign;
    }
}

/// <summary>Things of the interface that are only there while their stations are.</summary>
sealed class StationSigns : UiNode
{
    readonly List<(SceneNode Station, UiNode Node)> all = [];

    public StationSigns() => Anchor = Anchor.Fill;

    public void Add(SceneNode station, UiNode node)
    {
        all.Add((station, node));
        Add(node);
    }

    protected override void OnUpdate()
    {
        foreach (var (station, node) in all) node.Active = station.ActiveInHierarchy;
    }
}
