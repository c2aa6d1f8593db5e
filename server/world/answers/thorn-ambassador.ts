import type { StoryAnswers } from '.';

export const thornAmbassador: StoryAnswers = {
  tale: {
    'favourite plant|favourite tree|which plant favourite|which is your favourite':
      '“One doesn’t have *favourites*,” says Ashkir. There is a very small fern in his top pocket. It looks smug.',
    'why rain on you|why are you wet|why you smell of rain': '“It came *with* me,” says Ashkir. “It’s very attached.”',
    'who sent you|who sent you here': '“The Briar Court,” says Ashkir. “There was a vote. It took a *spring*.”',
    'who cuts it|who cuts hedges|who gardener':
      '“A man called Pell,” says Ashkir. “He says sorry to them. He thinks that nobody *hears*.”',
    'who told you i’d be charming|who said charming|who told you':
      '“There was a *memorandum*,” says Ashkir. “It fell out of a window. Things do, if one stands underneath.”',
    'how much do i owe|how much do we owe|what do we owe|what is total':
      '“I haven’t finished *adding*,” says Ashkir. “I keep having to stop, and go for a walk.”',
    'is there war|will there be war|are we at war': '“Not before item forty,” says Ashkir.',
    'why are they after him|why do they want him|why hate him':
      '“I’ve sent a *bill*,” says Ashkir. “People would so much rather be sent an army.”',
    'which acorn|what acorn|whose acorn':
      '“It was on a path,” says Ashkir. “Somebody’s grandfather put it in his *pocket*. It would have been a cathedral, by now.”',
    'what happens if we run out of time|what happens in autumn':
      '“Then I go home,” says Ashkir. “One goes rather bare.”',
    'is it chair’s fault|is chair ok|does chair hurt|is chair alive': '“It’s having a *lovely* time,” says Ashkir.',
    'are you angry|are you angry with us|do you hate us':
      '“I was, for the first hundred years,” says Ashkir. “Then there was a rather good *spring*.”',
    'can i get you anything|do you want biscuit|would you like biscuit|want water':
      '“I’d take a little *water*,” says Ashkir. “In the shoe, if it’s no trouble.”',
    'can we pay with money|can i give you money|how much money':
      '“It doesn’t *grow*,” says Ashkir. “People keep telling me that it does.”',
    'how much acorn|what is acorn worth|how much for acorn':
      '“One oak,” says Ashkir. “Less the pigs. I’m prepared to take an apple.”',
    'what is item three|what is item four|what is item five|what other items':
      '“*One echo*,” reads Ashkir. “You built a barracks in it. It’s not been the same since. It says *yes, sergeant*.”',
    'what is item two|what is second item|what is next item':
      '“*One shade*,” reads Ashkir. “It was where the mill is. People used to have their bread in it.”',
    'why acorn|what do you want acorn for|what is acorn for|why want acorn':
      '“A boy put it in his pocket,” says Ashkir, “in the year of the red moon. It would have been a very great oak. I don’t want it *back*. I should like it to be said.”',
    'how long is document|how long is list|how long bill':
      '“To the gate,” says Ashkir. “There’s an appendix. It’s in the *pond*.”',
    'what do you want from us|what do we owe|what does forest want':
      '“To be asked,” says Ashkir. “It would have said yes, you know. To very nearly all of it.”',
    'why chair growing|why did chair grow leaves|why leaves on chair':
      '“It’s pleased,” says Ashkir. “It’s been sat on for eighty years by people who were thinking of *something else*.”',
    'what is briar court|where is briar court|what briar court':
      '“You’ve picnicked in it,” says Ashkir. He says it very kindly.',
    'who is king|who sent me|who gave me orders|what king like':
      '“He’s told you to be charming,” says Ashkir. “He’s told the axes to be *ready*. I do like a man who is thorough.”',
    'when do leaves fall|how long do we have|when do you leave':
      '“When the last one’s down,” says Ashkir. “I’ve asked them not to *hurry*.”',
    'what am i|what is my job|who am i':
      '“It says on the door,” says Ashkir. “*Clerk of the Lesser Claims.* I thought that it was a lovely title. I came to this door *first*.”',
    'what happens if we lose|what if we don’t pay|what if i refuse':
      '“The roots come up through the floor,” says Ashkir, “quite slowly. You would have time to move the carpets.”',
    'do you speak english|how come you speak|how do you know our language|why do you speak':
      '“One hears it,” says Ashkir. “People carve it on one. It’s mostly *names*, and a heart.”',
    'is nettle dangerous|does nettle bite|who is nettle':
      '“She’s never bitten anybody who’d read the small print,” says Ashkir.',
  },
  scenes: {
    acorn: {
      'who winning|who is winning': '“The *fox*,” says Nettle.',
      'how much jam':
        '“Two hundred and six jars,” says Ashkir. “The *good* strawberry. I did feel that you gave way there.”',
      'what did fox do|why fox|what fox':
        '“It’s in the file,” says Nettle. “There was a goose. There was *another* goose.”',
      'what is next|what item next|how many left':
        '“Eight hundred and ninety,” says Nettle. “He’s put the *sad* ones at the end.”',
    },
    garden: {
      'is that one dead|are they dead': '“It’s *sulking*,” says Ashkir. “I’d give it till April.”',
      'who made garden|whose garden|who planted':
        '“Somebody who was frightened of *corners*,” says Ashkir. “One can tell from the corners.”',
      'can it grow back|will it grow|can it be wood':
        '“Oh, it’s *trying*,” says Ashkir. He has put one finger under a twig, as one does with a chin.',
    },
    axes: {
      'who in charge|who sent them|who in charge of you':
        '“We’re only the *axes*, miss,” says one of the king’s men. The others look at him. “Well, we are.”',
      'why can’t you stop them|why not stop them|why don’t you fight':
        '“If I mind,” says Ashkir, “it’s a *war*. I have a form that says so.”',
      'what are carts for|what carts for|why carts':
        '“For the wheat,” says Ashkir. “They’ve sacking round the wheels, so that I shan’t hear. It’s the loudest sacking that I’ve ever *met*.”',
    },
    puddle: {
      'did beetle live|what happened beetle|beetle ok':
        '“She had a long life, and a great many *daughters*,” says Ashkir. “There’s one on your sleeve.”',
      'where puddle now|where is puddle': '“Under a *fountain*,” says Ashkir. “It’s very brave about it.”',
      'why eleven drafts|why write eleven drafts': '“I kept putting in the *stockings*,” says Ashkir.',
      'was that me|was it me|who was child':
        '“You said *there you go*,” says Ashkir, to the window. “To a beetle. I’ve never been able to settle it.”',
      'why did you come|why were you there|were you watching me|were you stalking me':
        '“I came to serve a notice,” says Ashkir. “I’d got it in my hand. I went home, and said that nobody had been *in*.”',
    },
    last: {
      'what happens if i don’t sign|what happens when leaf falls': '“I go home,” says Ashkir. “One goes rather bare.”',
      'what do you want|what do you want me to do':
        'He cannot lie, and he has just opened his mouth. He shuts it. Every cupboard in the room bursts into leaf.',
    },
  },
  cast: {
    ashkir: {
      'how old were you then|how old were you':
        '“Younger than I look,” says Ashkir, “and a good deal straighter. I’d only had the one *owl*.”',
      'do you live in tree|where you live|where do you live|what your house like':
        '“I’ve never been quite sure where it leaves *off*,” says Ashkir. “There’s a good hollow. It gets the morning.”',
      'how long you ambassador|how long you lawyer|how long you do this':
        '“Eighty rings,” says Ashkir. “I was a bench, before that. I did a good deal of *listening*.”',
      'have you eaten|are you hungry|what you eat': '“I stood in the sun on the way,” says Ashkir. “I’m quite *full*.”',
      'are you married|are you single|do you have wife': '“There was a beech,” says Ashkir. “She wanted *shade*.”',
      'favourite|what you like': '“The second week in May,” says Ashkir. “One simply *can’t* help it.”',
      'do horns hurt|do they hurt|can i touch horns':
        '“They itch,” says Ashkir, “when I’m thinking about something that isn’t on the *agenda*.”',
      'do you sleep|did you sleep': '“From November,” says Ashkir.',
      'are you cold|are you wet': '“I’m *watered*,” says Ashkir.',
      'do you like it here|do you like me|do you like humans|what do you think of humans':
        '“You plant things,” says Ashkir, “and then you go in, and have *supper*, as if it were nothing.”',
      'what you miss|do you miss home': '“Being leaned on,” says Ashkir.',
    },
    nettle: {
      'how old you': '“Nine *summers*,” says Nettle. “I’ve bitten people in all of them.”',
      'why you bite|do you bite': '“It’s a *signature*,” says Nettle.',
      'have you eaten|are you hungry': '“I’ve had a corner of the *treaty*,” says Nettle.',
      'do you like ashkir|what think of ashkir': '“He’s soft,” says Nettle. “I’ve *told* him. He put out a bud.”',
    },
  },
};
