namespace EliminateModule;

// One letter for each number from 0 to 51: a to z, then A to Z.
public static partial class EliminateUtility
{
    public static char NumberToWord(int number) => (char)(number <= 25 ? 'a' + number : 'A' - 26 + number);

    public static int WordToNumber(char word) => word is >= 'a' and <= 'z' ? word - 'a' : word - 'A' + 26;
}
