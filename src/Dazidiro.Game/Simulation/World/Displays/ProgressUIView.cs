namespace Dazidiro.Simulation;

/// <summary>A bar that shows while something goes on. What it tells stands here; the sign in the world draws it.</summary>
public sealed class ProgressUIView
{
    /// <summary>0 to 1; what is no number counts as 0.</summary>
    public float CurrentValue { get; private set; }

    public bool IsProcessing
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!value) ResetProgress();
        }
    }

    public void UpdateProgress(double fillAmount) => CurrentValue = double.IsFinite(fillAmount) ? (float)fillAmount : 0;
    public void ResetProgress() => CurrentValue = 0;
}
