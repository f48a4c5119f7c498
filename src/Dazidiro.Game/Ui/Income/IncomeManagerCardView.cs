/*
 * Puts an inner panel, the manager's portrait and his bonus on a box in the colours of his rarity.
 * It is all settled in the constructor and no part is kept, so a changed bonus needs a new card.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A manager with what he adds; an arrow when he can be levelled. Tapping him opens him.</summary>
public sealed class IncomeManagerCardView : Box
{
    public IncomeManagerCardView(int id, string bonus, FourCornerColor rarity, bool isUpgradeable) : base(rarity, 24)
    {
        (Size, Grow) = (new(128, 158), 1);
        Shadow = UiStyle.PillShadow;
        Children.Add([
            new Box(UiStyle.Panel, 18) { Anchor = Anchor.FillTop, Margin = new(7, 7, 7, 0), Height = 106, TakesTouches = false },
            new Picture(PictureKeys.Manager(id), 112) { Anchor = Anchor.Top, Margin = new(0, 3, 0, 0) },
            new Label(bonus, UiStyle.Bright(30)) { Anchor = Anchor.FillBottom, Margin = new(6, 5), Align = Align.Centre },
        ]);
        // The negative margins let the arrow stand out over the corner by 10.
        if (isUpgradeable) Add(new ReadyMarkView(CardMark.Upgrade, 44) { Anchor = Anchor.TopRight, Margin = new(0, -10, -10, 0) });
    }
}
