import type { StoryAnswers } from '.';

export const brokenSky: StoryAnswers = {
  tale: {
    'where do i sleep|where i sleep|where is my room': '“There’s a shed,” says Elder Qiao. “It has a *toad*.”',
    'do i pass|did i pass|am i in':
      '“You are certainly *in*,” says Elder Qiao, looking at the root. “I’m not sure that you’ll come out.”',
    'who is laughing|who laughed|who said that':
      '“The back row,” says Elder Qiao. “They’re *Silver*. They have to have something.”',
    'is it bad|am i in trouble|are you angry':
      '“I’m four hundred and six,” says Elder Qiao. “I had thought that I was done with being *surprised*.”',
    'can i plant it|what do i do with turnip|can i keep turnip':
      '“It appears to have planted *itself*,” says Elder Qiao. The stone has got a root.',
    'what colour is jade|what is thunder|what are elements|what should i have got':
      '“Thunder is good,” says Elder Qiao. “Jade is better. There was once a boy who was *Soup*.”',
    'who qiao|are you in charge|who is elder':
      '“I teach *Breathing*,” says Elder Qiao. “People will keep *doing* it already.”',
    'were you constellation|were you really constellation|are you really star':
      '“The *Lesser Bucket*,” says Little Toad. “Third on the left. There’s a gap.”',
    'how long have i been here|when did i come here':
      '“Since breakfast,” says Elder Qiao. “There was a mistake with a *list*.”',
    'what are immortals like|what immortals like|are you immortal':
      '“Punctual,” says Elder Qiao. “It’s a dreadful thing, to be punctual for *ever*.”',
    'who strongest|who best here|who is strongest':
      '“That has always been rather *clear*,” says Elder Qiao, and looks at the leaf.',
    'is it edible|can i eat it|can i eat turnip|is turnip edible': 'Somebody at the back has already got the salt out.',
    'what did i do|did i do something wrong|what have i done':
      '“You put your hand on a stone,” says Elder Qiao, “and it grew a *vegetable*. I have been here for four hundred years. It had never so much as *sprouted*.”',
    'is sky falling|will sky fall|is it going to fall': '“It does not *fall*,” says Bai Ruolan. “It leaves.”',
    'where are we|what mountain|how high are we': '“High enough to hear it creak,” says Little Toad.',
    'can i learn sword|teach me sword|can you teach me': '“Stand,” says Bai Ruolan. “That is the first year.”',
    'did anyone else get vegetable|anyone else get turnip|has this happened before':
      '“Once,” says Elder Qiao, with his eyes shut. “A *leek*. He went a very long way.”',
    'can i touch stone again|can i try again': '“*Psst*,” says the stone. “I’m not supposed to have favourites.”',
    'what grade turnip|is turnip good|is it good or bad':
      '“They don’t *grade* them,” says Little Toad. “They boil them. It comes to the same, if you think about it.”',
    'who are you in my pocket|who is talking|who said that|where voice from':
      '“Down HERE, brat,” says your pocket. “The Celestial Toad. *Formerly*.”',
    'what happens to me now|am i expelled|do i have to leave': '“You get a robe,” says Elder Qiao, “and a bucket.”',
    'why is everyone laughing|why are they laughing|are they laughing at me':
      '“They are *relieved*,” says Bai Ruolan. “Each of them was afraid that it would be theirs.”',
    'why turnip|why is it turnip|why did i get turnip':
      '“Somebody had to,” says Elder Qiao. He sounds like a man who has been waiting to say so for four hundred years.',
    'what is spirit root|what root mean|what is root for':
      '“It’s what heaven sees when it looks at you,” says Little Toad. “It looked at you, brat, and thought of *lunch*.”',
    'what is sect called|what is this place|where is azure peak':
      '“The Azure Peak Sect,” says Bai Ruolan. “There are nine hundred of us, and one bath.”',
    'how many disciples|how many people here':
      '“Nine hundred,” says Bai Ruolan. “Eight hundred and ninety-nine have asked me about you.”',
    'what sky sound|what was that sound': '“Large crockery,” says Elder Qiao.',
    'why did sky crack|why sky breaking|who broke sky|what broke sky':
      '“It’s old,” says Little Toad. “And nobody ever *waters* it. I said so. I said so for an AGE.”',
    'what is behind sky|what above sky|what in crack': '“*Out*,” says Little Toad, and for once does not go on.',
    'who was mu|who senior sister mu|what happened mu':
      '“She braided my hair on my first day,” says Bai Ruolan. “She did it too tight. I have never been able to get it *that* tight.”',
    'can turnip fight|is turnip strong|what can turnip do':
      '“It can *stay where it is*,” says Little Toad. “You’d be surprised how few people have thought of that.”',
    'can i change root|can i get another root':
      '“You could have it out,” says Elder Qiao. “I knew a man who did. He became very *popular*. He’s dead.”',
    'who can teach me|who is my teacher|who teaches':
      '“I do,” says Bai Ruolan. “Unofficially. On the other side of a wall.”',
    'what am i supposed to do here|what do disciples do':
      '“Carry water,” says Bai Ruolan. “Up. After nine years they tell you about the *pump*.”',
    'how big is toad|why is toad small': '“I am *folded*,” says Little Toad.',
    'what is leaf for|is leaf edible|can i eat leaf':
      '“It’s your FACE, brat,” says Little Toad. “In a manner of speaking. Would you eat your face?”',
  },
  scenes: {
    dawn: {
      'how did you become toad|why are you toad|how you toad':
        '“I was *looking down*,” says Little Toad. “You’d be surprised how few do. I leaned.”',
      'what if i plant too much|what happens if i plant too much|how much can i plant':
        '“Then there’ll be *lunch*,” says Little Toad.',
      'what are meridians|what wrong with my meridians|why backwards':
        '“They go *down*,” says Little Toad. “Everybody else’s go up. It’s very crowded up there.”',
      'where do you live|where you sleep|why are you toad': '“Your left sleeve,” says Little Toad. “It’s *roomy*.”',
      'what is qi|what is energy|what are we breathing':
        '“It’s like soup,” says Little Toad, “only you’re the *bowl*. You’re not. You’re the *carrot*.”',
      'can others see|does anyone see': '“They’ve got their eyes shut,” says Little Toad. “It’s the whole *method*.”',
      'how do i stop it|how stop':
        '“Think of something *cold*,” says Little Toad. You think of the stairs at home. A leaf comes up.',
      'is that bad|is it bad': '“It’s *original*,” says Little Toad. “That’s what they said about me.”',
      'why going down|why does it go down|where does it go':
        '“Where it’s *wanted*,” says Elder Qiao, with his eyes shut.',
      'what am i planting|what will grow|what growing':
        '“Ask me in spring,” says Elder Qiao. He seems to be looking forward to it.',
    },
    lake: {
      'why always alone|why are you alone|why you alone':
        '“They’re afraid that I’ll *win*,” says Bai Ruolan. “At lunch. I don’t know how one would.”',
      'want some soup|do you want turnip|would you like some':
        'She looks at it for nine breaths. “Is it *hot*?” says Bai Ruolan, to the sword.',
      'is it cold|why white flowers|how do you make flowers':
        '“It is only *water*,” says Bai Ruolan. “One tells it when to stop.”',
      'why practise at night|why here at night|why are you out here': '“By day they *clap*,” says Bai Ruolan.',
      'how deep ice|is ice safe|is it cold':
        '“I made it,” says Bai Ruolan. She looks at it as one looks at one’s own cooking. “It is safe. It is not *welcoming*.”',
      'do you ever rest|why always practise':
        '“There is a date,” says Bai Ruolan. “It is in my diary. It only says *sky*.”',
    },
    tournament: {
      'what is your name|who are you':
        '“The *Young Master*,” says the Young Master. Somebody at the back asks him what his mother calls him. The flute stops.',
      'what is fan for|why fan|why theme tune|who plays tune':
        'There is a boy behind the Young Master, with a flute. He is eight. He would like to go *home*.',
      'what do i have to do|how do i win|what do i do':
        '“Knock him out of the ring,” says Little Toad. “Or stand there. It’s been *working*.”',
      'why is everyone slipping|why everybody slip|why do they slip':
        '“It’s a *leaf*, brat,” says Little Toad. “You’ve been leaving them about.”',
      'what do i win|what is prize': '“A sword,” says Little Toad, “and a speech. You can give back the sword.”',
      'who is young master|what his name|what young master called':
        '“He’s called Young Master,” says Little Toad. “His *mother* calls him that.”',
      'why did he come|why does he fight':
        '“My father wishes it,” says the Young Master. He looks up at the box. His father is eating a pear.',
    },
    tuesday: {
      'why tuesday|why on tuesday': '“Nobody’s ever *ready*, on a Tuesday,” says Little Toad.',
      'who pirate|what pirate|who is pirate':
        'You look at the page. He has a wooden leg, and a garden. He has just decided not to go back to *sea*.',
      'how do we fix it|how fix sky|how mend sky':
        '“With the strongest person there is,” says Little Toad. “It’s what they’ve always done. They’ve always had to do it *again*.”',
      'where did she go|where is ruolan|is she dead|will she die':
        '“Up,” says Elder Qiao. He is not asleep at all. “They always send the *best* one. I’ve never understood it. You don’t mend a roof with the cook.”',
      'what was mountain called|which mountain':
        '“S,” says Little Toad. “Something with an S. I used to set behind it.”',
    },
    last: {
      'who are hands|whose hands': '“The strongest,” says Bai Ruolan. “In order.”',
      'can i save her|can she come down|how save her':
        '“You don’t hold up a *seedling*,” calls Elder Qiao, very far below. “You give it something to stand IN!”',
    },
  },
  cast: {
    ruolan: {
      'how long you practise|how long you':
        '“Since I was four,” says Bai Ruolan. “I had a very small sword. It’s still the one I miss.”',
      'what sword called|name of sword': '“*Patience*,” says Bai Ruolan. “It was that, or *Tuesday*.”',
      'why hate me|why you hate me|do you hate me':
        '“You *slept*,” says Bai Ruolan. “In the Hall of Ten Thousand Breaths. You *snored*. And heaven came and sat down beside you.”',
      'how long you here|how long you train|how long you practise':
        '“Since I was nine,” says Bai Ruolan. “I was told that it would be a *weekend*.”',
      'what you eat|have you eaten|are you hungry': '“I have had snow,” says Bai Ruolan. “It was adequate.”',
      'favourite book|which book|what you read':
        '“*The Pirate’s Reluctant Bride*,” says Bai Ruolan, to the horizon. “Volume four. It belongs to a friend.”',
      'favourite|what you like': '“Plums,” says Bai Ruolan. “And the page before they speak to one another.”',
      'where you from|where you grow up|where you born':
        '“A village with one road,” says Bai Ruolan. “They put up a sign to say that I was from there. I have not been back to *read* it.”',
      'have you ever lost|did you ever lose': '“Once,” says Bai Ruolan. “To a duck. It had better footing.”',
      'do you have friends|who your friend':
        '“I have a *rival*,” says Bai Ruolan, “and a sword, and somebody with a turnip.” It is three more than she had expected.',
      'why white hair|why hair white': '“It was black,” says Bai Ruolan. “On a Monday.”',
      'what you miss|do you miss': '“Being bad at something,” says Bai Ruolan.',
      'do you like me|do you trust me': '“I have lent you a *scarf*,” says Bai Ruolan. “I do not lend scarves.”',
      'what would you do|what after|if you free':
        '“I would open a small tea house,” says Bai Ruolan, with such speed that it must have been furnished for years.',
    },
    toad: {
      'what you eat|are you hungry|have you eaten':
        '“A moth,” says Little Toad. “It was *beneath* me. Most things were, once.”',
      'how you fall|why you fall|how you get here': '“I leaned,” says Little Toad. “There was a *draught*.”',
      'what constellation like|what like being star':
        '“*Quiet*,” says Little Toad. “You’d be surprised. One twinkles, and one isn’t asked.”',
      'how old you': '“I was there when they hung the MOON,” says Little Toad. “It’s crooked. I *said*.”',
      'favourite|what you like': '“Being pointed at,” says Little Toad. “With the whole arm.”',
      'can you do magic|can you fight|what can you do':
        '“I can SWELL,” says Little Toad. He swells. It is about a quarter of an inch.',
    },
    qiao: {
      'how long you here|how long you elder|how old you':
        '“Nine hundred years,” says Elder Qiao. “I meant to leave after the spring onions.”',
      'what you dream|why you sleep|why always asleep': '“Compost,” says Elder Qiao happily.',
      'why you let me in|why accept me':
        '“You wiped your feet,” says Elder Qiao. “Nobody does that who isn’t thinking about what’s *under* them.”',
    },
  },
};
