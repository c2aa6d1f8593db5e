/*
 * Supplies one story as plain data: a literal with no functions, checked against the Story type,
 * whose import is erased at compile time. Catalogue text and translations come first, then the
 * cast with their lines, then storyContent with the room, the scenes and the endings. Scenes refer
 * to cast members by key and follow one another through after, so rehearsal leads to ambush,
 * ambush to pan and pan to dusk. The choices in dusk carry a number that picks an entry of
 * endings. Trigger strings such as on and the keys of knows and things hold alternatives separated
 * by bars.
 */
import type { Story } from '../../story';

/**
 * Links here are bare strings and positions, so edits go in pairs. A with entry must match a cast
 * key, and an after entry a scene name. Ending numbers count from zero in array order: taking both
 * hands gives 0, “Dusk”, and making the bed gives 3, “Both Sides of the Bed”, so reordering
 * endings would join choices to the wrong text. The unless replies add the twenty-seven years
 * between eclipses to each age: Emeric 29 to 56, Perpetua 30 to 57, Bodkin 54 to 81. In moments,
 * {Who} opens a sentence and {who} stands inside one.
 */
export const sevenMinutesStory: Story = {
  slug: 'seven-minutes',
  by: 'threemoons',
  category: 'romantasy',
  alsoIn: ['fantasy', 'romance', 'comedy', 'betrayal'],
  title: 'Seven Minutes of Dusk',
  summary:
    'They share one castle and one bed. The Queen of the Day and the King of the Night have never met. You change the sheets.',
  plot: 'At sunset the Queen’s whole court goes out, like lamps. In the same chairs, in the same second, the King’s court comes on. At sunrise it is the other way about. It has worked very well for three hundred years, apart from the crumbs.\n\nYou belong to neither. You make the bed, and you carry the notes that they leave under the pillow. They were terrible notes. There would have been a war. So, three years ago, you began to write better ones.\n\nTomorrow there is an eclipse. For seven minutes they will both be in the room, and each of them is in love with your handwriting.',
  opening: [
    '“Do I look,” says the Queen of the Day, “like somebody who is about to meet the love of her life?”\n\nShe is standing on the bed in her boots. You have just made it.\n\n“Tomorrow,” says Perpetua. “Noon. *Seven minutes.* I shall say to him: *You wrote that my temper was like weather over a harbour.* Nobody has ever called it weather.” She has a bundle of letters, in a ribbon. “And then I shall ask him to be so good as to say it out—”\n\nThe sun goes down. So does the Queen. She goes out like a candle, and leaves two dents in the quilt.\n\nThere is a pair of black boots in them.\n\n“—and what if she’s *tall*?” says the King of the Night, who began that sentence at dawn. He has a bundle of letters as well. He looks down at you, quite white. “You’ve seen her. You make the bed. What does one *say*?”\n\nYou wrote his, too.',
  ],
  tags: ['Royal Court', 'Love Letters', 'Eclipse', 'Slow Burn', 'Farce'],
  also: {
    es: {
      title: 'Siete minutos de crepúsculo',
      plotSummary:
        'La Reina del Día y el Rey de la Noche comparten castillo, cama y vaso para los cepillos. Nunca se han visto. Tú cambias las sábanas.',
    },
    fr: {
      title: 'Sept minutes de crépuscule',
      plotSummary:
        'La Reine du Jour et le Roi de la Nuit partagent un château, un lit et un verre à dents. Ils ne se sont jamais vus. Vous changez les draps.',
    },
    de: {
      title: 'Sieben Minuten Dämmerung',
      plotSummary:
        'Die Königin des Tages und der König der Nacht teilen sich ein Schloss, ein Bett und ein Zahnputzglas. Sie sind sich nie begegnet. Du wechselst die Laken.',
    },
  },
  age: 10,
  fame: 90,
  point: 0,
  cast: [
    {
      key: 'emeric',
      name: 'King Emeric',
      called: 'Emeric',
      alias: 'king|king of the night|majesty|your majesty|emeric',
      summary: 'King of the Night. Afraid of the dark. Has never told anybody but a piece of paper.',
      about:
        'Twenty-nine, in black, with a night-light in his pocket. He has never seen a colour by daylight, and would give a province for *blue*. For a year he has known that the Queen does not write his letters: her treaties spell “handkerchief” three different ways. His letters smell of starch. He has not said so, because he is afraid that they would stop.',
      voice: 'lampblack',
      page: {
        meet: 'He rules everything that happens after sunset: the owls, the bakers, the sea. He sleeps with a small lamp in the shape of a duck.\n\nKing Emeric has never seen blue. He has it in a letter. He keeps the letter inside his coat, on the side where other people have a *sword*.',
        wants: 'somebody to leave the door open a little.',
        but: 'he thinks that if he says it aloud, it will stop being true.',
        sounds: 'a cello, in a cupboard, trying not to be found.',
        says: 'It isn’t the dark itself. It’s that one can’t see who has *left*.',
      },
      outfits: {
        council:
          'For the Council of Owls. They are not owls. They are merely very old, and turn their heads a long way.',
        cook: 'For three in the morning, when nobody is looking, and there is toast.',
      },
      does: [
        'Emeric winds up a small lamp in the shape of a duck, and puts it where it looks as though it were yours.',
        'Emeric smooths out a letter along a fold that has been folded a great many times.',
        'Emeric looks at the ink on your cuff, and then, with great attention, at the ceiling.',
        'Emeric opens the door a hand’s breadth, and sits down where he can see the crack.',
      ],
      knows: {
        'letter|letters|note|notes|she wrote|she writes':
          '“*I am told that you are the dark*,” reads Emeric, “*but you leave the spoon in the jam, and I find that I look for it.*” He has to stop. “It smells of *starch*,” he says. He does not look at your apron.',
        'blue|colour|colours|sky|daylight|sun':
          '“You said that it was like a long breath after crying,” says Emeric. He stops dead. “*She* said,” says Emeric. “She said it. In the one with the plums.”',
        'dark|afraid|night-light|lamp|duck|scared|frightened': '“It’s a *ceremonial* duck,” says Emeric.',
        'queen|perpetua|tall|what is she like|her':
          '“In her treaties she shouts,” says Emeric. “In her letters she notices things. I’ve often thought that it might be two different—” He has a cough. It is not a good one.',
        'eclipse|noon|seven minutes|tomorrow':
          '“The last was twenty-seven years ago,” says Emeric. “Nobody would talk about it afterwards. They’d all been *dancing*.”',
        'war|army|marshal|soldiers|hedwig|attack':
          '“Marshal Hedwig has a plan,” says Emeric. “She won’t tell me what it is. She has bought a new *hat* for it.”',
        'crumbs|bed|sheets|pillow|toothbrush|jam|spoon':
          '“I do it on purpose,” says Emeric, very low. “The spoon. So that there’ll be something to write *about*.”',
        'hold|hold hands|light comes back|rule|treaty|stay':
          '“Whatever’s *held* when the light comes back,” says Emeric, “stays with whoever is holding it. It’s in the treaty. It’s how we got the good clock.”',
        'handkerchief|spelling|spell':
          '“H, A, N, K,” says Emeric. “That’s the Queen. In the letters there’s always a *D*.” He waits. He has the face of a man who has left a gate open.',
      },
      asked: {
        who: '“Emeric,” says Emeric. “There’s a number after it. I always feel that that’s somebody *else’s*.”',
        here: '“I’m to meet her at noon,” says Emeric. “I’ve never been *up* at noon.”',
        plan: '“I thought that I’d bow,” says Emeric. “That’s one minute. I’ve nothing at all for the other *six*.”',
        truth:
          '“There’s a thing that I know, and haven’t said,” says Emeric. “I should think that there are two of us in the room.”',
        why: '“Somebody asked me how I *slept*,” says Emeric. “In a letter. I’d been king for nine years.”',
        unless:
          '“Then it’s twenty-seven years till the next,” says Emeric. “I’d be fifty-six. I’d have to start the sentence *again*.”',
        fear: '“Oh, good,” says Emeric. He gives you the duck. You can see what it costs him.',
        rest: 'Emeric moves over. It is a very large bed. He takes up as much of it as a person does who has been told about *crumbs*.',
        love: '“Yes,” says Emeric. “I mean: whom? I mean—” The duck has run down. It has got quite dark. “*Yes*,” says Emeric.',
        age: '“Twenty-nine,” says Emeric. “Fourteen and a half, if you only count when I’ve been *there*.”',
        well: '“I slept badly,” says Emeric. “You know that. I mean, I put it in a *letter*.”',
        want: '“To see somebody come in,” says Emeric, “with the light *behind* them.”',
        family:
          '“There’s a row of portraits,” says Emeric. “I’m sure that they’re very good. It’s always been too dark to *say*.”',
        me: '“You fold the corner back,” says Emeric. “On my side. Nobody told you to. I’ve been getting into bed *carefully* for three years, so as not to spoil it.”',
        know: '“It was in a letter,” says Emeric. “Everything that I’m sure of was in a *letter*.”',
        boss: '“I am,” says Emeric, “until it gets *light*.”',
        worst: '“She might be disappointed,” says Emeric. He has a very small lamp, like a duck. He turns it *up*.',
        before: '“The last one only made the bed,” says Emeric. “It was a very flat *year*.”',
        gain: '“A province,” says Emeric at once. “Two. Would you like the one with the *swamp?*”',
        others: '“Only the Night,” says Emeric. “I’ve asked them not to talk about it. So they *hum*.”',
        came: '“The sun went down,” says Emeric, “and there I was. It’s always been rather like that. One’s never *asked*.”',
        stuck:
          '“I’ve tried,” says Emeric. “I went as far as one can by midnight, and turned round, so as to be home before I *went out*.”',
        trust: '“You,” says Emeric. “You’ve never once told anybody about the *lamp*.”',
        mind: '“How one spells *handkerchief*,” says Emeric. He looks at your cuff, and away. “I’ve seen it done three ways.”',
        noise: '“It’s only the dark,” says Emeric. “It isn’t *doing* anything. That’s what’s so dreadful about it.”',
      },
      says: {
        refuse: [
          '“No. Of course,” says Emeric. He takes one step back, and is very nearly not *there*. It is a thing that he can do.',
        ],
        kind: ['Emeric looks behind him for the Queen.'],
        threat: ['“You’d have to find me first,” says Emeric. He thinks about it. “I’d be by the *lamp*,” he admits.'],
        speech: [
          'Emeric shuts his eyes to listen. After a while his lips begin to move with yours, half a word ahead.',
        ],
      },
    },
    {
      key: 'perpetua',
      name: 'Queen Perpetua',
      called: 'Perpetua',
      alias: 'queen|queen of the day|majesty|your majesty|perpetua',
      summary: 'Queen of the Day. Is not a morning person. Has stood on every piece of furniture that she owns.',
      about:
        'Thirty, splendid, in boots. She shouts because for ten years nobody answered. She has never seen a star. Since March she has known that the King does not write her letters: his own hand has no commas in it, and hers are *full* of them. She loves a comma. It is somebody waiting for you. She has been leaving notes for whoever makes the bed.',
      voice: 'first-frost',
      page: {
        meet: 'She comes on at sunrise in the middle of a word, and she is already standing on something. By half past six she has dismissed a minister and forgiven him. She has eaten toast in the bed.\n\nQueen Perpetua has never seen a star. She has been told about them in a letter. She would like it known that she did not *cry*.',
        wants: 'to be interrupted by somebody who means it.',
        but: 'she has never stopped talking for long enough.',
        sounds: 'a window being thrown open by somebody who has not asked.',
        says: 'I am not shouting. This is what it’s like when nobody *answers*.',
      },
      outfits: {
        morning: 'For before nine. Nobody who has seen it has ever spoken of it.',
        parade: 'For the Longest Day. It goes on until sunset, and so does she.',
      },
      does: [
        'Perpetua gets up on a chair, in order to think.',
        'Perpetua finds the jam spoon in the jar, says “*Men*,” and puts it very gently back.',
        'Perpetua stops in front of the window, and looks hard at the place where a star would be.',
      ],
      knows: {
        'letter|letters|note|notes|he wrote|he writes|comma|commas':
          '“Listen to that *comma*,” says Perpetua. “*You shout, I think, because you are listening.* It waits for one. He never put a comma into a treaty in his *life*.” She gives you a very straight look.',
        'star|stars|night|moon|dark':
          '“*Like people who have left a light on for you*,” says Perpetua, “*and gone to bed, and trust you to lock up.*” She blows her nose. “I’ve got it by heart. I’ve got it by *accident*.”',
        'king|emeric|him|what is he like|husband':
          '“He leaves crumbs,” says Perpetua. “Small ones. In a *row*. Nobody is as lonely as that on purpose.”',
        'war|army|marshal|bodkin|attack|soldiers':
          '“Bodkin wants two hundred men under the bed,” says Perpetua. “I said that it was *romantic*, and not a siege. He went pink. He has never gone pink about a siege.”',
        'eclipse|noon|seven minutes|plan':
          '“I shall come *in*,” says Perpetua. “I’m always there already, when I arrive. I should like, for once, to come in by a door.”',
        'warming pan|pan|under the bed|unopened|hidden':
          '“I should look in the warming pan,” says Perpetua, “if I were somebody who made *beds*.” She studies her nails. “Before noon.”',
        'morning|sleep|tired|toast|crumbs|bed':
          '“I’m not asleep, and then I’m standing up in the *light*,” says Perpetua. “Every day of my life. You try it.”',
        'hold|hold hands|light comes back|rule|treaty|stay':
          '“Whatever is held stays with whoever holds it,” says Perpetua. “We lost a very good clock that way. I’d want to hold on *hard*.”',
      },
      asked: {
        who: '“Perpetua!” says Perpetua. “Of the Day! Mind the *quilt*.”',
        here: '“I am going to be in love,” says Perpetua, “from noon until seven minutes *past*.”',
        plan: '“I walk in,” says Perpetua. “He’s overcome. There’s a pause. I’ve never *had* one. I’m rather looking forward to it.”',
        truth:
          '“I know more than I shout,” says Perpetua. It is the first thing that you have ever heard her say quietly.',
        why: '“Ten years I left notes for that man,” says Perpetua. “One day somebody wrote back and asked what I’d been *looking* at.”',
        unless: '“Then I shall be fifty-seven,” says Perpetua, “and still on this *chair*.”',
        fear: '“Stand up here,” says Perpetua, and pulls you on to the chair. It is a small chair. “There. Now it has to look *up*.”',
        rest: '“Lie down,” says Perpetua. “That’s an order. I’ll be quiet.” She is quiet for nearly a minute. You can hear it *hurting* her.',
        love: 'Perpetua gets down from the chair. You had no idea that she was so small. “Say it again,” says Perpetua, “with the *commas*.”',
        age: '“Thirty,” says Perpetua. “They let off cannon. I let off the *last* one.”',
        well: '“Magnificent!” says Perpetua. Then, after a bit: “I’ve a headache, and my boots are wet. Nobody ever waits for the *second* half.”',
        want: '“To be told to hush,” says Perpetua, “by somebody who then goes on holding my hand.”',
        family: '“I’ve four thousand subjects and an *aunt*,” says Perpetua.',
        me: '“You put a bottle in my side,” says Perpetua, “when there’s frost. The King’s never felt frost by day. So it wasn’t *his* idea, was it?”',
        know: '“I was *told!*” says Perpetua. “In writing! With *commas!*”',
        boss: '“*I* am!” says Perpetua. “Ask anybody! Ask them before *sunset!*”',
        worst: '“He might be *polite*,” says Perpetua, and gets up on a chair.',
      },
      says: {
        refuse: [
          '“You said no,” says Perpetua. She gets up on the bed to look at you from further off. “It’s *wonderful*. What else don’t you do?”',
        ],
        kind: ['Perpetua opens her mouth, and nothing comes out. You both wait. Nothing goes on coming out.'],
        threat: ['“*Finally*,” says Perpetua, and rolls up her sleeves.'],
        speech: ['Perpetua does not interrupt. It makes her go up on her *toes*.'],
      },
    },
    {
      key: 'bodkin',
      name: 'Marshal Bodkin',
      called: 'Marshal Bodkin',
      alias: 'marshal|bodkin|soldier|general|osbert',
      summary: 'Marshal of the Day. Has planned an ambush under the bed, and has had his moustache waxed for it.',
      about:
        'Fifty-four, scrubbed, upright. In the last eclipse he fought the Marshal of the Night for one minute and danced with her for six. Her name is Hedwig. He has not seen her since. It has taken him twenty-seven years to work out a war in which they would both have to lie under the same bed.',
      voice: 'foghorn',
      page: {
        meet: 'He has a plan of attack. It is pinned to the inside of his hat. There are two hundred men in it, one bed, and, in the corner, very small, a *rose*.\n\nMarshal Bodkin has hated the Marshal of the Night for twenty-seven years. He knows her height, her boots, and what she takes in her tea.',
        wants: 'a hostile encounter of not less than six minutes.',
        but: 'he has told everybody, including himself, that it is *war*.',
        sounds: 'a brass band, walking past a house where somebody is ill.',
        says: 'The enemy is cunning, ruthless, and has a small scar, just *here*.',
      },
      does: [
        'Marshal Bodkin looks at himself in his breastplate, and does something to his moustache.',
        'Marshal Bodkin measures the space beneath the bed with his arm. He measures it for *two*.',
      ],
      knows: {
        'hedwig|enemy|marshal of the night|her|other marshal|scar':
          '“A deadly opponent,” says Marshal Bodkin. “Left-handed. Laughs like a *drain*.” He has to look out of the window.',
        'plan|war|attack|ambush|bed|two hundred|soldiers|men':
          '“We lie in wait,” says Marshal Bodkin. “The men can be in the *corridor*. There’s no call for the men to be under there the whole time.”',
        'eclipse|last eclipse|twenty-seven|dance|danced|dancing': '“It was a *tactical* waltz,” says Marshal Bodkin.',
        'flower|rose|hat|moustache|wax': '“Camouflage,” says Marshal Bodkin.',
        'letter|letters|write|wrote|write to her':
          '“I’m not a man of words,” says Marshal Bodkin. He coughs. “I’m told that there is somebody in this castle who *is*.”',
        'queen|king|perpetua|emeric':
          '“I’d die for her,” says Marshal Bodkin. “Not at noon. I’ve got something *on* at noon.”',
      },
      asked: {
        who: '“Bodkin!” says Marshal Bodkin. “Osbert,” he adds, to the bedpost, as if he were trying how it would sound.',
        here: '“It’s *war*,” says Marshal Bodkin happily.',
        plan: '“Under the bed by five to,” says Marshal Bodkin. “Then I thought that I might say *good afternoon*.”',
        truth:
          '“Name, rank, and that’s your lot,” says Marshal Bodkin. His ears have gone red, in good order, from the top.',
        why: '“She said, *same time next eclipse?*” says Marshal Bodkin. “One doesn’t leave a lady *waiting*.”',
        unless: '“Then I’ll be eighty-one,” says Marshal Bodkin. “One can’t get *under* things at eighty-one.”',
        age: '“Fifty-four,” says Marshal Bodkin. “She’d be fifty-two. In *June*.”',
        well: '“Fighting fit!” says Marshal Bodkin. “Is my collar straight?”',
        want: '“Peace,” says Marshal Bodkin. He claps a hand over his moustache.',
        me: '“You’re the one who was *born* in it,” says Marshal Bodkin. “The last one. We were waltzing past. Somebody put a baby into a drawer, and we all said *sh*.”',
      },
      says: {
        kind: ['“Steady,” says Marshal Bodkin, to himself.'],
        threat: ['“Not *now*,” says Marshal Bodkin. “You’ll crease me.”'],
        speech: ['Marshal Bodkin stands at attention for it. At one point he has to salute.'],
      },
    },
  ],
  persona: { name: 'Noll Weaver', about: 'Makes the royal bed. Was born in the last eclipse. Does not go out.' },
  storyContent: {
    with: ['emeric'],
    air: [
      'Down in the great hall two hundred people finish a song that they began yesterday.',
      'The curtains are blue on the one side and black on the other. You sewed them.',
      'Somewhere on the stairs a page boy comes on with a tray, and goes on running.',
      'It smells of starch, candle wax and other people’s toast.',
      'The good clock strikes, in the wrong half of the castle.',
    ],
    finds: [
      'You look into the linen drawer. It is the deep one, the third from the top. Somebody has scratched on the wood, inside: *Born here, 12.04. Nobody’s. Both’s.*',
      'There are two hollows in the mattress, one on each side. In the middle there is a ridge that nobody has ever lain on. It is just as wide as *you*.',
    ],
    things: {
      'bed|quilt|sheet|sheets|pillow|mattress|make the bed':
        'You make the bed. You have made it six thousand times. You fold back the one corner, and you put a bottle in at the other, and it has never struck you until now how much it looks like a *letter*.',
      'toothbrush|glass|toothbrushes|washstand':
        'There is one glass, and two toothbrushes. One has a crown on it, and the other has a moon. They lean away from each other, as far as one can in a *glass*.',
      'letter|letters|ribbon|note|notes|bundle|handwriting|ink':
        'You don’t need to read them. *Your temper is like weather over a harbour: one can see, from a long way off, that it has been somebody’s whole day.* You wrote that at the ironing board. You burnt a *pillowcase*.',
      'warming pan|pan|under the bed':
        'The warming pan is under the bed, where you put it in March. It is full. They are all the notes that you could not bear to open. You had thought that it was easier to go on answering the ones that they *ought* to have sent.',
      'window|sky|star|stars|moon|sun|sunset':
        'You are the only person in the castle who has seen that window in both kinds of light. There has never been anybody to *tell*.',
      'boots|boot|dents|dent':
        'There are two dents in the quilt, and the boots fit them exactly. They have the same size in boots. You have often wondered whether to put that in.',
      'jam|spoon|toast|crumbs|crumb|tray':
        'There are five crumbs on the King’s side, in a row. You look closer. They are in the shape of a *question mark*.',
      'duck|lamp|candle|night-light|light':
        'The duck is of tin, and has a window in its stomach. You wind it up. It throws a small yellow light on the wall, with a *beak*.',
      'door|corridor|stairs|hall':
        'You look out. The sentry of the Day has left his pipe on the ledge, and the sentry of the Night is smoking it. On the ledge lies a list. *My turn to buy*, it says, in two hands.',
      'curtain|curtains|clock|treaty|book':
        'The treaty hangs by the bed, in a frame. *WHATEVER IS HELD WHEN THE LIGHT RETURNS, STAYETH WITH WHOSO HOLDETH IT.* Beneath that, in the Queen’s hand: *GIVE BACK THE CLOCK.*',
    },
    stock: {
      closing: [
        'The two toothbrushes stand in their glass, and look in different directions.',
        'There is a good deal of tomorrow in the room.',
        'In the hall they have begun to bring in more chairs. There are only the *same* chairs.',
        'A feather comes out of the quilt, goes up, and can’t decide which side to come down on.',
        'The ink on your cuff has not come out since spring.',
        'Somewhere in the castle somebody is waxing a moustache.',
        'The jam spoon leans against the side of the jar, like a person who is waiting to be *written* about.',
        'The middle of the bed is quite smooth.',
        'The good clock clears its throat.',
        'You straighten a pillow that was straight.',
      ],
    },
    moments: {
      given: [
        '{Who} looks at it, and then turns it over, as people do who are used to finding a *note* on the back.',
        '“And it stays?” says {who}. “When the light goes?” You say yes. It is held a little tighter.',
      ],
      held: [
        'You make beds. You know what a thing weighs that has been *waiting*.',
        '{Who} smells of starch for some time afterwards, and does nothing about it.',
      ],
      hurt: [
        '“That was nearly personal,” says {who}, rubbing it, and sounds almost *hopeful*.',
        'There is a pillow between you. There generally is, in this castle. Some feathers come out.',
      ],
      taken: [
        'It belongs to two people. You have always been careful to put things back exactly in the *middle*.',
        'You put it in your apron. Three years’ worth of other people’s hearts have gone through that pocket.',
      ],
      broken: [
        '“That was *hers*,” says somebody. “That was *his*,” says somebody else. They are both dead, and it was ugly.',
        'You sweep it up. You have swept up worse, and written a very nice note about it.',
      ],
      made: [
        '“Will it last till sunrise?” says {who}. You think so. “I don’t know what more one can *ask* of a thing.”',
        '“I always wondered who did that,” says {who}.',
      ],
      eaten: [
        'You eat it over your hand. There have been enough *crumbs*.',
        'It is yesterday’s, or tomorrow’s. In this castle one learns not to ask toast its age.',
      ],
      gone: [
        'You pass two sentries, who are sharing one chair twelve hours apart. It is still *warm*.',
        'You walk as you always do, on the line where the two carpets meet.',
      ],
      rested: [
        'You sit down on the edge of the bed. In nine years you have never once sat on it. It is *very* comfortable.',
        'It is quiet. It is the sort that a letter has in it, between the *dear* and the name.',
      ],
      left: [
        'You pack. It takes four minutes; you own an iron. On the drawbridge it comes to you that tonight there will be nobody to fold back that corner. You stand there with the iron. Then you go up again.',
        'You get as far as the orchard. Behind you, in the one high window, somebody has put a light, in the shape of a duck. You had always been the one who was *in* the window. You turn round.',
      ],
      needed: [
        'You can’t. You have been putting that in its place for nine years, and your hands put it *back*.',
        '“Leave it till noon,” says {who}. “One never knows what one will want to have hold *of*.”',
      ],
      kind: [
        '{Who} seems to wait for the second page.',
        '“I’ve read that,” says {who} slowly. “I’ve never *heard* it.”',
      ],
      rude: [
        '“Oh, it’s like the *old* notes,” says {who}, quite fondly.',
        '{Who} looks at you with interest. “You leave that sort of thing *out*,” says {who}, “as a rule.”',
      ],
      refused: [
        '{Who} takes it as people do a door that is shut, but has a light under it.',
        '“No,” says {who}. “I see. Would you put that in *writing*? I’d like to have the handwriting.”',
      ],
      told: [
        '{Who} listens as though it were going to have to last for twenty-seven years.',
        '“I’ll remember it,” says {who}. “I’ve nothing else to do when I’m *not*.”',
        '{Who} has stopped fidgeting. It makes the whole room look tidier.',
      ],
    },
    recap:
      'On the eve of the eclipse Queen Perpetua went out at sunset, King Emeric came on, and both were in love with letters that you wrote.',
    acts: [
      [
        {
          name: 'rehearsal',
          with: ['emeric'],
          on: 'rehearse|practise|practice|say|tell him|help|queen|letter|letters|tall|calm|sit|blue|come down|king|what|how|love',
          recap: 'King Emeric read you your own letter aloud, and asked you what blue was like.',
          text: '“I’ll be her,” says Emeric. “No. *You* be her. You’ve got the height.”\n\nHe gets down from the bed. He bows, bumps his head on the bedpost, and begs its pardon. Then he takes out a letter. It has been read so often that it has gone soft, like a cloth.\n\n“*You ask what blue is*,” reads Emeric. “*It is the colour of having been forgiven. I looked at it for you the whole of Thursday.*”\n\nYou remember that Thursday. You were hanging out sheets.\n\n“I’m the King of the Night,” says Emeric. “I’ve forty thousand stars, and a lamp like a duck. And somebody stood about in the sun all day, and *looked* at it for me.” He folds the letter on its old fold. His eyes rest for a moment on the ink on your cuff. “I’d just like to do it properly,” he says. “What would she want me to say?”',
          things: {
            'cuff|ink|apron|starch':
              'You turn your cuff in. “It’s a nice blue,” says Emeric. It is the middle of the night, by the light of a *duck*. He can’t possibly see what colour it is.',
          },
          ask: [
            {
              do: 'Tell him what blue is like, in your own voice.',
              on: 'tell him about blue|describe blue|blue is like|blue is|explain blue|what blue is like|tell him what blue|the sky is|it’s the colour of|describe the sky|describe the day|tell him about the day|tell him about the sky|i look at him and say',
              so: 'You tell him. You tell him about washing, and distance, and plums with the bloom on. You forget to be anybody else. When you stop, the duck has run down, and neither of you has wound it up. “Yes,” says Emeric, out of the dark. He does not sound afraid of it. “That’s the *handwriting*.”',
            },
            {
              do: 'Play the Queen, and let him practise.',
              on: 'play the queen|pretend to be the queen|i’ll be her|be the queen|i am the queen|act like the queen|rehearse|rehearse with him|practise with him|practice with him|let him practise|let him practice|stand on the bed|climb on the bed|shout like her|shout like perpetua|shout like the queen|do her voice|i shout',
              so: 'You get up on the bed, put your fists on your hips, and shout. He looks up at you. He forgets the bow, and the speech, and all his titles. “How did you *sleep*?” says the King of the Night. It is so much the right thing to say that it goes straight through the Queen, and hits you.',
            },
            {
              do: 'Tell him that you wrote it.',
              on: 'i wrote it|i wrote them|i wrote that|i wrote the letters|i wrote your letters|it was me|it’s me|they’re mine|the letters are mine|it was me that thursday|confess everything|confess the truth|tell him the truth|she didn’t write|she did not write|the queen didn’t write|not from the queen|i have to tell you',
              so: '“You wrote it *down*,” says Emeric, very fast. “Somebody has to. She’ll have—dictated.” He is holding the letter against his coat with both hands. “Don’t say it tonight,” says Emeric. “If it’s said, then there’s no more *post*. Say it at noon. There’ll be three of us.”',
            },
          ],
          otherwise: 'He practises on the bedpost until four in the morning. The bedpost is very much moved.',
        },
      ],
      [
        {
          name: 'ambush',
          after: ['rehearsal'],
          with: ['perpetua', 'bodkin'],
          on: 'sunrise|morning|sleep|queen|wait|go|dawn|noon|eclipse|marshal|who|next|day|get ready|dress',
          recap: 'At sunrise Queen Perpetua came back, and Marshal Bodkin measured the bed for an ambush.',
          text: '“—*LOUD!*” says the Queen of the Day.\n\nIt is sunrise. The King has gone out with his hand on the door. Perpetua is standing in the bed up to her shins. She finishes every sentence. She thinks that it’s *manners*.\n\n“Ma’am!” There are boots sticking out from under the bed. They are followed by a Marshal. “It’ll take two hundred men,” says Marshal Bodkin. “If they’re *friendly*. At noon the enemy will be in this room. Their Marshal will lie down here. So I’ll lie down *there*.” He has waxed his moustache. “There won’t be another chance to get at her for twenty-seven years.”\n\n“At *him*,” says Perpetua. “The King.”\n\n“Him as well,” says Marshal Bodkin.\n\nPerpetua looks at the Marshal, at the rose in his helmet, and at you. “Nobody in this castle,” says the Queen of the Day, “ever says whom they *mean*.”',
          things: {
            'boots|under|under the bed|helmet|rose':
              'You look under the bed. He has swept it. There is a cushion, and after some thought he has put down a *second* cushion.',
          },
          ask: [
            {
              do: 'Tell the Queen about the stars.',
              on: 'tell her about stars|tell her about the stars|describe the stars|describe a star|tell her what the stars are like|stars are like holes|stars are like lamps|stars are like lights|stars are like salt|stars are like eyes|stars are like pins|describe the night|tell her about the night|tell the queen about|talk about the stars|what the night is like',
              so: 'You tell her. You are thinking of last night, so it comes out rather fast. She gets down off the bed. She sits on the edge, with her hands in her lap, and does not say one word. “You pause,” says Perpetua at last. “In the middle. I’ve always wondered what it would *sound* like.”',
            },
            {
              do: 'Ask the Marshal who she is.',
              on: 'who is she|who’s she|who is her|ask the marshal|who is hedwig|who is the marshal of the night|what’s her name|what is her name|are you in love|you’re in love|do you love her|why the rose|why the cushion|why two cushions|is it really a war|why a war|ask about her',
              so: '“Hedwig,” says Marshal Bodkin. It is the only word that you have ever heard him say at an ordinary size. “We’d one minute of fighting, and six of waltz. One can’t just *write*, can one? To the enemy? So I thought, if there were a war—” He looks at his gloves. “It’s taken a good deal of *paperwork*.”',
            },
            {
              do: 'Tell them that there must not be a fight.',
              on: 'no fighting|don’t fight|no war|stop the war|stop the ambush|stop the attack|call it off|no ambush|no soldiers|no weapons|send the men away|send the soldiers away|make peace|peace|forbid it|put down your sword|there must not be',
              so: '“I should hope not!” says Marshal Bodkin, deeply shocked. “Somebody could get *hurt*.” He has brought a sword, and the sword has been tied into its sheath, with a bow. Perpetua has begun to laugh. It takes a while, and pigeons leave the roof.',
            },
          ],
          otherwise:
            'The two hundred men are sent down to the kitchen, to lie in wait for lunch. The Marshal stays where he is. From time to time you hear him say “*Good* afternoon,” in different voices.',
        },
        {
          name: 'pan',
          after: ['ambush'],
          isKept: true,
          with: ['perpetua'],
          on: 'warming pan|pan|letters|notes|open|read|truth|confess|tell her|queen|bed|noon|what now|help|commas|next',
          recap:
            'You opened the notes that you had hidden in the warming pan since March, and they were all addressed to you.',
          text: 'It is a quarter to twelve. The light has begun to go thin.\n\n“Make the bed,” says Perpetua. “And do the *warming pan*.”\n\nShe knows. You can see it by how quiet she is. You get down on your knees, and pull it out. It has been there since March. One hundred and ninety notes, and you have not opened one. You could not have borne to find out how they really spoke to each other.\n\nYou break the first seal. It is hers.\n\n*To whoever makes the bed. He has never used a comma in his life. You have used four hundred. Who ARE you?*\n\nYou break the next. It is his.\n\n*To whoever makes the bed. The Queen spells it “hankerchif”. I know that it is not her. Please do not stop. It is very dark here, except for you.*\n\nYou open another, and another. They are all over the quilt. There is not one among them that is for anybody *else*.\n\n“I do shout,” says Perpetua. She has sat down on the floor, next to you, in her good dress. “But I’ve been as clear as I *could*.”',
          things: {
            'notes|note|letters|letter|read|more|another':
              '*I left a spoon in the jam for you*, says the next. *I have seen a cloud that looked like your Q*, says the one after. They have answered every line. They have been answering *you*, for two hundred days, into a pan.',
            'perpetua|queen|kiss|hug|hold|hand|love|sorry':
              'You take her hand. There is ink on yours, and jam on hers. “*Hush*,” you say, though she has not said anything. All the breath goes out of the Queen of the Day. “Oh, do *that* again,” she says.',
            'king|emeric|him':
              '“He’ll have worked it out first,” says Perpetua. “He *reads*. I only listen to how it breathes.”',
          },
        },
      ],
      [
        {
          name: 'dusk',
          after: ['pan'],
          with: ['emeric', 'perpetua', 'bodkin'],
          others: [
            {
              name: 'Marshal Hedwig',
              called: 'Marshal Hedwig',
              alias: 'hedwig|marshal of the night',
              isAside: true,
              does: ['Under the bed Marshal Hedwig laughs like a drain.'],
              knows: {
                'hello|hi|who|come out|war|love|dance|happy|are you':
                  '“Go *away*,” says Marshal Hedwig, from under the bed. “We are fighting.”',
              },
            },
          ],
          on: 'noon|eclipse|wait|king|emeric|window|sun|go|dark|now|together|next|ready|stand',
          recap: 'In the eclipse both courts were there at once, and Perpetua and Emeric each held out a hand to you.',
          text: 'The sun goes out at noon, and nobody else does.\n\nAll over the castle there is a bump. It is four thousand people coming on in four thousand laps. Then somebody says “I *do* beg your pardon,” and somebody strikes up a waltz.\n\nHe is standing by the door, with his hand on it. She is standing on the bed. They look at each other for the first time in their lives.\n\n“You’re not tall,” says Emeric.\n\n“You’re the *crumbs*,” says Perpetua.\n\nThey both begin to laugh. It is how one laughs with somebody who has sat for years in the same waiting room. Then they stop, and turn round, and look at you. Out of the window, between the sun and the moon, there is a ring of light, like the rim of a *glass*.\n\n“Good afternoon,” says a voice under the bed. “Osbert,” says another voice. “You’re *late*.”\n\n“Whatever’s held when the light comes back, stays,” says Emeric. He has put down the duck. He holds out his hand, over the edge of the dark.\n\n“It’s how we lost the clock,” says Perpetua. She has got down off the bed, and holds out hers.\n\nThere is one minute left. You have never belonged to either side. You have always thought that it meant *neither*.',
          things: {
            'window|ring|sun|moon|sky|light|star|stars':
              'There are stars out, in a blue sky. “*Oh*,” says Perpetua. “*Oh*,” says Emeric. Each of them is looking at the other’s. You have told them about it so often that they both know where to look.',
            'under the bed|bodkin|marshal|hedwig':
              'You look under the bed. There are two marshals there, on two cushions. They are holding hands as people do who have read the *treaty*. “*Shut* that,” says Marshal Bodkin.',
            'hall|music|waltz|courts|people|dance':
              'You listen. Down in the hall eight thousand people are dancing on the feet of eight thousand others. The two sentries have met at their ledge. They are both trying to pay for the *tobacco*.',
          },
          ask: [
            {
              do: 'Take both their hands, and don’t let go.',
              on: 'both|both hands|both their hands|take both|hold both|take both hands|hold both hands|hold both their hands|all three|all three of us|the three of us|hold them both|their hands and then mine on top|my hand on top of theirs|i choose both|i love you both|i love them both|neither of you lets go|don’t let go of either|stay in the middle|link fingers with the pair of them|the pair of them|the pair of you|a hand each|one hand each|link fingers with both|hands of both',
              so: 'You have spent your life in the middle of this room. It turns out that it is just the right distance from *everything*.',
              ending: 0,
            },
            {
              do: 'Take Emeric’s hand, and go into the night.',
              on: 'emeric|take emeric’s hand|take the king’s hand|take king’s hand|hold the king’s hand|hold emeric’s hand|choose emeric|go with emeric|kiss emeric|i love emeric|take his hand|hold his hand|go with him|choose him|choose the king|the king|kiss the king|kiss him|stay with him|go into the night|the night|palm in his|my hand in his|go to the king|go over to the king|go to emeric|live at night|live in the night|stay in the night|stay in the dark|reach for the king|reach for emeric|want the night',
              so: 'His hand is cold, and holds on like somebody at the top of a stair. You look at Perpetua. “Go *on*,” says Perpetua, very loudly, with her eyes shining. “Comma.”',
              ending: 1,
            },
            {
              do: 'Take Perpetua’s hand, and stay in the day.',
              on: 'perpetua|take perpetua’s hand|take the queen’s hand|take queen’s hand|hold the queen’s hand|hold perpetua’s hand|choose perpetua|go with perpetua|kiss perpetua|i love perpetua|take her hand|hold her hand|go with her|choose her|choose the queen|the queen|kiss the queen|kiss her|stay with her|stay in the day|the day|my hand in hers|palm in hers|go to the queen|go over to the queen|go to perpetua|reach for the queen|reach for perpetua|live in the day|stay in the sunshine|stay in the sun|stay in the light|want the day',
              so: 'Her hand is hot, and has jam on it. You look at Emeric. He nods, twice. Then he picks up the duck, and gives it to you. “So that you can see him *home*,” he says to her.',
              ending: 2,
            },
            {
              do: 'Put your hands behind your back, and make the bed.',
              on: 'make the bed|hands behind my back|take neither|neither|neither hand|choose neither|i can’t choose|i cannot choose|refuse to choose|don’t choose|let them be together|they belong together|join their hands|put their hands together|step back|do nothing|leave the room|i’m only the servant|just a servant|straighten the quilt|smooth the quilt|straighten the sheets|let them have each other|have each other|fold my arms|take nobody’s hand',
              so: 'There is a crease in the quilt. You see to it. It is the only thing in the room that you are quite *sure* of.',
              ending: 3,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Dusk',
        text: 'The light comes back. It comes over the hills, across the orchard and up the wall, as it always has, to see what belongs to whom.\n\nIt gets as far as the window. There are three people on a bed, holding hands, and laughing so much that one can’t tell where any of them leaves off. It looks for the edge. It can’t find one.\n\nIt stands there a little longer, with its hat in its hands. Then it sits down on the sill.',
        epilogue:
          'It has been dusk ever since. It is very good for the roses, and dreadful for the washing. Marshal Bodkin and Marshal Hedwig are at war every evening, and can be heard waltzing. There are three toothbrushes in the glass. They all lean the same way.',
      },
      {
        type: 'happy',
        title: 'What Blue Is Like',
        text: 'There is one more second of sun. You look at it as hard as you can. You take all of it with you: the orchard, the washing, her face.\n\nThen it is night, and his hand is still there.\n\n“Are you all right?” says Emeric.\n\n“It’s a bit dark,” you say.\n\n“Yes,” says the King of the Night. He sounds as if he had only now noticed how *much* of it there was, and what one might do with it. “Shall I leave the door open?”',
        epilogue:
          'You tell him a colour every evening. You have got as far as green. There is a note under the pillow each night, in capitals. *THERE ARE CRUMBS ON BOTH SIDES NOW*, it says. And then, since she has been practising: *Well, I am glad.*',
      },
      {
        type: 'happy',
        title: 'With the Commas',
        text: 'The light comes back, and finds her with her mouth open. She has been going to say something. It has been ten years.\n\nYou wait. You’re good at that.\n\n“Nothing,” says the Queen of the Day, in the smallest voice that has ever been heard in that room. “I only wanted to see whether you’d *still* be here at the end of it.”',
        epilogue:
          'You go out at sunset these days, like everybody else, in the middle of a word, and come on again with her elbow in your ribs. There’s a spoon in the jam every morning. He has written underneath it: *What did the sky do.* She puts in the question mark, and you tell him.',
      },
      {
        type: 'tragic',
        title: 'Both Sides of the Bed',
        text: 'They wait until the very last of it. Then the light comes in, and there is only one of them there. She is standing with her hand out. She looks at it. She puts it in her pocket, as one does with a glove that has lost its *other*.\n\n“Well,” says Perpetua. “It’s beautifully made.”\n\nAt sunset he comes on, with his hand out.',
        epilogue:
          'You still write. You write to her from him, and to him from her. The letters have got better; people have wept who only carried the ink. Nobody leaves you any notes. In the middle of the bed there’s a ridge, just as wide as you are. You smooth it down, twice a day. It is twenty-six years and a month.',
      },
    ],
  },
};
