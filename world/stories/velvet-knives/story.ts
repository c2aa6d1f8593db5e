/*
 * Holds one interactive heist story as a single typed constant: its listing details, three cast
 * members with their replies, a Trust stat, and the scenes and endings. Nothing here runs; the
 * import is type-only, so it adds no runtime dependency, and the annotation just checks the
 * object's shape. The parts refer to each other by plain strings and positions: cast keys, scene
 * names, the stat name and the index of an ending. Three acts hold the scenes, and only choices in
 * the last act carry an ending.
 */
import type { Story } from '../../story';

/**
 * Rename or reorder both sides together. `ending: 0`, `1` and `2` are positions in `endings`:
 * giving Pip your name selects "In", taking the gun selects "Joker", and an ending inserted at the
 * front would shift all three. `after: ['roof']` and the `until.vault` replies rely on scene
 * names, `closes: ['gun']` on the last act's choice named `gun`, and `with` on cast keys. `Trust`
 * must match in the stat, the roll and each change. It starts at 10 within 0 to 20; breaking the
 * mirror, losing the roof roll and laughing in the vault give 10 + 1 - 3 + 4 = 12.
 */
export const velvetKnivesStory: Story = {
  slug: 'velvet-knives',
  by: 'inkwell',
  category: 'betrayal',
  alsoIn: ['thriller', 'action', 'adventure'],
  title: 'Knives Wear Velvet',
  summary: 'Four thieves. One diamond. One traitor. You know it is not you. That is all you know.',
  plot: 'The job is on Friday. The casino is the Alcazar, the stone is the Widow’s Tear, and the crew is the best that you have ever worked with.\n\nOn Monday somebody slid a photograph under your door. It is the four of you, at Sabine’s table, last night, laughing. It was taken from *inside* the room.',
  opening: [
    'Rain on the skylight, red light in the glass. Sabine deals.\n\n“Friday,” she says. “Nine minutes. In through the roof, out through the opera.” A card lands in front of each of you, face down. “I love you all very much. One of you is going to sell us.”\n\nNobody laughs. Pip does, a bit late.\n\n“I don’t mind,” says Sabine Roux, lighting up. Her hand is like a rock. “I’d only like to know who. So that I can wear the right *shoes*. Turn them over, darlings.”\n\nFour cards. Yours is the joker.',
  ],
  tags: ['Heist', 'Noir', 'Trust', 'Twists', 'Dice'],
  rating: 'm17',
  age: 18,
  fame: 85,
  point: 65,
  cast: [
    {
      key: 'sabine',
      name: 'Sabine Roux',
      alias: 'boss',
      summary: 'The plan. The dress. The way out.',
      about:
        'Thirty-eight, black bob, garnet velvet, a voice like the last drink. She has been betrayed by a husband, a bank and a country, and sends them all cards at Christmas.',
      voice: 'hearthside',
      page: {
        meet: 'She is the plan, the dress and the way out. Four of you round a table, one diamond under the lamp, and somebody has sold the other three. Sabine has dealt you all a hand, and is looking at nobody’s cards.\n\nShe has been betrayed by a husband, a bank and a country. She sends them each a card at Christmas. She puts in the address, so that they’ll know she isn’t hiding.',
        wants: 'to be wrong about one of you. She doesn’t mind which.',
        but: 'she will always leave you a way out, and then never forgive you for taking it.',
        sounds: 'the last drink, poured for somebody else.',
        says: 'Nobody leaves, darlings. The pudding is coming, and so is the truth.',
      },
      outfits: {
        nun: 'Sister Agathe. It took eleven weeks, and she has kept up the garden.',
        getaway:
          'Flat shoes, a headscarf, somebody’s old car. Nobody has ever described her like this. That’s what it’s for.',
      },
      does: [
        'Sabine blows smoke at the photograph. It does not blink.',
        'Sabine counts exits. It looks like flirting.',
        'Sabine takes your glass, drinks from it, and gives it back.',
      ],
      knows: {
        'drop me|let me fall|let go of me|if i fall': '“Then I shall be *extremely* cross with somebody,” says Sabine.',
        'your card|what card|which card|what did you get': '“The queen,” says Sabine. She has not turned it over.',
        'who took|photo|photograph|picture|camera': '“Somebody who was standing very near my gin,” says Sabine.',
        'trust me|do you trust|trust us': '“With my life, darling,” says Sabine. “Not with my *coat*.”',
        'going to die|we die|are we safe|make it out|be all right':
          '“Nobody dies on my jobs,” says Sabine. “People have tried. I simply don’t *book* it.”',
        'love us|love me|do you love':
          '“I said so,” says Sabine. “I said it first, before the other thing. Nobody ever listens to the first thing.”',
        'who is it|who do you think|is it me|who&traitor|who is the traitor|which of you|who’s going to sell|is it you|is it dominic|is it pip':
          '“If I knew that, darling, I’d have dealt five cards, or three,” says Sabine. She is looking at each of you in turn, as one looks round a room that one is about to leave.',
        'joker|my card|cards|what does it mean':
          '“It means that you can be anything,” says Sabine. “I dealt it to you on purpose. I *always* deal on purpose.”',
        'nine minutes|friday|the job|casino':
          '“Nine minutes,” says Sabine. “After that the guards come back from the fire that Pip is going to have. In through the roof. Out through the second act of *Tosca*.”',
        'traitor|who|sell|sold|betray': '“It’s always the one you’d have *forgiven*,” says Sabine.',
        'dominic|vale': '“Dom’s never lied to me,” says Sabine. “He can’t. He just goes very *handsome*.”',
        'diamond|tear|stone|why|widow': '“It was mine,” says Sabine. She says it to the ice. “I’m the widow.”',
        'pip|kid|boy': '“I found him in my coat,” says Sabine. “He was eight. He’d got as far as the *lining*.”',
      },
      asked: {
        who: '“Sabine Roux,” says Sabine, “this month.” She lights one cigarette from another. “And you’re the one who isn’t a traitor. We’re *all* the one who isn’t a traitor, darling. It’s getting crowded.”',
        here: '“Four people who’d die for each other,” says Sabine, “are trying to find out which of them would rather not.”',
        plan: '“Roof, rope, vault, opera,” says Sabine, on four fingers. She looks at the thumb. “And *that’s* what I haven’t told anybody.”',
        truth:
          'She turns up a card, shows it to you, and puts it back in the pack without looking. “There,” says Sabine. “I’ve shown you mine.” It is a while before you see that you were watching the wrong hand.',
        why: '“I was in a crew once where nobody asked,” says Sabine. “We were very polite. I went to all three *funerals*.”',
        unless:
          '“Then it’s three on a rope for four,” says Sabine. “Dominic will do the sum, and Pip will cry, and I’ll go *anyway*. I’ve had my hair done.”',
        fear: '“I should hope so,” says Sabine. “I never work with brave people. They’re so *loud*.” Under the table her foot finds yours, and stays there. It may be a signal. You hope that it is not a signal.',
        rest: 'There is a sofa behind the bar where nobody ever sleeps. You sleep. When you wake your shoes have been polished, your pockets have been gone through, and somebody has put a blanket over you. You never do find out whether it was the same person.',
        love: '“Careful,” says Sabine. “I *keep* things.” And later, when you look for your heart, or at any rate for your cigarette case, it is not where you left it.',
        age: '“Thirty-eight,” says Sabine. “There’s a passport that says thirty-one. I’m very attached to it.”',
        well: '“I’m in velvet, darling,” says Sabine. “That’s how I am.” It is a minute before you see that she has not touched her drink.',
        want: '“To be wrong,” says Sabine, “about one of you.” She squares the pack. “I don’t mind which.”',
        family: '“You’re looking at it,” says Sabine. Three people at the table look at their cards.',
        me: '“You count the exits, and then you hold the door,” says Sabine. “I’ve known you six years, and I’d know you with a bag on my head. I *did*, once. In Trieste.”',
        boss: '“I am, darling,” says Sabine. “You can always tell. It’s whoever *dealt*.”',
        worst: '“That I’m right,” says Sabine, “about *all* of you.”',
        before: '“He talked,” says Sabine. “I send him a card at Christmas. It comes *back*.”',
        others: '“One too many,” says Sabine.',
        came: '“I married a safe,” says Sabine. “It took me two years to get him open, and there was nothing *in* there.”',
        rules: '“Nobody carries a gun, nobody carries a grudge,” says Sabine, “and nobody *hums* in a lift shaft.”',
        stuck:
          '“There’s the door, darling,” says Sabine. “I’ve always kept one. I do like to see who looks at it *first*.”',
        trust: '“Me,” says Sabine. She blows out the match. “You see? You *looked*.”',
        mind: '“That somebody’s glass is *full*,” says Sabine. She doesn’t say whose.',
        noise:
          '“The lift,” says Sabine. Nobody here has rung for it. Four people put down their drinks without a *sound*.',
      },
      says: {
        refuse: ['“Everyone says no on a Monday,” says Sabine.'],
        kind: ['She looks as if you had cheated. “Don’t,” says Sabine. “I’ve only got the one mascara.”'],
        threat: [
          '“There’s the knife,” says Sabine, almost tenderly. “I was beginning to think you’d come *undressed*.”',
        ],
        speech: ['“That’s either the truth,” says Sabine, “or you’re better than me. I’d like it to be the truth.”'],
      },
    },
    {
      key: 'dominic',
      name: 'Dominic Vale',
      alias: 'dom',
      summary: 'Safes, silk, and very good shoes he cannot afford.',
      about: 'Thirty-four, fair, charming, in debt to a man with a dog.',
      voice: 'spare-key',
      page: {
        meet: 'Safes, silk, and very good shoes that he can’t afford. Dominic can hear a tumbler fall through four inches of steel. He does not seem to hear the man across the road, who has a dog, and has been there since Tuesday.',
        wants: 'ten thousand by Thursday. He laughs, so that you’ll know it was a joke.',
        but: 'he has charmed everybody he ever met, and has nobody to ring.',
        sounds: 'a champagne cork, some time after the party.',
      },
      does: [
        'Dominic smiles. It costs about a hundred pounds a month.',
        'Dominic’s phone lights up. He turns it on its face, like a card.',
      ],
      knows: {
        'who was that|that man|man with the dog|man in the alley|who is the man':
          '“Somebody I owe,” says Dominic. “You’ll notice that I don’t say *money*.”',
        'your card|what card|which card|what did you get': '“The knave,” says Dominic. “She thinks that she’s funny.”',
        'trust me|do you trust|trust you':
          '“I’ve held your rope,” says Dominic. For once he has forgotten to smile. “I’d do it in my *good* gloves.”',
        'phone|who&calling|who rang|message':
          '“My mother,” says Dominic. The telephone lights up again. It says *THURSDAY*.',
        'pip|boy|kid':
          '“He still cuts my sandwiches out of the good bread,” says Dominic. “He thinks that I’m *rich*.”',
        'debt|money|phone|dog|shoes':
          '“It’s handled,” says Dominic. There is a tooth missing from the smile. It is new.',
        'sabine|love|wife': '“Eleven years,” says Dominic lightly. “She thinks I stay for the *work*.”',
      },
      asked: {
        me: '“You lent me a tenner in Lisbon,” says Dominic, “and never wrote it down. I did.”',
        family: '“There’s you lot,” says Dominic, “and a man who rings me up.”',
        who: '“Dominic Vale,” says Dominic. “Boxes opened, ladies returned by midnight.” It used to get a laugh.',
        age: '“Thirty-four,” says Dominic. “The shoes are *younger*.”',
        well: '“Never better,” says Dominic. His knee is going, under the table, like somebody at a sewing machine.',
        want: '“Ten thousand by Thursday,” says Dominic, and laughs, to show that it was a joke. It was a very exact joke.',
      },
      says: {
        speech: ['“Darling, *obviously*,” says Dominic.'],
      },
      until: {
        vault: {
          'is it you|was it you|are you the traitor|did you sell|you&traitor':
            '“If it were me,” says Dominic, “I’d have had them take my *other* side.”',
        },
      },
    },
    {
      key: 'pip',
      name: 'Pip',
      alias: 'boy|kid',
      summary: 'Gets into anything. Never been let in.',
      about: 'Seventeen, cap, quick hands, quicker grin.',
      voice: 'quick-step',
      page: {
        meet: 'Pip can get into anything, and has never been let in. Seventeen, a cap, quick hands. Sabine found Pip in the pocket of her coat one winter, more or less, and there has been a second toothbrush ever since.',
        wants: 'a door with a name on. Doesn’t matter what’s behind it.',
        but: 'Pip is always halfway out of the window, in case somebody says to go.',
        sounds: 'a grin, from on top of the wardrobe.',
      },
      does: ['Pip gives you back your watch.'],
      knows: {
        'your card|what card|which card|what did you get':
          '“Two of clubs,” says Pip. “It’s *always* the two of clubs.”',
        'trust me|do you trust|trust you': '“Course,” says Pip. “You always give it *back*.”',
        'sabine|boss': '“She cuts my hair,” says Pip. “She’s had a razor that close to me since I was eight.”',
        'photo|photograph|camera|picture':
          '“Wasn’t me,” says Pip. Too fast. “I’m *in* it.” He is. He is the only one who is looking at the lens.',
      },
      asked: {
        why: '“I only wanted to see what it was like,” says Pip, “being *asked*.”',
        me: '“You’re the one who knocks,” says Pip. “On my door. It hasn’t got a lock. It’s hardly got a *door*.”',
        who: '“Pip,” says Pip. “Just Pip. There wasn’t any *more*.”',
        age: '“Seventeen,” says Pip. “I think. Nobody kept the receipt.”',
        well: '“Me? I’m *laughing*,” says Pip. He is not.',
        want: '“A door with my name on,” says Pip. “Doesn’t matter what’s behind it.”',
        family: '“Sabine found me in her coat,” says Pip. “I never really got out of it.”',
      },
      says: { speech: ['“Yeah, yeah,” says Pip. He is listening with his whole back.'] },
      until: {
        vault: {
          'is it you|was it you|are you the traitor|did you sell|you&traitor|why&laugh|laugh late|laughing':
            '“*Me?*” says Pip. “You’ve got to be somebody, to do that.” He is looking at his card.',
        },
      },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Trust',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '10',
        description: 'What is left between the four of you.',
        bar: true,
        barColor: '#E02A4A',
      },
    ],
  },
  storyContent: {
    with: ['dominic'],
    air: [
      'Down in the street a car door shuts, and no one walks away.',
      'The neon says ALCAZAR, then ALCA, then nothing, then your name; no; ALCAZAR.',
      'Rain tries the skylight, like a hand trying a window.',
      'Somebody’s ring is tapping on somebody’s glass.',
      'The needle has got to the end of the record. No one wants to turn his back.',
    ],
    finds: [
      'The joker has been marked: one tiny cut, in the corner. So have the other three.',
      'In the lining of Sabine’s coat there is a plane ticket. One way. It is in *your* name.',
    ],
    things: {
      'card|cards|joker|deck':
        'You turn the joker over. On the back there is lipstick, a phone number, and the word *don’t*.',
      'photo|photograph|envelope|picture':
        'You hold the photograph up to the light. You are all laughing. You count the glasses. There are five.',
      'gun|pistol|knife|weapon': 'There is a gun under the table. There are, it turns out when you feel about, *four*.',
      'drink|whisky|wine|glass|champagne|bar': 'You pour yourself one. Everybody watches which bottle.',
      'window|skylight|rain|roof':
        'You look up. There is a wet handprint on the skylight. It is on the side with the ceiling.',
      'phone|call|police':
        'You lift the receiver. It is already somebody’s turn. “—all four of them,” says the line; and hears you breathe; and goes quiet.',
      'shoes|dress|suit|clothes|coat':
        'In your coat there is a ticket for the night train. It is for one. It is not your coat; you have all got the same one.',
      'plan|map|blueprint|safe|vault|diamond|stone|money':
        'You go through it again. Nine minutes, four people, three ropes. It has been a very good plan for as long as nobody counted the ropes.',
      'music|record|dance|piano':
        'You put the needle back. It is a tango. Nobody sits down, and nobody turns round; it is the most dangerous dance that you ever saw.',
    },
    stock: {
      closing: [
        'Nobody has picked up their change.',
        'Friday comes one drink closer.',
        'Somebody here has stopped lying. It makes the others sound odd.',
        'Sabine shuffles. It is only a noise that she makes while she counts.',
        'You all laugh, a moment apart.',
        'The ice moves in a glass that no one is holding.',
        'There are four coats on the hooks. Each of them has been searched, very neatly.',
        'Downstairs the band plays the one that they play when someone is leaving.',
        'The neon goes red, and everybody looks guilty; and blue, and everybody looks drowned.',
      ],
    },
    moments: {
      given: [
        '“What do I owe you?” says {who}. In this company nobody has ever been told *nothing*.',
        '{Who} holds it as one holds something that is going to be missed by somebody.',
      ],
      held: [
        '{Who} goes still, counts your hands, and then stops counting.',
        'Afterwards nobody’s pockets are any lighter. In your trade that is a declaration.',
      ],
      hurt: [
        '{Who} does not lift a finger. One of you has to be the one who didn’t.',
        '“Was that personal?” says {who}. “I’d only like to know which drawer to keep it in.”',
      ],
      taken: [
        'Old habit. You had it before you had decided to.',
        'Nobody could have heard it go. You are rather proud of that.',
      ],
      broken: [
        'That was evidence, or it wasn’t. It isn’t now.',
        '“I never cared for it,” says {who}, looking at what is left. It may even be true.',
      ],
      made: [
        'You do it as you would on a job: once, and without looking.',
        '“Tidy,” says {who}. It is not a word that this crew throws about.',
      ],
      eaten: [
        'It tastes of nothing that it shouldn’t. You notice that you were checking.',
        '{Who} watches until you have swallowed, and then breathes out.',
      ],
      gone: [
        'You move like somebody who is paid not to be noticed. {Who} notices.',
        'You know without turning round whose eyes those are.',
      ],
      rested: [
        'It is quiet. It is the sort of quiet that people keep things in.',
        'You listen to somebody breathe. You could pick out any of the four of you in the dark.',
      ],
      left: [
        'You get as far as the street. In three doorways three cigarettes are glowing. You know each of them by the way it is held. You turn round, and they go out one after another, and nobody ever mentions it.',
        'You have a ticket for the night train, for one. You stand on the platform, and watch one seat go by, lit up and empty. Then you walk back.',
      ],
      needed: [
        '“Not yet,” says {who}, with two fingers on your wrist. “Somebody’s going to want to see that again.”',
        'You have done it to better things, for less. This time your hands would like to keep it.',
      ],
      kind: [
        '{Who} has been flattered by experts. This seems to be the other thing.',
        '“Say that again when I’ve nothing up my sleeve,” says {who}, not very steadily.',
      ],
      rude: [
        '{Who} lets it lie there, face up, where everybody can see it.',
        '“There you are,” says {who}. “I’d wondered who was being so polite.”',
      ],
      refused: [
        '“No,” says {who}. “Good. It’s the first thing that I’ve believed all week.”',
        '“Then it’s no,” says {who}, and looks to see who was relieved.',
      ],
      told: [
        '“I believe you,” says {who}, and sounds as surprised by it as you are.',
        '{Who} hears you out, right to the end. In this crew that is a present.',
        '{Who} turns that over, finds no mark on the back, and keeps it.',
      ],
    },
    recap:
      'Sabine Roux told her crew, Dominic, Pip and you, that one of you was going to sell the others before Friday.',
    acts: [
      [
        {
          name: 'mirror',
          on: 'photo|photograph|picture|camera|turn|card|joker|who|look|ask|evidence',
          recap: 'Dominic saw that the photograph had been taken from behind Sabine’s mirror.',
          text: 'You put the photograph on the bar, in front of Dominic.\n\nHe goes very handsome.\n\n“Good angle,” he says. “Whoever it was had to be about— *there*.” He points, and you both look. It is the mirror. It is Sabine’s mirror.',
          things: {
            'mirror|behind|glass|dominic|camera':
              'You lay a finger on it. There ought to be a gap between your finger and the one in the glass. There is no gap.',
            'who had|whose mirror|where did she get|sabine’s mirror':
              '“It came with the flat,” says Sabine, when you ask. She has her back to it. She has *always* sat with her back to it.',
          },
          ask: [
            {
              do: 'Break it.',
              on: 'break|smash|shatter|crack it|punch the mirror|throw glass at it|throw something at mirror|hit the mirror|shoot the mirror|take it down|take mirror down|pull it off the wall|kick it in|look behind it|look behind the mirror',
              so: 'It comes down like applause. There is a hole in the wall behind it, and a camera. The red light is on. You wave. A long way off, in some van, somebody spills his coffee.',
              change: { why: 'The mirror', stats: { Trust: 1 } },
            },
            {
              do: 'Smile into it, and tell nobody.',
              on: 'smile|tell nobody|say nothing|keep it secret|keep quiet|pretend not to notice|pretend i didn’t see|act normal|act natural|play along|fix my hair|feed them lies|use it against them|wink at mirror|wave at mirror|don’t tell anyone|let them watch',
              so: 'You fix your hair. You say, to your own face, and to whoever is behind it: “Thursday’s better for us.” It is the first card that you have played.',
            },
          ],
          otherwise:
            'That evening Sabine hangs her coat over the mirror, as if there had been nowhere else for it. Nobody tells the truth in front of that coat again.',
        },
        {
          name: 'alley',
          on: 'dominic|follow|debt|dog|suspect|night|leave|spy',
          recap: 'You followed Dominic, and saw a man with a dog offer him an envelope.',
          text: 'You follow Dominic. He goes to a church, a bookmaker and a butcher’s. In the alley behind the butcher’s there is a man with a dog.\n\nYou cannot hear. You see the envelope. You see Dominic shake his head; and then the man says something else, quite short, and Dominic stops shaking it.',
          things: {
            'dog|envelope|man|listen':
              'It is a very small dog. It has a very small coat. It looks at Dominic in just the way that the man does.',
            'dominic|call|shout|help':
              'He turns his head. He has seen you, you are sure of it. He lights a cigarette, so that you shall see his hands, and how they are.',
          },
          ask: [
            {
              do: 'Step out.',
              on: 'step out|come out|confront him|confront them|talk to him|show myself|walk up to them|go up to him|call his name|call dominic|shout dominic|interrupt them|stop him|grab the envelope|take the envelope|help him|attack the man|ask him what is going on',
              so: '“Ah,” says Dominic. He looks, of all things, *relieved*. “They’ve got a picture of Pip,” he says. “Coming out of school.”',
            },
            {
              do: 'Go home, and wait to see whether he tells you.',
              on: 'go home|go back|leave them|sneak away|creep off|walk away|see if he tells|wait for him to tell|give him a chance|let him tell me|trust him|ask him later|talk tomorrow|wait till tomorrow|don’t let him see me|pretend i wasn’t there',
              so: 'He does not. He brings you flowers. They are the right ones. You have never told him which.',
            },
          ],
          otherwise:
            'The man goes, and the dog goes. Dominic stands there a little longer, and does up his jacket like somebody shutting a safe. In the morning he says that he slept very well.',
        },
      ],
      [
        {
          name: 'roof',
          on: 'friday|roof|job|casino|rope|ready|go|start|trust',
          recap: 'On Friday Sabine, Dominic and Pip let you down from the roof of the Alcazar on a rope.',
          with: ['sabine', 'dominic', 'pip'],
          text: 'Friday. The roof of the Alcazar, forty storeys up, in evening dress. The rope is round your waist. It goes over the pulley, and into three pairs of hands.\n\n“Ready?” says Sabine in your ear.\n\nNine minutes. You look back, once. They are all three smiling at you. You have never seen anything so frightening.',
          things: {
            'rope|smile|jump|trust|ready':
              'You give the rope a tug. It gives you one back. You try to tell from the tug whose hands they are, and which of them is crying.',
            'sabine|dominic|pip|look': '“Don’t look *back*, darling,” says Sabine. “It’s only us.”',
          },
          roll: {
            for: 'Let them lower you',
            dc: 12,
            stat: 'Trust',
            win: 'You lean back on nothing. They *have* you. Down you go past thirty floors of other people’s dinners, as smooth as a sentence.',
            lose: 'The rope jerks. You drop a whole floor, and stop, nose to nose with a child eating an ice. Overhead somebody is swearing, and somebody is crying. You cannot tell who is which. Your own gun goes past you, turning over and over, and it is a long time before you hear it arrive.',
            closes: ['gun'],
            loseChange: { why: 'The rope slipped', stats: { Trust: -3 } },
          },
        },
        {
          name: 'vault',
          after: ['roof'],
          on: 'safe|vault|diamond|open|tear|stone|steal|take|go on',
          recap: 'The Widow’s Tear was gone: Sabine had taken it on Tuesday, to see who would still come.',
          with: ['sabine'],
          text: 'The vault. The Widow’s Tear, on its little cushion. It is not there.\n\nThere is a card. It is a queen. On the back, in Sabine’s hand: *I took it on Tuesday. I had to know who’d still come. S.*\n\nAnd the steel door says, behind you, very softly, *click*.',
          things: {
            'card|queen|sabine|tuesday':
              'You turn it over. You turn it over again. Under the *S* there is one more line, quite small, in pencil: *I’m so glad it’s you. I’m so sorry it’s you.*',
            'door|click|locked|open|out':
              'It is nine inches of steel. Somebody on the other side has his forehead against it. You cannot hear that. You just know.',
          },
          ask: [
            {
              do: 'Laugh.',
              on: 'laugh|giggle|haha|funny|good one|well played|clever sabine|clever woman|brilliant|you got me|it’s a joke|that’s so you|i should have known|typical sabine|chuckle|smile',
              so: 'You laugh till you have to hold on to the cushion. “God,” says Sabine’s voice in your ear, shaking. “*God*, I hoped that it wasn’t you.”',
              change: { why: 'You came anyway', stats: { Trust: 4 } },
            },
            {
              do: 'Ask her who shut the door.',
              on: 'who shut door|who closed door|who locked door|was that you|did you lock|did you shut|did you close|why is the door locked|who did that|who’s out there|who’s behind the door|what was that|why lock me in|let me out|is it a trap|is this a trap|tell sabine the door shut',
              so: 'Silence on the line. You can hear her counting. “That wasn’t me,” says Sabine Roux.',
            },
          ],
          otherwise:
            'Nobody says anything, in your ear or out of it. Inside the steel a bolt goes one notch further home.',
        },
      ],
      [
        {
          on: 'pip|who|traitor|door|out|why|police',
          recap: 'It was Pip who had sold you, for a name of his own, and Sabine came in with a gun.',
          with: ['pip', 'sabine'],
          isQuiet: true,
          text: 'It was Pip. Of course it was Pip.\n\nHe is on the other side of the glass, with his cap in his hands. They had told him that she would get five years, and that he could have a *name*. On paper. A real one.\n\n“I’ve never been in anything,” says Pip. His face is running. “I’ve only ever been *let* in.” Under his hand is the switch. There are boots on the stairs. Sabine has come in at the far door with a gun. It is not pointing at anyone. It weighs a ton.',
          things: {
            'why didn’t you tell|didn’t tell us|tell us|could have asked|why not ask':
              '“You’d have said *yes*,” says Pip. “I know you would.” He wipes his nose on the cap. “And then it’d only have been you, letting me in.”',
            'pip|forgive|why|name|sorry':
              '“They showed me the *form*,” says Pip. “It had a box on it. It said SURNAME. I’ve never had anything to put.”',
            'boots|police|stairs|hurry': 'Forty stairs. You can hear somebody with a bad knee.',
            'sabine|gun|shoot|don’t':
              '“I had a speech,” says Sabine. “It was *such* a good speech.” The gun has come down until it is pointing at her own shoes.',
          },
          ask: [
            {
              do: 'Give him your name.',
              on: 'my name|take mine|have mine|give him a name|share my name|be my brother|adopt him|use my surname|i forgive you|forgive him|forgive pip|you’re family|one of us|my surname|come with us|you belong with us|you already have a name|called the same as me|same name as me|little brother|my little brother|my own surname|with my surname|sign the form',
              so: '“It’s a good one,” you tell him. “I’ve hardly used it.”',
              ending: 0,
            },
            {
              do: 'Say to Sabine: you’d have forgiven him.',
              on: 'you’d have forgiven him|you would forgive him|sabine forgive him|forgive him sabine|you love him|you love pip|he’s your boy|he’s your son|he’s just a kid|he’s only a child|sabine don’t shoot|put the gun down|lower the gun|you found him in your coat|you raised him|remember the coat|you love that boy|don’t kill him|can’t shoot the child|child you brought up|you brought him up',
              so: '“I know,” says Sabine. “That’s how I should have known.”',
              ending: 1,
            },
            {
              name: 'gun',
              do: 'Take the gun.',
              on: 'gun|take the gun|grab the gun|snatch gun|give me the gun|hand over gun|shoot|shoot him|shoot pip|shoot sabine|kill him|kill pip|kill her|pull the trigger|disarm her|end this|wrestle the pistol|take the pistol|hand me the weapon|take the weapon|grab the weapon',
              so: 'She lets you. That is the worst of it. She has been tired for such a long time.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'In',
        text: 'The switch goes over. The door sighs. Four people come out through the opera, in the second act, across the stage, and *bow*.\n\nThere is a boat. There is a stone the size of a tear, going from hand to hand in the dark, because nobody wants to be the one who is holding it.\n\n“Who *am* I, then?” says Pip. You tell him. He says it over, and over, like somebody trying a key.',
        epilogue: 'They dealt again, that night. Four cards, face up. They had cut the joker in quarters.',
      },
      {
        type: 'bittersweet',
        title: 'The Right Shoes',
        text: 'She puts down the gun. She takes off her shoes; they are the flat ones. She had worn the flat ones.\n\n“*Run*, baby,” says Sabine Roux to the boy she found in her coat; and sits down on the floor of the vault with her back to the door, and holds it shut for you all.',
        epilogue: 'Five years. Three people at every visiting day. One of them always gives back the guard’s watch.',
      },
      {
        type: 'tragic',
        title: 'Joker',
        text: 'It is loud. It was only ever going to be one of you.\n\nAfterwards you find that you have got the diamond in your hand. Dominic put it there. He is walking away, very straight, in those good shoes.',
        epilogue: 'You live by the sea. You have a mirror. You have turned it to the wall.',
      },
    ],
  },
};
