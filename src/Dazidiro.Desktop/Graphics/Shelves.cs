namespace Dazidiro.Desktop.Graphics;

/// <summary>Finds room for small pictures in a large one, in rows as on shelves.</summary>
sealed class Shelves(int width, int height)
{
    readonly List<(int Top, int Height, int Used)> rows = [];
    int used;

    /// <summary>The left top corner of free room, or null if there is none left.</summary>
    public (int X, int Y)? Place(int wide, int high)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            var (top, tall, taken) = rows[i];
            if (high > tall || high < tall * 3 / 4 || taken + wide > width) continue;
            rows[i] = (top, tall, taken + wide);
            return (taken, top);
        }
        if (used + high > height || wide > width) return null;
        rows.Add((used, high, wide));
        used += high;
        return (0, used - high);
    }

    public void Clear()
    {
        rows.Clear();
        used = 0;
    }
}
