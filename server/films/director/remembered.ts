/**
 * "I miss my dog. He was a black labrador. Can he run in a big green field": whoever is gone is seen as they were, once, and nobody
 * who misses them is in the picture.
 */

const PETS =
  'dog|cat|puppy|kitten|horse|pony|rabbit|bunny|hamster|guinea pig|parrot|budgie|bird|tortoise|turtle|ferret|donkey|goat|goldfish|rat|mouse|labrador|retriever|dachshund|collie|spaniel|terrier|poodle|pug|corgi|beagle|husky';
const GONE =
  "(?:died|passed(?: away| on)?|is gone|is no longer with us|left us|crossed the rainbow bridge|had to be put (?:down|to sleep)|went to heaven|isn['’]t here any ?more)";
const LOST = new RegExp(
  `(?<=^|[.!?] )(?:(?:i|we) (?:really |still |so )?(?:miss|lost) (?:my|our) (?:[\\p{L}-]{2,12} ){0,2}?(${PETS})(?: \\p{L}{2,14})?(?: so much| a lot| very much| every day)?|(?:my|our) (?:[\\p{L}-]{2,12} ){0,2}?(${PETS})(?: \\p{L}{2,14})?,? ${GONE}[^.,;!?]{0,40})[.,;!?]+ ?(?:and |so |but )?`,
  'iu',
);
/** "My dog Biscuit was a brown beagle, he died in March": that he died is told first. */
const WAS_AND_DIED = new RegExp(
  `(?<=^|[.!?] )((?:my|our) (?:[\\p{L}-]{2,12} ){0,2}?(?:${PETS})(?: \\p{L}{2,14})?) was (an? [^.!?,;]{3,40}),? (?:and |but )?(?:he|she|it) (?:sadly |just )?(${GONE}[^.,;!?]{0,40})[.,;!?]+ ?`,
  'iu',
);
/** "Our old cat who died, in a sunny garden" */
const WHO_DIED = new RegExp(
  `((?:my|our) (?:[\\p{L}-]{2,12} ){0,2}?(?:${PETS})(?: \\p{L}{2,14})?),? who (?:sadly |just )?${GONE}(?: [^.,;!?]{0,30})?, ?`,
  'iu',
);
const WAS = /(?<=^|[.!?,;] )(?:he|she|it) was ([^.!?,;]{3,60})(?:[.!?,;]+ ?|$)/iu;
const WISH =
  /(?:(?:(?:i|we)(?: would|['’]d)? (?:really )?(?:love|like|want|wish)|could you|can you|can i|could i|please)(?: please)? (?:to )?(?:see|show|make|have|let|draw)|show|make|let) (?:him|her|it)(?: once more| again| one (?:more|last) time)?(?= )/iu;
const CAN = /(?<=^|[.!?,;] )(?:can|could|may) (?:he|she|it) (?:please )?(\p{L}{2,10})(?= )/iu;

/** "My grandfather was a lighthouse keeper. I would like to see him climbing the stairs": an old one does. */
const WORKED =
  /^(?:my|our) (?:late |dear |old )?(great-?grand\p{L}{2,6}|grand\p{L}{2,6}|nan|granny|father|mother|dad|mum|mom|uncle|aunt|brother|sister|husband|wife) (?:was|is|used to be) an? (\p{L}[^.!?,;]{2,40})[.!?;]+ ?/iu;

function atWork(wish: string): string {
  const [all = '', who = '', trade = ''] = WORKED.exec(wish) ?? [];
  const rest = wish.slice(all.length);
  return all && WISH.test(rest)
    ? rest.replace(WISH, () => `${/^(?:great|gran|nan)/i.test(who) ? 'an old' : 'the'} ${trade}`)
    : wish;
}

export function remembered(told: string): string {
  const wish = told
    .replace(WHO_DIED, (_, pet: string) => `${pet} `)
    .replace(WAS_AND_DIED, (_, pet: string, what: string, gone: string) => `${pet} ${gone}. He was ${what}. `);
  const lost = LOST.exec(wish);
  if (!lost) return atWork(wish);
  const pet = (lost[1] ?? lost[2])!.toLowerCase();
  const rest = wish.slice(0, lost.index) + wish.slice(lost.index + lost[0].length);
  const was = WAS.exec(rest);
  const how = was?.[1]?.replace(/,? (?:and )?(?:called|named|whose name was) \p{L}+/iu, '').trim();
  // "Grey with white paws", "a brown labrador"
  const [, tone = '', more = ''] = /^((?:(?!with\b)[\p{L}-]{1,20}(?: |$)){0,3})(.*)$/u.exec(how ?? '') ?? [];
  const who = !how
    ? `a ${pet}`
    : /^an? /i.test(how)
      ? how
      : `a ${tone.trim().replace(/ and /g, ', ')} ${pet} ${more}`.replace(/\s+/g, ' ').trim();
  const left = was ? rest.replace(was[0], '') : rest;
  const said = left
    .replace(WISH, () => who)
    .replace(CAN, (_, verb: string) => `${who} ${verb}${/(?:s|sh|ch|x|o)$/.test(verb) ? 'es' : 's'}`);
  return said === left ? wish : said.trim();
}
