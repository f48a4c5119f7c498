using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// Base of every screen: it fills the window and builds its nodes in the constructor. What it shows and does comes from its
/// <see cref="PanelController{TView}"/>. Its name is that of the class, "StationUpgrade" for StationUpgradePanelView.
/// </summary>
public abstract class PanelView : UiNode, IPanelView, IPressFilter
{
    readonly Subject<bool> onVisibleChanged = new(), onInteractableChanged = new();

    protected PanelView()
    {
        Name = GetType().Name.Replace("View", "").Replace("Panel", "");
        Anchor = Anchor.Fill;
    }

    /// <summary>Of a panel behind which the yard goes on. What it would cut of signs and buttons stays away as long as it is there.</summary>
    public IReadOnlyList<UiNode> OpenCards { get; protected init; } = [];

    /// <summary>Not on its way out: the second click of two would pay once more.</summary>
    public bool TakesPresses { get; private set; } = true;

    /// <summary>They look the same all the time: a panel comes and goes too quickly to turn them gray.</summary>
    public bool CloseButtonsInteractable
    {
        set
        {
            foreach (var button in CloseButtons) button.TakesInput = value;
        }
    }

    public IObservable<Unit> OnCloseButtonClicked => CloseButtons.Select(button => button.OnClickAsObservable()).Merge();
    public IObservable<bool> OnVisibilityChanged => onVisibleChanged;
    public IObservable<bool> OnInteractableChanged => onInteractableChanged;

    /// <summary>Without any, the panel closes only by code or by the back button.</summary>
    protected List<ReactiveButton> CloseButtons { get; } = [];
    protected PanelTransitionComponent OpenTransition { get; init; } = new InstantPanelTransitionComponent();
    protected PanelTransitionComponent CloseTransition { get; init; } = new InstantPanelTransitionComponent();

    public void Open()
    {
        TakesPresses = true;
        BringToFront();
        try
        {
            Show(true);
        }
        catch
        {
            Active = false; // half a panel would lie over everything, and nobody could close it
            throw;
        }
        OpenTransition.PlayTransition(() => onInteractableChanged.OnNext(true));
    }

    public void Close(bool skipTransition, Action? closeCallBack)
    {
        TakesPresses = false;
        onInteractableChanged.OnNext(false);
        OpenTransition.SkipTransition(); // it may still be appearing
        if (skipTransition)
        {
            Show(false);
            CloseTransition.SkipTransition();
            return;
        }
        CloseTransition.PlayTransition(() =>
        {
            closeCallBack?.Invoke();
            Show(false);
        });
    }

    /// <summary>Grounds and shades go on to the edges of the window.</summary>
    protected override void Arrange(Vector2 size)
    {
        base.Arrange(size);
        if (Tree is not { } tree || tree.Insets == default) return;
        var insets = tree.Insets;
        foreach (var child in Children)
            if (child is Box or Mask && child.Anchor == Anchor.Fill && child.Margin == default)
                Place(child, -insets.Left / tree.Scale, -insets.Top / tree.Scale, tree.Size.X, tree.Size.Y);
    }

    void Show(bool visible)
    {
        Active = visible;
        onVisibleChanged.OnNext(visible);
    }
}
