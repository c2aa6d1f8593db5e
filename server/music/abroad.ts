/*
 * Turns German, Spanish and French descriptions of songs into English by replacing the words and
 * phrases it knows. When the module loads, rulesFor makes an ordered list of expressions from the
 * table of each language. inSongEnglish picks the list for the language of the text, lets the
 * rules run one after the other and parks each translation behind a numbered mark until the last
 * rule is through. An earlier rule therefore wins over a later one, which makes the order of the
 * table part of its meaning.
 */
import { table } from '../kit/table';
import { languageOf } from '../language/languageOf';

/**
 * What people say of songs in other languages, and what that is in English: the singers know nothing else, and sing at
 * least of the right people and things. Longer phrases come first.
 */
const PHRASES: Readonly<Record<string, string>> = table({
  de: `
ein(?:en)? schlager→a happy pop song with accordion|zum mitsingen→to sing along|zur goldenen hochzeit von→for the golden wedding of|zur silbernen hochzeit von→for the silver wedding of|zur hochzeit von→for the wedding of
goldene(?:n)? hochzeit→golden wedding|(\\d+) jahre verheiratet→they are married for $1 years|zum (\\d+)\\.? geburtstag (?:von|für)→birthday song, turns $1, for|zum geburtstag (?:von|für)→birthday song for|wird (\\d+)→turns $1
(\\d+) jahre alt→$1 years old|alles gute→all the best|ein(?:en)? (?:lied|song)→a song|liebeslied→love song|kinderlied→children's song|schlaflied|wiegenlied→lullaby|trinklied→drinking song|lied→song
(?:der|die|das)(?= (?:immer|jeden|nie|gern|nicht|so) )→who|(?:der|die|das) gestorben ist→who died|jeden tag→every day|jeden morgen→every morning|am strand→at the beach|in der küche→in the kitchen|im regen→in the rain|nach hause→home
gestorben ist→died|ist gestorben→died|vermisse→miss|liebt→loves|tanzt→dances|singt→sings|kocht→cooks|schnarcht→snores|wartet→waits|spielt→plays|schläft→sleeps|lacht→laughs|arbeitet→works
über→about|für→for|mit→with|ohne→without|von→of|und→and|oder→or|aber→but|ist→is|nicht→not|sehr→very|immer→always|nie→never|in→in
mein(?:e[nmrs]?)?→my|unser(?:e[nmrs]?)?→our|ihr(?:e[nmrs]?)?→her|sein(?:e[nmrs]?)?→his|eine[nmrs]?|ein→a|der|die|das|den|dem|des→the
oma→Grandma|opa→Grandpa|mama|mutter→mum|papa|vater→dad|tochter→daughter|sohn→son|schwester→sister|bruder→brother|freundin→girlfriend|freund→friend|frau→wife|mann→husband|hund→dog|katze→cat|kollege|kollegin→colleague|chefin|chef→boss
liebe→love|hochzeit→wedding|geburtstag→birthday|abschied→goodbye|sommer→summer|winter→winter|weihnachten→Christmas|mond→moon|meer→sea|nacht→night|regen→rain|fußball→football|bier→beer|urlaub→holiday|heimat→home|herz→heart
fröhlich(?:e[nrs]?)?|lustig(?:e[nrs]?)?→happy|traurig(?:e[nrs]?)?→sad|langsam(?:e[nrs]?)?→slow|schnell(?:e[nrs]?)?→fast|ruhig(?:e[nrs]?)?→calm|witzig(?:e[nrs]?)?→funny|gitarre→guitar|klavier→piano|akkordeon→accordion|trompeten?→trumpets|geige→violin|schlagzeug→drums|frauenstimme→female voice|männerstimme→male voice|ohne gesang→no vocals`,
  es: `
una canción de cuna→a lullaby|una canción de amor→a love song|una canción→a song|canción→song|una salsa→a salsa song|un bolero→a slow latin ballad|una cumbia→a cumbia song|una balada→a ballad|cumpleaños→birthday|cumple (\\d+) años→turns $1
que→who|baila→dances|canta→sings|cocina(?= (?:muy|siempre|todo))→cooks|duerme→sleeps|espera→waits|ama→loves|murió→died|ríe→laughs|trabaja→works|vive→lives|extraño→I miss|echo de menos→I miss
en la cocina→in the kitchen|en la playa→at the beach|todos los días→every day|bajo la lluvia→in the rain|toda la noche→all night
sobre|acerca de→about|para→for|con→with|sin voz|sin canto→no vocals|sin→without|de la|del|de→of|y→and|pero→but|es→is|no→not|muy→very|siempre→always|en→in
mis?→my|nuestr[oa]s?→our|sus?→her|una|un→a|el|la|los|las→the
abuela→grandma|abuelo→grandpa|mamá|madre→mum|papá|padre→dad|hija→daughter|hijo→son|hermana→sister|hermano→brother|novia→girlfriend|novio→boyfriend|esposa→wife|esposo|marido→husband|perro→dog|gato→cat|amigo|amiga→friend
amor→love|boda→wedding|verano→summer|navidad→Christmas|luna→moon|mar→sea|noche→night|lluvia→rain|corazón→heart|cocina→kitchen|playa→beach|café→coffee
alegre|feliz→happy|triste→sad|lent[oa]→slow|rápid[oa]→fast|tranquil[oa]→calm|divertid[oa]→funny|guitarra→guitar|piano→piano|trompetas?→trumpets|acordeón→accordion|tambores→drums|voz de mujer→female voice|voz de hombre→male voice`,
  fr: `
une berceuse→a lullaby|une chanson d['’]amour→a love song|une chanson→a song|chanson→song|une ballade→a ballad|l['’]anniversaire de→the birthday of|anniversaire→birthday|fête ses (\\d+) ans→turns $1
qui a peur du noir→who is afraid of the dark|qui a peur de→who is afraid of|qui→who|danse→dances|chante→sings|cuisine(?= (?:très|toujours))→cooks|dort→sleeps|attend→waits|aime→loves|est mort→died|rit→laughs
dans la cuisine→in the kitchen|à la plage→at the beach|tous les jours→every day|sous la pluie→in the rain|toute la nuit→all night
sur|à propos de→about|pour→for|avec→with|sans voix|sans chant→no vocals|sans→without|de la|du|des|de→of|et→and|mais→but|est→is|très→very|toujours→always|dans→in
m(?:on|a|es)→my|notre|nos→our|s(?:on|a|es)→her|une|un→a|le|la|les→the
grand-mère|mamie→grandma|grand-père|papi→grandpa|maman|mère→mum|papa|père→dad|fille→daughter|fils→son|sœur→sister|frère→brother|copine→girlfriend|copain→boyfriend|femme→wife|mari→husband|chien→dog|chat→cat|amie?→friend
amour→love|mariage→wedding|été→summer|noël→Christmas|lune→moon|mer→sea|nuit→night|pluie→rain|cœur→heart|cuisine→kitchen|plage→beach|café→coffee
joyeu(?:x|se)|gaie?→happy|triste→sad|lente?→slow|rapide→fast|douce?|doux→gentle|drôle→funny|guitare→guitar|piano→piano|trompettes?→trumpets|accordéon→accordion|violon→violin|voix de femme→female voice|voix d['’]homme→male voice`,
});

/**
 * A row is a line, a bar separates its cells and an arrow separates the words from their English.
 * The rules keep the order of the table, so a phrase has to stand above its parts: if "in" came
 * before "in der küche", the phrase would be broken up before its own rule ran.
 */
const rulesFor = (rows: string) => {
  const rules: (readonly [words: RegExp, english: string])[] = [];
  // "papa|vater→dad": alternatives without an English word of their own share that of the next one.
  for (const row of rows.trim().split('\n')) {
    // Starts afresh with each row, so alternatives can't wait for an English word on the next
    // line.
    let open: string[] = [];
    // Splits at bars outside parentheses: a bar that is followed by a closing parenthesis, with no
    // opening one between, belongs to the expression. So "ein(?:en)? (?:lied|song)→a song" stays
    // one cell.
    for (const cell of row.split(/\|(?![^(]*\))/)) {
      const [words = '', english] = cell.split('→');
      open.push(words);
      if (english === undefined) continue;
      // Matches whole words, so "in" leaves "Berlin" alone. The letter classes stand in for \b,
      // which doesn't take "ä" or "é" for letters. No digit may come before, so a match can't
      // start in the middle of a number. The added group captures nothing, so $1 still means the
      // first group written in the table.
      rules.push([new RegExp(`(?<![\\p{L}\\p{N}])(?:${open.join('|')})(?![\\p{L}])`, 'giu'), english]);
      open = [];
    }
  }
  return rules;
};
/**
 * Compiled once and shared by all calls. That works with global expressions because replace starts
 * from the beginning of the text each time.
 */
const rules = new Map(Object.entries(PHRASES).map(([language, rows]) => [language, rulesFor(rows)]));

/** A description of a song in English, as far as its words are known here; names stay as they are. */
export function inSongEnglish(description: string): string {
  const own = rules.get(languageOf(description) ?? '');
  // Without a known language, or with one that has no table, the text comes back untouched,
  // spacing included.
  if (!own) return description;
  // What is English by now is no word of the other language: each is looked at once.
  const done: string[] = [];
  // Taken as German, "Ein Lied für Oma" becomes "⟦0⟧ für Oma", then "⟦0⟧ ⟦1⟧ Oma", then "⟦0⟧ ⟦1⟧
  // ⟦2⟧", and in the end "a song for Grandma".
  const text = own.reduce(
    (left, [words, english]) =>
      left.replace(words, (...found: string[]) => {
        // The first item found is the whole match and the groups follow, so $1 reads index 1:
        // "wird 60" matches "wird (\d+)" and gives "turns 60".
        done.push(english.replace(/\$(\d)/g, (_, i) => String(found[Number(i)])));
        // The number is the position in done. The mark contains no letters, and its closing
        // bracket keeps rules such as "(\d+) jahre alt" from taking that number for an age.
        return `⟦${done.length - 1}⟧`;
      }),
    description,
  );
  // Puts the English back in a single pass after the last rule, so no rule gets to see it. Runs of
  // white space, line breaks included, then shrink to one space.
  return text
    .replace(/⟦(\d+)⟧/g, (_, i) => done[Number(i)]!)
    .replace(/\s+/g, ' ')
    .trim();
}
