/*
 * Supplies the Spanish phrases in the reduced form that createSimpleLanguagePhrases expands at
 * load time. Dialogue follows Spanish typography, with dashes instead of quotation marks, so code
 * that looks for “ to recognise speech finds none here. As in the other languages, a caller
 * chooses a line from a list and then fills the placeholders in braces.
 */
import { createSimpleLanguagePhrases } from './simpleLanguagePhrases';

/**
 * A dash opens the speech and another opens the narrator's words. A third is needed only if the
 * speech resumes, and it comes before the full stop: "—Eso no —dice {who}—. Todavía hace falta."
 * Where the narrator has the last word, as in "—Gracias —dice {who}.", there is no closing dash.
 * The options text stops after "podrías" without punctuation, so whatever is appended has to
 * continue that sentence with an infinitive. Kinds of events with an empty list have no generic
 * Spanish line, and nothing here substitutes an English one.
 */
export const es = createSimpleLanguagePhrases({
  plain: {
    given: ['—Gracias —dice {who}.'],
    held: ['{Who} se deja.'],
    hurt: ['—No —dice {who}.'],
    taken: [],
    broken: [],
    made: [],
    looked: [],
    eaten: [],
    gone: [],
    played: [],
    rested: [],
    left: ['No llegas lejos. Luego das la vuelta.'],
    needed: ['—Eso no —dice {who}—. Todavía hace falta.'],
    kind: ['—Gracias —dice {who}.'],
    rude: ['{Who} no contesta a eso.'],
    refused: ['—Está bien —dice {who}—. Pues no.'],
    told: ['—Ya veo —dice {who}.', '—No lo sabía —dice {who}.', '{Who} escucha.'],
    bidden: ['—Está bien —dice {who}, y lo hace.'],
    asked: ['—No lo sé —dice {who}.', '{Who} tampoco lo sabe.'],
  },
  changed: {
    them: ['Miras a {person}, y vuelves a mirar. *{news}*', 'Algo en {person} ya no es como antes. *{news}*'],
    you: ['Nadie lo dice en voz alta, pero todos aquí lo han visto en ti. *{news}*'],
  },
  moves: [
    { label: 'Mirar bien', content: 'Miro despacio a mi alrededor. *¿Qué es lo que no encaja?*' },
    { label: 'Esperar', content: 'No digo nada, y espero.' },
    { label: 'Preguntar a {name}', content: '—{name}, ¿qué pasa aquí? —pregunto.' },
    { label: 'Pedir la verdad', content: '—{name}, quiero la verdad —digo.' },
    { label: 'Decir que no', content: '—No —digo.' },
    { label: 'Hacer un plan', content: '—¿Y ahora qué hacemos? —pregunto.' },
  ],
  talked: 'Hablaste con {names}.',
  decided: 'Tu decisión: {way}',
  ended: 'Así terminó: {title}.',
  skip: [
    'Pasa el tiempo, como pasa cuando nadie lo mira.',
    'Más tarde, entonces. Lo bastante tarde para que el café esté frío.',
  ],
  cut: ['En otro sitio, a la misma hora:'],
  improvise: ['Sale mejor que en los ensayos.', 'No era así como pensabas decirlo. Era lo que querías decir.'],
  outside: {
    controls:
      'Fuera de la historia, un momento: aquí todo se guarda solo. Cualquier respuesta se puede volver a contar o retirar con los botones de abajo.',
    teller:
      'Fuera de la historia un momento, ya que preguntas: sí, esto es una historia en una aplicación, y yo soy su propio narrador, un programa y no una persona.',
    abroad:
      'Fuera de la historia, un momento: entiendo algo de español y contesto lo mejor que sé. La historia sigue en su propio idioma.',
    options: 'Fuera de la historia, un momento: ahora mismo podrías',
    nothing:
      'Fuera de la historia, un momento: haz lo que quieras, con tus palabras. Habla, mira de cerca, vete, niégate. Nada está mal; algunas cosas tendrán consecuencias.',
    who: 'Fuera de la historia, un momento:',
    shorter: 'Entendido, fuera de la historia: a partir de ahora, más breve.',
    longer: 'Entendido, fuera de la historia: me tomaré más tiempo.',
    noted: 'Anotado, fuera de la historia. Iré por ahí.',
  },
  thinks: [
    '¿Qué ha hecho? ¿Quién lo nota primero?',
    'Una sola cosa nueva. Y parar a tiempo.',
    'Que conteste {who}, pero no del todo.',
  ],
});
