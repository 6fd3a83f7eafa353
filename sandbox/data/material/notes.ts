/** Notes that fit every conversation. */
export const notes = {
  de: [
    '@{kollege} übernimmst du? Ich bin ab 15 Uhr im Lager.',
    'Hat gerade angerufen, ist sehr freundlich, aber schwerhörig. Lieber schreiben.',
    'Kundennummer war doppelt angelegt, habe beide zusammengeführt.',
    'Bitte keinen Rabatt mehr geben, wir sind schon bei 12 %.',
    'Rückruf erledigt, die Bestätigung kommt bis Freitag 🙂',
    '@{kollege} Maße liegen im Auftrag {nr}, bitte noch mal gegenrechnen.',
    'Achtung, im Treppenhaus hängt ein Kronleuchter. Monteure informiert.',
    'Möchte nur von {kollege} beraten werden.',
    'Liefersperre bis zur Anzahlung. Geld ist laut Buchhaltung unterwegs.',
    'Tipp für die Montage: Schlüssel hat der Hausmeister, Tel. 0171 3920099',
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
