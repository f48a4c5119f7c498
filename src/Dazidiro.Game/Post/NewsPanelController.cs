/*
 * Runs the post panel: OnOpen picks and sorts the letters into pages, ShowPage lays one of them on
 * a new sheet, and NavigatePage moves between them. A letter is marked as read on leaving it, by
 * turning the page or by closing. Subscriptions have three spans: View.Lifetime for the
 * navigation, panelLifecycle for one opening and itemLifecycle for one sheet.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>Turns the pages. A letter counts as read when the player has laid it aside.</summary>
public sealed class NewsPanelController : PanelController<NewsPanelView>
{
    readonly INewsCollectionModel news;
    readonly NewsItemController.IFactory items;
    readonly IAddressOpener addresses;
    readonly IAudioPlayer sound;
    readonly ISocialsDataProvider socials;
    readonly ICustomLifecycle panelLifecycle, itemLifecycle;
    /// <summary>
    /// A selection made on opening. Letters dismissed meanwhile keep their place, and new ones wait
    /// for the next opening, so the indices in the bundle stay valid.
    /// </summary>
    INewsItemModel[] pages = [];
    /// <summary>
    /// An index into pages, with a meaning just while pages is not empty.
    /// </summary>
    int page;

    public NewsPanelController(
        IViewFactory<NewsPanelView> views, IPanelControllerDependenciesProvider dependencies, INewsCollectionModel news, NewsItemController.IFactory items,
        IAddressOpener addresses, IAudioPlayer sound, ISocialsDataProvider socials) : base(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
    {
        (this.news, this.items, this.addresses, this.sound, this.socials) = (news, items, addresses, sound, socials);
        panelLifecycle = CustomLifecycle.Create(Disposer);
        itemLifecycle = CustomLifecycle.Create(Disposer);
    }

    protected override void InitializeView()
    {
        View.Bundle.Previous.OnClickAsObservable().Subscribe(NavigatePreviousPage).AddTo(View.Lifetime);
        View.Bundle.Next.OnClickAsObservable().Subscribe(NavigateNextPage).AddTo(View.Lifetime);
        // Choosing the current letter is ignored. It would mark the letter as read and, with a
        // side of 0, unfold it anew.
        View.Bundle.OnChosen.Where(chosen => chosen != page).Subscribe(NavigatePage).AddTo(View.Lifetime);
    }

    protected override void OnOpen()
    {
        // False sorts before true, so unread letters lead. Forced ones, gifts and a high priority
        // count within that: an unread letter of priority 1 comes before a read one with a gift
        // and priority 9.
        pages =
        [
            .. news.Models.Where(letter => letter.IsAvailable.Value && !letter.IsDismissed.Value)
                .OrderBy(letter => letter.IsRead.Value).ThenByDescending(letter => letter.ShouldForceOpen)
                .ThenByDescending(letter => letter.HasRewardToClaim.Value).ThenByDescending(letter => letter.Priority),
        ];
        page = 0;
        View.Socials.Show(socials, addresses);
        View.HasNews = pages.Length > 0;
        if (pages.Length == 0) return;
        // Must precede the subscription below, since ShowBundle addresses the bundle by index and
        // can run as soon as it is subscribed.
        View.Bundle.Fill(pages.Length);
        Observable.Merge(pages.SelectMany(letter => new[] { letter.IsRead, letter.HasRewardToClaim })).SubscribeBlind(ShowBundle).AddTo(panelLifecycle);
        ShowPage(0);
    }

    protected override void OnClose()
    {
        // Comes before pages is emptied and the lifecycles are reset, as it needs the current
        // letter.
        if (pages.Length > 0) pages[page].MarkAsRead();
        pages = [];
        itemLifecycle.Reset();
        panelLifecycle.Reset();
    }

    void NavigateNextPage() => NavigatePage(page + 1);
    void NavigatePreviousPage() => NavigatePage(page - 1);

    void NavigatePage(int next)
    {
        // The navigation handlers outlive a closing, when there are no pages.
        if (pages.Length == 0) return;
        // Done before the range check, so a step beyond either end still counts as reading.
        pages[page].MarkAsRead();
        if (next < 0 || next >= pages.Length) return;
        // Needs the old page, so it stands before the assignment. From 1 to 3 it gives 1, and the
        // old sheet leaves to the right.
        var side = Math.Sign(next - page);
        page = next;
        ShowPage(side);
    }

    void ShowPage(int side)
    {
        // Cuts the old sheet off first, so that the letter before can no longer change its button
        // or badges while it slides away.
        itemLifecycle.Reset();
        var (letter, sheet) = (pages[page], View.NextSheet(side));
        items.Create(letter, sheet);
        sound.PlaySfx("Letter");
        // Turning from a letter that was read before changes none of the watched properties, so
        // the bundle has to be redrawn by hand.
        ShowBundle();
        sheet.PageText.Text = LocalizationService.XOutOfY(page + 1, pages.Length);
        // An unread letter is taken to be part of the total and is subtracted: with 4 unread
        // including this one, the badge shows 3.
        news.TotalUnreadNews.CombineLatest(letter.IsRead, (unread, isRead) => isRead ? unread : unread - 1)
            .Subscribe(others => sheet.UnreadOthers = others).AddTo(itemLifecycle);
        letter.IsRead.CombineUsingAnd(letter.HasRewardToClaim).Subscribe(isForgotten => sheet.IsReadAndHasRewardToClaim = isForgotten).AddTo(itemLifecycle);
        letter.HasRewardToClaim.Subscribe(hasReward =>
        {
            // Keep this order in step with Act, or the button would promise something else than it
            // does.
            if (hasReward) sheet.SetAction("Label.Claim", ButtonStyle.Green);
            else if (letter.HasExternalLink) sheet.SetAction("Label.Open", ButtonStyle.Blue, PictureKeys.Link);
            else sheet.SetAction(page + 1 < pages.Length ? "Panel.News.Next" : "Label.Close", ButtonStyle.Blue);
        }).AddTo(itemLifecycle);
        sheet.Action.OnClickAsObservable().Subscribe(() => Act(letter)).AddTo(itemLifecycle);
    }

    /// <summary>
    /// Decides by the state at the click. After a successful claim the same button therefore opens
    /// the link, turns the page or closes.
    /// </summary>
    void Act(INewsItemModel letter)
    {
        if (letter.HasRewardToClaim.Value) news.TryClaimRewards(letter);
        else if (letter.HasExternalLink) addresses.Open(letter.LinkUrl);
        else if (page + 1 < pages.Length) NavigateNextPage();
        else Close();
    }

    void ShowBundle()
    {
        pages.ForEach((letter, i) => View.Bundle.Show(i, letter.HasRewardToClaim.Value, letter.IsRead.Value, i == page));
        // IsPaginationActive is read here and not subscribed to, so a change shows with the next
        // redraw.
        View.Bundle.Previous.Interactable = news.IsPaginationActive.Value && page > 0;
        View.Bundle.Next.Interactable = news.IsPaginationActive.Value && page + 1 < pages.Length;
    }
}
