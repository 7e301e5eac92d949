namespace Game.Entity;

public static class DataSetterToLocalizationTextFormat
{
    /// <summary>Replaces a value by a plain text or a <see cref="LocalizationObject"/>. An index outside the list changes nothing.</summary>
    public static void SetDataToIndex(this List<FormatObject> list, object value, int index)
    {
        if (index >= 0 && index < list.Count)
            list[index] = new FormatObject(value);
    }
}
