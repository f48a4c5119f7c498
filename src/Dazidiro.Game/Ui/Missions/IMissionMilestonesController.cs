namespace Dazidiro.Ui;

/// <summary>Shows beside the jobs how far the milestone is. A junkyard counts jobs, an event its cash.</summary>
public interface IMissionMilestonesController
{
    void SetView(MissionsCollectionView view);
}
