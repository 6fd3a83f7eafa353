/**
 * Turns comma-separated text into arrays while the module loads and exports them as pools of names
 * and streets in German and English. Wrapped template text works because the pattern takes all
 * white space around a comma, line breaks and indentation included, and `trim` clears both ends.
 * Spaces inside an entry survive, so "Thi Mai" stays one name. A comma after the last entry would
 * add an empty string to the list. Towns are written as pairs instead, which keeps each postcode
 * with its own town.
 */
const split = (text: string) => text.trim().split(/\s*,\s*/);

/**
 * First names are separated by gender, while `last` serves both. Entries keep their umlauts, ß and
 * letters such as those in "Çelik" and "Yıldırım", so plain ASCII text made from a name needs its
 * own conversion. Stripping accents after Unicode decomposition is not enough for that: "ö"
 * becomes "o", but "ß" and the dotless "ı" have no decomposition and remain.
 */
export const germanNames = {
  female:
    split(`Annika, Birte, Charlotte, Dilara, Elif, Emilia, Frauke, Gesa, Hanna, Ilse, Ines, Johanna, Katharina, Lotte,
    Magdalena, Marlene, Miriam, Nadine, Nina, Olga, Paula, Petra, Renate, Ronja, Sarah, Silke, Stefanie, Susanne, Theresa,
    Ulrike, Vera, Wiebke, Zeynep, Agnieszka, Leyla, Thi Mai, Ewa, Anke, Carolin, Doris`),
  male: split(`Ahmet, Andreas, Arne, Bastian, Bernd, Christoph, Daniel, Dirk, Enno, Fabian, Florian, Georg, Hannes, Hans-Peter, Ivan,
    Jannik, Jens, Karsten, Kevin, Lars, Leon, Lukas, Marco, Matthias, Moritz, Nikolas, Ole, Piotr, Rainer, Robert, Sebastian,
    Stefan, Thilo, Tobias, Umut, Volker, Wolfgang, Yannick, Amir, Giovanni`),
  last: split(`Ahrens, Albrecht, Arslan, Bauer, Behrens, Bergmann, Bielefeldt, Böttcher, Brinkmann, Carstens, Çelik, Dahlke, Dietrich,
    Eggers, Engelhardt, Falk, Fischer, Friedrichsen, Gerlach, Görlitz, Grabowski, Gruber, Hagedorn, Hartmann, Heitmann, Herzog,
    Hinrichs, Hoffmann, Ivanova, Jacobsen, Janssen, Kaiser, Kaya, Keller, Kessler, Kowalski, Krämer, Kühn, Lange, Lehmann,
    Löffler, Ludwig, Lüders, Mahler, Marquardt, Meißner, Menzel, Möller, Mühlbauer, Neumann, Nguyen, Niemeyer, Nissen, Oltmanns,
    Ott, Paulsen, Peschke, Pfeiffer, Quandt, Reimers, Reuter, Richter, Röhl, Sander, Schlüter, Schreiber, Schröder, Schwarz,
    Seidel, Sommer, Stadler, Steffens, Strauß, Tietjen, Timm, Trautmann, Uhlig, Ulrich, Vogel, Voigt, Wagner, Wendt, Westphal,
    Wieland, Winkler, Wolff, Yıldırım, Zander, Zimmermann, Zöllner`),
};

/**
 * Has the same three keys as the German lists, so code can pick either object and read it in the
 * same way. The two sets overlap: "Charlotte", "Daniel" and "Robert" are in both, so a first name
 * alone does not tell the language.
 */
export const englishNames = {
  female:
    split(`Abigail, Alice, Ayesha, Bethan, Charlotte, Chloe, Eleanor, Emma, Fiona, Freya, Grace, Harriet, Imogen, Jasmine,
    Kirsty, Lucy, Maya, Niamh, Olivia, Poppy, Rebecca, Rosie, Siobhan, Tamsin, Yetunde, Zara`),
  male: split(`Adam, Alistair, Angus, Ben, Charlie, Connor, Daniel, Ewan, Gareth, George, Harry, Hassan, Jack, James, Kwame, Liam, Marcus,
    Nathan, Owen, Patrick, Ravi, Robert, Samuel, Stephen, Theo, Will`),
  last: split(`Abbott, Adeyemi, Ashworth, Barker, Bennett, Blackwood, Campbell, Carter, Clarke, Cooper, Davies, Doyle, Edwards, Ellis,
    Fletcher, Foster, Gallagher, Gill, Hughes, Hussain, Ingram, Jenkins, Kaur, Kelly, Lawson, Marsh, McBride, Morgan, Murray,
    Nash, O'Connor, Osborne, Parker, Patel, Pritchard, Quinn, Reid, Rowe, Sharma, Shaw, Sinclair, Sutton, Thompson, Turner,
    Underhill, Vaughan, Walsh, Webb, Whitfield, Young`),
};

/** Postcode and town. */
export const germanTowns: [string, string][] = [
  ['22765', 'Hamburg'],
  ['04229', 'Leipzig'],
  ['20357', 'Hamburg'],
  ['21335', 'Lüneburg'],
  ['24103', 'Kiel'],
  ['28203', 'Bremen'],
  ['04107', 'Leipzig'],
  ['10437', 'Berlin'],
  ['23552', 'Lübeck'],
  ['30161', 'Hannover'],
  ['06108', 'Halle'],
  ['25813', 'Husum'],
  ['22303', 'Hamburg'],
  ['01099', 'Dresden'],
  ['19053', 'Schwerin'],
  ['26122', 'Oldenburg'],
  ['07743', 'Jena'],
  ['18055', 'Rostock'],
];
/**
 * Street names only, without house number or town, and in no way tied to an entry of
 * `germanTowns`.
 */
export const germanStreets =
  split(`Ahornweg, Am Alten Hafen, Amselstieg, Bahnhofstraße, Birkenallee, Deichstraße, Eppendorfer Weg, Fischmarkt,
  Gartenstraße, Hopfengasse, Karl-Heine-Straße, Kastanienallee, Kirchplatz, Lindenstraße, Marktstraße, Mühlenweg, Nordwall, Osterstraße,
  Ringstraße, Rosenweg, Schulterblatt, Südvorstadt, Uferweg, Wiesengrund`);

/**
 * Postcode first and town second, as in `germanTowns`. The space belongs to the postcode, so "N16
 * 8JN" is one string. "London" occurs twice with different postcodes, which makes the town useless
 * as a unique key.
 */
export const englishTowns: [string, string][] = [
  ['N16 8JN', 'London'],
  ['BS6 5TN', 'Bristol'],
  ['M20 6WD', 'Manchester'],
  ['EH3 5AA', 'Edinburgh'],
  ['SE15 4QL', 'London'],
  ['OX4 1DY', 'Oxford'],
  ['BN1 4ZE', 'Brighton'],
  ['CF11 9LJ', 'Cardiff'],
  ['LS6 2AB', 'Leeds'],
  ['NR2 3RT', 'Norwich'],
];
/**
 * The line break after "Harbour View," is part of the separator, so the next entry is "Kings Mews"
 * without leading spaces.
 */
export const englishStreets =
  split(`Abbey Lane, Beech Grove, Canal Walk, Church Row, Elm Park Road, Foundry Street, Garden Terrace, Harbour View,
  Kings Mews, Mill Lane, Orchard Close, Queens Road, Station Approach, The Crescent, Victoria Street, Willow Way`);
