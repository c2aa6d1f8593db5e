/*
 * Holds one interactive story as a single typed constant: a static object literal with no
 * functions, whose only import is a type that is erased at compile time. The top-level fields
 * introduce the tale, `cast` gives the main characters their replies, and `storyContent` holds the
 * playable part. Replies are mostly keyed by phrases the player might use, with `|` between
 * alternatives and `&` joining parts such as `who&writing`. Play is laid out as three acts of
 * scenes, whose choices pair trigger phrases in `on` with a result in `so`. The two choices of the
 * last scene lead into `endings`.
 */
import type { Story } from '../../story';

/**
 * Several links here are plain strings or positions, so edit both sides together. `with:
 * ['nasrin']` repeats a cast `key`, and `after: ['girl']` repeats a scene `name`. `ending` is a
 * zero-based index into `endings`: choosing south gives 0, the rooftop in “Two Minutes”, and west
 * gives 1, Padua in “Snails”; swapping those entries would cross the outcomes. Phrase keys
 * overlap: “tenth” appears in Nasrin's `what&in the tenth` and in her later
 * `camel|tenth|ten|load`. Object literals keep the written order of such keys, so moving a broad
 * one up changes what a first-match lookup finds. Keep `{who}` and `{Who}` distinct: the capital
 * form opens sentences.
 */
export const saffronClerkStory: Story = {
  slug: 'saffron-clerk',
  by: 'saltlamp',
  category: 'historical',
  alsoIn: ['mystery', 'adventure', 'thriller', 'betrayal'],
  title: 'The Saffron Clerk',
  summary:
    'Nine camels of saffron, one of lies. You keep the accounts, and have just found the difference. Samarkand, 1421.',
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
        'what&in the tenth|what is the tenth|what’s in it|inside the tenth':
          '“Saffron,” says Nasrin. “It has had two figs and a bad night.”',
        'how many loads|what do i write|should i write nine|write nine':
          '“Write *nine*,” says Nasrin, “and leave a little room after it.”',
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
        know: '“I mixed the ink,” says Nasrin. “It’s remarkable what people will write, if you tell them that it *fades*.”',
      },
      says: {
        refuse: [
          '“A clerk who can say no,” says Nasrin. “You’ll be a vizier, or a head on a gate. The hours are the same.”',
        ],
        kind: ['She draws down her veil. There is a blue thumbprint on it, just under the eye.'],
        threat: ['“You’d get ink on you,” says Nasrin, “that doesn’t come *off*.”'],
        speech: ['“I’d write that small,” says Nasrin. “And on a good day.”'],
      },
    },
    {
      key: 'farrukh',
      name: 'Farrukh al-Zaman',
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
        worst: '“That somebody should *count*,” says Farrukh, and lays a hand like a cushion on your ledger.',
        gain: '“Melon,” says Farrukh, “and my undying regard.” He thinks about it. “The melon *keeps* better.”',
        came: '“I was *sold* a camel,” says Farrukh. “It was a donkey, with ambitions. We have never looked back. It couldn’t.”',
        rules:
          '“We leave together, we arrive together,” says Farrukh, “and in between nobody *sneezes* near the saffron.”',
        stuck:
          '“Go! Who holds you?” says Farrukh. He opens his arms to eight hundred miles of sand. “I’ll keep your *supper*.”',
        mind: '“Of my daughters,” says Farrukh. “Four. All of them can read. It is like being *audited* in one’s own house.”',
        noise:
          '“A camel,” says Farrukh at once. It comes again. It is a very small cough. “A camel with a *chest*,” says Farrukh.',
        dread: '“An honest man,” says Farrukh, “with a *pencil*.”',
      },
      says: {
        speech: ['“HA,” says Farrukh. A camel sits down.'],
      },
    },
    {
      key: 'matteo',
      name: 'Brother Matteo',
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
  storyContent: {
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
      'tenth|open the tenth|search the tenth|look&tenth|check the camel':
        'You get as far as the first knot. The tenth camel puts its whole head on your shoulder. It is not an attack. It is only very heavy, and it has all night.',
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
    },
    moments: {
      given: [
        '“What do I owe you?” says {who}, from habit, and is almost offended to hear that it is nothing.',
        '{Who} weighs it in one hand, as everybody does here, and does not say what it came to.',
      ],
      held: [
        'There is saffron on both of you afterwards. It will be a week before it fades.',
        'The camels look the other way. They were well brought up.',
      ],
      hurt: [
        '“That’s a debt,” says {who}. “I shan’t collect it today.”',
        'A camel stops chewing. {Who} is silent for just as long as the camel is.',
      ],
      taken: [
        'Your thumb is already looking for the column to put it in.',
        'It is heavier than it looks. On this road most things are, and it’s never the outside that weighs.',
      ],
      broken: [
        'You strike it off, in your head: *one, lost on the road*.',
        'The wind takes what there is to take. By Tabriz somebody will be selling it.',
      ],
      made: [
        'It is small, and it is right, like a good seven.',
        '“Honest work,” says {who}, as one might name a foreign country.',
      ],
      eaten: [
        'It tastes of cardamom, and of having walked here.',
        'A camel watches every mouthful, and keeps the account.',
      ],
      gone: [
        'The dust gets up, walks with you a little way, and lies down again.',
        'The bells of the nearest camel tell everybody which way you went.',
      ],
      rested: [
        'Somebody’s kettle comes to the boil, and nobody gets up for it.',
        'The road lies there, and for once nobody is going along it.',
      ],
      left: [
        'You walk back towards the last town. At the first well an old man asks you what you do. “I count,” you say. It sounds so unfinished that you turn round.',
        'You set off by yourself. After a mile there is a bell behind you: a camel, with nobody on it, and your blanket over its back. It waits until you are up, and takes you back.',
      ],
      needed: [
        '“That’s on the *list*,” says {who}. “If it isn’t there in Tabriz, you’ll have to explain it in writing.”',
        'You can’t. You have it in the ledger, in ink, as *present*.',
      ],
      kind: [
        '“Is there a tax on that?” says {who}, looking very hard at the horizon.',
        '“Say it again beyond the frontier,” says {who}, “where I can afford it.”',
      ],
      rude: [
        '“I’ve been sworn at in nine languages,” says {who}, “and never with such good *grammar*.”',
        '{Who} waits for a camel to say something worse. It does not take long.',
      ],
      refused: [
        '“Good,” says {who}. “A no carries well. It doesn’t spoil.”',
        '{Who} shrugs. “Somebody had to be the first today,” says {who}.',
      ],
      told: [
        '{Who} hears you to the end, and does not try to beat you down.',
        '{Who} looks at you as one looks at a seal that has turned out to be real.',
      ],
    },
    others: [
      {
        name: 'The driver',
        alias: 'driver|drivers|camel driver',
        knows: {
          'ten|tenth|nine|how many|camels|count':
            '“Nine,” says the driver. He walks round behind the tenth, and comes out at the other side, looking at the sky.',
        },
        asked: {
          who: '“I’m number four,” says the driver. “You pay me on Thursdays.”',
          well: '“My feet are in Tabriz already,” says the driver. “I’m only bringing the rest.”',
        },
      },
    ],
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
            'write back|write an answer|answer it|reply|write in the margin|who are you':
              'You write it small, with the juice of an onion, under the total: *Who are you?* When you hold the page to the fire again there is an answer. *Cramped*, it says.',
            'fig|who|letter|answer|write':
              'You have the fig in your sleeve. You look along the camels. Nine of them are asleep. The tenth has one ear turned, very politely, the other way.',
            'fire|page|ink|flame':
              'You hold it nearer. *He snores*, says the margin, *but in tune*. You look round, to see who is meant. It is you.',
          },
          ask: [
            {
              do: 'Leave a fig.',
              on: 'leave fig|give fig|leave food|put a fig on the camel|leave some bread|feed them|share my food|bring them food|leave something to eat|give them water|fig on the tenth camel|feed whoever is in there|bring tea|a fig for them|leave a date|give them something to eat',
              so: 'You put it on the sacking of the tenth camel, feeling a fool. In the morning it has gone. There is a stone there, washed very clean. That night, by the fire: *You have nice writing. Your sevens are conceited.*',
            },
            {
              do: 'Hold the whole book to the flame, page by page.',
              on: 'hold the book to the fire|read the rest|rest of the pages|read the other pages|read all of it|pages over flame|warm the pages|heat the paper|more pages|next page|hold it to the light|look at the other margins|read the whole ledger|book near the fire|use the candle|turn the page|check the other pages',
              so: 'It is full. It is star tables: columns and columns, in a tiny headlong hand. You do not understand a line of it. It is the most beautiful bookkeeping that you have ever seen.',
            },
          ],
          otherwise:
            'The fire burns down. In the morning there is one more line, and you have to breathe on it to read it. *Never mind the fig*, it says. *Who taught you to put a hat on a seven?*',
        },
        {
          name: 'silkworms',
          on: 'matteo|monk|stick|silk|river|help|walk|go on|water',
          recap: 'You pulled Brother Matteo from a river, and found that his stick was full of silkworms.',
          text: 'The Venetian has fallen in a river. You help him out. You help his stick out, and it comes apart, and there on the bank, looking about them with interest, are four hundred silkworms.\n\nIt is death to take them past the frontier.\n\n“*Snails*,” says Brother Matteo.',
          things: {
            'are those|what are those|those silkworms|silkworm|silkworms': '“*Holy* snails,” says Matteo.',
            'worm|worms|snail|snails|silk':
              'You let one walk on your hand. It goes as far as the thumb, and begins, without any fuss, on a shirt.',
            'monk|liar|death|tell|smuggler':
              '“I should of course be *hanged*,” says Matteo. “I’m told that it’s very quick. I’m told so by people who were *watching*.”',
          },
        },
      ],
      [
        {
          things: {
            'pannier|tenth|load|basket|look inside|lid':
              'There are nine days in there: crumbs, a candle end, and the whole of the northern sky, in charcoal, on the inside of the lid.',
          },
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
              'prove|proved|two minutes|wrong sky|sky wrong|did you find':
                '“That his noon is late,” says the girl. “By two minutes, every day. He has had it carved in *marble*.”',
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
              kind: ['The girl scowls at you with her whole face. One of her ears has gone red.'],
            },
          },
          text: 'She is fifteen, and dirty, and *furious*. She has straw in her hair, and a brass instrument the size of a plate.\n\n“I am not a slave, and not a princess,” she says. “I’m the one who does the sums. I proved that his sky is wrong by two minutes, and his son says I’m to be married, or blind.” She glares at you. “Are you the conceited sevens?”',
          ask: [
            {
              do: 'Bow. Say that you will correct the sevens.',
              on: 'bow|correct the sevens|fix my sevens|change my sevens|sorry about the sevens|i am the sevens|those are my sevens|what’s wrong with my sevens|i apologise|how should i write them|show me how|teach me|yes that’s me|pleased to meet you|at your service|it’s an honour',
              so: '“It’s the little *hat*,” she says, already less fierce. “You don’t need the hat.” You take out a pen. By the time that the tea comes you have lost an argument about the moon.',
            },
            {
              do: 'Ask Farrukh what he gets for her.',
              on: 'ask farrukh|what does he get for her|how much did she pay|how much is she paying|who paid you|farrukh why|why are you helping her|did you know farrukh|what are you getting|what’s your price|are you selling her|what’s in it for you|what do you get|get out of this|how much money|what do you earn',
              so: '“A fig,” says Farrukh, not laughing at all. “I had a daughter who counted. I sold her to a good family.” He looks at his hands. “It was a very good *price*.”',
            },
          ],
          otherwise:
            'She has found a mistake in your ledger before you have thought of anything to say. She puts it right, and pulls the lid down over herself, from inside.',
        },
        {
          others: [
            {
              name: 'The captain',
              alias: 'captain|officer|rider|riders|soldier|soldiers',
              knows: {
                'ten|ten loads|there are ten|it’s ten':
                  '“*Ten?*” says the captain. Behind him Farrukh drops a melon, from a great height. By the time that the captain has got the pips off he has lost the number.',
                'runaway|who&looking|looking for|girl|who is it|what does she':
                  '“A girl,” says the captain. He looks at the list. “Fifteen. *Argues*.”',
                'why|what did she do|prince|crime':
                  '“She found something out,” says the captain. “They haven’t told me what. They haven’t told *anybody* what. That’s the crime.”',
              },
              asked: {
                who: '“Captain of the Prince’s Horse,” says the captain. He does not say which horse.',
                well: '“Eleven days in the saddle,” says the captain. “I stand up to *eat*.”',
              },
            },
          ],
          name: 'riders',
          after: ['girl'],
          on: 'rider|riders|soldiers|hide|run|dust|go on|farrukh',
          recap: 'The prince’s riders stopped the caravan, and asked you how many loads there were.',
          text: 'Riders. You see the dust at noon, and by three you can count them. You wish that you could not.\n\nThe captain has a seal, and a list. “One runaway,” he says. “Open everything. Clerk! How many loads?”\n\nForty camels, eleven drivers, a monk and a widow look at you. You have never written down a false figure in your life.',
          things: {
            'say ten|ten|there are ten|tell the truth|ten loads':
              'You open your mouth to say *ten*. A camel treads on your foot. It is the tenth. “Te— *Tea*?” you say to the captain.',
            'hide|girl|camel|lie':
              'You do not look at the tenth camel. It is remarkable how much of your neck you have to use for it.',
            'captain|seal|list|bribe':
              '“Melon?” says Farrukh, in a ringing voice. The captain takes the melon. He goes on holding out the other hand.',
          },
          ask: [
            {
              do: 'Say: nine.',
              on: 'nine|say nine|tell him nine|lie|nine loads|there are nine|i counted nine|only nine|nine sir|i lie to him|cover for her|just saffron|nine of saffron|only saffron here|nine camels|nine captain',
              so: '“Nine,” you say. It is only a word. It goes by like a camel through a needle’s eye. The captain looks at the scale, and at you; and he sees what everybody has always seen: a person who *counts*.',
            },
            {
              do: 'Show him the ledger, and hold it very near the fire.',
              on: 'show ledger|show him the book|hold the ledger to the fire|near the fire|give him the ledger|show the accounts|let him read it|look at the book|read it yourself|it’s all in the ledger|open the book|check my books|hold it over the flame|show him the margin|hand over the accounts',
              so: 'He bends to look. The margin comes up, brown and quick, in a young girl’s hand: *CAPTAIN, YOUR HORSE IS LAME IN THE OFF HIND. IT HURTS HIM. PLEASE LOOK.* He straightens slowly. He goes and looks.',
            },
          ],
          otherwise:
            'The captain does not wait for a clerk. He has nine loads opened, and sneezes at every one. At the tenth he has no sneeze left, and waves it by.',
        },
      ],
      [
        {
          on: 'pass|tabriz|snow|road|go|girl|choose',
          recap: 'Above Tabriz the girl left it to you: south with Nasrin, or west with Brother Matteo.',
          text: 'The pass above Tabriz. There are two roads, and the snow has started.\n\nWest, says the Venetian: there is a school at Padua where they would let a girl in, in a hat. South, says Nasrin: there is a roof, and a widow, and a sky with nobody’s name on it.\n\nThe girl has set up her brass on a rock. “You choose,” she tells you, without turning round. “I’m *busy*. And then you’ll have to decide what you are, won’t you? You can’t be a clerk. You’ve told a lie.”',
          things: {
            'let her choose|you choose|she should choose|ask her|what do you want|where do you want':
              '“I’ve *chosen*,” says the girl. “I chose the question. You do the road.”',
            'clerk|lie|what am i|become':
              '“You could be wrong for a living,” says the girl. “I’ve a great deal of *that* that needs doing.”',
            'snow|road|cold|fast': 'The camels have made up their minds already, and are facing both ways.',
            'nasrin|matteo|farrukh|goodbye':
              '“You owe me for one bottle,” says Nasrin. She is looking at the mountains. “You may pay it *slowly*.”',
          },
          ask: [
            {
              do: 'South, to the roof.',
              on: 'south|roof|go with nasrin|with nasrin|to the roof|flat roof|follow nasrin|stay with nasrin|sky with no name|nasrin’s way|watch the stars|measure the sky|choose nasrin|nasrin is right|build an observatory|nasrin’s house|go to her house|house with nasrin|widow and stars|place with widow|go with widow',
              so: '“We’ll need ink,” you say to Nasrin. “I know someone,” says Nasrin.',
              ending: 0,
            },
            {
              do: 'West, to Padua, with four hundred snails.',
              on: 'west|padua|go with matteo|with matteo|the school|university|venice|italy|she should study|let her study|follow matteo|snails|silkworms|choose matteo|matteo is right|let her learn|take her to school|bring her to school|go to school|send her to school|a school',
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
