/**
 * Everyday messages, of which long chats are made. The topics are used in random order. "a", "b" and "c" are colleagues
 * who change with each topic, and words in braces are placeholders. Otherwise the format is that of `teamTalk`.
 */
export const warehouseTalk = `
a {piece} ist eingetroffen, steht in {shelf}.
b Super, die Kundin fragt schon seit Tagen. Ich rufe sie an.

a Wer hat den Hubwagen?
b Steht bei der Rampe, Akku lädt noch
a 🙏

a Tour {tour} ist raus 🚚
b Tour {otherTour} wartet noch auf zwei Pakete
b So, jetzt auch unterwegs

a Bei {piece} fehlt eine Tüte Schrauben. Haben wir noch welche?
b> Schublade 3, ganz hinten
a> Gefunden!

a [file Wareneingang_{number}.pdf] Wareneingang von heute, bitte gegen den Bestand prüfen
b Passt bis auf {piece}, da kam eines zu wenig
a Habe ich beim Lieferanten gemeldet.

a Jemand kurz frei? {piece} muss zu zweit nach oben
b Komme
c Ich auch, dann sind wir schneller

a Bitte {shelf} heute nicht einräumen, der Boden wird gestrichen
b [react 👍]

a [file {shelf}_schaden.png] Der Karton sah schon so aus, als er ankam. Annehmen?
b> Mach bitte noch ein Foto von der anderen Seite
a> Ist drin, die Ecke hat auch etwas abbekommen
b> Dann unter Vorbehalt annehmen, ich schreibe der Spedition

a Termin um {time} in {district} ist abgesagt, der Kunde ist krank
b Dann ziehe ich {otherDistrict} vor
a Perfekt, ich sage dort Bescheid

a Neue Filzgleiter sind da, {number} Stück. Das sollte bis Weihnachten reichen 😄
b Sagst du jedes Mal
a Und jedes Mal stimmt es fast

a Die Waage an der Rampe zeigt wieder Unsinn
b Einmal aus und an?
a Hat geholfen, danke

a Kann jemand morgen die Frühschicht mit mir tauschen?
b Ich, dann habe ich {weekday} frei
a Deal 🤝

a {piece} in {fabric}: Haben wir das als Ausstellungsstück?
b In Hamburg ja, in Leipzig erst nächste Woche
a Reicht, danke!

a Stau in {district}, wir kommen etwa {number} Minuten später
b Sage ich den Kunden

a Im dritten Stock in {district} gibt es keinen Aufzug, obwohl er im Auftrag steht 😮‍💨
b> Schafft ihr es zu zweit?
a> Ja, aber wir brauchen danach Kuchen
c> Steht bereit 🍰

a Wer war zuletzt in {shelf}? Da liegt eine Brille
b Meine! Ich suche sie seit gestern

a Inventur ist am {weekday} ab {time}, bitte tragt euch ein
b [react ✅]
c Ich kann erst ab Mittag
a Kein Problem

a Die Reklamation mit {piece} ist erledigt, Kundin ist glücklich
b [react 🎉]

a Gibt es noch Umzugsdecken? Auf Tour {tour} sind nur vier
b Oben im Regal neben der Tür, nimm ruhig zehn

a Heute kommt der Prüfer für die Stapler. Bitte alle um {time} in der Halle stehen haben
b Stapler 2 ist noch in Leipzig
a> Der ist nächste Woche dran
b> Dann passt es

a [file Tourenplan_{weekday}.pdf] Plan für {weekday}
b Danke, sieht gut aus
c {district} vor {otherDistrict} wäre kürzer
a Stimmt, tausche ich

a Etikettendrucker druckt nur noch Streifen
b Rolle falsch herum, passiert mir auch ständig

a Suche {piece}, soll laut System in {shelf} sein. Da ist aber nur Luft
b Schau mal eine Reihe weiter
a Da! Wer räumt denn so ein 😅
c Ich war es nicht
b Sagt, wer es war

a {number} Kartons Pappe sind zu viel für die Tonne, ich bestelle eine Abholung
b Am besten gleich für jeden {weekday}

a Kunde in {district} möchte {piece} zurückgeben, ist noch verpackt
b Nehmt es auf Tour {tour} mit, ich mache den Beleg fertig

a Es regnet in die Halle, Tor 2 schließt nicht ganz
b Ich stelle einen Eimer hin und rufe den Hausmeister
a Danke, die Ware steht schon woanders

a Der neue Kollege fängt am {weekday} an. Wer zeigt ihm das Lager?
b> Mache ich gern
c> Und ich die Kaffeemaschine, das Wichtigste zuerst
a> Ihr seid großartig

a Die Lampe über {shelf} ist kaputt
b Neue Röhre liegt bereit, ich brauche nur jemanden für die Leiter
c Bin gleich da

a {piece} ist beim Aufbau verkratzt worden, etwa ein Zentimeter
b Wachsstift in der Farbe ist im Wagen
a Man sieht nichts mehr 👌

a Heute {number} Aufträge, alle pünktlich. Wahnsinn!
b [react 💪]
c Das geht an die Planung ❤️

a Schlüssel für den Transporter fehlt
b In meiner Jackentasche, sorry, bin in fünf Minuten zurück

a Hat jemand die Handynummer von der Spedition?
b Hängt an der Tür vom Büro
a Danke!

a Bitte bei {fabric} auf die Chargennummer achten, es gibt zwei
b Gut, dass du das sagst. Auf Tour {tour} wäre die falsche gewesen
a Glück gehabt

a Mittag? Der Suppenwagen ist da
b Bringt mir jemand eine Linsensuppe mit?
c Klar, mit oder ohne Brot?
b Was für eine Frage

a Fahrzeug 3 muss am {weekday} zur Inspektion
b Dann fahren wir mit dem kleinen und zwei Touren weniger
a Ich plane es so ein

a Abholung in {shelf} um {time}: {piece}, zwei Kartons, bezahlt
b Steht bereit

a [file aufbau_{number}.png] So schön sieht es in {district} jetzt aus
b [react 😍]
c Das Bild nehmen wir für die Ausstellung

a Feierabend! Tor ist zu, Alarm ist an
b Schönen Abend euch 🌙
`;
