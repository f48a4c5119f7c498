using System.Globalization;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

public static class MissionsConfig
{
    const int GrownUp = 1; // the step at which a station is recognised at once

    /// <summary>Whoever leaves the jobs alone for so long is reminded of them.</summary>
    public const float MaxInteractionIdleSeconds = 30;

    /// <summary>Key of the picture that tells what a job is about.</summary>
    public static string GetSprite(MissionsSheet.Row mission, IStageCurrencyProvider currencies)
    {
        if (mission.TryGetStation(out var type, out var id)) return PictureKeys.Station(type, id, GrownUp);
        if (Enum.TryParse<CurrencyType>(mission.RequiredComponent, out var currency)) return currencies.GetPicture(currency);
        return (mission.MissionType, mission.RequiredComponent) switch
        {
            (nameof(MissionType.Recycle) or nameof(MissionType.Burn), var material) =>
                PictureKeys.Material(Enum.TryParse<RecycleType>(material, out var known) ? known : RecycleType.Any),
            (nameof(MissionType.Maintenance), _) => PictureKeys.Station(StationType.Maintenance, 0, GrownUp),
            (_, nameof(MissionComponents.Manager)) => PictureKeys.Managers,
            (_, nameof(MissionComponents.SuperTruck)) => PictureKeys.Classics,
            (_, nameof(MissionComponents.LuckyWheel)) => PictureKeys.Raffle,
            (_, nameof(MissionComponents.CityCleanup)) => PictureKeys.City,
            _ => PictureKeys.Jobs,
        };
    }

    /// <summary>False if it is not about one certain station.</summary>
    public static bool TryGetStation(this MissionsSheet.Row mission, out StationType type, out int id)
    {
        id = 0;
        type = default;
        if (!Enum.TryParse<MissionComponents>(mission.RequiredComponent, out var component) || !component.IsStation()) return false;
        type = component.ToStationType();
        return int.TryParse(mission.RequiredSubtype, CultureInfo.InvariantCulture, out id);
    }
}
