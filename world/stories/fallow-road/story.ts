/*
 * Sets out one playable football story as plain data, with no logic of its own. The exported
 * object holds the cast, the shared prose and the acts, where each act is a list of scenes and a
 * scene may offer choices. The parts find each other by text or position: `with` uses cast keys,
 * `after` uses scene names, `closes` uses a choice's `name`, and `ending` is an index into
 * `endings`. The two bystanders declared first are single objects placed in several `others`
 * lists, so one edit reaches every place that lists them. Belief is the one stat, and choices and
 * the dice roll refer to it by that exact name.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * The same object sits in the story-wide `others` and again in the half-time scene, so a change
 * made for Saturday also changes him everywhere else. Each key packs alternative phrasings
 * separated by `|`. Some of his words, such as 'hi-vis', 'car park' and 'measuring', also occur in
 * a `storyContent.things` key with its own reply, where he says that his gran played here, so keep
 * the two accounts of him in step. His name is typed out inside every reply, which means that
 * changing `name` alone leaves the prose calling him the man in hi-vis.
 */
const surveyor: StoryBystander = {
  name: 'The man in hi-vis',
  alias: 'man|hi-vis|mister|sir|council',
  does: ['The man in hi-vis lets his tape run back in, quietly, so as not to put anybody off.'],
  knows: {
    'go away|leave|stop|please don’t|car park|measuring|what are you doing':
      '“I only do the measuring,” says the man in hi-vis. “I’ve done it four times. It keeps coming out the size of a *pitch*.”',
    'football|play|gran|join': '“I had a trial, once,” says the man in hi-vis. “They said that I was very *accurate*.”',
  },
  asked: {
    who: '“Terence,” says the man in hi-vis. “From Parking.”',
    well: '“Wet through,” says the man in hi-vis. “It’s good of you. Nobody asks Parking.”',
    want: '“Forty-one bays,” says the man in hi-vis. “Forty, if we keep the tree.”',
  },
};

/**
 * Shared between the story-wide `others`, the training scene and the penalty scene, so its lines
 * have to suit all three. They lean on facts set elsewhere: 'your good knee' needs the player's
 * other knee to be the injured one, and the threat reply needs Bernie to be about. Scene-specific
 * behaviour belongs in that scene's `things` instead, as with the eaten cones in training and the
 * yellow card at the penalty. `asked` and `says` cover only some of the kinds used for Bernie, so
 * an entry may be partial.
 */
const dog: StoryBystander = {
  name: 'The dog',
  alias: 'dog|doggy|good boy',
  does: ['The dog has found some space on the right, and is calling for it.'],
  knows: {
    'good dog|good boy|good girl|who’s a good|sit boy|come here|sit|fetch|stay':
      'The dog sits. It is, strictly speaking, offside.',
    'name|whose|called': 'The dog has a disc on its collar. It says *IF FOUND, PLAY IN MIDFIELD*.',
  },
  asked: { who: 'The dog looks at the ball, and at you, and at the ball.' },
  says: {
    speech: ['The dog listens with one ear. The other is for the ball.'],
    kind: ['The dog leans on your good knee, with its whole weight, and looks at the goal.'],
    threat: ['The dog takes up a position behind Bernie.'],
  },
};

/**
 * Belief starts at 4 and must stay within 0 to 20. Training can add 3 and 2, half-time 5 and 6, so
 * even with every change applied once the total is 4 + 3 + 2 + 5 + 6 = 20, exactly the maximum; a
 * larger reward would pass it. The speech adds 5 whether the roll is won or lost. Losing costs
 * something else: it closes 'shout', the one choice carrying `ending: 0`, and leaves the nod with
 * `ending: 1`. Reordering `endings` would therefore swap the outcomes, and renaming 'shout' would
 * break that link.
 */
export const fallowRoadStory: Story = {
  slug: 'fallow-road',
  by: 'barnaby',
  category: 'sports',
  alsoIn: ['comedy', 'drama', 'sliceOfLife'],
  title: 'Extra Time at Fallow Road',
  summary:
    'Played thirty. Lost thirty. Drawn none. Fallow Road Ladies have one match left and a new player-manager. It is you.',
  plot: 'If you lose on Saturday the ground becomes a car park.\n\nYou have eleven players, if you count the baker and the girl who is only there because she missed her bus. You have a keeper who shuts her eyes. You have Saoirse Flynn, who could have played for anyone, and does not pass. And you have until three o’clock.',
  opening: [
    '“Right,” says Bernie, banging a bucket. “Shut up. This is the gaffer.”\n\nElevenish women look at you. One of them is eating chips. It is raining sideways; half the crossbar has gone for firewood; and on the touchline a man in a hi-vis jacket is already measuring for bays.\n\n“Thirty-nil,” says somebody. “That’s not the score. That’s the *season*.”\n\nA ball comes out of the dark at head height. You trap it. You have not trapped a ball for six years. It stays there, under your foot, like a dog that has remembered you.\n\n“Huh,” says Saoirse Flynn.',
  ],
  tags: ['Football', 'Underdogs', 'Team', 'Feel-Good', 'Dice'],
  age: 11,
  fame: 69,
  point: 35,
  cast: [
    {
      key: 'bernie',
      name: 'Bernie Okoro',
      alias: 'coach',
      summary: 'Coach, kit-washer, left back, groundskeeper, mum.',
      about:
        'Fifty, loud, yellow bib. She has played every match for thirty-one years. She once scored. It was an own goal, and they carried her round the pitch.',
      voice: 'flint',
      page: {
        meet: 'You will hear her before you see the ground. Bernie has played every match for thirty-one years, washed the kit after each of them, and mown the grass in between. There are nine hundred and something photographs in the clubhouse, and in every one she is at the edge, pointing somebody else towards the camera.\n\nShe will hand you a whistle. She will not ask whether you want it.',
        wants: 'one goal. At the right end.',
        but: 'she will carry the whole team on her back sooner than say that her knee has gone.',
        sounds: 'somebody’s mum, across two pitches and a dual carriageway.',
        says: 'Right, you lot. We have lost to better than this. Boots on!',
      },
      outfits: {
        'cup-final': 'The good tracksuit. Bought for a final in 1998, and still in its creases.',
        'awards-night': 'Awards night. She got Most Improved. She has had it nine times.',
      },
      does: [
        'Bernie blows a whistle, for the joy of it.',
        'Bernie hands out oranges like verdicts.',
        'Bernie sticks the crossbar back up with gaffer tape and a prayer, in that order.',
      ],
      knows: {
        'can we win|going to win|any chance|will we win|win this': '“*No*,” says Bernie. “So there’s no pressure.”',
        'names|who are they|the team|the players|what are they called':
          '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
        'dog|whose dog': '“Substitute,” says Bernie.',
        'bus|missed her bus|girl who':
          '“She’s only waiting for the forty-two,” says Bernie. “They took it off in August. Don’t *tell* her.”',
        'when&match|how long|when do we play|what day|saturday':
          '“Saturday, three o’clock,” says Bernie. “It’s Tuesday. Don’t do the *sum*.”',
        'winning|who won|the score|what’s the score':
          '“Them,” says Bernie. “It’s Tuesday. There isn’t a match on. It’s still *them*.”',
        'tactics|formation|four four two|position|positions':
          '“Four at the back, four in the middle, and Saoirse,” says Bernie. “It’s less a formation than a *hostage situation*.”',
        'chips|eating':
          '“That’s Mo,” says Bernie. “She’s our playmaker. Don’t take the chips off her. We took them off her in March.”',
        'who is that man|hi-vis|measuring|man&jacket':
          '“That’s the council,” says Bernie. “He’s doing the bays. He’s got me down as a *ticket machine*.”',
        'saoirse|flynn|striker|pass':
          '“Academy had her,” says Bernie. “Sixteen years old. She passed it, see. Cup final. Last minute. And the other girl *missed*.” She wrings out a sock. “She’s never let go of one since.”',
        'tilly|keeper|goalie|eyes':
          '“Best hands in the county,” says Bernie. “She’s a *potter*. It’s only when it moves.”',
        'ground|car park|council|why|road':
          '“My mam’s under the far corner flag,” says Bernie. “Just the ashes. She’d a terrible corner.”',
        'captain|you|past|played|knee':
          '“I know who you are,” says Bernie. “I was at the match where you did the knee. I’ve never heard a crowd go *kind* like that.”',
      },
      asked: {
        who: '“Bernie Okoro. Left back, physio, kit, tea.” She wipes a hand on her shorts, and then shakes yours as if there were water at the bottom of you. “And you’re the gaffer. So stand like one.”',
        here: '“We lose Saturday, they park cars on us,” says Bernie. “That’s it. That’s the whole thing. There’s a *drawing*. It’s got a little tree on it.”',
        plan: '“You’re asking *me*?” Bernie looks at the team, and lowers her voice, which makes no difference. “Get it to Saoirse. Get Saoirse to give it back. Nobody’s ever managed the second bit.”',
        truth: '“All right. I’ve never scored,” says Bernie. “Thirty-one years. I tell people that I’m *defensive*.”',
        why: '“My mum marked that touchline with a teapot,” says Bernie. “Every Friday. She’d have *words* if I let a Vauxhall on it.”',
        unless:
          '“Then I’ll do it,” says Bernie, “and we’ll lose by twelve, and I’ll shout the whole time. So it’s up to you how your ears feel Sunday.”',
        fear: '“Course you are. Look at ’em, they’re all sick as cats.” She thumps you between the shoulders. “Trick is to be sick in the *same bucket*.”',
        rest: 'Bernie sits you on an upturned crate and puts an orange in your hand. “Ten minutes,” she says. She gives you four. It is the kindest four minutes of the season.',
        love: '“Give over,” says Bernie, scarlet to the collar, and for the rest of the day she is seen to be wearing her *good* headband.',
        age: '“Fifty,” says Bernie. “My knees are sixty. My left foot’s nineteen, and wants to be *noticed*.”',
        well: '“Me? Grand,” says Bernie. She has not sat down since Tuesday. She looks at the bench as you might look at the sea.',
        want: '“One goal,” says Bernie. She says it to the bucket. “At the right *end*.”',
        family:
          '“Them,” says Bernie, with her thumb. One of them has just put a cone on another’s head. “God help me.”',
        me: '“Ninety-fourth minute, away, in the rain,” says Bernie. “You got up and you took the corner, on *that* knee. I named a dog after you.”',
        know: '“Thirty-one years,” says Bernie. “I can tell a nil–nil by the *smell*.”',
        worst: '“We lose,” says Bernie. “And we’ve been practising that since *August*.”',
        before: '“He went to fetch the oranges,” says Bernie. “For half-time. That was in *March*.”',
        gain: '“A bacon roll,” says Bernie, “and your name up on the board, for as long as there’s a *board*.”',
        others: '“The whole road,” says Bernie. “They’ve been ever so kind. One of them’s put in for a *space*.”',
        came: '“I was waiting for a bus,” says Bernie. “They were one short. That’s thirty-one *years* ago. I never did find out where it went.”',
        rules:
          '“Eleven of us, ninety minutes, and nobody says sorry,” says Bernie. Somebody says sorry. “*That*,” says Bernie.',
        stuck: '“There’s a gate,” says Bernie. “It’s never been locked. That’s what makes it so *hard*.”',
        trust: '“Any of them,” says Bernie, “with anything but the *ball*.”',
        mind: '“Who’s going to wash eleven shirts,” says Bernie. “Then I remember that it’s *me*.”',
        noise: '“That’s my knee,” says Bernie. “It’s not gone. It’s only saying *cheerio*.”',
        dread: '“Sunday,” says Bernie. “I’ve never had one with nothing to hang on the *line*.”',
      },
      says: {
        refuse: ['“Fair enough,” says Bernie. “Do it anyway, though, eh?”'],
        kind: ['Bernie has you in a headlock. It is a hug. You can tell by the crying.'],
        threat: ['“Save it for SATURDAY,” says Bernie, delighted.'],
        speech: ['“Put it on the wall,” says Bernie. The wall has a hole in it. She puts it over the hole.'],
      },
    },
    {
      key: 'saoirse',
      name: 'Saoirse Flynn',
      alias: 'striker',
      summary: 'Striker. Scores hat-tricks and loses 9–3.',
      about: 'Twenty-two, red ponytail, freckles, fury.',
      voice: 'first-frost',
      page: {
        meet: 'Three goals, most Sundays. Nine at the other end. Saoirse does the sum out loud in the van on the way home, and nobody sits next to her twice.',
        wants: 'the ball.',
        but: 'she has never in her life passed it to somebody who was better placed.',
        sounds: 'a match being struck.',
      },
      does: ['Saoirse hits the post. On purpose. Eleven times.'],
      knows: {
        'why&post|hit the post|the post|posts': '“Because it comes *back*,” says Saoirse.',
        'trust me|like me|do you trust': '“I kicked it to you, didn’t I?” says Saoirse. “What do you want, a *card*?”',
        'bernie|okoro': '“She washes my kit,” says Saoirse. “She puts a biscuit in the sock. I’m *twenty-two*.”',
        'pass|passing|ball|alone|academy':
          '“You pass it, and then it’s *theirs*,” says Saoirse. “And then you’ve to stand there and watch their face.”',
      },
      asked: {
        who: '“Flynn,” says Saoirse. “Nine.” She has already gone past you.',
        age: '“Twenty-two,” says Saoirse. “I was better at sixteen. Everyone’ll tell you.”',
        well: '“I’m *fine*,” says Saoirse. She kicks a ball at a post, and hits it, and does it again.',
        want: '“The ball,” says Saoirse.',
      },
      says: {
        speech: ['“Grand,” says Saoirse. She kicks the ball at you, quite hard. It is, technically, a pass.'],
        kind: ['“Feck *off*,” says Saoirse Flynn. She is purple.'],
      },
    },
    {
      key: 'tilly',
      name: 'Tilly Marsh',
      alias: 'keeper|goalie|goalkeeper',
      summary: 'Goalkeeper. Potter. Flinches.',
      about: 'Nineteen, blonde, enormous gloves.',
      voice: 'saltlight',
      page: {
        meet: 'Behind the enormous gloves there is a potter with the surest hands in the county. She can catch a spinning bowl with her eyes shut. It is only that nobody has ever kicked one at her.',
        wants: 'it to go wide.',
        but: 'she says sorry to the ball.',
        sounds: 'an apology, from behind a sofa.',
      },
      does: ['Tilly apologises to a goalpost.'],
      knows: {
        'open your eyes|eyes open|look at the ball|watch the ball': '“I did once,” says Tilly. “It was *enormous*.”',
        'pot|pots|potter|pottery': '“They keep *still*,” says Tilly. “They go round. But they do it where they are.”',
        'eyes|shut|scared|keeper': '“If I don’t look,” says Tilly, “then it might not be *for* me.”',
      },
      asked: {
        who: '“Tilly,” says Tilly, from behind her gloves. “I’m in goal. I’m ever so sorry.”',
        well: '“I feel a bit sick,” says Tilly. “It’s all right. It’s only when it’s *round*.”',
        want: '“For it to go wide,” says Tilly.',
      },
      says: { speech: ['“Sorry,” says Tilly.'] },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'required',
    stats: [
      {
        name: 'Belief',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '4',
        description: 'Whether they think that it can be done.',
        bar: true,
        barColor: '#F2E24A',
      },
    ],
  },
  storyContent: {
    with: ['tilly'],
    air: [
      'Rain drums on the roof of the stand, all nine foot of it.',
      'A dog runs on, and has the best touch of anyone tonight.',
      'The floodlight buzzes. There used to be four.',
      'Somebody’s nan is doing the tannoy: “Would the owner of a *husband*…”',
      'The man in hi-vis has moved a cone. It is now inside the penalty area.',
    ],
    finds: [
      'Under the bench somebody has carved every score since 1974. Beside each of them is a small, neat *next time*.',
      'The match ball has been signed by both teams, in the same handwriting.',
    ],
    things: {
      'ball|kick|shoot|dribble':
        'You put a foot on the ball. It rolls half a turn, and settles. For a moment the knee is nobody’s business but yours.',
      'chips|food|eat|oranges|orange|hungry':
        '“Have one,” says the girl with the chips. It is cold, and soggy, and has vinegar on it. It is the first thing anybody has passed all season.',
      'knee|leg':
        'The knee says what it always says, in wet weather, about cup finals. You tell it that there is one more. It wants that in writing.',
      'man in hi-vis|hi-vis|jacket|measuring|car park|council|cone|cones':
        '“Only doing my job,” says the man in hi-vis. He looks at the tape in his hand. “My gran played here,” he says. “Outside left. She’d kill me.”',
      'crossbar|goal|net|post':
        'You give the crossbar a push. It comes off. You all stand and look at it. “It does that,” says Bernie, and hangs it up again.',
      dog: 'The dog puts the ball down at your feet, goes back five yards, and waits for the cross.',
      'bench|stand|rain|roof':
        'The bench holds four, if they like each other. There is a cushion, knitted, in the club’s colours. It says SORRY.',
      'boots|shirt|kit|whistle|bucket':
        'The shirts have been washed so often that the badge has faded to a sort of rumour. You put one on. It says 9. It fits.',
      'song|sing':
        'Nobody knows the second verse. You all hum it. From behind the tea hut somebody’s nan comes in with the words, and they are *filthy*.',
    },
    stock: {
      closing: [
        'Thirty-nil, says the scoreboard. Nobody has dared to change the number.',
        'Saoirse hits the post. You begin to think that she is saying something.',
        'The floodlight goes off, and on again, in a marked manner.',
        '“Up the Road,” says somebody, not very loudly.',
        'The man in hi-vis writes down a number, and crosses it out.',
        'It is raining on the tactics.',
        'Someone has gone to look for a pump.',
        'The kettle in the tea hut has started to scream. It is the most support you have had all year.',
        'It is Wednesday. It will be Saturday in no time.',
        'Tilly has caught something. It was only a glove, but *still*.',
      ],
    },
    moments: {
      given: [
        '“Is that for the *raffle*?” says {who}.',
        '{Who} wipes both hands on the nearest shirt, and takes it as if it were the Cup.',
      ],
      held: [
        'You both come away with mud in a new place.',
        '{Who} holds on as people do after the last whistle, when they have forgotten the score.',
      ],
      hurt: ['“*Ref!*” says {who}. It is only a reflex.', '{Who} plays on. You would rather have been shouted at.'],
      taken: ['“Keep it,” says {who}. “We’d only lose it.”', 'There is mud on it, in the pattern of somebody’s boot.'],
      broken: [
        '“It was like that,” says {who} at once, out of pure loyalty.',
        'That makes two things here that want gaffer tape.',
      ],
      made: [
        'It would not pass an inspection. It will do for a Saturday.',
        'Somebody starts to clap, finds that nobody else is, and goes on anyway.',
      ],
      eaten: [
        'It is the wrong temperature, and there is vinegar on it, and you could go on all night.',
        '{Who} moves up, so that you can do it properly, on the dry end.',
      ],
      gone: [
        'The knee has views about it. It comes along.',
        'You leave the sort of footprints that somebody will have to roll out in the morning.',
      ],
      rested: [
        'Nobody blows a whistle. It is worth more than the oranges.',
        'The rain does the talking. It has been here all season.',
      ],
      left: [
        'You get as far as the gate. Behind you eleven women are very carefully not saying anything. Somebody sneezes. “Bless you,” you say; and that is that, you are back.',
        'You get as far as the bus stop. A ball comes over the wall, and drops at your feet, and stays there. You take it back to them, and forget to leave again.',
      ],
      needed: ['“We’ve only the *one*,” says {who}.', 'You have it back where it was before anybody can blow for it.'],
      kind: [
        '{Who} looks round, to see who has scored.',
        '“That went straight in,” says {who}. “I never even *moved*.”',
      ],
      rude: [
        '{Who} lets that go out for a throw-in.',
        '“We’ve been sung at by Market Dunley,” says {who}. “They’d brought a *trumpet*.”',
      ],
      refused: [
        '“That’s a good clean no,” says {who}. “You got the *ball*, there.”',
        '“No,” says {who}. “All right. There’s a bench for that. It’s wet.”',
      ],
      told: [
        '“Right,” says {who}, and stands a bit nearer, on the side that the rain is coming from.',
        '{Who} traps that, has a look at it, and keeps it.',
        '{Who} nods the whole way through, like somebody with a song on, on a bus.',
      ],
    },
    recap:
      'You became player-manager of Fallow Road Ladies, with Bernie Okoro, Saoirse Flynn and one match left to save the ground.',
    others: [
      surveyor,
      dog,
      {
        name: 'Mo',
        alias: 'chips|girl with the chips',
        knows: { 'chip|chips|have one|share|eat': '“One,” says Mo. She watches which.' },
        asked: { who: '“Mo,” says Mo. “Want one?”', well: '“Salty,” says Mo.' },
      },
    ],
    acts: [
      [
        {
          name: 'training',
          on: 'train|training|drill|practise|practice|run|team|start|play|let’s go|listen|ladies|pass the ball|warm up',
          recap: 'At training you saw that the team could run and kick, and could not look at each other.',
          text: 'Training. You set out cones. The dog eats one.\n\nThey can run. They can kick. They cannot, you see after about four minutes, *look at each other*. Thirty defeats will do that. Every one of them is playing alone in the rain, next to ten other people.',
          things: {
            'dog|cone|cones':
              'The dog has had four cones now. He is your quickest player, and your best at *tracking back*.',
            'look at each other|talk|names|each other|team talk':
              'You make them say their names. It takes a while. Two of them have been calling one another *Sandra* since August. Neither of them is Sandra.',
            'drop and|push ups|run|laps|faster':
              'They do it. Half of them do it *at* you. By the end Mo has got a chip in her hair, and somebody is laughing, which has not happened on this pitch since the autumn.',
          },
          ask: [
            {
              do: 'Take the ball away.',
              on: 'take the ball away|take the ball|no ball|without a ball|hide the ball|put the ball away|play without it|imaginary ball|pretend there’s a ball|invisible ball|mime|kick the ball away|confiscate the ball|ban the ball',
              so: '“Play,” you say. “Without?” says Tilly. They feel like idiots for ten minutes. In the eleventh the baker points, and calls, and Bernie goes, and eleven women watch a ball that is not there fly into the top corner. The *noise*.',
              change: { why: 'A goal without a ball', stats: { Belief: 3 } },
            },
            {
              do: 'Make them swap boots.',
              on: 'swap boots|change boots|each other’s boots|wear different boots|boots off|take off your boots|switch shoes|swap shoes|in each other’s shoes|swap shirts|swap places|swap positions|trade boots',
              so: 'Nobody’s fit. They fall over. They hold one another up. The girl who missed her bus laughs so hard that she has to be carried. It turns out that she is a *sprinter*.',
              change: { why: 'Other people’s boots', stats: { Belief: 2 } },
            },
            {
              do: 'Let them have the chips.',
              on: 'chips|have the chips|eat chips|share the chips|buy everyone chips|tea break|take a break|have a break|sit down with them|sit in a ring|sit in a circle|what are you scared of|what are you afraid of|ask what scares them|order a takeaway',
              so: 'You sit down in the mud, in a ring. “What are you scared of?” you ask. It goes all the way round. Nobody, in the whole ring, says *losing*.',
            },
          ],
          otherwise:
            'The light goes before anybody has looked at anybody. They walk to the bus in eleven directions. There is only the one bus.',
          others: [dog],
        },
        {
          name: 'posts',
          after: ['training'],
          on: 'saoirse|flynn|pass|striker|night|stay|talk to her|goal',
          recap: 'At night you stood in goal while Saoirse Flynn shot at you, and she asked what you wanted.',
          with: ['saoirse'],
          text: 'Nine at night. One floodlight. She is still out there: ball, post, ball, post.\n\nYou go in goal. You cannot bend the knee. She puts eleven past you, and looks at you with hatred, because you are still *standing* there.\n\n“What do you *want*?” shouts Saoirse Flynn.',
          things: {
            'what do you want|want you to|pass|again|stand':
              '“I want you to kick it *to* me,” you say. She stares at you. She kicks it to you. It is the worst ball that she has ever hit in her life, and it gets there.',
            'knee|catch|save|goal|dive':
              'You get a hand to the twelfth. It hurts all the way up to your ear. “Huh,” says Saoirse Flynn, for the second time since you met her.',
          },
        },
      ],
      [
        {
          name: 'half-time',
          on: 'saturday|match|game|play|win|ready|kick off',
          recap: 'On Saturday Fallow Road were four goals down at half-time.',
          with: ['bernie', 'saoirse', 'tilly'],
          text: 'Saturday. Half-time. Four–nil. To them.\n\nThe other lot have a coach, with a toilet on it. You can hear them singing through the wall. In your dressing room it is dripping, and nobody looks up.\n\nThe man in hi-vis puts his head round the door. “Will you be needing the second half?” he says.',
          things: {
            'orange|oranges|tea|score|four nil|nil':
              '“We’ve only lost the first half,” says Tilly, in a small voice. “We’ve lost the *second* half before. We could see what happens if we don’t do that one.”',
            'man|hi-vis|second half|yes we will':
              '“We will,” you tell the man in hi-vis. Bernie shuts the door on him. She does it with her whole back.',
          },
          ask: [
            {
              do: 'Give the speech.',
              on: 'speech|give a speech|say something|stand on the bucket|team talk|pep talk|talk to them|cheer them up|you can do it|we can win|we can do this|believe in yourselves|come on ladies|listen to me|listen up|rally them|shout at them|motivate them',
              so: 'You stand on the bucket.',
              roll: {
                for: 'The speech of your life',
                dc: 12,
                stat: 'Belief',
                win: 'You never can remember, afterwards, what you said. You remember that it was quite quiet. You remember Tilly Marsh taking off her gloves, and looking at her hands, and putting them back on like somebody putting on a *crown*.',
                lose: 'The bucket breaks. You go through it to the thigh. There is a dreadful silence; and then, from under a towel, a snort; and then all of them, weeping, clutching each other, with ten minutes’ worth of joy in five. It is the best speech that anybody ever gave in that room. But it has gone to your knee. You will not be shouting from the pitch now; from here on it is theirs.',
                closes: ['shout'],
                winChange: { why: 'The speech', stats: { Belief: 5 } },
                loseChange: { why: 'The bucket', stats: { Belief: 5 } },
              },
            },
            {
              do: 'Say nothing, and start putting on your own boots.',
              on: 'put on my boots|my boots|put my boots on|lace up|lace my boots|lacing my boots|lacing my own boots|boots on without a word|lacing my boots without a word|play myself|i’ll play|i’m playing|i’m coming on|i’m going on|sub me on|bring myself on|get changed|put the shirt on|put on the kit|lead by example|say nothing',
              so: 'You do up the left. You do up the right, over the bad knee. When you look up, every single one of them has stood.',
              change: { why: 'Your boots', stats: { Belief: 6 } },
            },
          ],
          otherwise:
            'Somebody blows a whistle. They get up, because one of them has, and go out past you in a line; and the last of them, who is Tilly, gives you her orange to look after.',
          others: [surveyor],
        },
        {
          name: 'penalty',
          after: ['half-time'],
          on: 'tilly|keeper|penalty|save|second half|go on|attack|score',
          recap: 'Tilly Marsh opened her eyes, and saved a penalty.',
          text: 'Four–one. Four–*two*. The dog has got on the pitch, and been booked.\n\nPenalty, to them. Their number nine has thighs like a bank. And Tilly is on the line with her eyes screwed shut.\n\n“TILLY!” roars Bernie. “It’s only a *POT*!”\n\nThe eyes open. They are very blue. You watch her see it come: round, and wet, and turning. You watch her reach out to *centre* it.',
          things: {
            'tilly|save|catch|pot':
              'She has got it. She has got it in both hands, and is running a thumb round the edge of it, to see if it is true.',
            'dog|booked|card':
              'The dog has been shown a yellow card. He has eaten it. There is some doubt about what happens if he does it again.',
          },
          others: [dog],
        },
      ],
      [
        {
          on: 'score|shoot|pass|saoirse|win|goal|bernie',
          recap: 'In the last minute, at four–all, Saoirse Flynn had the ball, and Bernie Okoro was free on the left.',
          text: 'Four–all. The last minute. The one floodlight.\n\nSaoirse Flynn has gone past five of them. There is only the keeper. There is the whole goal. She has been sixteen in this minute every night for six years.\n\nAnd away to her left, quite alone, with her arm up and her tongue out, fifty years old, galloping like a wardrobe, is Bernie Okoro.\n\nSaoirse looks at you.',
          things: {
            'saoirse|flynn|sixteen|alone':
              'You can see her lips move. She is counting something. It might be steps. It might be years.',
            'bernie|offside|run|running':
              'Bernie Okoro is shouting something, and it is not *pass*. It is *I’m here, love. I’m only here.*',
          },
          ask: [
            {
              name: 'shout',
              do: 'Shout: PASS!',
              on: 'pass|pass it|shout|yell|scream|to bernie|give it to bernie|bernie’s free|bernies free|she’s free|bernie is open|on your left|look left|left|square it|cross it|let go of it|let bernie score|don’t shoot|all alone over there|bernie is all alone|to the old girl|old girl|don’t go alone',
              so: 'You do not need to. You see her shoulders drop. She *looks* at Bernie; and she smiles; and she lets go.',
              ending: 0,
            },
            {
              do: 'Nod. Whatever she does is right.',
              on: 'nod|say nothing|trust her|up to you|your choice|your call|whatever you want|let her decide|i believe in you|do what you want|shoot|take the shot|go for goal|score|go on saoirse|smile at her|thumbs up|you choose|do it your way|your way|whatever you choose|bow my head|smile and bow',
              so: 'You nod. It is a long way. She sees it.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Okoro (90+4)',
        text: 'It comes off her shin. It comes off her other shin. It hits the half of the crossbar that is not there; it *should* hit it; it goes through the place where it used to be; and the net, which is mostly curtains, takes it like a kiss.\n\nThirty-one years. She does not know how to celebrate. She just stands there with her arms out, saying, “Was that *me*?”',
        epilogue:
          'It is not a car park. There is a very bad rose bush, in the far corner. Nobody can take a corner round it.',
      },
      {
        type: 'bittersweet',
        title: 'Next Time',
        text: 'She passes. It is the most beautiful pass that you have ever seen. Bernie swings, and *misses it*.\n\nIt is quiet. Saoirse Flynn stands there, and she has to watch her face. And Bernie Okoro’s face, in the mud, in the last light, is *laughing*.\n\n“NEXT TIME!” yells Bernie.\n\nAnd the man in hi-vis, who has been shouting himself hoarse for twenty minutes, picks up his cones.',
        epilogue: 'Played thirty-one, drawn one. They carry you all the way round the pitch. It is in the bench.',
      },
    ],
  },
};
