/*
 * Supplies the German song material as one constant table, with no logic of its own: each theme
 * pairs a pattern for recognising a request with the lyrics and mood to sing it in. Lyrics are
 * plain text in a small format: one entry per row, " / " between sung lines, and sometimes a
 * closing " | " tag that limits the entry. Choruses and bridges are rhymed couplets, verses have
 * four lines. In the birthday theme, entries tagged "one" say "du" and those tagged "many" say
 * "ihr" or "euch", so wording and tag must change together. Patterns overlap: "Meine Katze ist
 * gestorben" matches both mourning and pet.
 */
import type { SongTheme } from '../../words/theme';

/**
 * Matches no text at all, not even an empty string: the empty pattern inside the lookahead
 * succeeds at every position, so its negation fails at every position. It fills the words field of
 * the themes "many", "tale" and "thing", which therefore can't be picked by matching a request's
 * wording and need some other way to be chosen. An empty pattern in its place would do the
 * opposite and match every request. One object can be shared by all three because, without a "g"
 * or "y" flag, a regular expression keeps no position between calls.
 */
const NEVER = /(?!)/;

/** Kinds of songs with their lines. "{N}" is the person's name, "{age}" the new age. */
export const GERMAN_SONG_THEMES: readonly SongTheme[] = [
  {
    name: 'apology',
    words: /entschuldig|tut mir leid|verzeih|versöhn/i,
    isSungTo: true,
    hook: 'Tut mir leid, {N}',
    mood: '+',
    choruses: `
Ich steh hier unten, lass mich rein / Recht haben kann ich auch allein
Ich war im Recht, hab ich gedacht / Und hab dabei was kaputt gemacht`,
    verses: `
Die Blumen sind vom Straßenrand / Die Rede hab ich umgeschrieben / Ich stand damit vor deiner Wand / Und bin vor lauter Angst geblieben`,
    bridges: `
Sei böse bis um Viertel vor / Dann lach mich aus und leih mir dein Ohr`,
  },
  {
    name: 'mourning',
    words:
      /gestorben|eingeschlafen|von uns gegangen|\bstarb\b|beerdigung|trauerfeier|im himmel|verstorben|nicht mehr da|in erinnerung/i,
    isSungTo: true,
    mood: '-',
    choruses: `
Ich lass im Flur das Licht noch an / Damit ich dich da denken kann
Du bist nicht da und doch nicht weit / Ich deck den Tisch noch oft zu zweit`,
    verses: `
Heut hätt ich dich fast angerufen / Ich hatte schon den Hörer dran / Dann saß ich lang auf unsern Stufen / Und fing von vorn zu reden an | person
Dein Napf steht noch am selben Platz / Ich geh im Dunkeln drumherum / Ich sag noch immer „Na, mein Schatz“ / Und alles bleibt ein bisschen stumm | pet
Die Welt geht weiter, wie sie's macht / Der Bus kommt pünktlich, Schnee fällt leis / Ich hab heut über dich gelacht / Und das war gut, soviel ich weiß`,
    bridges: `
Was man so lieb hat, geht nicht fort / Es wechselt höchstens mal den Ort`,
  },
  {
    name: 'breakup',
    words: /verlassen|durchgebrannt|schluss gemacht|\bex\b|\bexfreund|trennung|betrogen|liebeskummer/i,
    isSungTo: true,
    hook: 'Du bist weg',
    mood: '-',
    choruses: `
Dein Becher steht noch neben mir / Und ich red viel zu laut mit dir
Die halbe Seite bleibt jetzt leer / Ich wollte Platz, nun will ich nicht mehr`,
    verses: `
Ich hab den Schrank neu eingeräumt / Es war schnell mehr als Platz genug / Ich hab von unserm Bus geträumt / Und dass ich deine Tasche trug
Die Freunde sagen: Geh mal raus / Ich geh, und komm dann bald zurück / Dein Name steht noch an dem Haus / Ich kratz ihn ab, nur Stück für Stück`,
    bridges: `
Und irgendwann, ich weiß nicht wann / Fängt ohne dich ein Morgen an`,
  },
  {
    name: 'lullaby',
    words: /schlaflied|wiegenlied|gute-?nacht|einschlaf/i,
    isSungTo: true,
    hook: 'Schlaf ein, {N}',
    mood: '.',
    choruses: `
Der Mond hält Wache vor dem Haus / Und macht die Sterne langsam aus
Die Nacht ist nur ein warmer Schal / Ich sing es leise noch einmal`,
    verses: `
Die Löffel schlafen, Reih an Reih / Die Schuhe schlafen, zwei und zwei / Die Treppe hat nichts mehr zu tun / Und auch die Uhr will langsam ruhn
Ein Boot aus Kissen, weich und klein / Fährt in den stillen Abend ein / Die Decke ist das Meer dazu / Und an dem Steuer, das bist du | one`,
    bridges: `
Mach die Augen langsam zu / Ich bleib hier sitzen, schlaf nur du | one
Ein Schäfchen hier, ein Schäfchen dort / Das letzte trägt den Tag schon fort`,
  },
  {
    name: 'newborn',
    words: /neugeboren|\bbaby\b|gerade geboren|zur geburt|\btaufe/i,
    isSungTo: true,
    hook: 'Willkommen, {N}',
    mood: '+',
    choruses: `
Zehn Finger und ein ganzer Mund / Und unsre Welt ist plötzlich rund`,
    verses: `
Wir haben Bücher durchgelesen / Wir haben an dem Reis geübt / So klein ist noch kein Mensch gewesen / Und niemand war je so verliebt
Da hängt ein Söckchen an der Leine / Das passt noch nicht mal auf den Daumen / Zwei Fäuste hast du, und zwei Beine / Und alle stehn um dich und staunen`,
    bridges: `
Wir wissen wenig, lernen viel / Du gähnst nur, und wir sind am Ziel`,
  },
  {
    name: 'many',
    words: NEVER,
    mood: '+',
    choruses: `
Man sagt's zu selten und zu leis / Drum singen wir, dass jeder's weiß
Denn ohne euch blieb alles stehn / Drum könnt ihr jetzt noch gar nicht gehn`,
    verses: `
Es gibt kein Fähnchen, kein Pokal / Es gibt nur Kaffee, kalt und alt / Und trotzdem steht ihr jedes Mal / Schon wieder da, mit Herz und Halt
Zusammen seid ihr viel zu laut / Zusammen habt ihr viel zu tun / Wer einmal in die Runde schaut / Der will sich neben euch ausruhn`,
    bridges: `
Und wenn ihr meint, das wär nicht viel / Wir meinen's ernst, es ist kein Spiel`,
  },
  {
    name: 'birthday',
    words: /geburtstag|\bwird (?:heute |bald )?\d+/i,
    isSungTo: true,
    hook: 'Alles Gute, {N}',
    mood: '+',
    choruses: `
{age} Kerzen, einmal Hurra / Und deine Leute, alle da | one
Heut gehört der Tag nur dir / Und ein Stück vom Kuchen mir | one
Heut ist der ganze Tag für euch / Und Torte gibt es, rund und weich | many
Puste, bis die Kerzen rauchen / Wünsch dir, was wir alle brauchen | one`,
    verses: `
Wir singen schief, wir singen laut / Der Nachbar klopft schon an die Wand / Und wer sich nicht zu singen traut / Klatscht einfach mit der freien Hand
Der Tisch steht voll, der Flur steht voll / Es riecht nach Kerzen und Kaffee / Und keiner weiß, wohin er soll / Mit Hut und Torte und Gelee`,
    bridges: `
Noch ein Jahr und noch ein Stück / Wer so lacht wie du, hat Glück | one
Noch ein Jahr und noch ein Stück / Wer so lacht wie ihr, hat Glück | many
Wünsch dir was und sag es nicht / Man sieht's dir an im Kerzenlicht | one`,
  },
  {
    name: 'wedding',
    words: /hochzeit|heirat|trauung|\bbraut/i,
    mood: '+',
    choruses: `
Zwei Buchstaben, ein kleines Wort / Und damit fahrt ihr beide fort
Ein Schirm für zwei, ein nasser Schuh / Und keiner macht die Augen zu`,
    verses: `
Die Tanten haben längst geweint / Die Torte steht ein bisschen schief / Es regnet, und die Sonne scheint / Und Opa sagt, dass er nicht schlief
Ihr werdet streiten, wer wo parkt / Und wer den Müll nach unten bringt / Und einer holt das Brot vom Markt / Und einer wartet schon und singt`,
    bridges: `
Auf gute Tage, auf Schnupfenzeit / Ein Taschentuch reicht auch zu zweit
Und wenn die Band nach Hause geht / Tanzt weiter, bis die Sonne steht`,
  },
  {
    name: 'farewell',
    words:
      /abschied|umzug|bleibt zurück|in rente|ruhestand|zieht (?:weg|nach|um|aus)|verlässt uns|letzter (?:arbeits)?tag|geht nach/i,
    isSungTo: true,
    hook: "Mach's gut, {N}",
    mood: '+',
    choruses: `
Dein Haken bleibt, dein Becher auch / Wir winken, so ist das hier Brauch
Geh los, bevor hier jemand weint / Wir haben's alle gut gemeint`,
    verses: `
Die Karte war am Mittag voll / Dann schrieben alle auf den Rand / Und keiner weiß, was er sagen soll / Drum drücken wir dir nur die Hand
Wer lacht jetzt an den falschen Stellen / Wer weiß, was hinterm Schrank noch steckt / Wer wird den Montag uns erhellen / Wer sagt, dass der Kaffee noch schmeckt`,
    bridges: `
Schreib bald einmal, und schreib uns lang / Sonst kommen wir mit viel Gesang`,
  },
  {
    name: 'christmas',
    words: /weihnacht|advent|nikolaus|christkind|heiligabend/i,
    hook: 'Frohe Weihnacht',
    mood: '+',
    choruses: `
Es schneit nicht, doch wir tun mal so / Und alle sind ein bisschen froh`,
    verses: `
Der Baum steht schief, das tut er gern / Die Plätzchen sind schon halb verschwunden / Ganz oben hängt ein krummer Stern / Den hat ein Kind im Hof gefunden
Der Onkel singt die zweite Stimme / Die gibt es in dem Lied gar nicht / Und Opa, sagt man, sei der Schlimme / Der heimlich von den Plätzchen bricht`,
    bridges: `
Lass die Tür noch einen Spalt / Draußen ist es dunkel und kalt`,
  },
  {
    name: 'team',
    words:
      /fu[sß]{1,2}ball|verein|mannschaft|kegel|stadion|\b(?:fc|sv|tsv|vfb|vfl|sc|tus) |\b(?:chor|feuerwehr|stammtisch|pfadfinder)\b/i,
    mood: '+',
    choruses: `
Ob wir gewinnen, ist egal / Wir singen's auch beim nächsten Mal
Wir sind nicht gut, doch wir sind viele / Und morgen gibt es neue Spiele`,
    verses: `
Im Schrank steht ein Pokal aus Blech / Der war beim Kauf schon angestoßen / Wir haben manchmal etwas Pech / Und manchmal auch verkehrte Hosen
Und hinterher sind alle da / Da wird geredet bis halb acht / Wie knapp das doch am Ende war / Und wer den größten Quatsch gemacht`,
    bridges: `
Steht alle auf, auch ihr da hinten / Wir werden schon den Rhythmus finden`,
  },
  {
    name: 'pet',
    words: /\b(?:hund|hündin|katze|kater|hamster|kaninchen|meerschwein\w*|papagei|pferd|pony|welpe|dackel|mops)\b/i,
    isSungTo: true,
    mood: '~',
    choruses: `
Ich zahl die Miete, du wohnst hier / Und eigentlich gehör ich dir
Vier Pfoten und ein Blick dazu / Und wer gibt wieder nach? Nicht du`,
    verses: `
Ich hatte mal ein Sofa hier / Jetzt hab ich einen Rand davon / Der Rest gehört schon lange dir / Mit Haar und Krümeln und Balkon
Du siehst mich an, als wärst du's nicht / Als wärst du nur zum Schlafen da / Mit diesem viel zu braven Gesicht / Und allem, was ich trotzdem sah`,
    bridges: `
Und komm ich heim, ganz spät und schwer / Freut keiner sich so laut, so sehr`,
  },
  {
    name: 'love',
    words:
      /liebeslied|liebeserklärung|\bich liebe\b|\b(?:mein(?:e[nr]?)?) (?:große liebe|verlobte[rn]?|ehefrau|ehemann|schatz|frau|mann)\b|jahre verheiratet|verliebt/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Bleib noch ein Lied, bleib noch ein Jahr / Mit dir wird jeder Unsinn wahr
Ich hab den Kopf voll Kram und Krach / Und du machst alles hell und wach`,
    verses: `
Ich hatte einen klugen Satz / Geübt vor meinem Badezimmer / Dann rutschtest du auf deinen Platz / Und seitdem fehlt er mir für immer
Du nimmst die Decke, nimmst das Licht / Das letzte Stück von meinem Brot / Und trotzdem, tauschen will ich nicht / Nicht für ein Schloss im Abendrot`,
    bridges: `
Und wenn wir alt und knittrig sind / Dann kämmt uns beide noch der Wind`,
  },
  {
    name: 'villain',
    words: /bösewicht|schurk|dunkle[rn]? (?:herrscher|königin|lord|gräfin)|\bhexe|tyrann|vampir|fluch/i,
    isTale: true,
    mood: '*',
    choruses: `
Macht Fenster zu, macht Lichter aus / Heut geht noch jemand um das Haus`,
    verses: `
Kein Hund schlägt an, kein Vogel singt / Die Uhr am Turm bleibt einfach stehn / Und was da auf der Treppe klingt / Das hat noch keiner je gesehn`,
    bridges: `
Frag nicht, was das gekostet hat / Es zahlt daran die ganze Stadt`,
  },
  {
    name: 'party',
    words: /\b(?:party|disko|disco|tanzen gehen|karneval|fasching|junggesell\w*|silvester)\b/i,
    mood: '+',
    choruses: `
Noch eine Runde, noch ein Lied / Wir gehn erst, wenn uns keiner sieht`,
    verses: `
Die Schuhe drücken, lass sie stehn / Die Band kennt noch ein altes Stück / Wir wollten nur kurz tanzen gehn / Und finden jetzt nicht mehr zurück`,
    bridges: `
Das Licht geht an, und keiner geht / Solang hier noch ein Bein sich dreht`,
  },
  {
    name: 'roast',
    words:
      /\b(?:chef|chefin|nachbarn?|nachbarin|vermieter|kolleg\w+|schwieger\w+|mitbewohner\w*|hausmeister)\b|lustig|witzig/i,
    mood: '~',
    choruses: `
Wir sagen's nur, weil's keiner sagt / Und weil uns niemand danach fragt
Wir mögen {ihn}, das muss man sagen / An allen andern Wochentagen`,
    verses: `
Wir schrieben einen netten Brief / Mit „bitte“ oben, „danke“ unten / Der hängt jetzt eingerahmt und schief / Im Flur, man hat ihn schön gefunden
Man könnte sich beschweren gehn / Man könnte auch in Urlaub fahren / Wir bleiben lieber hier und stehn / Und staunen so seit vielen Jahren`,
    bridges: `
Und wär das morgen nicht mehr hier / Wovon, um Himmels willen, sängen wir`,
  },
  {
    name: 'own',
    words: /\b(?:danke|dankeschön|dankes?lied|muttertag|vatertag)\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Ich sag's dir sonst ja nie am Tag / Drum sing ich, dass ich dich so mag
Du sagst bestimmt: „War halb so wild“ / Und trotzdem trag ich dich im Bild`,
    verses: `
Kein Denkmal steht für dich am Platz / Kein Taubenschwarm setzt sich auf dich / Doch fängt bei mir ein guter Satz / Fast immer an mit „du und ich“
Ich zähl nicht gern, ich zähl nicht gut / Nur einmal hab ich nachgezählt / Wie oft mir nichts als etwas Mut / Und nur ein Wort von dir gefehlt`,
    bridges: `
Und wenn du rot wirst, schau nicht her / Das Lied ist aus, dann kommt nichts mehr`,
  },
  {
    name: 'place',
    words: /heimat(?!lied)|\b(?:meine|unsere) stadt\b|\bdorf\b/i,
    isSungTo: true,
    mood: '+',
    choruses: `
Ich war schon fort, ich war schon weit / Du hast noch immer für mich Zeit
Ein Stück von mir bleibt immer hier / Der Sand im Schuh, der ist von dir`,
    verses: `
Der Bäcker weiß noch, was ich nehme / Die Ampel ist noch immer rot / Und hätt ich irgendwo Probleme / Hier gäb es erst mal Butterbrot`,
    bridges: `
Und bin ich alt, dann komm ich her / Und geh dann auch so bald nicht mehr`,
  },
  {
    name: 'tale',
    words: NEVER,
    isTale: true,
    mood: '*',
    choruses: `
Erzähl's noch mal, und nicht so schnell / Es wird ja doch so bald nicht hell
Man sagt es leis, von Mund zu Mund / Und jeder nennt den wahren Grund`,
    verses: `
Die Alten rücken näher ran / Der Wirt stellt leis die Gläser hin / Und fängt man dann von vorne an / Steckt jedes Mal noch mehr darin
Es gab kein Lied, es gab kein Bild / Es gab nur einen alten Weg / Der Wind ging kalt, der Fluss ging wild / Und jemand stand noch auf dem Steg`,
    bridges: `
Und wenn's nicht stimmt, dann stimmt's doch fast / Komm, setz dich her, du bist der Gast`,
  },
  {
    name: 'thing',
    words: NEVER,
    mood: '+',
    choruses: `
Manch einer singt vom großen Glück / Ich singe davon, Stück für Stück
Das hat noch keiner so gesungen / Und auch noch keinem je geklungen`,
    verses: `
Die Welt hat Könige und Geld / Und jeden Tag ein neues Lied / Ich sing von dem, was hier so zählt / Und was man sonst nur selten sieht
Ihr lacht vielleicht, das ist schon gut / Ich hab am Anfang auch gelacht / Dann saß ich da mit meinem Hut / Und hab die ganze Nacht gedacht`,
    bridges: `
Und bin ich alt und weiß nichts mehr / Das hier, das weiß ich hinterher`,
  },
];
