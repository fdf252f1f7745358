/*
 * Checks what a copy of a SceneObject takes from its template, using a component whose fields are
 * awkward to copy. Plain values such as Title are carried over, while maps, sets and lists of
 * plain records start empty in the copy. The last test covers destroyed objects, which can no
 * longer be copied.
 */
namespace Engine.Tests;

public sealed class CopyingTests
{
    private readonly Scene scene = new();

    private sealed class Record
    {
        public SceneObject? Item;
    }

    private sealed class Row : Component
    {
        public Dictionary<string, SceneObject> Named = [];
        public HashSet<SceneObject> Marked = [];
        public List<Record> Records = [];
        public List<(string Name, SceneObject Item)> Pairs = [];
        public Record Shown = new();
        /// <summary>
        /// Reading works and writing throws, so each copy of a Row meets a value that refuses.
        /// </summary>
        public int Faulty { get => 1; set => throw new InvalidOperationException("not today"); }
        public string Title = "";
    }

    [Fact]
    public void Copies_keep_maps_sets_and_plain_records_of_their_own()
    {
        var template = new SceneObject("row").Add<Row>();
        (template.Named["a"], template.Shown.Item) = (template.Object, template.Object);
        template.Marked.Add(template.Object);
        template.Records.Add(template.Shown);
        template.Pairs.Add(("a", template.Object));
        // Copying a Row logs the refusal of Faulty; collecting catches that line here.
        using var log = Log.Collect();
        var copy = template.Object.Copy().Get<Row>()!;
        // The template has an entry in each of these, so zeros show that the copy neither shares
        // nor takes them.
        Assert.Equal((0, 0, 0, 0, null), (copy.Named.Count, copy.Marked.Count, copy.Records.Count, copy.Pairs.Count, copy.Shown.Item));

        (copy.Named["b"], copy.Shown.Item) = (copy.Object, copy.Object);
        // Restoring empties the map again instead of bringing in the template's entry 'a', so the
        // result is that of a fresh copy.
        ComponentValues.Restore(template, copy);
        Assert.Equal((0, null), (copy.Named.Count, copy.Shown.Item));
    }

    [Fact]
    public void A_value_that_refuses_is_named_and_costs_only_itself()
    {
        var template = new SceneObject("row").Add<Row>();
        template.Title = "Monday";
        using var log = Log.Collect();
        Assert.Equal("Monday", template.Object.Copy().Get<Row>()!.Title);
        string line = Assert.Single(log.Lines);
        Assert.Contains("Row.Faulty on 'row'", line);
        Assert.Contains("not today", line);
    }

    [Fact]
    public void What_was_destroyed_reads_as_none_and_is_not_copied()
    {
        var form = new SceneObject("form").Add<Row>();
        Assert.Same(form, form.Living());
        form.Object.Destroy();
        // Destruction takes effect at the end of a step, so one has to pass before Living gives
        // null.
        scene.Step();
        Assert.Null(form.Living());
        Assert.Null(form.Object.Living());
        Assert.Contains("'form'", Assert.Throws<InvalidOperationException>(() => form.Object.Copy()).Message);
    }
}
