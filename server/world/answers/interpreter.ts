import type { StoryAnswers } from '.';

export const interpreter: StoryAnswers = {
  tale: {
    'is number for me|who number for|for me or you|is it for me':
      '“It was under *your* glass,” says Ruhl. “I looked under mine. I was rather *hurt*.”',
    'who guy by door|who man by door|who is by door|who is he':
      '“That is Mr Brandt,” says Ruhl. “He’s here to see that everybody’s *comfortable*.”',
    'how many of them|how many are there|how many people here': '“Eleven,” says Ruhl, “and ten *breathing*.”',
    'what bridge called|which bridge|name of bridge':
      '“It depends which end you’re standing at,” says Ruhl. “That’s page *one*.”',
    'why are they looking at me|why they look at me|why do they stare':
      '“They can’t hear *me*,” says Ruhl. “They can only hear how you *took* it.”',
    'what are they like|do they like us|do they hate us':
      '“They’re *tired*,” says Ruhl. “It’s the best thing that I’ve seen all week.”',
    'what did general say|what does article say|what did she say':
      'You said it yourself, a moment ago. It was about a *bridge*. You never keep it. It goes through you like tea.',
    'who is my sister|where my sister|do i have sister': 'You rang her on Sunday. It went on ringing.',
    'who is brandt|who is that man|who is man by door':
      '“That is Mr Brandt,” says Ruhl. “He’s here to see that everybody’s *comfortable*.”',
    'am i in danger|are we in danger|is it dangerous':
      '“You’re the only person here who has heard *everything*,” says Ruhl.',
    'who crossed it out|who wrote it|who put mat there':
      'It is pencil, and it was done by somebody right-handed, in a hurry, leaning on a tray.',
    'who across table|who are they|who is on other side':
      '“A general, two ministers, and a man who brings them water,” says Ruhl. “I’d watch the *water*.”',
    'what are they negotiating|what is treaty|what are we negotiating|what is this about':
      '“Who gets the bridge,” says Ruhl, “and who gets to say that they never *wanted* it.”',
    'how long has this gone on|how long talks|how many days':
      '“Nine days,” says Ruhl. “The first four were about the *table*.”',
    'how much is it|how much money|what number':
      'Six noughts. You have never been able to say a number like that without doing the *voice*.',
    'which countries|what countries|which two countries':
      '“The one with the river, and the one that says so,” says Ruhl, without moving her lips.',
    'is that a threat|are you threatening me': '“Heavens, no,” says Brandt. “A threat would have a *verb* in it.”',
    'what if i tell you|should i tell|can i tell you something':
      'Ruhl looks at the sugar bowl, and then at you. “I should wait,” she says, “until the soup.”',
    'can i refuse|can i quit|can i leave':
      '“There’s a door,” says Ruhl. “There’s a man who holds it. He’s never once asked for a *tip*.”',
    'are they watching me|who is watching|why watching my mouth':
      'Eleven people look at your mouth. One of them has begun, very slightly, to move his own.',
    'are we winning|who is winning|is there ceasefire':
      '“It’s quiet,” says Ruhl. “One mustn’t call it anything *else*. It might hear.”',
    'what are they talking about|what article|what is treaty': '“Article nine,” says Ruhl. “Who may fish.”',
    'who is general|who is man with orange|what general called':
      '“He took the bridge, in the second year,” says Ruhl. “He’s never got over what was *on* it.”',
    'what does it say|what number|how much money|how many noughts':
      'Six noughts, and one word. You have never seen so much money look so like a coaster.',
    'who is fighting|what war about|why war|what is war':
      '“A river,” says Ruhl. “Then the bridge over it. Then the people who had burnt the bridge. Nobody has mentioned the river for years.”',
    'how long war|how long has war lasted|when did war start':
      '“Eleven years in April,” says Ruhl. “We have a different April from theirs. We’ve tried to *discuss* it.”',
    'who wrote guest|who crossed out guest|why crossed out':
      '“Somebody who wants you to see that there are two words,” says Ruhl, “and that one of them is in the way.”',
    'who offered money|who is paying|who left mat':
      '“The glasses are set out at eight,” says Ruhl, “by a man with very good shoes.”',
    'how many days|how long talks|how long have we been here': '“Nine days,” says Ruhl. “We have agreed on the soup.”',
    'what time|why no clock|what time is it':
      '“There was a clock,” says Ruhl. “The north said that it was fast. The south said that it was *loaded*.”',
    'who is envoy|who is guest|who would be hostage|which envoy':
      '“I am,” says Ruhl. “I’m told that the room has a bath.”',
    'what languages|what language do they speak|which languages':
      '“Northern and southern,” says Ruhl. “They have nine thousand words in common. It’s the other *two* that kill people.”',
    'what happened person before me|who before me|what happened before me|who is lena|who last interpreter|what happened last interpreter|where last interpreter':
      'Somebody has scratched an L on the underside of your chair. Nobody in the building uses her name. They say *your predecessor*, and then look at the carpet.',
    'what happens if i lie|what if i say wrong word|what happens if i refuse':
      '“Then the war has another autumn,” says Ruhl, “and you will have said it very *clearly*.”',
    'where are we|which hotel|what city':
      '“The Hotel Concordia,” says Ruhl. “It’s had eleven owners. It has never changed the *name*. I find that plucky.”',
    'can i trust him|can i trust brandt|is brandt lying':
      '“Mr Brandt has never told me a lie,” says Ruhl. “Watch what he leaves *out*. He leaves it out beautifully.”',
    'is water poisoned|is water safe|who tested water':
      '“I drank first,” says Ruhl. “I thought that somebody ought to.”',
    'what does general want|what do they want': '“What we want,” says Ruhl. “But he’d like to be *asked* for it.”',
  },
  scenes: {
    recess: {
      'why should i help you|why would i help|why help you':
        '“Oh, you needn’t,” says Brandt. “It’s only that you have such a lot of *sister*.”',
      'do you like your job|do you enjoy this': '“I’ve a lawn,” says Brandt. “I think about it.”',
      'why are you washing your hands|why wash hands':
        '“It’s the *tap*,” says Brandt, and looks at the ceiling. “One can hardly hear oneself think. Nor can *they*.”',
      'how do you know my sister|where is my sister|do you have my sister':
        '“Such a *light* flat,” says Brandt. “She ought to draw the curtains.”',
      'do you have kids|do you have children|do you have family':
        '“That’s what they asked,” says Brandt, and turns the tap on again.',
      'who sent you|who do you work for': '“A very pleasant man,” says Brandt, “with no *shoes* that I ever heard.”',
      'what is word|what would i say|which word':
        '“*Hostage*,” says Brandt. He says it as another man might say *biscuit*. “Three syllables. You’ve said it in your sleep.”',
      'who is listening|can anyone hear|is room bugged':
        '“There’s a tap running,” says Brandt. “There generally is, when I’m about.”',
    },
    salt: {
      'who is at table|who sits there|who is listening': '“Everybody,” says Ruhl, “and the *flowers*.”',
      'what soup|how is soup|what are we eating': '“Beetroot,” says Ruhl. “It gives everybody such *guilty* hands.”',
      'why are they watching me|why watch me': '“You have the only mouth here that does *both*,” says Ruhl.',
      'who else speaks it|who else understands': '“A grandmother, and two *goats*,” says Ruhl, into her spoon.',
      'what did she write back|what did she say back|did she answer|what did colonel write':
        'The Colonel folds the napkin twice, and wipes her mouth with it. There are four words on the inside, in pencil: *Not without my envoy.*',
      'did she understand|does she understand|did you understand':
        'The Colonel reaches for the pepper. She taps the pot twice on the cloth, and does not use any.',
      'what does she mean|what does time mean':
        'It may mean *wait*. It may mean *not here*. It may, you suppose, mean that the soup wants longer.',
    },
    boy: {
      'who your boss|who do you work for|who employs you':
        '“The General,” he says. “He thinks that I’m his *voice*. He told me so. I had to translate it.”',
      'what is your name|what you called': '“They call me *Left*,” he says. “I sit on the left. It’s Mikael.”',
      'how did you get here|how did you get out|how did you find me':
        '“I counted *doors*,” he says. “I’m good at the small numbers.”',
      'want towel|do you want towel|do you want tissue':
        'He takes it, and holds it to his nose. “You say *thank you*,” he says. “I’m off duty.”',
      'who hit you|who did that|what happened your nose':
        '“The door,” says the boy. “They said that I should say *the door*.”',
      'how old you|what your name|what boy called':
        '“Nineteen,” says the boy. “My name means *quiet one*. It was a joke of my mother’s. I was a very loud baby.”',
      'who paid them|who pays both|who pays you':
        '“He had a nice coat,” says the boy. “He gave me a pen.” You look at each other’s pens.',
    },
    sister: {
      'do you remember|do you remember car|remember mum car':
        '“*You were sick in the glovebox*,” says your sister, in the language that nobody else has. You can hear that she is smiling.',
      'who with you|who is with you': '“Such polite gentlemen,” she reads. “*Both* of them.”',
      'where are you|where are you now':
        '“It’s a lovely *house*,” she reads. And then, between two words, in a breath: “*Gulls*.”',
      'where is she|where sister|which blue door|where held':
        'Blue door, two men. You know the street. The two of you painted one of those doors yourselves, and were smacked for it.',
      'who has her|who took her|who are men':
        '“They say that they’re from the embassy,” says your sister. She turns a page. “They’ve not said *whose*.”',
    },
    last: {
      'what does general mean|which did he mean|what did he say':
        'He has said it once, and he will not say it again. He looks like a man who has put something down and hopes that it will be picked up by the right end.',
      'what will happen|what happens now': '“That depends,” says Ruhl, to the tablecloth, “on how one hears it.”',
    },
  },
  cast: {
    adaeze: {
      'how long you soldier|how long you army|how long you colonel':
        '“Thirty-one years,” says Ruhl. “I joined for the boots. It was a cold *street*.”',
      'what happened sons|how did sons die|what sons called|who your sons':
        '“Emeka and Joseph,” says Ruhl. She says it in both languages. It is the same.',
      'have you eaten|are you hungry|what you eat':
        '“I had what they had,” says Ruhl. “I waited until they’d *had* it.”',
      'how you learn language|where you learn northern|who taught you':
        '“Through a wall,” says Ruhl. “He was teaching his daughter her letters. I was eleven months behind her.”',
      'do you sleep|did you sleep': '“Between the second article and the third,” says Ruhl.',
      'where you from|where you live|where you grow up': '“Halfway,” says Ruhl. “There was a bridge there.”',
      'why no medals|why no ribbons|where medals':
        '“They’re very bright,” says Ruhl. “One can be seen a long way off in them. I’ve been to the funerals.”',
      'what you do after|what you do when over|if peace': '“Leaves,” says Ruhl. “I have bought a *rake*.”',
      'favourite|what you like': '“A meeting that ends early,” says Ruhl. “I read about one once.”',
    },
    tomas: {
      'where you get pen|why pens|why pen':
        '“I have a man who does them,” says Brandt. “They write upside down. One’s friends so often have to.”',
      'are you spy|who are you really': '“I introduce people,” says Brandt. “Some of them to *themselves*.”',
      'have you eaten|are you hungry': '“I lunch late,” says Brandt. “One hears so much more in an empty dining room.”',
      'where you from|where you live': '“One has a flat,” says Brandt. “One has a number of flats.”',
      'do you feel guilty|do you sleep|how do you sleep':
        '“On my left side,” says Brandt. “Thank you. People so rarely ask.”',
    },
  },
};
