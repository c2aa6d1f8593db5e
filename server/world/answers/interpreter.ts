import type { StoryAnswers } from '.';

export const interpreter: StoryAnswers = {
  tale: {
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
      'what is word|what would i say|which word':
        '“*Hostage*,” says Brandt. He says it as another man might say *biscuit*. “Three syllables. You’ve said it in your sleep.”',
      'who is listening|can anyone hear|is room bugged':
        '“There’s a tap running,” says Brandt. “There generally is, when I’m about.”',
    },
    salt: {
      'did she understand|does she understand|did you understand':
        'The Colonel reaches for the pepper. She taps the pot twice on the cloth, and does not use any.',
      'what does she mean|what does time mean':
        'It may mean *wait*. It may mean *not here*. It may, you suppose, mean that the soup wants longer.',
    },
    boy: {
      'who hit you|who did that|what happened your nose':
        '“The door,” says the boy. “They said that I should say *the door*.”',
      'how old you|what your name|what boy called':
        '“Nineteen,” says the boy. “My name means *quiet one*. It was a joke of my mother’s. I was a very loud baby.”',
      'who paid them|who pays both|who pays you':
        '“He had a nice coat,” says the boy. “He gave me a pen.” You look at each other’s pens.',
    },
    sister: {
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
