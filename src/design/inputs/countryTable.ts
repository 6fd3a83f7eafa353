/**
 * All countries: two-letter code, whether it is an independent state, calling codes, and names in English, German,
 * French and Spanish. Taken from the list "world-countries" 5.1 under the Open Database License. The package itself is
 * thirty times as large, because it contains much more data.
 */
export const COUNTRY_TABLE = `
AW; part; 297; Aruba; Aruba; Aruba; Aruba
AF; state; 93; Afghanistan; Afghanistan; Afghanistan; Afganistán
AO; state; 244; Angola; Angola; Angola; Angola
AI; part; 1264; Anguilla; Anguilla; Anguilla; Anguilla
AX; part; 35818; Åland Islands; Åland; Ahvenanmaa; Alandia
AL; state; 355; Albania; Albanien; Albanie; Albania
AD; state; 376; Andorra; Andorra; Andorre; Andorra
AE; state; 971; United Arab Emirates; Vereinigte Arabische Emirate; Émirats arabes unis; Emiratos Árabes Unidos
AR; state; 54; Argentina; Argentinien; Argentine; Argentina
AM; state; 374; Armenia; Armenien; Arménie; Armenia
AS; part; 1684; American Samoa; Amerikanisch-Samoa; Samoa américaines; Samoa Americana
AQ; part;; Antarctica; Antarktis; Antarctique; Antártida
TF; part; 262; French Southern and Antarctic Lands; Französische Süd- und Antarktisgebiete; Terres australes et antarctiques françaises; Tierras Australes y Antárticas Francesas
AG; state; 1268; Antigua and Barbuda; Antigua und Barbuda; Antigua-et-Barbuda; Antigua y Barbuda
AU; state; 61; Australia; Australien; Australie; Australia
AT; state; 43; Austria; Österreich; Autriche; Austria
AZ; state; 994; Azerbaijan; Aserbaidschan; Azerbaïdjan; Azerbaiyán
BI; state; 257; Burundi; Burundi; Burundi; Burundi
BE; state; 32; Belgium; Belgien; Belgique; Bélgica
BJ; state; 229; Benin; Benin; Bénin; Benín
BF; state; 226; Burkina Faso; Burkina Faso; Burkina Faso; Burkina Faso
BD; state; 880; Bangladesh; Bangladesch; Bangladesh; Bangladesh
BG; state; 359; Bulgaria; Bulgarien; Bulgarie; Bulgaria
BH; state; 973; Bahrain; Bahrain; Bahreïn; Bahrein
BS; state; 1242; Bahamas; Bahamas; Bahamas; Bahamas
BA; state; 387; Bosnia and Herzegovina; Bosnien und Herzegowina; Bosnie-Herzégovine; Bosnia y Herzegovina
BL; part; 590; Saint Barthélemy; Saint-Barthélemy; Saint-Barthélemy; San Bartolomé
SH; part; 290 247; Saint Helena, Ascension and Tristan da Cunha; St. Helena, Ascension und Tristan da Cunha; Sainte-Hélène, Ascension et Tristan da Cunha; Santa Elena, Ascensión y Tristán de Acuña
BY; state; 375; Belarus; Belarus; Biélorussie; Bielorrusia
BZ; state; 501; Belize; Belize; Belize; Belice
BM; part; 1441; Bermuda; Bermuda; Bermudes; Bermudas
BO; state; 591; Bolivia; Bolivien; Bolivie; Bolivia
BQ; part; 599; Caribbean Netherlands; Karibische Niederlande; Pays-Bas caribéens; Caribe Neerlandés
BR; state; 55; Brazil; Brasilien; Brésil; Brasil
BB; state; 1246; Barbados; Barbados; Barbade; Barbados
BN; state; 673; Brunei; Brunei; Brunei; Brunei
BT; state; 975; Bhutan; Bhutan; Bhoutan; Bután
BV; part; 47; Bouvet Island; Bouvetinsel; Île Bouvet; Isla Bouvet
BW; state; 267; Botswana; Botswana; Botswana; Botswana
CF; state; 236; Central African Republic; Zentralafrikanische Republik; République centrafricaine; República Centroafricana
CA; state; 1; Canada; Kanada; Canada; Canadá
CC; part; 61; Cocos (Keeling) Islands; Kokosinseln; Îles Cocos; Islas Cocos o Islas Keeling
CH; state; 41; Switzerland; Schweiz; Suisse; Suiza
CL; state; 56; Chile; Chile; Chili; Chile
CN; state; 86; China; China; Chine; China
CI; state; 225; Ivory Coast; Côte d'Ivoire; Côte d'Ivoire; Costa de Marfil
CM; state; 237; Cameroon; Kamerun; Cameroun; Camerún
CD; state; 243; DR Congo; Kongo (Dem. Rep.); Congo (Rép. dém.); Congo (Rep. Dem.)
CG; state; 242; Republic of the Congo; Kongo; Congo; Congo
CK; part; 682; Cook Islands; Cookinseln; Îles Cook; Islas Cook
CO; state; 57; Colombia; Kolumbien; Colombie; Colombia
KM; state; 269; Comoros; Komoren; Comores; Comoras
CV; state; 238; Cape Verde; Kap Verde; Îles du Cap-Vert; Cabo Verde
CR; state; 506; Costa Rica; Costa Rica; Costa Rica; Costa Rica
CU; state; 53; Cuba; Kuba; Cuba; Cuba
CW; part; 599; Curaçao; Curaçao; Curaçao; Curazao
CX; part; 61; Christmas Island; Weihnachtsinsel; Île Christmas; Isla de Navidad
KY; part; 1345; Cayman Islands; Kaimaninseln; Îles Caïmans; Islas Caimán
CY; state; 357; Cyprus; Zypern; Chypre; Chipre
CZ; state; 420; Czechia; Tschechien; Tchéquie; Chequia
DE; state; 49; Germany; Deutschland; Allemagne; Alemania
DJ; state; 253; Djibouti; Dschibuti; Djibouti; Djibouti
DM; state; 1767; Dominica; Dominica; Dominique; Dominica
DK; state; 45; Denmark; Dänemark; Danemark; Dinamarca
DO; state; 1809 1829 1849; Dominican Republic; Dominikanische Republik; République dominicaine; República Dominicana
DZ; state; 213; Algeria; Algerien; Algérie; Argelia
EC; state; 593; Ecuador; Ecuador; Équateur; Ecuador
EG; state; 20; Egypt; Ägypten; Égypte; Egipto
ER; state; 291; Eritrea; Eritrea; Érythrée; Eritrea
EH; part; 2125288 2125289; Western Sahara; Westsahara; Sahara Occidental; Sahara Occidental
ES; state; 34; Spain; Spanien; Espagne; España
EE; state; 372; Estonia; Estland; Estonie; Estonia
ET; state; 251; Ethiopia; Äthiopien; Éthiopie; Etiopía
FI; state; 358; Finland; Finnland; Finlande; Finlandia
FJ; state; 679; Fiji; Fidschi; Fidji; Fiyi
FK; part; 500; Falkland Islands; Falklandinseln; Îles Malouines; Islas Malvinas
FR; state; 33; France; Frankreich; France; Francia
FO; part; 298; Faroe Islands; Färöer-Inseln; Îles Féroé; Islas Faroe
FM; state; 691; Micronesia; Mikronesien; Micronésie; Micronesia
GA; state; 241; Gabon; Gabun; Gabon; Gabón
GB; state; 44; United Kingdom; Vereinigtes Königreich; Royaume-Uni; Reino Unido
GE; state; 995; Georgia; Georgien; Géorgie; Georgia
GG; part; 44; Guernsey; Guernsey; Guernesey; Guernsey
GH; state; 233; Ghana; Ghana; Ghana; Ghana
GI; part; 350; Gibraltar; Gibraltar; Gibraltar; Gibraltar
GN; state; 224; Guinea; Guinea; Guinée; Guinea
GP; part; 590; Guadeloupe; Guadeloupe; Guadeloupe; Guadalupe
GM; state; 220; Gambia; Gambia; Gambie; Gambia
GW; state; 245; Guinea-Bissau; Guinea-Bissau; Guinée-Bissau; Guinea-Bisáu
GQ; state; 240; Equatorial Guinea; Äquatorialguinea; Guinée équatoriale; Guinea Ecuatorial
GR; state; 30; Greece; Griechenland; Grèce; Grecia
GD; state; 1473; Grenada; Grenada; Grenade; Grenada
GL; part; 299; Greenland; Grönland; Groenland; Groenlandia
GT; state; 502; Guatemala; Guatemala; Guatemala; Guatemala
GF; part; 594; French Guiana; Französisch-Guayana; Guyane; Guayana Francesa
GU; part; 1671; Guam; Guam; Guam; Guam
GY; state; 592; Guyana; Guyana; Guyana; Guyana
HK; part; 852; Hong Kong; Hongkong; Hong Kong; Hong Kong
HM; part;; Heard Island and McDonald Islands; Heard und die McDonaldinseln; Îles Heard-et-MacDonald; Islas Heard y McDonald
HN; state; 504; Honduras; Honduras; Honduras; Honduras
HR; state; 385; Croatia; Kroatien; Croatie; Croacia
HT; state; 509; Haiti; Haiti; Haïti; Haití
HU; state; 36; Hungary; Ungarn; Hongrie; Hungría
ID; state; 62; Indonesia; Indonesien; Indonésie; Indonesia
IM; part; 44; Isle of Man; Insel Man; Île de Man; Isla de Man
IN; state; 91; India; Indien; Inde; India
IO; part; 246; British Indian Ocean Territory; Britisches Territorium im Indischen Ozean; Territoire britannique de l'océan Indien; Territorio Británico del Océano Índico
IE; state; 353; Ireland; Irland; Irlande; Irlanda
IR; state; 98; Iran; Iran; Iran; Iran
IQ; state; 964; Iraq; Irak; Irak; Irak
IS; state; 354; Iceland; Island; Islande; Islandia
IL; state; 972; Israel; Israel; Israël; Israel
IT; state; 39; Italy; Italien; Italie; Italia
JM; state; 1876; Jamaica; Jamaika; Jamaïque; Jamaica
JE; part; 44; Jersey; Jersey; Jersey; Jersey
JO; state; 962; Jordan; Jordanien; Jordanie; Jordania
JP; state; 81; Japan; Japan; Japon; Japón
KZ; state; 7; Kazakhstan; Kasachstan; Kazakhstan; Kazajistán
KE; state; 254; Kenya; Kenia; Kenya; Kenia
KG; state; 996; Kyrgyzstan; Kirgisistan; Kirghizistan; Kirguizistán
KH; state; 855; Cambodia; Kambodscha; Cambodge; Camboya
KI; state; 686; Kiribati; Kiribati; Kiribati; Kiribati
KN; state; 1869; Saint Kitts and Nevis; St. Kitts und Nevis; Saint-Christophe-et-Niévès; San Cristóbal y Nieves
KR; state; 82; South Korea; Südkorea; Corée du Sud; Corea del Sur
XK; part; 383; Kosovo; Kosovo; Kosovo; Kosovo
KW; state; 965; Kuwait; Kuwait; Koweït; Kuwait
LA; state; 856; Laos; Laos; Laos; Laos
LB; state; 961; Lebanon; Libanon; Liban; Líbano
LR; state; 231; Liberia; Liberia; Liberia; Liberia
LY; state; 218; Libya; Libyen; Libye; Libia
LC; state; 1758; Saint Lucia; St. Lucia; Sainte-Lucie; Santa Lucía
LI; state; 423; Liechtenstein; Liechtenstein; Liechtenstein; Liechtenstein
LK; state; 94; Sri Lanka; Sri Lanka; Sri Lanka; Sri Lanka
LS; state; 266; Lesotho; Lesotho; Lesotho; Lesotho
LT; state; 370; Lithuania; Litauen; Lituanie; Lituania
LU; state; 352; Luxembourg; Luxemburg; Luxembourg; Luxemburgo
LV; state; 371; Latvia; Lettland; Lettonie; Letonia
MO; part; 853; Macau; Macao; Macao; Macao
MF; part; 590; Saint Martin; Saint-Martin; Saint-Martin; Saint Martin
MA; state; 212; Morocco; Marokko; Maroc; Marruecos
MC; state; 377; Monaco; Monaco; Monaco; Mónaco
MD; state; 373; Moldova; Moldawien; Moldavie; Moldavia
MG; state; 261; Madagascar; Madagaskar; Madagascar; Madagascar
MV; state; 960; Maldives; Malediven; Maldives; Maldivas
MX; state; 52; Mexico; Mexiko; Mexique; México
MH; state; 692; Marshall Islands; Marshallinseln; Îles Marshall; Islas Marshall
MK; state; 389; North Macedonia; Nordmazedonien; Macédoine du Nord; Macedonia del Norte
ML; state; 223; Mali; Mali; Mali; Mali
MT; state; 356; Malta; Malta; Malte; Malta
MM; state; 95; Myanmar; Myanmar; Birmanie; Myanmar
ME; state; 382; Montenegro; Montenegro; Monténégro; Montenegro
MN; state; 976; Mongolia; Mongolei; Mongolie; Mongolia
MP; part; 1670; Northern Mariana Islands; Nördliche Marianen; Îles Mariannes du Nord; Islas Marianas del Norte
MZ; state; 258; Mozambique; Mosambik; Mozambique; Mozambique
MR; state; 222; Mauritania; Mauretanien; Mauritanie; Mauritania
MS; part; 1664; Montserrat; Montserrat; Montserrat; Montserrat
MQ; part; 596; Martinique; Martinique; Martinique; Martinica
MU; state; 230; Mauritius; Mauritius; Île Maurice; Mauricio
MW; state; 265; Malawi; Malawi; Malawi; Malawi
MY; state; 60; Malaysia; Malaysia; Malaisie; Malasia
YT; part; 262; Mayotte; Mayotte; Mayotte; Mayotte
NA; state; 264; Namibia; Namibia; Namibie; Namibia
NC; part; 687; New Caledonia; Neukaledonien; Nouvelle-Calédonie; Nueva Caledonia
NE; state; 227; Niger; Niger; Niger; Níger
NF; part; 672; Norfolk Island; Norfolkinsel; Île Norfolk; Isla de Norfolk
NG; state; 234; Nigeria; Nigeria; Nigéria; Nigeria
NI; state; 505; Nicaragua; Nicaragua; Nicaragua; Nicaragua
NU; part; 683; Niue; Niue; Niue; Niue
NL; state; 31; Netherlands; Niederlande; Pays-Bas; Países Bajos
NO; state; 47; Norway; Norwegen; Norvège; Noruega
NP; state; 977; Nepal; Nepal; Népal; Nepal
NR; state; 674; Nauru; Nauru; Nauru; Nauru
NZ; state; 64; New Zealand; Neuseeland; Nouvelle-Zélande; Nueva Zelanda
OM; state; 968; Oman; Oman; Oman; Omán
PK; state; 92; Pakistan; Pakistan; Pakistan; Pakistán
PA; state; 507; Panama; Panama; Panama; Panamá
PN; part; 64; Pitcairn Islands; Pitcairninseln; Îles Pitcairn; Islas Pitcairn
PE; state; 51; Peru; Peru; Pérou; Perú
PH; state; 63; Philippines; Philippinen; Philippines; Filipinas
PW; state; 680; Palau; Palau; Palaos (Palau); Palau
PG; state; 675; Papua New Guinea; Papua-Neuguinea; Papouasie-Nouvelle-Guinée; Papúa Nueva Guinea
PL; state; 48; Poland; Polen; Pologne; Polonia
PR; part; 1787 1939; Puerto Rico; Puerto Rico; Porto Rico; Puerto Rico
KP; state; 850; North Korea; Nordkorea; Corée du Nord; Corea del Norte
PT; state; 351; Portugal; Portugal; Portugal; Portugal
PY; state; 595; Paraguay; Paraguay; Paraguay; Paraguay
PS; part; 970; Palestine; Palästina; Palestine; Palestina
PF; part; 689; French Polynesia; Französisch-Polynesien; Polynésie française; Polinesia Francesa
QA; state; 974; Qatar; Katar; Qatar; Catar
RE; part; 262; Réunion; Réunion; Réunion; Reunión
RO; state; 40; Romania; Rumänien; Roumanie; Rumania
RU; state; 7; Russia; Russland; Russie; Rusia
RW; state; 250; Rwanda; Ruanda; Rwanda; Ruanda
SA; state; 966; Saudi Arabia; Saudi-Arabien; Arabie Saoudite; Arabia Saudí
SD; state; 249; Sudan; Sudan; Soudan; Sudán
SN; state; 221; Senegal; Senegal; Sénégal; Senegal
SG; state; 65; Singapore; Singapur; Singapour; Singapur
GS; part; 500; South Georgia; Südgeorgien und die Südlichen Sandwichinseln; Géorgie du Sud-et-les Îles Sandwich du Sud; Islas Georgias del Sur y Sandwich del Sur
SJ; part; 4779; Svalbard and Jan Mayen; Spitzbergen und Jan Mayen; Svalbard et Jan Mayen; Islas Svalbard y Jan Mayen
SB; state; 677; Solomon Islands; Salomonen; Îles Salomon; Islas Salomón
SL; state; 232; Sierra Leone; Sierra Leone; Sierra Leone; Sierra Leone
SV; state; 503; El Salvador; El Salvador; Salvador; El Salvador
SM; state; 378; San Marino; San Marino; Saint-Marin; San Marino
SO; state; 252; Somalia; Somalia; Somalie; Somalia
PM; part; 508; Saint Pierre and Miquelon; St. Pierre und Miquelon; Saint-Pierre-et-Miquelon; San Pedro y Miquelón
RS; state; 381; Serbia; Serbien; Serbie; Serbia
SS; state; 211; South Sudan; Südsudan; Soudan du Sud; Sudán del Sur
ST; state; 239; São Tomé and Príncipe; São Tomé und Príncipe; São Tomé et Príncipe; Santo Tomé y Príncipe
SR; state; 597; Suriname; Suriname; Surinam; Surinam
SK; state; 421; Slovakia; Slowakei; Slovaquie; Eslovaquia
SI; state; 386; Slovenia; Slowenien; Slovénie; Eslovenia
SE; state; 46; Sweden; Schweden; Suède; Suecia
SZ; state; 268; Eswatini; Swasiland; Swaziland; Suazilandia
SX; part; 1721; Sint Maarten; Sint Maarten; Saint-Martin; Sint Maarten
SC; state; 248; Seychelles; Seychellen; Seychelles; Seychelles
SY; state; 963; Syria; Syrien; Syrie; Siria
TC; part; 1649; Turks and Caicos Islands; Turks-und Caicosinseln; Îles Turques-et-Caïques; Islas Turks y Caicos
TD; state; 235; Chad; Tschad; Tchad; Chad
TG; state; 228; Togo; Togo; Togo; Togo
TH; state; 66; Thailand; Thailand; Thaïlande; Tailandia
TJ; state; 992; Tajikistan; Tadschikistan; Tadjikistan; Tayikistán
TK; part; 690; Tokelau; Tokelau; Tokelau; Islas Tokelau
TM; state; 993; Turkmenistan; Turkmenistan; Turkménistan; Turkmenistán
TL; state; 670; Timor-Leste; Osttimor; Timor oriental; Timor Oriental
TO; state; 676; Tonga; Tonga; Tonga; Tonga
TT; state; 1868; Trinidad and Tobago; Trinidad und Tobago; Trinité-et-Tobago; Trinidad y Tobago
TN; state; 216; Tunisia; Tunesien; Tunisie; Túnez
TR; state; 90; Türkiye; Türkei; Turquie; Turquía
TV; state; 688; Tuvalu; Tuvalu; Tuvalu; Tuvalu
TW; part; 886; Taiwan; Taiwan; Taïwan; Taiwán
TZ; state; 255; Tanzania; Tansania; Tanzanie; Tanzania
UG; state; 256; Uganda; Uganda; Ouganda; Uganda
UA; state; 380; Ukraine; Ukraine; Ukraine; Ucrania
UM; part; 268; United States Minor Outlying Islands; Kleinere Inselbesitzungen der Vereinigten Staaten; Îles mineures éloignées des États-Unis; Islas Ultramarinas Menores de Estados Unidos
UY; state; 598; Uruguay; Uruguay; Uruguay; Uruguay
US; state; 1; United States; Vereinigte Staaten; États-Unis; Estados Unidos
UZ; state; 998; Uzbekistan; Usbekistan; Ouzbékistan; Uzbekistán
VA; state; 3906698 379; Vatican City; Vatikanstadt; Cité du Vatican; Ciudad del Vaticano
VC; state; 1784; Saint Vincent and the Grenadines; St. Vincent und die Grenadinen; Saint-Vincent-et-les-Grenadines; San Vicente y Granadinas
VE; state; 58; Venezuela; Venezuela; Venezuela; Venezuela
VG; part; 1284; British Virgin Islands; Britische Jungferninseln; Îles Vierges britanniques; Islas Vírgenes del Reino Unido
VI; part; 1340; United States Virgin Islands; Amerikanische Jungferninseln; Îles Vierges des États-Unis; Islas Vírgenes de los Estados Unidos
VN; state; 84; Vietnam; Vietnam; Viêt Nam; Vietnam
VU; state; 678; Vanuatu; Vanuatu; Vanuatu; Vanuatu
WF; part; 681; Wallis and Futuna; Wallis und Futuna; Wallis-et-Futuna; Wallis y Futuna
WS; state; 685; Samoa; Samoa; Samoa; Samoa
YE; state; 967; Yemen; Jemen; Yémen; Yemen
ZA; state; 27; South Africa; Südafrika; Afrique du Sud; Sudáfrica
ZM; state; 260; Zambia; Sambia; Zambie; Zambia
ZW; state; 263; Zimbabwe; Simbabwe; Zimbabwe; Zimbabue
`;
