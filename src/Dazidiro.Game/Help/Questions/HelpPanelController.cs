/*
 * Fills the help panel and reacts to its buttons. InitializeView creates one question view per
 * topic and wires the clicks; OnOpen refreshes whatever may have changed since the last time, such
 * as the yard picture, the available ways and the facts. Topics and views are paired by position
 * through Zip, so View.Questions has to keep the order of HelpTopic.All.
 */
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Answers what players ask, and takes them to the place.</summary>
public sealed class HelpPanelController(
    IViewFactory<HelpPanelView> views, IPanelControllerDependenciesProvider dependencies, HelpGuide guide, HelpFacts facts, ISupportChatService support,
    ChainFlow chain, StatisticsStationComponentController stationPictures, IAllStationsCollectionModel stations, IClipboard clipboard,
    IFeedbackBannerModel banner)
    : PanelController<HelpPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    readonly YardChainView yard = new();

    protected override void InitializeView()
    {
        View.Questions = [.. HelpTopic.All.Select(topic => new HelpQuestionView(topic.Picture, topic.Question, topic.Answer) { Name = topic.Key })];
        // Belongs to the topic "Upgrade", which has to stay first in HelpTopic.All for the yard to
        // appear under the right answer.
        View.Questions[0].Illustration = yard;
        // Has to follow the assignment of View.Questions, or there would be no views to pair with.
        foreach (var (topic, question) in HelpTopic.All.Zip(View.Questions))
            question.ShowButton.OnClickAsObservable().Subscribe(() => Show(topic)).AddTo(question.Lifetime);
        // One test sets both: without a usable address the write button is hidden and the facts
        // get the other title.
        View.WriteButton.Active = View.Facts.IsForLetters = WebLinks.FeedbackEmailAddress.IsUrl();
        support.UnreadMessagesCount.Subscribe(count => View.AnswersAlert.Count = count).AddTo(View.Lifetime);
        View.WriteButton.OnClickAsObservable().Subscribe(support.ShowConversation).AddTo(View.Lifetime);
        View.Facts.CopyButton.OnClickAsObservable().Subscribe(() =>
        {
            clipboard.Text = View.Facts.Text;
            banner.ShowBanner(LocalizationService.Localize("Feedback.Description.PlayerIdCopied"));
        }).AddTo(View.Lifetime);
    }

    protected override void OnOpen()
    {
        // Each link is shown by the picture of its first station, so a link needs at least one.
        yard.Show([.. chain.Links.Select(link => (stationPictures.PictureOf(stations[link][0]), chain.IsTooNarrow(link)))]);
        // A question whose topic leads nowhere at the moment keeps its answer but hides its
        // button.
        foreach (var (topic, question) in HelpTopic.All.Zip(View.Questions)) question.ShowButton.Active = guide.FindWay(topic) is not null;
        View.Facts.Text = facts.Text;
        View.Facts.NotesFolder = facts.NotesFolder;
        View.Reset();
    }

    void Show(HelpTopic topic)
    {
        // Help leaves without a transition first, so that it does not overlap the panel that opens
        // next.
        Close(skipTransition: true);
        // The way is looked up again because the state may have changed since OnOpen; if it is
        // gone by now, the click only closes the help.
        guide.FindWay(topic)?.Invoke();
    }
}
