import type { StoryAnswers } from '.';

export const ninthLog: StoryAnswers = {
  tale: {
    'what upstairs|what is upstairs|what is up there':
      '“A lamp, and a hundred and twenty steps,” says Pryce. “I’m saving it for when I’m *cross*.”',
    'who taught him write|who taught him':
      '“Their mother,” says Pryce. “Both of them, at the one table. She’d a ruler for the *left* hand.”',
    'what was he like|what was keeper like|what jonas like':
      '“Tidy,” says Pryce. “He’s folded the *dishcloth*. You don’t fold a dishcloth if you’re only popping out.”',
    'how old was he|how old keeper|how old jonas': '“Sixty-one,” says Pryce. “Both of them. It’s how it works.”',
    'how get off island|when boat come back|when does boat come':
      '“The boat comes when the wind drops,” says Pryce. “So you may as well have a *theory*.”',
    'what in logbooks|what do logbooks say|what in logs':
      '“Weather,” says Pryce. “Thirty years of it, and he never once says that he *minded*.”',
    'when did they go missing|when did he disappear|when did keeper disappear|how long missing':
      '“The third of November,” says Pryce. “The lamp was lit. It’s the *supper* that I keep looking at.”',
    'how many keepers|how many men|how many people live here':
      '“One, on the wages sheet,” says Pryce. “Two chairs, and two plates. The sheet’s *neater*.”',
    'what does list say|what is on list|what list':
      'It is a list of letters, with a dash or a dot beside each. The commonest is *G*. Somebody has learned to say *good night* by heart.',
    'who in cottage|who lives in cottage|whose cottage|who lives on cliff':
      '“The brother,” says Pryce. “Elias. He’s got a chair by that window with *no pattern left on it*.”',
    'who else had key|who has key|who could get in':
      '“It bolts,” says Pryce. “Top and bottom. There’s never been a key. There’s never been anybody to keep *out*.”',
    'can i touch|can i have look|can i look around':
      '“You can touch what’s been touched,” says Pryce. “Leave me the *dust*.”',
    'did he leave note|is there note|any letter': '“He left eight books,” says Pryce. “They’re all about the *wind*.”',
    'could he have drowned|did he drown|did he fall':
      '“The sea gives them back at Carrow Sands,” says Pryce, “by the Thursday. It’s *Monday*.”',
    'was he alone|did he live alone|did keeper live alone': '“He’d one bed,” says Pryce, “and two egg cups.”',
    'why cold stove|why is stove cold|why stove not lit':
      '“It’s *laid*,” says Pryce. “Paper, sticks, coal. Somebody’s done everything but that.”',
    'how did we get here|how do we get back|where is boat':
      '“He’s rowing round the rock,” says Pryce. “He won’t tie up. He says that it’s the *tide*.”',
    'is there blood|any blood|any fingerprints':
      '“Not a drop,” says Pryce. “There’s a *crumb*. I’ve rather more hopes of the crumb.”',
    'who are you|who is inspector':
      '“Maud Pryce. Inspector, until the thirtieth.” She tries the back of a chair for dust.',
    'what do you see|what am i looking for|what should i look for': '“What’s been *tidied*,” says Pryce.',
    'who washed plate|who washed up|who clean plate|who did washing up':
      '“Whoever thought that he’d be coming back to it,” says Pryce. “You don’t wash up in a place that you’re *leaving*.” She looks at the first plate. “That one’s the interesting one. Somebody couldn’t.”',
    'who lived here|who lives here|who keeper|who was keeper':
      '“Jonas Thorne,” says Pryce. “Thirty years. He’d signed for four blankets, and he’d *four blankets*.”',
    'what keeper like|what jonas like|tell jonas|tell keeper':
      '“He polished the *back* of things,” says Pryce. “I’ve looked. It’s a rare sort of man.”',
    'when did he vanish|when did he disappear|how long missing|when last seen':
      '“Friday,” says Pryce. “The lamp was lit at dusk, and it was out by the morning boat. He’d never once let it go out. There’s a *certificate*.”',
    'who reported|who found|who said he was missing|who told police':
      '“The brother,” says Pryce. “He rowed out in a gale to tell us. *Dry boots.*”',
    'what did they eat|what was for supper|what supper':
      '“Ham,” says Pryce, with her nose an inch off the plate. “Mustard. One of them’s cut his up small.”',
    'who ate supper|who was supper with|who was second|who second plate':
      '“Somebody who knew where the tea towel was,” says Pryce.',
    'why is one book missing|where ninth book|where missing log|who took book':
      '“It hasn’t gone far,” says Pryce. “Nobody’s wet the floor carrying it.”',
    'how did he get out|how leave if locked|how bolted|who locked door|who bolted':
      '“By the window, in a boat, or not at all,” says Pryce. “I’m fond of *not at all*.”',
    'is it murder|was he murdered|who killed him|who did it':
      '“Nobody’s said that word but you,” says Pryce. “I’ve been waiting to see who would.”',
    'how many people on island|who else here|is anyone else here':
      '“There’s us,” says Pryce. “There’s the gulls. There’s a cottage on the cliff with a light on.”',
    'what island called|where are we|what lighthouse':
      '“Carrow Light,” says Pryce. “There’s a Carrow Sands, and a Carrow Deep. They weren’t people for *names*.”',
    'how long do we have|when tide turn|how long till tide':
      '“Six hours,” says Pryce. “Five, if you count the boatman’s nerves.”',
    'why was chair never used|why never sat|whose chair':
      '“He mended it,” says Pryce, “and then he’d nobody to sit in it. Thirty years he’s had a *good chair*.”',
    'could he be hiding|is he still here|is he alive':
      '“There’s eleven places in a lighthouse,” says Pryce, “and I’ve sat in them all. But I like the way you’re *going*.”',
    'what year|what year is it':
      'The calendar says 1926. Somebody has drawn a very small ship on the third of November.',
  },
  scenes: {
    eighth: {
      'did he drink|was he drunk': '“Tea,” says Pryce. “There’s a ring for every night. You could *date* him by it.”',
      'what last date|when last entry': '“The third of November,” says Pryce. “The night that the table was laid.”',
      'where ninth|where is ninth book|where ninth log':
        '“It’s not in the sea,” says Pryce. “You don’t throw a thing in the sea and then *dust*.”',
      'who vessel|what vessel|which ship|what ship':
        '“There wasn’t one,” says Pryce. “I’ve asked the *coastguard*. He’s put down one vessel, every night, for thirty years, and there was never a boat.”',
      'what does it say|what last entry say|what does last entry say':
        '*3 November. Wind north-west. Lamp lit. One vessel.* And then, in ink, and very neatly: *He is to have the big plate.*',
      'what does pencil say|whose writing|whose handwriting|whose pencil':
        '“His,” says Pryce. “All but the one line. *That’s* his too. It’s only that he’s leaning on it.”',
      'who is he|who came by boat': '“There’s only ever one *he*, in a family,” says Pryce.',
      'why in ink|why ink': '“Pencil’s for the weather,” says Pryce. “You ink what you’d like to be *held* to.”',
    },
    coat: {
      'how tall is this place|how high lighthouse|how many steps':
        '“A hundred and twenty steps,” says Pryce. “I’ve counted them out loud. I’m not *proud* of it.”',
      'who knew|who knows about this|did anyone know':
        '“Two people,” says Pryce. “And whoever was lying *next* to one of them.”',
      'whose coat|who hung coat|why coat':
        '“Jonas’s,” says Pryce. “It’s worn at the *nail*, not at the elbow. He’s had it up there more than he’s had it on.”',
      'who is letter to|who is letter for|who read it|who was he writing to':
        'Pryce does not say anything. She only turns you round by the shoulders, until you are looking at the cottage.',
      'what does letter say|what did he write': '“We’d want somebody who’d been *reading* it,” says Pryce.',
    },
    cottage: {
      'are you left handed|are you left-handed': 'He looks at his hands. “I was *brought up* right,” says Elias.',
      'what was her name|what she called|what wife called|wife name|who was wife':
        '“Agnes,” says Elias. “She’d a way of not *finishing*. You had to lean in.”',
      'did you know|did he know|did elias know': '“I’m a slow reader,” says Elias.',
      'when did wife die|how did she die|how wife die':
        '“Second of November,” says Elias. “Her chest. She asked me to move the *bed*. So that she could see.”',
      'who knows morse|did she know morse':
        '“She’d been a telegraph girl,” says Elias. He seems to hear it as he says it.',
    },
    ninth: {
      'who other one|who was other|who is other one': '“There’s always two, with a *twin*,” says Pryce.',
      'are you going to read it|will you read it|can we read it':
        '“I’ve read people’s letters for twenty-two years,” says Pryce. “I’d like to *not*, once.”',
      'what in it|what is in it|what does it say|what in book':
        '“The same as the others, I’d say,” says Pryce, “with the *weather* left out.”',
      'why not burn|why didn’t he burn': '“You can’t burn a thing you’ve *signed*,” says Pryce.',
      'why two heads|why penny two heads|why heads both sides|whose penny':
        '“Then nobody lost,” says Pryce slowly. “Somebody saw to it, thirty years ago, that he’d get to *choose*. And never said.”',
      'what does book say|what in book': '“I’ll read it on the boat,” says Pryce. “Once. All the way through.”',
    },
    last: {
      'where is elias|what happened to elias|where other brother':
        '“He said he’d the light to see to,” says the man in the mended chair.',
      'did you kill him|did you kill your brother':
        '“He shook my hand,” says the man in the mended chair. “He’d not done that since we were *nine*.”',
      'why pretend|why did you pretend|why wear his boots':
        '“Somebody had to go home to that house,” he says. “She’d left the kettle *out*.”',
    },
  },
  cast: {
    maud: {
      'how long you detective|how long you inspector|how long you been detective':
        '“Twenty-two years,” says Pryce. “I was going to give it till the *spring*.”',
      'how long you police|how long you inspector|how long you do this':
        '“Thirty years on the thirtieth,” says Pryce. “I’m getting a clock. I’ve told them that I’ll *know* who chose it.”',
      'what you do after|what you do when you retire':
        '“Gardening,” says Pryce. “I’m told that things just *stand* there. I’ll have it out of them.”',
      'have you eaten|are you hungry': '“Toffee,” says Pryce. “It’s got milk in it.”',
      'where you from|where you live':
        '“Two rooms over a fishmonger,” says Pryce. “Nobody’s ever broken in. They get as far as the *stairs*.”',
      'favourite case|best case|favourite': '“A missing cat,” says Pryce. “It had *left* him. It had every reason.”',
      'are you married|where husband':
        '“He’s in Torquay,” says Pryce. “He sends a card. I can see what he *didn’t* put.”',
      'do you believe ghosts|do you believe in ghosts':
        '“I’ve met a good many people who were *expecting* one,” says Pryce.',
      'who taught you':
        '“My mother,” says Pryce. “She’d look at a biscuit tin, and then at the four of us. That was the *whole* of it.”',
      'have you ever been wrong|ever wrong': '“Once,” says Pryce. “I send his wife a ham.”',
      'what you think|what you reckon|who you think':
        '“I think that it’s a very *clean* sort of sadness,” says Pryce. “Keep looking.”',
    },
    elias: {
      'where ninth log|where missing book|where book|do you have log|did you take book':
        '“It’s not in *my* house,” says Elias. He says *my* as a man does who has only lately moved in.',
      'how long you here|where you live': '“On the cliff,” says Elias. “You can see the light. You can’t *not*.”',
      'what you do|what your job|are you fisherman':
        '“Crabs,” says Elias. “They’ve the right idea. They carry the door with them.”',
      'have you eaten|are you hungry': '“I had the ham,” says Elias. Then he looks at the stove.',
      'do you miss him|do you love your brother|do you miss your brother':
        '“There’s nobody else that remembers the *dog*,” says Elias.',
      'what you toss for|who won': '“For the light, and for the girl,” says Elias.',
    },
  },
};
