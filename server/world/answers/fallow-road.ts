import type { StoryAnswers } from '.';

export const fallowRoad: StoryAnswers = {
  tale: {
    'who is man in hi-vis|who guy in hi-vis|who is that man':
      '“That’s the council,” says Bernie. “He’s got me down as a *ticket machine*.”',
    'where boots|where my boots|do i have boots':
      '“On the hook,” says Bernie. “I’ve had them on that hook since *Tuesday*. I dubbined them. I felt daft.”',
    'what are your names|what your names|what is everyone called':
      '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
    'how do we win|how can we win|what is plan': '“One more than them,” says Bernie. “I’ve thought about it a lot.”',
    'can dog play|is dog allowed|does dog play':
      '“There’s nothing in the rules,” says Bernie. “There’s a *page missing*. He may have eaten it.”',
    'do we have kit|what colour kit|where kit': '“It was red,” says Bernie. “It’s been a *hard wash*.”',
    'why are they sad|why are you sad|why nobody talking':
      '“You lose thirty,” says Bernie, “and you start saying sorry to the *goalposts*.”',
    'what is man measuring|why measuring|what is he doing':
      '“Bays,” says Bernie. “He’s got me down as a *ticket machine*.”',
    'is there tea|can i have tea|can i have chip':
      '“There’s a hut,” says Bernie. “The tea’s from *last* season. It was our best.”',
    'can i see team|who is in team|introduce me':
      '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
    'what formation|what position|where do i play': '“Anywhere that you can *stand*,” says Bernie.',
    'does anyone like football|do you like football': '“We *love* it,” says Bernie. “It’s never written back.”',
    'who hit ball|who kicked ball|who threw ball': '“Saoirse,” says Bernie. “She’s saying *hello*.”',
    'what score|who winning': '“Nil,” says Bernie. “I always say nil. It’s *partly* true.”',
    'why elevenish|how many players|how many in team':
      '“Eleven,” says Bernie. “Twelve, if the dog’s fit. Nine, if it’s *Bake Off*.”',
    'what happened crossbar|why half crossbar|why firewood':
      '“January,” says Bernie. “It was that or the tea hut. We had a *vote*.”',
    'who do we play|who are we playing|who other team|which team':
      '“Marlpit Rovers,” says Bernie. “They’ve got a physio. He’s got a *van*.”',
    'why me|why did you pick me|why am i manager':
      '“You were the only one that answered the advert,” says Bernie. “We spelled *manager* wrong. We thought that nobody had noticed.”',
    'when did we last win|have we ever won|ever won':
      '“1998,” says Bernie. “They’d gone to the wrong ground. We were *magnificent*.”',
    'what dog called|dog name': '“Gaffer,” says Bernie. She goes slowly pink. “He had it first.”',
    'what is your gran|what gran play':
      '“Outside left,” says the man in hi-vis. “She’d one boot. She *hopped*, and nobody could read it.”',
    'can we stop car park|how save ground|how do we save pitch':
      '“Win Saturday,” says Bernie. “There’s a by-law. *A ground in use by a victorious side.* My mam had it put in. She was on the committee, and she was *very* tired of them.”',
    'why losing|why do we lose|why so bad': '“We’re nervous,” says Bernie. “And the other lot keep *scoring*.”',
    'what do you do when not playing|what jobs|what team do for work':
      '“A baker, two nurses, a potter, a traffic warden,” says Bernie. “We keep *her* on the wing.”',
    'is there money|do i get paid|how much am i paid': '“You get an orange,” says Bernie. “You get it at *half-time*.”',
    'what happened my knee|how did i hurt knee|when did i play last':
      '“Ninety-fourth minute,” says Bernie. “You got up and took the corner. I’ve never seen a corner *limp*.”',
    'why raining|does it always rain|when will rain stop': '“It’s a home game,” says Bernie.',
    'where changing room|where toilet|where dressing room':
      '“Behind the tea hut,” says Bernie. “Knock. It’s also where we keep the *goose*.”',
  },
  scenes: {
    training: {
      'which dog eat|why dog eat cones|did dog eat cone': '“He’s got a plan,” says Bernie. “I wish I’d *one*.”',
      'who fastest|who is best|who best player':
        '“Her who missed the bus,” says Bernie. “She’s never been beaten to anything but the bus.”',
    },
    posts: {
      'why so angry|why hate me|what wrong with you':
        '“You’re *nice* about it,” says Saoirse. “I had nice. I had nice for a week, in the papers.”',
      'how many goals|how many have you scored|how many this season':
        '“Sixty-one,” says Saoirse. “We lost every one of them.”',
      'what happened cup final|what happened when sixteen|what happened final':
        '“I passed,” says Saoirse. Post. “She missed.” Post. “She was my best friend.” She lets the ball roll away.',
      'who was other girl|who missed|who did you pass to':
        '“Niamh,” says Saoirse. It is plain that nobody has got it out of her before. “She sells houses.”',
    },
    'half-time': {
      'who scored|how did they score': '“Their nine,” says Tilly. “Four times. She said *sorry*, the last time.”',
      'what other team like|are they good': '“They’ve got matching *bags*,” says Tilly.',
      'can we still win|is it over|what chances':
        '“It’s only four,” says Bernie. “I’ve seen us *lose* four in ten minutes. So it can be done.”',
    },
    penalty: {
      'how did she save|did she save|did tilly catch': 'She has it in both gloves. She is not going to give it back.',
      'who booked dog|why dog booked': '“Dissent,” says Bernie.',
    },
    last: {
      'what minute|how long left|how much time':
        'The referee has his whistle in his mouth, and his eyes on his watch, and is breathing in.',
      'will bernie score|can she score|has bernie ever scored':
        '“I’m only *here*,” shouts Bernie. “That’s all I’m saying!”',
    },
  },
  cast: {
    bernie: {
      'how long you play|how long you here|how long you coach|how long you run':
        '“Thirty-one years,” says Bernie. “I came for the exercise. I’m still waiting for it.”',
      'what you do for work|what your job|what you do':
        '“School dinners,” says Bernie. “Four hundred covers. After that *this* is a rest.”',
      'what you eat|have you eaten|are you hungry':
        '“I’d a pie at the whistle,” says Bernie. “Don’t ask which whistle.”',
      'where you from|where you live|where you grow up':
        '“That one,” says Bernie, and points at a bathroom window. “I could throw a towel on the pitch. I *have*.”',
      'favourite|what you like best':
        '“The minute before we kick off,” says Bernie. “It’s nil–nil. It’s *lovely*. We’re as good as anyone.”',
      'do you like saoirse|what think of saoirse':
        '“I’d die for her,” says Bernie. “I’d like a *throw-in* off her first.”',
      'what was mam like|tell mam|who your mother':
        '“Five foot nothing,” says Bernie, “and the whole road kept its voice down. She’d have had you *running*.”',
      'why own goal|how did you own goal': '“I’d my eyes shut,” says Bernie. “It was the best header that I ever hit.”',
      'did you sleep|are you tired': '“In June,” says Bernie.',
    },
    saoirse: {
      'what you do for work|what your job|what you do':
        '“Vans,” says Saoirse. “I load vans. They don’t ask you for it *back*.”',
      'where you from|where you live': '“Over the chip shop,” says Saoirse. “I smell of it. I’ve stopped *minding*.”',
      'what you eat|have you eaten|are you hungry': '“I’d a banana,” says Saoirse. “On the way. I ran.”',
      'favourite|what you like': '“When it comes off the post,” says Saoirse, “and it’s *mine* again.”',
      'do you have friends|who your friend': '“I’ve a team,” says Saoirse. She looks at it. “Sort of.”',
      'are you mad at me|are you angry|do you hate me': '“I’m like this,” says Saoirse. “It’s just my *face*.”',
      'why you never pass|why not pass|why don’t you pass': '“Because then it’s up to *them*,” says Saoirse.',
    },
    tilly: {
      'why you keeper|why you in goal|how you become keeper':
        '“I was tallest,” says Tilly. “And I’d brought my own gloves. They’re for the *kiln*.”',
      'what you make|what pots': '“Bowls,” says Tilly. “People say that they’re nice and *steady*.”',
      'have you saved|did you ever save': '“One hit me,” says Tilly. “It was ever so kind. It went *wide*, after.”',
    },
  },
};
