/*
 * Supplies one interactive story as a single constant of plain data, with no logic of its own; the
 * import is type-only, so it is erased when compiled and serves just to check the shape. The cast
 * entries hold each speaker's descriptions and replies, while storyContent holds the shared
 * narration, the three acts and the endings. Acts are arrays of scenes, and the parts refer to one
 * another by plain strings and list positions rather than by object references. A rename or
 * reorder in one place therefore has to be carried through to the others by hand.
 */
import type { Story } from '../../story';

/**
 * Keep the cross-links in step: after: ['pen'] and after: ['town'] repeat scene names from the
 * same act, and closes: ['ferry'] on the failed goat roll repeats the name of a choice in the
 * third act. That choice's ending: 1 and the sail's ending: 0 are zero-based positions in endings,
 * so swapping the two entries would give each choice the other's finale. The Crew key in winChange
 * must match the stat's name exactly; from the default 21, a won roll adds 1 and gives 22, which
 * is also its max, so a larger gain would overshoot the range.
 */
export const mapDrawsBackStory: Story = {
  slug: 'map-draws-back',
  by: 'inkwell',
  category: 'adventure',
  alsoIn: ['fantasy', 'mystery', 'historical', 'action', 'horror'],
  title: 'The Map That Draws Back',
  summary: 'One island on the chart is blank. Last night somebody on it drew you.',
  plot: 'Most maps show you where things are. This one wants to know where *you* are.\n\nIt is drawn on something softer than paper. Each evening there is a little more of it: a reef, a fresh spring, a helpful arrow. And each evening, in the margin, there is a small accurate picture of the ship, with everybody on deck, and one person fewer than there were.',
  opening: [
    '“Count the crew,” says Captain Quill.\n\nYou count. Twenty-two, and the goat.\n\n“Now count them *there*.” She smooths the chart flat on the capstan with the heel of her hand. In the blue of the margin sits the *Second Opinion*, in ink no thicker than a hair, with all her flags flying. There is the captain. There is Tobias, being sick. There is you, leaning over a map.\n\nTwenty-one. And the goat has been rubbed out so carefully that you can see the grain.\n\nBehind you, very politely, the goat stops bleating.',
  ],
  tags: ['Pirates', 'Treasure', 'Uncharted Island', 'Dice', 'Ensemble'],
  age: 22,
  fame: 77,
  cast: [
    {
      key: 'zahra',
      name: 'Captain Zahra Quill',
      alias: 'captain',
      summary: 'Has been lost in every sea there is, and enjoyed it.',
      about:
        'Forty, great dark curls, red coat, one earring from a man she married and one from a man she did not. She laughs at storms. She has never laughed at a map.',
      voice: 'hearthside',
      page: {
        meet: 'Captain Quill will welcome you aboard the *Second Opinion* with a bow that takes in the horizon, and she will have sold your passage to somebody else by the time she has straightened up. She will also have bought it back. She likes your boots.\n\nShe has been lost in every sea there is, and enjoyed it. She has a chart with one blank island on it. This morning there was a goat on the chart. There is a goat on the ship.',
        wants: 'a horizon that minds its own business. No, she doesn’t; she would be bored by tea.',
        but: 'she laughs at every storm, and she has not laughed at that map.',
        sounds: 'a toast, proposed in a gale.',
        says: 'All hands on deck! And somebody bring my hat, it knows the way.',
      },
      outfits: {
        wanted: 'As she is drawn on the posters. She sat for it. She had notes.',
        ashore: 'Ashore, and respectable. It lasted until the soup.',
      },
      does: [
        'Zahra Quill licks a finger, and holds it up to the wind, and tells it something under her breath.',
        'Zahra turns her coin over: heads, always heads. She had it made.',
        'Zahra puts her hand flat on the rail, the way you would on a horse.',
      ],
      knows: {
        'who&missing|who is missing|who’s missing|who&gone|which one|twenty-one|one fewer':
          '“I’ve had them all shout their names,” says Zahra. “Everybody shouted. That’s what I don’t *like*.”',
        'am i next|rubbed out|disappear|vanish|will i':
          '“Not while I’ve got you by the collar,” says Zahra. She has, you now see, got you by the collar.',
        'who&drew|who drew|drawn by|who’s drawing|who made':
          '“Somebody with time on their hands,” says Zahra. “And a good eye. They’ve got my hat. *Nobody* gets my hat.”',
        'burn&map|burn&chart|turn back|turn round|burn it|throw it overboard|get rid of':
          '“I did put it over the side,” says Zahra. “In Tuesday’s drawing there was a little picture of me doing it. In Wednesday’s it was back on the table, and somebody’d drawn it a *towel*.”',
        'map|chart|where|got|ink|paper':
          '“Won it,” says Zahra, “off a man who was very glad to lose. He had no shadow. I thought: well, it’s the islands, people lose all *sorts* of things.”',
        'island|treasure|gold|blank':
          '“There’s no gold,” says Zahra. “There’s a *harbour*. Somebody’s gone to all this trouble to draw us a harbour. You don’t do that to people you mean to drown.” She thinks. “You might do it to people you mean to keep.”',
        'where&goat|goat|crew|gone|missing|rubbed':
          '“That goat was with me at Cape Sorrow,” says Zahra. “I want it *back*.”',
      },
      asked: {
        who: '“Captain Zahra Quill, of the *Second Opinion*,” says Zahra, with a bow that takes in the horizon. “Wanted in nine ports. *Missed* in two.”',
        here: '“There’s an island that isn’t on any chart but this one,” says Zahra, “and it’s drawing us. I’ve been wooed before. Never to *scale*.”',
        plan: '“Sail toward it with great confidence,” says Zahra, “and have a very good idea on the way. I usually get mine about a cable’s length off the rocks.”',
        truth:
          '“I can’t swim,” says Zahra, hardly moving her lips. “Twenty-six years. If you tell the crew I’ll have you made *purser*.”',
        why: '“It put the goat in,” says Zahra. “Somebody looked at my ship, and took the trouble to draw the goat. I’d like to meet whoever does that.”',
        unless:
          '“I could turn her round,” says Zahra. She glances at the chart. In the margin a very small ship has already been drawn, turning round, and, a little further on, arriving.',
        fear: '“So’s the helmsman. So’s the helm,” says Zahra. She gives you her hat to hold. It is a tremendous hat. It is hard to be altogether frightened with a hat like that.',
        rest: '“Hammock’s aft, rum’s forward,” says Zahra. “Choose a direction.” You are asleep before you have. When you wake there is a coat over you, and on the map, in ink, a tiny person with a tiny coat.',
        love: '“I’m married to the sea,” says Zahra. She leans on the rail beside you. “We see *other people*.”',
        age: '“Forty,” says Zahra, “and I’ve the scars for *sixty*.”',
        well: '“Never better!” says Zahra. Her hand is flat on the chart, over the place where her own small face is. “I’d feel better still with a goat.”',
        want: '“An horizon that minds its own business,” says Zahra. And then: “No, I don’t. I’d be bored by tea.”',
        family: '“Two earrings,” says Zahra, and flicks them. “One each. They’ve met. They *write* to each other.”',
        me: '“You came aboard with one bag and a good coat,” says Zahra, “and you were sick to *leeward*. I thought: there’s a sailor.”',
        boss: '“I am,” says Quill. She has a look at the chart. “I’m drawn *biggest*, at any rate.”',
        before: '“He sold it to me for a hat,” says Quill. “Then he ran. He kept to the exact middle of the *road*.”',
        gain: '“A tenth of whatever’s under the cross,” says Quill. She bends down to the chart. “There wasn’t a cross when I *began* that.”',
        came: '“I was following a star,” says Quill. “It turned out to be a man with a *cigar*. I’ve no regrets about him either.”',
        rules: '“Don’t sail off the edge,” says Quill, “and don’t let it see you *looking* for the edge.”',
        trust: '“Whoever comes up last when there’s a cry of land,” says Quill. “They’ve been doing the *work*.”',
      },
      says: {
        refuse: ['“Mutiny already?” says Zahra, pleased. “Sit down. Have a biscuit. Convince me.”'],
        kind: ['She looks out to sea for quite a while. “There’s a lot of salt in the air,” says Zahra Quill.'],
        threat: [
          '“You’ve a good stance,” says Zahra. “Shame about the boots.” You look down. You are on your back. It is a very blue sky.',
        ],
        speech: ['“I’ve sailed on worse ideas than that,” says Zahra. “I’ve sailed on *this* one.”'],
      },
    },
    {
      key: 'tobias',
      name: 'Tobias Wick',
      alias: 'tobias|mapmaker',
      summary: 'Cartographer. Seasick. The only one of you that the map gets wrong.',
      about:
        'Twenty-eight, sandy, spectacles tied on with string. He draws coastlines to calm himself. His left hand has begun to do it without him.',
      voice: 'spare-key',
      page: {
        meet: 'Be kind to the cartographer; he has been sick since the harbour wall. Tobias draws coastlines to calm himself. Lately his left hand draws them without him. They are very good. They are of places that you have not been to yet.',
        wants: 'something that keeps still.',
        but: 'the map gets everybody right but him, and he would like to know who it thinks he is.',
        sounds: 'a man reading aloud from a bucket.',
      },
      does: ['Tobias draws a small neat coast on his cuff, and looks at it, and goes white.'],
      knows: {
        'hand|draw|wrong|you|left':
          'Tobias puts his left hand in his pocket. It gets out again. “It isn’t drawing the island,” he says. “I think it’s drawing what the island *sees*.”',
      },
      asked: {
        who: '“Wick,” says Tobias. “Tobias Wick. Coastlines. I’d shake hands, but it would only want to draw you.”',
        age: '“Twenty-eight,” says Tobias. “It’s put me down as *forty*. I’ve been looking at the rail rather thoughtfully.”',
        well: '“Please don’t ask,” says Tobias, who is the colour of the sea, and for the same reason.',
        want: '“Something that keeps still,” says Tobias.',
        know: '“It’s on the map,” says Tobias. He hears himself say it. “I do see that that isn’t the comfort it *was*.”',
        worst: '“It gets finished,” says Tobias. “I know what one does with a map that’s finished. One *rolls it up*.”',
        mind: '“That if I don’t move,” says Tobias, “it might take me for a *rock*.”',
        noise: '“It’s a pencil,” says Tobias. “I do so hope that it’s *mine*.”',
        dread: '“A clean line,” says Tobias, “that I don’t remember *making*.”',
      },
      says: {
        speech: ['“I’d feel better if that were to scale,” says Tobias.'],
      },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Crew',
        type: 'number',
        min: 0,
        max: 22,
        defaultValue: '21',
        description: 'Everyone who is still in the picture.',
        bar: true,
        barColor: '#3AB0C8',
      },
    ],
  },
  storyContent: {
    air: [
      'The sea is as flat as something waiting to be written on.',
      'A gull hangs over the mast. It is drawn a little too neatly.',
      'The rigging creaks out a word, and thinks better of the ending.',
      'The stars come out in their proper places, and then, when nobody is looking, improve.',
    ],
    finds: [
      'There is a watermark. You hold it up to the sun. It is a thumbprint, two feet across.',
      'The scale bar says *one inch to one regret*.',
    ],
    things: {
      'map|chart|paper':
        'You touch the map. It is warm, and gives a little, like the back of a hand. In the margin a very small you is touching a very small map.',
      goat: 'There is a rope, and a bell on the end of it. The bell is still swinging.',
      'pen|ink|draw|write': 'The ink is the blue that the sea goes just before it changes its mind.',
      'compass|star|stars|course|steer|wheel':
        'The compass turns, and points at you. It seems to feel that this is north enough.',
      'sea|water|swim|overboard|jump':
        'You put a hand in the water. It comes out dry, with a thin blue line across the palm, and a small neat arrow. *You are here.*',
      'mast|rigging|sail|climb|crow':
        'From up there you can see the edge. It has been left a little rough, where somebody meant to come back to it.',
      'rum|drink|eat|food|biscuit|hungry':
        'There is a barrel of biscuit. On the map there is a barrel of biscuit with a bite out of it. You look at your biscuit.',
      'burn|fire|tear|destroy|throw it':
        'It does not catch. It only draws, in the corner, very small, somebody standing over it with a match, and underneath: *why?*',
    },
    stock: {
      closing: [
        'You count the crew. You have started to do it under your breath.',
        'The map lies there, face up, like somebody pretending to be asleep.',
        'A small blue line has appeared on the horizon. It was not there when you drew breath.',
        'Nobody wants to stand in the margin.',
        'Somewhere a pen is scratching. Nobody here is holding one.',
        'The wind drops, as if to see what you will say.',
        'Tobias goes to the rail, to be by himself with his lunch.',
        'In the picture you are looking over your shoulder. You look over your shoulder.',
        'The bell on the rope moves, once.',
      ],
    },
    moments: {
      given: [
        '{Who} bites it, to see whether it is real, and is delighted.',
        'In the margin a very small {who} has just been given a very small one, with a ribbon round it.',
      ],
      held: [
        '“Steady,” says {who}, and does not say which of you.',
        'On the map somebody has drawn a circle round you both, and thought better of writing anything in it.',
      ],
      hurt: [
        'In the margin it has already happened, and somebody has drawn a plaster.',
        '“I’ve had worse from a *biscuit*,” says {who}, and waits to see whether there is more.',
      ],
      taken: [
        'On the map there is a blank where it was, and a small polite question mark.',
        '“Finders,” says {who}. It is most of the law out here.',
      ],
      broken: [
        'In the margin somebody draws it again, whole, and rather wistfully.',
        '“Well, that’s lighter,” says {who}. Sailors think well of anything that makes it lighter.',
      ],
      made: [
        '“Shipshape,” says {who}, “or *some* sort of shape.”',
        'There is a very small picture of it in the margin already. It has been given a star.',
      ],
      eaten: [
        'It tastes of salt, and very slightly of ink.',
        'On the map somebody with a very small spoon is keeping you company.',
      ],
      gone: [
        'Your footprints come after you, in blue. One of them has got in front.',
        '“Mind the margin,” says {who}.',
      ],
      rested: ['The ink dries. You can hear it.', 'You are so still for a while that you must be very easy to draw.'],
      left: [
        'You row for an hour. Then you look up, and you are where you started; and there, in blue, drawn with great care, is an arrow, and the words *oh good*.',
        'You go as far as anything has been drawn. At the edge lies a pencil, newly sharpened, and nobody is holding it. You come back rather faster.',
      ],
      needed: [
        '“Belay that,” says {who}. “I’ve a feeling that we’re going to be *asked* for it.”',
        'On the map you are putting it back already. It seems simplest to agree.',
      ],
      kind: [
        '{Who} looks at the horizon for a while. It has gone a bit crooked.',
        '“Let’s have that in ink,” says {who}, “before I start thinking that I dreamed it.”',
      ],
      rude: [
        'In the margin a very small {who} has been given an umbrella.',
        '“I’ve been called worse by *weather*,” says {who}. It did land, though. You can see where.',
      ],
      refused: [
        '“No it is,” says {who}. “There’s the whole rest of the compass.”',
        '“No,” says {who} after you. Somewhere on the map an arrow is rubbed out, with some regret.',
      ],
      told: [
        '{Who} hears you out. So does the map; it has stopped in the middle of a wave.',
        '“I’ll remember you said so,” says {who}, “whatever they draw.”',
      ],
    },
    recap:
      'On the *Second Opinion* Captain Zahra Quill showed you a map that draws the crew, and had left out the goat.',
    acts: [
      [
        {
          name: 'pen',
          on: 'draw|write|ink|pen|map|goat|count|who|talk|fold|ask|look',
          recap: 'Tobias had a pen, and you could have drawn the goat back on to the map.',
          text: 'Tobias has a pen. It occurs to all three of you at once.\n\n“One *could*,” says Tobias faintly, “draw the goat back.”\n\nThe map lies there on the capstan. You would almost say that it had turned up its face.',
          things: {
            'goat|bleat|where’s the goat':
              'Behind you there is a warm place on the deck, in the shape of a goat, and a length of chewed rope. The rope is still being chewed.',
            'fold|face|map|touch':
              'You lay your hand on it. It is softer than paper ought to be. It leans, very slightly, as a cat does.',
            'hello|talk to it|wave':
              'You say hello to it. In the margin a very small you says it as well. A very small somebody, on the beach, looks up.',
          },
          ask: [
            {
              do: 'Draw the goat.',
              on: 'draw goat|draw a goat|draw it back|draw him back|draw her back|bring goat back|put goat back|get goat back|save the goat|sketch the goat|goat on the map|redraw goat|draw four legs|rescue the goat|i can draw a goat',
              so: 'You are no artist. It has five legs and a hopeful smile.',
              roll: {
                for: 'A likeness',
                dc: 11,
                win: 'There is a *baa*. It comes round the deckhouse on all five, delighted. In the margin, in that hair-thin ink, somebody has written: *better than mine.*',
                lose: 'Something comes round the deckhouse. It has your idea of a goat’s face. It is very affectionate. Nobody goes below that night, and nobody, says Zahra Quill, is ever again going to let you draw anything with a *timetable*.',
                closes: ['ferry'],
                winChange: { why: 'The goat is back', stats: { Crew: 1 } },
              },
            },
            {
              do: 'Write: WHO ARE YOU?',
              on: 'write who|ask who|write to it|write hello|write hi|write a question|write a message|ask its name|write what do you want|write on the map|ask the map|write back|send a message|write something|who drew this',
              so: 'The ink sinks in. Nothing; and then, letter by letter, in a round careful hand, like a child’s: *the shore*.',
            },
            {
              do: 'Fold it up, and sit on it.',
              on: 'fold|fold up|sit on it|sit on map|close the map|roll it up|roll up map|put it away|put map away|hide the map|cover it|lock it up|in my pocket|shut it',
              so: 'You sit on it. After a while it begins to get warm, and, unmistakably, to giggle.',
            },
          ],
          otherwise:
            'Tobias puts the cap back on the pen. In the margin a very small Tobias does the same, and looks sorry.',
        },
        {
          name: 'reef',
          after: ['pen'],
          on: 'sail|go|course|reef|steer|follow|on|lamp|wheel',
          recap: 'The reef lay where the map had said, with a lamp on it, and a bowl of water for the goat.',
          text: 'You sail with the light. The reef is where it said. The channel is where it said. On the last rock somebody has put out a lamp, and a bowl of water for the goat.\n\n“I’ve been shot at by three navies,” says Zahra Quill, with her hand on the wheel, “and I’ve never been so frightened as I am of *that bowl*.”',
          things: {
            'bowl|water|drink|lamp':
              'It is fresh. There is a little sprig of something in it. You had been ready for almost anything but a sprig.',
            'trap|turn back|scared|careful':
              '“If it’s a trap,” says Zahra, “then it’s one with a *lamp* in. I’ve been to weddings with less.”',
          },
        },
      ],
      [
        {
          name: 'town',
          on: 'beach|shore|island|land|village|town|explore|go ashore|anchor',
          recap:
            'You landed at a town that was only drawn, with the crews of eleven hundred years standing about in it.',
          others: [
            {
              name: 'The man in the ruff',
              called: 'the man in the ruff',
              alias: 'man|ruff|sailor|crew|crews|people|everyone',
              knows: {
                'what year|how long|since when':
                  '“Since the spring,” says the man in the ruff. He looks at your boots, and at what there is of his own. “A spring,” he says.',
              },
              asked: {
                who: '“Bosun of the *Patience*,” says the man in the ruff. “We’d gone out for pepper.”',
                well: '“Very well, thank you,” says the man in the ruff. “It drew me a *hat*.” It was drawn for a much larger head. He has never said so.',
              },
            },
          ],
          text: 'You come in on the tide, and there is a town. There is everything you could want: a quay, an inn, washing on the lines. It is all drawn. The doors are ink, and do not open. The bread in the baker’s window is a very good idea of bread.\n\nAnd in the square, standing about like people at a party who do not know the host, are eleven ships’ crews from eleven hundred years, and they are not drawn at all.',
          things: {
            'bread|baker|eat|window|inn':
              'You lean close, and can see the pencil under it. There is a smudge where somebody has rubbed out a loaf, and tried again, and cared.',
            'crew|crews|people|talk to':
              '“You’ll be new,” says a man in a ruff. “There’s no food. But you don’t get hungry. You only get *looked at*.” He thinks. “Very kindly,” he says.',
          },
          ask: [
            {
              do: 'Ask them why they stay.',
              on: 'why stay|why are you here|why don’t you leave|why not leave|why not go home|why haven’t you left|can you leave|are you trapped|are you stuck|are you prisoners|what happened to you|what keeps you|ask crews|what are they doing here|try leaving',
              so: '“It’s ever so *pleased* to see us,” says a man in a ruff. “You try leaving. It cries. It cries, and then there’s weather.”',
            },
            {
              do: 'Knock on an ink door.',
              on: 'knock|door|open door|try the door|ring the doorbell|anybody home|anyone in|is anybody there|go inside|go in|enter a house|enter the inn|into the inn|push the door|look through the keyhole',
              so: 'You knock. A pause. Then, hurriedly, from the other side, comes the scratching of a pen, and a keyhole appears, and a slightly lopsided cat.',
            },
          ],
          otherwise:
            'When it gets dark somebody draws the lamps, one after another, all down the street, so that you need not stand there without.',
        },
        {
          name: 'hand',
          after: ['town'],
          on: 'tobias|pen|why|who are you|lonely|ask|write|talk',
          recap: 'The map took Tobias by the hand, and wrote that they always go.',
          isQuiet: true,
          others: [
            {
              name: 'The shore',
              isSilent: true,
              called: 'the shore',
              alias: 'shore|island|coast|beach',
              knows: {},
              asked: {
                who: '*mostly a beach*, writes the shore.',
                well: '*better when there is somebody*, writes the shore. The last word has been gone over twice.',
                want: '*could you look at it properly*, writes the shore. *i did the gulls last*',
              },
            },
          ],
          text: 'Tobias’s left hand has got the pen. He is holding its wrist with the other one. It does not help.\n\nIt draws a beach. It draws, on the beach, a very small figure with its arms round its knees. It draws rain. It writes, pressing so hard that the nib splits: *they always go they always go they always GO*',
          things: {
            'lonely|write back|we won’t|stay|promise|sorry':
              'You take the other end of the pen. *WE DIDN’T KNOW*, you write. The hand stops. A long way off, on the real beach, it stops raining.',
            'tobias|hurt|stop him|wrist|help':
              '“It doesn’t hurt,” says Tobias. There are tears going down behind his glasses. “That’s not *mine*. That’s coming up the arm.”',
          },
        },
      ],
      [
        {
          on: 'sky|draw|pen|map|help|escape|coast|leave',
          recap: 'The sky had turned to paper, and Captain Quill held out the pen to you.',
          others: [
            {
              name: 'The shore',
              isSilent: true,
              called: 'the shore',
              alias: 'shore|island|coast|beach',
              knows: {},
              asked: {
                who: '*mostly a beach*, says the sky, in a round hand.',
                well: '*i have got my good bays on*, says the sky. *is it too much*',
                want: '*somewhere to arrive AT*, says the sky, and underlines it, and is embarrassed by the line.',
              },
            },
          ],
          text: 'The whole sky is paper now, and blank, and leaning down.\n\n“It isn’t a monster,” says Tobias. “It’s a *coast*. It’s never been anywhere. It’s got nothing to do all day but be arrived at.”\n\nZahra Quill looks at her ship. She looks at the map. She holds out the pen to you, handle first, like a sword.',
          things: {
            'monster|coast|sky|face':
              'It has no face. It has bays. All the same, you know when you are being looked at by somebody who has put on their best things.',
            goat: 'There is a very small bleat from the paper. It has kept the goat *safe*.',
            'leave|sail away|escape':
              'Zahra puts the wheel over. On the sky, quite faint, somebody draws a ship going away, and then, next to it, because they cannot help it, a handkerchief.',
          },
          ask: [
            {
              do: 'Draw it a sail.',
              on: 'draw sail|draw a sail|give it a sail|set it free|free it|free the island|let it go|take it with us|take it along|come with us|let it travel|make it a ship|draw a mast|draw wings|show it the world|let it see the world|let it move|a mast and canvas|mast|canvas|give it a mast|a mast and sails',
              so: 'You start at the southern cape. You use the whole of the ink.',
              ending: 0,
            },
            {
              name: 'ferry',
              do: 'Draw a regular ferry, with a timetable.',
              on: 'ferry|ferry every|every thursday|ferry and a bell|bell on the quay|ring for the ferry|so it can call us when lonely|ferry with a bell|ferry with a jetty|draw a harbour with a ferry|regular boat|ferry twice a week|boat that comes back|write we’ll come back|come back on thursdays|timetable|draw a boat|draw boats|visitors|draw visitors|tourists|visit it|promise to visit|we’ll visit|come back every week|we’ll come back|draw a bridge|draw friends|draw it a friend|draw people|tuesdays|sundays|visitors each week|send visitors|visitors every week|promise visitors|come every week',
              so: 'You draw the boat, and the quay, and rule the lines for the days. “*Tuesdays*,” says Captain Quill, over your shoulder, “and alternate *Sundays*. I’ve creditors on the others.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'The Island That Ran Away to Sea',
        text: 'It takes the wind like a thing that has been practising in secret. Eleven crews fall over, and get up, and find that they are cheering.\n\nBy evening it has passed you. It is making nine knots, with a bone in its teeth, and somebody has drawn a large wobbling hand on the headland, *waving*.',
        epilogue: 'It is on no chart. It sends postcards. There is always a goat.',
      },
      {
        type: 'happy',
        title: 'Alternate Sundays',
        text: 'The sky thinks it over. A drop of ink falls, and then it does not rain.\n\n*will you come too*, writes the shore.\n\n“I’ll bring *cake*,” writes Captain Quill underneath, and signs it, and for the first time in her life means to be on time.',
        epilogue: 'There is a real baker now. The bread is terrible. Everybody eats it.',
      },
    ],
  },
};
