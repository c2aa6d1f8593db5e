/*
 * Supplies one complete interactive horror story as a single typed constant, with no functions and
 * no state of its own. Opening text leads into three acts of scenes, whose `on` strings list the
 * words tied to each scene, and the last act leads to one of two endings. Beside that path sit
 * replies that belong to no single scene: what the cast know and say, lobby objects, and stock
 * lines for common actions. The parts refer to each other by scene name, by array position and by
 * placeholders such as `{who}`, so renaming or reordering one part can disturb another.
 */
import type { Story } from '../../story';

/**
 * The `ending` numbers in the last act are zero-based positions in `endings`: linking arms carries
 * 0, which is “Eight”, and going for help carries 1, “Somebody Came”. Reorder that array and the
 * choices swap outcomes; note that 0 is a real value, not an absent one. Scene `milo` names `wall`
 * in `after`, so those two names must change together. Keys hold alternatives split by `|`, some
 * joined by `&`, and they overlap: `receiver` is in two entries of `things`, and “no flat nine”
 * contains words from the later `floor|flat|nine`. Objects keep these keys in written order, so
 * keep narrow entries above broad ones.
 */
export const flatNineStory: Story = {
  slug: 'flat-nine',
  by: 'pennyblack',
  category: 'horror',
  alsoIn: ['supernatural', 'thriller', 'psychological'],
  title: 'Do Not Answer Flat Nine',
  summary:
    'A night porter’s handover note. Rule 1: be polite. Rule 2: there are eight flats. You have just been rung by the ninth.',
  plot: 'Larkspur Court has eight flats, one lift and a switchboard with nine lights.\n\nThe last porter left you a note with eleven rules. The last three are in a different handwriting. For adults: people are hurt here, and not always by what you think.',
  opening: [
    'The ninth light comes on at ten past two.\n\nYou look at the note. It is taped to the desk, and the tape has been replaced a great many times.\n\n*7. Flat Nine will ring. It will ask for a plumber. There is no leak.*\n*8. Do not say “which floor”.*\n\nThe light blinks. It is a very patient light.\n\n*9. If you have already picked up*, says the note, in a hand that slopes the other way, *say that he’s on his way.*\n\nYou look down. The receiver is against your ear. You do not remember that.\n\n“Hello, dear,” says a woman’s voice. “There’s water coming through.”',
  ],
  tags: ['Rules Horror', 'Night Shift', 'Uncanny', 'Adults Only'],
  rating: '18+',
  age: 9,
  fame: 72,
  cast: [
    {
      key: 'agnes',
      name: 'Agnes',
      alias: 'woman|lady|voice',
      summary: 'From Flat Nine. Would like somebody to come up and have a look.',
      about:
        'A pleasant, elderly, slightly damp voice. Later, a dark fringe and a green dress. She has never hurt anyone who wiped their feet.',
      voice: 'good-china',
      page: {
        meet: 'It is ten past two in the morning. There are eight flats in the building, and the ninth has just rung down to ask whether somebody could pop up and have a look.\n\nShe is ever so sorry to trouble you. She has put the kettle on. She would like you to know that she has never hurt anyone who wiped their feet.',
        wants: 'somebody to come up. You would think that she had asked for the moon.',
        but: 'they do come up.',
        sounds: 'your favourite great-aunt, on a line with water in it.',
        says: 'Hello, dear. It is only me. It is always only me.',
      },
      outfits: {
        church:
          'Her coat and hat, in case anybody should ask her out. They are by the door. They have been by the door since 1974.',
        'dressing-gown': 'What she was wearing when the water came in.',
      },
      does: [
        'Down the line, somebody moves a bucket.',
        'Agnes hums two bars of a dance tune, and waits for you to do the third.',
      ],
      knows: {
        'how long|been here|been there': '“Since ten past two, dear,” says Agnes.',
        'why&wall|why&bulging|bulge':
          '“It leans, dear,” says Agnes. “It hasn’t anything to lean *on*, you see, but us.”',
        'which floor|what floor':
          '“Nine, dear,” says Agnes; and somewhere over your head a great many people breathe in.',
        'on his way|plumber&coming|sending someone|send somebody|someone is coming|he is coming':
          '“Oh, lovely,” says Agnes. “What’s his *name*, dear?” You look at the note. It does not say what his name is.',
        'no leak|isn’t a leak|there is no|no ninth|no flat nine|eight flats':
          '“No, dear,” says Agnes. “That’s what it says on the note. Who do you suppose asked them to *write* it?”',
        'wrong number|who is this':
          '“It’s only me, dear,” says Agnes. “It’s the right number. It’s the wrong *building*. But one gets used to it.”',
        'if it breaks|if you let go|let go|what happens if': '“Then it’s everybody’s wall,” says Agnes.',
        'trust you|lying to me|are you lying':
          '“I’ve only ever told the one fib,” says Agnes, “and they do so like to hear it.”',
        'cat|dog|pet':
          '“I did have a cat,” says Agnes. “He’s on the ceiling at the moment. He says that it’s *dry* up there.”',
        'are you&dead|ghost|are you real|alive':
          '“I don’t like to ask,” says Agnes. “It seems so rude, when one’s still paying the service charge.”',
        'who wrote|handwriting|wrote the note|other hand':
          '“The first eight are Milo’s,” says Agnes. “Such a tidy boy. The last three are yours, dear. You haven’t got to them yet.”',
        'danger|safe|hurt me|kill me': '“Not if you wipe your feet,” says Agnes. She seems to be quite serious.',
        'police|help you|rescue':
          '“They did send a constable,” says Agnes. “He’s next to Milo. He’s got lovely broad *shoulders*.”',
        'water|leak|plumber|ceiling':
          '“It’s coming up, not down,” says Agnes. “I did *say*. I told the last young man. He said that it couldn’t. He was very sure, all the way.”',
        'floor|flat|nine|where|lift|building': '“You just press eight, dear,” says Agnes, “and then don’t get out.”',
        'porter|last|milo|note|man':
          '“He’s here,” says Agnes. “Would you like a word? He can’t, at the moment. He’s got his mouth full.”',
      },
      asked: {
        who: '“Agnes, dear,” says the voice. “From Nine. We’ve spoken.” You have not. You can hear her smile. “You will have had a different name, then.”',
        here: '“There’s water coming through,” says Agnes patiently. “It’s only that nobody’s ever asked what it’s coming through *from*.”',
        plan: '“You send the man up. That’s how it goes,” says Agnes. A drip. “It was a good plan for the first seven.”',
        truth:
          'For a time there is nothing but the drip. “I tell them it won’t take long,” says Agnes. “That’s the one. That’s the only fib.”',
        why: '“I hear the little boys go past to school,” says Agnes. “On the stairs. One of them counts. I’d like him to get to *twenty*.”',
        unless:
          '“You can hang up,” says Agnes. “They generally do, at first.” And the ninth light comes on, on the board in front of you, while you are still holding the receiver.',
        fear: '“That’s sensible,” says Agnes. “Put a lamp on, dear. Not that one.” The lamp that you were reaching for flickers, and goes out.',
        rest: '“You have a sit down,” says Agnes warmly. “I’ll listen out.” You sit. You find that the chair is wet, and that it is the exact temperature of a hand.',
        love: 'There is a pause, and then the sound of someone, a long way up, patting her hair. “Nobody’s *ever* said that to the leak,” says Agnes.',
        age: '“Oh, I stopped,” says Agnes. “I was fifty-eight when the water came. I expect that I still am, somewhere dry.”',
        well: '“A little damp, dear,” says Agnes. “It’s good of you to ask. The others asked which *floor*.”',
        want: '“Somebody to come up and have a look,” says Agnes. “That’s all. You’d think that I’d asked for the moon.”',
        family:
          '“There was a Mr Agnes,” says Agnes. “He went to find the stopcock.” The line drips. “It was a *good* marriage.”',
        me: '“You’re the one who breathes through the nose,” says Agnes. “I’ve listened to you read that note. You move your lips, dear.”',
        know: '“One hears things, dear,” says Agnes. “In the *pipes*.”',
        boss: '“You are, dear,” says Agnes. “It says so on the door. They do keep having to paint out the *name*.”',
        worst: '“You could be rude, dear,” says Agnes. Something drips. “But you won’t be. I can always *tell*.”',
        before: '“He came up to have a look,” says Agnes. “They’re ever so loyal. He’s never once asked to go *down*.”',
        gain: '“A sit-down, dear,” says Agnes, “and somebody who’s pleased to see you. It’s more than they give you *there*.”',
        others:
          '“There are eight flats, dear,” says Agnes, “and they all sleep with the wireless on. So I’d say that *everybody* does.”',
        came: '“There was a bit of damp, dear,” says Agnes. “I said that I’d just put my back against it, till somebody *came*.”',
        stuck:
          '“You can, dear,” says Agnes. “It’s only down. They all go down, at first. It’s *coming out* that they’re no good at.”',
        trust: '“I’d trust the wall, dear,” says Agnes. “It’s never once *moved* without telling me.”',
        mind: '“That you’ve got a lovely telephone voice, dear,” says Agnes. “It’s a shame to keep it all the way down *there*.”',
        dread: '“That you’ll be *busy*, dear,” says Agnes.',
      },
      says: {
        refuse: ['“That’s all right,” says Agnes. “I’ll ring again. I’ve got all your numbers.”'],
        kind: [
          'The line is silent so long that you think it has gone. “Nobody’s asked me that since the flood,” says Agnes.',
        ],
        threat: ['“I was somebody’s mother,” says Agnes gently. “You can’t frighten me with a *poker*.”'],
        speech: ['“Mm,” says Agnes. A drip. A drip. “And have you eaten?”'],
      },
    },
    {
      key: 'milo',
      name: 'Milo Trent',
      alias: 'porter|milo',
      summary: 'The last porter. Wrote rules one to eight.',
      about: 'Grey, tired, peaked cap. He went up at ten past two on the ninth of March.',
      voice: 'lampblack',
      page: {
        meet: 'The last night porter left you eight good rules in a neat hand, half a sandwich, and his cap. He has been gone since March. He would like it known that he only went up to look at a tap.',
        wants: 'his break. He has been owed it since the ninth.',
        but: 'he was always too polite to let a telephone ring.',
        sounds: 'a man talking through a sponge, because he is.',
      },
      does: ['In the lift mirror a man in a peaked cap is mouthing something. It might be *rule ten*.'],
      knows: {
        'spoon|yoghurt':
          '“It was all that I had on me,” says Milo. “You’d be surprised what you can hold up with a spoon.”',
        'come with me|get out|escape|why don’t you leave|can’t you leave|tried to leave':
          '“I did try,” says Milo. “I told her that somebody was coming. I was thinking about my *tea*.”',
        'what happened|how did you|why did you go|why go up':
          '“I went up to look at a tap,” says Milo. He seems to have been over it a good many times, and never to have found the mistake.',
        'rule|rules|ten|note|eleven':
          '“Ten,” says Milo, out of the little speaker in the lift. He sounds as if he were talking round a sponge. “Ten is: *don’t read rule eleven till you’re*—” The doors open.',
      },
      asked: {
        who: '“Trent,” says Milo, round the sponge. “Nights.”',
        well: '“Wet,” says Milo.',
        want: '“My break,” says Milo. He has been owed it since March.',
      },
      says: {},
    },
  ],
  storyContent: {
    air: [
      'The lift passes your floor, going up, with the light on. There is somebody in it, facing the wall.',
      'A wet footprint dries on the lobby tiles. The next one does not.',
      'All eight post boxes are full. The ninth slot, which is painted on, has a letter in it.',
      'The wall clock says ten past two. It has said it since you sat down.',
    ],
    finds: [
      'There are nicks all along the edge of the desk. They are toothmarks, and they are on the porter’s side.',
      'The fire plan shows eight flats, and, very small, in the thickness of the wall between six and seven, a bath.',
    ],
    things: {
      'hang up|put down the phone|put the phone down|receiver':
        'You hang up. You have a very clear memory of hanging up. The receiver is against your ear. “There, dear,” says Agnes. “Did that help?”',
      'note|rules|tape|paper':
        'You lift the tape. There is another note under it, and another under that. The handwriting gets younger. The last one is in crayon.',
      'phone|receiver|switchboard|call|police|plumber':
        'You dial for a plumber. It rings. It rings, also, quite near by, behind the post boxes.',
      'lift|button|elevator':
        'You call the lift. It comes at once. It has the air of having been standing just behind you.',
      'water|wet|leak|drip|puddle':
        'You put a finger in it and smell it. It smells of pennies, and lavender, and a room where people have been waiting.',
      'door|street|outside|exit':
        'The street is there. It is dry. A taxi goes by. You look at it for some time, and then at your shoes, which have begun to leave prints.',
      'clock|time|watch':
        'Ten past two. You wait for a minute, by counting. Ten past two. Somebody behind you has been counting as well, and got a different number.',
      'spoon|bucket|mop|biscuits|tea|kettle':
        'There is a bucket in the cupboard, and a mop, and eight hooks with eight peaked caps on them. Yours is warm.',
      'mirror|cap|coat|uniform':
        'You look in the mirror. You straighten your cap. It takes him a moment to do the same.',
      'post|boxes|letter|letters':
        'There is one for you. It has been readdressed nine times. *Dear Porter*, it says. *By now.*',
    },
    stock: {
      closing: [
        'The ninth light blinks. It is being very good about it.',
        'Ten past two.',
        'Somewhere in the pipes a spoon taps, three times, and waits.',
        'You notice that you have wiped your feet.',
        'The lift has stopped at your floor. The doors stay shut.',
        'On the note there is a new line. It is only a comma, so far.',
        'Eight flats. You go over them on your fingers, and have to use your other hand.',
        'Someone upstairs is holding their breath. One can tell by the ceiling.',
        'It is quite warm, for water.',
      ],
    },
    moments: {
      given: [
        '“Nobody’s brought anything since the last one,” says {who}.',
        '{Who} thanks you twice. The second time comes from further down.',
      ],
      held: [
        '“You’re so *dry*,” says {who}, in wonder.',
        'It is like holding a coat that has been left out all night. It holds you back.',
      ],
      hurt: [
        '“That’s all right,” says {who}. “It all goes into the wall.”',
        'In the quiet afterwards something drips that was not dripping before.',
      ],
      taken: ['It is wet underneath.', 'You have the feeling that it had been expecting somebody taller.'],
      broken: [
        'Somewhere above you somebody moves a bucket, to be ready.',
        'When you look again it seems to have happened years ago.',
      ],
      made: [
        'It stays as you left it. You watch it for a while, to be sure.',
        '“That’s lovely,” says {who}. “That’s just how *he* had it.”',
      ],
      eaten: [
        'It tastes of pennies. You finish it, to be polite.',
        '“Good,” says {who}. “You’ll want something inside you. Something of your *own*.”',
      ],
      gone: [
        'Your shoes leave prints. The second pair is catching up.',
        'It takes as many steps as it ought to, and then one more.',
      ],
      rested: ['For a while nothing rings.', 'The drip waits for you. It is in no hurry either.'],
      left: [
        'You put on your coat, and go out, and down one step, and in at the door that you have just come out of. “That was quick, dear,” says somebody.',
        'You get as far as the taxi rank. The driver looks at your shoes, and at what is running out of them, and winds up his window. When you turn round you have not gone anywhere.',
      ],
      needed: ['“I’d keep that, if I were you,” says {who}. “I *was* you.”', 'Your hand is too wet to let go of it.'],
      kind: [
        '{Who} does not say anything. In the pipes something that has been tapping for years stops, to listen.',
        '“You’re the first who’s said so,” says {who}, “and then not run.”',
      ],
      rude: [
        '“You’re tired,” says {who}. “It’s always ten past two.”',
        '“Somebody else said that,” says {who}. “He’s sorry, now. He says so every night.”',
      ],
      refused: [
        '“No,” says {who}. “They do say that, to begin with.”',
        '“That’s quite all right,” says {who}. Somewhere a light goes out, and another comes on.',
      ],
      told: [
        '{Who} listens. So does something behind {who}.',
        '“I’ll remember that,” says {who}. “There’s so little that one can keep *dry*.”',
        '“Is that so?” says {who}. A drip. “And there we were, thinking that it was only us.”',
        '“Go on,” says {who}. “It’s the talking that holds it up, some nights.”',
      ],
    },
    recap:
      'On the night shift at Larkspur Court you answered the ninth light, and Agnes told you that water was coming through.',
    acts: [
      [
        {
          name: 'lift',
          on: 'lift|go up|go|eight|stairs|help|coming|on his way|look|check|nine',
          recap: 'You took the lift to the eighth floor, and it went on up, to where Agnes lives.',
          text: 'You press eight. The lift thinks about it.\n\nSix. Seven. Eight. The doors open on an ordinary landing, with an umbrella stand. You do not get out.\n\nThe doors close. The lift goes on up. It goes on for about as long as it would take to say your own name slowly. When they open again there is carpet, and the carpet is breathing, in a small way, like a person pretending to be asleep.',
          things: {
            'carpet|breathing|floor': 'You press it with your toe. It holds its breath.',
            'umbrella|stand|landing|eight':
              'There was an umbrella in it with your initials. You are sure of that now. You did not bring an umbrella.',
            'who’s there|hello|anybody|agnes': '“Nearly there, dear,” says Agnes. You are not holding a telephone.',
          },
          ask: [
            {
              do: 'Wipe your feet.',
              on: 'wipe my feet|wipe feet|wipe shoes|wipe boots|use the mat|clean my shoes|take off my shoes|dry my feet|be polite|mind my manners|stand on the mat|doormat|good manners',
              so: 'There is a mat. It says WELCOME, under the other thing that it says. You wipe your feet, and down at the end of the passage a door that was opening, quite fast, slows down, and opens nicely.',
            },
            {
              do: 'Press L, and go on pressing it.',
              on: 'press l|press lobby|press the button|push the button|go back down|go down|get out of here|escape|run|all the buttons|ground floor|close the doors|keep pressing|take me down|back to the lobby|nope|get back in the lift',
              so: 'The button comes off under your thumb. It is a tooth. From the speaker somebody sighs. “They always do that,” says Milo.',
            },
          ],
          otherwise:
            'The carpet lets out its breath at last. The doors close, as doors do that have had time to look at you.',
        },
        {
          name: 'ten',
          on: 'note|rule|rules|ten|eleven|read|leak|who are you|water',
          recap: 'A tenth rule appeared on the note: Agnes is not the leak, but what they used to stop it.',
          text: '*10*, says the note, where a moment ago there had been only tape, *She isn’t the leak. She’s what they used to stop it.*\n\nYour hand has left a mark on the paper. It is quite wet. So is the inside of your sleeve.',
          things: {
            'becoming|wet|sleeve|hand|mark|me':
              'You wring out your cuff. It takes a good while. When you have finished there is rather more water on the desk than there was in the sleeve, and rather less of the mark on your hand that says where you end.',
            'note|rule|tape|eleven|stop it|what did they stop':
              '*10a*, says the note, as you are looking at it. *Yes. Her. She said that she didn’t mind.* It has run out of tape.',
          },
        },
      ],
      [
        {
          name: 'wall',
          on: 'agnes|room|go in|wall|enter|water|help|look',
          recap: 'In Agnes’s flat seven porters were holding back a wall, and she was the eighth.',
          text: 'Her sitting room is very tidy, and up to the knee in black water. There are seven men in it, in peaked caps. They are standing in a row against the far wall with their arms linked and their backs to you. The wall is bulging.\n\n“There’s always been eight,” says Agnes. She is small, with a dark fringe, and stands with one palm flat against the plaster, as you would hold a door against a dog. Two of her fingers have gone through. “You can see where.”',
          things: {
            'pull one of them|pull him out|pull them out|pull the man|pull one out|drag him|rescue them|save them':
              'You take hold of the nearest sleeve, and pull. He leans the other way, as one leans on a door that somebody is trying. “You’d only get the half of me, sir,” he says.',
            'men|seven|porters|caps|help them':
              'You tap the nearest on the shoulder. He does not turn. “Mind the *wall*, sir,” he says, quite clearly, through a mouthful of plaster.',
            'behind|wall|bulge|what is it|other side':
              'You lay your ear to it. It is not water. Water does not know your name.',
            'agnes|fingers|hurt|does it hurt':
              '“Only when I think about my hands,” says Agnes. “So I think about *curtains*.”',
          },
          ask: [
            {
              do: 'Ask what is on the other side.',
              on: 'other side|behind the wall|behind it|in the wall|what are you holding back|what are they holding|what’s in there|what wants to get in|who’s knocking|what is it|what is that|why hold the wall|what’s pushing',
              so: '“The rest of the building,” says Agnes. “The part they never let.” Something on the other side knocks, quite politely, and asks, in your mother’s voice, for a plumber.',
            },
            {
              do: 'Take her place for a moment.',
              on: 'take her place|hold the wall|help her|let me help|help agnes|take over|hand on the wall|lean on the wall|hold it for her|let her rest|have a break|have a rest agnes|i’ll do it|swap places|give her a rest|my turn',
              so: 'You put your hand beside hers. It is like leaning on a sleeping horse. Agnes takes hers away, and looks at it, and opens and shuts it, and begins to cry. “It’s been since *Thursday*,” she says. The calendar behind her is for 1953.',
            },
          ],
          otherwise:
            'The wall goes in by about the width of a hand, as if it had heard what it wanted to. All seven men straighten their caps.',
          others: [
            {
              name: 'The nearest man',
              alias: 'men|man|porter|porters|nearest|guys',
              does: ['The nearest man shifts his feet under the water. All the others have to shift theirs.'],
              knows: {
                'pull|let go|come with me|get out|rescue|save':
                  '“Don’t *pull*, sir,” says the nearest man. “You’d only get the half of me.”',
                'these men|the men|who are they|who are all|who are the men':
                  '“Porters, sir,” says the nearest man. “In order.”',
                'how long|since when|when':
                  '“What’s the time, sir?” says the nearest man. You tell him. “Since then,” he says.',
              },
              asked: {
                who: '“Nights, sir,” says the nearest man, through the plaster. “I was nights.”',
                well: '“Can’t complain, sir,” says the nearest man. “Mouth’s full.”',
                want: '“Somebody to scratch my nose,” says the nearest man.',
              },
            },
          ],
        },
        {
          name: 'milo',
          after: ['wall'],
          on: 'milo|porter|men|leave|who|rule|talk|out',
          recap:
            'Milo Trent told you the last rule: you can leave, if you mean it when you promise her that somebody is coming.',
          text: 'One of the seven turns round. It takes him a while. It is Milo Trent; you know him from the photograph by the rota. He has no eyes to speak of, and a spoon.\n\n“Rule eleven,” says Milo, and he has saved it up so long that it comes out clean. “*You can leave. You just have to mean it when you tell her that somebody’s coming.*”',
          things: {
            'spoon|eyes|milo|why&spoon':
              '“I was having a yoghurt,” says Milo. It seems to be the thing that he minds most.',
            'leave|mean it|somebody’s coming|promise':
              'You try it over, under your breath. *Somebody’s coming.* It comes out as people say it on the telephone. All seven of them shake their heads.',
          },
        },
      ],
      [
        {
          on: 'help|crack|leave|save|agnes|hand',
          recap: 'The crack reached the ceiling, the day porter was ringing, and Agnes held out her hand.',
          isQuiet: true,
          text: 'The crack has reached the ceiling. On the desk, nine floors down, your telephone is ringing, and it is the day porter; it is her first week. She has two little boys.\n\nAgnes holds out her wet hand. She does not say anything. She has never once asked for herself.',
          things: {
            'rule eleven|the rule|rules':
              '“You have to *mean* it,” says Milo. “When you tell her. That’s all it ever was.”',
            'telephone|phone|day porter|boys|ringing':
              'It rings, and rings. You think of her, with her coat still on, looking at nine lights, and reading down the note to see what one does.',
            'agnes|hand|help': 'Her hand is cold, and soaking, and holds on exactly as hard as yours does.',
          },
          ask: [
            {
              do: 'Link arms.',
              on: 'link arms|join them|join the line|join the men|i’ll stay|stay here|stay with her|stay with agnes|stand in the gap|fill the gap|be the eighth|hold the wall|help them hold|i won’t leave you|take my place|take my arm|take the day porter’s place|squeeze in between|in between the men|hold it up with you|hold it with you|put me in the row|in the row with you',
              so: 'There is a gap. It is just your width. They have been very careful about it.',
              ending: 0,
            },
            {
              do: 'Go down, lock the front door, and ring every builder, priest and newspaper in the city until somebody comes.',
              on: 'get help|call for help|ring builders|call a builder|call a priest|phone everyone|call everyone|call the newspapers|call the fire brigade|call the police|somebody’s coming|someone is coming|help is coming|i promise|i’ll send someone|i’ll come back|go down|lock the front door|warn the day porter|warn her|stop the day porter|bring help|find someone who can fix|someone who can fix|somebody who can mend it|fetch people|get you out|get you all out|i’m going for help|going for help|go for help',
              so: '“Somebody’s on his way,” you tell her. And you look her in the face, and you mean it so hard that the lights come up.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'tragic',
        title: 'Eight',
        text: 'It is not so bad. You get used to the spoon.\n\nIt is quiet in the lobby, now. The ninth light goes out, and stays out, for eleven nights. Then it comes on.',
        epilogue: '*12*, you write, on a wet scrap, and pass it down the line. *Tell her to bring biscuits.*',
      },
      {
        type: 'bittersweet',
        title: 'Somebody Came',
        text: 'It takes four months, two bishops and a firm from Leeds. They fill it with concrete, and then with something else, and then with singing.\n\nThey bring out seven men, and cover their faces. The eighth stretcher is very light. “Mind your feet, dear,” says someone under the blanket, quite distinctly.',
        epilogue:
          'You still do nights. There are eight lights. You have taped up a new note. It has one rule. *Answer it.*',
      },
    ],
  },
};
