/*
 * Holds the German phrases and hands them to `plain`, whose result is what the rest of the program
 * imports. There is no logic here: the table is sorted by occasion, with several wordings for many
 * of them, and names in braces mark the gaps to be filled. The grammar around a gap decides what
 * fits into it, so the sentences and whatever fills them have to agree. Asterisks mark stressed
 * words.
 */
import { plain } from './plain';

/**
 * `{asked}` stands where German wants a subordinate clause with its verb last, and `{do}` where it
 * wants an infinitive; `{Do}` is the capitalised form for the start of a sentence. `{who}` is
 * always the subject, so it needs no case ending. The last lines of `question` and `do` have no
 * such gap and can stand without one. In `stock` the narration says du, while figures who address
 * the player say Sie. `outside.options` breaks off mid-sentence because a continuation must
 * follow. Two of the `moves` need a `{name}`, one of them only in its content.
 */
export const de = plain({
  stock: {
    greet: [
      '„Ah“, sagt {who}. „Jemand mit Manieren.“',
      '„Guten Tag“, sagt {who}, als wäre das heute noch nicht entschieden.',
    ],
    bye: ['„Das sagen alle“, sagt {who}, „und dann stehen sie wieder da.“'],
    thank: ['„Noch nicht“, sagt {who}. „Erst, wenn es gut ausgegangen ist.“'],
    sorry: ['„Das stand schon im Gesicht“, sagt {who}. „Aber schön, dass es jetzt auch in der Luft steht.“'],
    insult: [
      '„Das steht auch auf meinem Zeugnis“, sagt {who}. „Nur höflicher.“',
      '„Besser raus als rein“, sagt {who}. „Ist da noch mehr? Ich setze mich sonst.“',

      '{who} denkt gerecht darüber nach. „Die erste Hälfte stimmt“, lautet das Urteil.',
      '„Das hat meine Mutter auch immer gesagt“, sagt {who}. „Sie meinte damit, ob ich gegessen habe.“',
    ],
    bored: ['„Stimmt“, sagt {who}. „Diese Stelle würde ich auch überspringen.“'],
    confused: ['„Hier hat wohl keiner etwas erklärt“, sagt {who}. „Mir auch nicht.“'],
    question: [
      '„Ich weiß nicht, {asked}“, sagt {who}. Es klingt so schlicht, dass du es sofort glaubst.',
      '„Wenn ich wüsste, {asked}“, sagt {who}, „säße ich woanders, und zwar bequemer.“',
      '„Die Frage ist also, {asked}“, sagt {who}. „Ich hatte gehofft, es fragt keiner. Jetzt muss ich nachdenken.“',
      '„Mir hat nie jemand gesagt, {asked}“, sagt {who}. „Ich habe allerdings auch immer genickt.“',
      '„Man fragt zwei Leute, {asked}“, sagt {who}, „und hat drei Antworten und keinen Abend mehr.“',
      '{who} hat sich offensichtlich noch nie gefragt, {asked}, und wird jetzt nicht mehr damit aufhören können.',
      '„Ich könnte sagen, {asked}“, sagt {who}, „aber ich müsste es mir ausdenken, und am Ende würde es noch jemand glauben.“',
      '„Es gab einmal jemanden, der wusste, {asked}“, sagt {who}. „Er ist dann umgezogen.“',
      '„Darüber, {asked}, wurde einmal abgestimmt“, sagt {who}. „Es ging unentschieden aus.“',
      '„Morgen weiß ich vielleicht, {asked}“, sagt {who}. „Heute weiß ich nur, dass es eine gute Frage ist.“',

      '„Heute Morgen hatte ich darauf noch eine Antwort“, sagt {who}. „Sie passt nicht mehr.“',
      '{who} fängt an zu antworten, hält inne und gibt dir den zweiten Gedanken. „Ich weiß es nicht. Ich wüsste es gern.“',
      '„Ja“, sagt {who}. „Und nein. Und für den Rest möchte ich mich setzen.“',
    ],
    refuse: [
      '„Nein“, sagt {who} und probiert das Wort. „Das sagt hier sonst keiner.“',
      '„Gut“, sagt {who}. „Das also nicht. Was dann?“',
    ],
    agree: ['„Dann ist das abgemacht“, sagt {who}, sichtlich überrascht.'],
    leave: [
      'Du gehst. Es ist ein guter, fester Abgang. Nach einer Minute fällt dir ein, dass du mitten in etwas warst.',
      '„Es hält ja niemand fest“, sagt {who}. Du wartest, ob es nicht doch jemand tut.',
    ],
    look: [
      'Du schaust hin, bis es aufhört, das zu sein, was du erwartet hast.',
      'Nichts rührt sich. Das ist das Seltsame: *nichts*.',
    ],
    take: ['Es ist schwerer, als es aussah. Niemand sagt, dass du darfst. Niemand sagt, dass nicht.'],
    give: ['„Für mich?“, sagt {who}. Und dann, misstrauisch: „Was stimmt damit nicht?“'],
    open: ['Es wehrt sich genau so lange, bis du an dir zweifelst. Dann gibt es nach.'],
    fight: [
      '„Tut jetzt die Hand weh?“, fragt {who}. Sie tut weh.',
      '„War das für *mich*?“, fragt {who}. „Oder stand ich nur am nächsten?“',
    ],
    embrace: [
      '„Ach“, sagt {who}. Es ist ein sehr kleines *Ach*, und es geht viel hinein.',
      'Erst sind es lauter Ellbogen, und dann auf einmal nicht mehr.',
    ],
    perform: [
      'Es ist nicht schön, und du tust es trotzdem, und einen Augenblick lang denkt hier niemand an etwas anderes.',
      'Danach ist es still. „Noch einmal“, sagt {who}.',
    ],
    praise: [
      '{who} dreht sich um, um zu sehen, wer gemeint ist.',
      '„Das sagen Sie nur so“, sagt {who}. Und nach einer Weile: „Man könnte es aber noch einmal sagen. Etwas lauter.“',
    ],
    wait: ['Du wartest. Erstaunlich, was alles auf einen zukommt, der sich nicht rührt.'],
    go: ['Es ist weiter, als es aussah, und halb so schlimm.'],
    closing: [
      'Irgendetwas hat noch keiner erwähnt, und es wird größer.',
      'Jemand sollte etwas sagen. Niemand möchte es sein.',
      'Noch könnte es so oder so ausgehen.',
      'Jetzt wäre jemand an der Reihe. Vermutlich du.',
    ],
    do: [
      '„Hier darf man {do}“, sagt {who}. „Das hat mir nie jemand gesagt.“',
      '„{Do}“, sagt {who} langsam, wie man ein fremdes Wort probiert. „Und das hilft?“ Es hilft ein bisschen.',
      'Wer würde in so einem Moment {do}? Du, wie sich zeigt.',
      '„Bei uns zu Hause“, sagt {who}, „durfte keiner {do}.“ Es klingt nach sehr langen Sonntagen.',
      'Eben noch hätte hier niemand gedacht, dass man {do} kann. Jetzt denken es alle.',
      '„Steht irgendwo, dass man {do} darf?“, fragt {who}. Du bist fertig, bevor jemand nachgesehen hat.',
      '{who} sieht dir zu, wie man jemandem zusieht, der {do} will und es dann auch noch tut.',
      '„Um diese Uhrzeit“, sagt {who}, „sollte eigentlich niemand {do}.“ Es ist nicht ganz klar, ob du gerade gelobt wirst.',
      'Hinterher weiß man immer genau, warum man {do} musste. Eben wusstest du es nicht.',
      '„Andere Leute beten“, sagt {who}. „{Do} ist mir neu.“',
      '„Soll doch jeder {do}, der möchte“, sagt {who}. „Einer muss ja anfangen.“',

      'Du tust es, bevor ein Gedanke daraus werden kann.',
      'Niemand hält dich auf. Auch das ist eine Antwort.',
      'Es gelingt, oder doch so ungefähr, dass keiner fragt.',
      'Erst hinterher merkst du, dass deine Hände nicht ganz ruhig sind.',
      'Das hätte hier niemand getan. Man sieht, wie sie es hin und her wenden.',
    ],
    speech: [
      '„So“, sagt {who}. In dem *So* ist Platz für eine ganze Familie.',
      '„Das hätte ich heute Morgen wissen müssen“, sagt {who}. „Da hatte ich noch Pläne.“',
      '„Weiß das sonst noch jemand?“, fragt {who}, etwas leiser.',
      '„Das sagt man hier nicht oft laut“, sagt {who}. „Man schreibt es auf Postkarten. Weiter.“',

      '{who} hört dich zu Ende an. Das ist seltener als Zustimmung.',
      '„Sagen Sie das morgen noch einmal“, sagt {who}, „dann glaube ich es doppelt.“',
      '{who} braucht einen Moment, um einen Platz dafür zu finden.',
      '{who} sieht erst auf den Boden und dann dich an.',
    ],
    onward: [
      'Und weil hier keine Ruhe lange allein bleibt:',
      'Du hast gerade noch Zeit zu denken, dass es gut gelaufen ist.',
      'So fängt es an.',

      'Und dann geschieht, was die ganze Zeit hinter alldem gewartet hat.',
      'Dabei könnte es bleiben. Es bleibt nicht dabei.',
    ],
    won: ['Es klappt. Du hast den Anstand, nicht überrascht auszusehen.'],
    failed: ['Es klappt beinahe. *Beinahe* macht sehr viel Lärm.'],
    lastly: [
      'Dahinter kommt keine Straße mehr, nur noch diese Frage.',
      'Alle sehen dich an. Keiner will es gewesen sein.',
      'Es hat gewartet. Es wartet immer noch.',
      'Was du jetzt tust, wirst du getan haben.',
      'Darauf läuft es also hinaus.',
    ],
  },
  asked: { who: ['„{name}“, sagt {who} und wartet ab, ob das etwas erklärt.'] },
  promise: ['„*{vow}*“, sagt {who} plötzlich. „Das haben Sie gesagt. Ich trage es seitdem mit mir herum.“'],
  changed: {
    them: [
      'Sie sehen {person} an, und dann noch einmal. *{news}*',
      'Etwas an {person} ist nicht mehr wie vorher. *{news}*',
    ],
    you: ['Niemand spricht es aus, aber alle hier haben es Ihnen angesehen. *{news}*'],
  },
  moves: [
    { label: 'Genau hinsehen', content: 'Ich schaue mich langsam um. *Was gehört hier nicht her?*' },
    { label: 'Warten', content: 'Ich sage nichts und warte.' },
    { label: '{name} fragen', content: '„{name}, was ist hier los?“, frage ich.' },
    { label: 'Nach der Wahrheit fragen', content: '„{name}, sagen Sie mir die Wahrheit.“' },
    { label: 'Nein sagen', content: '„Nein“, sage ich.' },
    { label: 'Einen Plan machen', content: '„Was tun wir jetzt?“, frage ich.' },
  ],
  talked: 'Du hast mit {names} gesprochen.',
  decided: 'Deine Entscheidung: {way}',
  ended: 'So endete es: {title}.',
  skip: ['Zeit vergeht, wie sie es tut, wenn keiner hinsieht.', 'Später also. Spät genug, dass der Kaffee kalt ist.'],
  cut: ['Anderswo, um dieselbe Zeit:'],
  improvise: ['Es geht besser als geprobt.', 'So wolltest du es nicht sagen. Es ist nur genau das, was du meintest.'],
  outside: {
    controls:
      'Einen Augenblick außerhalb der Geschichte: Hier wird alles von selbst behalten. Jede Antwort lässt sich mit den Knöpfen darunter neu erzählen oder zurücknehmen.',
    teller:
      'Einen Augenblick außerhalb der Geschichte, weil du fragst: Ja, das hier ist eine Geschichte in einer Anwendung, und ich bin ihr eigener Erzähler, ein Programm und kein Mensch.',
    abroad:
      'Einen Augenblick außerhalb der Geschichte: Ich verstehe ein wenig Deutsch und antworte, so gut ich kann. Die Geschichte selbst geht in ihrer Sprache weiter.',
    options: 'Einen Augenblick außerhalb der Geschichte: Hier könntest du',
    nothing:
      'Einen Augenblick außerhalb der Geschichte: Tu, was du willst, in deinen eigenen Worten. Sprich, schau genau hin, geh fort, weigere dich. Nichts ist falsch; manches hat Folgen.',
    who: 'Einen Augenblick außerhalb der Geschichte:',
    shorter: 'Verstanden, außerhalb der Geschichte: Ich fasse mich kürzer.',
    longer: 'Verstanden, außerhalb der Geschichte: Ich lasse mir mehr Zeit.',
    noted: 'Notiert, außerhalb der Geschichte. In diese Richtung geht es weiter.',
  },
  thinks: [
    'Was ist gerade geschehen, und wer merkt es zuerst?',
    'Nur eine neue Sache. Und rechtzeitig aufhören.',
    '{who} soll antworten, aber nicht ganz.',
  ],
});
