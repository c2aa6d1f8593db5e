/*
 * Supplies the German phrase set, written in a reduced form and expanded by
 * createSimpleLanguagePhrases when the module loads. The sentences are templates: placeholders in
 * braces stay in the text until a caller fills them in. Some lists are empty on purpose of the
 * type, which demands a list for each kind of event but not a line in it. The finished object is
 * shared by whoever looks up German, so it should be treated as read-only.
 */
import { createSimpleLanguagePhrases } from './simpleLanguagePhrases';

/**
 * In plain, {Who} stands where the name opens a sentence and {who} where it follows other words,
 * so a new line must pick the matching form: "die Wirtin" has to become "Die Wirtin hört zu." but
 * "sagt die Wirtin". The line under left names nobody, so it also works in a scene without other
 * characters. The text after "Deine Entscheidung:" follows a colon and needs no particular
 * grammar. The last thought contains {who}, and the helper uses the same three thoughts for every
 * stage, so the placeholder must be filled in choice, dice and end thoughts too.
 */
export const de = createSimpleLanguagePhrases({
  plain: {
    given: ['„Danke“, sagt {who}.'],
    held: ['{Who} lässt es geschehen.'],
    hurt: ['„Nicht“, sagt {who}.'],
    taken: [],
    broken: [],
    made: [],
    looked: [],
    eaten: [],
    gone: [],
    played: [],
    rested: [],
    left: ['Du kommst nicht weit. Dann drehst du um.'],
    needed: ['„Das nicht“, sagt {who}. „Das wird noch gebraucht.“'],
    kind: ['„Danke“, sagt {who}.'],
    rude: ['{Who} antwortet darauf nicht.'],
    refused: ['„Gut“, sagt {who}. „Dann nicht.“'],
    told: ['„Ach so“, sagt {who}.', '„Das wusste ich nicht“, sagt {who}.', '{Who} hört zu.'],
    bidden: ['„Gut“, sagt {who} und tut es.'],
    asked: ['„Das weiß ich nicht“, sagt {who}.', '{Who} weiß es auch nicht.'],
  },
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
