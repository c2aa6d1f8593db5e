/** The first setting that matches counts. */
const places: [RegExp, string, string, string][] = [
  [
    /japan|tokyo|osaka|kyoto|edo\b|samurai|shogun|日本/i,
    'Haruka Emi Nao Yui Sachiko Mizuki Fumi',
    'Daichi Kenji Ren Takumi Goro Shun Ichiro',
    'Mori Ishida Kuroki Hayashi Okabe Tanabe Fujii',
  ],
  [
    /korea|seoul|joseon/i,
    'Ji-woo Seo-yeon Min-ji Ha-eun Soo-ah',
    'Joon-ho Tae-min Dae-jung Hyun-woo Sang-ki',
    'Kang Yoon Baek Han Noh',
  ],
  [
    /china|chinese|beijing|shanghai|dynasty|jianghu|中国/i,
    'Meilin Xiu Yanyu Qing Lanfen',
    'Wei Bohai Jun Tao Zhenhai',
    'Shen Luo Gao Fang Xue',
  ],
  [
    /russia|moscow|siberia|soviet|slavic|poland|warsaw|ukrain/i,
    'Darya Ludmila Katya Milena Zofia Irena',
    'Anton Grigor Pavel Mirek Lev Stanislav',
    'Orlov Wolska Baranov Zelenko Marek Sidorova',
  ],
  [
    /german|berlin|vienna|austria|prussia|hamburg/i,
    'Greta Hanna Liesel Marlene Ottilie',
    'Anselm Emil Jonas Konrad Veit',
    'Brandt Hollerbach Kessler Lindner Vogt',
  ],
  [
    /spain|spanish|madrid|mexic|argentin|colombia|latin americ|seville/i,
    'Inés Marisol Paloma Rocío Ximena',
    'Álvaro Joaquín Mateo Ramiro Tomás',
    'Aguirre Cárdenas Luna Quiroga Vela',
  ],
  [
    /france|french|paris|provence|versailles/i,
    'Aurore Camille Élodie Margaux Solène',
    'Antoine Bastien Étienne Lucien Rémy',
    'Blanchet Delorme Garnier Marchand Vidal',
  ],
  [
    /arab|cairo|baghdad|damascus|persia|desert city|sultan|ottoman/i,
    'Amina Layla Nadira Samira Yasmin',
    'Farid Idris Karim Rashid Tariq',
    'al-Amin Darwish Haddad Mansour Nasser',
  ],
  [
    /india|delhi|mumbai|bengal|raj\b/i,
    'Anjali Devika Leela Meera Tara',
    'Arjun Dev Kiran Rohan Vikram',
    'Bose Chatterjee Kapoor Menon Rao',
  ],
  [
    /africa|lagos|nigeria|kenya|ghana|nairobi/i,
    'Adaeze Amara Efua Nia Wanjiru',
    'Chidi Kofi Kwame Obinna Tendai',
    'Abara Mensah Mwangi Okafor Sowande',
  ],
  [
    /fantasy|medieval|kingdom|castle|magic|dragon|knight|viking|norse|elf|elven|dwar/i,
    'Brenna Ysolde Maerwyn Sunniva Tamsin Hild Elowen',
    'Aldric Corwin Gareth Osric Torvald Wystan Emrys',
    'Ashdown Blackthorn Fenwick Greymantle Underhill Ravensworth Holt',
  ],
  [
    /space|star ?ship|station|galaxy|cyber|future|android|colony|mars\b|neon/i,
    'Ayla Juno Kestrel Nova Vesna Ziva',
    'Cass Dax Idris Milo Orin Teo',
    'Achterberg Calloway Ito-Reyes Okonkwo Solano Voss',
  ],
  [
    /victorian|regency|edwardian|18\d\d|gaslight|manor/i,
    'Adelaide Beatrice Cordelia Harriet Winifred',
    'Ambrose Barnaby Edmund Percival Silas',
    'Ashworth Pemberton Thackery Winslow Hartley',
  ],
  [
    /(?:)/,
    'Clara Dana Imogen Maya Nadia Ruth Tess',
    'Adrian Caleb Felix Marcus Noah Simon Theo',
    'Bennett Calder Doyle Hargrove Marsh Novak Reyes',
  ],
];

/**
 * Draws up to `count` full names that fit the setting and share no word with the names in `taken`.
 * `pick` chooses an index below its argument and may be called with 0 once the family names are
 * used up.
 */
export function suggestCharacterNames(
  setting: string,
  gender: string,
  count: number,
  taken: readonly string[],
  pick: Pick,
) {
  // The order of `places` decides: 'medieval Berlin' gets German names because that pattern stands
  // before the fantasy one. The last pattern is empty and matches each string, so `find` has a
  // result and the `!` holds as long as that entry stays in place.
  const [, hers, his, families] = places.find(([where]) => where.test(setting))!;
  // Whole words are compared, with their case: a taken 'Emi Mori' blocks both Emi and Mori,
  // whereas 'Emily' does not block Emi.
  const isFree = (name: string) => !taken.some(one => one.split(' ').includes(name));
  const free = (names: string) => names.split(' ').filter(isFree);
  // A gender that starts with m leaves out the first list, one with f or w the second. Anything
  // else, including an empty string, draws from both.
  const first = [...(/^m/i.test(gender) ? [] : free(hers)), ...(/^(?:f|w)/i.test(gender) ? [] : free(his))];
  const last = free(families);
  // Removes the drawn name from the list, so that it cannot come up twice in one call. On an empty
  // list `splice` returns nothing and the result is undefined.
  const drawn = (list: string[]) => list.splice(pick(list.length), 1)[0];
  // The length is fixed before the first draw, so there is a first name for each result; five free
  // first names yield five results even if `count` is 8. Family names may run out sooner, and then
  // `filter(Boolean)` leaves the first name alone.
  return Array.from({ length: Math.min(count, first.length) }, () =>
    [drawn(first), drawn(last)].filter(Boolean).join(' '),
  );
}

/** Returns a random integer from 0 up to, but not including, `below`. */
type Pick = (below: number) => number;
