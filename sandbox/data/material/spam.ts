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
