/*
 * Plays the post from both ends: letters go in through NewsService or a content folder, and come
 * out as texts and buttons on the screen or as the state of their models. Letter builds the item
 * from three default texts and the fields a test adds or replaces. The screen and the letters'
 * state follow only as game time passes, so taps and changes of the clock are followed by a Run
 * before anything is checked.
 */
using System.Text;
using Dazidiro.Backend;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Post.Tests;

public sealed class PostTests
{
    static double Marbles(PlayedGame game) => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
    static bool IsMarked(PlayedGame game) => game.Resolve<INotificationBadgesHubModel>().GetChannel(NotificationBadgeType.UnreadNews).Value;

    /// <summary>
    /// Needs the News feature to be unlocked, because the button cannot be tapped before; the
    /// second lets the sheet appear.
    /// </summary>
    static void OpenPost(PlayedGame game)
    {
        game.Tap("OpenNews");
        game.Run(TimeSpan.FromSeconds(1));
    }

    [Fact]
    public async Task Letters_are_read_one_after_the_other_and_pay_their_gift_once()
    {
        await using var game = PlayedGame.Start();
        Assert.DoesNotContain("OpenNews", game.Tappable);
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.News].Unlock();
        game.Run(TimeSpan.FromSeconds(2));
        Assert.True(IsMarked(game));

        OpenPost(game);
        Assert.Contains("The cheese rolled away", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        Assert.Contains("1/2", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        Assert.Contains("New", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        var before = Marbles(game);
        // One button does two things in turn: this tap takes the gift, whose feedback has to be
        // continued, and the next tap moves on to the other letter.
        game.Tap("News/Sheet/Action");
        game.Run(TimeSpan.FromSeconds(2));
        game.Tap("DefaultFeedback/Continue");
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal(before + 10, Marbles(game));

        game.Tap("News/Sheet/Action"); // on to the next one
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Tip from the crane", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        game.Tap("News/Sheet/Action");
        game.Run(TimeSpan.FromSeconds(1));
        // Both letters have been gone through, so nothing unread is left to mark.
        Assert.False(IsMarked(game));

        // What was read and paid must come from the savegame now: the mark stays out and the ten
        // marbles are not paid again.
        game.Restart();
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(IsMarked(game));
        Assert.Equal(before + 10, Marbles(game));
        OpenPost(game);
        Assert.Contains("Next letter", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        // The comparison is exact, so "Next letter" does not count as "New".
        Assert.DoesNotContain("New", game.TextOf("News/Sheet"), StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_letter_that_cannot_wait_opens_the_post_by_itself_and_goes_when_its_time_is_over()
    {
        await using var game = PlayedGame.Start();
        var news = game.Resolve<NewsService>();
        // The game starts at FirstMorning, so the letter is valid for the first hour of play.
        var end = PlayedGame.FirstMorning.AddHours(1);
        // The body has a German text only. The "Hello" found further down comes from the header
        // and subheader that Letter fills in, so a missing translation must not keep the letter
        // from opening.
        game.Do(() => news.Add(Letter("urgent", $$$"""
            "ForceOpen": true, "ContentLocalized": {{{GermanOnly}}},
            "conditions": {"globalTime": {"startAt": "2030-01-01T00:00:00Z", "endAt": "{{{end:yyyy-MM-ddTHH:mm:ssZ}}}"}}
            """)));

        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.News].Unlock();
        // Nobody taps OpenNews here; ForceOpen alone has to bring the sheet up once the feature is
        // unlocked.
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Contains("Hello", game.TextOf("News/Sheet"), StringComparison.Ordinal);
        game.Tap("News/Close");
        game.Run(TimeSpan.FromSeconds(1));
        // Closing the sheet is not the same as dismissing the letter, which stays until its end
        // date.
        Assert.False(news.NewsItemModels.First(letter => letter.Id == "urgent").IsDismissed.Value);

        // A few seconds have been played already, so one more hour puts the clock just past the
        // end.
        game.Pause(TimeSpan.FromHours(1));
        game.Run(TimeSpan.FromSeconds(3));
        Assert.True(news.NewsItemModels.First(letter => letter.Id == "urgent").IsDismissed.Value);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_gift_outlives_a_date_that_was_ahead_for_a_while(bool isClosedMeanwhile)
    {
        await using var game = PlayedGame.Start();
        var today = game.Time.GetUtcNow();
        var letter = Letter("gift", $$$"""
            "NewsReward": [{"Id": 2, "Amount": 5}],
            "conditions": {"globalTime": {"startAt": "2030-01-01T00:00:00Z", "endAt": "{{{today.AddDays(1):yyyy-MM-ddTHH:mm:ssZ}}}"}}
            """);
        game.Do(() => game.Resolve<NewsService>().Add(letter));
        // The letter ends one day after today. Thirty days ahead it is over, so it is neither
        // active nor has a gift to claim; back at today both must return, which fails if the false
        // date has thrown the gift away for good.
        foreach (var (days, isThere) in new[] { (30, false), (0, true) })
        {
            game.Time.SetDate(today.AddDays(days));
            if (isClosedMeanwhile)
            {
                game.Restart();
                // The restarted game has a new NewsService, so the letter is handed in again, as a
                // backend would do.
                game.Do(() => game.Resolve<NewsService>().Add(letter));
            }
            game.Run(TimeSpan.FromMinutes(3)); // the service says a new date twice before it counts
            // Looked up anew in each round, since a restart replaces the service and its models.
            var gift = game.Resolve<NewsService>().NewsItemModels.First(letter => letter.Id == "gift");
            Assert.Equal((isThere, isThere), (gift.IsActive.Value, gift.HasRewardToClaim.Value));
        }
    }

    /// <summary>
    /// The frame is put in front of the conditions, so a row that is not blank has to end with a
    /// comma. Only the second row goes: the first names no time, and the last two still hold an
    /// unclaimed gift, which keeps a letter even when it was read and its time has passed.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("\"DismissTimeFrame\": 3600, ", true)]
    [InlineData("\"DismissWhenRead\": true, \"NewsReward\": [{\"Id\": 2, \"Amount\": 5}], ", false)]
    [InlineData("\"DismissTimeFrame\": 3600, \"NewsReward\": [{\"Id\": 2, \"Amount\": 5}], ", false)]
    public async Task A_letter_that_was_read_goes_when_it_says_so_but_never_with_its_gift(string frame, bool goes)
    {
        await using var game = PlayedGame.Start();
        var news = game.Resolve<NewsService>();
        game.Do(() => news.Add(Letter("brief", frame + "\"conditions\": {}")));
        var letter = news.NewsItemModels.First(letter => letter.Id == "brief");
        // Two hours unread are longer than the 3600 of the rows, yet the letter is still there
        // after it is read. The time therefore counts from the reading, not from the arrival.
        game.Pause(TimeSpan.FromHours(2));
        game.Do(letter.MarkAsRead);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(letter.IsDismissed.Value);

        // With the two seconds already run, this hour takes the letter past 3600 seconds since it
        // was read.
        game.Pause(TimeSpan.FromHours(1));
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal(goes, letter.IsDismissed.Value);
    }

    const string GermanOnly = """{"providerType": "embedded", "translationsList": {"de": "Hallo"}}""";
    const string Text = """{"providerType": "embedded", "translationsList": {"en": "Hello"}}""";

    /// <summary>
    /// The flag says whether the service takes the letter. A negative amount, an unknown item, a
    /// text that is null and missing conditions keep it out; a text key nobody knows or an empty
    /// list of translations does not. The row with the file address names no link to expect, so
    /// that address must not be passed on.
    /// </summary>
    [Theory]
    [InlineData("\"conditions\": {}", true)]
    [InlineData("\"conditions\": {}, \"LinkUrl\": \"https://example.org\"", true, "https://example.org")]
    [InlineData("\"conditions\": {}, \"LinkUrl\": \"file:///bin/sh\"", true)]
    [InlineData("\"conditions\": {}, \"NewsReward\": [{\"Id\": 2, \"Amount\": -5}]", false)]
    [InlineData("\"conditions\": {}, \"NewsReward\": [{\"Id\": 987654, \"Amount\": 5}]", false)]
    [InlineData("\"conditions\": {}, \"HeaderLocalized\": {\"providerType\": \"local\", \"localKey\": \"No.Such.Text\"}", true)]
    [InlineData("\"conditions\": {}, \"SubHeaderLocalized\": {\"providerType\": \"embedded\", \"translationsList\": {}}", true)]
    [InlineData("\"conditions\": {}, \"SubHeaderLocalized\": null", false)]
    [InlineData("\"Priority\": 1", false)]
    public async Task A_letter_that_nobody_could_read_keeps_no_other_from_coming(string rest, bool comes, string link = "")
    {
        await using var game = PlayedGame.Start();
        var news = game.Resolve<NewsService>();

        // Called directly, so an exception from an unreadable letter would fail the test here.
        news.Add(Letter("new", rest));

        // A letter that was kept out gives null; one that came must give the link of its row.
        Assert.Equal(comes ? link : null, news.NewsItemModels.FirstOrDefault(letter => letter.Id == "new")?.LinkUrl);
    }

    [Fact]
    public async Task The_next_letters_picture_is_there_before_it_is_read_and_harms_nobody_who_has_gone_on()
    {
        using var content = new TemporaryProfile();
        // The backend's lists exist but are empty, so the first start finds no letters and asks
        // for no picture.
        foreach (var file in new[] { "configuration", "offers", "events", "messages" }) Write(file + ".json", "[]"u8.ToArray());
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        Write("files/late.png", Convert.FromBase64String(
            "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=="));
        Write("messages.json", Encoding.UTF8.GetBytes($$$"""
            [{"id": "late", "version": 1, "content": {"HeaderLocalized": {{{Text}}}, "SubHeaderLocalized": {{{Text}}}, "ContentLocalized": {{{Text}}},
              "Image": {"providerType": "embedded", "assetId": "late.png"}, "conditions": {} } }]
            """));
        var asked = 0;
        // The counter rises only for paths below /files, as the first condition cuts the rest off.
        // After the increment it is above zero, so each of these requests is both counted and held
        // back for five seconds.
        game.ServiceFaults.Always(Fault.Delay(TimeSpan.FromSeconds(5)), request => request.RequestUri!.AbsolutePath.StartsWith("/files") && ++asked > 0);
        game.Restart();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.News].Unlock();
        // The post has not been opened, so a request at this point proves that the picture is
        // fetched ahead.
        game.RunUntil(() => asked == 1);
        // The scene goes away while the picture is still on its way, and the late answer must not
        // hurt the new one. There is no assert for it: a failure inside the game fails the run
        // that follows.
        game.Cheat("Scenes/Reload");
        game.RunUntil(() => game.Resolve<UiTree>().Find("OpenNews")?.Children.Any(child => child is Mask) == true);

        void Write(string name, byte[] bytes)
        {
            var path = Path.Combine(content.Path, name);
            // A name such as files/late.png needs its folder first; creating one that exists does
            // nothing.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        }
    }

    /// <summary>
    /// The rest is a list of JSON fields without the braces around them, which are added here. A
    /// field with the name of a default replaces it, as ContentLocalized does for the urgent
    /// letter.
    /// </summary>
    static RemoteDataItem Letter(string id, string rest)
    {
        var content = JObject.Parse($$"""{"HeaderLocalized": {{Text}}, "SubHeaderLocalized": {{Text}}, "ContentLocalized": {{Text}}}""");
        foreach (var (name, value) in JObject.Parse($"{{{rest}}}")) content[name] = value;
        return new() { Id = id, Content = content };
    }
}
