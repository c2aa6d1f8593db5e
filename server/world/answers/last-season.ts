import type { StoryAnswers } from '.';

export const lastSeason: StoryAnswers = {
  tale: {
    'how much rent|what is rent|how much does it cost':
      '“I’ve stopped *opening* them,” says Cassius. “I can tell by the window in the envelope.”',
    'who doctor|which doctor|has she seen doctor':
      '“A Dr Bell,” says Cassius. “She signed his *prescription*. He was so pleased that he forgot to take it back.”',
    'are you ok|what wrong|are you all right': '“I had it in my *hand*,” says Vivian. She looks at the hand.',
    'do you know who i am|do you know me|remember me': '“You’re where the *words* come from,” says Vivian.',
    'what next line|what is line|what does she say next':
      '*Blow, winds, and crack your cheeks.* It is on your finger. It has been on your finger for eleven seconds.',
    'what king|which part|who does she play': '“*Lear*, darling,” says Vivian. “The one with the *weather*.”',
    'who is cassius|who is in wings|who is her son':
      'That is Cassius, in the wings. His lips are moving. He knows it all. He has never once been *asked*.',
    'want to stop|should we stop|stop play':
      '“It’s a *play*, darling,” says Vivian. “It stops when they put their coats on.”',
    'what if she can’t remember|what happens if she forgets|what if she forgets':
      '“Then one says something else,” says Vivian, “and one says it *beautifully*.”',
    'why is she looking at me|why look at me|why me': '“You’ve got such a *readable* face,” says Vivian.',
    'who in audience|who is watching|who out there':
      '“The front row’s all *nephews*,” says Vivian, shading her eyes. “Somebody’s nephews.”',
    'anyone else on stage|who else on stage|is she alone':
      'There is a storm, done by two men and a sheet of tin. They have both stopped to look.',
    'how long has she been acting|how long she acted|how long you been acting':
      '“Fifty-one years,” says Vivian. “I was *carried on*, darling. I was a baby in a fire.”',
    'are you ok|are you all right|is vivian ok':
      '“I’m in marvellous voice,” says Vivian. She is holding on to the edge of the table.',
    'how long play|when does it end|how long left': '“Two hours ten,” says June. “Two twelve, with the *thinking*.”',
    'should i call doctor|should we stop play|is there doctor':
      '“I’ve had my thumb on that curtain since March,” says June.',
    'can audience hear|can they hear me|did they hear':
      'Four hundred people have heard, and every one of them thinks that it was meant.',
    'is she acting|is this part of play|was that acting':
      '“She’s *always* acting,” says June’s voice. “It’s how you can tell when she isn’t.”',
    'does she remember me|does she know me|did she forget me':
      'She is looking at you with the greatest courtesy, as one looks at somebody whose name is going to come.',
    'what do i say|what line|what is next line|what is her line':
      '*Blow, winds, and crack your cheeks.* You have had it in your mouth for six weeks, like a sweet.',
    'how old vivian|how old is she': '“Thirty-nine,” says June’s voice, in the dark. “It’s in her contract.”',
    'what play|which play|what are we playing':
      '*Lear*. It is on the posters, on the bucket, and on the inside of her glove.',
    'how many people|how big audience|how full': 'Four hundred, and one coat. The coat has been there since Thursday.',
    'how long she forget|when did it start|how long has she been like this|since when':
      '“Since March,” says June. “She called the storm *darling*. I thought that it was a choice.”',
    'does anyone know|who knows|does cassius know': '“You,” says June. “Me. The cat.”',
    'should we tell|should i tell him|should we stop': '“I’d want to be told,” says June. “I’d *hate* whoever did it.”',
    'is she ill|what is wrong with her|is it dementia':
      '“There’s a word for it,” says June. “She’d want to know who wrote it.”',
    'how long theatre open|how old theatre|when built':
      'A hundred and eleven years. It says so over the door, with the second *1* hanging by its nail.',
    'what next|what scene next|what comes next': '“Heath,” says June. “Thunder. More thunder. Then she’s *lovely*.”',
    'what happens when theatre closes|when does it close|how long till it closes':
      '“Six weeks,” says June. “After that there’s a *gym*.”',
    'who left glove|whose glove|who sits there':
      '“He used to come every night,” says June. “Now it’s just the glove. I let it in on his ticket.”',
  },
  scenes: {
    pause: {
      'who asking|who are you|are you her husband|are you critic':
        '“I’m the *son*,” says Cassius. “I do the programmes.”',
      'what did critics say|critics say|good reviews':
        '“‘She seemed truly lost,’” says Cassius. He has it by heart already. “‘*Truly lost*.’ They gave it five stars.”',
      'who owns theatre|how much debt|is theatre in trouble':
        '“The bank’s got the roof,” says Cassius. “I’ve still got the *stairs*.”',
      'can i have drink|is that for me|what champagne':
        '“It’s *ginger ale*,” says Cassius. “Since the spring. She thinks that she’s had two.”',
      'has this happened before|did this happen before':
        '“She called me *Edwin*, at Christmas,” says Cassius. “That was her brother. I was wearing his *scarf*.”',
      'why think it was on purpose|why on purpose|was it on purpose':
        '“Because it was so *good*,” says Cassius. “It has to have been. One can’t be as good as that by— one *can’t*.”',
      'was it on purpose|did she forget|did she mean it': '“Was it?” says Cassius. He is holding on to both glasses.',
    },
    fool: {
      'what did shakespeare say|what does shakespeare say':
        '“He said, *leave him in a little longer*,” says Vivian, “and then he *forgot* him. It’s nobody’s fault, darling.”',
      'how many bells': '“Nine,” says Vivian. “One always loses one in the *storm*.”',
      'what if you forget|what if you forget line':
        '“Then you’ll be so *rude* to me,” says Vivian, “and I shall know just where I am.”',
      'why do i need bells|can i take bells off|are bells loud': '“Only when you *lie*, darling,” says Vivian.',
      'what do i have to wear|what do i wear|what costume':
        '“Bells, darling,” says Vivian. “So that I’ll know where you *are*.”',
      'what does fool do|who is fool|what do i do as fool':
        '“He stays,” says Vivian. “Everybody else in that play has somewhere to *be*.”',
      'can i act|what if i forget|what if i get it wrong':
        '“Then we shall both be wrong,” says Vivian, “and they’ll call it a *reading*.”',
    },
    juliet: {
      'how old is she now|how old she':
        'Seventy-two, by the programme. Fourteen, by the way that she is holding the *rail*.',
      'is she happy': 'She is fourteen. It is a balcony. There is somebody under it.',
      'who was her romeo|who romeo|who was romeo':
        '“Douglas,” says Vivian. “He ate *onions*. I’ve never been so in love.”',
      'anyone else hearing|does anyone notice|does audience know':
        'Four hundred people have leaned forward by an inch. It is the sort of thing that one hears.',
      'what is line|which line|what does romeo say|what do i say':
        '*O, wilt thou leave me so unsatisfied?* It is in your mouth before you have looked for it.',
      'does she know|where is she|who does she think i am':
        'She is on a balcony. It is warm there. You can see it on her.',
    },
    buyer: {
      'what did gran say|who is your gran|where is gran':
        '“She said, *don’t look at the wire*,” says the buyer. “I never *did*.”',
      'what did she look like|what was it like|what she look like flying':
        '“Like she’d *left something on the roof*,” says the buyer, “and it was no trouble.”',
      'why tape measure|why you have tape measure|what measure':
        '“Flats,” says the buyer. He blows his nose on the end of it. “It was going to be *flats*.”',
      'how much roof|how much does roof cost|what does roof cost':
        '“Forty thousand,” says Cassius. “I know it by heart. I *sing* it.”',
      'why crying|why is he crying|why are you crying':
        '“She came over my *head*,” says the buyer. “I was six. She dropped a bit of glitter on me. I wouldn’t let them wash it.”',
      'will he buy|will you mend roof|will he save':
        '“I only came to *measure*,” says the buyer. He has let go of the end of the tape. It has gone up into the dark.',
      'do you want to meet|would you like to meet|want to meet peter pan|want to meet vivian':
        '“Is she *here*?” says the buyer. He is wiping his shoes on the backs of his trousers.',
    },
    last: {
      'what day is it|what year is it|what time is it':
        '“It’s the last night,” says Vivian. “It always is. That’s what makes one *do* it.”',
      'can she go on|should she go on': '“Ten minutes,” says June’s voice. It has never been so careful with a number.',
    },
  },
  cast: {
    vivian: {
      'how long you act|how long you stage|how long you here':
        '“Since I was four,” says Vivian. “I was a cygnet. I *bit* somebody.”',
      'what day is it|what year is it|do you know what day':
        '“It’s a *performance* day, darling,” says Vivian. She is looking at your face to see if it was right.',
      'what is my name|do you know my name|who am i':
        'She turns back the edge of her glove, and reads. “There,” says Vivian. “What a lovely thing to be *called*.”',
      'have you eaten|are you hungry|what you eat|what did you eat': '“Soup,” says Vivian. “There’s a card about it.”',
      'favourite part|favourite|what you like best':
        '“The one that I haven’t done,” says Vivian. “There’s always one. One keeps it, like a *biscuit*.”',
      'are you scared|what you scared of|are you afraid': '“Of the *quiet* bit,” says Vivian, “before they decide.”',
      'who taught you|how you learn': '“My mother,” says Vivian. “She stood at the back, and said *what?*”',
      'do you love your son|do you love cassius|what think of cassius':
        '“He was born in an interval,” says Vivian. “I’ve been trying to give him the *second half*.”',
      'have you taken pills|tablets|did you take medicine|see doctor|want doctor':
        '“I’ve a little box with the days on,” says Vivian. “I’ve had Wednesday. I may have had it *twice*.”',
      'what you miss|do you miss': '“Nouns,” says Vivian.',
      'do you want to rest|are you tired|should you rest':
        '“I’ll rest when they stop *clapping*, darling,” says Vivian.',
    },
    cassius: {
      'how much debt|how much you owe|who you owe': '“All of row A,” says Cassius. “Some of B.”',
      'why you never act|why not on stage|did you ever act': '“I was a tree,” says Cassius. “I was *sick*.”',
      'have you eaten|are you hungry|did you eat': '“Ice cream,” says Cassius. “It was the interval.”',
      'where father|who your father':
        '“Second spear carrier,” says Cassius. “He’s on the right, in the photograph. There’s a *spear* in front of him.”',
      'do you love her|do you love your mother|do you know she ill':
        '“She’s my *mum*,” says Cassius. He seems to have walked into it in the dark.',
      'what you do all day|what your job': '“I answer the telephone,” says Cassius, “and say that I’m *out*.”',
    },
    june: {
      'how long you here|how long you work': '“Six years,” says June. “I came to mend a plug.”',
      'have you eaten|are you hungry': '“Humbug,” says June.',
      'do you sleep|did you sleep': '“Act three,” says June. “Standing *up*.”',
      'do you love her|do you like vivian|why you stay':
        '“She learned my name eleven times,” says June. “She was pleased, *every time*.”',
    },
  },
};
