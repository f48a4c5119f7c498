/*
 * Builds the missions view from fixed samples, without controllers or models, as an entry of a
 * gallery. Missions fills the milestone row and adds three jobs; Mission makes each of them
 * through the setters of the view, and Text words the descriptions in the language of the game.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class MissionsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("Missions", Missions)];

    static UiNode Missions()
    {
        var view = new MissionsCollectionView { Anchor = Anchor.Centre };
        view.Milestones.MilestoneRewardHudButton.Button.Icon = PictureKeys.JobHook;
        view.Milestones.MilestoneId.Text = "2";
        view.Milestones.MissionsCount = 5;
        // The second share is greater than the first, so the sample also shows the pulsing pending
        // bar.
        view.Milestones.SetProgress(0.4f, 0.6f);
        view.Milestones.SetText("7/10");
        // The third job has to stay at index 2, where it is marked complete below.
        view.Container.Children.Add([
            Mission(PictureKeys.Station(StationType.PickUp, 0, 1), Text(MissionType.UpgradeTo, LocalizationService.GetStationName(StationType.PickUp, 0)),
                7, 20, GameItemType.Cash, "22K"),
            Mission(PictureKeys.Material(RecycleType.Paper), Text(MissionType.Recycle, 6, LocalizationService.GetRecycleTypeName(RecycleType.Paper)),
                2, 6, GameItemType.PremiumCurrency, "5"),
            Mission(PictureKeys.Currency(CurrencyType.Cash), "", 1, 1, GameItemType.PremiumCurrency, "5"),
        ]);
        ((MissionItemView)view.Container.Children[2]).IsComplete = true;
        return view;
    }

    /// <summary>
    /// There must be a value for each placeholder of the description, or string.Format throws.
    /// </summary>
    static string Text(MissionType type, params object[] values) =>
        string.Format(LocalizationService.Culture, LocalizationService.GetMissionDescription(type), values);

    static MissionItemView Mission(string icon, string description, double current, double required, GameItemType reward, string amount)
    {
        var view = new MissionItemView();
        (view.MissionIcon.Key, view.MissionDescription.Text) = (icon, description);
        view.SetReward(GameItemVisualsResolver.GetIconSprite(reward, 0), amount);
        view.SetProgress(current, required);
        return view;
    }
}
