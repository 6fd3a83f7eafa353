/** The workflows of each company. `isManual`: members can start it for a customer. */
export const workflows = {
  tannhof: [
    { name: 'Willkommen im Newsletter', isManual: false },
    { name: 'Lieferung ankündigen', isManual: true },
    { name: 'An offenes Angebot erinnern', isManual: true },
    { name: 'Pflegetipps nach dem Kauf', isManual: true },
    { name: 'Um eine Bewertung bitten', isManual: true },
    { name: 'Stoffmuster nachfassen', isManual: true },
    { name: 'Beratungstermin bestätigen', isManual: true },
    { name: 'Geburtstagsgruß', isManual: false },
  ],
  living: [
    { name: 'Newsletter welcome', isManual: false },
    { name: 'Announce a delivery', isManual: true },
    { name: 'Remind of an open quote', isManual: true },
    { name: 'Care tips after the purchase', isManual: true },
    { name: 'Ask for a review', isManual: true },
    { name: 'Birthday greeting', isManual: false },
  ],
  anders: [
    { name: 'Eingang einer Anfrage bestätigen', isManual: false },
    { name: 'An den Kostenvoranschlag erinnern', isManual: true },
    { name: 'Geliehene Stoffmuster zurückbitten', isManual: true },
    { name: 'Abholung ankündigen', isManual: true },
    { name: 'Lederpflege nach einem Jahr', isManual: true },
    { name: 'Weihnachtsgruß', isManual: false },
  ],
};
