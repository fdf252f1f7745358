using System.Globalization;
using System.Numerics;
using Engine;

// --touch "1.5:651,1204 2:84,1206,84,600": after so many seconds at that place of the screen, or from there to the next.
sealed class Touches(Arguments arguments)
{
    readonly float[][] _touches = arguments.Option("--touch", "", static text => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(static touch => Array.ConvertAll(touch.Split(':', ','), static part => float.Parse(part, CultureInfo.InvariantCulture)))
        .Select(static touch => touch.Length is 3 or 5 ? touch : throw new FormatException("A touch is SECOND:X,Y or SECOND:X,Y,X,Y.")).ToArray());

    public Component Begin(Scene scene)
    {
        var player = new SceneObject("player").Add<Player>();
        foreach (float[] touch in _touches) player.StartRoutine(Touch(scene, touch[0], Place(touch, 1), Place(touch, touch.Length - 2)));
        return player;
    }

    static Vector2 Place(float[] touch, int at) => new Vector2(touch[at], Canvas.Size.Y - touch[at + 1]) * Screen.Width / Canvas.Size.X;

    static IEnumerator<Wait> Touch(Scene scene, float time, Vector2 from, Vector2 to)
    {
        yield return Wait.Seconds(time);
        scene.Input.PointerDown(1, from);
        yield return Wait.Seconds(0.05f);
        scene.Input.PointerMoved(1, to);
        yield return Wait.Seconds(0.05f);
        scene.Input.PointerUp(1, to);
    }

    sealed class Player : Component;
}
