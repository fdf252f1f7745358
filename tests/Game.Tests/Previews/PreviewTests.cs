/*
 * Opens the reward preview over the home screen and checks its layout, its place beside the
 * anchor, the return of its cells and what the closing touch does. Most tests go through Show,
 * which opens the form and then fills it with Init; the last one opens it by touch as a player
 * would.
 */
using System.Numerics;
using UIFramework;

namespace MatchGame.Tests;

public sealed class PreviewTests : IDisposable
{
    private readonly GamePlayer player = HomeScreen.Open(9);

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(551, 360, 100, "-120,55 0,55 120,55")]
    [InlineData(553, 480, 100, "-180,55 -60,55 60,55 180,55")]
    [InlineData(301, 360, 200, "-120,150 0,150 120,150 -60,55 60,55")]
    [InlineData(303, 480, 200, "-180,150 -60,150 60,150 180,150 -120,55 0,55 120,55")]
    public void More_than_four_things_stand_in_two_rows(int gift, float width, float height, string places)
    {
        var form = Show(gift, default);
        // Cells stand 120 apart and centred, and the width is 120 for each cell of the longest
        // row. Up to four share one row at height 100. Beyond that the upper row takes the larger
        // half at height 200: five things stand as 3 and 2, seven as 4 and 3.
        Assert.Equal(new Vector2(width, height), form._dialoguebg.SizeDelta);
        Assert.Equal(places, string.Join(' ', form._dialoguebg.Object.Children.Select(cell => $"{cell.LocalPosition.X},{cell.LocalPosition.Y}")));
    }

    [Theory]
    [InlineData(PreviewUIForm.PreviewDirection.Down, 0, 0, false)]
    [InlineData(PreviewUIForm.PreviewDirection.Up, 0, 0, true)]
    [InlineData(PreviewUIForm.PreviewDirection.Down, 340, -600, true)]
    [InlineData(PreviewUIForm.PreviewDirection.Up, -340, 600, false)]
    public void A_bubble_stays_on_the_screen_and_points_at_its_anchor(PreviewUIForm.PreviewDirection direction, float x, float y, bool above)
    {
        var form = Show(303, new Vector2(x, y), direction);
        player.Step(30);
        var corners = form._dialoguebg2.WorldCorners().Select(form.Object.ToLocal).ToArray();
        // Corner 0 is the lower left and corner 2 the upper right, and the screen reaches from
        // -360 to 360. A bubble 480 wide centred on 340 would end at 580, so it has to shift while
        // its pointer stays at 340. Its near edge keeps 50 from the anchor: at y -600 there is no
        // room below, so it flips and starts at -550.
        Assert.InRange(corners[0].X, -360.1f, 360);
        Assert.InRange(corners[2].X, -360, 360.1f);
        Assert.Equal(above ? y + 50 : y - 50, above ? corners[0].Y : corners[2].Y, 1f);
        Assert.Equal((above, !above), (form._dialogue2.ActiveSelf, form._dialogue1.ActiveSelf));
        Assert.Equal(x, (above ? form._dialogue2 : form._dialogue1).LocalPosition.X, 1f);
    }

    [Fact]
    public void It_goes_with_the_first_touch_and_lends_its_cells_to_the_next()
    {
        foreach (var (name, unit) in new[] { (ProConst.CollectRewardItem, PreviewUIForm.UnitEnum.Racing), (ProConst.PassCheckPreviewItem, PreviewUIForm.UnitEnum.PassCheck), (ProConst.PreviewRewardItem, PreviewUIForm.UnitEnum.Shop) })
        {
            var form = Show(552, default, template: name, unit: unit);
            // The cells are copied to an array because closing empties the form. They must come
            // back at full scale and with the plus hidden, or the next form to borrow them would
            // show the last one's state.
            var cells = form._dialoguebg.Object.Children.ToArray();
            player.Step(10);
            player.Scene.Input.PointerDown(0, new Vector2(540, 960));
            player.Step();
            Assert.Null(player.Form<PreviewUIForm>());
            player.Scene.Input.PointerUp(0, new Vector2(540, 960));
            player.Step();
            Assert.Empty(form._dialoguebg.Object.Children);
            Assert.All(cells, static cell => Assert.Equal((Vector3.One, false), (cell.LocalScale, cell.Get<CollectRewardItem>()?.plus.ActiveSelf ?? false)));
            player.Play(0.5);
        }
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData("StarChestEntrance/tile", nameof(MainUIForm))]
    [InlineData("playButton", nameof(LevelFrontUIForm))]
    public void The_touch_that_closes_it_reaches_what_lies_there_but_not_what_opened_it(string touched, string opens)
    {
        // Found before the preview opens, so that the tap aims at what lies beneath. Touching the
        // tile again must only close the preview, while the play button must also open its own
        // form.
        var place = player.Find(touched);
        player.Press("StarChestEntrance/tile");
        player.WaitFor<PreviewUIForm>();
        player.Tap(place);
        player.Play(0.5);
        Assert.Equal((opens, false), (player.Top, player.Form<PreviewUIForm>() is not null));
    }

    private static PreviewUIForm Show(int gift, Vector2 anchor, PreviewUIForm.PreviewDirection direction = PreviewUIForm.PreviewDirection.Down, string template = ProConst.PreviewRewardItem, PreviewUIForm.UnitEnum unit = PreviewUIForm.UnitEnum.Shop)
    {
        var form = UIMgr.GetInstance().ShowUIForms<PreviewUIForm>()!;
        form.Init(direction, gift, anchor, template, 0.7f, unit);
        return form;
    }
}
