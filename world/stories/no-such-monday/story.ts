/*
 * Supplies one interactive story as a single typed constant: data only, with no functions and no
 * state of its own. The opening sets the scene, and the steps inside acts then form one chain
 * through their after names: keys, brig, paper, gale, seventh. Each step lists who is present by
 * cast key and pairs player phrases, separated by upright bars, with a written reply. The chain
 * ends in seventh, where four choices each carry a number that points into the endings list. The
 * cast entries hold the characters' own answers, and some of those are tied to steps by name.
 */
import type { Story } from '../../story';

/**
 * Several links here are plain strings or positions, so edits must be made in pairs. An ending
 * number is a zero-based place in endings: cutting the cable has 2, which is the third entry,
 * "Still", so reordering that list would silently change outcomes. Renaming a step means changing
 * after and the until keys too: Keziah's gale answers keep up the brother whom the gale scene
 * denies. Names in with must match cast keys. Shore dates run eleven ahead of the ship's: the
 * fifth aboard is the sixteenth on the quay, and the seventh is the eighteenth.
 */
export const noSuchMondayStory: Story = {
  slug: 'no-such-monday',
  by: 'marrowby',
  category: 'historical',
  alsoIn: ['adventure', 'thriller', 'drama', 'comedy'],
  title: 'No Such Monday',
  summary: 'She hangs on 7 September 1752. That year the second is followed by the fourteenth. You wrote the warrant.',
  plot: 'England is eleven days behind the rest of Europe, and Parliament has decided to catch up in one night. People will go to bed on the second of September, and get up on the fourteenth.\n\nKeziah Thirkettle has been condemned for drawing her brother’s pension, in her brother’s coat. You are the clerk. You write the warrants in Marram, and in nine years you have never made a mistake. You wrote *the seventh*.\n\nIt is nine in the evening. The under-sheriff has three hours to find out whether that was one.',
  opening: [
    '“That’s a lovely gallows,” says the woman who is to be hanged on it. “You’ve put a *rail* on.”\n\nMr Lusk, the under-sheriff, thanks her. He has the warrant in his hand. “Monday, the seventh of September, 1752,” says Mr Lusk. “At eight. Item: it is signed. Item: it is sealed.”\n\n“Item,” says Keziah Thirkettle, with her mouth full, “there isn’t one.” She is eating an apple.\n\nIt is nine in the evening, on Wednesday the second. The Act of Parliament has been on your wall since spring. The King is taking eleven days out of September, to be level with the French, and at midnight it will be Thursday the fourteenth.\n\nNobody speaks. You can hear the sea, and the apple.\n\nA warrant is good for the day that is written on it, and for no other. Mr Lusk holds this one up to the candle. He holds it there for some time. “That’s a fair, round hand,” he says at last. “Whose is it?”\n\nIt is yours.',
  ],
  tags: ['1752', 'Gallows Humour', 'Tall Ships', 'Secrets', 'Twists'],
  also: {
    es: {
      title: 'Un lunes que no existe',
      plotSummary:
        'La ahorcan el siete de septiembre de 1752. Ese año, al día dos le sigue el catorce. La orden la escribiste tú.',
    },
    fr: {
      title: 'Un lundi qui n’existe pas',
      plotSummary:
        'On doit la pendre le sept septembre 1752. Cette année-là, après le deux vient le quatorze. L’ordre est de votre main.',
    },
    de: {
      title: 'Kein solcher Montag',
      plotSummary:
        'Am siebten September 1752 soll sie hängen. In jenem Jahr folgt auf den zweiten der vierzehnte. Den Befehl hast du geschrieben.',
    },
  },
  age: 13,
  fame: 89,
  cast: [
    {
      key: 'keziah',
      name: 'Keziah Thirkettle',
      alias: 'prisoner|kezia|thirkettle|miss thirkettle|mrs thirkettle|the woman|woman',
      summary: 'Condemned for wearing a coat. Has asked whether the fourth step of the gallows is meant to give.',
      about:
        'Fifty, brown, level, with a limp. She says “that” for “it”, and “bor” for whoever is there. Her brother Ned fought at Porto Bello, and has not been seen for eight years; each spring she put on his coat and fetched his pension. There is one thing she could say that would open every door in the gaol. It would cost somebody else four letters.',
      voice: 'flint',
      page: {
        meet: 'She is in the end cell, eating the under-sheriff’s apples, and would like it known that she thinks it a very good gallows. She has counted the steps. There are nine. She has asked about the fourth.\n\nEight years running Keziah Thirkettle drew her brother’s pension, in her brother’s coat, with her brother’s limp. Then one day she was tired, and somebody held the door for her, and she *curtsied*.',
        wants: 'to lie under the yew in Marram churchyard, on the left. The right is taken.',
        but: 'they don’t put people there who have been hanged, and she won’t say what would stop it.',
        sounds: 'somebody shouting up a mast, in a house where there’s a child asleep.',
        says: 'They found me guilty of wearing a coat. That’s a good coat.',
      },
      outfits: {
        sunday: 'For the churchyard. She takes a bucket, and a soft brush.',
        foretop: 'As her brother was, at Porto Bello. He looks very happy. He has just been shot at.',
      },
      does: [
        'Keziah takes the weight off her bad hip.',
        'Keziah ties a knot in the end of something, looks at it, and pulls it out again.',
        'Keziah spits, and says pardon.',
        'Keziah looks up at the weather before she looks at anybody’s face.',
      ],
      knows: {
        'ned|brother|edward|your brother|him': '“He’s got the pension,” says Keziah, “and I’ve got the *hip*.”',
        'limp|leg|hip|walk|lame|wound':
          '“The surgeon say that was the best copy he ever saw,” says Keziah. “I very near thanked him.”',
        'pension|money|four pounds|chatham|chest|fraud|steal|stole|crime':
          '“That’s a chest with five locks on,” says Keziah. “There’s five gentlemen come, with a key each. Then they send out for *change*.”',
        'coat|jacket|evidence|exhibit|ticket':
          '“That’s been to the West Indies,” says Keziah. “That’s been in the *sea*. And what they hang you for is the buttons.”',
        'curtsy|curtsied|curtsey|how did they catch|caught|catch you|found out':
          '“Eight year I stood there like a post,” says Keziah, “and spat. Then one Lady Day I was tired, and the gentleman held the door.” She shakes her head. “That’s *manners* what hang people.”',
        'mary|his wife|wife|sister-in-law|grave|stone|yew|churchyard':
          '“She sang when she was cross,” says Keziah. “You could hear it from the harbour. He’d stand there with his bag on his shoulder, to find out what he’d *done*.”',
        'hang|hanged|die|death|noose|rope|gallows':
          '“Ned say that’s the waiting,” says Keziah. “When that come, he say, you’re *busy*.”',
        'apple|apples|eat|hungry|food':
          '“He bring them himself,” says Keziah. “In a clean cloth. I don’t know when I’ve been so well looked after by a man who’s going to *hang* me.”',
        'sea|ship|sailor|sail|navy|boat|swim': '“I get sick in a bath,” says Keziah. She has her feet well apart.',
        'innocent|guilty|did you do it|are you guilty|court|trial|judge|oath':
          '“They ask me on my oath,” says Keziah, “*Are you Edward Thirkettle?*” She picks something out of her teeth. “So I told them what they’d come for.”',
        'escape|run|free|get you out|save you|help you':
          '“I’m fifty,” says Keziah. “I’ve got a hip. I could *stroll*.”',
        'lusk|sheriff|under-sheriff':
          '“He’s a kind man,” says Keziah. “Somebody’s shut a door on him, and he’s been standing there ever since being *punctual*.”',
      },
      until: {
        gale: {
          'ned|brother|edward|your brother|where is he|alive|dead':
            '“He’s a good hand, Ned,” says Keziah. “He’s a bit *quiet*, these days.”',
          'mary|his wife|wife|sister-in-law|grave|stone|yew|churchyard':
            '“Mary was Ned’s wife,” says Keziah. “She’s under the yew. He used to wash that stone himself, of a Sunday. I do that now.”',
          'limp|leg|hip|walk|lame':
            '“They say I copied it,” says Keziah. “Who off? He’s not been here to *copy*.” She gets up, to show you, and that’s no different from how she got up before.',
          'spaniards|war|porto bello|battle|fight|navy':
            '“The noise is the worst,” says Keziah. “He say. In his *letters*.” Later it comes to you that Ned signed for his pension with a cross.',
        },
      },
      asked: {
        who: '“Keziah Thirkettle,” says Keziah. “That’s the one thing everybody’s agreed on. They had it read *out*.”',
        here: '“They’re to hang me,” says Keziah, “and they’ve gone and mislaid the *day*.”',
        plan: '“I go where I’m sent, and I look for something to hold on to,” says Keziah. “That’s been the plan since I was nineteen.”',
        truth: '“I’ve only ever told the one lie,” says Keziah. “That was a *long* one.”',
        why: '“That’s a lovely seven you make,” says Keziah. “I’ve grown quite fond of it.”',
        unless: '“Then they’ll get somebody else to write it,” says Keziah, “and he’ll *blot*.”',
        fear: '“Look at something a long way off,” says Keziah. “That’s what you do aloft. He say. That’s the near stuff what have you *off*.”',
        rest: '“Lay you down, bor,” says Keziah. “I’ll take your watch.” You are nearly asleep before you wonder where she gets it from.',
        love: '“I’ve been asked,” says Keziah, “and I’ve done the asking. The asking’s worse. You’ve got to find somewhere to put your *hands*.”',
        age: '“Fifty,” says Keziah. “Ned’s the same. That save on *cake*.”',
        well: '“That’s the hip,” says Keziah. “That know when there’s weather coming.” She thinks. “There’s weather coming.”',
        want: '“Under the yew,” says Keziah. “On the *left*. The right’s took.”',
        family:
          '“There was the three of us,” says Keziah. “Ned, and Mary, and me.” She smiles at something. “We never needed but the two *chairs*.”',
        me: '“You’re the clerk,” says Keziah. “You had your tongue out, when you did my *K*.”',
        worst: '“They hang me, bor,” says Keziah. “But that was *down* for that.”',
        before:
          '“He’d took a ham,” says Keziah. “They let him off with a fortnight, and he *cried*. That was the ham he missed.”',
        gain: '“A clean conscience,” says Keziah. “I’ve had mine turned twice. There’s *wear* in that yet.”',
        came: '“I put a coat on,” says Keziah. “That were a cold day, bor. That’s the whole of *that*.”',
        stuck: '“I’ve a door,” says Keziah. “That’s more than a good many have. That only want *opening*.”',
        trust:
          '“Him,” says Keziah. Mr Lusk is straightening something. “He never told a lie in his life. That’s why they give him the *rope*.”',
        mind: '“That somebody ought to sand that fourth step,” says Keziah. “I’d hate for anybody to get *hurt*.”',
        noise: '“That’s the tide,” says Keziah. “Nobody’s told *that* what day it is.”',
      },
      says: {
        refuse: ['“Good,” says Keziah. “Say that a bit lower down, and they’ll think you’re a *man*.”'],
        kind: ['Keziah looks at you, and then at the sea, which has never said anything of the kind.'],
        threat: ['“I’ve been threatened by the Spanish,” says Keziah. “By *post*,” she adds.'],
        speech: [
          'Keziah hears it with her feet apart and her knees loose, as though what you said might roll.',
          '“That’s a good deal to carry about, bor,” says Keziah, “for somebody with such small *pockets*.”',
        ],
      },
    },
    {
      key: 'lusk',
      name: 'Josiah Lusk',
      called: 'Mr Lusk',
      alias: 'lusk|sheriff|under-sheriff|mister lusk|josiah|officer',
      summary: 'Under-sheriff. Knows every form of the law by heart. Has left his spectacles at home.',
      about:
        'Forty, and was to have been forty-one on the ninth. Grey, brushed, exact; he speaks in items. He put the rail on the gallows out of his own pocket. Seventeen years ago, just before eight in the morning, a man on a horse gave him a piece of paper. He has carried it on him ever since. He has never had it read.',
      voice: 'old-brass',
      page: {
        meet: 'He will shake your hand, and tell you the time. He has hanged nineteen people, every one of them to the minute, and can tell you what each of them had for breakfast.\n\nJosiah Lusk has the laws of England by heart, down to the commas. He would look it up for you, but he has left his spectacles at home. Nobody has ever seen the spectacles.',
        wants: 'somebody to read him one piece of paper.',
        but: 'as long as nobody does, it’s still the bill for the rope.',
        sounds: 'a church bell that has been asked to think of the neighbours.',
        says: 'Item. I am not angry. Item. I am a little angry.',
      },
      outfits: {
        birthday: 'For the ninth of September. He had already had it pressed.',
      },
      does: [
        'Mr Lusk pats his pockets for his spectacles, and looks easier when they aren’t there.',
        'Mr Lusk opens his watch, and listens to it as well.',
        'Mr Lusk lays his palm on his breast pocket, as people do who have to cross a road.',
      ],
      knows: {
        'spectacles|glasses|read it|can you read|read that|reading':
          '“I have left them at home,” says Mr Lusk. “Item: would you? You do the *voices* so well.” You have never done a voice in your life.',
        'birthday|ninth|cake|pie':
          '“There was going to be a pie,” says Mr Lusk. He looks straight in front of him. “It’s nobody’s fault. It’s the *sun’s*.”',
        'judge|magistrate|sentence|trial|court':
          '“His Lordship slept from ten past two until the verdict,” says Mr Lusk. “It was a very just sleep. He hardly *stirred*.”',
        'act|parliament|calendar|eleven days|pope|french|king':
          '“Twenty-fourth of George the Second, chapter twenty-three,” says Mr Lusk, and tells you the whole of it, with his eyes on the horizon. He breathes where the *commas* are.',
        'gallows|rail|carpenter|scaffold|steps':
          '“One pound eleven,” says Mr Lusk. “The rail was extra. Most of them look round for something to *hold*. One notices it, from where I stand.”',
        'rope|noose|hangman':
          '“I asked her what she weighed,” says Mr Lusk. “She asked me what *I* did. It was really a very pleasant conversation.”',
        'keziah|prisoner|let her go|mercy|innocent|spare|pardon|free her':
          '“I’m not asked whether I *like* it,” says Mr Lusk. “If I were, I should have to go back and think about the other nineteen.”',
        'mistake|seventh|date|warrant|wrong day|on purpose':
          '“In nine years you’ve not so much as dropped an *e*,” says Mr Lusk. “I have it from people who look for them.”',
        'paper|pocket|letter|breast pocket|robert|pask':
          '“It’s where it always was,” says Mr Lusk. “It knows the *way*.”',
        'time|clock|watch|late|midnight': '“I have it to the *second*,” says Mr Lusk. It seems to be no help to him.',
      },
      until: {
        paper: {
          'paper|pocket|letter|breast pocket':
            'Mr Lusk takes his hand away from his pocket, as one takes it off a stove. “It’s a bill,” says Mr Lusk. “I believe.”',
        },
      },
      asked: {
        who: '“Lusk,” says Mr Lusk. “Under-Sheriff. Item: it’s pronounced as it’s written. I’m *told*.”',
        here: '“A sentence is to be carried out,” says Mr Lusk. “I’m only looking for somewhere to put it *down*.”',
        plan: '“One does what is written,” says Mr Lusk. “It saves a man from such a great deal of *weather*.”',
        truth: '“I’ve never told a lie,” says Mr Lusk, “that wasn’t *printed*.”',
        why: '“Somebody was in time, once,” says Mr Lusk, “and I didn’t *notice*.”',
        unless: '“Then I should do it by myself,” says Mr Lusk, “very neatly, and never care for my *dinner* again.”',
        fear: '“Stand here,” says Mr Lusk. “Item: it’s out of the wind. Item: so am *I*.”',
        rest: 'Mr Lusk dusts a place for you with his own handkerchief. Then he does not know what to do with the handkerchief, and holds it until you wake up.',
        love: '“There’s a form for that,” says Mr Lusk faintly. “It’s in the *other* book.”',
        age: '“Forty,” says Mr Lusk. “I’m to be forty-one on the ninth. I’ve enquired. It appears that I’m simply *not*.”',
        well: '“In order,” says Mr Lusk. He goes over himself again, from the top. “There’s a *button*,” he says.',
        want: '“A quiet Monday,” says Mr Lusk.',
        family: '“My mother taught Sunday school,” says Mr Lusk. “She said that I had a remarkable *memory*.”',
        me: '“I’d know your hand anywhere,” says Mr Lusk. “It goes up at the end of the line, like somebody who’s about to be told good *news*.”',
        boss: '“Item: the King,” says Mr Lusk. “Item: the sheriff. Item, me.” He goes through it again. He seems to hope for somebody in *between*.',
        others:
          '“Nobody is to know of it before it’s in *writing*,” says Mr Lusk. He looks at what he’s holding, and puts it behind his back.',
        rules: '“Item one: it is written down,” says Mr Lusk. “There isn’t an item *two*. One never seems to need it.”',
        dread:
          '“A mistake,” says Mr Lusk. His hand goes to his coat, on the left, and comes away again. “A *small* one. On a piece of paper.”',
      },
      says: {
        refuse: [
          '“I shall have that written down,” says Mr Lusk. He waits. The only one who writes things down is *you*.',
        ],
        kind: ['Mr Lusk looks over his shoulder, in case there should be a superior there.'],
        threat: ['“That’s seven years,” says Mr Lusk, “or five shillings. I should take the *shillings*.”'],
        speech: ['Mr Lusk’s lips move. He is getting it by heart.'],
      },
    },
    {
      key: 'brask',
      name: 'Anders Brask',
      called: 'Captain Brask',
      alias: 'brask|captain|skipper|swede|anders|the swede',
      summary: 'Carries planks. On his ship it is always eleven days ago, and there is always soup.',
      about:
        'Fifty-eight, enormous, gentle, from Gävle. They have not yet changed the calendar in Sweden, and he could not do without it. His wife was staying with her sister, in Altona, where they have the new one. In August a letter came. It said that Lovisa had died on the fourteenth. He read it on the sixth.',
      voice: 'lampblack',
      page: {
        meet: 'He will help you over the rail, and give you a bowl of soup, and ask you to tell him what happens next. On his ship it’s always eleven days ago.\n\nCaptain Brask carries planks to wherever people want a floor. There’s a week in August when the *Hoppet* went faster than any ship of her size has ever been known to go. She was empty. Nobody was after her.',
        wants: 'not to have got there yet.',
        but: 'in February the King of Sweden is going to take the eleven days away from him, too.',
        sounds: 'a heavy door, shut by somebody who has thought of the people upstairs.',
        says: 'Welcome. Here, it hasn’t happened yet.',
      },
      does: [
        'Captain Brask feels the wind with the back of his hand, as one feels a forehead.',
        'Captain Brask counts something on his fingers. He gets to ten, and borrows one of yours.',
      ],
      knows: {
        'calendar|date|what day|which day|eleven days|today|third':
          '“On the land it’s one day, and here it’s another,” says Captain Brask. “You’ll find that it makes very little difference to the *soup*.”',
        'letter|fourteenth|sixth|august|fast|hurry|race|sailed|altona':
          '“It said that she died on the fourteenth,” says Captain Brask. “I read it on the sixth.” He looks at his hands. “I know how it is with calendars. I’m not a stupid man,” says Captain Brask. “I sailed *very* fast.”',
        'wife|lovisa|married|ring':
          '“Lovisa,” says Captain Brask. “She was with her sister, in Altona. They have the new calendar there.” He turns the ring. “In Altona they have everything *first*.”',
        'plank|planks|cargo|timber|wood|gallows|pine':
          '“It’s mine,” says Captain Brask. “Your gallows. I carried it here in June. I had thought that it was going to be a *floor*.”',
        'hang|hanging|yard|yardarm|rope|refuse|allow|why let':
          '“I’ve lent that yard once before,” says Captain Brask. “It was for *washing*.”',
        'soup|food|eat|hungry|peas|dinner':
          '“Peas,” says Captain Brask. “One has them on Thursdays. I find that I can very often arrange a *Thursday*.”',
        'sweden|gävle|gavle|home|king|february':
          '“It’s flat, and then it’s trees,” says Captain Brask. “In February they’ll take the days from us as well. I’ve written to the King. I asked him whether he *needs* them.”',
        'hoppet|ship|brig|name of the ship|boat':
          '“It means *hope*,” says Captain Brask. “She was called that when I bought her. One doesn’t like to say anything.”',
        'keziah|prisoner|woman|her':
          '“She asked me how much I had for her,” says Captain Brask. “She meant the *ship*. She offered eleven pounds more.”',
      },
      asked: {
        who: '“Anders Brask,” says Captain Brask. “I carry planks. They’re good company. They are all going to be something, and they don’t talk about it.”',
        here: '“I came with some wood,” says Captain Brask, “and I’ve been asked for a *Monday*.”',
        plan: '“We wait,” says Captain Brask. “I’m good at it. I have eleven days more of it than *you*.”',
        truth: '“I know quite well what day it is,” says Captain Brask. “I only ask it to use the *back* door.”',
        why: '“I needed some days, once,” says Captain Brask. “Somebody ought to keep a few in the *house*.”',
        unless: '“Then you’ll have said it on the land,” says Captain Brask, “and I’ve not yet *heard*.”',
        fear: '“Since when?” says Captain Brask. You say, since now. “Ah,” says Captain Brask. “But then, here, you have more than a *week*.”',
        rest: '“There’s a second bunk,” says Captain Brask. “The sheet is clean. It’s always *clean*.”',
        love: '“Tell me again in eleven days,” says Captain Brask gently. “I should like to have something *coming*.”',
        age: '“Fifty-eight,” says Captain Brask. “In Altona I’m fifty-eight and eleven days. I don’t go there.”',
        well: '“I eat,” says Captain Brask, “and I sleep. It’s even possible to do them on the same *day*.”',
        want: '“More wind,” says Captain Brask. He says it like somebody who has asked for it before.',
        family: '“I have a wife,” says Captain Brask. He looks up at the Swedish flag. “*Here*,” he says.',
        me: '“You wrote a seven,” says Captain Brask, “and it carried a grown woman over the *water*. I’ve had sails that did less.”',
      },
      says: {
        refuse: ['“No,” says Captain Brask, nodding. “It’s a good word. It’s nearly the same in every *harbour*.”'],
        kind: ['Captain Brask gives you soup.'],
        threat: ['“But you’re so *small*,” says Captain Brask, with real concern.'],
        speech: ['Captain Brask hears it to the end, and then a little longer, in case there should be more of it.'],
      },
    },
  ],
  persona: { name: 'Kit Larter', about: 'Writes the warrants. Has made one mistake in nine years, or none.' },
  storyContent: {
    with: ['keziah', 'lusk'],
    air: [
      'All along the harbour, ropes knock on masts, like people who have come out without a key.',
      'A gull walks up to the Act of Parliament on the harbour wall, reads it, and does what gulls do.',
      'It smells of tar, and apples, and of herring, which were here first.',
      'The wind brings half a hymn across the water, and comes back for it.',
      'Somewhere up in the town two people are having a long talk about the *rent*.',
    ],
    finds: [
      'You turn out your own pockets. There’s your almanac. The second of September, it says, and under that, the fourteenth. Somebody has left a thumbprint there, in ink. It might be anybody’s. Everyone you know has *ink*.',
      'You look at the inside of the blue coat, where the lining has come away at the collar. There’s a name worked there, in small red stitches, where only the neck would ever feel it. It doesn’t say *Ned*. It says *Mine*.',
    ],
    things: {
      'gallows|rail|scaffold|steps|quay':
        'It stands on the quay, where one can see it from everywhere in Marram. The rail has been rubbed down with sand. Mr Lusk was worried about *splinters*.',
      'warrant|date|seal|seventh|the seven':
        'You look at the date. It’s a good seven. It’s a seven that nobody could take for a one, or a nine, or for anything that somebody had done by *accident*.',
      'almanac|calendar|act|act of parliament|september':
        'The first, the second, the fourteenth. There isn’t even a line between them. You run your finger down, and it goes over the place without a *bump*.',
      'ink|pen|quill|handwriting|finger|my hand':
        'There is ink on your middle finger. It’s been there for nine years. When you were ill you looked for it, to see whether it was *you*.',
      'rope|noose':
        'The rope is new. It has been stretched for two days with a sack of flour. Somebody has put a small cushion under the *sack*.',
      'key|keys|lock|padlock':
        'There are eleven keys on the ring, and one lock. Mr Lusk found the others. He would not like anybody to be *without*.',
      'apple|apples|core|pips':
        'They’re out of the under-sheriff’s own garden. She eats them core and all, and puts the pips in her pocket. “You never know,” says Keziah.',
      'sea|water|harbour|tide|waves':
        'The tide is coming in. Nobody has told it about the Act. It goes by the *moon*, and it’s the only thing in Marram that is on time.',
      'clock|bell|church|st peter’s|midnight':
        'St Peter’s clock is four minutes slow. The rector says that with the eleven days it comes to eleven days and four minutes, and that he can’t be blamed for *all* of it.',
      'candle|lantern|lamp|light':
        'You turn up the light. Everybody has been looking at *you*. They go on doing it, a little yellower.',
      'coat|jacket|blue coat|ticket|button|buttons|evidence':
        'It’s a sailor’s coat, blue, with eleven brass buttons and one of bone. The ticket on it says *Thirkettle, E.* You wrote that, too. You had been rather pleased with the *E*.',
      'stone|grave|yew|churchyard':
        'You can make out the yew, up above the harbour, and one pale stone beneath it. All the rest have gone green. This one has had its *face* washed.',
      'cell|bars|straw|gaol|prison|jail':
        'The gaol used to be the fish store. It’s very clean. On warm days it *remembers*.',
    },
    stock: {
      closing: [
        'The date is still on the paper.',
        'Out on the water somebody rings a small bell, and nobody comes.',
        'The tide has another yard to go.',
        'Up in the town a man is explaining to his wife that he was *home* by the fourteenth.',
        'A gull has found an apple core, and can’t think where to begin.',
        'On the quay the gallows creaks, like somebody who would rather sit down.',
        'Nobody has said *Monday* for nearly a minute.',
        'There’s a light in the church. The rector is looking for his saints’ days. Eleven days’ worth are *gone*.',
        'A cloud stops over the yew, and waits there.',
        'Somebody on the harbour wall has begun to take bets.',
      ],
    },
    moments: {
      given: [
        '{Who} turns it over, to see if there’s a ticket on it.',
        '“Is it to be *signed* for?” says {who}. You say no. It’s held a good deal more carefully after that.',
      ],
      held: [
        '{Who} stands quite still for it, as people do who are having a measurement taken.',
        'You can feel {who} breathe in. It’s some time before the rest of it comes.',
      ],
      hurt: [
        '“You’ll need a warrant for that,” says {who}, and rubs the place.',
        '{Who} looks at you with interest. In Marram one generally does this sort of thing by *letter*.',
      ],
      taken: [
        'You have it. You catch yourself looking for the line where one puts one’s name.',
        'It goes into the pocket with your penknife. They’ll have to get used to each other.',
      ],
      broken: [
        '“I’ll put that down to the *eleven days*,” says {who}. It’s what everybody is going to say for years.',
        'It breaks along a line that had been there for some time. Most things do.',
      ],
      made: [
        'You look it over for mistakes. There’s none. It has begun to make you *uneasy*, when there’s none.',
        '“That’s neat,” says {who}. People have said so all your life, and then gone and used it for something.',
      ],
      eaten: [
        'It’s very good. You hadn’t known that you were eating for eleven days.',
        '“Slowly,” says {who}. “There’s only the one *supper* between here and the middle of the month.”',
      ],
      gone: [
        'The boards give a little under you. In this harbour even the ground goes by the tide.',
        'You get there a moment after you’ve arrived. It has been that sort of a month.',
      ],
      rested: [
        'You keep still. It’s surprising how much of a day there is, when one leaves it alone.',
        'You shut your eyes, and see a seven. You open them again.',
      ],
      left: [
        'You go home. On the table lies tomorrow’s page, ruled, with nothing on it yet, and you can’t think what to put. You stand there for a bit. Then you go back. They’re all exactly where you left them.',
        'You get as far as the end of the harbour wall. A boy there is selling almanacs, half price, last year’s. “It’s got all the *days* in it,” says the boy. You stand there for a minute. Then you go back.',
      ],
      needed: [
        'You can’t. It’s evidence. You know, because it was you who wrote *evidence* on it.',
        '“I’d keep that till Monday,” says {who}. “It may turn out to have been *important*.”',
      ],
      kind: [
        '{Who} seems to be waiting to hear the charge.',
        '“You ought to have that written down,” says {who}. “You’ve the *hand* for it.”',
      ],
      rude: [
        '“That’s libel,” says {who}. “Or it would be, if you’d *posted* it.”',
        '{Who} considers it from both ends. “You left out *pudding-faced*,” says {who}.',
      ],
      refused: [
        '“No,” repeats {who}. It’s such a short word. It’s a wonder that there should be so few of them in the *law*.',
        '{Who} takes it as people take a closed road. One can see that there’s another in mind.',
      ],
      told: [
        '{Who} thinks that over, and moves it to where it can be seen.',
        '{Who} nods slowly, and does not write it down.',
      ],
    },
    recap:
      'On the second of September 1752 Keziah Thirkettle told Mr Lusk that there was no such day as the one she was to hang on, and you had written the warrant.',
    acts: [
      [
        {
          name: 'keys',
          with: ['keziah'],
          on: 'mine|it’s mine|i wrote|mistake|sorry|purpose|magistrate|judge|rewrite|write it again|change the date|new warrant|keys|cell|coat|talk|wait|midnight|let her|free|now what|next|go',
          recap:
            'Mr Lusk rode off to find a magistrate, and left you with the keys, the blue coat and Keziah Thirkettle.',
          text: '“A magistrate can write it again,” says Mr Lusk, “if he does it *today*.” There’s one magistrate. He lives nine miles off, and today has three hours left in it.\n\nMr Lusk gives you the keys. He gives you the evidence, too, which is a blue coat with a ticket on it. You hear him ride away. He doesn’t gallop. He has the warrant in his pocket, and it might crease.\n\n“That’s cold in here,” says Keziah.\n\nYou pass her the coat, through the bars. It’s her brother Ned’s. She has been found guilty of putting it on, once a year, to draw his four pounds from the sailors’ chest at Chatham. She does it up on the man’s side, without looking. Then she walks up and down to get warm, and she limps.\n\nShe limped like that in court. It’s Ned’s limp. The surgeon told the jury that he had never seen a better copy.\n\nThere’s nobody here to see it but you, and you are looking at the keys.\n\n“Well, bor,” says Keziah. “That seven. Did you mean that, or can’t you *count?*”',
          things: {
            'limp|leg|hip|walk|watch her':
              'You watch her out of the corner of your eye. Up, and turn, and down. She thinks that you’re reading. It’s the left hip. It’s the left hip every *time*.',
            'bars|door|window|bed|straw':
              'You look through the bars, at the bed. She has made it. It’s as tight as a drum, with the corners folded in under, as nobody does it on *land*.',
            'key|keys|lock':
              'You hold up the ring. Keziah looks at the keys, and then at you. “Don’t *jingle*, bor,” says Keziah. “That’s unkind.”',
          },
          ask: [
            {
              do: 'Tell her whether you meant it.',
              // Players may also write “I meant it” in a shorter form.
              on: 'it|i meant it|i meant to|i did mean it|on purpose|did it on purpose|it was deliberate|i did it deliberately|it was a mistake|i made a mistake|by accident|it was an accident|i miscounted|i can’t count|i can count|i knew|i didn’t know|i did not know|i forgot|i wanted to save you|to save you|tell her the truth|tell her why|i don’t know if i meant it|i’m not sure|not on purpose',
              so: 'You tell her. It takes a good while, for one figure. Keziah hears it out, with her chin on the crossbar. “Then don’t you ever tell *him* that,” says Keziah. She breaks the last apple in two, with her hands, and passes you the bigger half.',
            },
            {
              do: 'Unlock the door.',
              on: 'unlock it|unlock the door|unlock the cell|open the door|open the cell|open the cell door|let her out|let her go|set her free|free her|free keziah|let keziah out|let you out|use the key|use the keys|turn the key|give her the keys|you can go|run away|escape|run for it|get out of here',
              so: 'It’s a big key, and it makes a big noise. The door swings open. Keziah looks at it. “And tomorrow,” says Keziah, “they’d ask who had the *keys*.” She puts an arm through the bars, and pulls the door shut again from the inside. “That’s only three hours, bor. Then that paper’s no good to anybody. I’ve sat up longer for a *herring*.”',
            },
            {
              do: 'Ask her whether she did it.',
              on: 'did you do it|are you guilty|are you innocent|is it true|were you him|did you pretend|did you steal|did you draw his pension|did you take the money|why did you do it|what did you do|ask if she did it|ask her if she’s guilty|what happened in court|why didn’t you deny it',
              so: '“They stood me in front of a Bible,” says Keziah, “and they say, *Are you, or are you not, Edward Thirkettle?* You can see the churchyard from there. You can see Mary’s stone.” She does up the top button. “So I say, *not*,” says Keziah.',
            },
          ],
          otherwise: 'You sit it out together, one on each side of the bars, with the candle on the floor between you.',
        },
      ],
      [
        {
          name: 'brig',
          after: ['keys'],
          with: ['keziah', 'lusk', 'brask'],
          on: 'midnight|wait|clock|door|lusk|sheriff|ship|swede|boat|harbour|go|free|next|now what|supper|sleep|leave|run',
          recap:
            'At midnight eleven days went by, and Mr Lusk took Keziah aboard Captain Brask’s brig, where it was still the third of September.',
          text: 'St Peter’s strikes midnight, and eleven days go by on the last stroke. A dog barks at them.\n\n“Thursday the fourteenth,” says Keziah. “I’ve had no supper since the *second*.” She holds out a hand for the keys.\n\nThe door opens. It’s Mr Lusk, and he is wet to the knees. “The magistrate would not get up,” says Mr Lusk, “for a *number*.” But he came home by the harbour, and there he had an idea. You can see that it’s his first, and that he’s afraid of dropping it. “The Act is for the King’s dominions,” says Mr Lusk. “Item: there’s a *Swede* in the harbour.”\n\nIt’s forty yards to the brig *Hoppet*. They haven’t changed the calendar in Sweden. You climb out of the boat on the fourteenth of September, and come down on her deck on the third.\n\n“Welcome,” says a very large man with a bowl in his hand. His name is Captain Brask. “It’s pea soup. It’s Thursday. In that we are all agreed.”\n\nMr Lusk has put his head back. He’s looking at the yard, high up, where the sail hangs. “On Monday,” says Mr Lusk, “this will be the only seventh of September in *England*.”',
          things: {
            'yard|mast|sail|rigging|up|look up':
              'You look up. It’s a good, straight yard, of Swedish pine. Keziah is looking at it as well. “Whoever furled that,” says Keziah, “wants *talking* to.”',
            'soup|bowl|eat|spoon':
              'Captain Brask has laid five places. You count. There are *four* of you. He sees you do it, and moves the fifth spoon a little, so that it lies straight.',
            'rail|side|deck|step|climb back|jump back|cross':
              'You put one leg back over the rail, to see. On the one side of you it’s the fourteenth, and on the other the third. You’re eleven days *wide*.',
            'flag|sweden|swedish':
              'The flag is blue and yellow, and has been mended by two people. One of them could *sew*.',
          },
          ask: [
            {
              do: 'Ask Captain Brask to say no.',
              on: 'say no|ask him to refuse|refuse|please refuse|you can refuse|it’s your ship|don’t let him|don’t allow it|you can’t allow this|stop him|will you let him|why do you allow|send him away|throw him off|ask the captain for help|help her captain|protect her|captain please',
              so: '“I thought of it at once,” says Captain Brask. “But there’s a Russian at Yarmouth. It’s the third there, too, and he has *two* yards.” He gives Keziah the fullest bowl. “If I say yes,” says Captain Brask, “then until Monday she’s my *guest*.”',
            },
            {
              do: 'Tell Keziah to swim for the fourteenth.',
              on: 'swim|swim for it|swim ashore|swim to the quay|jump|jump overboard|jump in|jump into the water|dive in|dive overboard|can you swim|go over the side|it’s only forty yards|get to the shore|back to the shore|escape to the land|take the boat|steal the boat',
              so: 'Forty yards away it’s the fourteenth, and nobody can lay a finger on her. Keziah looks at the black water. “I can’t swim,” says Keziah. “No *sailor* can.” The rigging creaks. “So they *tell* me,” says Keziah.',
            },
            {
              do: 'Ask to see the log.',
              on: 'see the log|ship’s log|show me the ship’s log|see the ship’s log|the log|logbook|read the log|look at the log|show me the log|check the log|check the date|write in the log|change the log|change the date|alter the log|forge the log|is it really the third|prove it',
              so: 'Captain Brask brings it to you in both arms. You’re a clerk; you turn back a few pages to see how he keeps it. It’s all soundings and planks. Then comes a week in August when she had every sail set that she’s got, and there is only one word for each day: *ännu*. “It means *still*,” says Captain Brask. He shuts the book, and sees to it that the ribbon is *in*.',
            },
          ],
          otherwise:
            'Keziah has a second helping. “Well,” she says, “that’s more than I’d got *ashore*.” She means the days.',
        },
        {
          name: 'paper',
          after: ['brig'],
          isQuiet: true,
          with: ['lusk'],
          on: 'lusk|sheriff|paper|pocket|read|spectacles|night|wait|sleep|talk|monday|saturday|next|what now|go',
          recap: 'At two in the morning Mr Lusk asked you to read him a paper that he had carried for seventeen years.',
          text: 'Mr Lusk has moved in. He has brought his razor, and the rope, and, in a boat of its own, the rail. Over on the quay they’re living through the sixteenth. Here it’s Saturday the fifth, and there’s nothing to do until Monday. Keziah is asleep under a sail. The captain is asleep sitting up.\n\nIt’s two in the morning when Mr Lusk sits down next to you. “You read very nicely,” he says to the water. “I’ve left my spectacles at home.”\n\nIn nine years you have never seen the spectacles. He has every form of the law by heart. It comes to you that when he reads one out he never looks *down*.\n\nHe takes something from his breast pocket. It’s been folded for so long that it is in four pieces. “Robert Pask,” says Mr Lusk. “He had cut down a tree. He was sixteen, and I was new. Just before eight a man rode up and put this into my hand, and I took it for the bill for the rope.”\n\nHe holds it out to you. It’s the right way up. He has made a small cross at the top, so as to know.\n\n“I’ve thought about it since,” says Mr Lusk. “He was riding very *fast*.”',
          things: {
            'hug|hold|hand|arm|sorry|comfort|shoulder':
              'You lay a hand on his sleeve. Mr Lusk looks at it as he looks at anything that’s written: with respect, and from the *outside*.',
            'water|sea|stars|sky':
              'You both look at the water for a time. It goes up and down. There’s nothing on it that one would have to be able to *read*.',
            'rail|rope':
              'The rail stands against the mast, in sacking, so as not to get scratched. The rope is in a *hatbox*.',
          },
          ask: [
            {
              do: 'Read it to him, as it stands.',
              on: 'read it|read it to him|read it out|read it aloud|read him the paper|read the paper|read the truth|tell him the truth|tell him what it says|tell the truth|i read it|take the paper and read|unfold it|open it|be honest|it’s a reprieve|it was a reprieve|a pardon|what does it say',
              so: 'You read it out. It’s quite short. It has the word *spared* in it. Mr Lusk listens to the end, and the name, and the date, which is the right one. “Thank you,” says Mr Lusk. “Item,” he says. You wait. There isn’t anything *after* it.',
            },
            {
              do: 'Tell him that it’s the bill for the rope.',
              on: 'bill for the rope|it’s the bill|it is the bill|it’s a bill|it is a bill|say it’s the bill|say it’s a bill|tell him it’s the bill|tell him it’s a bill|it’s for the rope|only the bill|just a bill|just the bill|lie to him|lie|i lie|nine shillings|pretend it’s a bill|you were right',
              so: '“Nine shillings,” you say. “For rope.” Mr Lusk lets out his breath. There’s a good deal of it. Some of it’s seventeen years old. “That’s *dear*,” says Mr Lusk. He folds the paper along its folds. He has begun to smile; and then you see him remember the horse.',
            },
            {
              do: 'Teach him to read it himself.',
              on: 'teach him|teach him to read|teach him to read it|show him the letters|show him how|help him read|help him to read it|read it yourself|read it together|spell it out|letter by letter|point to the letters|this is an r|r is for robert|r is for rope|that’s an r|learn to read|i’ll teach you|i can teach you',
              so: '“That’s an R,” you say. “As in *rope*,” says Mr Lusk. He puts his finger under the next. He’s quick; somebody ought to have found that out when he was five. At the fourth letter he stops saying them aloud. The finger goes on by itself, to the end of the line, and stays there until it’s *light*.',
            },
          ],
          otherwise:
            'Mr Lusk goes on holding it out for a while. Then he thanks you, as though you had done it, and puts all four pieces back.',
        },
        {
          name: 'gale',
          after: ['paper'],
          isKept: true,
          with: ['keziah', 'brask'],
          on: 'sunday|wind|storm|sleep|wait|keziah|ship|sail|mast|monday|next|what now|go|day|morning|help|anchor',
          recap:
            'In the gale Keziah went up the mast and saved the ship, and told you and Captain Brask that there had never been a brother.',
          text: 'On Sunday night it blows, and doesn’t ask anybody for the date.\n\nThe anchor has begun to walk. Behind you is the quay of Marram, and on the quay is the gallows, and the *Hoppet* is going towards it backwards. High up in the dark a sail has got loose, and is beating the mast to pieces. Mr Lusk is below, with a bucket. He has asked for a second one.\n\nSomebody goes by you with a limp.\n\nKeziah goes up the mast as other people go upstairs for a shawl. You can’t see her. Then there’s a voice, and you have never heard it before. It’s a man’s, about thirty years old, and it is having a *lovely* time. It calls Captain Brask something in which every word but one is a rope. He does what it says, at a run.\n\nThe sail goes quiet. The anchor bites. Ten yards off, the gallows stops, and nods.\n\n“Who is that up there?” shouts Captain Brask.\n\n“Edward Thirkettle!” says the voice. “*Burford!* Captain of the foretop!” And after that there’s only the wind.\n\nShe comes down slowly. Her hands are bleeding. “There never was a brother,” says Keziah. “That’s *my* coat. That’s my four pound. I’ve got a bit of the *Burford* in my hip as long as a spoon.”\n\nThey are going to hang her for pretending to be herself.\n\n“But you must *say* it,” says Captain Brask.\n\n“And if Ned’s a woman,” says Keziah, “what was Mary?” She looks up to where the yew would be, if it weren’t so dark. “They’d have that off her stone. *Wife*. That was a penny a letter, and I wouldn’t have it *shortened*.”',
          things: {
            'hands|bleeding|blood|bandage|cut|wash':
              'You tie up her hands, with your two clean handkerchiefs. You make a granny knot. Keziah looks at it for some time. “I’m going to leave that,” says Keziah, “because I’m *fond* of you.”',
            'coat|lining|collar':
              'You turn up the collar for her, against the wet. Your thumb goes over some small red stitches. “She did that,” says Keziah. “So as I’d know whose I was, in the *Indies*.”',
            'hug|hold|arm|comfort|sorry|shoulder':
              'You put an arm round her. She’s as hard as a bollard, and soaked. After a time something in her lets go of a rope. “Eight year,” says Keziah into your neck, “and nobody’s called me *Ned*.”',
            'yew|stone|churchyard|grave|mary':
              'You look where she’s looking. There’s nothing there but dark. She could find it with her eyes *shut*, and does.',
          },
        },
      ],
      [
        {
          name: 'seventh',
          after: ['gale'],
          with: ['keziah', 'lusk', 'brask'],
          on: 'monday|seventh|morning|wait|sleep|eight|lusk|warrant|read|next|what now|go|day|tell|help|rope',
          recap:
            'On Monday the seventh Mr Lusk gave you the warrant to read aloud, and would do whatever you said it said.',
          text: 'Monday is flat calm. On the quay it’s the eighteenth, and all Marram has come out to watch the seventh.\n\nThe rope is over the yard. Mr Lusk has been up since four. He has had the rail put there, on the deck, and has gone over it with a cloth. “She looked as though she *liked* it,” says Mr Lusk, to nobody. So far he hasn’t looked at the rope.\n\nKeziah has the blue coat on. The ticket’s still on it.\n\n“If I could choose not to,” says Mr Lusk to you, very low, “then I could have chosen it for Robert Pask. So it must be that one *can’t*. You do see that?” He gives you the warrant. “It has to be read out first. Item: I’ll do what it says.”\n\nHe will. He’ll do exactly what it says. And there’s nobody on this ship who could tell him what that is but *you*.\n\nIt’s a minute to eight. The paper is quite light. Captain Brask has put down his spoon, and picked up an axe, and is looking from the anchor cable to you.',
          things: {
            'ticket|coat|button|collar':
              'The ticket hangs from the third button. *Thirkettle, E.* It’s the only thing on this deck, apart from what you’re holding, that has anybody’s *name* on it.',
            'rail|hold on|cloth':
              'Keziah has her hand on the rail. She moves it an inch, and back. “That’s lovely and *smooth*,” says Keziah. Mr Lusk turns away, and winds his watch, which is wound.',
            'axe|brask|cable|anchor|tide':
              'The tide has turned. It’s going out, without any fuss, under the ship and past the quay. Captain Brask raises the axe by the width of a *finger*, and then his eyebrows.',
            'quay|crowd|people|marram|town':
              'They’ve brought their children, and their dinner. A man is selling the last words of Keziah Thirkettle, at a halfpenny. You wonder who *wrote* them. They rhyme.',
          },
          ask: [
            {
              do: 'Ask the prisoner for her name.',
              on: 'ask her name|ask her who she is|ask who she is|tell them your name|ask her for her name|ask the prisoner her name|what’s your name|what is your name|what is the prisoner’s name|say your name|tell them your name|tell them who you are|say who you are|tell them the truth|tell the truth|she is edward|she’s edward|she is ned|she’s ned|you are edward thirkettle|there is no brother|there was no brother|it’s her pension|it is her own pension|she is innocent|pretending to be herself|what she’s called|say what she is called|make her say her name|ask what she’s called',
              so: 'It’s on the form. It’s the very first line, and everybody always leaves it *out*.',
              ending: 0,
            },
            {
              do: 'Read out that it’s Edward Thirkettle who is to hang.',
              on: 'hang the coat|hang the coat instead|hang ned|hang edward|hang edward thirkettle|edward thirkettle is to hang|edward thirkettle be hanged|edward thirkettle is to be hanged|read out edward|read edward’s name|read his name|read the wrong name|change the name|give him the coat|point at the coat|point to the coat|read the ticket|read out the ticket|hang the jacket|only hang the coat|warrant is for ned|it’s for ned|it says ned|it says edward|warrant says edward',
              so: 'It isn’t quite what’s written there. You read it very *clearly*.',
              ending: 1,
            },
            {
              do: 'Give Captain Brask the sign to cut the cable.',
              on: 'nod to brask|nod to captain brask|nod to the captain|nod at brask|signal brask|signal the captain|cut the cable|cut the anchor|cut the rope|cut the anchor cable|chop the cable|use the axe|set sail|sail away|sail off|let’s sail|go to sea|escape by sea|take us out|leave marram|sail to sweden|now captain|do it captain|weigh anchor',
              so: 'He has wanted to since *Thursday*.',
              ending: 2,
            },
            {
              do: 'Read it exactly as it’s written, to the end.',
              on: 'read what it says|read exactly what it says|read it as it is|read it as written|exactly as written|read what is written|read what’s written|read it honestly|read it correctly|read the real words|read it to the end|do my duty|follow the law|the law is the law|let him hang her|hang her|hang keziah|keziah thirkettle be hanged|she must hang|every word|read every word of it|read it word for word',
              so: 'You have a good voice for it. It *carries*.',
              ending: 3,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'All Four Letters',
        text: 'Keziah looks at the rope. She looks over the heads of all Marram, at the yew.\n\n“Edward Thirkettle,” says Keziah.\n\nNobody laughs. She has said it in the voice from Sunday, and half the men on the quay have stood up *straight*.\n\n“A man can’t pretend to be himself,” says Mr Lusk slowly. “There’s nothing here to hang.”\n\n“There’s the *stone*, though,” calls the rector. “If he was a woman, it says *wife* up there, and she can’t have been one.”\n\nSo they all go up to the churchyard. Mr Lusk stands in front of the stone, with his hands behind him. He looks at it for just as long as people do who are reading. Then he turns round.\n\n“I have read this,” says Mr Lusk, in the voice that he has for oaths, “and I find nothing wrong with it.”',
        epilogue:
          'He comes to you on Tuesdays now, with a slate. In spring he went up to the yew by himself, and was gone for an hour, and came back and said that it was very well *spelt*. She draws her four pounds every Lady Day, in the coat. If the gentleman holds the door for her, she curtsies.',
      },
      {
        type: 'bittersweet',
        title: 'The Hanging of Ned Thirkettle',
        text: '“…that *Edward Thirkettle*,” you read, “be hanged by the neck.”\n\nMr Lusk looks at the prisoner. Then he looks at the coat. There’s a ticket on it, and on the ticket there’s some writing. “Is that the same word?” says Mr Lusk, hardly moving his lips. You say that it is.\n\nHe helps her out of it, as one helps a lady who has come in from the rain.\n\nThey hang the coat. There’s so little in it that it takes a long time. On the quay somebody has begun a psalm. Keziah stands at the rail in her shirtsleeves, and holds on. It’s a very good rail.\n\n“He’d have liked that,” says Keziah. Her whole face is wet. “He always did want to be looked *up* to.”',
        epilogue:
          'In the log of the *Hoppet* it says that E. Thirkettle was hanged on the seventh of September. In the books of Marram there’s no such day, so nobody can say that he wasn’t. They gave him to his sister to bury. He’s under the yew, on the left, next to Mary. Keziah’s to go there as well, when it’s time. There’ll be room. He’s *folded*.',
      },
      {
        type: 'happy',
        title: 'Still',
        text: 'It takes one blow. The tide picks up the *Hoppet*, and carries her out backwards, at the pace of somebody with a full tray. All Marram walks along the quay beside her, until there’s no more quay.\n\n“Item,” says Mr Lusk.\n\nHe’s still aboard. He has the rope in one hand, and his watch in the other. He looks at the watch for a long time.\n\n“It’s a minute *past*,” says Mr Lusk. “It says, *at* eight.”\n\nHe has never been late for one before. It seems to go through him like brandy. He begins to coil up the rope, and does it all wrong, and Keziah takes it from him, and shows him how.',
        epilogue:
          'On Wednesday it was the ninth of September, for everybody within eighty feet. There was a *pie*. In February they changed the calendar in Sweden, too, so that you carry planks to Archangel now, where nobody is in any hurry. You keep the log. There’s one word in it for each day: *ännu*. It’s Swedish. It means *still*.',
      },
      {
        type: 'tragic',
        title: 'A Fair, Round Hand',
        text: 'You read what it says. There isn’t a word that can’t be heard at the back.\n\n“Thank you, bor,” says Keziah. “That was very *clear*.”\n\nMr Lusk’s knees have gone, and she gives him her arm as far as the rope. She takes hold of the rail. It’s eight o’clock; and then it’s after that.\n\nMr Lusk stands there with his watch open. “To the *minute*,” says Mr Lusk. He looks round for somebody to tell.',
        epilogue:
          'You keep the register of Marram. There’s the second, and there’s the fourteenth, one under the other, and people say what a neat page it is. Every Lady Day, at Chatham, they call out for Edward Thirkettle, and a gentleman goes and holds the *door*.',
      },
    ],
  },
};
