import type { StoryAnswers } from '.';

export const fallowRoad: StoryAnswers = {
  tale: {
    'anyone ever seen ball|anybody played before|ever seen ball before': '“I’ve seen the *back* of it,” says Tilly.',
    'what league|which league': '“The one under the last one,” says Bernie. “They had to *dig*.”',
    'when kickoff|what time kickoff|when is match|what time is match':
      '“Three,” says Bernie. “They come at two, to *laugh*.”',
    'am i manager|am i coach|am i in charge': '“You’re the only one who turned up in *shoes*,” says Bernie.',
    'who has ball|who got ball|where ball': '“You have, gaffer,” says Bernie. “It’s under your *foot*.”',
    'what position|where do i play|what do i do':
      '“You stand there,” says Bernie, “and look like you’ve *seen* worse.”',
    'do you know who i am|did you see me play': '“Left foot,” says Saoirse. “Ninety-first minute. You *cried*.”',
    'what chips|can i have chip|who eating chips':
      'The woman with the chips looks at you, and at the bag. She gives you the *small* one.',
    'why did hi-vis man come|is he building on pitch|who is he measuring':
      '“He’s from the council,” says Bernie. “He’s got us down as *twenty-four spaces*.”',
    'is that your dog|what dog called|whose dog': '“He’s nobody’s,” says Bernie. “He’s got a *contract*.”',
    'does rain stop|does it stop raining|when does rain stop':
      '“It stopped in *May*,” says Bernie. “We’d a match. We couldn’t see for the sun.”',
    'why won’t they pass|why don’t they pass|why not pass':
      '“You’ve got to *look* at somebody, to pass,” says Bernie. “And then they’ve got a face on.”',
    'who in charge|who is captain': '“You are, gaffer,” says Bernie. “It says so on the *bucket*.”',
    'why burn crossbar|why firewood|who burned crossbar': '“Because the *posts* were wet,” says Bernie.',
    'what club called|what is team called|name of club|name of team':
      '“Fallow Road Ladies,” says Bernie. “It was Fallow Road *United*. We weren’t.”',
    'do we have goalie|who in goal|do we have keeper|who is keeper':
      '“Tilly?” says Bernie. “Goalkeeper. Potter. *Flinches*.”',
    'why thirty nil|how thirty nil|how did you lose so much':
      '“We had the wind behind us,” says Bernie. “So did *they*. It changed ends.”',
    'how many of us|how many players|how many have we got': '“Elevenish,” says Bernie. “Ten and a *chip*.”',
    'who best player|who is good|who can play':
      'Everybody looks at Saoirse. Saoirse looks at her boots. “I’m all *right*,” says Saoirse.',
    'why did i stop playing|why stop playing football|why i quit':
      '“You tell us, gaffer,” says Bernie. “We’ve got a *sweepstake*. I’ve got knee.”',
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
      'when did you last win|last time you won|ever won':
        '“March,” says Bernie. “The others had gone to the wrong *park*.”',
      'what wrong with them|what is wrong with them': '“They’ve seen the *table*,” says Bernie.',
      'why don’t they look at each other|why not look': '“You’d see who was *crying*,” says Bernie.',
      'what are their names|what are you called|who is who':
        '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
      'are you tired|want a break': '“I’ve been tired since *Easter*,” says Bernie. “Blow your whistle.”',
      'which dog eat|why dog eat cones|did dog eat cone': '“He’s got a plan,” says Bernie. “I wish I’d *one*.”',
      'who fastest|who is best|who best player':
        '“Her who missed the bus,” says Bernie. “She’s never been beaten to anything but the bus.”',
    },
    posts: {
      'why never pass|why do you never pass|why not pass':
        '“You pass it, and then it’s *theirs*,” says Saoirse. “And then you’ve to stand there and watch their face.”',
      'who are you angry at|who angry at|who are you so angry at':
        '“There’s a girl,” says Saoirse. “She’s *sixteen*. She’s always stood just there.”',
      'how long out here|how long you here|how long have you been':
        '“Since it was *light*,” says Saoirse. It is ten past nine, in November.',
      'how old were you|when was that|how long ago':
        '“Sixteen,” says Saoirse. “Ninety-first minute. I’ve got it on *tape*. I tape it again.”',
      'why hate me|why are you angry with me|what did i do':
        '“You went *off*,” says Saoirse. “You were the only one who’d ever stood up. And you went *off*.”',
      'who are you kicking at|who kicking it at|what are you aiming at':
        '“There’s a girl,” says Saoirse. “She’s *sixteen*. She’s always stood just there.”',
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
      'how long left|how much time left': '“Forty-five minutes,” says Bernie. “It’ll *feel* like a half.”',
      'what score|what is score|what the score': '“Four,” says Bernie. “To *them*. I’d not say it out loud.”',
      'what do i say to them|what do i tell them':
        '“Don’t tell them they can *win*,” says Bernie. “They’ll go *stiff*.”',
      'can i have orange|any oranges|is there tea':
        '“There’s half an orange,” says Tilly. “We’ve been passing it *round*.” She stops. Everybody has heard it.',
      'what did they score|how did they score': '“Two headers, a penalty, and a *pigeon*,” says Bernie.',
      'who singing|who is singing': '“Them,” says Bernie. “They’ve got *harmonies*.”',
      'where dog|where is dog': '“In goal,” says Tilly. “He wanted to see how it *felt*.”',
      'how stop number nine|how do we stop her|how do we stop their number nine': '“With a *bus*,” says Bernie.',
      'who hurt|anybody hurt|is anyone injured':
        'Four hands go up. One of them is Bernie’s, and she has been sitting *down*.',
      'who scored|how did they score': '“Their nine,” says Tilly. “Four times. She said *sorry*, the last time.”',
      'what other team like|are they good': '“They’ve got matching *bags*,” says Tilly.',
      'can we still win|is it over|what chances':
        '“It’s only four,” says Bernie. “I’ve seen us *lose* four in ten minutes. So it can be done.”',
    },
    penalty: {
      'how long left|how much time left': '“Twenty minutes,” says Bernie. “I’ve never *wanted* twenty minutes.”',
      'what score|what is score|what score now':
        '“Four–*two*,” says Bernie. She says it as one says the name of a place that one has only read about.',
      'did she get it|did she save it|did she stop it|is it in|did it go in':
        'She has got it. She has got it in both hands, and is turning it round, to see where it wants to be thinner.',
      'can tilly do it|will she save it|can tilly save it': '“She’s never dropped a *vase*,” says Bernie.',
      'why penalty|why did they get penalty|who gave penalty':
        '“She fell over a *worm*,” says Bernie. “I saw the worm.”',
      'what did dog do|why dog booked': '“*Dissent*,” says Bernie.',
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
      'how your knee|is your knee ok': '“It’s not *my* knee, is it,” says Saoirse, and looks at yours.',
      'why always hit post|why hit post|why post': '“It’s where it *went*,” says Saoirse. “I’m just checking.”',
      'who taught you|who taught you to shoot|who taught you football': '“A garage door,” says Saoirse.',
      'want to talk about it|do you want to talk': '“No,” says Saoirse, and hits the post. “*Do* you?”',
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
