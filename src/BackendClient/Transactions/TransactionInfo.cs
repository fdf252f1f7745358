using MessagePack;

public sealed class TransactionInfo
{
    public string? id;
    public string? productId;
    public int status;

    internal static TransactionInfo Read(ref MessagePackReader reader)
    {
        reader.ReadArrayHeader();
        return new() { id = reader.ReadString(), productId = reader.ReadString(), status = reader.ReadInt32() };
    }
}
