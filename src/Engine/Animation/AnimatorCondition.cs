namespace Engine;

/// <summary>A bool or trigger that is set (1) or not (0), or an int compared with a value.</summary>
/// <param name="Parameter">Its index in the controller.</param>
/// <param name="Sign">One of = ! &lt; &gt;.</param>
internal readonly record struct AnimatorCondition(int Parameter, bool Trigger, char Sign, int Value)
{
    public bool Holds(int value) => Sign switch
    {
        '=' => value == Value,
        '!' => value != Value,
        '<' => value < Value,
        _ => value > Value,
    };
}
