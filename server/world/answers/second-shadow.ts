import type { StoryAnswers } from '.';

export const secondShadow: StoryAnswers = {
  tale: {
    'who has key|who else has key|how many keys': '“Me, sir,” says Tam. “Him. And whoever brings the *cocoa*.”',
    'how many cups|how many should there be|how many councillors':
      '“Seven of them, sir, and you,” says Tam. “Somebody always lays for *nine*.”',
    'where queen|is there queen|was he married':
      '“He said that he’d get round to it,” says Tam. “He’d got as far as the *letter M*.”',
    'did he have kids|did he have children|is there heir':
      '“There was a lady, once,” says Tam. “She sent back the *ring*. She kept the book.”',
    'what do i do with body|where put body|where hide body':
      'There is a wardrobe. It is full of his coronation. There is just room, if he bends his *knees*.',
    'who else knows|does anybody know|who knows': '“Him,” says Tam. “Me. And I’d say that the *cat’s* wondered.”',
    'do you know i am not him|do you know who i am|do you know i’m not king':
      '“I’ve been shot at beside you, sir,” says Tam, through the door. “He never once *ducked*.”',
    'what river|which river|what about river':
      '“The Ard, Majesty,” says Orsolya. “Forty thousand people drink it. You’ve a *barge*.”',
    'who brought cup|who brought camomile|who brought drink|who made drink|who gave him cup':
      '“It came up on the tray, sir,” says Tam. “He’d asked for it *special*. He said please.”',
    'what do we tell people|what do we say|what do we tell them|what do i tell':
      '“That His Majesty’s *up*, sir,” says Tam. “It’s generally been enough.”',
    'is he breathing|is he really dead|are you sure he is dead':
      'You hold the looking glass to his lips. It stays quite clear. There is only you in it, looking hopeful, in his dressing gown.',
    'was he ill|was king ill|was he sick': '“He was *tired*, sir,” says Tam. “I’ve seen it take men.”',
    'who is chancellor|who is orsolya|what does she want':
      '“She runs the kingdom, sir,” says Tam. “From slightly behind it.”',
    'where should i hide him|where hide body|where can i put him':
      'There is the wardrobe. There is the bed. There is the chest with the Christmas things, and he would hate that.',
    'what time is it|how long do i have|how much time':
      '“She’s on the second landing, sir,” says Tam. “She’s stopped to *straighten a picture*.”',
    'does anyone know|who knows he is dead|who knows':
      '“You,” says Tam, through the door. He clears his throat. “I’ve a feeling that I’m *about* to, sir.”',
    'what do i do|what should i do|what now': '“Chin up, and the left sleeve down, sir,” says Tam. “There’s a stain.”',
    'how did he die|what killed king|how did king die|what happened king':
      '“In his sleep, sir,” says Tam. He is looking at the cup under the bed. “That’s what we’ll be *told*.”',
    'who killed|who did it|who poisoned|who murdered':
      '“One came *out*, sir,” says Tam. “Small. Hooded. She’d a book.”',
    'what is my name|who am i|what am i called':
      'It has been six years since anybody used it. You have to try it over, under your breath, to see whether it still fits.',
    'how long have i been double|how long double|how long have i done this':
      'Six years. You have waved two hundred times from that balcony, and been shot at twice.',
    'what was king like|was king good|did i like him|was he kind':
      '“He was kind, sir,” says Tam. “He was kind the way that some people are *out*.”',
    'who is king now|who is heir|who next king|does king have children':
      '“There’s four dukes, sir,” says Tam. “There’s only the one *chair*.”',
    'what book|which book|what was he reading':
      'It is a book of stories for children. He had got to page ninety. There is a page ninety-three.',
    'what in cup|is it poison|what was in cup':
      'You smell the cup. Camomile, honey, and something underneath, very clean, like a knife that has been wiped.',
    'how old king|how old was he': '“Forty, sir,” says Tam. “He’d a cake. He asked if he might have it *in bed*.”',
    'can i run|can i escape|can i get out|is there way out':
      'There is a door behind the panelling. You have used it for six years. It goes to the kitchens, and the kitchens go to the river, and Tam is standing in front of neither.',
    'what day|what is on today|what on today|what is today':
      '“Council at nine, Majesty,” says Orsolya. “The river at ten. At eleven Your Majesty is generally *tired*.”',
  },
  scenes: {
    wardrobe: {
      'is he heavy|how heavy is he': 'He weighs about as much as a long letter.',
      'will he fit|does he fit': 'If he bends his knees. He was always very good about bending his *knees*.',
      'is she coming in|will she come in':
        'The handle has gone all the way down. It has stopped there, as a handle does when somebody is counting to *three*.',
      'does she know|does she suspect|did she notice':
        'She has looked at your left hand, and at your slippers, and at the place where the bed curtains do not quite meet.',
    },
    tam: {
      'what do they call me|what guards call me|do i have name':
        '“*The other one*, sir,” says Tam. “I always thought, other than *who*?”',
      'did you like him|did you like king':
        '“He remembered my knee,” says Tam. “Every time it rained, there’d be a *stool*.”',
      'did you do this|did you kill him': '“I’d have done it from the *front*,” says Tam.',
      'who came last night|who was here last night|who visited':
        '“She’d the hood up, sir,” says Tam. “I know the *earrings*.”',
      'will you help me|can i trust you|will you tell':
        '“I’ve took two arrows for you, sir,” says Tam. “I’d sooner not have wasted them.”',
      'what do we do with body|what do we do with him|where hide':
        '“There’s the chapel, sir,” says Tam. “He’d a stone put by. It’s got everything on it but the *day*.”',
    },
    council: {
      'do i look ok|how do i look': '“Majesty looks *rested*,” says the Duke. He makes it sound like a charge.',
      'where coffee|is there coffee':
        'It is in front of you. There are eight cups. There are seven councillors. Somebody has poured one for *you*.',
      'who are these people|who are they|who is who':
        '“Ard, the Bishop, the Treasurer, three cousins, and *me*,” says Orsolya, without moving her lips.',
      'who surprised|who isn’t surprised|who was not surprised|who counts':
        'The Bishop is looking at the toast. The Treasurer is weeping on it. Chancellor Vey is counting the cups.',
      'what is river about|what treaty|why sign river':
        '“Forty thousand people drink that river,” says Orsolya, “and it is to be signed away before *lunch*.”',
      'who are they|who are councillors|what their names':
        'Ard, the Bishop, the Treasurer, two who are asleep, one who is a general, and the Chancellor. You have waved to all of them from a distance, in his gloves.',
    },
    page: {
      'why did he want to die|why did he ask|why did he want it':
        '“He’d been saying yes since he was nine years old,” says Orsolya. “It wears a person through.”',
      'who tore page|who cut page|where was page':
        'It was in the ring, folded as small as a tooth. She had carried it to three councils.',
    },
    last: {
      'why did you do it|why did you kill him|why poison':
        '“He asked me *nicely*,” says Orsolya. “Nobody else ever had to look at his face when he asked.”',
      'where is farm|what farm|what farm like':
        '“By the river,” says Orsolya. “One can hear it, from the bed. He’d paced it out.”',
      'what do people want|what does crowd want': 'They want him to wave. They have brought sandwiches.',
      'what will happen to you|what happens to orsolya':
        '“I have packed,” says Orsolya. “It’s a very small bag. I’ve only ever *owned* earrings.”',
    },
  },
  cast: {
    orsolya: {
      'how long you chancellor|how long you here|how long you serve':
        '“Eleven years,” says Orsolya. “I came to correct his spelling.”',
      'why black|why wearing black|why are you in black': '“My cat,” says Orsolya Vey. She does not have a cat.',
      'have you eaten|are you hungry': '“I have had a *report*,” says Orsolya.',
      'where you from|where you grow up':
        '“A schoolroom,” says Orsolya. “There was a map. Most of it was blue. I remember thinking that somebody ought to *see to* that.”',
      'why three earrings|what earrings for': '“One for each war,” says Orsolya, “that you’ve never heard of.”',
      'did you love king|did you love him|did you like him': '“I taught him to read,” says Orsolya.',
      'favourite|what you like': '“An agenda,” says Orsolya, “with the last item *crossed off*.”',
      'do you sleep|did you sleep': '“I sat up,” says Orsolya. “With a book.”',
      'what in ring|what is in your ring':
        '“My mother’s hair,” says Orsolya. She turns it half round, and back. Her mother, as you happen to know, was bald.',
    },
    tam: {
      'how long you guard|how long you here|how long you captain':
        '“Eleven years, sir,” says Tam. “Six of them *yours*.”',
      'what happened leg|how did you hurt leg|how is your leg':
        '“Arrow, sir,” says Tam. “Second Tuesday in Lent. You said *mind the step*.”',
      'what daughter called|daughter name|how old daughter':
        '“Posy, sir,” says Tam. “She’s six. She does you with a *saucepan*.”',
      'have you eaten|are you hungry': '“There was a bun at the change of guard,” says Tam. “I gave it the *horse*.”',
      'did you like king|did you love king|do you miss him':
        '“He was all right, sir,” says Tam. He looks at the wall. “He never once *turned round*.”',
    },
  },
};
