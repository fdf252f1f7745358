namespace UIFramework;

/// <summary>Finds and masks the words of the table Censorship in what players write. Upper and lower case are the same.</summary>
public sealed class DFAAlgorithm
{
    private Node root = new();

    /// <summary>Reads the table. Until then no word is known.</summary>
    public void InitFilter()
    {
        root = new Node();
        foreach (var row in ExcelMgr.GetInstance().GetList<Tables.Censorship.Sheet1>() ?? [])
        {
            var node = root;
            foreach (char letter in row.content.ToLowerInvariant())
            {
                if (!node.Next.TryGetValue(letter, out var next)) node.Next[letter] = next = new Node();
                node = next;
            }
            node.IsEnd = node != root;
        }
    }

    /// <summary>The length of the longest word that begins there; 0 for none.</summary>
    public int SensitiveWordsLength(string targetStr, int beginIndex)
    {
        int length = 0;
        var node = root;
        for (int i = beginIndex; i < targetStr.Length && node.Next.TryGetValue(char.ToLowerInvariant(targetStr[i]), out node); i++)
            if (node.IsEnd) length = i + 1 - beginIndex;
        return length;
    }

    public bool IsSensitiveWords(string targetStr)
    {
        for (int i = 0; i < targetStr.Length; i++)
            if (SensitiveWordsLength(targetStr, i) > 0) return true;
        return false;
    }

    /// <summary>The text in lower case, with stars for each letter of a word.</summary>
    public string StringCheckAndReplace(string targetStr)
    {
        char[] masked = targetStr.ToLowerInvariant().ToCharArray();
        for (int i = 0; i < masked.Length; i++)
        {
            int length = SensitiveWordsLength(targetStr, i);
            if (length == 0) continue;
            masked.AsSpan(i, length).Fill('*');
            i += length - 1;
        }
        return new string(masked);
    }

    private sealed class Node
    {
        public Dictionary<char, Node> Next { get; } = [];

        public bool IsEnd { get; set; }
    }
}
