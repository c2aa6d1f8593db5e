import type { StoryAnswers } from '.';

export const smallSun: StoryAnswers = {
  tale: {
    'how many of you|how many people|how many tenants|how long is queue':
      '“A hundred and nineteen,” says Oru. “We’d have rung first. We hadn’t a *coin*.”',
    'how did you find me|how did you get address|how did you know where i live':
      '“It was on the card,” says Oru. “*Everybody at Flat Three.* We were hoping that there’d be more of you.”',
    'are you alien|are you aliens|what are you|are you from space|are you martian':
      '“We’re from *upstairs*,” says Oru. “A good way up.”',
    'what is star called|what star called|what is name of star|why print name here':
      '“Print Name Here,” says Oru. “It was the only name on the deed. We thought it rather *stirring*.”',
    'how far is star|how far did you come|how far away':
      '“Thirty-eight light years,” says Oru, “and then the *stairs*.”',
    'what do you want me to do|what should i do|what do i do|how can i help':
      '“Come and have a look at it,” says Oru. “You needn’t *mend* it. It’s so nice when they have a look.”',
    'can i see star|where is your star|which star is it|which one is mine':
      '“Left of the chimney,” says Joss, much too quickly, “and up a bit.”',
    'how does star go cold|why is it cold|why did heating stop|what is wrong with heating':
      '“It’s like any boiler,” says Oru. “It wants somebody to be *in*.”',
    'is it really mine|do i really own star|do i own it|is certificate real|is it legal':
      '“It’s the only one in the book that was *given*,” says Oru. “You can’t get realer than that. There isn’t a column.”',
    'who was last landlord|who owned it before|who had it before me':
      '“Nobody,” says Oru. “We found that it came to the same thing as most of them. But one couldn’t *complain*.”',
    'why are you green|why so small|why are you so small': '“It’s a small sun,” says Oru. “One grows to *fit*.”',
    'why snow|is it always this cold|why is flat so cold|when did your boiler break':
      '“Three weeks on Friday,” says Joss. “I’ve been sleeping in my *bike helmet*.”',
    'who gave me star|who is present from|who signed card':
      '“Everybody,” says Joss. He looks round the kitchen, for some of them.',
    'is there food|is there coffee|is there tea|do you have biscuits':
      '“There’s half a packet of crackers,” says Joss. “I’ve worked it out. It’s a *corner* each.”',
    'when is sunrise|how long until sunrise|how much time|what time is it':
      '“It gets light at ten to eight,” says Joss. “I’ve never looked forward to anything *less*.”',
    'why own cups|why did you bring cups|why everybody cup':
      '“One doesn’t like to assume,” says Oru, “that people will have *enough*.”',
    'do you pay rent|how much is rent|where is rent|do they pay rent':
      '“A pebble each,” says Oru. “You put it out in summer, and it *remembers*.”',
    'will you hurt us|are you dangerous|do you have weapons|do you come in peace':
      '“We’ve come in *socks*,” says Oru. “We left our boots on the mat.”',
    'what happens at sunrise|what happens if nobody fixes it|what if we do nothing':
      '“Then it’s *abandoned*,” says Oru. “It’s only a word. It’s a word with a van.”',
    'can we call police|can we call landlord|who do we call|can we call engineer':
      '“I’ve been on hold since the second,” says Joss. “I can do the *harmonies*.”',
  },
  scenes: {
    queue: {
      'is everybody all right|are they comfortable|is there room|where will they sit':
        '“They’re *thrilled*,” says Oru. “Four of them have never been in a sink.”',
      'who is your landlord|who owns this building|why not ring landlord':
        '“Somebody new,” says Joss. “He wrote to say how *sorry* he was. That was before it broke.”',
      'why are they looking at me|why staring|why do they look at me':
        '“They’ve got your picture at home,” says Oru. “It’s the one off the card. It’s a *balloon*.”',
    },
    pen: {
      'did you turn off boiler|did you break heating|did you turn off heating|is it your fault':
        '“I never break anything,” says Mr Vint. “I only stop *mending* it.”',
      'why do you want it|what will you do with star|what happens to star':
        '“I shall have it broken up,” says Mr Vint. “It makes very good *railings*.”',
      'what happens to tenants|where will they go|what about people':
        '“*Contents*,” says Mr Vint. He does not look at the sink as he says it.',
      'how many suns do you own|how many stars do you have|how many have you bought':
        '“Two hundred and twelve,” says Mr Vint. “One would think that I’d be *warm*.”',
      'why doesn’t snow melt|why are you grey|are you cold':
        '“It’s a matter of upkeep,” says Mr Vint. “I never saw the *need*.”',
      'can he do that|is that legal|is it allowed':
        '“It’s all quite legal,” says Oru miserably. “That’s how one knows that he’s been *here*.”',
    },
    apricots: {
      'why didn’t you tell me|why not tell me|why did you lie':
        '“I was going to,” says Joss. “Then you used the *mug*. You looked so pleased. I thought: in a minute.”',
      'who is it from|who card from|who was it really from':
        '“Me,” says Joss. It is a very small word, and he looks as if he had carried it up a great many stairs.',
      'why that star|why did you choose that one|why did you pick it':
        '“It was on its own,” says Joss. “And it was sort of leaning in. Like you do in *doorways*.”',
      'how did you keep it secret|why did you lie oru|why didn’t you tell them|how could you':
        '“Somebody asked me if it was bad,” says Oru. “He was *six*. I only meant to say it the once.”',
      'is it still mine|does certificate count|is it fake':
        '“It’s a real present,” says Oru. “It’s only a false *receipt*.”',
    },
    pilot: {
      'will it work|will candle work|what if it fails|what if match goes out|what if it doesn’t work|what happens if it doesn’t work|what happens if match goes out':
        '“Then we’ll have seen it,” says Oru. “With *company*. I only ever saw it go out by myself.”',
      'do you mean it|can i trust you|is offer real|will you keep your word':
        '“I’ve written it down,” says Mr Vint. “I’ve read it through twice. There’s nothing on the *back*.” He sounds quite shaken.',
      'what should i do|what do you think|what would you do':
        '“It’s your star,” says Joss. “I’d have got you a *jumper*, if I’d known.”',
      'why is it so small|is this really star|is this it': '“It looks bigger when it’s *on*,” says Oru.',
      'what will you do with cinder|why do you want cinder':
        '“I have one already,” says Mr Vint. “I thought that they might like to be in the same *pocket*.”',
    },
  },
  cast: {
    oru: {
      'what you eat|are you hungry|have you eaten': '“Soup,” says Oru. “It’s chiefly an excuse for the *steam*.”',
      'what you miss|do you miss home': '“Putting washing out,” says Oru. “One just held it *up*.”',
      'are you married|have you boyfriend|do you have children':
        '“I was on the point of it,” says Oru. “Then there was an election for *Secretary*.”',
      'favourite|what you like':
        '“Any other business,” says Oru. “It’s the bit of the meeting where people say what they *came* for.”',
      'do you like me|do you trust me': '“You opened the door with a *hat* on,” says Oru. “I knew at once.”',
      'what is anthem|how does anthem go|sing anthem':
        '“*Print, print, print name here*,” sings Oru, very softly, “*on the line below*.” On the stairs they have all taken their hats off.',
    },
    joss: {
      'do you love me|are you in love|do you fancy me|do you like me':
        '“There’s a hundred and nineteen people *listening*,” says Joss. It is not a no. It is not within thirty-eight light years of a no.',
      'are you single|have you girlfriend|have you boyfriend':
        '“I’ve got a *flatmate*,” says Joss. He hears how that sounds. He leaves it.',
      'favourite|what you like': '“Ten past six,” says Joss. “It’s when your keys go in the *bowl*.”',
      'what you do|where you work|how is work':
        '“I copy things,” says Joss. “You’d be surprised what people leave under the lid. I had somebody’s *will* once. It was very sweet.”',
      'what is my name|why not write my name':
        '“It looked too good,” says Joss. “On the line. I got *frightened* of it.”',
      'have you eaten|are you hungry':
        '“I had your crusts,” says Joss. “I always have your crusts. I thought that you *knew*.”',
    },
    vint: {
      'are you happy|are you lonely|have you friends': '“I have *holdings*,” says Mr Vint.',
      'what was it like|where you from|where you grow up':
        '“There was a wall,” says Mr Vint. “It faced *south*. On a sun everything does.”',
      'have you eaten|are you hungry|do you want tea|would you like tea':
        '“What do you charge?” says Mr Vint. You tell him. He holds the cup for a long time without drinking.',
      'favourite|what you like': '“Signatures,” says Mr Vint. “For a moment people are *thinking* of one.”',
      'why gloves|why do you wear gloves': '“So as not to leave any *warmth* on things,” says Mr Vint.',
    },
  },
};
