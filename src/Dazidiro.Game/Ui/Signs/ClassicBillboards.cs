/*
 * Gives each garage its own subscription, which puts a billboard into its sign while the garage
 * asks for a classic and takes it away afterwards. A tap opens the assignment panel for that
 * garage.
 */
using System.Reactive.Linq;
using Dazidiro.Levels;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows which garages have a place for a classic that has nothing to do.</summary>
public sealed class ClassicBillboards
{
    public ClassicBillboards(
        LevelWorld level, IAllStationsCollectionModel stations, ISuperTruckCollectionModel superTrucks, IFeatureUnlockCollectionModel features,
        ITruckAssignmentPanelModel panel, YardOverlay overlay, IDisposer disposer)
    {
        foreach (var garage in stations[StationType.Garage].OfType<GarageStationModel>())
        {
            // Declared inside the loop, so each garage's handler keeps its own billboard from one
            // value to the next.
            ClassicBillboard? billboard = null;
            garage.AsksForClassic(superTrucks, features).Subscribe(isFree =>
            {
                // Comes first, so a repeated true replaces the billboard instead of adding a
                // second one.
                billboard?.Leave();
                var place = level.Station(garage.StationType, garage.Id).Find(StationNodes.Sign, inactive: true)!;
                billboard = isFree ? overlay.Marks.Add(new ClassicBillboard(place, garage.Id)) : null;
                if (billboard is not null) overlay.Room.Add(place, billboard, billboard.Button);
                billboard?.Button.OnClickAsObservable().Subscribe(() => panel.OpenFor(garage)).AddTo(billboard.Lifetime);
            }).AddTo(disposer);
        }
    }
}
