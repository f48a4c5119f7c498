using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>
/// Before the first game, and whenever the player wants it: one question, two answers of the same size and colour.
/// Whoever wants to be more exact answers for each kind of note.
/// </summary>
public sealed class ConsentView : UiNode
{
    const float CardWidth = 920, RiseSeconds = 0.3f, LeaveSeconds = 0.2f;

    readonly Column card, kinds = new() { Spacing = 12, Active = false };
    readonly Dictionary<string, SlidingSwitch> switches = [];
    readonly Row answers;
    readonly bool hasAnswered;
    readonly PushButton save = new(LocalizationService.Localize("DataPrivacy.Confirm"), ButtonStyle.Blue)
    {
        Name = "Save", Height = 132, Active = false, Margin = new(0, 20, 0, 6), Face = { TextStyle = new(50) },
    };

    /// <param name="kindsOfNotes">Id of each with whether it is allowed; the text is "Consent." and its id.</param>
    /// <param name="service">Address to which notes also go; empty if they stay here.</param>
    /// <param name="hasAnswered">He then sees what he has said, and the game behind it.</param>
    public ConsentView(IReadOnlyDictionary<string, bool> kindsOfNotes, string service, bool hasAnswered)
    {
        (Name, Anchor, this.hasAnswered) = ("Consent", Anchor.Fill, hasAnswered);
        Add(hasAnswered ? new Box(UiStyle.Shade) { Anchor = Anchor.Fill } : new Roadside());
        foreach (var (id, isAllowed) in kindsOfNotes)
        {
            switches[id] = new(isAllowed) { Name = id };
            kinds.Add(new SwitchRow(null, LocalizationService.Localize("Consent." + id), switches[id]));
        }
        answers = new Row { Spacing = 24, Margin = new(0, 20, 0, 6), Children = { No, Yes } };
        card = new Column
        {
            Width = CardWidth, Padding = new(56, 70, 56, 40), Spacing = 24, Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel,
                Shadow = UiStyle.PanelShadow,
            Children =
            {
                new Label(LocalizationService.Localize("Consent.Title"), UiStyle.Dark(66)) { Align = Align.Centre },
                new Label(service.Length > 0 ? LocalizationService.Localize("Consent.Service", service) : LocalizationService.Localize("Consent.Description"),
                    UiStyle.Paragraph with { Size = 40 }) { Wraps = true, Align = Align.Centre },
                new Label(LocalizationService.Localize("Consent.Purpose"), UiStyle.Paragraph with { Size = 40 }) { Wraps = true, Align = Align.Centre },
                kinds, answers, save, Choose,
                new Label(LocalizationService.Localize("Consent.Later"), UiStyle.Text) { Wraps = true, Align = Align.Centre, Active = !hasAnswered },
            },
        };
        // He looks over the card's edge.
        var kito = new Picture(PictureKeys.Speaker("Kito", "Default"), 440) { Anchor = Anchor.Top, Margin = new(0, -372, 0, 0) };
        Add(new UiNode { Anchor = Anchor.Centre, Position = new(0, 120), Children = { kito, card } });
        Choose.OnClickAsObservable().Subscribe(ShowKinds).AddTo(Lifetime);
        if (hasAnswered) ShowKinds();
    }

    public PushButton No { get; } = Answer("No");
    public PushButton Yes { get; } = Answer("Yes");

    /// <summary>With the switches as they stand.</summary>
    public IReadOnlyButton Save => save;

    public IReadOnlyDictionary<string, bool> Allowed => switches.ToDictionary(one => one.Key, one => one.Value.IsOn);

    PushButton Choose { get; } = new(LocalizationService.Localize("Consent.Choose"), ButtonStyle.Gray) { Name = "Choose", Face = { TextStyle = UiStyle.Text } };

    /// <summary>It has its answer.</summary>
    public void Leave()
    {
        Touchable = false;
        _ = this.FadeTo(0, LeaveSeconds).OnCompleted(Destroy);
    }

    protected override void OnCreated()
    {
        (Alpha, card.Parent!.Position) = (0, new(0, 320));
        _ = this.FadeTo(1, RiseSeconds);
        _ = card.Parent.MoveYTo(120, RiseSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Whoever has answered once may leave it at that.</summary>
    protected override void OnUpdate()
    {
        if (hasAnswered && Touchable && Tree!.Input.WasPressed(Key.Escape)) Leave();
    }

    void ShowKinds()
    {
        (kinds.Active, save.Active) = (true, true);
        (answers.Active, Choose.Active) = (false, false);
    }

    static PushButton Answer(string answer) =>
        new(LocalizationService.Localize("Consent." + answer), ButtonStyle.Blue)
        {
            Name = answer, Grow = 1, Width = 300, Height = 132, Face = { TextStyle = new(50) },
        };
}
