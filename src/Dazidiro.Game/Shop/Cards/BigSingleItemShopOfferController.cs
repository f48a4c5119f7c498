/*
 * Builds the wide card for one package and refills it whenever the offer data changes. The
 * constructor settles what stays for the card's life: the packages sold, the layout and one button
 * for each package. UpdateContent then writes texts, picture, colours and tiles, first at the
 * start and again after each update. What is made for one filling belongs to contentLifecycle,
 * while the view and the buttons last as long as the disposer handed in.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Shows an offer with all that is in it. One that stands for several has a button for each of them.</summary>
public sealed class BigSingleItemShopOfferController : IOfferController
{
    readonly IShopPackageModel model;
    readonly IShopOfferDataService offerData;
    readonly ShopOfferTexts texts;
    readonly IShopOfferConfig config;
    readonly IGameItemContainerFactory tiles;
    readonly ICustomLifecycle contentLifecycle;
    readonly IReadOnlyList<IShopPackageModel> sold;
    readonly BigSingleItemShopOfferView view;

    public BigSingleItemShopOfferController(
        IShopPackageModel model, IDisposer disposer, IShopOfferDataService offerData, ShopOfferTexts texts, IShopOfferConfig config,
        IGameItemContainerFactory tiles, IShopPurchaseButtonControllerFactory buttons, IRemoteShopPackageCollectionModel packages)
    {
        (this.model, this.offerData, this.texts, this.config, this.tiles) = (model, offerData, texts, config, tiles);
        contentLifecycle = CustomLifecycle.Create(disposer);
        sold = packages.SoldBy(model, offerData);
        // Read only once: a display type that changes later does not turn the card. Without offer
        // data it is horizontal.
        var isVertical = offerData.TryGetDto(model.PackageId, out var appearance) && appearance.OfferDisplayType == OfferDisplayType.BigVerticalLayout;
        view = new(isVertical, [.. sold.Select(package => new ShopPurchaseButtonView { Name = package.PackageId })]) { Name = model.PackageId };
        view.AddTo(disposer);
        // Pairs by position, which holds because the view was given its buttons in the order of
        // sold.
        foreach (var (button, package) in view.Buttons.Zip(sold)) buttons.Create(button, package, disposer);
        // StartWith brings the first filling without waiting for an update. While the package has
        // no data the filter skips the update, so the card keeps what it last showed and
        // UpdateContent need not check its lookup.
        offerData.OnUpdated.StartWith(Unit.Default).Where(_ => offerData.HasDto(model.PackageId)).Subscribe(UpdateContent).AddTo(disposer);
    }

    public AbstractShopOfferView View => view;

    void UpdateContent()
    {
        // Comes first, so that the picture and tiles of the last filling are let go before new
        // ones are tied to the same lifecycle.
        contentLifecycle.Reset();
        offerData.TryGetDto(model.PackageId, out var appearance);
        model.Show(appearance.OfferImage, key => view.Key = key, contentLifecycle);
        (view.Title, view.Description) = (texts.NameOf(model), texts.DescriptionOf(model));
        view.Ground = config.GetBackgroundColorGradient(appearance.BackgroundColorType);
        view.ButtonNames = sold.Select(texts.NameOf);
        view.GameItemContainer.Active = !model.IsOneThing();
        tiles.Create(model.ToRewards(), view.GameItemContainer, contentLifecycle);
    }
}
