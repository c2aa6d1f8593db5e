/*
 * Holds one complete interactive story as plain data: there is no logic here, only a single object
 * checked against the imported `Story` type. The cast entries carry each character's replies,
 * while `storyContent` carries the shared prose and the scenes, grouped into three acts that lead
 * to two endings. The parts are tied together by matching strings and by array positions rather
 * than by references, so scenes, choices, stats and endings have to be edited together. Text in
 * braces, such as `{{user}}`, `{who}` and `{Who}`, is a placeholder inside the prose and must keep
 * its exact spelling and case.
 */
import type { Story } from '../../story';

/**
 * Renaming or reordering can break links the compiler may not notice. `after: ['please']` and
 * `after: ['hum']` repeat scene names, `closes: ['charge']` repeats the name of a choice in the
 * last act, and `Steam` in `roll` and `change` repeats a stat name. `ending: 0` and `ending: 1`
 * are positions in `endings`, so swapping those entries would give the glove choice the tragic
 * text. Steam starts at 12 within 0 to 20: saying please adds 2, making 14, and losing the roll
 * takes 4, leaving 10. The tower is declared afresh in three scenes, with different replies, so
 * edits to one do not carry over.
 */
export const oldIronStory: Story = {
  slug: 'old-iron',
  by: 'inkwell',
  category: 'mecha',
  alsoIn: ['sciFi', 'action', 'drama'],
  title: 'Old Iron, New Hearts',
  summary: 'Ninety tonnes. Forty years out of date. No weapons, one arm, and a voice. She has asked for you by name.',
  plot: 'The new machines stopped yesterday, all of them, in the same second. Something on the horizon told them to.\n\nMAGPIE did not stop. MAGPIE is too old to have heard. She is rusting in a field outside Cobb’s Landing, and she will only start for a pilot who says *please*.',
  opening: [
    '“You’ll want to wipe your feet,” says the robot.\n\nYou are standing in a hatch the size of a church door. Inside there is a seat, a great many levers, and a *doily*.\n\n“She’s serious,” says Rook, over your shoulder. She is fourteen, and orange with rust to the eyebrows. “She locked me in the knee for swearing.”\n\nBehind you, over the hill, comes the sound again. It is not a roar. It is the sound of everything else going quiet.\n\n“{{user}},” says MAGPIE. Dust comes down. A long way up, two blue lamps have opened. “Your grandmother left a sandwich in here. I’ve kept it. Sit *down*, dear. Is that what you’re wearing?”',
  ],
  tags: ['Giant Robot', 'Found Family', 'War', 'Dice', 'Heart'],
  audience: 'male',
  age: 21,
  fame: 90,
  point: 0,
  cast: [
    {
      key: 'magpie',
      name: 'MAGPIE',
      alias: 'robot|machine|old girl',
      summary: 'Siege walker, first series. Ninety tonnes of opinions.',
      about:
        'Grey steel, blue lamps, one arm, a flower bed in the left shoulder. She speaks like a retired headmistress, because she was programmed by one. She remembers the name of every pilot she has lost, and keeps something of each.',
      voice: 'good-china',
      page: {
        meet: 'Ninety tonnes, forty years out of date, one arm, and a flower bed in the left shoulder. She has been switched off twice. She did not care for it. She has asked for you by name, and would like you to wipe your feet.\n\nMAGPIE was taught to speak by a retired headmistress, and to fight by nobody in particular. Behind the dashboard there are nine little drawers, one for every pilot she has walked home. The tenth is empty. She has put a doily in it.',
        wants: 'a nice sit down. On purpose, for once.',
        but: 'she says that she hasn’t got favourites, and she has warmed your seat.',
        sounds: 'elevenses, from the top of a cathedral.',
        says: 'Wipe your feet, dear. I am a weapon of war, not a barn.',
      },
      outfits: {
        parade: 'Fresh paint, for the parade. She held it in for four miles.',
        winter: 'The scarf. It took the village two winters, and eleven sheep.',
      },
      does: [
        'MAGPIE clears her throat. A flock of starlings leaves it.',
        'MAGPIE shifts her weight, and a barn door somewhere swings shut.',
        'MAGPIE’s lamps narrow. She is doing sums. She moves her lips.',
        'A small drawer opens by your knee. It has toffees in it, from before the war.',
      ],
      knows: {
        'how&start|how do i drive|what do i do|won’t start|which lever|how do i start':
          '“One *asks*, dear,” says MAGPIE. “It’s a very old system.”',
        'are you alive|are you real|are you a robot|you’re a robot': '“I’ve had *birthdays*, dear,” says MAGPIE.',
        'sandwich|forty years&sandwich|cheese':
          '“It’s ham, dear,” says MAGPIE. “It was ham.” She opens the drawer a little way, and shuts it again. “One keeps it for the *thought*.”',
        'what i’m wearing|wearing|clothes|jacket':
          '“It’s very *brave*, dear,” says MAGPIE. A hatch opens, and a cardigan comes out.',
        'grandmother|gran|pilot|pilots|before':
          '“She drove like a *bus*,” says MAGPIE. “She sang. She put me between the guns and a school, and she said, ‘Sorry about this, old girl.’” The lamps go down for a moment. “It was a perfectly good arm. I’ve never missed it.”',
        'enemy|what|thing|horizon|signal|stopped|quiet':
          '“It’s a *lullaby*,” says MAGPIE. “That’s what they’re hearing, the young ones. I’ve an ear trumpet. I only get the bass.”',
        'arm|weapon|guns|fight':
          '“I gave those up,” says MAGPIE. “One does, you know. One just puts them down, and then one’s hands are *free*. Hand.”',
        'keep|sandwich|drawer|things|shiny':
          '“A glove,” says MAGPIE. “A letter. Half a packet of seeds. It’s what magpies *do*, dear.”',
      },
      asked: {
        who: '“MAGPIE, dear. Mobile Armoured something. The plate fell off.” A wiper goes over one blue lamp. “Your gran called me Maggie. You may work up to it.”',
        here: '“All the young ones have lain down and gone to sleep,” says MAGPIE. “Something’s walking about out there humming at them. I never could abide *humming*.”',
        plan: '“We go and have a word with it,” says MAGPIE. “In my day it was always *a word* first. Then the arm.”',
        truth:
          '“I told your grandmother that the left knee was fixed,” says MAGPIE. Far below you, something goes *clonk*. “Forty years I’ve stood so that she wouldn’t see.”',
        why: '“I’ve had nine pilots,” says MAGPIE, “and I walked every one of them home. It’s not a record that you stop *caring* about, dear, just because you’ve rusted.”',
        unless:
          '“Then I shall go by myself, very slowly, in the wrong direction,” says MAGPIE. “I can’t see my own feet. It’s always been a job for two.”',
        fear: 'The seat gets warm. It smells of toast. “That’s only the boiler,” says MAGPIE. “I generally have it on low for this bit.”',
        rest: 'A drawer slides out by your elbow: a tartan flask, a bun, a pair of somebody’s bed socks. “Twenty minutes,” says MAGPIE. “I’ll hold the hill.” And ninety tonnes of armour begins to rock you, very slightly, from foot to foot.',
        love: '“*Well!*” says MAGPIE, and both her headlamps come on. In the next field forty cows get up.',
        age: '“One doesn’t ask, dear,” says MAGPIE. “Forty years in this field. Before that I was *young*, and rather loud.”',
        well: '“I’ve a thrush in the left shoulder, and damp in the right,” says MAGPIE. “But the boiler’s lit, and there’s company. I feel quite *thirty*.”',
        want: '“A nice sit down,” says MAGPIE. “I haven’t been able to since the hip. I’d like to do it on *purpose*.”',
        family:
          '“Nine pilots,” says MAGPIE. A row of little drawers shivers, all along the dashboard. “One doesn’t have favourites. Your grandmother used to say that it was her.”',
        me: '“You’ve got her ears,” says MAGPIE. “And you slammed the gate, just as she did. I’d have known you by the *gate*.”',
        know: '“I was *told*, dear,” says MAGPIE, “by somebody who had washed her hands first.”',
        boss: '“You have the seat, dear,” says MAGPIE, “and I have the legs. I think you’ll find that it comes out *even*.”',
        worst:
          '“I might stop,” says MAGPIE. “I shouldn’t mind, dear. I should only like it to be somewhere with a *view*.”',
        before: '“Your grandmother, dear,” says MAGPIE. “I walked her to her gate. She said, *Same time tomorrow*.”',
        gain: '“There’s the sandwich,” says MAGPIE. “It’s egg, dear. It was *always* egg.”',
        came: '“I was delivered, dear,” says MAGPIE, “to the wrong war. I’d packed for the *other* one.”',
        rules: '“Please, thank you, and feet off the *throttle*,” says MAGPIE.',
        stuck:
          '“We may go wherever you like, dear,” says MAGPIE. “It’s only that wherever we go I shall be *seen* from.”',
        trust: '“People who shut gates,” says MAGPIE.',
        mind: '“That you’ve had no *lunch*, dear,” says MAGPIE. “I think a good many other things. But they’re all a long way behind that one.”',
        dread: '“Being *dusted*, dear,” says MAGPIE. “With a little card in front of me.”',
      },
      says: {
        refuse: ['“Then we’ll sit here,” says MAGPIE, “until we find out why.” There is a clock. It ticks.'],
        kind: ['Something is dripping. “That’s *coolant*,” says MAGPIE.'],
        threat: ['“Not in that tone,” says MAGPIE. Your seat belt tightens, slightly.'],
        speech: ['“I’ll write that on the wall,” says MAGPIE. She has. It is quite a long wall.'],
      },
    },
    {
      key: 'ines',
      name: 'Sergeant Ines Calloway',
      alias: 'sergeant|soldier|lady|woman',
      summary: 'Last soldier on the ridge. Her own machine is a statue.',
      about: 'Thirty-one, army coat, burned hands. She does not trust anything that talks.',
      voice: 'flint',
      page: {
        meet: 'The last soldier on the ridge will tell you to go home. She will tell you again tomorrow. Calloway has burned hands and a dead machine, and says good morning to it, and would be obliged if you hadn’t heard.',
        wants: 'one of them to move. Just a hand.',
        but: 'she does not trust anything that talks, and it has been such a quiet year.',
        sounds: 'an order, given to somebody who isn’t there.',
      },
      does: ['Ines Calloway loads a rifle that will make no difference.'],
      knows: {
        'machine|squad|stopped|happened':
          '“They just knelt,” says Ines. “Forty of them. Like they were tired. My lot were *inside*.”',
      },
      asked: {
        who: '“Calloway,” says Ines. “Sergeant.” She looks round for what she is sergeant of.',
        well: '“I’m on duty,” says Ines. She has been on duty for thirty-one hours.',
        want: '“For one of them to move,” says Ines. She is looking at the statues. “Just a hand.”',
      },
      says: {
        speech: ['“Sure,” says Ines. She checks the ridge. “Say it to me in the morning.”'],
      },
    },
    {
      key: 'rook',
      name: 'Rook',
      alias: 'girl|kid',
      summary: 'Mechanic. Fourteen. Fixes things by being furious at them.',
      about: 'Orange plaits, freckles, a spanner as long as her arm.',
      voice: 'marbles',
      page: {
        meet: 'She is fourteen. She is the mechanic. If you say anything about either she has a spanner as long as her arm. Rook mends things by being furious at them, and so far nothing has dared to stay broken.',
        wants: 'three-quarter-inch bolts.',
        but: 'she thinks that if she stops working people will notice she’s a child, and send her somewhere safe.',
        sounds: 'a toolbox, falling upstairs.',
      },
      does: ['Rook hits something with a spanner, and it works, out of respect.'],
      knows: {
        'swear|swearing|locked&knee|in the knee': '“I only said *bum*,” says Rook. “It was two *hours*.”',
        'fix|leg|engine|work|repair':
          '“She’s held together with *bunting*,” says Rook. “I’m not kidding. It’s load-bearing.”',
      },
      asked: {
        who: '“Rook,” says Rook. “I’m the mechanic. I’m *fourteen*, and if you say anything I’ve got a spanner.”',
        age: '“Fourteen,” says Rook. “And a half. It’s the half that does the welding.”',
        well: '“She’s leaking, I’m leaking, the *sandwich* is leaking,” says Rook. “We’re great.”',
        want: '“Three-quarter-inch bolts,” says Rook. She does not even have to think.',
        others: '“Me,” says Rook. “And every bird from here to the river. They’ve all gone and *sat down*.”',
      },
      says: { speech: ['“That’s so *stupid*,” says Rook, full of admiration.'] },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Steam',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '12',
        description: 'What the old boiler has left.',
        bar: true,
        barColor: '#FF8A2F',
      },
      {
        name: 'Rust',
        type: 'number',
        min: 0,
        max: 100,
        defaultValue: '38',
        description: 'How much of her is memory.',
        unit: '%',
      },
    ],
  },
  storyContent: {
    air: [
      'The sun has got down among the chimneys of Cobb’s Landing, and is handing out long shadows.',
      'A swallow comes in at the left ear, and out at the right, on business.',
      'Far off forty machines are kneeling in the barley.',
      'The boiler mutters in its sleep.',
      'It is so quiet that you can hear the flower bed.',
    ],
    finds: [
      'Under the seat, scratched with a nail: *IF SHE STALLS, SING. G.*',
      'There are nine seat cushions, one on top of the other. Each was sewn by somebody different. The top one is new, and has your name on it.',
    ],
    things: {
      'doily|seat|cushion|sit':
        'You sit. The seat sighs, and lets itself down by an inch and a half. It has remembered somebody else’s legs. “*There*,” says MAGPIE.',
      'sandwich|food|eat|hungry|lunch':
        'It is potted meat. It is forty years old. “One bite, dear,” says MAGPIE. “You’ll want your strength.” It is, God help you, delicious.',
      'lever|levers|button|buttons|controls|dials':
        'Every lever has a label, in a round hand. *LEFT LEG. RIGHT LEG. KETTLE. DON’T.*',
      'rust|paint|oil|clean|polish|feet|mat':
        'You rub at the rust. Under it there is blue, and under the blue a row of small tin medals, and one sweet, stuck on with the paper still round it.',
      'flower|flowers|garden|bed|swallow|bird':
        'There are wallflowers in the left shoulder. You are asked, before you touch them, whether you have ever *kept* anything.',
      'hill|horizon|sound|tower|hum|outside|listen':
        'You listen. It is not getting louder. It is only that there is a little less, each time, for it to be louder than.',
      'gun|cannon|weapon|shoot|missile': '“We had one,” says MAGPIE. “It’s the tea urn now. It’s *very* accurate.”',
      'grandmother|gran|photo|photograph':
        'There is a photograph tucked into the visor. She is about your age, and laughing, with her boots up on the levers. You look at your own boots.',
    },
    stock: {
      closing: [
        'A cuckoo looks out, sees how things are, and goes in again.',
        'Over the hill another sound stops. You had not noticed it until then.',
        '“*Posture*, dear,” says the ceiling.',
        'Somewhere in the left knee a kettle has begun to think about it.',
        'The blue lamps go down a little, as one lowers a newspaper.',
        'Forty machines kneel in the barley, with their hands open.',
        'There is a draught from the ankle.',
        'The doily has slipped. You put it straight. You could not say why.',
        'A rivet drops, and rolls, and is told to come *back* here.',
      ],
    },
    moments: {
      given: [
        '“Oh, that’s going to be *kept*,” says {who}.',
        'Something ticks over, quite deep down, that has not been going since the war.',
      ],
      held: [
        '{Who} makes a small noise, like a kettle that has been taken off just in time.',
        'There is a great deal of cold iron about. It is a little less cold.',
      ],
      hurt: ['“*Manners*,” says the ceiling, to everybody.', 'A rivet drops, and rolls. Nobody goes after it.'],
      taken: [
        '“You’ll look after that,” says {who}. It is not quite a question.',
        'There is a name tape on it. There is a name tape on everything.',
      ],
      broken: [
        '“Well, it had a good long life,” says {who}.',
        'Something else falls off, some way down, to keep it company.',
      ],
      made: [
        'Something three floors down says *clonk*, and sounds grateful.',
        '“That’ll see us over the hill,” says {who}. At ninety tonnes one looks no further.',
      ],
      eaten: ['“Not so *fast*, dear,” says the ceiling.', 'It tastes of oil, and of being nine years old.'],
      gone: [
        'The lamps come on one after another, just ahead of your feet.',
        'Everything tilts by half a degree, as when somebody is trying not to wake you.',
      ],
      rested: [
        'The boiler ticks. Nothing is asked of you. You had forgotten how that goes.',
        'It is quiet; but it is the ordinary kind, with a kettle in it.',
      ],
      left: [
        'You climb down. On every rung a lamp comes on for the next. At the bottom, on one very large finger, hangs a scarf. “It’s cold out, dear,” says MAGPIE. You put it on, and climb up again.',
        'You get as far as the gate. It slams; and back there two blue lamps come on at once, full of hope. You have to go back, if only to explain.',
      ],
      needed: [
        '“We’ll be wanting that, dear,” says the ceiling. “One always wants it the day after.”',
        'The drawer by your knee slides open, and waits there until you have put it in.',
      ],
      kind: [
        'Something is dripping. “*Condensation*,” says {who}.',
        '“Would you mind saying that again?” says {who}. “There was a rivet.”',
      ],
      rude: [
        '“I shall think of that as the gearbox,” says {who}.',
        'Every needle on the board drops by one, and then, bravely, comes up again.',
      ],
      refused: [
        '“No,” says {who}. “Well, that’s what brakes are *for*.”',
        '“Then we shan’t,” says {who}, and somewhere a lever lets itself down with a sigh.',
      ],
      told: [
        '{Who} turns everything down to hear that, even the kettle.',
        'It goes in quite deep, past the rust. “I see,” says {who}.',
      ],
    },
    recap:
      'MAGPIE, a machine too old to have heard the order to stop, asked you to wipe your feet and take your grandmother’s seat, with Rook behind you.',
    acts: [
      [
        {
          name: 'please',
          on: 'start|lever|please|engine|drive|go|sit|pull|button|yes|move|walk|feet|wipe',
          recap: 'MAGPIE would not start for any lever, and said that she was waiting.',
          text: 'You pull the big lever. Nothing.\n\nYou pull the small one. A cuckoo comes out, and looks at you.\n\nOver the hill the windmill has stopped turning, in the middle of a turn.\n\n“We’re *waiting*, dear,” says MAGPIE.',
          things: {
            'lever|cuckoo|button|pull': 'The cuckoo looks at your hand, and at the lever, and shakes its head.',
            'windmill|quiet|over the hill|look':
              'There is a cow up there, with her mouth open, in the middle of a moo. You do not hear the end of it.',
          },
          ask: [
            {
              do: 'Say please.',
              on: 'please|say please|pretty please|ask nicely|ask politely|be polite|ask her nicely|if you don’t mind|would you mind|would you start|would you kindly|could you please start|can we go please|magic word|say the magic word|beg|i’m sorry|apologise|excuse me miss',
              so: '“Was that so hard?” says MAGPIE; and the whole field stands up.',
              change: { why: 'Steam is up', stats: { Steam: 2 } },
            },
            {
              do: 'Sing.',
              on: 'sing|song|sing a song|hum|hum a tune|whistle|whistle something|whistle a tune|sing to her|sing like gran|gran’s song|sing what gran sang|lullaby|la la la|serenade|karaoke',
              so: 'You have a voice like a gate. You sing the only thing you know: your gran used to, over the washing-up. There is a silence. Then, ninety tonnes deep, and very slightly flat, somebody comes in on the *harmony*.',
            },
            {
              do: 'Kick it.',
              on: 'kick|hit|punch|thump|whack|bang on it|slap the dashboard|smash the lever|shake it|hit it with a spanner|rook hit it|force it|pull harder|swear|swear at it|headbutt',
              so: 'When they let you out of the knee it is nearly dark. “We’ll try that again,” says MAGPIE, “as if we’d been brought up.”',
            },
          ],
          otherwise:
            'In the end it is the cuckoo that cannot bear it. It goes in, and there is a sound of something small pulling something large, and the boiler lights.',
        },
        {
          name: 'ines',
          after: ['please'],
          on: 'ines|ridge|soldier|sergeant|hill|walk|go on|look|horizon|who',
          recap:
            'On the ridge Sergeant Ines Calloway, alone with forty silent machines, aimed a rifle at MAGPIE’s shin.',
          text: 'There is a woman on the ridge with a rifle, aiming it at your shin.\n\n“*HALT*,” she shouts. Her voice cracks. She has been alone up there since yesterday, with forty statues.\n\n“What beautiful posture,” says MAGPIE.',
          things: {
            'alone|all alone|doing up here|since yesterday':
              '“Guarding,” says Ines. She looks round at what she is guarding. “Somebody had to be *up*,” she says, “if they woke.”',
            'gun|rifle|biscuit|biscuits|don’t shoot|put it down|hello':
              'She goes on aiming at the shin. “What *sort* of biscuits?” says Sergeant Ines Calloway. Her chin has started to shake.',
            'statues|forty|machines|kneel':
              'They have all gone down on the same knee. You walk along the row. On the inside of one of the windscreens somebody has written, backwards, *WE’RE OK. TELL INES.*',
          },
        },
      ],
      [
        {
          name: 'hum',
          on: 'tower|horizon|sound|go|walk|fight|attack|look|sleep',
          recap: 'The tower hummed, and you nearly knelt down; MAGPIE called Rook for the bunting.',
          others: [
            {
              name: 'The tower',
              isSilent: true,
              called: 'the tower',
              alias: 'tower|thing|giant',
              knows: {},
              asked: {
                who: 'The tower hums two notes, and stops, and hums the same two. You think that it is being polite.',
                well: 'The humming goes up a little at the end. It had not expected to be asked.',
              },
            },
          ],
          text: 'You see it at last. It is not very big. It is a tower, thin and white, walking on its own reflection; and it is humming.\n\nYour arms are heavy. It is so late. It would be so *reasonable* to kneel down.\n\n“Oh, no, you don’t,” says MAGPIE. “*Rook!* The bunting!”',
          things: {
            'thing|what is it|what is that|what’s that|what’s it|what is the tower|what’s the tower|tower':
              '“It isn’t *ours*,” says Rook. She has her spanner the wrong way round. “It’s got no rivets. It’s like somebody made it out of one long *shh*.”',
            'sleepy|tired|sleep|kneel|awake':
              'Rook has bitten her own plait. “*Times tables!*” shouts Rook. “Sevens! Everybody! *LOUD!*”',
            'bunting|flags|rook':
              'It goes up the mast, red, yellow, blue, four hundred yards of it. It says HAPPY 90TH MRS COBB. The tower stops, for a moment, to read.',
          },
          roll: {
            for: 'Stay awake',
            dc: 13,
            stat: 'Steam',
            win: 'You bite your cheek. You say your times tables. You get as far as nine nines, out loud, with ninety tonnes of steel doing them in chorus, and the humming falters, as though somebody had lost their place.',
            lose: 'You wake with your cheek on a doily. Rook is slapping you with a fish. MAGPIE has walked nine miles by herself, in her sleep, in *circles*. “That’s the boiler’s run gone,” she says. “There’s a stroll left in it. Not a charge.”',
            closes: ['charge'],
            loseChange: { why: 'Nine miles in circles', stats: { Steam: -4 } },
          },
        },
        {
          name: 'lullaby',
          after: ['hum'],
          on: 'sing|lullaby|tower|song|listen|hum|answer|talk|music',
          recap: 'Ines Calloway knew the tower’s walk: it was singing its children to sleep.',
          others: [
            {
              name: 'The tower',
              isSilent: true,
              called: 'the tower',
              alias: 'tower|thing|giant|baby',
              knows: {},
              asked: {
                who: 'The tower hums two notes, and stops, and hums the same two. You think that it may be a name.',
                well: 'The humming goes up a little at the end. It had not expected to be asked.',
                want: 'The tower lays one long white finger across the place where it would have a mouth.',
              },
            },
          ],
          text: '“Put me on the trumpet,” says MAGPIE. And you hear what she hears: no words, only the bass of it, going up and down, up and down, like a person walking the floor.\n\n“I know that *walk*,” says Ines Calloway. She has gone white. “I did that walk. Three months. He had colic.”\n\nThe tower stops. It takes one long step nearer. It is humming to every engine in the world, and it has *never been answered*.',
          things: {
            'baby|colic|ines|son':
              '“Dan,” says Ines. “He’s six. He’s asleep. It’s *night*, there.” She looks at the tower. Something in her face has put down a rifle.',
            'tower|talk|hello|lonely':
              'You say hello to it, on the trumpet. Nobody has ever said hello to it. It takes one whole minute to hum the same two notes back.',
          },
          ask: [
            {
              do: 'Hum back.',
              on: 'hum|hum back|hum along|sing back|sing|sing to it|answer it|answer|reply to it|join in|whistle back|use the trumpet|play it a tune|sing it a lullaby|sing a lullaby back|comfort it',
              so: 'You hum. It goes absolutely still. Then it bends, joint by joint by joint, until there is one enormous white eye at the window; and it looks at the doily, and the toffees, and you.',
            },
            {
              do: 'Ask Ines what worked.',
              on: 'what worked|ask ines|what helped|what did you do|how did you stop him crying|how did you get him to sleep|how did you calm him|how do you stop colic|what do babies need|what do we do ines|any advice|did anything work|how did it stop|what stopped it|you’re a mum|what did you do when he cried|what did you do ines|how did you get through it',
              so: '“Nothing worked,” says Ines. “You just didn’t *leave*.”',
            },
          ],
          otherwise:
            'Nobody answers. The tower waits, as long as one waits beside a cot, and then goes back to the beginning.',
        },
      ],
      [
        {
          on: 'tower|children|help|stop it|attack|magpie|boiler',
          recap:
            'The tower had lost its children, and MAGPIE offered to be the last loud noise, or to show it how to keep things.',
          isQuiet: true,
          others: [
            {
              name: 'The tower',
              isSilent: true,
              called: 'the tower',
              alias: 'tower|thing|giant',
              knows: {},
              asked: {
                who: 'The tower hums forty thousand notes, very fast, and then only the last of them.',
                well: 'The tower holds out its long white hands. There is nothing in them. It has brought them all this way.',
                want: 'The tower bends over the barley, and draws the dusk up a little higher, over the nearest of the machines.',
              },
            },
          ],
          text: 'It has lost its children. You understand that now. Somewhere a very long way off they made forty thousand of it, and switched off all but one.\n\nIt thinks that these are them. It only wants them to *sleep*.\n\n“The boiler’s good for one more thing,” says MAGPIE. She says it as one says that the kettle is on. “I could walk into it. I’d be the last loud noise. Or—” and the drawer by your knee slides open, and it is full: a glove, a letter, half a packet of seeds, a very old sandwich. “I’ve had nine pilots,” says MAGPIE. “I know a bit about *keeping*.”',
          things: {
            'drawer|drawers|glove|letter|seeds|sandwich':
              'The glove is very small. There is a name tape in it: *TOM*. Somebody did that in chain stitch, and bit off the thread.',
            'rook|no|don’t|don’t go|magpie':
              '“You *can’t*,” says Rook. She has got both arms round as much of MAGPIE as she can reach. It is a sort of tap. “I’ve only just done your *knees*.”',
          },
          ask: [
            {
              do: 'Open all the drawers, and show it how.',
              on: 'drawers|open drawers|open all the drawers|show it|show it how|show it the glove|tell it about the glove|gran’s glove|show the tower|teach it|teach it to keep|keep them|keeping|show it the sandwich|tell it about the pilots|give it the glove|give it something to keep|be its friend|adopt it|show it our things|something to look after|give it something to look after|let it see glove|let it see seeds|let it look at our things|show it glove',
              so: 'You hold up the glove. “This was Tom,” you say.',
              ending: 0,
            },
            {
              name: 'charge',
              do: 'Tell her: sorry about this, old girl.',
              on: 'charge|attack|boiler|sorry old girl|sorry about this|walk into it|goodbye magpie|blow it up|ram it|destroy it|smash the tower|kill it|let her go|let her do it|last loud noise|be the last noise|sacrifice|full steam|run it over|do it magpie',
              so: '“That’s what *she* said,” says MAGPIE fondly. “Out you get, dear. Mind the flower bed.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'What Magpies Do',
        text: 'It takes till morning. You do all nine. MAGPIE does the voices. And the tower, very carefully, with two fingers as long as a street, picks up the sandwich.\n\nThe humming changes. It is not a lullaby now. All over the barley, forty machines sit up, and *yawn*.',
        epilogue:
          'There is a white tower on the hill at Cobb’s Landing. It has a doily. Children are brought to it when they will not drop off.',
      },
      {
        type: 'tragic',
        title: 'The Last Loud Noise',
        text: 'She goes up the hill by herself. She has got the bunting on. You can hear her for miles. It is something about washing-up, and it is very slightly flat.\n\nThen all the new machines wake at once, and everybody in the world can hear again, and there is nothing to hear.',
        epilogue:
          'In the spring there are flowers across the whole of that field. Half a packet. You sit on nine cushions, and a starling comes, and puts something shiny in your hand.',
      },
    ],
  },
};
