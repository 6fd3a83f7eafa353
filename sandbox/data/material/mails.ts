/**
 * Mail conversations. "=" begins one with its subject, labels and kind of furniture, as in `chatsGerman`. "<" is a mail
 * from the customer, ">" one from a colleague, "#" an internal note. "¶" begins a new paragraph.
 */
export const mailsGerman = `
= Reklamation zu Bestellung {nr} | Reklamation | table
< Sehr geehrte Damen und Herren,¶{der} aus der Bestellung {nr} weist leider einen Riss in der Tischplatte auf, der sich seit der Lieferung vergrößert. Fotos habe ich angehängt.¶Ich bitte um Nachbesserung oder Ersatz bis Ende des Monats.¶Mit freundlichen Grüßen¶{vn} {nn} [photo] [photo]
> Guten Tag {anrede},¶danke für die ausführliche Beschreibung und die Fotos. Massivholz arbeitet, ein Riss dieser Länge ist aber nicht in Ordnung. Wir ersetzen die Platte auf unsere Kosten.¶Die neue Platte ist in etwa drei Wochen fertig. Ich melde mich mit zwei Terminvorschlägen.¶Herzliche Grüße¶{ich}
< Guten Tag,¶das ist eine gute Lösung, vielen Dank. Vormittags passt es uns am besten.¶Freundliche Grüße¶{nn}

= Angebot für Besprechungsraum, 12 Plätze | Angebot, Geschäftskunde
< Guten Tag,¶wir richten unser Büro in {stadt} neu ein und suchen einen Besprechungstisch für zwölf Personen mit Kabelführung, dazu passende Stühle.¶Könnten Sie uns bis {tag} ein Angebot machen? Budget: rund 14.000 € netto.¶Viele Grüße¶{vn} {nn}¶Büroleitung
> Hallo {anrede},¶gern! Mein Vorschlag: Tisch Fjord in 420 × 120 cm, Eiche geölt, zwei Kabelklappen, dazu zwölf Stühle Linnea in {stoff}. Alles Weitere steht im Angebot.¶Ein Muster der Platte können wir Ihnen vorab ins Büro stellen.¶Beste Grüße¶{ich} [pdf Angebot_{nr}.pdf]
# Sehr guter Kunde, hat letztes Jahr schon den Empfang bei uns gekauft. @{kollege} bitte Rabattstufe 2 prüfen.
< Hallo {ich},¶das sieht sehr gut aus. Eine Frage noch: Lässt sich die Platte teilen? Unser Aufzug ist nur 210 cm tief.¶Gruß¶{nn}
> Hallo {anrede},¶ja, wir liefern sie zweiteilig mit verdeckter Verbindung. Das ändert nichts am Preis.¶Beste Grüße¶{ich}

= Rechnung {nr}: Zahlungserinnerung gegenstandslos | Rechnung
< Guten Tag,¶ich habe heute eine Zahlungserinnerung erhalten, die Rechnung {nr} über {preis} € wurde aber am {datum} überwiesen. Den Beleg finden Sie im Anhang.¶Bitte bestätigen Sie kurz den Eingang.¶{vn} {nn} [pdf Ueberweisungsbeleg.pdf]
> Guten Tag {anrede},¶Sie haben recht, unsere Schreiben haben sich überschnitten. Die Zahlung ist da, die Erinnerung ist erledigt.¶Entschuldigen Sie bitte die Umstände.¶{ich}, Buchhaltung

= Terminverschiebung Montage Küche {strasse} | Termin
> Guten Tag {anrede},¶leider ist unser Monteur erkrankt. Wir müssen den Termin am {tag} verschieben und schlagen die Folgewoche vor, gleiche Uhrzeit.¶Passt das bei Ihnen?¶Viele Grüße¶{ich}
< Hallo {ich},¶das passt, gute Besserung an den Kollegen! Der Elektriker kommt dann eben einen Tag früher.¶Viele Grüße¶{vn} {nn}
> Danke für Ihre Flexibilität, {anrede}. Der Termin ist fest eingetragen.

= Holzmuster für unser Ferienhaus | Angebot
< Liebes Tannhof-Team,¶meine Frau und ich bauen auf Fehmarn ein kleines Ferienhaus aus und haben uns auf Ihrer Website in die Serie Linnea verliebt.¶Bevor wir uns entscheiden, würden wir gern die Hölzer im richtigen Licht sehen. Verschicken Sie Muster? Wir denken an Esche, Eiche hell und Eiche geräuchert.¶Bis die Handwerker fertig sind, dauert es noch bis {bald}, es eilt also nicht.¶Herzliche Grüße von der Küste¶{vn} {nn}
> Liebe Familie {nn},¶das klingt nach einem wunderbaren Ort! Die drei Muster gehen morgen in die Post, dazu ein Stück geseifte Esche: Das passt besonders gut zu Meer und Sand.¶Legen Sie sie am besten eine Woche lang ans Fenster, das Licht verändert viel.¶Herzliche Grüße¶{ich}
< Moin {ich},¶die Muster liegen auf der Fensterbank und wir streiten uns täglich neu. Im Moment führt die geseifte Esche 2:1, der Hund hat mitgestimmt.¶Können wir am {tag} mit den Maßen zu Ihnen kommen?¶{vn} {nn}

= Lieferadresse ändern: {nr} | Lieferung
< Hallo,¶bitte liefern Sie {den} nicht in die alte Wohnung, sondern an:¶{strasse}¶{plz} {stadt}¶Der Name am Klingelschild ist {nn}. Danke!
> Hallo {anrede},¶die Adresse ist geändert. Der Liefertermin am {tag} bleibt bestehen.¶Viele Grüße¶{ich}

= Initiativbewerbung als Tischlerin | 
< Sehr geehrte Damen und Herren,¶nach meiner Gesellenprüfung (Note 1,7) suche ich eine Werkstatt, in der noch richtig mit Massivholz gearbeitet wird. Mein Gesellenstück war ein Sekretär mit Tambourtüren, Fotos liegen bei.¶Ich könnte ab sofort anfangen und freue mich, wenn Sie mich zu einem Probetag einladen.¶Mit freundlichen Grüßen¶{vn} {nn} [photo] [pdf Lebenslauf_{nn}.pdf]
# Das Gesellenstück ist großartig. @{kollege} schau mal rein, wir suchen doch für die Werkstatt!
> Hallo {anrede},¶wir haben Ihre Fotos gerade durch die ganze Werkstatt gereicht. Kommen Sie am {tag} um 8 Uhr zum Probetag? Arbeitsschuhe bitte mitbringen, Kaffee ist da.¶Viele Grüße¶{ich}

= Garantieverlängerung | Rechnung
< Guten Tag,¶kann man die Garantie für {den} auf zehn Jahre verlängern? In der Filiale hieß es, das gehe bis sechs Wochen nach Lieferung.¶{nn}
> Guten Tag {anrede},¶das ist richtig. Die Verlängerung kostet 79 € und gilt für Gestell und Beschläge. Antworten Sie einfach mit „Ja“, dann buche ich sie dazu.¶{ich}
< Ja.

= Hotel Seeblick: 38 Nachttische | Geschäftskunde, Angebot
< Moin,¶wir renovieren bis {bald} den Westflügel und brauchen 38 Nachttische, 45 cm breit, mit Steckdose innen. Die Schreiner hier oben sind alle ausgebucht.¶Schaffen Sie das in zehn Wochen? Grundriss und Foto vom Musterzimmer hängen an.¶Gruß¶{vn} {nn}¶Hotel Seeblick [pdf Grundriss_Westfluegel.pdf] [photo]
> Moin {anrede},¶zehn Wochen sind sportlich, aber machbar, wenn wir am {tag} das Muster freigeben. Preis pro Stück: 268 € netto inklusive Lieferung frei Bordsteinkante.¶Ich bringe das Muster gern persönlich vorbei.¶{ich}
< Einverstanden. Kaffee und Fischbrötchen stehen bereit.

= Vielen Dank! | Lob
< Liebes Team,¶seit drei Wochen steht {der} bei uns und jeden Abend freuen wir uns aufs Neue. Besonders danken möchten wir {kollege}: so viel Geduld bei 14 Stoffmustern!¶Wir empfehlen Sie weiter.¶Familie {nn}
> Liebe Familie {nn},¶solche Mails drucken wir aus. {kollege} wurde rot und hat Kuchen geholt.¶Viel Freude weiterhin!¶{ich}

= Kita Sonnenkäfer: 24 kleine Stühle | Angebot, Geschäftskunde
< Hallo,¶unsere Stühle sind jetzt 19 Jahre alt und haben tapfer durchgehalten. Wir suchen 24 neue in Sitzhöhe 26 und 30 cm, stapelbar und abwischbar.¶Haben Sie so etwas, oder bauen Sie das auch?¶Liebe Grüße¶{vn} {nn}, Kita Sonnenkäfer [photo]
> Hallo {anrede},¶bauen wir! Buche, wasserlackiert, 68 € pro Stuhl, in vier Farben gemischt. Lieferzeit fünf Wochen.¶Dürfen die Kinder beim Aussuchen der Farben helfen? Ich schicke gern eine Musterkette.¶{ich}
< Was für eine Frage! Die Kinder haben einstimmig „alle Farben“ beschlossen.

= Frage zur Lieferzeit Bett Insel | Lieferung
< Guten Abend,¶auf der Website steht beim Bett Insel eine Lieferzeit von acht Wochen. Wir ziehen in sechs Wochen um und würden ungern auf dem Boden schlafen. Lässt sich da etwas machen?¶Viele Grüße¶{vn} {nn}
> Guten Tag {anrede},¶in Eiche natur haben wir eines aus einer stornierten Bestellung, das wäre sofort lieferbar. In Nussbaum leihen wir Ihnen für die zwei Wochen ein Gästebett.¶Sagen Sie mir einfach, was Ihnen lieber ist.¶{ich}
< Eiche natur, sofort! Damit haben Sie unseren Umzug gerettet.

= Transportschaden {nr}, Fotos anbei | Reklamation, Lieferung
< Guten Tag,¶beim Auspacken haben wir einen Riss in der Rückwand entdeckt. Der Karton war an derselben Stelle eingedrückt, der Fahrer hat es auf dem Lieferschein vermerkt.¶Wie geht es jetzt weiter?¶{vn} {nn} [photo] [photo] [pdf Lieferschein_{nr}.pdf]
# Vermerk auf dem Lieferschein ist da, die Versicherung der Spedition zahlt. @{kollege} bitte melden.
> Guten Tag {anrede},¶danke, mit dem Vermerk ist alles einfach: Die neue Rückwand geht morgen raus, ein Monteur baut sie am {tag} ein. Es kostet Sie nichts.¶{ich}

= Re: Ihr Besuch bei uns | Termin
> Guten Tag {anrede},¶schön, dass Sie gestern da waren! Wie besprochen habe ich die drei Varianten für Ihr Wohnzimmer gezeichnet. Variante B lässt die meiste Luft zum Fenster.¶Der Sessel bleibt bis {tag} für Sie reserviert.¶Herzliche Grüße¶{ich} [pdf Wohnzimmer_Varianten.pdf]
< Hallo {ich},¶Variante B, ohne Zweifel. Mein Mann möchte nur wissen, ob der Fernseher dann noch passt. (Er passt. Ich habe gemessen. Sagen Sie ihm bitte trotzdem, dass er passt.)¶{vn} {nn}
> Hallo {anrede},¶hiermit bestätige ich feierlich: Er passt. Mit 14 cm Luft auf jeder Seite.¶{ich}

= Datenschutz: Löschung meines Kundenkontos | 
< Sehr geehrte Damen und Herren,¶bitte löschen Sie mein Kundenkonto und alle Daten, die Sie nicht aufbewahren müssen, und bestätigen Sie mir das.¶{vn} {nn}
> Guten Tag {anrede},¶Ihr Konto ist gelöscht. Rechnungen müssen wir zehn Jahre aufbewahren, sie sind für alles andere gesperrt.¶Freundliche Grüße¶{ich}

= Muster für Bodenbelag Café Möwe | Geschäftskunde, Termin
< Moin zusammen,¶der Boden im Café liegt, jetzt können wir endlich über die Tische reden. Ich stelle mir sechs runde mit gusseisernem Fuß vor, 70 cm, Platte darf Geschichten erzählen.¶Seid ihr am {tag} in der Gegend?¶{vn} {nn} [photo]
> Moin {vn},¶alte Eichenbohlen aus einer Scheune bei Husum, mit Wurmlöchern und allem? Ich bringe am {tag} zwei Stücke mit.¶{ich}
< Wurmlöcher klingt perfekt. Kuchen steht bereit.

= Zahlungsziel und Skonto | Rechnung
< Guten Tag,¶in Ihrer Rechnung {nr} sind 14 Tage ohne Abzug angegeben. Vereinbart waren 30 Tage oder 2 % Skonto bei Zahlung binnen 10 Tagen.¶Bitte senden Sie uns eine korrigierte Rechnung.¶Mit freundlichen Grüßen¶{nn}, Buchhaltung
> Guten Tag {anrede},¶Sie haben recht, entschuldigen Sie bitte. Die korrigierte Rechnung hängt an, die Frist läuft ab heute neu.¶{ich} [pdf Rechnung_{nr}_korrigiert.pdf]
< Danke, ist angewiesen.

= Schrank für schiefe Wand gesucht | Angebot
< Hallo,¶unser Haus ist von 1784 und kennt keinen rechten Winkel. Zwischen Kamin und Fenster sind oben 112 und unten 104 cm. Traut sich da jemand heran?¶{vn} {nn} [photo]
> Hallo {anrede},¶wir lieben solche Häuser. Wir bauen den Schrank gerade und gleichen die Schräge mit einer Blende aus, die man nicht sieht. Aufmaß am {tag} um {uhr} Uhr?¶{ich}
< Gern. Achtung, die Haustür ist 1,72 m hoch. Der letzte Handwerker trug danach eine Beule.
`;

/**
 * Eleven conversations in the format of `mailsGerman`, but with their own placeholders, such as
 * `{fn}`, `{me}` and `{order}` instead of `{vn}`, `{ich}` and `{nr}`. Placeholders also occur in
 * subjects and file names, and one conversation reads properly only if `{order}` is the same
 * throughout. Headings mix labels of two companies: Damage exists only in `living`, Lieferung only
 * in `tannhof`. No heading names a kind of furniture, so the text around `{the}` has to suit any
 * piece. A heading without labels keeps its bar. Each mail must stay on one line, with ¶ for its
 * paragraphs, because the first character of a line tells who is writing.
 */
export const mailsEnglish = `
= Order {order}: one chair short | Delivery, Damage, Lieferung
< Dear team,¶our order {order} arrived this morning, thank you. We counted five chairs, though the delivery note says six.¶Could you look into it? We're having people over on {day} and someone will have to stand.¶Kind regards,¶{fn} {ln} [photo]
> Dear {fn},¶I'm sorry! The sixth chair was still in our warehouse, looking rather lonely. It will be with you before {day}, and I've added a jar of wood oil for the trouble.¶Best wishes,¶{me}
< That's quick, thank you {me}. Nobody has to stand.

= Quote for a reading room | Quote, Trade, Angebot
< Hello,¶we're refurbishing the reading room of a small library in {town} and are looking for eight armchairs and four lamps. They need to be hard-wearing and not too low, many of our readers are over seventy.¶Would you be able to quote by {day}?¶Many thanks,¶{fn} {ln}
> Hello {fn},¶what a lovely project. I'd suggest the Halden armchair with the raised seat (48 cm) in {fabric}. The quote is attached, with the charity discount already taken off.¶I can bring one over for your readers to try.¶Best wishes,¶{me} [pdf Quote_{order}.pdf]
# Libraries get the charity terms. @{colleague} please check the lead time before I promise anything.
< Dear {me},¶please do bring one, Thursday mornings are when our most critical readers are in.¶{fn}

= VAT invoice for {order} | Invoice, Rechnung
< Hi,¶could you send a VAT invoice for {order}? The one I have doesn't show the VAT number.¶Thanks,¶{fn}
> Hi {fn},¶attached. Sorry about that, the new template is fixed now.¶{me} [pdf Invoice_{order}.pdf]
< Perfect, thanks.

= Moving the delivery date | Delivery, Appointment, Lieferung
< Hello,¶the builders have found "something interesting" under the floor, so we can't take {the} on {day} after all. Could you hold on to it for three weeks?¶Apologies,¶{fn} {ln}
> Hello {fn},¶no need to apologise, old houses have their own plans. We'll store it free of charge for up to six weeks. Just write when the floor is back.¶{me}
< Thank you! For the curious: it was a well.

= Complaint about your parking sign | 
< To whom it may concern,¶the sign in front of your showroom is two inches into the pavement and I have now walked into it twice.¶Please move it.¶{fn} {ln}
> Dear {fn},¶we've moved it, and wrapped the corner in felt. If you'd like a coffee and a plaster, both are on us.¶Kind regards,¶{me}
< I did not expect a reply, let alone a kind one. Coffee accepted.

= Photoshoot in your showroom | Trade
< Hi there,¶I'm a photographer working on a book about small workshops. Would you let us shoot in the showroom one early morning in {soon}? Two people, no flash, gone before you open.¶Portfolio: https://northlight-studio.example¶Best,¶{fn} {ln}
> Hi {fn},¶we'd love that. {day} from 6 am would work, I'll let you in and make tea.¶{me}
< You're wonderful. We'll bring pastries.

= Warranty question | Ersatzteil
< Hello,¶does the ten-year warranty cover the fabric too? The seat has gone a little shiny after two years.¶{fn} {ln}
> Hello {fn},¶the warranty covers frame and springs; fabric is covered for two years. Yours has three weeks left, so let's use them: we'll re-cover the seat for you.¶{me}
< I was ready for a long argument. Thank you so much!

= Lost and found: one small sock | 
< Hello,¶after your team left yesterday we found a tiny sock with dinosaurs in the new drawer. It isn't ours, we have no children.¶Somebody may be missing it.¶{fn} {ln} [photo]
> Dear {fn},¶it belongs to our fitter's son, who helped to pack on Saturday. He says you may keep it as a warranty seal.¶{me}
< It now lives in the top drawer.

= Order {order} arrived, thank you | Delivery
< Dear all,¶{the} is in place and looks as if it had always been there. Please thank the two gentlemen who carried it round that dreadful corner without a single scratch.¶Warmly,¶{fn} {ln} [photo]
> Dear {fn},¶they're both blushing. If you have a minute, a short review would help us a lot: https://reviews.example/living-showroom¶{me}

= Lead time for twelve bar stools | Quote, Trade
< Hi,¶we open in nine weeks and our supplier has just let us down. Could you do twelve bar stools, 75 cm, in anything that survives red wine?¶{fn} {ln}, The Wandering Goat
> Hi {fn},¶seven weeks, if you say yes by {day}. Oiled oak with a vegetable-tanned seat: red wine only adds character.¶Quote attached.¶{me} [pdf Quote_{order}.pdf]
< Yes! There's a pint waiting for every one of you.

= Can this chair be saved? | Damage
< Hello,¶my grandfather's reading chair lost a fight with a removal van. Is it worth repairing, or should I let go?¶{fn} [photo] [photo]
> Hello {fn},¶please don't let go! Two joints and one spindle, that's an afternoon's work. About £140, and it will outlive us all.¶{me}
< I'm so relieved. When can I bring it in?
`;

/**
 * Five conversations for the upholstery workshop, with the placeholders of `mailsGerman`. Apart
 * from Dringend, which `tannhof` has too, their labels exist only in `anders`, so these texts suit
 * no other company. Signatures such as "Polsterei Anders" are written out and tie them to it as
 * well. The pickup begins with a mail from the colleague, so the first line after a heading isn't
 * always the customer's. The priest is greeted with fixed words instead of `{anrede}`, because his
 * signature already sets the title; change both together. Braces without a dollar sign are plain
 * text here, while a backtick would end the string.
 */
export const mailsWorkshop = `
= Kostenvoranschlag Esszimmerstühle | Kostenvoranschlag
< Guten Tag,¶wir haben sechs Esszimmerstühle aus den Siebzigern, deren Polster durchgesessen sind. Was würde ein neuer Bezug in Wolle ungefähr kosten?¶Freundliche Grüße¶{vn} {nn} [photo]
> Guten Tag {anrede},¶schöne Stühle! Pro Stück rechnen wir mit 95 € Arbeit und etwa 40 € Stoff. Bringen Sie gern erst einmal einen mit, dann zeige ich Ihnen Muster.¶{ich}, Polsterei Anders
< Danke, ich komme am {tag} mit Stuhl Nummer eins.

= Theater Lübeck: 42 Klappsitze | Kostenvoranschlag, Dringend
< Liebe Polsterei,¶im zweiten Rang sind 42 Sitze so durchgesessen, dass man das Stück nur noch im Stehen genießt. In der Sommerpause hätten wir sechs Wochen Zeit.¶Können Sie sich das ansehen?¶{vn} {nn}, Technische Leitung [photo]
> Guten Tag {anrede},¶sehr gern. Ich komme am {tag} um {uhr} Uhr vorbei und bringe schwer entflammbaren Samt mit, das verlangt die Versammlungsstätte.¶{ich}
# Brandschutz-Zertifikat vom Stoff anfordern! @{kollege}
< Wunderbar. Karten für die Premiere liegen für Sie an der Kasse.

= Abholung Chaiselongue | Abholung
> Guten Tag {anrede},¶Ihre Chaiselongue ist fertig und sieht hinreißend aus. Abholen können Sie sie täglich bis 17 Uhr, oder wir bringen sie am {tag}.¶{ich} [photo] [pdf Rechnung_{nr}.pdf]
< Liebe Polsterei,¶sie ist kaum wiederzuerkennen! Bitte bringen Sie sie, mein Auto ist kleiner als meine Begeisterung.¶{vn} {nn}

= Leder oder Kunstleder? | Stoffmuster
< Hallo,¶für unser Wohnmobil suchen wir einen Bezug, der Sand, Kinder und Sonnenmilch aushält. Leder oder Kunstleder?¶{vn} {nn}
> Hallo {anrede},¶weder noch: Nehmen Sie Acrylgewebe aus dem Bootsbau. Es trocknet schnell, bleicht nicht aus und klebt im Sommer nicht.¶Drei Muster sind unterwegs.¶{ich}
< Die Sonnenmilch-Probe ist bestanden, wir nehmen das blaue!

= Beichtstuhl der Marienkirche | Kostenvoranschlag
< Grüß Gott,¶das Kniekissen in unserem Beichtstuhl ist nach 60 Jahren am Ende. Es ist 48 × 22 cm groß und sollte nicht zu bequem werden.¶Pfarrer {nn}
> Guten Tag Herr Pfarrer,¶wir wählen einen festen Schaum, der zur Kürze anhält. 55 €, fertig bis {tag}.¶{ich}
< So sei es.
`;
