/*
 * Supplies one complete interactive story as a single typed constant, with no functions and
 * nothing computed when the module loads. The scenes form a chain through `after`: hall leads to
 * roof, roof to infants, infants to step. The choices in the step scene each carry an `ending`
 * number, which is a zero-based position in the `endings` array at the bottom. Cast keys tie the
 * parts together, since the `with` lists name characters by `key`, and the `until` blocks on
 * characters are filed under scene names. Most links are plain strings or numbers, so a rename or
 * a reorder has to be carried through by hand.
 */
import type { Story } from '../../story';

/**
 * Keep the order of `endings` in step with the choices: “Shut the gate” has `ending: 2`, which
 * picks the third entry, “Settled”, so inserting an ending above it would send that choice to the
 * wrong text. Zero is a real position (“Go with Mildred” leads to “Twice”), so code reading it
 * must not treat 0 as absent. Renaming the scene `infants` means changing the `after` of `step`
 * and the `until` blocks too. Trigger strings hold alternatives split by `|`, with curly
 * apostrophes, as a straight one would close the literal. `{Who}` opens a sentence; `{who}` sits
 * inside one.
 */
export const stormCalledMildredStory: Story = {
  slug: 'storm-called-mildred',
  by: 'threemoons',
  category: 'academy',
  alsoIn: ['fantasy', 'comedy', 'drama', 'supernatural'],
  title: 'A Storm Called Mildred',
  summary:
    'Every storm goes to school first. Tomorrow it’s Mildred’s turn to go out, over your house. She has asked if she could be drizzle.',
  plot: 'You know the place. It’s on the map every evening, after the news. It’s where it says LOW.\n\nEvery storm goes to school there, and learns to howl, and to spell its own name. They go out in the order of the alphabet. None of them has ever come back to say how it was.\n\nYou have had three of them through your roof, and you’ve come up with the bill. At the gate they take you for the new teacher. You have one pupil. She leaves at six in the morning, and she’ll be passing your *door*.',
  opening: [
    '“Is this yours?” says Mildred. She is holding the door.\n\nYou had only just shut it. She’s sixteen, and very tall, and very neat, apart from her hair, which is going sideways. There isn’t any wind in here, apart from her.\n\nYou came up about your roof. You have the bill in your pocket. But at the gate somebody put you into a gown, and gave you a register, and said, thank goodness, the last one had blown away. There are twenty-one names in the register. They’re crossed out as far as L.\n\n“You’re Landfall,” says Mildred. “I’m six o’clock tomorrow. I’ve prepared some questions.” She has a folder, and is keeping it shut with both arms. “The first is: must I be a storm? I’ve looked into it, and on the whole I should rather be *drizzle*.”\n\nWhere the door was, you can see the big map. There’s a red line on it. It comes out of the school, crosses the sea, and goes ashore at Lower Thripp. It goes up Pump Lane.\n\nYou live at number nine. You’ve left your geraniums *out*.',
  ],
  tags: ['Boarding School', 'Weather', 'Found Family', 'Whimsical', 'Twists'],
  also: {
    es: {
      title: 'Una tormenta llamada Mildred',
      plotSummary:
        'Toda tormenta va primero a la escuela. Mañana le toca salir a Mildred, justo por encima de tu casa. Ha preguntado si podría ser llovizna.',
    },
    fr: {
      title: 'Une tempête nommée Mildred',
      plotSummary:
        'Toutes les tempêtes vont d’abord à l’école. Demain, c’est au tour de Mildred, et elle passe par chez vous. Elle a demandé si elle pouvait être bruine.',
    },
    de: {
      title: 'Ein Sturm namens Mildred',
      plotSummary:
        'Jeder Sturm geht erst zur Schule. Morgen ist Mildred an der Reihe, und ihr Weg führt über dein Haus. Sie fragt, ob sie auch Nieselregen sein darf.',
    },
  },
  age: 17,
  fame: 90,
  point: 20,
  cast: [
    {
      key: 'mildred',
      name: 'Mildred',
      alias: 'storm|girl|pupil|student|m',
      summary: 'Tomorrow’s storm. Eight hundred miles across, and has brought a folder.',
      about:
        'Sixteen, six foot one, buttoned to the neck. She is top in Howling, and doesn’t care for it. She looks into things. Her best friend sat at the next desk, and went out in February; nobody hung a picture of him. Every night, when the light’s out, she is somewhere that she has no business to be.',
      voice: 'first-frost',
      page: {
        meet: 'She will bring you your door. She is sixteen, and has eight hundred miles of weather in her, and keeps it buttoned up to the neck.\n\nMildred is top of the school in Howling. She has looked into it, and would rather not. She has a folder, with an elastic band, and you are the first teacher that she has thought of *showing* it to.',
        wants: 'to be the sort of weather that people go out in to look at the roses.',
        but: 'there are eight hundred miles of her, and they have to go somewhere by six.',
        sounds: 'somebody closing a window very quietly, from the outside.',
        says: 'Is this your door? I only knocked.',
      },
      outfits: {
        landfall: 'For going out. It has a hood, and her name in it, in case anybody should ask.',
        garden: 'For after lights out. The boots are borrowed. So is the can.',
      },
      does: [
        'Mildred puts down one foot, and then, as nothing has fallen over, the other.',
        'Mildred breathes out through her nose. At the far end of the building something *slams*.',
        'Mildred writes that down, with the time, and the direction that it came from.',
      ],
      knows: {
        'drizzle|rain|shower|mist':
          '“It doesn’t *insist*,” says Mildred. “I’ve made a study of it. It’s the only weather that people go out in to look at the roses.”',
        'howl|howling|storm|wind|thunder|destroy|ninety':
          '“I can do it,” says Mildred. “I’m top. One can be good at a thing, and still not want it in the *house*.”',
        'folder|questions|notes|list|elastic':
          '“I’ve got as far as number forty,” says Mildred. “There’s a fern there that I’m not sure of.”',
        'clement|friend|february|umbrella|next desk':
          '“Six years,” says Mildred. “I’ve looked into it. It’s two thousand, one hundred and ninety-one *days*. He’ll be late for the first.”',
        'door|doors|handle|hinges|knock': '“That’s nine, this term,” says Mildred. “I never *pull*.”',
        'hair|brush|comb': '“It’s always been west-north-west,” says Mildred. “I part it, and it un-*parts*.”',
        'map|red line|route|path|way there|go round':
          '“It’s the shortest way,” says Mildred. “I don’t think that anybody had looked to see who *lived* on it.”',
        'roof|bill|slates|chimney|complain':
          '“Harriet had your *chimney?*” says Mildred. “She cried the whole way down the stairs. I’m so glad that somebody was in.”',
        'augusta|head girl':
          '“She’s been Head Girl for forty-two years,” says Mildred. “Nobody has liked to ask her what comes *after*.”',
        norris: '“He sleeps with the light on,” says Mildred. “He says that it’s to see what he’s *having*.”',
        'geranium|geraniums|flowers|garden|pump lane|lower thripp|number nine':
          '“People think that they like to be dry,” says Mildred. “They only like to be *asked*.”',
      },
      until: {
        roof: {
          'folder|questions|notes|list|elastic':
            '“They’re only notes,” says Mildred. She puts the elastic round them a second time. There’s a bit of *leaf* sticking out at the side.',
          'geranium|geraniums|flowers|garden|pump lane|number nine':
            '“Number nine?” says Mildred. Everything in the room that’s made of paper stands up. “I’ve no idea what you mean,” says Mildred. “*Pelargonium zonale*. I expect.”',
        },
        infants: {
          'clement|friend|february|umbrella|next desk':
            '“He was going to have a bandstand,” says Mildred. “Then he saw a lady’s umbrella, and that was that. That was all of him.” She looks at her sleeve. “I should have liked to hear him *tell* it.”',
          'come back|afterwards|what happens|after six|end|die|dying':
            '“Nobody has ever come back to say,” says Mildred. “I’ve got it down under *Any Other Business*.”',
        },
      },
      asked: {
        who: '“Mildred,” says Mildred. “It’s an old name. They only had it the once before, and I’m told that she was *damp*.”',
        here: '“I’m to go out at six and be dreadful,” says Mildred. “You’re to show me how. I’ve sharpened you a *pencil*.”',
        plan: '“I’ve four,” says Mildred. “In three of them your house is in the *sea*.”',
        truth:
          '“I’m not where I’m supposed to be,” says Mildred, “after lights out. That’s all. I’ll tell you the rest if it *rains*.”',
        why: '“You came all that way with a bill,” says Mildred. “Most people only shake their *fist*.”',
        unless: '“Then I’ll only get bigger,” says Mildred. “I took up two desks at Easter.”',
        fear: '“Would you like to stand in the middle?” says Mildred. She puts you there. It goes quiet, and a button comes off your gown, and hangs in the air, *waiting*.',
        rest: 'Mildred holds her breath, so that you can sleep. You wake up after ten minutes. She’s quite blue, and has drawn a *blanket* over you by thinking about it.',
        love: 'It rains. It’s only over the two of you, and it’s quite warm. “I do beg your pardon,” says Mildred. “That’s never come *out* before.”',
        age: '“Sixteen,” says Mildred. “As a storm it’s about four *days*.”',
        well: '“There’s a good deal of me,” says Mildred. “I’ve asked most of it, and it’s *fine*.”',
        want: '“To get there,” says Mildred, “and have somebody say that it was *just* what they needed.”',
        family:
          '“There’s warm air on my mother’s side,” says Mildred, “and cold on my father’s. They only met the *once*.”',
        me: '“You’re the new Landfall,” says Mildred. “You’ve come without a hat. I thought that showed *character*.”',
        know: '“I looked into it,” says Mildred. She holds up the folder. “There’s an *index*.”',
        worst: '“A hundred and forty miles an hour,” says Mildred. “I once did it by accident, in a *test*.”',
        gain: '“I could miss your roof,” says Mildred. “I’d have to write myself a *note*.”',
        rules:
          '“One goes in alphabetical order,” says Mildred. “One wipes one’s feet. And one’s not to bring anything *back*.”',
        stuck: '“There’s a great deal of weather in the way,” says Mildred. “It’s chiefly *me*.”',
        trust: '“Anybody who owns a watering can,” says Mildred, and goes rather pink.',
        mind: '“That you’ll want to take your *washing* in,” says Mildred.',
        noise:
          '“That’s Norris,” says Mildred. Something goes down a flight of stairs, and then the stairs do. “He’s only being *quiet*.”',
        dread: '“Greenhouses,” says Mildred.',
      },
      says: {
        refuse: ['“No,” says Mildred. “I see. Might I have that with *reasons?*”'],
        kind: ['Mildred goes pink. Outside, for about a mile, it stops blowing.'],
        threat: ['“I’m ninety miles an hour,” says Mildred politely. “I only mention it.”'],
        speech: [
          'Mildred leans forward to hear it. So does the furniture.',
          '“May I keep that?” says Mildred. She puts it between two pages, and sits on it, so that it will be *flat*.',
        ],
      },
    },
    {
      key: 'augusta',
      name: 'Augusta',
      alias: 'head girl|prefect|a',
      summary: 'Head Girl. Has stood quite still for forty-two years, while everything went round her.',
      about:
        'Seventeen, in a blazer, with a badge. She calls everybody by their letter. Nobody has ever heard her raise her voice: she is what there is in the middle of a storm. She rings the bell at six, and sees them off. She keeps a key on a string round her neck. It says BOILERS. There are no boilers.',
      voice: 'saltlight',
      page: {
        meet: 'She’s the one who isn’t moving. Everything else in the room is going round her: the chalk, the hymn books, somebody’s left shoe. She would like you to mind the piano.\n\nAugusta has been Head Girl for forty-two years. She knows every storm that ever left, by the first letter. She finds it’s best not to use the whole *name*.',
        wants: 'one of them to send a postcard.',
        but: 'she’d have to tell them something first, and it’s about a girl called B.',
        sounds: 'a very large room, just after the music has stopped.',
        says: 'Do come in. It’s quite still where I am.',
      },
      does: [
        'Augusta breathes on her badge, and rubs it with her cuff.',
        'Augusta looks at each of you in turn, in the order of the alphabet.',
        'Augusta touches the key on its string. It’s *warm*.',
      ],
      knows: {
        'portrait|portraits|great|retired|hector|honour|wall|gold':
          '“I dust them,” says Augusta. “I always begin at the *end*, so as not to come to her too soon.”',
        'beatrix|boot room|hid|your turn|sister':
          '“She left me her *mittens*,” says Augusta. “She said that she’d be back for them.”',
        'bill|roof|slates|chimney': '“Did it hum?” says Augusta. “Just before? We do so like it when they *hum*.”',
        'clement|umbrella|peg|pegs':
          '“C always goes off *whistling*,” says Augusta. “I’ve told him, and I’ve told him.”',
        'boilers|key|nursery|infants|crying|cradle|cradles|draught':
          '“They like to be tucked in at the *corners*,” says Augusta, “or they’re in the curtains.”',
        'badge|head girl|forty-two|how long': '“Somebody has to see them *off*,” says Augusta.',
        'howl|lesson|landfall|teach|how does one':
          '“From the stomach,” says Augusta. “One thinks of a cake that one wasn’t allowed, because it was for the *visitors*.”',
        'still|calm|going round|piano|eye|middle':
          '“It’s very peaceful,” says Augusta. “It’s only that nobody can get *in*.”',
        'letter|letters|alphabet|call me|names|name':
          '“One letter’s quite enough,” says Augusta, “for somebody who’s leaving at *six*.”',
        mildred: '“M has ninety miles an hour in her,” says Augusta, “and keeps it in *alphabetical order*.”',
        norris: '“N howls in his sleep,” says Augusta. “It comes out as *Mummy*. Kindly don’t tell him.”',
      },
      until: {
        infants: {
          'boilers|key|nursery|infants|crying|draught|noise':
            '“Pipes,” says Augusta. It’s the only thing that she has said to you quickly.',
          'beatrix|greatest|b ':
            '“B was the greatest of us all,” says Augusta. The hymn books go round a little faster. “She had a very *small* desk.”',
          'clement|umbrella|peg|pegs':
            '“C was a disappointment,” says Augusta. She thinks. “He’s *always* a— He was a disappointment.”',
        },
      },
      asked: {
        who: '“Augusta,” says Augusta. “But do call me A. It’s so much less to *carry*.”',
        here: '“M goes out at six,” says Augusta. “I’ll ring the bell. It’s a good *bell*.”',
        plan: '“Breakfast, howling, landfall,” says Augusta. “After that they’re not on my *timetable*.”',
        truth:
          '“Everything that I’ve told them is on a brass plate,” says Augusta. “That doesn’t mean that it’s *screwed* on.”',
        why: '“I’ve waved to six hundred of them,” says Augusta. “One does begin to wonder what they’re looking *at*.”',
        unless:
          '“Then somebody else will have to go,” says Augusta, “before they’re *ready*.” It has gone cold all round her.',
        fear: '“Come and stand by me,” says Augusta. “It’s only the *edges* that hurt.”',
        rest: 'Augusta sits by you, and turns the wind down at one corner, like a page. You sleep as people do in the middle of a *lake*.',
        love: '“You’d have to get past the *piano*,” says Augusta. She doesn’t sound as though she’d mind.',
        age: '“Seventeen,” says Augusta. “I’ve been seventeen for simply *ages*.”',
        well: '“I’m perfectly calm,” says Augusta. A chair goes by. “I’m told that it’s a *symptom*.”',
        want: '“A postcard,” says Augusta. “It needn’t *say* anything.”',
        family: '“There were two of us that year,” says Augusta. “A, and B.” She does up a button that’s done up.',
        me: '“You’re the ninth Landfall this year,” says Augusta. “You’re the first who has brought us *news*.” She means the bill.',
      },
      says: {
        refuse: ['“I said that, once,” says Augusta. She looks at her shoes, which have never been *wet*.'],
        kind: [
          'A hymn book stops, in the air, in front of Augusta’s face, and opens, and stays there until she has finished with it.',
        ],
        threat: ['“Do,” says Augusta. “It’ll go *round* me. Everything does.”'],
        speech: ['Augusta listens. It’s so quiet where she’s standing that you can hear what you *meant*.'],
      },
    },
    {
      key: 'norris',
      name: 'Norris',
      alias: 'boy|kid|child|little boy|n',
      summary: 'Thursday’s storm. Is having the lighthouse.',
      about:
        'Ten, with scabs, and socks at different heights. He has already chosen the space on the wall for his portrait, and put his name on it in jam. He is having the pier, the lighthouse and your hat. He has never been outside by himself. He has asked for a torch. He says that it’s for *hitting* people.',
      voice: 'quick-step',
      page: {
        meet: 'He’s having your hat. He’s having the lighthouse, too, and whatever you’ve got in that pocket. He goes out on Thursday, and has practised on a *shed*.\n\nNorris is ten, and a storm, and wants his picture on the wall, so that everybody will always know that there was a Norris. He’d like you to check under the bed. There’s nothing there. He’s only asking.',
        wants: 'to be remembered by somebody who was there.',
        but: 'he has only ever been told how to make sure that there’s nobody *left*.',
        sounds: 'a tray of cutlery that has made up its mind.',
        says: 'I’m having the lighthouse. You can have the bins.',
      },
      does: [
        'Norris knocks something over, and looks to see who saw.',
        'Norris spins round on one heel, until his other sock comes down.',
        'Norris takes hold of the edge of your gown, and says that it’s *his*.',
      ],
      knows: {
        'lighthouse|thursday|pier|lamp':
          '“It’s got a *light* in it,” says Norris. “All night. I’m having that bit last.”',
        'portrait|portraits|wall|picture|great|jam|retired':
          '“I don’t *want* one,” says Norris. “They can’t even come down for *pudding*.”',
        'scared|afraid|dark|alone|torch|bed|night':
          '“I’m not scared,” says Norris. “*You* are. I’m only holding on so you don’t fall *over*.”',
        mildred:
          '“She does people’s *buttons*,” says Norris, with scorn. His are done up to the chin, and quite straight.',
        'augusta|head girl': '“She tucks you in,” says Norris. “I *let* her.”',
        'clement|umbrella': '“I’m having him on my *team*,” says Norris.',
        'roof|bill|slates|house|hat|chimney': '“Have you got *another* roof?” says Norris, with interest.',
        'hit|knock down|smash|destroy|howl': '“I did a shed,” says Norris. “It fell on its *own*. But I was there.”',
      },
      until: {
        infants: {
          'portrait|portraits|wall|picture|great|jam|retired':
            '“That one’s mine,” says Norris. There’s a bare place on the wall, with something sticky on it. “Then nobody can ever say there *wasn’t* one.”',
          'clement|umbrella':
            '“He only got an *umbrella*,” says Norris. “He used to let me hold his *marbles*, though.”',
        },
      },
      asked: {
        who: '“I’m NORRIS,” says Norris. “You’ll know when it’s me, because you’ll be in a *tree*.”',
        here: '“Mildred’s going out,” says Norris, “and then it’s Thursday, and then it’s *me*.” He looks as though he’d heard that in the wrong order.',
        plan: '“I go *whoosh*,” says Norris. “Then I come in, and there’s sausages.” Nobody has told him.',
        truth: '“I never touched it,” says Norris. “It was *windy*.”',
        why: '“You’ve got pockets,” says Norris.',
        unless: '“Then I’ll do it,” says Norris. “Not *now*. After breakfast.”',
        fear: '“You can share my torch,” says Norris. “You have the *handle* end.”',
        rest: 'Norris tells you a story, so that you’ll sleep. It’s about a town. It was there, and then it wasn’t. He’s asleep himself by *then*.',
        love: '“*Eurgh*,” says Norris. He stands a bit nearer.',
        age: '“Ten,” says Norris. “I’ll be eleven on *Friday*.” He goes on Thursday.',
        well: '“I’ve got a loose tooth,” says Norris. “I’m going to lose it over *Denmark*.”',
        want: '“Your hat,” says Norris. “And the lighthouse. And for someone to leave the door *open*.”',
        family: '“I’m an only squall,” says Norris.',
        me: '“You’re the teacher,” says Norris. “The last one went out of *that* window. He waved.”',
      },
      says: {
        refuse: ['“Then I’m having *that*,” says Norris, and takes the word away with him.'],
        kind: ['Norris wipes his nose on your gown. It’s meant as an *honour*.'],
        threat: ['“I’ve done a *shed*,” says Norris.'],
        speech: ['Norris listens, upside down, with his mouth open.'],
      },
    },
  ],
  persona: { name: 'Ellis Pym', about: 'Has had three storms through the roof, and kept the receipts.' },
  storyContent: {
    with: ['mildred'],
    air: [
      'A hymn book goes by, at about the height of your knees.',
      'It smells of wet wool, and of the minute before rain.',
      'Somewhere overhead a small storm is practising thunder. It has got as far as the *th*.',
      'All along the corridor the coats are hanging straight out from their pegs.',
      'The barometer taps on its own glass.',
    ],
    finds: [
      'You find the lid of a desk, which has come here by itself. *Clement*, somebody has cut into the wood. Beneath that, in another hand: *Clement*. And beneath that, rather better: *Clement*.',
      'You hold the register up to the light. There’s one name above the first of those that are crossed out. Nobody has ever crossed it out at all. The ink has gone brown. *Augusta*, it says.',
    ],
    things: {
      'door|handle|hinge|hinges|put the door back':
        'You lean the door against its frame. It stays there, on the whole. Somebody has written on the back of it, in chalk: *NINTH THIS TERM. KNOCK SOFTLY. M.*',
      'register|names|list of names|attendance':
        '*Bernard, Clement, Dorothea.* They’re crossed out with a ruler. Behind each of them stands a time, and it is always *six*.',
      'bill|receipt|receipts|invoice|my pocket':
        'You look at the bill. *To one roof. To one roof, again.* You’d worked yourself up about it the whole way here. There were three hundred *steps*.',
      'gown|robe|hood|sleeve': 'The gown belonged to the last Landfall. There’s a sandwich in the pocket, and a will.',
      'map|red line|line':
        'You follow the red line with your finger. It doesn’t go round anything. It was drawn by somebody with a long ruler, who wanted their *tea*.',
      'geranium|geraniums|flower|flowers|pots|number nine':
        'You’re known for your geraniums. You’ve had the cup for them three years running. You have never once remembered to *water* them.',
      'coat|coats|peg|pegs|corridor':
        'You take down a coat. It drags you some way along the corridor, like a dog that has seen the *sea*.',
      'chalk|blackboard|desk|classroom|pencil':
        'There’s something left on the blackboard from the last lesson. *WHAT IS A ROOF?* And beneath that, in twenty-one hands: *A LID.*',
      'window|sky|outside|sea|look out|clouds':
        'You look out. There’s the sea, a long way down. The sky has gone yellow at the edges, like an old *letter*. You’ve seen it that colour three times before, from indoors.',
      'barometer|clock|time|bell':
        'The barometer has four words on it: *FAIR*, *CHANGE*, *STORMY*, and then, in pencil, *MILDRED*.',
      umbrella: 'It’s a lady’s umbrella, blue, and inside out. It looks as though it had enjoyed itself.',
    },
    stock: {
      closing: [
        'Somebody’s sock goes past the window, on its way to Norway.',
        'In the dining room the teacups pull at their *glue*.',
        'The red line is still on the map.',
        'It isn’t six yet.',
        'A very small draught comes in under the door, looks round, and goes out again.',
        'Something lands on the roof, thinks about it, and takes off.',
        'You can hear the piano, coming round again.',
        'In Lower Thripp it’s a fine, dry night.',
        'Your bill has gone soft at the corners.',
        'There’s a ring on the ceiling, where somebody has been *cross*.',
      ],
    },
    moments: {
      given: [
        '{Who} holds it with both hands. In this school that’s only *sense*.',
        '“Does it blow away?” says {who}. You say that you don’t think so. “Then I’ve never had one,” says {who}.',
      ],
      held: [
        'Your ears pop. It’s some time before either of you lets go, and then you both have to be put back on the *floor*.',
        '{Who} is quite solid, and a little damp, and smells of far away.',
      ],
      hurt: [
        '“That was nearly a *gust*,” says {who}. It’s meant as praise.',
        'It goes straight through, like a hand through a curtain. “You have to mean it *westerly*,” says {who}.',
      ],
      taken: [
        'You put it in your pocket. You put your hand in on top of it, as everybody here does.',
        'It comes away quite easily. Things in this building are always glad to be *held* by something.',
      ],
      broken: [
        '“Oh, well *done*,” says {who}, and then, seeing your face: “Or was it a nice one?”',
        'Nobody turns a hair. In this place they buy them in *dozens*.',
      ],
      made: [
        'There. It’ll hold until somebody *sneezes*.',
        'You step back to look. {Who} has never seen a thing go from worse to better, and asks you to do it again, slowly.',
      ],
      eaten: [
        'You have to lean into it. It’s good, when you can catch it.',
        '“Don’t put it *down*,” says {who}. You look at the ceiling. It’s mostly jam.',
      ],
      gone: [
        'You go slantwise, like everybody else. After a while it’s the *straight* people who look odd.',
        'Your gown gets there first, and has to be told to wait.',
      ],
      rested: [
        'You keep still. It’s what nobody here ever does, and {who} watches how it’s *done*.',
        'You shut your eyes. Behind them it’s a fine evening, with somebody mowing.',
      ],
      left: [
        'You go down the three hundred steps. At the bottom there’s a bus stop, and a timetable: *when the wind’s right*. It isn’t. It’s blowing up the steps, and so, by and by, are you.',
        'You walk out at the gate. Your gown doesn’t. It fills, like a sail, and brings you back to where you were, and lets you down with a small bump.',
      ],
      needed: [
        'It comes back. You try it again, and it comes back faster.',
        '“I’d hold on to that,” says {who}. “Somebody ought to hold on to *something*.”',
      ],
      kind: [
        'The temperature goes up by two degrees. {Who} looks out of the window, whistling.',
        '“Nobody says that to *weather*,” says {who}.',
      ],
      rude: [
        '“People generally shout that from under a *table*,” says {who}. “It’s nice to hear it close to.”',
        '{Who} has been called worse, by a whole *county*.',
      ],
      refused: [
        '“No?” says {who}. One can see it being tried on, like a coat that belongs to a taller person.',
        '{Who} nods. Behind the panelling something that had been about to fall down thinks again.',
      ],
      told: [
        '{Who} listens with such attention that your *hair* moves.',
        '“I’ll think of that,” says {who}, “when I’m over the sea.”',
        '{Who} considers it. A page turns by itself, to see what comes next.',
      ],
    },
    recap:
      'At the school for storms you were taken for the new teacher, and Mildred, who was to pass over your house at six, asked if she could be drizzle.',
    acts: [
      [
        {
          name: 'hall',
          with: ['mildred', 'augusta', 'norris'],
          on: 'drizzle|yes|teach|lesson|howl|school|head|who is in charge|complain|bill|roof|go|walk|follow|next|what now|corridor|map|line|house|question|questions|of course',
          recap:
            'Augusta showed you the portraits of the great storms, Norris chose a place for his, and Mildred put Clement’s umbrella straight.',
          text: 'You’re to see the Head Girl. Mildred walks on the outside, so that you won’t be blown against the wall. It’s she who’s doing the blowing.\n\nIn the Great Hall a girl in a blazer is standing quite still, and everything else is going round her: chalk, hymn books, somebody’s left shoe. “Good evening, M,” says Augusta, hardly aloud. “Is this Landfall? Do ask it to mind the *piano*.”\n\nThe piano goes by.\n\nThere are portraits, in gold frames. *Beatrix. Eleven miles of coast. Hector. The pier, and then the other pier.* “Those are our great ones,” says Augusta. “Down there, when a storm has been truly great, they *retire* its name. Nobody may ever be called that again.”\n\n“That space is *mine*,” says a boy who’s hanging from a curtain by his knees. “I’m Norris. I’m Thursday. I’m having the lighthouse.”\n\nOn the other wall there are only pegs. On one of them hangs a lady’s umbrella, inside out, with a card. *Clement. One umbrella.* Mildred puts it straight as she goes past. She does it like somebody who always does.\n\n“You have until six,” says Augusta to you. “Teach her to *howl*.”',
          things: {
            'portrait|portraits|beatrix|hector|frame|picture|pictures|plate':
              'You look at Beatrix. She has a gap in her teeth, and mittens on a string. It says *THE GREATEST OF THEM ALL*. She can’t be more than *eleven*.',
            'piano|play the piano|catch the piano':
              'You get hold of it as it comes round, and play two bars. Then it’s the window’s turn. They’ve had only the one tune here for years, and it’s always by *different* people.',
            'umbrella|clement|card|peg|pegs':
              'You look at the card. It’s the only one that hasn’t any dust on it. Somebody has added something, in pencil, very small and neat: *It was a very nice umbrella.*',
            'badge|blazer|head girl|key|string':
              'HEAD GIRL, it says. The badge has been rubbed so often that it’s nearly *EAD GIR*. Next to it, on a string, hangs a key.',
          },
          ask: [
            {
              do: 'Teach Mildred to howl.',
              on: 'teach her to howl|teach mildred to howl|howl|show her how to howl|howl with her|i howl|let me hear you howl|try howling|practise howling|practice howling|let’s howl|do as augusta says|scream|shout as loud as you can|make some noise|roar',
              so: '“Like this?” says Mildred. She undoes one button, and lets out a very little. When you’ve come out from under the piano, the hall has a window that it didn’t have before. “I do see how it’s *done*,” says Mildred. She buttons herself up again. “I only can’t see who it’s for.”',
            },
            {
              do: 'Teach Mildred drizzle.',
              on: 'teach her drizzle|teach mildred drizzle|teach her to drizzle|drizzle|let her be drizzle|you can be drizzle|she can be drizzle|help her be drizzle|help her drizzle|show her drizzle|explain drizzle|let’s try drizzle|practise drizzle|practice drizzle|gentle rain|teach her to be gentle|be gentle',
              so: 'You tell her what you know. It hangs about. People say that it’s nothing, and are wet to the skin. Mildred writes it all down. Then she shuts her eyes, and holds out one hand; and over Norris, for as long as a hiccup, it’s a wet Sunday in *Wales*. “Get it *off!*” says Norris. Mildred has never looked so happy.',
            },
            {
              do: 'Give Augusta the bill for your roof.',
              on: 'give her the bill|give augusta the bill|hand over the bill|hand her the bill|show her the bill|show augusta the bill|the bill|my roof|about my roof|complain about my roof|complain|ask for compensation|pay for my roof|you owe me|ask for the money|ask her for money|who pays|i want my money',
              so: 'It goes round her twice before she can catch it. “*To one chimney*,” reads Augusta. Everything in the hall has slowed down to listen. “That’ll have been H. We never *hear*, you see. Nobody ever comes back.” She reads it again, to the bottom. “*Complete*,” says Augusta. “She’d have been so pleased. Might we keep it?”',
            },
          ],
          otherwise:
            'Mildred howls by herself, in the corner, out of politeness. It’s very good. It takes the corner *off*.',
        },
      ],
      [
        {
          name: 'roof',
          after: ['hall'],
          isKept: true,
          with: ['mildred', 'norris'],
          on: 'night|sleep|bed|mildred|roof|folder|follow|look for|where|midnight|find her|geraniums|next|go|what now|norris|wait',
          recap:
            'On the roof at midnight Mildred showed you her folder: she had been watering the whole of Pump Lane, and your geraniums twice.',
          text: 'At midnight Mildred isn’t in her bed. You find her on the roof of the school, in somebody else’s boots, with one leg over the edge. She’s holding a *watering can*.\n\n“It’s only a little of me,” says Mildred. “I’m always back for the bell.”\n\nShe looks at you for some time. Then she takes the elastic off the folder. You had thought that it would be reasons. It’s a street. She has drawn it house by house, with a hard pencil.\n\n*No. 3, sweet peas. Likes a fine spray. No. 7, moss. Leave it be. No. 9, geraniums. Nobody EVER waters them. Twice.*\n\n“I don’t know who lives there,” says Mildred. “They’re either very unhappy, or they’re just *busy*.”\n\nYou’ve had the cup for those geraniums, three years running. It’s on your mantelpiece. You had thought that you had a *gift*.\n\n“And at six I go up there at ninety miles an hour,” says Mildred. “I’ve measured it. I begin at number one.”\n\n“I’ll do it for you,” says Norris. He has come up in his pyjamas, with a torch. “I’d do it *properly*.”',
          things: {
            'can|watering can|boots|water':
              'It’s a two-gallon can, with a rose on it as fine as a sieve. She has filed the holes smaller. “It was coming out *pushy*,” says Mildred.',
            'folder|page|pages|street|drawing|read':
              'You turn the page. There’s number nine, with your curtains, and your gate that sticks. There’s somebody at the kitchen table, very small, with their head on their *arms*. She has drawn the lamp, too, and rubbed it out, and drawn it a bit *brighter*.',
            'down|edge|look down|sea|street lamp|lower thripp':
              'You look over the edge. It’s all dark, down to one speck of yellow. It’s your own porch. You’d left it on. “I steer by that,” says Mildred.',
            'torch|pyjamas|norris':
              'Norris shines his torch over the edge. It lights up a yard and a half of *nothing*. He turns it round, and looks into that end instead.',
          },
          ask: [
            {
              do: 'Tell Mildred who lives at number nine.',
              on: 'i live there|that’s my house there|my house|i live at number nine|that’s my house|it’s my house|that is my house|they’re my geraniums|my geraniums|those are mine|that’s me|it’s me|number nine is mine|tell her i live there|tell her it’s my house|tell her who lives there|tell mildred the truth|confess|i won the cup|you watered my geraniums|that was you|it was you|so it was you|thank her for the geraniums',
              so: '“*You?*” says Mildred. She looks you up and down, as one looks at somebody to whom one has been writing for years. “You’ve let the left one get leggy,” she says. The rest takes her a bit longer. “I nearly rang the *bell*, once,” says Mildred. “But then you’d have had no door.”',
            },
            {
              do: 'Let Norris have her turn.',
              on: 'let norris go instead|let norris go first|let norris do it|norris do it|norris can do it|send norris|send norris instead|norris instead|swap with norris|swap places|let them swap|let him do it|let him go first|take her place norris|accept norris’s offer|you do it norris|norris can have my street',
              so: '“*Bagsy!*” says Norris. He has one leg over the edge before you can turn round. Then he looks down. There’s such a lot of it, and nobody’s left a *light* on. “I’ve got a cold,” says Norris. He has got hold of Mildred’s sleeve. He doesn’t seem to know that he has.',
            },
            {
              do: 'Ask Mildred whether she could go round.',
              on: 'go round|go around|can you go round|can’t you go round|could you go round|can’t you go around|avoid the town|avoid my house|miss the town|change the route|change course|change direction|take another way|another route|go out to sea|stay over the sea|turn left|draw another line|change the line|change the map|rub out the line',
              so: '“I’ve looked into that,” says Mildred. She has; there are fourteen pages of it. “I’m eight hundred miles across. If I go round *you*, I go through somebody else.” She turns one over. “There’s a lady at Upper Thripp,” says Mildred, “with *beans*.”',
            },
          ],
          otherwise:
            'Mildred goes down by herself, for the last time, with the can. She’s gone for an hour. When she comes back she has mud on one knee, and doesn’t say which *number*.',
        },
        {
          name: 'infants',
          after: ['roof'],
          isKept: true,
          with: ['mildred', 'augusta', 'norris'],
          others: [
            {
              name: 'Clement',
              alias: 'clement|baby|draught|the draught|little draught|small draught',
              isAside: true,
              does: ['The draught in the third cradle blows a bubble, and chases it.'],
              knows: {
                'hello|hi|clement|remember|umbrella|laugh|it’s me|mildred|do you':
                  'The draught in the third cradle goes up your sleeve, and round your neck, and out again. It’s laughing the whole *way*.',
              },
            },
          ],
          on: 'crying|noise|door|boilers|sleep|listen|augusta|key|down|inside|next|go|what now|three|wait|bed|help|how',
          recap:
            'Behind the door marked BOILERS Mildred found Clement again, and Augusta told you why the ones who did no harm come back.',
          text: 'At three in the morning somebody very small is crying, and a door is crying with them: open, shut.\n\nIt says BOILERS on the door. There are no boilers. There are twenty-one cradles, tied down at the corners. The first is empty, and the sheet’s gone yellow. In the next eleven there’s a *draught*, asleep.\n\nEach has a card. *Bernard. Clement. Dorothea.*\n\n“It’s only that they use the names again,” says Mildred. “Every six years. I’ve looked *into* it.”\n\nNorris has brought the umbrella, to hit things with. It opens. It goes inside out, with a small wet pop; and the draught in the third cradle laughs. It’s a hiccup, and then a whistle that goes up at the end.\n\nMildred sits down on the floor. “He does that,” says Mildred. “He *did* that. In February.”\n\nYou go along the row. They’re all here: all those who never did anything much. There’s no Hector. There’s no Beatrix. *Nobody may ever be called that again.* And after the eleventh there’s one that has been made up fresh, with the corner turned down. The card says *Mildred*.\n\n“The ones who do no harm come back,” says Mildred slowly.\n\n“I’ve had Clement four times,” says Augusta. She’s standing at the door, and for once there’s nothing going round her. “He always likes the umbrella.”\n\nShe puts her hand on the first cradle, the yellow one. “It was my turn,” says Augusta. “Forty-two years ago. I hid in the boot room. So they sent B, in the dark, and she hadn’t learned to *steer*. What was I to hang up there? I had to say that it was an honour.”',
          things: {
            'first cradle|yellow|empty cradle|first card|sheet':
              'You turn over the card on the first cradle. *Augusta*, it says. The pillow has never had a *head* on it.',
            'cradle|cradles|card|cards|bernard|second':
              'You hold the second card to the light. *Bernard*, it says. It’s been painted over something. You can still see the *x*.',
            'umbrella|clement|third|draught|baby|rock|pick up':
              'You put a finger into the third cradle. Something takes hold of it that weighs nothing at all, and tries to turn it inside *out*.',
            'hug|hold|comfort|sorry|hand|forgive|augusta':
              'You walk over to Augusta. There’s nothing in the way. It’s only a dozen steps; nobody has ever *done* it. She holds on to your gown with both fists, as the small ones do.',
          },
        },
      ],
      [
        {
          name: 'step',
          after: ['infants'],
          with: ['mildred', 'augusta', 'norris'],
          on: 'six|morning|bell|gate|go|time|mildred|what now|next|step|out|how|wait|help|ready|outside',
          recap:
            'At ten to six Mildred stood on the step, with eight hundred miles of weather in her, and Augusta had the bell rope in her hand.',
          text: 'The gate of the school is where the ground stops. There’s one step. After that there’s only the sky, and the sea, and, very small, a street with a porch light on.\n\nIt’s ten to six. Mildred has her coat buttoned up to the chin, and it’s no use. The slates are humming. Her feet aren’t quite on the step.\n\n“I can’t simply *not*,” says Mildred. “I’ve looked into it. It has to go somewhere. If I keep it in, I’ll only get bigger.” She gives you the folder. “In case I shouldn’t be able to stop,” she says. “Number nine is *twice*.”\n\n“I don’t want a portrait,” says Norris. He has got her by the belt. “I want another *go*.”\n\nAugusta stands where she always stands, at the side, with the bell rope in her hand. She has rung it for everybody. There’s a smooth place on the wall, from her shoulder. She’s looking at the step as one looks at the sea, in April, in one’s bathing things.\n\nFar down there, at number four, they’ve left out their *washing*.',
          things: {
            'bell|rope|bell rope':
              'You look at the rope. It’s worn quite thin, at the height of a girl of seventeen. It’s the only thing in the school that has ever been *used* up.',
            'folder|list|number nine':
              'You open the folder at the last page. *Things to say when I get there*, it says. She has crossed them all out but one. *Hello.*',
            'washing|street|porch|light|number four|house':
              'You can make out a sheet, and four small socks. Mildred has seen them as well. She’s holding her breath so hard that her *ears* have gone white.',
            'badge|key|shoulder|wall|smooth':
              'You put your hand on the smooth place in the wall. From there one sees just the backs of people’s *heads*.',
          },
          ask: [
            {
              do: 'Go with Mildred.',
              on: 'take her hand and go|take her hand and step off|take mildred’s hand and go|go with her|go with mildred|i’ll go with you|i will go with you|come with you|i’m coming with you|we go together|let’s go together|jump with her|step off with her|fly with her|walk with her|i’ll show you the way|show her the way|guide her|drizzle together|be drizzle|drizzle|come along|i’ll come along|i come with you|come with you mildred',
              so: 'You take her hand. It’s like taking hold of a banister, and finding that it’s the house that *moves*.',
              ending: 0,
            },
            {
              do: 'Ask Augusta whose turn it is.',
              on: 'whose turn is it|whose turn|ask augusta whose turn|it’s augusta’s turn|it is augusta’s turn|it’s your turn|it’s your turn augusta|your turn augusta|augusta should go|augusta can go|send augusta|augusta goes first|augusta you go|let augusta go|ask augusta to go|a comes before m|a is before m|alphabetical order|go on augusta|augusta’s turn',
              so: 'You ask it quite quietly. There’s nothing going round her to stop you.',
              ending: 1,
            },
            {
              do: 'Shut the gate, and keep Mildred here.',
              on: 'shut the gate|close the gate|lock the gate|keep her here|keep mildred here|stay here|you can stay|mildred can stay|don’t go mildred|stay with us|pull her back|pull mildred back|hold her back|stop her|don’t let her go|nobody goes|nobody is going|take her back inside|go back inside|bar the gate|stay in school|she should stay in school|she should stay|don’t let her out',
              so: 'It’s an old gate. Nobody has ever shut it. It turns out that it *can* be.',
              ending: 2,
            },
            {
              do: 'Tell Mildred to let it all out.',
              on: 'let it out|let it all out|howl|howl mildred|tell her to howl|just howl|let it all go|be a storm|be a great storm|don’t hold back|stop holding back|full force|ninety miles an hour|unbutton|undo your buttons|unbutton her coat|blow it all down|destroy it|destroy everything|do your worst|cry it out|rain as much as you want|rain as hard as you want|scream it out',
              so: '“If you think that it’s for the best,” says Mildred. You’re the *teacher*.',
              ending: 3,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Twice',
        text: 'You go off the step together, eight hundred miles wide.\n\n“Left at the church,” you say. You have to say it into the wind, and the wind says, *thank you*. “Now slowly. Think of a Sunday. Mind the Hendersons’ greenhouse.” You talk the whole way. She spreads herself out, thinner, and thinner still, over four counties, until there isn’t a yard of her that would put out a *match*.\n\nAt number four a woman looks up, and takes in the socks.\n\nIt drizzles for a fortnight. People say that it’s nothing, and are wet to the skin, and go and look at their roses. On the last evening you’re sitting on your step. “Was it all right?” says something very fine, against your face.\n\n“It was just what we *needed*,” you say.\n\nAt number nine somebody rings the bell. It stays on.',
        epilogue:
          'You’ve kept the gown. There’s a new draught in the thirteenth cradle. It’s a tidy one: it squares its blanket with the edge. On its card it says *Mildred*, and there’s nothing painted out beneath that. You have six years. You’ve had the door of your classroom hung on *string*.',
      },
      {
        type: 'happy',
        title: 'A Comes Before M',
        text: '“M’s,” says Augusta. She looks at the rope. “No,” says Augusta. “A comes *before* M.”\n\nShe takes off her badge, and then there’s nobody to give it to, so she gives it to Norris. For once he doesn’t say that it’s his.\n\n“What does one *do?*” says Augusta. “I’ve only ever told people.”\n\n“You go out past the lighthouse,” says Mildred. “There’s nobody there but sky. I’ve looked into it.” She undoes her own top button, and holds out ninety miles an hour, like somebody who lends you a shawl. “Would you take some of *mine?*”\n\nAugusta puts one foot over the edge. She goes in as everybody goes in, with her shoulders up, and a shriek. It takes every slate off the school.\n\nIt’s the first time that anybody’s heard her *laugh*.',
        epilogue:
          'They saw her from four counties, out over the water, going round and round with her blazer off. She broke nothing at all. There’s a draught in the first cradle now. On the pillow somebody has put a pair of *mittens*. Mildred had only a shower left in her, and took it to Pump Lane, in a can.',
      },
      {
        type: 'bittersweet',
        title: 'Settled',
        text: 'You shut it, and put your back against it. Norris puts his back against your knees.\n\nThe humming goes on for a while. Then it goes *in*.\n\n“Thank you,” says Mildred. She’s holding on to the wall. She has got her chin down, and her lips shut, and she’s already a little taller.\n\nIn Lower Thripp it’s a beautiful morning. It’s a beautiful morning the next day as well.',
        epilogue:
          'There has been no weather since. Everybody has a headache, and the ducks *walk*. Mildred fills the whole of the east wing by now. She nods when you come in; she daren’t open her mouth. Each evening you take the can, and go down the three hundred steps, and do the street for her, from number one. She has given you a *list*.',
      },
      {
        type: 'tragic',
        title: 'Retired',
        text: 'Mildred lays her pencil on the step, and squares it with the edge. She undoes her coat, from the top. Then she opens her mouth.\n\nThere’s a pier in a cornfield now. There’s a cow in the cathedral. She had the lighthouse before Norris could say that it was his. She went up Pump Lane at ninety-six miles an hour, and she began at number *one*.\n\nYou get there in the afternoon. It’s a street of doorsteps. You count along them to your own.\n\nThere’s a flowerpot on it. It’s the only thing in the lane that’s still standing. It has been *watered*.',
        epilogue:
          'They’ve retired the name. It’s a very good likeness, in a gold frame, with the buttons done up. Norris comes and stands in front of it, and doesn’t say that anything’s his. In the room that says BOILERS somebody has painted over a card. You do the geraniums yourself, these days. *Twice*.',
      },
    ],
  },
};
