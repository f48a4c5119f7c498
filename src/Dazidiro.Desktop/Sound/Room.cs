namespace Dazidiro.Desktop.Sound;

/// <summary>A village square with wooden fronts: eight ways there and back, each giving a little of itself to the others.</summary>
sealed class Room
{
    const float Seconds = 1; // until an echo is all but gone
    const float Dullness = 0.35f; // wood takes the high tones first

    const float Quiet = 0.5f; // nearly as much comes back as goes in

    readonly float[][] ways = [.. new[] { 829, 1021, 1237, 1433, 1613, 1811, 2027, 2243 }.Select(samples => new float[samples])];
    readonly float[][] corners = [new float[113], new float[337], new float[241]];
    readonly float[] dulled = new float[8], keeps;
    readonly int[] at = new int[8], cornerAt = new int[3];

    public Room() => keeps = [.. ways.Select(way => MathF.Pow(0.001f, way.Length / (Seconds * Track.Rate)))];

    /// <summary>What comes back to the left and to the right ear.</summary>
    public (float Left, float Right) Answer(float heard)
    {
        for (var i = 0; i < corners.Length; i++) heard = Scatter(corners[i], ref cornerAt[i], heard);
        var all = 0f;
        for (var i = 0; i < ways.Length; i++)
        {
            dulled[i] += (ways[i][at[i]] * keeps[i] - dulled[i]) * (1 - Dullness);
            all += dulled[i];
        }
        float left = 0, right = 0;
        for (var i = 0; i < ways.Length; i++)
        {
            ways[i][at[i]] = (i % 3 == 0 ? heard : -heard) + dulled[i] - all / 4;
            if (++at[i] == ways[i].Length) at[i] = 0;
            if (i % 2 == 0) left += dulled[i];
            else right += dulled[i];
        }
        return (left * Quiet, right * Quiet);
    }

    /// <summary>Makes many small echoes of one, and changes no colour.</summary>
    static float Scatter(float[] corner, ref int at, float heard)
    {
        const float much = 0.6f;
        var back = corner[at];
        var kept = heard + back * much;
        corner[at] = kept;
        if (++at == corner.Length) at = 0;
        return back - kept * much;
    }
}
