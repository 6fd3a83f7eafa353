/**
 * Talks between customers and a furniture maker. "=" begins a talk with its topic, the labels that fit and, if it only
 * makes sense for one, the kind of furniture. "<" is a message from the customer, ">" one from a colleague, "#" an
 * internal note. Words in brackets add something to the message. `{a|b}` chooses one of the texts, `{name}` is a
 * placeholder. Every talk must also make sense if it ends early.
 */
export const chatsGerman = `
= Liefertermin | Lieferung, Termin
< Moin, {den} haben wir im {monat} bestellt ({nr}). Gibt es schon einen Liefertermin?
> Moin {anrede}, gerade nachgesehen: {Der} ist aus der Werkstatt raus und steht bei uns im Lager. {tag} von {fenster} wäre frei – passt das?
< {tag} ist super. Wir wohnen im 3. Stock ohne Aufzug, ist das ein Problem?
> Kein Problem, die Kollegen kommen zu zweit und haben Tragegurte dabei 💪 Ich habe es notiert.
< [react ❤️] Perfekt, dann bis {tag}!

= Kratzer | Reklamation, Dringend | wood
< Hallo, {der} ist heute angekommen, aber an der Seite ist ein tiefer Kratzer 😕
< [photo] So sieht es aus
> Oh nein, das tut mir leid, {anrede}! Danke für das Foto. Ist der Kratzer so tief, dass man mit dem Fingernagel hängen bleibt?
< Ja, leider. Ungefähr 12 cm lang.
# @{kollege} kannst du bitte prüfen, ob wir die Seitenwange einzeln auf Lager haben? Bestellung {nr}
> Wir tauschen das Teil auf unsere Kosten. {kollege} meldet sich {morgen|heute Nachmittag|bis {tag}} wegen des Termins.
< Danke für die schnelle Hilfe, das hatte ich nicht erwartet 🙏

= Stoffmuster | Angebot
< Hi! Könnt ihr mir Stoffmuster schicken? Schwanke zwischen {stoff} und {stoff2}
> Hallo {vn}, sehr gern! Beide sind pflegeleicht, {stoff} ist etwas fester gewebt. An welche Adresse dürfen die Muster gehen?
< {strasse}, {plz} {stadt} 😊
> Sind eingepackt und gehen heute noch raus. In zwei, drei Tagen hast du sie.
< [days 3][photo] Angekommen! Das Kind hat sich sofort für {stoff2} entschieden 😂
> [react 😂] Kinder haben da meistens recht. Soll ich dir ein Angebot mit {stoff2} machen?

= Rechnung fehlt | Rechnung
< Guten Tag, für die Steuer bräuchte ich noch die Rechnung zu {nr}. Finde sie in keiner Mail.
> [pdf Rechnung_{nr}.pdf] Guten Tag {anrede}, hier ist sie als PDF.
< Vielen Dank! Könnte da noch unsere Firmenadresse drauf? {nn} & Partner, {strasse}, {plz} {stadt}
> Das geht. Die Buchhaltung schreibt sie um, Sie bekommen die neue bis {tag}.

= Aufbau | Termin, Lieferung
< Wie lange dauert denn der Aufbau ungefähr? Ich muss mir dafür freinehmen.
> Für {den} rechnen wir mit gut {zwei Stunden|anderthalb Stunden|drei Stunden}. Die Monteure rufen 30 Minuten vorher an.
< Ok. Und die alte Couch, nehmen die die mit?
> Ja, für 49 €. Soll ich das dazubuchen?
< Ja bitte 👍
> Erledigt, steht auf dem Auftrag.

= Sprachnachricht | Lieferung
< [voice Ja hallo, {nn} hier, ich steh jetzt schon seit zehn Minuten unten an der Tür, aber von Ihrem Wagen ist noch nichts zu sehen. Können Sie mal kurz schauen, wo die bleiben?]
> Hallo {anrede}, ich habe gerade mit dem Fahrer gesprochen: Stau am Elbtunnel, er ist in etwa {20|25|35} Minuten bei Ihnen.
< Alles klar, dann mach ich noch einen Kaffee ☕
< Sie sind da! Sehr nette Jungs.
> [react 👍] Das gebe ich gern weiter, viel Freude mit {dem}!

= Holz pflegen | Ersatzteil | wood
< Womit öle ich {den} am besten? Auf der Platte sind schon Wasserränder.
> Erst mit feinem Schleifvlies in Faserrichtung abreiben, dann dünn Hartwachsöl auftragen und nach 15 Minuten abnehmen. Hier zeigen wir es Schritt für Schritt: https://tannhof.example/pflege/holz-oelen
< Und wie oft?
> Im ersten Jahr zwei- bis dreimal, danach reicht einmal.
< [days 2][photo] Wow, sieht aus wie neu!!

= Maße | Angebot
< Passt {der} durch eine 78er Tür?
> Zerlegt ja: Das breiteste Teil misst 74 cm. Wie ist denn das Treppenhaus?
< Eng, mit Kurve 🙈 ich messe mal nach
< [photo] Hier mit Zollstock. 82 an der schmalsten Stelle
> Das klappt. Wir liefern dann in drei Teilen und bauen oben zusammen.

= Umzug | Lieferung
< Wir ziehen überraschend früher um. Kann die Lieferung von {nr} stattdessen nach {strasse} in {stadt}?
> Klar, habe die Adresse geändert. Der Termin am {tag} bleibt, nur das Zeitfenster verschiebt sich auf {fenster}.
< Mega, ihr rettet mich 🙌
# Neue Adresse liegt in der Fußgängerzone, Einfahrt nur bis 11 Uhr. @{kollege} bitte Tour umstellen.
> Noch ein Hinweis: Wegen der Fußgängerzone kommen wir schon um 9 Uhr. Ist das in Ordnung?
< Ja, passt!

= Ersatzfüße | Ersatzteil
< Beim Staubsaugen ist ein Fuß {vom Sofa|vom Sessel|von der Kommode} abgebrochen. Bekommt man den einzeln?
> Ja, die Füße gibt es im Viererset für 36 €. Eiche geölt oder schwarz?
< Eiche geölt. Zwei reichen mir aber eigentlich
> Dann schicke ich zwei aus Kulanz, die haben wir noch aus der Ausstellung. Adresse wie in {nr}?
< Genau. Das ist ja lieb, danke!!

= Zu spät | Reklamation, Dringend
< So langsam werde ich sauer. {Der} sollte vor ZWEI WOCHEN hier sein. Ich erreiche telefonisch niemanden und auf meine letzte Nachricht kam auch nichts.
> Das verstehe ich, {anrede}, und es tut mir leid. Ich kümmere mich jetzt persönlich darum und melde mich bis {12|14|16} Uhr bei Ihnen.
# Spedition hat die Palette in Hannover stehen lassen. Neuer Termin {tag}, bitte 10 % Gutschrift anbieten. @{kollege}
> Die Palette stand beim Spediteur in Hannover. Sie ist jetzt unterwegs, Lieferung {tag} ab 8 Uhr. Für den Ärger schreiben wir Ihnen 10 % gut.
< Ok. Das ist fair. Dann hoffe ich auf {tag}.
< [days 2] Ist da. Sieht gut aus, danke fürs Kümmern.

= Beratung | Termin
< Hallo, kann man bei euch auch einen Termin zur Planung machen? Es geht um eine ganze Wohnzimmerwand
> Hallo {vn}, ja, kostenlos und am liebsten mit Grundriss. {tag} um {uhr} Uhr hätte {kollege} Zeit.
< [photo] Hier schon mal der Grundriss, von Hand gezeichnet 😅
> Der ist besser als mancher vom Architekten! Termin ist eingetragen: {tag}, {uhr} Uhr, Haus Hamburg, 1. Stock.
< Danke, bis dann!

= Stuhl knarzt | Reklamation
< Einer von den sechs Stühlen knarzt bei jeder Bewegung. Schrauben habe ich schon nachgezogen.
> Danke fürs Probieren! Kommt das Geräusch eher von der Lehne oder von unten?
< [video] Hören Sie selbst
> Das ist der Zapfen an der Hinterkante, ein Fall für die Werkstatt. Wir holen den Stuhl {tag} ab und bringen gleich einen Leihstuhl mit.
< Top Service.

= Lob | Lob
< Ich wollte einfach mal danke sagen. {Der} ist wunderschön geworden und Ihre Monteure haben sogar noch die Lampe angeschlossen 😍
> [react ❤️] Was für eine schöne Nachricht, {anrede}! Die hängt gleich in unserer Teeküche.
< [photo] Und hier noch ein Foto fürs Schwarze Brett
> Herrlich! Dürfen wir das Bild auf Instagram zeigen?
< Gern, aber bitte ohne den Wäscheständer im Hintergrund 😂

= Gutschein | Rechnung
< Der Gutscheincode WILLKOMMEN10 geht nicht, da steht „abgelaufen“
> Stimmt, der galt bis Sonntag. Ich habe ihn für dich verlängert, bitte einmal neu laden.
< Geht! Danke dir
> Gern 🌷

= Selbst abholen | Lieferung
< Kann ich {den} auch selbst abholen? Hab mir für {tag} einen Transporter gemietet
> Ja, Lager Billbrook, Tor 4, {fenster}. Bitte die Bestellnummer {nr} und einen Ausweis mitbringen.
< Wie schwer ist das Ganze?
> 68 kg in zwei Paketen. Wir helfen beim Einladen.
< 👍

= Öffnungszeiten |
< Habt ihr am Feiertag offen?
> Am Feiertag haben wir geschlossen, {tag} sind wir wieder von 10 bis 19 Uhr da.
< Schade. Dann komme ich {tag}. Kann man bei euch gut parken?
> Ja, Tiefgarage nebenan, die ersten zwei Stunden übernehmen wir.

= Widerruf | Rechnung | soft
< Ich möchte {den} zurückgeben, die Farbe passt leider gar nicht zum Boden. Bestellung {nr}
> Schade, aber natürlich möglich. Sie haben noch {8|5|11} Tage. Wäre ein anderer Bezug eine Option? {stoff} wirkt deutlich wärmer.
< Hm, was würde der Tausch kosten?
> Nur den Aufpreis von {89|120|65} €, die Abholung ist frei.
< Dann lieber Tausch. Muss ich das verpacken?
> Nein, das machen die Kollegen vor Ort.

= Lieferverzug Hersteller | Lieferung | soft
> Guten Tag {anrede}, leider verschiebt sich {der} um eine Woche: Der Bezugsstoff ist verspätet bei uns eingetroffen. Neuer Termin wäre {tag}, {fenster}.
< Schade, aber danke für die ehrliche Info. {tag} geht.
> Danke für Ihr Verständnis! Als kleines Trostpflaster legen wir ein Pflegeset dazu.

= Terminbestätigung | Termin, Lieferung
> [buttons Passt|Anderer Termin] Hallo {vn}, wir liefern {den} am {tag} von {fenster}. Ist jemand zu Hause?
< [quick Passt] Passt
> Wunderbar, die Fahrer melden sich 30 Minuten vorher.
< Klingelschild ist übrigens „{nn}/Hoffmann“, 2. Hinterhof

= Auswahl Service | 
> [list Thema wählen] Hallo {vn}, schön, dass Sie sich melden! Worum geht es?
< Lieferung verschieben
> Alles klar. Welcher Tag würde Ihnen besser passen?
< {tag} oder später, ich bin vorher auf Dienstreise
> {tag} um {uhr} Uhr ist eingetragen.

= Anzeige | Angebot
< [ad] Hallo! Ich interessiere mich für das Angebot
> Hallo {vn}, freut uns! Das Sofa Halden gibt es bis Monatsende mit Hocker für 1.890 €. Soll ich dir die Farben schicken?
< Ja gern. Gibt es das auch mit Schlaffunktion?
> Gibt es: 290 € mehr, Liegefläche 140 × 200 cm.
< Schicke ich meinem Freund, der muss ja auch drauf schlafen 😄

= Kaputte Schublade | Ersatzteil, Reklamation
< Die oberste Schublade klemmt seit gestern total
> Hallo {anrede}, einmal ganz herausziehen und die Schiene links mit einem Tropfen Nähmaschinenöl – hilft das?
< Nein, da fehlt glaube ich eine Kugel in der Schiene
< [photo] …und das lag unten drin
> Ah, das ist der Dämpfer. Ich schicke einen neuen, der lässt sich ohne Werkzeug einklicken.
< Und wenn ich das nicht hinkriege?
> Dann rufen Sie mich an, wir machen das gemeinsam am Telefon: 040 66969110

= Angebot Homeoffice | Angebot
< Ich suche einen höhenverstellbaren Schreibtisch in Eiche, max. 140 breit. Habt ihr sowas?
> Ja, unser Modell Steg: 140 × 70, Eiche geölt, elektrisch, 1.140 €. Zwei stehen gerade in der Ausstellung.
< Kann man den vorher ausprobieren?
> Na klar. {tag} wäre es ruhig, dann hast du ihn für dich allein 😉
< Komm ich vorbei!
< [days 1][photo] Gekauft! Danke an {kollege} für die Geduld

= Falsche Farbe | Reklamation
< Bestellt war {stoff}, gekommen ist {stoff2}. Was nun?
> Das darf nicht passieren, entschuldigen Sie bitte! Können Sie mir das Etikett unter dem Sitz fotografieren?
< [photo] Hier
# Etikett stimmt mit dem Auftrag überein, Fehler also bei uns in der Erfassung. Neu in Auftrag geben, Express.
> Der Fehler liegt bei uns. Wir beziehen neu, bis dahin behalten Sie das Stück einfach.
< Ok, das ist nett. Wie lange dauert es?
> Etwa vier Wochen. Ich melde mich, sobald der Termin steht.

= Allergie | Angebot
< Meine Tochter reagiert auf Lösungsmittel. Sind die Möbel schadstoffgeprüft?
> Ja, wir ölen mit Leinöl ohne Lösungsmittel. Das Prüfzeugnis hänge ich Ihnen an.
> [pdf Pruefzeugnis_Raumluft.pdf]
< Genau das habe ich gesucht, danke!

= Ratenzahlung | Rechnung
< Ist bei {dem} auch Ratenzahlung möglich?
> Ja, bis 12 Monate ohne Zinsen. Bei {preis} € wären das knapp {rate} € im Monat.
< Das klingt gut. Was brauche ich dafür?
> Nur Ausweis und Bankverbindung, das dauert im Laden zehn Minuten.

= Hund | Ersatzteil
< Der Hund hat die Armlehne angeknabbert 🐶😭 kann man da was retten?
< [photo]
> Oh je, so ein Feinschmecker! Das bekommen wir hin: schleifen, ausbessern, neu ölen. Kostenpunkt etwa 120 €.
< Und wie bleibt der Hund weg?
> Bitterspray aus dem Zoohandel. Bei meinem half nur ein eigener Sessel 😅

= Kurzfrage Montage |
< In der Anleitung Schritt 7: Welche Schraube ist gemeint, C oder D?
> D, die längere mit dem flachen Kopf.
< Ich habe C genommen 🙄
> Kein Drama, einfach wieder herausdrehen. Das Holz hält beides aus.

= Fahrer unterwegs | Lieferung
> Guten Morgen! Hier ist das Lieferteam von Tannhof. Wir sind um {uhr} Uhr bei Ihnen ({strasse}).
< Können Sie im Hof parken, die Straße ist gesperrt
> Danke für den Tipp, machen wir.
> Wir stehen vor der Tür 🚚

= Nicht da gewesen | Lieferung
> Wir waren um {uhr} Uhr bei Ihnen, leider hat niemand geöffnet. Wann dürfen wir es noch einmal versuchen?
< Oh nein, die Klingel ist kaputt!! Ich war die ganze Zeit da 😩
> Ärgerlich! {tag}, {fenster}? Dann rufen wir vorher an.
< Ja bitte. Nummer: {tel}

= Geschenk | Angebot
< Ich möchte meinen Eltern zur goldenen Hochzeit eine Bank schenken. Kann man da was eingravieren?
> Was für eine schöne Idee! Ja, bis 40 Zeichen in die Lehne, 45 €. Welcher Text soll es sein?
< „Hanne & Dieter, 50 Jahre nebeneinander“
> Das sind 38 Zeichen, passt genau 😊 Am {datum} wäre sie fertig.
< Perfekt, die Feier ist am Wochenende danach.

= Nachbestellung | Angebot
< Ich hätte gern noch zwei Stühle passend zu {nr}. Gibt es die noch im selben Ton?
> Gibt es. Eiche dunkelt etwas nach, nach einem halben Jahr sehen Sie keinen Unterschied mehr.
< Dann bitte zwei
> [pdf Auftrag_{nr}.pdf] Notiert! Hier die Auftragsbestätigung über {preis} €.

= Ausstellungsstück | Angebot
< Ist der rote Sessel aus dem Schaufenster noch zu haben?
> Noch ist er da! Ausstellungsstück, 30 % günstiger, kleiner Lichtschaden an der Rückseite.
< Können Sie ihn mir bis {tag} zurücklegen?
> Habe Ihren Namen drangehängt 🏷️
< Juhu!

= Falsch verbunden |
< Hallo Schatz, bringst du Milch mit?
> Hier ist Tannhof Möbel 😄 Milch haben wir leider keine, aber einen schönen Kühlschrank zum Reinstellen auch nicht.
< Oh Gott, sorry 😂😂

= Kampagne Lärche | Angebot
> [auto CAMPAIGN|Neue Kollektion][header IMAGE][buttons Zur Kollektion] Hallo {vn}, Neues aus der Werkstatt 🌿 Unsere Gartenserie aus Lärche ist da. Bis {tag} gibt es den Hocker gratis dazu.
< Ist die Lärche geölt oder roh?
> Geölt, kann aber auch ganz natürlich vergrauen. Im Haus Hamburg steht beides nebeneinander.
< Dann schaue ich {tag} vorbei

= Bewertung nach Lieferung | Lob
> [auto REVIEW_FOLLOW_UP|] Hallo {vn}, seit einer Woche steht {der} bei Ihnen. Sind Sie zufrieden? Wir freuen uns über ein paar Worte: https://tannhof.example/bewerten
< Sehr! 5 Sterne sind raus ⭐⭐⭐⭐⭐
> Sie sind ein Schatz, danke!

= Dankeschön kurz | Lob
< Danke für den tollen Tipp mit dem Öl, hat funktioniert!
> Das freut mich! Wenn noch etwas ist, einfach schreiben.

= Regal kippt | Dringend, Ersatzteil
< Die Wandbefestigung vom Regal fehlt im Paket und hier läuft ein Kleinkind herum…
> Bitte das Regal bis dahin nicht aufstellen. Der Kippschutz geht per Express raus, morgen ist er da.
< Danke, liegt jetzt flach auf dem Boden und dient als Rennstrecke
> [react 😂] Beste Zwischennutzung. Sendungsnummer: 00340434{nr}

= Küchentisch rund | Angebot
< Gibt es den Tisch Fjord auch rund? Bei uns stößt sich jeder an den Ecken
> Ja, mit 110, 120 oder 135 cm Durchmesser. Wie viele sitzen denn meistens daran?
< Vier, sonntags sieben
> Dann 135 – oder 120 mit Einlegeplatte, die verschwindet unter der Woche.
< Einlegeplatte klingt schlau. Was kostet das?
> {preis} € zusammen, lieferbar in sechs Wochen.

= Schlüssel | Lieferung
< Der Schlüssel für die Lieferung liegt bei Nachbarin Frau Ostermann, 1. Stock links
> Danke, steht auf dem Lieferschein. Wir legen ihn danach in den Briefkasten.
< Super. Und bitte nicht über den Kater erschrecken, der ist neugierig 🐈

= Polsterpflege | Ersatzteil
< Rotwein auf {stoff}. Bitte sagt mir, dass das rausgeht!!
> Nicht reiben! Mit Küchenpapier tupfen, dann kohlensäurehaltiges Wasser, wieder tupfen. Danach ein Foto bitte.
< [photo] Nach der zweiten Runde
> Sieht gut aus! Den Rest schafft unser Polsterschaum, der liegt für Sie in {stadt} bereit.
< Ihr seid Helden

= Newsletter abbestellen |
< Bitte nehmen Sie mich aus dem Newsletter, ich bekomme ihn dreifach
> Erledigt, Sie waren mit drei Adressen angemeldet. Eine habe ich behalten – oder soll die auch weg?
< Eine ist ok. Die Angebote sind ja schon gut 😉

= Kostenvoranschlag Einbau | Angebot, Termin
< Was würde ein Einbauschrank unter der Dachschräge ungefähr kosten? 3,20 breit
< [photo]
> Grob zwischen 4.200 und 5.500 €, je nach Innenleben. Genau sagen wir es nach dem Aufmaß, das ist kostenlos. {tag} {uhr} Uhr?
< Geht auch nach 17 Uhr?
> Ja, dann kommt {kollege} auf dem Heimweg vorbei.

= Nachfrage Erstattung | Rechnung
< Wann kommt die Erstattung für {nr}? Abgeholt wurde vor über einer Woche.
> Die {preis} € sind gestern angewiesen worden, je nach Bank dauert es noch zwei Tage.
< Ok danke
< [days 2] Ist da 👍
`;

/** Talks for the upholstery workshop. */
export const chatsWorkshop = `
= Alter Sessel | Kostenvoranschlag
< Guten Tag, lohnt es sich, diesen Sessel neu zu beziehen? Er ist von meinem Großvater.
< [photo]
> Guten Tag {anrede}, das ist ein schöner Ohrensessel aus den Fünfzigern! Gestell und Federn sehen gut aus, es lohnt sich. Mit Stoff etwa 780 €.
< Können Sie ihn abholen?
> Ja, {tag} sind wir in {stadt}. Ich rufe vorher an.

= Stoffwahl | Stoffmuster
< Welcher Stoff hält Katzenkrallen aus?
> Am ehesten ein dichter Mikrovelours, da finden sie keinen Halt. Ich lege Ihnen drei Muster zurück.
< Komme {tag} vorbei, danke!
> Gern, wir sind bis 17 Uhr in der Werkstatt.

= Wirtshausbänke | Kostenvoranschlag, Dringend
< Moin, {nn} vom Gasthaus Alte Fähre. Wir haben 14 laufende Meter Sitzbank mit Rissen. Geht das im Januar, da haben wir zu?
> Moin! Januar passt. Kunstleder wie bisher oder lieber etwas Wärmeres?
< [photo] So sieht es jetzt aus. Gern dunkelgrün
> [pdf Kostenvoranschlag_Sitzbank.pdf] Hier der Voranschlag, mit Abholung und Einbau.
< Geht klar, legen Sie los

= Fertig zur Abholung | Abholung
> Ihr Sofa ist fertig und wartet auf Sie 🛋️ Abholen geht täglich von 8 bis 17 Uhr.
< Schon? Toll! Passt das in einen Kombi?
> Leider nein, es ist 1,90 m lang. Wir bringen es für 35 €.
< Dann bitte bringen, {tag} ab 15 Uhr bin ich da

= Bootspolster | Stoffmuster, Kostenvoranschlag
< Machen Sie auch Polster für Segelboote? 8 Meter, Kajüte, alles klamm geworden
> Machen wir, mit Kaltschaum und atmungsaktivem Bezug. Bringen Sie am besten die alten als Schablone mit.
< [photo] Die Bugkoje ist etwas speziell geschnitten
> Die Herausforderung nehmen wir an ⛵

= Knopf ab | 
< Am Chesterfield sind zwei Knöpfe abgegangen, kann man das selbst machen?
> Mit einer langen Polsternadel ja. Einfacher: vorbeibringen, das dauert zehn Minuten und kostet einen Kaffee.
< Deal ☕

= Federkern | Kostenvoranschlag
< Man sitzt in der Mitte wie in einer Kuhle. Ist das der Federkern?
> Klingt nach gerissener Gurtung darunter. Drehen Sie das Sofa einmal um und schicken ein Foto?
< [photo]
> Ja, drei Gurte sind durch. Reparatur 160 €, danach sitzt es sich wieder wie früher.
< Super, wann hätten Sie Zeit?

= Lehrling | 
< Hallo, mein Sohn sucht einen Praktikumsplatz, zwei Wochen im März. Geht das bei Ihnen?
> Sehr gern! Er soll einfach kurz selbst anrufen, dann zeigen wir ihm die Werkstatt: 040 66969150
< Mache ich, er ist nur etwas schüchtern
> Das waren wir alle mal 🙂
`;
