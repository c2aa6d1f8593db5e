/*
 * Holds one complete horror story as plain data: a single exported object, checked against the
 * Story type, with no functions and no mutable state. The parts refer to each other by string and
 * by position rather than by object reference. Scenes name the characters present through their
 * cast keys, and name the scene they follow through its own name, which gives one chain: question,
 * steps, twelve, under. The last scene's choices then carry a number that picks an entry from the
 * endings list. The type import is erased on compilation, so loading this module pulls in nothing
 * at run time.
 */
import type { Story } from '../../story';

/**
 * The compiler checks shapes here, but if those fields are typed as plain strings and numbers it
 * won't catch a broken link. Renaming a cast key such as pellow means changing each with list that
 * uses it, and renaming a scene means changing the after list that names it. Endings are matched
 * by position from zero: waking the sleeper has ending 0, Only a Dream; drinking has 1, There,
 * There; the whole crate has 2, Two Pints, Please. Reordering endings without renumbering those
 * choices would attach the wrong outcome. Curly apostrophes in the prose keep the single-quoted
 * strings from ending early.
 */
export const milkRoundStory: Story = {
  slug: 'milk-round',
  by: 'pennyblack',
  category: 'horror',
  alsoIn: ['supernatural', 'psychological', 'mystery', 'comedy'],
  title: 'One Word from Every House',
  summary:
    'Tansy Row talks in its sleep. One word each. You deliver the milk at three in the morning, and in order it’s a sentence.',
  plot: 'Twenty-four houses, two pints each, before three. It is very good money, and the dairy has only the one street.\n\nYou have had the round for three weeks. Nobody on Tansy Row is ever ill, or rude, or up after ten. Nobody has told you why the last milkman stopped. Tonight it is too hot to shut a window, and for the first time you can hear them. You go from door to door, as you always do. It is talking to *you*.',
  opening: [
    '“The,” says number one.\n\nYou put down two pints. It is four minutes past three, on the hottest night of the year. Every window in Tansy Row is open, and people do talk in their sleep.\n\n“Milk,” says number two.\n\n“Is,” says number three.\n\nNumber four is a baby. She is five months old. She has not said anything yet.\n\n“*Late*,” says the baby.\n\nYou stand there with a bottle in each hand. All along the street, very softly, twenty-four houses breathe in.\n\nThere is a girl on the wall of number nine. She is in pyjamas, and has a torch and an exercise book, and she is writing it down. “It *hates* that,” whispers Dilys. “Don’t run. And whatever you do, don’t drink anything.”',
  ],
  tags: ['Small Town', 'Night Shift', 'Sleep', 'Uncanny', 'Twists'],
  also: {
    es: {
      title: 'Una palabra de cada casa',
      plotSummary:
        'Repartes la leche en Tansy Row a las tres de la madrugada. Hablan en sueños, una palabra cada uno. En orden, es una frase.',
    },
    fr: {
      title: 'Un mot de chaque maison',
      plotSummary:
        'À trois heures du matin, vous livrez le lait à Tansy Row. Les gens parlent en dormant, un mot chacun. Dans l’ordre, c’est une phrase.',
    },
    de: {
      title: 'Ein Wort aus jedem Haus',
      plotSummary:
        'Um drei Uhr nachts bringst du die Milch in die Tansy Row. Dort reden sie im Schlaf, jeder nur ein Wort. Der Reihe nach ist es ein Satz.',
    },
  },
  age: 10,
  fame: 86,
  cast: [
    {
      key: 'dilys',
      name: 'Dilys Amoah',
      alias: 'girl|kid|child|little girl|number nine',
      summary: 'Nine. Lactose intolerant. The only person awake on Tansy Row.',
      about:
        'Nine years old, at number nine, with a torch and sixty-three exercise books. Milk makes her ill, so she has been awake for two years. Her mother says yes to everything, and smiles, and has not really looked at her since she was seven. Every morning Dilys pours her own two glasses down the sink. She has begun to think that something down there *waits* for it.',
      voice: 'marbles',
      page: {
        meet: 'She is nine, and it is three in the morning, and she is sitting on a wall. She has filled sixty-three exercise books. She’ll lend you one, if you wash your hands.\n\nDilys Amoah has had ice cream for breakfast since she was seven. Nobody has ever told her *no*. You have never met a child who wanted it so badly.',
        wants: 'to be sent to bed.',
        but: 'the only one who could do it is asleep, with her eyes open, making toast.',
        sounds: 'a torch being clicked on and off under a blanket.',
        says: 'Number seventeen’s only a cat. It does its best.',
      },
      outfits: {
        school: 'For school. Everybody else’s mother remembers the tie. She learned it out of a book.',
        scarecrow: 'For the street party. There was a prize. Everyone on the Row said that everyone had won.',
      },
      does: [
        'Dilys clicks her torch off, counts to three, and clicks it on again. It is how she checks that she is *up*.',
        'Dilys writes down the time, and underlines it with a ruler.',
        'Dilys looks at the window of number nine, where the curtain moves in and out, in and out.',
        'Dilys pulls up her pyjama trousers. They are for somebody aged seven.',
      ],
      knows: {
        'book|books|exercise book|writing|write|sentence|sentences|what does it say|read':
          '“This was Tuesday,” says Dilys. She reads it with her finger. “*I have not learned the words they are all looking at mum.*” She turns the page. “It’s *always* mum. Number twelve can’t say anything else. It has to work round him.”',
        'milk|drink|bottle|what is in it|poison|why not drink':
          '“I’m lactose intolerant,” says Dilys, with dignity. “I come out in *lumps*. Everybody else comes out in asleep.”',
        'mum|mother|your mum|family|dad|home':
          '“She’s nice,” says Dilys. “She says yes. I asked if I could have a *horse* in the bath.” She clicks the torch. “She said, that’s lovely.”',
        'twelve|number twelve|martin':
          '“That’s Martin,” says Dilys. “He was the milkman. He only sat down for a *minute*.”',
        'seventeen|cat':
          '“They’re on holiday,” says Dilys. “There’s only the cat. It says *mrow*. It throws off the grammar.”',
        'four|baby': '“She used to just do vowels,” says Dilys.',
        'it|thing|who is talking|what is it|voice|who is speaking|monster|under':
          '“I don’t know what it *is*,” says Dilys. “I know what it’s like. It’s like when you dream that you’re at school in your *vest*.”',
        'sink|drain|pour|your milk|what do you do with yours':
          '“I drink it,” says Dilys. Then she goes red. “I pour it on the *plants*.” There are no plants at number nine. There is a sink.',
        'pellow|dairy|boss|old lady':
          '“She comes on a bicycle,” says Dilys. “She’s never asleep either. But she isn’t *awake* like us. She’s awake like a lamp in a shop.”',
        'run|escape|leave|go away':
          '“I went as far as the bus stop, once,” says Dilys. “They all said *come back*. I’d have gone anyway. Only one of them was my *mum’s* voice.”',
      },
      asked: {
        who: '“Dilys Amoah,” says Dilys. “Number nine. I’m nine. I won’t be able to say that *next* year.”',
        here: '“They’re asleep,” says Dilys, “and it’s using them. It’s only got the one word each. You have to go along with a *pencil*.”',
        plan: '“You ask it something,” says Dilys. “I never have. It’s got to be a *grown-up*. It’s that sort of voice.”',
        truth:
          '“I’ve got it in writing,” says Dilys. She puts her arm round the page, as one does in a test. “Not the bit about the *sink*,” she says.',
        why: '“Somebody ought to know what it *said*,” says Dilys. “It goes to so much trouble.”',
        unless:
          '“Then it’ll be four,” says Dilys, “and they’ll all sit up. I’ve only seen it once. I was under the *bed*.”',
        fear: '“Put your back against the wall,” says Dilys. “Then there’s only the *front* of it.” She moves over, and gives you the torch.',
        rest: '“Don’t sit *down*,” says Dilys. She has hold of your sleeve with both hands. “That’s what he did.”',
        love: '“You can’t,” says Dilys. “You’ve only just come.” She writes it down, all the same, with the date.',
        age: '“Nine,” says Dilys. “I’ve been doing my own birthdays since seven. I’m quite *strict*.”',
        well: '“I’m tired,” says Dilys. She sounds surprised. “Nobody’s *asked* me one that wasn’t on a form.”',
        want: '“I want somebody to say that it’s past my *bedtime*,” says Dilys.',
        family: '“There’s Mum,” says Dilys. “She’s in. She’s always *in*.”',
        me: '“You’re the new one,” says Dilys. “You whistle. It’s always the same bit. I’ve got it written down.” She finds the page. It is the only drawing in the book.',
        boss: '“Mrs Pellow,” says Dilys. “She says it isn’t her. She says it’s *the round*.”',
        worst: '“It wakes up,” says Dilys, “and it’s missed it. Whatever it *is*.”',
        before: '“He got thirsty,” says Dilys. “He lives here now. He’s ever so *happy*.”',
        gain: '“I could do your sums,” says Dilys. “And you’d be the only grown-up I know who’s *up*.”',
        others: '“I told my teacher,” says Dilys. “She smiled, and said yes. She gets two *pints*.”',
        came: '“I’m allergic,” says Dilys. “So I woke up one night, and I was the only one who *had*.”',
        rules: '“You do every house,” says Dilys, “you don’t miss one out, and you don’t *sing*. It joins in.”',
        stuck: '“I’ve tried it on my bike,” says Dilys. “You go round the corner, and there’s a *corner*.”',
        trust: '“Whoever’s got their eyes open,” says Dilys. She shines the torch in yours. “All right,” says Dilys.',
        mind: '“What the next word’s going to be,” says Dilys. “I’ve got it down to *nine*.”',
        noise:
          '“It’s turning over,” says Dilys. She waits, until it has. “It does that when it’s got to the bit with the *stairs*.”',
        dread: '“That I’ll get *tired*,” says Dilys.',
      },
      says: {
        refuse: ['“You said *no*,” says Dilys. She stares at you. “Say it again. Say it about *bedtime*.”'],
        kind: ['Dilys wipes her nose on a sleeve that comes only to her elbow.'],
        threat: ['“It said that in *June*,” says Dilys. “With better words.”'],
        speech: [
          'Dilys writes it down in her best joined-up. She asks you how to spell one of the words. You have to think.',
        ],
      },
    },
    {
      key: 'pellow',
      name: 'Mrs Pellow',
      alias: 'pellow|dairy|boss|old lady|old woman|employer',
      summary: 'Owns the dairy. Has not slept since 1994, and has never been down to look.',
      about:
        'Seventy-four, in a white coat over a nightdress, on a bicycle. Her mother began it in 1931, when the street moved: milk, and a little something, so that they would all sleep soundly and *it* would too. Mrs Pellow was told never to miss a night. She has never missed one. She has no idea whether there is anything down there. Her son Martin sat down for a minute at number twelve, thirty years ago.',
      voice: 'good-china',
      page: {
        meet: 'She comes on a bicycle, at ten past three, in a white coat over her nightdress. She has not raised her voice since 1994. She does not raise it now. *You are late*, she says.\n\nMrs Pellow owns a dairy with one street. She advertised for somebody who sleeps badly. She asked you nothing else at all.',
        wants: 'never to find out that she was wrong.',
        but: 'there is only one way to find out that she was right.',
        sounds: 'a clean bottle, set down on a clean step.',
        says: 'It’s only milk, dear. It has been only milk for ninety years.',
      },
      does: [
        'Mrs Pellow straightens a bottle on a step, so that the label faces the door.',
        'Mrs Pellow looks at her watch. She has one on each wrist.',
        'Mrs Pellow does not look at number twelve. It must take her a good deal of practice.',
      ],
      knows: {
        'milk|what is in it|what’s in it|recipe|drug|poison|bottle':
          '“Milk,” says Mrs Pellow. “Valerian. Poppy. One spoon of honey, because my mother was not a *monster*.”',
        'thing|monster|what is it|under|underneath|what is down there|below|it':
          '“My mother felt it turn over,” says Mrs Pellow. “In 1931. There were four chimneys down. I have her word for it.” She shuts her mouth. It is all that she does have.',
        'martin|son|twelve|number twelve|last milkman|before me':
          '“He was only going to take off his *boots*,” says Mrs Pellow.',
        'seen it|been down|look|have you looked|are you sure|how do you know|proof':
          '“One doesn’t open the oven,” says Mrs Pellow, “to see whether it is *rising*.” Her hands are not quite still.',
        'stop|why not stop|what if you stop|miss a night':
          '“We missed one in the war,” says Mrs Pellow. “There was a number twenty-six, before the war.”',
        'sleep|why me|hired|job|insomnia|form':
          '“You put *badly*,” says Mrs Pellow. “Under *How do you sleep?* Everybody else put *fine, thank you*. I could have wept.”',
        'dilys|girl|child|lactose': '“I have written to the *doctor* about that child,” says Mrs Pellow.',
        'police|law|wrong|evil|how could you|consent':
          '“Nobody on this street has been ill since 1931,” says Mrs Pellow, “or unhappy, or *cross*.” She listens to how it sounds. “They do send Christmas cards,” she says.',
      },
      asked: {
        who: '“I am the person who signs your *wages*,” says Mrs Pellow.',
        here: '“You are late,” says Mrs Pellow. “That’s all that is going on here. Let’s keep it at *that*.”',
        plan: '“You finish the round,” says Mrs Pellow. “That has been the plan for ninety years. It has one very great merit. We are *here*.”',
        truth:
          '“I have told you what I was told,” says Mrs Pellow. It seems to be the first time that she has noticed the difference.',
        why: '“Because she made me promise,” says Mrs Pellow, “and then she *died*. There was nobody left to ask if I could stop.”',
        unless: '“Then by four,” says Mrs Pellow, “we shall both know something that I have taken great care not to.”',
        fear: '“I should hope so,” says Mrs Pellow. “I’ve been frightened since I was *nine*. It gets one up in the morning.”',
        rest: '“Not *here*,” says Mrs Pellow. It is very nearly a scream. She puts her hair straight. “Not on the step, dear. It’s damp.”',
        love: '“You’re overtired,” says Mrs Pellow. After a moment she does up the top button of your coat.',
        age: '“Seventy-four,” says Mrs Pellow. “I have been awake for most of it.”',
        well: '“I could do with a lie-down,” says Mrs Pellow. She says it as other people say that they could do with a *million pounds*.',
        want: '“I should like to be told,” says Mrs Pellow, “that it was *necessary*.”',
        family: '“I deliver to him,” says Mrs Pellow. “Two pints. He always was a good eater.”',
        me: '“You whistle,” says Mrs Pellow. “Martin whistled. I very nearly didn’t give you the *job*.”',
      },
      says: {
        refuse: ['“I said that, at your age,” says Mrs Pellow. “I said it for nearly a whole *minute*.”'],
        kind: ['Mrs Pellow holds on to the bicycle.'],
        threat: ['“It’s gone three, dear,” says Mrs Pellow. “You’ll have to *queue*.”'],
        speech: ['Mrs Pellow hears it out with her head on one side, as she has heard a great many floorboards.'],
      },
    },
    {
      key: 'row',
      name: 'The Row',
      called: 'the Row',
      alias: 'row|street|tansy row|sleepers|houses|voices|voice|the thing|the street|the houses',
      summary: 'Twenty-four houses, one word each. Would like to know if it has started yet.',
      about:
        'Something very large has been asleep under Tansy Row for longer than there have been houses. Since 1931 it has slept too deeply to wake, and everything that the street dreams has run down into it: the exam, the missed train, the teeth, the stairs with no end. It is not hungry. It is late. It has been late for ninety years, and it is trying to ask somebody what *for*.',
      voice: 'undertow',
      page: {
        meet: 'It is made of a dentist, two sisters, a retired bus inspector and a baby. They are all asleep. They have one word each, and you have to walk.\n\nNobody knows what speaks from the windows of Tansy Row. It is always polite. It is always out of *breath*.',
        wants: 'to get there before they shut the doors.',
        but: 'it has been given something to help it sleep.',
        sounds: 'a school corridor, with everybody already in class.',
        says: 'Is. This. The. Right. Room.',
      },
      does: [
        'All along the Row, in the dark, people turn over. They do it from left to right.',
        'Twenty-four curtains go in. Twenty-four curtains come out.',
        'Something under your feet shifts, like a person who is looking for the cool side of the *pillow*.',
      ],
      knows: {
        'late|time|what are you late for|why late|clock':
          '“What,” says number one. “Time,” says number two. “Is,” says number three. There is a pause. “*It*,” says the baby. She sounds as though she would rather not know.',
        'what do you want|want|help|need': '“The. Door. Has. No. Handle. On. My. Side,” says the Row.',
        'hungry|eat|food|kill|hurt|attack|danger':
          '“I. Have. Not. Had. Any. *Breakfast*,” says the Row. It does not sound like a threat. It sounds like somebody on a *bus*.',
        'wake|wake up|asleep|dream|dreaming|sleep':
          'It is so long before anybody speaks that you think that it has gone. “Is,” says number one, very quietly. “That. What. This. *Is*.”',
        'milk|stop|drink': '“No. More. Thank. You,” says the Row. “I. Am. So. *Full*.”',
        'exam|test|school|stage|words|lines':
          'Every curtain on the street is sucked in at once. “*Today?*” say all the windows.',
        'martin|twelve|mum': '“Mum,” says number twelve.',
        'cat|seventeen': '“Mrow,” says number seventeen. The rest of the street waits for it to finish.',
        'where are you|where|below|under':
          '“In,” says number one. “Bed,” says number two. “I. *Think*,” say the others.',
      },
      asked: {
        who: '“I. Had. It. On. A. *Label*,” says the Row.',
        here: '“They. Have. Started,” says the Row. “They. Are. All. Looking. Where. Are. My. *Shoes*.”',
        plan: '“*Run*,” says the Row. A long way down, something very large is trying to. It goes nowhere, as one does.',
        truth: '“I. Did. *Revise*,” says the Row. It is a lie. You know that voice. You have used it.',
        why: '“Somebody. Said. That. It. Was. *Important*,” says the Row.',
        unless: '“Then. They. Will. *Shut*. The. *Door*,” says the Row, and all down the street doors open.',
        fear: '“You. *Too?*” says the Row.',
        rest: '“Yes,” say twenty-three houses, with such longing that your knees go. “Mum,” says number twelve.',
        love: 'Nobody says anything. Then, all the way up the street, one after another, the sleepers smile.',
        age: '“I. Was. Here. When. It. Was. *Hill*,” says the Row.',
        well: '“My. Teeth. Are. Coming. *Out*,” says the Row.',
        want: '“To. Be. There. *Already*,” says the Row.',
        family: '“Mum,” says number twelve.',
        me: '“You. Have. The. *Bell*,” says the Row. You look down. It is only the bottles, knocking together in your hands.',
      },
      says: {
        refuse: ['“They. All. Say. *That*,” says the Row.'],
        kind: [
          'For the length of a breath every window on Tansy Row is quiet. One of the sisters at number twenty has begun to cry, in her sleep, with relief.',
        ],
        threat: ['“*Please*. I. Will. Be. *Quick*,” says the Row.'],
        speech: ['“Could. You. Say. That. Again. *Slower*,” says the Row.'],
      },
    },
  ],
  persona: { name: 'Frankie Dunn', about: 'Delivers milk. Clean licence. Sleeps badly.' },
  storyContent: {
    with: ['dilys', 'row'],
    air: [
      'It is so hot that the soles of your shoes stick, and come away with a small *kiss*.',
      'There is no wind. The air goes in and out all the same.',
      'A clock begins to strike the quarter, and thinks better of it.',
      'It smells of warm dust, and honey, and something like the inside of a *pillowcase*.',
      'Out past the end of the Row a goods train goes by. Up here nobody so much as coughs.',
    ],
    finds: [
      'There is a note in the neck of an empty. *TWO PINTS, PLEASE*, it says. You look into the next one. You look into nine of them. It is all the same handwriting, and some of these people have been dead for years.',
      'On the inside of the float’s door somebody has counted in pencil, in fives. It stops in the middle of a five. Under it stands: *just five minutes. M.*',
    ],
    things: {
      'baby|number four':
        'You bend over the sill. The baby is fast asleep, with her thumb in her mouth, like somebody who has said quite *enough*.',
      'cat|number seventeen':
        'The cat at number seventeen turns round three times, without waking, and lies down on a different word.',
      'milk|bottle|bottles|pint|pints|cream|smell the milk':
        'You take off the foil, and smell it. It is cool, and sweet, and your eyes are *closing*. It has been eleven years since anything made your eyes do that. You put the foil back on with both hands.',
      'note|notes|empties|empty':
        'You turn the note over. On the back, very faint, somebody has gone on writing in their sleep: *please please please please*.',
      'window|windows|curtain|curtains|look in|sleepers':
        'You look in at number six. It is the dentist, and his wife. They lie on their backs with their hands outside the sheet. Their eyes are shut. They have both turned their faces to you, like *plates*.',
      'float|milk float|van|radio|crate|crates':
        'The float hums to itself at the kerb. There are twenty crates on it. It strikes you that this is a good deal of milk, for a street where nobody has any *visitors*.',
      'drain|sink|grating|gutter|manhole|cellar|ground|road|kneel':
        'You kneel down, and put your ear to the grating. There is a warm draught. It comes out, and stops. It goes in. It takes about as long as it takes to read this street from one end to the other.',
      'door|doors|step|steps|knock|bell|ring':
        'You try a door. It is open. They are all open. On the mat there is a pair of slippers, pointing *out*.',
      'torch|light|lamp|exercise book|pencil':
        'You turn a few pages. *Where is the room and why have I no shoes tell mum it has started without me.* There are two years of it. In the margin, in red, Dilys has marked it. It has got a *B*.',
      'watch|clock|time':
        'It is eight minutes past three. All your life you have looked at clocks at this hour. You have never before had the feeling that the clock looked *first*.',
      'phone|police|call|signal':
        'You have no signal. You have one new message. It is your own voice, asleep, and it says *present*.',
      'pyjamas|bed|house|number twenty-four|my house|home':
        'You have number twenty-four. It goes with the job. It is a nice bed, and you have lain on it for three weeks with your eyes open, wondering why the people next door always seem about to *say* something.',
    },
    stock: {
      closing: [
        'Somewhere a hand comes out from under a sheet, goes up, and waits to be asked.',
        'The milk is getting warm.',
        'Twenty-four houses breathe in.',
        'Dilys’s torch goes off. It comes on again.',
        'At number nineteen somebody laughs in her sleep. It is a little behind the joke.',
        'The tar gives, under your heel, like a *lip*.',
        'Nobody has picked up the bottles at number one. Then you look again, and somebody has.',
        'It will be light at half past four. It is a long way to half past four.',
        'A slipper has come out on to the step by itself. It has only come to see.',
        'Down in the drain something stops breathing, to hear you better.',
      ],
    },
    moments: {
      given: [
        '{Who} holds it as people do who have been up too long, and are not sure that it is *there*.',
        '“Is it from the dairy?” says {who}. You say no. Only then is it taken.',
      ],
      held: [
        'It is too hot to hold anybody. Neither of you lets go.',
        '{Who} is wide awake. You can feel it through the sleeve, like a small *motor*.',
      ],
      hurt: [
        '“Ow,” says {who}. All down the Row, a moment later, twenty-four sleepers rub their arms.',
        '{Who} looks at you, and then at the windows. “Don’t,” says {who}. “It’ll think that that’s what we’re *for*.”',
      ],
      taken: [
        'It is warmer than the night is. You look at it, and it looks perfectly *ordinary* back.',
        'You have it. At number eight somebody’s sleeping hand closes, just so, on nothing.',
      ],
      broken: [
        'It makes a terrible noise. Nobody wakes. You had not known until now how much you had hoped that somebody *would*.',
        'In the quiet afterwards the whole street says, very low, *tut*.',
      ],
      made: [
        'That’s done. “You’ve got steady hands,” says {who}, “for somebody who never *sleeps*.”',
        'You step back. From inside the nearest window comes the sound of one person clapping, slowly, under a duvet.',
      ],
      eaten: [
        'You chew with great care. “That’s not from the *float*?” says {who}. It is not. You go on chewing.',
        'It tastes of pocket. You have never been so grateful to a *pocket*.',
      ],
      gone: [
        'Your steps sound like one person’s. Then they sound like one person’s, and somebody who is trying to keep *up*.',
        'You pass a gate, and a gate, and a gate. Behind each there is a breath, held till you have gone by.',
      ],
      rested: [
        'You keep still. It comes up through your soles, slow and enormous: somebody else, keeping *still*.',
        'For a moment you very nearly shut your eyes. {Who} treads on your foot.',
      ],
      left: [
        'You walk to the end of the Row, and round the corner. “The,” says number one. “Milk,” says number two. You had thought that there was a bus stop here. You walk on for a while, to make sure. “*Late*,” says the baby.',
        'You start the float, and drive. You pass a girl on a wall, with a torch. You drive faster. You pass a girl on a wall, with a torch. “I’d save the *battery*,” says Dilys.',
      ],
      needed: [
        '“Not yet,” says {who}, and takes hold of your wrist. “I think that we may still *want* that.”',
        'Your fingers won’t. They have carried two at a time for three weeks, and they are not going to start dropping things *tonight*.',
      ],
      kind: [
        '{Who} blinks. It is very late to be hearing that. It must have been on its way for some time.',
        '“Say it a bit louder,” says {who}. “I think that they *all* want it.”',
      ],
      rude: [
        'A window goes up. “Language,” says somebody, with her eyes shut.',
        '“You’re tired,” says {who}. It is true, and has been since you were nineteen.',
      ],
      refused: [
        '“No,” repeats {who}, quite slowly. It is a word that people on Tansy Row have to look *up*.',
        '{Who} nods. Behind you the whole street sighs, in order of number.',
      ],
      told: [
        '{Who} listens. So do number five, and number six, and number seven.',
        '{Who} thinks about it. Under the road something very large seems to be thinking about it as well.',
      ],
    },
    recap:
      'On Tansy Row the sleepers spoke to you, one word from every house, and Dilys warned you not to drink the milk.',
    acts: [
      [
        {
          name: 'question',
          with: ['dilys', 'row'],
          on: 'finish|round|walk|follow|run|number|ask|talk|speak|hello|who are you|what do you want|book|read|listen|milk|deliver|dilys|what is it|why|go on|next|number five',
          recap: 'Dilys showed you two years of sentences, and explained why number twelve could only say one word.',
          text: '“You can’t just *leave*,” says Dilys. “It’s half-way through the street. It’d be rude.”\n\nShe walks beside you with the torch. You put down two pints, and two pints, and from every window, as you come to it, there drops one word, quite clear, like a coin into a dish. *We. Know. That. You. Are. There.* The dentist. The twins. *You. Smell. Of. Rain.* It has not rained since June.\n\n“Hello,” says number eleven.\n\n“*Mum*,” says number twelve.\n\nIt is a man’s voice. It is the only one that sounds as if it knew what it was saying. “He always says that,” whispers Dilys. “It has to fit the sentence round him. It’s got quite *good*.”\n\nThe next window says nothing. Nor does the next. Twenty-four houses are waiting for you to answer.',
          things: {
            'twelve|number twelve|man|martin':
              'You look in at number twelve. A man of fifty lies on top of the covers, in a white coat, with one boot off. The other lace is undone. There is dust in the *bow*.',
          },
          ask: [
            {
              do: 'Ask it, politely, what it wants.',
              on: 'what do you want|ask what it wants|ask it what it wants|ask the street|talk to it|say hello|hello|who are you|what are you|can i help|how can i help|can i help you|ask politely|good evening|ask it something|answer the street|speak to the street|answer hello|say hello back|hello what do you want',
              so: 'Nothing. Then it comes, very fast, all the way up the Row, like a stick along railings. “I. Am. On. My. Way. Up. Do. Not. Start. Without. Me.” “*Mum*,” says number twelve. Under your feet the road gives a small, anxious lurch. “That’s *new*,” says Dilys. She has broken her pencil.',
            },
            {
              do: 'Finish the round, and don’t say a word.',
              on: 'finish the round|finish my round|keep delivering|deliver the milk|deliver the rest|carry on|continue the round|do my job|ignore it|ignore them|say nothing|don’t answer|keep quiet|stay silent|hurry up|put down the bottles|work faster',
              so: 'You get as far as number sixteen. You have put down the bottles, and turned your back, when a hand comes out over the sill, with a wedding ring on it. It finds your sleeve, and pats it, twice. “*Well. Done*,” say numbers sixteen and eighteen. “Mrow,” says number seventeen.',
            },
            {
              do: 'Pour the milk away.',
              on: 'pour the milk|pour it away|pour it out|pour the milk away|pour out the milk|empty the bottles|tip it out|throw the milk away|smash the bottles|smash the milk|get rid of the milk|down the drain|don’t give them milk|stop the milk|take the milk back|collect the bottles',
              so: '“*Not* down there!” says Dilys. It is too late. It goes down the drain in a long white rope. There is a pause. Then, from a good way below, and along the whole length of Tansy Row, comes the sound of somebody licking their *lips*.',
            },
          ],
          otherwise:
            'You have waited too long. “*Sorry*,” says number one, and then number two, and then all of them, faster and faster, up the whole street and down it: sorry, sorry, sorry.',
        },
      ],
      [
        {
          name: 'steps',
          after: ['question'],
          with: ['pellow', 'dilys', 'row'],
          on: 'bicycle|who|pellow|dairy|boss|explain|milk|why|run|hide|door|doors|next|look|go|help|late',
          recap: 'Mrs Pellow told you what was in the milk, and the sleepers of Tansy Row came out on their steps.',
          text: 'A bicycle lamp comes round the corner, rather slowly.\n\n“You are late,” says Mrs Pellow. She has a white coat on over her nightdress. “And you’ve been *talking* to it.”\n\nBehind her a door opens. Then the door beside that.\n\nThey come out on to their steps, all of them, in nightshirts, in curlers, in nothing but a vest. Their eyes are shut. Each of them holds out two empty bottles, quite patiently, as one holds out a plate. Somebody has propped the baby on the sill.\n\n“They’ll stay like that until they have had it,” says Mrs Pellow. “Then they go back to bed, and so does *it*. It isn’t poison, dear. It’s a nightcap. What did you think that you were *for*?”\n\n“Mum?” says Dilys, to a woman in a yellow nightdress.\n\n“That’s lovely,” says Grace Amoah, with her eyes shut.',
          things: {
            'twelve|number twelve|martin|son':
              'He stands on the step of number twelve, with one boot on. His eyes are shut. He is not holding out his bottles to you. He is holding them out to the *bicycle*.',
            'hug|hold|comfort|embrace':
              'You put an arm round Mrs Pellow. She stands in it as one stands in a doorway, till the rain stops. “Don’t,” says Mrs Pellow. “You’ll make me sit *down*.”',
            'amoah|woman|yellow|mother|mum':
              'There is a plaster on Grace Amoah’s thumb, with stars on it. Somebody has put it on very neatly. It is at the height that a child of nine can *reach*.',
            'bicycle|basket|coat':
              'There is a cushion in the basket of the bicycle. It has been embroidered: *M*. You don’t think that it is for sitting on.',
            'eyes|wake|shake|shout|slap|wake them':
              'You take the dentist by the shoulders, and shake him. His head goes to and fro. “I’m awake, I’m awake,” says the dentist, as one does, and sleeps on.',
          },
          ask: [
            {
              do: 'Fill their bottles.',
              on: 'fill the bottles|fill their bottles|give them the milk|give them milk|give it to them|hand out the milk|feed them|let them drink|do as she says|do what she says|obey|deliver it|put them back to bed|swap the bottles|full bottles',
              so: 'You go along the steps, and change empty for full. They drink standing up. One by one they wipe their mouths, turn round, and go in, and one by one the doors close. Only number twelve stays where he is, and looks at the bicycle with his eyes shut. “Go to *bed*, Martin,” says Mrs Pellow, in a voice like a dropped cup.',
            },
            {
              do: 'Tell her that you won’t.',
              on: 'i won’t|i will not|refuse|no more milk|no milk|say no|tell her no|i quit|do it yourself|you’re drugging them|you drugged them|that’s wrong|it’s wrong|stop it|you’re a monster|smash the bottles|not giving them|never again',
              so: '“No,” you say. You had not thought that it was so loud. It goes from step to step, and twenty-four sleeping mouths try it on. “*No*,” says the dentist, wonderingly. “No,” say the twins. Grace Amoah’s forehead has creased. “No horses,” says Grace Amoah slowly, “in the *bath*.” Dilys has stopped breathing.',
            },
            {
              do: 'Ask her whether she has ever been down to look.',
              on: 'have you seen it|have you ever seen it|have you looked|have you ever looked|been down|ever been down|go down and look|what is it really|how do you know|are you sure|what if there’s nothing|is there really|what’s down there|what is down there|show me|prove it|who told you',
              so: 'Mrs Pellow opens her mouth. Nothing comes out. You see it go past behind her eyes: every night since she was twelve, and the weight of every crate. “I was told,” says Mrs Pellow. The woman is seventy-four. “I was told not to *look*.”',
            },
          ],
          otherwise:
            'Mrs Pellow does it herself. She has not forgotten how. She goes from step to step, and straightens a collar here and there. At number twelve it takes her longer than two pints do.',
        },
        {
          name: 'twelve',
          after: ['steps'],
          isKept: true,
          with: ['pellow', 'dilys', 'row'],
          on: 'martin|twelve|down|cellar|under|look|truth|dilys|sink|what now|go|follow|door|help|wake',
          recap:
            'In the cellar of number twelve Dilys and Mrs Pellow told you what they had kept, and you understood whose nightmares it was having.',
          text: 'The way down is in number twelve. You go through the kitchen. Nobody has moved the calendar since 1994.\n\nThe cellar floor is warm. It rises, and it falls. Mrs Pellow stands on the last stair in her slippers, and looks at it.\n\n“There *is* something,” says Mrs Pellow. She sits down. “Oh, thank God. Oh, how *dreadful*. I gave him that milk myself. He said that he couldn’t sleep.”\n\n“I’ve been pouring mine down the sink,” says Dilys, all in one breath. “For two years. I think that it thinks that I’m its *mum*.”\n\nOver your heads they have begun again, window after window. *They. Are. Giving. Out. The. Papers. And. I. Am. Only. Wearing. Mum.*\n\nYou know that one. Everybody knows that one. You look at the pipes, coming down out of all the bedrooms of Tansy Row. Ninety years of it, and never once allowed to wake.\n\n“It isn’t *dangerous*,” you say. “It’s having a bad dream. It’s having *ours*.”',
          things: {
            'calendar|kitchen|boot|boots|cup':
              'There is one boot by the back door. She has polished it. You can see that she has polished it every *week*.',
            'hug|hold|comfort|hand|sorry|forgive|all right':
              'You sit down on the stair, between the two of them. There is not really room. Dilys leans on you on the one side. After some time, like a wall that has been thinking about it, Mrs Pellow leans on the other.',
            'pipe|pipes|floor|warm|listen':
              'You put your ear to a pipe. Somebody is falling down a flight of stairs. It is the dentist’s. In the next one there is a train, and everybody that you have ever met is on it, and it is *leaving*.',
          },
        },
      ],
      [
        {
          name: 'under',
          after: ['twelve'],
          with: ['dilys', 'pellow', 'row'],
          on: 'down|go|hatch|under|look|see|it|wake|milk|open|climb|now|what now|help|next|four',
          recap:
            'Under Tansy Row you found what had been asleep there since before the street, and it was nearly four o’clock.',
          text: 'There is a hatch. It takes all three of you to lift it.\n\nIt lies under the whole street. Your torch finds a knee, and it is some time before it finds the other. It is grey, and soft, and very old. It has drawn itself up on its side, with its hands beneath its cheek, as one lies when one has to be up *early*. There is a white moustache on its lip, from the drains.\n\nIts eyes are moving behind the lids. Its feet are running.\n\n“Five to four,” says Mrs Pellow. She has dragged a crate down after her, all by herself. She looks at it, and at what is lying there, and does not seem to know what she has brought it for. “She never told me that it was *frightened*,” says Mrs Pellow.\n\nFar above you twenty-four people sit up in bed.\n\n“*Please*,” says the Row, from the one end to the other.',
          things: {
            'hand|hands|touch|stroke|face|cheek|pat':
              'You lay your palm against its cheek. It is like the side of a cow, and it goes on up into the dark. It leans into your hand, by about an inch. Upstairs all the chimneys *creak*.',
            'crate|bottle|milk':
              'There are twenty bottles in the crate. One would do for you. You think of it: to shut your eyes, and have them *stay*.',
            'floor|ground|ear|listen|breath|heart':
              'You put your ear down, and listen. It has a heart. It goes like somebody who is running upstairs with a *cake*.',
            'feet|running|run|legs':
              'Its feet are going, like a dog’s on a hearth. It has no shoes on. You know exactly what that is like.',
            'sing|song|whistle|lullaby|hum':
              'You whistle; it is that same bit that you always do. All along the Row they begin to hum the rest. You had never known that there was any *more* of it.',
          },
          ask: [
            {
              do: 'Sit down on the edge of it, and wake it gently.',
              on: 'wake it|wake it up|wake it gently|wake him up|wake up|gently wake|tell it it’s dreaming|tell it it was a dream|only a dream|just a dream|you’re dreaming|it’s all right|it’s okay|stroke its hair|it’s saturday|there is no exam|no exam|you’re not late|you are not late|comfort it|calm it|shake it softly|softly by the shoulder|it’s the weekend|the weekend|nothing has started|started without it|hasn’t started yet',
              so: 'You sit down beside its face. Nobody ever did this for you. You find that you know how, all the same.',
              ending: 0,
            },
            {
              do: 'Drink a bottle, and go in to keep it company.',
              on: 'drink|drink the milk|drink a bottle|drink it|i drink|drink some milk|go to sleep|fall asleep|sleep|sleep beside it|lie down beside it|lie down next to it|join it|go into the dream|enter the dream|enter its dream|dream with it|keep it company|have a bottle|swallow a pint|curl up next to it|go in there with it|in its nightmare|into its nightmare',
              so: '“You’ll not get *up* again,” says Dilys. “I know,” you say. You take off one boot. You look at the other for a moment, and then you take that off as well.',
              ending: 1,
            },
            {
              do: 'Give it the whole crate, so that it never stirs again.',
              on: 'give it the milk|give it the crate|give it the whole crate|feed it the milk|pour the milk|pour it in|pour all the milk|pour the crate|all the milk|the whole crate|put it back to sleep|keep it asleep|make it sleep|double the dose|more milk|knock it out|kill it|drug it|tip the lot|down its throat|every last bottle|every bottle|let it drink all the bottles|let it drink every bottle|it can drink',
              so: 'It is easy. It opens its mouth for you, like a child. It is so *sure* that you have come to help.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Only a Dream',
        text: '“Sh,” you say. “You’re not late. It’s *Saturday*.”\n\nThe feet stop.\n\nAn eye opens. It is as large as a pond, and brown, and full of sleep. It looks at you. It looks at the desk that isn’t there, and its own bare knees. High over your head, one after another, the windows begin to speak.\n\n“Oh. It. Was. Only. A. Dream. I. Am. So. Glad. Hello—”\n\n“*Mum*,” says number twelve.\n\nAnd then, in a voice that creaks like a gate: “Mum? What’s the *time*?”\n\nMrs Pellow has gone up the cellar stairs like a girl.',
        epilogue:
          'It got up at dawn, and was very careful with the street. There is a step down to Tansy Row now. People there are ill, and cross, and up till all hours. At half past eight somebody shouts, “Dilys Amoah, *BED*, and I shan’t say it again.” She has it in writing. And you, these days, sleep like a stone.',
      },
      {
        type: 'bittersweet',
        title: 'There, There',
        text: 'It is a big hall, with very small desks. Everybody has begun.\n\nIt sits at the back, with its knees up round its ears, and no shoes. It has broken its pencil. It looks at the door, at the clock, at the door. There’s a place free next to it. It seems to have been free for a long time.\n\n“I haven’t revised either,” you say.\n\nIt looks at you. Nobody has ever come into this one *before*. You push your paper over, to where it can see.',
        epilogue:
          'Somebody else has the round now. She is ten, and takes no sugar in anything. Number twenty-four used to say nothing. Every night, these days, when the whole street has had its word, and the last of it is still shaking, number twenty-three says, “There.” And you say, “*There*.”',
      },
      {
        type: 'tragic',
        title: 'Two Pints, Please',
        text: 'It drinks it all. It says thank you. It takes twelve houses to say it, and each of them is fainter than the last.\n\nThen the floor does not rise. You wait. It does not fall, either. You had not known how much of the night was somebody *breathing*.\n\n“There,” says Mrs Pellow. “That’s *much* better.” She is looking at the one boot.',
        epilogue:
          'You still have the round. They are never ill. They don’t say anything now. There’s a note in every bottle, and it has taken you until this winter to see that the handwriting is yours. Dilys has hers with a straw. You asked her how it was. “That’s lovely,” said Dilys.',
      },
    ],
  },
};
