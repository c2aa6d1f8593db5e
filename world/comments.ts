import type { CreatorName, SamplePlayerName } from './creators';

export interface SampleComment {
  by: SamplePlayerName | CreatorName;
  says: string;
  up: number;
  down?: number;
  /** Age in hours. */
  ago: number;
  spoiler?: boolean;
  pinned?: boolean;
  edited?: boolean;
  gif?: string;
  language?: string;
  also?: Record<string, string>;
  gifts?: [key: string, count: number][];
  replies?: SampleComment[];
}

export const comment = (
  by: SampleComment['by'],
  ago: number,
  up: number,
  says: string,
  rest: Partial<SampleComment> = {},
): SampleComment => ({ by, ago, up, says, ...rest });

export const comments: Record<string, SampleComment[]> = {
  'orrin-deep': [
    comment(
      'threemoons',
      900,
      412,
      'For everyone asking: yes, the first letters of the lamps mean something. No, I will not say which wall.',
      { pinned: true },
    ),
    comment(
      'tealeaf_oracle',
      40,
      231,
      'I let it finish the word. I should not have let it finish the word. I am so glad I let it finish the word.',
      {
        replies: [
          comment('grumblewick', 38, 44, 'same and now I sleep with a lamp on'),
          comment('softowl', 30, 61, 'it CAUGHT her 😭😭', { spoiler: true }),
          comment('threemoons', 29, 88, 'Two lamps, please. One on each side.'),
        ],
      },
    ),
    comment(
      'oz_b',
      12,
      97,
      'Rolled a nat 1 on “do not answer”. Said yes before it even finished my name. Kestin will never respect me again.',
    ),
    comment(
      'marginalia',
      300,
      140,
      'Pym watering the oil for the orphan house is the whole moral universe of this story in one ladle.',
    ),
    comment('notasquid', 5, 8, 'how do i talk to the dark without ilse hitting me'),
    comment(
      'dialtone',
      77,
      33,
      'Third playthrough. Cut the chain this time. 0/10 would not recommend, I feel like I kicked a dog.',
      { spoiler: true, down: 4 },
    ),
  ],
  'borrowed-winters': [
    comment('kiki.kuro', 26, 388, 'THE CANDLES GOING DOWN WHEN YOU PULL THE CROWN. sir I was here to ROB you', {
      replies: [
        comment('hexandhoney', 25, 102, 'he undid the top button of his collar. I had to go for a walk'),
        comment('junipersaid', 20, 35, 'the shoes though. the SHOES'),
      ],
    }),
    comment(
      'the_other_kate',
      120,
      214,
      'Came for the enemies to lovers, stayed because nobody has ever made me care about four hundred and eleven strangers’ worst years.',
    ),
    comment('quietriot77', 9, 51, 'Sorrel stealing the clock during the waltz is peak friendship'),
    comment('SundayMorgan', 400, 76, 'Played it on a 38 degree day. Put on a jumper.'),
    comment(
      'fernweh',
      64,
      19,
      'Does anyone know if the “take the crown and run” ending changes if your Warmth is low?',
      {
        replies: [comment('threemoons', 60, 27, 'It gets colder. That’s all I’ll say.')],
      },
    ),
  ],
  'villain-probation': [
    comment(
      'barnaby',
      70,
      301,
      'My mum says the drop scones are wrong. She is right. Version 3 has better drop scones.',
      {
        pinned: true,
      },
    ),
    comment('latebusclub', 30, 402, '“WE ARE LOAVES, NOW.” I have this on a mug. I made the mug.'),
    comment('mapsandcrumbs', 18, 166, 'I have never cried at a paperwork joke before. Six THOUSAND hours.', {
      spoiler: true,
    }),
    comment('grumblewick', 11, 72, 'ok but who is doing Skullflayer’s national insurance', {
      replies: [comment('barnaby', 10, 140, 'Skullflayer.')],
    }),
    comment('softowl', 55, 58, 'tried to be mean to him to see what happens. he offered me a leaflet. i deserved it'),
  ],
  'wrong-window': [
    comment(
      'junipersaid',
      21,
      266,
      'BUILD IT. I wrote BUILD IT on an actual pizza box. My actual neighbour is concerned.',
    ),
    comment(
      'fernweh',
      250,
      181,
      'The note in the kitchen drawer. “He takes sugar. Be nice.” I had to put the phone down.',
      {
        spoiler: true,
      },
    ),
    comment('dialtone', 33, 40, 'Mrs Abara for president of everything'),
    comment('saltlamp', 200, 122, 'The cake was real. The fire brigade were lovely about it.'),
  ],
  'second-violin': [
    comment('marginalia', 50, 90, 'As a violist I feel seen, ignored, and then seen.'),
    comment('hexandhoney', 14, 77, '“I had a good jacket” is the most romantic sentence in the language.', {
      spoiler: true,
    }),
    comment('oz_b', 80, 12, 'i know nothing about music and now i have opinions about page turns'),
  ],
  'hollin-moor': [
    comment(
      'tealeaf_oracle',
      44,
      203,
      'The writing on Bram’s arm. “Ask why later.” It is later. I am asking. I am sobbing.',
      {
        replies: [
          comment('marrowby', 40, 91, 'There’s a second sentence under the elbow, if you’re kind to him first.'),
          comment('kiki.kuro', 39, 22, 'THERE’S A WHAT'),
        ],
      },
    ),
    comment('SundayMorgan', 90, 60, 'Detention is last Tuesday 💀'),
    comment('notasquid', 7, 15, 'i sold the algebra memory too. no regrets. i think'),
  ],
  'kestrel-bridge': [
    comment('quietriot77', 15, 144, 'the box said “excuse me” and I nearly drove into the river myself'),
    comment('latebusclub', 28, 83, 'COLIN IS SCREAMING'),
    comment('oz_b', 61, 21, 'Failed the market roll. Lost a minute to pottery. It was worth it for the dumpling.'),
  ],
  'thorn-ambassador': [
    comment('the_other_kate', 31, 95, 'He cannot lie so he dropped ONE LEAF. One. I have been unwell since.', {
      spoiler: true,
    }),
    comment('mapsandcrumbs', 120, 40, 'finally a romance where the paperwork is the love language'),
  ],
  'used-dragon': [
    comment(
      'softowl',
      19,
      155,
      'brisket climbing the church to get away from a goose while saying he likes heights now. me at parties',
    ),
    comment('barnaby', 150, 66, 'The goose is based on a real goose. We do not speak of her.'),
    comment('dialtone', 8, 17, 'why is nobody talking about the fact that he can play greensleeves'),
  ],
  'map-draws-back': [
    comment('mapsandcrumbs', 22, 120, 'my goat has five legs and i would die for him'),
    comment('fernweh', 180, 71, '“they always go” — and then the ferry timetable. Alternate Sundays broke me.', {
      spoiler: true,
    }),
    comment('grumblewick', 12, 9, 'captain quill can press-gang me any time'),
  ],
  'last-season': [
    comment('marginalia', 260, 133, 'My grandmother forgot “and”. I didn’t know anyone else knew about “and”.', {
      replies: [comment('pennyblack', 255, 80, 'Thank you for telling me. That’s where it came from, too.')],
    }),
    comment('junipersaid', 70, 38, 'June moving the storm since March. JUNE.'),
  ],
  tideglass: [
    comment('notasquid', 16, 177, 'for the record i am not the thing in the ocean', {
      replies: [
        comment('kiki.kuro', 15, 94, 'that’s exactly what the thing in the ocean would say'),
        comment('notasquid', 14, 120, 'hello. you sound tired'),
      ],
    }),
    comment('tealeaf_oracle', 88, 102, 'It made chairs. It did not know how many.', { spoiler: true }),
    comment('dialtone', 40, 25, 'ANSEL has done nothing wrong in his life'),
  ],
  'quiet-between': [
    comment(
      'hexandhoney',
      29,
      241,
      'She took up pottery and learned to make it leak. I would like to speak to the manager of my heart.',
    ),
    comment(
      'SundayMorgan',
      300,
      119,
      'I played this in one sitting on a night shift. I said good night to the vending machine.',
    ),
    comment('oz_b', 75, 30, 'welding montage with an android who is learning to swear. cinema'),
  ],
  'house-count': [
    comment(
      'grumblewick',
      11,
      133,
      'counted the coats in my own hall after this. three. fine. good. there are two of us',
    ),
    comment('kiki.kuro', 47, 88, 'Say one. SAY ONE. I said one. I have to live with that now.', { spoiler: true }),
    comment(
      'pennyblack',
      200,
      97,
      'There are exactly four words in the whole story that the house says out loud. Happy hunting.',
    ),
    comment('latebusclub', 6, 14, 'the daisy is the scariest part and i can’t explain why'),
  ],
  'flat-nine': [
    comment('dialtone', 35, 76, 'username did not age well for me personally'),
    comment('quietriot77', 52, 61, 'The rule being “answer it” at the end. Whole thing turns inside out.', {
      spoiler: true,
    }),
    comment('softowl', 9, 7, 'do NOT play with headphones on a night bus'),
  ],
  'ninth-log': [
    comment('marginalia', 68, 82, 'Both ends of the pencil sharpened!! I had it! I had it and I ignored it!', {
      spoiler: true,
    }),
    comment('SundayMorgan', 140, 37, 'More Inspector Pryce please. More toffees.'),
    comment('marrowby', 130, 51, 'She’s buying a hat. That’s all I can say.'),
  ],
  'snow-line': [
    comment('the_other_kate', 24, 164, 'He choked on a SWAN. I will be telling this to my grandchildren.', {
      spoiler: true,
    }),
    comment('mapsandcrumbs', 99, 70, 'confessed too. everyone was so nice about it'),
    comment('fernweh', 31, 23, 'the countess always takes a return ticket 🥲'),
  ],
  interpreter: [
    comment(
      'fernweh',
      77,
      90,
      'I interpret for a living. The line about watching the mouth is true, and I hate that you know it.',
      { replies: [comment('inkwell', 70, 44, 'I asked three interpreters. You were all terrifying.')] },
    ),
    comment('notasquid', 60, 12, 'i said “i”. they made a footnote out of me'),
  ],
  'plum-third': [
    comment('softowl', 20, 190, 'put my broken thing on the shelf marked NOT YET. it has company.'),
    comment('junipersaid', 330, 121, 'Gus and the radio. She loosens a screw. That’s it, that’s the review.'),
    comment('grumblewick', 17, 33, 'came here to be cynical. left with a llama tree stuck in my head'),
  ],
  ferrywoman: [
    comment('tealeaf_oracle', 51, 233, 'He was only ever waiting to be called in.', {
      spoiler: true,
      replies: [comment('latebusclub', 50, 70, 'no. absolutely not. i am at WORK')],
    }),
    comment('hexandhoney', 10, 45, 'the ducks have written to complain 😭'),
    comment('oz_b', 210, 39, 'Told the pyjama man about the gas. Best thing I did all week.'),
  ],
  'quiet-fist': [
    comment('quietriot77', 13, 88, 'got beaten up by an old man with a broom and said thank you'),
    comment('notasquid', 44, 51, 'Offered the boss tea. He cried. I cried. My rice is safe.', { spoiler: true }),
    comment('dialtone', 27, 18, 'Stillness 20 speedrun: just don’t'),
  ],
  'broken-sky': [
    comment('kiki.kuro', 8, 210, 'YOUNG MASTER: nine suns golden annihilation. ME: 🌱'),
    comment(
      'grumblewick',
      36,
      99,
      'i have read four hundred xianxia and this is the first one where the power is SOUP',
    ),
    comment('threemoons', 100, 83, 'What does the pirate say? Page 211. She marked it.'),
  ],
  'old-iron': [
    comment('softowl', 23, 258, 'She kept the sandwich. SHE KEPT THE SANDWICH.'),
    comment('SundayMorgan', 66, 104, 'Got locked in the knee for swearing. Fair.'),
    comment('the_other_kate', 150, 47, 'Do not pick “sorry about this, old girl” on public transport.', {
      spoiler: true,
    }),
  ],
  'fallow-road': [
    comment('latebusclub', 7, 131, 'the girl who missed her bus is me and i AM a sprinter'),
    comment('dialtone', 19, 64, 'The speech bucket broke under me and it was still the best team talk of my life'),
    comment('barnaby', 80, 58, 'Bernie’s goal stands. I have checked with the dog.'),
  ],
  'room-zero': [
    comment('marginalia', 58, 96, '“Under discharged you write the date. You did not notice which hand.” Okay. Okay.', {
      spoiler: true,
    }),
    comment('hexandhoney', 21, 42, 'I said I was absolutely fine. He did my voice. I was not absolutely fine.'),
  ],
  'saffron-clerk': [
    comment('fernweh', 90, 72, 'Your sevens are conceited. I have never recovered.'),
    comment('mapsandcrumbs', 40, 31, '“*Snails*,” said Brother Matteo, to the death penalty'),
  ],
  'velvet-knives': [
    comment('quietriot77', 16, 143, 'She took it on TUESDAY to see who’d still come on Friday. I need to lie down.', {
      spoiler: true,
    }),
    comment('oz_b', 29, 55, 'pip gave me my watch back and i felt chosen'),
    comment('the_other_kate', 9, 20, 'trust 3, smiled at by all three of them, lowered off a roof. great date'),
  ],
  'second-shadow': [
    comment(
      'tealeaf_oracle',
      73,
      85,
      'He knew his name all along. The letter under the pillow. I gasped in a library.',
      {
        spoiler: true,
      },
    ),
    comment('junipersaid', 25, 29, 'got into bed with the corpse. 10/10 problem solving'),
  ],
  luciernaga: [
    comment('kiki.kuro', 30, 66, 'Lo jugué en español para practicar y acabé llorando en español también.'),
    comment('saltlamp', 100, 41, 'Mi miedo eran los gansos. Sigue ahí arriba, el tercero por la izquierda.'),
    comment('softowl', 48, 12, 'the PARROT'),
  ],
  amayadori: [
    comment('kiki.kuro', 34, 80, '雨の日に遊んだら、ほんとうに傘をひとつ忘れてきた。'),
    comment('fernweh', 62, 28, 'Played it with a dictionary. Worth every kanji.'),
  ],
  lindenau: [
    comment('fernweh', 110, 63, 'Elftausend Stunden für einen Nachmittag. Ich habe danach meine Mutter angerufen.', {
      spoiler: true,
    }),
    comment('marginalia', 55, 19, 'Emil duzt die Turmuhr. Mehr muss man nicht wissen.'),
  ],
  'tamarind-house': [
    comment(
      'grumblewick',
      21,
      96,
      'I have been chair of a residents’ association for nine years and I had to pause at *Item one*.',
    ),
    comment('softowl', 30, 61, 'the lift MOVED OVER', { spoiler: true }),
    comment('mapsandcrumbs', 12, 34, 'I oiled a door hinge afterwards. Just in case it’s a knee.'),
  ],
  'last-horse': [
    comment('dialtone', 44, 88, 'Count the minutes at the start. COUNT THEM.', {
      replies: [comment('saltlamp', 41, 52, 'Somebody did. Hello.')],
    }),
    comment('junipersaid', 27, 47, 'she brushed... the sea BRUSHED the coat', { spoiler: true }),
    comment('the_other_kate', 15, 23, 'I stayed with the boy on the pony. I would like that on my gravestone.'),
  ],
  'school-of-losing': [
    comment('hexandhoney', 9, 71, 'He drops ONE cup and I’m planning the wedding.'),
    comment('notasquid', 14, 45, 'lost on purpose. heard the long trumpet. have not recovered', { spoiler: true }),
  ],
  'small-sun': [
    comment('latebusclub', 20, 104, 'They brought their own CUPS.', {
      replies: [comment('saltlamp', 17, 58, 'One doesn’t like to assume.')],
    }),
    comment(
      'marginalia',
      14,
      66,
      'Read the epilogue again and do the sum about the Thursday. I had to go and stand outside.',
      {
        spoiler: true,
      },
    ),
    comment('quietriot77', 8, 29, 'I kept the star. I’m not proud. I got a letter about a gutter.'),
  ],
  'milk-round': [
    comment('oz_b', 39, 112, 'I have switched to oat.'),
    comment('tealeaf_oracle', 31, 77, 'Go back and count. Number twelve is ALWAYS the twelfth word.', {
      spoiler: true,
    }),
    comment('the_other_kate', 18, 41, 'Played it for the horror, rang my mum at midnight. She told me to go to bed.'),
  ],
  'seven-minutes': [
    comment('hexandhoney', 19, 131, 'the warming pan. THE WARMING PAN.', {
      spoiler: true,
      replies: [comment('softowl', 16, 44, 'a hundred and ninety notes!! into a PAN!!')],
    }),
    comment('SundayMorgan', 11, 58, 'I came for the king, I stayed for the marshals under the bed.'),
    comment('notasquid', 6, 35, 'Nobody has ever called my temper weather either.'),
  ],
  'upper-marl': [
    comment('marginalia', 41, 127, 'Count the chairs in the first scene. Then count the cups.', {
      spoiler: true,
      replies: [comment('pennyblack', 38, 49, 'And the people in the credits.')],
    }),
    comment('latebusclub', 17, 73, 'I’m a vicar. I also know nothing whatever about God. 10/10'),
    comment('junipersaid', 24, 52, 'I have put a tin of pastilles on my piano and I don’t even have a cold.'),
  ],
  'no-such-monday': [
    comment('mapsandcrumbs', 27, 104, 'He put a RAIL on it.', {
      replies: [comment('junipersaid', 25, 38, 'and sanded it. I was not ready.')],
    }),
    comment('fernweh', 16, 61, 'Play it again and watch who limps when nobody’s looking.', { spoiler: true }),
    comment('latebusclub', 9, 33, '“I read it on the sixth.” That’s it, that’s my whole evening gone.'),
  ],
  'four-miles': [
    comment(
      'the_other_kate',
      22,
      143,
      'Sent this to my mum with no message. She is coming on Sunday. She’s bringing a ham.',
      {
        replies: [comment('inkwell', 20, 71, 'It starts with a ham.')],
      },
    ),
    comment('oz_b', 31, 94, 'I declined the sandwich. [two fields later] I accepted the sandwich.'),
    comment('hexandhoney', 12, 66, 'four slices. I had FOUR SLICES', { spoiler: true }),
  ],
  'storm-called-mildred': [
    comment('softowl', 22, 118, 'We had the tail end of something here last night. I went out and said thank you.', {
      replies: [comment('grumblewick', 20, 41, 'it had taken my bin. I said it anyway')],
    }),
    comment('dialtone', 13, 57, 'Look at the top of the register. Look at it BEFORE you go up to the hall.', {
      spoiler: true,
    }),
    comment('kiki.kuro', 7, 34, 'Norris is having my heart and also the lighthouse.'),
  ],
};
