using System.Reactive;

namespace Dazidiro.Ui;

public enum SwipeDirection
{
    Left = 0,

    /// <summary>To the next page: the finger moved left.</summary>
    Right = 1,
}

/// <summary>Taps and swipes of one finger, and what it is over.</summary>
public interface IInputModel
{
    IObservable<Unit> OnClick { get; }
    IObservable<SwipeDirection> OnSwipe { get; }

    /// <summary>No interface lies under the finger, only the world.</summary>
    bool IsPointerOverNothing { get; }

    /// <param name="layerMask">A bit for each interface layer, by its number.</param>
    bool IsPointerOverLayerMask(int layerMask);
}
