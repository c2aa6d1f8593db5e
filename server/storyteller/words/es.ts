import { plain } from './plain';

export const es = plain({
  stock: {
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
  skip: [
    'Pasa el tiempo, como pasa cuando nadie lo mira.',
    'Más tarde, entonces. Lo bastante tarde para que el café esté frío.',
  ],
  cut: ['En otro sitio, a la misma hora:'],
  improvise: ['Sale mejor que en los ensayos.', 'No era así como pensabas decirlo. Era lo que querías decir.'],
  outside: {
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
