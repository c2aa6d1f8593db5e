import type { StoryAnswers } from '.';

export const oldIron: StoryAnswers = {
  tale: {
    'why gone quiet|why so quiet|why has it gone quiet':
      '“It’s *coming*, dear,” says MAGPIE. “It puts its finger to its lips first.”',
    'how old engine|how old are you|how old is engine':
      '“A lady doesn’t say, dear,” says MAGPIE. “The *plate* does. It’s behind the boiler.”',
    'where is everybody|where everyone|where are other people':
      '“Lying down,” says Rook. “All of them. Like it was *naptime*.”',
    'who are you talking to|who talking to':
      '“*You*, dear,” says MAGPIE. “I’ve been doing it since you were six. You had your hood up.”',
    'is it dangerous|is it safe|are we safe':
      '“Only if you lean on the *left*, dear,” says MAGPIE. “That’s where I keep the ladder.”',
    'what is wrong with clothes|what wrong with what i’m wearing':
      '“It’s very *brave*, dear,” says MAGPIE. A hatch opens, and a cardigan comes out.',
    'can you fly|can she fly|do you have rockets': '“I *hopped*, once,” says MAGPIE. “There’s a lake there now.”',
    'is it safe|will it break|does it work|does she still work':
      '“She’s held together with *bunting*,” says Rook. “I’m not kidding. It’s load-bearing.”',
    'who is rook|who is girl|who are you':
      '“Rook,” says Rook. “I’m the mechanic. I’m *fourteen*, and if you say anything I’ve got a spanner.”',
    'how long you here|how long in hill|where were you': '“I’ve been a *hill*,” says MAGPIE. “There were picnics.”',
    'can i have snack|can i eat sandwich|can i have sandwich':
      '“One bite, dear,” says MAGPIE. “You’ll want your strength.”',
    'am i pilot|why me pilot|do i have to drive':
      '“You’re sitting in the *seat*, dear,” says MAGPIE. “People have begun with less.”',
    'what do i do|how do i drive|how start|what does lever do':
      '“One *asks*, dear,” says MAGPIE. “It’s a very old system.”',
    'how old sandwich|how old is sandwich': '“Forty years on Thursday, dear,” says MAGPIE. “I’ve kept it *wrapped*.”',
    'what kind sandwich|what in sandwich|what sandwich': '“It’s ham, dear,” says MAGPIE. “It was ham.”',
    'what sound|what was that sound|what is that noise|what is coming':
      '“It’s a *lullaby*,” says MAGPIE. “I’ve an ear trumpet. I only get the bass.”',
    'why me|why did you ask for me|why do you want me':
      '“You’ve her *ears*, dear,” says MAGPIE. “And nobody else’s mother answered the telephone.”',
    'what happened grandmother|where is gran|is grandmother dead|did you know gran':
      '“She walked home,” says MAGPIE. “I watched her as far as the gate. She turned round *twice*.”',
    'what gran called|grandmother name': '“Greta,” says MAGPIE. “Flight Officer. She only ever put the *G*.”',
    'how big magpie|how tall|how heavy': '“Ninety tonnes,” says Rook. “Ninety-one, with the *cushions*.”',
    'why no weapons|where are weapons|where guns|do you have weapons':
      '“I gave those up,” says MAGPIE. “One just puts them down, and then one’s hands are *free*. Hand.”',
    'why doily|what doily for': '“It’s where the targeting was,” says MAGPIE.',
    'how many pilots|who other pilots|who were pilots':
      '“Nine,” says MAGPIE. “Greta, Tom, little Tom, the Captain, Bea, Aldous, the twins, and one who never said. I’ve his *glove*.”',
    'what happened other machines|why did others stop|why did machines stop|why fall asleep':
      '“They were told to lie down, ever so nicely,” says MAGPIE. “They’re *young*. They’ve good hearing.”',
    'why didn’t magpie stop|why are you awake|why not you':
      '“I’m *deaf*, dear,” says MAGPIE. “It’s come in very useful.”',
    'what happened arm|where other arm|why one arm':
      '“Your grandmother put me between the guns and a school,” says MAGPIE. “It was a perfectly good arm. I’ve never missed it.”',
    'are we going to die|will we win|can we win':
      '“Nobody’s ever died in *that* seat, dear,” says MAGPIE. “I shouldn’t allow it.”',
    'where are we|what place|where are we going':
      '“Cobb’s Top Field,” says Rook. “You can see four counties. You used to be able to *hear* them.”',
    'who built magpie|who made you|who programmed you':
      '“A Miss Eleanor Frisk,” says MAGPIE. “She’d taught juniors for thirty years. They asked her to make me *firm*.”',
  },
  scenes: {
    please: {
      'who taught you manners|who taught you talk':
        '“Miss Arkwright,” says MAGPIE. “She had a bell, and a *ruler*. I’ve still got the bell.”',
      'angry with me|are you angry|are you cross': '“I’m *waiting*,” says MAGPIE. “It’s quite a different noise.”',
      'do i say please|should i say please|say please': '“I couldn’t *possibly* tell you, dear,” says MAGPIE.',
      'what are you waiting for|what do i say|what magic word':
        '“There’s a *word*, dear,” says MAGPIE. “Your grandmother knew it.”',
    },
    ines: {
      'how long since you slept|when did you sleep|did you sleep': '“Somebody had to be *up*,” says Ines.',
      'have you been crying|are you crying': '“It’s *hay fever*!” shouts Ines.',
      'are you on your own|are you alone':
        '“There’s *forty* of us!” shouts Ines. Then she looks. “There’s me,” she says.',
      'where rest of army|where is army|where others':
        '“They’re *here*,” shouts Ines. She waves the rifle at forty enormous backs. “They won’t get *up*!”',
      'who are you|who is she|who is that|who is that woman':
        '“Sergeant Ines *Calloway*,” she shouts. “There’s— there’s forty of us! They’re *resting*!”',
      'who are statues|what are statues|what statues':
        '“Second Armoured,” says Ines. “They’re machines. There’s people in them. They’re *breathing*. I’ve listened at every one.”',
      'when did you last eat|have you eaten|are you hungry|when last eat':
        '“Yesterday,” says Ines. “A biscuit. I broke it in forty-one. I don’t know *why*.”',
      'are people alive|are they alive|are they dead|who is inside':
        '“Asleep,” says Ines. “They’re *smiling*. That’s the worst of it.”',
      'how long you up here|how long you alone|how long you here':
        '“Since yesterday noon,” says Ines. “It was the longest *Wednesday*.”',
    },
    hum: {
      'are you sleepy|are you tired': '“*No*,” says Rook, and yawns so wide that you can see what she had for lunch.',
      'why kneel|why do they kneel|why want us to kneel|why want everybody to kneel':
        '“It isn’t *kneeling*, dear,” says MAGPIE. “It’s how one sits, at bedtime, when one’s being *told* something.”',
      'what does it want|why is it humming|why hum': '“It’s *shushing* us,” says Rook. “My aunt does it. I HATE it.”',
      'who is mrs cobb':
        '“It’s her field,” says Rook. “She’s ninety. She said that we could have the bunting back to *do* it in.”',
    },
    lullaby: {
      'does it have kids|does it have children|whose children': '“She *thinks* so,” says MAGPIE.',
      'why lonely|why is it lonely|is it lonely':
        '“She’s been singing on her *own*, dear,” says MAGPIE. “You try it. It’s the second verse that does it.”',
      'did he sleep in the end|did baby sleep':
        '“On a Thursday,” says Ines. “I sat there with my arm dead till it got *light*. I didn’t like to move.”',
      'who baby|who is baby|what baby|who is dan|what son called|how old son': '“Dan,” says Ines. “He’s six.”',
      'what worked|what worked for colic|how did you stop|what helped':
        '“Nothing worked,” says Ines. “You just didn’t *leave*.”',
      'who is it singing to':
        '“All of them,” says Ines. She looks down the hill, at forty people kneeling in the barley. “It thinks that they’re *up late*.”',
    },
    last: {
      'where children|what happened its children|who switched off':
        '“Somebody finished with them,” says MAGPIE. She says it very drily. It is the driest that she can do.',
      'will you die|would you die|what happens if you walk':
        '“I’d be *off*, dear,” says MAGPIE. “It isn’t the same. I’ve been off before. It was quite restful.”',
    },
  },
  cast: {
    magpie: {
      'how old you': '“Sixty-two, dear,” says MAGPIE. “In *machine* years I’m scrap.”',
      'have you eaten|are you hungry|what you eat':
        '“Coal,” says MAGPIE. “And I do like a *bun*. I only like to have it by me.”',
      'what you miss|do you miss':
        '“Being slammed,” says MAGPIE. “She always slammed me. Everybody’s so *careful* now.”',
      'favourite|what you like': '“Ironing weather,” says MAGPIE.',
      'are you lonely|were you lonely|what you do all day':
        '“I’d the thrush,” says MAGPIE. “One does the crossword. One does the *same* crossword.”',
      'did you kill|have you killed|did you fight':
        '“I was very good at it, dear,” says MAGPIE. All the little drawers are quite still. “That’s why I stopped.”',
      'can you dance|can you run|can you jump':
        '“I did the Gay Gordons once,” says MAGPIE. “They had to redraw the *county*.”',
      'do you like rook|what think of rook':
        '“She’s a very *thorough* child,” says MAGPIE. “I’ve had bolts tightened that I was keeping for best.”',
      'do you like me|do you trust me': '“You wiped your *feet*, dear,” says MAGPIE.',
    },
    ines: {
      'where you from|where you live':
        '“Two rooms by the gasworks,” says Ines. “He’s got the one with the *stars* on.”',
      'are you hurt|what happened hands|did you burn':
        '“I tried the hatches,” says Ines. She looks at her hands as if they had been issued to her. “They were hot.”',
      'are you scared|are you afraid': '“I’m a *sergeant*,” says Ines.',
      'who with your son|where your son|who looking after': '“My mum’s got him,” says Ines. “He’ll have had chips.”',
      'do you trust magpie|do you trust her|do you like magpie':
        '“She told me that I’d nice *posture*,” says Ines. “I’d been holding that gun for thirty hours. I nearly *cried*.”',
    },
    rook: {
      'how old you': '“*Fourteen*,” says Rook. The spanner comes up.',
      'where parents|where your parents|who looks after you|where your mum':
        '“She does,” says Rook, and hits MAGPIE, quite fondly, with the flat of her hand.',
      'have you eaten|are you hungry': '“*Always*,” says Rook.',
      'who taught you|how you learn': '“I took her apart,” says Rook. “Then it was *dark*, so I had to put her back.”',
      'favourite|what you like': '“The noise when it *fits*,” says Rook.',
      'are you scared|are you afraid': '“I’m *furious*,” says Rook. “It’s the same, only you get more done.”',
      'why you swear|what you say': '“I only said *bum*,” says Rook.',
    },
  },
};
