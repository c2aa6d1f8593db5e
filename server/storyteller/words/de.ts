import { plain } from './plain';

export const de = plain({
  stock: {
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
  skip: ['Zeit vergeht, wie sie es tut, wenn keiner hinsieht.', 'Später also. Spät genug, dass der Kaffee kalt ist.'],
  cut: ['Anderswo, um dieselbe Zeit:'],
  improvise: ['Es geht besser als geprobt.', 'So wolltest du es nicht sagen. Es ist nur genau das, was du meintest.'],
  outside: {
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
