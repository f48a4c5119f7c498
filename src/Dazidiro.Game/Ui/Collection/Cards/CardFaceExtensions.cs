/*
 * Turns the live model of a manager or classic into a CardFace, a snapshot that card views can
 * draw. ToFace takes name, picture and signs from FaceOf and adds what changes during play.
 * ObserveFace calls it again whenever one of the watched values moves.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Managers and classics as cards.</summary>
public static class CardFaceExtensions
{
    /// <summary>What his card shows, now and after every change.</summary>
    public static IObservable<CardFace> ObserveFace(this IManagerModel model)
    {
        // Null for a manager, who has no such property; the merge below then gets an empty stream
        // instead.
        var (upgrades, assigned) = (model.UpgradeModel, (model as ISuperTruckModel)?.IsAssigned);
        // The sources only say that something moved, and the face is read afresh from the model.
        // DistinctUntilChanged drops repeats, such as several sources reporting at once or a new
        // OrderWeight, which the face does not hold.
        return Observable.Merge(
                model.IsUnlocked.MergeAsUnit(model.OrderWeight), model.Level.MergeAsUnit(model.Rank), upgrades.CanUpgrade.MergeAsUnit(upgrades.CanPromote),
                assigned?.Select(Return.Unit) ?? Observable.Empty<Unit>())
            .Select(_ => model.ToFace()).DistinctUntilChanged();
    }

    public static CardFace ToFace(this IManagerModel model)
    {
        var upgrades = model.UpgradeModel;
        // Unlocked is asked first because IsReachable is true for owned people too. A locked
        // classic of an event without a station ends as Unknown. Marks need an unlocked card, and
        // a promotion goes before an upgrade.
        return FaceOf(model) with
        {
            Level = model.Level.Value,
            LevelCap = upgrades.CurrentLevelCap.Value,
            Rank = model.Stars,
            State = model.IsUnlocked.Value ? CardState.Owned : model.IsReachable() ? CardState.Reachable : CardState.Unknown,
            Mark = !model.IsUnlocked.Value ? CardMark.None
                : upgrades.CanPromote.Value ? CardMark.Promote : upgrades.CanUpgrade.Value ? CardMark.Upgrade : CardMark.None,
            WorksAt = model is ISuperTruckModel ? model.ManagedStation?.Name : null,
        };
    }

    /// <summary>Any box may hold him: his station is in this junkyard, and classics belong everywhere but for those of an event.</summary>
    public static bool IsReachable(this IManagerModel model) =>
        model.IsUnlocked.Value || model.ManagedStation is not null || model is ISuperTruckModel { Rarity: not Rarity.Event };

    /// <summary>
    /// A rank equal to StarsView.Most still counts, and anything above it gives 0.
    /// </summary>
    extension(IManagerModel model)
    {
        /// <summary>None for an event's people, who learn everything without a promotion.</summary>
        public int Stars => model.Rank.Value <= StarsView.Most ? model.Rank.Value : 0;
    }

    /// <summary>
    /// For a manager the station type must be one that GetFactionSprite knows, or it throws.
    /// </summary>
    static CardFace FaceOf(IManagerModel model) => model is ISuperTruckModel classic
        ? new(PictureKeys.Classic(model.Id), LocalizationService.GetSuperTruckName(model.Id), model.Rarity,
            TruckArchetypeIconConfig.GetIcon(classic.TruckArchetype), UiStyle.Blue) { Line = LocalizationService.GetSuperTruckLine(model.Id) }
        : new(PictureKeys.Manager(model.Id), LocalizationService.GetManagerName(model.Id), model.Rarity,
            ManagerCardVisualsResolver.GetFactionSprite(model.StationType), ManagerCardVisualsResolver.GetColors(model.StationType))
            { Line = LocalizationService.GetManagerLine(model.Id) };
}
