import type { StoryAnswers } from '.';

export const mapDrawsBack: StoryAnswers = {
  tale: {
    'who else has seen this|who else knows|who seen map': '“Only the three of us,” says Tobias. “And *it*.”',
    'who lives here|who lives on island|does anybody live here':
      '“Nobody,” says Zahra. “It’s very *tidy*, for nobody.”',
    'who being sick|who is sick|who is throwing up':
      '“I’m *not*,” says Tobias, from over the rail. “I’m looking at the *sea*.”',
    'how many should we be|how many supposed to be|how many crew':
      '“Twenty-two, and the goat,” says Quill. “I signed for every one. I *signed* for the goat.”',
    'when did this start|how long has this happened|when did it begin':
      '“Tuesday,” says Tobias. “It was only the *cook’s hat*. We thought, well, moths.”',
    'are we going to disappear|will we disappear|am i next':
      '“It only takes them when they’re *finished*,” says Tobias. “I’ve left my boots undone. On purpose.”',
    'can i rub something out|can we rub it out|do you have eraser':
      '“I shouldn’t,” says Tobias. “It’s got a rubber, too. It’s got a much *bigger* one.”',
    'can we eat|what food|is there rum': '“There’s rum,” says Zahra. “There’s a biscuit. It’s got a *name*.”',
    'who did you win it from|where did you get map|who gave you map':
      '“Won it,” says Zahra, “off a man who was very glad to lose.”',
    'are you scared|are we in danger|should we turn round':
      '“I’ve been shot at,” says Zahra. “I’ve never been *sketched*.”',
    'what does map want|what does it want|why does it draw': '“Somebody to draw *at*,” says Zahra. “I’ve known poets.”',
    'am i on map|where am i on map|is that me':
      'There you are, in the margin, with your head on one side. It has been rather kind about your nose.',
    'did goat fall|did goat jump|is goat dead':
      '“That goat’s been overboard four times,” says Zahra. “She comes back with *fish*.”',
    'is it watching us|can it see us|does map see us':
      '“It’s got my *hat* right,” says Zahra. “From above. I’ve asked the gulls.”',
    'what goat called|goat name|whose goat': '“Admiral,” says Zahra. “She outranks me. It’s the *beard*.”',
    'who is missing|who missing crew|who gone':
      '“I’ve had them all shout their names,” says Zahra. “Everybody shouted. That’s what I don’t *like*.”',
    'where is goat|where did goat go|what happened goat':
      'The rope is still warm. Whatever took the goat has undone the knot, and done it up again, rather better.',
    'who drew|who is drawing|who draws map|who made map':
      '“Somebody with time on their hands,” says Zahra. “And a good eye. They’ve got my hat. *Nobody* gets my hat.”',
    'why rubbed out|why did it rub|why is goat gone': '“I’d say that it wanted a closer look at one,” says Zahra.',
    'what is island called|what name island|where island|where are we going':
      '“It’s got no name on it,” says Zahra. “There’s a space for one. Somebody’s ruled a *line*.”',
    'how far|how long till we get there|when do we arrive':
      '“Two days by the log,” says Zahra. “By the chart it’s about an inch and a half, and it’s *leaning*.”',
    'what ship called|why second opinion':
      '“I asked a man in Lisbon if she’d float,” says Zahra. “He said no. So I asked *another* man.”',
    'how many crew|who else on ship|who crew':
      '“Twenty-two,” says Zahra, “and a goat. I’d like to be able to *go on saying that*.”',
    'is it magic|is map alive|is map cursed':
      '“I’ve had a cursed map,” says Zahra. “It was sulky. This one’s only *lonely*, or I’m a bishop.”',
    'where are we|what sea|which ocean': '“Lost,” says Zahra, with enormous relish. “South of anywhere.”',
    'what are you sick|why tobias sick|is tobias ok':
      '“I’ve been sick in *four* oceans,” says Tobias. “They’re all the same. They’re all *up*.”',
    'is there pirates|are you pirate': '“I’m a *captain*,” says Zahra. “It’s the same thing with a better coat.”',
    'what is my job|what do i do here|who am i on ship':
      '“You look where I’m not looking,” says Zahra. “I’ve needed one of those since the reef at Sal.”',
  },
  scenes: {
    pen: {
      'where captain|where is captain|where quill':
        '“*Here*,” says Zahra, behind you both. “I’m not looking. If I look, I’ll have to log it.”',
      'how many legs|how many legs does goat have':
        '“Four,” says Tobias. “I *think* four. One never counts, till there’s a pen.”',
      'whose idea was this|whose idea|who thought of this':
        '“*Mine*,” says Tobias. He seems astonished. “I think that it was mine.”',
      'whose pen|where pen from':
        '“It was in the chart case,” says Tobias. “So was the *ink*. It’s not a colour that one can buy.”',
      'does map mind|will map mind|is map angry':
        'In the margin somebody has drawn a small, polite *throat*. It is being cleared.',
      'who holding pen|who has pen': '“I am,” says Tobias. “I *was* going to put it down.”',
      'what will happen if i draw|can i draw anything|what if i draw':
        '“I shouldn’t do anything with *teeth*,” says Tobias.',
    },
    reef: {
      'what were you expecting|what did you expect':
        '“*Rocks*,” says Zahra. “I like a rock. You know where you are with it. You’re *on* it.”',
      'who put lamp|who put bowl|who left water|why bowl':
        '“Whoever’s got my goat,” says Zahra. “They’ve found out that she’s *thirsty*.”',
    },
    town: {
      'does anyone live here|who lives here|anybody live here': '“It does,” says Zahra. “Just *it*.”',
      'is bread real|can i eat bread|is it real': 'You bite it. It tastes of the word *bread*.',
      'how long have they been here|why are they here':
        '“Since the spring,” says the man in the ruff. He looks at your boots, and at what there is of his own. “*A* spring.”',
      'who built town|who drew town|why drawn':
        '“It asked what we were used to,” says the man in the ruff. “We said, a baker’s. It’s never *seen* one. It did it from the smell.”',
      'can you leave|why don’t you leave|can we leave':
        '“You try it,” says the man in the ruff. “It cries. It cries, and then there’s weather.”',
    },
    hand: {
      'is it sad|why sad|is map sad':
        'A drop falls on the beach. There is nobody above it. It spreads, and becomes a *sea*.',
      'who is figure|who on beach|who is that':
        'It is very small, and it has drawn itself from behind. One can see that it has not had much practice at being looked at.',
      'who always goes|who goes|who left': '“*Everybody*,” says Tobias, in two voices.',
      'what does it want|why is it sad|why is it crying':
        '*could somebody stay for supper*, it writes, and then crosses out *supper*, because it has never been sure what that is.',
    },
    last: {
      'where is goat|is goat ok': 'There is a very small bleat from the paper. It has kept the goat *safe*.',
      'what does it want|what do we do|what it need':
        '“To *go* somewhere,” says Tobias. “Or for somebody to come back. I’d settle for either, myself.”',
    },
  },
  cast: {
    zahra: {
      'how long you captain|how long you sail|how long you at sea':
        '“Twenty-six years,” says Zahra. “I only went to wave somebody *off*.”',
      'where you from|where you live|where you born':
        '“A house with a view of a wall,” says Zahra. “I looked at that wall for fourteen years. Then I stole a *boat*.”',
      'have you eaten|are you hungry|what you eat': '“A biscuit,” says Zahra. “It moved. I’ve won worse fights.”',
      'favourite|what you like': '“Landfall,” says Zahra. “Not landing. You land, and they want to see your *papers*.”',
      'are you married|why two earrings': '“Twice,” says Zahra. “One of them was a *wedding*.”',
      'what you scared of|are you scared': '“Being right,” says Zahra. “It’s so dull, afterwards.”',
      'do you like tobias|what think of tobias':
        '“He’s drawn me home eleven times,” says Zahra, “with his head in a bucket.”',
      'can you swim': '“Like a *cannon*,” says Zahra, very low.',
      'where you get hat|tell hat': '“Off an admiral,” says Zahra. “He’d gone to look at something over the side.”',
      'have you killed|did you kill': '“I’ve *annoyed* people to death,” says Zahra.',
    },
    tobias: {
      'why white|what you draw|what did you draw|why pale':
        '“*Us*,” says Tobias. He has pulled the cuff down over it. “From underneath.”',
      'how long you draw|how long you mapmaker|how long you here':
        '“Eleven years,” says Tobias. “I answered an advertisement. It said *some sea*.”',
      'why you at sea|why you sailor|why sail if sick':
        '“You have to go and *look* at a coast,” says Tobias. “They won’t come to the office.”',
      'have you eaten|are you hungry': '“Please,” says Tobias.',
      'favourite|what you like': '“Norway,” says Tobias. “It never *stops*.”',
      'where you from|where you grow up': '“Inland,” says Tobias. He says it as other people say *Eden*.',
      'does hand hurt|does it hurt|why left hand': '“It tickles,” says Tobias. “It’s like being *borrowed*.”',
    },
  },
};
