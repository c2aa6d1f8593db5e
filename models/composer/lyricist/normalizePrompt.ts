const TYPING_CORRECTIONS = new Map(
  Object.entries({
    wont: "won't",
    cant: "can't",
    dont: "don't",
    doesnt: "doesn't",
    didnt: "didn't",
    isnt: "isn't",
    wasnt: "wasn't",
    couldnt: "couldn't",
    wouldnt: "wouldn't",
    im: "I'm",
    ive: "I've",
    i: 'I',
    grandmas: "grandma's",
    grandpas: "grandpa's",
    mums: "mum's",
    moms: "mom's",
    dads: "dad's",
    peoples: "people's",
    freind: 'friend',
    mondays: 'Mondays',
    fridays: 'Fridays',
    sundays: 'Sundays',
    monday: 'Monday',
    tuesday: 'Tuesday',
    wednesday: 'Wednesday',
    thursday: 'Thursday',
    friday: 'Friday',
    saturday: 'Saturday',
    sunday: 'Sunday',
    christmas: 'Christmas',
    halloween: 'Halloween',
  }),
);

const REASON_FOR_SONG =
  /,? (?:and|so|but) (?:i|we) (?:just )?(?:want|wanna|would like|need|['’]d like)(?: to)? (?:say|tell|apologi[sz]e|thank|make up|make it up)\b[^,.;:!?]{0,80}/gi;
const STORY =
  '(?:scene|credits|opening|finale|intro|titles|montage|film|movie|musical|play|game|series|novel|book|episode|trailer|short|western|thriller|opera|sitcom|cartoon|comedy|drama|advert|commercial|campaign|podcast|show)';
const PURPOSE_OF_SONG = new RegExp(
  `,? \\b(?:for|in|from) (?:a|an|the|my|our|this) (?:[\\p{L}'-]+ ){0,3}${STORY}(?: (?:in|of|from) (?:a|an|the|my|our) (?:[\\p{L}'-]+ ){0,3}${STORY})?(?=[:.,]| where | when | in which | about )`,
  'giu',
);
const CAPITALIZED_NON_NAMES =
  /(?<=^|[.!?:;\n] ?)(?:For|He|She|They|It|We|His|Her|Their|Its|My|Our|The|A|An|In|On|At|With|When|Who|And|But|So|Because|Since|After|Before|No|Not|Please|Just|Always|Never|Now|Then|There|This|That|Once|Every|Everyone|Everybody|Nobody|About|To|From)(?= )/g;

export function normalizeLyricsPrompt(prompt: string) {
  return (
    prompt
      .replace(/[’‘]/g, "'")
      .replace(/[“”"]/g, '')
      .replace(/\brap battle\b/gi, 'rap')
      .replace(CAPITALIZED_NON_NAMES, word => word.toLowerCase())
      .replace(PURPOSE_OF_SONG, '')
      // "My grandparents, married 60 years" becomes a full sentence.
      .replace(
        /(?=, (?:happily )?married)(?<=\bmy (wife|husband|partner)\b[^.!?:]{0,30}|), (?:happily )?married (?=(?:for )?\d{1,2} years\b)/gi,
        (_, own) => `, ${own ? 'we' : 'they'} have been married `,
      )
      .replace(
        /^([^:.]{0,80}\b(?:songs?|something|music|ballad|anthem|tune|track|theme|one)): ?(?=\p{L})/iu,
        '$1 about ',
      )
      .replace(/^for (?=(?:my|our|the|an?) |\p{Lu})/u, 'song for ')
      .replace(
        /^(?:i|we)(?:'d| would| just)? (?:want|wanna|need|like)(?: to)? say (?:a )?(?:big |huge )?(sorry|thank you|thanks|goodbye|farewell) to (?=(?:my|our|the) |\p{Lu})/iu,
        '$1 song for ',
      )
      .replace(
        /(?<=\b(?:song|tune|track)) (?:that )?(?=(?:my|our|the) (?:\p{L}+ ){1,3}(?:would|might) sing\b)/gu,
        ' about ',
      )
      .replace(/ (?:would|might) sing(?: if (?:he|she|it|they) (?:could|can|knew how|had a voice))?\b/g, '')
      // "My cousin's wedding in Jaipur" becomes "my cousin who is getting married in Jaipur".
      .replace(
        /'s wedding (?<=\b(?:my|our) (?:\p{L}{1,20} ){0,2}\p{L}{1,20}'s wedding )(?=(?:in|at|on) )/gu,
        ' who is getting married ',
      )
      .replace(
        /\b(?:something|songs?|anything)? ?(?:to|that will|that'll|that makes?) (?:make )?((?:my|our) (?:\p{L}+ ){1,3})(?=laugh\b)laugh\b/giu,
        'funny song for $1',
      )
      .replace(
        /\b(?:songs?|something|tune|track) (?:for|about) the (retirement|funeral|wedding|birthday|farewell|graduation|christening|baptism|anniversary|opening|closing) of (?=\p{L})/giu,
        '$1 song for ',
      )
      // "My dad and I haven't spoken" becomes "my dad, we haven't spoken".
      .replace(
        /(?<=^|[,.:;!?] |\b(?:about|for|how|when|that|because|after|since|of|where) )([Mm]y (?:\p{L}+ ){0,2}\p{L}+|\p{Lu}\p{Ll}+) and I (?=\p{Ll})/gu,
        '$1, we ',
      )
      .replace(/'s b(?:ar|at) mitzvah\b/gi, '')
      .replace(/\bfor (?:me|myself) (?:before|after) (?=my\b)/gi, 'about ')
      .replace(/(?<=\b(?:song|track|tune|rant|ballad)) (?:at|against) (?=\p{Lu}|my|our|the)/gu, ' about ')
      .replace(/\b(?:they|we) (?:all )?(?:toast|celebrate|honou?r|mourn|sing of) (?=\p{Lu})/gu, 'about ')
      .replace(/\b(?:(?:song|something|music) )?for my wedding (?:to|with) (?=\p{Lu})/gu, 'love song for ')
      // Removes ages in brackets, as in "Lily (6)", and rewords those between commas, as in "Jamal, 16, who".
      .replace(/(?= \()(?<=\p{Lu}\p{L}{1,20}) \((?:aged? )?\d{1,3}\)/gu, '')
      .replace(/(?<=\p{Lu}\p{L}{1,20}), (\d{1,3}), who (?!is\b)/gu, ' who is $1 and ')
      // "A song to say thank you to the nurse" becomes a thank-you song for the nurse, and senders such as "from Lily
      // and Jack" are removed.
      .replace(
        /\b(?:songs?|something|tune|track) (?:to|that) (?:says? )?(thank you|thanks|sorry|goodbye|farewell|happy birthday|congratulations|congrats|i love you) to\b/giu,
        '$1 song for',
      )
      .replace(
        /(?<=\b(?:song|ballad|tune|lullaby|anthem)) from \p{Lu}\p{L}+(?:(?:, | and | & )\p{Lu}\p{L}+)*(?=[.,])/gu,
        '',
      )
      // In "a scene in my novel: Mara sees a ship", the song is about Mara.
      .replace(
        /^(?:for )?(?:an?|the|this|my) (?:\p{L}+ )?scene(?: (?:in|from|of|for) (?:my|our|an?|the) (?:\p{L}+ ){1,3})?[:,] ?(?=\p{L})/iu,
        'song about ',
      )
      .replace(
        /^(?:a )?(?:big |huge |heartfelt )?(thank you|thanks|sorry|goodbye|farewell|congratulations) to (?=(?:my|our|the|all|everyone)\b|\p{Lu})/iu,
        '$1 song for ',
      )
      .replace(/(?<=\bsong for )(?:everyone|everybody|all) (?=(?:at|in|on|from) (?:the|my|our)\b)/giu, 'the people ')
      // "The vacuum should lose" becomes "the vacuum loses the fight".
      .replace(/(?<=\bthe \p{L}+ )(?:should|must|has to|needs to) (win|lose)\b/giu, '$1s the fight')
      // "My cat being afraid" becomes "my cat who is afraid".
      .replace(
        /(?<!\b(?:of|for|about|not|without|like|by|from|and|or|hates?|loves?|stop|with|is|are|was)) being (?=\p{Ll})/gu,
        ' who is ',
      )
      // Removes styles such as "in the style of an old western", which describe only the music.
      .replace(
        /,? \b(?:in|with) (?:the|a) (?:style|manner|vein|spirit) of (?:(?! (?:about|for|where|who)\b)[^,.;])+/gi,
        '',
      )
      .replace(
        /\bis (?:totally |completely |absolutely )?(?:crazy|mad|nuts|wild|obsessed) (?:about|with|for) (?=\p{L})/giu,
        'loves ',
      )
      .replace(
        /'s(?<=\bfor (?:my|our) \p{L}+(?: \p{L}+)?'s) (?:stag|hen|bachelor(?:ette)?) (?:do|night|party|weekend)\b/giu,
        '',
      )
      .replace(/ but (?=(?:he|she|they|it|we) )/g, ', ')
      .replace(
        /\b(is (?:an? )?\p{L}+) and (?=(?:scared|afraid|allergic|terrified|proud|tired|bad|good)\b)/gu,
        '$1, is ',
      )
      // "Uncle Bob and his toupee" becomes a statement about Uncle Bob.
      .replace(
        / and(?<=\b(?:[Mm]y|[Oo]ur) (?:\p{L}+ ){1,2}\p{L}+ and) (his|her) (?!(?:husband|wife|\p{Ll}+friend|friends?|partner|fianc\p{L}+|kids|child\p{L}*|baby|family|dog|cat|son|daughter|brother|sister|team|band|new)\b)(?=\p{Ll}+(?: \p{Ll}+)?(?:$|[,.]))/gu,
        (_, whose: string) => (whose === 'his' ? ', he loves his ' : ', she loves her '),
      )
      // "I miss my mum, she used to hum" asks for a song for the mother.
      .replace(
        /^i (?:really |still )?(?:miss|love) (?=my (?:\p{L}+ )?\p{L}+(?:,|\.| who\b| and (?:he|she)\b))/iu,
        'song for ',
      )
      .replace(/^happy (?:\w+ )?birthday,? (?:to )?(?!songs?\b|tune\b)(?=\p{Lu})/iu, 'birthday song for ')
      .replace(/\b(?:can|could|would) (?:you|u) (?:please )?(?=(?:make|write|do|create|compose)\b)/gi, '')
      // Separates the reason from the request, as in "I forgot our anniversary and need a song".
      .replace(
        /^((?:i|my|our|we) [^,.;]+?),? (?:and|so)(?: i| we)?(?: now)? (?:need|want|would like|['’]d like) /i,
        '$1. ',
      )
      .replace(REASON_FOR_SONG, ' ')
      .replace(
        /\b(?:i|we) (?:just )?want (?:her|him|them) to (?:know|feel|hear|remember) (?:that )?(?=(?:he|she|they|I|we)\b)/gi,
        '',
      )
      .replace(/\b(Mrs?|Ms|Dr|St)\. /g, '$1 ')
      .replace(/^(?:tomorrow|today|tonight) (?=my |our )/i, '')
      .replace(/\bgets married\b/gi, 'is getting married')
      .replace(/\b(he|she)'s (?=\p{L}+ing\b)/giu, '$1 is ')
      .replace(/\s+/g, ' ')
      .trim()
      .split(' ')
      .map((word, i, all) => {
        // In "two dads who sing", the dads are not the parents of the singer.
        if (
          /^(?:mums|moms|dads|grandmas|grandpas)\b/i.test(word) &&
          !/^\p{L}+$/u.test(
            `${/[,.;:!?]$/.test(word) ? '' : (all[i + 1] ?? '').replace(/^(?:who|and|are|were|have|that|in|on|from|with)$/, '')}`,
          )
        )
          return word;
        const end = /[,.;:!?]$/.exec(word)?.[0] ?? '';
        const meant = TYPING_CORRECTIONS.get(word.slice(0, word.length - end.length).toLowerCase());
        return meant ? meant + end : word;
      })
      .join(' ')
  );
}
