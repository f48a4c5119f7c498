/*
 * Keeps one stage's pairs of classic and garage directly in the savegame's list. The assignment
 * registry repeats its own changes here, and the start of a level reads them back.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

/// <summary>Which classics work for which garages in one stage.</summary>
public interface ISuperTruckAssignmentPersistence
{
    IReadOnlyList<SuperTruckAssignmentSavegame> All { get; }

    /// <summary>What was stored for either of them is over.</summary>
    void CreateAssignment(int superTruckId, int garageId);
    void ResetAssignment(int superTruckId);
    void Clear();
}

public sealed class SuperTruckAssignmentPersistence(SuperTruckAssignmentCollectionSavegame savegame) : ISuperTruckAssignmentPersistence
{
    public IReadOnlyList<SuperTruckAssignmentSavegame> All => savegame.Savegames;

    public void CreateAssignment(int superTruckId, int garageId)
    {
        // Both sides are cleared first, so neither is stored twice: with the pairs 1-0 and 2-3,
        // sending classic 1 to garage 3 leaves only 1-3.
        savegame.Savegames.RemoveAll(assignment => assignment.SuperTruckId == superTruckId || assignment.GarageId == garageId);
        savegame.Savegames.Add(new() { SuperTruckId = superTruckId, GarageId = garageId });
    }

    public void ResetAssignment(int superTruckId) => savegame.Savegames.RemoveAll(assignment => assignment.SuperTruckId == superTruckId);
    public void Clear() => savegame.Savegames.Clear();
}
