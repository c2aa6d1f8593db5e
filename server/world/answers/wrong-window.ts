import type { StoryAnswers } from '.';

export const wrongWindow: StoryAnswers = {
  tale: {
    'should i hide|can i hide': 'You could get behind the curtain, if you had one.',
    'how many pages|how many sheets|how long letter':
      'Three sheets. The last one has only the one word on it, and a good deal of *tape*.',
    'what on his nose|what is on nose': 'It is pencil. He has drawn something, and then thought, and then *scratched*.',
    'can he hear me|can he hear':
      'You try a small *hello*. Across the way he turns his head to the side, as people do for rain.',
    'am i in her flat|is this her flat|did she live here':
      'It is her flat. It still has her hooks in it. Your coat has been on one of them for nine days.',
    'does anyone else see|who else can see|do neighbours know':
      'Eleven curtains move, one after another, in order of age.',
    'why doesn’t he ring|why not ring|why not phone|why letters':
      'There is only the one bell on his side that works, and it is for *Abara*.',
    'where did she go|where she now|who lived here before|where woman who lived here':
      'She left with two suitcases and the good pan. The postman thinks *Porto*.',
    'how long has he done this|how many letters|how long writing':
      'Nine evenings, since you came. By the old tape on the glass there were a good many before that.',
    'what is he writing|what does letter say|what does it say':
      'It is about a cake. They are all about a cake, in the end. He has underlined *SMELLS*.',
    'whose fault|was it your fault|who burned cake': '“The *sponge’s*,” says Theo loyally.',
    'which oven|whose oven|where did you burn cake|where was fire':
      '“Yours,” says Theo. “It *leans*. You have to put a book under it.”',
    'is letter good|are letters beautiful|what else does he write':
      'Last Tuesday’s was about an umbrella. You had to go and stand in the kitchen.',
    'is he single|is theo single|does he have girlfriend': '“He has a *ladder*,” says Mrs Abara.',
    'why does he write|why letters|why write on window':
      '“He is *better* on paper,” says Mrs Abara. “I have heard him order soup.”',
    'what should i write|what do i say to him': 'You have one marker pen, and the rest of your life to regret it in.',
    'does he know i am here|does he know i read them|did he see me':
      'He has written *TO WHOM IT MAY CONCERN* on the glass with one finger, and rubbed it out again.',
    'is he cute|is he handsome|what does he look like':
      'Round glasses; a jumper that was a present; ink on the nose. You have seen him laugh once, at a pigeon.',
    'is he still there|is he looking|can he see me':
      'He is still there. He has lowered his hand, and is looking at it, as if it had gone on ahead.',
    'who are letters for|who letters for|who is letter for|who does he write to':
      '“Clara,” says Mrs Abara. “She had your flat. She had your *window*.”',
    'who is clara|who is she|what was clara like':
      '“A lovely girl,” says Mrs Abara. “She went to Porto with two suitcases, and left me the *plants*.”',
    'where is clara|where did clara go|where did she go':
      '“Porto,” says Mrs Abara. “She has a job with boats. She sends me a card. It is always the *same* boat.”',
    'what is his name|who is he|who is man across|what is man called':
      '“Mr Lindqvist,” says Mrs Abara. “Third floor, opposite. Theo. He holds doors for *prams*.”',
    'how long has he been writing|how many letters|when did letters start':
      'You count the marks on the glass, where the tape has been. There are nineteen nights that you know of. There may have been nights before you had a light to see by.',
    'what happened cake|how did cake burn|how did cake catch fire|what cake':
      'Something goes up on the glass. *IT WAS A SPONGE*, it says. And then, after a time, *THE FIRE BRIGADE ATE SOME. TO BE POLITE.*',
    'how far is his window|how far away|how far': 'Eleven metres, you would say. He would know it to the centimetre.',
    'who lives here|who else lives here|what neighbours':
      '“Forty letter boxes,” says Mrs Abara. “Thirty-eight of them are *interesting*.”',
    'why no curtains|where are curtains':
      'You have thought of curtains every evening for nine days, at about this time. Then the light goes on over there.',
    'what city|where are we|what street':
      '“It’s the only courtyard in the city with an echo *and* a lemon tree,” says Mrs Abara. “The rest is traffic.”',
    'should i tell him|what should i do|what do i write':
      'You have a marker pen, and a feeling that he would rather have it from a person than from a *window*.',
  },
  scenes: {
    'pizza-box': {
      'does he know|does he know she is gone|did he know':
        'He looks at you for rather a long time, for somebody who has only now been surprised.',
    },
    ladder: {
      'what will he build|what is he building|what is he going to build':
        '“He’s got a *pencil* out,” says Mrs Abara. “It’s always a bridge. Once it was a letter box, but you could see that it wanted to be a bridge.”',
      'what did he fall off|what fell|did he fall':
        '“The *gutter*,” says Mrs Abara. “It’s been waiting for somebody since 1988.”',
      'is he always like this|always like this': '“He waters my *plastic* one,” says Mrs Abara. “I haven’t the heart.”',
      'how old is he|how old theo':
        '“Thirty-one,” says Mrs Abara, “and he’s never once *fallen* before. It’s a good sign.”',
      'is he hurt|are you hurt|is theo hurt|where does it hurt|is he ok':
        '“Only in the *estimate*,” says Theo’s voice. A pencil comes down past the second floor.',
      'what is he doing|why ladder|what is he measuring|why up there':
        '“The *distance*,” says Mrs Abara. “I said, it’s a courtyard. He said, yes, but from *where*?”',
    },
    'letter-boxes': {
      'which good pan|which pan good|which is good pan': '“Yours has got a *lid*,” says Theo, with respect.',
      'what other pan|whose pan|why pan':
        '“She took the lid,” says Theo, “and left me the pan. Yours will be the one that *sticks*.”',
      'do you want to come in|want to come up|want to cook|do you want tea|want dinner':
        '“Yes,” says Theo. “Sorry. That was quick. *Yes.*”',
    },
    baking: {
      'how long does it take|how long take':
        '“Forty minutes,” says Theo. “Or until somebody rings the *fire brigade*.”',
      'do you still love her|do you love her|are you over her':
        '“I loved *writing* to her,” says Theo slowly. “I’m not sure that she was always in the room.”',
      'how long does it bake|when is cake ready|is cake ready':
        '“Forty minutes,” says Theo. “Or until somebody rings the *fire brigade*.”',
    },
    porto: {
      'aren’t you going to open it|why not open it|will you open it':
        '“I was going to look at the *stamp* first,” says Theo. He has been looking at the stamp for a quarter of an hour.',
      'what does it say|what does letter say|what did she write|what does clara say':
        'He reads it over your shoulder. *He takes sugar*, it says. *But I expect you know.* “That’s *nothing*,” says Theo, radiant. “That’s very nearly nothing.”',
      'are you scared|why don’t you open it|why not open it': '“As long as it’s shut,” says Theo, “it’s only *paper*.”',
    },
    'right-window': {
      'who is letter for|who is it for':
        '*THE RIGHT WINDOW*, it says, in capitals. Mrs Abara is pointing at you with her whole free arm.',
    },
  },
  cast: {
    theo: {
      'have you ever baked|have you baked before|can you bake':
        '“Once,” says Theo. “There was an *engine*. It had a bell on it.”',
      'are you disappointed|disappointed': '“I’d got you down as an *elevation*,” says Theo. “You’ve got *sides*.”',
      'what you do for living|what you do|what your job':
        '“I draw bridges,” says Theo. “They generally ask me to make them *shorter*.”',
      'how tall you|how tall are you': '“One metre ninety-one,” says Theo. “I’ve got it on a *drawing*.”',
      'why bridges|why you build bridges|why always build bridges':
        '“There was a stream,” says Theo, “between me and a boy who had a *kite*.”',
      'how long you live here|how long you here': '“Six years,” says Theo. “I took it for the *span*.”',
      'what you do|what your job|what you build': '“Bridges,” says Theo. “Small ones. For people.”',
      'have you eaten|are you hungry|what you eat':
        '“I had toast,” says Theo. “I did it on one side. I was *thinking*.”',
      'where you from|where you grow up': '“An island,” says Theo. “I suppose that’s *obvious*.”',
      'favourite|favourite bridge|what you like':
        '“There’s a plank,” says Theo, “over a ditch, behind a school. I go and look at it. It’s *perfect*.”',
      'who knitted jumper|who made jumper|nice jumper':
        '“My mother,” says Theo. “You should see the *sleeves* of the other one.”',
      'do you like me|do you fancy me': '“I’ve used a great deal of *tape*,” says Theo.',
      'are you single|do you have girlfriend': '“I have a *ladder*,” says Theo.',
      'how long you with clara|how long together|why break up':
        '“Two years,” says Theo. “She said that it was like living with a very kind *diagram*.”',
      'what you scared of|are you scared': '“Courtyards,” says Theo.',
      'do you sleep|did you sleep': '“I drew,” says Theo. “It came out as a *staircase*. It went down on your side.”',
    },
    abara: {
      'how long you here|how long you concierge': '“Thirty-four years,” says Mrs Abara. “I have outlived two lifts.”',
      'have you eaten|are you hungry':
        '“I have *cooked*,” says Mrs Abara. “You’ll take a plate up. You’ll take *two*.”',
      'what happened husbands|how did husbands die': '“One had a heart,” says Mrs Abara. “The other had a motorcycle.”',
      'what do you think of theo|do you like theo':
        '“A man like that, you don’t wait for,” says Mrs Abara. “You *stand in the way*.”',
      'where you from|where you grow up': '“Lagos,” says Mrs Abara. “Then here. It is quieter. I do what I *can*.”',
    },
  },
};
