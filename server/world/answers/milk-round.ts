import type { StoryAnswers } from '.';

export const milkRound: StoryAnswers = {
  tale: {
    'what is in milk|why not drink milk|is milk poisoned|what is wrong with milk':
      '“I don’t know,” says Dilys. “But I’m the only one who doesn’t have it, and I’m the only one who’s *up*.”',
    'who is talking|who said that|who is speaking|who is it|what is talking':
      '“All of them,” says Dilys. “And not any of them. It’s like when a *choir* does it.”',
    'are they all asleep|are they asleep|are they awake|do they know':
      '“They don’t remember,” says Dilys. “I told the dentist what he’d said. He gave me a *sticker*.”',
    'why one word|why only one word each|why does each house say one word':
      '“It’s only got a little bit of each of them,” says Dilys. “The bit where the *snore* goes.”',
    'what happened to last milkman|who was last milkman|where is last milkman':
      '“Number twelve,” says Dilys. “He’s still got his *coat* on.”',
    'what does it want|what is it saying|what does it say':
      '“It wants to know if it’s missed it,” says Dilys. “It never says missed *what*.”',
    'why are you awake|why are you up|why aren’t you asleep|why not in bed|should you be in bed':
      '“Nobody’s *said*,” says Dilys. She waits a moment, in case you are about to.',
    'where are your parents|where is your mum|does your mother know':
      '“She’s there,” says Dilys. She points the torch at a window. A woman’s face is lying in it, smiling, like something left on a *counter*.',
    'what happens if late|what if milk is late|why hate late|what happens if i am late':
      '“Last time was two minutes,” says Dilys. “They all sat *up*.”',
    'how many houses|how many people live here|how long is street':
      '“Twenty-four,” says Dilys. “It used to be twenty-six. There’s a *gap*, and then there’s a very flat bit.”',
    'what time is it|how long until morning|when does it get light':
      '“Ten past three,” says Dilys. “It’s been ten past three for quite a *bit*.”',
    'is it dangerous|will it hurt us|are we safe|is it safe':
      '“It’s never hurt anybody,” says Dilys. “It’s just that it’s very big, and it’s *upset*.”',
    'does baby always talk|how can baby talk|can baby talk':
      '“Only the fourth word,” says Dilys. “It tries to give her easy ones. She once got *nevertheless*.”',
    'what is in book|what have you written|can i see book|may i see your book':
      '“Two years,” says Dilys. “I’ve marked it. It’s good on *feelings*, but it never says what it’s about.”',
    'can we wake them|how do we wake them|can you wake them up': '“I’ve tried *cymbals*,” says Dilys.',
    'can we run|can we leave|should we leave|can we escape':
      '“You can,” says Dilys. “You’ve got a *float*. It does nine miles an hour.”',
    'what should i do|what do i do|what now': '“Say something back,” says Dilys. “I’ve only ever *marked* it.”',
    'why me|why is it talking to me|does it know me|how does it know me':
      '“You stop at every house,” says Dilys. “In *order*. You’re the only one who’s ever heard the whole of it.”',
    'is it ghost|is it demon|is it monster|is it alien': '“It said *excuse me*, in March,” says Dilys. “Do they?”',
    'do you have friends|who are your friends':
      '“There’s the cat,” says Dilys, “but only when it’s *awake*, and then it doesn’t say anything.”',
  },
  scenes: {
    question: {
      'who is at number twelve|why always mum|why does he say mum|who is he':
        '“He’s hers,” says Dilys. “The dairy lady’s. She never goes past without looking the other *way*.”',
      'how does it know it’s me|can it see me|can it hear me': '“It can hear your *bottles*,” says Dilys.',
      'what should i say|what do i say to it|should i answer':
        '“Be nice,” says Dilys. “Use short ones. It’s got to pass them *along*.”',
      'why smell of rain|do i smell': '“It’s the ice,” says Dilys. “Off the float. It’s been *hot* for them, as well.”',
    },
    steps: {
      'what is in milk|what did you put in milk|what is nightcap':
        '“Valerian and poppy,” says Mrs Pellow. “And honey. They were always very good about the *honey*.”',
      'how long have you done this|how long has this been|when did it start':
        '“Since the ninth of May, 1931,” says Mrs Pellow. “There was a nasty jolt, and my mother had some *valerian* in.”',
      'did they agree|do they know|did you ask them':
        '“One doesn’t wake people,” says Mrs Pellow, “to ask if they would like to *sleep*.”',
      'what happens if they don’t get milk|what if they don’t drink|what if i stop':
        '“I have never been so *curious* as that, dear,” says Mrs Pellow.',
      'why did you hire me|why me': '“You were tired,” says Mrs Pellow, “and you were on *time*. I had hopes of you.”',
      'is that your mum|is that your mother': '“Yes,” says Dilys. “That’s her nice nightie. I *ironed* it.”',
    },
    twelve: {
      'why didn’t you stop|why did you go on|why not stop':
        '“If there was nothing here,” says Mrs Pellow, “then I had done it to him for *nothing*.” She puts her hand on the floor. It lifts her hand, and sets it down.',
      'is it angry|is it angry with us|will it be angry':
        '“I don’t think that it’s ever got as far as *angry*,” says Dilys. “It’s still looking for its shoes.”',
      'why pour it down sink|why did you pour milk down sink':
        '“Mum poured it out for me every morning,” says Dilys. “It’s the only thing that she *does*. I couldn’t leave it there.”',
      'can martin wake up|will he wake up|can we wake martin':
        '“I come and cut his hair,” says Mrs Pellow. “The first Sunday of the month. I always say, *hold still*.”',
      'whose dreams|what do you mean ours|why our dreams':
        '“The one with the teeth is the dentist’s,” says Dilys. “I’ve *cross-referenced*.”',
    },
    under: {
      'what is it|what is that|what are you looking at':
        '“It’s a *person*,” says Dilys. “I don’t mean one of us. I mean that there’s somebody *in*.”',
      'what happens if it wakes|what if it wakes up|is it safe to wake it':
        '“Then I suppose that we shall have to introduce ourselves,” says Mrs Pellow. She does up her coat.',
      'what should i do|what would you do|what do we do':
        '“When I have a bad one,” says Dilys, “I’d like it if somebody came and sat on the *edge*.”',
      'how much time|how long do we have|what time is it':
        '“Four minutes,” says Mrs Pellow. She shows you both watches.',
      'can it hear me|does it hear us': 'The lids flutter. “*Is. That. The. Bell*,” says the Row, a long way up.',
    },
  },
  cast: {
    dilys: {
      'what you eat|have you eaten|are you hungry':
        '“Ice cream,” says Dilys. “The *lactose-free*. I’d give anything for a sprout.”',
      'favourite|what you like': '“Being *told off*,” says Dilys. “I had it once at swimming. It was brilliant.”',
      'are you tired|do you sleep|when do you sleep':
        '“In geography,” says Dilys. “She says that it’s the right *place* for it.”',
      'do you like me|do you trust me': '“You’ve not yawned *once*,” says Dilys. “I’ve been watching for it.”',
      'what you want to be|when you grow up': '“A night nurse,” says Dilys. “Or an *owl*.”',
    },
    pellow: {
      'do you sleep|when did you last sleep|are you tired':
        '“The fourth of August, 1994,” says Mrs Pellow. “It was a very *nice* one.”',
      'do you drink it|do you drink milk': '“Black tea,” says Mrs Pellow.',
      'favourite|what you like': '“Ten past seven,” says Mrs Pellow. “When all the chimneys are still there.”',
      'do you miss him|do you love him|do you miss martin':
        '“I’m with him every night,” says Mrs Pellow. “For as long as two *bottles* take.”',
      'what your mother like|tell mother': '“Certain,” says Mrs Pellow.',
    },
    row: {
      'are you real|are you alive|are you awake': '“Pinch. *Me*,” says the Row.',
      'what is your name|have you name': '“It. Will. Be. On. The. *Register*,” says the Row.',
      'are you angry|do you hate us': '“I. Thought. That. You. Were. Angry. With. *Me*,” says the Row.',
      'do you like milk|do you like it':
        '“It. Is. Very. *Kind*. Of. You,” says the Row. You can hear it trying not to be sick.',
      'what you dream|what is your dream': '“Stairs,” say the even numbers. “*Stairs*,” say the odd ones.',
    },
  },
};
