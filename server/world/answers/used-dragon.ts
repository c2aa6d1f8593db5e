import type { StoryAnswers } from '.';

export const usedDragon: StoryAnswers = {
  tale: {
    'how long for sale|how long has he been for sale': '“Since *Tuesday*!” says Grimsby. Moss falls off the price.',
    'are you ok dragon|he standing on you|he is standing on you':
      '“It’s my *ear*,” says Brisket. “I don’t think that he knows. I didn’t like to *say*.”',
    'how many owners|how many careful owners|how many people owned him': '“*One!*” says Grimsby. “At a *time*!”',
    'test flight|try him out|test ride|can i ride him':
      '“He’s just been *parked*!” says Grimsby, and stands in front of the sky.',
    'house trained|is he clean|does he make mess':
      '“I wipe my feet,” says Brisket. “It’s only that there’s a lot of *foot*.”',
    'has he killed|has he eaten anybody|did he kill anyone':
      '“I trod on a *scarecrow*,” says Brisket. “I went to see its family. They were turnips.”',
    'where would i keep him|where keep him|where do i put him|will he fit':
      '“He *folds*,” says Grimsby. Brisket tries to fold. It is done with a good deal of courtesy, and takes the gate with it.',
    'who was previous owner|who had him before|who owned him before|last owner|little old lady':
      '“Little old lady!” says Grimsby. “Sundays only! Lovely teeth. *Both* of them.”',
    'go home with your mum|want to live with mum|live with me or mum|stay with me':
      '“Could it be *both*?” says Brisket. “You could have the *Tuesdays*.”',
    'is he lying|can i trust grimsby|is grimsby honest':
      'Brisket looks at Grimsby, and then at the sky. “He’s very good with *fences*,” says Brisket.',
    'does he have name|what name is on paper':
      '“It isn’t on the paperwork,” says Brisket. “On the paperwork I’m *Doom of Kings*.”',
    'what is wrong with him|is he ill|is something wrong': '“Nothing!” says Grimsby. “That’s *patina*!”',
    'why is he embarrassed|why are you embarrassed':
      '“She’s standing on my *ear*,” says Brisket. “He. He’s standing on it. Sorry.”',
    'can i have him|can i buy him|is he for sale|how do i buy':
      '“Sold!” cries Grimsby. “What did you say? It doesn’t matter! *Sold!*”',
    'do you want to come home with me|will you come home|come live with me':
      '“*Yes*,” says Brisket. A slate comes off the office. “I mean, if it’s not out of your *way*.”',
    'is he friendly|is dragon friendly|is dragon nice':
      '“I’m *trying* to be,” says Brisket. “People generally start running at about *fr*.”',
    'what fell off|what is that thing|what fell': '“Optional trim!” says Grimsby, standing on it. It says *ow*.',
    'how old dragon|how old is he': '“Two hundred,” says Brisket. “It’s about nineteen. I’ve got *spots*.”',
    'how much|how much cost|what price|how much is dragon':
      '“Forty crowns!” says Grimsby. “What a coincidence! What have you *got*?”',
    'how big dragon|how long is he|how heavy': '“Forty feet,” says Brisket. “I’m mostly *corridor*.”',
    'who last owner|who had him before|who little old lady|who owned you':
      '“One careful owner!” cries Grimsby. He looks up at the sky, and moves a little nearer to the fence.',
    'is there pony|where pony|do you have pony': '“There’s a pony on the *sign*!” says Grimsby.',
    'why is he for sale|why sell him|why selling': '“Storage!” says Grimsby.',
    'can he fly|does he fly|can dragon fly':
      '“I’ve got the *wings* for it,” says Brisket. “I’ve got the wings, and then there’s the rest of me, saying *what if*.”',
    'can he breathe fire|does he breathe fire': '“I *can*,” says Brisket. “It’s like burping a lighthouse.”',
    'what does he eat|what do dragons eat|what dragon eat': '“Soup,” says Brisket. “I’m not fussy. I can’t do *leek*.”',
    'is he dangerous|is dragon dangerous|does he bite': '“I said sorry to a *gate*, this morning,” says Brisket.',
    'is there guarantee|can i return him|can i have refund':
      '“There is!” says Grimsby. “It’s guaranteed that he’s a *dragon*!”',
    'is it girl or boy|he or she': '“I’m a *he*,” says Brisket. “It’s all right. People don’t like to look.”',
  },
  scenes: {
    home: {
      'who in charge|who is mayor|who in charge here': '“The *geese*,” says Mrs Tull.',
      'what village called|name of village': '“*Lower Wince*,” says Mrs Tull. “There’s an Upper. We don’t speak.”',
      'does anyone have barn|who has barn|is there barn':
        '“There’s Harker’s,” says Mrs Tull. “He’d fit, if he went in *twice*.”',
      'can he stay|can he stay here|may he stay': '“He can have the *sky* end,” says Mrs Tull.',
      'where will he sleep|where does he sleep|where brisket sleep': '“I could go *round* something,” says Brisket.',
    },
    geese: {
      'what is problem|what is wrong|what is matter|what do you want|why angry':
        'The biggest goose looks you up and down. It says one word. Brisket, on the steeple, says it back, very humbly, and the weathercock turns to look at him.',
      'what is it with geese|why afraid of geese|what happened with geese|why scared of geese|what did he do to geese':
        '“I *sat* on one,” says Brisket, from the steeple. “I was six. I said sorry. It’s been told to the *others*.”',
      'what do geese want|why are geese here|why are geese angry':
        '“It’s the *principle*,” says Mrs Tull. “They’ve a very long memory, and very short legs. It makes anybody cross.”',
      'how many geese':
        '“*Eleven*,” says Brisket, from the steeple. “There’s one behind the hedge. There’s *always* one behind the hedge.”',
    },
    bonnet: {
      'are you witch|are you really witch':
        '“Only on the *paperwork*,” says the old lady. A candle turns itself up to have a look at her.',
      'who are you|who is old lady|who is she':
        '“Nobody,” says the old lady. Every candle in the pub leans over to look at her. “Just somebody’s *mother*.”',
      'what do you want|what does she want|why is she here': '“He went without his *scarf*,” says the old lady.',
      'are you his mum|are you his mother|are you brisket’s mum':
        'She looks into her carpet bag for a good while. “Has he *said* so?” says the old lady.',
    },
    mum: {
      'want to say something|do you want to say something brisket':
        '“I’ve still got the *spoon*,” says Brisket. “From the egg cup.” It is very quiet under the tablecloth.',
      'why sieges|why siege': '“It’s *indoor* work,” says the witch, “in the end.”',
      'are you cross|is she cross|are you angry':
        '“I was,” says the witch. “I was cross for about a *minute*. It was ever such a well-aimed minute.”',
      'why throw kettle|why did you throw':
        '“I’d one hand free, and one with a kettle in it,” says the witch. “I used the wrong hand.”',
      'do you want to go home|who do you want to live with|stay with me':
        '“Could it be *next door*?” says Brisket, from under the cloth.',
      'where find him|where did you find him|what egg cup':
        '“In an egg cup,” says the witch. “I’d sat down to *breakfast*.”',
    },
    last: {
      'who will say sorry|who says sorry first|who should say sorry':
        '“I think that it goes by *height*,” whispers somebody behind the wall.',
      'what would you like to do|what do you want to do': '“I’d like to stamp the *dates*,” says Brisket.',
    },
  },
  cast: {
    brisket: {
      'are you hurt|does it hurt|what happened dent|where dent':
        '“It was a *kettle*,” says Brisket. “It’s only sore when it rains. It’s got a sort of *spout*.”',
      'what you like to be called|what you called|what should i call you':
        '“*Brisket*,” says the dragon. “Or just *excuse me*. I answer to that.”',
      'favourite book|what books|what you read|which book':
        '“It’s about a duck,” says Brisket. “I don’t want to spoil it, but he’s all right in the end.”',
      'what you do all day|what you like to do|what you want to do all day':
        '“I’d read,” says Brisket. “And then I’d put it back where it *goes*.”',
      'have you eaten|are you hungry|what you eat':
        '“I had a cheese sandwich in 1911,” says Brisket. “I think about it.”',
      'where you from|where you live|where you grow up':
        '“A tower,” says Brisket. “It had stairs. I went up them when I was little, and then I couldn’t turn *round*.”',
      'favourite|what you like': '“When it’s raining,” says Brisket, “and you’re *in*.”',
      'what you scared of|are you scared|why so scared':
        '“Heights,” says Brisket. “Fire. Geese. Soup with bits.” He thinks. “*Tuesdays*, but only slightly.”',
      'do you have friends|who your friend':
        '“There’s you,” says Brisket. He has gone a paler green. “If that’s not *forward*.”',
      'can i ride|can i ride you|can i sit on you':
        '“You could sit on the *flat* bit,” says Brisket. “I’ll try to be a bench.”',
      'do you miss your mum|do you love your mum':
        '“She does the voices,” says Brisket. “Nobody else does the *duck*.”',
    },
    grimsby: {
      'how long you sell|how long you do this':
        '“Thirty years in beasts!” says Grimsby. “Eleven of them in *this county*!”',
      'are you lying|are you honest|is that true': '“I’m a *salesman*,” says Grimsby, very hurt. The eye winks.',
      'why your eye wink|what is wrong with your eye':
        '“It’s closing a deal,” says Grimsby. “I don’t know who *with*.”',
      'have you eaten|are you hungry': '“I never eat before a *getaway*,” says Grimsby. “A Friday!”',
      'what is in bag|why bag|are you leaving': '“Samples!” says Grimsby. A sock falls out.',
    },
  },
};
