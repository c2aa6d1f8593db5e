import type { Answer } from '../answers';

/**
 * What follows a sentence of the wish, by what it tells: three lines, of which the first and the last rhyme. "-" is for sad
 * songs, "." for lullabies, "*" for tales.
 */
export const GERMAN_ANSWERS: readonly Answer[] = [
  {
    words: /führerschein|fahrprüfung/i,
    lines: `
Die Hütchen atmen langsam auf / Der Prüfer hat ein Eis bestellt / Der Bordstein nimmt es gern in Kauf`,
  },
  {
    words: /^(?!.*schlaf).*(?:wirst|wird|werden) heute \d/i,
    lines: `
Die Kerzen passen kaum noch drauf / Der Kuchen fragt, ob das so stimmt / Wir stehn im Kreis und passen auf
Das glaubt dir keiner auf der Welt / Wir haben zweimal nachgerechnet / Und heimlich noch mal nachgezählt`,
  },
  {
    words: /(?:redet|redest|quatsch\w{0,3}|telefonier\w{0,3}) (?:immer|ohne|den ganzen|zu viel|stunden)/i,
    lines: `
Das Ohr ist warm, der Tee ist kalt / Die Uhr hört auch schon nicht mehr hin / Und Luft geholt wird sicher bald`,
  },
  {
    words: /sammel/i,
    lines: `
Die Taschen hängen bis zum Knie / Die Fensterbank ist lange voll / Und jedes Stück heißt irgendwie`,
  },
  {
    words: /heimweh/i,
    lines: `
*+~Er schreibt nach Haus: „Hier ist es schön“ / Er malt ein kleines Dach dazu / Von hier kann man die Küche sehn`,
  },
  {
    words: /euro\b|\bgeld\b|pleite/i,
    lines: `
Er rollt davon, ich hinterher / Er dreht sich noch einmal im Licht / Und dann kommt da auch keiner mehr`,
  },
  {
    words: /verkehr|\bstau\b/i,
    lines: `
Die Schnecke grüßt und ist schon fort / Ich kenn das Nummernschild vor mir / Und wohne langsam hier am Ort`,
  },
  {
    words: /montag/i,
    lines: `
Er saß schon auf der Matte da / Mit Hut und Koffer und Kaffee / Und meinte nur: „Da bin ich ja“`,
  },
  {
    words: /rennen|wettlauf/i,
    lines: `
Die andern machten kurz mal Rast / Und banden sich den linken Schuh / Und haben so das Ziel verpasst`,
  },
  {
    words: /lächel(?:t|st) nie|nie (?:lächel|lach)/i,
    lines: `
Wir haben alles ausprobiert / Den Clown, den Kuchen und den Hund / Die linke Braue hat reagiert`,
  },
  {
    words: /kennen uns|freunde seit/i,
    lines: `
Wir haben uns das Brot geteilt / Den Roller und das blaue Knie / Und beides ist zum Glück verheilt`,
  },
  {
    words: /seit (?:\S+ )?jahren/i,
    lines: `
So lange hält kein Paar von Schuhn / So lange hält kein Regenschirm / Und keiner denkt daran zu ruhn`,
  },
  {
    words: /elefant|löwe|giraffe|dino/i,
    lines: `
.Die kommen leis auf Strümpfen her / Sie trinken Mond am Gartenteich / Und sind auf einmal gar nicht schwer
Im Flur ist Platz, wenn man sich biegt / Der Rüssel passt in Omas Schrank / Und einer schwört, dass einer fliegt`,
  },
  {
    words: /will(?:st)? .{0,40}werden/i,
    lines: `
Der Anfang ist schon mal gemacht / Mit Pappkarton und Klebeband / Und Probe ist um kurz vor acht`,
  },
  {
    words: /(?:nicht|nie) (?:ein)?schlafen|schl[aä]f(?:t|st) nie/i,
    lines: `
.+*~Der Sandmann hat schon Rückenweh / Er war heut Abend dreimal da / Und schläft nun selbst bei Keks und Tee`,
  },
  {
    words: /steuer|formular|finanzamt|rechnung/i,
    lines: `
Ich such den Beleg vom letzten Mai / Er liegt im Schuh, im Buch, im Brot / Und Zeile neun ist auch noch frei`,
  },
  {
    words: /mathe|hausaufgab|prüfung|klausur|vokabel/i,
    lines: `
Ich schau aufs Blatt, das Blatt schaut mich / Der Stift hat längst schon Feierabend / Und x ist sicher x, nicht ich`,
  },
  {
    words: /maschine|drucker|computer|handy|wlan|internet|wecker/i,
    lines: `
Ich drück auf „aus“, ich drück auf „an“ / Es blinkt mich freundlich dreimal an / Und tut dann wieder, was es kann`,
  },
  {
    words: /jahre alt/i,
    lines: `
Die Kerzen passen nicht mehr drauf / Der Kuchen braucht ein Dachgeschoss / Und keiner hält den Wirbel auf`,
  },
  {
    words: /vergessen/i,
    lines: `
Es stand im Kalender, groß und rot / Es stand sogar am Kühlschrank dran / Ich hab's gelesen, bei Butter und Brot`,
  },
  {
    words: /kaffee|\btee\b/i,
    lines: `
Die Tasse dampft, der Tag hat Zeit / Der Löffel dreht noch eine Runde / Und alles andre ist noch weit`,
  },
  {
    words: /\bmeer\b|hafen|\bsee\b|strand|\bschiff|\bboot/i,
    lines: `
Die Möwen lachen übers Dach / Ein Schiff tutet, und keiner weiß / Wohin, und alle schaun ihm nach`,
  },
  {
    words: /\bregen|regnet|schnee|herbst|nebel/i,
    lines: `
Der Schirm hat seit April ein Loch / Die Pfütze kennt schon meinen Schuh / Und schön, mein Gott, und schön ist's doch`,
  },
  {
    words: /sommer|sonne|urlaub|ferien/i,
    lines: `
Das Eis läuft schneller als die Hand / Die Uhr liegt irgendwo zu Haus / Und in den Büchern steckt noch Sand`,
  },
  {
    words: /wäsch|\b(?:auf)?räum|putz|spül|müll/i,
    lines: `
Der Tellerberg hat bald schon Schnee / Da oben wohnt inzwischen wer / Und winkt uns zu und kocht sich Tee`,
  },
  {
    words: /angel|fisch/i,
    lines: `
Die Fische kennen sich schon aus / Sie grüßen freundlich, schwimmen fort / Und abends gibt es Brot zu Haus`,
  },
  {
    words: /fängt nie|trifft? nie|daneben|verlieren (?:immer|jedes)|steigen? .*ab\b|letzter platz|nie gewonnen/i,
    lines: `
Das macht uns erst mal einer nach / Mit Anlauf und mit viel Gefühl / Und hinterher mit lautem Krach
Am Wind hat es gelegen, klar / Und an der Sonne, und am Schuh / So gut wie dieses Mal es war`,
  },
  {
    words: /zu spät|verschl[aä]f/i,
    lines: `
Drum sagen wir schon immer „acht“ / Und meinen eigentlich halb zehn / So hat's noch jeder mitgemacht`,
  },
  {
    words: /schlüssel|brille|verlier|vergiss|vergesse|suchst?\b/i,
    lines: `
Mal liegt's im Kühlschrank, mal im Schuh / Mal hängt es außen an der Tür / Und alle suchen, immerzu`,
  },
  {
    words: /kletter|wander|\bberg/i,
    lines: `
Von oben ist die Stadt ganz klein / Wir winken unten mit dem Brot / Und wollen gar nicht oben sein`,
  },
  {
    words: /(?<!nie )koch|back(?!stein)|kuchen|brot|suppe|essen|grill|pfannkuchen|plätzchen/i,
    lines: `
Das ganze Haus riecht warm und gut / Und wer nur kurz vorbeischaun will / Hängt an den Haken schon den Hut
Und jeder Teller wird geleckt / Man fragt noch einmal nach und nimmt / Was auch am nächsten Tag noch schmeckt
-Im Flur hängt noch der warme Duft / Ich back es nach, es wird nicht gleich / Es fehlt die Hand, es fehlt die Luft`,
  },
  {
    words: /(?<!kinder)garten|blume|rose|tomate|gieß/i,
    lines: `
Die Rosen stehen schon Spalier / Die Schnecken sagen artig „Tag“ / Und abends sitzen alle hier
-Die Rosen blühn, als wär nichts los / Ich gieß sie so, wie du's gezeigt / Und manche wird noch richtig groß`,
  },
  {
    words: /enkel|\bkinder/i,
    lines: `
Und keiner will nach Hause gehn / Die Tasche ist mit Keks gefüllt / Das hat bestimmt kein Mensch gesehn`,
  },
  {
    words: /klau|stiehl|stehl|frisst|wurst/i,
    lines: `
Die Beute liegt dann unterm Bett / Gleich bei der Wurst vom letzten Jahr / Und jeder findet das noch nett | alive
*Man merkt es erst am nächsten Tag / Es fehlt ein Stück, man weiß nicht, was / Und keiner findet, wo es lag`,
  },
  {
    words: /dunkel|monster|nachts? angst/i,
    lines: `
.Das Dunkel ist der Tag, der ruht / Er hat die Farben zugedeckt / Und ich bleib da, und alles ist gut
Dann rück ich nah und bleib bei dir / Es ist nur Dunkel, weiter nichts / Und jeder Schatten schläft schon hier`,
  },
  {
    words: /hase|teddy|kuscheltier|stofftier|bär\b/i,
    lines: `
.Der liegt schon da und hält dir warm / Er hat ganz lange Ohren heut / Und eine Naht an einem Arm`,
  },
  {
    words: /angst|fürchte|gewitter|staubsauger/i,
    lines: `
Dann passt der ganze große Mut / Ganz hinten unter einen Tisch / Und jemand sagt: „Ist alles gut“
.Der Donner rückt nur Möbel um / Gleich ist der Himmel aufgeräumt / Dann wird er müde, dann wird er stumm`,
  },
  {
    words: /tanz/i,
    lines: `
Die Küche ist der größte Saal / Der Besen führt, die Lampe schwingt / Und dann das Ganze noch einmal`,
  },
  {
    words: /schnarch/i,
    lines: `
Die Wände wackeln schon im Takt / Die Bilder hängen alle schief / Das Schaf hat seinen Koffer gepackt`,
  },
  {
    words: /bohr|trompete|schlagzeug|rasen|laubbläser|hämmer|laut|bell[ts]|singt|singst|musik|gitarre/i,
    lines: `
Die Tassen klirren schon im Schrank / Die Katze zieht zur Nachbarin / Und alle sagen: „Vielen Dank“`,
  },
  {
    words: /lach|witz/i,
    lines: `
Wir kennen jedes Ende schon / Und lachen trotzdem, lachen mehr / Das ist bei uns so Tradition
-Ich kenn den Witz, ich kenn den Schluss / Ich sag ihn manchmal vor mich hin / Und weiß, dass ich jetzt lachen muss`,
  },
  {
    words: /trink|bier|wein\b|kaffee/i,
    lines: `
Und einer geht noch, sagt man dann / Die Stühle stehn schon auf dem Tisch / Und alles fängt von vorne an`,
  },
  {
    words: /nie auf|kämpf|weiter|trotzdem/i,
    lines: `
Und fällt man hin, dann steht man halt / Ein bisschen schmutzig wieder auf / Und wer noch singt, dem wird nicht kalt`,
  },
  {
    words: /besprechung|büro|kamera|\bmail|sitzung|arbeit(?:et|est)? (?:im|bis)|meeting/i,
    lines: `
Der Kaffee ist seit Stunden kalt / Im Fenster geht der Mond schon auf / Wir werden hier gemeinsam alt`,
  },
  {
    words: /rente|ruhestand|\d jahre.{0,40}(?:gearbeitet|dabei)|jahre lang/i,
    lines: `
Wer macht jetzt hier das Licht zuletzt / Wer weiß, wie dieser Drucker denkt / Der Stuhl bleibt erst mal unbesetzt
-So viele Tage, Schicht um Schicht / Und nie ein Wort davon, wie schwer / Die Hände sprachen, du sprachst nicht`,
  },
  {
    words: /gestorben|starb|gegangen|verstorben|eingeschlafen/i,
    lines: `
-Und alles sieht noch aus wie du / Die Jacke hängt, die Uhr geht nach / Ich mach die Schranktür nicht ganz zu`,
  },
  {
    words: /verlassen|schluss|betrogen|ausgezogen/i,
    lines: `
-Das stand so nicht in unserm Plan / Ich hielt noch deine Tasse fest / Und draußen fuhr die letzte Bahn`,
  },
  {
    words: /kennengelernt|getroffen|begegnet/i,
    lines: `
Ein bisschen Zufall, etwas Wind / Ein Platz war frei, ein Wort fiel hin / Und schau, wo alle heute sind`,
  },
  {
    words: /reparier|bau(?:t|st)\b|bastel|schraub|werkstatt/i,
    lines: `
Drei Schrauben bleiben immer da / Und keiner weiß, wozu die sind / Doch läuft das Ding seit einem Jahr`,
  },
  {
    words: /strick|näh(?:t|st)|häkel/i,
    lines: `
Die Socken reichen bis zum Knie / Für jeden Fuß in dieser Stadt / Und frieren wird hier jemand nie`,
  },
  {
    words: /schummel|mogel|karten|skat|schach|würfel/i,
    lines: `
Ein Ass war eben noch im Schuh / Ein König unterm Butterbrot / Und alle sehen höflich zu`,
  },
  {
    words: /fu[sß]+ball|spiel(?:t|st)\b|\btor\b/i,
    lines: `
Und wehe, wenn's daneben geht / Dann war's der Wind, dann war's der Ball / Und dass das Tor woanders steht`,
  },
  {
    words: /wart|hoff/i,
    lines: `
*Die Lampe brennt die ganze Nacht / Der Wind kommt an, der Wind geht fort / Und keiner hat was mitgebracht`,
  },
  {
    words: /vermiss|fehl(?:t|st)/i,
    lines: `
-Ich leg noch immer zwei Löffel hin / Und merk es erst, wenn einer bleibt / Wie sehr ich noch gewöhnt dran bin`,
  },
  {
    words: /zieh(?:t|st)\b.*(?:nach|weg|um|aus)|geh(?:t|st) nach/i,
    lines: `
Drei Kisten stehen schon im Flur / Auf einer steht „Was weiß denn ich“ / Und keiner schaut gern auf die Uhr`,
  },
  {
    words: /schule|kindergarten|einschul/i,
    lines: `
Der Ranzen ist fast größer noch / Der Mut steckt in der Butterdose / Und alle winken, winken doch`,
  },
  {
    words: /fahrrad|radel|\bfähr(?:t|st)\b|\bbus\b|\bzug\b|motorrad/i,
    lines: `
Der Wind kommt heute mal von vorn / Die Klingel kennt die ganze Stadt / Und wer jetzt hupt, der hat verlorn`,
  },
  {
    words: /drache|ritter|schwert|schloss|könig/i,
    lines: `
*Der Helm ist rostig, links und rechts / Das Pferd hat heute keine Lust / Und das am Tage des Gefechts`,
  },
  {
    words: /lieb(?:t|st)\b|gern|mag(?:st)?\b/i,
    lines: `
Da wird der Blick gleich hell und weit / Da darf kein Mensch dazwischen gehn / Da bleibt die Uhr stehn, alle Zeit`,
  },
  {
    words: /./,
    lines: `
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
*Der Mond blieb stehn, der Wind blieb stumm / Die Brücke hielt den Atem an / Und jeder Stein dreht sich noch um`,
  },
];
