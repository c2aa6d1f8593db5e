/*
 * Holds sample discussions as trees of comments and joins them with the ones that `comments` has
 * under the same key. The trees are built once, when the module loads, from the innermost reply
 * outwards, and the language helpers add the extra fields for comments that aren't in English.
 * Other modules reach the trees through two exported functions: one returns the joined list for a
 * key, the other counts that list including the replies at every depth. Both work on the same
 * comment objects at each call, so changing a listed comment would also change what later calls
 * return.
 */
import { comment, comments, type SampleComment } from './comments';

/**
 * Builds the part of a comment's options that marks its text as German and carries the English
 * translation. The original stays in the text argument of `comment`, and only the translation goes
 * in here, so swapping the two would label English words as German. For 'Man wird ja wohl noch
 * höflich sein dürfen.' the result is `{ language: 'de', also: { en: 'Surely one may still be
 * polite.' } }`, which can serve as the whole options argument because that comment has no
 * replies, picture or gifts.
 */
const german = (en: string) => ({ language: 'de', also: { en } });
/**
 * The language belongs to a single comment and isn't handed down to its replies. Under
 * `luciernaga`, the Spanish reply therefore has its own call of this helper, while the English
 * reply beside it has none and gets no `language` from its parent. A new reply needs the helper
 * that fits its own text, whatever the language of the comment above it.
 */
const spanish = (en: string) => ({ language: 'es', also: { en } });
/**
 * If a comment has other options as well, the result is spread into them, as for the stolen crown,
 * where `replies` stands next to it. The spread is shallow: a second `also` written after it would
 * replace the whole object and lose the English text, and a later `language` would replace 'fr'.
 * Further translations would therefore have to go into the same `also` object as `en`.
 */
const french = (en: string) => ({ language: 'fr', also: { en } });
/**
 * The code is that of the language, 'ja', not that of the country, 'jp'; the other helpers follow
 * the same two-letter standard, in which Spanish is 'es'. Comments written in English use no
 * helper at all, so they have no `language` from here and no `also`. A helper for another language
 * must return the same two fields to be usable in both ways, spread or passed alone.
 */
const japanese = (en: string) => ({ language: 'ja', also: { en } });

/** The keys of discussions about characters have the form "story/character". */
const threads: Record<string, SampleComment[]> = {
  'orrin-deep': [
    comment(
      'quietriot77',
      52,
      174,
      'Unpopular opinion: Pym is the villain. He SELLS the oil. Who profits when lamps go out?',
      {
        down: 96,
        replies: [
          comment(
            'marginalia',
            51,
            133,
            'He waters it for the orphan house so it lasts longer. Did you even talk to him?',
            {
              replies: [
                comment('quietriot77', 51, 41, 'I talked to him. He charged me for it.', {
                  replies: [
                    comment('marginalia', 50, 88, 'that is called a job', {
                      replies: [
                        comment('grumblewick', 49, 20, 'can both of you come to my dinner party', {
                          replies: [
                            comment('quietriot77', 49, 17, 'only if @marginalia sits at the other end', {
                              replies: [
                                comment('marginalia', 48, 52, 'I will be bringing my own lamp.', {
                                  replies: [comment('threemoons', 47, 97, 'Pym will sell you the oil for it.')],
                                }),
                              ],
                            }),
                          ],
                        }),
                      ],
                    }),
                  ],
                }),
                comment('saltlamp', 46, 12, 'As a person who has run a shop: thank you.'),
              ],
            },
          ),
          comment('oz_b', 40, 15, 'i bought the truth from him for two coins and it was a good truth'),
        ],
      },
    ),
    comment(
      'fernweh',
      61,
      58,
      'Das Dunkel hat meinen Namen falsch ausgesprochen, und ich habe es VERBESSERT. Ich bin selbst schuld.',
      {
        ...german('The dark got my name wrong and I CORRECTED it. This one’s on me.'),
        replies: [
          comment('kiki.kuro', 60, 44, 'you did WHAT', { gif: 'shock' }),
          comment(
            'fernweh',
            59,
            31,
            'Man wird ja wohl noch höflich sein dürfen.',
            german('Surely one may still be polite.'),
          ),
        ],
      },
    ),
    comment('softowl', 3, 12, '', { gif: 'candle' }),
  ],
  'borrowed-winters': [
    comment(
      'junipersaid',
      34,
      265,
      'He has had four hundred wives and every one of them “left happy”. That’s not a romance, that’s a customer survey.',
      {
        down: 118,
        replies: [
          comment('hexandhoney', 33, 190, 'he remembers all of their birthdays', {
            replies: [
              comment('junipersaid', 33, 77, 'so does my dentist', {
                replies: [
                  comment('hexandhoney', 32, 60, 'does your dentist DANCE', { gif: 'dance' }),
                  comment('SundayMorgan', 30, 33, 'Mine does. I changed dentists.'),
                ],
              }),
            ],
          }),
          comment('the_other_kate', 31, 70, 'Ask him about the ninth one. Then come back and say that again.', {
            spoiler: true,
          }),
          comment('threemoons', 28, 141, 'You are both right, and he would agree with @junipersaid.', {
            replies: [comment('junipersaid', 27, 102, 'the AUTHOR is on my side. frame this')],
          }),
        ],
      },
    ),
    comment(
      'mapsandcrumbs',
      47,
      83,
      'J’ai volé la couronne. J’ai rendu la couronne. J’ai re-volé la couronne. Il a ri les trois fois.',
      {
        ...french('I stole the crown. I gave the crown back. I stole the crown again. He laughed all three times.'),
        replies: [comment('quietriot77', 46, 29, '', { gif: 'applause' })],
      },
    ),
    comment('latebusclub', 6, 64, 'For the warmest cold man in fiction.', {
      gifts: [
        ['rose', 3],
        ['candle', 1],
      ],
    }),
    comment('notasquid', 2, 3, '', { gifts: [['tea', 1]] }),
  ],
  'villain-probation': [
    comment('SundayMorgan', 58, 144, 'Is a probation officer allowed to eat the evidence? Asking about an éclair.', {
      replies: [
        comment('barnaby', 57, 121, 'Legally it stops being evidence at lunch.', {
          replies: [
            comment('dialtone', 56, 31, 'is this true', {
              replies: [
                comment('barnaby', 55, 88, 'No.', {
                  replies: [comment('dialtone', 54, 47, 'i have already told my lawyer', { gif: 'one' })],
                }),
              ],
            }),
          ],
        }),
      ],
    }),
    comment(
      'tealeaf_oracle',
      24,
      92,
      'Dottie is four foot eleven and I would follow her into the Nine Reaches with a rolling pin.',
      {
        replies: [
          comment('hexandhoney', 23, 30, 'she already went. she sent the Reaches back, they were underproved'),
          comment('notasquid', 22, 18, 'dottie for dark lord'),
        ],
      },
    ),
    comment(
      'fernweh',
      88,
      51,
      'Ich wollte ihn ausschimpfen. Er hat mir ein Franzbrötchen hingelegt. Das Gespräch war vorbei.',
      {
        ...german('I wanted to tell him off. He put a cinnamon bun in front of me. The conversation was over.'),
      },
    ),
    comment('junipersaid', 4, 22, 'He saluted the sourdough. It saluted back.', { gif: 'laughing' }),
  ],
  'used-dragon': [
    comment('oz_b', 27, 118, 'tried to return him. there is a form. the form is eaten', {
      replies: [
        comment('barnaby', 26, 90, 'Ask Grimsby for form B. Form B is slightly fireproof.'),
        comment('latebusclub', 25, 41, 'slightly', { gif: 'goose' }),
      ],
    }),
    comment('kiki.kuro', 12, 76, 'the goose had a KNIFE', {
      spoiler: true,
      replies: [comment('softowl', 11, 50, 'the goose always had a knife. we just weren’t looking', { gif: 'goose' })],
    }),
  ],
  'wrong-window': [
    comment('the_other_kate', 44, 131, 'Tell him on day one. It’s kinder. I will die on this hill.', {
      down: 71,
      replies: [
        comment('softowl', 43, 120, 'and miss the PIZZA BOX?'),
        comment(
          'saltlamp',
          42,
          95,
          'I wrote the honest way first, and it is the one I love most. It only looks short.',
          {
            replies: [comment('the_other_kate', 41, 66, 'thank you. THANK you.', { gif: 'yes' })],
          },
        ),
        comment('dialtone', 20, 24, 'i told him on day one by accident. i thought the window was a mirror'),
      ],
    }),
    comment('mapsandcrumbs', 15, 38, 'For Mrs Abara, who knew before any of us.', { gifts: [['tea', 2]] }),
  ],
  lindenau: [
    comment('fernweh', 30, 87, 'Die dritte Schublade. Ich sage nur: die dritte Schublade.', {
      ...german('The third drawer. That’s all I’m saying: the third drawer.'),
      replies: [
        comment('marrowby', 29, 61, 'Und niemand fragt nach der vierten.', german('And nobody asks about the fourth.')),
        comment('marginalia', 28, 19, 'Reading this with a dictionary and a torch. Worth every lost hour.'),
      ],
    }),
    comment('grumblewick', 70, 25, 'Emil duzt die Turmuhr und siezt mich. Verstanden.', {
      ...german('Emil is on first-name terms with the tower clock and not with me. Understood.'),
    }),
  ],
  luciernaga: [
    comment('tealeaf_oracle', 36, 94, 'Me preguntó de qué tenía miedo de pequeña. Llevo una hora mirando la pared.', {
      ...spanish('It asked me what I was afraid of as a little girl. I have been looking at the wall for an hour.'),
      replies: [
        comment('saltlamp', 35, 58, 'La pared también hace lo que puede.', spanish('The wall is doing its best, too.')),
        comment('softowl', 33, 27, 'whatever this says, yes', { gif: 'love' }),
      ],
    }),
    comment('oz_b', 81, 33, 'Amparo no le tiene miedo a nada y yo le tengo miedo a Amparo.', {
      ...spanish('Amparo is afraid of nothing, and I am afraid of Amparo.'),
    }),
  ],
  amayadori: [
    comment('kiki.kuro', 39, 102, '言いそびれた「ごめん」の箱、私のだった。昨日、母に電話した。', {
      ...japanese('The box with the “sorry” nobody got to say was mine. I rang my mother yesterday.'),
      replies: [
        comment(
          'threemoons',
          38,
          88,
          '傘は返さなくていいそうです。',
          japanese('He says you needn’t bring the umbrella back.'),
        ),
        comment('junipersaid', 37, 40, 'had this translated and now I’m crying on a bus', { gif: 'rain' }),
      ],
    }),
  ],
  'house-count': [
    comment('oz_b', 31, 102, 'said four. the house said “good”. GOOD??', {
      replies: [
        comment('pennyblack', 30, 84, 'It likes you.'),
        comment('oz_b', 30, 91, 'that is the worst thing anybody has ever said to me', { gif: 'running' }),
      ],
    }),
    comment('marginalia', 90, 61, 'Corin’s coat has no pockets. Go back and look.', { spoiler: true, edited: true }),
  ],
  tideglass: [
    comment(
      'SundayMorgan',
      26,
      74,
      'Let ANSEL stay up late. It costs you nothing and he makes the second pot of tea without being asked.',
      {
        replies: [
          comment('grumblewick', 25, 22, 'it costs you the hull, Morgan', { down: 2 }),
          comment('SundayMorgan', 24, 69, 'And I would pay it again.', { gif: 'tea' }),
        ],
      },
    ),
  ],
  'borrowed-winters/caelan': [
    comment('hexandhoney', 20, 133, 'four hundred years of posture', {
      replies: [comment('kiki.kuro', 19, 40, 'and ONE undone button', { gif: 'love' })],
    }),
    comment('junipersaid', 50, 61, 'Still a customer survey.', { down: 20 }),
  ],
  'borrowed-winters/sorrel': [
    comment('quietriot77', 33, 70, 'Friend who will steal you a clock > man who will give you a palace.'),
  ],
  'villain-probation/malgrath': [
    comment('latebusclub', 17, 151, 'I asked him to be my villain. He asked whether I had eaten.', {
      replies: [comment('barnaby', 16, 66, 'Had you?'), comment('latebusclub', 16, 58, 'no')],
    }),
    comment('dialtone', 40, 21, 'MAL :)', { gif: 'yes' }),
  ],
  'used-dragon/brisket': [
    comment('softowl', 9, 96, 'he is trying SO hard', {
      replies: [comment('oz_b', 8, 12, 'so was the barn', { gif: 'crying' })],
    }),
  ],
  'wrong-window/theo': [
    comment(
      'fernweh',
      66,
      55,
      'Draws bridges. Cannot cross a courtyard. I have never felt so described by a stranger.',
    ),
  ],
  'tideglass/ansel': [
    comment('notasquid', 21, 80, 'he says good night to each pump by name', {
      replies: [comment('marginalia', 20, 35, 'He says it to the one that broke, too.', { spoiler: true })],
    }),
  ],
};

/**
 * Comments from `comments` come first, then those from `threads`, each in the order in which they
 * are written; nothing is sorted or merged, so a comment found in both would appear twice. The key
 * must match exactly: 'tideglass' doesn't include the discussion under 'tideglass/ansel', which
 * has to be asked for separately. Either table may lack the key, and spreading undefined into an
 * array throws, hence the empty lists; a key that neither has gives an empty list. The array is
 * new at each call, so callers may sort or extend it without affecting the tables.
 */
export const listSampleCommentsOn = (about: string) => [...(comments[about] ?? []), ...(threads[about] ?? [])];

/**
 * Each comment adds one for itself plus the total of its replies, and the recursion ends where
 * `replies` is missing or empty. The two entries under 'house-count' show this: the first has two
 * replies and adds 1 + 2, the second has none and adds 1 + 0, so the result is 4. Comments that
 * consist only of a picture or gifts count like the others, since the text isn't looked at. The
 * initial 0 is needed for empty lists, on which `reduce` would throw without it.
 */
const count = (list: SampleComment[]): number => list.reduce((sum, { replies = [] }) => sum + 1 + count(replies), 0);
/**
 * Counts the same joined list that `listSampleCommentsOn` returns, so the number can't drift from
 * the comments when some are added or removed. It is usually not the length of that list, which
 * covers the top level only: under 'orrin-deep', `threads` has three entries at the top, but they
 * add 10, 3 and 1, so 14 in total, besides what `comments` has for the key. The trees are walked
 * again at each call, as no total is stored, and a key without comments gives 0.
 */
export const commentCount = (about: string) => count(listSampleCommentsOn(about));
