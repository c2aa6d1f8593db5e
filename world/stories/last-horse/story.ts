/*
 * Supplies one playable interactive story as a single constant object, with no functions and no
 * state that changes. The text runs from the blurb and opening, through the cast with their keyed
 * replies, to three acts of scenes and a list of endings. Its parts are tied together by plain
 * strings and positions: scenes name cast members by `key`, a scene's `after` names an earlier
 * scene in its act, and the last scene's choices point into `endings` by index. The import is
 * type-only, so it is erased on compilation and serves only to check the object's shape.
 */
import type { Story } from '../../story';

/**
 * Keep the cross-references in step when editing. In `nobody-stops`, `ending: 0` is the bell taken
 * home (`true`), 1 is staying on the rope (`bittersweet`) and 2 is letting go (`tragic`), so
 * reordering `endings` changes what each choice points to. Renaming `plate` or `rope` means
 * changing the `after` of `doors` or `boots`. Keys such as 'bell|rope|ring' pack alternatives
 * between bars, so a stray bar alters the list. The plot's numbers recur across the prose: the
 * tide lasted 11 minutes and now lasts 41, so the ringing accounts for 30, and Tanguy's 26 plus
 * forty races gives her 66.
 */
export const lastHorseStory: Story = {
  slug: 'last-horse',
  by: 'saltlamp',
  category: 'sports',
  alsoIn: ['supernatural', 'adventure', 'historical', 'betrayal'],
  title: 'The Last Horse Home',
  summary:
    'Once a year the sea goes out. Six horses race across the bottom. The last one home gives its house to the winter.',
  plot: 'Every autumn, on the lowest tide, the sea leaves Porz Kaled for forty-one minutes. Six families race six horses: out to the drowned church, once round the bell tower, and home. There is no cup. Each winter the sea takes one house, and this is how the village tells it whose.\n\nYou have been hired to ride for the Kerbrats. Their mare is blind. Their last rider won by a length, and he has not been seen since.',
  opening: [
    '“You’re lighter than the last one,” says Nolwenn Kerbrat.\n\n“What happened to the last one?”\n\n“He *won*,” says Nolwenn, and puts a wet saddle into your arms.\n\nBehind her the sea is leaving. It does it fast, like somebody who has remembered a pan on the stove. The boats sit down on their sides. A road comes up out of the water, and then a garden wall, and then, a mile out, a church with weed on its roof.\n\nThe mare puts her nose into your collar. Her eyes are as white as milk. “She knows the way,” says Nolwenn. She does not quite look at you. “You only need to know when to stop.”\n\nOut in the empty church, a bell begins to ring.',
  ],
  tags: ['Horse Race', 'Sea', 'Folk Tale', 'Twins', 'Twists'],
  also: {
    es: {
      title: 'El último caballo en llegar',
      plotSummary:
        'Una vez al año el mar se retira y seis caballos corren por el fondo. El último en llegar entrega su casa al invierno.',
    },
    fr: {
      title: 'Le dernier cheval rentré',
      plotSummary:
        'Une fois l’an, la mer se retire et six chevaux courent sur le fond. Le dernier rentré donne sa maison à l’hiver.',
    },
    de: {
      title: 'Das letzte Pferd',
      plotSummary:
        'Einmal im Jahr geht das Meer fort, und sechs Pferde laufen über den Grund. Wer zuletzt heimkommt, gibt sein Haus dem Winter.',
    },
  },
  age: 4,
  fame: 79,
  point: 20,
  cast: [
    {
      key: 'nolwenn',
      name: 'Nolwenn Kerbrat',
      alias: 'kerbrat|owner',
      summary: 'Rakes salt. Owns a blind mare. Has not told you why she hired a stranger.',
      about:
        'Twenty-nine, sunburnt, in her brother’s boots. Corentin is her twin. All winter she has heard the bell ring, at six, the way that their mother used to ring for supper, and she knows that he is out there. She also knows that somebody has to hold the rope. She has hired a rider whom nobody in the village will miss.',
      voice: 'flint',
      page: {
        meet: 'She is twenty-nine, and rakes salt, and is wearing boots two sizes too large. She needs somebody light for one afternoon. She pays in advance. She pays rather *too much*.\n\nNolwenn Kerbrat lays two plates every evening. When the bell rings out at sea she stops with the spoon in the air, and counts.',
        wants: 'one thing back from the sea. Only one.',
        but: 'she has worked out what it costs, and has found somebody else to pay.',
        sounds: 'a rake on salt, and a gate that will not stay shut.',
        says: 'He won by a length. Nobody has ever asked me *where* to.',
      },
      outfits: {
        salt: 'On the pans, in July. One ends up the same colour as the work.',
        pardon: 'For the blessing of the horses. The dress is her mother’s, and so is the expression.',
      },
      does: [
        'Nolwenn does up a buckle that is done up.',
        'Nolwenn turns her head when the bell stops, and breathes out when it goes on.',
        'Nolwenn knocks the sand out of a boot that is too large for her.',
        'Nolwenn lays her forehead against the mare’s, for as long as one holds a match.',
      ],
      knows: {
        'last rider|last one|he won|who won|brother|corentin|twin':
          '“My brother,” says Nolwenn. “Corentin. He’s older by ten minutes, and he’s never let me hear the *end* of it.” She hears what she has said, and pulls the girth too tight.',
        'not come back|never came back|come back|where is he|where is your brother|happened to him|happened to your brother|is he dead|did he drown|drowned':
          '“They found the horse,” says Nolwenn. “They found her *brushed*.” She waits for you to see it. Then she seems to hope that you have not.',
        'bell|ringing|church|tower|who is ringing|who rings':
          '“It’s the current,” says Nolwenn. There is no current. There is no *water*. You both look at the sand.',
        'mare|horse|blind|pardon|her name|name of the horse':
          '“Pardon,” says Nolwenn. “That’s her name. You’ll see why, when she stands on you.”',
        'stop|when to stop|know when|where to stop':
          '“At the church,” says Nolwenn. “She’ll stop. You get down.” And then, too quickly: “To tighten the *girth*.”',
        'house|houses|winter|last one home|lose|loses|gives':
          '“The last horse home,” says Nolwenn. “In November that family packs. In December there’s a tide. In January there’s a *gap*.”',
        'pay|paid|money|wages|coins':
          '“You’ve had it,” says Nolwenn. “All of it, in advance.” Nobody has ever paid you in advance. It is the sort of thing that one does for people who may not be there *after*.',
        'tanguy|madame|rival|others|riders|who else':
          '“Madame Tanguy,” says Nolwenn. “Forty races, and never last. She’s got the house on the front. It’s got a *balcony*.”',
        'forty-one|minutes|how long|tide|when does it come back|sea come back':
          '“Forty-one minutes,” says Nolwenn. “It used to be eleven. It’s been forty-one since *last year*.” She looks at you, as if she very much hoped that you were bad at sums.',
        'boots|shoes': '“They’re his,” says Nolwenn. “He’s got big feet. He’ll be wanting them *back*.”',
        'secret|hiding|hide|why a stranger|why me|why did you hire me':
          '“You’re light,” says Nolwenn. “And you’ve nobody here.” She shuts her mouth on the second half like a drawer.',
      },
      asked: {
        who: '“Nolwenn Kerbrat,” says Nolwenn. “Salt. Third house from the end. Last winter it was the *fourth*.”',
        here: '“It’s the race,” says Nolwenn. “Out to the church, round it, and home. Try not to look at the front doors.”',
        plan: '“You ride,” says Nolwenn. “She stops. The rest comes by itself.” She has plainly said it to the ceiling for a good many nights.',
        truth: 'Nolwenn looks at the church, and not at you. “I’ve not told you one thing that isn’t *so*,” she says.',
        why: '“I lay two plates,” says Nolwenn. “I can’t seem to lay *one*.”',
        unless:
          '“Then I’ll ride her,” says Nolwenn. “And there’d be nobody to come home *to*. That’s the trouble with it.”',
        fear: '“You’d be a fool if you weren’t,” says Nolwenn. She turns up your collar, quite roughly, and does not take her hands away at once.',
        rest: '“After,” says Nolwenn. Something goes across her face. “Sit on the wall a minute,” she says. “Have you *eaten*?”',
        love: '“Don’t,” says Nolwenn. “Not today. I’d have to be a different sort of person by *four o’clock*.”',
        age: '“Twenty-nine,” says Nolwenn. “We’re both twenty-nine.”',
        well: '“I don’t sleep,” says Nolwenn. “It rings at six.”',
        want: '“I want him to come in and leave the door *open*,” says Nolwenn, “so that I can shout at him.”',
        family: '“There’s two of us,” says Nolwenn. She does not say it as though it were over.',
        me: '“You’ve been thrown out of three racecourses,” says Nolwenn, “and you sent your last wages to a *horse*. I asked about.” She looks unhappy. “I’d hoped that you’d be nastier.”',
        know: '“I’ve got ears,” says Nolwenn, “and I’ve had a whole winter to listen *with*.”',
        boss: '“The sea,” says Nolwenn. “It lets us pick the *horses*.”',
        worst: '“You win,” says Nolwenn. It’s out before she can stop it.',
        gain: '“Two hundred,” says Nolwenn, “and your supper.” She doesn’t look at you for the second half.',
        came: '“I was born in the third house from the end,” says Nolwenn, “when there were nine more *after* it.”',
        stuck:
          '“You could walk up that road this minute,” says Nolwenn. She says it as if she had been hoping that you wouldn’t *ask*.',
        trust: '“The mare,” says Nolwenn. She does up a buckle for some time. “I’d stay with the *mare*.”',
        mind: '“That you’ll want a thicker *coat*,” says Nolwenn. “It doesn’t matter. I was only thinking it.”',
        noise: '“It’s the bell,” says Nolwenn. “That’s all it is. It’s only somebody saying that it’s *ready*.”',
        dread: '“Six o’clock,” says Nolwenn. “It’s when we *ate*.”',
      },
      says: {
        refuse: [
          '“Then don’t,” says Nolwenn. For a moment she looks like somebody who has been let off. Then the bell rings.',
        ],
        kind: ['Nolwenn flinches. “Save it,” she says. “You’ll want it *back*.”'],
        threat: ['“You couldn’t say anything to me that I’ve not said to the *wall*,” says Nolwenn.'],
        speech: ['“Mm,” says Nolwenn. She is counting strokes.'],
      },
    },
    {
      key: 'corentin',
      name: 'Corentin Kerbrat',
      alias: 'ringer|bell-ringer',
      summary: 'Won the race last year. Has been holding the sea up by a rope ever since.',
      about:
        'Twenty-nine, barefoot, with weed on his shoulders and a beard like a wet doormat. The winner rings the bell. He rang it, and saw the sea stop to listen. For as long as it listens, it stays where it is. He has not been able to think of a good moment to let go.',
      voice: 'spare-key',
      page: {
        meet: 'There is a church on the floor of the sea, and somebody is ringing the bell. He is barefoot. There is a small crab on his shoulder, which he has stopped mentioning.\n\nCorentin Kerbrat won the race last year, and rang, as the winner does. The sea stopped to listen. He has been trying to find a polite way to finish ever since.',
        wants: 'his supper. It has been eleven months.',
        but: 'he can’t bear to be the person who lets go.',
        sounds: 'somebody calling from another room, to ask if you want anything.',
        says: 'Hello! Don’t mind me. If I stop, we drown.',
      },
      does: [
        'Corentin pulls the rope, and goes up on his toes with it, and comes down.',
        'Corentin moves a small crab from his shoulder to the hymn board.',
        'Corentin tilts his head, the way one listens to a child who may not be asleep.',
      ],
      knows: {
        'bell|rope|ring|ringing|pull':
          '“She likes it slow,” says Corentin. “The sea. If you hurry, she thinks that you’re *hiding* something.”',
        'why don’t you come home|come home|leave|let go|stop ringing|come with':
          '“I’ve been meaning to,” says Corentin. “Only then it’s eleven minutes, and no bell, and they’ve *children* in that race.”',
        'nolwenn|sister|twin|boots|supper|plates':
          '“Is she eating?” says Corentin. “She doesn’t, if it’s just for one. I ring at six. I thought, if she *heard* it—”',
        'eat|food|hungry|live|how do you live|survive':
          '“Mussels,” says Corentin. “I could tell you *eleven* things about mussels, and they’re all the same thing.”',
        crab: '“That’s Father Yves,” says Corentin. “He was here when I came.”',
        'sea|tide|water|listen|listens':
          '“She isn’t cruel,” says Corentin. “Nobody ever *talks* to her. They just throw houses.”',
        'house|houses|winter':
          '“She never asked for any,” says Corentin. “I’ve been meaning to tell them. It’s a long way to *shout*.”',
      },
      asked: {
        who: '“Corentin,” says Corentin. “I’d shake hands.” He looks up at them. They are busy.',
        here: '“I’m holding up the sea,” says Corentin. “It sounds grander than it *is*. It’s mostly shoulders.”',
        plan: '“I ring, and think of a plan,” says Corentin. “I’ve got as far as *I ring*.”',
        truth: '“I’m out of practice,” says Corentin. “There’s only been the crab.”',
        why: '“I looked back from the line,” says Corentin, “and there was a boy still out there, on a pony. So I thought: *one more*.”',
        unless: '“Then it comes in,” says Corentin. “She doesn’t mean it. She just doesn’t look where she’s *going*.”',
        fear: '“Come and stand here,” says Corentin. “It’s the dry bit.” It is not dry. But he has moved over.',
        age: '“Twenty-nine,” says Corentin. “Ten minutes more than *some* people.”',
        well: '“Can’t complain,” says Corentin. He thinks about it. “I really *can’t*. There’s nobody here.”',
        want: '“Soup,” says Corentin, with his eyes shut. “With a *carrot*.”',
        family: '“A sister,” says Corentin. “You’ll have met. She’ll have been rude. It means that she’s *worried*.”',
        me: '“You’re the new rider,” says Corentin. Then he looks at you again, at how light you are, and at the open door, and for one stroke he forgets to pull. “Oh, *Nolwenn*,” he says.',
      },
      says: {
        kind: ['“You’ll make me let go,” says Corentin. He is smiling so hard that some of the salt comes off.'],
        speech: ['“Do go on,” says Corentin. “You’ve no idea. The crab only does *sideways*.”'],
        threat: ['“Mind the rope,” says Corentin. He says it for your sake.'],
      },
    },
    {
      key: 'tanguy',
      name: 'Madame Tanguy',
      called: 'Madame Tanguy',
      alias: 'tanguy|madame|rival|old woman|top hat',
      summary: 'Forty races, and never last. Has the house with the balcony.',
      about:
        'Sixty-six, in a top hat, side-saddle on a grey the size of a wardrobe. She has watched thirty-nine families pack. She knows all their names, and says them every night, and has never told anybody.',
      voice: 'good-china',
      page: {
        meet: 'She is sixty-six, and rides side-saddle, in a top hat, on a grey the size of a wardrobe. In forty races Madame Tanguy has never come last. There used to be houses on both sides of hers.\n\nShe’ll tell you that it is all a matter of *posture*.',
        wants: 'not to be last. After that she has never made any plans.',
        but: 'she knows by heart the name of everybody who was.',
        sounds: 'a carriage door, shut by somebody else.',
        says: 'Sit up, child. One is being looked at by *fish*.',
      },
      does: [
        'Madame Tanguy puts her hat straight. It was.',
        'Madame Tanguy looks at each of the front doors as she passes, and her lips move.',
      ],
      knows: {
        'win|won|never last|how do you win|race|races':
          '“One needn’t be fast,” says Madame Tanguy. “One need only be faster than *somebody*.”',
        'eleven|minutes|forty-one|tide':
          '“In my day it was eleven,” says Madame Tanguy. “Since last year we have forty-one. One does not ask a present where it has *been*.”',
        'house|houses|doors|families|names|balcony':
          '“Le Goff,” says Madame Tanguy. “Morvan. Both the Salaüns. The baker.” She stops. “I have a good memory,” she says. “I never *asked* for one.”',
        'horse|grey|wardrobe': '“His name is Bishop,” says Madame Tanguy. “He moves *diagonally*, if one lets him.”',
      },
      asked: {
        who: '“Everybody knows who I am,” says Madame Tanguy. “It is the house with the *balcony*.”',
        well: '“I am *upright*,” says Madame Tanguy.',
        age: '“I was twenty-six,” says Madame Tanguy, “when I first did not look back.”',
        want: '“A neighbour,” says Madame Tanguy. It seems to have got out by itself. She puts her hat straight.',
        why: '“Because somebody has to be last,” says Madame Tanguy. “I was told so at your age. It did not occur to me to ask *who said*.”',
      },
      says: {
        speech: ['“Indeed,” says Madame Tanguy. It is a whole drawing room of a word.'],
        threat: ['“I have been threatened by the *Atlantic*,” says Madame Tanguy.'],
        kind: [
          'Madame Tanguy looks at you as if you had come in by the wrong door, and she had been hoping for years that somebody would.',
        ],
      },
    },
  ],
  persona: { name: 'Jo Lazare', about: 'A jockey. Thrown out of three racecourses for slowing down.' },
  storyContent: {
    with: ['nolwenn'],
    air: [
      'The bell rings. The whole beach seems to wait for the next one.',
      'A fish looks up at you out of a puddle, with an air of having been left behind at a station.',
      'The wind smells of salt and cold stone. There is a little soup in it, from somewhere.',
      'Far out there is a white line. It is standing quite still, like people at the back of a hall.',
      'The sand ticks as it dries. It sounds like a great many very small clocks.',
    ],
    finds: [
      'There is a number scratched on the underside of the saddle: 41. Under it, in another hand: *ONE MORE. ONE MORE. ONE MORE.*',
      'In the saddlebag are a clean shirt, a pair of man’s socks and a carrot. None of them is your size.',
    ],
    things: {
      'mare|horse|pony|nose|pat':
        'The mare breathes into your hand, and learns you by heart. It does not take her long. Then she turns her white eyes to the church, and pricks her ears, as horses do for somebody whom they *know*.',
      'saddle|girth|stirrup|stirrups|reins|buckle':
        'The saddle is old and wet, and has been mended by somebody who was fond of it. The stirrups are set for longer legs than yours.',
      'bell|listen|church|tower':
        'You listen. Three slow, and one quick. Three slow, and one quick. It is not how one rings for a wedding, or a fire. It is how one rings for *supper*.',
      'sea|water|wave|waves|tide':
        'The sea has gone out as far as it will go, and stopped. You have seen a good many tides. You have never seen one that had its head on one *side*.',
      'sand|ground|footprints|road':
        'There is a road under the sand, with ruts in it. Beside the ruts goes one line of hoof prints, a year old, filled with clear water. They go out. You look for the ones that come back.',
      'money|purse|coin|coins|wages':
        'You count it again. It is four times what you asked for. At the bottom of the purse there is a folded note, which says *Sorry*.',
      'boat|boats|harbour|anchor':
        'The boats lie about on their sides, like dogs in the sun. One is called *Patience*. She is the only one with a hole.',
      'village|steps|front':
        'There are six houses left on the front. You can see where the others were by the steps. They go down to the beach, six or seven at a time, and at the top of them there is nobody’s door.',
      'boots|boot|shoes|feet':
        'The boots have a *C* burnt into the heel. She has stuffed the toes with newspaper. It is last year’s, from the day of the race.',
      'shell|shells|crab|fish|weed|seaweed':
        'You have a shell. You hold it to your ear. It is quite silent. It is *listening*, too.',
    },
    stock: {
      closing: [
        'Three slow, and one quick.',
        'Far out, the white line stands and waits.',
        'The mare shifts her feet, and leans a little towards the church.',
        'The wet sand holds the whole sky, and gives nothing away.',
        'A weathercock in the shape of a fish creaks round, sees who it is, and creaks back.',
        'There is a good deal less than forty-one minutes in forty-one minutes.',
        'Somewhere a shutter bangs, on a house that is not there.',
        'Your shadow has got very long. It reaches nearly to the church.',
        'Behind you, in six houses, nobody is sitting down.',
        'The bell misses half a beat. Every horse on the beach looks up.',
      ],
    },
    moments: {
      given: [
        '{Who} has cold hands, and does not seem to know what to do with something *warm*.',
        '“I’ve nothing to give you for it,” says {who}, and looks really troubled.',
      ],
      held: [
        'There is salt on both your sleeves, and it rubs off, and then nobody can say whose was whose.',
        '{Who} holds on for exactly one stroke of the bell longer than people do.',
      ],
      hurt: [
        '“Is that all?” says {who}. “I’ve had worse from the *weather*.”',
        'The mare puts her ears back. It is not {who} whom she is looking at.',
      ],
      taken: [
        'There is sand on it. There is sand on everything here; it is how the sea *signs*.',
        'The salt has got to it already. By evening it will look as if it had always lived here.',
      ],
      broken: [
        'The pieces lie on the sand. Out at the edge of everything the white line leans in, to see.',
        'It makes a very small noise. On the floor of the sea there is nothing to hide it.',
      ],
      made: [
        '“That’ll hold,” says {who}. “For forty-one minutes, anything *holds*.”',
        'You do it the way that you do a girth: firmly, and then once more with your eyes shut.',
      ],
      eaten: ['It tastes of salt. By now so do you.', 'You had not known that you were hungry. The mare had.'],
      gone: [
        'The sand lets you go one foot at a time, and would have liked to keep a boot.',
        'You look back. Your own prints have already filled with sky.',
      ],
      rested: [
        'You stand still, and feel through your boots how very large a thing is standing still with you.',
        'One stroke. Another. It is odd how soon one begins to breathe by it.',
      ],
      left: [
        'You walk up the steps, and on, as far as the last wall. The bell stops. You had not known that one could hear a thing like that with one’s *knees*. When it goes on, you are already half-way back.',
        'You get as far as the coast road. There is a hoof on the back of your coat. The mare is blind, and has followed you over two walls and a cabbage bed, and she says nothing at all. You go back with her.',
      ],
      needed: [
        '“You’ll want that,” says {who}, “before the day’s *out*.”',
        'Your hands know better. They have been round horses all their lives, and will not let go of tack before a race.',
      ],
      kind: [
        '{Who} looks away at the sea, as people here do when something has gone in.',
        '“You might have said that *yesterday*,” says {who}.',
      ],
      rude: [
        '“Louder,” says {who}. “They’ll want to hear it on the *islands*.”',
        '{Who} takes it as one takes spray, with the eyes half shut, and is still there afterwards.',
      ],
      refused: [
        '“No,” says {who}, trying it out. “It’s a good word. We don’t get the *use* of it here.”',
        '“As you like,” says {who}. The bell, which has no manners, rings straight through it.',
      ],
      told: [
        '{Who} hears you out. Nobody hurries, down here; it only makes the sand softer.',
        '{Who} nods, and then nods again, one stroke later, as if it had only now arrived.',
      ],
    },
    recap:
      'Nolwenn Kerbrat hired you to ride her blind mare across the bottom of the sea, and in the drowned church a bell rang.',
    acts: [
      [
        {
          name: 'plate',
          with: ['nolwenn', 'tanguy'],
          on: 'ride|race|mount|get on|saddle|start|ready|go|begin|horse|mare|line|others|let’s',
          recap: 'You lined up with six horses, and Madame Tanguy told you that the tide used to last eleven minutes.',
          text: 'Six horses stand in a line on the harbour floor. There is a butcher on a carthorse, a boy on a pony, two sisters who do not look at each other, and a lady of sixty-six in a top hat.\n\n“In my day it was *eleven* minutes,” says Madame Tanguy, from the top of a grey the size of a wardrobe. “One had no time to look about one. It was a great mercy.”\n\nNolwenn’s hand is on your boot. “Whatever you hear in there,” she says, quite low, “he’s a *good* man.” Then she seems to notice that she has said it.\n\nSomebody’s grandmother holds up a dinner plate, and lets it fall.',
          things: {
            'plate|grandmother|broken':
              'It is a good plate, with a blue rim. They use one from the house that went last. There are eleven left in that set.',
            'boy|pony':
              'The boy is nine or so. He has tied himself on with a scarf. “I was last *till the church*, last year,” he tells you. “Then somebody rang, and there was more time.”',
            'butcher|carthorse|sisters|sister|others':
              'They all look straight ahead. You have ridden against people who hated each other. This is worse. They *like* each other.',
          },
          ask: [
            {
              do: 'Drop the reins, and let the mare choose.',
              on: 'drop the reins|let go of the reins|loosen the reins|let the mare choose|let her choose|let the horse choose|trust the mare|trust the horse|trust her|let her run|let her lead|let her go|give her her head|she knows the way|close my eyes|go gently',
              so: 'You put the reins down on her neck. She gives a great sigh, like somebody who has been talked to in a foreign language for a year, and goes. She does not go fast. She goes *straight*, through the pools, over a wall that you had not seen, towards the bell.',
            },
            {
              do: 'Ride hard, and take the lead.',
              on: 'ride hard|flat out|go flat out|ride fast|ride as fast|take the lead|go fast|gallop|faster|full speed|overtake|get in front|be first|win the race|win|race them|beat them|beat tanguy|kick on|hurry|charge|run fast|spur',
              so: 'She is blind, and nineteen, and she goes by the butcher like a sheet off a line. You had forgotten. It has been two years since anybody let you have this. Behind you Madame Tanguy says a word that one does not learn in a drawing room.',
            },
            {
              do: 'Hang back beside the boy on the pony.',
              on: 'hang back|stay with the boy|stick near the boy|stick with the boy|near the boy|stay back|beside the boy|help the boy|ride with the boy|wait for the boy|protect the boy|look after the boy|slow down|go slowly|be last|stay last|ride last|let them pass|talk to the boy|next to the pony',
              so: '“You’ll be *last*,” says the boy. “I know,” you say. “I’ve been thrown out of three racecourses for it.” He thinks about that for the length of a drowned garden. “Is it nice?” he says.',
            },
          ],
          otherwise:
            'The mare has heard the plate. She does not wait for you to make up your mind; she only sees to it that you are still on.',
        },
        {
          name: 'doors',
          after: ['plate'],
          with: ['tanguy'],
          on: 'ride|gallop|on|church|houses|doors|look|road|street|faster|go|bell',
          recap:
            'On the sea floor you rode past the houses that the sea had taken, and Madame Tanguy knew all their names.',
          text: 'Half a mile out, you find that you are riding down a street.\n\nThey are all here: thirty-nine houses, one for each winter, side by side on the sand where the sea has put them down. It has been careful. The doors are shut. The numbers are polished. In the last one, the newest, the curtains are drawn, and on the table somebody has laid out *mussels*.\n\n“Eyes front,” says Madame Tanguy, beside you. But her lips are moving. “Le Goff,” says Madame Tanguy. “Morvan. Both the Salaüns.” There is water on her face, and it has not come up from the road.',
          things: {
            'door|doors|knock|open|inside|go in|window|curtain|curtains|house|houses':
              'You lean down and try a door. It is not locked. There is no water in the hall. There is a row of hooks, with a child’s coat on it, and the coat has been *brushed*.',
            'mussels|mussel|table|eat':
              'There are eleven shells on the plate, in order of size. Whoever eats here has had a good deal of time.',
            'tanguy|names|sad|cry|crying':
              '“It is the *wind*,” says Madame Tanguy. There is no wind. She knows that there is none.',
          },
        },
      ],
      [
        {
          name: 'rope',
          with: ['corentin'],
          on: 'church|bell|tower|stop|inside|go in|get off|get down|dismount|who|ring|door|corentin|brother',
          recap:
            'In the bell tower you found Corentin Kerbrat, who had been ringing for a year, so that the sea would wait.',
          text: 'The others go round the tower. The mare walks in at the church door, and stops.\n\nA man is hanging on the bell rope. He has bare feet, and weed on his shoulders. He comes down, and goes up, and comes down.\n\n“Hello!” says Corentin Kerbrat. “You’ll forgive me if I don’t get the *chairs*. If I stop, we drown.”\n\nThrough the east window you can see the sea. It stands behind the church as high as the roof, quite still, green, with the evening in it. It has its ear against the glass.\n\n“She listens,” says Corentin. “It used to be eleven minutes, and then no warning. So I thought: *one more*. And then, you know. There’s never a good moment.” He looks past you, at the mare, and his whole face opens. “Has she been *eating*? I don’t mean the horse.”',
          things: {
            'window|glass|sea|water|wave':
              'You put your hand on the glass. On the other side something very large puts nothing at all against it, and waits.',
            'crab|hymn|board|pew|altar': 'The hymn board says 41. There is a crab on the 1.',
            'socks|shirt|carrot|saddlebag|bag':
              'You take the carrot out of the saddlebag. He looks at it as other people look at cathedrals. He cannot let go, so you hold it for him.',
            'mare|horse':
              'The mare puts her head under his arm, between one stroke and the next. She has to take it out again each time he goes up. She does not seem to mind.',
          },
          ask: [
            {
              do: 'Take the rope for a minute, so that he can sit down.',
              on: 'take the rope|hold the rope|grab the rope|pull the rope|ring the bell|ring for him|let me ring|let me do it|let me help|i’ll do it|i can ring|give me the rope|you rest|have a rest|let him rest|take over|help him ring|sit down corentin|take a turn|my turn',
              so: 'You take it on the upstroke. It is not heavy. It is only that it does not *end*. He sits down on the floor with a bump, and looks at his hands, and begins to laugh. Outside, the sea turns its head by an inch, to see who you are. You find that you would rather like it to think well of you.',
            },
            {
              do: 'Tell him that his sister sent you.',
              on: 'nolwenn sent me|your sister sent me|his sister sent me|sister hired me|nolwenn hired me|i work for nolwenn|i ride for nolwenn|i came from nolwenn|your sister misses you|nolwenn misses you|she misses you|she lays two plates|your sister is waiting|nolwenn is waiting|she paid me|tell him about nolwenn',
              so: '“A stranger,” says Corentin slowly. “Somebody light. Paid in *advance*?” You nod. He shuts his eyes. “Oh, Nolwenn,” he says to the rope. “You always did give me the bigger half, and never said whose it *was*.”',
            },
            {
              do: 'Ask him to let go, and come home.',
              on: 'come home|come with me|let go|let it go|let go of the rope|stop ringing|leave the bell|leave it|get on the horse|ride home with me|you can leave|you have to leave|come on|we have to go|run|let’s go home|save yourself|climb on',
              so: '“With the boy still out there?” says Corentin. You both look. The pony is just coming round the tower, last, with its tongue out. The boy waves. “It’s always *somebody*,” says Corentin. “That’s what’s the matter with it.”',
            },
          ],
          otherwise:
            'He rings. You had thought that there would be a trick to it, a latch, a weight. There is only somebody, and then the next stroke.',
        },
        {
          name: 'boots',
          after: ['rope'],
          isQuiet: true,
          with: ['nolwenn', 'corentin'],
          recap:
            'Nolwenn ran out to the church, and confessed that she had meant to leave you there in her brother’s place.',
          on: 'nolwenn|sister|why|trap|stay|instead|place|hired|paid|truth|trick|betray',
          text: 'Somebody is running. It is Nolwenn, across a mile of wet sand, with the boots in her hand.\n\nShe stops in the door. She looks at him. She does not go to him; she stands in front of *you*, with her hair in her mouth, and cannot get her breath.\n\n“Somebody has to hold it,” says Nolwenn. “I thought: somebody with no people. You’d get down. I’d whistle the mare. He’d be on her before you—” She puts the boots on the floor, side by side. “I stood on the steps with the whistle. I’d got it in my *mouth*.”\n\nThe bell rings. It is the only thing in the church that knows what to say.\n\n“You sent your wages to a *horse*,” says Nolwenn. “I couldn’t do it.”',
          things: {
            whistle: 'It is a tin whistle, the sort that one gets in a cracker. There are tooth marks in it.',
            'boots|boot':
              'Corentin looks at the boots. “You’ve put *newspaper* in them,” he says. He cannot wipe his face. You do it for him, with your sleeve.',
            'angry|how could you|hate|trust you|murder|kill me|left me|leave me here':
              '“Yes,” says Nolwenn. She does not add anything to it. She stands there and lets you look.',
            'forgive|all right|it’s ok|thank you|understand':
              '“Don’t be *decent*,” says Nolwenn. “I’ve run a mile. I’ve nothing left to stand up with.”',
          },
        },
      ],
      [
        {
          name: 'nobody-stops',
          with: ['nolwenn', 'corentin', 'tanguy'],
          on: 'rope|bell|horses|tanguy|help|home|stay|sea|plan|idea|what now|time|others|go',
          recap: 'Madame Tanguy and the other riders turned back to the church, with nine minutes left.',
          text: 'There are hooves on the flagstones. One horse, then two. Then all of them.\n\n“You *stopped*,” says Madame Tanguy, in the church door. She has lost the hat. “I was at the line. I was first. I looked back.” She says it as if it had been done to her by somebody else. “In forty years I have never looked back. And there was *nobody there*.”\n\nThey stand there steaming, the butcher, the sisters, the boy: six horses, and not one of them home. Corentin’s arms have begun to shake. In the east window the sea shifts from one foot to the other.\n\n“I can give you nine minutes,” says Corentin. “Then somebody else has to, or nobody. I’m so sorry. It’s been *lovely* having people.”',
          things: {
            'beam|bell|how heavy|ceiling|look up':
              'You look up. The bell hangs from one oak beam, on two iron pins. It weighs about as much as six horses can pull. Somebody, two hundred years ago, has painted on the rim: *I CALL. I DO NOT MIND FROM WHERE.*',
            'window|sea|water|wave':
              'There is a crack in the glass now. It is as fine as a hair, and it is growing towards the sound.',
            'boy|pony|butcher|sisters|sister':
              'The boy has got down. He is holding the end of the rope that lies on the floor, the part that does nothing. He is holding it very *tight*.',
            'hat|tanguy':
              '“It is of no importance,” says Madame Tanguy. Her hair is quite white, and comes down to her waist. She looks like somebody’s daughter.',
          },
          ask: [
            {
              do: 'Harness all six horses to the bell, and take it home.',
              on: 'take the bell home|take the bell with us|take the bell|bring the bell|carry the bell|move the bell|pull the bell|pull the bell down|harness the horses|harness horses to the bell|horses pull the bell|six horses|all the horses|tie the bell|tie the horses|drag the bell|cut the bell down|take it with us|take it home|ring it on the shore|ring it from the shore|ring it at home|use the horses|unhook the bell|everybody together|all together|work together|carry the music|bring the music to the village|bring the sound home|the sea follows the bell|so the sea follows|lead the sea home with the bell',
              so: 'Nobody says anything. Then Madame Tanguy takes off her belt, and buckles it to your reins.',
              ending: 0,
            },
            {
              do: 'Take the rope, and send them all home.',
              on: 'i’ll stay|i will stay|i stay|stay here|stay behind|take the rope|take the rope off you go|take the rope you go|hold the rope|take his place|take corentin’s place|i’ll ring|i will ring|i’ll do it|give me the rope|send them home|you all go|go without me|go home all of you|leave me here|i’ll hold it|sacrifice myself|ring the bell|keep ringing|take over from corentin|take over from him|i’ll take over|let me take over|i take over',
              so: 'You take it on the upstroke. “I’ve been thrown out of three racecourses,” you say, “for not knowing when to *finish*.”',
              ending: 1,
            },
            {
              do: 'Let the rope go, and ride for your lives.',
              on: 'let go|let the rope go|let go of the rope|let it go|drop the rope|stop ringing|ride for our lives|ride for your lives|run for it|ride home|gallop home|run|everybody run|race home|ride as fast|get on the horses|leave the bell|forget the bell|escape|go home now|let the sea come|let it come|drop it corentin|drop it and ride|on the horses now|gallop|everyone on the horses',
              so: 'Corentin opens his hands. It takes him two tries. Then there is no sound at all, and behind the glass something very large lifts up its head.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'true',
        title: 'I Do Not Mind from Where',
        text: 'You ring the bell all the way home. It swings between six horses in a net of belts and reins and one silk scarf, and the boy hits it with a shoe. Behind you comes the sea, at a walk, like a very large dog that has heard its name.\n\nAt the line nobody knows what to do. So the mare stops, and the grey stops, and the pony runs into them both; and then Madame Tanguy says “*Now*,” and they all step over it together.\n\nThere is no last horse. The sea looks along the row, twice. Then it lies down on the beach, with its chin on the bottom step, and listens.',
        epilogue:
          'They take it in turns: ten minutes each, at six, and then there is soup. That winter the sea brought back a house. It was the baker’s. It had been *dusted*.',
      },
      {
        type: 'bittersweet',
        title: 'One More',
        text: 'They ride home in a row, slowly, because there is time. You see to that. Nolwenn is the last to go. She takes off your wet boots, and puts you into his, with the newspaper, and does up the laces in a double knot.\n\n“Six o’clock,” says Nolwenn. “I’ll lay for *three*.”\n\nThree slow, and one quick. The sea puts its ear to the glass. You have never in your life been so well listened to.',
        epilogue:
          'Next year there are seven riders, and none of them is racing. They have brought a ladder, a carthorse and a carrot. They would like a word with you about that bell.',
      },
      {
        type: 'tragic',
        title: 'High Water',
        text: 'You have never ridden like it, and you never will again. You come up the steps of Porz Kaled with the boy in front of you and the Atlantic at your heels, and nobody is last, because nobody has time to look.\n\nYou wake the village with your fists. They stand on the hill in their nightshirts, all of them; you count, and count again. Below you six houses go out like lamps. The balcony is the last.\n\n“It never *asked*,” says Corentin, with his empty hands. “It only wanted somebody to go on.”',
        epilogue:
          'There is a new village now, on the hill, and no race. At six o’clock people stop with the spoon in the air. It is very quiet. Something down there is still waiting for the next one.',
      },
    ],
  },
};
