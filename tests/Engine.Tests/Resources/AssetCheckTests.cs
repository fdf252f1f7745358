/*
 * Feeds small broken files to AssetCheck and BoardCheck, which return each fault as a line of
 * text, and compares those lines. The files lie in a temporary folder that the fixture deletes
 * after each test. Components are looked up by name among the registered assemblies, so the
 * constructor registers one, and tests that need EliminateItem add its assembly before they run a
 * check. Only the first test reads the game's own assets.
 */
using EliminateModule;
using MatchGame;

namespace Engine.Tests;

public sealed class AssetCheckTests : IDisposable
{
    private readonly AssetFixture files = new();

    /// <summary>
    /// It runs for each test case, so the same assembly is registered again and again in one
    /// process.
    /// </summary>
    public AssetCheckTests() => ComponentTypes.Add(typeof(EliminateDemo).Assembly);

    public void Dispose() => files.Dispose();

    [Fact]
    public void All_assets_of_the_game_are_sound()
    {
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        Assert.Empty(AssetCheck.Run(new Assets()));
    }

    /// <summary>
    /// The expected text is only the beginning of the fault, and some rows stop at the file or
    /// line. Faults met while reading name the file and, where known, its line; those seen only in
    /// the built template name its key, such as templates/a.
    /// </summary>
    [Theory]
    [InlineData("templates/a.xml", "<template><Sampel/></template>", "assets/templates/a.xml:1: There is no component 'Sampel'.")]
    [InlineData("templates/a.xml", "<tempalte/>", "assets/templates/a.xml:1: Nothing reads files that begin with <tempalte>.")]
    [InlineData("templates/a.xml", "<template>", "assets/templates/a.xml:1: Unexpected end of file has occurred. The following elements are not closed: template. Line 1, position 11.")]
    [InlineData("animations/a.xml", "<controller>\n<state name='a' next='b'/></controller>", "assets/animations/a.xml:2:")]
    [InlineData("Material/a.material", "glitter", "assets/Material/a.material:1: There is no shader 'glitter'.")]
    [InlineData("list.json", "{\n\"a\": }", "assets/list.json:2:")]
    [InlineData("Audios/a.wav", "RIFF", "assets/Audios/a.wav: ")]
    [InlineData("art/a.svg", "<svg>", "assets/art/a.svg:1: ")]
    [InlineData("art/a.svg", "<svg xmlns='http://www.w3.org/2000/svg'><path d='M0 0H9V9Z'/><text>A</text></svg>", "assets/art/a.svg: The renderer can't do <text>")]
    [InlineData("templates/a.xml", "<template><Text content='Hello'/></template>", "templates/a: 'Hello' speaks one language only")]
    [InlineData("templates/a.xml", "<template><Animator controller='animations/b'/></template>", "assets/templates/a.xml:1: There is no AnimatorController 'animations/b'.")]
    [InlineData("templates/a.xml", "<template><ButtomEffects/></template>", "templates/a: ButtomEffects.obj is bound to nothing.")]
    public void A_broken_file_is_found(string file, string text, string fault)
    {
        files.Write(file, text);
        // Single also demands that one mistake doesn't draw further faults after it.
        Assert.StartsWith(fault, Assert.Single(AssetCheck.Run(files.Assets())));
    }

    [Fact]
    public void What_the_board_and_its_assets_say_differently_is_found()
    {
        ComponentTypes.Add(typeof(EliminateItem).Assembly);
        files.Write("templates/e_shell.xml", "<template><EliminateItem itemType='Match1'/></template>");
        // The one row names a sound without a file, and the row Missle is left out, which gives
        // the two faults expected of this table.
        files.Write("Audios/sounds.csv", "type,file,volume,again\nBomb,boom,1,");
        var faults = BoardCheck.Run(files.Assets()).ToList();
        Assert.Contains(faults, fault => fault.StartsWith("templates/e_shell: Its type is Match1, but"));
        Assert.Contains("assets/Audios/sounds.csv: Bomb plays boom, and there is no such file.", faults);
        Assert.Contains("assets/Audios/sounds.csv: There is no row Missle.", faults);
    }

    [Theory]
    [InlineData("<scale of='wave' keys='0:1'/>", "'a' has no child 'wave'.")]
    [InlineData("<event at='0' call='OnDone'/>", "No component on 'a' has a method OnDone().")]
    public void A_clip_that_does_not_fit_its_template_is_found(string line, string fault)
    {
        files.Write("animations/b.xml", $"<controller><state name='a'>\n{line}</state></controller>");
        // A clip can be judged only against the objects of a template that plays it. The 'a' in
        // the faults is this template's root, named after its key, and not the state 'a'.
        files.Write("templates/a.xml", "<template><Animator controller='animations/b'/></template>");
        Assert.Equal("assets/animations/b.xml:2: " + fault, Assert.Single(AssetCheck.Run(files.Assets())));
    }
}
