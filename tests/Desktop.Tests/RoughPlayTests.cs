using Engine.Desktop;
using SDL;

namespace Desktop.Tests;

/// <summary>What players do to a game that has other plans.</summary>
[Collection("SDL")]
public class RoughPlayTests
{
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
        Thread.Sleep(300);
        long steps = game.Steps;
        Thread.Sleep(300);
        Assert.Equal(steps, game.Steps);
        game.Screen.ShowWindow(true);
        game.Play();

        // Dragged off the board, and off the window.
        game.Screen.Drag(230, 500, 990, 500);
        game.Screen.Drag(230, 500, 230, 1090);
        game.Play();

        // Escape opens the settings, which keep the board from the finger, and closes them.
        foreach (bool free in (bool[])[false, true])
        {
            game.Screen.PressEscape();
            GameOnScreen.WaitFor(() => game.Ask(board => board.enableInteraction) == free, "Escape does nothing");
        }
        game.Play();

        var random = new Random(1);
        for (int i = 0; i < 600; i++)
        {
            int x = random.Next(30, 430), y = random.Next(20, 1020);
            if (i % 50 == 0) game.Screen.PressEscape();
            else if (i % 3 == 0) game.Screen.Click(x, y);
            else game.Screen.Drag(x, y, x + random.Next(-1, 2) * 40, y + random.Next(-1, 2) * 40);
            Thread.Sleep(5);
        }
        game.Close();
    }
}
