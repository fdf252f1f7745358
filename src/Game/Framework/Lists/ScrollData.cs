namespace UIFramework;

/// <summary>The records of a list, and which run of them is shown.</summary>
public sealed class ScrollData<T> where T : class
{
    private int first, count;

    /// <summary>From top to bottom.</summary>
    public List<T> allDatas { get; } = [];

    /// <summary>Those that are shown.</summary>
    public IReadOnlyList<T> curDatas => allDatas.GetRange(first, count);

    public int ShownCount => count;

    public int GetFirstIndex() => first;

    public List<T> GetDataCount() => allDatas;

    public void AddData(IEnumerable<T> t) => allDatas.AddRange(t);

    /// <summary>Puts it in front of all others. It counts as shown.</summary>
    public void AddData(T t)
    {
        allDatas.Insert(0, t);
        if (first > 0) first++; // those between it and the run are not shown, so neither is it
        else count++;
    }

    /// <summary>Shows one more at the beginning of the run.</summary>
    /// <returns>Null when there is none.</returns>
    public T? GetHeadData()
    {
        if (count == 0) return GetEndData();
        if (first == 0) return null;
        count++;
        return allDatas[--first];
    }

    public T? GetEndData() => first + count < allDatas.Count ? allDatas[first + count++] : null;

    /// <summary>Shows one less at the beginning of the run. The last one stays.</summary>
    public bool RemoveHeadData()
    {
        if (count <= 1) return false;
        first++;
        count--;
        return true;
    }

    public bool RemoveEndData()
    {
        if (count <= 1) return false;
        count--;
        return true;
    }

    /// <summary>Shows none. The run goes on from there.</summary>
    public void ClearCurData(int next = 0) => (first, count) = (next, 0);

    public void Clear()
    {
        allDatas.Clear();
        ClearCurData();
    }
}
