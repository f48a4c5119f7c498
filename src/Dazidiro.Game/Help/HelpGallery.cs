/*
 * Builds the help, rating, feedback and deletion panels with sample content, without their
 * controllers. Entries pairs each name with a function, so a view is made only when its function
 * is called. Help and Feedback do the longer setups; the other entries need no method of their
 * own.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Questions, answers, and what we ask ourselves.</summary>
sealed class HelpGallery : IGallery
{
    /// <summary>
    /// The deletion panels take the terms that AccountDeletionRemoteDataProvider falls back to, so
    /// they show the game's own words and not what remote config sends.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Help", () => Help(isAtEnd: false)),
        new("Help.End", () => Help(isAtEnd: true)),
        new("RateUs", () => new RateUsPanelView()),
        new("PlayerFeedback", Feedback),
        new("AccountDeletion", () => new AccountDeletionLegalPanelView
        {
            TitleText = LocalizationService.Localize("Panel.AccountDeletion.Legal.Title"),
            DescriptionText = LocalizationService.Localize("Panel.AccountDeletion.Legal.Description"),
            ConfirmButtonText = LocalizationService.Localize("Panel.AccountDeletion.Confirm"),
            CancelButtonText = LocalizationService.Localize("Panel.AccountDeletion.Cancel"),
        }),
        new("AccountDeletion.Consequences", () => new AccountDeletionConsequencesPanelView
        {
            TitleText = LocalizationService.Localize("Panel.AccountDeletion.Consequences.Title"),
            DescriptionText = LocalizationService.Localize("Panel.AccountDeletion.Consequences.Description"),
            ConfirmButtonText = LocalizationService.Localize("Panel.AccountDeletion.Confirm"),
            CancelButtonText = LocalizationService.Localize("Panel.AccountDeletion.Cancel"),
        }),
    ];

    static HelpPanelView Help(bool isAtEnd)
    {
        var view = new HelpPanelView { Questions = [.. HelpTopic.All.Select(topic => new HelpQuestionView(topic.Picture, topic.Question, topic.Answer))] };
        var chain = new YardChainView();
        chain.Show([(PictureKeys.Station(StationType.PickUp, 0, 2), false), (PictureKeys.Truck(TruckArchetype.Speedy, 0), false),
            (PictureKeys.Station(StationType.DropOff, 1, 1), true), (PictureKeys.Station(StationType.Recycle, 0, 2), false)]);
        // Only the first question gets an illustration and its button, so HelpTopic.All must hold
        // at least one topic, or the index throws.
        view.Questions[0].Illustration = chain;
        view.Questions[0].ShowButton.Active = true;
        view.Facts.IsForLetters = true;
        view.Facts.Text = "Dazidiro 0.1.0 (1), Linux\nLow Tide, milestone 4";
        view.Facts.NotesFolder = "/home/marga/.local/share/Dazidiro/events";
        view.Reset();
        // Comes after Reset, so that Help.End differs from Help in nothing but where it is
        // scrolled.
        if (isAtEnd) view.ScrollToEnd();
        return view;
    }

    static PlayerFeedbackPanelView Feedback()
    {
        var view = new PlayerFeedbackPanelView
        {
            Message0 = LocalizationService.Localize("Panel.PlayerFeedback.Message.0"),
            Message1 = LocalizationService.Localize("Panel.PlayerFeedback.Message.1"),
        };
        // The controller makes its tiles from the model's rewards; with no model here, one premium
        // tile is added by hand.
        view.GameItemContainer.Add(new GameItemView(PictureKeys.Currency(CurrencyType.Premium), Rarity.Rare) { Text = "20" });
        return view;
    }
}
