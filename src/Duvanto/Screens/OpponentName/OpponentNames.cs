namespace Duvanto;

/// <summary>The opponent's name as people see and change it. As long as nobody gives it another one, the computer has its own.</summary>
public static class OpponentNames
{
    extension(PrefsManager settings)
    {
        public string ComputersName => settings.HasOpponentNoName ? ZelGameCreatorHelper.ComputerName : settings.OpponentName;

        public string ShownOpponentName =>
            settings.HumanOpponent == PrefsValues.YesNoValue.NO ? settings.ComputersName : settings.OpponentName;

        private bool HasOpponentNoName => settings.OpponentName == PrefsValues.PREFS_OPPONENT_NAME;

        /// <summary>Without any letters the name stays what it was.</summary>
        public void RenameOpponent(string newName)
        {
            if (!string.IsNullOrWhiteSpace(newName))
                settings.OpponentName = newName;
        }
    }

    public static void ShowOpponentName(this TextInput field, PrefsManager settings)
    {
        field.Placeholder = settings.ShownOpponentName;
        field.Text = settings.HasOpponentNoName ? "" : settings.OpponentName;
    }
}
