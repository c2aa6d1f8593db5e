import type { SamplePlayerName } from './creators';

/**
 * Reviews of the language models: user, stars, text, votes for and against, age in hours, and the German original if
 * there is one.
 */
export const reviews: Record<
  string,
  [by: SamplePlayerName, rating: number, says: string, up: number, down: number, ago: number, german?: string][]
> = {
  candle: [
    ['latebusclub', 4, 'It’s free and it made me cry about a ferry. What do you want from me.', 61, 2, 90],
    [
      'grumblewick',
      3,
      'Lovely for an evening. By chapter nine it had forgotten my horse’s name, and so had the horse.',
      44,
      1,
      300,
    ],
    ['notasquid', 5, 'tiny guy. big heart', 19, 0, 26],
  ],
  tallow: [
    ['dialtone', 4, 'Slow to start, like me. Then it says one sentence and you sit there.', 12, 0, 40],
    ['SundayMorgan', 4, 'Thinks first. More people should.', 23, 1, 120],
  ],
  'wayfarer-2': [
    [
      'marginalia',
      5,
      'The one I go back to. Keeps eleven characters apart without anybody “chuckling darkly”.',
      188,
      5,
      210,
    ],
    ['tealeaf_oracle', 5, 'Rolled a 1. It let me fail properly. Respect.', 97, 0, 70],
    ['oz_b', 4, 'Good at dice, good at villains, slightly too polite to dragons.', 35, 2, 33],
    ['the_other_kate', 3, 'Solid, but try to get it to stop describing the rain.', 28, 9, 450],
  ],
  'magpie-nest': [
    ['junipersaid', 5, 'It remembered a button. A BUTTON. From the prologue.', 140, 1, 64],
    ['quietriot77', 4, 'Hoards everything you say and uses it against you. 10/10 ex energy.', 71, 3, 15],
  ],
  'hollow-bell': [
    ['softowl', 5, 'down again but when it’s up… don’t play it alone', 30, 1, 8],
    ['kiki.kuro', 2, 'Asked for a cosy bakery story. The bakery is fine. Nobody else is.', 52, 4, 200],
  ],
  'nine-moons': [
    [
      'hexandhoney',
      5,
      'I read my own replies out loud now, so as not to embarrass myself in front of it.',
      203,
      6,
      180,
    ],
    ['fernweh', 5, 'Expensive. So is the theatre.', 119, 3, 95, 'Teuer. Das Theater auch.'],
    ['mapsandcrumbs', 4, 'One star off because I have no money left. Worth it. Send bread.', 88, 2, 12],
  ],
};
