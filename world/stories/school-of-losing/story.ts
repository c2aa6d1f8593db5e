/*
 * Holds one complete interactive story as a single typed constant, with no logic of its own.
 * Catalogue details and translated blurbs come first, then the characters with their replies, then
 * the scenes and endings. The parts refer to one another by plain values: scenes list characters
 * by `key`, a scene's `after` holds the `name` of an earlier scene, and the final choices point to
 * an ending by number. The plot runs in a straight line from `lesson` through `purse` and `names`
 * to `arena`, where it splits three ways. The import is type-only, so it leaves nothing behind at
 * run time.
 */
import type { Story } from '../../story';

/**
 * Ending numbers are zero-based positions in `endings`, so reordering that list means renumbering
 * the arena choices. The choice "Win." carries `ending: 1`, which is the second entry, "The
 * First", whose text opens with the single blow that the choice sets up; 0 is the draw and 2 the
 * paid defeat. Renaming a scene such as `purse` means changing the `after` of `names` too, and a
 * changed cast `key` must be followed through the `with` lists. Trigger phrases are alternatives
 * split by `|`, so a stray bar makes a new one. Keep `{who}` mid-sentence and `{Who}` at its
 * start.
 */
export const schoolOfLosingStory: Story = {
  slug: 'school-of-losing',
  by: 'barnaby',
  category: 'martialArts',
  alsoIn: ['comedy', 'historical', 'romance', 'academy', 'cultivation'],
  title: 'The School of Losing',
  summary:
    'Princes pay your school to win. Tomorrow you lose to the heir. Tonight he came over the wall, to ask if he could lose instead.',
  plot: 'For three hundred years the House of Orun has lost every duel it fought. It is a good living. A young lord needs a victory; he gets one, with gasps. Nobody is hurt but the pupils, and they have cushions.\n\nYou are the best loser in three generations. Tomorrow, before ten thousand people, you will be beaten by Prince Tavit of Ardashen. It has been paid for. What nobody has told you is what happens if he *wins*.',
  opening: [
    '“You died *nicely*,” says Master Zabel. “But you died like somebody with plans.”\n\nYou get up off the practice floor. It is your eleventh death since supper.\n\n“Tomorrow there’ll be ten thousand of them,” says Master Zabel. “I want the ones at the very back to *miss* you. Again. And this time, don’t look where you’re going to land.”\n\nA shoe comes over the courtyard wall. It is a very good shoe. After a moment there comes another one, with a foot in it, and then the rest of the Crown Prince of Ardashen, who hangs there by his elbows, in the moonlight, in his socks on the one side.\n\n“Good evening,” says the Crown Prince. “I’m so sorry. I’d like to learn how to *lose*.”',
  ],
  tags: ['Duel', 'Prince', 'Banter', 'Slow Burn', 'Peace'],
  also: {
    es: {
      title: 'La escuela de perder',
      plotSummary:
        'Los príncipes pagan a tu escuela por victorias hermosas. Mañana pierdes contra el heredero. Esta noche ha saltado el muro para preguntar si podría perder él.',
    },
    fr: {
      title: 'L’école de la défaite',
      plotSummary:
        'Les princes paient votre école pour de belles victoires. Demain, vous perdez contre l’héritier. Ce soir, il a sauté le mur pour demander s’il pouvait perdre à votre place.',
    },
    de: {
      title: 'Die Schule des Verlierens',
      plotSummary:
        'Prinzen bezahlen deine Schule für schöne Siege. Morgen verlierst du gegen den Thronfolger. Heute Nacht kam er über die Mauer und wollte wissen, ob nicht er verlieren könnte.',
    },
  },
  age: 1,
  fame: 82,
  point: 8,
  cast: [
    {
      key: 'tavit',
      name: 'Prince Tavit',
      called: 'Tavit',
      alias: 'tavit|prince|highness|your highness|crown prince|heir',
      summary: 'Heir of Ardashen. Has never lost anything but a shoe.',
      about:
        'Twenty-four, beautifully brought up, trained since he could stand. He cannot lose: his hands catch things before he has been asked. If he wins tomorrow, it is a sign from heaven, and sixty thousand men march at noon. He has told nobody, because nobody has ever asked him what he *wants*.',
      voice: 'spare-key',
      page: {
        meet: 'He comes over the wall at nine in the evening, shoe first. He has won a hundred and four duels. He has begun to suspect that somebody was *helping*.\n\nPrince Tavit of Ardashen would like to learn how to lose. He would need it by the morning. He has brought a cheese.',
        wants: 'to fall over, once, in front of everybody.',
        but: 'his hands have been so well brought up that they catch whatever is thrown. So far that is two cups, a lamp and you.',
        sounds: 'somebody knocking on a door that is already open.',
        says: 'I beg your pardon. I seem to have won again.',
      },
      outfits: {
        arena:
          'For the morning of the duel. It took four people to put it on him. None of them asked whether he was comfortable.',
        cook: 'What he wore to get out of the palace. He was given three orders for soup on the way, and has been worrying about them.',
      },
      does: [
        'Tavit catches a moth, apologises to it, and lets it go.',
        'Tavit stands on one foot. The other one has no shoe on, and he does not want to trouble anybody.',
        'Tavit tries to slouch. You can see how much he admires it in others.',
        'Tavit looks at the hills, where the little lights are, and away again.',
      ],
      knows: {
        'who is at the gate|who’s at the gate|who is that|who knocks|who is knocking':
          '“Somebody in new boots,” says Tavit. “You can hear them *pinch*.”',
        'shoe|foot|sock|socks':
          '“It slipped,” says Tavit. He looks at the shoe with some hope. “Would that count? As *losing*?”',
        'why lose|want to lose|why do you want|learn to lose|how to lose|lose':
          '“If I win, it’s a *sign*,” says Tavit. “They’ve had the trumpets cleaned.” He shuts his mouth, as though he had been about to say a good deal more.',
        'war|army|soldiers|soldier|march|noon|lights|hills|fires|camp|sign':
          '“Those are cooking fires,” says Tavit. “There are six thousand of them. Ten men to a fire.” He says it very quietly. “They go at *noon*. If heaven’s pleased with me.”',
        'win|won|hundred and four|undefeated|never lost|duels|best':
          '“A hundred and four,” says Tavit. “I thought that I was *good*. Then one of them winked.”',
        'king|father|queen|mother|palace|throne':
          '“My father won his when he was my age,” says Tavit. “There’s a painting. There’s a wall of names, too, but that’s in a *different* room.”',
        'general|voskan':
          '“He taught me to ride,” says Tavit. “He cried when I got up on the pony. He’s cried at every war *since*.”',
        cheese:
          '“One ought to bring something,” says Tavit. “I didn’t know what people *like*. It’s the first time that I’ve been anywhere.”',
        'zabel|master':
          '“She told me that my back foot was *vain*,” says Tavit. He is glowing. “Nobody’s ever told me anything.”',
        'refuse|say no|don’t fight|run away|stay at home': '“I did say no,” says Tavit. “They said how *modest*.”',
      },
      asked: {
        who: '“Tavit,” says Tavit. He seems to feel that there ought to be less of it than usual. “Just the *front* part.”',
        here: '“I’m escaping,” says Tavit. “Only as far as you, so far. I’m not very practised.”',
        plan: '“You teach me how to lose,” says Tavit. “Then I lose. Then everybody’s disappointed in me, and has *lunch*.”',
        truth:
          '“There is something,” says Tavit. He looks at the hills. “It’s rather large. I didn’t like to say it on your *doorstep*.”',
        why: '“There’s a boy who brings my water,” says Tavit. “He’s sixteen. On Thursday he came to say goodbye. He was so *proud*.”',
        unless:
          '“Then I win,” says Tavit, “and everybody throws flowers.” You have never heard the word sound like that.',
        fear: '“Are you?” says Tavit. “Oh, thank goodness.” He sits down next to you. “I thought that it was only *me*.”',
        rest: '“Of course,” says Tavit. He gives you his cloak, and then the cushion, and then looks about him for a wall to hold up behind you.',
        love: 'Tavit drops the cup. It breaks on the floor, into eleven pieces. You both stare at it. “I *dropped* something,” says Tavit, in a whisper.',
        age: '“Twenty-four,” says Tavit. “It’s in the calendar. They ring *bells*.”',
        well: '“Nobody has asked me that since the pony,” says Tavit. He thinks it over with great care. “No,” he says. “Thank you.”',
        want: '“I’d like to be bad at something,” says Tavit, “and have somebody *stay*.”',
        family: '“There’s a king,” says Tavit. “On Sundays we wave.”',
        me: '“I’ve seen you die nine times,” says Tavit. “I always came in by the back. You did one with a *letter* in your hand, and I couldn’t eat.”',
        boss: '“People generally look at me,” says Tavit, “when somebody asks that. So I look *behind* me.”',
        worst: '“I might win,” says Tavit. He leaves a space for you to laugh in. People do.',
        others: '“You,” says Tavit. “Her. And my other *shoe*.”',
        came: '“Over the wall,” says Tavit. “I’d tried the door. They would keep *bowing*, and I couldn’t get past.”',
        mind: '“That you make it look so *restful*,” says Tavit.',
        stuck:
          '“I’ve thought of that,” says Tavit. “There are ten thousand people coming. They’ve all bought *flags*.”',
        trust: '“I always have,” says Tavit. “Everybody. It’s been a very expensive way to find out who.”',
      },
      says: {
        refuse: ['“No,” says Tavit, with shining eyes. “You said *no* to me. Would you do it again?”'],
        kind: ['Tavit goes red to the ears, and bows to you, and then to the water butt.'],
        threat: ['“That’s very good,” says Tavit. “Could you do that *tomorrow*? In front of people?”'],
        speech: [
          'Tavit listens with his whole face. It is a thing that they do not teach in palaces, and he must have got it from the horses.',
        ],
      },
    },
    {
      key: 'zabel',
      name: 'Zabel Orun',
      called: 'Master Zabel',
      alias: 'zabel|master|teacher|master zabel|old woman',
      summary: 'Has been killed in public four hundred times. Never the same way twice.',
      about:
        'Sixty-one, grey plait, one knee that clicks. Thirty-one years ago she lost to the old king, when he was a prince. It was her finest death. The army marched at noon, and her two brothers were in it. She has never spoken of it. It was she who left the rope on the outside of the wall tonight.',
      voice: 'flint',
      page: {
        meet: 'She has been killed in public four hundred times, and never the same way twice. Strong men have gone home and written to their mothers.\n\nZabel Orun is the head of the only school in the mountains that teaches how to lose. She’ll tell you that anybody can *win*. One only needs somebody good on the other end.',
        wants: 'you to look where you fall, for once.',
        but: 'her best death was the worst thing that she ever did, and she did it perfectly.',
        sounds: 'a cushion, put down exactly where you are going to need it.',
        says: 'Again. And this time, mean it *less*.',
      },
      does: [
        'Master Zabel moves a cushion by two inches with her foot. She does not say why.',
        'Master Zabel’s knee clicks. Every pupil in the house sits up in bed.',
        'Master Zabel peels an apple in one long ribbon, and does not look at the hills.',
      ],
      knows: {
        'rope|wall|who let|how did he get|climb':
          '“Somebody left a rope out,” says Master Zabel. “Very *careless*.” She coils it over her arm, and hangs it up on the nail that is worn to the shape of it.',
        'win|won|winning|beat him|could i win|ever won':
          '“Nobody of this house has won since the roof was put on,” says Master Zabel. “There’s no *rule* against it. I’ve looked.”',
        'king|thirty-one|best death|finest|your best|brothers|brother':
          '“I’ll show you,” says Master Zabel. “Later. It’s on the wall. One can’t do it on an *empty* stomach.”',
        'war|army|march|noon|fires|hills|lights|soldiers':
          '“I see them,” says Master Zabel. She has cut the apple into three, and then, as if her hands had miscounted, into *five*.',
        'die|death|deaths|fall|falling|cushion|how do i':
          '“There are forty deaths,” says Master Zabel. “The Dropped Glove. The Unposted Letter. The Uncle. You’re still doing the *Uncle*.”',
        'prince|tavit|him':
          '“His back foot’s vain,” says Master Zabel, “and the rest of him is sorry for it. I’ve had *worse*.”',
        'money|paid|fee|contract':
          '“Forty crowns,” says Master Zabel. “It’s always been forty crowns. It was forty *then*.”',
      },
      asked: {
        who: '“Zabel Orun,” says Master Zabel. “You’ve been my pupil for nine years. Did you land on your *head*?”',
        here: '“A prince is on the wall,” says Master Zabel, “and you’ve left your left arm out. One thing at a *time*.”',
        plan: '“The plan is that you lose,” says Master Zabel. “It’s been the plan for three hundred years. I’ve been wondering who *made* it.”',
        truth: '“I’ve died for a living since I was nineteen,” says Master Zabel. “What do *you* think?”',
        why: '“Because you asked me, when you were twelve, what happened to the people who *won*,” says Master Zabel. “I gave you extra laundry. I’ve thought about it ever since.”',
        unless:
          '“Then they close the school,” says Master Zabel. She looks round it: the cushions, the one good lamp. “It’s a *building*,” she says.',
        fear: '“Good,” says Master Zabel. “Put it in the *shoulders*. It reads from the back.”',
        rest: '“Lie down,” says Master Zabel. “You’re good at *that*.”',
        love: '“Again,” says Master Zabel, with her back to you, “and this time, less *vibrato*.” It is a minute before she turns round.',
        age: '“Sixty-one,” says Master Zabel. “I’ve been dead for about nine *hours* of it, all told.”',
        well: '“It clicks,” says Master Zabel. “It has clicked since the king.”',
        want: '“I want to see something that I haven’t seen,” says Master Zabel. “I’ve seen you *lose*.”',
        family: '“I had two brothers,” says Master Zabel. She puts down the knife. “They liked a *parade*.”',
        me: '“You’re the best I ever taught,” says Master Zabel. “I’d hoped not to have to tell you until one of us was really dead.”',
        know: '“I’ve seen it from the floor,” says Master Zabel. “There’s no better *seat*.”',
        before: '“He falls downstairs for a duke, now,” says Master Zabel. “It’s *regular*.”',
        gain: '“Forty,” says Master Zabel, “and there’s soup. It’s made for people who’ve been run *through*, so they go easy on the salt.”',
        rules:
          '“Fall on the left. Die on the right,” says Master Zabel. “Never get up before they’ve *put down the flowers*.”',
        noise:
          '“That’s a drum,” says Master Zabel. “They’re only trying it.” It is some time before she goes on with what she was doing.',
      },
      says: {
        refuse: ['Master Zabel looks at you for some time. “That was very well *placed*,” she says.'],
        kind: ['“Straighten your sash,” says Master Zabel. In nine years it is the warmest thing that she has said.'],
        threat: ['“You’ve shown me that with your elbow already,” says Master Zabel.'],
        speech: ['“From the *stomach*,” says Master Zabel. She has heard every word.'],
      },
    },
    {
      key: 'voskan',
      name: 'General Voskan',
      called: 'General Voskan',
      alias: 'general|voskan|old soldier',
      summary: 'Has paid for a victory, and would like a receipt.',
      about:
        'Sixty, with a chest like a sideboard. He weeps at trumpets. He is not a cruel man; he has never once been to look at the second room, where the names are.',
      voice: 'foghorn',
      page: {
        meet: 'He has come at two in the morning with a purse and a torch, to make sure that everything is in order for heaven.\n\nGeneral Voskan has ordered a sign. He has ordered sixty thousand pairs of boots to go with it. He weeps at trumpets, and has brought his own.',
        wants: 'a sign from heaven, by noon at the latest.',
        but: 'he has never stayed to see what comes after the parade.',
        sounds: 'a trumpet, trying to be tactful.',
        says: 'Heaven will speak at eleven. I have seen the *programme*.',
      },
      does: [
        'General Voskan takes out a very large handkerchief, in readiness.',
        'General Voskan looks at his watch, and then, sternly, at the sky.',
      ],
      knows: {
        'war|army|march|noon|soldiers|why':
          '“Sixty thousand men,” says General Voskan. “In *new boots*. One cannot simply send them home. There are the boots to think of.”',
        'sign|heaven|omen':
          '“If the heir wins on the day, heaven is with us,” says General Voskan. “It has been with us *eleven* times. At forty crowns.”',
        'purse|money|pay|paid|crowns':
          '“Forty now, and forty after,” says General Voskan. “And do the one with the *letter*. I never get through the one with the letter.”',
        'names|second room|dead|wall of names':
          '“I am told that it is very tasteful,” says General Voskan. He puts away the handkerchief. It takes him two tries to find the pocket.',
        'enemy|who are we fighting|against whom|neighbours':
          '“The people on the other side,” says General Voskan. “They have *begun* it. Or will have, by noon.”',
      },
      asked: {
        who: '“I am VOSKAN,” says General Voskan. Somewhere a baby wakes, salutes, and goes back to sleep.',
        want: '“A sign,” says General Voskan, “by a quarter to twelve. They need time to form *up*.”',
        well: '“I have not slept,” says General Voskan. “I never can, before a *parade*.”',
        unless:
          '“Then I shall have to burn the school,” says General Voskan unhappily. “I saw my first death here. I was *six*.”',
      },
      says: {
        speech: ['“Capital,” says General Voskan. He was looking at the sky.'],
        threat: ['“SPLENDID,” says General Voskan. “What a pity that you *lose*.”'],
        refuse: ['“There is no *no* on the programme,” says General Voskan. He turns it over, to see.'],
      },
    },
  ],
  persona: {
    name: 'Sona Merik',
    about: 'Best pupil of the House of Orun. Has died two hundred and six times, and wept at three.',
  },
  storyContent: {
    with: ['zabel', 'tavit'],
    air: [
      'Somewhere up on the hills a great many people are trying to be quiet.',
      'A cushion, which nobody has touched, lets out a long breath.',
      'A flag is trying itself out in the wind.',
      'Somebody’s grandmother can be heard to say that it was better in *her* day.',
      'Forty pupils sigh, each in a different attitude of *despair*.',
    ],
    finds: [
      'On the inside of the gate somebody has cut a row of small notches, one for each year. Thirty-one years ago the row stops for a while, and then goes on in another hand.',
      'Under the practice floor lies a sword with an edge. It is the only one in the house. It is wrapped in a child’s shirt, and it has never been used.',
    ],
    things: {
      'shoe|shoes|boot':
        'You have the shoe. It is soft, and has a small crown stamped in the heel, so that wherever he goes he leaves a row of them. You wonder whether he *knows*.',
      'cushion|cushions|floor|mat':
        'The cushions have names sewn on them, from three hundred years of pupils. Yours says *ALMOST*. She did it herself.',
      'sword|swords|stick|staff|blade|weapon':
        'The practice swords are of ash wood, and hollow, so that they *ring*. It takes eleven years to learn to hit somebody with one and do them no harm. It takes about a minute to learn the other thing.',
      'wall|rope|gate|climb':
        'There is a rope on the far side of the wall. It has been tied with a pupil’s knot, at the height of a man who has never climbed anything. There is a *cushion* at the bottom.',
      'hills|hill|lights|light|fire|fires|camp|mountain':
        'You count the lights. You stop at nine hundred, because there are still as many hills. If you hold your breath you can hear it: a great many people, trying to be quiet.',
      'cheese|food|apple|bread|eat':
        'It is a very good cheese. It has been wrapped in the programme for tomorrow. *Eleven o’clock: Heaven Speaks*, you read, through the fat. *Noon: Departure*.',
      'moon|sky|star|stars':
        'The moon is nearly full. Tomorrow, says the almanac, is an excellent day for haircuts, and for *nothing else*.',
      'lamp|lantern': 'You turn up the lamp. Your shadow goes up the wall, and dies, rather well, without you.',
      'door|house|school|dormitory':
        'Over the door it says, in letters three hundred years old: *LET THEM HAVE IT*. It has always been taken for advice on manners.',
      'programme|flag|flags|trumpet|trumpets':
        'There is to be a trumpet for the victory, a trumpet for the sign, and a very long one for the departure. For you, there is a *triangle*.',
    },
    stock: {
      closing: [
        'There is some time left. It is not very *large*.',
        'A bit of plaster falls off the wall, with excellent timing.',
        'Up on the hills a horse coughs, and is told not to.',
        'You notice that you are standing in the Seventh Death. You stop it.',
        'Somewhere a pupil sighs, falls, and is caught by another.',
        'The cheese waits.',
        'A dog barks in the town, at a flag.',
        'Somewhere a trumpet is being practised under a blanket.',
        'Nobody has picked up the cushion. It seems to be *expecting* somebody.',
        'It would make a good place for a sentence that nobody says.',
      ],
    },
    moments: {
      given: [
        '“And I don’t have to *win* it?” says {who}. It takes a little while to go in.',
        '{Who} takes it in both hands, as one is taught to take a defeat.',
      ],
      held: [
        'You have been caught by a great many people. It is odd to be *held*.',
        '{Who} does not fall over. In this house that counts as a declaration.',
      ],
      hurt: [
        '{Who} staggers, clutches at the air, remembers a distant home, and goes down. Then {who} gets up. “Sorry,” says {who}. “*Habit*.”',
        '“Too honest,” says {who}, rubbing the place. “They’d have seen that from the *cheap* seats.”',
      ],
      taken: [
        'It is lighter than it looks. So is most of what they use here to break hearts.',
        'You have picked it up as you were taught to: as if it were the last thing that you would ever touch.',
      ],
      broken: [
        'There is a short, respectful silence. It was a very good *end*.',
        'The pieces lie quite naturally. One could not have arranged them better.',
      ],
      made: [
        '“It’s crooked,” says {who}. “Leave it. It’s the first thing here that isn’t *pretending*.”',
        'You stand back. Nobody falls off it, dies on it or weeps into it. It is merely *done*.',
      ],
      eaten: [
        'You eat standing up. One does not like to be found lying down for no *reason*.',
        'It tastes of smoke, and mountain, and somebody’s good intentions.',
      ],
      gone: [
        'Your feet put themselves where a person would stand who is about to be missed. You move them.',
        'The stones are cool, and know your back better than your feet.',
      ],
      rested: [
        'For a moment nobody is winning, and nobody is losing. One could get used to it.',
        'You breathe in, and out. Up on the hills sixty thousand people are doing the same.',
      ],
      left: [
        'You get as far as the bridge. There is a soldier on it, sitting on his new boots, in tears; they are the wrong size. He is sixteen. You show him how to lace them. Then you go back.',
        'You walk down through the town, under your own portrait, which they have hung across the street. *DIES AT ELEVEN*, it says. Somebody has drawn a heart. You turn round.',
      ],
      needed: [
        'Your hand opens, and it does not fall. Nine years of school: one does not drop a thing before its *scene*.',
        '“Not yet,” says {who}. “Never lose anything before there’s somebody to *see* it.”',
      ],
      kind: [
        '{Who} looks behind, to find out who won.',
        '“Nobody’s paid for that, have they?” says {who}. You say no. “Then I’ll *keep* it,” says {who}.',
      ],
      rude: [
        '“More breath,” says {who}, “and look at me when you *say* it.”',
        '{Who} takes it on the left side, where it shows best, and bows.',
      ],
      refused: [
        '“No,” says {who}. “Hm. One hears it so seldom from this side of the *cushion*.”',
        '{Who} steps back, and lets you have that one. It is done so well that you nearly miss it.',
      ],
      told: [
        '{Who} hears it through to the end, and does not applaud. It is meant as a compliment.',
        '{Who} is quiet for a bit. It is not one of the forty silences. It is just a person, thinking.',
      ],
    },
    recap:
      'On the night before your duel Prince Tavit climbed over the wall of Master Zabel’s school, to learn how to lose.',
    acts: [
      [
        {
          name: 'lesson',
          with: ['tavit', 'zabel'],
          on: 'teach|lesson|learn|lose|help him|help you|come in|come down|show|fall|practise|practice|train|prince|why|all right|yes|shoe',
          recap: 'You gave Prince Tavit his first lesson in falling over, and he could not do it.',
          text: 'He cannot do it.\n\nYou push him. He thanks you, and is still standing. You trip him; he turns in the air like a cat, lands, and catches the lamp. Master Zabel throws an apple at his head, without warning, from behind. He has peeled it before he notices.\n\n“I’m so *sorry*,” says Tavit wretchedly. “It’s my hands. They’ve been to all the best schools.”\n\nHe is standing on the practice floor in one shoe, with an apple, a lamp and both your practice swords. You have never seen anybody win so much in so short a time.',
          things: {
            'hands|hand':
              'You look at his hands. There is a small scar on every knuckle. He was four, he says. It was called *encouragement*.',
            'lamp|sword|swords|apple':
              'You hold out your own hand for it. He gives it back at once. It is the giving back, you notice, that he does *beautifully*.',
          },
          ask: [
            {
              do: 'Take both his hands, and fall over with him.',
              on: 'take his hands|hold his hands|hold both his hands|take both hands|hold hands|take his hand|fall with him|fall together|fall over with him|pull him down|hug him|hold him|dance with him|lean on him|let me catch you|kiss him|both fall',
              so: 'If they are holding yours they cannot catch anything. You lean back. There is a moment, at the top of it, when he could still save you both; you see him think of it; and then he shuts his eyes. You lie there on a cushion that says ALMOST. “Oh,” says Tavit, to the moon. “It’s so much *bigger* from here.” Neither of you has let go.',
            },
            {
              do: 'Teach him the Unposted Letter.',
              on: 'unposted letter|the letter|teach him a death|show him a death|show him how|teach him to die|teach him to fall|demonstrate|die for him|i fall over|show him the fall|watch me|do it like this|like this|let me show you|first death|easy one|relax',
              so: 'You show him. You are struck; you put your hand inside your coat; you find the letter that you never sent, and you look at it, and *then* you fall. When you open your eyes he is on his knees beside you, with his face all wet. “Who was it *to*?” says Tavit. Nobody has ever asked. You find, rather to your surprise, that you know.',
            },
            {
              do: 'Ask him what happens if he wins.',
              on: 'what happens if you win|what if you win|if he wins|if you win|what happens tomorrow|what happens at noon|why must you lose|why do you have to lose|why not win|why can’t you win|what are those lights|what’s on the hills|what aren’t you telling|tell me the truth|what’s the real reason',
              so: 'He puts down the swords, one beside the other. “It’s a sign,” says Tavit. “From heaven. That we’re to have the valley on the other side.” He nods at the hills, and all the little lights. “They’re not shepherds. They go at noon.” Master Zabel has stopped peeling. “I thought,” says Tavit, “that if I just *fell over*—”',
            },
          ],
          otherwise:
            'He tries by himself for an hour. At the end of it he has caught a moth, two cups and a pupil who fell out of the dormitory window to see what was going on.',
        },
      ],
      [
        {
          name: 'purse',
          after: ['lesson'],
          with: ['voskan', 'zabel'],
          on: 'general|knock|gate|hide|money|who is it|noon|war|army|soldiers|open|door|sleep',
          recap:
            'General Voskan came at two in the morning to pay for your defeat, while the prince hid under the cushions.',
          text: 'At two in the morning somebody knocks, in the rhythm of a march.\n\nThe Crown Prince of Ardashen goes under the cushions. Master Zabel sits down on top.\n\n“All in order for heaven?” says General Voskan. He fills the gate. He has a torch, a purse, and tears in his eyes already. “Forty now, and forty after. Eleven sharp. The boy strikes, you fall, the trumpets go, and by noon they’re over the pass. *Sixty thousand*. In new boots.” He blows his nose. “You will do the one with the letter?”\n\nThe cushions have stopped breathing.',
          things: {
            'cushion|cushions|tavit|prince|hide|hidden':
              'A hand has come out from under Master Zabel. It has caught the cup that the General was about to knock over. It puts it down, and goes back in.',
            'torch|boots|handkerchief':
              'He has new boots as well. They *hurt*. He is standing on the outsides of his feet, with great courage.',
          },
          ask: [
            {
              do: 'Take the purse.',
              on: 'take the purse|take the money|accept the purse|accept the money|accept it|take it|thank him|agree|say yes|pretend to agree|of course general|yes general|it will be done|i’ll lose|i will lose|i promise|shake his hand|give me the money',
              so: 'It is heavy. You have been paid for two hundred and six deaths, and never before wondered *whose*. “Heaven thanks you,” says General Voskan, and means it.',
            },
            {
              do: 'Give it back.',
              on: 'give it back|give back the purse|refuse the purse|refuse the money|refuse|i won’t|i will not|keep your money|don’t want your money|no deal|i won’t do it|i will not lose|i won’t lose|throw the purse|push it away|say no|not for sale|go away',
              so: '“My dear child,” says General Voskan. He is not angry. It is worse; he is *concerned*. “If you win, I have to burn the school. It’s in the regulations.” He looks round him, at the lamp and the cushions. “I was six,” he says. “It was the Dropped Glove. I’ve never got over it.” He leaves the purse on the step.',
            },
            {
              do: 'Ask him how many came home the last time.',
              on: 'how many came home|how many came back|how many died|how many will die|how many dead|what about the dead|the last war|last time|who came home|people will die|they will die|they’ll die|soldiers will die|think of the soldiers|why do you want a war|don’t go to war|stop the war|call it off|have you seen the names|second room',
              so: 'General Voskan opens his mouth. It stays open for some time. “I always ride at the *front*,” he says at last. “One doesn’t see, from the front.” He stands there in his new boots. He has forgotten to weep.',
            },
          ],
          otherwise:
            '“*Nerves*,” says General Voskan kindly. He puts the purse on the step, pats it, and goes off to look at the sky.',
        },
        {
          name: 'names',
          after: ['purse'],
          with: ['zabel', 'tavit'],
          isQuiet: true,
          recap:
            'Master Zabel showed you the wall of defeats, and told you about her best death, and the war that came of it.',
          on: 'zabel|master|wall|what should i do|your best|king|brothers|help|what now|win|rope|names',
          text: 'Behind the laundry there is a wall that you have dusted for nine years. Every defeat of the house is on it. Master Zabel holds up the lamp.\n\n*Zabel Orun*, it says, thirty-one years ago. *Lost to the Heir. The Unposted Letter.*\n\n“It was the first time that anybody did the letter,” says Master Zabel. “Ten thousand people. You could hear them *breathe*. I lay there with my eyes shut, and thought: I’ll never be so good again.” Her knee clicks. “Then I heard the trumpets. The long one. My brothers went past me, in step. They were so proud of me. They *waved*.”\n\nShe gives the lamp to the prince, since he will not drop it.\n\n“I left the rope out,” says Master Zabel. “I’ve left it out every night for a month. I can’t tell you what to do tomorrow. I only know how to do the *one* thing.”',
          things: {
            'wall|names|name|read|list':
              'You find your own name, two hundred and six times. Under tomorrow’s date it is already there, in pencil. Somebody has begun to rub it out.',
            'hug|hold|sorry|hand|comfort':
              'You put your arms round her. It is like embracing a gate. After a while the gate says, into your shoulder, “*Elbows*.”',
            'letter|who was it to':
              '“To them,” says Master Zabel. “It said *don’t go*. I’d written it, you know. It was a *real* letter.”',
          },
        },
      ],
      [
        {
          name: 'arena',
          after: ['names'],
          with: ['tavit', 'zabel', 'voskan'],
          on: 'morning|arena|fight|duel|go|eleven|ready|start|begin|bow|let’s|plan|tomorrow|sleep',
          recap: 'In the arena, before ten thousand people, you and Prince Tavit both fell over at the first blow.',
          text: 'Eleven o’clock. Ten thousand people. The triangle goes *ting*.\n\nYou bow. He bows. You both step in, raise your swords, meet each other’s eyes; and at the very first touch, with a terrible cry, you *both* fall over.\n\nThere is a long silence.\n\n“Who won?” says somebody’s grandmother.\n\nYou open one eye. A yard away the Crown Prince has opened one of his. “I *did* it,” he breathes. “Did you see?” High up in the royal box General Voskan is on his feet, with the programme in his fist. “AGAIN!” roars General Voskan. “It must be by *NOON*!”\n\nTavit looks at you, across the sand. The sundial says a quarter past.',
          things: {
            'lol|haha|hahaha|laugh|funny|giggle':
              'It begins with you. Then Tavit has it. It goes round the arena like a dropped tray, up to the top rows, where the helmets are.',
            'sundial|time|noon|clock|how long':
              'There is a shadow on the sundial, and a bronze line for noon. It is three quarters of an hour wide. You have never done a death that took longer than *four minutes*.',
            'crowd|people|audience|grandmother':
              'There are soldiers in the top rows, with their helmets on their knees. They have been let in for the sign. One of them has his boots off.',
            'zabel|master':
              'Master Zabel is in the front row, with an apple. She has not peeled it. She is sitting on her *hands*.',
            'trumpet|trumpets|voskan|general':
              'The trumpeters have the long one at their lips. They are going slowly purple.',
          },
          ask: [
            {
              do: 'Fight so well that nobody wins before noon.',
              on: 'fight until noon|fight till teatime|lasts till teatime|fight so well|claim a draw|call it a draw|fight till noon|until noon|till noon|past noon|make it last|keep fighting|keep going|nobody wins|no one wins|never finish|don’t finish|draw it out|draw|a tie|play for time|waste time|delay|stall|run out the clock|take our time|dance|dance with him|neither of us wins|long fight|fight all day|just keep fighting|stretch it out|as long as we can|dance around|dance till noon|till lunch time|until lunch|drag it out|let’s go on|go on and on',
              so: 'You get up, and hold out your hand, and pull him to his feet. “Don’t lose,” you say, quite low. “And don’t win. Can your hands do *that*?”',
              ending: 0,
            },
            {
              do: 'Win.',
              on: 'win|i win|beat him|defeat him|beat the prince|defeat the prince|knock him down|strike him down|hit him|i strike|let him lose|make him lose|win the duel|win the fight|disarm him|take his sword|fight to win|i attack|attack him|knock the sword out of his hand|sword at his throat|put my sword at his throat|i’m taking this one|this one’s mine',
              so: 'You have spent nine years learning exactly where a blow ought to land, so as to miss it. It is not difficult. You only have to stop *missing*.',
              ending: 1,
            },
            {
              do: 'Lose, as you were paid to.',
              on: 'i lose|lose the duel|lose the fight|lose as paid|lose to him|let him win|let the prince win|fall down again|fall over again|i fall|i die|die|play dead|do the letter|unposted letter|surrender|give up|i yield|do what i was paid for|do my job|let him stab me|let him hit me|let him strike me|die for the crowd',
              so: 'It is what you are for. You put your hand inside your coat. Already, in the tenth row, somebody has begun to cry.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'The Forty-First',
        text: 'Nobody who was there has ever been able to describe it. You go up the steps and along the wall. You fight on the royal box, and round General Voskan, twice. Every blow is caught, and every catch is handed back. At some point you notice that you are both laughing.\n\nThe shadow touches noon, and goes over it. Nobody looks. Up in the top rows they have taken off their helmets, and then their boots, the better to *see*.\n\n“Heaven,” says General Voskan hoarsely, at ten past three, “appears to be *undecided*.” And he sits down, and has a very good cry.',
        epilogue:
          'You stop at sunset, because he has dropped his sword to hold your hand. Sixty thousand men walk home in comfortable shoes. On the wall behind the laundry it says: *Nobody lost*. She cut it herself, and spelt it right on the second try.',
      },
      {
        type: 'bittersweet',
        title: 'The First',
        text: 'It takes one blow. It is not even a pretty one. The Crown Prince of Ardashen sits down in the sand, looks at his empty hands, and gives you a smile that ought to have been on the coins.\n\n“Oh, *well done*,” says Tavit.\n\nNo trumpet plays. On the hills the fires go out, one by one, with water. At dusk they burn the school. General Voskan holds the torch himself, and cannot see for tears. You stand in the road, forty pupils with a cushion each.\n\n“It was *upstage*,” says Master Zabel. She is holding your hand so hard that it hurts.',
        epilogue:
          'The new school is on the other side of the pass. They had heard of you there. It has a prince in it, who used to be one. He is bad at nearly everything, and everybody has stayed.',
      },
      {
        type: 'tragic',
        title: 'The Unposted Letter',
        text: 'It is the best that you have ever been. You find the letter. You look at it. You let them see, for the length of one breath, everything that will not happen now; and then you fall, and ten thousand people cry out as if it had been *them*.\n\nYou lie with your cheek on the sand. It is warm. You keep your eyes shut, and you hear the trumpet. It is the long one.\n\nThey go by you in step. Somebody has boots that are too large for him. “That was *wonderful*,” he calls down to you, and waves.',
        epilogue:
          'There is a wall behind the laundry, and there is a longer one in town. You dust them both. Every night you leave a rope out. He has not won anything since, and he has not come.',
      },
    ],
  },
};
