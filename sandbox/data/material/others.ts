/** Messages for the spam folder, with a subject for mails. */
export const spam: { subject: string; text: string }[] = [
  {
    subject: 'Your website is INVISIBLE on page 1',
    text: 'Hello Sir/Madam, we can bring you on the FIRST page in 30 days. 100 % guarantee, only $99. Reply YES for free audit!',
  },
  {
    subject: 'Paket konnte nicht zugestellt werden',
    text: 'Ihr Paket wartet. Bezahlen Sie 1,99 EUR Zollgebühr: http://paket-zoll-info.example/track?id=88213',
  },
  {
    subject: 'Re: Re: Investment opportunity',
    text: 'Dear friend, I am contacting you in strict confidence about 14.5 million held by a bank in my country.',
  },
  {
    subject: 'Rolex, Breitling u.v.m. -85%',
    text: 'Nur heute!! Luxusuhren direkt vom Lager, diskreter Versand. Klicken Sie hier.',
  },
  {
    subject: 'LED panels factory price',
    text: 'Dear buyer, this is Amy from bright lighting factory. We produce LED panel 600x600, MOQ 100 pcs. Can I send you the catalogue?',
  },
  {
    subject: 'Ihr Konto wurde gesperrt',
    text: 'Wir haben ungewöhnliche Aktivitäten festgestellt. Bestätigen Sie Ihre Daten innerhalb von 24 Stunden.',
  },
  {
    subject: 'Congratulations!!! You won',
    text: 'You are the lucky winner of a new phone. Claim it now, only 3 left 🎁🎁🎁',
  },
  {
    subject: 'Google-Bewertungen kaufen',
    text: '50 echte 5-Sterne-Bewertungen in 7 Tagen. Rabatt für Neukunden, Zahlung per Krypto.',
  },
  { subject: 'Crypto Signals VIP', text: 'Join our group, 97 % win rate, yesterday +340 % 🚀🚀 Only today free' },
  {
    subject: 'Guest post request',
    text: 'Hi, I loved your article! Can we place a casino link on your blog? We pay $40 by PayPal.',
  },
  {
    subject: 'Büroreinigung zum Sparpreis',
    text: 'Sehr geehrter Geschäftsführer, wir reinigen ab 9,90 €/Std. ohne Vertrag. Rufen Sie JETZT an.',
  },
  {
    subject: 'Kredit ohne Schufa',
    text: 'Sofort 50.000 € aufs Konto, ohne Prüfung, ohne Papierkram. Antworten Sie mit KREDIT.',
  },
];

/** Notes that fit to every conversation. */
export const notes = {
  de: [
    '@{kollege} übernimmst du? Ich bin ab 15 Uhr im Lager.',
    'Hat gerade angerufen, ist sehr freundlich, aber schwerhörig. Lieber schreiben.',
    'Kundennummer war doppelt angelegt, habe beide zusammengeführt.',
    'Bitte keinen Rabatt mehr geben, wir sind schon bei 12 %.',
    'Rückruf erledigt, wartet auf die Bestätigung ihres Mannes 🙂',
    '@{kollege} Maße liegen im Auftrag {nr}, bitte noch mal gegenrechnen.',
    'Achtung, im Treppenhaus hängt ein Kronleuchter. Monteure informiert.',
    'Möchte nur von {kollege} beraten werden.',
    'Liefersperre bis zur Anzahlung. Geld ist laut Buchhaltung unterwegs.',
    'Tipp für die Montage: Schlüssel hat der Hausmeister, Tel. 0170 5550 199',
  ],
  en: [
    '@{colleague} could you take this one? I am in the warehouse from three.',
    'Rang just now, prefers text messages during the day.',
    'No further discount please, we are at 12 % already.',
    'Two accounts merged, the old order numbers still work.',
    '@{colleague} the measurements are in {order}, please double-check the depth.',
    'Careful with the dog. Friendly, but he likes shoelaces.',
    'Waiting for the landlord to approve the lift booking.',
    'Lovely customer, third order this year.',
  ],
};

/** Short everyday talks, of which the very long conversations with business customers are made. */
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
