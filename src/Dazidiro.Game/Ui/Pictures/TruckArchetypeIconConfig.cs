/*
 * Maps a truck archetype to the key of its sign; a value without a case gets the wheel instead of
 * an exception.
 */
namespace Dazidiro.Ui;

/// <summary>Signs of what trucks can be best at.</summary>
public static class TruckArchetypeIconConfig
{
    public static string GetIcon(TruckArchetype archetype) => archetype switch
    {
        TruckArchetype.Speedy => PictureKeys.Lightning,
        TruckArchetype.Heavy => PictureKeys.Weight,
        TruckArchetype.Endurance => PictureKeys.Shield,
        TruckArchetype.Efficient => PictureKeys.Hand,
        _ => PictureKeys.Wheel,
    };
}
