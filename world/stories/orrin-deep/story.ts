/*
 * Holds one interactive story as a single typed constant, with no logic of its own: cast, stats,
 * codex, scenes and endings are all plain data. The playable path is `storyContent.acts`, three
 * groups of scenes whose `on` phrases, `after` lists and `ask` options lead from the failing lamps
 * to a last choice among three endings. Its parts refer to one another by plain strings and
 * positions, so a rename or reorder must be carried through by hand. Nerve and Light tie the
 * scenes to the stats: `roll` and `change` entries use those names, which are declared under
 * `functions.stats`.
 */
import type { Story } from '../../story';

/**
 * Several strings here are keys. `after: ['letters']` and `after: ['voice']` repeat scene names,
 * `reads: 'the-four-lamps'` repeats a codex slug, and `closes: ['name']` on the lost Nerve roll
 * repeats the `name` of the final option that gives your name away. `ending` is a zero-based
 * position in `endings`, so 0 is the happy one, 1 the bittersweet and 2 the tragic; inserting an
 * ending at the front would shift all three. Stat changes are signed: Light starts at 14, so a
 * hasty lamp (-1) and the watered oil (-2) come to 11. `{Who}` opens a sentence, `{who}` sits
 * inside one.
 */
export const orrinDeepStory: Story = {
  slug: 'orrin-deep',
  by: 'threemoons',
  category: 'fantasy',
  alsoIn: ['adventure', 'romantasy', 'academy', 'horror', 'romance'],
  title: 'The Lamplighters of Orrin Deep',
  summary:
    'The dark down here remembers people. Tonight you carry the oil, Ilse Varr carries the knife, and something below has just said, “{{user}}?”',
  plot: 'Orrin Deep is a city of nine thousand lamps hung in a cavern without a floor. The lamps are not for seeing. They are for being forgotten: whatever stands in the dark long enough is learned by it, and what the dark has learned it can call by name.\n\nYou are the newest lamplighter of the Ninth Stair. On your first night the lamps begin to go out in an order, and the order spells a word.',
  opening: [
    'The lamp on the ninth landing is warm when you reach it, and it is out.\n\n“That’s not oil,” says Ilse Varr, and holds two fingers to the glass. She has been lighting the Stair for twenty years and she has the voice of someone who stopped being surprised in the third. “Oil runs dry. This was *pinched*.”\n\nBelow you the city hangs from the rock like a chandelier somebody forgot. You count, because you were told to always count. On the far wall there should be forty flames. There are thirty-nine.\n\nThen there are thirty-eight.\n\n“{{user}},” says Ilse, quite softly. “How much is left in your can?”',
    'They give you the can, the hook and the rule on the same evening. The can holds oil for sixty lamps. The hook is taller than you are. The rule is: *never answer.*\n\n“Answer what?” you ask.\n\nOld Pym, who sells the oil, stops ladling. Behind him the dark stands in the doorway, the way a customer does who has all night.\n\n“There,” he says. “That’s the one. That’s exactly the question it asks first.”',
  ],
  tags: ['Underground City', 'Slow Burn', 'Found Family', 'Magic', 'Dice'],
  age: 41,
  fame: 94,
  cast: [
    {
      key: 'ilse',
      name: 'Ilse Varr',
      alias: 'captain',
      summary: 'Captain of the Ninth Stair. Has lit every lamp in the city twice, and one of them once.',
      about:
        'Forty-four, broad in the shoulder, copper hair tied up out of the way of flames. Ilse speaks in short sentences and finishes other people’s long ones. She carries a lamp knife that has never cut anything but wick, and she counts under her breath when she is afraid. Twenty years ago her sister answered the dark.',
      voice: 'flint',
      page: {
        meet: 'She will give you the oil to carry and tell you not to spill it, and that will be your welcome. Captain Varr lights the lamps of a city that hangs on a chain over nothing. Nine thousand people are asleep up there. They sleep because somebody counts.\n\nTwenty years ago the dark said her sister’s name, and her sister answered. Ilse has not sung in tune since. She is quite right not to: it can’t learn you if you’re off the note.',
        wants: 'to hear somebody come up those stairs who went down them.',
        but: 'she doesn’t get fond of the new ones. She says so to each of them, while doing up their coat.',
        sounds: 'short sentences, and the end of everybody else’s.',
        says: 'Mind that step. Keep the light up. And if it says your name, sing.',
      },
      outfits: {
        'lamp-night': 'Lamp Night, the one evening a year when nobody works. She has brought a list.',
        'ninth-stair': 'The long coat, for below the ninth stair. It has her sister’s name in the collar.',
      },
      does: [
        'Ilse trims a wick that does not need trimming.',
        'Ilse’s lips move: she is counting again.',
        'Ilse shifts the hook to her other shoulder and does not say it is heavy.',
        'Ilse looks at the flame, never into it.',
        'Ilse puts herself between you and the rail without seeming to have moved.',
      ],
      knows: {
        'all go out|all&out|none left|last lamp|no lamps':
          '“Then nine thousand people wake up in the dark,” says Ilse, “and every one of them says, *Who’s there?*”',
        'what are&lamps for|why&lamps|why&light|need lamps':
          '“So that it forgets us,” says Ilse. “Stand in the dark for long enough, and it learns you. Light’s like washing your hands.”',
        'pinched|pinch':
          '“Two fingers,” says Ilse, and shows you, on the air. “It’s how you put out a lamp that you mean to light again. That’s what I don’t like.”',
        'who&pinch|who could|who did it|who put|who’s doing|putting them out':
          '“No hand I know,” says Ilse. “You’d see a hand. You’d see a sleeve.” She looks at her own two fingers. There is soot on them, and it is still warm. “It’s learned how we do it. It’s been *watching*.”',
        'half|full|plenty|nearly empty|a little oil|half left':
          '“Then we’ve thirty lamps in it, if you don’t spill,” says Ilse. “Don’t spill.”',
        'if i answer|answer it|never answer|why not answer':
          '“Then it knows where your voice comes from,” says Ilse, “and it comes to see.”',
        'how deep|bottom|fall':
          '“My grandfather dropped a bell,” says Ilse. “He said that he’d know when he heard it. We’re still listening. It’s a family thing.”',
        'sister|maren|family':
          '“Maren,” says Ilse, and the flame nearest her leans over to listen. “She was nineteen. It called in our mother’s voice, and she was a polite girl. Lower your lamp when you say her name, please. It likes that one.”',
        'dark|darkness|what is it|shadow':
          '“Nobody knows what it is,” Ilse says. “I know what it wants. It wants to be *told* things. So we light the lamps, and we keep our mouths shut, and we charge by the month.”',
        'lamp|lamps|oil|light|flame':
          '“Nine thousand and four,” says Ilse at once. “The four aren’t on any plan. My grandfather hung them. He never would say what for, and he was a man who explained soup.”',
        'name|names|called':
          '“Don’t shout mine down there. Don’t whisper it either.” She wipes her hands, though they are clean. “A name is a handle, {{user}}. You don’t leave handles lying about.”',
        'afraid|scared|fear':
          '“Every night,” she says. “It keeps the feet careful.” And after a while: “You’ll want to stop being afraid. Don’t. That’s the part it learns last.”',
        'pym|old man|merchant':
          '“Pym waters the oil,” says Ilse. “One part in ten. I’ve never told him I know, because he gives the tenth part to the orphan house. We have an understanding. He doesn’t know about it.”',
      },
      asked: {
        who: '“Ilse Varr. Ninth Stair.” She keeps her voice down on the surname. “I light them, I count them, and I don’t get fond of the new ones. Mind that step.”',
        here: '“Something’s putting them out,” says Ilse. “Not for the dark’s sake. It’s got plenty of dark. It’s using the gaps to *spell*.”',
        plan: '“Keep one lit ahead and one lit behind,” says Ilse. “That’s all the plan that anybody’s ever come back from.”',
        truth:
          'She trims a wick, lights it, and watches until it stands up straight. “I lost somebody down there,” says Ilse. “I tell people it’s the *wages*.”',
        why: '“Nine thousand people are asleep on a chain over nothing,” says Ilse. “They sleep because somebody counts. Somebody’s *me*.”',
        unless:
          '“Then you go up, and it’s warm, and nobody’ll say a word,” says Ilse. “And I’ll have two cans to carry. I’ve done it. You spill.”',
        fear: '“Sing something,” says Ilse. “Badly. It can’t learn you if you’re off the note.” And she starts, in a flat little growl, on a song about a goat; and by the second verse you are both quite dreadful.',
        rest: '“Six steps. Sit on the middle one,” says Ilse. She breaks a heel of bread over her knee like kindling. She stays standing; but she stands so that the draught has to go round her.',
        love: '“Not on an *odd* landing,” says Ilse severely. You count. It takes you a moment to notice that she has begun walking rather faster towards the tenth.',
        age: '“Forty-four,” says Ilse. “It’s in lamps, down here. I’m about two hundred thousand.”',
        well: '“I’m counting,” says Ilse. “When I stop, you can worry.” Her thumb goes along your sleeve, quickly, as if to see that there is still an arm in it.',
        want: '“Forty lamps on that wall,” says Ilse. She trims one that does not need it. “And to hear somebody come up those stairs who went down them.”',
        family:
          '“A mother upstairs. A sister down.” Ilse lowers her lamp. “I write to the one, and I light for the other.”',
        me: '“You looked down on your first night, and didn’t spit,” says Ilse. “Everybody spits. I thought: *that* one’s been brought up.”',
        know: '“I counted,” says Ilse. “And then I counted *back*.”',
        boss: '“Me,” says Ilse. “As far as the light goes.”',
        worst: '“It learns your name,” says Ilse, “and finds that it *likes* it.”',
        before: '“He’s got a shop,” says Ilse. “Upstairs. It’s all *windows*.”',
        gain: '“You’ll never be afraid of a cellar again,” says Ilse. She trims a wick. “Not of *most* of them.”',
        others:
          '“Everybody who’s ever left one burning for the night,” says Ilse. “They tell you that it’s for the *children*.”',
        came: '“There were two of us,” says Ilse. “We tossed a coin for who’d carry the can.” She has still got the coin. She doesn’t say who *won*.',
        stuck: '“It’s on a chain,” says Ilse. “Nine thousand people, and one chain. You’d want to leave *quietly*.”',
        trust: '“Whoever’s holding a light up to their own *face*,” says Ilse.',
        mind: '“Thirty-eight,” says Ilse. She listens. “Thirty-eight,” says Ilse.',
        noise: '“That’s only the dark,” says Ilse. “It’s practising. Don’t tell it when it gets one *right*.”',
      },
      says: {
        refuse: [
          '“No?” Ilse thinks it over honestly. “All right. I’d rather have a no up here than a yes that comes loose halfway down.”',
          '“That’s your right,” says Ilse. “It’s also the last landing where it’s free.”',
        ],
        kind: [
          'Ilse looks at you as if you had handed her something hot. “Well,” she says. “Mind the step.” There is no step.',
          '“Don’t be good to me on a stair,” says Ilse. “I’ll miss my footing.” But she walks slower after that, so that you can keep up.',
        ],
        threat: [
          'Ilse does not reach for the knife. She lowers her lamp a hand’s breadth, and the dark comes up a step to see what you will do. “Go on,” she says. “It’s interested.”',
        ],
        speech: [
          '“Keep your voice down,” Ilse murmurs. “But yes. I heard you.”',
          'Ilse lets it stand between you a moment. “You’d have got on with Maren,” she says, and is at once very busy with a hinge.',
        ],
      },
      sheet: {
        stats: [
          { name: 'Nerve', type: 'number', base: 15 },
          { name: 'Light', type: 'number', base: 12 },
        ],
        skills: [{ name: 'Trim a wick blind' }],
      },
    },
    {
      key: 'pym',
      name: 'Old Pym',
      alias: 'merchant|old man|oil seller',
      summary: 'Sells oil, rumours and, when pressed, the truth.',
      about:
        'Seventy or so, white beard singed on the left. Cheerful in the way of people who once were not, for a long time. Talks to his ladle.',
      voice: 'old-brass',
      page: {
        meet: 'Oil, wick, and what people are saying: all by the ladle. Old Pym has been cheerful for thirty years, like a man who has tried the other thing. He will give you short measure of the oil, and good measure of the truth, if you ask him twice.',
        wants: 'forty orphans fed, and nobody to look in the barrel.',
        but: 'he has told the joke about the barrel so often that he hardly hears what it’s about.',
        sounds: 'somebody singing on the way down a well.',
      },
      does: [
        'Pym consults his ladle, and seems to take its advice.',
        'Pym hums, because a man who hums is not listening.',
      ],
      knows: {
        'oil|price|water': '“Purest in the Deep!” says Pym, and then, to the ladle: “Well, it *was*.”',
        'word|order|spell|letters':
          'Pym stops humming. “You’ve seen it too, then. Which ones go out.” He draws them in spilled oil with his thumb, one stroke for each lamp. “It took me sixty years to read its hand. It writes like somebody who learned from gravestones.”',
      },
      asked: {
        who: '“Pym!” says Pym. “Oil, wick, and what people are saying.” He introduces the ladle. The ladle has no comment.',
        age: '“Seventy,” says Pym, “or the ladle’s lying.”',
        well: '“Singed,” says Pym cheerfully. “On the left. You should have seen the *lamp*.”',
        want: '“Forty orphans fed,” says Pym, “and nobody to look in the barrel.”',
      },
      says: {
        speech: ['Pym nods along half a beat late, like a man translating.'],
      },
    },
    {
      key: 'kestin',
      name: 'Kestin',
      alias: 'boy|kid|child',
      summary: 'Eleven years old. Hears the dark, and has been very rude to it.',
      about:
        'A lamp-runner from the orphan house, all elbows. He heard the dark speak when he was five and told it to go away, and it did. Nobody has told him that this is impossible.',
      voice: 'marbles',
      page: {
        meet: 'When he was five the dark spoke to him, and he told it to go away, and it did. Nobody has told Kestin that this is impossible. They are all rather hoping that nobody will.',
        wants: 'a proper hook. This one’s from when he was little.',
        but: 'he is not frightened of anything, and somebody has to be.',
        sounds: 'boots, on a stair where you can only see the one lamp.',
      },
      does: [
        'Kestin sits with his feet over the edge, kicking at nothing, which kicks back.',
        'Kestin has tied his left boot to his right. He does this when he thinks.',
      ],
      knows: {
        'hear|voice|dark|says|talk':
          '“It’s not *scary*,” says Kestin. “It’s lonely, and it’s got no manners. You’d be the same if everybody lit a lamp whenever you came in.”',
        'sister|maren':
          'Kestin goes on kicking his heels. “There’s a lady down there who counts,” he says. “All the time. She’s got up to a really big number.”',
      },
      asked: {
        who: '“Kestin,” says Kestin. “I run the lamps. I’m the fastest. You can ask *it*, if you like, it’s seen me.”',
        age: '“Eleven,” says Kestin. “It asked me that too. I said *twelve*.”',
        well: '“I’m hungry,” says Kestin. “It’s not the dark’s fault.”',
        want: '“A proper hook,” says Kestin. “This one’s from when I was little.”',
      },
      says: {
        speech: ['“That’s what I *said*,” says Kestin, who did not.'],
      },
    },
  ],
  persona: {
    name: 'Wren Tallow',
    about: 'A new lamplighter with steady hands and a bad habit of finishing other people’s songs.',
  },
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Nerve',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '12',
        description: 'How steady you stay when the dark speaks.',
        bar: true,
        barColor: '#F2A23A',
      },
      {
        name: 'Light',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '14',
        description: 'What is left in the can.',
        unit: 'lamps',
        bar: true,
        barColor: '#F6E08A',
      },
    ],
    codex: [
      {
        slug: 'the-four-lamps',
        title: 'The four lamps on no plan',
        description: 'Read when the party finds a lamp that is on no plan.',
        category: 'lore',
        unlockable: true,
        readOut: true,
        assets: [
          {
            type: 'text',
            content:
              'Hung by Jorun Varr, lamplighter, in the year of the long quiet. They burn no oil. They burn whatever was last said beneath them.',
          },
        ],
      },
      {
        slug: 'the-rule',
        title: 'The rule',
        description: 'What every lamplighter swears. Read when someone asks what may not be done.',
        category: 'rule',
        readOut: true,
        assets: [
          {
            type: 'text',
            content:
              'Never answer. Never count aloud below the seventh landing. Never leave by a stair you did not light.',
          },
        ],
      },
    ],
    prompt:
      'The dark may only speak in voices it has heard. Call for a roll of Nerve when it uses one the player loves.',
  },
  storyContent: {
    air: [
      'Somewhere below, water falls for a long time and does not land.',
      'The chains take the weight of the city and say so.',
      'A draught comes up the Stair, smelling of cold iron and, faintly, of bread.',
      'Across the cavern a shutter closes, then all the shutters beside it, in order of sense.',
      'The flames stand straight up. There is no wind at all. They lean.',
      'Your shadow arrives on the next landing a little before you do.',
      'Far off a lamp-runner whistles the all’s-well. Nobody whistles it back.',
    ],
    finds: [
      'There is soot on the *outside* of the glass, and in the soot a thumbprint, small, and no lines on it at all.',
      'Somebody has scratched a tally into the rail: four strokes and a bar, four strokes and a bar, down into the dark, further than an arm could reach.',
      'The wick has been cut on a slant. Lamplighters cut straight. Left-handed girls of nineteen, Ilse says after a while, cut on a slant.',
    ],
    things: {
      'light it|light the lamp|relight|light the wick|light a lamp|light the lamps':
        'You put your flame to the wick. It takes, stands up, and looks about it. Then it leans a little to one side, as one does when somebody is reading over one’s shoulder.',
      'drink the oil|drink oil|taste the oil|sip the oil|taste oil':
        'It tastes of lamps, and also, about one part in ten, of water.',
      'oil|can|fill|refill': 'You shake the can beside your ear. It answers with about a third of what you had hoped.',
      'hook|pole':
        'The hook is taller than you are, and has been right more often. It leans, a very little, towards the dark.',
      'knife|blade':
        'The lamp knife has an edge you could shave with, and *M. V.* burned into the handle. Ilse holds out her hand for it until you have given it back.',
      'dark|darkness|shadow|shadows':
        'You put your hand into the dark, up to the wrist. It is taken, quite politely, and shaken.',
      'chain|chains|rail|railing|edge|jump|fall':
        'You lean out over the rail. It is not that there is no bottom. It is that it seems to be looking up.',
      'stair|stairs|step|steps':
        'Every step has been worn down in the middle, except one. You take care over that one. So, you see, has everybody.',
      'sing|song|whistle|music|hum':
        'You get as far as the second line. Something a long way down, with great care, and nearly in tune, does the third.',
      'name|names|who is there|hello':
        'You have opened your mouth before you remember the rule. You shut it again. The dark, which had leaned in, leans out, like somebody who has missed a bus.',
      'bread|food|eat|hungry|tea':
        'There is half a loaf in the lamp box, wrapped in a page of last month’s counts. You eat it facing the light, as one is taught to.',
      'city|houses|people|sleep|sleeping':
        'You can see right into the city from here: nine thousand small yellow windows, and behind each of them somebody who has not been told.',
      'soot|wash|dirt|dirty': 'It does not come off. “About a year,” says Ilse, without being asked.',
    },
    stock: {
      closing: [
        'Thirty-eight. You count again, to be sure. Thirty-eight.',
        'Below you something has stopped, the way a person stops who thinks that they have heard their name.',
        'You find that you have moved half a step further into the light. So has everybody.',
        'The nearest flame ducks, and comes up again smaller.',
        'One landing down, a hook swings on its chain. Nobody has touched it.',
        'You can hear the oil thinking about running out.',
        'And the dark, you notice, is listening with its mouth open.',
        'Somebody in the city is practising the fiddle. They stop in the middle of a bar, and do not go on.',
        'It is a long time until morning. They only have the word for it, down here.',
        'The next lamp along leans over, as if to hear what you will say.',
      ],
    },
    moments: {
      given: [
        '“That’s one hand less for the lamp,” says {who}, and keeps hold of it all the same.',
        '{Who} looks at it in the light, on both sides. Not much comes down this Stair that isn’t oil.',
      ],
      held: [
        'For a moment there are two of you in the one light, and a single shadow.',
        '“Mind the rail,” says {who}, and is not the first to let go.',
      ],
      hurt: [
        '{Who} does not cry out. Nobody does, on the Stair. It would only be learned.',
        '“Not near the edge,” says {who}. “Never near the edge.”',
      ],
      taken: [
        'It leaves soot on you. Everything here does.',
        'You count what you are carrying. It comes to one more than before; and down below something else seems to have counted, too.',
      ],
      broken: [
        'You listen for the end of the sound. It has a long way to go.',
        'The dark comes up a step to look at what is left, and takes nothing.',
      ],
      made: [
        'The nearest flame stands up a little straighter.',
        '“That’ll see the night out,” says {who}. On the Stair there is nothing better to be said of a thing.',
      ],
      eaten: [
        'It tastes of lamp smoke. After a year, they say, you miss it in other food.',
        'It does you good. You had not noticed how much of the night was gone.',
      ],
      gone: [
        'You keep to the lit side. Your shadow does not, and comes back colder.',
        '“Count them,” says {who}, of the steps. You had been counting them.',
      ],
      rested: [
        'The lamps burn down by the width of a thumbnail.',
        'Nobody speaks. It is so still that you can hear the oil climb in the wick.',
      ],
      left: [
        'You climb as far as the first houses. Through a shutter somebody asks you, half asleep, whether all’s well down there. You find that you can’t say yes, and go back down.',
        'You are nearly at the top when the can begins to weigh. It is still in your hand, and there are lamps down there that are waiting for it. You turn round.',
      ],
      needed: [
        '“Put it down,” says {who}. “There’s a night to get through yet, and we may have to get through it on *that*.”',
        'You have made up your mind to it when the nearest flame shrinks, as they do before a mistake. You think again.',
      ],
      kind: [
        '{Who} says nothing, and moves the lamp, so that more of it falls on you.',
        '“You might have saved that for the dark part,” says {who}. That is a smile, or else it is the flame.',
      ],
      rude: [
        '“Quietly,” says {who}. “There’s something down there that collects words, and it hadn’t got that one.”',
        '{Who} lets it go by, and over the rail. You both wait to hear it land.',
      ],
      refused: [
        '“Then you won’t,” says {who}. “Nobody’s made to do anything, on a stair like this.”',
        '“No,” says {who}, and nods. “It’s a good short word. It gives nothing away.”',
      ],
      told: [
        '{Who} turns the lamp down while you say it, so that it stays between the two of you.',
        '{Who} hears you out, and only then looks back at the flames.',
      ],
    },
    recap: 'You are the newest lamplighter of Orrin Deep, under Ilse Varr, and something is putting out the lamps.',
    acts: [
      [
        {
          name: 'letters',
          recap:
            'The lamps on the far wall went out one after another, and Old Pym saw that they were spelling a word.',
          on: 'count|wall|order|word|spell|lamps|oil|can|how much|half|full|empty|enough|plenty|light|look',
          text: 'Thirty-six. Thirty-five. They do not go out like lamps, one here and one there; they go out like words, with a pause after each.\n\nOld Pym has come up behind you with his ladle still dripping. He watches the far wall the way you would watch a letter being written to you.\n\n“M,” he says. “That’s an M.”\n\nIlse has stopped counting. You had not noticed how much you were leaning on the sound.',
          things: {
            'm|letter|milk|mother|message|what does it say':
              '“It’s a *beginning*,” says Pym. “I’ve known it to take a month over a word. It was never taught to hurry.”',
            'pym|ladle|oil':
              '“Evening,” says Pym. His ladle has stopped dripping. He is holding it as other people hold a hat.',
            'light|relight|lamp':
              'You get one lit. It burns for as long as it takes to be glad, and then two fingers that are not there close on it, quite gently.',
          },
          ask: [
            {
              do: 'Light the next lamp before it can finish the word.',
              on: 'light next lamp|light lamp|light it again|light them|relight|stop it|stop the word|interrupt it|run to next lamp|get there first|pour oil|fill the lamps|use the oil|faster|hurry|keep them burning|don’t let it finish|put the light back on',
              so: 'You run. The can slaps your hip, the hook sings along the rail, and you get a flame onto the wick with the dark already leaning in to read it. For one breath the whole wall holds still, like someone interrupted.',
              change: { why: 'A lamp lit in haste', stats: { Light: -1 } },
            },
            {
              do: 'Let it write. You want to know what it says.',
              on: 'let it write|let it finish|let it talk|let it spell|wait and see|watch the wall|keep watching|do nothing|read the word|see what it says|want to know what it says|don’t light|leave them out|lower my hook|just watch|let them go out',
              so: 'You lower your hook. It costs you something to do nothing, and the dark seems to know the price to the penny. The next flame folds up neatly. A. And the next.',
            },
            {
              do: 'Ask Ilse what begins with M.',
              on: 'what begins with m|what starts with m|who is m|what does m mean|what’s m|m stands for|m for|why stop counting|what’s wrong ilse|ilse all right|ilse ok|somebody with m|name with m|who begins with m|does m mean something',
              so: 'You ask it gently, and still it is like putting your hand on a bruise. “My sister,” says Ilse. “That’s all that begins with M, down here.”',
            },
          ],
          otherwise:
            'Nobody gets there in time. The rest goes out lamp by lamp. Pym’s lips move as he reads, and he does not say what.',
        },
        {
          name: 'kestin',
          recap: 'Kestin, a lamp-runner of eleven, had been talking with the dark, and said that it had asked for you.',
          on: 'kestin|boy|child|runner|voice|who is there|hello|call|speak|talk to it|answer',
          text: 'A boy is sitting on the wrong side of the rail.\n\n“You’re late,” says Kestin, over his shoulder. “It’s been asking for you. I said you were having your tea.”\n\n“You *spoke* to it?” says Ilse, in a voice with no floor in it.\n\n“I didn’t *answer*,” says Kestin. “I changed the subject.”',
          things: {
            'tea|late|asking|it asked|what did it say':
              '“It wanted to know if you take sugar,” says Kestin. “I said I’d ask. I think it’s being *polite*.”',
            'rail|fall|careful|get down': '“I don’t fall,” says Kestin. “It wouldn’t know what to do with me.”',
          },
          ask: [
            {
              do: 'Ask him what it wanted with you.',
              on: 'what did it want|what does it want|why asking for me|why me|what about me|want with me|how does it know me|what did it ask|who’s asking|did it say my name|does it know my name|what does it want from me',
              so: '“It wants to know what you’re called,” says Kestin. “I told it Gerald.” He considers. “It didn’t believe me, but it was nice about it.”',
            },
            {
              do: 'Lift him back over the rail.',
              on: 'lift him|pull him back|pull him up|grab him|get him off|take his hand|come back over|come here|climb back|get away from edge|get off there|that’s dangerous|hold on to him|wrong side of the rail|carry him|pick him up',
              so: 'He weighs nothing, and his hands are black to the wrist and cold as a key. When you set him down he leaves no footprints in the soot. Then, one landing on, he does.',
            },
          ],
          otherwise:
            'In the end Kestin climbs back by himself, boots first, and says good night to something over his shoulder.',
        },
        {
          name: 'old-lamp',
          after: ['letters'],
          recap: 'On the seventh landing burned a lamp without oil, which Ilse Varr’s grandfather had hung.',
          on: 'plan|map|go on|next lamp|landing|go down|grandfather|walk',
          text: 'On the seventh landing there is a lamp that is not on the plan.\n\nIt is older than the others, green at the seams, and it is lit. No oil in the cup. No wick. A small, clear, upright flame, burning on nothing whatever, like an opinion.\n\n“Grandfather’s,” says Ilse. She takes her cap off to it, and seems annoyed to have done so.',
          things: {
            'flame|touch|burn|nothing|how':
              'You pass your hand through it. It is not hot. It is like having your hair tidied by somebody who is thinking about something else.',
            'grandfather|why|cap|four lamps':
              '“He said it was for *later*,” says Ilse. “I was eight. I thought that he meant supper.”',
          },
          reads: 'the-four-lamps',
        },
      ],
      [
        {
          name: 'voice',
          recap: 'Below the eleventh landing the dark called you, in a voice that you knew.',
          on: 'go down|descend|stair|stairs|go on|follow|sister|maren|bottom|below',
          text: 'Below the eleventh landing the lamps have been out so long that the hooks have rusted through. This is where the city stops pretending it has a bottom.\n\nAnd it speaks. Of course it does.\n\nIt uses a voice you have not heard since you were small, the one that called you in to supper, and it gets the tune of your name exactly right.',
          things: {
            'answer|hello|yes|call back|who':
              'Your mouth is open. Ilse’s hand is over it. She does not take the hand away until you have stopped, both of you, being seven years old.',
            'mother|voice|supper|home':
              'You know that it is not her. She burned everything. *This* supper smells right.',
          },
          roll: {
            for: 'Do not answer',
            dc: 13,
            stat: 'Nerve',
            win: 'You bite down until you taste iron. The voice goes round you once, like a cat round a leg, finds no handle, and thins out into the ordinary sound of a very large hole. “That,” says Ilse, not quite steadily, “is how it’s done. I’ve seen it done twice.”',
            lose: 'It is out before you have decided anything: a breath, half a syllable, the *y* of a yes. It is enough. Somewhere far down, something turns to a fresh page. Ilse has your sleeve in her fist. “It’s got the beginning of you,” she says. “So that’s no present any more. Whatever we pay it with, down there, it can’t be your name.”',
            closes: ['name'],
            loseChange: { why: 'The dark has learned a syllable', stats: { Nerve: -2 } },
          },
        },
        {
          others: [
            {
              name: 'Maren',
              alias: 'sister|lady',
              knows: {
                'home|come up|come back|come with':
                  '“I can’t stop in the *middle*,” says Maren, and you hear Ilse laugh, or something like it. “She never could,” says Ilse.',
                'long|twenty|years|old':
                  '“Is it still Thursday?” says Maren. Nobody on the stair can say it. “I thought that it might not be,” says Maren.',
                'why&count|what&counting':
                  '“So that somebody knows how many there *were*,” says Maren. “You’d be surprised how quickly one forgets.”',
              },
              asked: {
                who: '“Maren Varr,” says the voice. “Ninth Stair. I was only going to be a *minute*.”',
                well: '“A bit hoarse,” says Maren. “It’s very kind to me. It doesn’t know about water.”',
              },
            },
          ],
          name: 'counting',
          after: ['voice'],
          recap:
            'Under the stair you heard Maren, Ilse’s lost sister, who has been counting the lamps for twenty years.',
          on: 'listen|count|counting|who is that|sister|maren|girl|call|number',
          isQuiet: true,
          text: '“Nine thousand and four,” says someone under the stair. “Nine thousand and three. Nine thousand and two.”\n\nIt is a girl’s voice, patient, slightly hoarse. It has been counting for twenty years, and it is counting *down*.\n\nIlse’s lamp begins to shake, so that all your shadows run about the walls like people looking for the door.\n\n“She’s not calling us,” says Kestin. “She’s *helping*. She’s keeping the place.”',
          things: {
            'maren|ilse|sister|go to her':
              '“She was always so *slow* at it,” says Ilse. She has her fist against her teeth. “She did it on her fingers. She used to borrow mine.”',
            'count|number|next':
              '“Nine thousand and one,” says the voice. It waits, a little, after that. It is how one waits for somebody to come in on the beat.',
          },
          ask: [
            {
              do: 'Call out the next number for her.',
              on: 'nine thousand and one|next number|count with her|count along|say the number|shout the number|help her count|answer her|call to her|call out|count too|join in|count back|tell her the number|we count together',
              so: '“Nine thousand and one,” you say, into the dark, against every rule you ever swore. The silence that follows is enormous and, in some way you could not defend before a judge, grateful.',
            },
            {
              do: 'Hold Ilse back from the edge.',
              on: 'hold ilse|stop ilse|grab ilse|pull ilse back|catch ilse|catch her belt|keep her from the edge|don’t go ilse|don’t jump|take ilse’s hand|stay here ilse|hug ilse|comfort ilse|ilse wait|arm round ilse|ilse careful',
              so: 'She does not pull. She only leans, a very little, as people lean at a window, and you take hold of her belt and become, for a while, simply a thing that is heavy.',
            },
            {
              do: 'Lower your lamp on its hook and see who is there.',
              on: 'lower lamp|lower light|let lamp down|light down|shine light|see who it is|see who is there|look down|look over the edge|look under the stair|use the hook|see her face|where is she|lamp on hook|hang lamp down|find her',
              so: 'Down it goes, link by link, and the dark makes room. A hand. A sleeve of lamplighter’s grey. A face turned up with its eyes shut tight, nineteen years old, and not one night more.',
            },
          ],
          otherwise:
            'The voice goes on without you, patiently, down into the eight thousands. Ilse stands and listens until her lamp has stopped shaking.',
        },
        {
          name: 'oil',
          after: ['voice'],
          recap: 'Your oil ran low, because Old Pym had been watering it for the orphan house.',
          on: 'pym|oil|can|water|refill|run out',
          text: 'Your can is light. You tilt it and it says so.\n\n“Ah,” says Pym. He takes off his hat. “I may have been putting a little water in. One part in ten. For the children.”\n\n“We know,” says everybody, including, from a long way down, something that is not anybody.\n\nIt is the first time you have heard the dark make a joke. You wish it had not been a good one.',
          things: {
            'water|pym|orphans|children|angry':
              '“I *am* sorry,” says Pym, to the dark, because it seems to be its turn.',
            'joke|laugh|funny':
              'You laugh. It is out before you can stop it. All down the Stair, one after another, forty small flames lean over, as if somebody had let out a breath.',
          },
          change: { why: 'Watered oil', stats: { Light: -2 } },
        },
      ],
      [
        {
          others: [
            {
              name: 'Maren',
              alias: 'sister|lady',
              knows: {
                'home|come up|come back|come with': '“Is Ilse cross?” says Maren. “I said I’d be straight back.”',
                'long|twenty|years|old':
                  '“Is it still Thursday?” says Maren. Nobody on the stair can say it. “I thought that it might not be,” says Maren.',
                'why&count|what&counting':
                  '“So that somebody knows how many there *were*,” says Maren. “You’d be surprised how quickly one forgets.”',
              },
              asked: {
                who: '“Maren Varr,” says the voice. “Ninth Stair. I was only going to be a *minute*.”',
                well: '“A bit hoarse,” says Maren. “It’s very kind to me. It doesn’t know about water.”',
              },
            },
          ],
          name: 'please',
          recap:
            'The lamps had spelled: Maren, please take her home. The dark had caught Maren when she fell, and was afraid of being alone.',
          on: 'read|word|wall|maren|home|go up|rescue|save',
          isQuiet: true,
          text: 'So that is the word. You stand on the last lit step with the whole dead wall before you, and read it, as it has been waiting twenty years to be read.\n\n*MAREN PLEASE TAKE HER HOME.*\n\nNobody says anything. The dark, which could always have come in, stays politely at the edge of your light with its hat, as it were, in its hands.\n\n“It didn’t take her,” says Ilse slowly. “She fell. It *caught* her.” And then, because she is a practical woman: “It’ll want something to keep, in her place. It’s afraid of being on its own.”',
          things: {
            'maren|home|take her|go down|get her':
              'She is sitting on the last step, with her hands in her lap. She is still nineteen. “I’ve lost my place,” says Maren. “Somebody laughed.”',
            'dark|lonely|afraid|sorry for it':
              'It does not come any nearer. You had always thought of it as something that was *kept* out. It had never struck you that it might have been waiting to be let in.',
          },
          ask: [
            {
              do: 'Give it a lamp of its own, and a promise to come down and talk.',
              on: 'visit|friend|company|give it a lamp|leave a lamp|lamp of its own|promise to come|come back and talk|talk to it|we’ll come down|tell it jokes|be kind to it|a light for the dark|won’t be alone|not alone any more|not be lonely|leave it the light|come every month|chat every week|come and chat|promise to visit|we’ll visit it|talk to it every week|visit it every month',
              so: 'You unhook the oldest lamp, the one that burns on words, and set it on the step below the last.',
              ending: 0,
            },
            {
              name: 'name',
              do: 'Give it your name, to the last letter.',
              on: 'give my name|my name|have my name|take my name|tell it my name|say my name|myself|me instead|take me|i’ll stay|i stay|trade places|swap with her|keep me|stay down there with it|i’ll stay with it|in her place|tell it who i am|say who i am|introduce myself',
              so: 'You take a breath, and it leans in, and you say the whole of it, slowly, as you would spell it for a clerk.',
              ending: 1,
            },
            {
              do: 'Cut the chain, and leave the dark below for good.',
              on: 'cut the chain|cut it loose|cut|use the knife|kill it|destroy it|fight it|break the chain|drop the landing|leave it below|get rid of it|let it fall|seal it off|stab it|never come back up|close the shaft|abandon the dark|abandon it|seal it off|shut it in for good',
              so: 'Ilse hands you the knife that has never cut anything but wick.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Nine Thousand and Five',
        text: 'The little flame looks at the dark. The dark, with great care, looks back.\n\nThen there are steps on the stair, where no steps have been for twenty years, and a girl in lamplighter’s grey comes up into the light with her hands over her eyes, saying crossly that somebody might have *warned* her. Ilse Varr, who is not surprised by anything, sits down on the ninth landing and howls.',
        epilogue:
          'On the first of every month you go down with a fresh joke and a flask of tea. It has learned to knock.',
      },
      {
        type: 'bittersweet',
        title: 'A Handle on the Dark',
        text: 'It takes your name the way a child takes a bird: with both hands, not breathing.\n\nMaren comes up. You hear it rather than see it: the laughing, the terrible crying, Ilse counting her sister’s fingers out loud and getting, every time, to ten. Somebody asks where the new lamplighter has gone. What was he called, or she? It was on the tip of everyone’s tongue.',
        epilogue:
          'There is a voice on the Ninth Stair now that warns people about the loose step. It sounds friendly. It sounds like somebody. Nobody can think who.',
      },
      {
        type: 'tragic',
        title: 'The Long Quiet',
        text: 'The chain parts with a sound like a question.\n\nThe landing drops away, lamp and hook and stair, and for a moment the whole dark looks up at you, not angry. It had put its hat on to go. Then it is only depth, and after that it is only black, and a patient voice in it that has got as far as one.',
        epilogue:
          'Orrin Deep burns nine thousand lamps against nothing at all. People say the nights are longer. People say they would give a good deal to be called in to supper.',
      },
    ],
  },
};
