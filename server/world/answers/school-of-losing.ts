import type { StoryAnswers } from '.';

export const schoolOfLosing: StoryAnswers = {
  tale: {
    'why tonight|why now|why come tonight': '“It’s tomorrow, tomorrow,” says Tavit. “I did look for a *later* night.”',
    'why eleven deaths|why so many deaths|why eleven': '“Ten were *rehearsed*,” says Master Zabel.',
    'how old is he|how old prince|how old are you':
      '“Twenty-four,” says Tavit. “There was a *parade*. I’d have liked a cake.”',
    'how die nicely|how do i die|how do you die well':
      '“You think of somebody who’ll be *annoyed*,” says Master Zabel. “And then you’re sorry. And then you drop the *left* hand.”',
    'where other shoe|where his shoe|where shoe': '“I believe that it got in *first*,” says Tavit.',
    'real sword|is sword real|are swords real': '“It’s real,” says Master Zabel. “It’s only been *talked* to.”',
    'do i get paid|how much am i paid|is there pay': '“Forty to fall,” says Master Zabel. “Forty more if they *cry*.”',
    'who are ten thousand|who comes tomorrow|who is watching tomorrow':
      '“People with sandwiches,” says Master Zabel. “They’ve come to see somebody die. It’d be *rude* to do it quickly.”',
    'what are lights|what are those fires|what fires': '“Those are cooking fires,” says Tavit. “Ten men to a fire.”',
    'will you be punished|what happens if you lose|what if you lose':
      '“I’d be a *disappointment*,” says Tavit. He says it as other people say *the seaside*.',
    'can you fight|are you good|how good are you':
      '“A hundred and four,” says Tavit. “I thought that I was *good*. Then one of them winked.”',
    'do you want tea|want tea|want drink|want food':
      '“Yes, please,” says Tavit. He catches the cup before you have let go of it. “*Sorry*,” says Tavit.',
    'who knows you are here|does anyone know|are guards looking':
      '“They think that I’m asleep,” says Tavit. “I’m *very* good at it. I’ve had lessons.”',
    'is he really prince|are you really prince|are you prince':
      '“I’ve got the *shoe*,” says Tavit. “It’s got a crown in it. I did ask for plain.”',
    'what do i do|what should i do|do i teach him': '“He’s on the wall,” says Master Zabel. “I’d start with *off* it.”',
    'who am i fighting|who do i fight tomorrow|who do i lose to':
      '“The heir,” says Master Zabel. She looks at the wall, where he is hanging. “*Him*.”',
    'how many times have i died|how many deaths':
      '“Two hundred and six,” says Master Zabel. “I’ve wept at three. I had a *cold*.”',
    'why does school lose|why do we lose|what is this school|why lose on purpose':
      '“Princes like to win,” says Master Zabel, “and somebody has to make it look *difficult*.”',
    'who is at war|who will march|who are soldiers|what army|why war':
      '“There’s a valley on the other side,” says Tavit. “It’s got people in it. I did *ask*.”',
    'what happens tomorrow|when is duel|when do we fight|what time duel':
      '“Eleven o’clock,” says Master Zabel. “There’ll be a triangle.”',
    'whose shoe|why shoe|why one shoe':
      '“It’s mine,” says Tavit. “I threw it over to see whether it was *safe*. I’d only the two.”',
    'who left rope|who put rope|how did he get over':
      '“Somebody left a rope out,” says Master Zabel. “Very *careless*.”',
    'how old school|how old is school':
      '“Three hundred years,” says Master Zabel. “We’ve never had to replace the *trophy shelf*.”',
    'why prince want to lose|why would he want to lose|why do you want to lose':
      '“If I win, it’s a *sign*,” says Tavit. “They’ve had the trumpets cleaned.”',
    'what country|where are we|what kingdom':
      '“Ardashen,” says Tavit. “It’s that one, and that one, and, from tomorrow, the one *behind*.”',
    'does it hurt|does dying hurt': '“Only if you’re *thinking* about it,” says Master Zabel.',
  },
  scenes: {
    lesson: {
      'why can’t you lose|why can’t you fall|why always win':
        '“They began when I was four,” says Tavit. “They threw things. If I dropped one, somebody else was *sorry* for it.”',
      'can i teach you|how do i teach you|what should i do':
        '“He’s never been *let go of*,” says Master Zabel. “Begin there.”',
    },
    purse: {
      'how much money|how much in purse|how much': '“Forty now, and forty after,” says General Voskan.',
      'how many came home|how many died last time|how many died': '“One rides at the *front*,” says General Voskan.',
      'does he know prince is here|did he see':
        '“He knows that I’m sitting *comfortably*,” says Master Zabel. The cushions do not breathe.',
    },
    names: {
      'what happened brothers|what happened your brothers|where brothers|did brothers die':
        '“They’re on the other wall,” says Master Zabel. “In the second room. Under *D*. Our mother spelled it with a *D*.”',
      'what brothers called|brothers names': '“Davit and Dikran,” says Master Zabel. “They shared a pair of *boots*.”',
      'who are names|what names|whose names':
        'They are all yours: three hundred years of people who fell down beautifully at eleven, and were never told what happened at noon.',
      'did you love king|did you love him|what was king like':
        '“He said *thank you*,” says Master Zabel. “They don’t, as a rule.”',
    },
    arena: {
      'how long until noon|how long till noon|what time is it':
        '“Three-quarters of an hour,” says Tavit. “I’m told that it’s quite a long time, if one’s *losing*.”',
      'who won|who is winning|does it count': '“Who WON?” says somebody’s grandmother again.',
      'how long until noon|what time is it|how long do we need':
        'It is a quarter past eleven. The shadow on the sundial is in no hurry whatever.',
      'what does king think|where king|is king watching':
        'The king is leaning forward. He had forgotten, you think, that it was possible not to know.',
    },
  },
  cast: {
    tavit: {
      'who taught you|who taught you fight':
        '“Eleven fencing masters,” says Tavit. “They’ve all retired. It was the *thanking* that did it.”',
      'how many times have you won|how often have you won|have you always won':
        '“I once lost a *glove*,” says Tavit. “It was returned with a medal.”',
      'how old you': '“Twenty-four,” says Tavit. “There was a *parade*. I’d have liked a cake.”',
      'have you eaten|are you hungry|what you eat':
        '“I’ve got a cheese,” says Tavit. He has been holding it behind his back the whole time.',
      'favourite|what you like': '“Thursdays,” says Tavit. “Nobody’s ever *won* anything on a Thursday.”',
      'what you want to be|what you do instead|if you not prince':
        '“I’d like to keep a shop,” says Tavit. “A small one. And be *out of* things.”',
      'do you have friends|who your friend':
        '“There’s the boy who brings my water,” says Tavit. “And there was a pony.”',
      'are you scared|what you scared of':
        '“Of applause,” says Tavit. “You can hear how many *feet* there are under it.”',
      'do you love your father|what father like|what king like': '“He’s got very good *posture*,” says Tavit.',
      'what boy called|who water boy|who is boy':
        '“Aram,” says Tavit. “He’s sixteen. He’s had his name sewn in his *collar*. I asked him why.”',
    },
    zabel: {
      'why didn’t you tell me|why not tell me': '“You were *nineteen*,” says Master Zabel. “You’d such a nice fall.”',
      'are you angry|are you cross': '“I dust,” says Master Zabel. “It’s a very *good* wall.”',
      'how long you teach|how long you here|how long you master':
        '“Thirty-one years,” says Master Zabel. “Before that I was *good*.”',
      'have you eaten|are you hungry': '“Apple,” says Master Zabel. She looks at it. “*Some* of an apple.”',
      'what happened knee|does your knee hurt': '“I landed on a king,” says Master Zabel.',
      'favourite death|best death|which death best':
        '“The Dropped Glove,” says Master Zabel. “There’s no blood in it. It’s all in the *gloves*.”',
      'are you proud of me|am i good':
        '“You’re *late* on the left,” says Master Zabel. She has peeled you the whole apple.',
      'what you miss|do you miss': '“Being *surprised*,” says Master Zabel.',
    },
    voskan: {
      'why you cry|why are you crying': '“It’s the BRASS,” says General Voskan.',
      'have you eaten|are you hungry':
        '“One dines *after*,” says General Voskan. “With the survivors.” He stops. “That is what it’s called. It’s only a *dinner*.”',
      'have you killed|how many wars': '“Eleven campaigns,” says General Voskan. “I have all the *menus*.”',
    },
  },
};
