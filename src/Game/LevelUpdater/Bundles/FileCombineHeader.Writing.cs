using System.Text;

namespace MatchGame;

// The records, their order and their numbers are those of the format's public description, MS-NRBF.
public sealed partial class FileCombineHeader
{
    private const int HeaderId = 1, LibraryId = 2, ListId = 3, FirstFileId = 4;

    private enum Record : byte { StreamHeader = 0, ClassWithId = 1, ClassWithMembersAndTypes = 5, Text = 6, Array = 7, Reference = 9, Null = 10, End = 11, Library = 12 }

    private enum Kind : byte { Primitive = 0, Text = 1, Class = 4 }

    public byte[] Write()
    {
        const byte int64 = 9;
        var memory = new MemoryStream();
        using var writer = new BinaryWriter(memory, Encoding.UTF8);
        int nextTextId = FirstFileId + files.Length;

        Begin(Record.StreamHeader, HeaderId, -1, 1, 0);
        Begin(Record.Library, LibraryId);
        writer.Write(LibraryName);

        Class(HeaderId, HeaderName, ("files", Kind.Class), ("length", Kind.Primitive), ("hash", Kind.Text));
        writer.Write(FileName + "[]");
        writer.Write(LibraryId);
        writer.Write(int64);
        writer.Write(LibraryId);
        Begin(Record.Reference, ListId);
        writer.Write(length);
        Text(hash);

        Begin(Record.Array, ListId);
        writer.Write((byte)0); // one dimension, counted from 0
        writer.Write(1);
        writer.Write(files.Length);
        writer.Write((byte)Kind.Class);
        writer.Write(FileName);
        writer.Write(LibraryId);
        for (int i = 0; i < files.Length; i++) Begin(Record.Reference, FirstFileId + i);

        for (int i = 0; i < files.Length; i++)
        {
            if (i > 0) Begin(Record.ClassWithId, FirstFileId + i, FirstFileId);
            else
            {
                Class(FirstFileId, FileName, ("name", Kind.Text), ("hash", Kind.Text), ("length", Kind.Primitive));
                writer.Write(int64);
                writer.Write(LibraryId);
            }
            Text(files[i].name);
            Text(files[i].hash);
            writer.Write(files[i].length);
        }
        writer.Write((byte)Record.End);
        return memory.ToArray();

        void Begin(Record record, params ReadOnlySpan<int> numbers)
        {
            writer.Write((byte)record);
            foreach (int number in numbers) writer.Write(number);
        }

        void Class(int id, string name, params ReadOnlySpan<(string Name, Kind Kind)> members)
        {
            Begin(Record.ClassWithMembersAndTypes, id);
            writer.Write(name);
            writer.Write(members.Length);
            foreach (var member in members) writer.Write(member.Name);
            foreach (var member in members) writer.Write((byte)member.Kind);
        }

        void Text(string? text)
        {
            if (text is null)
            {
                Begin(Record.Null);
                return;
            }
            Begin(Record.Text, nextTextId++);
            writer.Write(text);
        }
    }
}
