using Tour;

// Takes pictures of the game's screens, in all languages and looks, for people to check.
//   dotnet run -c Release --project tools/Tour -- FOLDER [WORD …]
// Words choose among them: languages (German), skins (wood), sizes (1080x2340), and screens, each in quotation marks with the
// settings and what to press there ("SettingsScene humanOpponent=1"). "phone" adds advertisements.
if (args is not [var folder, .. var words])
{
    Console.Error.WriteLine("Where to? Name a folder for the pictures, then perhaps languages, skins, sizes, screens.");
    return 2;
}
Directory.CreateDirectory(folder);
return new Guide(folder, Choice.Read(words)).Walk() ? 0 : 1;
