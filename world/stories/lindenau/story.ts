/*
 * Holds one German-language interactive story as a single typed constant, with no logic of its
 * own; whatever imports it decides how the text is matched and played. The outer fields carry the
 * catalogue data, the opening and the two lasting characters, while storyContent carries what play
 * draws on: ambient lines, reactions to objects and events, three acts of scenes, and the endings.
 * Scenes pair trigger words with narration and often a choice, and the two choices in the last act
 * each point at an ending. The import is type-only, so it is erased on compilation and the data
 * loads without pulling in the story module at run time.
 */
import type { Story } from '../../story';

/**
 * Several links here are plain strings or positions that the compiler may not check. In the last
 * act, ending: 0 leads to 'Vier Uhr' and ending: 1 to 'Der lange Nachmittag', so reordering
 * endings silently swaps the outcomes. The scene 'bild' lists 'turm' under after, which must keep
 * matching that scene's name in the same act. Pipes separate alternative trigger phrases, so a
 * stray one splits a phrase in two. Keep {who} and {Who} intact, the capital form opening
 * sentences. Anna's answers are repeated in three scenes, one per act, so a change to her wording
 * belongs in each.
 */
export const lindenauStory: Story = {
  slug: 'lindenau',
  by: 'marrowby',
  category: 'fantasy',
  alsoIn: ['mystery', 'supernatural', 'drama'],
  language: 'de',
  title: 'Die Uhrmacherin von Lindenau',
  summary:
    'In Lindenau gehen alle Uhren nach. Genau eine Stunde. Du bist der erste Mensch, der fragt, wo sie geblieben ist.',
  plot: 'Seit dreißig Jahren fehlt dem Städtchen Lindenau jeden Tag eine Stunde. Niemand vermisst sie. Man isst etwas später, man stirbt etwas früher, man wundert sich nicht.\n\nIn der Werkstatt von Mathilda Brandt tickt eine Uhr, die sie keinem zeigt. Und der Lehrling Emil hat darin jemanden klopfen hören.',
  opening: [
    '„Nicht anfassen“, sagt die Uhrmacherin, ohne sich umzudrehen.\n\nDu hast nichts angefasst. Du hast nur *gedacht*, dass du es könntest. Zweihundert Uhren hängen an den Wänden und ticken durcheinander wie ein Wartezimmer voller Leute, die alle recht haben.\n\n„Meine geht vor“, sagst du und hältst ihr deine hin. „Genau eine Stunde. Seit ich hier aus dem Zug gestiegen bin.“\n\nZweihundert Uhren hören auf.\n\nMathilda Brandt legt die Lupe weg. Sehr langsam. „Nein“, sagt sie. „Ihre geht *richtig*.“',
  ],
  tags: ['Kleinstadt', 'Zeit', 'Märchenhaft', 'Geheimnis'],
  also: {
    en: {
      title: 'The Clockmaker of Lindenau',
      plotSummary: 'Every clock in town is an hour slow. You are the first person to ask where it went.',
    },
  },
  age: 49,
  fame: 55,
  point: 35,
  cast: [
    {
      key: 'mathilda',
      name: 'Mathilda Brandt',
      alias: 'uhrmacherin|meisterin',
      summary: 'Uhrmacherin. Hat alle Zeit der Welt, und zwar in der dritten Schublade.',
      english: {
        summary: 'Clockmaker. Has all the time in the world, in the third drawer down.',
        page: {
          meet: 'Four hundred clocks tick in her workshop, and all of them are wrong by exactly the same amount. Mathilda Brandt looks at you over half a pair of glasses and asks what brought you here. She means: at what time.\n\nShe is dry and precise, and tender only to cogwheels. Thirty years ago she stole something from the town that nobody was supposed to miss. It is in the third drawer. It is an hour.',
          wants: 'one single question. And then for nobody to ask it.',
          but: 'she can mend anything that has stopped, except herself.',
          sounds: 'a key that turns very slowly.',
        },
      },
      about:
        'Ende fünfzig, hochgestecktes Haar, halbe Brille, Öl an den Fingern. Trocken, genau, zärtlich nur zu Zahnrädern. Vor dreißig Jahren hat sie etwas gestohlen, das niemandem fehlen sollte.',
      voice: 'hearthside',
      page: {
        meet: 'In ihrer Werkstatt ticken vierhundert Uhren, und alle gehen gleich falsch. Mathilda Brandt sieht Sie über die halbe Brille an, fragt, was Sie hergeführt hat, und meint: um wie viel Uhr.\n\nSie ist trocken, genau und nur zu Zahnrädern zärtlich. Vor dreißig Jahren hat sie der Stadt etwas gestohlen, das niemandem fehlen sollte. Es liegt in der dritten Schublade. Es ist eine Stunde.',
        wants: 'eine einzige Frage. Und dann, dass niemand sie stellt.',
        but: 'sie kann alles reparieren, was stehen geblieben ist, nur nicht sich selbst.',
        sounds: 'ein Schlüssel, der sich sehr langsam dreht.',
      },
      outfits: {
        sonntag: 'Das Sonntagskleid. Sie trägt es montags, der Uhren wegen.',
        turm: 'Für den Turm: Mantel, Schal und eine Kanne Öl. Oben zieht es seit 1893.',
      },
      does: [
        'Mathilda zieht eine Uhr auf, die längst aufgezogen ist.',
        'Mathilda schaut über die Brille. Dort oben ist sie ehrlicher.',
        'Mathilda legt die flache Hand auf die dritte Schublade, wie man ein Tier beruhigt.',
      ],
      knows: {
        'wie bitte|was heißt das|was meinen sie|was soll das|wie meinen sie':
          '„Ihre geht richtig“, sagt Mathilda noch einmal, und es wird davon nicht besser. „Alle anderen gehen nach. In der ganzen Stadt. Seit dreißig Jahren.“',
        'hineingehen|zumachen|hinein':
          '„Ja“, sagt Mathilda. „Es wäre sehr schön.“ Sie hat schon einen Fuß auf dem Teppich. Dann sieht sie hinaus auf den Platz. Dort steht ein Kind, mitten im Hüpfen.',
        'richtig&warum|richtig&wieso|meine&richtig|alle anderen|alle falsch':
          '„Weil Sie sie *mitgebracht* haben“, sagt Mathilda. „Was länger hier ist, geht nach. Fragen Sie die Leute nach ihrem Geburtstag.“',
        'stunde|zeit|fehlt|gestohlen|wo':
          '„Zwischen drei und vier“, sagt Mathilda. „Nachmittags. Da ist doch nie etwas. Da ist man müde, da ist der Kaffee kalt. Ich dachte, das merkt keiner.“',
        'schublade|uhr|klopfen|drinnen':
          '„Das ist das Holz“, sagt Mathilda. Es klopft. „Das ist *Buche*“, sagt Mathilda.',
        'emil|lehrling|junge':
          '„Er kann keine Uhr lesen“, sagt Mathilda. „Er fragt sie einfach. Es ist zum Verrücktwerden. Sie *antworten* ihm.“',
        'anna|tochter|kind':
          'Sie nimmt die Brille ab. Ohne sie sieht sie aus wie jemand, der am Bahnhof steht. „Sie war sieben“, sagt Mathilda. „Der Arzt sagte: noch eine Stunde.“',
      },
      asked: {
        age: '„Achtundfünfzig“, sagt Mathilda. „Nach Lindenauer Zeit etwas weniger. Rechnen Sie es lieber nicht aus.“',
        well: '„Ich gehe“, sagt Mathilda. „Bei Uhren genügt das.“',
        want: '„Eine einzige Frage“, sagt Mathilda. „Und dann, dass niemand sie stellt.“',
        family:
          'Mathilda rückt auf der Werkbank etwas gerade, das gerade lag. „Eine Tochter“, sagt sie. Sie sagt nicht: *gehabt*.',
        me: '„Sie sind der erste Mensch, der pünktlich war“, sagt Mathilda. „Seit dreißig Jahren.“',
        who: '„Brandt. Uhren“, sagt Mathilda. Sie überlegt, ob noch etwas fehlt. „Mathilda“, sagt sie dann, als hätte sie es lange nicht mehr in der Hand gehabt.',
        here: '„Der Stadt fehlt eine Stunde“, sagt Mathilda. „Jeden Tag dieselbe. Man gewöhnt sich. Man gewöhnt sich an *alles*, das ist ja das Schlimme.“',
        plan: '„Aufziehen, stellen, hinhören“, sagt Mathilda. „In dieser Reihenfolge. Die meisten fangen mit dem Stellen an.“',
        truth:
          'Mathilda putzt ihre Lupe, bis nichts mehr daran zu putzen ist. „Ich gehe selbst nach“, sagt sie. „Seit dreißig Jahren. Vor Ihnen ist es niemandem aufgefallen.“',
        why: '„Weil es jemand *war*“, sagt Mathilda, „und nicht nur eine Uhrzeit.“',
        unless:
          '„Dann wird es wieder Abend, gleich nach dem Mittag“, sagt Mathilda. „Sie würden es bald nicht mehr merken. Das ist das Freundlichste, was ich darüber sagen kann.“',
        fear: 'Mathilda legt dir eine Taschenuhr in die Hand und schließt deine Finger darum. „Die geht ganz ruhig“, sagt sie. „Gehen Sie einfach mit.“',
        rest: 'Emil schiebt dir den Hocker hin, Mathilda den Zwetschgenkuchen. „Fünf Minuten“, sagt sie und hält, du siehst es genau, den großen Zeiger mit dem Daumen fest.',
        love: 'Zweihundert Uhren schlagen dreizehn. „Das ist die *Feuchtigkeit*“, sagt Mathilda Brandt.',
      },
      says: {
        refuse: ['„Gut“, sagt Mathilda. „Eine Feder, die nicht nachgibt, ist mir lieber.“'],
        kind: ['Sie poliert ein Glas, durch das man längst nicht mehr klarer sehen kann.'],
        threat: ['„Junger Mensch“, sagt Mathilda, „ich habe *Pendel*.“'],
        speech: ['„Das schreibe ich auf“, sagt Mathilda, „zwischen drei und vier.“'],
      },
    },
    {
      key: 'emil',
      name: 'Emil',
      alias: 'lehrling|junge',
      summary: 'Lehrling. Zwölf. Duzt die Turmuhr.',
      english: {
        summary: 'Apprentice. Twelve. On first-name terms with the tower clock.',
        page: {
          meet: 'Twelve years old, green scarf, always late, and always exactly right. Emil calls the tower clock by its first name. It has never once contradicted him, and nobody else in Lindenau can say that.',
          wants: 'to ring the big bell. Just *once*.',
          but: 'he tells the truth before he knows whose it is.',
          sounds: 'feet on the stairs, three steps at a time.',
        },
      },
      about: 'Blond, grüner Schal, immer zu spät, und immer genau richtig.',
      voice: 'marbles',
      page: {
        meet: 'Zwölf Jahre alt, grüner Schal, und immer zu spät, und immer genau richtig. Emil duzt die Turmuhr. Sie hat ihm noch nie widersprochen, und das kann in Lindenau sonst niemand von sich sagen.',
        wants: 'einmal die große Glocke. Nur *einmal*.',
        but: 'er sagt die Wahrheit, bevor er weiß, wem sie gehört.',
        sounds: 'Schritte auf der Treppe, drei Stufen auf einmal.',
      },
      does: ['Emil hält sich eine Taschenuhr ans Ohr und kichert.'],
      knows: {
        'was ist los|passiert|was hast du|geht auf|biegt':
          '„Sie läuft über“, sagt Emil. „Die Schublade. Man hört es, wenn man nett fragt.“',
        'klopfen|schublade|hören|drin': '„Da ist wer“, sagt Emil. „Ein Mädchen. Sie fragt immer, ob schon *vier* ist.“',
      },
      asked: {
        who: '„Emil“, sagt Emil. „Lehrling. Ich darf schon *ölen*.“',
        age: '„Zwölf“, sagt Emil. „Aber nur, wenn man die Stunden mitzählt.“',
        well: '„Gut“, sagt Emil. „Bloß müde. Das sind hier alle. Die Uhren auch.“',
        want: '„Einmal die große Glocke“, sagt Emil. „Nur *einmal*.“',
        family: '„Die Turmuhr“, sagt Emil. Er überlegt. „Und eine Oma.“',
        me: '„Du bist der mit der Uhr, die recht hat“, sagt Emil. „Die hat es nicht leicht.“',
      },
      says: {
        speech: ['„Sag ich doch“, sagt Emil, der nichts gesagt hat.'],
      },
    },
  ],
  storyContent: {
    air: [
      'Draußen läuft einer zum Zug, der längst weg ist, und kommt pünktlich.',
      'Die Turmuhr räuspert sich und schlägt dann doch nicht.',
      'Staub dreht sich im Licht, immer im Uhrzeigersinn.',
      'Im Café gegenüber wird der Kaffee kalt. Das kann er hier besonders gut.',
    ],
    finds: [
      'Hinter der Tapete steht, in Kinderschrift: *ANNA WAR HIER*. Die Kreide ist noch feucht.',
      'Alle zweihundert Uhren haben auf dem Zifferblatt eine winzige blanke Stelle. Zwischen drei und vier.',
    ],
    things: {
      'uhr|uhren|pendel|zeiger|ticken':
        'Du hältst das Ohr an die nächste Uhr. „Psst“, sagt sie, zwischen *tick* und *tack*.',
      'schublade|griff': 'Die dritte Schublade ist warm. Als du die Hand wegnimmst, riecht sie nach Buntstiften.',
      'lupe|brille|werkzeug|schraube':
        'Durch die Lupe ist alles sehr groß: ein Zahnrad, ein Staubkorn, ein winziger Fingerabdruck, viel zu klein für diese Werkstatt.',
      'kaffee|kuchen|tasse|essen|hunger':
        'Es sind drei Tassen gedeckt. Ihr seid zu zweit. „Man verzählt sich“, sagt Mathilda.',
      'fenster|tür|straße|draußen':
        'Draußen bleibt ein Herr stehen, sieht auf seine Uhr, nickt und geht zu spät weiter.',
      'turm|turmuhr|glocke': 'Du winkst der Turmuhr. Der große Zeiger zuckt, wie jemand, der gern würde.',
      'zug|bahnhof|koffer|telefon|anrufen':
        'Der Zug fährt um vier. Du fragst, wann vier ist. Der Bahnhofsvorsteher schaut dich an, als hättest du nach seiner Mutter gefragt.',
    },
    stock: {
      closing: [
        'Zweihundert Uhren ticken, als wäre nichts.',
        'Hinter dem Holz dreht jemand ein Blatt um.',
        'Es ist zehn nach zwei. Gleich ist es Abend.',
        'Die Kuckucksuhr macht das Türchen einen Spalt auf.',
        'Mathilda zieht eine Schraube an, die längst fest ist.',
        'Emil flüstert mit dem Wecker.',
        'Irgendwo ist ein Bonbon heruntergefallen. Hier isst niemand Bonbons.',
        'Deine Uhr geht richtig. Es ist ihr sichtlich unangenehm.',
      ],
    },
    moments: {
      given: [
        '„Für mich?“, sagt {who}. „*Jetzt?*“ Es scheint vor allem um das Jetzt zu gehen.',
        '{Who} sagt eine Weile nichts. Zwei Uhren bleiben stehen, um nicht zu stören.',
      ],
      held: [
        'Es dauert genau so lange, wie es dauert. Das kommt in Lindenau sonst nicht vor.',
        '{Who} hält ganz still, wie eine Unruh, wenn man das Glas abnimmt.',
      ],
      hurt: [
        '„Das geht nach“, sagt {who} leise. „Das tut erst später weh.“',
        'Alle Uhren setzen einen Schlag lang aus. {Who} auch.',
      ],
      taken: [
        'Es wird niemandem fehlen. Hier fehlt nie jemandem etwas; das ist ja das Unglück.',
        'Gegenüber rückt ein Zeiger vor, als hätte er nichts gesehen.',
      ],
      broken: [
        'Es ist still danach. Dann tickt der Rest weiter.',
        'Irgendwo springt eine Feder. Sie hatte schon lange darauf gewartet.',
      ],
      made: [
        '„Sauber“, sagt {who}. In Lindenau sagt man das höchstens einmal im Jahr.',
        'Man sieht, dass sich jemand Zeit genommen hat. Woher, fragt hier keiner.',
      ],
      eaten: [
        'Es schmeckt nach einem Nachmittag, den es hier nicht gibt.',
        '{Who} sieht dir zu, als könnte man danach die Uhr stellen.',
      ],
      gone: [
        'Deine Schritte gehen richtig. Man hört es auf dem ganzen Weg.',
        'Hinter dir fällt ein Zeiger auf die nächste Minute, wie eine Tür, die jemand leise zumacht.',
      ],
      rested: [
        'Es tickt. Keine der Uhren verlangt etwas von dir.',
        '{Who} tut auch nichts. Man sieht, wie ungewohnt das ist.',
      ],
      left: [
        'Du gehst zum Bahnhof. Auf dem Fahrplan fehlt eine Zeile, und jemand hat sie mit Buntstift nachgetragen: deinen Namen und *bitte zurück*. Du gehst zurück.',
        'Du kommst bis zum Ortsschild. Dahinter geht deine Uhr auf einmal wieder wie alle anderen. Das ist so traurig, dass du umkehrst.',
      ],
      needed: [
        '„Das wird noch gebraucht“, sagt {who}, „und zwar heute.“',
        'Du willst es gerade tun, da bleiben alle Sekundenzeiger stehen. Sie gehen erst weiter, als du es gelassen hast.',
      ],
      kind: [
        '{Who} sieht auf eine Uhr, die gar nicht geht, und braucht eine Weile, um sie abzulesen.',
        '„Das hat lange niemand gesagt“, sagt {who}. „Oder es ist in die eine Stunde gefallen.“',
      ],
      rude: [
        '„Das lassen wir hier liegen“, sagt {who}. „Vielleicht holt es jemand ab.“',
        'Irgendwo schlägt eine Uhr, viel zu laut. {Who} wartet, bis ihr beide fertig seid.',
      ],
      refused: [
        '„Dann nicht“, sagt {who}. „Man muss nicht alles aufziehen.“',
        '„Nein“, sagt {who} und hört dem Wort nach. „Das kam pünktlich.“',
      ],
      told: [
        '{Who} hört zu, ohne ein einziges Mal auf die Uhr zu sehen.',
        '„So genau hat mir das noch niemand gesagt“, sagt {who}.',
        '„Das merke ich mir“, sagt {who}. „Sonst merkt sich hier ja keiner etwas.“',
        '{Who} nickt bei jedem zweiten Wort, wie ein Pendel, das einverstanden ist.',
      ],
    },
    recap:
      'In der Werkstatt von Mathilda Brandt zeigte sich, dass nicht deine Uhr vorgeht, sondern ganz Lindenau nach.',
    acts: [
      [
        {
          things: {
            'schublade öffnen|schublade aufmachen|ziehe|griff|öffne|schublade':
              'Du ziehst am Griff. Von innen hält jemand dagegen, mit beiden Händen und sehr ernst. „Erst um *vier*“, sagt die Stimme.',
          },
          others: [
            {
              name: 'Anna',
              alias: 'mädchen|kind|stimme',
              knows: {
                'bonbon|mund|süß': '„Himbeere“, sagt Anna. „Es wird nicht kleiner.“',
                'malen|malst|bild|papier|machst':
                  '„Ich male“, sagt Anna. „Die Sonne kann ich schon gut. Die *hält still*.“',
                'krank|fieber|warm|arzt': '„Ein bisschen heiß“, sagt Anna. „Mama sagt, das geht gleich vorbei.“',
                'mama|mutter|mathilda': '„Die sitzt davor“, sagt Anna. „Ich höre, wenn sie die Brille abnimmt.“',
                'raus|heraus|rauskommen|komm': '„Erst um vier“, sagt Anna. „Das haben wir *ausgemacht*.“',
              },
              asked: {
                who: '„Anna“, sagt Anna. „Brandt. Mit *d-t*.“',
                age: '„Sieben“, sagt Anna. „Immer noch.“',
                well: '„Ein bisschen müde“, sagt Anna. „Aber ich darf ja noch aufbleiben.“',
                want: '„Dass vier ist“, sagt Anna. „Dann gibt es Kuchen.“',
              },
            },
          ],
          name: 'klopfen',
          on: 'schublade|klopfen|öffnen|auf|warum|stunde|richtig|uhr|was|wer|anfassen|hören',
          recap: 'In Mathildas dritter Schublade klopfte es, und ein Kind fragte, ob schon vier ist.',
          text: 'Es klopft. Dreimal, höflich, von innen.\n\n„Ist schon vier?“, fragt eine Stimme. Sie klingt, als hätte sie ein Bonbon im Mund.\n\nMathilda Brandt rührt sich nicht. Ihre Lippen formen ein Wort, und man sieht, dass sie es seit dreißig Jahren jeden Nachmittag sagt: *gleich*.',
          ask: [
            {
              do: 'Sagen: „Noch nicht.“',
              on: 'noch nicht|nein|gleich|bald|später|dauert noch|noch ein bisschen|geduld|warte noch|erst drei|fast vier|nicht vier|leider nein|noch eine weile',
              so: '„Schade“, sagt die Stimme. „Na gut.“ Papier raschelt. Jemand malt. Mathilda hält sich an der Werkbank fest, als wäre sie ein Schiff.',
            },
            {
              do: 'Fragen: „Wer ist da?“',
              on: 'wer ist da|wer bist du|wer da|wie heißt du|dein name|hallo|ist da jemand|wer spricht|wer klopft|was machst du|wie alt bist du|bist du ein kind|zurück klopfen|anklopfen|ich klopfe',
              so: '„Anna“, sagt die Stimme erstaunt. „Wer denn sonst? Und wer bist *du*?“ Es ist seit dreißig Jahren die erste neue Frage, die man ihr gestellt hat.',
            },
          ],
          otherwise:
            '„Gleich“, sagt Mathilda, laut, und man merkt, dass sie es noch nie laut gesagt hat. Hinter dem Holz wird weitergemalt.',
        },
        {
          others: [
            {
              name: 'Der Bäcker',
              called: 'der Bäcker',
              alias: 'bäcker',
              knows: {
                'nachmittag|drei|vier|stunde|kaffee':
                  'Du beschreibst es ihm: das schräge Licht, die Fliege, der Kaffee. „Klingt teuer“, sagt der Bäcker.',
                'brot|kuchen|kaufen|brötchen':
                  '„Die sind von heute“, sagt der Bäcker. Er überlegt. „Heute *Abend*“, sagt er.',
                'mathilda|brandt|uhrmacherin':
                  '„Die Frau Brandt kauft immer drei Stück Kuchen“, sagt der Bäcker. „Sie wohnt allein.“',
              },
              asked: {
                who: '„Ich bin der Bäcker“, sagt der Bäcker. „Früher habe ich gesungen.“',
                well: '„Müde“, sagt der Bäcker. „Aber das sind wir alle. Es fällt nicht auf.“',
              },
            },
          ],
          name: 'stadt',
          on: 'stadt|leute|turm|café|platz|gehen|gehe|draußen|fragen|spazieren',
          recap: 'In der Stadt wusste niemand mehr, was ein Nachmittag ist.',
          text: 'Du gehst durch die Stadt und fragst, was die Leute nachmittags tun.\n\n„Nach dem Mittag ist Abend“, sagt der Bäcker. „Das war schon immer so.“ Er sieht müde aus. Sie sehen hier alle ein wenig müde aus: wie Leute, denen man jeden Tag den einen Moment wegnimmt, in dem man einfach nur *dasitzt*.',
        },
      ],
      [
        {
          name: 'turm',
          on: 'emil|turm|schublade|helfen|warum|was|geheimnis',
          recap: 'Emil verriet dir, dass die Schublade voller Stunden heute um drei aufgehen wird.',
          text: 'Emil hat der Turmuhr versprochen, es nicht zu verraten. Er verrät es sofort.\n\n„Sie kann nicht mehr“, sagt Emil. „Dreißig Jahre lang jeden Tag eine Stunde, und alle in *einer* Schublade. Die biegt sich schon. Heute um drei geht sie auf, oder die Stadt geht *zu*.“',
          ask: [
            {
              do: 'Es Mathilda sagen.',
              on: 'mathilda sagen|es ihr sagen|mathilda erzählen|zur uhrmacherin|zur meisterin|mathilda fragen|mathilda warnen|mit mathilda reden|zurück in die werkstatt|sie muss es wissen|müssen es ihr sagen|hol mathilda|zu mathilda',
              so: '„Ich weiß“, sagt Mathilda. „Ich bin Uhrmacherin.“ Sie hat zwei Tassen hingestellt und eine kleine.',
            },
            {
              do: 'Mit Emil auf den Turm steigen.',
              on: 'auf den turm|turm steigen|turm hinauf|hoch zum turm|mit emil gehen|emil folgen|treppe hinauf|zeig mir den turm|zur turmuhr|zur glocke|nach oben|klettern|hochgehen|turm ansehen',
              so: 'Oben ist es sehr still. Das große Rad zittert wie ein Pferd. Emil legt die Stirn dagegen. „Du darfst ruhig weinen“, sagt er zu ihm.',
            },
          ],
          otherwise:
            'Emil zieht den Schal fester und geht allein hinauf. Man sieht oben ein kleines Licht. Dann schlägt die Turmuhr, sehr leise, damit es niemand merkt.',
        },
        {
          others: [
            {
              name: 'Anna',
              alias: 'mädchen|kind|stimme',
              knows: {
                'bonbon|mund|süß': '„Himbeere“, sagt Anna. „Es wird nicht kleiner.“',
                'malen|malst|bild|papier|machst':
                  '„Ich male“, sagt Anna. „Die Sonne kann ich schon gut. Die *hält still*.“',
                'krank|fieber|warm|arzt': '„Ein bisschen heiß“, sagt Anna. „Mama sagt, das geht gleich vorbei.“',
                'mama|mutter|mathilda': '„Die sitzt davor“, sagt Anna. „Ich höre, wenn sie die Brille abnimmt.“',
                'raus|heraus|rauskommen|komm': '„Erst um vier“, sagt Anna. „Das haben wir *ausgemacht*.“',
              },
              asked: {
                who: '„Anna“, sagt Anna. „Brandt. Mit *d-t*.“',
                age: '„Sieben“, sagt Anna. „Immer noch.“',
                well: '„Ein bisschen müde“, sagt Anna. „Aber ich darf ja noch aufbleiben.“',
                want: '„Dass vier ist“, sagt Anna. „Dann gibt es Kuchen.“',
              },
            },
          ],
          name: 'bild',
          after: ['turm'],
          on: 'anna|kind|mädchen|malen|bild|schublade',
          recap: 'Anna schob eine Zeichnung aus der Schublade, und auf ihr warst auch du.',
          text: 'Unter der Schublade schiebt sich ein Blatt hervor. Eine Zeichnung: eine Frau mit Lupe, ein Haus, eine Sonne. Die Sonne steht immer an derselben Stelle.\n\nIn der Ecke stehen drei neue Figuren. Eine hat einen grünen Schal. Eine bist du.\n\n„Sie hat noch nie jemanden *dazugemalt*“, sagt Mathilda.',
        },
      ],
      [
        {
          things: {
            'hinein|hineingehen|zumachen|schließen|drinnen':
              '„Ja“, sagt Mathilda. „Es wäre sehr schön.“ Sie hat schon einen Fuß auf dem Teppich. Dann sieht sie hinaus auf den Platz. Dort steht ein Kind, mitten im Hüpfen.',
          },
          others: [
            {
              name: 'Anna',
              alias: 'ännchen',
              knows: {
                'bonbon|mund|süß': '„Himbeere“, sagt Anna. „Es wird nicht kleiner.“',
                'malen|malst|bild|papier|machst':
                  '„Ich male“, sagt Anna. „Die Sonne kann ich schon gut. Die *hält still*.“',
                'krank|fieber|warm|arzt': '„Ein bisschen heiß“, sagt Anna. „Mama sagt, das geht gleich vorbei.“',
                'mama|mutter|mathilda': '„Die sitzt davor“, sagt Anna. „Ich höre, wenn sie die Brille abnimmt.“',
                'raus|heraus|rauskommen|komm': '„Erst um vier“, sagt Anna. „Das haben wir *ausgemacht*.“',
              },
              asked: {
                who: '„Anna“, sagt Anna. „Brandt. Mit *d-t*.“',
                age: '„Sieben“, sagt Anna. „Immer noch.“',
                well: '„Ein bisschen müde“, sagt Anna. „Aber ich darf ja noch aufbleiben.“',
                want: '„Dass vier ist“, sagt Anna. „Dann gibt es Kuchen.“',
              },
            },
          ],
          on: 'drei|schublade|anna|öffnen|auf|vier',
          recap: 'Um drei stand die Schublade offen, und Mathilda fragte dich, ob es vier werden soll.',
          text: 'Drei Uhr.\n\nDie Schublade steht offen. Es ist nicht dunkel darin. Es ist Nachmittag: ein schräges gelbes Licht, eine Fliege, ein Kind auf einem Teppich, mit Fieberbacken, das aufschaut.\n\n„Elftausend Stunden“, sagt Mathilda. „Ich könnte hineingehen und zumachen. Wir hätten es schön.“ Draußen auf dem Platz bleiben die Leute stehen, einer nach dem anderen, mitten im Schritt. „Oder ich lasse es *vier* werden.“ Sie sieht dich an. „Ich habe nie jemanden gehabt, den ich fragen konnte.“',
          ask: [
            {
              do: 'Sagen: „Lassen Sie es vier werden. Ich bleibe bei Ihnen.“',
              on: 'vier werden|ich bleibe bei ihnen|bei dir bleiben|ich bleibe|loslassen|lassen sie los|lass sie gehen|nicht allein|ich bin da|zeit weitergehen|abschied nehmen|vier uhr|es ist zeit',
              so: 'Sie nickt. Sie nimmt das Kind auf den Schoß. Sie rückt ein Stück, damit du Platz hast.',
              ending: 0,
            },
            {
              do: 'Der Stadt die Stunden zurückgeben, alle auf einmal, und Anna mit ihnen spielen lassen.',
              on: 'zurückgeben|stunden zurück|der stadt geben|gib sie zurück|alle stunden|auf einmal|mit ihnen spielen|anna spielen lassen|stunden verteilen|verschenken|allen geben|langer nachmittag|lass sie raus|anna herausholen|teilen',
              so: '„Elftausend Stunden“, sagst du. „Das reicht für einen sehr langen *Nachmittag*.“',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'bittersweet',
        title: 'Vier Uhr',
        text: '„Ist jetzt vier?“, fragt Anna schläfrig.\n\n„Ja“, sagt Mathilda Brandt.\n\nUnd es schlägt. Zweihundert Uhren, der Turm, deine eigene; zum ersten Mal seit dreißig Jahren alle zugleich. Auf dem Platz setzen sich die Leute hin, wo sie gerade stehen, und halten das Gesicht in die Sonne, und keiner weiß, warum er weint.',
        epilogue:
          'In Lindenau macht zwischen drei und vier jeder zu. Man sitzt. Auf dem Tisch steht immer eine kleine Tasse mehr.',
      },
      {
        type: 'happy',
        title: 'Der lange Nachmittag',
        text: 'Er dauert, sagen die einen, ein Jahr. Die anderen sagen: eine Kindheit. Die Sonne steht schräg und rührt sich nicht. Es gibt Pflaumenkuchen. Anna hat kein Fieber mehr, denn Fieber steigt erst gegen Abend.\n\nUnd als es endlich doch vier wird, ist sie siebenunddreißig und hat Öl an den Fingern.',
        epilogue:
          'Auf dem Schild steht jetzt: *Brandt & Tochter*. Die Uhren gehen richtig. Meistens. Emil fragt vorher.',
      },
    ],
  },
};
