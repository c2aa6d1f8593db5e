import { parseFactResponses } from '../answers';

/**
 * Lines that respond to a fact. Each response has three lines, and the first rhymes with the last. "-" marks responses
 * for sad songs, "." for lullabies and "*" for songs that tell a story.
 */
export const GERMAN_FACT_RESPONSES = parseFactResponses(String.raw`
führerschein|fahrprüfung
Die Hütchen atmen langsam auf / Der Prüfer hat ein Eis bestellt / Der Bordstein nimmt es gern in Kauf

^(?!.*schlaf).*(?:wirst|wird|werden) heute \d
Die Kerzen passen kaum noch drauf / Der Kuchen fragt, ob das so stimmt / Wir stehn im Kreis und passen auf
Das glaubt dir keiner auf der Welt / Wir haben zweimal nachgerechnet / Und heimlich noch mal nachgezählt

(?:redet|redest|quatsch\w{0,3}|telefonier\w{0,3}) (?:immer|ohne|den ganzen|zu viel|stunden)
Das Ohr ist warm, der Tee ist kalt / Die Uhr hört auch schon nicht mehr hin / Und Luft geholt wird sicher bald

sammel
Die Taschen hängen bis zum Knie / Die Fensterbank ist lange voll / Und jedes Stück heißt irgendwie

heimweh
*+~Er schreibt nach Haus: „Hier ist es schön“ / Er malt ein kleines Dach dazu / Von hier kann man die Küche sehn

euro\b|\bgeld\b|pleite
Er rollt davon, ich hinterher / Er dreht sich noch einmal im Licht / Und dann kommt da auch keiner mehr

verkehr|\bstau\b
Die Schnecke grüßt und ist schon fort / Ich kenn das Nummernschild vor mir / Und wohne langsam hier am Ort

montag
Er saß schon auf der Matte da / Mit Hut und Koffer und Kaffee / Und meinte nur: „Da bin ich ja“

rennen|wettlauf
Die andern machten kurz mal Rast / Und banden sich den linken Schuh / Und haben so das Ziel verpasst

lächel(?:t|st) nie|nie (?:lächel|lach)
Wir haben alles ausprobiert / Den Clown, den Kuchen und den Hund / Die linke Braue hat reagiert

kennen uns|freunde seit
Wir haben uns das Brot geteilt / Den Roller und das blaue Knie / Und beides ist zum Glück verheilt

seit (?:\S+ )?jahren
So lange hält kein Paar von Schuhn / So lange hält kein Regenschirm / Und keiner denkt daran zu ruhn

elefant|löwe|giraffe|dino
.Die kommen leis auf Strümpfen her / Sie trinken Mond am Gartenteich / Und sind auf einmal gar nicht schwer
Im Flur ist Platz, wenn man sich biegt / Der Rüssel passt in Omas Schrank / Und einer schwört, dass einer fliegt

will(?:st)? .{0,40}werden
Der Anfang ist schon mal gemacht / Mit Pappkarton und Klebeband / Und Probe ist um kurz vor acht

(?:nicht|nie) (?:ein)?schlafen|schl[aä]f(?:t|st) nie
.+*~Der Sandmann hat schon Rückenweh / Er war heut Abend dreimal da / Und schläft nun selbst bei Keks und Tee

steuer|formular|finanzamt|rechnung
Ich such den Beleg vom letzten Mai / Er liegt im Schuh, im Buch, im Brot / Und Zeile neun ist auch noch frei

mathe|hausaufgab|prüfung|klausur|vokabel
Ich schau aufs Blatt, das Blatt schaut mich / Der Stift hat längst schon Feierabend / Und x ist sicher x, nicht ich

maschine|drucker|computer|handy|wlan|internet|wecker
Ich drück auf „aus“, ich drück auf „an“ / Es blinkt mich freundlich dreimal an / Und tut dann wieder, was es kann

jahre alt
Die Kerzen passen nicht mehr drauf / Der Kuchen braucht ein Dachgeschoss / Und keiner hält den Wirbel auf

vergessen
Es stand im Kalender, groß und rot / Es stand sogar am Kühlschrank dran / Ich hab's gelesen, bei Butter und Brot

kaffee|\btee\b
Die Tasse dampft, der Tag hat Zeit / Der Löffel dreht noch eine Runde / Und alles andre ist noch weit

\bmeer\b|hafen|\bsee\b|strand|\bschiff|\bboot
Die Möwen lachen übers Dach / Ein Schiff tutet, und keiner weiß / Wohin, und alle schaun ihm nach

\bregen|regnet|schnee|herbst|nebel
Der Schirm hat seit April ein Loch / Die Pfütze kennt schon meinen Schuh / Und schön, mein Gott, und schön ist's doch

sommer|sonne|urlaub|ferien
Das Eis läuft schneller als die Hand / Die Uhr liegt irgendwo zu Haus / Und in den Büchern steckt noch Sand

wäsch|\b(?:auf)?räum|putz|spül|müll
Der Tellerberg hat bald schon Schnee / Da oben wohnt inzwischen wer / Und winkt uns zu und kocht sich Tee

angel|fisch
Die Fische kennen sich schon aus / Sie grüßen freundlich, schwimmen fort / Und abends gibt es Brot zu Haus

fängt nie|trifft? nie|daneben|verlieren (?:immer|jedes)|steigen? .*ab\b|letzter platz|nie gewonnen
Das macht uns erst mal einer nach / Mit Anlauf und mit viel Gefühl / Und hinterher mit lautem Krach
Am Wind hat es gelegen, klar / Und an der Sonne, und am Schuh / So gut wie dieses Mal es war

zu spät|verschl[aä]f
Drum sagen wir schon immer „acht“ / Und meinen eigentlich halb zehn / So hat's noch jeder mitgemacht

schlüssel|brille|verlier|vergiss|vergesse|suchst?\b
Mal liegt's im Kühlschrank, mal im Schuh / Mal hängt es außen an der Tür / Und alle suchen, immerzu

kletter|wander|\bberg
Von oben ist die Stadt ganz klein / Wir winken unten mit dem Brot / Und wollen gar nicht oben sein

(?<!nie )koch|back(?!stein)|kuchen|brot|suppe|essen|grill|pfannkuchen|plätzchen
Das ganze Haus riecht warm und gut / Und wer nur kurz vorbeischaun will / Hängt an den Haken schon den Hut
Und jeder Teller wird geleckt / Man fragt noch einmal nach und nimmt / Was auch am nächsten Tag noch schmeckt
-Im Flur hängt noch der warme Duft / Ich back es nach, es wird nicht gleich / Es fehlt die Hand, es fehlt die Luft

(?<!kinder)garten|blume|rose|tomate|gieß
Die Rosen stehen schon Spalier / Die Schnecken sagen artig „Tag“ / Und abends sitzen alle hier
-Die Rosen blühn, als wär nichts los / Ich gieß sie so, wie du's gezeigt / Und manche wird noch richtig groß

enkel|\bkinder
Und keiner will nach Hause gehn / Die Tasche ist mit Keks gefüllt / Das hat bestimmt kein Mensch gesehn

klau|stiehl|stehl|frisst|wurst
Die Beute liegt dann unterm Bett / Gleich bei der Wurst vom letzten Jahr / Und jeder findet das noch nett | alive
*Man merkt es erst am nächsten Tag / Es fehlt ein Stück, man weiß nicht, was / Und keiner findet, wo es lag

dunkel|monster|nachts? angst
.Das Dunkel ist der Tag, der ruht / Er hat die Farben zugedeckt / Und ich bleib da, und alles ist gut
Dann rück ich nah und bleib bei dir / Es ist nur Dunkel, weiter nichts / Und jeder Schatten schläft schon hier

hase|teddy|kuscheltier|stofftier|bär\b
.Der liegt schon da und hält dir warm / Er hat ganz lange Ohren heut / Und eine Naht an einem Arm

angst|fürchte|gewitter|staubsauger
Dann passt der ganze große Mut / Ganz hinten unter einen Tisch / Und jemand sagt: „Ist alles gut“
.Der Donner rückt nur Möbel um / Gleich ist der Himmel aufgeräumt / Dann wird er müde, dann wird er stumm

tanz
Die Küche ist der größte Saal / Der Besen führt, die Lampe schwingt / Und dann das Ganze noch einmal

schnarch
Die Wände wackeln schon im Takt / Die Bilder hängen alle schief / Das Schaf hat seinen Koffer gepackt

bohr|trompete|schlagzeug|rasen|laubbläser|hämmer|laut|bell[ts]|singt|singst|musik|gitarre
Die Tassen klirren schon im Schrank / Die Katze zieht zur Nachbarin / Und alle sagen: „Vielen Dank“

lach|witz
Wir kennen jedes Ende schon / Und lachen trotzdem, lachen mehr / Das ist bei uns so Tradition
-Ich kenn den Witz, ich kenn den Schluss / Ich sag ihn manchmal vor mich hin / Und weiß, dass ich jetzt lachen muss

trink|bier|wein\b|kaffee
Und einer geht noch, sagt man dann / Die Stühle stehn schon auf dem Tisch / Und alles fängt von vorne an

nie auf|kämpf|weiter|trotzdem
Und fällt man hin, dann steht man halt / Ein bisschen schmutzig wieder auf / Und wer noch singt, dem wird nicht kalt

besprechung|büro|kamera|\bmail|sitzung|arbeit(?:et|est)? (?:im|bis)|meeting
Der Kaffee ist seit Stunden kalt / Im Fenster geht der Mond schon auf / Wir werden hier gemeinsam alt

rente|ruhestand|\d jahre.{0,40}(?:gearbeitet|dabei)|jahre lang
Wer macht jetzt hier das Licht zuletzt / Wer weiß, wie dieser Drucker denkt / Der Stuhl bleibt erst mal unbesetzt
-So viele Tage, Schicht um Schicht / Und nie ein Wort davon, wie schwer / Die Hände sprachen, du sprachst nicht

gestorben|starb|gegangen|verstorben|eingeschlafen
-Und alles sieht noch aus wie du / Die Jacke hängt, die Uhr geht nach / Ich mach die Schranktür nicht ganz zu

verlassen|schluss|betrogen|ausgezogen
-Das stand so nicht in unserm Plan / Ich hielt noch deine Tasse fest / Und draußen fuhr die letzte Bahn

kennengelernt|getroffen|begegnet
Ein bisschen Zufall, etwas Wind / Ein Platz war frei, ein Wort fiel hin / Und schau, wo alle heute sind

reparier|bau(?:t|st)\b|bastel|schraub|werkstatt
Drei Schrauben bleiben immer da / Und keiner weiß, wozu die sind / Doch läuft das Ding seit einem Jahr

strick|näh(?:t|st)|häkel
Die Socken reichen bis zum Knie / Für jeden Fuß in dieser Stadt / Und frieren wird hier jemand nie

schummel|mogel|karten|skat|schach|würfel
Ein Ass war eben noch im Schuh / Ein König unterm Butterbrot / Und alle sehen höflich zu

fu[sß]+ball|spiel(?:t|st)\b|\btor\b
Und wehe, wenn's daneben geht / Dann war's der Wind, dann war's der Ball / Und dass das Tor woanders steht

wart|hoff
*Die Lampe brennt die ganze Nacht / Der Wind kommt an, der Wind geht fort / Und keiner hat was mitgebracht

vermiss|fehl(?:t|st)
-Ich leg noch immer zwei Löffel hin / Und merk es erst, wenn einer bleibt / Wie sehr ich noch gewöhnt dran bin

zieh(?:t|st)\b.*(?:nach|weg|um|aus)|geh(?:t|st) nach
Drei Kisten stehen schon im Flur / Auf einer steht „Was weiß denn ich“ / Und keiner schaut gern auf die Uhr

schule|kindergarten|einschul
Der Ranzen ist fast größer noch / Der Mut steckt in der Butterdose / Und alle winken, winken doch

fahrrad|radel|\bfähr(?:t|st)\b|\bbus\b|\bzug\b|motorrad
Der Wind kommt heute mal von vorn / Die Klingel kennt die ganze Stadt / Und wer jetzt hupt, der hat verlorn

drache|ritter|schwert|schloss|könig
*Der Helm ist rostig, links und rechts / Das Pferd hat heute keine Lust / Und das am Tage des Gefechts

lieb(?:t|st)\b|gern|mag(?:st)?\b
Da wird der Blick gleich hell und weit / Da darf kein Mensch dazwischen gehn / Da bleibt die Uhr stehn, alle Zeit

.
Die Nachbarn haben es gesehn / Die Post hat es vorbeigebracht / Und keiner kann es recht verstehn
Ich hab es dreimal nachgezählt / Ich hab's dem Friseur anvertraut / Und der hat's überall erzählt
Man nickt dazu, man schenkt was ein / Man rückt den Stuhl ein Stückchen ran / So muss es wohl auch richtig sein
Ein andrer hätte erst gefragt / Ein andrer hätte nachgedacht / Hier wurde einfach Ja gesagt
-Ich sag es leis, damit's nicht bricht / Die Worte kennen das schon gut / Und irgendwo geht aus ein Licht
Und wer das kennt, der weiß Bescheid / Und wer's nicht kennt, der glaubt es kaum / So geht das schon die ganze Zeit
Das schreiben wir uns an die Wand / Damit man's auch in hundert Jahrn / Noch weiß in diesem ganzen Land
Das spricht sich rum, von Haus zu Haus / Der Bäcker weiß es seit heut früh / Und schmückt es noch ein bisschen aus
-Ich denk daran und werde still / Der Abend kommt, der Abend geht / Und fragt nicht, ob ich reden will
-Das bleibt, auch wenn sonst vieles geht / Ein kleines Licht, ganz hinten noch / An dem man nachts am Fenster steht
.Der Wind trägt alles sacht davon / Die Wolke ist ein großes Schaf / Der Mond sitzt leis auf dem Balkon
.Das darf jetzt alles schlafen gehn / Das legt den Kopf ins weiche Gras / Und morgen wirst du's wiedersehn
*Man hört es, wenn der Nebel steigt / Man hört es, wenn die Glocke schlägt / Und jeder, der dabei war, schweigt
*Der Mond blieb stehn, der Wind blieb stumm / Die Brücke hielt den Atem an / Und jeder Stein dreht sich noch um
`);
