namespace Dazidiro.Simulation;

/// <summary>
/// When all trucks stand and nobody is served, the road is full, and nothing would ever move again. Then those who would
/// free a station, or are awaited at one, drive through the others.
/// </summary>
sealed class Jam
{
    const float Patience = 2, WayOutTime = 4; // seconds

    float standstill;

    public void End(List<Car> cars, float elapsedSeconds)
    {
        standstill += elapsedSeconds;
        foreach (var car in cars)
        {
            car.Agent.WayOutTime = MathF.Max(0, car.Agent.WayOutTime - elapsedSeconds);
            if (car.Agent.IsMoving || car.IsServed) standstill = 0;
        }
        if (standstill < Patience) return;
        foreach (var car in cars)
            if (car.Agent.JoinDistance < float.PositiveInfinity || car.Intent.Path.ReservedInteractionPointId != default)
                car.Agent.WayOutTime = WayOutTime;
    }
}
