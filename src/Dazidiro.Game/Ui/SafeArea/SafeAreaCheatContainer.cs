using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Ui;

/// <summary>Lays the game out as for a phone with a notch. What is set comes back with each level and each start.</summary>
[Category("Safe Area")]
public sealed class SafeAreaCheatContainer : ICheatContainer
{
    const float ReferenceTop = 115, ReferenceBottom = 100, Highest = 500; // window pixels

    readonly SafeAreaHelper safeArea;
    readonly SafeAreaOverlayController overlay;
    readonly IDebugPlayerPrefs preferences;

    public SafeAreaCheatContainer(SafeAreaHelper safeArea, SafeAreaOverlayController overlay, IDebugPlayerPrefs preferences)
    {
        (this.safeArea, this.overlay, this.preferences) = (safeArea, overlay, preferences);
        ShowSafeArea = preferences.ShouldShowSafeAreaOverlay;
        CurrentTopSafeArea = preferences.TopSafeArea;
        CurrentBottomSafeArea = preferences.BottomSafeArea;
    }

    public bool ShowSafeArea { get => overlay.Visible; set => overlay.Visible = preferences.ShouldShowSafeAreaOverlay = value; }

    [Range(0, Highest)]
    public float CurrentTopSafeArea
    {
        get => safeArea.TopSafeAreaHeight;
        set
        {
            safeArea.TestSafeAreaTop = preferences.TopSafeArea = value;
            Switch();
        }
    }

    [Range(0, Highest)]
    public float CurrentBottomSafeArea
    {
        get => safeArea.BottomSafeAreaHeight;
        set
        {
            safeArea.TestSafeAreaBottom = preferences.BottomSafeArea = value;
            Switch();
        }
    }

    public void SetIPhoneReferenceSafeArea() => (ShowSafeArea, CurrentTopSafeArea, CurrentBottomSafeArea) = (true, ReferenceTop, ReferenceBottom);

    /// <summary>Until the next level; set both to 0 to be rid of them.</summary>
    public void ResetSafeArea() => safeArea.TestSafeAreaEnabled = false;

    void Switch() => safeArea.TestSafeAreaEnabled = preferences.TopSafeArea != 0 || preferences.BottomSafeArea != 0;
}
