/*
 * Binds one section model to a view that it adds to the panel's shelves. The constructor makes the
 * subscriptions: visibility switches the view on and off, changes to packages lead to ShowOffers,
 * and scroll or jump requests lead to GoThere. ShowOffers keeps the offer controllers in step with
 * the packages and hands their cards to the view. The subscriptions end with the disposer that is
 * passed in.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Fills one section of the open shop, and brings the player there.</summary>
public sealed class ShopSectionController
{
    const int QuietFrames = 5; // and one more for each section before it: all cards at once would hold up a frame

    readonly IRemoteShopSectionModel section;
    readonly ShopPanelView panel;
    readonly IShopPanelModel shop;
    readonly CustomFactory factory;
    readonly IDisposer disposer;
    /// <summary>
    /// Holds one controller per package of the last ShowOffers. Packages that stay keep theirs, so
    /// a refresh builds controllers for new ones alone.
    /// </summary>
    readonly Dictionary<IShopPackageModel, ShopPackageController> offers = [];
    readonly ShopSectionView view;

    public ShopSectionController(
        IRemoteShopSectionModel section, ShopPanelView panel, IDisposer disposer, int place, IShopPanelModel shop, IShopSectionScrollModel scrollModel,
        CustomFactory factory, IShopPackageVisibilityProvider visibility, IShopSectionConfig config, IShopSectionCurrencyConfig currencies,
        CurrencyHudController counters)
    {
        (this.section, this.panel, this.shop, this.factory, this.disposer) = (section, panel, shop, factory, disposer);
        var texts = config.GetSection(section.Id);
        view = panel.Sections.Add(new ShopSectionView(
            LocalizationService.Localize(texts.Header), texts.Description is { } term ? LocalizationService.Localize(term) : "") { Name = section.Id });
        view.AddTo(disposer);
        if (currencies.ShouldShowCurrency(section.Id) && currencies.GetCurrencyType(section.Id) is { } currency)
        {
            var counter = new CurrencyHudView(currency, PictureKeys.Currency(currency));
            view.Counter = counter;
            counters.SubscribeToShownAmount(currency, counter.SetValue).AddTo(disposer);
        }
        section.IsVisible.Subscribe(isVisible => view.Active = isVisible).AddTo(disposer);
        // Switch drops the visibility streams of the former package list, and StartWith causes a
        // filling even if no visibility ever changes. A further signal restarts the count of quiet
        // frames: the section at place 0 fills after 5 of them, the one at place 3 after 8.
        section.Packages.Select(packages => Observable.Merge(packages.Select(package => visibility.GetShopPackageVisibility(package, section.Id)))
            .Select(Return.Unit).StartWith(Unit.Default)).Switch().ThrottleFrame(QuietFrames + place).Subscribe(ShowOffers).AddTo(disposer);
        scrollModel.OnScrollTo.Where(IsThis).Subscribe(_ => GoThere(config.ScrollDuration).Forget()).AddTo(disposer);
        scrollModel.OnJumpTo.Where(IsThis).Subscribe(_ => GoThere(0).Forget()).AddTo(disposer);
    }

    public IReadOnlyDictionary<IShopPackageModel, ShopPackageController> OfferControllers => offers;

    /// <summary>
    /// Visibility is read when the request comes, so a request for a hidden section moves nothing,
    /// nor is it made up for once the section appears.
    /// </summary>
    bool IsThis(string sectionId) => sectionId == section.Id && section.IsVisible.Value;

    void ShowOffers()
    {
        // The old shelves are cleared while their cards still exist, before controllers are
        // disposed below.
        view.Show([]); // some cards end here
        var packages = section.Packages.Value;
        // Copied first, because the loop removes entries from the dictionary that the lazy query
        // reads.
        foreach (var gone in offers.Keys.Except(packages).ToArray())
            if (offers.Remove(gone, out var offer)) offer.Dispose();
        foreach (var package in packages)
            if (!offers.ContainsKey(package)) offers[package] = factory.Create<ShopPackageController>(package, section.Id, disposer);
        // A missing priority sorts last and equal ones keep their order: 5, none, 9 becomes 9, 5,
        // none. OfType leaves out the nulls of controllers that spawn no card.
        view.Show([
            .. packages.OrderByDescending(package => ShopPackageVisibilityProvider.PlaceOf(package, section.Id)?.Priority)
                .Select(package => offers[package].SpawnOffer()).OfType<UiNode>(),
        ]);
    }

    async Task GoThere(float seconds)
    {
        // The wait also ends when the view is destroyed, so the next line has to tell the two
        // cases apart. The target is measured only afterwards, since filling the shelves can shift
        // the section.
        await Wait.Until(() => !shop.IsPanelLoading || view.IsDestroyed);
        if (view.IsDestroyed) return;
        var (scroll, target) = (panel.ShopSectionContainer, panel.OffsetOf(view));
        scroll.Stop();
        if (seconds > 0) await Change.Run(scroll.Offset, target, seconds, offset => scroll.Offset = offset).Ease(Ease.OutCubic).Unscaled().TieTo(scroll);
        else scroll.Offset = target;
    }
}
