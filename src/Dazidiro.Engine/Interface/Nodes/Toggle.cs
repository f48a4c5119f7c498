namespace Dazidiro.Engine.Interface;

/// <summary>A button that is on or off. Each click turns it over.</summary>
public class Toggle : Button
{
    bool hasMoved;

    /// <summary>After each change, by the user or by code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Changed?.Invoke(value);
        }
    }

    protected override void OnPressed() => hasMoved = false;
    protected override void OnDragStarted() => hasMoved = true;

    protected override void OnClicked()
    {
        if (TakesInput && !hasMoved) IsOn = !IsOn;
    }
}
