import { table } from '../../kit/table';

/**
 * What people say of songs in other languages, and what that is in English: the singers know nothing else, and sing at
 * least of the right people and things. Longer phrases come first.
 */
const PHRASES: Readonly<Record<string, string>> = table({
  de: `
ein(?:en)? schlager→a happy pop song with accordion|zum mitsingen→to sing along|zur goldenen hochzeit von→for the golden wedding of|zur silbernen hochzeit von→for the silver wedding of|zur hochzeit von→for the wedding of
goldene(?:n)? hochzeit→golden wedding|(\\d+) jahre verheiratet→they are married for $1 years|zum (\\d+)\\.? geburtstag (?:von|für)→birthday song, turns $1, for|zum geburtstag (?:von|für)→birthday song for|wird (\\d+)→turns $1
(\\d+) jahre alt→$1 years old|alles gute→all the best|ein(?:en)? (?:lied|song)→a song
zu spät→late|in rente geht→retires|geht in rente→retires|in den ruhestand geht→retires|ziehen um→are moving|zieht um→is moving|jeden tag→every day|jeden morgen→every morning|am strand→at the beach|in der küche→in the kitchen|im regen→in the rain|nach hause→home
ist gestorben→died
ohne gesang→no vocals`,
  es: `
(?:una )?canción de cuna→a lullaby|(?:una )?canción de amor→a love song|(?:una )?canción de cumpleaños→a birthday song|nos conocimos→we met|nos casamos→we got married|que cocina→who cooks|siempre cocina→always cooks|una canción→a song|una salsa→a salsa song|un bolero→a slow latin ballad|una cumbia→a cumbia song|una balada→a ballad|cumple (\\d+) años→turns $1
echo de menos→I miss|lejos de casa→far from home
en la cocina→in the kitchen|en la playa→at the beach|todos los días→every day|bajo la lluvia→in the rain|toda la noche→all night
sobre|acerca de→about|sin voz|sin canto→no vocals|de la|del|de→of
voz de mujer→female voice|voz de hombre→male voice`,
  fr: `
une berceuse→a lullaby|une chanson d['’]amour→a love song|une chanson→a song|une ballade→a ballad|l['’]anniversaire de→the birthday of|fête ses (\\d+) ans→turns $1
qui a peur du noir→who is afraid of the dark|qui a peur de→who is afraid of|est mort→died
dans la cuisine→in the kitchen|à la plage→at the beach|tous les jours→every day|sous la pluie→in the rain|toute la nuit→all night
sur|à propos de→about|sans voix|sans chant→no vocals|de la|du|des|de→of
voix de femme→female voice|voix d['’]homme→male voice`,
});

const rulesFor = (rows: string) => {
  const rules: (readonly [words: RegExp, english: string])[] = [];
  // "papa|vater→dad": alternatives without an English word of their own share that of the next one.
  for (const row of rows.trim().split('\n')) {
    let open: string[] = [];
    for (const cell of row.split(/\|(?![^(]*\))/)) {
      const [words = '', english] = cell.split('→');
      open.push(words);
      if (english === undefined) continue;
      rules.push([new RegExp(`(?<![\\p{L}\\p{N}])(?:${open.join('|')})(?![\\p{L}])`, 'giu'), english]);
      open = [];
    }
  }
  return rules;
};
const rules = new Map(Object.entries(PHRASES).map(([language, rows]) => [language, rulesFor(rows)]));

/** A text in which the phrases that are known here have been put aside, and what they are in English. */
export function phrasesOf(description: string, language: string) {
  // What is English by now is no word of the other language: each is looked at once.
  const done: string[] = [];
  const text = (rules.get(language) ?? []).reduce(
    (left, [words, english]) =>
      left.replace(words, (...found: string[]) => {
        done.push(english.replace(/\$(\d)/g, (_, i) => String(found[Number(i)])));
        return `⟦${done.length - 1}⟧`;
      }),
    description,
  );
  return { text, done };
}
