using System.Numerics;
using Engine;
using MatchGame;
using MatchGame.Tests;

namespace UIFramework.Tests;

public sealed class WheelTests
{
    [Fact]
    public void The_wheel_scrolls_a_forms_list_wherever_the_mouse_is_but_not_under_another_window()
    {
        using var player = HomeScreen.Open(30);
        var race = ServiceMgr.Get<IndividualCompetitionServices>().GetIndividualCompetitionData();
        race.individualCompetitionEnum = IndividualCompetitionEnum.Open;
        race.fakePlayer = [.. Enumerable.Range(1, 30).Select(static place => new IndividualCompetitionPlayer { id = place == 1 ? GroupServices.OwnId : $"{place}", crown = 40 - place })];
        Check(UIMgr.GetInstance().ShowUIForms<ShopUIForm>()!);
        var pass = UIMgr.GetInstance().ShowUIForms<PassCheckUIForm>()!;
        pass.Init();
        Check(pass);
        var competition = UIMgr.GetInstance().ShowUIForms<IndividualCompetitionUIForm>()!;
        competition.Init();
        Check(competition);

        void Check(BaseUIForm form)
        {
            player.Play(8); // some ride to the player's place
            var list = form.Object.GetAll<ScrollArea>(includeInactive: false).Single();
            foreach (var place in (ReadOnlySpan<Vector2>)[new(540, 960), new(540, 40), new(540, 1880), new(1500, 960)]) // the last in a wide window
            {
                list.VerticalPosition = 0.5f;
                player.Step(2);
                player.TurnWheel(place, 1);
                Assert.True(list.VerticalPosition > 0.51f, $"{form}: the wheel does nothing at {place}.");
            }

            UIMgr.GetInstance().ShowUIForms<GameQuitUIForm>();
            player.Play(1);
            float seen = list.VerticalPosition;
            player.TurnWheel(new(540, 960), -1);
            player.TurnWheel(new(540, 40), -1);
            Assert.Equal(seen, list.VerticalPosition);
            UIMgr.GetInstance().CloseUIForms(nameof(GameQuitUIForm));
        }
    }
}
