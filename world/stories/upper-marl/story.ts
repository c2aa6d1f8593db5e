/*
 * Holds one complete interactive story as plain data, with no functions and no logic of its own.
 * The exported object joins catalogue details and translated blurbs to a cast, a player persona
 * and the playable content. Scenes refer to main characters by their key strings, to earlier
 * scenes by name and to endings by position, so those links must be changed together. One minor
 * character is kept apart as a constant, because several scenes list the same object. The scenes
 * form a single chain through their `after` lists, and the choices in the last one lead to the
 * four endings.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * Has no `key`, unlike the cast entries, so scenes include it by object reference in `others`
 * instead of by string in `with`. The same object sits in the story-wide `others` and in the
 * `others` of all four scenes, so an edit here shows up in all five places, and changing it at run
 * time would too. In `alias` and in the keys of `knows`, a bar separates alternative words:
 * `god|pray|church` is one entry with three triggers, not three entries. Those keys need quotes
 * because of the bars and spaces.
 */
const vicar: StoryBystander = {
  name: 'The vicar',
  alias: 'vicar|priest|reverend|minister',
  isAside: true,
  does: ['The vicar blesses somebody, by accident.', 'The vicar’s suitcase rattles. It is the vicar who is shaking.'],
  knows: {
    'god|pray|church|bible|sermon|believe|hymn|heaven':
      '“I do the weather,” says the vicar. “Every Sunday. People find that they can *apply* it.”',
    'who are you|name|real name|before|job':
      '“I did the books for a man with a yacht,” says the vicar. “I’ve buried forty people.” He goes quite white. “I mean in *church*,” says the vicar.',
    'voice|call|caller|threat': '“He used to ask after my *mother*,” says the vicar. “That was what was so dreadful.”',
    'scared|afraid|all right|ok|shaking|calm':
      '“I’m told that I’m a great comfort,” says the vicar. You can hear his suitcase, from inside, doing up and undoing.',
  },
  asked: {
    who: '“I’m the vicar,” says the vicar. Nobody has ever looked so much as if he would like to be *contradicted*.',
  },
};

/**
 * Scene names tie the plot together: `sisters` comes before `exchange`, then `twentieth`, then
 * `nine`. Renaming one means updating the next scene's `after`, and for `exchange` and `twentieth`
 * also the `until` blocks of Essie and Mr Rooster. The `ending` numbers count from zero into
 * `endings`, so `ending: 3`, the choice to fill in the forms, means the fourth entry, "The Same
 * Night"; reordering that array would pair choices with the wrong text. Only `nine` has no
 * `otherwise`, and each of its choices carries an `ending`. Apostrophes inside the text are curly,
 * since a straight one would close the single-quoted string.
 */
export const upperMarlStory: Story = {
  slug: 'upper-marl',
  by: 'pennyblack',
  category: 'thriller',
  alsoIn: ['comedy', 'mystery', 'drama'],
  title: 'Stay Where You Are',
  summary:
    'Nineteen witnesses, all in hiding. You’ve just noticed that it’s the same village. They’re all in the choir.',
  plot: 'Old Miss Larch hid people for forty years, and named them out of a seed catalogue. On Monday she died at her desk. Now her witnesses are yours, with a form for each of them. *Where two subjects are found to have met, they shall be parted the same night.*\n\nAll nineteen of them have met. They sing together on Thursdays. Each thinks that the others are ordinary people, and has been wonderfully careful. And all of them are hiding from the same man. Nobody ever saw him. They only knew his voice, on the telephone. He was always very polite.',
  opening: [
    'All nineteen of them are named after potatoes.\n\nYou noticed it on the bus. *Anya. Charlotte. Desirée. Maris.* They are protected witnesses, at nineteen secret addresses. They have been yours since Monday, when old Miss Larch died at her desk, beside a seed catalogue.\n\nThen you noticed that it was all the same address.\n\nSo you’re at the back of a village hall, with the files on your knees. It is choir practice. Nobody here knows about anybody else. They are *terribly* good.\n\nThe loudspeaker over the stage gives a cough.\n\n“*Good evening*,” says a man’s voice, quite gently. “*Stay where you are. I am sending somebody.*”\n\nNobody screams. Nineteen people bend down, and each of them pulls a packed suitcase out from under the chair. Then they look up, and see the other eighteen.\n\n“I’m just off to my sister’s,” says Maris Piper.\n\n“So am *I*,” says everybody else.',
  ],
  tags: ['Secret Identities', 'Small Town', 'Choir', 'Twists', 'Found Family'],
  also: {
    es: {
      title: 'No se mueva de ahí',
      plotSummary:
        'Diecinueve testigos protegidos, diecinueve direcciones secretas. Acabas de ver que es el mismo pueblo. Y cantan todos en el coro.',
    },
    fr: {
      title: 'Restez où vous êtes',
      plotSummary:
        'Dix-neuf témoins protégés, dix-neuf adresses secrètes. Vous venez de voir que c’est le même village. Ils chantent tous dans la chorale.',
    },
    de: {
      title: 'Bleiben Sie, wo Sie sind',
      plotSummary:
        'Neunzehn geschützte Zeugen, neunzehn geheime Adressen. Dir fällt gerade auf: Es ist dasselbe Dorf. Und alle singen im Chor.',
    },
  },
  age: 11,
  fame: 91,
  cast: [
    {
      key: 'maris',
      name: 'Maris Piper',
      alias: 'maris|conductor|choir mistress|susan',
      summary: 'Conducts the choir. Used to connect people. Some of them have not been seen since.',
      about:
        'Sixty-two, upright, in a green cardigan, with a baton. For nine years she was the girl at the switchboard who put the Voice through. Every Thursday she gives the man who turns the pages one blackcurrant pastille, for his throat. She has never said what she thinks is wrong with it.',
      voice: 'good-china',
      page: {
        meet: 'She holds the baton between two fingers, like a plug that she is about to put into somebody. “From the top,” says Maris Piper. Nineteen people breathe in.\n\nAccording to her file she was a florist. She can’t tell a tulip from a spoon. But ring any bell within half a mile, and she’ll have said *Trying to connect you* before she can stop herself.',
        wants: 'to hear it all the way through, with the door open.',
        but: 'somebody might come.',
        sounds: 'an operator, telling you that you have three more minutes.',
        says: 'I’m trying to connect you. Do keep breathing, dear.',
      },
      outfits: {
        concert: 'For the concert. It has hung in its bag for seventeen years. She lets it out on Sundays.',
        operator:
          'At twenty-eight, on the night desk. She had the best ears in the building, and wishes that she hadn’t.',
      },
      does: [
        'Maris counts the choir with the tip of the baton. She gets nineteen. She goes on a little, and stops at the piano, and seems content.',
        'Maris tilts her head, as if there were somebody on the line.',
        'Maris turns a tin of blackcurrant pastilles until its label faces the front.',
      ],
      knows: {
        'voice|caller|man on the phone|who was that|who called|loudspeaker':
          '“I had nine years of him,” says Maris. “I put him through. *Trying to connect you*, I’d say, and then somebody’s whole life would stop.” She looks at the baton. “He always *thanked* me.”',
        'tape|exhibit|recording|piano stool': '“It’s for the *pitch*,” says Maris. “He’s a perfect B flat.”',
        'rooster|page turner|waistcoat|little man|sore throat|cold|whisper':
          '“He has a chest,” says Maris. “I’ve told him not to talk. I have never known a man *keep* to it.”',
        'pastille|pastilles|tin|sweet|sweets|blackcurrant|lozenge':
          '“One, on Thursdays,” says Maris. “They’re for the throat. One doesn’t want it *cured*.”',
        'choir|sing|singing|song|concert|practice|perform|music':
          '“Seventeen years,” says Maris, “and we’ve never given a concert. We’re very nearly ready. Somebody might *come*.”',
        'suitcase|suitcases|luggage|packed|bag|case':
          '“I iron it on Sundays,” says Maris. “All of it. One doesn’t want to be murdered in *creases*.”',
        'larch|miss larch|died|before you|old lady':
          '“She came every spring, to hear us,” says Maris. “She said that she was the piano tuner. She once took the whole thing apart, sooner than *admit* it.”',
        'florist|flowers|job|operator|switchboard|exchange':
          '“I was in flowers,” says Maris. She looks at what you are holding up. “That’s a *radish*,” she says, to be on the safe side.',
        'real name|your name|susan|potato|piper':
          '“I was a Susan,” says Maris. She says it again, as one tries a tap in a house that has been shut up. “It still *runs*,” she says.',
        'sister|sisters|hove': '“I’ve told people so much about her,” says Maris, “that one year I sent her a *card*.”',
        'form|parted|rule|separate|move us': '“They can’t part the altos,” says Maris. “There are only *two*.”',
        'essie|girl|estima|child':
          '“She’s got perfect pitch,” says Maris, “and nobody to *tell* things to. I ought to have seen that coming.”',
      },
      asked: {
        who: '“Maris Piper,” says Maris. She waits for you to laugh. You look at the floor. “You may as well,” says Maris. “The *grocer* did.”',
        here: '“We’ve been found by a murderer,” says Maris, “and the tenors are flat. I can only do *one* of those.”',
        plan: '“We breathe on the third beat,” says Maris, “and nobody looks at the door. It’s got us through *Elgar*.”',
        truth: '“I’ve got two,” says Maris. “There’s one that I was given, and one that I’ve grown rather *fond* of.”',
        why: '“They all turned up in the one year,” says Maris. “They’d each been told not to make friends. You could hear nineteen wirelesses, every night, through nineteen walls. And there was a *piano*.”',
        unless:
          '“Then we’ll go on standing about in our coats,” says Maris, “and somebody will have to see to *sandwiches*.”',
        fear: 'Maris puts her hand flat under your ribs. “Breathe against that,” she says. “It’s only ever the top half that’s *frightened*.”',
        rest: '“You’ve got eight bars,” says Maris. She turns a chair to the wall for you, and counts them under her breath.',
        love: '“I’m spoken for,” says Maris. She looks at a tin of pastilles. “Well,” says Maris. “Not *spoken*.”',
        age: '“Fifty-nine,” says Maris. “It’s on my card. I’ve been fifty-nine for three years. Nobody has sent a new *card*.”',
        well: '“Perfectly,” says Maris. The baton has begun to shake. She makes it look like a *waltz*.',
        want: '“To hear it all the way through,” says Maris. “Once. With the door *open*.”',
        family: '“I’ve a sister in Hove,” says Maris. “There is no sister. I know her *terribly* well.”',
        me: '“You hum,” says Maris. “You’ve been humming second alto ever since you sat down. We haven’t *got* a second alto.”',
        know: '“I used to listen,” says Maris, “for a *living*.”',
        boss: '“I’ve got the stick,” says Maris. “It has only ever worked on the *altos*.”',
        worst: '“That somebody *answers* him,” says Maris.',
        before:
          '“There was a Miss Larch,” says Maris. “She rang every Monday, to ask about my *roses*. I haven’t any roses.”',
        gain: '“There’s tea,” says Maris. “After that it’s second *soprano*.”',
        others: '“Nobody,” says Maris. The whole choir says it with her, in four *parts*.',
        came: '“On the Tuesday bus,” says Maris, “with one suitcase, and somebody else’s *recipe for scones*.”',
        stuck: '“The last bus went at six,” says Maris. “It generally does. I’ve always found that a *comfort*.”',
        mind: '“That the tenors came in early,” says Maris. “One does, when one’s been *found*.”',
        noise:
          '“That’s the loudspeaker, clearing its throat,” says Maris. She listens to it for rather longer than one would to a *loudspeaker*.',
      },
      says: {
        refuse: ['“I’ll try the number again later,” says Maris.'],
        kind: ['Maris taps her music stand twice, for silence. There was silence.'],
        threat: ['“I’ve been threatened by the *best*, dear,” says Maris. “You want to come in softer.”'],
        speech: ['Maris listens with her head on one side. She’s hearing what sort of room you grew up in.'],
      },
    },
    {
      key: 'rooster',
      name: 'Mr Rooster',
      alias: 'rooster|page turner|little man|small man|man in the waistcoat|man by the piano',
      summary: 'Turns the pages. Has had a sore throat for seventeen years, and whispers.',
      about:
        'Sixty-six, five foot three, in a red waistcoat that somebody knitted for him. He came to Upper Marl on a Tuesday bus, in January, with a cold. He mends everybody’s gutters. The throat is no better, and he doesn’t seem to hurry it. He never says *good evening*.',
      voice: 'undertow',
      page: {
        meet: 'He is the only person in the village who doesn’t sing. He turns the pages. He does it as if they were somebody’s *blanket*.\n\nMr Rooster lost his voice seventeen years ago. He whispers *would you be so good*, and people find that they are. He’ll be up a ladder, seeing to your gutter, before you have said that it drips. Nobody knows what he did before. He seems to hope that it’ll stay lost as well.',
        wants: 'to be sung at, from fairly close.',
        but: 'there’s something that he would have to say first, and he’d have to say it out loud.',
        sounds: 'a page, turned in a church.',
        says: 'Would you be so good as to turn over.',
      },
      does: [
        'Mr Rooster squares a pile of music that was square.',
        'Mr Rooster’s lips are moving. He’s got as far as the second verse.',
        'Mr Rooster puts a hand to his throat, like somebody who is making sure that a door is *shut*.',
        'Mr Rooster unwraps a blackcurrant pastille, so quietly that it takes him four bars.',
      ],
      knows: {
        'throat|cold|whisper|cough|speak up|louder|voice|ill|doctor|sick|hoarse':
          '“It comes and goes,” whispers Mr Rooster. “It mostly *goes*.”',
        'pastille|pastilles|tin|sweet|blackcurrant|lozenge':
          '“She’s never once forgotten,” whispers Mr Rooster. He has kept the wrappers. He has papered a small *drawer* with them.',
        'maris|piper|conductor|do you love her|her':
          '“She told me not to talk,” whispers Mr Rooster. “Nobody had ever wanted me to *stop*.”',
        'gutter|gutters|roof|ladder|mend|job|work':
          '“I like a gutter,” whispers Mr Rooster. “You put something right, and it only ever says *drip*.”',
        'sing|choir|song|music|page|pages|turn':
          '“I know all the parts,” whispers Mr Rooster. “I’m always just about to come *in*.”',
        'essie|girl|estima|child':
          '“I taught her to ride a bicycle,” whispers Mr Rooster. “I’d only to say *please*. I was rather frightened by how fast she went.”',
        'waistcoat|red|knitted|clothes':
          '“The altos did the one side each,” whispers Mr Rooster. “That’s why it *leans*.”',
        'good evening|say good evening|greeting': '“Hello, hello,” whispers Mr Rooster, rather quickly.',
        'suitcase|case|packed|going':
          '“Behind the piano,” whispers Mr Rooster. “One never likes to be the only person who *hasn’t*.”',
      },
      until: {
        twentieth: {
          'file|witness|who are you really|hiding|what did you do|past|before|crime|evidence':
            '“I’m nobody’s witness,” whispers Mr Rooster. “I turn *over*.”',
          'tape|call|caller|that voice|loudspeaker|murderer|sending somebody':
            '“He sounds very sure of himself,” whispers Mr Rooster. He has done up his top button. “One always wonders who was *in* there.”',
        },
      },
      asked: {
        who: '“Rooster,” whispers Mr Rooster. “She got it off a *sack*.”',
        here: '“I should sit down, if I were you,” whispers Mr Rooster. He hears it. “I mean that *kindly*,” he says.',
        plan: '“They’re on page four,” whispers Mr Rooster. “Soon they’ll be on page five. It’s as much of a plan as I’ve *wanted*, lately.”',
        truth: '“I’ve hardly told a lie in seventeen years,” whispers Mr Rooster. “I’ve hardly said *anything*.”',
        why: '“Somebody put a plate out for me,” whispers Mr Rooster. “Nobody had *told* her to.”',
        unless: '“I never used to get as far as that,” whispers Mr Rooster. “They always just *did* it.”',
        fear: '“It’s only a voice,” whispers Mr Rooster. “There was never anything *behind* it. I could have told them.”',
        rest: 'Mr Rooster moves up on the piano stool. You wake with your cheek on the top octave. He has laid a clean handkerchief between you and the *black* ones.',
        love: 'Mr Rooster turns over two pages at once. It has never *happened* before.',
        age: '“Sixty-six,” whispers Mr Rooster. “I’ve been here for the good *end* of it.”',
        well: '“No better, thank you,” whispers Mr Rooster, with every sign of contentment.',
        want: '“To be sung *at*,” whispers Mr Rooster. “From fairly close.”',
        family: '“There was a firm,” whispers Mr Rooster. “They sent a wreath. I was only *out*.”',
        me: '“You wiped your feet,” whispers Mr Rooster. “People who mean harm never think of the *mat*.”',
      },
      says: {
        refuse: ['“No. Quite right,” whispers Mr Rooster. “People ought to have said that to me *more*.”'],
        kind: ['Mr Rooster takes it with both hands, and doesn’t seem to know which pocket it goes in.'],
        threat: [
          '“You’re doing it too loudly,” whispers Mr Rooster. It’s the first time that the back of your neck has gone *cold*.',
        ],
        speech: ['Mr Rooster listens as people do who have done a great deal of talking, and are *ashamed* of it.'],
      },
    },
    {
      key: 'essie',
      name: 'Estima Duke',
      called: 'Essie',
      alias: 'essie|estima|girl|teenager|kid|child',
      summary: 'Seventeen. Runs the telephone exchange. Nobody has ever rung up.',
      about:
        'Seventeen, in dungarees and headphones. She is the only person in Upper Marl who was born there, and the only one who is exactly who she says she is. It’s killing her. Her father is a retired diver who won’t go in the bath. There isn’t a photograph in the village from before she was born. She has started to look into it.',
      voice: 'marbles',
      page: {
        meet: 'The telephone exchange is in the broom cupboard. She’s in there after school, with her boots on the switchboard. There have been four calls since Easter. Three of them were Essie, asking if it *worked*.\n\nHer parents could have had anything in the catalogue. There was a Juliette. They called her *Estima*.',
        wants: 'something to happen.',
        but: 'she has only the one village to make it happen to.',
        sounds: 'chewing gum, on a very long wire.',
        says: 'Upper Marl, good evening. No. Nobody’s in.',
      },
      does: [
        'Essie puts one headphone behind her ear, so as to hear you with that one, and nothing with the *other*.',
        'Essie looks at the door, as other people look at the sea.',
        'Essie pulls a loose thread out of her dungarees, to see how much village is attached to it.',
      ],
      knows: {
        'name|estima|called|potato':
          '“They had the whole *catalogue*,” says Essie. “There was a Juliette. There was a *Rosa*. I was nearly a Golden Wonder.”',
        'dad|mum|parents|father|mother|diver|belgium':
          '“Dad’s a retired diver,” says Essie. “He won’t go in the *bath*. Mum’s Belgian. She had to look it up.”',
        'exchange|telephone|phone|job|calls|headphones|switchboard|cupboard':
          '“Four calls since Easter,” says Essie. “Three were *me*. The other was a man who wanted a taxi, and he’d got the wrong country.”',
        'rooster|cold|throat|whisper|cough|page turner':
          '“I’m as old as his *cough*,” says Essie. “It was here first. He taught me to ride a bike. He says *please*, and you’re already halfway down the hill.”',
        'maris|piper|conductor':
          '“She was a florist,” says Essie. “I gave her a dandelion when I was six. She asked what it was *called*.”',
        'sing|choir|song': '“I only do the lights,” says Essie. “There are two. There’s *on*.”',
        'school|leave|london|escape|outside|bus':
          '“I’ve been to the bus stop,” says Essie. “I’ve stood on the *far* side of it.”',
        'village|people|nice|secret|weird|photo|photos':
          '“They’re all so *nice*,” says Essie. “Nobody ever asks you anything. I once dyed my hair green. Everyone said that they hadn’t *noticed*.”',
        'file|files|witness|witnesses|protected':
          '“Have you got one for me?” says Essie. You haven’t. “No,” says Essie bitterly. “I haven’t *done* anything.”',
      },
      until: {
        exchange: {
          'tape|voice|call|caller|loudspeaker|who did that|was it you|microphone':
            '“How should *I* know?” says Essie, much too fast. “I only connect people.”',
        },
      },
      asked: {
        who: '“Estima Duke,” says Essie. “Go on. Everyone else got a *name*.”',
        here: '“Nothing,” says Essie. “That’s what goes on here. I’ve had seventeen *years* of it.”',
        plan: '“We could fight,” says Essie. She looks along the choir. Somebody has dropped a stitch. “We could *hide*,” says Essie.',
        truth: '“I’m no good at lying,” says Essie. “I’m from *here*. I never had anything to practise on.”',
        why: '“Nobody’s got a gran,” says Essie. “Not one. There’s nineteen of them, and nobody’s got a *gran*.”',
        unless: '“Then I’ll be eighteen,” says Essie, “in *Upper Marl*.”',
        fear: '“I’m not scared,” says Essie. She has hold of your sleeve. “I’m seeing what it’s *made* of.”',
        rest: '“You can have the cupboard,” says Essie. “It’s warm. It *hums*. I did all my homework on that mop.”',
        love: '“You’ve got a *briefcase*,” says Essie, as other people say that somebody has got a rash.',
        age: '“Seventeen,” says Essie. “It took ages.”',
        well: '“I’m *fine*,” says Essie. She blows her nose on a list of trunk codes.',
        want: '“I want somebody to ring *up*,” says Essie.',
        family:
          '“Two parents,” says Essie, “and eighteen people who’ve never forgotten my birthday. It’s *suffocating*.”',
        me: '“You’re from outside,” says Essie. She smells your coat. “What’s *that?*” It’s a bus.',
      },
      says: {
        refuse: ['“You sound like the *timetable*,” says Essie.'],
        kind: ['Essie pulls her headphones up over her face.'],
        threat: ['“Say it again,” says Essie. “I’ll put it through to the *kitchen*.”'],
        speech: ['“Is that *all* true?” says Essie. “All of it? And you just walk about?”'],
      },
    },
  ],
  persona: {
    name: 'Ellis Prior',
    about: 'Third desk, Department of Addresses. Has never lost a witness. Has had them since Monday.',
  },
  storyContent: {
    with: ['maris', 'rooster'],
    others: [vicar],
    air: [
      'Out on the hill a sheep coughs, and everybody in the hall looks at the loudspeaker.',
      'It smells of floor polish and blackcurrant.',
      'The tea urn ticks.',
      'Rain gets up on the tin roof, and tries a few bars.',
      'A draught turns a page. Mr Rooster turns it back.',
    ],
    finds: [
      'You tip up a chair. On the underside of the seat somebody has written, very small, in pencil: *Kenneth*. You tip up the next. *Ruth.* You go along the row. They’ve all done it.',
      'There’s a letter at the bottom of the last file. *I know the rule. They were each so lonely, and I only had the one nice village. Please don’t part them. The altos are just getting it right. E. Larch.*',
    ],
    things: {
      'suitcase|suitcases|luggage|case|cases|bag':
        'You lift one. It weighs what a person weighs who has had seventeen years to *think* about it. On the top lie a passport, some wool, and a hymn book, overdue.',
      'loudspeaker|speaker|speakers|stage':
        'It’s a grey box with a grille, for the bingo. It has a wire. The wire goes along the wall, behind the stage, and in under the door of a broom *cupboard*.',
      'file|files|folder|papers|briefcase':
        'You look into file eleven. *Florist. Fond of dogs.* You look at Maris Piper. There’s a dog in the doorway. She is holding the baton out at it.',
      'catalogue|seed catalogue|potato|potatoes|names':
        '*Maris Piper: keeps well in the dark*, says the seed catalogue. *Desirée: stands up to rough handling.* Miss Larch has put a small tick next to each.',
      'piano|keys|music|sheet music|page|pages':
        'You look at the music. It’s written for nineteen voices. There is a twentieth line, at the very bottom, in pencil. It is all *rests*.',
      'tin|pastille|pastilles|sweets|sweet':
        'You take one. It’s blackcurrant. Nineteen people watch you do it, and nobody says that they’re *his*.',
      'chair|chairs|seat|row|rows':
        'There are twenty chairs. They’ve been set out so that nobody has their back to a *door*. It must have taken some geometry.',
      'door|doors|window|windows|lock|outside|hill':
        'You look out. There’s the hill, a lamp and a bus stop. It’s a very nice view of anybody who might be *coming*.',
      'phone|telephone|call|police|signal|ring':
        'You dial the Department. “They’ve all gone *home*,” says the porter. “There’s only me. Is it about the potatoes?”',
      'urn|tea|kitchen|cup|cups|biscuit|biscuits|cake':
        'You pour yourself a cup. There are twenty, all the same, and none of them has a name on. Everybody knows which is *whose*.',
      'noticeboard|board|poster|notice|photographs|pictures':
        'There’s a poster. *CONCERT*, it says. Over the date somebody has pasted another date, and over that another. It stands out from the board by about an *inch*.',
      'dog|sheep':
        'The dog is called Spot. He’s a plain brown dog. It strikes you that he may have been *given* the name.',
      'baton|stick': 'It’s a knitting needle. It has been sharpened. “For the *tempo*,” says Maris.',
    },
    stock: {
      closing: [
        'Nineteen suitcases stand in the aisle, like dogs who have heard the word *walk*.',
        'Somebody’s passport is showing. Somebody else, without looking, pushes it back in.',
        'The loudspeaker hums to itself. It’s *nearly* a tune.',
        'There’s one cup too many on the trolley.',
        'A car changes gear, a long way down. Everybody counts the gears.',
        'On the back row a bass has put his coat on over his coat.',
        'The lid of the pastille tin clicks.',
        'The bus stop stands out there under its lamp, with nobody waiting.',
        'An alto smiles at a tenor. It’s a real one. They both look rather *shaken*.',
        'You’ve still got nineteen forms in your briefcase. They seem to be getting heavier.',
      ],
    },
    moments: {
      given: [
        '{Who} takes it, and looks round for a suitcase to put it *in*.',
        '“Is it from your sister?” says {who}. It’s how people here say thank you.',
      ],
      held: [
        '“You’ll crease my *story*,” says {who}, and stays where you have put your arms.',
        'In Upper Marl one doesn’t ask what it’s for. {Who} holds on, rather hard, for somebody who is out of practice.',
      ],
      hurt: [
        '{Who} looks at you with new respect. “So you *are* from the government,” says {who}.',
        '“I’ve had worse,” says {who}, “from better people. I could give you *dates*.”',
      ],
      taken: [
        'You have it. Everybody looks at the ceiling. They’re used to not having *seen* things.',
        'There’s a name tape sewn into it. Somebody has unpicked the name.',
      ],
      broken: [
        '“That’ll be the mice,” says a soprano, before it has stopped rolling. It’s wonderful how *fast* they are.',
        'There is a silence. Then the altos agree that it was like that when they came.',
      ],
      made: [
        '“It’s better than the real one,” says {who}. There is no higher praise in the village.',
        'It’ll hold. Most things here have been holding for seventeen years, with *less*.',
      ],
      eaten: [
        'You chew. All the sopranos watch you, to see whether it is *safe*.',
        'It goes down like an alibi: rather dry, and a bit too quickly.',
      ],
      gone: [
        'You go as people do here, as though you’d only come to see about the *damp*.',
        'The boards don’t creak. Somebody has been along them with soap.',
      ],
      rested: [
        'Nineteen people breathe in, hold it for four bars, and let it out together.',
        'You keep quite still. You are among *experts*.',
      ],
      left: [
        'You walk to the edge of the village. There’s no sign. A sheep gives you the look of somebody who has been told to say that it’s a *goat*. You turn round.',
        'You get as far as the bus stop. *THURSDAYS*, says the timetable; and under that, in Miss Larch’s hand: *Do stay for the second half.* You go back in.',
      ],
      needed: [
        '“I’d hang on to that,” says {who}. “One never knows what one will have to *prove*.”',
        'You think of the form that you would have to fill in about it. You put it back.',
      ],
      kind: [
        '{Who} looks round, to see whom you mean. It’s a habit. It used to be for *cars*.',
        '“You’d say that to me?” says {who}. “Whoever I *am*?”',
      ],
      rude: [
        '“There’s no call to be *accurate*,” says {who}.',
        '{Who} nods slowly, as though you had read it out of a file.',
      ],
      refused: [
        '“No,” says {who}. “Do you know, that’s the first straight answer I’ve had since I *moved* here.”',
        '{Who} takes it standing up. Everyone in this hall can take things standing up, at a moment’s notice.',
      ],
      told: [
        '{Who} listens to every word, and then forgets it, on purpose. It’s the local way of being kind.',
        '{Who} thinks it over. At the back a tenor has begun to hum, so as not to have heard.',
        '“I won’t tell a soul,” says {who}. You’ve never believed anybody so completely.',
      ],
    },
    recap:
      'In the hall of Upper Marl a voice on the loudspeaker threatened the choir, and all nineteen of your witnesses brought out a packed suitcase.',
    acts: [
      [
        {
          name: 'sisters',
          with: ['maris', 'rooster'],
          others: [vicar],
          on: 'sister|sisters|who|bus|files|witness|truth|tell|voice|sit|calm|explain|leave|wait|suitcase|suitcases|hello|stop|everyone|everybody|what|police|run|go|safe|stay',
          recap: 'Nineteen people stood in the hall with their luggage, and asked whose sister you were.',
          text: 'The last bus went at six.\n\nThey stand between the chairs in their coats, and smile at each other. People smile like that when they have met in the waiting room of a certain kind of *doctor*.\n\nNobody asks anybody anything. They’ve had seventeen years of practice. It’s the kindest village that you have ever been in, and it would make a dreadful *jury*.\n\nOnly the man who turns the pages hasn’t moved. He sits by the piano, in a red waistcoat, with a hand at his throat. “Hello, hello,” he whispers to you. He seems to have a cold.\n\n“And whose sister are *you*, dear?” says Maris Piper. She is looking at your knees. She can read upside down. “You’ve got our *names* there,” says Maris. It gets extremely quiet.',
          things: {
            'waistcoat|cold|man|page turner|rooster':
              'You look at him a little longer. He has good hands, and bad shoes. There’s a blackcurrant pastille on the arm of his chair. He looks at it as though it were a *medal*.',
          },
          ask: [
            {
              do: 'Hold up the files, and tell them the truth.',
              on: 'tell the truth|tell them the truth|tell them|hold up the files|show them the files|show files|you’re all witnesses|you are all witnesses|they’re all witnesses|i’m from the department|from the government|here to protect you|protected witnesses|witness protection|explain everything|read out the names|come clean',
              so: '“You’re *all* witnesses,” you say.\n\nNobody breathes.\n\n“Oh, thank heaven,” says the vicar. He sits down on his suitcase. “I know nothing whatever about *God*.”\n\nIt goes along the rows like a dropped tray. The vet is frightened of cats. For seventeen years they have brought him their cats, and he has brought them *back*. A tenor and an alto, who have been married since the first winter, turn round very slowly, and shake hands.',
            },
            {
              do: 'Ask who has heard that voice before.',
              on: 'who has heard|heard that voice|heard the voice before|who knows that voice|recognise the voice|recognize the voice|know the voice|whose voice|who was that voice|who is he|who is that man|who was that|raise your hand|hands up|put your hands up|does anybody know him|do you know him',
              so: 'One hand goes up. Then, slowly, there are nineteen. They look round at one another’s hands.\n\n“Only on the *telephone*,” says Maris.\n\n“So did I,” says a bass. “He never raised it.” “He said *please*,” says somebody else. They all testified against him, behind nineteen screens. None of them ever saw his face. By the piano Mr Rooster has done up his top button.',
            },
            {
              do: 'Say that you’re off to your sister’s as well.',
              on: 'my sister|off to my sister’s|going to my sister’s|i’m off to my sister|i have a sister|my sister’s too|me too|so am i|lie|make something up|pretend|say i’m lost|i’m lost|i’m the piano tuner|piano tuner|say i’m the plumber|just visiting|i’m nobody',
              so: '“Oh, *good*,” says everybody.\n\nThey know how to treat a lie in Upper Marl. They find it a chair, and bring it a biscuit. Somebody asks after your sister. You say that she’s much better. You have been in this village for half an hour, and already you’ve a sister who has had her *hip* done. “But you will read us what’s in those?” says Maris. “When you’ve finished your biscuit.”',
            },
          ],
          otherwise:
            'In the end somebody makes tea, since nobody can go anywhere. They drink it on their feet, with one hand on the luggage. By the second cup you have told them what is in the files, and the vicar has cried.',
        },
        {
          name: 'exchange',
          after: ['sisters'],
          isKept: true,
          with: ['maris', 'rooster', 'essie'],
          others: [vicar],
          on: 'phone|telephone|call|loudspeaker|speaker|wire|cupboard|trace|where|voice|who|next|listen|search|find|look|door|behind|stage|him|police|what now',
          recap:
            'In the broom cupboard Maris found Essie, who had played an old tape of the voice to see who would jump, and had told his people where to come.',
          text: '“That was a *local* call,” says Maris. She has her head on one side. “There was no weather on it.”\n\nUpper Marl has its own telephone exchange. It’s in the broom cupboard. Maris opens the door.\n\nThere sits a girl in headphones, with a tape recorder on her knees.\n\n“I only wanted to see who’d *jump*,” says Estima Duke. She is seventeen. She’s the one person who was ever born here. “Nobody’s got a photo from before me. Nobody’s got a *gran*. I thought that it’d be one of you.” She looks past you, at all those suitcases, and begins to cry. “It was in the piano stool. It said EXHIBIT FOUR. There was a number on the box. So I rang that, too.”\n\n“And?” says Maris.\n\n“A man said, *We’ve been waiting, sir. Where do you want us?*” says Essie. “And I said, *Upper Marl, good evening*. I always say it! It’s my *job!*”\n\nThey’ll be here at nine.\n\nThe tape is still going round. Mr Rooster leans over, and switches it off. He does it gently, as if it were a dog that he used to *own*.',
          things: {
            'tape|recorder|box|exhibit|play it|play the tape':
              'You wind it back, and play it. First comes a small dry cough. Then, “*Good evening*.” All nineteen of them have sat down. They don’t appear to have *noticed*.',
            'mop|cupboard|switchboard|plugs|headphones':
              'There are twenty holes in the switchboard, and a plug in every one. Somebody of about seven has drawn a *face* round each of them.',
          },
          ask: [
            {
              do: 'Tell Essie that anybody would have done it.',
              on: 'not your fault|it’s not your fault|it isn’t your fault|don’t cry|comfort essie|comfort her|hug essie|hug her|it’s okay essie|it’s all right|you didn’t know|you couldn’t know|anybody would|i’d have done the same|forgive her|we’re not angry|be kind to her',
              so: '“You asked a question,” you say. “Nobody here had *tried* it.”\n\nEssie wipes her nose. Behind you a man and a woman have put down their suitcases. “I’ve never dived in my life, Est,” says her father. “I used to drive his *car*.” “I was the cook,” says her mother. They have been married for eighteen years. They look at each other as one looks at a house with a *second* floor.',
            },
            {
              do: 'Ask Maris what the tape was doing in her piano stool.',
              on: 'ask maris|why did you have the tape|why have the tape|whose tape|why was the tape|why in the piano stool|piano stool|what was it doing|why keep it|why did you keep|who put it there|where did it come from|your tape|your piano stool|maris why|suspicious of maris|accuse maris|you hid the tape|maris hid the tape|did you hide the tape',
              so: '“I use it for the *pitch*,” says Maris.\n\nIt’s the worst lie that you’ve heard tonight, and there has been some competition. Everybody nods. “Once a year,” says Maris, to nobody, “I like to be sure what I’m *doing*.” She takes the tape off its spool. Her eyes go to the piano, and come back again at once, like a hand from a hot plate.',
            },
            {
              do: 'Take out your forms, and read them the rule.',
              on: 'form|forms|read the rule|read them the rule|the rule|take out the forms|get out the forms|follow the rules|rules say|fill in the form|fill out the forms|we have to move you|you have to leave|evacuate|separate them|split them up|relocate|new names|new addresses|parted',
              so: '“*Where two subjects are found to have met*,” you read, “*they shall be parted the same night.*”\n\nYou’ve got one for each of them. It says where. There’s a place on the coast, and one with a cement works; there are nineteen, and no two are on the same *railway*. They listen very politely. “But it’s the *altos*,” says Maris at last. “We’ve only just got them to breathe.”',
            },
          ],
          otherwise:
            'They begin to stack the chairs against the door. They do it in order of voices. It takes twice as long, since everybody keeps saying *After you*.',
        },
      ],
      [
        {
          name: 'twentieth',
          after: ['exchange'],
          isKept: true,
          with: ['rooster', 'maris', 'essie'],
          others: [vicar],
          on: 'count|file|files|rooster|waistcoat|man|who|piano|pages|throat|cold|twenty|one more|next|wait|hide|plan|help|everyone|voice|sit|ready|nine',
          recap:
            'You counted one person more than you had files. Mr Rooster told you that he had come to Upper Marl with a list, and a cold.',
          text: 'At half past eight you count heads. It’s for the forms. Witnesses who have met must be parted the same night.\n\nYou’ve got nineteen files. Essie was born here, and doesn’t need one. You count again. There is one over.\n\nHe’s by the piano, putting the music in order.\n\n“There isn’t a file for you,” you say.\n\n“No,” whispers Mr Rooster. “I came by *bus*.”\n\nHe squares the pages. “I’d a list,” he whispers. “All nineteen. I’d paid a great deal for it. It was January, and I had a cold. When I got to the first door I had no voice at all. It’s the only thing that I ever did have, you know. I never hit anybody. I just *rang*.” His hands are perfectly still. “I stood on the step, and opened my mouth. And she looked at me, and gave me a blackcurrant pastille. *Don’t try to talk*, she said, *until it’s better*.”\n\nAt the far end of the hall Maris Piper is counting torches.\n\n“I’ve never let it *get* better,” whispers Mr Rooster.',
          things: {
            'list|pocket|names':
              'He has still got it. It’s in the waistcoat. He has used the back for *gutters*. Next to each name stands a length, in feet, and *done*.',
            'throat|scarf|neck': 'He has three scarves. They’re all presents. In July he wears the *thin* one.',
          },
          ask: [
            {
              do: 'Promise him that you won’t tell.',
              on: 'i won’t tell|won’t tell anyone|promise not to tell|i promise|keep his secret|keep your secret|your secret is safe|secret’s safe|i won’t say anything|say nothing|let it be our secret|close the file|i didn’t hear that|you’re not on my list|i’ll keep quiet|forgive him|i forgive you|pat his shoulder',
              so: '“You’re not in my files,” you say. “I can’t *lose* you.”\n\nMr Rooster looks for something to give you. He has a pencil, and a pastille. He gives you the pastille. “It’s last week’s,” he whispers. “I was *saving* it.”',
            },
            {
              do: 'Tell him that they have a right to know.',
              on: 'tell them|you have to tell them|you must tell them|they have a right to know|right to know|they deserve to know|they deserve the truth|confess to them|confess|tell maris|tell her the truth|tell the others|tell everyone|i have to tell them|i’m going to tell them|you should tell them|be honest with them|own up',
              so: '“Yes,” whispers Mr Rooster. “I’ve got it ready. I have had it ready every Thursday. Then somebody asks if I’d mind doing the *chairs*.” He looks along the rows. There’s a cushion on his. “It would be the last thing that I ever said to them,” he whispers. “One wants to get it *right*.”',
            },
            {
              do: 'Ask him whether he could still do it.',
              on: 'can you still do it|could you still do it|can you still speak|could you speak|use your voice|do you still have it|is it still there|can you talk|can you send them away|could you send them away|tell them to go|call them off|could you stop them|would they obey you|they’d listen to you|say good evening',
              so: 'Mr Rooster looks to the left and the right. He bends down to the lid of the piano, and opens his mouth. It’s hardly a breath. “*Good*—” he says.\n\nEvery string in the piano hums.\n\nAcross the hall nineteen people have put down what they were holding. “Draught,” whispers Mr Rooster. He shuts the lid. He has gone as white as the *keys*.',
            },
          ],
          otherwise:
            'He turns back to his music. You have a duty, and a whistle. It’s remarkable how long one can look for a *whistle*.',
        },
      ],
      [
        {
          name: 'nine',
          after: ['twentieth'],
          with: ['maris', 'rooster', 'essie'],
          others: [
            vicar,
            {
              name: 'The driver',
              alias: 'driver|men|van|gangster|gangsters|henchmen|henchman|men in the van',
              isAside: true,
              does: ['The driver wipes the dashboard with his sleeve, in case somebody should want to *sit* there.'],
              knows: {
                'what do you want|who are you|want|why are you here|hello|good evening':
                  '“We’re waiting for *him*,” says the driver. “There’s no hurry. We’ve brought a *flask*.”',
                'go away|leave|go home|get lost|police':
                  '“We’d *like* to,” says the driver. “He never said that we could.”',
                'how long|waiting|seventeen|years':
                  '“Seventeen years, come January,” says the driver. “One of us has always been by the phone. Gerald missed his *wedding*.”',
              },
            },
          ],
          on: 'nine|wait|van|car|door|hide|ready|next|listen|window|look|them|men|stand|fight|lights|clock|sing|what now|together',
          recap:
            'At nine his men came, and waited for an order, and Maris shut the pastille tin before Mr Rooster’s hand.',
          text: 'At nine o’clock a furniture van comes up the hill, and stops.\n\nFour men sit in it, side by side, and look straight ahead. Nobody gets out. A window comes down. “We’re *here*, sir,” calls the driver. He’s nearly seventy. He has his good suit on, and it has got too big for him. “We’ve done as you said, sir. We’ve stayed where we *were*.”\n\nIn the hall the lights are off. Twenty people are holding their breath, in four parts.\n\n“They won’t do anything till they’re told,” whispers Essie. “They’ve been by that phone for as long as I’ve been *alive*.” She puts the microphone on the table. It’s the one for the raffle.\n\nMaris Piper comes along the front row in the dark, with the tin of blackcurrant pastilles, as she does every Thursday. She stops before Mr Rooster. He holds out his hand.\n\nShe shuts the tin.\n\n“Not tonight,” says Maris. “You’ll be wanting your *voice*.”',
          things: {
            'van|men|window|look out|driver|flask':
              'You look out, past the edge of the curtain. There are four men in the van, and five cups on the *dashboard*.',
            'maris|tin|look at maris|she knew|you knew':
              'She knew. You look at her face. She knew it on the *doorstep*. She has been putting him on hold for seventeen years.',
            'microphone|raffle|mic|switch':
              'You switch it on. There’s a click, and a hum, and four old men in a van sit up *straight*.',
          },
          ask: [
            {
              do: 'Give Mr Rooster the microphone.',
              on: 'give mr rooster the microphone|give rooster the microphone|give him the microphone|hand him the microphone|hand rooster the microphone|pass him the mic|give him the mic|rooster speak|let him speak|let him talk|use your voice|tell them to go home|you have to speak|go on mr rooster|let rooster do it|send them home|call them off|rooster should talk to his men|rooster should talk|talk to his men|speak to his men|rooster talk to them|he should speak to them|rooster should speak',
              so: 'He takes it as one takes a baby from somebody who has to find their *keys*. You can hear it shaking, all over the hill.',
              ending: 0,
            },
            {
              do: 'Let the choir do the voice. They all know it by heart.',
              on: 'choir|let the choir|choir do it|choir do the voice|all of them do it|everybody do the voice|all do the voice|all together|sing|sing it|sing to them|let them sing|choir sing|everyone sing|we all do it|pretend to be him|imitate him|imitate the voice|do an impression|they know it by heart|conduct|nineteen voices|four parts',
              so: 'They’ve heard it every night for seventeen years, some ten minutes after putting out the light. Maris finds her baton. “From *good*,” she says. “And nobody is to *enjoy* it.”',
              ending: 1,
            },
            {
              do: 'Open the door for him, and let him go out to them.',
              on: 'open the door|open the door for him|let him go|let him go out|send him out|let rooster go|give him to them|hand him over|hand rooster over|go with them|he should go|he goes out|go out to them|let him leave|give him up|he has to go|walk him out|say goodbye to him|let him get in the van|rooster walk out|walk out to van|send him outside|send him to them|let him walk out',
              so: 'Mr Rooster nods, as if you had turned the page at just the right moment. He gets his suitcase from behind the piano. At the door he stops, and wipes his *feet*.',
              ending: 2,
            },
            {
              do: 'Fill in the forms, and get them all out at the back.',
              on: 'fill in the forms|fill in the form|fill out the forms|sign the forms|sign the form|sign|forms|follow the rule|follow the rules|out the back|out at the back|back door|get them out|get everyone out|evacuate|run|escape|send them away|separate them|split them up|part them|take them away|relocate them|nineteen buses|sneak them out|sneak out|do the paperwork|paperwork|smuggle them out',
              so: 'It’s the rule. You have a good pen. There’s a line at the bottom for remarks, and you can’t think of *one*.',
              ending: 3,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'Good Evening',
        text: 'He coughs.\n\n“*Good evening*,” says Mr Rooster.\n\nIt’s a beautiful voice. Nobody had ever told you that. All over the hall people have shut their eyes.\n\n“You have been very patient,” he says to the four men in the van. “That will be all. You can go *home*.”\n\nFor a long time there’s nothing. Then, out there, somebody blows his nose. The van goes away down the hill. It indicates, though there is no one behind it.\n\nMr Rooster puts down the microphone. He takes his suitcase, and doesn’t look at anybody.\n\n“I knew by the *gutters*,” says the vicar. “You say *please* to the ladder.”\n\n“I thought that it was only me,” says a bass. “I knew in *March*.” “I knew, and I didn’t like to say,” says an alto; and so do they all, nineteen of them, one after another, in the dark.\n\nMaris Piper opens the tin.\n\n“*Good evening*,” she says to him. “Stay where you are.”',
        epilogue:
          'They gave the concert in June, with the door open. It was for twenty voices. There were five people in the audience: you, and four old men in the front row, in good suits, who had come in a van. At the end nobody clapped. They were looking at the bottom bass. “Oh,” said Mr Rooster. “Yes. *Do*.”',
      },
      {
        type: 'happy',
        title: 'For Nineteen Voices',
        text: 'It begins with the cough. The tenors have that.\n\n“*Good evening*,” says the hill.\n\nIt comes out of the hall, and from under the van; it is soft, and very polite, and in four parts. Four old men have got out, and are standing in the road.\n\n“*You can go*,” sing the altos. They have never breathed so well. “*Home*,” sing the basses; and they hold it, lower and lower, until the bus stop hums.\n\n“Thank you, sir,” says the driver. He’s crying. “We did wonder.”\n\nWhen the tail lights have gone, you turn on your torch, and count the choir, for the form. There are nineteen mouths open. By the piano a man in a red waistcoat is looking very hard at the *music*.\n\nYou’d been counting voices, too. You had got to twenty.',
        epilogue:
          'He still has the cold. It’s no better. On Thursdays Maris gives him one for his throat, and he turns the pages. There’s a place in the second verse where the last note goes on for longer than any of the basses can. Nobody has ever mentioned it. They only lean on it a *little*, as they go home.',
      },
      {
        type: 'bittersweet',
        title: 'Somebody on the Line',
        text: 'They’ve kept the seat for him. It’s in the middle, with a rug.\n\nHe gets in. You see the driver ask him something. You see Mr Rooster point to his throat, and shake his head, with great regret.\n\nThere is a long talk, in which he says nothing. Then the van turns round. It goes slowly, like one that has been told that there’s somebody aboard with a *chest*.\n\nIn the hall the lights come on. There’s a cushion on a chair. Nobody asks anything. It takes them all some time to notice that nobody has turned the *page*.',
        epilogue:
          'Every year, on a Thursday in January, nineteen telephones ring. Essie puts it through. There’s nobody there. They all hold the receiver for a while, in nineteen halls. “How’s the throat?” says Maris. It’s a very bad line. It sounds like somebody, a long way off, who is unwrapping a *sweet*.',
      },
      {
        type: 'tragic',
        title: 'The Same Night',
        text: 'You do it beautifully. There’s a lane behind the hall, and a milk lorry, and a guard at the junction who owes the Department a favour. By midnight there are nineteen platforms, with somebody on each.\n\nThey were very good about it. They’ve all done it before. “One leaves the *curtains*,” the vicar told you, “and takes the kettle.”\n\nMaris was the last. She gave you the tin. “He’ll be wondering,” she said, and got in, and sat with her back to the engine.\n\nOut in front, four men are still waiting to be told. On the step of the hall there’s a fifth, in a red waistcoat. He has opened his mouth. There is nobody left to be *quiet* for.',
        epilogue:
          'They have new names. There was a bulb catalogue. On Thursdays at seven, in nineteen kitchens, somebody stands up straight, and sings one part of something. It makes no sense by itself. You’ve got all the addresses. You are the only person alive who could ever hear the *whole* of it.',
      },
    ],
  },
};
