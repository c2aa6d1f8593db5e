/*
 * Holds one interactive story as a single typed constant, with no functions, so everything that
 * happens in it is worked out by whatever reads the object. The import is type-only: it is erased
 * on compiling, and serves to have the literal checked against Story. Parts refer to each other by
 * plain strings and positions: the cast keys come back in the "with" lists, scene names come back
 * in "after", and numbers on the last choices point into the endings list. Those links make one
 * chain, from the queue at the door through the pen and the forged certificate to the hatch, where
 * the story splits into three endings.
 */
import type { Story } from '../../story';

/**
 * Renaming a cast key or scene means changing each string that repeats it; "vint" is missing from
 * the opening "with" list because he first enters in the scene "pen". Each "after" names the scene
 * before: queue, pen, apricots, pilot. In "pilot" alone the choices carry "ending", a zero-based
 * position in "endings": writing "Everybody" has 0, "The Fourth Column"; Mr Vint’s bargain has 1,
 * "Left of the Chimney"; your own name has 2, "Print Name Here". Reordering that list would
 * therefore join choices to the wrong text. In "moments", {Who} opens a sentence and {who} stands
 * inside one.
 */
export const smallSunStory: Story = {
  slug: 'small-sun',
  by: 'saltlamp',
  category: 'sciFi',
  alsoIn: ['comedy', 'romance', 'drama', 'sliceOfLife'],
  title: 'Landlord of a Small Sun',
  summary:
    'You got a star for your birthday. It came with a certificate and a mug. Tonight the tenants are at the door. The heating is off.',
  plot: 'It was a joke present: nineteen ninety-nine, with a seal. Your name on a real star. You put the certificate in the drawer with the batteries, and used the mug.\n\nIt turns out that people live there. They have looked it up. Of all the stars in the sky, some were found, some were taken and most were bought. Only one was ever *given*. That makes you the only landlord whom nobody can argue with, and it has been getting colder since Thursday.',
  opening: [
    '“Are you the landlord?” says the person at the door.\n\nIt is ten past midnight. You are wearing two jumpers and a hat, because your own boiler has been off for three weeks. You have never owned anything with a door.\n\nThe person comes up to the letterbox. She is pale green, and she has on a very large coat, with somebody else’s bus ticket in the pocket. She looks at her clipboard, and then at the mug in your hand. It says *I OWN A STAR*.\n\n“Oh, thank goodness,” she says. “It’s about the *heating*.”\n\nYou look past her. There is a queue. It goes down the stairs, round the bend and out into the snow, and everybody in it has brought their own cup.\n\nBehind you, in the dark flat, Joss drops a spoon.',
  ],
  tags: ['Flatmates', 'Aliens', 'Cosy', 'Slow Burn', 'Twists'],
  also: {
    es: {
      title: 'El casero de un sol pequeño',
      plotSummary:
        'Te regalaron una estrella por tu cumpleaños, con certificado y taza. Esta noche los inquilinos llaman a la puerta. No les funciona la calefacción.',
    },
    fr: {
      title: 'Propriétaire d’un petit soleil',
      plotSummary:
        'On vous a offert une étoile pour votre anniversaire, avec certificat et tasse. Ce soir, les locataires sont à la porte. Le chauffage est en panne.',
    },
    de: {
      title: 'Vermieter einer kleinen Sonne',
      plotSummary:
        'Zum Geburtstag gab es einen Stern, mit Urkunde und Becher. Heute Nacht stehen die Mieter vor der Tür. Die Heizung ist aus.',
    },
  },
  age: 6,
  fame: 88,
  point: 10,
  cast: [
    {
      key: 'oru',
      name: 'Oru Tem',
      alias: 'tenant|secretary|green person|green woman|little green|visitor',
      summary: 'Secretary of the Tenants’ Association. Has come thirty-eight light years about a radiator.',
      about:
        'Ninety centimetres, pale green, endlessly polite. She has led a hundred and nineteen people to your door by telling them that the heating is *low*. It is not low. The sun went out on Thursday. She was the last to leave, and she locked up, so that nobody would look back and see.',
      voice: 'saltlight',
      page: {
        meet: 'She comes up to your letterbox, and has wiped her feet on every stair. She has a clipboard. There are a hundred and nineteen people behind her, and she has told them all that it will only take a *minute*.\n\nOru Tem is Secretary of the Tenants’ Association of a sun that you have probably never noticed. She does not like to be a bother.',
        wants: 'somebody to come and have a look at the boiler.',
        but: 'she has told everybody that it is only *low*, and she is the one who locked the door.',
        sounds: 'somebody saying that it’s no trouble, from under a piano.',
        says: 'We did write. I expect it’s in the post. It’s only thirty-eight light years.',
      },
      outfits: {
        home: 'At home, when it was warm. One wore as little as one decently could, and a badge.',
        anthem:
          'For the anthem, on the landlord’s birthday. They had never met you. They did it every year all the same.',
      },
      does: [
        'Oru counts the queue under her breath. She gets to a hundred and nineteen, and shuts her eyes for a moment.',
        'Oru breathes on her fingers, sees you looking, and pretends to have been reading them.',
        'Oru ticks something on her clipboard. There is nothing there. She seems to find that it helps.',
        'Oru puts one hand on your cold radiator, as one does with a sick horse.',
      ],
      knows: {
        'heating|boiler|cold|warm|radiator|low|heat':
          '“It’s a *little* low,” says Oru, rather loudly, towards the stairs. There is frost on her clipboard.',
        'star|sun|home|planet|where you live|where are you from':
          '“It’s a small one,” says Oru. “You’ll have seen it. Left of the chimney, and up a bit. We always *waved*.”',
        'name|called|print name here|anthem':
          '“Print Name Here,” says Oru, with her hand on her coat. “That’s what you called it. It’s on the deed. We’ve an *anthem*.”',
        'queue|tenants|how many':
          '“A hundred and nineteen,” says Oru. “That’s everyone. I mean: that’s everyone who wanted to *come*.” It is not what she meant.',
        'certificate|deed|paper|register|given|own|owner|landlord':
          '“There are four columns in the Register,” says Oru. “*Found*, *Taken*, *Bought* and *Given*. The last one’s got one line in it. It’s *you*.”',
        'vint|dealer|scrap|buyer':
          '“He buys them when they’re cold,” says Oru. “He’s always very sorry. He was sorry about the one next door.”',
        'stairs|how did you get here|travel|spaceship|ship|cupboard':
          '“By the boiler cupboard,” says Oru. “A landlord has right of *access*. It works both ways. Nobody ever reads the back.”',
        'rent|pay|money|owe':
          '“We’ve brought it,” says Oru. She gives you a pebble. It is quite warm. Everybody in the queue is holding one. “It’s the last of the *summer*,” says Oru.',
        'secret|hiding|hide|really|locked|thursday|out|what happened':
          '“I locked up,” says Oru. “One does, when one goes away.” She moves a little, so that you can’t see her key. “It’s only *low*.”',
        'coat|ticket|bus': '“It was on a hook,” says Oru. “I left a note. Does one tip the *bus*?”',
      },
      asked: {
        who: '“Oru Tem,” says Oru. “Secretary. There was a Chair. She’s feeling the *cold*.”',
        here: '“We’re complaining,” says Oru. “I’m so sorry. None of us has done it before. Is this the right *tone*?”',
        plan: '“You come and look at it,” says Oru, “and say *hm*, and kick something. Isn’t that how it goes?”',
        truth:
          '“Everything that I’ve said is on the form,” says Oru. She is holding the form so that you can’t read the back.',
        why: '“There’s a boy on your second landing,” says Oru. “He asked if the sun was *cross* with us. I said that I’d find out.”',
        unless:
          '“Then at sunrise it counts as *abandoned*,” says Oru, “and Mr Vint can have it. He’s very prompt. I will say that.”',
        fear: '“Oh, so am I,” says Oru. “I find that it’s better with a *clipboard*.” She gives you a corner of it to hold.',
        rest: '“Do sit down,” says Oru at once. “It’s your house.” She looks at it. “Is it your house?”',
        love: 'Oru looks behind her. Then she turns the most beautiful shade of mint. “It isn’t on the *form*,” she says.',
        age: '“Two hundred and six,” says Oru. “It’s a small sun. One goes round *quickly*.”',
        well: '“Perfectly, thank you,” says Oru. Her teeth are chattering. She stops them with a hand.',
        want: '“I want somebody else to know,” says Oru. She puts her hand over her mouth. “I mean that I’d like some *tea*,” she says.',
        family: '“A hundred and eighteen,” says Oru, and looks down the stairs. “We’re a small sun.”',
        me: '“You’re the one who was *given* it,” says Oru. “We’ve often wondered what you were like. We thought that you must be somebody whom somebody was very fond of.”',
        know: '“We looked you up,” says Oru. “It took us eleven years. You were under *L*.”',
        boss: '“You are,” says Oru, very kindly. “It’s on the *mug*.”',
        worst: '“It could get a little *less* warm,” says Oru. Behind her everybody looks into their cup.',
        before: '“We’ve never had one before,” says Oru. “A landlord. We’d only had the *leaflet*.”',
        gain: '“We’ve brought you a cake,” says Oru. “I ought to say that it’s mostly *pebble*.”',
        rules:
          '“It’s all in the lease,” says Oru. “The tenant shall keep warm. The landlord shall *see to it*. It’s a very short lease.”',
        stuck: '“We did,” says Oru. “That’s how we’ve come to be on your *stairs*.”',
        trust: '“You’ve got an honest hat,” says Oru. She has to stand on the bottom step to say it to your *face*.',
        mind: '“That it’s a lovely ceiling,” says Oru. “It keeps so *still*.”',
        noise:
          '“That’s Mr Abb, from the equator,” says Oru. “His teeth have never done that before. He’s rather *proud* of it.”',
        dread: '“That somebody will ask how low *low* is,” says Oru.',
      },
      says: {
        refuse: [
          '“Of course,” says Oru. “Quite right. At this time of night.” She does not go away. There is nowhere for her to go.',
        ],
        kind: ['Oru blows her nose on the agenda.'],
        threat: ['“Is that a *notice*?” says Oru. “We’re supposed to get thirty days.”'],
        speech: ['Oru takes it all down, and reads the last line back to you under her breath, because she likes it.'],
      },
    },
    {
      key: 'joss',
      name: 'Joss Pereira',
      alias: 'flatmate|roommate|housemate|joss pereira',
      summary: 'Your flatmate. Works in a copy shop. Gave you a star, and signed it “from everybody”.',
      about:
        'Thirty, in a blanket, with ink on his thumb. In March he had eleven pounds. He could not afford to buy you a star, so he made one: the certificate at work after closing, the seal with the lid of a jam jar. He sat on the roof for four nights to find one that looked as though it was waiting for somebody. He had meant to write your name on it. He lost his nerve.',
      voice: 'spare-key',
      page: {
        meet: 'He has lived on the other side of your kitchen for two years. He can tell from the way you put down your keys what sort of day it was, and what sort of toast.\n\nJoss Pereira works in a copy shop. In March he gave you a star. The card said *From everybody at Flat Three*. There are two of you at Flat Three, and you are the other one.',
        wants: 'to say one thing, in the right order, before you go to bed.',
        but: 'he always signs for everybody.',
        sounds: 'somebody who has put the kettle on so as to have a reason to be there.',
        says: 'It was only a bit of fun. I was on the roof for four nights.',
      },
      does: [
        'Joss puts his hat on your head. You are already wearing one. Now you are wearing two.',
        'Joss looks at the certificate, and then at the ceiling, and then at his thumb.',
        'Joss fills the kettle to exactly two cups, remembers, and goes on filling.',
        'Joss begins a sentence, looks at you, and washes a spoon instead.',
      ],
      knows: {
        'star|present|birthday|gift|why a star|gave me':
          '“You said that you’d never had anything that was *yours*,” says Joss. “You were talking about the fridge shelf.”',
        'certificate|seal|paper|shop|company|where did you buy|where did you get|bought|cost|price|nineteen|receipt':
          '“Off the internet,” says Joss. He has gone a dark, even red. “They’ve *closed*.”',
        'card|everybody|from everybody|signed|flat three':
          '“It was from everybody,” says Joss. “I asked round.” There are two of you. You would remember being asked.',
        'name|print name here|my name|called':
          '“I didn’t fill that bit in,” says Joss. “I had the pen in my *hand*.” He seems to be looking at it now.',
        'roof|nights|which star|choose|chose|why that one|chimney':
          '“There were bigger ones,” says Joss. “That one looked as if it had got its coat on, and was waiting to be *asked*.”',
        'candle|drawer|box|kit|what came with it':
          '“There was a candle,” says Joss. “You light it, and think of your star. You said that it was *naff*.” He swallows. “It was, a bit.”',
        'heating|boiler|landlord|cold|rent':
          '“I’ve rung him nine times,” says Joss. “It’s a new one. He bought the building on the first. He’s got lovely hold *music*.”',
        'vint|pen|dealer': '“That’s the *voice*,” says Joss slowly. “That’s the hold music man.”',
        'ink|thumb|copy|copy shop|job|work':
          '“Toner,” says Joss. He puts the thumb in his pocket. “It gets on everything that I *care* about. I mean touch.”',
        'oru|aliens|green|people|queue':
          '“They’ve brought their own *cups*,” says Joss. He has to look away. “Who brings their own cup?”',
      },
      asked: {
        who: '“Joss,” says Joss. “I live here. You know that. Is it the *hat*?”',
        here: '“I think that you’re somebody’s landlord,” says Joss. “I think that it’s my *fault*.”',
        plan: '“Tea,” says Joss. “Then panic. I’ve only got the one *pan*.”',
        truth: '“Not entirely,” says Joss, to the spoon. “I’ve been meaning to be. Since *March*.”',
        why: '“You leave the landing light on for me,” says Joss. “When I’m late. Nobody ever left me a light *on*.”',
        unless: '“Then a lot of very small people go home in the snow,” says Joss, “and I have to *live* with you.”',
        fear: 'Joss lifts up one side of the blanket, without a word. There is exactly enough room. There always seems to have been.',
        rest: '“Have my bed,” says Joss. “I mean: I’ll be up. I mean, it’s got a hot-water bottle in it.” He shuts his eyes. “I’ll *stop*,” he says.',
        love: 'Joss pours tea into a cup until it is full, and then for some time after that. “Sorry,” he says. “Could you say that again, when I’m not holding anything *hot*?”',
        age: '“Thirty,” says Joss. “You made a cake. It was a *shape*.”',
        well: '“Me? Fine,” says Joss. He has odd socks on, and both of them are yours.',
        want: '“I want to go back to March,” says Joss, “and write *one word* on a dotted line.”',
        family: '“My mum’s in Setúbal,” says Joss. “She asks after you by name. I don’t know how she *knows* it.”',
        me: '“You eat toast standing up when you’re sad,” says Joss, “and you give things names so that you’ll have to keep them. I’ve not been making *notes*.”',
        others: '“The stairs,” says Joss. “*All* of the stairs.”',
      },
      says: {
        refuse: ['“No, fair enough,” says Joss, much too fast.'],
        kind: ['Joss drops the tea towel, bends down for it, and stays there longer than a tea towel takes.'],
        threat: ['“It’s the cold,” Joss tells Oru. “They’re nicer on *gas*.”'],
        speech: ['Joss listens with the kettle in his hand. It boils. He does not notice.'],
      },
    },
    {
      key: 'vint',
      name: 'Mr Vint',
      called: 'Mr Vint',
      alias: 'vint|dealer|buyer|grey man|man in grey|scrap dealer',
      summary: 'Buys small suns when they have gone cold. Has never broken one. He only stops mending it.',
      about:
        'Grey, spotless, and always sorry. He bought your building on the first of the month, and turned off the boiler, because people who are cold sign things. He was born on a small sun that was sold from under him. He carries what was left of it in his waistcoat. In all his life nobody has ever given him a present.',
      voice: 'undertow',
      page: {
        meet: 'He stands on the mat, in grey, with snow on his shoulders. The snow does not melt. He has come to take something off your hands.\n\nMr Vint deals in small suns. He’ll tell you that he has never harmed one. He is merely *there* when they go out, with a pen, and a very good pair of gloves.',
        wants: 'to own something warm.',
        but: 'they are always cold by the time he gets them. He sees to that.',
        sounds: 'hold music.',
        says: 'I never break anything. I only stop mending it.',
      },
      does: [
        'Mr Vint puts two fingers into his waistcoat pocket, finds that it is still there, and takes them out again.',
        'Mr Vint runs a glove along your radiator, and looks sorry, and is not surprised.',
        'Mr Vint looks at your mug. He looks at it for longer than people look at mugs.',
      ],
      knows: {
        'waistcoat|pocket|what is that|cinder|what have you got':
          '“A keepsake,” says Mr Vint. It is black, and about as large as a walnut. “It used to be *Tuesday afternoons*,” he says. “There was a wall that one could sit on.”',
        'heating|boiler|building|landlord|our heating|my heating|cold':
          '“I acquired the building on the first,” says Mr Vint. “I’m told that there’s a fault.” He sounds like a man who has the fault in a *drawer*.',
        'offer|money|how much|price|sell|buy':
          '“Whatever you like,” says Mr Vint. “The flat. The street. A bath that stays hot. I find that people ask for the *bath*.”',
        'star|sun|scrap|what do you want with it|why do you want':
          '“One breaks them up,” says Mr Vint. “There’s a good deal of iron in a sun, once it has stopped *shining*.”',
        'tenants|oru|people|where will they go':
          '“They’ll find somewhere,” says Mr Vint. “I did.” He looks at his gloves.',
        'present|gift|given|mug|certificate':
          '“I’ve read about it,” says Mr Vint. “One hands a thing over, and then doesn’t *have* it. I’ve never been able to see where the profit is.”',
        'joss|flatmate|pen':
          '“The young man with the thumb,” says Mr Vint. “Yes. I have several questions about that *thumb*.”',
      },
      asked: {
        who: '“Vint,” says Mr Vint. “Small suns, bought and sold. Chiefly *bought*.”',
        here: '“You’re cold, it’s late, and I have a pen,” says Mr Vint. “I do like it when things are *simple*.”',
        plan: '“We wait,” says Mr Vint. “I’m extremely good at it. At sunrise there’ll be nothing to *decide*.”',
        truth: '“I have never told a lie,” says Mr Vint. “One has only to let people ask the wrong *question*.”',
        why: '“Because somebody always does,” says Mr Vint. “I was six. I thought that next time it had better be *me*.”',
        unless: '“Then it gets colder,” says Mr Vint. “It won’t be anything that I *do*.”',
        age: '“I stopped counting,” says Mr Vint. “One needs a sun for it.”',
        well: '“I don’t feel the cold,” says Mr Vint. He has said it a good many times, and it has never yet been a joke.',
        want: '“Nothing that’s for sale,” says Mr Vint, before he can stop himself. He closes his mouth like a purse.',
        family: '“We were rehoused,” says Mr Vint. “*Separately*.”',
        me: '“You are a tenant,” says Mr Vint. “You have nine pounds, two hats and a sun. I’d put down the one that’s *heavy*.”',
      },
      says: {
        refuse: ['“Take your time,” says Mr Vint. He looks at the window, where there is still plenty of night.'],
        kind: ['Mr Vint turns it over, to see what it costs. He can’t find the place.'],
        threat: ['“I’d have to charge you for the *carpet*,” says Mr Vint.'],
        speech: ['“Very moving,” says Mr Vint. He has taken off one glove. He appears not to know why.'],
      },
    },
  ],
  persona: { name: 'Kit Bellamy', about: 'Rents half a flat. Has never owned anything with a door.' },
  storyContent: {
    with: ['oru', 'joss'],
    others: [
      {
        name: 'The queue',
        alias: 'queue|tenants|crowd|small people|the boy|boy on the landing',
        isAside: true,
        does: ['The queue moves up one stair, and apologises to the stair.'],
        knows: {
          'cold|all right|hello|hi|how are you|tea|come in|name|sun':
            '“We’re *ever* so comfortable,” says the queue. You can see its breath, all the way down to the street.',
        },
      },
    ],
    air: [
      'A cup goes from hand to hand, all the way to the back. It comes home empty, and everybody has had some.',
      'Somewhere at the back, very softly, somebody is humming an anthem to keep warm.',
      'Somebody small sneezes into a mitten. Everyone looks at you, to see whether it was *allowed*.',
      'A hundred and nineteen breaths go up together, and make one cloud. It looks very well on them.',
      'It smells of wet wool, and toast, and very slightly of pond.',
    ],
    finds: [
      'On the back of the card, under *From everybody at Flat Three*, something has been rubbed out. You tilt it to the light. It was your name, and a comma.',
      'On the last page of Oru’s clipboard there is a list of a hundred and nineteen front doors. Beside each of them she has written: *locked*.',
    ],
    things: {
      'certificate|deed|paper|drawer|seal':
        'You get it out from under the batteries. *THIS STAR*, it says, in gold, *BELONGS TO*. Then there is a dotted line, and under that, in small grey letters: *print name here*. Nobody has. The seal smells faintly of *apricots*.',
      'mug|cup|cups|i own a star':
        'It says *I OWN A STAR*. You have had soup out of it. All down the stairs people nudge each other, and point at the mug, and some of the small ones are held up to see.',
      'boiler|cupboard|boiler cupboard|pilot|tank':
        'You open the boiler cupboard. There is the boiler, dead. Behind the boiler, where there ought to be a wall, there is a draught. It smells of stone, and *distance*.',
      'candle|match|matches|cake':
        'There is a candle in the drawer, a small yellow one, still in its cellophane. *LIGHT ME AND THINK OF YOUR STAR.* You never did. There is one match in the box.',
      'radiator|heating|heater|gloves':
        'You put your hand on the radiator. It is so cold that it feels like an *opinion*.',
      'window|snow|sky|star|stars|chimney|look up':
        'You find it, left of the chimney and up a bit: one small yellow light. Behind you a hundred people have stopped breathing. “That’s how it was thirty-eight years ago,” says Oru softly. “It takes a while to *arrive*. Doesn’t it look nice?”',
      'blanket|blankets|hat|jumper|coat|coats|scarf|towel|towels':
        'You bring out everything that you have: blankets, towels, the good curtain. It goes down the stairs from hand to hand. Five minutes later it comes up again, folded. They have each had a *turn*.',
      'stairs|landing|second floor|door|letterbox':
        'You look over the banister. A hundred small green faces look up. Somebody has put salt on the steps, so that you should not slip when you come down to *shout* at them.',
      'pebble|pebbles|stone':
        'You hold the pebble in your hand. It is as warm as an egg. It comes to you, quite clearly, what it is like to lie on a wall in July with nothing to do. Then it is only a pebble.',
      'spoon|kettle|tea|toast|kitchen':
        'There are two cups in the kitchen, and one of them has no handle. For two years you have both said that it was the other one’s. You have both always taken that one.',
    },
    stock: {
      closing: [
        'Somewhere at the back somebody coughs, and a hundred people say *bless you*.',
        'Your toes have stopped complaining. It is not a good *sign*.',
        'There are some hours of night left. They are not the *warm* ones.',
        'Somebody has put a very small scarf round your ankle, where there was a gap.',
        'Your breath hangs in the air, next to everybody else’s.',
        'A hundred people are being careful not to look at their *watches*.',
        'The one match lies in its box, and keeps itself to itself.',
        'Somewhere a boy asks how much longer, and is told that it’s *rude* to ask.',
        'There is a little tea left. Everybody is leaving it for *somebody*.',
        'Joss has begun to say something. He is still beginning.',
      ],
    },
    moments: {
      given: [
        '{Who} looks for the place where one signs. There is none. It takes a moment to sink in.',
        '“For *me*?” says {who}, and looks round, in case there is somebody better behind.',
      ],
      held: [
        'It is a practical matter. There are two of you, and it is four degrees. Neither of you is thinking about the *degrees*.',
        '{Who} is much colder than people ought to be, and lets go much later.',
      ],
      hurt: [
        '“I’ll put that down as *wear and tear*,” says {who}.',
        'There are two jumpers in the way, and a blanket. {Who} looks less hurt than *surprised*.',
      ],
      taken: [
        'Nobody objects. Several people write down that the landlord has *got* it.',
        'You have it now. It is odd how quickly one starts to wonder whether it is insured.',
      ],
      broken: [
        '“That’ll come out of somebody’s *deposit*,” says {who}. You all think about it. It would be yours, and from yourself.',
        'In the quiet you can hear it being passed along, in whispers, and how it gets *better* on the way.',
      ],
      made: [
        '“Look at that,” says {who}. “Three weeks, and somebody has *done* something.”',
        'A hundred people clap, very softly, in mittens.',
      ],
      eaten: [
        'You offer it round first. It comes back with one very small bite out of it.',
        'For a moment nobody can think of anything else to *want*.',
      ],
      gone: [
        'They make room for you. Wherever you step there is suddenly a small space, and somebody saying *sorry*.',
        'Your breath goes first, and you come after it.',
      ],
      rested: [
        'You sit down. Everybody sits. It takes a while to get to the *back*.',
        'Nobody says anything. It is so quiet that you can hear the snow not being *cleared*.',
      ],
      left: [
        'You go down, past all of them, to the front door. The last in the queue is a boy in one mitten. “Is it you next?” he says. He moves back to let you in before him. You go up again.',
        'You get as far as the bus shelter. From there you can see the house. It is dark, and cold, and every window on the stairs has a face in it, looking pleased to have *seen* you. You last four minutes.',
      ],
      needed: [
        '“I should hang on to that,” says {who}. “It’s the only one you’ve *got*.”',
        'You find that you can’t. It has been in the drawer all year without being wanted, and now your hand won’t let *go* of it.',
      ],
      kind: [
        '{Who} seems to get a little warmer. You can see it start at the ears.',
        '“One can’t put that on a *form*,” says {who}, rather hoarsely.',
      ],
      rude: [
        '“That’s the first thing that you’ve said like a *landlord*,” says {who}.',
        '{Who} waits, quite politely, until the echo has found its own way *out*.',
      ],
      refused: [
        '“No?” says {who}. It is passed along, in whispers. By the time it gets to the back it has become *not just yet*.',
        '{Who} nods. Nobody goes home. One would have to *have* one.',
      ],
      told: [
        '{Who} thinks about it, with both hands round a cup that has been empty for some time.',
        '{Who} looks at you as one looks at a window when somebody has just put the lamp on.',
      ],
    },
    recap:
      'Oru Tem and a queue of tenants came to your door from the star that Joss gave you, because the heating was off.',
    acts: [
      [
        {
          name: 'queue',
          with: ['oru', 'joss'],
          on: 'come in|let them in|inside|tea|kettle|joss|queue|landlord|help|heating|star|invite|everybody|warm|yes|sorry',
          recap: 'You let a hundred and nineteen tenants into the flat, where it was no warmer than outside.',
          text: 'They come in. They come in for a quarter of an hour.\n\nThey stand on the bath. They stand in the sink. There is a family of five in the wardrobe, with the door ajar so as not to be rude. Each of them touches the radiator in passing, and looks at you, and looks away.\n\n“Yours is off as *well*,” says Oru.\n\n“Three weeks,” you say. “He never rings back.”\n\nIt goes from the kitchen to the bath, and out on to the landing, in a whisper: *the landlord has a landlord*. They gaze at you. You have never seen so many people so sorry for you at once.\n\nJoss stands there in his blanket with the one kettle. “It was only a bit of *fun*,” he says. “It came with a mug.”',
          things: {
            'wardrobe|bath|sink|family':
              'You look into the wardrobe. “Don’t mind us,” says somebody among your shirts. “It’s *lovely*. Have you got the whole of it to yourself?”',
          },
          ask: [
            {
              do: 'Tell them that you are not a landlord at all.',
              on: 'not a landlord|not the landlord|not your landlord|it was a joke|only a joke|joke present|i don’t own|i do not own|there’s been a mistake|it’s a mistake|not real|isn’t real|it is just a certificate|i can’t help you|i rent|i’m a tenant|tell them the truth',
              so: '“You’ve got the deed,” says Oru gently. “You’ve got the *mug*.” She lowers her voice. “Nobody feels like one, the first night. The last one never came at all. You opened the *door*.” Someone in the sink has begun to clap.',
            },
            {
              do: 'Make tea for a hundred and nineteen.',
              on: 'make tea|make them tea|make some tea|put the kettle on|boil the kettle|tea for everybody|tea for everyone|give them tea|pour the tea|serve tea|hot drinks|make cocoa|make soup|make toast|feed them|warm them up|boil water',
              so: 'It takes nine kettles. You pour, and Joss carries, and at the eighth he stops counting spoons and looks at you. There is a small green child asleep on your foot. “You’re good at this,” says Joss. “Having *people*.” He takes the handle of the kettle. You have not let go of it yet.',
            },
            {
              do: 'Ask Joss where he really got that star.',
              on: 'where did you get it|where did you buy|where did joss get|where did you really|ask joss|joss where|what did you do joss|who sold it|which company|who did you buy it from|show me the receipt|receipt|is it real|is it fake|did you buy it|joss tell me',
              so: '“Off a website,” says Joss. “It had stars on it.” He drops the spoon again. You have lived with him for two years, and have heard him lie twice. The other time was about whether he *minded* when you nearly moved out.',
            },
          ],
          otherwise:
            'Joss puts the kettle on. It is a small kettle, and there are a hundred and nineteen cups. He starts at the bath, and works outwards.',
        },
      ],
      [
        {
          name: 'pen',
          after: ['queue'],
          with: ['vint', 'oru', 'joss'],
          on: 'door|knock|who|landlord|heating|boiler|cold|sunrise|look|go|cupboard|help|fix|mend|next|call|phone',
          recap: 'Mr Vint came to buy your star, and had the key to your flat, because he was your own landlord.',
          text: 'Nobody knocks. There is a key in the lock, and it turns.\n\nHe is all in grey. There is snow on his shoulders, and it does not melt. In the bath, in the sink, in the wardrobe, a hundred and nineteen people have stopped drinking tea.\n\n“Vint,” says Mr Vint. “Do forgive me. I’ve come about a small sun.” He puts a pen down on your draining board. It is a beautiful pen. “You never asked for it. You can’t heat it. I’d take it off your hands *tonight*.”\n\n“How have you got our key?” says Joss.\n\n“I own the building,” says Mr Vint. “Since the first.” He runs one glove along the radiator. “Three weeks. *Tch*. People sign almost anything, by the fourth.”',
          things: {
            'pen|contract|paper|sign':
              'You pick up the pen. It is warm. It is the only warm thing that you have touched in three weeks, and he has seen you notice.',
            'key|keys|lock':
              'There are two rings on his belt. One is for houses. The keys on the other are black, and each has a little label with a *date*.',
          },
          ask: [
            {
              do: 'Take the pen.',
              on: 'take the pen|pick up the pen|i sign|sign it|sign the contract|accept the offer|accept his offer|take the money|take the offer|how much|what do you offer|sell it|sell him the star|sell the star|you can have it|deal|agree to sell|listen to the offer',
              so: 'You take the cap off. No one stops you. That is the worst of it: somebody in the wardrobe whispers, “They’ll want a *bath*, poor thing,” and it is kindly meant. You look for the line. Then you see what it says above the line: *CONTENTS TO BE CLEARED*. You put the cap back on.',
            },
            {
              do: 'Tell him that it is not for sale.',
              on: 'not for sale|i won’t sell|i will not sell|never sell|not selling|refuse to sell|refuse|no deal|get out|go away|leave my house|leave my flat|throw him out|kick him out|turn our heating on|give us our heating|you can’t have it|say no to him|tell him no',
              so: '“Quite,” says Mr Vint. He sits down on the one chair. “At sunrise a star that isn’t heated counts as *abandoned*. I needn’t do a thing. I very rarely have to.” He looks round, at all the cups. “Is there any more of that tea?” he says, in quite another voice.',
            },
            {
              do: 'Ask him what he keeps in his waistcoat.',
              on: 'what’s in your waistcoat|what is in your waistcoat|what’s in your pocket|what is in your pocket|what are you hiding|what do you keep|ask about the pocket|his pocket|his waistcoat|the waistcoat|show me your pocket|what are you holding|why do you do this|what happened to you|where are you from|were you a tenant|offer him tea|give him tea',
              so: 'He does not want to. His fingers do. It is black, and about as large as a walnut. “It was a small one,” says Mr Vint. “One could see round it. There was a wall that one could sit on.” All over the flat people have lowered their cups. “It was nobody’s *fault*,” says Mr Vint. “There was a man with a pen.”',
            },
          ],
          otherwise:
            '“Do take your time,” says Mr Vint, and sits down on the one chair, to watch the window for the first bit of grey.',
        },
        {
          name: 'apricots',
          after: ['pen'],
          isKept: true,
          with: ['joss', 'vint', 'oru'],
          on: 'certificate|deed|joss|real|fake|forged|forgery|truth|seal|look|paper|given|drawer|sunrise|candle|now what|what now',
          recap:
            'Joss confessed that he had made the certificate himself, and Oru confessed that the sun was not low, but out.',
          text: 'Mr Vint holds your certificate up to the lamp. He smells the seal.\n\n“*Apricots*,” says Mr Vint.\n\nNobody moves.\n\n“It’s a jam lid,” says Joss. “I made it. At work, after closing.” He is speaking to the lino. “It was nineteen ninety-nine. I had eleven pounds. So I sat on the roof till I found one that nobody seemed to be *looking* at.” He takes a breath. “It’s not from everybody. It was never from everybody.”\n\n“A forgery,” says Mr Vint softly. “Then it was never bought.”\n\n“No,” says Oru. She has gone white, which on her is lilac. She is turning the pages of a very large book. “It was never *bought*. Four columns. If there’d been one penny paid for it, it would be in the wrong one.” She puts her finger on the line. “It’s the only thing in here that’s *real*.”\n\nThen she shuts the book, and looks at all of them, in the bath, in the sink.\n\n“So I’d better be, too,” says Oru. “It isn’t *low*. I’m so sorry. It went out on Thursday. I locked the door so that you wouldn’t see.”',
          things: {
            'jam|lid|seal|apricots|certificate':
              'You smell it, too. It is the good jam. You remember that week. He had dry *toast*.',
          },
          ask: [
            {
              do: 'Go across the kitchen to Joss.',
              on: 'joss|go to joss|kiss joss|hug joss|hold joss|take his hand|take joss’s hand|kiss him|hug him|hold his hand|i love you|i love it|best present|thank joss|thank him|it’s from you|was it from you|is it from you|forgive joss|it’s beautiful|i’m glad',
              so: 'It takes some time; there are people on the floor. They lean out of the way, one after another, like grass. When you get there you take his inky thumb, and hold on to it. “It was from *me*,” says Joss. “I’ve been trying that out in the mirror.” “*Oh*,” say a hundred and nineteen people.',
            },
            {
              do: 'Tell Oru that it is all right.',
              on: 'it’s all right|it’s ok|it’s okay|all right oru|forgive oru|hug oru|comfort oru|hold oru|thank oru|kind of you|you were being kind|you meant well|not your fault|it’s not your fault|don’t cry|poor oru|sorry oru|go to oru',
              so: 'For a while no one else says anything. Then the boy from the second landing gets out of the sink, and gives her his mitten. It is the only one that he has got. “We *knew*,” he says. “We didn’t want you to be sad.”',
            },
            {
              do: 'Ask how one lights a sun.',
              on: 'how do you light|how do we light|light it again|light the sun|relight|can we fix it|can it be fixed|how do we fix|fix it|mend it|turn it on|turn it back on|what do we do|what now|is there hope|how does it work|start it again|warm it up|pilot',
              so: '“With a flame that nobody has paid for,” says Oru. “There aren’t any. I’ve looked. There’s nearly always a *bill*.” Mr Vint has shut his eyes. He must have looked, too, once.',
            },
          ],
          otherwise:
            'Nobody is angry. They only come a little closer together, in the bath and in the sink, as one does when a door has been opened somewhere.',
        },
      ],
      [
        {
          name: 'pilot',
          after: ['apricots'],
          with: ['oru', 'joss', 'vint'],
          on: 'cupboard|boiler|candle|light|match|star|sun|go|door|now|sunrise|quick|follow|come|pilot|what now|help',
          recap:
            'You went through the boiler cupboard to the dark sun, with a birthday candle, one match, and everybody behind you.',
          text: '“Was there a *candle* with it?” says Oru suddenly. “There’s generally a candle.”\n\nThere was. It is in the drawer, under the takeaway menus, small and yellow, in its cellophane: *LIGHT ME AND THINK OF YOUR STAR*. Joss took it off your cake.\n\n“That’s not a candle,” says Oru. “That’s the *pilot light*.”\n\nBehind the boiler there is a door. You go through it, and so does everybody.\n\nYou had thought that it would be large. It is about as large as a park. There are streets on it, and a bandstand, and a hundred and nineteen front doors, all locked, all black. The sky is full of other people’s suns. Your feet ring on the ground like feet on a stove.\n\nIn the middle there is a small iron hatch. *PILOT*, it says.\n\n“It’ll want to know whose it is,” says Oru. She holds out the certificate. The dotted line is still empty. “It won’t take, else.”\n\n“And you’ve one match,” says Mr Vint. He has come too; nobody had the heart to shut the door on him. “I’ll make you a fair offer. It’s the first that I’ve ever made. Give me the cinder, and they can have your building. All of them. Warm, for good. I’ll put it in *writing*.” He looks at the bandstand, and away. “Nobody offered us that.”\n\nEverybody looks at you. They have brought their cups.\n\nAt the edge of the sky it is getting light. It is somebody else’s morning.',
          things: {
            'hatch|pilot|iron|boiler':
              'You look into the hatch. There is a wick in it, no thicker than your finger. Beside it, scratched into the iron in a great many hands, is a list of names. The last says: *Print Name Here*.',
            'bandstand|street|streets|doors|door|house|houses':
              'On every door there is a little brass plate with a number. Under the number, on every door, is a hook. It is for the landlord’s coat, says Oru. In case you ever *called*.',
            'vint|wall|cinder|waistcoat':
              'Mr Vint has found a wall. He has put his handkerchief on it, and is sitting down very carefully, with his gloves on his knees, as if somebody might tell him to get off.',
            'candle|match|light|light it|light the candle|wick':
              'You put the match to the box, and Joss catches your sleeve. “You’ve got to put something on the *line*,” he says. “I know that I didn’t. Look where it got us.”',
            'joss|shaking|cold':
              'The match is shaking. “It isn’t the cold,” says Joss. “I’ve only ever had one good *idea*, and you’re standing on it.”',
            'write|name|certificate|dotted line':
              'You have the certificate, and Mr Vint’s beautiful pen. The line is still empty. You had thought that you would know what to *put*.',
          },
          ask: [
            {
              do: 'Write “Everybody” on the dotted line, and hand them the match.',
              on: 'give it to them|give them the star|give the star to them|give the star away|give it away|give it to the tenants|give it to oru|it’s yours|it belongs to them|they own it|let them light it|let oru light it|let them have it|write everybody|write everyone|write all their names|write everyone’s name|make it a present|a present|everybody light it|all light it together|sign it over to them|belongs to the people who live here|star belongs to the people|belongs to the tenants|belongs to everybody|belongs to you all|all hundred and nineteen names|all hundred and nineteen of them|put all of them on the line|put everybody on the line|it was always yours|always been yours',
              so: 'You put the certificate on Joss’s back, because there is nothing else to write on, and print.',
              ending: 0,
            },
            {
              do: 'Let Mr Vint have it, and take them all home with you.',
              on: 'take the offer|accept the offer|accept his offer|accept vint’s offer|sell it to vint|sell the star|sell it|give it to vint|let him have it|let vint have it|take them home|take them all home|bring them home|they can live with us|live in our building|sign the paper|sign it|deal|trade the star|keep them warm and safe|don’t risk it|agree to the bargain|you get the cinder|give him the cinder|vint gets the cinder|he can have the cinder|they get the building|back to my place|all go back to my place|come home with me|all come home with us',
              so: 'You look at the match. Then you look at the boy with no mittens. It turns out that you are not a person who can bet with somebody else’s *feet*.',
              ending: 1,
            },
            {
              do: 'Print your own name on the line, and keep it.',
              on: 'keep it|keep the star|it’s mine|it is mine|my star|write my name|print my name|sign my name|put my name|my own name|my name on it|i’m the landlord|i am the landlord|stay landlord|collect the rent|charge rent|be the landlord|own it|my birthday present|it was my present|it was my birthday present|i’m keeping it|want to be their landlord',
              so: 'You have never owned anything with a door. You write it in capitals. It looks very *well*.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'The Fourth Column',
        text: 'It takes. It takes with a small soft *whump*, like a cat getting on to a bed.\n\nThe ground goes red, and then gold, and then it is simply summer. Coats come off. A hundred and nineteen doors are opened, and from every one of them there comes a smell of warm dust and *dinner*. Oru stands in the middle of it with her arms out. She is not counting anybody.\n\nMr Vint has got up to go. You put the mug into his hands.\n\n“How much?” says Mr Vint.\n\n“It’s a present.”\n\nHe looks on the bottom, for the price. Then he sits down again on the wall. It is some time before he can read what it says.',
        epilogue:
          'Your boiler came on that night. From here the star still looks as it did: light takes thirty-eight years. Then it will go out, on a Thursday, for five days, and come on again. Joss has bought two deckchairs for it. He has written your name on one of them. He did it in *pen*.',
      },
      {
        type: 'bittersweet',
        title: 'Left of the Chimney',
        text: 'They move in on the Sunday. There are nine flats, and they don’t like to be a bother; they leave you the biggest. The radiators are so hot that one can’t sit on them. Everybody sits on them.\n\nMr Vint has kept his word. He comes on the first of each month, to see that it is warm enough, and stays to *supper*.\n\nOn clear nights they all go up to the roof with their cups. There it is, left of the chimney and up a bit, small and yellow and perfectly well. They sing it the anthem. The little ones wave.',
        epilogue:
          'It has been scrap since the spring. The light doesn’t know that, and neither do the little ones. You and Joss have thirty-eight years to think how to put it. You sit up there under one blanket, and have got as far as *well*.',
      },
      {
        type: 'tragic',
        title: 'Print Name Here',
        text: 'It takes. They cheer you. They sing the anthem with your name in it, and it scans.\n\nYou are a good landlord. You go up every week; then on the first of the month. You have your own heating put right, out of the pebbles. You keep them in a bowl. In the evenings you take one out, and have somebody else’s July.\n\nThere are letters. They are very polite. There’s a gutter, and something about a bandstand. You do mean to write back.',
        epilogue:
          'Joss moved out in March. He left the mug, and a card. It is from everybody. There is a man downstairs who buys small suns, and he tells you that it’s quite usual: one needn’t *do* anything. It has been a little low, lately. You have put on some music for them to hold to.',
      },
    ],
  },
};
