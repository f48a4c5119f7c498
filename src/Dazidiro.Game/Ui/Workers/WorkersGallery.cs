/*
 * Shows the workers panel in the gallery with made-up numbers, built from the real views but
 * without models or controllers. It therefore sets by hand what the controllers would otherwise
 * write, and its buttons are not connected to anything here.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class WorkersGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("Workers", Workers)];

    static WorkerManagementPanel Workers()
    {
        var view = new WorkerManagementPanel { AssignedAmount = { Text = "9" }, UnassignedAmount = { Text = "2" } };
        var section = new WorkerManagementExpandSectionView { SectionName = { Text = LocalizationService.GetStationTypeName(StationType.Recycle) },
            SectionIcon = { Key = PictureKeys.Cycle }, ValueText = { Text = "3/8" } };
        // Opened by hand, so that the rows inside are seen.
        section.ExpandComponentView.SetInstantaneousOpened();
        // The index serves as both id and number of workers, so the rows show 0, 1 and 2, which
        // add up to the 3 in the heading.
        section.StationsSpawnParent.Children.Add(Enumerable.Range(0, 3).Select(i => Station(StationType.Recycle, i, i)));
        view.StationParent.Children.Add([section, Station(StationType.PickUp, 0, 2), Station(StationType.PickUp, 1, 1), Station(StationType.DropOff, 0, 3)]);
        return view;
    }

    static WorkerAssignmentStationComponentView Station(StationType type, int id, int assigned)
    {
        var view = new WorkerAssignmentStationComponentView { Title = { Text = LocalizationService.GetStationName(type, id) },
            Icon = { Key = PictureKeys.Station(type, id, 1) }, Amount = { Text = $"{assigned}/2" } };
        // Two places are usable and three are visible: with one worker they show as assigned,
        // empty, and locked until level 6.
        view.WorkerAssignmentComponent.SetWorkerAssignStateIcons(assigned, 2, 3, _ => 6);
        return view;
    }
}
