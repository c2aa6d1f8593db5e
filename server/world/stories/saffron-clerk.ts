/*
 * Holds one interactive story as a single typed constant of text and lookup tables, with no logic
 * of its own. The player is a caravan clerk who is told to record nine loads after counting ten,
 * and that gap drives the whole plot. It runs from the opening through three acts: letters in the
 * ledger's margin, the discovery of who is in the tenth load, then a choice of road that selects
 * an ending. Parts refer to each other by plain strings (cast keys, scene names) and by array
 * position, so a rename or a reorder has to be carried through to the places that point at it.
 */
import type { Story } from '../story';

/**
 * The text is in single-quoted strings, while dialogue and contractions use curly quotes, so
 * speech needs no escaping. A straight apostrophe pasted into a line would end the string early.
 * Paragraph breaks are written as `\n\n` inside one string, because a single-quoted literal cannot
 * span lines, and asterisks mark stressed words. `opening` is an array even though it holds one
 * passage, so a second opening would be another element and not more text on the end of the first.
 */
export const saffronClerk: Story = {
  slug: 'saffron-clerk',
  by: 'saltlamp',
  category: 'historical',
  title: 'The Saffron Clerk',
  summary:
    'Samarkand, 1421. Nine camels of saffron, one of lies. You keep the accounts, and have just found the difference.',
  plot: 'The caravan of Farrukh al-Zaman leaves for Tabriz before the snow. You are its clerk: eleven drivers, forty beasts, one Venetian who says that he is a monk.\n\nSomebody is writing letters in the margins of your ledger, in an ink that shows only by firelight. They are not to you. You have begun to answer.',
  opening: [
    'Saffron is weighed at dawn, when there is no wind, by people who do not sigh.\n\nYou hold your breath. The scale thinks. Around you the whole caravanserai is groaning to its feet: camels, kettles, a muezzin with a cold. The sky over the Registan is the colour of the inside of a melon.\n\n“Nine loads,” says Farrukh al-Zaman, who is as wide as a doorway and dressed to match. “Write *nine*, little clerk.”\n\nYou look at the scale. You look at the line of camels. You have always been cursed with being able to count.\n\nThere are ten.',
  ],
  tags: ['Silk Road', 'Historical', 'Intrigue', 'Letters', 'Rich Setting'],
  age: 81,
  fame: 61,
  cast: [
    {
      key: 'nasrin',
      name: 'Bibi Nasrin',
      temper: 'learned',
      alias: 'widow|astronomer',
      summary: 'Ink-maker. Knows eleven blacks, and which will hang you.',
      about:
        'Thirty-five, blue veil, stained fingers. A widow travelling with her trade in a box. She was taught astronomy by a prince and told to forget it.',
      voice: 'hearthside',
      page: {
        meet: 'Bibi Nasrin sells ink. She knows eleven blacks, and which of them will hang you. She will look at your thumb before she looks at your face, and know from it what you do, how well, and for whom you have been doing it crookedly.\n\nA prince taught her the stars, and then asked her to forget them. She is going to Samarkand with her trade in a box. There is a second floor to the box.',
        wants: 'a flat roof, and a year without a husband or a cloud.',
        but: 'she has been left to so many people, like a ladder, that she won’t lean on anything.',
        sounds: 'a reed pen on good paper: small, quick, and impossible to take back.',
        says: 'That is a brave black to use for a lie, clerk. It will outlast you.',
      },
      outfits: {
        observatory:
          'The robe from the observatory. She was told to burn it. She told them that it burned beautifully.',
        road: 'For the road: two coats, both with pockets where nobody searches a widow.',
      },
      does: [
        'Bibi Nasrin rubs her fingers together. They leave a small dusk on the air.',
        'Nasrin finds the pole star before she sits down, as others feel for a chair.',
        'Nasrin corks a bottle, with her thumb on it, as though it might say something.',
      ],
      knows: {
        'ten|ten camels|tenth camel|why nine|there are ten':
          '“Nine,” says Nasrin pleasantly, and puts her heel on your toe. “How well you count. *How softly* you will do it, from now on.”',
        'who&writing|who’s writing|who writes|margins':
          '“Somebody who is alone, and can spell,” says Nasrin. “I sold them the ink. I did not ask. It’s the only way to sell ink.”',
        'ink|letter|letters|margin|fire|write|writing':
          '“Milk and alum,” says Nasrin. “And patience. It’s for people who have something to say and a husband.” She does not look at your ledger. “Or a *sultan*.”',
        'star|stars|prince|ulugh|observatory|sky':
          '“He’s building a house to catch them in,” says Nasrin. “I measured the year for him. I was out by less than a minute. He wept. Then he married me to a man who sold *rope*.”',
        'camel|tenth|ten|load': '“Ask which one doesn’t smell of saffron,” says Nasrin.',
        'matteo|venetian|monk': '“He prays in the wrong direction,” says Nasrin, “and *snores* in Genoese.”',
      },
      asked: {
        who: '“A widow,” says Nasrin, “with eleven camels and a bad reputation. I’ve worked hard for both.” She looks at your ink-stained thumb. “And you’re the one who can count. That’s a dangerous trade.”',
        here: '“We are taking nine loads of saffron to Tabriz,” says Nasrin, clearly, for the drivers. She counts the string over your head: nine. She goes on looking at you until you get to ten.',
        plan: '“Walk by night, lie by day,” says Nasrin. She lets you work out which sort of lying.',
        truth: '“Ask a camel,” says Nasrin. “It’s the only one of us who hasn’t two names.” The camel looks away.',
        why: '“I was sold once. With a carpet,” says Nasrin. She tightens a girth until the leather speaks. “The *carpet* got the better price.”',
        unless:
          '“You’d write a true number in a book,” says Nasrin, “and you’d sleep very well, and somebody else would not wake up. It’s an honest profession.”',
        fear: '“Then you’ve read the accounts,” says Nasrin. She unties something from her own wrist, a blue bead, and ties it round yours. “That’s for the evil eye. For the captain of horse you’ll want to *run*.”',
        rest: 'There is shade on one side of a camel, and Nasrin knows which. She gives you dates and warm water, and keeps the flies off with a love letter. It is quite a long letter. She never says whose.',
        love: '“Little clerk,” says Nasrin, “I have buried two husbands and *mislaid* a third.” But that night there is a second cushion by her fire, and she does not look up to see who will take it.',
        age: '“Thirty-five,” says Nasrin. “By the moon. By the sun it’s a little less; I have never decided which of them to believe.”',
        well: '“I have sand in both eyes, and nobody has proposed to me since noon,” says Nasrin. “I am very well.”',
        want: '“A flat roof,” says Nasrin, “and a year without a husband or a cloud.”',
        family: '“I have been left to several,” says Nasrin. “Like a *ladder*.”',
        me: '“You make your sevens as if you were proud of them,” says Nasrin. “I’ve been reading you since Bukhara.”',
      },
      says: {
        question: ['“That’s a nine-day question,” says Nasrin. “We have eleven. Walk on the shady side.”'],
        agree: ['“Then blot it,” says Nasrin, “before it runs.”'],
        refuse: [
          '“A clerk who can say no,” says Nasrin. “You’ll be a vizier, or a head on a gate. The hours are the same.”',
        ],
        kind: ['She draws down her veil. There is a blue thumbprint on it, just under the eye.'],
        threat: ['“You’d get ink on you,” says Nasrin, “that doesn’t come *off*.”'],
        odd: ['“It scans,” says Nasrin, counting on her fingers. “It’s by nobody I know.”'],
        speech: ['“I’d write that small,” says Nasrin. “And on a good day.”'],
      },
    },
    {
      key: 'farrukh',
      name: 'Farrukh al-Zaman',
      temper: 'grand',
      alias: 'merchant|master|boss',
      summary: 'Caravan master. Has been robbed by experts and made them partners.',
      about: 'Huge, black-bearded, orange robes, a laugh that camels kneel for.',
      voice: 'foghorn',
      page: {
        meet: 'When he laughs, camels kneel. Farrukh has been robbed by experts and made them partners. He will give you half his melon and a third of his trust, and by Thursday he will need you to write down “nine”.',
        wants: 'you to write nine, and have some melon.',
        but: 'he has four daughters at their books, and has never earned an honest coin fast enough.',
        sounds: 'a market, in one man.',
      },
      does: ['Farrukh tears a loaf, and gives you the bigger half without looking.'],
      knows: {
        'camel|ten|nine|tenth|load':
          'He puts one vast arm round you. It is like being arrested by a carpet. “There are nine,” says Farrukh in your ear. “The tenth is a *kindness*. Kindnesses are not weighed.”',
        'road|bandits|snow|tabriz': '“The road loves me,” says Farrukh. “It’s never let me go home.”',
      },
      asked: {
        who: '“FARRUKH!” says Farrukh, and nine camels kneel. He frowns. “*Ten*,” says one of the drivers, and is looked at.',
        age: '“I was born in a saddle,” says Farrukh. “Ask the saddle.”',
        well: '“I am fat, and I am alive, and the price of saffron is *indecent*!” says Farrukh. “Praise God!”',
        want: '“That you should write *nine*,” says Farrukh, “and have some melon.”',
        family:
          '“Four daughters,” says Farrukh. For once he is not loud. “Each of them can read. Do you know what that *costs*?”',
      },
      says: {
        speech: ['“HA,” says Farrukh. A camel sits down.'],
        question: ['“Eat first!” says Farrukh. “No one ever asked a *wise* thing on bread.”'],
      },
    },
    {
      key: 'matteo',
      name: 'Brother Matteo',
      temper: 'sly',
      alias: 'monk|venetian',
      summary: 'A monk, he says. Tips his hat to silkworms.',
      about: 'Thirty, chestnut hair, wine-red coat under the habit.',
      voice: 'spare-key',
      page: {
        meet: 'A monk, he says; of the order of, well, the usual order. He tips his hat to silkworms. There is something in his walking stick. There are several hundred somethings in his walking stick, and they are eating.',
        wants: 'Padua, and nobody to lean on his stick.',
        but: 'he took it up for a wager, and has begun to mean the prayers.',
        sounds: 'Latin, invented as he goes.',
      },
      does: ['Brother Matteo blesses something. It is a mulberry leaf.'],
      knows: {
        'monk|venice|silk|worm|secret':
          '“I am a simple man of God,” says Matteo. His walking stick is hollow, and it *rustles*.',
      },
      asked: {
        who: '“Brother Matteo,” says Matteo, “of the order of— the usual order.”',
        well: '“God provides,” says Matteo. He is scratching. “He has provided a good many *fleas*.”',
        want: '“Padua,” says Matteo, “and nobody to lean on my stick.”',
      },
      says: { speech: ['“As the Scripture says,” says Matteo, and moves on quickly.'] },
    },
  ],
  tale: {
    with: ['nasrin'],
    air: [
      'The bells of the lead camel say one thing. The bells of the last say it back.',
      'Dust hangs in the evening like a second, kinder town.',
      'Somebody is frying onions in butter, four centuries from any trouble.',
      'The stars come down so low that the drivers duck.',
      'A boy goes along the line with tea. He has one glass, and forty friends.',
    ],
    finds: [
      'In the tenth pannier, under the sacking, there is a breathing hole, and round it a ring of crumbs.',
      'Your ledger has been mended at the spine with a long black hair, and it is *plaited*.',
    ],
    things: {
      'scale|saffron|weigh|load|loads':
        'You put a finger in the saffron. It will be yellow for a week; every thief between here and Tabriz will think you rich, or a cook.',
      'ledger|book|ink|pen|write|margin':
        'You run your hand down the column. It adds up. It has always added up. For the first time it strikes you as a strange thing to be proud of.',
      'camel|camels|donkey|beast':
        'The camel looks at you along its nose. It knows about the tenth load. It is waiting to be asked nicely.',
      'tent|blanket|sleep|bed':
        'You lie down among the bales. One of them breathes in. You lie very still; and after a while it breathes out, and says, quite low, “*Seven eights*.”',
      'fire|firelight|flame|candle':
        'You hold your hand to the fire. On the back of it, between two knuckles, a small brown *hello* comes up, and fades.',
      'star|stars|sky|astrolabe':
        'Nasrin tells you the name of that one. Four tents down, in the dark, somebody under a carpet says that it is *not*.',
      'tea|fig|figs|bread|eat|food|hungry|onion':
        'You are given a fig. You eat half. You leave the other half on the corner of the tenth load, and look at the view. When you look back there is a stalk.',
      'money|gold|coin|coins|pay|bribe': 'You bite the coin. It is good. It has been bitten before, by a better judge.',
      'stick|monk|prayer|pray': 'He says grace in Latin. You have a little Latin. It is a list of prices.',
    },
    stock: {
      closing: [
        'Ten, say the bells. They are only bells.',
        'A driver begins a song, forgets the girl’s name, and uses yours.',
        'The tenth camel is carrying its head like someone with a secret.',
        'It will snow on the pass. Everybody has smelled it, and nobody is going first.',
        'There is a fig missing.',
        'You have ink on your thumb. It is not all yours.',
        '“*Nine*,” says Farrukh, in his sleep.',
        'The tea comes round again. You are number thirty-one.',
        'In the margin, when the fire jumps, there is half a word.',
      ],
      leave: [
        'You take your pen, and go. You have got as far as the last camel, when it comes to you that without you there is not a soul here who can subtract.',
      ],
      fight: ['“The *clerk*!” cry eleven drivers, delighted. Somebody holds your pen for you.'],
      steal: ['You have {thing} up your sleeve. From habit you have entered it.'],
      magic: ['“In Samarkand that costs extra,” says {who}.'],
      write: [
        'You write it in the margin, small, with the juice of an onion. By morning there is an answer. It has corrected your spelling.',
      ],
      perform: ['Forty camels listen with their lips pushed out. It is not a good review, but it is unanimous.'],
      isIt: [
        '“{Yes},” says {who}. “I’d say so before any judge whom I had already *paid*.”',
        '“{No},” says {who}, “by my beard.” You look for the beard. It is not always there.',
      ],
      whyIs: ['“That’s a long road, with no well on it,” says {who}. “Ask me by the fire.”'],
      how: ['“By night,” says {who}, “with the bells stuffed.”'],
      speech: [
        '“{Echo}?” says {who}. “By sundown the camels will know. They’re *dreadful* gossips.”',
        '“{Echo}?” says {who}. “In Bukhara they’d charge you for that.”',
      ],
    },
    recap: 'Farrukh al-Zaman told you to write nine loads of saffron, and you had counted ten.',
    acts: [
      [
        {
          name: 'margin',
          on: 'ledger|margin|letter|fire|read|ink|write|nine|ten|count|who|sleep|camel|no|yes',
          recap:
            'By the fire a letter showed in your ledger: somebody hidden in the caravan was counting by the bells.',
          text: 'You drop asleep over the accounts, too near the fire. When you wake, the margin is talking.\n\n*Fourth night. They have not looked. I am counting by the bells. If anyone is kind, let him leave a fig.*\n\nIt fades as the page cools. *Saffron, nine loads*, says the ledger, in your own clear hand.',
          things: {
            'fig|who|letter|answer|write':
              'You have the fig in your sleeve. You look along the camels. Nine of them are asleep. The tenth has one ear turned, very politely, the other way.',
            'fire|page|ink|flame':
              'You hold it nearer. *He snores*, says the margin, *but in tune*. You look round, to see who is meant. It is you.',
          },
          ask: [
            {
              do: 'Leave a fig.',
              on: 'fig|food|kind',
              so: 'You put it on the sacking of the tenth camel, feeling a fool. In the morning it has gone. There is a stone there, washed very clean. That night, by the fire: *You have nice writing. Your sevens are conceited.*',
            },
            {
              do: 'Hold the whole book to the flame, page by page.',
              on: 'fire|flame|read all|book',
              so: 'It is full. It is star tables: columns and columns, in a tiny headlong hand. You do not understand a line of it. It is the most beautiful bookkeeping that you have ever seen.',
            },
          ],
        },
        {
          name: 'silkworms',
          on: 'matteo|monk|stick|silk|river|help|walk|go on|water',
          recap: 'You pulled Brother Matteo from a river, and found that his stick was full of silkworms.',
          text: 'The Venetian has fallen in a river. You help him out. You help his stick out, and it comes apart, and there on the bank, looking about them with interest, are four hundred silkworms.\n\nIt is death to take them past the frontier.\n\n“*Snails*,” says Brother Matteo.',
          things: {
            'worm|worms|snail|snails|silk':
              'You let one walk on your hand. It goes as far as the thumb, and begins, without any fuss, on a shirt.',
            'monk|liar|death|tell|smuggler':
              '“I should of course be *hanged*,” says Matteo. “I’m told that it’s very quick. I’m told so by people who were *watching*.”',
          },
        },
      ],
      [
        {
          name: 'girl',
          on: 'camel|tenth|open|pannier|who|girl|search|look|find',
          recap:
            'In the tenth load was a girl who had proved a prince’s sky wrong, and was to be married for it, or blinded.',
          guest: {
            name: 'The girl',
            called: 'the girl',
            alias: 'girl|her|child|princess|runaway',
            does: [
              'The girl polishes the brass with her sleeve, and makes the sleeve worse.',
              'The girl looks at the sun, does something on her fingers, and looks disappointed in it.',
            ],
            knows: {
              'brass|instrument|astrolabe|plate|star|stars|sky':
                '“It’s an astrolabe,” says the girl. “It tells you where you are. It’s the only thing here that *does*.”',
              'prince|marry|married|blind|son|sultan':
                '“He said that I might choose,” says the girl. “I said, *between what and what?* He’d never been asked that before. He had to go and sit down.”',
              'fig|food|hungry|eat|water|melon':
                'The girl eats it in two bites, skin and all, and holds out her hand for another, and goes on being furious.',
              'margin|letter|letters|write|writing|ink':
                '“You answered in the *same colour*,” says the girl. “Anybody might have seen. It was the stupidest thing that anybody’s ever done for me.”',
            },
            asked: {
              who: '“I do the sums,” says the girl. “People keep asking for the rest of it. There isn’t any. It’s *sums*.”',
              age: '“Fifteen,” says the girl. “And a hundred and four days. *You* ought to be able to say things to the day.”',
              well: '“I have been a load of saffron for nine days,” says the girl. “I *itch*.”',
              want: '“Two minutes,” says the girl. “His sky is out by two minutes. I want somebody to say so out loud.”',
              family: '“My father taught me to count,” says the girl. “He’s sorry now.”',
              me: '“You’re the sevens,” says the girl. “I’d have known you anywhere. You’ve got a conceited *thumb*.”',
            },
            says: {
              speech: ['“Show your working,” says the girl.'],
              question: ['“That’s a good question,” says the girl, in real surprise. “Who *told* you it?”'],
              kind: ['The girl scowls at you with her whole face. One of her ears has gone red.'],
            },
          },
          text: 'She is fifteen, and dirty, and *furious*. She has straw in her hair, and a brass instrument the size of a plate.\n\n“I am not a slave, and not a princess,” she says. “I’m the one who does the sums. I proved that his sky is wrong by two minutes, and his son says I’m to be married, or blind.” She glares at you. “Are you the conceited sevens?”',
          ask: [
            {
              do: 'Bow. Say that you will correct the sevens.',
              on: 'bow|sevens|sorry',
              so: '“It’s the little *hat*,” she says, already less fierce. “You don’t need the hat.” You take out a pen. By the time that the tea comes you have lost an argument about the moon.',
            },
            {
              do: 'Ask Farrukh what he gets for her.',
              on: 'farrukh|how much|pays',
              so: '“A fig,” says Farrukh, not laughing at all. “I had a daughter who counted. I sold her to a good family.” He looks at his hands. “It was a very good *price*.”',
            },
          ],
        },
        {
          name: 'riders',
          after: ['girl'],
          on: 'rider|riders|soldiers|hide|run|dust|go on|farrukh',
          recap: 'The prince’s riders stopped the caravan, and asked you how many loads there were.',
          text: 'Riders. You see the dust at noon, and by three you can count them. You wish that you could not.\n\nThe captain has a seal, and a list. “One runaway,” he says. “Open everything. Clerk! How many loads?”\n\nForty camels, eleven drivers, a monk and a widow look at you. You have never written down a false figure in your life.',
          things: {
            'hide|girl|camel|lie':
              'You do not look at the tenth camel. It is remarkable how much of your neck you have to use for it.',
            'captain|seal|list|bribe':
              '“Melon?” says Farrukh, in a ringing voice. The captain takes the melon. He goes on holding out the other hand.',
          },
          ask: [
            {
              do: 'Say: nine.',
              on: 'nine|lie',
              so: '“Nine,” you say. It is only a word. It goes by like a camel through a needle’s eye. The captain looks at the scale, and at you; and he sees what everybody has always seen: a person who *counts*.',
            },
            {
              do: 'Show him the ledger, and hold it very near the fire.',
              on: 'ledger|fire|show',
              so: 'He bends to look. The margin comes up, brown and quick, in a young girl’s hand: *CAPTAIN, YOUR HORSE IS LAME IN THE OFF HIND. IT HURTS HIM. PLEASE LOOK.* He straightens slowly. He goes and looks.',
            },
          ],
        },
      ],
      [
        {
          on: 'pass|tabriz|snow|road|go|girl|choose',
          recap: 'Above Tabriz the girl left it to you: south with Nasrin, or west with Brother Matteo.',
          text: 'The pass above Tabriz. There are two roads, and the snow has started.\n\nWest, says the Venetian: there is a school at Padua where they would let a girl in, in a hat. South, says Nasrin: there is a roof, and a widow, and a sky with nobody’s name on it.\n\nThe girl has set up her brass on a rock. “You choose,” she tells you, without turning round. “I’m *busy*. And then you’ll have to decide what you are, won’t you? You can’t be a clerk. You’ve told a lie.”',
          things: {
            'clerk|lie|what am i|become':
              '“You could be wrong for a living,” says the girl. “I’ve a great deal of *that* that needs doing.”',
            'snow|road|cold|fast': 'The camels have made up their minds already, and are facing both ways.',
            'nasrin|matteo|farrukh|goodbye':
              '“You owe me for one bottle,” says Nasrin. She is looking at the mountains. “You may pay it *slowly*.”',
          },
          ask: [
            {
              do: 'South, to the roof.',
              on: 'south|nasrin|roof',
              so: '“We’ll need ink,” you say to Nasrin. “I know someone,” says Nasrin.',
              ending: 0,
            },
            {
              do: 'West, to Padua, with four hundred snails.',
              on: 'west|padua|matteo',
              so: 'Brother Matteo crosses himself, the right way round, for the first time.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Two Minutes',
        text: 'It is a flat roof, over a dyer’s. At night the vats below are all different colours of dark. She calls out the numbers. Nasrin finds the star. You write them down.\n\nIn the spring a letter comes, from Samarkand, from a prince. It has no seal. *I was wrong by two minutes*, it says. *How did you DO it?*',
        epilogue: 'The tables are still used. They are signed with three thumbs, in eleven kinds of black.',
      },
      {
        type: 'happy',
        title: 'Snails',
        text: 'There is a professor at Padua with a very high voice, who never takes off his hat. He is rude to cardinals. He has a clerk with beautiful sevens, and no hats on them.\n\nMatteo is rich. He has confessed everything, twice, to a mulberry tree.',
        epilogue: 'Far away in Samarkand a fat man in orange loads nine camels, and, for no reason at all, a tenth.',
      },
    ],
  },
};
