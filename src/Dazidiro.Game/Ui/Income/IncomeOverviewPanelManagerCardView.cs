/*
 * A tappable card for one manager, with his picture on the background of his rarity, his bonus and
 * a mark in the corner. Whoever creates it writes IncomeBonusText and calls ShowMark; until then
 * it has no text and no mark.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A manager with what he adds; a mark when he can be levelled or promoted. Tapping him opens him.</summary>
public sealed class IncomeOverviewPanelManagerCardView : ReactiveButton
{
    public const float CardWidth = 128, CardHeight = 158;

    /// <summary>
    /// Both marks sit in the same corner, so no more than one may be active.
    /// </summary>
    readonly ManagerArrowComponentView upgrade = Mark(CardMark.Upgrade), promote = Mark(CardMark.Promote);

    public IncomeOverviewPanelManagerCardView(int id, Rarity rarity) : base(ItemCardColorsConfig.GetSettings(rarity).Background, 24)
    {
        Name = $"Manager{id}";
        Size = new(CardWidth, CardHeight);
        Shadow = UiStyle.PillShadow;
        Children.Add([
            new Box(UiStyle.Panel, 18) { Anchor = Anchor.FillTop, Margin = new(7, 7, 7, 0), Height = 106, TakesTouches = false },
            new Picture(PictureKeys.Manager(id), 112) { Anchor = Anchor.Top, Margin = new(0, 3, 0, 0) },
            IncomeBonusText,
            upgrade, promote,
            new ButtonSoundComponent { Button = this },
        ]);
        ShowMark(CardMark.None);
    }

    public Label IncomeBonusText { get; } = new("", UiStyle.Bright(30)) { Anchor = Anchor.FillBottom, Margin = new(6, 5), Align = Align.Centre };

    /// <summary>
    /// Sets both at once, so the former mark goes when another comes, and None hides both.
    /// </summary>
    public void ShowMark(CardMark mark) => (upgrade.Active, promote.Active) = (mark == CardMark.Upgrade, mark == CardMark.Promote);

    /// <summary>
    /// The negative margins let the mark stick out by 10 at the top and right.
    /// </summary>
    static ManagerArrowComponentView Mark(CardMark mark) => new(mark, 44) { Anchor = Anchor.TopRight, Margin = new(0, -10, -10, 0) };
}
