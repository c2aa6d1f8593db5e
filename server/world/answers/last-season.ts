import type { StoryAnswers } from '.';

export const lastSeason: StoryAnswers = {
  tale: {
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
      'was it on purpose|did she forget|did she mean it': '“Was it?” says Cassius. He is holding on to both glasses.',
    },
    fool: {
      'what does fool do|who is fool|what do i do as fool':
        '“He stays,” says Vivian. “Everybody else in that play has somewhere to *be*.”',
      'can i act|what if i forget|what if i get it wrong':
        '“Then we shall both be wrong,” says Vivian, “and they’ll call it a *reading*.”',
    },
    juliet: {
      'what is line|which line|what does romeo say|what do i say':
        '*O, wilt thou leave me so unsatisfied?* It is in your mouth before you have looked for it.',
      'does she know|where is she|who does she think i am':
        'She is on a balcony. It is warm there. You can see it on her.',
    },
    buyer: {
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
