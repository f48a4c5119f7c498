using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Says which looks of the stations the chain will show, so that they are there when somebody asks what holds it up.</summary>
public sealed class StatisticsPictures(
    ChainFlow chain, StatisticsStationComponentController cards, IAllStationsCollectionModel stations, UiTree tree, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        foreach (var station in chain.Links.Select(link => stations[link][0]))
            station.Level.Select(_ => cards.PictureOf(station)).DistinctUntilChanged().Subscribe(tree.Prepare).AddTo(disposer);
    }
}
