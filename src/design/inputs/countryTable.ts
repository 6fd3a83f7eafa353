/**
 * All countries: two-letter code, calling codes, and names in English, German, French and Spanish. Taken from the list
 * "world-countries" 5.1 under the Open Database License. The package itself is thirty times as large, because it contains
 * much more data.
 */
export const COUNTRY_TABLE = `
AW; 297; Aruba; Aruba; Aruba; Aruba
AF; 93; Afghanistan; Afghanistan; Afghanistan; Afganistán
AO; 244; Angola; Angola; Angola; Angola
AI; 1264; Anguilla; Anguilla; Anguilla; Anguilla
AX; 35818; Åland Islands; Åland; Ahvenanmaa; Alandia
AL; 355; Albania; Albanien; Albanie; Albania
AD; 376; Andorra; Andorra; Andorre; Andorra
AE; 971; United Arab Emirates; Vereinigte Arabische Emirate; Émirats arabes unis; Emiratos Árabes Unidos
AR; 54; Argentina; Argentinien; Argentine; Argentina
AM; 374; Armenia; Armenien; Arménie; Armenia
AS; 1684; American Samoa; Amerikanisch-Samoa; Samoa américaines; Samoa Americana
AQ;; Antarctica; Antarktis; Antarctique; Antártida
TF; 262; French Southern and Antarctic Lands; Französische Süd- und Antarktisgebiete; Terres australes et antarctiques françaises; Tierras Australes y Antárticas Francesas
AG; 1268; Antigua and Barbuda; Antigua und Barbuda; Antigua-et-Barbuda; Antigua y Barbuda
AU; 61; Australia; Australien; Australie; Australia
AT; 43; Austria; Österreich; Autriche; Austria
AZ; 994; Azerbaijan; Aserbaidschan; Azerbaïdjan; Azerbaiyán
BI; 257; Burundi; Burundi; Burundi; Burundi
BE; 32; Belgium; Belgien; Belgique; Bélgica
BJ; 229; Benin; Benin; Bénin; Benín
BF; 226; Burkina Faso; Burkina Faso; Burkina Faso; Burkina Faso
BD; 880; Bangladesh; Bangladesch; Bangladesh; Bangladesh
BG; 359; Bulgaria; Bulgarien; Bulgarie; Bulgaria
BH; 973; Bahrain; Bahrain; Bahreïn; Bahrein
BS; 1242; Bahamas; Bahamas; Bahamas; Bahamas
BA; 387; Bosnia and Herzegovina; Bosnien und Herzegowina; Bosnie-Herzégovine; Bosnia y Herzegovina
BL; 590; Saint Barthélemy; Saint-Barthélemy; Saint-Barthélemy; San Bartolomé
SH; 290 247; Saint Helena, Ascension and Tristan da Cunha; St. Helena, Ascension und Tristan da Cunha; Sainte-Hélène, Ascension et Tristan da Cunha; Santa Elena, Ascensión y Tristán de Acuña
BY; 375; Belarus; Belarus; Biélorussie; Bielorrusia
BZ; 501; Belize; Belize; Belize; Belice
BM; 1441; Bermuda; Bermuda; Bermudes; Bermudas
BO; 591; Bolivia; Bolivien; Bolivie; Bolivia
BQ; 599; Caribbean Netherlands; Karibische Niederlande; Pays-Bas caribéens; Caribe Neerlandés
BR; 55; Brazil; Brasilien; Brésil; Brasil
BB; 1246; Barbados; Barbados; Barbade; Barbados
BN; 673; Brunei; Brunei; Brunei; Brunei
BT; 975; Bhutan; Bhutan; Bhoutan; Bután
BV; 47; Bouvet Island; Bouvetinsel; Île Bouvet; Isla Bouvet
BW; 267; Botswana; Botswana; Botswana; Botswana
CF; 236; Central African Republic; Zentralafrikanische Republik; République centrafricaine; República Centroafricana
CA; 1; Canada; Kanada; Canada; Canadá
CC; 61; Cocos (Keeling) Islands; Kokosinseln; Îles Cocos; Islas Cocos o Islas Keeling
CH; 41; Switzerland; Schweiz; Suisse; Suiza
CL; 56; Chile; Chile; Chili; Chile
CN; 86; China; China; Chine; China
CI; 225; Ivory Coast; Côte d'Ivoire; Côte d'Ivoire; Costa de Marfil
CM; 237; Cameroon; Kamerun; Cameroun; Camerún
CD; 243; DR Congo; Kongo (Dem. Rep.); Congo (Rép. dém.); Congo (Rep. Dem.)
CG; 242; Republic of the Congo; Kongo; Congo; Congo
CK; 682; Cook Islands; Cookinseln; Îles Cook; Islas Cook
CO; 57; Colombia; Kolumbien; Colombie; Colombia
KM; 269; Comoros; Komoren; Comores; Comoras
CV; 238; Cape Verde; Kap Verde; Îles du Cap-Vert; Cabo Verde
CR; 506; Costa Rica; Costa Rica; Costa Rica; Costa Rica
CU; 53; Cuba; Kuba; Cuba; Cuba
CW; 599; Curaçao; Curaçao; Curaçao; Curazao
CX; 61; Christmas Island; Weihnachtsinsel; Île Christmas; Isla de Navidad
KY; 1345; Cayman Islands; Kaimaninseln; Îles Caïmans; Islas Caimán
CY; 357; Cyprus; Zypern; Chypre; Chipre
CZ; 420; Czechia; Tschechien; Tchéquie; Chequia
DE; 49; Germany; Deutschland; Allemagne; Alemania
DJ; 253; Djibouti; Dschibuti; Djibouti; Djibouti
DM; 1767; Dominica; Dominica; Dominique; Dominica
DK; 45; Denmark; Dänemark; Danemark; Dinamarca
DO; 1809 1829 1849; Dominican Republic; Dominikanische Republik; République dominicaine; República Dominicana
DZ; 213; Algeria; Algerien; Algérie; Argelia
EC; 593; Ecuador; Ecuador; Équateur; Ecuador
EG; 20; Egypt; Ägypten; Égypte; Egipto
ER; 291; Eritrea; Eritrea; Érythrée; Eritrea
EH; 2125288 2125289; Western Sahara; Westsahara; Sahara Occidental; Sahara Occidental
ES; 34; Spain; Spanien; Espagne; España
EE; 372; Estonia; Estland; Estonie; Estonia
ET; 251; Ethiopia; Äthiopien; Éthiopie; Etiopía
FI; 358; Finland; Finnland; Finlande; Finlandia
FJ; 679; Fiji; Fidschi; Fidji; Fiyi
FK; 500; Falkland Islands; Falklandinseln; Îles Malouines; Islas Malvinas
FR; 33; France; Frankreich; France; Francia
FO; 298; Faroe Islands; Färöer-Inseln; Îles Féroé; Islas Faroe
FM; 691; Micronesia; Mikronesien; Micronésie; Micronesia
GA; 241; Gabon; Gabun; Gabon; Gabón
GB; 44; United Kingdom; Vereinigtes Königreich; Royaume-Uni; Reino Unido
GE; 995; Georgia; Georgien; Géorgie; Georgia
GG; 44; Guernsey; Guernsey; Guernesey; Guernsey
GH; 233; Ghana; Ghana; Ghana; Ghana
GI; 350; Gibraltar; Gibraltar; Gibraltar; Gibraltar
GN; 224; Guinea; Guinea; Guinée; Guinea
GP; 590; Guadeloupe; Guadeloupe; Guadeloupe; Guadalupe
GM; 220; Gambia; Gambia; Gambie; Gambia
GW; 245; Guinea-Bissau; Guinea-Bissau; Guinée-Bissau; Guinea-Bisáu
GQ; 240; Equatorial Guinea; Äquatorialguinea; Guinée équatoriale; Guinea Ecuatorial
GR; 30; Greece; Griechenland; Grèce; Grecia
GD; 1473; Grenada; Grenada; Grenade; Grenada
GL; 299; Greenland; Grönland; Groenland; Groenlandia
GT; 502; Guatemala; Guatemala; Guatemala; Guatemala
GF; 594; French Guiana; Französisch-Guayana; Guyane; Guayana Francesa
GU; 1671; Guam; Guam; Guam; Guam
GY; 592; Guyana; Guyana; Guyana; Guyana
HK; 852; Hong Kong; Hongkong; Hong Kong; Hong Kong
HM;; Heard Island and McDonald Islands; Heard und die McDonaldinseln; Îles Heard-et-MacDonald; Islas Heard y McDonald
HN; 504; Honduras; Honduras; Honduras; Honduras
HR; 385; Croatia; Kroatien; Croatie; Croacia
HT; 509; Haiti; Haiti; Haïti; Haití
HU; 36; Hungary; Ungarn; Hongrie; Hungría
ID; 62; Indonesia; Indonesien; Indonésie; Indonesia
IM; 44; Isle of Man; Insel Man; Île de Man; Isla de Man
IN; 91; India; Indien; Inde; India
IO; 246; British Indian Ocean Territory; Britisches Territorium im Indischen Ozean; Territoire britannique de l'océan Indien; Territorio Británico del Océano Índico
IE; 353; Ireland; Irland; Irlande; Irlanda
IR; 98; Iran; Iran; Iran; Iran
IQ; 964; Iraq; Irak; Irak; Irak
IS; 354; Iceland; Island; Islande; Islandia
IL; 972; Israel; Israel; Israël; Israel
IT; 39; Italy; Italien; Italie; Italia
JM; 1876; Jamaica; Jamaika; Jamaïque; Jamaica
JE; 44; Jersey; Jersey; Jersey; Jersey
JO; 962; Jordan; Jordanien; Jordanie; Jordania
JP; 81; Japan; Japan; Japon; Japón
KZ; 7; Kazakhstan; Kasachstan; Kazakhstan; Kazajistán
KE; 254; Kenya; Kenia; Kenya; Kenia
KG; 996; Kyrgyzstan; Kirgisistan; Kirghizistan; Kirguizistán
KH; 855; Cambodia; Kambodscha; Cambodge; Camboya
KI; 686; Kiribati; Kiribati; Kiribati; Kiribati
KN; 1869; Saint Kitts and Nevis; St. Kitts und Nevis; Saint-Christophe-et-Niévès; San Cristóbal y Nieves
KR; 82; South Korea; Südkorea; Corée du Sud; Corea del Sur
XK; 383; Kosovo; Kosovo; Kosovo; Kosovo
KW; 965; Kuwait; Kuwait; Koweït; Kuwait
LA; 856; Laos; Laos; Laos; Laos
LB; 961; Lebanon; Libanon; Liban; Líbano
LR; 231; Liberia; Liberia; Liberia; Liberia
LY; 218; Libya; Libyen; Libye; Libia
LC; 1758; Saint Lucia; St. Lucia; Sainte-Lucie; Santa Lucía
LI; 423; Liechtenstein; Liechtenstein; Liechtenstein; Liechtenstein
LK; 94; Sri Lanka; Sri Lanka; Sri Lanka; Sri Lanka
LS; 266; Lesotho; Lesotho; Lesotho; Lesotho
LT; 370; Lithuania; Litauen; Lituanie; Lituania
LU; 352; Luxembourg; Luxemburg; Luxembourg; Luxemburgo
LV; 371; Latvia; Lettland; Lettonie; Letonia
MO; 853; Macau; Macao; Macao; Macao
MF; 590; Saint Martin; Saint-Martin; Saint-Martin; Saint Martin
MA; 212; Morocco; Marokko; Maroc; Marruecos
MC; 377; Monaco; Monaco; Monaco; Mónaco
MD; 373; Moldova; Moldawien; Moldavie; Moldavia
MG; 261; Madagascar; Madagaskar; Madagascar; Madagascar
MV; 960; Maldives; Malediven; Maldives; Maldivas
MX; 52; Mexico; Mexiko; Mexique; México
MH; 692; Marshall Islands; Marshallinseln; Îles Marshall; Islas Marshall
MK; 389; North Macedonia; Nordmazedonien; Macédoine du Nord; Macedonia del Norte
ML; 223; Mali; Mali; Mali; Mali
MT; 356; Malta; Malta; Malte; Malta
MM; 95; Myanmar; Myanmar; Birmanie; Myanmar
ME; 382; Montenegro; Montenegro; Monténégro; Montenegro
MN; 976; Mongolia; Mongolei; Mongolie; Mongolia
MP; 1670; Northern Mariana Islands; Nördliche Marianen; Îles Mariannes du Nord; Islas Marianas del Norte
MZ; 258; Mozambique; Mosambik; Mozambique; Mozambique
MR; 222; Mauritania; Mauretanien; Mauritanie; Mauritania
MS; 1664; Montserrat; Montserrat; Montserrat; Montserrat
MQ; 596; Martinique; Martinique; Martinique; Martinica
MU; 230; Mauritius; Mauritius; Île Maurice; Mauricio
MW; 265; Malawi; Malawi; Malawi; Malawi
MY; 60; Malaysia; Malaysia; Malaisie; Malasia
YT; 262; Mayotte; Mayotte; Mayotte; Mayotte
NA; 264; Namibia; Namibia; Namibie; Namibia
NC; 687; New Caledonia; Neukaledonien; Nouvelle-Calédonie; Nueva Caledonia
NE; 227; Niger; Niger; Niger; Níger
NF; 672; Norfolk Island; Norfolkinsel; Île Norfolk; Isla de Norfolk
NG; 234; Nigeria; Nigeria; Nigéria; Nigeria
NI; 505; Nicaragua; Nicaragua; Nicaragua; Nicaragua
NU; 683; Niue; Niue; Niue; Niue
NL; 31; Netherlands; Niederlande; Pays-Bas; Países Bajos
NO; 47; Norway; Norwegen; Norvège; Noruega
NP; 977; Nepal; Nepal; Népal; Nepal
NR; 674; Nauru; Nauru; Nauru; Nauru
NZ; 64; New Zealand; Neuseeland; Nouvelle-Zélande; Nueva Zelanda
OM; 968; Oman; Oman; Oman; Omán
PK; 92; Pakistan; Pakistan; Pakistan; Pakistán
PA; 507; Panama; Panama; Panama; Panamá
PN; 64; Pitcairn Islands; Pitcairninseln; Îles Pitcairn; Islas Pitcairn
PE; 51; Peru; Peru; Pérou; Perú
PH; 63; Philippines; Philippinen; Philippines; Filipinas
PW; 680; Palau; Palau; Palaos (Palau); Palau
PG; 675; Papua New Guinea; Papua-Neuguinea; Papouasie-Nouvelle-Guinée; Papúa Nueva Guinea
PL; 48; Poland; Polen; Pologne; Polonia
PR; 1787 1939; Puerto Rico; Puerto Rico; Porto Rico; Puerto Rico
KP; 850; North Korea; Nordkorea; Corée du Nord; Corea del Norte
PT; 351; Portugal; Portugal; Portugal; Portugal
PY; 595; Paraguay; Paraguay; Paraguay; Paraguay
PS; 970; Palestine; Palästina; Palestine; Palestina
PF; 689; French Polynesia; Französisch-Polynesien; Polynésie française; Polinesia Francesa
QA; 974; Qatar; Katar; Qatar; Catar
RE; 262; Réunion; Réunion; Réunion; Reunión
RO; 40; Romania; Rumänien; Roumanie; Rumania
RU; 7; Russia; Russland; Russie; Rusia
RW; 250; Rwanda; Ruanda; Rwanda; Ruanda
SA; 966; Saudi Arabia; Saudi-Arabien; Arabie Saoudite; Arabia Saudí
SD; 249; Sudan; Sudan; Soudan; Sudán
SN; 221; Senegal; Senegal; Sénégal; Senegal
SG; 65; Singapore; Singapur; Singapour; Singapur
GS; 500; South Georgia; Südgeorgien und die Südlichen Sandwichinseln; Géorgie du Sud-et-les Îles Sandwich du Sud; Islas Georgias del Sur y Sandwich del Sur
SJ; 4779; Svalbard and Jan Mayen; Spitzbergen und Jan Mayen; Svalbard et Jan Mayen; Islas Svalbard y Jan Mayen
SB; 677; Solomon Islands; Salomonen; Îles Salomon; Islas Salomón
SL; 232; Sierra Leone; Sierra Leone; Sierra Leone; Sierra Leone
SV; 503; El Salvador; El Salvador; Salvador; El Salvador
SM; 378; San Marino; San Marino; Saint-Marin; San Marino
SO; 252; Somalia; Somalia; Somalie; Somalia
PM; 508; Saint Pierre and Miquelon; St. Pierre und Miquelon; Saint-Pierre-et-Miquelon; San Pedro y Miquelón
RS; 381; Serbia; Serbien; Serbie; Serbia
SS; 211; South Sudan; Südsudan; Soudan du Sud; Sudán del Sur
ST; 239; São Tomé and Príncipe; São Tomé und Príncipe; São Tomé et Príncipe; Santo Tomé y Príncipe
SR; 597; Suriname; Suriname; Surinam; Surinam
SK; 421; Slovakia; Slowakei; Slovaquie; Eslovaquia
SI; 386; Slovenia; Slowenien; Slovénie; Eslovenia
SE; 46; Sweden; Schweden; Suède; Suecia
SZ; 268; Eswatini; Swasiland; Swaziland; Suazilandia
SX; 1721; Sint Maarten; Sint Maarten; Saint-Martin; Sint Maarten
SC; 248; Seychelles; Seychellen; Seychelles; Seychelles
SY; 963; Syria; Syrien; Syrie; Siria
TC; 1649; Turks and Caicos Islands; Turks-und Caicosinseln; Îles Turques-et-Caïques; Islas Turks y Caicos
TD; 235; Chad; Tschad; Tchad; Chad
TG; 228; Togo; Togo; Togo; Togo
TH; 66; Thailand; Thailand; Thaïlande; Tailandia
TJ; 992; Tajikistan; Tadschikistan; Tadjikistan; Tayikistán
TK; 690; Tokelau; Tokelau; Tokelau; Islas Tokelau
TM; 993; Turkmenistan; Turkmenistan; Turkménistan; Turkmenistán
TL; 670; Timor-Leste; Osttimor; Timor oriental; Timor Oriental
TO; 676; Tonga; Tonga; Tonga; Tonga
TT; 1868; Trinidad and Tobago; Trinidad und Tobago; Trinité-et-Tobago; Trinidad y Tobago
TN; 216; Tunisia; Tunesien; Tunisie; Túnez
TR; 90; Türkiye; Türkei; Turquie; Turquía
TV; 688; Tuvalu; Tuvalu; Tuvalu; Tuvalu
TW; 886; Taiwan; Taiwan; Taïwan; Taiwán
TZ; 255; Tanzania; Tansania; Tanzanie; Tanzania
UG; 256; Uganda; Uganda; Ouganda; Uganda
UA; 380; Ukraine; Ukraine; Ukraine; Ucrania
UM; 1; United States Minor Outlying Islands; Kleinere Inselbesitzungen der Vereinigten Staaten; Îles mineures éloignées des États-Unis; Islas Ultramarinas Menores de Estados Unidos
UY; 598; Uruguay; Uruguay; Uruguay; Uruguay
US; 1; United States; Vereinigte Staaten; États-Unis; Estados Unidos
UZ; 998; Uzbekistan; Usbekistan; Ouzbékistan; Uzbekistán
VA; 3906698 379; Vatican City; Vatikanstadt; Cité du Vatican; Ciudad del Vaticano
VC; 1784; Saint Vincent and the Grenadines; St. Vincent und die Grenadinen; Saint-Vincent-et-les-Grenadines; San Vicente y Granadinas
VE; 58; Venezuela; Venezuela; Venezuela; Venezuela
VG; 1284; British Virgin Islands; Britische Jungferninseln; Îles Vierges britanniques; Islas Vírgenes del Reino Unido
VI; 1340; United States Virgin Islands; Amerikanische Jungferninseln; Îles Vierges des États-Unis; Islas Vírgenes de los Estados Unidos
VN; 84; Vietnam; Vietnam; Viêt Nam; Vietnam
VU; 678; Vanuatu; Vanuatu; Vanuatu; Vanuatu
WF; 681; Wallis and Futuna; Wallis und Futuna; Wallis-et-Futuna; Wallis y Futuna
WS; 685; Samoa; Samoa; Samoa; Samoa
YE; 967; Yemen; Jemen; Yémen; Yemen
ZA; 27; South Africa; Südafrika; Afrique du Sud; Sudáfrica
ZM; 260; Zambia; Sambia; Zambie; Zambia
ZW; 263; Zimbabwe; Simbabwe; Zimbabwe; Zimbabue
`;
