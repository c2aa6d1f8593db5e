import { plain } from './plain';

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
      '{who} denkt gerecht darüber nach. „Die erste Hälfte stimmt“, lautet das Urteil.',
      '„Das hat meine Mutter auch immer gesagt“, sagt {who}. „Sie meinte damit, ob ich gegessen habe.“',
    ],
    bored: ['„Stimmt“, sagt {who}. „Diese Stelle würde ich auch überspringen.“'],
    confused: ['„Hier hat wohl keiner etwas erklärt“, sagt {who}. „Mir auch nicht.“'],
    question: [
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
    fight: ['„War das für *mich*?“, fragt {who}. „Oder stand ich nur am nächsten?“'],
    embrace: ['Erst sind es lauter Ellbogen, und dann auf einmal nicht mehr.'],
    wait: ['Du wartest. Erstaunlich, was alles auf einen zukommt, der sich nicht rührt.'],
    go: ['Es ist weiter, als es aussah, und halb so schlimm.'],
    closing: ['Noch könnte es so oder so ausgehen.', 'Jetzt wäre jemand an der Reihe. Vermutlich du.'],
    do: [
      'Du tust es, bevor ein Gedanke daraus werden kann.',
      'Niemand hält dich auf. Auch das ist eine Antwort.',
      'Es gelingt, oder doch so ungefähr, dass keiner fragt.',
      'Erst hinterher merkst du, dass deine Hände nicht ganz ruhig sind.',
      'Das hätte hier niemand getan. Man sieht, wie sie es hin und her wenden.',
    ],
    speech: [
      '{who} hört dich zu Ende an. Das ist seltener als Zustimmung.',
      '„Sagen Sie das morgen noch einmal“, sagt {who}, „dann glaube ich es doppelt.“',
      '{who} braucht einen Moment, um einen Platz dafür zu finden.',
      '{who} sieht erst auf den Boden und dann dich an.',
    ],
    onward: [
      'Und dann geschieht, was die ganze Zeit hinter alldem gewartet hat.',
      'Dabei könnte es bleiben. Es bleibt nicht dabei.',
    ],
    won: ['Es klappt. Du hast den Anstand, nicht überrascht auszusehen.'],
    failed: ['Es klappt beinahe. *Beinahe* macht sehr viel Lärm.'],
    lastly: ['Darauf läuft es also hinaus.'],
  },
  asked: { who: ['„{name}“, sagt {who} und wartet ab, ob das etwas erklärt.'] },
  promise: ['„*{vow}*“, sagt {who} plötzlich. „Das haben Sie gesagt. Ich trage es seitdem mit mir herum.“'],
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
