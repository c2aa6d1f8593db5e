/*
 * Supplies one complete comic story as plain data, with no functions of its own, so whatever loads
 * the exported object decides how it plays. The story runs from an opening through three acts of
 * scenes to one of two endings, while cast entries, ambient lines and object replies sit beside
 * the acts rather than inside a scene. Its parts are tied together by matching strings and by
 * array position: scenes refer to cast keys and to other scenes' names, and final choices refer to
 * endings by index. Keys and phrase lists pack several alternatives into one string, separated by
 * a vertical bar.
 */
import type { Story, StoryBystander } from '../../story';

/**
 * One object shared by two scenes: the one named mum in the second act and the Friday scene in the
 * third both list it under others, so an edit here changes her lines in both. It stays out of the
 * earlier bonnet scene, which has its own guest, the old lady, whose replies hold back who she is;
 * the lines here speak openly of the thrown kettle and so belong after the reveal. Her alias
 * shares words such as old lady and lady with that guest and with Mrs Tull, so check those scenes
 * too before changing it.
 */
const witch: StoryBystander = {
  name: 'The witch',
  alias: 'witch|mum|mother|old lady|lady',
  does: ['The witch folds her gloves, and unfolds them, and puts them on the wrong hands.'],
  knows: {
    'why&kettle|throw|kettle':
      '“I was making tea,” says the witch. “I’d one hand free, and one with a kettle in it. I used the wrong hand.”',
    'sorry|say sorry|apologise':
      '“I’ve got it *here*,” says the witch. She looks in the carpet bag. “It’s only that it’s right at the bottom.”',
    'scarf|cold|neck': '“It’s nine yards,” says the witch. “It came out a bit short.”',
    'love him|proud|love your': '“He reads the whole page,” says the witch. “Even the *number*.”',
  },
  asked: {
    who: '“He doesn’t say my name,” says the witch. “I come, you see, when he says it. I’d *like* to.”',
    well: '“I’ve been better,” says the witch. “I’ve been taller.”',
    want: '“Him,” says the witch. “With his scarf on.”',
  },
};

/**
 * Several values must change together. Ending numbers are zero-based positions in endings: the
 * library choice uses 0, SHHHH, and the receipt choice uses 1, One Careful Owner, so reordering
 * that array swaps the outcomes. The names in after, such as home for geese, and the keys in with,
 * such as brisket, must match their targets. A lost ploughing roll closes piano, the name of a
 * choice in the next act. Goodwill starts at 10, written as a string while its limits 0 and 20 are
 * numbers; a won furrow's 2 makes 12, a lost one 8, and story time's 3 makes 13.
 */
export const usedDragonStory: Story = {
  slug: 'used-dragon',
  by: 'barnaby',
  category: 'comedy',
  alsoIn: ['fantasy', 'adventure', 'sliceOfLife'],
  title: 'Dragon, Slightly Used',
  summary: 'One careful owner. Low mileage. Answers to Brisket. You only came in for a pony.',
  plot: 'You have forty crowns and a village that needs a horse.\n\nGrimsby Platt, of Platt’s Pre-Owned Beasts, has no horses. What he has is a dragon with a small dent, a large appetite and a secret, and he would very much like it off the lot before Friday.',
  opening: [
    '“She’s a *runner*,” says Grimsby Platt, slapping a flank the size of a barn door. Something falls off it. He puts his foot on the something. “One careful owner. Little old lady. Only used her for sieges, Sundays.”\n\nThe dragon opens one eye. It is gold, and slit, and deeply embarrassed.\n\n“I’m a *he*,” says the dragon.\n\n“Talks, too!” cries Grimsby. “That’s usually extra!”',
  ],
  tags: ['Comedy', 'Dragon', 'Village Life', 'Wholesome', 'Dice'],
  age: 8,
  fame: 79,
  point: 15,
  cast: [
    {
      key: 'brisket',
      name: 'Brisket',
      alias: 'dragon|big guy|big fella|big lad|big boy|big man',
      summary: 'Dragon. Afraid of heights, fire and geese.',
      about:
        'Green, horned, forty feet from nose to excuse. Brisket is two hundred, which is nineteen. He wanted to be a librarian.',
      voice: 'brisket',
      page: {
        meet: 'You only came in for a pony. There was one in the yard. There is a dragon in the yard now, forty feet from nose to excuse, standing in front of some feathers and a bucket and saying that he’s ever so sorry.\n\nBrisket is two hundred, which is nineteen. He is afraid of heights, fire and geese. He reads with one claw under the line, and breathes in, so as not to lose the page.',
        wants: 'to work in a library. A small one.',
        but: 'he is so frightened of hurting somebody that he apologises first, and that’s usually what does it.',
        sounds: 'a church organ, trying not to wake the baby.',
        says: 'I am so sorry about the hedge. And the other hedge.',
      },
      outfits: {
        interview: 'For the interview. The tie was a curtain. The interview was in a tent, and then it wasn’t.',
        doom: 'DOOM OF KINGS, for the brochure. They had him hold his breath and think about geese.',
      },
      does: [
        'Brisket tries to take up less room. A fence gives way.',
        'Brisket hiccups. It is a small one. The washing will be fine.',
        'Brisket polishes a scale with his thumb, to have something to look at.',
      ],
      knows: {
        'like me|trust me|are we friends|my friend':
          '“I’ve written your name in my book,” says Brisket. “In *pencil*. In case you want it back.”',
        'eat me|eat people|dangerous|are we safe|hurt me|going to die|bite':
          '“I had *soup*,” says Brisket, deeply shocked.',
        'geese|goose|afraid of': '“They *know* things,” says Brisket.',
        'his name|your name|name|called':
          '“Brisket,” says the dragon. “It isn’t on the paperwork. On the paperwork I’m *Doom of Kings*.”',
        'eat|hungry|food|sandwich|feed':
          '“I’m *mostly* vegetarian,” says Brisket. “There was a bishop. It was a misunderstanding.”',
        'he’s a he|she or he|boy or girl|she’s a he': '“It’s all right,” says Brisket. “People don’t like to look.”',
        'pony|horse|ride':
          '“I could be a pony,” says Brisket. He makes himself as small as he can, and neighs. A window falls out of the office.',
        'book|books|read|library':
          '“I’ve read the *same* one four hundred times,” says Brisket. “It’s about a duck. I don’t want to spoil it, but he’s all right in the end.”',
        'fire|breathe|flame|burn':
          '“I *can*,” says Brisket. “I just don’t like the taste. It’s like burping a lighthouse.”',
        'fly|wings|heights|sky|up': '“People say *don’t look down*,” says Brisket. “But that’s where everything IS.”',
        'owner|lady|before|friday|secret|dent':
          'He lowers his head, and his voice, until only the near half of the county can hear. “She isn’t a little old lady,” says Brisket. “She’s a little old *witch*. And I’m not sold. I’m *hiding*.”',
      },
      asked: {
        who: '“Brisket,” says Brisket. “It isn’t on the paperwork. On the paperwork it says *Doom of Kings*.” He lowers his voice. “I got it wrong on the form, and then it was too late to say.”',
        here: '“I think that you’ve bought me,” says Brisket. “I’m ever so sorry. I’m quite good with *shelves*.”',
        plan: '“Could we go home,” says Brisket, “and have soup? I know that it isn’t a *plan* plan.”',
        truth: '“I’m not house-trained,” says Brisket miserably. “I’m *cathedral*-trained. It’s a different thing.”',
        why: '“You asked if I was cold,” says Brisket. “I’m a dragon. Nobody’s *ever* asked if I was cold.” He sniffs, and a hedge goes up.',
        unless:
          '“Then I’ll go back on the lot,” says Brisket, “next to the griffin. He isn’t nasty. He just says *hm* when you’re reading.”',
        fear: '“Me too!” says Brisket, with enormous relief. He looks for something to hide behind. There is only you. He hides behind you. There is rather a lot of him left over.',
        rest: 'Brisket lies down in a ring, very carefully, and you sit in the middle. It is like leaning on a bread oven. He reads to you out of something with no cover. He does all the ducks.',
        love: 'A smoke ring comes out. It is, unmistakably, a heart. “It *does* that,” says Brisket, flapping at it with both wings, until there is no thatch left on the pub.',
        age: '“Two hundred,” says Brisket. “That’s nineteen. I’m not allowed to *siege* yet.”',
        well: '“Bit chilly,” says Brisket. “Bit large. But thank you. I’m going to remember that you asked.”',
        want: '“To work in a library,” says Brisket. He waits for you to laugh. You do not laugh. “A *small* one,” says Brisket, in a much stronger voice.',
        family:
          '“There’s my mum,” says Brisket. He looks behind him, which takes in most of the county. “I’d rather not say her name in case she *comes*.”',
        me: '“You’ve got kind shoes,” says Brisket. “I see a lot of shoes, from up here.”',
        know: '“I read it,” says Brisket. “I’ve got a book. I have to turn the pages by *sighing*.”',
        worst: '“I could sneeze,” says Brisket. Everybody takes a step back. He takes *two*.',
        came: '“I was in an egg cup,” says Brisket. “I don’t think that it was anybody’s *fault*.”',
        stuck:
          '“You could,” says Brisket. “I’d quite understand. I’d only stand here, and be *seen* from a long way off.”',
        trust: '“I’d go by the hands,” says Brisket. “Do they shut a book *gently?*”',
        mind: '“That one shouldn’t stand on the *daisies*,” says Brisket. “And that there isn’t anywhere else.”',
        noise: '“It’s me,” says Brisket. “I’m so sorry. It’s only my *stomach*. It’s never actually eaten anybody.”',
        dread: '“Geese,” says Brisket, very low. Somewhere behind the fence somebody says *honk*.',
      },
      says: {
        refuse: ['“That’s all right,” says Brisket bravely. “I’m used to going back on the lot.”'],
        kind: ['Two perfectly round tears fall. They are each about a gallon.'],
        threat: ['Brisket gets behind you. It is the thought that counts.'],
        speech: [
          '“I’ll remember that,” says Brisket, and you can tell that he is going to, for about nine hundred years.',
        ],
      },
    },
    {
      key: 'grimsby',
      name: 'Grimsby Platt',
      alias: 'salesman|dealer|grimsby',
      summary: 'Salesman. No refunds, no exchanges, no comment.',
      about: 'Mustard suit, one winking eye that is not voluntary. He has sold the same griffin four times.',
      voice: 'quick-step',
      page: {
        meet: 'Beasts bought, beasts sold, no questions, especially that one. Grimsby Platt has a mustard suit, and an eye that winks without him. He has sold the same griffin four times. It comes home. He gives it a biscuit.',
        wants: 'your signature, and a head start.',
        but: 'he cannot bear to see an animal go to somebody who won’t be nice to it, and it’s ruining the firm.',
        sounds: 'a handshake that already has your watch.',
      },
      does: ['Grimsby winks. Nobody knows what it means, least of all Grimsby.'],
      knows: {
        'pony|ponies|horse|horses': '“What *is* a pony,” cries Grimsby, “but a very small dragon?”',
        'griffin|other beasts|what else|anything else':
          '“There’s the griffin!” says Grimsby. “Lovely nature! I’ve sold him four times!”',
        'she or he|a he|a she|boy or girl':
          '“It’s whatever you’d *like*, squire!” says Grimsby. “It’s that sort of dragon!”',
        'five coins|i’ll give you|offer you|discount|haggle|half price|ten crowns|deal':
          '“*Five!*” cries Grimsby. He clutches the fence. “You’re taking the bread from my children’s mouths!” He has it in his pocket already. “Thirty-nine.”',
        'wrong with|dent|what fell off|fell off|broken|problem':
          '“Optional trim!” says Grimsby, standing on it. It says *ow*. “They *all* do that!”',
        'price|cost|crowns|money|refund|cheap':
          '“Forty crowns!” says Grimsby. “What a coincidence! What have you *got*?”',
        'friday|witch|hurry': '“Friday? What’s Friday?” says Grimsby, who has packed a bag, and is standing on it.',
      },
      asked: {
        who: '“Platt!” says Grimsby. “Of Platt’s! Beasts bought, beasts sold, no questions, especially *that* one!”',
        well: '“Never better!” says Grimsby. The eye winks. The rest of him does not join in.',
        want: '“Your signature,” says Grimsby, “and a head start.”',
        age: '“Low mileage!” says Grimsby. It is not clear which of them he means.',
        boss: '“The *customer!*” says Grimsby. “Always! Sign there!”',
        before: '“Delighted with him!” says Grimsby. “Wrote us a lovely letter! From the *hospital!*”',
        gain: '“I’ll throw in a saddle!” says Grimsby. “It’s more of a *rug!*”',
        others: '“You, me and him!” says Grimsby. “And anybody who looked *up*, Tuesday!”',
        rules: '“No refunds, no exchanges!” says Grimsby. “And no looking *under* him!”',
      },
      says: {
        speech: ['“I hear you,” says Grimsby, “and I’d like to hear you over *here*, by the contract.”'],
      },
    },
  ],
  functions: {
    mode: 'default-on',
    dice: 'default-on',
    stats: [
      {
        name: 'Goodwill',
        type: 'number',
        min: 0,
        max: 20,
        defaultValue: '10',
        description: 'What the village thinks of you and your horse.',
        bar: true,
        barColor: '#7AC86A',
      },
    ],
  },
  storyContent: {
    air: [
      'A goose looks at the dragon. The dragon looks at his feet.',
      'A small cloud of smoke goes by, apologising.',
      'Somebody’s cow has fainted again.',
      'Bunting flaps. It says PLATT’S: YOU’LL BE BACK.',
    ],
    finds: [
      'There is a price tag behind his left ear. It says *FREE TO A GOOD HOME*, and it is in Brisket’s own writing.',
      'The dent has a shape. It is the shape of a kettle, thrown from above, by an expert.',
    ],
    things: {
      'wing|wings|tail|scale|scales|flank|pat|stroke|touch':
        'You pat the nearest bit. It is warm, like a wall with the sun on it, and some way off, at the other end, something thumps on the ground and knocks over a shed.',
      'teeth|mouth|claws|claw':
        '“They’re mostly for show,” says Brisket, with his hand in front of them. “I have soup.”',
      'fire|smoke|flame':
        'You hold out your hands to it. It is a very small fire, and it is trying to look like a candle.',
      'horse|pony': 'There is a pony on the sign. You ask about it. “That’s the *sign*,” says Grimsby Platt.',
      'egg|eggs|gold|treasure|hoard|money|crowns':
        'He does have a hoard. It is under a tarpaulin. It is eleven library books, and he has been worrying about them since the old queen died.',
      'contract|receipt|sign|guarantee|paper|papers':
        'You read the small print. You read the smaller print. Under that there is a drawing of a goose, and an arrow, and the word *NO*.',
      'book|books|read|library|story':
        'He has the book open between two claws, like a person holding a butterfly. “It’s got a *map*,” says Brisket.',
      'griffin|beast|beasts|cage': 'The griffin looks you up and down. “*Hm*,” says the griffin.',
      'eat|food|hungry|soup|drink':
        'You share your lunch. It is a cheese sandwich. He eats it in forty-one bites, so as not to seem greedy.',
      'fly|ride|climb on|saddle':
        'You climb up. It is like sitting on a nervous hill. “Are we high?” says Brisket, with his eyes shut. He has not stood up yet.',
    },
    stock: {
      closing: [
        'He tries to take up less of the view.',
        'Something falls off him. You both pretend that it was already there.',
        'A goose goes by on the other side of the road. It has seen you. It is telling the others.',
        'The guarantee has another four minutes to run.',
        '“No rush,” says Grimsby Platt, looking at the road, and sweating.',
        'There is a smell of singed hedge.',
        'It is still not a pony.',
        'He has begun to hum. Two streets away the windows have joined in.',
        'You count your crowns. You had forty. You still have them. It is *that* which worries you.',
        'The vicar has come out to look, and gone in again to lie down.',
      ],
    },
    moments: {
      given: ['“For *keeps*?” says {who}.', '{Who} holds it as one holds an egg. Several people hold their breath.'],
      held: ['{Who} goes quite still, so as not to spoil it.', 'Some way off a shed falls over, from pure feeling.'],
      hurt: [
        '“Sorry,” says {who}. It is a moment before you both work out whose turn that was.',
        'Eleven geese look at one another. They had thought that it was only them.',
      ],
      taken: [
        'It is slightly singed. Most things are, within forty feet.',
        'It still has the price on. Somebody has crossed it out, and put a smaller one.',
      ],
      broken: [
        'For once it was not the dragon. He looks as if he would like that in writing.',
        'A small crowd comes to see what it was. They have brought chairs.',
      ],
      made: [
        '“It’s *lovely*,” says {who}, and takes care not to breathe on it.',
        'It is still there when you step back. Round here people notice a thing like that.',
      ],
      eaten: [
        'It is hot. Everything is hot, if one has it next to him.',
        'You save the last bit. Forty feet of somebody has been very carefully not asking.',
      ],
      gone: ['“Mind the hedgehogs,” says {who}.', 'The road was made for smaller parties. It does its best.'],
      rested: [
        'It is like sitting next to a bread oven that does not want to be any trouble.',
        'Nobody says anything. Somebody’s tail thumps, once, and is sat on.',
      ],
      left: [
        'At the end of the lane you look back. Somebody forty feet long is trying to look like somebody who happened to be going the same way. You go back with him.',
        'At the crossroads eleven geese are standing in a row. They look at you as one looks at a person who has left a friend behind. You turn round.',
      ],
      needed: [
        '“That’s under guarantee,” says {who}. “It’s the only thing in the county that *is*.”',
        'A very large claw is put down on it, extremely gently.',
      ],
      kind: [
        '{Who} turns round, to see who that was for, and knocks something over.',
        '“Nobody’s ever said that to me before *lunch*,” says {who}.',
      ],
      rude: ['“I expect that I was in the way,” says {who}.', 'A long way off the griffin is heard to say “*Hm*.”'],
      refused: [
        '“I don’t mind a no,” says {who}. “I’ve had one from a *bishop*.”',
        '“No,” says {who}, to get it right, and writes it down. The paper catches fire. “I’ll remember it,” says {who}.',
      ],
      told: [
        '{Who} thinks about that with great care, and nothing catches fire.',
        '{Who} listens so hard that the washing on the line leans over.',
      ],
    },
    recap:
      'You went to Grimsby Platt for a pony, and came away with Brisket, a dragon who is afraid of heights, fire and geese.',
    others: [
      {
        name: 'The griffin',
        alias: 'griffin',
        does: ['The griffin turns a page of somebody’s newspaper.'],
        knows: {
          'sold|four times|home|buy|price': '“*Hm*,” says the griffin. It is a hm with a good many homecomings in it.',
        },
        asked: { who: '“*Hm*,” says the griffin.', well: '“*Hm*,” says the griffin, a shade more warmly.' },
      },
    ],
    acts: [
      [
        {
          name: 'home',
          on: 'village|home|plough|field|walk|buy|take him|deal|yes|ok|come|free',
          recap: 'You walked Brisket home, and Old Mrs Tull asked whether he could plough.',
          with: ['brisket'],
          text: 'You walk him home. It takes four hours, because he will step over the hedgehogs.\n\nThe whole village has come out to see the new pony.\n\nNobody says anything. Then Old Mrs Tull, who is blind as a loaf, pats him on the ankle. “He’s a *big* lad,” she says. “Does he plough?”',
          things: {
            'hedgehog|hedgehogs|step|walk':
              '“They were *here* first,” says Brisket. He has a hedgehog on his foot, and does not like to move.',
            'loop|fly|trick|show them|fire':
              'Brisket looks up at the sky, and down at his feet. He does a small hop. The pub moves nine inches to the left. “*Ta-dah*,” says Brisket, very quietly.',
            'tull|village|people|pony|plough':
              '“What’s his *name*?” says Old Mrs Tull. Somebody tells her. “I had an uncle Brisket,” says Mrs Tull. “He was no good with geese either.”',
          },
          ask: [
            {
              do: 'Say that he does.',
              on: 'yes|he does|he ploughs|he can plough|of course he does|sure he does|plough the field|try ploughing|let him try|give him the plough|have a go brisket|he’s very strong|he’s good at it|best plough horse|he’ll learn|show them brisket',
              so: 'He ploughs the top field in one go, by falling down it.',
              roll: {
                for: 'Straight furrows',
                dc: 11,
                win: 'It is, by an absolute miracle, the straightest furrow in the county. The vicar weeps. Brisket bows, and ploughs the vicarage.',
                lose: 'It goes through the top field, the bottom field, the duck pond and the harvest supper. “It’s *deep*, though,” says Mrs Tull fairly, from inside it. Nobody in this village is going to believe, after this, that he is a piano.',
                closes: ['piano'],
                winChange: { why: 'Straight furrows', stats: { Goodwill: 2 } },
                loseChange: { why: 'The harvest supper', stats: { Goodwill: -2 } },
              },
            },
            {
              do: 'Say that he reads.',
              on: 'he reads|he can read|reads books|likes books|read to them|read to the children|read us a story|story time|tell them a story|no but he reads|get his book out|read your book|he’d rather read|he’s a librarian|he’s good with books',
              so: 'There is a hush. Nobody in the village can. By nightfall there are thirty children lying along his tail, and he is doing all the voices.',
              change: { why: 'Story time', stats: { Goodwill: 3 } },
            },
          ],
          otherwise:
            'In the end somebody ties a ribbon round his ankle, so that the thing is settled, and they all go in to supper.',
          others: [
            {
              name: 'Mrs Tull',
              called: 'Mrs Tull',
              alias: 'tull|old lady|lady|madam',
              does: ['Mrs Tull pats whatever is nearest. It is still ankle.'],
              knows: {
                'dragon|not a pony|isn’t a pony|blind|pony|horse':
                  '“I know what he *is*,” says Mrs Tull. “I’m blind. I’m not daft.” She pats the ankle again.',
                'geese|goose': '“They’ll have heard,” says Mrs Tull. “They’ve got a *system*.”',
              },
              asked: {
                who: '“Tull,” says Mrs Tull. “Third cottage. You’ll know it. He’s standing in it.”',
                well: '“I can’t complain,” says Mrs Tull. “I can’t see what *about*.”',
                want: '“The top field done,” says Mrs Tull, “and somebody to talk to while it’s doing.”',
              },
            },
          ],
        },
        {
          name: 'geese',
          after: ['home'],
          on: 'goose|geese|church|afraid|birds|walk|noise',
          recap: 'Eleven geese came for Brisket, and he hid on top of the church.',
          text: 'The geese have heard.\n\nThere are eleven of them, and they come down the lane in a line, like the law. Brisket goes the colour of lettuce.\n\n“It’s all right,” he tells you, from on top of the church. “I’ve just remembered I like heights.”',
          things: {
            'goose|geese|shoo|fight|chase':
              'You clap your hands. The geese stop. The first of them looks at your hands. You put them in your pockets.',
            'come down|church|steeple|jump|all right':
              '“I can see your *house* from here,” calls Brisket. “It’s got a nice roof. I’m ever so sorry about your roof.”',
          },
        },
      ],
      [
        {
          name: 'bonnet',
          on: 'friday|secret|witch|pub|owner|lady|hiding|drink|night|who',
          recap: 'A small old lady with a kettle came to the pub, looking for a dragon.',
          with: ['brisket'],
          guest: {
            name: 'The old lady',
            called: 'the old lady',
            alias: 'old lady|witch|lady|woman|mother',
            does: [
              'The old lady puts down her bag. The bag sits.',
              'The old lady looks at the tablecloth. The tablecloth holds its breath.',
            ],
            knows: {
              'kettle|bag|carpet bag':
                '“That’s for throwing,” says the old lady. She looks into the bag. “I’ve brought it to *not* throw.”',
              'tablecloth|piano|corner|thing in the corner': '“Lovely piano,” says the old lady. “Is it *crying*?”',
              'dragon|brisket|green|him':
                '“He’ll be hungry,” says the old lady. “He forgets. He gets to a good bit, and forgets.”',
            },
            asked: {
              who: '“Nobody,” says the old lady. Every candle in the pub leans over to look at her. “Just somebody’s *mother*.”',
              age: '“Old enough to know better,” says the old lady. She looks at the kettle. “I *did* know better.”',
              well: '“My feet hurt,” says the old lady. “I walked. He doesn’t like it when I fly.”',
              want: '“To say something,” says the old lady. “It’s quite a short word. I’ve come nine counties with it.”',
              family: '“One boy,” says the old lady. She holds her hand up, and goes on holding it up.',
            },
            says: {
              speech: ['“Is that so?” says the old lady. In the corner the tablecloth gives a sob.'],
            },
          },
          text: 'On Thursday night a small old lady in a black bonnet comes up the lane with a carpet bag. She has a kettle in it.\n\n“I’m looking for a *dragon*,” she says to the pub. “Green. Nervous. About so high.” And she holds up her hand, and goes on holding it up, and it keeps on going.\n\nEverybody in the pub looks very hard at the thing in the corner with a tablecloth over it.',
          ask: [
            {
              name: 'piano',
              do: 'Tell her that it is the piano.',
              on: 'piano|it’s a piano|just a piano|play the piano|furniture|it’s a sofa|it’s a table|no dragon here|no dragons|never seen a dragon|haven’t seen a dragon|what dragon|lie to her|nobody here|hide brisket|cover for him',
              so: '“Is it,” says the witch. “Play it, then.” You sit down. You put your hands on something warm and scaly. From under the cloth, in a trembling tenor, comes *Greensleeves*.',
            },
            {
              do: 'Ask her what she wants him for.',
              on: 'what do you want him for|why are you looking|looking for him|why do you want him|what do you want with him|what has he done|is he in trouble|who’s asking|are you his owner|why do you need a dragon|going to hurt him|what for|why a dragon',
              so: 'Her chin wobbles. You had been ready for anything but that. “He went without his *scarf*,” says the witch.',
            },
          ],
          otherwise:
            'The thing in the corner hiccups. Everybody in the pub hiccups, out of loyalty. The old lady puts down her bag, and sits down to wait.',
        },
        {
          name: 'mum',
          after: ['bonnet'],
          on: 'mother|mum|why|truth|secret|kettle|talk',
          recap: 'The witch was Brisket’s mother: she had found him in an egg cup, and thrown a kettle.',
          text: 'So that is the secret. She is his mum.\n\n“Adopted,” says Brisket, through the tablecloth.\n\n“I found him in an egg cup,” says the witch. “I wanted him to go into *sieges*. There’s money in it. He said he wanted to work with books, and I threw a kettle. I never meant to *hit*.”',
          things: {
            'kettle|hit|hurt|sorry|where':
              '“It was *empty*,” says the witch. Under the tablecloth something very large feels for a dent.',
            'egg|egg cup|adopted|baby':
              '“He used to sleep in my slipper,” says the witch. “I’ve still got it. It’s got a *burn*.”',
          },
          others: [witch],
        },
      ],
      [
        {
          on: 'friday|sorry|mother|witch|friends|help|receipt',
          recap:
            'On Friday Brisket and his mother each waited for the other to be sorry first, and you had the receipt.',
          with: ['brisket', 'grimsby'],
          text: 'It is Friday. They are standing at either end of the lane, forty feet of dragon and four foot ten of witch, each waiting for the other to be sorry first. The village is behind the wall, with sandwiches.\n\nGrimsby Platt coughs. “Technically,” he says, “he’s yours, {{user}}. You’ve got the receipt.”',
          things: {
            'sorry|say sorry|first|talk|go on':
              '“I’m—” says Brisket. “I—” says the witch. They both stop, to let the other one go first. The village groans.',
            'receipt|grimsby|mine|own':
              'It says *ONE (1) BEAST, AS SEEN*. On the back, very small, somebody has written, *He likes being read to. G. P.*',
            'sandwich|village|watch':
              'Somebody passes you half a sandwich. It is egg. “We think she’s going to *cry*,” they whisper.',
          },
          ask: [
            {
              do: 'Open a library, with both of them in it.',
              on: 'library|open a library|start a library|books|lend books|keep both of them|a job for both|make him the librarian|village librarian|reading room|bookshop|she can be the librarian|build shelves|keep them both|shelves|place for his books|place for books|build a place for books|she can keep people quiet|keep people quiet|lend them out|work with books|books need a home|run a bookshop|bookshop to run|give them a bookshop|run it together',
              so: '“We’ll need somewhere dry,” you say, “and somebody to keep it quiet.” They both look at the witch.',
              ending: 0,
            },
            {
              do: 'Give Brisket the receipt.',
              on: 'give him the receipt|give brisket the receipt|receipt|he’s free|set him free|free him|let him go|owns himself|his own|belongs to himself|not mine|nobody owns him|let him decide|his choice|sign him over|you’re free|belong to himself|belong to anybody but himself|doesn’t belong to anybody|belongs to nobody|this paper is yours|hand over the paper|give him the paper|give the paper to the dragon|paper to the dragon|nobody’s property|own master|keep this paper|his papers|have his papers|dragon is free|give him his papers',
              so: 'He holds it between two claws, like a pressed flower. *Sold to: himself.*',
              ending: 1,
            },
          ],
          others: [witch],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'SHHHH',
        text: 'It is the only lending library in the kingdom with central heating. Fines are collected by geese. And if you are ever late with a book, a little old lady in a bonnet will turn up at your bedside with a kettle, and *wait*.',
        epilogue: 'You never did get a pony.',
      },
      {
        type: 'happy',
        title: 'One Careful Owner',
        text: 'He flies. He does it with his eyes shut, screaming, in a scarf. He goes once round the church and lands on Grimsby.\n\n“I OWN a DRAGON,” says Brisket, to everybody, over and over. “It’s ME.”',
        epilogue: 'He comes for supper on Sundays. He brings his own table.',
      },
    ],
  },
};
