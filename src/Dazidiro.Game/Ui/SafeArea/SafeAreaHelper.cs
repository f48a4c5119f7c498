using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Window pixels at the upper and lower end that the interface keeps free. On a computer there are only those that testers set.</summary>
public sealed class SafeAreaHelper(UiTree tree)
{
    public bool TestSafeAreaEnabled
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    }

    public float TestSafeAreaTop
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    }

    public float TestSafeAreaBottom
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    }

    public float TopSafeAreaHeight => tree.Insets.Top;
    public float BottomSafeAreaHeight => tree.Insets.Bottom;

    void Apply() => tree.Insets = TestSafeAreaEnabled ? new(0, TestSafeAreaTop, 0, TestSafeAreaBottom) : default;
}
