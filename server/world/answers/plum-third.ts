import type { StoryAnswers } from '.';

export const plumThird: StoryAnswers = {
  tale: {
    'is that plum tree|plum tree|what tree': '“It’s *a* tree,” says Hana. “The plums were its own idea.”',
    'what does he owe us|how much does he owe|what he owe': '“He’s *paid*,” says Hana. “I don’t give change.”',
    'what do i hold|what am i holding|why hold this':
      '“That’s the *middle*,” says Hana. “If you let go, we’ll have a clock.”',
    'do you sleep upstairs|do you live here|do you live upstairs':
      '“There’s a bed over the clocks,” says Hana. “You get used to being *late*.”',
    'how much you charge|how much does it cost|what do you charge|what does it cost':
      '“A story,” says Hana. “A true one. I don’t give *change*.”',
    'when is he coming|when does gentleman come|when customer come':
      '“Ten,” says Hana. “He’ll stand outside until four minutes past. There’s a *lamp-post*.”',
    'how long you have shop|how long shop here|how old shop':
      '“Thirty-four years,” says Hana. “I only came in to have a *heel* done.”',
    'what happens when kettle boils|what happens then|why kettle|why wait':
      '“Then they tell you what’s really broken,” says Hana. “It’s never the *toaster*.”',
    'what is upstairs|what is in back|what other room': '“Things that are getting *used* to it,” says Hana.',
    'can i have break|can i sit|where do i sit':
      '“That one’s Gus’s,” says Hana. “That one’s nobody’s. I’d have *that* one.”',
    'who comes here|who are customers|how many customers':
      '“People who were just *passing*,” says Hana. “Some of them pass for weeks.”',
    'is it broken|can it be fixed|can you fix music box':
      '“It’s in forty pieces,” says Hana. “That isn’t *broken*. That’s only undecided.”',
    'what do i do|what should i do now|what do i do with it':
      '“You hold that,” says Hana. “When you’ve held it for a while you’ll want to know what it is. That’s when we *start*.”',
    'whose was it|whose is it|who does it belong to':
      '“It’s a gentleman’s,” says Hana. “It was somebody else’s *first*. He’ll get to that.”',
    'how old music box|is it old|is it very old|how old is it':
      '“1926,” says Hana. “There’s a date inside, and a *heart*, and another date with a question mark.”',
    'what song play|what tune|what does it play|what song':
      '“It gets as far as the sad part,” says Hana, “and then it thinks better of it.”',
    'why bell off key|why tune bell|why is bell wrong|why bell out of tune':
      '“So that nobody need be *right*, to come in,” says Hana.',
    'who broke music box|how did it break|what is wrong with it':
      '“It got to the sad part,” says Hana, “and somebody shut the lid.”',
    'whose music box|who is gentleman|what gentleman called|what gentleman name':
      '“He’s down as *ten o’clock*,” says Hana. “He’ll tell us the rest himself. He’s been practising on the pavement.”',
    'why forty pieces|how many pieces':
      '“Thirty-nine,” says Hana, “and one that’s from a *clock*. I’m fairly sure that it’s happier here.”',
    'how long shop open|how old shop|when did you open':
      '“Nineteen years,” says Hana. “Somebody came in to ask the way. He’d a kettle with him.”',
    'why plum third|where are we|what street':
      '“Plum Street, at the third lamp post,” says Hana. “The second’s a *pear*.”',
    'what time open|when do we close|when do i finish': '“When the last one’s stopped *apologising*,” says Hana.',
    'what most people bring|what do people bring|what is strangest thing':
      '“A doorbell,” says Hana. “There was nothing the matter with it. Nobody’d *rung* it.”',
    'what cat called|whose cat|is there cat': '“He’s the lodger,” says Hana. “He’s never said.”',
    'is there tea|is there coffee|can i have coffee':
      '“Tea,” says Hana. “There’s a coffee machine on the shelf. It’s *not yet*.”',
    'why highest shelf|what not yet': '“They’ve come in too early,” says Hana. “So I keep them company.”',
    'what in my bag|why do you care about bag': '“I said don’t tell me,” says Hana. “I’m only *curious*.”',
  },
  scenes: {
    'music-box': {
      'how much do i owe|how much|what do i owe':
        '“You’ve *paid*,” says Hana. The gentleman looks at his hands. He has been conducting.',
      'why did you stop|why stop humming': '“There was nobody to do the *other* bit,” says the gentleman.',
      'what was she wearing|what she wear': '“A yellow mackintosh,” says the gentleman at once. “It wasn’t *raining*.”',
      'did you marry her|did you marry ines|did you love her':
        '“I married a *Doreen*,” says the gentleman. “She was very good about the humming.”',
      'remember end|do you remember end|do you remember tune now':
        'He puts his head on one side. His stick has begun to beat time, very quietly, without being asked.',
      'did you see her again|ever see her again|did you meet again':
        '“Once,” says the gentleman. “From a tram. She’d a *hat*. I waved at the hat.”',
      'who was ines to you|who was she to you|who ines to him':
        '“I was going to find out,” says the gentleman, “at the end of the *tune*.”',
      'who gave|who gave you music box|where did you get|where from|who gave you':
        '“She did,” says the gentleman. “She said that it was broken, and would I *mind* it.”',
      'how does tune end|what is tune|how does song end':
        'The gentleman opens his mouth. It is just there. He shuts it again.',
      'who is ines|what happened to ines|where is ines':
        '“She went to the post,” says the gentleman. “It was a Thursday. I’ve been rather careful of Thursdays.”',
      'why worthless|why did he say worthless':
        '“If it’s worth nothing,” says the gentleman slowly, “then one hasn’t *lost* anything.”',
      'could you write to her|why not find her|have you looked for her':
        '“I did look,” says the gentleman. “There were *four hundred*. One of them was very kind about it.”',
    },
    radio: {
      'how does it sound|is he crying|is gus crying':
        '“She comes in *early*,” says Gus. His cap is over his face. “She always came in early.”',
      'who is may|what was may like':
        '“She got on at the hospital,” says Gus, “in 1959, in the wrong shoes. She stayed on to the *sea*.”',
      'what is wrong with radio|why break radio|do you break it':
        '“She’s old,” says Gus. He is looking at the screw. “She likes to be *looked at*.”',
      'what songs|which song|what did she sing':
        '“There was one about a lemon tree,” says Gus. “There wasn’t a lemon *in* it.”',
    },
    balloon: {
      'does it hurt|did it hurt':
        '“Not *now*,” says the little girl, and strokes it with one finger, the way that it goes.',
      'who gave it to you|who gave you balloon|where did you get it':
        '“A man,” says the little girl. “He had *all* of them. He let me pick.”',
      'did it have name|does it have name|what it called|what balloon called|balloon name|did balloon have name|name of balloon':
        '“Susan,” says the little girl. She looks at what is on the counter. “She’s still Susan. She’s just *thin*.”',
      'what colour balloon': '“*Blue*,” says the little girl. “You could see it from the bus.”',
      'where did you get balloon|who gave you balloon':
        '“A man had too many,” says the little girl. “He was *holding* them all. I helped.”',
      'can balloon be fixed|can you mend balloon|can you fix it':
        '“It’s not for flying,” says the little girl. “It’s for *having*.”',
      'what your name|how old you':
        '“I’m five and three quarters,” says the little girl. It appears to be most of her name.',
    },
    bag: {
      'why did you start this|why start shop|why mend things':
        '“A man said, *it’s only a clock*,” says Hana. “I’ve been cross about it for thirty-four years.”',
      'what happened to dad|what happened my father':
        'Hana does not ask. She takes out a stitch that was perfectly good, and does it again more slowly.',
      'what are you making|what are you darning|is it penguin':
        '“He was an otter,” says Hana, “till about four o’clock.”',
    },
    suit: {
      'was he good dad|good father|was he nice':
        '“He was *punctual*,” says the man in the suit. It takes him some time to hear how that sounded.',
      'what time did it stop|what time stop|what time on watch':
        '“Ten past four,” says the man in the suit. He goes on looking at it. “He used to get *in*, at ten past four.”',
      'where would people go|where will they go|where would they all go':
        'The man in the suit looks at his drawing. He looks at Gus’s chair. There is not one, on the drawing. “There’s a *bench*,” he says.',
      'what will you do with shop|will you knock it down|are you closing shop|still knocking down':
        '“There’d be a *water feature*,” says the man in the suit. He does not seem to be able to see it any more.',
      'what was your father like|what father like|tell father|was it your dad':
        '“He was late for everything,” says the man in the suit. “He used to hold it up to my ear, and say, hear that? *It doesn’t know either.*”',
      'how much|how much did you pay|how much for street':
        '“A great deal,” says the man in the suit. “I had it valued. He went round with a clipboard. He didn’t *sit down*.”',
    },
    last: {
      'how long have i been here|how long has it been': '“A year on Monday,” says Hana. “You were early.”',
      'can i stay|should i stay|what do you want me to do':
        '“I’m not going to *say*,” says Hana, and drops a pencil, and says it with her whole face.',
    },
  },
  cast: {
    hana: {
      'how long you mend|how long you do this|how long you here':
        '“Nineteen years,” says Hana. “I only meant to do the *kettle*.”',
      'who taught you|how you learn':
        '“I took my father’s razor apart,” says Hana. “He grew a beard, rather than say so.”',
      'have you eaten|are you hungry|what you eat':
        '“There was toast,” says Hana. She finds it, in a drawer marked *SPRINGS*.',
      'where you from|where you grow up':
        '“By a railway,” says Hana. “Everything on our shelves was always about to fall *off*. I expect that’s it.”',
      'favourite|what you like best': '“When they’ve got the thing back, and they don’t *go*,” says Hana.',
      'are you married|do you have boyfriend|do you have husband': '“I’ve got a clock that’s fond of me,” says Hana.',
      'what you hum|what you singing': '“Is it a song?” says Hana. She listens. “I thought that it was the *iron*.”',
      'what you miss|do you miss|why leave space':
        '“The *quiet*,” says Hana. “But it never once asked for a cup of tea.”',
      'can you fix me|can you mend people|can you fix anything':
        '“I only do the *screws*,” says Hana. “They do the rest on the way home.”',
      'have you ever failed|what can’t you fix':
        'She turns over the thing that she is working on, and shows you the back. There is no back. “Nineteen years,” says Hana happily.',
    },
    gus: {
      'how long you drive|how long you bus driver':
        '“Forty years,” says Gus. “Never early. People think that it’s *late* they mind.”',
      'have you eaten|are you hungry': '“I had an egg,” says Gus. “I did two. You get into a *way* of it.”',
      'how you meet|how you meet may|where you meet may':
        '“Hospital stop,” says Gus. “She’d no change. I said, *next time*. I said it for eleven months.”',
      'what you do all day|how you':
        '“I go up and down,” says Gus. “On the number nine. I sit *behind* him. I don’t say anything.”',
      'favourite|what you like':
        '“The bit where you come over the top,” says Gus, “and there’s the sea, and everybody shuts up.”',
    },
  },
};
