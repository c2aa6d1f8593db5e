import type { StoryAnswers } from '.';

export const houseCount: StoryAnswers = {
  tale: {
    'why ninety-eight|why count to hundred|why is she counting': '“It’s your turn to *hide*, dear,” says Edith.',
    'what favourite game|what game|what do you like to play|want to play':
      '“*Sardines*,” says somebody small. “*You’re ever so good at it. You’re nearly all in.*”',
    'have you key|where key|is there key|who has key':
      '“It’s on its *hook*,” says Edith. “It’s always on its hook. I’ve thrown it in the pond.”',
    'who is corin|where corin|is there anybody called corin':
      '“Your cousin,” says Edith. She has to think of the word.',
    'can i say four|what if i say four|what if i say two':
      '“Don’t *try* numbers on it, dear,” says Edith. “It keeps them.”',
    'what happened to last person|who counted before me|who did it before':
      '“I did,” says Edith. “I’d a very clear *voice*. Then one day it asked me who I’d *left out*.”',
    'who am i|who are you to me|are you my aunt':
      '“You’re Margaret’s girl, or Margaret’s boy,” says Edith. “It’s not the *light* to ask.”',
    'how long has this gone on|how long this|how long have they counted':
      '“A hundred and sixty years,” says Edith. “There’s a *gap*, in 1911. We don’t use that room.”',
    'can i go up|should i go up|go upstairs': '“You can always go *up*,” says Edith.',
    'are we alone|who else here|anybody else here':
      '“You’ve just *said*, dear,” says Edith. “Three. We’re to hope so.”',
    'whose house|who owns house|is this my house': '“Yours,” says Edith. “You signed. It was ever so *pleased*.”',
    'why clock not strike|why doesn’t clock strike|what is wrong with clock|why clock wait':
      '“It’s *listening*,” says Edith. “It struck in the middle, once. They’d to begin again with a different uncle.”',
    'is that child|is it child|is there child|whose child':
      '“There hasn’t been a child in this house since *I* was one,” says Edith.',
    'what happened last night|what happened yesterday': '“We said three,” says Edith. “And there *were*.”',
    'is there electricity|why so dark|can we turn on light':
      '“She prefers it low,” says Edith. “For the *shadows*. She does a rabbit.”',
    'where is corin|where is my cousin|is corin ok':
      '“I’m here,” says Corin, behind you. He had not been, a moment ago; and then, quite certainly, he had.',
    'what is upstairs|who is upstairs|is someone upstairs': '“Beds,” says Edith. “One of them’s made by itself.”',
    'why count aloud|why do i have to say it|why me': '“It’s yours now,” says Edith. “The house, and the sum.”',
    'can i say four|can i say other number|what if i say four':
      '“It would lay for four,” says Edith. “It’s *so* obliging.”',
    'who was third|why three|why say three|who are three|which three':
      '“You,” says Edith, “and me, and the boy.” She has not looked to see which boy.',
    'who laughed|who is laughing|who giggled': '“It’s an old house,” says Edith. “They laugh.”',
    'does it get angry|is house angry|will it be angry|what if i am wrong':
      '“It isn’t ever *cross*,” says Edith. “It believes you. That’s so much worse.”',
    'who is counting|who asks how many|what does house want':
      '“It likes to know that everybody’s in,” says Edith. “Your mother’s just the same.”',
    'how old house|when house built|who built house':
      '“1861,” says Edith. “It was built for a family of four. It’s never got *over* it.”',
    'why nine|what happens at nine|why nine o’clock': '“It’s bedtime,” says Edith.',
    'why was door locked|why is it locked|why did i lock it':
      '“You locked it on Tuesday,” says Edith. “You said that there was a draught. You were quite white.”',
    'who sleeps there|whose room|whose bed|what is in room|what behind door':
      '“It’s the nursery,” says Edith. “One doesn’t *use* it.”',
    'who is fourth|who is little girl|who is she|who is child|what girl called|who is wick':
      '“We don’t use names after dark,” says Edith. She glances at the ceiling. “She answers to all of them.”',
    'how old girl|how old is she|how old fourth':
      '“Seven,” says Edith. “She was seven when I was six. I did think that I’d catch *up*.”',
    'can we leave|can i go home|how do we get out|can i sell house':
      '“You can go to the gate,” says Edith. “It’s a pleasant walk.”',
    'who else has house|what neighbours|are there neighbours':
      '“There’s the Colbys, at the bottom,” says Edith. “They wave. They wave rather *high up*.”',
    'is there ghost|is house haunted|is it haunted': '“What a word,” says Edith. “It’s *lived in*.”',
    'what happened brother|edith brother|who was brother':
      '“Thomas,” says Edith. “He did the funny voices.” She smooths a bit of wallpaper. “It still won’t take paste.”',
    'what does she want|what ghost want|what does it want': '“*One more go*,” says somebody small.',
    'why is fire lit|who lit fire|who makes fire|who cleans':
      '“It gets *done*,” says Edith. “I’ve never liked to ask. One doesn’t, with good help.”',
    'how did you die|how did she die': '“*I hid really well*,” says somebody small.',
    'where edith sleep|who tucks': '“At the front,” says Edith. “She comes in about two. Her feet are like *ice*.”',
  },
  scenes: {
    nursery: {
      'what is she counting|how far does she count|what happens at hundred':
        '“*A hundred!*” says somebody on the landing. “*Coming!*”',
      'whose toys|are there toys|what toys': 'There is a rocking horse. It is still *going*.',
      'who made fire|who lit fire|why is there fire':
        'Somebody has put on three small coals, with their fingers. You can see the *fingers*.',
      'is this your bed|whose bed|who sleeps here':
        'The dent in the pillow has got a little deeper. It is listening with its whole *head*.',
      'who is on landing|who outside|who said that|who is there': '“*Not telling*,” says the landing.',
      'why counting|what is she counting to|what happens at hundred':
        'Everybody knows what happens at a hundred. You have known it since you were four.',
    },
    book: {
      'what was first number|how old is book|when does it begin':
        'It begins in 1864. *Seven*, it says. And the next night, *six*. And then, for a long time, *six*.',
      'who crossed it out|who changed it': 'It is a very straight line. There is a ruler in the drawer. It is *warm*.',
      'who crossed it|who crossed out|why crossed out|who did that':
        'You hold it to the light. It was done with a school ruler, by somebody who put her tongue out to do it.',
      'how far back|how old book|who began book':
        'The first page says *1861*. The ink is brown, and the hand is the same as last night’s, and last night’s was yours.',
      'is that my handwriting|why is that my handwriting|why my handwriting|how my writing':
        '“It’s whoever’s turn it is,” says Edith. “I had lovely sevens, once. They were my *mother’s*.”',
      'what number|what does it say|what should it say':
        'It says *3*, under the line. Over the line somebody has left room.',
    },
    supper: {
      'where cook|who cooked|what is for supper':
        '“Mutton,” says Edith. “It’s always been mutton. You’ll find that you don’t mind it, after the first *year*.”',
      'can we talk to her|say hello to her|can she hear us':
        'The daisy turns round in its water, to see who is speaking.',
      'what is in glass|why water|why daisy': '“She always *brought* something,” says Edith.',
      'do you see her|can you see her|do you see her too':
        '“I don’t look,” says Corin. He passes the salt to nobody. It is taken.',
      'how long has she been here|how long is she here':
        '“Since before the good china,” says Edith. “It was she who chose it.”',
      'why leave it|why leave plate': '“Because you’d only have to *fetch* it again,” says Edith.',
      'what for supper|what are we eating|what is for dinner':
        'Shepherd’s pie. A very small corner of it has already gone.',
      'what does she like|what does she eat|what girl like eat':
        '“Puddings,” says Edith. “She only ever eats the *skin*.”',
      'who put daisy|who picked daisy|who brought daisy|who laid':
        'There is mud on the cloth, in a line, at about the height of a child’s elbow. It goes out under the door.',
    },
    mother: {
      'how long you here|how long have you been': '“Since you *said* me,” says Corin.',
      'do you like being corin|like being corin': '“It’s got a *jumper*,” says Corin.',
      'will you hurt me|are you going to hurt me': '“I don’t know how,” says Corin. “I’ve only learnt *cousin*.”',
      'why pretend|why did you pretend|why lie':
        '“You said *three*,” says Corin. “There were only two of you. I thought, well, somebody had better *be* it.”',
      'what did mother say|what mother say about corin':
        '“Who, darling?” It is a bad line, but it was quite a clear *who*.',
      'what are you|are you real|are you ghost|are you my cousin': '“I’m being him as hard as I *can*,” says Corin.',
      'what is wrong with you|why are you scared|what are you afraid of':
        '“If she doesn’t know me,” says Corin, “then who’s *holding me up*?”',
    },
    gate: {
      'did she know about you|did edith know':
        '“She knitted me the jumper,” says Corin. “She said *you’ll be cold, whatever you are*.”',
      'what time is it':
        '“Eight fifty-nine,” says Corin. “It’s been eight fifty-nine since you picked up the suitcase.”',
      'what do we do|what now': '“It’s nearly nine,” says Corin. “It’ll want a *number*.”',
      'why can’t i leave|why can i not leave|why can’t we leave':
        '“It hasn’t been *told* that you’ve gone,” says Corin.',
      'who held her hand|who was holding hand|who held hand':
        'It is about the right height for somebody standing on a footstool. There is a footstool.',
      'when did she die|how long dead|is she dead':
        'Her tea is cold, and there is a skin on it. Somebody has eaten the biscuit.',
      'who will say number|who says number now': '“You,” says Corin. “It’s *your* house.”',
    },
    last: {
      'what if wrong|what happens if i say|what happens if wrong':
        '“It makes it right,” says Corin. “That’s all it ever does. It makes it *right*.”',
      'who is there|who is here|who counts':
        'There is you, and there is Corin. There is what is in the chair. And there is a thumb, and whoever it belongs to.',
    },
  },
  cast: {
    edith: {
      'how long you here|how long you live here|how long in house':
        '“All of it,” says Edith. “I went to Bath, in 1960. It was *no end* of trouble.”',
      'why you coat|why you wear coat|are you cold':
        '“One likes to be ready,” says Edith, and does up the top button, which was done up.',
      'what you do all day|what you do for work': '“I dust,” says Edith. “I wind the clock. I lose at snap.”',
      'have you eaten|what you eat|are you hungry': '“I’ve had an egg,” says Edith. “*We* had an egg.”',
      'did you marry|were you married|why never married':
        '“He came to tea,” says Edith. “He counted the cups. He had a *train*.”',
      'what you miss|do you miss':
        '“Being found,” says Edith. It is so quiet that it may not have been she who said it.',
      'do you love her|do you like her|is she nice':
        '“She’s never once broken anything,” says Edith, “that she didn’t put back.”',
      'favourite|what you like': '“The hour after nine,” says Edith. “We’re all *correct*.”',
      'why give me house|why me|why did you leave me':
        '“You left the landing light on, when you were three,” says Edith. “For *whoever wanted it*, you said. It was remembered.”',
    },
    corin: {
      'how many|how many of us|how many are there|how many people':
        '“However many you *say*,” says Corin. His hand has closed on your sleeve.',
      'how old you':
        '“Nineteen,” says Corin. He looks at his hands, front and back. “They’re about nineteen. Aren’t they?”',
      'what you do|what your job|what you study': '“I’m at college,” says Corin. “It’s got— corridors.”',
      'have you eaten|are you hungry|what you eat':
        '“Is it time?” says Corin. He looks to see what you are doing with your fork.',
      'where you from|where you live|where you grow up':
        '“The back seat,” says Corin. He laughs, quickly. “The same place as you. Obviously.”',
      'favourite|what you like':
        '“Whatever you like,” says Corin. “No. Wait. *Green*.” He looks down at his jumper, delighted.',
      'what your mother called|who your mother|who your parents':
        '“Auntie,” says Corin. He can see that it was not quite it. “*Your* auntie.”',
      'do you sleep|did you sleep': '“I lie down,” says Corin. “I do the *breathing*.”',
    },
  },
};
