/*
 * Replaces fixed German, Spanish and French phrases with English before the remaining words are
 * translated one by one. The table's rows are compiled once into an ordered list of patterns for
 * each language. Every match leaves a numbered placeholder in the text, and its translation goes
 * into a list at that number. The caller needs both results to put the sentence together again.
 */
import { table } from '../../../kit/table';
import { fillRegExpGroups } from '../../language/fillReplacements';

/** Longer phrases must come first, because the phrases are replaced in this order. */
const PHRASES: Readonly<Record<string, string>> = table({
  de: `
ein(?:en)? schlager→a happy schlager|zum mitsingen→to sing along|zur goldenen hochzeit von→for the golden wedding of|zur silbernen hochzeit von→for the silver wedding of|zur hochzeit von→for the wedding of
goldene(?:n)? hochzeit→golden wedding|(\\d+) jahre verheiratet→they are married for $1 years|ein(?:en)? (?:lied|song) zum (\\d+)\\.? geburtstag (?:von|für)→a $1th birthday song for|zum (\\d+)\\.? geburtstag (?:von|für)→$1th birthday song for|zum geburtstag (?:von|für)→birthday song for|wird (\\d+)→turns $1
(\\d+) jahre alt→$1 years old|alles gute→all the best|ein(?:en)? (?:lied|song)→a song
ein(?:en)? schlager für→a happy schlager for|beim kartenspielen|beim kartenspiel|beim skat→at cards|nie was→never anything|zur hochzeit→for the wedding|haben sich (?:im|in einem) (?:supermarkt) kennengelernt→met in a supermarket|zu spät→late|in rente geht→retires|(?:geht|hört) nach (\\d+) jahren (?:in rente|in den ruhestand|auf)→retires after $1 years|nach (\\d+) jahren (?:in rente|in den ruhestand) geht→retires after $1 years|auf deutsch→please|im schlaf→while asleep|geburtstag (?:von|für)→birthday song for|bei jedem wetter→in any weather|nicht mehr nach hause gekommen ist→never came home|nicht mehr zurückgekommen ist→never came back|nicht mehr→never|nicht schwimmen kann→can't swim|herrn→Mr|frau (?=\\p{Lu}\\p{Ll}+)→Mrs |ins bett→to bed|geht in rente→retires|in den ruhestand geht→retires|ziehen um→are moving|zieht um→is moving|jeden tag→every day|jeden morgen→every morning|am strand→at the beach|in der küche→in the kitchen|im regen→in the rain|nach hause→home
ist gestorben→died
ohne (?:gesang|text|worte|stimme)|nur musik→no vocals
fu(?:ß|ss)ball(?:lied|song|hymne)|vereins(?:lied|hymne)|stadion(?:lied|hymne)→football song|filmmusik→film music|marsch→march|(?:kneipen|trink|wirtshaus)lied→drinking song|tavernenmusik|wirtshausmusik→tavern music|blasmusik|blaskapelle→brass band|volksmusik→schlager|kinderlied→children's song|karnevals?(?:lied|song|schlager)|stimmungslied|faschingslied→schlager|titel(?:lied|musik|song)→theme song|bösewicht→villain|weihnachtslied→christmas song|wird (?:immer )?schneller→gets faster`,
  es: `
a las cinco→at five|a las seis→at six|a las siete→at seven|a las ocho→at eight|de la mañana→in the morning|llevamos (\\d+) años juntos→we have been together for $1 years|me hace reír→makes me laugh|a tocar la guitarra→to play the guitar|a todo el edificio→the whole house|quiere ser→wants to be a|cumpleaños de→birthday song for|tiene (\\d+) años→is $1 years old|toda su vida→all her life|canción de despedida→goodbye song|canción de boda→wedding song|canción de agradecimiento→thank you song|canción de navidad→Christmas song|para la boda de→for the wedding of|se conocieron→they met|se casan→they get married|(?:la|lo) conocí→I met you|no supe qué decir→I didn't know what to say|hace trampas?→cheats|a las cartas→at cards|del mundo→in the world|le encantan?|le gustan?→loves|tiene miedo (?:de|a) la oscuridad→is afraid of the dark|tiene miedo (?:de|al?)→is afraid of|se jubila→retires|se ríe→laughs|se duerme→falls asleep|llega tarde→comes late|por la mañana→in the morning|por la noche→at night|los domingos→on Sundays|mejor amig[oa]→best friend|(?:una )?canción de cuna→a lullaby|(?:una )?canción de amor→a love song|(?:una )?canción de cumpleaños→a birthday song|nos conocimos→we met|nos casamos→we got married|que cocina→who cooks|siempre cocina→always cooks|una canción→a song|una salsa→a salsa song|un bolero→a slow latin ballad|una cumbia→a cumbia song|una balada→a ballad|cumple (\\d+) años→turns $1
echo de menos→I miss|lejos de casa→far from home
en la cocina→in the kitchen|en la playa→at the beach|todos los días→every day|bajo la lluvia→in the rain|toda la noche→all night
himno (?=(?:para|de|del) [^,.]{0,40}(?:equipo|club|fútbol))→football anthem|música de taberna→tavern music|música de película→film music|villancico→christmas carol|canción infantil→children's song|villan[oa]→villain|canción ranchera→ranchera|marcha→march
sobre|acerca de→about|sin (?:voz|canto|letra|cantante)→no vocals|de la|del|de→of
voz de mujer→female voice|voz de hombre→male voice`,
  fr: `
aux cartes→at cards|aux échecs→at chess|du monde→in the world|en retard→late|à la retraite→into retirement|part à la retraite→retires|prend sa retraite→retires|on s['’]est rencontrés→we met|on s['’]est rencontré→we met|nous nous sommes rencontrés→we met|se sont rencontrés→met|a raté son permis (?:trois fois)→failed the driving test three times|a raté son permis→failed the driving test|le dimanche→on Sundays|meilleure? amie?→best friend|pour l['’]anniversaire de→a birthday song for|pour le mariage de→for the wedding of|pour les (\\d+) ans de→$1th birthday song for|part vivre à→moves to|déménage à→moves to|part à→leaves for|me fait rire→makes me laugh|toute sa vie→all her life|une chanson d['’]adieu→a goodbye song|une chanson d['’]anniversaire→a birthday song|une chanson de noël→a Christmas song|une chanson (?:douce|tendre)→a tender chanson|une chanson drôle→a funny chanson|(?:une )?berceuse→a lullaby|une chanson d['’]amour→a love song|une chanson→a chanson|une ballade→a ballad|l['’]anniversaire de→the birthday of|fête ses (\\d+) ans→turns $1
qui a peur du noir→who is afraid of the dark|qui a peur de→who is afraid of|est mort→died
dans la cuisine→in the kitchen|à la plage→at the beach|tous les jours→every day|sous la pluie→in the rain|toute la nuit→all night
hymne (?=(?:pour|de|du) [^,.]{0,40}(?:équipe|club|foot))→football anthem|musique de taverne→tavern music|musique de film→film music|chanson à boire→drinking song|chanson pour enfants→children's song|chanson de marins?→sea shanty|méchante?→villain|(?:chanson|chant) de noël→christmas song
sur|à propos de→about|sans (?:voix|chant|paroles)→no vocals|de la|du|des|de→of
voix de femme→female voice|voix d['’]homme→male voice`,
});

/**
 * Compiles the rows of one language. The words are regular expression source, so a phrase may
 * contain groups and lookaheads, and the order of the cells becomes the order of the rules.
 */
const rulesFor = (rows: string) => {
  const rules: (readonly [words: RegExp, english: string])[] = [];
  // In a row such as "papa|vater→dad", all words before the arrow have the same translation.
  for (const row of rows.trim().split('\n')) {
    // This starts empty for each row, so words without an arrow at the end of a row don't carry
    // over to the next one and produce no rule.
    let open: string[] = [];
    // Splits only at bars outside parentheses: "ein(?:en)? (?:lied|song)→a song" stays one cell,
    // because a closing parenthesis follows the bar with no opening one in between. For the same
    // reason, a bar inside a group must not be followed by a nested group, or the cell would be
    // torn apart.
    for (const cell of row.split(/\|(?![^(]*\))/)) {
      const [words = '', english] = cell.split('→');
      open.push(words);
      // A cell without an arrow waits in `open` until a later cell brings the translation. In
      // "beim kartenspielen|beim kartenspiel|beim skat→at cards", the first two wait and the third
      // creates one rule for all three.
      if (english === undefined) continue;
      // The letter classes replace `\b`, which doesn't treat accented letters as part of a word
      // and would miss "à la plage" after a space. A digit may follow directly, but a letter may
      // not. Groups are numbered across all joined words, so `$1` means the first capturing group
      // of the whole rule.
      rules.push([new RegExp(`(?<![\\p{L}\\p{N}])(?:${open.join('|')})(?![\\p{L}])`, 'giu'), english]);
      open = [];
    }
  }
  return rules;
};
/**
 * The patterns are global and shared by all calls. That works with `replace`, which starts from
 * the beginning each time, whereas `test` or `exec` would carry their position over to the next
 * call.
 */
const rules = new Map(Object.entries(PHRASES).map(([language, rows]) => [language, rulesFor(rows)]));

/**
 * "Ein Lied zum 70. Geburtstag von Oma Hilde" becomes "⟦0⟧ Oma Hilde", with "a 70th birthday song
 * for" as the first entry of `done`. The later, shorter rule for "geburtstag von" then finds
 * nothing to replace.
 */
export function extractKnownPhrases(description: string, language: string) {
  // Placeholders replace the translated phrases, so that these are not translated again.
  const done: string[] = [];
  // Each rule works on the text that the previous one left. A language without rules returns the
  // description unchanged and an empty list.
  const text = (rules.get(language) ?? []).reduce(
    (left, [words, english]) =>
      left.replace(words, (...found: string[]) => {
        // `found` begins with the whole match, so the first group is at index 1, as `$1` expects.
        // After the groups come the offset and the full text, which `replace` also passes.
        done.push(fillRegExpGroups(english, found));
        // The entry was just added, so its index is the length minus one. A placeholder contains
        // no spaces and therefore stays a single word when the caller splits the clause, even if
        // its translation has several. Its brackets also keep the number apart from patterns such
        // as "wird (\d+)".
        return `⟦${done.length - 1}⟧`;
      }),
    description,
  );
  return { text, done };
}
