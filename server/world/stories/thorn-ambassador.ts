/*
 * Builds one interactive story as a plain object; nothing here runs beyond that, and the type-only
 * import is erased on compile, so loading this module pulls in no other code. The content goes
 * from fixed text that sets the scene, to lines voiced by the cast, to a tale in three acts that
 * closes on one of two endings. The parts are tied together by value and not by reference: topic
 * words sit in one string joined with bars, and a choice in the last act names its ending by
 * number. The compiler checks shapes against Story, not whether those ties still make sense.
 */
import type { Story } from '../story';

/**
 * Keep tale.endings in its present order, because ending is a zero-based position: “Sign.” carries
 * 0 and lands on “Paid in Full”, while the counter-claim carries 1 and lands on “A Party to the
 * Dispute”. Swap the two entries and each choice gets the other’s outcome, with no type error,
 * since both have the same shape. Choices in the first two acts carry no ending, only an action
 * and its result. Some facts are repeated as text: Nettle’s hint and the second act both give item
 * nine eleven drafts, so change them together. Apostrophes are curly because a straight one would
 * close its single-quoted string.
 */
export const thornAmbassador: Story = {
  slug: 'thorn-ambassador',
  by: 'threemoons',
  category: 'romantasy',
  title: 'The Thorn Ambassador',
  summary:
    'The forest has sent an envoy to sue your kingdom for trespass. He is very polite. He is growing through the furniture.',
  plot: 'For three hundred years the Briar Court has sent your people a bill. For three hundred years your people have used it to light the stove.\n\nNow there is an ambassador in the east wing. He has horns, excellent manners and a case that cannot be answered, and you are the junior clerk who has been told to keep him talking until the harvest is in.',
  opening: [
    'The chair you offered him has put out leaves.\n\n“I do beg its pardon,” says the ambassador. He has to fold himself to get his horns under the lintel. He smells of rain and of something you used to climb as a child. “It remembers being an ash tree, when I sit down. They generally do.”\n\nHe unrolls a document. It goes off the end of the desk, across the floor, and out of the door.\n\n“Item the first,” says Ashkir of the Briar Court. “*One acorn.* Shall we take it in order? I have until the leaves fall. I’m told that you have orders to be charming.”',
  ],
  tags: ['Fae', 'Court Intrigue', 'Slow Burn', 'Nature Magic', 'Banter'],
  age: 19,
  fame: 66,
  cast: [
    {
      key: 'ashkir',
      name: 'Ashkir',
      summary: 'Ambassador of the Briar Court. Has never lost a case or a leaf.',
      about:
        'Tall, dark-haired, green in shadow, with horns like a young stag’s. A lawyer to the roots. He cannot lie, and has made an art of the pause.',
      does: [
        'Ashkir removes a snail from a treaty and sets it on another treaty.',
        'A small white flower has opened behind Ashkir’s ear. He appears not to know about it.',
        'Ashkir pauses. It is a beautiful pause, with several exits.',
      ],
      knows: {
        'acorn|first|item|list|bill|claim':
          '“A boy put it in his pocket,” says Ashkir. “In the year of the red moon. It would have been a very great oak. It would have been *my mother’s*.” He draws a line under it. “I’m prepared to take an apple.”',
        'lie|lies|truth|honest':
          '“I can’t,” says Ashkir. “If I say a thing that isn’t so, I drop a leaf. It’s mortifying. My whole family knew when I’d been at the honey.”',
        'forest|court|home|queen':
          '“There’s no queen,” says Ashkir. “There’s only whoever is listening hardest. It’s been me. I should like a rest.”',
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
      },
      says: {
        question: ['“That,” says Ashkir, “is an *excellent* question,” and pauses until it is nearly dark.'],
        agree: ['“I’d like that in writing,” says Ashkir. The desk puts out a twig, with a nib.'],
        refuse: ['“Noted,” says Ashkir, and the ivy on the window sits back down.'],
        kind: ['There is a soft pattering. He looks down. It is blossom. “It’s *October*,” says Ashkir, horrified.'],
        threat: [
          'Every chair in the room leans forward. “Oh, don’t,” says Ashkir to the chairs. “They’re only frightened.”',
        ],
        odd: ['“I shall have to ask the moss,” says Ashkir.'],
        speech: ['“You speak,” says Ashkir, “as if you’d once been sat under.”'],
      },
    },
    {
      key: 'nettle',
      name: 'Nettle',
      summary: 'His clerk. Bites.',
      about:
        'Two feet tall, green buns, a briefcase made of a mole’s good wishes. She knows every by-law and has broken most.',
      does: ['Nettle eats a paperclip, with relish.'],
      knows: {
        'ashkir|him|like|love|feel':
          '“He’s rewritten item nine eleven times,” says Nettle. “Item nine’s a *puddle*. He only wants to stay.”',
      },
      says: {
        speech: ['“Objection,” says Nettle, on principle.'],
        question: ['“I’ll need that in triplicate,” says Nettle, “and a biscuit.”'],
      },
    },
  ],
  tale: {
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
    acts: [
      [
        {
          on: 'apple|pay|settle|item',
          text: 'You settle the acorn. You settle eleven streams and a fox. By candlelight you find that you have paid for a whole hillside with jam.\n\n“You’re good at this,” says Ashkir. He seems put out. “They told me you’d be charming. Nobody said you’d be *fair*.”',
          ask: [
            {
              do: 'Admit that you were told to keep him talking.',
              so: '“I know,” says Ashkir. “I can hear the carts.” He turns a page. “I’ve been talking very slowly. I thought that you might be doing it too.”',
            },
            {
              do: 'Ask for a discount on the fox.',
              so: '“The fox has *feelings*,” says Nettle. “The fox is a repeat offender,” says Ashkir. You get it for nine hazelnuts.',
            },
          ],
        },
        {
          on: 'dance|party|garden|outside|walk',
          text: 'He asks to see the garden. It is a very correct garden. It has been clipped since before you were born.\n\nHe walks along the hedges with one hand out, not touching them, the way you might go down a ward.\n\n“This one was going to be a *wood*,” says Ashkir.',
        },
      ],
      [
        {
          text: 'The king’s men come with axes at dawn, to show him that they can.\n\nAshkir does not raise his hand. He has gone as grey as bark. “I’m an ambassador,” he says. “I’m not permitted to *mind*.”\n\nThe oak by the gate is three hundred years old. It is looking at you.',
          ask: [
            {
              do: 'Stand in front of it.',
              so: 'You stand with your back against it. There is a good deal of shouting. Behind your shoulder blades, slow as a tide, something enormous leans its weight on you, gratefully.',
            },
            {
              do: 'Serve them with a writ.',
              so: '“Item six hundred,” you read out, in your best office voice, “*one tree.* Under dispute. Anybody who touches it becomes a *party*.” You have never seen axes put down so fast.',
            },
          ],
        },
        {
          text: 'Item nine is a puddle. He has written eleven drafts.\n\n“It was a very fine puddle,” says Ashkir to the window. “One could see the whole sky in it. I was passing, and somebody was kneeling there, six years old, in good stockings, rescuing a beetle.” A leaf comes off his shoulder, and floats down between you. He looks at it. “I wasn’t *passing*,” he says.',
        },
      ],
      [
        {
          text: 'The last leaf is on the ash tree that used to be a chair. When it drops, the case is closed, and he must go.\n\n“I’ve reached the total,” says Ashkir. “It’s larger than your kingdom. I find I don’t want your kingdom.” He turns the paper round. At the bottom, in a hand that shakes, he has written a smaller sum. *One clerk. Freely. Or nothing owed.*',
          ask: [
            { do: 'Sign.', so: 'You read it twice, because you are a professional. Then you sign.', ending: 0 },
            {
              do: 'Cross out “one clerk”, and write “one ambassador”.',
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
