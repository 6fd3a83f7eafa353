/**
 * Short everyday talks, of which the very long conversations with business customers are made.
 * The format is that of `chatsGerman`. Their topics are not shown, so they are only letters.
 */
export const chatterGerman = `
= a |
< Moin {ich}, seid ihr heute bis 18 Uhr da?
> Moin! Bis 19 Uhr sogar.
= b |
< [photo] Baustelle {strasse}, Stand heute
> Sieht gut aus! Die Platten kommen {tag}.
< 👍
= c |
< {Der} für {stadt}: Schickst du mir noch mal die Maße?
> 180 × 90 × 74 cm, Überstand 4 cm.
< Danke
= d |
> Euer Muster in {stoff} ist da, liegt am Empfang.
< Hole ich auf dem Rückweg
= e |
< Kunde will jetzt doch alles in {stoff2} 🙃
> Klassiker. Ich ändere es, zugeschnitten ist noch nichts.
< Du bist ein Schatz
= f |
< Rechnung {nr} bitte auf das Projekt {strasse} schreiben
> [pdf Rechnung_{nr}.pdf] Hier die neue.
= g |
< [voice Du, ich bin gerade beim Kunden, der fragt, ob man die Platte auch zwanzig Zentimeter kürzer bekommt. Ruf mich mal kurz an oder schreib, ja?]
> Geht, 85 € für den Zuschnitt, bis {tag} fertig.
< Nehm ich
= h |
> {Der} für {stadt} ist verladen.
< Super, bin vor Ort
> Fahrer heißt Torben und mag Franzbrötchen.
< Ist notiert 😄
= i |
< Welche Lampe hing noch mal in der Ausstellung über dem Fjord?
> Die Pendelleuchte Mond, 42 cm, Messing.
< Davon bitte drei
> Reserviert.
= j |
< Schönes Wochenende euch!
> Dir auch!
= k |
< Gibt es für den Empfangstresen schon eine Zeichnung?
> [pdf Zeichnung_Tresen_{nr}.pdf] Frisch aus der Planung. Bitte prüf die Steckdosen.
< Steckdosen 10 cm tiefer, sonst freigegeben
> Geändert.
= l |
< Bin 10 Min später da
> Kein Stress
= m |
< Der Bauherr ist begeistert!! [photo]
> [react ❤️] Das geht sofort in die Werkstatt weiter.
= n |
< Habt ihr noch Filzgleiter? Große Packung
> Liegt in deinem Fach.
= o |
> Kurze Frage zu {nr}: Griffe schwarz oder Messing?
< Messing. Immer Messing.
= p |
< Telefon ist leer, schreib bitte hier
> Alles klar. Anlieferung {tag} {uhr} Uhr, Tor 2.
= q |
< Das Scharnier oben links quietscht beim Kunden in {stadt}
> Ein Tropfen Öl, sonst tauschen wir es. Ich lege dir zwei neue in die Kiste.
< Öl hat gereicht
= r |
< Wie lange ist gerade die Lieferzeit für Stühle?
> Fünf Wochen, in Schwarz nur drei.
= s |
< Brauche ein Angebot für 6 × Linnea, Kunde entscheidet heute
> [pdf Angebot_{nr}.pdf] 1.974 € netto, gilt bis {tag}.
< Zusage ist da!
> 🎉
= t |
> Wir haben am {tag} Inventur, Abholungen bitte vorher.
< Danke für die Info
`;
