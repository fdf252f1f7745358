using EliminateModule;
using Engine;
using SDL;

namespace Desktop.Tests;

/// <summary>What players do to a game that has other plans.</summary>
[Collection("SDL")]
public class RoughPlayTests
{
    /// <summary>Steps in which the game takes in one touch: it looks at a finger once a step.</summary>
    private const int EachTouch = 4;

    private readonly Random random = new(1);

    [LinuxFact]
    public void The_game_bears_with_whatever_happens_to_its_window()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "none here"); // a computer without sound
        using var game = new GameOnScreen(level: 5);

        // Resized while pieces fall; the next move must find its cells.
        game.Play();
        game.Place(700, 620);
        game.Place(400, 1000);
        game.Play();

        // Minimised in the middle of a move: the game waits, and then goes on from there.
        game.Screen.ShowWindow(false);
        GameOnScreen.WaitFor(() =>
        {
            long steps = game.Steps;
            Thread.Sleep(300);
            return steps == game.Steps;
        }, "the game goes on unseen");
        game.Screen.ShowWindow(true);
        game.Play();

        // Dragged off the board, and off the window.
        game.Screen.Drag(230, 500, 990, 500);
        game.Screen.Drag(230, 500, 230, 1090);
        game.Play();

        // Escape folds the open settings, which keep the board from the finger.
        game.Ask(board =>
        {
            board.gamingUI!.SettingButtonClicked();
            return true;
        });
        GameOnScreen.WaitFor(() => !game.Ask(board => board.enableInteraction), "the settings leave the board free");
        game.Screen.PressEscape();
        GameOnScreen.WaitFor(() => game.Ask(board => board.enableInteraction), "Escape does nothing");
        game.Play();

        int steps = 0;
        game.InEachStep(_ =>
        {
            if (steps % EachTouch == 0) Fumble(game);
            return ++steps < 600;
        });
        game.Close();
    }

    [LinuxFact]
    public void Touches_while_the_page_turns_go_nowhere_and_the_window_closes_in_the_middle_of_a_cascade()
    {
        var (level, asked) = FirstWithPages();
        using var game = new GameOnScreen(level);
        var (page, moves) = game.Ask(board =>
        {
            foreach (var target in asked) board.FreshTarget(target.targetType, -target.Count, false);
            return (board.currentPage, board.GetInteractionCountDown());
        });
        int turning = 0;
        game.InEachStep(board =>
        {
            if (!board.isPageMove) return turning == 0;
            if (++turning % EachTouch == 0 && turning < 75) Fumble(game); // of the 91 steps that it takes
            return true;
        });
        Assert.Equal(moves, game.Ask(board => board.GetInteractionCountDown()));
        Assert.NotEqual(page, game.Ask(board => board.currentPage));
        game.Play();
        game.Close();
    }

    private void Fumble(GameOnScreen game)
    {
        int x = random.Next(30, 430), y = random.Next(20, 1020);
        switch (random.Next(20))
        {
            case 0:
                game.Screen.PressEscape();
                break;
            case < 7:
                game.Screen.Click(x, y);
                break;
            default:
                game.Screen.Drag(x, y, x + random.Next(-1, 2) * 40, y + random.Next(-1, 2) * 40);
                break;
        }
    }

    /// <summary>Its number, and what its first page asks for.</summary>
    private static (int Level, EliminateTargetData[] Asked) FirstWithPages()
    {
        var assets = new Assets();
        for (int number = 1; ; number++)
            if (EliminateLevelCoverData.ToCoverData(assets.Load<string>($"eliminate/level/main/{number}")!)!.subLevels[0].pages is [{ targets: var asked }, _, ..]) return (number, asked);
    }
}
