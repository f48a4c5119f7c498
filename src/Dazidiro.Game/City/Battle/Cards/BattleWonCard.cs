using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The heap goes home on a truck. The better prize is larger, stands on gold, and costs a commercial.</summary>
sealed class BattleWonCard : HeapCard
{
    static readonly FourCornerColor Gold = FourCornerColor.Of(0xFFF3C4, 0xFFD87A);

    /// <param name="driver">The classic that takes it home.</param>
    public BattleWonCard(int corner, int driver, string says, IReadOnlyList<PrizeFace> prize, IReadOnlyList<PrizeFace> better)
        : base(LocalizationService.Localize("CityCleanup.Panel.Victory.Title"), new Picture(ModelKeys.RideHome(corner, driver), 600), says, isGlad: true)
    {
        Frame.CloseButton.Active = false;
        Frame.Body.Add(new Row { Spacing = 20, Align = Align.End,
            Children = { Prize(prize, 210, UiStyle.Row, ReceiveFreeButton), Prize(better, 300, Gold, ReceiveAdButton) } });
    }

    /// <summary>It drives in.</summary>
    protected override Vector2 HeroFrom => new(900, 0);

    public PushButton ReceiveFreeButton { get; } = new(LocalizationService.Localize("Label.Claim"), ButtonStyle.Gray) { Name = "Take", Height = 132 };
    public RewardedVideoButtonView ReceiveAdButton { get; } = new(AdLocation.CityCleanupCombatReward, "TakeBetter") { Height = 132 };

    /// <param name="prize">The first is the box.</param>
    static Column Prize(IReadOnlyList<PrizeFace> prize, float size, FourCornerColor ground, UiNode button)
    {
        var items = prize.Skip(1).Select(item => new GameItemView(item.Icon, item.Rarity, 148) { Text = item.Amount });
        var tile = Tile(ground, new Picture(prize[0].Icon, size) { AlignSelf = Align.Centre },
            new Row { Justify = Align.Centre, Spacing = 14, Children = { items } }, button);
        tile.Grow = size;
        return tile;
    }
}
