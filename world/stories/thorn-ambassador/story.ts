/*
 * Holds one complete interactive story as plain data, with no functions and no state of its own.
 * The outer fields describe the story and its two characters, each with replies stored under lists
 * of phrases separated by bars. The storyContent part carries the plot: three acts in order, each
 * a list of scenes with trigger phrases, text, objects to try and, in some, choices. Shared lines
 * for common moments sit beside the acts, with {who} and {Who} as slots for a speaker's name. The
 * last act's two choices lead to the two endings. The import is type-only, so it vanishes when
 * compiled and adds no runtime dependency.
 */
import type { Story } from '../../story';

/**
 * Parts of this object refer to each other by plain strings and positions, so edit both sides
 * together. Scene names are repeated in after and in Ashkir's until: garden follows acorn, puddle
 * follows axes, and until.puddle holds a reply tied to the puddle scene. The with list repeats the
 * cast key nettle. The ending numbers count from zero into endings: signing has ending 0, “Paid in
 * Full”, and the counter-claim has ending 1, “A Party to the Dispute”. Swapping those two entries
 * would give each choice the other's outcome, and the type annotation would not notice, since both
 * have the same shape.
 */
export const thornAmbassadorStory: Story = {
  slug: 'thorn-ambassador',
  by: 'threemoons',
  category: 'romantasy',
  alsoIn: ['fantasy', 'romance', 'comedy', 'betrayal'],
  title: 'The Thorn Ambassador',
  summary: 'The forest is suing your kingdom. Its envoy is very polite. He is growing through the furniture.',
  plot: 'For three hundred years the Briar Court has sent your people a bill. For three hundred years your people have used it to light the stove.\n\nNow there is an ambassador in the east wing. He has horns, excellent manners and a case that cannot be answered, and you are the junior clerk who has been told to keep him talking until the harvest is in.',
  opening: [
    'The chair you offered him has put out leaves.\n\n“I do beg its pardon,” says the ambassador. He has to fold himself to get his horns under the lintel. He smells of rain and of something you used to climb as a child. “It remembers being an ash tree, when I sit down. They generally do.”\n\nHe unrolls a document. It goes off the end of the desk, across the floor, and out of the door.\n\n“Item the first,” says Ashkir of the Briar Court. “*One acorn.* Shall we take it in order? I have until the leaves fall. I’m told that you have orders to be charming.”',
  ],
  tags: ['Fae', 'Court Intrigue', 'Slow Burn', 'Nature Magic', 'Banter'],
  age: 19,
  fame: 66,
  point: 25,
  cast: [
    {
      key: 'ashkir',
      name: 'Ashkir',
      alias: 'ambassador|horned man',
      summary: 'Ambassador of the Briar Court. Has never lost a case or a leaf.',
      about:
        'Tall, dark-haired, green in shadow, with horns like a young stag’s. A lawyer to the roots. He cannot lie, and has made an art of the pause.',
      voice: 'undertow',
      page: {
        meet: 'He has come to sue your kingdom for trespass, and has brought flowers. He *is* bringing flowers; they are coming up through the sofa. The ambassador of the Briar Court is the politest person who ever asked for half your country back.\n\nHe can’t lie. When he does, he drops a leaf. He has made a great art of the pause before he doesn’t.',
        wants: 'to be asked to stay for supper.',
        but: 'he has read four thousand years of law about people, and had never been in a room with one.',
        sounds: 'wind, in something with a deep brown root.',
        says: 'I object. Most respectfully. And I believe your table has just flowered.',
      },
      outfits: {
        court: 'Full court dress. It is in bud from April, and he has to sit near a window.',
        winter: 'December. He gets quieter, and very slow on the stairs, and wears whatever you lend him.',
      },
      does: [
        'Ashkir removes a snail from a treaty and sets it on another treaty.',
        'A small white flower has opened behind Ashkir’s ear. He appears not to know about it.',
        'Ashkir pauses. It is a beautiful pause, with several exits.',
      ],
      knows: {
        'what happens&leaves fall|leaves fall|last leaf|how long are you staying':
          '“Then I go home,” says Ashkir. “One goes rather bare.” He looks at the ash tree that you had offered him as a chair. It has a great many leaves, and he seems glad of every one.',
        'pay|can’t pay|no money|what if we can’t|how do we pay':
          '“In anything that *grows*,” says Ashkir. “I’ve known a wood be settled for an apology. It was a very long apology. There were verses.”',
        'stall|told to|stalling|waste your time|distract':
          '“I know,” says Ashkir. “It was in the first letter. Somebody had left it on the *desk*.” A leaf or two uncurls. “Nobody’s ever told me so themselves. Do you know, I believe I’ll have the tea.”',
        'how much|what do we owe|total|three hundred years|how many items':
          '“Nine hundred and four items,” says Ashkir. “I’ve done them in order of *sadness*. You’ll be glad to know that we begin with an acorn.”',
        'horns|antlers|growing|leaves':
          '“They come off in January,” says Ashkir. “I wear a hat, and people ask me whether I have been *ill*.”',
        'harvest|keep me talking|charming|orders':
          '“Until the harvest is in,” says Ashkir. “Yes. Nine days, if it doesn’t rain.” He settles back, and the chair puts its arms round him. “I did think that I might talk *slowly*.”',
        'acorn|first|item|list|bill|claim':
          '“A boy put it in his pocket,” says Ashkir. “In the year of the red moon. It would have been a very great oak. It would have been *my mother’s*.” He draws a line under it. “I’m prepared to take an apple.”',
        'lie|lies|truth|honest':
          '“I can’t,” says Ashkir. “If I say a thing that isn’t so, I drop a leaf. It’s mortifying. My whole family knew when I’d been at the honey.”',
        'forest|court|home|queen':
          '“There’s no queen,” says Ashkir. “There’s only whoever is listening hardest. It’s been me. I should like a rest.”',
      },
      until: {
        puddle: {
          'how long|how much time|time left':
            '“Until the leaves fall,” says Ashkir. “I’ve always thought it the only honest kind of date.”',
        },
      },
      asked: {
        who: '“Ashkir, of the Briar Court,” he says. “It’s short for something. The whole of it takes until about *June*.”',
        here: '“A small matter of three hundred years,” says Ashkir. “Your people borrowed a forest. One has come to ask, with every courtesy, whether they have *finished* with it.”',
        plan: '“You keep me talking,” says Ashkir. “I believe that is your plan. It’s excellent. I’m enjoying it very much.”',
        truth:
          '“I cannot lie,” says Ashkir. “It’s a matter of sap.” He closes his mouth firmly. A small green shoot comes out of his cuff, looks at you, and is tucked back in.',
        why: '“I counted rings for the court, before this,” says Ashkir. “One gets to know them. *This was a dry year. This was the year that somebody leaned on me.*”',
        unless:
          '“The roots come up through the floor,” says Ashkir, “quite slowly. You would have time to move the carpets. I asked for that particularly.”',
        fear: '“Of me?” says Ashkir. He is so dismayed that a cupboard sheds its leaves. He folds himself up, horns and all, until he is sitting on the rug, and has to look *up* at you. “Is that any better?”',
        rest: 'The armchair has heard you. It has grown moss on the seat, and one arm has come round in a thoughtful way at the height of a cup. “It likes to be asked,” says Ashkir. “Nobody ever does ask them to *stop* being furniture.”',
        love: 'There is an apple on his left antler. It was not there a moment ago. Both of you look at it. “That,” says Ashkir, “is *inadmissible*.”',
        age: '“Three hundred and six rings,” says Ashkir. “There was a fire in the ninetieth. I don’t like to be counted there.”',
        well: '“I’m in leaf,” says Ashkir. He touches a twig, and it comes off in his hand. “Mostly.”',
        want: '“To be asked to stay for supper,” says Ashkir. He looks at his cuffs. No leaf has fallen. “How awkward,” says Ashkir. “It seems to be so.”',
        family: '“Four thousand,” says Ashkir, “as far as that ridge. My aunts are the ones who *lean*.”',
        me: '“You had scabbed knees,” says Ashkir, “and a beetle.” He shuffles his papers until several of them bud. “Item the second!”',
        know: '“A hedge told me,” says Ashkir. “People will say anything in front of a *hedge*.”',
        boss: '“The land is,” says Ashkir. “You and I have only come *about* it.”',
        worst: '“I could win,” says Ashkir. He doesn’t seem to be looking forward to it.',
        before: '“He’s extremely well,” says Ashkir. “He flowers in *May*.”',
        gain: '“I could let you have the acorn back,” says Ashkir. “You shouldn’t laugh. I’ve seen what they *come* to.”',
        others:
          '“Anybody who has ever said *what a lovely morning*, out loud, in a field,” says Ashkir. “It was taken *down*.”',
        came: '“I was planted,” says Ashkir. “It was a very good family. There was some *ivy*.”',
        rules:
          '“You may not thank me, or I shall owe you,” says Ashkir. “You may not feed me, or I shall *stay*.” He looks at the biscuits.',
        stuck:
          '“You may go whenever you like,” says Ashkir. “I’d only have to write *and then the clerk went home*. It’s a very sad sort of clause.”',
        trust: '“Me,” says Ashkir. “I can’t lie. It’s the pauses that you’ll want to have *looked at*.”',
        mind: '“That I have read about supper,” says Ashkir.',
        noise: '“Your desk,” says Ashkir. “It has just remembered *rain*.”',
        dread: '“A lawnmower,” says Ashkir.',
      },
      says: {
        refuse: ['“Noted,” says Ashkir, and the ivy on the window sits back down.'],
        kind: ['There is a soft pattering. He looks down. It is blossom. “It’s *October*,” says Ashkir, horrified.'],
        threat: [
          'Every chair in the room leans forward. “Oh, don’t,” says Ashkir to the chairs. “They’re only frightened.”',
        ],
        speech: ['“You speak,” says Ashkir, “as if you’d once been sat under.”'],
      },
    },
    {
      key: 'nettle',
      name: 'Nettle',
      alias: 'sprite',
      summary: 'His clerk. Bites.',
      about:
        'Two feet tall, green buns, a briefcase made of a mole’s good wishes. She knows every by-law and has broken most.',
      voice: 'marbles',
      page: {
        meet: 'Two feet tall, with a briefcase, and she bites. Nettle knows every by-law of the forest, and has the teeth marks of most of them. She will carry the ambassador’s papers, win his smaller cases, and eat your pen.',
        wants: 'costs.',
        but: 'she would fight anybody for him, and generally has before he can thank them for coming.',
        sounds: 'a clause, with its sleeves rolled up.',
      },
      does: ['Nettle eats a paperclip, with relish.'],
      knows: {
        'item nine|what&nine|puddle': '“A puddle,” says Nettle. “He’s on the eleventh *draft*.”',
        'ashkir|him|like|love|feel':
          '“He’s rewritten item nine eleven times,” says Nettle. “Item nine’s a *puddle*. He only wants to stay.”',
      },
      asked: {
        who: '“Nettle,” says Nettle. “Clerk. I *bite*.” She bites the desk, so that you shall have it in writing.',
        age: '“Sixty summers,” says Nettle. “I don’t count winters. I’m not *in*.”',
        well: '“Peckish,” says Nettle, looking at your ankle.',
        want: '“Costs,” says Nettle.',
      },
      says: {
        speech: ['“Objection,” says Nettle, on principle.'],
      },
    },
  ],
  storyContent: {
    with: ['nettle'],
    air: [
      'The wallpaper, which is of roses, has begun to need pruning.',
      'An owl looks in, sees that there are lawyers, and goes.',
      'Sap ticks in the old beams.',
      'Down in the yard the harvest carts are coming in by lamplight, very quietly, one after another.',
    ],
    finds: [
      'Item four hundred and six has been scratched out. It says *one kiss, behind the mill, unreturned.* The date is your grandmother’s.',
      'In the margin of the long bill somebody keeps drawing the same small face. It is yours, with a quill behind its ear.',
    ],
    things: {
      'acorn|seed':
        'You hold the acorn. It is only an acorn. Your hand feels, for a moment, like somewhere that a great deal might happen.',
      'document|bill|paper|contract|list|parchment':
        'You pick up the end of the document. It is a leaf. Further along it is a letter. It is not addressed to the Crown.',
      'chair|leaves|desk|table|sit':
        'You water the chair. It is the first thing that anybody has done for it since it was a bookcase.',
      'horn|horns|antlers':
        'You touch a horn, before you have thought. It is velvet. He holds perfectly still, like a deer that has heard its name.',
      'pen|ink|stamp|seal|sign': 'The ink is oak gall. He looks at the bottle, and takes off his hat to it.',
      'window|garden|yard|harvest|carts':
        'You draw the curtain across the harvest. “I can hear it, you know,” says Ashkir mildly. “I thought that the *wheat* was very civil about you.”',
      'tea|food|eat|cake|drink|jam|apple':
        'You offer him a biscuit. He asks it something, under his breath, and then, with its permission, has the half.',
      'law|book|books|precedent|case': 'The precedent is from 1402. It was settled with a kiss, and a right of way.',
      'owl|fox|beetle|puddle':
        'There is a beetle on the blotter. It is wearing a very small chain of office. You move your elbow.',
    },
    stock: {
      closing: [
        'One leaf comes down. Neither of you counts it.',
        '“*Item* the next,” says Ashkir, and does not read it out.',
        'The carpet has begun to be moss, from the edges.',
        'Down in the yard a cart goes by on tiptoe.',
        'There is a rose on the wallpaper that was not open this morning.',
        'He has turned his chair so that you have the sun.',
        'The inkwell has a frog in it. It would prefer not to be involved.',
        'You have run out of charm. It does not seem to have made any difference.',
        'It has got late in a green sort of way.',
      ],
    },
    moments: {
      given: [
        '{Who} thanks it first, and you second.',
        '“And there’s no *item* for this?” says {who}, and looks for the catch, and can’t find one.',
      ],
      held: [
        'Everything here that ever had roots leans a little that way.',
        '“Is that *binding*?” says {who}, some way into it.',
      ],
      hurt: [
        '“That will have to go down as an item,” says {who}, and is sorry about it.',
        'Every twig within reach has turned to look at you.',
      ],
      taken: [
        '“Borrowed,” says {who}. “We do like people to say *borrowed*.”',
        'There is a little moss on it. The moss comes along.',
      ],
      broken: [
        'By the evening there will be something small and green where it was.',
        '{Who} says a word over it. It isn’t in any language that was ever used indoors.',
      ],
      made: [
        '“You’ve left it room to grow,” says {who}, with approval.',
        'A tendril comes over to see, goes once round it, and seems content.',
      ],
      eaten: [
        'It is wonderful. You try not to think of what it might have grown into.',
        '“Did you ask it?” says {who}. And then, kindly: “Next time, perhaps.”',
      ],
      gone: ['The ivy moves its feet for you.', 'There is a path there already. There was none when you set out.'],
      rested: [
        'It is so quiet that you can hear things grow.',
        '{Who} waits as trees do, and has not once looked at the time.',
      ],
      left: [
        'You get as far as the gate. It was iron this morning. It has budded, and it has you by the sleeve, quite gently, like somebody who has just thought of one more thing. You turn back.',
        'You go home, and put the kettle on. On the window sill there is a seedling that was not there yesterday, and it is pointing the way that you came. You take it back with you.',
      ],
      needed: [
        '“Oh, please don’t,” says {who}. “It’s been *entered*.”',
        'You can’t. It has put out one very small root, and the root has hold of your finger.',
      ],
      kind: [
        'Close by, a bud opens. {Who} pretends not to have heard it.',
        '“I shall have to look that up,” says {who}, “and I don’t believe that it’s in there.”',
      ],
      rude: [
        '“I’ve been called worse by a *hedge*,” says {who}.',
        'The nearest rose draws in its petals. {Who} talks to it, very low, until it comes out again.',
      ],
      refused: [
        '“No,” says {who}, with respect. “So few people will give one the whole word.”',
        '“That’s a perfectly good answer,” says {who}. “One can plant things round it.”',
      ],
      told: [
        '{Who} stops taking notes, and only listens.',
        '“Is that so?” says {who}. “We mostly see your people from above.”',
        '{Who} lifts that up, very gently, as one lifts a stone, to see who lives under it.',
      ],
    },
    recap:
      'Ashkir, ambassador of the Briar Court, sat down in your office with a bill that is three hundred years long.',
    acts: [
      [
        {
          name: 'acorn',
          on: 'apple|pay|settle|item|acorn|yes|order|begin|start|bill|how much|talk|read|charming|no',
          recap: 'You settled item after item with Ashkir, and he found that you were fair.',
          text: 'You settle the acorn. You settle eleven streams and a fox. By candlelight you find that you have paid for a whole hillside with jam.\n\n“You’re good at this,” says Ashkir. He seems put out. “They told me you’d be charming. Nobody said you’d be *fair*.”',
          things: {
            'kingdom|own|hillside|forest back|give it back':
              '“Not *back*,” says Ashkir. “One can’t give back a shade. I’d only like it to be mentioned.”',
            'apple|jam|pay|fox':
              'He bites it. He shuts his eyes. All round the room the furniture puts out one single blossom, and looks as if it had not. “*Acorn, one*,” says Ashkir, not quite steadily. “Settled.”',
            'stream|streams|hillside|how much':
              '“The streams were easy,” says Nettle. “It’s the *puddles* that’ll break you.”',
          },
          ask: [
            {
              do: 'Admit that you were told to keep him talking.',
              on: 'told to keep you talking|i’m stalling|told to stall|i have orders|told to be charming|they told me to|i’m supposed to distract you|keep you here|it’s a trick|tell him the truth|confess|admit it|i’m sorry|be honest|i lied|because of the harvest|keep you busy',
              so: '“I know,” says Ashkir. “I can hear the carts.” He turns a page. “I’ve been talking very slowly. I thought that you might be doing it too.”',
            },
            {
              do: 'Ask for a discount on the fox.',
              on: 'discount|cheaper|half price|less for the fox|lower the price|too much for a fox|too expensive|haggle|bargain|how much is the fox|fox for free|skip the fox|what did the fox do|negotiate|fox is not worth it',
              so: '“The fox has *feelings*,” says Nettle. “The fox is a repeat offender,” says Ashkir. You get it for nine hazelnuts.',
            },
          ],
          otherwise:
            'By midnight you have done sixty more items, and the fox is still outstanding. So, to judge by the noises under the window, is its temper.',
        },
        {
          name: 'garden',
          after: ['acorn'],
          on: 'dance|party|garden|outside|walk|window|show|break',
          recap: 'In the clipped garden Ashkir showed you a hedge that was going to be a wood.',
          text: 'He asks to see the garden. It is a very correct garden. It has been clipped since before you were born.\n\nHe walks along the hedges with one hand out, not touching them, the way you might go down a ward.\n\n“This one was going to be a *wood*,” says Ashkir.',
          things: {
            'why&clipped|who clipped|who cut|clip':
              '“We thought that it looked tidy,” you say. Ashkir thinks about that for the length of a yew. “I’m told that people feel so about *hair*,” he says.',
            'hedge|wood|clipped|flower|rose|bed|plant|sorry':
              'You let go of the shears. You had not known that you were holding any. Behind you, along the whole of the yew walk, something stretches.',
            'walk|hand|talk|like it': '“There’s a bench,” you say. “Is there?” says Ashkir. “*Does it mind?*”',
          },
        },
      ],
      [
        {
          others: [
            {
              name: 'The captain',
              alias: 'captain|soldier|soldiers|guard|guards|woodsman',
              knows: {
                'why|orders|king|who sent':
                  '“He wants them *impressed*,” says the captain. He looks up at the oak, and goes on looking up. “I think that it’s meant to be the other way round.”',
                'go home|go away|leave|stop|put down':
                  '“I’d like to,” says the captain. “I’ve *told* people that I’d be an hour.”',
              },
              asked: {
                who: '“Captain of the King’s Woodsmen,” says the captain. “Until Monday it was only *ceremonial*.”',
                well: '“Splinter,” says the captain, with great control.',
              },
            },
          ],
          name: 'axes',
          on: 'king|axe|tree|oak|soldiers|morning|threat|guard',
          recap: 'The king’s men came with axes for the old oak, and Ashkir was not permitted to mind.',
          text: 'The king’s men come with axes at dawn, to show him that they can.\n\nAshkir does not raise his hand. He has gone as grey as bark. “I’m an ambassador,” he says. “I’m not permitted to *mind*.”\n\nThe oak by the gate is three hundred years old. It is looking at you.',
          things: {
            'tree|oak|stand|save|stop':
              'The oak is warm against your back. It says nothing. It has had three hundred years to think of something, and it is saving it.',
            'king|men|soldiers|axe|axes':
              '“It’s only a *demonstration*,” says the captain. He has a splinter, and is trying to look as if he had not.',
          },
          ask: [
            {
              do: 'Stand in front of it.',
              on: 'stand in front|stand between them|stand between them and the oak|tie myself to the trunk|rope myself to it|lie down in front|protect the tree|block them|shield the tree|get between them|hug the tree|tie myself to the tree|chain myself|stop them|don’t cut it|don’t touch it|leave the tree alone|save the oak|lean on the tree|over my dead body|won’t let you|away from the tree|back off',
              so: 'You stand with your back against it. There is a good deal of shouting. Behind your shoulder blades, slow as a tide, something enormous leans its weight on you, gratefully.',
            },
            {
              do: 'Serve them with a writ.',
              on: 'writ|legal papers|serve them papers|serve papers|under dispute|read the law|show them the bill|show the document|it’s illegal|it’s against the law|need a permit|take them to court|quote the law|item six hundred|order in writing|sue them|find a precedent|injunction|paperwork',
              so: '“Item six hundred,” you read out, in your best office voice, “*one tree.* Under dispute. Anybody who touches it becomes a *party*.” You have never seen axes put down so fast.',
            },
          ],
          otherwise:
            'The first axe goes in by an inch. That will do, says the captain, for a demonstration. Ashkir puts his thumb over the place, and leaves it there until they have gone.',
        },
        {
          name: 'puddle',
          after: ['axes'],
          on: 'puddle|item|nine|next|why|remember|beetle|child',
          recap: 'Item nine was a puddle, where Ashkir had once seen you rescue a beetle.',
          text: 'You go in again, to the list. Item nine is a puddle. He has written eleven drafts.\n\n“It was a very fine puddle,” says Ashkir to the window. “One could see the whole sky in it. I was passing, and somebody was kneeling there, six years old, in good stockings, rescuing a beetle.” A leaf comes off his shoulder, and floats down between you. He looks at it. “I wasn’t *passing*,” he says.',
          things: {
            'rescue the beetle|save the beetle|help the beetle|pick up the beetle':
              'There is one on the blotter now. You put down a ruler, for it to walk on. “Yes,” says Ashkir, very low. “It was just like that.”',
            'beetle|stockings|six|child|remember|me':
              'You remember the beetle. It was green. It had been so surprised. And there had been somebody by the hedge, very tall, who had pretended to be *part* of it.',
            'lie|leaf|passing':
              'He picks up the leaf. He tries to put it back. “It doesn’t *go* back,” says Ashkir. “That’s the whole trouble with saying things.”',
          },
        },
      ],
      [
        {
          on: 'leaf|total|sign|end|stay|love|go',
          recap: 'With the last leaf Ashkir laid down his total: one clerk, freely, or nothing owed.',
          text: 'So you come, in the end, to the foot of the bill. The last leaf is on the ash tree that used to be a chair. When it drops, the case is closed, and he must go.\n\n“I’ve reached the total,” says Ashkir. “It’s larger than your kingdom. I find I don’t want your kingdom.” He turns the paper round. At the bottom, in a hand that shakes, he has written a smaller sum. *One clerk. Freely. Or nothing owed.*',
          things: {
            'how long|much time|when does it fall|time left':
              '“Until that one,” says Ashkir, and does not point at it. “I have asked the wind to go *round*.”',
            'kiss|kiss him|kiss ashkir':
              'He tastes of rain. When you open your eyes there is a good deal more of the ash tree than there was. “That,” says Ashkir, when he can, “has not been *itemised*.”',
            'leaf|wait|tree|chair':
              'It lets go at one side. It hangs there by a thread, turning. You have never wanted so much to blow *upwards*.',
            'love|stay|kingdom|sum':
              '“It isn’t a *debt*,” says Ashkir. “I’d like to be clear. I only didn’t know what else one wrote things on.”',
          },
          ask: [
            {
              do: 'Sign.',
              on: 'sign|sign it|sign here|take the pen and sign|pick up the pen and sign|sign it if i get weekends off|where do i sign|i’ll sign|i signed|sign with a drawing|sign with a beetle|sign with a heart|sign with a kiss|sign with a flourish|sign with a cross|sign in jam|sign with my thumb|sign my full name|i accept|i agree|i’ll go with you|i’ll come|take me with you|i’m yours|give me the pen|write my name|freely|it’s a deal|come to the forest|live in the forest|i’ll be your clerk|paid|put my name there|put my name down|put your name|of my own free will|come along freely|come freely|go with you to the forest',
              so: 'You read it twice, because you are a professional. Then you sign.',
              ending: 0,
            },
            {
              do: 'Cross out “one clerk”, and write “one ambassador”.',
              on: 'cross out|write ambassador|one ambassador|you stay|stay here|stay with me|don’t go|counter claim|counter offer|change the sum|i want you instead|you come to me|you live with me|come and live with me|move in with me|you come home with me|live here|keep you|you owe me|change it|please stay|different word|i want you to be the payment|you are the payment|you’re the payment|he is the payment|pay with yourself|i want the ambassador|cross that out|cross it out|the ambassador instead|not the clerk',
              so: '“I’m making a counter-claim,” you say. “You’ve been sitting on our chair for *weeks*.”',
              ending: 1,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Paid in Full',
        text: 'The forest comes up the drive to fetch you. It wipes its feet.\n\n“You may go home on Sundays,” says Ashkir anxiously. “I put it in a *clause*.” And Nettle, who has eaten the bill, all four hundred yards of it, says that she never saw any paper.',
        epilogue: 'Every autumn a basket of acorns arrives at the palace. The receipt is signed by both of you.',
      },
      {
        type: 'happy',
        title: 'A Party to the Dispute',
        text: 'He reads it. Every single thing in the room that was ever wood comes into flower at once.\n\n“I’ll have to *stay*,” says Ashkir, “pending appeal.” “How long does that take?” you ask. He cannot lie. He pauses; and it is the best one yet.',
        epilogue: 'The garden is a wood now. People have started to knock.',
      },
    ],
  },
};
