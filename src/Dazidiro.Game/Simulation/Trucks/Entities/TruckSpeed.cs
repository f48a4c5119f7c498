namespace Dazidiro.Simulation;

/// <summary>How fast a truck wants to drive, in units a second.</summary>
public static class TruckSpeed
{
    /// <summary>Whatever it can do otherwise.</summary>
    public const float IntoStation = 4;
    const float WhenSlowed = 0.5f;

    public static float On(in NavigationPath path, float baseSpeed, float boost, bool isSlowed) =>
        path.To.VertexType == NavigationVertexType.InteractionPoint && path.IsSetup ? IntoStation
        : baseSpeed * (boost < 0 ? 1 : boost) * (isSlowed ? WhenSlowed : 1);
}
