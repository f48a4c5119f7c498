/*
 * Binds the galleries of single features by their classes, so that code asking the container for
 * IGallery receives them together. Nothing here shows a gallery or knows its contents; it only
 * makes them available. A new gallery needs its own line, as no search for such classes takes
 * place here.
 */
using Dazidiro.Ads;
using Dazidiro.Backend;
using Dazidiro.Cheats;
using Dazidiro.City;
using Dazidiro.Engine.Composition;
using Dazidiro.Events;
using Dazidiro.Help;
using Dazidiro.Post;
using Dazidiro.Remote;
using Dazidiro.Seasons;
using Dazidiro.Shop;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>All that can be looked at alone. Each feature adds its line; whoever shows it asks for all <see cref="Engine.Interface.IGallery"/>.</summary>
public sealed class GalleryInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // This file is read at once, during installation, whereas the galleries are only bound by
        // type. An exception from the read would leave the method before a single gallery is
        // bound.
        binder.Instance(ConfigFile.Read<GameCameraConfig>());
        binder.Bind<WidgetGallery>();
        binder.Bind<ScreenGallery>();
        binder.Bind<CheatsGallery>();
        binder.Bind<StagesGallery>();
        binder.Bind<IdleGallery>();
        binder.Bind<StationUpgradeGallery>();
        binder.Bind<InvestmentsGallery>();
        binder.Bind<WorkersGallery>();
        binder.Bind<EffectsGallery>();
        binder.Bind<GameItemGallery>();
        binder.Bind<PictureGallery>();
        binder.Bind<HudGallery>();
        binder.Bind<MissionsGallery>();
        binder.Bind<RewardsGallery>();
        binder.Bind<CollectionGallery>();
        binder.Bind<ComicGallery>();
        binder.Bind<TalkGallery>();
        binder.Bind<ShopGallery>();
        binder.Bind<CommercialsGallery>();
        binder.Bind<EventsGallery>();
        binder.Bind<RaffleGallery>();
        binder.Bind<SeasonGallery>();
        binder.Bind<PostGallery>();
        binder.Bind<CityGallery>();
        binder.Bind<StatisticsGallery>();
        binder.Bind<IncomeGallery>();
        binder.Bind<EarlyPayGallery>();
        binder.Bind<HelpGallery>();
        binder.Bind<CloudSaveGallery>();
        binder.Bind<DownloadGallery>();
    }
}
