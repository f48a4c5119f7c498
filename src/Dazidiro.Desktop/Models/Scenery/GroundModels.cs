/*
 * Registers one ground model for each level that has a file, and reads that file only when the
 * recipe runs. Draw lays the wide land first, then soft spots, raised grounds and roads. Nearly
 * all of it is flat, so what is seen on top depends on small steps in height and not on the order
 * of the calls. Road directions come from the edges of the RoadNetwork, while the arrows follow
 * the plan's own road lines. Points on the map are held as Vector2, whose Y is the z of the world.
 */
using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Levels;

namespace Dazidiro.Desktop.Models;

/// <summary>The land of each level with its yards and roads, drawn from the level's file.</summary>
static class GroundModels
{
    const float Land = -0.3f, Reach = 420; // the land runs on beyond all that the camera sees
    const float Kerb = 0.2f, HalfRoad = 3.5f, KerbWidth = 0.65f;
    static readonly Rgba Stone = Rgba.Of(0xD9DCE0), Tar = Rgba.Of(0x858B98), Line = Rgba.Of(0xF5F3EA);

    public static void AddTo(ModelRecipes all)
    {
        foreach (var level in Enum.GetValues<LevelId>())
            if (LevelFile.Exists(level)) all.Add(ModelKeys.Ground(level), (mesh, _) => Draw(mesh, LevelFile.Read(level)));
    }

    static void Draw(MeshBuilder mesh, LevelPlan plan)
    {
        // The palette comes from the level's file and not from the recipe's argument. A palette or
        // ground colour whose name is unknown stops the drawing with an exception.
        var palette = Palette.Find(plan.Palette)!;
        mesh.Quad(new(-Reach, Land, Reach), new(Reach, Land, Reach), new(Reach, Land, -Reach), new(-Reach, Land, -Reach), palette.Land);
        Meadows(mesh, plan, palette.Land.Shade(1.13f));
        foreach (var ground in plan.Grounds)
        {
            var colour = palette.Colour(ground.Colour)!.Value;
            var line = ground.Outline;
            // Rounding starts at the second point, so the first one lies between two corners.
            var edge = new RoadLine([(line[^1] + line[0]) / 2, .. line], ground.Round, closed: true).Points;
            // The bevel may not be thicker than the slab: a ground at height -0.2 is only 0.1
            // thick and gets 0.1 instead of 0.2.
            mesh.Slab([.. edge.Take(edge.Count - 1)], Land, ground.Height, colour, MathF.Min(0.2f, ground.Height - Land));
        }
        Roads(mesh, plan, RoadNetwork.Of(plan));
    }

    /// <summary>Large soft spots, so that the land is not all one colour.</summary>
    static void Meadows(MeshBuilder mesh, LevelPlan plan, Rgba colour)
    {
        // The fixed seed gives a level the same spots each time it is drawn. Every spot takes x, z
        // and radius in this order, so one more call in between would move all that follow.
        var random = new Random(7);
        for (var i = 0; i < 90; i++)
        {
            var (x, z) = (random.Next((int)plan.Camera.Left - 90, (int)plan.Camera.Right + 90),
                random.Next((int)plan.Camera.Far - 130, (int)plan.Camera.Near + 70));
            // Each spot lies 0.0004 above the one before, so overlapping spots do not flicker; the
            // last is at about -0.254, still below the puddles of HarbourModels.Flat at -0.24.
            // Scaling comes first, so that it does not shift the place.
            using (mesh.At(Matrix4x4.CreateScale(1, 1, 0.8f) * Matrix4x4.CreateTranslation(x, Land + 0.01f + i * 0.0004f, z)))
                Disc(mesh, 3 + random.NextSingle() * 8, 14, colour);
        }
    }

    static void Roads(MeshBuilder mesh, LevelPlan plan, RoadNetwork roads)
    {
        // One over the other, all ways together: where they meet, only the outer edge of them all stays to be seen. The last
        // layer must reach over half the way to a lay-by.
        Span<(float HalfWidth, float Height, Rgba Colour)> layers =
        [
            (HalfRoad + KerbWidth, Kerb, Stone), (HalfRoad, RoadNetwork.Surface - 0.09f, Tar), (HalfRoad - 0.26f, RoadNetwork.Surface - 0.06f, Line),
            (HalfRoad - 0.47f, RoadNetwork.Surface - 0.03f, Tar),
        ];
        // Edges with the same two ends would lay the same strip twice, so they are drawn once.
        var strips = roads.Edges.Select(edge => (From: At(roads.Points[edge.From]), To: At(roads.Points[edge.To]))).Distinct().ToArray();
        foreach (var (halfWidth, height, colour) in layers)
            foreach (var (from, to) in strips) Strip(mesh, from, to, halfWidth, height, colour);

        foreach (var road in plan.Roads)
        {
            var line = new RoadLine(road.Line, road.Corner, road.Closed);
            // A road of length 60 gets arrows at 11 and 34, as 57 is past the limit of 54; one of
            // 17 or less gets none.
            for (var at = 11f; at < line.Length - 6; at += 23) Arrow(mesh, line.At(at), line.Direction(at));
        }
        foreach (var end in roads.QueueEnds)
        {
            // The line lies 5.6 beyond the queue's end, in the direction of the edge that leads
            // there. Such an edge must exist, and its two points must lie apart, or there is no
            // direction to take.
            var before = roads.Edges.First(edge => edge.To == end.Id);
            var ahead = Vector2.Normalize(At(end) - At(roads.Points[before.From]));
            using (On(mesh, At(end) + ahead * 5.6f, ahead)) mesh.Inlay(0, 0, 0, 2 * HalfRoad - 1.6f, 0.7f, Line);
        }
        foreach (var stop in roads.Points.Where(point => point.Kind == RoadPointKind.Station)) Bay(mesh, roads, stop);
    }

    /// <summary>Marks where a truck stands while it is served.</summary>
    static void Bay(MeshBuilder mesh, RoadNetwork roads, RoadPoint stop)
    {
        // Here the edge that leaves the stop gives the direction, so a station needs a way out.
        var ahead = Vector2.Normalize(At(roads.Points[roads.Edges.First(edge => edge.From == stop.Id).To]) - At(stop));
        using (On(mesh, At(stop), ahead))
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                foreach (var end in (ReadOnlySpan<float>)[-1, 1])
                {
                    // A long and a short stroke meet in an outer corner at 2.7 and 6.1, and the
                    // signs repeat it four times.
                    mesh.Inlay(side * 2.55f, 0, end * 5.1f, 0.3f, 2, Line);
                    mesh.Inlay(side * 2, 0, end * 5.95f, 1.4f, 0.3f, Line);
                }
    }

    static void Arrow(MeshBuilder mesh, Vector2 place, Vector2 ahead)
    {
        using (On(mesh, place, ahead))
        {
            mesh.Inlay(0, 0, -0.9f, 0.4f, 2.2f, Line);
            mesh.Triangle(new(-0.85f, 0, 0.2f), new(0.85f, 0, 0.2f), new(0, 0, 1.8f), Line);
        }
    }

    /// <summary>
    /// Puts the origin on the road with +Z along ahead, whose length does not matter: (0, 1) gives
    /// yaw 0 and (1, 0) gives 90.
    /// </summary>
    static MeshBuilder.Placing On(MeshBuilder mesh, Vector2 place, Vector2 ahead) =>
        mesh.At(place.X, RoadNetwork.Surface, place.Y, MathF.Atan2(ahead.X, ahead.Y) * 180 / MathF.PI);

    /// <summary>
    /// Draws a strip with half circles at both ends, which fill the wedge where two strips meet at
    /// an angle.
    /// </summary>
    static void Strip(MeshBuilder mesh, Vector2 from, Vector2 to, float halfWidth, float height, Rgba colour)
    {
        const int roundness = 6;
        var ahead = Vector2.Normalize(to - from) * halfWidth;
        Span<Vector3> rim = stackalloc Vector3[2 * roundness + 2];
        for (var i = 0; i <= roundness; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / roundness);
            // Turns from one side (i = 0) over straight ahead (i = 3) to the other side (i = 6).
            // Taken away from the start point, the same offset gives the opposite half circle, so
            // the rim runs round in one sense.
            var out_ = new Vector2(ahead.Y * cos + ahead.X * sin, -ahead.X * cos + ahead.Y * sin);
            rim[i] = Raised(to + out_, height);
            rim[roundness + 1 + i] = Raised(from - out_, height);
        }
        // The rim has no dents, so a fan from its first point fills it: 14 points, 12 triangles.
        for (var i = 2; i < rim.Length; i++) mesh.Triangle(rim[0], rim[i], rim[i - 1], colour);
    }

    static void Disc(MeshBuilder mesh, float radius, int sides, Rgba colour)
    {
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides);
            var (nextSin, nextCos) = MathF.SinCos((i + 1) * MathF.Tau / sides);
            mesh.Triangle(Vector3.Zero, new(nextCos * radius, 0, nextSin * radius), new(cos * radius, 0, sin * radius), colour);
        }
    }

    static Vector2 At(RoadPoint point) => new(point.Position.X, point.Position.Z);

    static Vector3 Raised(Vector2 point, float height) => new(point.X, height, point.Y);
}
