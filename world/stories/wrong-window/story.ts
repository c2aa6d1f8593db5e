/*
 * Defines one complete story as a single constant object, with no functions and no work at load
 * time beyond building the literal. Cast entries hold each character's replies, keyed by phrases
 * joined with bars, while the story content holds the scenes, stock lines and endings. Scenes sit
 * in three nested act lists and are tied together by name: a scene's "after" list names the scene
 * before it, and choices in the last scene point into the endings list by position. The import is
 * type-only, so it is erased on compilation and serves only to check the object's shape.
 */
import type { Story } from '../../story';

/**
 * Cross-references here are plain strings and positions, so edit both ends together. Renaming
 * "ladder" also means changing the "after" of "letter-boxes", and that scene's name is in turn a
 * key under Mrs Abara's "until". Endings count from zero: "Go down." carries 0, the first ending,
 * and "BUILD IT" carries 1, the bridge, so swapping the two endings would swap their outcomes, and
 * 0 must not be read as no ending. Phrase keys overlap: "miss clara" fits Theo's first "knows"
 * entry and the later, broader "clara" one. JavaScript keeps such string keys in written order, so
 * keep narrow entries ahead of broad ones.
 */
export const wrongWindowStory: Story = {
  slug: 'wrong-window',
  by: 'saltlamp',
  category: 'romance',
  alsoIn: ['sliceOfLife', 'comedy'],
  title: 'Letters for the Wrong Window',
  summary:
    'Love letters, taped to the glass. Someone across the courtyard means every word. They are for the tenant before you.',
  plot: 'You have lived at number forty for nine days. You own one pan and no curtains.\n\nEvery evening a light goes on across the courtyard, and a man in a jumper tapes a sheet of paper to his window, in handwriting big enough to read from yours. It took you a week to understand that he does not know she has moved out. It has taken you two more evenings not to tell him.',
  opening: [
    'It is raining into the courtyard in the soft, unserious way it does here, and the light across the way has just come on.\n\nTonight’s letter is long. He has had to use three sheets.\n\n*I WALKED PAST THE BAKERY AND IT STILL SMELLS OF THE DAY WE BURNED THE CAKE. I’M NOT ASKING FOR ANYTHING. I JUST THOUGHT THE CAKE WOULD WANT YOU TO KNOW.*\n\nHe smooths down the tape with his thumb. He has a smudge of pencil on his nose; you can see it from here. Then he does what he has never done before. He looks up, straight across, through the rain, at you.',
    'Mrs Abara has the keys to everything, including, it turns out, the subject.\n\n“You’ve been reading his letters,” she says, handing you a parcel that is not for you either.\n\n“I haven’t got curtains,” you say.\n\n“No,” says Mrs Abara. “I noticed you hadn’t *bought* any.”',
  ],
  tags: ['Slow Burn', 'Neighbours', 'Rain', 'Mistaken Identity', 'Cosy'],
  audience: 'female',
  also: {
    es: {
      title: 'Cartas para la ventana equivocada',
      plotSummary:
        'Alguien al otro lado del patio pega cartas de amor en el cristal. Son preciosas. Son para la inquilina anterior.',
    },
    de: {
      title: 'Briefe ans falsche Fenster',
      plotSummary: 'Jemand gegenüber klebt Liebesbriefe ans Glas. Sie sind wunderschön. Sie gelten der Vormieterin.',
    },
  },
  age: 63,
  fame: 92,
  cast: [
    {
      key: 'theo',
      name: 'Theo Lindqvist',
      alias: 'neighbour|neighbor|engineer|mister',
      summary: 'Draws bridges for a living. Cannot cross a courtyard.',
      about:
        'Thirty-one, round glasses, jumpers that were a present. An engineer of footbridges. He says the important thing first and then spends ten minutes apologising for it. He has a laugh that surprises him every time.',
      voice: 'spare-key',
      page: {
        meet: 'You will know him first as a light across a courtyard, and a jumper, and a sheet of paper taped to the glass in handwriting big enough to read from your bed. The letter is beautiful. It isn’t for you. He has a smudge of pencil on his nose.\n\nTheo builds footbridges. He can tell you to the centimetre how far it is from his window to yours. He has crossed rivers. It’s eleven metres and forty.',
        wants: 'to get across. A courtyard, he means.',
        but: 'he says the important thing first, and then spends ten minutes apologising for it.',
        sounds: 'a laugh that surprises him every time.',
        says: 'It is eleven metres and forty. I could build something. Or you could just come down.',
      },
      outfits: {
        raincoat: 'The raincoat, for crossing the courtyard. He has got as far as the drain.',
        site: 'On site, with the hat on. It’s the only place where he tells people what to do, and they do it.',
      },
      does: [
        'Theo takes off his glasses, and so, for a moment, cannot see what he is doing to you.',
        'Theo has drawn a very small bridge on the back of his own hand.',
        'Theo starts to laugh, and looks round to see who it was.',
      ],
      knows: {
        'miss her|miss clara':
          '“I miss knowing what to *write*,” says Theo. “I don’t think that’s the same. I’ve only just noticed that it isn’t the same.”',
        'want it to say|say nothing|why nothing|hope it says':
          '“*Dear Theo, nothing,*” says Theo. “*Kind regards.*” He thinks. “I could do without the regards.”',
        'measure|measuring|what are you doing up':
          '“I only wanted to know what I was up against,” says Theo. “It’s *air*, mostly.”',
        'for me|are they for me|is it for me|letter for me':
          '“They weren’t,” says Theo. He looks at the tape in his hand. “I’m not sure that I’ve told the *last* few.”',
        'who&letter|who&letters|who is she|who’s she|who are they for|who is it for|wrong person|she moved|moved out|she’s gone':
          'Something goes up on the glass, in smaller letters than usual. *CLARA.* And then, when he has looked at it for a bit, another sheet next to it. *SHE HAD YOUR WINDOW. I THINK I’D GOT USED TO THE WINDOW.*',
        'love letters|letters|why&write|your letters':
          '“I’m better on paper,” says Theo. “There’s a margin. In conversation one just goes off the *edge*.”',
        'how far|eleven metres|distance':
          '“Eleven metres and forty,” says Theo, at once, and then looks as though he would give a good deal to have had to think.',
        'her|woman|clara|tenant|who was|letters|girlfriend':
          '“Clara,” says Theo. It comes out quite light; he seems to listen after it. “She’s in Porto. She’s very well. I think I’ve been writing to the *window* for some time.”',
        'bridge|bridges|work|job|draw':
          '“Small ones,” says Theo, lighting up. “For walking. Nobody notices them, that’s how you know they’re good. You only ever remember that you got across.”',
        'cake|bakery|burned|baking':
          '“It was a *sponge*,” says Theo, with feeling. “The fire brigade ate some. To be polite.”',
      },
      asked: {
        who: '“Theo. I build bridges,” he says. “Small ones. For people, not cars.” He considers this. “I seem to be better at it when there’s a *river*.”',
        here: '“I’ve been writing to somebody who isn’t there,” says Theo, “and you’ve been reading it. I think that technically it’s still a *correspondence*.”',
        plan: '“I could draw one,” says Theo. He does. It is very neat. It has a window, and another window, and then a question mark with the dimensions put in.',
        truth:
          '“I knew,” says Theo. “About a week ago. The curtains had gone.” He takes off his glasses and wipes them, though they are quite clean. “And then I wrote *another* one.”',
        why: '“Nobody’s ever read one all the way to the bottom,” says Theo. “I could see you. You do this thing with your lips. You went back and read the *middle* again.”',
        unless:
          '“I’ll take down the tape,” says Theo. “It does come off. I used the sort that comes off.” He looks as if he had only now heard what that says about him.',
        fear: '“Eleven metres is a good distance for that,” says Theo. “It’s a good span. You can see the whole of a person, and they can’t hear your *knees*.”',
        rest: 'He makes soup as if it had to carry traffic. You fall asleep over it. When you look up there is a cushion under your elbow, and a note, in capitals, held down by the pepper: *YOU WERE LOAD-BEARING. I DIDN’T LIKE TO MOVE YOU.*',
        love: '“Oh,” says Theo, and walks backwards into the letter boxes. All forty of them come open. From the third floor Mrs Abara is heard to say, “*Finally*.”',
        age: '“Thirty-one,” says Theo. “It’s a prime. It felt more *significant* in March.”',
        well: '“I’m all right,” says Theo. He checks, the way he would check a railing. “I’m a bit less all right than I said. But it’ll bear weight.”',
        want: '“To get across,” says Theo. He hears it. “A courtyard, I mean. It’s eleven metres. I’ve done *rivers*.”',
        family: '“My mother knits,” says Theo. You both look at the jumper. “She’s never been *told* to stop.”',
        me: '“You hum when you do the washing-up,” says Theo. “I can’t hear it. I can see it from the *sponge*.”',
        know: '“I counted,” says Theo. “I count things. It’s that, or *say* something.”',
        boss: '“Mrs Abara,” says Theo. “She’s never said so. She’s just got all the *keys*.”',
        worst:
          '“You could draw the curtains,” says Theo. “Only you haven’t got any. I’d noticed. I didn’t mean that I’d *noticed*.”',
        gain: '“There’d be cake,” says Theo. “I ought to tell you about the *cake*.”',
        others:
          '“Everybody on this side,” says Theo. “They’ve been reading them as well. Somebody on the third floor holds up *marks*.”',
        came: '“I only wanted to say sorry about the tin,” says Theo. “It got to be three *pages*. Then it got to be every night.”',
        rules:
          '“Big letters,” says Theo, “and only what you’d mind the whole *courtyard* knowing. No. The other way round.”',
        stuck: '“I could,” says Theo. “I’ve got the curtains. I’d just be standing *behind* them.”',
        trust: '“Mrs Abara,” says Theo. “She’ll tell everybody. But she’ll tell them *right*.”',
        mind: '“That it’s eleven metres,” says Theo. “One could do it in a single *span*.”',
        noise: '“It’s the gutter,” says Theo. “It needs a bracket. I’ve *drawn* it one.”',
        dread: '“The bit after you’ve said it,” says Theo, “before they’ve *heard*.”',
      },
      says: {
        refuse: [
          '“No, of course,” says Theo at once. “That was— no.” He gets as far as the door, and comes back. “Was that *no*, or *not Tuesday*?”',
        ],
        kind: ['Theo goes slowly red, from the collar, like a thermometer in a cartoon.'],
        threat: ['“That’s fair,” says Theo. “I’d be cross with me, too. I’ve been it for years.”'],
        speech: [
          '“Say that again,” says Theo, “but from over there, and I’ll read it in the window.”',
          'He does not answer straight away. You are beginning to know what that costs him, and to like it.',
        ],
      },
    },
    {
      key: 'abara',
      name: 'Mrs Abara',
      called: 'Mrs Abara',
      alias: 'concierge|caretaker|landlady',
      summary: 'Concierge. Has buried two husbands and matched eleven couples.',
      about:
        'Sixty-eight, magnificent coats, gold earrings, keys. She reads every postcard, and corrects the spelling.',
      voice: 'good-china',
      page: {
        meet: 'Mrs Abara has the keys, the post and the last word. She has buried two husbands and matched eleven couples. She reads every postcard that comes into the building, and corrects the spelling, and she has noticed that you haven’t bought any curtains.',
        wants: 'a wedding by June. She has the hat.',
        but: 'she can see what everybody needs but a day off.',
        sounds: '“Mm-hm”, which has three separate meanings.',
      },
      does: ['Mrs Abara jingles, thoughtfully.', 'Mrs Abara looks at the ceiling, where she keeps her patience.'],
      knows: {
        'clara|before me|lived here|last tenant|moved out|she go|girl':
          '“Clara,” says Mrs Abara. “A lovely girl. She went to Porto with two suitcases, and left me the *plants*.”',
        'letter|letters|read them|read his':
          '“I don’t *read* them,” says Mrs Abara. “I check them. He cannot spell *manoeuvre*.”',
        'curtain|curtains': '“I have a cousin in curtains,” says Mrs Abara. “I haven’t rung him.”',
        'parcel|what’s in it|not for me|whose':
          '“It’s for the second floor,” says Mrs Abara. “I only wanted to see your *face*.”',
        'theo|him|know|neighbour':
          '“He carries my shopping and tells me it’s a load test,” says Mrs Abara. “A man like that, you don’t wait for. You *stand in the way*.”',
        'husband|husbands|love|married':
          '“The first one wrote poems,” says Mrs Abara. “The second one fixed the tap. I cried more for the tap.”',
      },
      asked: {
        me: '“You hum on the stairs,” says Mrs Abara, “and you wipe your feet. I’d have given you a *bigger* flat.”',
        who: '“Mrs Abara,” says Mrs Abara. “I have the keys, the post, and the last word.”',
        age: '“Sixty-eight,” says Mrs Abara. “Say *no!*” You say no. “Good,” says Mrs Abara.',
        well: '“My knees are eighty,” says Mrs Abara. “The rest of me is going dancing.”',
        want: '“A wedding,” says Mrs Abara, “by June. I have the hat.”',
        family:
          '“Two husbands, three sons, forty letter boxes,” says Mrs Abara. “You’re number forty. *Eat* something.”',
      },
      says: {
        speech: ['“Mm-*hm*,” says Mrs Abara. It has three separate meanings, and you blush at the second.'],
      },
      until: {
        'letter-boxes': {
          'up there|hurt|all right|is he ok|fall|fell':
            '“He’s got one foot in my geraniums,” says Mrs Abara. “He has apologised to *each* of them.”',
          'measure|measuring|what for': '“Love,” says Mrs Abara. “In *metres*, the poor man.”',
        },
      },
    },
  ],
  persona: { name: 'Alex Moreno', about: 'New in town, sleeps badly, reads beautifully.' },
  storyContent: {
    air: [
      'The gutter plays its three notes.',
      'Somebody on the fourth floor is frying onions, and everybody in the building is a little happier.',
      'The courtyard cat crosses from his side to yours without a letter.',
      'Your one pan ticks on the stove.',
      'The window has gone blue, and both of you are in it.',
    ],
    finds: [
      'There is a strip of old tape on your own window frame, on the inside, gone yellow. So she used to answer.',
      'In the back of the kitchen drawer: a burnt cake tin, and a note. *For whoever’s next. He takes sugar. Be nice. C.*',
    ],
    things: {
      'close the curtains|close curtains|draw the curtains|shut the curtains|pull the curtains|close the blinds':
        'You reach up on both sides of the window, and pull. There are no curtains. Across the way somebody makes the same movement, to keep you company.',
      'tape|sheet|sheets|paper|letter|letters':
        'The tape is the kind that comes off without a mark. From here you can see that he has bought the *large* roll.',
      'pan|stove|kitchen|cook':
        'Your one pan has opinions. Everything that comes out of it tastes, a little, of the last thing.',
      'curtain|curtains|blind|blinds':
        'Curtains. You have thought so every evening for nine days, at about this time. Then the light goes on over there, and it is too late for the shops.',
      'cat|kitten':
        'The courtyard cat lets itself be picked up, goes quite limp, and is put down again with the feeling that it has won.',
      'rain|wet|umbrella|puddle':
        'The rain here comes straight down and minds its own business. You are wet through before you notice that it has started on you.',
      'light|lamp|switch':
        'You put your light off, and on. Across the way, after a moment, so does the other one. It is not a code. It is only two people with switches.',
      'phone|telephone|number|text|call':
        'You could telephone. You would need his number; you would have to ask for it, in capitals; and by then, you realise, you would already be *talking*.',
      'his door|his flat|cross|visit|go over|stairs|lift|upstairs':
        'You get as far as his landing, in your socks. There is a mat. On the mat, in pencil, very small, somebody has written *PROBABLY*. You go back and fetch your shoes.',
      'onion|onions|smell|hungry|dinner':
        'It is the fourth floor’s onions. It is always the fourth floor’s onions. People have moved into this building for them.',
      'pencil|pen|marker|draw':
        'The pencil has been bitten, thoughtfully, all the way round. You find that you are doing it too.',
      'work|job|office|boss':
        'Nobody at work knows that you live here. You had meant to tell them. But then they would have asked what the *view* was like.',
    },
    stock: {
      closing: [
        'Neither of you has mentioned curtains.',
        'Two floors down Mrs Abara’s door is open by exactly one eye.',
        'You have nine things that you might say, and no paper.',
        'On the third floor somebody turns the wireless down, the better to hear.',
        'It would be a good moment for the telephone to ring. It has more tact than that.',
        'It is the sort of silence that ought to have a stamp on it.',
        'The tape holds.',
        'There is a pencil behind somebody’s ear, and nobody is going to say so.',
        'A window on the second floor goes up by an inch, and waits.',
        'The puddle in the courtyard has both your lights in it, quite close together.',
        'Somebody has left the stairs light on. It ticks, and gives you two minutes.',
      ],
    },
    moments: {
      given: [
        '“For *me*?” says {who}, and looks to see whether there is another name on it.',
        '{Who} turns it round twice, to find out which side ought to be thanked.',
      ],
      held: [
        'For a moment there is no distance to measure.',
        '“Oh,” says {who}. It is a very small word. It will be all over the building by supper.',
      ],
      hurt: [
        '“I think that was meant for somebody else,” says {who}.',
        '{Who} waits, quite quietly, in case you would like to have it back.',
      ],
      taken: [
        'Nobody in this building will mind. They will only want to hear about it.',
        'There is a bit of old tape on it. There is on most things here.',
      ],
      broken: [
        'Below you a door opens, listens, and shuts again.',
        'It is a small building. Everybody will know, and nobody will say a word before breakfast.',
      ],
      made: [
        '“That’s better,” says {who}. “I couldn’t have told you what was missing.”',
        'It is the most that you have done about the place since you moved in.',
      ],
      eaten: ['It tastes a little of other people’s onions.', 'You had been going to have toast.'],
      gone: [
        'The building hears you go, and makes a guess.',
        'On the stairs the light comes on for you. Nobody has touched the switch.',
      ],
      rested: [
        'You can hear four floors of people being quiet on your behalf.',
        'Somewhere a tap drips. Somebody gets up, and turns it off.',
      ],
      left: [
        'You get as far as the letter boxes. In yours, for the first time, there is something: a very small bridge, folded out of a gas bill, and no name. You turn round with it in your hand.',
        'You walk once round the block. The baker puts her head out, and asks whether you are the one with the *window*. You find that you are, and go back to it.',
      ],
      needed: [
        '“Could you not?” says {who}. “I’ve a feeling that we shall want it.”',
        'You get as far as thinking of how the window would look tomorrow. You put it back.',
      ],
      kind: [
        '{Who} does not answer. It has gone in quite quietly, like a letter under a door.',
        '“That’s a kind thing to say out loud,” says {who}. “Most people here would have *posted* it.”',
      ],
      rude: [
        '“I see,” says {who}, gently. “You needn’t have used capitals.”',
        'On the second floor somebody says “*Oh!*”, and shuts the window. {Who} lets it be quiet for a bit.',
      ],
      refused: [
        '“No,” says {who}. “Well. That would have fitted on *one* sheet.”',
        '“That’s all right,” says {who}. “It’s a no that one can live next door to.”',
      ],
      told: [
        '{Who} listens right to the end, and then for a little longer, in case there is a P.S.',
        '{Who} nods slowly, like somebody reading small handwriting.',
        '“Go on,” says {who}. “I’m not doing anything else. I’ve only been looking as if I were.”',
      ],
    },
    recap:
      'Across the courtyard Theo Lindqvist tapes letters to his window, for a woman who lived in your flat before you.',
    acts: [
      [
        {
          name: 'pizza-box',
          recap: 'Theo saw you reading, and you had to answer him with a pizza box and a marker pen.',
          on: 'write|letter|paper|answer|reply|window|wave|sign|marker|hello|hi|hey|smile|look back|nod|tell him|moved out|she',
          text: 'You have no paper. You have a pizza box and a marker pen.\n\nWhatever you write will have to be short, true, and readable at eleven metres. Across the way he is waiting, with one hand still on the tape, like a man who has rung a bell and is wondering whether to run.',
          things: {
            'pen|marker|write|box|pizza': 'The pen is nearly dry. You will have to press, and choose.',
            'sorry|him|wait|wave':
              'He lifts his hand, about as far as his chest, and then does not seem to know what people do with them after that.',
          },
          ask: [
            {
              do: 'Write: SHE MOVED OUT. I’M SORRY. YOUR LETTERS ARE LOVELY.',
              on: 'she moved out|she’s gone|she doesn’t live here|she left|she’s not here|wrong window|wrong person|i’m not her|i’m not clara|i live here now|new tenant|letters are lovely|letters are beautiful|beautiful letters|tell the truth|not for me|she can’t read them|not who you think',
              so: 'He reads it. He reads it again. Then he takes his own letter down, very carefully, sheet by sheet, and holds up a new one. *HOW LONG HAVE I BEEN PROPOSING CAKE TO A STRANGER?*',
            },
            {
              do: 'Write: HOW DID THE CAKE CATCH FIRE?',
              on: 'how cake catch fire|how cake burn|why cake burn|what happened to the cake|ask about cake|write about cake|how did you burn it|who burned cake|burned the cake|burnt the cake|what kind of cake|what flavour|write cake|i like cake|draw a cake',
              so: 'His shoulders begin to shake. It takes you a moment to see that he is laughing, and a moment longer to see that he has not done it for a while. He needs nine sheets, and a diagram.',
            },
            {
              do: 'Switch off the light, and stand there in the dark.',
              on: 'light off|turn off light|turn light out|lights out|switch off|switch it off|hide|stand in the dark|duck|pretend not home|pretend i’m not here|step back|back away|go dark|run away|drop to the floor',
              so: 'You stand in the dark with your heart going. After a minute his light goes off as well. You can just see him: a jumper, two round gleams, waiting it out with you.',
            },
          ],
          otherwise:
            'After a while he bows, very slightly, as one does to a train that is not going to stop, and puts out his light.',
        },
        {
          name: 'ladder',
          after: ['pizza-box'],
          recap:
            'Theo climbed a ladder in the courtyard to measure how far it is to your window, and Mrs Abara held it.',
          on: 'abara|parcel|downstairs|outside|morning|sleep|go to bed|good night|courtyard',
          things: {
            'theo|all right|help|ladder|fall':
              '“I’m *fine*,” says Theo’s voice. A pencil comes down, and then, after some thought, a shoe.',
            'how far|distance|measure':
              '“Eleven and a bit,” Mrs Abara tells you. “He’s been up four times. It keeps being eleven and a bit.”',
            'always like that|like him|nice': '“He’s worse when it’s *sunny*,” says Mrs Abara.',
            ladder:
              'The ladder is three rungs short of useful. There is a pencil mark on every rung, with a number, and beside the last of them a very small *sorry*.',
          },
          text: 'In the morning there is a ladder in the courtyard, and Mrs Abara at the foot of it, with her coat over her nightdress.\n\n“He says he’s measuring,” she tells you. “I said, measuring *what*? He said, the distance.”\n\nFrom somewhere above comes a snap, a scrabble, and Theo Lindqvist’s voice, saying with great dignity that he is perfectly all right.',
        },
        {
          name: 'letter-boxes',
          after: ['ladder'],
          recap: 'You met Theo at the letter boxes, and he told you that it is eleven metres and forty.',
          on: 'meet|meet him|talk to him|go down|help him|is he all right|are you all right|hurt|ladder|post|letter box',
          text: 'You meet him by the letter boxes. Up close he is taller, and has no idea what to do about it.\n\n“Eleven metres and forty,” says Theo. And then, as if that had been *hello*: “You have a pan. I’ve seen it. I’ve got a— I have the *other* one.”',
          things: {
            'pan|hello|hi|other one|cook':
              '“It’s a very good pan,” you say. “Is it?” says Theo. He looks as if you had said it about his mother. “The lid’s upstairs. I could— there’s a *lid*.”',
            'tall|glasses|smile|closer': 'He has ink on his cuff. It says, backwards, *DEAR*, and then nothing.',
          },
        },
      ],
      [
        {
          name: 'baking',
          recap: 'You and Theo baked the cake again, in your kitchen, in Clara’s old tin.',
          on: 'dinner|cook|cake|bake|pan|kitchen|invite|come in|come over|eat|tea|coffee|your place|my place',
          text: 'You bake it together, in your kitchen, in her old tin, with both pans and no experience.\n\n“It’s a structure,” says Theo, up to the elbows. “It’s only a *structure*. You need air, and patience, and something to hold on to.”\n\nThere is flour on his glasses. He cannot see it. You can.',
          things: {
            'flour|glasses|face|wipe':
              'You point at your own nose. He wipes his. You point again. There is now flour on his ears.',
            'oven|burn|smoke|cake':
              'It has risen on one side. “That’s all right,” says Theo, on his knees at the oven door. “That’s only a *camber*.”',
            'clara|her tin|she':
              '“She never washed it,” says Theo. He is washing it. “I used to think that was *character*.”',
          },
          ask: [
            {
              do: 'Take off his glasses and wipe them.',
              on: 'clean his glasses|wipe his glasses|take his glasses|dry his glasses|wipe flour|wipe his nose|wipe his face|polish lenses|brush flour off|touch his face|let me get that|let me clean|give me your glasses|kiss him|kiss his nose',
              so: 'He stands quite still. Without them his face has no defences at all. You polish each lens a good deal longer than it needs, and he lets you, and the cake, behind you, begins to burn.',
            },
            {
              do: 'Ask him whether he still loves her.',
              on: 'do you love her|still love her|still love clara|do you miss her|miss clara|are you over her|over clara|still in love|want her back|think about her|did you love her|feel about her|feel about clara|take her back|what happened with clara|feelings for clara|feelings for her|still have feelings',
              so: '“I loved *writing* to her,” says Theo slowly. “Somebody I could see the light of.” He looks across the courtyard at his own dark window. “It’s odd,” he says. “From here it looks like nobody’s home.”',
            },
          ],
          otherwise:
            'The cake comes out when the smoke does. You eat the half that will bear weight, standing up, out of the tin.',
        },
        {
          name: 'porto',
          after: ['baking'],
          recap: 'A letter came for Theo from Clara in Porto, and he brought it to you unopened.',
          on: 'letter|post|porto|clara|open it|what does she|burn',
          text: 'Then Porto writes. A real letter, with a stamp, to his address.\n\nHe does not open it. He brings it over, and puts it on your table between the salt and the marker pen, and sits down opposite, and looks at it as though it might be load-bearing.\n\n“I know what I want it to say,” says Theo. “That’s new. It’s *nothing*. I want it to say nothing at all.”',
          things: {
            'burn it|burn the letter|burn letter|tear it up|tear the letter|tear letter|throw it away|throw the letter|throw letter':
              'You hold it over the gas. It is Theo who turns off the gas. “I’d only *wonder*,” says Theo. “I’m a terrible wonderer.”',
            'open it|open the letter|open letter|read it|read the letter|read it to him':
              'You slit it with the pizza knife. There is one sheet. *He takes sugar*, it says. *But I expect you know.* He reads it over your shoulder. “That’s *nothing*,” says Theo, radiant. “That’s very nearly nothing.”',
            'open|letter|read|what does it say':
              'You turn it round, so that the writing is the other way up. It does seem to help.',
            'salt|sit|hand|hold|sorry':
              'You put the pepper next to it, for company. Theo laughs, and it takes him by surprise.',
          },
        },
      ],
      [
        {
          name: 'right-window',
          recap: 'Theo taped a last letter to the glass, with Mrs Abara’s help, and this one was for you.',
          on: 'window|light|home|good night|see you|wait|love|kiss',
          text: 'The light goes on across the courtyard.\n\nIt has been nine days since he taped up anything. Tonight there are so many sheets that he has had to use the window next door, and Mrs Abara is holding one up herself, in her best coat.\n\n*THIS ONE IS FOR THE RIGHT WINDOW. IT’S ELEVEN METRES AND FORTY. I COULD BUILD SOMETHING. OR YOU COULD JUST COME DOWN.*',
          things: {
            'abara|coat|window':
              'Mrs Abara’s arm is getting tired. She has been holding up the word *RIGHT* for ten minutes. She would not put it down for money.',
            'theo|light|wave':
              'He has stopped pretending to look at the tape. He is just standing there, in the light, where anybody could see him.',
          },
          ask: [
            {
              do: 'Go down.',
              on: 'go down|come down|run down|downstairs|run to him|go to him|meet him|kiss him|hug him|out of the door|on my way|i’m coming|wait there|take the stairs|cross the courtyard|go over there|go outside|run outside|jump out of the window|leave my flat|leave the flat|ground floor|race to the ground floor|out to the courtyard|heading out|barefoot|down the stairs',
              so: 'You do not take the lift. You do not take your shoes.',
              ending: 0,
            },
            {
              do: 'Find the pizza box, and write: BUILD IT.',
              on: 'build it|build a bridge|build me a bridge|build something|yes build|pizza box|write back|write an answer|hold up a sign|write yes|make a bridge|small bridge|marker|write build|draw a bridge|stay up here|make us a way across|way across|make a way|construct it|construct something|scribble yes',
              so: 'You hold it up with both arms. Across the way he reads it, takes a pencil from behind his ear, and *bows*.',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Eleven Metres and Forty',
        text: 'He is already there. He has run as well; he has one slipper. You stop with a yard of rain between you, and neither of you has any paper.\n\n“I don’t know how to do this without tape,” says Theo.\n\nIt turns out not to be difficult. It turns out that every window in the courtyard has been open for some time, and on the fourth floor somebody drops the onions, and applauds.',
        epilogue: 'There are curtains now. They are always open.',
      },
      {
        type: 'happy',
        title: 'A Small One, for Walking',
        text: 'It takes him until spring, and a permit, and Mrs Abara’s nephew at the town hall. It is a very small bridge. It goes from a third-floor window to a third-floor window, and it has a rail for the cat.\n\nHe is so nervous that he tests it first with shopping.',
        epilogue: 'Nobody notices it. That is how you know it is good.',
      },
    ],
  },
};
