/*
 * Builds the settings popup once, in the constructor, as a list of rows, and from then on only
 * changes what was built. Switches, buttons and badges come from initialisers, which run before
 * the constructor body, so the body can put them straight into rows. The view stores no settings
 * and handles no taps itself: it exposes its controls and a few setters for outside code to do
 * both. Texts are looked up while the controls are made.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class SettingsPanelView : PopupView
{
    readonly PushButton languageButton = new("", ButtonStyle.Blue) { Name = "Language", Width = 300 };
    readonly PushButton playerIdButton = new("", ButtonStyle.Gray, PictureKeys.Copy) { Name = "CopyPlayerId" };
    readonly Label playerIdText = new("", UiStyle.Small) { Name = "PlayerId" };
    /// <summary>
    /// Kept as fields because Language hides the one row and HasReminders relabels the other after
    /// construction.
    /// </summary>
    readonly InfoRow languageRow, remindersRow;

    public SettingsPanelView() : base(Text("Title"))
    {
        languageRow = new InfoRow(PictureKeys.Speech, Text("Language")) { Children = { languageButton } };
        remindersRow = new SwitchRow(PictureKeys.Clock, "", NotificationsToggle) { Label = { Wraps = true } };
        // Must follow the creation of remindersRow, as the setter writes to its label, which is
        // empty until then.
        HasReminders = true;
        CloudSaveRow.Add(CloudSaveTriggerButton).Add(CloudSaveAlert);
        NotesRow.Add(DataPrivacySettingsButton);
        Frame.Body.Children.Add([
            new SwitchRow(PictureKeys.Music, Text("Music"), MusicToggle),
            new SwitchRow(PictureKeys.Sound, Text("Sound"), SoundToggle),
            remindersRow,
            languageRow,
            CloudSaveRow,
            NotesRow,
            new InfoRow(PictureKeys.Question, Text("Help")) { Children = { WriteUsButton, AnswersAlert } },
            Socials,
            new Row { Spacing = UiStyle.Gap, Children = { TermsButton, PrivacyButton, ImprintButton } },
            new Row { Spacing = UiStyle.Gap, Padding = new(12, 0), Align = Align.Centre,
                Children = { new Column { Grow = 1, Children = { new Label(Text("Player"), UiStyle.Text), playerIdText } }, playerIdButton } },
            DeleteAccountButton,
        ]);
    }

    public SlidingSwitch MusicToggle { get; } = new() { Name = "Music" };
    public SlidingSwitch SoundToggle { get; } = new() { Name = "Sound" };
    public SlidingSwitch NotificationsToggle { get; } = new() { Name = "Reminders" };

    /// <summary>Where the computer shows none, there is nothing to switch on.</summary>
    public bool HasReminders
    {
        // False swaps the label, blocks input and dims the switch to 0.4, but the row stays
        // visible and the switch is not turned on or off.
        set
        {
            remindersRow.Label.Text = Text(value ? "Reminders" : "NoReminders");
            NotificationsToggle.TakesInput = value;
            NotificationsToggle.Alpha = value ? 1 : 0.4f;
        }
    }

    public IReadOnlyButton LanguageButton => languageButton;
    public InfoRow CloudSaveRow { get; } = new(PictureKeys.Cloud, LocalizationService.Localize("CloudSave.Cloudsave"));
    public PushButton CloudSaveTriggerButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "CloudSave" };
    public AlertBadge CloudSaveAlert { get; } = new();

    /// <summary>What the game may write down.</summary>
    public InfoRow NotesRow { get; } = new(PictureKeys.Shield, Text("Notes"));
    public PushButton DataPrivacySettingsButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Notes" };
    public PushButton WriteUsButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Help" };
    public AlertBadge AnswersAlert { get; } = new() { Active = false };

    public SocialButtons Socials { get; } = new();
    /// <summary>
    /// Starts inactive and without a text, so whoever offers the deletion has to set both.
    /// </summary>
    public PushButton DeleteAccountButton { get; } = Quiet("", "DeleteAccount", isOffered: false);
    public PushButton TermsButton { get; } = Link("Terms");
    public PushButton PrivacyButton { get; } = Link("Privacy");
    public PushButton ImprintButton { get; } = Link("Imprint");
    public IReadOnlyButton PlayerIdButton => playerIdButton;
    public string PlayerIdText { get => playerIdText.Text; set => playerIdText.Text = value; }

    /// <summary>Name of the current one; null hides the choice.</summary>
    public string? Language
    {
        // Null empties the caption and hides the whole row; an empty string would leave the row
        // visible with a blank button, since only null is tested.
        set => (languageButton.Text, languageRow.Active) = (value ?? "", value is not null);
    }

    static PushButton Link(string name) => Quiet(Text(name), name);

    static PushButton Quiet(string text, string name, bool isOffered = true) =>
        new(text, ButtonStyle.Gray) { Name = name, Grow = 1, Active = isOffered, Face = { TextStyle = UiStyle.Text } };

    /// <summary>
    /// Static, because the base constructor call and the property initialisers need it before the
    /// instance is ready. Text("Music") looks up "Panel.Settings.Music".
    /// </summary>
    static string Text(string name) => LocalizationService.Localize($"Panel.Settings.{name}");
}
