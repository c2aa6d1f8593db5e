/*
 * Builds the Spanish wording for the storyteller by passing one object of ready-made lines to
 * `plain` and exporting what comes back. Nothing is computed here: names in braces such as {who}
 * or {vow} are left as ordinary text inside the strings, and no code in this module fills them.
 * Most entries are lists of interchangeable lines, so each has to make sense without its
 * neighbours, while the recap lines and the asides are single strings. The story speaks to the
 * reader as “tú”, but the suggested moves are written in the reader's own first person, ready to
 * stand as a turn.
 */
import { plain } from './plain';

/**
 * Dashes follow Spanish dialogue rules: one opens the speech, one opens the aside, and another
 * closes the aside only if the speech goes on. So “—No —digo.” needs two, and “—Muy bien —dice
 * {who}—. Eso no.” needs three, with the full stop after the last. In `moves`, the label is the
 * short form and `content` the full turn; “Pedir la verdad” has {name} in its content alone, so
 * looking at labels does not show which moves need a name. Some strings stop short on purpose:
 * `outside.options` ends at “podrías”, and `outside.who` and `cut` at a colon, so that more text
 * can follow. The `outside` lines all say that they stand outside the story, which keeps them
 * apart from the narration.
 */
export const es = plain({
  stock: {
    greet: ['—Ah —dice {who}—. Alguien con modales. Ya casi no quedaban.'],
    bye: ['—Eso dicen todos —dice {who}—, y luego ahí están otra vez.'],
    thank: ['—Todavía no —dice {who}—. Cuando haya salido bien.'],
    sorry: ['—Se te veía en la cara —dice {who}—. Pero da gusto oírlo.'],
    insult: [
      '{who} lo considera con justicia. La primera mitad, reconoce, es verdad.',
      '—Mi madre decía lo mismo —dice {who}—. Era su manera de preguntar si había comido.',
    ],
    bored: ['—Tienes razón —dice {who}—. Yo también me saltaría esta parte.'],
    confused: ['—No te han contado nada, ¿verdad? —dice {who}—. A mí tampoco.'],
    question: [
      '—Esta mañana tenía una respuesta para eso —dice {who}—. Ya no me entra.',
      '—Sí —dice {who}—. Y no. Y para el resto prefiero sentarme.',
      '{who} empieza a contestar, se para, y te da lo segundo que ha pensado: que no lo sabe, y que le gustaría dejar de no saberlo.',
    ],
    refuse: [
      '—No —repite {who}, probando la palabra—. Aquí se dice poco.',
      '—Muy bien —dice {who}—. Eso no. ¿Y entonces qué?',
    ],
    agree: ['—Entonces, hecho —dice {who}, que no se lo esperaba.'],
    leave: ['Te vas. Es una salida firme, y te dura casi un minuto. Luego recuerdas que estabas en mitad de algo.'],
    look: ['Miras hasta que deja de ser lo que esperabas.', 'No se mueve nada. Eso es lo raro: *nada*.'],
    take: ['Pesa más de lo que parecía. Nadie dice que puedas. Nadie dice que no.'],
    give: ['—¿Para mí? —dice {who}. Y luego, con sospecha—: ¿Qué le pasa?'],
    open: ['Se resiste justo lo que tardas en dudar de ti. Y cede.'],
    fight: ['—¿Eso era para *mí*? —dice {who}—. ¿O solo estaba más cerca?'],
    embrace: ['Al principio todo son codos. Luego, ya no.'],
    wait: ['Esperas. Es asombroso lo que se le acerca a quien no se mueve.'],
    go: ['Está más lejos de lo que parecía, y da la mitad de miedo.'],
    closing: ['Todavía podría salir de cualquier manera.', 'Ahora le toca a alguien. Seguramente a ti.'],
    do: [
      'Lo haces antes de que se convierta en una idea.',
      'Nadie te lo impide, que ya es una respuesta.',
      'Sale bien, o lo bastante bien para que nadie pregunte.',
      'Te tiemblan un poco las manos. Solo después.',
      'No es lo que habría hecho nadie aquí. Se les nota que le están dando vueltas.',
    ],
    speech: [
      '{who} te escucha hasta el final, que es más raro que estar de acuerdo.',
      '—Dilo otra vez mañana —dice {who}— y me lo creeré dos veces.',
      '{who} tarda un momento en encontrar dónde guardar eso.',
      '{who} mira primero al suelo y después a ti.',
    ],
    onward: ['Y entonces ocurre lo que estaba esperando su turno.', 'Podría haberse quedado así. No se queda.'],
    won: ['Funciona. Tienes la elegancia de no parecer sorprendido.'],
    failed: ['Casi funciona. *Casi* hace muchísimo ruido.'],
    lastly: ['Y todo se reduce a esto.'],
  },
  asked: { who: ['—{name} —dice {who}, y espera a ver si eso aclara algo.'] },
  promise: ['—«{vow}» —dice {who} de pronto—. Eso dijiste. Lo llevo encima desde entonces.'],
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
