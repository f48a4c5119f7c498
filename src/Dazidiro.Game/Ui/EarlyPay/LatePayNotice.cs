using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Minutes of income that were won before anything earned: when they are paid, the player sees what comes in, and for what.</summary>
public sealed class LatePayNotice(
    IInstantCashItemModel minutes, IParticlesEffectModel particles, IFeedbackBannerModel banner, IGameItemLocalizationResolver texts, IDisposer disposer)
    : IInitializable
{
    public void Initialize() => minutes.OnPaidLate.Subscribe(item =>
    {
        particles.PlayParticles(item.GameItemType.ToParticleType(), item.SubType, item.Amount);
        banner.ShowBanner(texts.GetNameWithAmount(item.GameItemType, item.SubType, item.Amount));
    }).AddTo(disposer);
}
