/*
 * Supplies one complete story as a plain object literal, with no functions and no state of its
 * own. The top-level fields describe and open the story, `cast` holds the two recurring characters
 * with their replies, and `storyContent` holds scenery, reaction lines, acts and endings. The acts
 * run from the shop visitors, through the bag and the man in the suit, to a parting scene after a
 * year. That last scene's two choices each carry an `ending` number, which picks out an entry of
 * `endings` by position. Many lookup keys and `on` strings pack alternative words or phrases
 * together, separated by `|`.
 */
import type { Story } from '../../story';

/**
 * Several links here are plain strings or positions, so edit both sides together. `after` repeats
 * the `name` of an earlier scene in the same act: `balloon` names `music-box`, and `suit` names
 * `bag`. `with: ['hana']` repeats a cast `key`. Counting from zero, `ending: 0` is “Two Bells” and
 * `ending: 1` is “Ninth and Pear”, so swapping the `endings` entries would give each choice the
 * other's finale. `{who}` and `{Who}` sit in ordinary quotes, so they stay literal text in this
 * object. Apostrophes in the prose are curly because a straight one would close its single-quoted
 * string.
 */
export const plumThirdStory: Story = {
  slug: 'plum-third',
  by: 'saltlamp',
  category: 'sliceOfLife',
  alsoIn: ['fantasy', 'academy', 'drama', 'supernatural'],
  title: 'The Corner of Plum and Third',
  summary: 'This shop mends anything. You only have to say why it matters. You start on Monday.',
  plot: 'Hana Okabe mends toasters, teddy bears, umbrellas and, now and then, Sundays. She does not charge money. She charges the story.\n\nYou are the new apprentice. You have clever hands and a broken thing of your own in your bag, and you have not shown it to anybody yet.',
  opening: [
    'The bell over the door is off key. You will learn that she tuned it that way, so that nobody would feel that they had to be *right* to come in.\n\n“You’re early,” says Hana, round a screwdriver. “Good. Hold this.”\n\nIt is a music box. It is in forty pieces. You hold it.\n\n“A gentleman’s coming for that at ten,” she says. “He’ll say it’s worthless. They always say so. Then you put the kettle on, and you *wait*.” She looks at you, and at your bag, and at how you have put your bag down. “What’s in there?” says Hana. “No. Don’t tell me. It’s only your first day.”',
  ],
  tags: ['Cosy', 'Small Town', 'Healing', 'Everyday Magic'],
  age: 90,
  fame: 83,
  cast: [
    {
      key: 'hana',
      name: 'Hana Okabe',
      alias: 'mender|boss',
      summary: 'Mends things. Listens for a living.',
      about:
        'Thirty-six, hair up with a pencil, a jumper the colour of toast. She gave up building satellites because they never came in to say thank you. She hums while she solders.',
      voice: 'saltlight',
      page: {
        meet: 'The sign says that she will mend anything, if you can say why it matters. People come in with a toaster, and stay until six. Hana used to build satellites. They were marvellous, and they never once came in to say thank you.\n\nShe will find you a stool, and something small to hold. By the time you have thought how not to drop it you will have told her the rest.',
        wants: 'forty more of these, and for you to take your coat off.',
        but: 'she can mend anything you bring her. Her mother still thinks that she’s in space.',
        sounds: 'humming, round a screwdriver.',
        says: 'It is not broken. It is only tired of being held like that.',
      },
      outfits: {
        space: 'The clean-room suit. She was allowed to keep it. There is jam on it now.',
        festival: 'The street festival. She mends the lanterns until everybody has gone home, and then she dresses up.',
      },
      does: [
        'Hana blows on a joint, and it sets, bright as a full stop.',
        'Hana finds the pencil in her hair, and the other pencil.',
        'Hana turns the broken thing over, and says “Oh, *you*”, very softly, to it.',
      ],
      knows: {
        'in the tin|biscuit tin|the tin': '“Stories,” says Hana, “and one biscuit. I’ve never found out whose.”',
        'live here|where do you live|you live': '“Upstairs,” says Hana, “with whatever wasn’t ready to go home.”',
        'who&gentleman|the gentleman|who’s coming':
          '“He’s been past the window eleven times since Easter,” says Hana. “Yesterday he rang up, and made an *appointment*.”',
        'what’s wrong with it|what’s wrong with the music box|how did it break|who broke it|worthless':
          '“It got to the sad part,” says Hana, “and somebody shut the lid.”',
        'get paid|wages|salary|do i get': '“You get lunch,” says Hana, “and first go at the tin.”',
        'first day|monday|what do i do|how do i help':
          '“You hold that,” says Hana. “When you’ve held it for a while you’ll want to know what it is. That’s when we *start*.”',
        'what’s in my bag|my bag|in the bag':
          '“I said don’t tell me,” says Hana. “I’m only *curious*. It’ll keep. Things in bags are very patient.”',
        'satellite|before|job|space|left':
          '“There’s one of mine up there now,” says Hana. “Tuesday evenings, over the laundry. I wave. It’s not in the least interested.”',
        'pay|charge|money|cost|story|stories':
          '“Money’s the same from everyone,” says Hana. “Nobody’s ever paid me the same story twice.” She taps the big biscuit tin on the shelf. “I keep them in there. You can look. Wash your hands.”',
        'gus|bus|driver':
          '“He’s brought in that radio eleven times,” says Hana. “There’s nothing wrong with it. I loosen a screw.”',
        'fix|mend|broken|repair': '“Most things aren’t broken,” says Hana. “They’ve just stopped *where it hurt*.”',
      },
      asked: {
        who: '“I’m Hana. I mend things.” She looks about for somewhere to put the screwdriver, and finds that it is behind her ear. “You’re Monday. You were very nearly *Tuesday*, but you were early.”',
        here: '“People bring what’s broken,” says Hana, “and tell me what it’s for. Then it’s usually a screw.” She blows on a cog. “The telling’s the long part.”',
        plan: '“Kettle,” says Hana. “Then we’ll see who needs it.”',
        truth:
          'Hana turns over the thing she is working on, and shows you the back. There is no back. “I’ve had this one for nineteen years,” she says. “I don’t know how to fix it. I like to have it *in hand*.”',
        why: '“Somebody mended something of mine once,” says Hana, “and wouldn’t take money. I was so *cross*. I’ve been trying to pay it off ever since.”',
        unless:
          '“Then it stays broken,” says Hana. “That isn’t a tragedy. I’ve some very happy broken things.” She nods at the clock. It tells her, as it has all year, that it is nearly lunch.',
        fear: '“Hold this,” says Hana. It is a spring, a bit of ribbon, the smallest bolt in the world. By the time you have thought how not to drop it you have forgotten to be anything else. “There,” says Hana.',
        rest: 'She turns the sign on the door to *BACK IN A BIT*, and puts you in the chair with the good arm. Somewhere about the second biscuit the street goes quiet, as streets do out of tact.',
        love: 'Hana drops a tray of watch screws. There are four hundred. You both get down on the floor to look for them, and neither of you is in any hurry to find the last one.',
        age: '“Thirty-six,” says Hana. “I had a party. Somebody brought a *toaster*.”',
        well: '“I’ve burnt my thumb, and it’s a nice morning,” says Hana. “They come to about the same.”',
        want: '“Forty more of these,” says Hana, and holds up a screw too small to see. “And for you to take your coat off. You’ve had it on since nine.”',
        family:
          '“My mother thinks that I’m still in *space*,” says Hana. “I never found the right moment. She tells the neighbours.”',
        me: '“You put things down as if they were asleep,” says Hana. “I can teach the rest.”',
        boss: '“The kettle,” says Hana. “I only *think* that I open at nine.”',
        worst: '“It works,” says Hana, “and they have to take it *home*.”',
        before: '“A boy called Sam,” says Hana. “He mended a gramophone, and married *into* it. He sends me needles.”',
        gain: '“You’ll be able to hear when a thing’s only tired,” says Hana. “It’s no use at all at *parties*.”',
        others:
          '“It’s always somebody’s aunt who has told them,” says Hana. “I’ve never met her. I think that she’s the *same* aunt.”',
        came: '“I came in out of the rain,” says Hana, “to ask whether they’d got an umbrella. They’d got *ninety*. Not one of them opened.”',
        rules: '“You can’t ask what’s wrong with it,” says Hana. “You ask how it *is*.”',
        stuck: '“There’s nobody keeping you,” says Hana. She gives you something to hold. It has a great many *legs*.',
        trust: '“Anybody who’s kept the *screws*,” says Hana.',
        mind: '“That it isn’t the spring,” says Hana. “Everybody blames the *spring*.”',
        noise: '“That’s the top shelf,” says Hana. “They talk, when they think that we’re at *lunch*.”',
        dread: '“Somebody bringing in one that *isn’t* broken,” says Hana.',
      },
      says: {
        refuse: ['“Then we leave it on the shelf,” says Hana. “It’s a good shelf. Things get better on it.”'],
        kind: ['Hana has got something in her eye. She mends it with her sleeve.'],
        threat: ['“You’re cross,” says Hana. “Here. This is the drawer for things that want hitting.”'],
        speech: ['“That’s one for the tin,” says Hana. She looks at you sideways. “If you want it to be.”'],
      },
    },
    {
      key: 'gus',
      name: 'Gus',
      alias: 'bus driver',
      summary: 'Drove the number nine for forty years. Still leaves on time.',
      about: 'Seventy-four, white beard, bus-driver’s cap. Widowed in spring.',
      voice: 'old-brass',
      page: {
        meet: 'Gus drove the number nine for forty years, and still leaves on the hour. He has brought in a wireless. There is nothing wrong with it. It used to be on in the kitchen while somebody else sang.',
        wants: 'the second verse. She used to get it wrong in such a lovely way.',
        but: 'he is always going, so as not to be left.',
        sounds: '“Hold tight, please,” from a man who is.',
      },
      does: ['Gus looks at his watch. The nine’s just gone by. It was a minute late, and he forgives it.'],
      knows: {
        'when did she die|did she die|when did may|how long ago':
          '“April,” says Gus. “Eight minutes past four. I’d have *waited*.”',
        'radio|wife|may|widow':
          '“She used to sing along,” says Gus. “Wrong words. Forty years of wrong words. I can’t get it to *do* them.”',
      },
      asked: {
        who: '“Gus,” says Gus. “Number nine. Plum Street, the hospital, the sea.”',
        age: '“Seventy-four,” says Gus. “Request stop.”',
        well: '“I’m running to time,” says Gus. He looks at the other chair. “It’s just there’s nobody *on*.”',
        want: '“The second verse,” says Gus. “She used to get it wrong in such a lovely *way*.”',
        family: '“There was May,” says Gus. It sounds like a month, and like the end of one.',
      },
      says: {
        speech: ['“Mind the doors,” says Gus kindly. It is how he says that he is fond of you.'],
      },
    },
  ],
  storyContent: {
    air: [
      'The sun has got as far as the second shelf.',
      'A plum drops off the tree outside, with a small contented thud.',
      'The kettle starts to tell you something.',
      'The number nine goes by, and everything on the shelves says *yes, yes, yes*.',
      'The shop cat, who is a lodger, has sat on the instructions.',
    ],
    finds: [
      'Under the bench, in chalk, someone has drawn round a small pair of shoes, once a year. The last is your size.',
      'The label on the highest shelf says *NOT YET*. There is a satellite dish on it, and a wedding hat.',
    ],
    things: {
      'music box|music|pieces|box|gear|spring':
        'You turn one of the forty pieces over. There is a date scratched on it, and a heart, and a second date with a question mark.',
      'toaster|teddy|bear|umbrella|shelf|shelves': 'The bear has one new eye. He looks at you with the old one first.',
      'kettle|tea|cup|drink|biscuit|eat|hungry':
        'You make the tea. There are eleven cups, and each of them has been somebody’s favourite, and been broken, and minded.',
      'cat|lodger': 'The cat permits it for exactly as long as a person would hold a door.',
      'bell|door|street|window':
        'You open the door, to hear it. *Nearly*, says the bell. You find that your shoulders have come down.',
      'plum|plums|tree|garden':
        'You have a plum. It is warm on the one side. You put the stone in your pocket, like everybody.',
      'screwdriver|tools|glue|thread|needle|bench':
        'Each tool has its shape drawn round it on the wall. There is one shape with nothing in it. It is about the size of your hand.',
      'money|pay|price|till':
        'There is a till. It is full of buttons, bus tickets and one very small shoe. “That’s *March*,” says Hana.',
      'phone|call|radio':
        'The telephone has no wire. People bring it in, now and then, to say one thing into it, and go home.',
    },
    stock: {
      closing: [
        'The kettle gets to the good part.',
        'Something on the second shelf begins to tick, for the first time since Tuesday.',
        'Hana holds a screw up to the light, and forgives it.',
        'The number nine goes by, and a spoon says *yes*.',
        'Your bag is by the door. Nobody looks at it, very kindly.',
        'The cat turns over a page.',
        'There is no hurry. There is a sign that says so. It wants mending.',
        'It is ten minutes to somebody.',
        'You have glue on your sleeve. It seems to have taken you on.',
      ],
    },
    moments: {
      given: [
        '“Who had it before?” says {who}, turning it to the light. “It’s been *held*.”',
        '{Who} gives it the look that things get here when they first come in, as if it might like to sit down.',
      ],
      held: [
        'Something comes loose that had been stiff for quite a time. There is no sign of a screw.',
        '“There,” says {who}, after a while, in the voice that people here use to clocks.',
      ],
      hurt: [
        '“That’ll have hurt you as well,” says {who}. “Let’s see.”',
        'Every clock in the place misses the same tick.',
      ],
      taken: [
        'It fits your palm. Most things here have been mended until they do.',
        'There is a label on it, in pencil: *Thursday. Don’t hurry.*',
      ],
      broken: [
        '“Well,” says {who}, “it’s come to the right shop.”',
        'There is a tray for what is left. There is always a tray.',
      ],
      made: [
        'Nothing pings off, and nothing rolls under the bench. That is most of the art.',
        '{Who} watches how you do it, and says the highest thing that is ever said in this shop. It is “*Hm*”.',
      ],
      eaten: [
        'You leave a little for the cat, who had been counting on it.',
        'It goes down the way things do that somebody thought of beforehand.',
      ],
      gone: [
        'There is a floorboard that says who you are. It says it quite fondly.',
        'On the shelves a few small things rattle, as they do for the number nine.',
      ],
      rested: [
        'The three clocks go on disagreeing, very quietly.',
        'The kettle ticks as it cools. It is in no hurry to be wanted.',
      ],
      left: [
        'You get as far as the corner. There is a bench there, with a brass plate: *For whoever was just going to.* You sit down for a bit. When you go back the kettle is on.',
        'You are on the number nine before you find that somebody’s smallest screw has come with you. The driver lets you off without being asked, and you take it back.',
      ],
      needed: [
        '“Leave that one be,” says {who}. “It hasn’t finished mattering.”',
        'You try to say why it should go, and cannot. In this shop that settles it.',
      ],
      kind: [
        '“I’ll have that on a low shelf,” says {who}, “where I can get at it.”',
        '{Who} has to look for a clean cloth. There is one on every hook, and it takes some time.',
      ],
      rude: [
        '“Where does that come from?” says {who}, not at all crossly; as one asks about a rattle.',
        'Nobody picks that up. It is left on the counter, in case you should want to come back for it.',
      ],
      refused: [
        '“No, then,” says {who}. “A thing’s allowed to stay shut.”',
        '“That’s all right,” says {who}. “There isn’t a date on the ticket.”',
      ],
      told: [
        '{Who} puts everything else down to hear it. In here people mostly listen with their hands full.',
        '{Who} turns that over once or twice, as one does with something small that has a great many parts.',
      ],
    },
    recap:
      'Hana Okabe, who mends things for the price of their story, took you on as her apprentice and gave you a music box to hold.',
    acts: [
      [
        {
          name: 'music-box',
          on: 'music|box|gentleman|ten|kettle|wait|hold|pieces|mend|tea|ok|help|start',
          recap: 'A gentleman called his music box worthless, and told you about a girl named Ines and a pier.',
          others: [
            {
              name: 'The gentleman',
              called: 'the gentleman',
              alias: 'gentleman|old man|sir|customer',
              knows: {
                'song end|tune end|how does it end|how&end':
                  'The gentleman opens his mouth. It is just there. He shuts it again. “No,” says the gentleman.',
                'what happened|happened to her|where is she':
                  '“She went to the post,” says the gentleman. “It was a Thursday. I’ve been rather careful of Thursdays.”',
                'love her|did you love|marry': '“I was going to tell her at the end of the tune,” says the gentleman.',
              },
              asked: {
                who: '“Nobody in particular,” says the gentleman. “Ines used to say *somebody in general*. She said that it was better.”',
                well: '“One mustn’t grumble,” says the gentleman. He looks into the cup. “I used to be rather good at it.”',
              },
            },
          ],
          text: 'He comes at ten. He has a stick, and a stain on his tie. “It’s worthless,” he says.\n\nYou put the kettle on. You wait.\n\nIt takes eleven minutes. It is about a girl called Ines, a pier, and a tune that neither of them could remember the end of. When he has finished, you look down, and see that your hands have been putting in the last of the forty pieces.',
          things: {
            'ines|pier|tune|end|girl|story':
              '“She said that she’d look it up,” says the gentleman. “The end of the tune. She was going to write, and tell me. I left her my *old* address.”',
            'worthless|kettle|tea|biscuit|sit':
              'You give him the cup without the chip. He holds it in both hands, and does not drink. It is eleven minutes since he said *worthless*, and he has not said it again.',
          },
          ask: [
            {
              do: 'Wind it.',
              on: 'wind it|wind up|turn key|turn handle|play it|play tune|start music|make it play|let’s hear it|hear the tune|does it work|try it|crank it|set it going',
              so: 'It plays. It gets to the place where it always stopped; and it stops. And the old man, in a voice like a gate, sings the last four notes. He looks as surprised as you.',
            },
            {
              do: 'Let him wind it.',
              on: 'let him wind|he winds it|slide it to him|slide it across|push it across to him|you wind it|let him|his turn|he should do it|you do it|give him music box|hand him music box|hand music box back|pass him the box|it’s yours|would you like to wind it|want to wind it yourself',
              so: 'He holds it against his ear, as you would a shell. You and Hana find a great deal to do at the other end of the shop.',
            },
          ],
          otherwise:
            'Hana shuts the lid, very gently. The old man takes it home under his coat, not wound, as one carries something that is asleep.',
        },
        {
          name: 'radio',
          on: 'gus|radio|bus|next|customer|who|fix|song',
          recap:
            'Gus brought back the radio that he breaks each week, with a tape of May’s songs wound round the aerial.',
          text: 'Gus is back with the radio.\n\n“She’s gone again,” he says, and sits down in his chair. It has been his chair since April.\n\nHana passes it to you, and goes out to see to the plums. There is a loose screw. There is also, you notice, a bit of tape, wound round the aerial, with *May’s songs, 1981* on it.',
          things: {
            'may|song|songs|wife|sing':
              '“She did the high bits,” says Gus. “I did the *engine*.” He does it, very low, in fourth. It is just in tune.',
            'april|chair|sit':
              'You look at the chair. It has a dip in it the shape of Gus. There is another next to it, that nobody uses, with a cushion.',
          },
          ask: [
            {
              do: 'Tighten the screw, and ask about the songs.',
              on: 'tighten screw|fix screw|turn the screw|tighten loose screw|fix loose screw|screwdriver|fix radio|mend radio|repair radio|ask about songs|what songs|which songs|tell me about songs|what did she sing|tell me about may|favourite song|fix it',
              so: '“There was one about a *lemon tree*,” says Gus. “There wasn’t a lemon in it. It was about a *train*.” He tells you all of them. He does the tunes. When he goes, he forgets the radio.',
            },
            {
              do: 'Find something to play the tape on.',
              on: 'play tape|tape player|cassette|tape recorder|listen to tape|hear tape|put tape on|find a player|find a machine|what’s on the tape|hear her sing|hear may|hear her voice|old stereo',
              so: 'It takes you till Thursday. It is only a kitchen, forty years ago; a tap, a pan, and a woman singing with complete conviction about a *llama tree*. Gus takes off his cap.',
            },
          ],
          otherwise:
            'Gus looks at the clock, and then at the clock that is right. “She’ll do as she is,” he says, and takes the radio home on his knee.',
        },
        {
          name: 'balloon',
          after: ['music-box'],
          on: 'child|girl|balloon|customer|next|door|open|toy',
          recap: 'A little girl brought a burst balloon, and Hana gave the job to you.',
          with: ['hana'],
          others: [
            {
              name: 'The little girl',
              called: 'the little girl',
              alias: 'girl|little girl|kid|child|sweetie',
              knows: {
                'new balloon|another balloon|another one|new one|other balloon|balloon':
                  '“I don’t want another one,” says the little girl. “Another one wasn’t *there*.”',
                'mum|mother|dad|parents|alone':
                  '“She’s outside,” says the little girl. “I said that I’d do it *myself*.”',
                'how&burst|what happened|how did it|popped':
                  '“It went where I was looking,” says the little girl, “and there was a *tree*.”',
              },
              asked: {
                who: '“I’m five and three quarters,” says the little girl. It appears to be most of her name.',
                well: '“I’m being brave,” says the little girl. “It’s *nearly* finished.”',
              },
            },
          ],
          text: 'A little girl brings in a balloon. It has burst.\n\nShe puts it on the counter, and it lies there. She has been very brave all the way from the park.\n\n“Ah,” says Hana, and looks at you. There is a pause. “This one’s a specialist job,” says Hana. “I’ll need my *apprentice*.”',
          things: {
            'string|wrist|tie|colour|red':
              'You tie the string round her wrist. There is nothing on the end of it. The little girl looks up, a good way up, to about where it would have been. “It’s *blue*,” she tells you. “It’s still blue.”',
            'balloon|burst|mend|fix|tape|girl':
              'You turn it over. You look at it from the other side. “What was it *for*?” you ask her. “It was for holding on to,” says the little girl.',
          },
        },
      ],
      [
        {
          name: 'bag',
          on: 'bag|mine|show|broken|rain|tell|hana|my',
          recap: 'On a wet day Hana told you how carefully you always put down your bag.',
          with: ['hana'],
          isQuiet: true,
          text: 'It rains. Nobody comes. Hana is darning something that may once have been a penguin.\n\n“You put it down so carefully,” she says after an hour, not looking up. “Every morning. I’ve never heard anyone put a bag down like that.”\n\nYour bag is by the door. It looks small.',
          things: {
            'watch|dad|father|mother|what’s in it|not ready':
              '“It hasn’t got to be today,” says Hana. She does three more stitches. The penguin is getting a neck. “It’s got a chair, that’s all. When it wants to come in.”',
            'penguin|darning|rain': '“He was an otter,” says Hana, “till about four o’clock.”',
          },
          ask: [
            {
              do: 'Take it out, and put it on the bench.',
              on: 'show|show her|open bag|open it|take out|take it out|unpack|unwrap|bench|here it is|get bag|fetch my bag|will you mend it|can you fix it|can you fix this|i’m ready|before i change my mind|it’s broken',
              so: 'You unwrap it. It is only small, and it is in a great many pieces. Hana does not touch it. She gets up, and puts the kettle on; and then she sits down, and waits.',
            },
            {
              do: 'Say: not yet.',
              on: 'not yet|not today|not ready|later|maybe|another day|another time|some other time|tomorrow|i can’t|i’d rather not|leave it|let it be|don’t want to|don’t want to talk about it|it’s private|it’s nothing|none of your business|don’t touch it',
              so: 'Hana gets the steps. She clears a space on the highest shelf, between the satellite dish and the wedding hat. “There,” she says. “It’s got *company*.”',
            },
          ],
          otherwise:
            'The rain stops at about six. Your bag goes home with you as it came, and Hana holds the door for you both.',
        },
        {
          name: 'suit',
          after: ['bag'],
          on: 'money|man|street|shop|buy|sell|suit',
          recap: 'A man had bought the street, and his father’s watch stopped on Hana’s counter.',
          others: [
            {
              name: 'The man in the suit',
              called: 'the man in the suit',
              alias: 'man|suit|sir|mister|buyer',
              knows: {
                'why&buy|why do you want|plans|what will you|what are you going':
                  '“It’s going to be *lovely*,” says the man in the suit. “There’ll be somewhere to sit.” He has been leaning on the back of a chair for some time.',
              },
              asked: {
                who: '“Fenn,” says the man in the suit. He feels for a card, and gives you a bus ticket. He looks at it as if somebody else had kept it.',
                well: '“Busy,” says the man in the suit. He listens to that. “It’s only what I say.”',
              },
            },
          ],
          text: 'A man in a suit has bought the street. He is quite nice about it. He has a drawing, with trees.\n\n“It doesn’t make any *money*,” he says, looking round, honestly puzzled. And he leans on the counter, and his watch, which was his father’s, stops.\n\nHana opens her mouth. You get there first. “Why does it matter?” you ask him.',
          things: {
            'father|watch|dad|stopped|why does it matter':
              'He looks at the watch. He opens his mouth, to say what it is worth. “He used to let me wind it,” says the man in the suit. Nobody puts the kettle on. It goes on by itself.',
            'money|street|trees|drawing|sell':
              '“It’s a good *drawing*,” says Hana. She looks at it for some time. “Where are the people who drop things?”',
          },
        },
      ],
      [
        {
          on: 'year|leave|stay|frost|winter|shop|own',
          recap: 'After a year Hana gave you a bell, and the choice between her shop and one of your own.',
          text: 'The first frost. Your year is up, and there is a brown paper parcel on the bench with your name on it.\n\nIt is a bell. It is a little off key.\n\n“There’s a corner going, on Ninth and Pear,” says Hana. She is having trouble with her pencils. “Or there’s this one. I could do with somebody who hears how people put things *down*.”',
          things: {
            'bell|ring|off key': 'You ring it. It is a quarter of a tone out. You feel your shoulders come down.',
            'hana|hug|thank|miss':
              'Hana has found all four pencils. She does not seem to know what to do with them. “You’ll want one of these,” says Hana.',
          },
          ask: [
            {
              do: 'Hang it over this door, next to the other.',
              on: 'stay|stay here|i’m staying|this door|this shop|hang here|hang it up|hang it over the door|next to the other|two bells|stay with hana|stay with you|work with you|not leaving|keep working here|don’t want to go|this is home|beside yours|put it up beside yours|put it up here|next to yours|with yours|up here beside yours',
              so: 'You get the steps.',
              ending: 0,
            },
            {
              do: 'Take it to Ninth and Pear.',
              on: 'ninth|pear|own shop|my own|corner|open a shop|start my own|new shop|take it with me|by myself|on my own|time to go|try it alone|my own place|be my own boss',
              so: 'You wrap it up again. You put it in your bag; and you put your bag down, and it is only a bag.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Two Bells',
        text: 'They are dreadful together. Every time the door opens, the whole shop winces, and smiles.\n\nYour own broken thing is on the windowsill, with the sun in it. You can see all the joins. People ask about it. You put the kettle on.',
        epilogue:
          'On Tuesdays, at dusk, you both go out and wave at the sky. Last week, and there will be some perfectly good reason for it, it *blinked*.',
      },
      {
        type: 'happy',
        title: 'Ninth and Pear',
        text: 'Nobody comes, the first morning. You sweep. At ten the number nine draws up, although it does not stop here, and an old man in a cap gets down with a radio.\n\n“She’s gone again,” says Gus. There is nothing wrong with it at all.',
        epilogue: 'There is a biscuit tin on your shelf. The first story in it is yours.',
      },
    ],
  },
};
