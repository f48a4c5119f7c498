namespace Dazidiro.Tutorial;

public enum CharacterId
{
    /// <summary>Nobody.</summary>
    Default = 0,
    MainDude = 1,
    ExplorerTilda = 2,
    CountMurkwell = 3,
}

/// <summary>A speaker's face.</summary>
public enum CharacterVariant
{
    Default = 0,
    Explaining = 1,
    Shocked = 2,
    CountSmirk = 3,
    Angry = 4,
    Happy = 5,
}

/// <summary>What can stand for a placeholder in what is said.</summary>
public enum WildCardType
{
    None = 0,
    MainDude = 10,
    ExplorerTilda = 11,
    CountMurkwell = 12,
    TextColorReset = 100,
    TextColorGreen = 101,
    TextColorBlue = 102,
    TextEffectBold = 110,
    TextBoldReset = 111,
}

public enum DialogSide
{
    Left = 0,
    Right = 1,
}

public enum DialogVisualizationType
{
    /// <summary>Somebody stands there and talks; the yard steps back into the shade.</summary>
    Default = 0,

    /// <summary>A word on the side, while the player does something.</summary>
    Hint = 1,
}

/// <summary>Where the card lies. Higher numbers lie farther from the edge.</summary>
public enum DialogAnchoring
{
    Center0 = 0,
    Top0 = 100,
    Top1 = 101,
    Top2 = 102,
    Top3 = 103,
    Top4 = 104,
    Bottom0 = 200,
    Bottom1 = 201,
    Bottom2 = 202,
    Bottom3 = 203,
}

/// <summary>One page of what is said. The words stand in the texts.</summary>
public class DialogPage
{
    public CharacterId Speaker { get; set; }

    /// <summary>Who is seen, if not the speaker.</summary>
    public CharacterId? Portrait { get; set; }

    public CharacterVariant FacialExpression { get; set; }
    public DialogSide DialogSide { get; set; }
    public DialogAnchoring Anchoring { get; set; } = DialogAnchoring.Bottom0;
    public bool FlipPortrait { get; set; }

    /// <summary>Darkens the yard.</summary>
    public bool ShowPanelBackground { get; set; } = true;

    /// <summary>The page waits for a tap on its button. Without one the tutorial turns it.</summary>
    public bool BlockInput { get; set; }

    /// <summary>Says what the button is for.</summary>
    public bool ShowContinueText { get; set; }

    /// <summary>Something works again for the first time: light, confetti, and the shout.</summary>
    public bool IsGreatMoment { get; set; }

    public List<WildCardType> WildCards { get; set; } = [];
}

public class DialogText
{
    public DialogVisualizationType Visualization { get; set; }
    public List<DialogPage> Pages { get; set; } = [];
}
