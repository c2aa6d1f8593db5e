/*
 * Holds one complete interactive mystery as a single constant object, with no logic of its own;
 * the import is type-only, so it leaves nothing behind at run time. The plot runs from the opening
 * text through three acts, the first two with two named scenes each and the last with one unnamed
 * scene, whose two choices lead to the two endings. Around that spine sit the cast's replies, the
 * codex documents that scenes show, and stock lines for general moments. The parts are tied
 * together by matching strings and list positions, so a rename or a reorder in one place has to be
 * followed through in the others.
 */
import type { Story } from '../../story';

/**
 * Keep the internal references in step when editing. Scene `with` entries repeat cast keys,
 * `reads` repeats a codex slug, and `after: ['cottage']` repeats the name of the scene before it.
 * `ending` is a zero-based position in `endings`: naming the keeper carries 0 and belongs with
 * “One Vessel”, while closing the book carries 1 and belongs with “Two Sugars”, so swapping those
 * two entries would give each choice the other's outcome. In trigger strings `|` separates
 * alternatives and `&` joins words within one, as in `where&keeper`. Lines under `moments` keep
 * `{who}` and `{Who}` as placeholders, the capital form opening a sentence.
 */
export const ninthLogStory: Story = {
  slug: 'ninth-log',
  by: 'marrowby',
  category: 'mystery',
  alsoIn: ['thriller', 'historical', 'drama'],
  title: 'The Keeper’s Ninth Log',
  summary: 'Eight logbooks. One missing keeper. A lighthouse locked from the inside. You have until the tide turns.',
  plot: 'Jonas Thorne kept the Skerry light for thirty years and a logbook for each four of them. On the third of November the lamp was lit, the table was laid for two, and the keeper was gone.\n\nThere are eight books on the shelf. The dust says there were nine. Inspector Pryce has brought you along because you notice things, and because you can row.',
  opening: [
    '“Don’t tell me what you think,” says Inspector Pryce, pulling her scarf up. “Tell me what you *see*.”\n\nThe rain has come in with you. You see a round room. A stove, cold. A table laid for two. One chair pushed back; the other has never been sat in since it was mended.\n\nYou see eight logbooks in a row, and at the end of the row a clean oblong in the dust, just wide enough.\n\n“And?” says Maud Pryce.\n\nAnd the second plate has been *washed*. The first has not.',
  ],
  tags: ['Detective', 'Lighthouse', 'Locked Room', 'Atmospheric', 'Codex'],
  age: 52,
  fame: 70,
  cast: [
    {
      key: 'maud',
      name: 'Inspector Maud Pryce',
      alias: 'inspector|maud',
      called: 'Pryce',
      summary: 'Thirty years of other people’s worst days, and still carries toffees.',
      about:
        'Fifty-five, brown hair going every way, mustard scarf. Asks simple questions and waits. She has never solved a case by being clever; she does it by being *there* longer than anybody else.',
      voice: 'hearthside',
      page: {
        meet: 'She will offer you a toffee before she asks you anything, and then she will ask you the time. That is all. Three days later you will be on your own kitchen floor, remembering that you got it wrong.\n\nInspector Pryce has never solved a case by being clever. She does it by being there longer than anybody else. She has until the thirtieth; then there will be a clock, and a speech, and she will be expected to enjoy gardening.',
        wants: 'to go home knowing. She has gone home thinking, and it doesn’t keep you warm.',
        but: 'she has noticed everything about everyone for thirty years, and it was not a success with Mr Pryce.',
        sounds: 'a kettle that is in no hurry.',
        says: 'Take your time, my love. I have brought toffees.',
      },
      outfits: {
        retirement: 'The gardening hat, a present from the station. She has worn it to two post-mortems.',
        constable: 'Constable Pryce, first week. She had already found the mayor’s dog, and the mayor.',
      },
      does: [
        'Pryce unwraps a toffee with enormous attention.',
        'Pryce looks at the thing next to the thing that you are looking at.',
        'Pryce says “Hm”, and sits down, which is always a bad sign for somebody.',
      ],
      knows: {
        'argue|argued|quarrel|fight|fought':
          '“Nobody throws anything, and then washes up,” says Pryce. “That’s not a quarrel. That’s somebody wanting to be *asked back*.”',
        'where&keeper|where is he|where’s jonas|what happened to him|keeper|where did he go':
          '“He’s not in the tower, and he’s not in the sea,” says Pryce. “The sea gives them back at Carrow Sands, by the Thursday. So he’s somewhere that nobody’s *thought* of as a place.”',
        'murder|murdered|killed|kill|dead':
          '“Nobody’s said that word but you,” says Pryce. “I’ve been waiting to see who would.” She gives you a toffee, to show that there is no harm done.',
        'who&supper|who ate|second plate|who was here|visitor|guest':
          '“Somebody who knew where the tea towel was,” says Pryce.',
        'elias&did|did elias|was it elias|did the brother':
          '“He did *something*,” says Pryce. “He’s got the shoulders of a man who’s put down a piano.”',
        'log|logs|book|ninth|missing':
          '“A man who writes down the wind every hour for thirty years,” says Pryce, “writes down the other thing, too. He’ll have used the same pencil.”',
        'elias|brother|suspect':
          '“He rowed out in a gale to tell us that his brother was missing,” says Pryce. “Dry boots.” She offers you a toffee. “I like him. I generally do.”',
        'plate|table|two|supper|visitor': '“Who washes one plate?” says Pryce.',
        'locked|door|bolt|inside':
          '“Bolted top and bottom,” says Pryce. “So he never went out by the door. People do keep telling me what he *didn’t* do.”',
      },
      asked: {
        who: '“Maud Pryce. Inspector, until the thirtieth.” She tries the back of a chair for dust. “After that I’m told that I shall enjoy *gardening*.”',
        here: '“A man had supper with somebody, and then there wasn’t a man,” says Pryce. “The door’s bolted on our side. So either he’s very thin, or we’re being *told* something.”',
        plan: '“We sit still,” says Pryce, “until one of these objects gets embarrassed.”',
        truth:
          '“I decided who did it on the boat over,” says Pryce. “I always do. Then I spend the day hoping that I’m wrong.” She offers you a toffee. “I’m *hardly ever* wrong. It’s a lonely sort of hobby.”',
        why: '“He wrote it up every night for thirty years, and signed it,” says Pryce. “Wind, lamp, vessels. Nobody ever read it. I think that a person should be read *once*.”',
        unless:
          '“Tide turns either way,” says Pryce. “We go home, it’s *misadventure*, and on wet nights you and I wonder about a plate.”',
        fear: '“Places can’t do anything,” says Pryce. “It’s only people, and they’ve mostly stopped by the time I’m called.” All the same, she has put her back to the wall, and there is room next to her.',
        rest: 'She turns a bucket over for you, and finds the heel of a loaf. “Ten minutes,” says Pryce. “I do my best looking while somebody else is chewing.”',
        love: '“I’m sixty-one, and there’s a herring in this pocket,” says Pryce. She takes a second look at you, as at a room. “*Go on*,” she says. “I’m only taking notes.”',
        age: '“Fifty-five,” says Pryce. “You’ll have seen that from the *boots*.”',
        well: '“My feet are wet,” says Pryce, “and somebody’s lied to me, and there’s toffee. I’d call that a Tuesday.”',
        want: '“To go home knowing,” says Pryce. “I’ve gone home *thinking*, a few times. It doesn’t keep you warm.”',
        family: '“There was a Mr Pryce,” says Pryce. “He didn’t care for being noticed.”',
        me: '“You look at the floor first,” says Pryce. “Everybody else looks at the window. That’s why you’re in the boat.”',
        know: '“I looked,” says Pryce, “and then I didn’t *stop*.”',
        boss: '“I am,” says Pryce. “Until the tide says different.”',
        worst: '“We’re right,” says Pryce, “and then somebody’s got to go and *tell* them.”',
        gain: '“A toffee,” says Pryce. She feels in the other pocket. “Two, if it’s *murder*.”',
        came: '“I asked a question once, at a funeral,” says Pryce. “It was only *who made the sandwiches*. They gave me a desk.”',
        rules: '“Hands in your pockets,” says Pryce, “and nothing’s *odd* until it’s odd twice.”',
        stuck: '“We can,” says Pryce. “There’s the boat. Only I’d be sat at home with half a *plate*.”',
        trust: '“Me,” says Pryce. “I’ve got the *toffees*.”',
        noise:
          '“That’s the lamp,” says Pryce, “going round. It’s not seen anybody for two days. It’ll be wanting to *tell* someone.”',
      },
      says: {
        refuse: ['“Good. Tell me why not,” says Pryce, and gets out her notebook for it.'],
        kind: ['Pryce gives you a toffee. It is the good kind, from the inside pocket.'],
        threat: ['“You’ll put somebody’s back up,” says Pryce. “Mine, for choice. I’ve got a hat for it.”'],
      },
    },
    {
      key: 'elias',
      name: 'Elias Thorne',
      alias: 'brother',
      summary: 'The keeper’s twin. Has not spoken to him since 1911.',
      about:
        'Sixty, black beard, blue jersey. A careful man with a boat and a grudge. He takes two sugars, and so did Jonas.',
      voice: 'lampblack',
      page: {
        meet: 'He rows you over, and says nothing, and ties up with a knot that only one other man on this coast ever used. Elias Thorne has not spoken to his twin since 1911. He still takes two sugars. So did Jonas.',
        wants: 'to be let alone. No: he has had that.',
        but: 'he has kept the grudge in such good repair that there is nowhere else for him to live.',
        sounds: 'the half of a conversation.',
      },
      does: ['Elias Thorne turns his cap round by the brim, a full turn, like a wheel.'],
      knows: {
        'did you kill|killed him|kill your brother|murder': '“I’ve wanted to,” says Elias. “Every day but the one.”',
        'where were you|that night|alibi|were you here':
          '“Where I always am,” says Elias. “On the other side of the water from my brother.”',
        'are you jonas|which one are you|are you really|are you elias':
          '“People have asked me that since I could walk,” says Elias. It was not, you think later, an answer.',
        'quarrel|why|1911|brother|jonas|spoken':
          '“We tossed a penny,” says Elias. “For the light, and for the girl.” He puts the cap on. “He let me choose which I’d won.”',
        'boots|boat|row|dry': 'He looks down. It is a good long look. “They’re *his*,” says Elias.',
      },
      asked: {
        who: '“Thorne,” says Elias. He stops there. He seems to be listening for the other half of it.',
        age: '“Sixty,” says Elias. “We were both sixty.”',
        well: '“I’ve not slept,” says Elias. “It’s the light. It’s a strange thing, to be on the wrong *side* of it.”',
        want: '“To be let alone,” says Elias. And then, as if somebody else had said it: “No. I’ve had that.”',
        family: '“A brother,” says Elias. His left hand shuts.',
      },
      says: {
        speech: ['“Aye,” says Elias. It might mean anything. On this coast it generally does.'],
      },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-off',
    codex: [
      {
        slug: 'the-eighth-log',
        title: 'The eighth log, last page',
        description: 'Read when someone opens the last logbook on the shelf.',
        category: 'document',
        readOut: true,
        assets: [
          {
            type: 'text',
            content:
              '*2 Nov. Wind NW 7. Lamp lit 16.40. One vessel. One gull.*\n*3 Nov. Wind NW 8. Lamp lit 16.38. He is coming to supper.*',
          },
        ],
      },
      {
        slug: 'the-penny',
        title: 'The penny',
        description: 'Read when the penny is found.',
        category: 'item',
        unlockable: true,
        assets: [{ type: 'text', content: 'A penny of 1911. Both sides are heads.' }],
      },
    ],
  },
  storyContent: {
    air: [
      'The lamp goes round overhead, and the room goes gold, and grey, and gold.',
      'A gull walks along the sill like a man with a warrant.',
      'The whole tower hums, very low, when the big ones hit it.',
      'The tide is making. You can hear it coming up the slip, a step at a time.',
    ],
    finds: [
      'There is candle grease on the *seventh* stair, and a scrape beside it, where something was set down to rest: something about the weight of a man, or a large mirror.',
      'In the tea caddy, under the tea: a wedding ring, and a spare.',
    ],
    things: {
      'plate|plates|table|fork|cup':
        'You turn the plates over. Both of them have been mended, along the same crack, by two different hands.',
      'stove|ash|ashes|cold':
        'The stove is laid: paper, sticks, coal, and a match beside it, on a saucer. Somebody has done everything but that.',
      'chair|chairs|sit':
        'You sit in the pushed-back chair. It faces the door. You sit in the other. It faces the first.',
      'dust|shelf|oblong|gap':
        'You measure the gap with your hand. On the back of the shelf, where the ninth had stood, there is a pencil mark: a dash, and a dot.',
      'coat|boots|hat|clothes|pocket':
        'The boots are dry. They are also, when you put them side by side, one left and one *other* left.',
      'window|sea|rain|gull|boat|slip':
        'You look out. There is one light on the cliff. It goes out; and, as the lamp comes round, it is lit again. It must take somebody a great many matches.',
      'penny|coin|pencil|pen':
        'There is a penny on the sill, worn thin on the one side. Heads has been out in the weather. Tails has been in a pocket.',
      'bed|bunk|blanket|sleep':
        'There is one bunk, and two dents in it, and they do not match; they have been taken in turns.',
    },
    stock: {
      closing: [
        '“*See*,” says Pryce. “Not think.”',
        'Gold; and grey; and gold.',
        'The sea tries the door, like a man who has forgotten his key.',
        'Eight books. A clean place. You find that you keep looking at the clean place.',
        'Somewhere above you eleven tonnes of glass go round on a finger.',
        'Pryce has stopped writing. That is when she is paying attention.',
        'It is high water at six. There is only one boat.',
        'There is a draught from somewhere. It smells of pipe tobacco, and not of an old pipe.',
        'Nobody has touched the second chair.',
      ],
    },
    moments: {
      given: [
        '{Who} looks at it for as long as the lamp takes to come round. “Thank you,” says {who}.',
        '“You’d noticed that I was short of one,” says {who}. “Not many do notice.”',
      ],
      held: [
        'The light goes over, gold and grey, and {who} has not moved.',
        '“Hm,” says {who}. It is not the kind that gets written down.',
      ],
      hurt: [
        '{Who} looks at you, and then, for rather longer, at your hands.',
        'It is quiet afterwards. Out on the rocks the sea goes on doing the same thing, and means nothing by it.',
      ],
      taken: [
        'There is a clean place where it was. It is the second that you have seen today.',
        'It is cold, and a little damp, and worn on one side by somebody’s thumb.',
      ],
      broken: [
        '“So that’s how that sounds,” says {who}. “Now we know that nobody did it on the night.”',
        'The gull outside takes one step back, like a witness.',
      ],
      made: [
        'It is done as the keeper would have done it: properly, and for nobody to see.',
        '“That’s as it should be,” says {who}. “It’s a comfort, one thing.”',
      ],
      eaten: [
        'It tastes of lamp oil and peppermint. Everything has, since the boat.',
        'Outside the sea goes on with its own supper.',
      ],
      gone: [
        '“Mind how you put your feet,” says {who}. “Somebody else was minding, too.”',
        'The wind comes with you for as far as it can.',
      ],
      rested: [
        'Gold; and grey. You begin to see how a man might do this for thirty years.',
        'The wind is north-west. There is nothing else to put down, and nobody to put it down.',
      ],
      left: [
        'You go down to the boat. There are two pairs of oars in it, and one of them is still wet. You go back, and say so.',
        'You get as far as the water. The tide has come up over the way home, and on the last dry step there is the print of one boot. It points back. You follow it.',
      ],
      needed: [
        '“Leave it as it is,” says {who}. “It’s not said all that it’s got to say.”',
        'Then the light comes round, and shows you a side of it that you have not looked at yet. You leave it alone.',
      ],
      kind: [
        '“You needn’t have said that,” says {who}. “That’s how I know that it’s true.”',
        '{Who} looks for something to do with that, and in the end just keeps it.',
      ],
      rude: [
        '{Who} lets the lamp go round once. “People say that when they’re cold,” says {who}.',
        'It is quiet enough to hear the tide. “I’ve been called it before,” says {who}. “Not by anybody who’d *looked*.”',
      ],
      refused: [
        '“No,” says {who}. “That’s plain. You don’t often get it plain.”',
        '“Then you won’t,” says {who}. “There’ll be a reason, and it’ll keep.”',
      ],
      told: [
        '{Who} says it over once, without a sound, as people do with an address.',
        '{Who} listens, and goes on listening when you have stopped. You had not known that you would stop there.',
        '“I believe you,” says {who}. You notice how long it is since anybody on this coast said so.',
      ],
    },
    recap:
      'Inspector Pryce brought you to the lighthouse where Jonas Thorne has vanished, and one of nine logbooks with him.',
    acts: [
      [
        {
          name: 'eighth',
          on: 'log|book|books|read|shelf|logbook|look|see|missing|dust|oblong|write',
          recap: 'In the eighth logbook Jonas Thorne had written of one other, again and again, in pencil.',
          text: 'You take down the eighth. It is all wind. Wind, and lamp lit, and *one vessel*. He had a beautiful hand.\n\nThe last entry is different only because it is in ink.',
          things: {
            'ink|pencil|last entry|read|log|logbook|eighth|entry|page':
              '*He came by boat*, it says, in ink. *We had the ham.* That is all. The full stop has been gone over twice.',
            'wind|handwriting|hand|thirty':
              'You turn the pages. North-west. North-west. Once, in 1919, in the margin, by itself: *whistling*.',
          },
          reads: 'the-eighth-log',
          ask: [
            {
              do: 'Look at the pencil.',
              on: 'pencil|look pencil|examine pencil|take pencil|pick up pencil|find the pencil|look closer|what did he write with|look by the window|check the string|pull the string|search for a pen|find what he wrote with|look at his pen|where does he keep his pencil',
              so: 'It is on a string, by the window. It has been sharpened at both ends. “Left *and* right,” says Pryce. “Now who does that?”',
            },
            {
              do: 'Ask who “he” is.',
              on: 'who is he|who’s he|who came|who came by boat|who was it|who does he mean|who had the ham|who came to supper|who visited|who was here|who rowed over|was it his brother|which he|whose boat|ask about the visitor',
              so: '“There’s only one *he*,” says Elias Thorne, from the door. You had neither of you heard him on the stairs.',
            },
          ],
          otherwise: 'Pryce puts the eighth book back into its own dust. It fits to a hair.',
        },
        {
          name: 'coat',
          on: 'lamp|stairs|go up|climb|light|tower|search|go',
          recap:
            'At the lamp somebody had hung a coat, so that one cottage saw a gap in the light: Jonas had been writing letters with it.',
          with: ['maud'],
          text: 'A hundred and twenty steps. The lamp turns in its bath of mercury like something thinking.\n\nSomeone has hung a coat over one pane of the glass, on the landward side. It would not trouble a ship. It would only mean that from one window, in one cottage, up on the cliff, once every nine seconds, there was a *gap*.\n\n“That’s not a light,” says Pryce slowly. “That’s a *letter*.”',
          things: {
            'coat|pocket|take it down|whose':
              'It is a good coat. There is a stub of pencil in the pocket, and a peppermint, and a list of letters with the dashes next to them, in a woman’s hand.',
            'letter|who&letter|gap|signal|message|morse':
              '“Thirty years,” says Pryce. “Once every nine seconds. I’ve had *husbands* who said less.”',
          },
        },
      ],
      [
        {
          name: 'cottage',
          on: 'elias|boots|brother|cottage|row|boat|cliff|who|talk|question',
          recap: 'At the cottage Elias Thorne told you how his wife used to watch the light, and move her lips.',
          with: ['maud', 'elias'],
          text: 'You row Pryce across to the cottage. There is a bed. There are two hollows in it.\n\nOn the wall by the window is a calendar, thirty years of them, one under the other. Every night has a dash or a dot.\n\n“My wife couldn’t sleep without the light,” says Elias. “She used to sit there and move her lips. I thought that it was *prayers*.”',
          things: {
            'coat&for|why&coat|what&coat|who&coat':
              '“So that one window went dark when he liked,” says Pryce. “The rest of us only ever looked at the *light*.”',
            'calendar|dots|dashes|message|read':
              '*GOOD NIGHT*, it says, when you have worked it out. They very nearly all say good night.',
            'love|affair|wife|jealous|brother’s wife':
              '“She chose me,” says Elias. “I tossed for it, and I won, and she chose me. Nobody ever asked her whether she’d been *watching* the penny.”',
            'bed|hollow|hollows':
              'There are two of them. One is a good deal the older. Somebody has gone on being careful not to roll into it.',
          },
          ask: [
            {
              do: 'Ask when she died.',
              on: 'when did she die|when die|when died|when was that|how long ago|what date|which day|when did your wife die|when did you lose her|how long has she been gone|is she dead|is your wife dead|where is your wife|where is she now|is she alive|sorry about your wife',
              so: '“Second of November,” says Elias. And the lamp comes round, and for the first time in thirty years there is no gap in it.',
            },
            {
              do: 'Read the last line of dots aloud.',
              on: 'read dots|read last line|read it aloud|read aloud|read it out|read calendar|decode|decipher|translate it|morse|work out the morse|spell it out|read message|last message|what does the last line say|solve the code|crack the code',
              so: 'You had Morse in the Scouts. Pryce holds the lamp. *TELL HIM,* you read. *HE HAS A RIGHT. HAVE HIM TO SUPPER.*',
            },
          ],
          otherwise:
            'Elias takes the calendar down off its nail, and holds it, and hangs it up again. It was straight before. He sees to it that it is straight.',
        },
        {
          name: 'ninth',
          after: ['cottage'],
          on: 'stove|ninth|book|search|back|fire|find',
          recap: 'The ninth book lay in the stove, which nobody had been able to light.',
          text: 'The ninth book is in the stove. It has been put in very carefully, and the stove has not been lit.\n\n“He couldn’t do it,” says Pryce. She does not open it. She weighs it on her hand. “Nor could the other one. Thirty years they’ve been not doing it *at* each other.” Out of the back page drops a penny.',
          things: {
            'book|open it|read|ninth':
              'Pryce lets you take it. You open it at the back. *If it had come down tails*, it says, and there is a page torn off.',
            'penny|coin': 'You turn it over. You turn it over again. It has a head on both sides.',
            'match|stove|burn|open the stove|light the stove|look in the stove':
              'There is one match in the saucer. Its head is wet. Somebody has been holding it in his hand.',
          },
          reads: 'the-penny',
        },
      ],
      [
        {
          on: 'elias|jonas|accuse|truth|who|confess|chair|arrest',
          recap:
            'Elias Thorne picked up a pencil with the wrong hand, and Inspector Pryce asked which of the brothers he was.',
          isQuiet: true,
          text: 'The tide has turned. Elias Thorne sits down at last in the mended chair, in his brother’s boots.\n\n“You washed a plate,” says Pryce.\n\n“I washed *mine*,” says Elias. And then, with his left hand, he picks up the pencil. You have watched him all day with his right. Behind him the lamp goes gold, and grey.\n\n“Which one are you?” says Maud Pryce, very gently.',
          things: {
            'pencil|left hand|write|hand':
              'He sees you looking. He does not put it down. He has held a pencil in that hand every hour for thirty years, and has not had one in it since Friday.',
            'where’s elias|where’s the other|body|boat|what happened|happened to your brother|happened to him':
              '“He said he’d the light to see to,” says the man in the mended chair. “He’d never once been up there. He wanted to know what it looked like from the *other* end.”',
            'toffee|tea|sit':
              'Pryce puts a toffee on the table between you. It is a minute before he takes it. He unwraps it left-handed.',
          },
          ask: [
            {
              do: 'Say it: this is Jonas. Elias is the one who is gone.',
              on: 'jonas|you are jonas|he’s jonas|this is jonas|not elias|you’re not elias|elias is dead|elias is gone|elias drowned|you’re the keeper|he’s the keeper|wrong brother|swapped places|switched places|pretending to be your brother|he’s left-handed|you’re left-handed|accuse him|arrest him|the keeper sitting there|it’s the keeper|he is the keeper|the missing one is elias|the missing man is elias|elias is missing|the twin is dead|twin’s the dead one',
              so: '“He came to supper,” says the keeper. “I told him. He laughed. He’d known since *Easter*, thirty years ago. And he got up, and he shook my hand, and he went to tell her.”',
              ending: 0,
            },
            {
              do: 'Close the book. Tell Pryce that you see a man who has lost his brother.',
              on: 'close book|shut the book|put the book away|say nothing|stay silent|keep quiet|let him go|let him be|leave him alone|lost his brother|lost your brother|sorry for your loss|keep his secret|keep the secret|lost at sea|an accident|he’s grieving|he is elias|this is elias|case closed|grieving brother|only a grieving brother|a brother who is grieving|man who misses his brother|shut the log',
              so: 'Pryce looks at you for a long time. She takes out two toffees.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'One Vessel',
        text: 'They find the boat on the Friday, right side up, with the oars shipped. There is a jersey folded on the thwart. He had walked in, Pryce thinks, from the landward side, quite slowly, towards a light.\n\n“What’ll you write?” the keeper asks her.\n\n“Wind north-west,” says Pryce. “*Lamp lit.*”',
        epilogue: 'There are nine books on the shelf. Nobody has asked to borrow the last.',
      },
      {
        type: 'bittersweet',
        title: 'Two Sugars',
        text: 'The report says *lost at sea*, and has a toffee paper stuck to it.\n\nThat night there are lights in both windows, the tower’s and the cottage’s. You watch from the boat. One goes out; and after nine seconds the other does, as if somebody had said good night.',
        epilogue: 'He writes to you at Christmas. He uses both hands.',
      },
    ],
  },
};
