/*
 * Holds one complete interactive story as a single constant object, with no functions and no state
 * that changes here. The cast carries each character's replies, grouped by topic, by kind of
 * question and by kind of remark, while the tale carries the setting, the stock replies, three
 * acts of scenes and two endings. Parts refer to one another by plain strings and positions: a
 * scene names an earlier scene or a cast key, and a final choice gives the index of its ending.
 * The import is type-only, so it is erased on compiling and loads nothing at run time.
 */
import type { Story } from '../story';

/**
 * Cross-references have to move together. `after: ['music-box']` and `after: ['bag']` repeat scene
 * names, and `with: ['hana']` repeats a cast key, so renaming one side alone breaks the link.
 * `ending` counts from zero: hanging the bell over this door gives 0, “Two Bells”, and taking it
 * away gives 1, “Ninth and Pear”, so reordering `endings` would swap the outcomes. Topic keys pack
 * alternatives between bars, so 'cat|lodger' is one entry with two words, and a bar cannot be part
 * of a word. Braced marks such as {who} and {Echo} are slots in the text, not prose to reword.
 */
export const plumThird: Story = {
  slug: 'plum-third',
  by: 'saltlamp',
  category: 'sliceOfLife',
  title: 'The Corner of Plum and Third',
  summary: 'A repair shop that mends anything, if you can say why it matters. You start on Monday.',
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
      temper: 'warm',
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
      },
      says: {
        question: ['“Take the back off, and see,” says Hana. She may mean the clock.'],
        agree: ['“Lovely,” says Hana, and hands you the small pliers. It is a promotion.'],
        refuse: ['“Then we leave it on the shelf,” says Hana. “It’s a good shelf. Things get better on it.”'],
        kind: ['Hana has got something in her eye. She mends it with her sleeve.'],
        threat: ['“You’re cross,” says Hana. “Here. This is the drawer for things that want hitting.”'],
        odd: ['“I’ll order the part,” says Hana.'],
        speech: ['“That’s one for the tin,” says Hana. She looks at you sideways. “If you want it to be.”'],
        wait: ['You can hear three clocks. They do not agree. It is restful.'],
      },
    },
    {
      key: 'gus',
      name: 'Gus',
      temper: 'warm',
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
        question: ['“You want to change at Harbour Street for that,” says Gus.'],
      },
    },
  ],
  tale: {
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
      leave: [
        'You get as far as the corner. There is a bench there, with a brass plate: *For whoever was just going to.* You sit down for a bit. When you go back the kettle is on.',
      ],
      break: ['“Good,” says Hana, looking at the bits. “Now you know how it’s *made*.”'],
      fight: ['Hana sits you down, and puts a cold spoon on your knuckles. “That’ll be a story,” she says.'],
      make: [
        'You mend it. It is not as good as new. “Nobody wants it as good as new,” says Hana. “They want it *back*.”',
      ],
      magic: ['You concentrate on the teddy bear. After a while, for whatever reason, it falls over.'],
      steal: [
        'You put it in your pocket. At closing time Hana gives you a paper bag. “For what’s in your pocket,” she says. “It’ll scratch.”',
      ],
      cry: ['A clean rag is put into your hand. It says *Gus, Thursday*.'],
      isIt: [
        '“{Yes},” says {who}. “It’s only stiff. You have to say it twice.”',
        '“{No},” says {who}. “But I’ve got a drawer of things that were nearly it.”',
      ],
      whyIs: [
        '“Somebody dropped it,” says {who}, “and somebody else said that it didn’t matter. It’s always the second one that does the damage.”',
      ],
      how: ['“You take it apart until you feel silly,” says {who}, “and then you go back one.”'],
      speech: [
        '“{Echo}?” says {who}. “Put that on the bench a minute. I want to see how it *goes*.”',
        '“{Echo}?” says {who}, with three screws held between two fingers. “I’m listening. I’ve only got my hands full.”',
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
              on: 'wind|play it',
              so: 'It plays. It gets to the place where it always stopped; and it stops. And the old man, in a voice like a gate, sings the last four notes. He looks as surprised as you.',
            },
            {
              do: 'Let him wind it.',
              on: 'let him|his turn',
              so: 'He holds it against his ear, as you would a shell. You and Hana find a great deal to do at the other end of the shop.',
            },
          ],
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
              on: 'screw|songs|ask',
              so: '“There was one about a *lemon tree*,” says Gus. “There wasn’t a lemon in it. It was about a *train*.” He tells you all of them. He does the tunes. When he goes, he forgets the radio.',
            },
            {
              do: 'Find something to play the tape on.',
              on: 'tape|play|player',
              so: 'It takes you till Thursday. It is only a kitchen, forty years ago; a tap, a pan, and a woman singing with complete conviction about a *llama tree*. Gus takes off his cap.',
            },
          ],
        },
        {
          name: 'balloon',
          after: ['music-box'],
          on: 'child|girl|balloon|customer|next|door|open|toy',
          recap: 'A little girl brought a burst balloon, and Hana gave the job to you.',
          text: 'A little girl brings in a balloon. It has burst.\n\nShe puts it on the counter, and it lies there. She has been very brave all the way from the park.\n\n“Ah,” says Hana, and looks at you. There is a pause. “This one’s a specialist job,” says Hana. “I’ll need my *apprentice*.”',
          things: {
            'string|wrist|tie|colour|red':
              'You tie the string round her wrist. There is nothing on the end of it. The little girl looks up, a good way up, to about where it would have been. “It’s *blue*,” she tells you. “It’s still blue.”',
            'balloon|burst|mend|fix|tape|girl':
              'You turn it over. You look at it from the other side. “What was it *for*?” you ask her. “It was for holding on to,” says the little girl.',
            'new balloon|another|buy|sorry':
              '“I don’t want another one,” says the little girl. “Another one wasn’t *there*.”',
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
              on: 'show|open|bench|yes',
              so: 'You unwrap it. It is only small, and it is in a great many pieces. Hana does not touch it. She gets up, and puts the kettle on; and then she sits down, and waits.',
            },
            {
              do: 'Say: not yet.',
              on: 'not yet|no|later',
              so: 'Hana gets the steps. She clears a space on the highest shelf, between the satellite dish and the wedding hat. “There,” she says. “It’s got *company*.”',
            },
          ],
        },
        {
          name: 'suit',
          after: ['bag'],
          on: 'money|man|street|shop|buy|sell|suit',
          recap: 'A man had bought the street, and his father’s watch stopped on Hana’s counter.',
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
              on: 'stay|here|this door',
              so: 'You get the steps.',
              ending: 0,
            },
            {
              do: 'Take it to Ninth and Pear.',
              on: 'ninth|own shop|pear',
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
