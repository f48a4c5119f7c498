using System.Numerics;

namespace Dazidiro.Engine.Meshes;

/// <summary>
/// Puts shapes together into one mesh with flat faces and the colour in the corners, darker towards the ground.
/// What has no alpha shines by itself: skies, lamps, windows at dusk. Shapes stand on the y that they are given; what is
/// built inside <see cref="At(float, float, float, float, float, float, float)"/> moves and turns with it.
/// </summary>
/// <param name="height">How high above the ground the finished mesh will hang: parts up there are not in the ground's shade.</param>
public sealed class MeshBuilder(float height = 0)
{
    const float ShadeHeight = 5, ShadeAtGround = 0.8f;
    const float LiesFlat = 0.6f; // what lies this low and looks up is the ground itself, which is in nobody's shade

    readonly List<Vector3> positions = [], normals = [];
    readonly List<uint> colours = [];
    Matrix4x4 place = Matrix4x4.Identity;

    public MeshData Build() => new([.. positions], [.. normals], [.. colours]);

    /// <summary>Until the result is disposed, everything stands at this place, turned by degrees about x (pitch), y (yaw) and z (roll).</summary>
    public Placing At(float x, float y, float z, float yaw = 0, float pitch = 0, float roll = 0, float scale = 1) =>
        At(Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromYawPitchRoll(Radians(yaw), Radians(pitch), Radians(roll)) * Matrix4x4.CreateTranslation(x, y, z));

    public Placing At(Matrix4x4 transform)
    {
        var before = place;
        place = transform * place;
        return new(this, before);
    }

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, Rgba colour)
    {
        (a, b, c) = (Vector3.Transform(a, place), Vector3.Transform(b, place), Vector3.Transform(c, place));
        var normal = Vector3.Cross(b - a, c - a);
        if (normal.LengthSquared() < 1e-12f) return;
        normal = Vector3.Normalize(normal);
        foreach (var corner in (ReadOnlySpan<Vector3>)[a, b, c])
        {
            positions.Add(corner);
            normals.Add(normal);
            colours.Add(Shaded(colour, corner.Y + height, normal.Y));
        }
    }

    /// <summary>Corners against the clock, as seen from its front.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Rgba colour)
    {
        Triangle(a, b, c, colour);
        Triangle(a, c, d, colour);
    }

    /// <summary>Adds a finished mesh as it is.</summary>
    public void Add(MeshData mesh)
    {
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            positions.Add(Vector3.Transform(mesh.Positions[i], place));
            normals.Add(Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], place)));
            colours.Add(mesh.Colours[i]);
        }
    }

    /// <summary>Its middle stands on (x, y, z); its upper and upright edges are cut off by the bevel.</summary>
    public void Box(float x, float y, float z, float width, float height, float depth, Rgba colour, float bevel = 0, float yaw = 0)
    {
        var (w, d) = (width / 2, depth / 2);
        var b = MathF.Min(bevel, MathF.Min(height, MathF.Min(w, d)) * 0.6f);
        using (At(x, y, z, yaw))
            Slab(b > 0
                ? [new(w, b - d), new(w, d - b), new(w - b, d), new(b - w, d), new(-w, d - b), new(-w, b - d), new(b - w, -d), new(w - b, -d)]
                : [new(w, -d), new(w, d), new(-w, d), new(-w, -d)], 0, height, colour, b);
    }

    /// <summary>An upright column over a convex outline of (x, z) points, its upper edge cut off by the bevel, or both.</summary>
    public void Slab(ReadOnlySpan<Vector2> outline, float bottom, float top, Rgba colour, float bevel = 0, bool bothEnds = false)
    {
        var inner = bevel > 0 ? Inset(outline, bevel) : outline;
        var under = bothEnds ? inner : outline;
        var foot = bothEnds ? bevel : 0;
        for (var i = 0; i < outline.Length; i++)
        {
            var next = (i + 1) % outline.Length;
            Quad(Up(outline[next], bottom + foot), Up(outline[i], bottom + foot), Up(outline[i], top - bevel), Up(outline[next], top - bevel), colour);
            if (foot > 0) Quad(Up(under[next], bottom), Up(under[i], bottom), Up(outline[i], bottom + foot), Up(outline[next], bottom + foot), colour);
            if (bevel > 0) Quad(Up(outline[next], top - bevel), Up(outline[i], top - bevel), Up(inner[i], top), Up(inner[next], top), colour);
        }
        for (var i = 2; i < inner.Length; i++)
        {
            Triangle(Up(inner[0], top), Up(inner[i], top), Up(inner[i - 1], top), colour);
            Triangle(Up(under[0], bottom), Up(under[i - 1], bottom), Up(under[i], bottom), colour);
        }
    }

    /// <summary>A convex outline of (z, y) points, seen from the left side, drawn out to a width along x: roofs, cabs, hulls.</summary>
    public void Profile(float x, float width, ReadOnlySpan<Vector2> outline, Rgba colour, float bevel = 0)
    {
        // Stands the outline up: what was upwards then leads to the left side.
        using (At(new Matrix4x4(0, 0, 1, 0, 1, 0, 0, 0, 0, 1, 0, 0, x, 0, 0, 1)))
            Slab(outline, -width / 2, width / 2, colour, bevel, bothEnds: true);
    }

    /// <summary>An upright plate that looks along +Z: a convex outline of (x, y) points, its back at z = 0.</summary>
    public void Plate(ReadOnlySpan<Vector2> outline, float thickness, Rgba colour, float bevel = 0)
    {
        // Stood up, the outline's y leads down: it is given upside down, and the other way round to keep its front.
        Span<Vector2> turned = stackalloc Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++) turned[i] = new(outline[^(i + 1)].X, -outline[^(i + 1)].Y);
        using (At(new Matrix4x4(1, 0, 0, 0, 0, 0, 1, 0, 0, -1, 0, 0, 0, 0, 0, 1))) Slab(turned, 0, thickness, colour, bevel);
    }

    /// <summary>A round column, cone or disc that stands on (x, y, z).</summary>
    public void Column(float x, float y, float z, float radius, float topRadius, float height, Rgba colour, int sides = 12, float bevel = 0)
    {
        using (At(x, y, z))
            Turned(bevel > 0 ? [new(0, 0), new(radius, 0), new(topRadius, height - bevel), new(topRadius - bevel, height), new(0, height)]
                : [new(0, 0), new(radius, 0), new(topRadius, height), new(0, height)], colour, sides);
    }

    /// <summary>A shape from the lathe: (radius, y) points from its bottom to its top.</summary>
    public void Turned(ReadOnlySpan<Vector2> profile, Rgba colour, int sides = 12)
    {
        for (var side = 0; side < sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            var (nextSin, nextCos) = MathF.SinCos((side + 1) * MathF.Tau / sides);
            for (var i = 0; i + 1 < profile.Length; i++)
            {
                var (low, high) = (profile[i], profile[i + 1]);
                Quad(new(low.X * nextCos, low.Y, low.X * nextSin), new(low.X * cos, low.Y, low.X * sin), new(high.X * cos, high.Y, high.X * sin),
                    new(high.X * nextCos, high.Y, high.X * nextSin), colour);
            }
        }
    }

    /// <summary>Its middle is at (x, y, z).</summary>
    public void Ball(float x, float y, float z, float radius, Rgba colour, int sides = 10, float flat = 1)
    {
        var rings = Math.Max(3, sides / 2);
        Span<Vector2> profile = stackalloc Vector2[rings + 1];
        for (var i = 0; i <= rings; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / rings);
            profile[i] = new(sin * radius, -cos * radius * flat);
        }
        using (At(x, y, z)) Turned(profile, colour, sides);
    }

    /// <summary>A lying ring with its middle at (x, y, z): tyres, life belts.</summary>
    public void Ring(float x, float y, float z, float radius, float thickness, Rgba colour, int sides = 12, int facets = 6)
    {
        Span<Vector2> profile = stackalloc Vector2[facets + 1];
        for (var i = 0; i <= facets; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / facets);
            profile[i] = new(radius + cos * thickness, sin * thickness);
        }
        using (At(x, y, z)) Turned(profile, colour, sides);
    }

    /// <summary>A straight piece from one point to another.</summary>
    public void Beam(Vector3 from, Vector3 to, float thickness, Rgba colour, int sides = 4)
    {
        var along = to - from;
        var length = along.Length();
        if (length < 1e-4f) return;
        var up = along / length;
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(up.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY, up));
        var front = Vector3.Cross(side, up);
        using (At(new Matrix4x4(side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, front.X, front.Y, front.Z, 0, from.X, from.Y, from.Z, 1)))
        {
            if (sides == 4) Box(0, 0, 0, thickness, length, thickness, colour);
            else Column(0, 0, 0, thickness / 2, thickness / 2, length, colour, sides);
        }
    }

    /// <summary>Beams through all points, one after the other: rails, ropes, pipes.</summary>
    public void Pipe(ReadOnlySpan<Vector3> points, float thickness, Rgba colour, int sides = 6)
    {
        for (var i = 0; i + 1 < points.Length; i++) Beam(points[i], points[i + 1], thickness, colour, sides);
    }

    /// <summary>A house's roof with its ridge along x, standing on (x, y, z).</summary>
    public void Gable(float x, float y, float z, float width, float height, float depth, Rgba colour)
    {
        using (At(x, y, z)) Profile(0, width, [new(-depth / 2, 0), new(depth / 2, 0), new(0, height)], colour);
    }

    /// <summary>A wheel that rolls along z, its middle at (x, y, z); the hub looks to both sides.</summary>
    public void Wheel(float x, float y, float z, float radius, float width, Rgba tyre, Rgba hub, int sides = 14)
    {
        using (At(x, y, z, roll: 90))
        {
            var b = MathF.Min(0.15f, width / 4);
            var (w, r) = (width / 2, radius);
            Turned([new(0, -w), new(r - b, -w), new(r, b - w), new(r, w - b), new(r - b, w), new(0, w)], tyre, sides);
            Turned([new(0, -w - 0.08f), new(r * 0.48f, -w - 0.08f), new(r * 0.55f, -w), new(r * 0.55f, w), new(r * 0.48f, w + 0.08f), new(0, w + 0.08f)], hub,
                Math.Max(8, sides - 4));
        }
    }

    /// <summary>Moves every edge of a convex outline inwards.</summary>
    public static Vector2[] Inset(ReadOnlySpan<Vector2> outline, float by)
    {
        var inner = new Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++)
        {
            var (before, here, after) = (outline[(i + outline.Length - 1) % outline.Length], outline[i], outline[(i + 1) % outline.Length]);
            var (into, out_) = (Vector2.Normalize(here - before), Vector2.Normalize(after - here));
            var inwards = Vector2.Normalize(new Vector2(-into.Y, into.X) + new Vector2(-out_.Y, out_.X));
            inner[i] = here + inwards * (by / MathF.Max(0.3f, Vector2.Dot(inwards, new(-into.Y, into.X))));
        }
        return inner;
    }

    static Vector3 Up(Vector2 point, float height) => new(point.X, height, point.Y);

    static float Radians(float degrees) => degrees * MathF.PI / 180;

    static uint Shaded(Rgba colour, float height, float up)
    {
        var light = colour.A < 1 || up > 0.9f && height < LiesFlat ? 1 : ShadeAtGround + (1 - ShadeAtGround) * Math.Clamp(height / ShadeHeight, 0, 1);
        return new Rgba(colour.R * light, colour.G * light, colour.B * light, colour.A).Packed;
    }

    /// <summary>Goes back to the place before when disposed.</summary>
    public readonly struct Placing(MeshBuilder mesh, Matrix4x4 before) : IDisposable
    {
        public void Dispose() => mesh.place = before;
    }
}
