/*
 * A button on the main view that shows the present profit bonus in a green tag and opens the
 * income panel when tapped. Its text, its visibility and its tap are three subscriptions that end
 * with the button.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Beside what the yard earns stands how good that is. It leads to the reasons.</summary>
public sealed class IncomeOverviewHudButtonView : ReactiveButton
{
    const float TagHeight = 42, ReachAround = 14; // what a finger may miss it by

    readonly Label text = new("", UiStyle.Bright(28));

    public IncomeOverviewHudButtonView(
        IIncomeOverviewPanelModel model, IPanelManagementService panels, IFeatureUnlockCollectionModel features)
    {
        // The button is larger than its tag by ReachAround, so it is placed at 8 - 14 = -6 for the
        // tag itself to start at 8.
        Name = "OpenIncome";
        (Gradient, InLayout) = (Rgba.Clear, false);
        (Anchor, Position) = (new(new(1, 0.5f), new(1, 0.5f), new(0, 0.5f)), new(8 - ReachAround, 0));
        var tag = new Row { Height = TagHeight, Margin = new(ReachAround, ReachAround), Padding = new(8, 0, 16, 0), Spacing = 6, Radius = TagHeight / 2,
            TakesTouches = false,
            Gradient = UiStyle.Green, Shadow = UiStyle.PillShadow, Children = { new Picture(PictureKeys.Up, 30), text } };
        Children.Add([tag, new ButtonSoundComponent { Button = this }]);
        model.ProfitBoost.Subscribe(boost => text.Text = $"+{Numbers.MinifiedIncomeBonusPercentage(boost.Bonus)}").AddTo(Lifetime);
        // Both must hold: managers are unlocked and no panel is open.
        features[FeatureId.Managers].IsUnlocked.CombineUsingAnd(panels.IsAnyPanelOpen.Negate()).Subscribe(isShown => Active = isShown).AddTo(Lifetime);
        OnClickAsObservable().Subscribe(panels.OpenPanel<IncomeOverviewPanelView>).AddTo(Lifetime);
    }
}
