/*
 * Defines one playable story as a single constant of plain data: no functions, no computed values,
 * nothing run beyond building the object. The cast supplies characters with their replies, and the
 * tale supplies three acts of scenes that lead to one of two endings. Its parts refer to each
 * other by plain strings and list positions: a scene's `with` holds cast keys, `after` holds an
 * earlier scene's name, `stats` changes use the name declared under `functions`, and `ending` is
 * an index into `endings`. Renaming or reordering one side therefore means changing the other by
 * hand, since the links are ordinary literals.
 */
import type { Story } from '../story';

/**
 * The half-time roll decides which finish stays reachable. Losing it lists `shout` in `closes`,
 * the name of the last scene's first choice, which carries `ending: 0`; the nod, `ending: 1`,
 * remains, so closing that too would leave the scene no choice with an ending. Swapping the two
 * `endings` entries would pair each choice with the wrong finish. Belief starts at 4, written as a
 * string though `min` and `max` are numbers. Taking the ball away adds 3 and putting on your boots
 * adds 6, giving 13, below the maximum of 20; the speech adds 5 whether won or lost.
 */
export const fallowRoad: Story = {
  slug: 'fallow-road',
  by: 'barnaby',
  category: 'sports',
  title: 'Extra Time at Fallow Road',
  summary:
    'Played thirty, lost thirty, drawn none. Fallow Road Ladies have one match left and a new player-manager. It is you.',
  plot: 'If you lose on Saturday the ground becomes a car park.\n\nYou have eleven players, if you count the baker and the girl who is only there because she missed her bus. You have a keeper who shuts her eyes. You have Saoirse Flynn, who could have played for anyone, and does not pass. And you have until three o’clock.',
  opening: [
    '“Right,” says Bernie, banging a bucket. “Shut up. This is the gaffer.”\n\nElevenish women look at you. One of them is eating chips. It is raining sideways; half the crossbar has gone for firewood; and on the touchline a man in a hi-vis jacket is already measuring for bays.\n\n“Thirty-nil,” says somebody. “That’s not the score. That’s the *season*.”\n\nA ball comes out of the dark at head height. You trap it. You have not trapped a ball for six years. It stays there, under your foot, like a dog that has remembered you.\n\n“Huh,” says Saoirse Flynn.',
  ],
  tags: ['Football', 'Underdogs', 'Team', 'Feel-Good', 'Dice'],
  age: 11,
  fame: 69,
  cast: [
    {
      key: 'bernie',
      name: 'Bernie Okoro',
      temper: 'warm',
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
      },
      says: {
        question: ['“Ask me at half-time!” yells Bernie. She is standing next to you.'],
        agree: ['“THAT’S what I’m TALKING about,” says Bernie, and a seagull leaves.'],
        refuse: ['“Fair enough,” says Bernie. “Do it anyway, though, eh?”'],
        kind: ['Bernie has you in a headlock. It is a hug. You can tell by the crying.'],
        threat: ['“Save it for SATURDAY,” says Bernie, delighted.'],
        odd: ['“Is that the offside rule?” says Bernie. “I’ve always *wondered*.”'],
        speech: ['“Put it on the wall,” says Bernie. The wall has a hole in it. She puts it over the hole.'],
      },
    },
    {
      key: 'saoirse',
      name: 'Saoirse Flynn',
      temper: 'brisk',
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
        question: ['“Who’s asking?” says Saoirse. “Oh. You.”'],
        kind: ['“Feck *off*,” says Saoirse Flynn. She is purple.'],
      },
    },
    {
      key: 'tilly',
      name: 'Tilly Marsh',
      temper: 'shy',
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
      knows: { 'eyes|shut|scared|keeper': '“If I don’t look,” says Tilly, “then it might not be *for* me.”' },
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
  tale: {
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
      leave: [
        'You get as far as the gate. Behind you eleven women are very carefully not saying anything. Somebody sneezes. “Bless you,” you say; and that is that, you are back on the pitch.',
      ],
      fight: ['“*Yellow*,” says {who}, and holds up a custard cream.'],
      perform: ['By the second chorus the whole stand has joined in, all nine foot of it.'],
      cry: ['“It’s the *pollen*,” says everybody at once. It is November.'],
      help: [
        'You get down in the mud with the rest of them. There is a short silence. Then somebody hands you the *good* spade.',
      ],
      magic: ['Nothing happens. “Do it again,” says {who}, “but in their penalty area.”'],
      isIt: [
        '“{Yes},” says {who}. “And it’s raining. And we’re three–nil down on the *coin toss*.”',
        '“{No},” says {who}. “Not till somebody mends that crossbar.”',
      ],
      whyIs: ['“Nineteen eighty-eight,” says {who} darkly. Nobody will tell you any more about nineteen eighty-eight.'],
      how: ['“Same as anything,” says {who}. “Look up, and kick it to somebody who’s not *them*.”'],
      speech: [
        '“{Echo}?” says {who}. “Right. Well. Can you do it and *run*?”',
        '“{Echo}?” says {who}. “Don’t tell the *other* lot.”',
      ],
    },
    recap:
      'You became player-manager of Fallow Road Ladies, with Bernie Okoro, Saoirse Flynn and one match left to save the ground.',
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
              on: 'no ball|without a ball|take the ball',
              so: '“Play,” you say. “Without?” says Tilly. They feel like idiots for ten minutes. In the eleventh the baker points, and calls, and Bernie goes, and eleven women watch a ball that is not there fly into the top corner. The *noise*.',
              change: { why: 'A goal without a ball', stats: { Belief: 3 } },
            },
            {
              do: 'Make them swap boots.',
              on: 'swap|boots',
              so: 'Nobody’s fit. They fall over. They hold one another up. The girl who missed her bus laughs so hard that she has to be carried. It turns out that she is a *sprinter*.',
              change: { why: 'Other people’s boots', stats: { Belief: 2 } },
            },
            {
              do: 'Let them have the chips.',
              on: 'chips|talk to them|sit down with them',
              so: 'You sit down in the mud, in a ring. “What are you scared of?” you ask. It goes all the way round. Nobody, in the whole ring, says *losing*.',
            },
          ],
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
              on: 'speech|talk to them|shout|bucket',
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
              on: 'boots|play myself|i’ll play',
              so: 'You do up the left. You do up the right, over the bad knee. When you look up, every single one of them has stood.',
              change: { why: 'Your boots', stats: { Belief: 6 } },
            },
          ],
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
              on: 'pass|shout|bernie|left',
              so: 'You do not need to. You see her shoulders drop. She *looks* at Bernie; and she smiles; and she lets go.',
              ending: 0,
            },
            {
              do: 'Nod. Whatever she does is right.',
              on: 'nod|trust her|up to you|shoot',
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
