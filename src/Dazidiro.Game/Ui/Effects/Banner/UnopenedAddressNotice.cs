using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Ui;

/// <summary>Says why no page or mail came after a press.</summary>
public sealed class UnopenedAddressNotice(IAddressOpener addresses, IFeedbackBannerModel banner, IDisposer disposer) : IInitializable
{
    public void Initialize() => addresses.OnFailed.SubscribeBlind(() => banner.ShowBannerForLocaKey("Feedback.CannotOpen")).AddTo(disposer);
}
