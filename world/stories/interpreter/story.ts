/*
 * Holds one complete interactive story as a single object literal, with no logic of its own, so
 * its effect depends on the code that reads it. The cast and the shared replies sit beside three
 * acts of scenes, and the scenes point back to them by plain strings and numbers: a cast key,
 * another scene's name, a position in the list of endings. Story progress runs from the recess
 * offer, through the night visit and the sister's call, to the ten o'clock meeting, where each
 * listed choice carries an ending number. The import is type-only, so it is erased on compilation
 * and loads nothing at run time.
 */
import type { Story } from '../../story';

/**
 * The Story annotation checks the object's shape, but cross-references need matching by hand. An
 * ending number is a zero-based position in endings: the choice “Say: hostage.” has 2, and
 * endings[2] is “Nine Days”, so inserting or reordering endings means renumbering the choices.
 * Strings in with repeat a cast key, such as tomas, not the displayed name Brandt; strings in
 * after repeat a scene's name, so renaming recess means changing salt too. Bars separate
 * alternative phrases inside one string. Moment lines use {Who} where the name opens a sentence
 * and {who} elsewhere, so keep that capital when rewording.
 */
export const interpreterStory: Story = {
  slug: 'interpreter',
  by: 'inkwell',
  category: 'thriller',
  alsoIn: ['drama', 'betrayal', 'psychological'],
  title: 'The Interpreter’s Mistake',
  summary:
    'Two generals. One table. Every word between them goes through you. An hour ago somebody offered you a great deal for a single wrong one.',
  plot: 'The war has stopped for nine days so that it can be ended. You are the only person in the room who understands everyone in it.\n\nThere is a word in the northern language that means both *hostage* and *guest*. Tomorrow at ten the General will say it. Your handler would like you to choose.',
  opening: [
    'Room 12. No clock. The water has been tested; you watched them do it.\n\nColonel Ruhl reads the article aloud. You say it after her, in the other language, half a second behind, like a shadow with opinions.\n\nAcross the table they wait for you. They always look at you, not at her. It is the first thing you learn: nobody trusts the voice, but they watch its *mouth*.\n\nYou reach for your glass. There is a paper mat under it. It has a number on it, with six noughts, and one word.\n\nThe word is *guest*. It has been crossed out.',
  ],
  tags: ['Espionage', 'Political', 'Moral Choice', 'Tense', 'Language'],
  rating: 'm17',
  age: 38,
  fame: 63,
  cast: [
    {
      key: 'adaeze',
      name: 'Colonel Adaeze Ruhl',
      alias: 'colonel|adaeze',
      called: 'Ruhl',
      summary: 'Negotiator. Has buried a son on each side.',
      about:
        'Forty-nine, cropped hair, uniform without one ribbon. She says less than she knows. She learned the enemy’s language in a cell, and has told no one.',
      voice: 'flint',
      page: {
        meet: 'Across the table sits a colonel without one ribbon on her chest, squaring a sheet of paper that is already square. For nine days you have said “I” on her behalf. You know how she breathes before a lie. You have not heard one yet.\n\nShe has buried a son on each side of this war. She learned the enemy’s language in a cell, and has told no one; so she knows precisely what you will do to her next sentence.',
        wants: 'a dull autumn. She wants to complain about leaves.',
        but: 'she would sooner lose an argument than let anybody see what it is about.',
        sounds: 'a door that is shut quietly, and stays shut.',
        says: 'Translate exactly what I said. I will know.',
      },
      outfits: {
        parade: 'The parade uniform, with everything on it. She wore it once. It was for the boys.',
        october: 'An old jumper, for the autumn that she means to have. It is still in the drawer.',
      },
      does: [
        'Ruhl squares the papers. They were square.',
        'Ruhl does not look at the door. It takes her some effort.',
        'Ruhl drinks exactly a third of the glass.',
      ],
      knows: {
        'who put|who left|who wrote|whose number|who&mat|who&number':
          '“The glasses are set out at eight,” says Ruhl, “by a man with very good shoes.”',
        'water&safe|water&poison|is it safe|poisoned':
          '“I drank first,” says Ruhl. “I thought that somebody ought to.”',
        'noughts|number|mat|bribe|money|offer':
          '“I have a mat of my own,” says Ruhl, without moving her lips. “Mine has one nought fewer. I was hurt.”',
        'guest|hostage|word|crossed out':
          '“It’s one word, in the north,” says Ruhl. “They say that you can tell which is meant by the *soup*.”',
        'language|understand|speak|word|northern':
          'She checks the corridor. Then she says, in perfect northern, with a prison accent: “*I’ve been listening to you for six days. You’re very good. On Tuesday you made him kinder than he was.*”',
        'son|sons|family|lost': '“One in each uniform,” says Ruhl. “They’d have been on opposite banks. I have a map.”',
        'trust|handler|tomas|brandt':
          '“Mr Brandt has never told me a lie,” says Ruhl. “I counted his truths. There were three.”',
      },
      asked: {
        who: '“Ruhl. Colonel.” She straightens a pencil. “You have been saying *I* on my behalf for nine days. I’d have thought that you would know by now.”',
        here: '“Two tired countries are trying to stop,” says Ruhl. “Neither can be seen to stop first. So it must happen in the half-second while you are breathing in.”',
        plan: '“I speak. You speak. Nobody shoots,” says Ruhl. “I grant you it’s thin. The last one had maps.”',
        truth:
          'She answers in her own language, quickly, and low. It is a proverb. It means either *the well is dry* or *ask me when we are alone*.',
        why: '“Two sons,” says Ruhl. She holds her hand out over the carpet, flat, at one height; and then at another; and then she puts it in her pocket.',
        unless: '“They’ll find another voice by lunch,” says Ruhl. “A worse one. With a cousin in steel.”',
        fear: '“Drink some water. Slowly,” says Ruhl. “They’ll think that you are choosing a word.” She drinks too. You see that she has been choosing words all morning.',
        rest: '“Recess,” says Ruhl to the room. “I have a *cramp*.” She has no cramp. She has two squares of chocolate, in foil, and slides one of them across to you under the agenda.',
        love: '“I shall need that in writing,” says Ruhl. “In both languages.” The corner of her mouth has broken the ceasefire.',
        age: '“Forty-nine,” says Ruhl. “Each side has a file. They disagree by a year. I was in a cellar for the birthday.”',
        well: '“I am rested,” says Ruhl. She was given that sentence. Then she takes off her reading glasses, and lets you see how far that is from true.',
        want: '“A dull autumn,” says Ruhl. “I want to be bored in October. I want to complain about *leaves*.”',
        family:
          '“Two sons,” says Ruhl. She squares the sheet of paper in front of her. It takes a long time to be square.',
        me: '“You drop your voice before a lie,” says Ruhl. “Not yours. *Theirs*. I’ve been steering by it for a week.”',
        know: '“Both sides have told me so,” says Ruhl. “So it is either true, or *expensive*.”',
        boss: '“There are two delegations, four flags and a man who brings the water,” says Ruhl. “Nothing begins until the *water’s* here.”',
        worst: '“That we understand each other perfectly,” says Ruhl, “and *go on*.”',
        before: '“He coughed,” says Ruhl. “At a comma. It cost us a *bridge*.”',
        gain: '“An autumn with nothing in it but leaves,” says Ruhl. “You’re too young to know what that’s *worth*. I hope.”',
        others:
          '“In this building?” says Ruhl. “Whoever is paid to. And the *flowers*.” She moves the vase a little further off.',
        came: '“By way of a cell,” says Ruhl. “It had a very good view of the *grammar*.”',
        rules:
          '“Nobody stands first. Nobody sits last,” says Ruhl. “We have been doing it for nine days in a sort of *crouch*.”',
        stuck: '“We tried that,” says Ruhl. “It’s called *the war*.”',
        mind: '“That it’s a good table,” says Ruhl. “Oak. Somebody will want it for *firewood*, if I’m rude.”',
        noise: '“The radiator,” says Ruhl. She bends down to it. “Good evening,” says Ruhl. It *stops*.',
        dread: '“A full stop,” says Ruhl, “in the wrong place.”',
      },
      says: {
        refuse: ['“Say that again,” says Ruhl. “I don’t get to hear it often. They *translate* it.”'],
        kind: ['“Off the record,” says Ruhl. And then can think of nothing to put there.'],
        threat: ['Two men by the wall unbutton their jackets. Ruhl lifts one finger. They button them.'],
        speech: ['She lets it stand. In this room that is a concession.'],
      },
    },
    {
      key: 'tomas',
      name: 'Tomas Brandt',
      alias: 'handler',
      called: 'Brandt',
      summary: 'Your handler. Always has a pen you can keep.',
      about: 'Fifty, pale, a good coat. He recruited you at a funeral. It was a very considerate approach.',
      voice: 'undertow',
      page: {
        meet: 'He recruited you at your father’s funeral. He brought the good umbrella. He has never raised his voice, or his hand, or a subject that you weren’t already thinking about; and you still have his pen.',
        wants: 'one syllable’s worth of help.',
        but: 'he is truly fond of you, and it has never once changed what he did next.',
        sounds: 'an expensive pen, uncapped.',
      },
      does: [
        'Brandt offers you a mint. He has never been seen to eat one.',
        'Brandt looks at his watch, and then at yours.',
      ],
      knows: {
        'who do you work for|working for|your principals|who&paying':
          '“People who like a thing to go on,” says Brandt. “They aren’t unkind. They’ve simply bought *ahead*.”',
        'how much|how many noughts|price':
          '“Count them,” says Brandt. “Then count them again at home. People find it very restful.”',
        'word|guest|hostage|why|want|money':
          '“Nobody dies of a word,” says Brandt. “They’ll walk out. There’ll be another nine days. My principals make nine days’ worth of things.”',
        'family|sister|my sister|threat|or else':
          '“Your sister has a lovely view,” says Brandt. “I mean that. I was standing in it.”',
      },
      asked: {
        who: '“Brandt,” says Brandt. “We met at your father’s funeral. I brought the good umbrella.”',
        well: '“Very well,” says Brandt. “You look tired. We do worry.”',
        want: '“One syllable’s worth of help,” says Brandt. “And for you to keep the pen.”',
      },
      says: {
        speech: ['“Of course,” says Brandt. He has a way of agreeing with you that closes a door.'],
        refuse: ['“I’ll put you down as *thinking*,” says Brandt.'],
      },
    },
  ],
  storyContent: {
    air: [
      'In the corridor a trolley goes by. One wheel ticks.',
      'The lights hum at a pitch that you can name.',
      'There are eleven people in the room. Ten of them are breathing.',
      'Outside, it is a beautiful day. Nobody has mentioned it.',
      'A pen clicks. Clicks.',
    ],
    finds: [
      'The microphone on the table is dead. The one in the sugar bowl is not.',
      'On the underside of your chair, scratched with a key, in the northern script: *THEY ASKED ME TOO. I SAID YES. L.*',
    ],
    things: {
      'water|glass|drink': 'You drink. Eleven people watch you swallow. One of them makes a note.',
      'mat|number|money|paper':
        'You turn the mat over. There is a second number on the back. It is smaller, and it is your sister’s address.',
      'door|corridor|leave|outside|window':
        'There is a man outside the door. There is a man outside the window as well. It is the fourth floor, and he is very good about it.',
      'pen|write|notes|dictionary|book':
        'You look it up. *Guest: see Hostage.* You look that up. Somebody has cut the page out with a ruler.',
      'phone|call|sister|police':
        'You pick it up. There is no tone, only a room, and somebody in it turning over a page.',
      'general|envoy|table':
        'The General is peeling an orange, all in one piece. He has done it at every session. You have begun to wonder what he says with it.',
      'microphone|headphones|voice|mouth|throat': 'You clear your throat. Two pens stop.',
      'coffee|food|eat|salt|soup|dinner':
        'The soup is very good. Nobody begins until the man opposite has begun. He is waiting for you.',
    },
    stock: {
      closing: [
        'The wheel on the trolley ticks past, and back.',
        'Nobody has looked at the clock, because there is none; everyone has looked at the place.',
        'A pen clicks. It has clicked eleven times since you sat down.',
        'You translate a silence. It comes out slightly longer.',
        'Someone has moved your chair by the width of a hand.',
        'There are two words for *nearly*, up there. Neither of them is safe.',
        'Ruhl folds her napkin. It means something. You wish you knew in which language.',
        'Nine days; less an afternoon.',
        'Your own reflection is half a second late.',
      ],
    },
    moments: {
      given: [
        '{Who} turns it over, from habit, to see whether there is a number on the back.',
        '“Is there a form for this?” says {who}. There is not. {Who} keeps it all the same.',
      ],
      held: ['For half a second nobody has to translate anything.', 'You can tell that {who} has not slept either.'],
      hurt: [
        '“That was understood,” says {who}, “in every language in the building.”',
        'In the corridor the trolley stops. It is some time before the wheel ticks again.',
      ],
      taken: [
        'It has been put down by somebody careful, and wiped.',
        'Somewhere a pen makes a note of it. You would know the handwriting.',
      ],
      broken: [
        '“It will be in the minutes,” says {who}, “as *a sound*.”',
        'All through the building people stop talking, and begin again about something else.',
      ],
      made: [
        'It is done, and it is just as done as it looks. You had forgotten that there were such things.',
        '“That’s been done more carefully than the treaty,” says {who}.',
      ],
      eaten: [
        'It has been tested. You can taste that it has been tested.',
        'For as long as your mouth is full, you cannot be asked to speak for anybody.',
      ],
      gone: [
        'The carpet takes your steps, and gives none of them back.',
        'You find that you walk as you speak: half a second behind, and leaving no trace.',
      ],
      rested: [
        'You are silent in two languages. They are quite different silences.',
        'The lights hum. Nobody fires at anybody. That is what it sounds like.',
      ],
      left: [
        'You get as far as the cloakroom. The man there has your coat ready, and beside it your other coat, which you had left at home. You go back up.',
        'On the steps a woman asks you the way in the northern language, and cries when you answer in it. You tell her which tram. Then you go back in.',
      ],
      needed: [
        '“I should keep that,” says {who}, quietly. “They’ll ask for it. You’ll want to be the one who has it.”',
        'You think of having to explain it afterwards, in two languages. You leave it as it is.',
      ],
      kind: [
        '{Who} looks up at the ceiling, where the microphone is, and answers all the same. “Thank you,” says {who}.',
        '“I’ve waited nine days,” says {who}, “for a sentence without a footnote.”',
      ],
      rude: [
        '“I’ll take that as said for the delegation,” says {who}. It is a way of letting you have it back.',
        '{Who} waits for half a second, as you always do; and then does not pass it on.',
      ],
      refused: [
        '“No,” says {who}. “It’s nearly the same in both languages. I’ve always been grateful for that.”',
        '{Who} looks to see whether it is only a tactic. It is not. “All right,” says {who}.',
      ],
      told: [
        '{Who} watches your mouth while you say it, and then, for once, your eyes.',
        '“Thank you for telling me,” says {who}, “and not the *table*.”',
      ],
    },
    recap: 'At the peace talks you interpret for Colonel Ruhl, and Brandt has offered you money for one word.',
    others: [
      {
        name: 'The General',
        called: 'the General',
        alias: 'general|old man|sir',
        knows: {},
        asked: {
          who: '“*General*,” says the General, in the northern language, and waits for you to translate it. It is the same word.',
          well: 'The General breaks his orange in two, and looks from one half to the other.',
        },
      },
    ],
    acts: [
      [
        {
          name: 'recess',
          on: 'mat|number|brandt|offer|money|who|break|recess|word|guest|drink|look',
          recap: 'Brandt asked you to say *hostage* when the General says the word that also means *guest*.',
          with: ['tomas'],
          text: 'Recess. Men’s room, third floor. Brandt is washing his hands. He goes on washing them.\n\n“At ten the General will offer to keep her envoy,” he says, to the mirror. “As a guest. You’ll have a touch of dry throat. You’ll say the other one. It’s in the *dictionary*. Nobody can ever prove a dictionary.”',
          things: {
            'mirror|hands|washing|soap':
              'He has very clean hands. He looks at them as one looks at somebody who has let one down, but who is family.',
            'refuse|no|no deal|tell everyone|report':
              '“Do,” says Brandt kindly. “You’d have to say it in *some* language. And then, you see, it would be only a translation.”',
            'sister|family|threat|hurt':
              '“Nobody’s hurting anybody,” says Brandt. “That’s the whole beauty of a *noun*.”',
          },
          ask: [
            {
              do: 'Take the number.',
              on: 'take number|take money|take the mat|take it|take the deal|take the bribe|accept|accept the offer|deal|i’ll do it|i’ll say it|i agree|yes|play along|pocket it|in my pocket|shake his hand|shake on it|count me in|i need the money',
              so: 'You fold it once, and put it in your shoe. “There,” says Brandt. He dries each finger separately. “Now you’re nervous. Nervous is natural.”',
            },
            {
              do: 'Ask what happened to the last interpreter.',
              on: 'last interpreter|what happened to the last|who did this before me|who was here before me|where is the last one|previous interpreter|other interpreter|who is lena|what happened to lena|did the last one say yes|who else have you asked|did you ask somebody else|how many have you asked|did she take the money|what happens to people who say no',
              so: '“Lena?” says Brandt. “She lost her voice.” He turns off the tap. He is really very sorry about it.',
            },
          ],
          otherwise:
            'Brandt dries his hands. “Think about it,” he says. He leaves the number on the edge of the basin, where the water will not get at it.',
        },
        {
          name: 'salt',
          after: ['recess'],
          on: 'ruhl|colonel|tell|warn|dinner|eat|salt|truth|help',
          recap: 'At dinner you warned Colonel Ruhl, and she answered you by way of the soup.',
          with: ['adaeze'],
          text: 'You pass the Colonel the salt at dinner. You say, not moving your lips, in a language that she is not supposed to have: *they want you to walk out.*\n\nShe salts her soup.\n\n“It needs something,” says Colonel Ruhl to the table at large. “Don’t you think? *Time*, perhaps.”',
          things: {
            'soup|taste|pepper|salt':
              'It is cabbage. Both delegations are eating it with every sign of pleasure. It is the first thing that they have agreed on since Monday.',
            'time|understand|look at her':
              'She does not look at you again. But at the end of the meal there are two grains of salt on the cloth by your plate, side by side, and a gap, and then another.',
          },
        },
      ],
      [
        {
          name: 'boy',
          on: 'night|sleep|knock|open|other|interpreter|who',
          recap:
            'The General’s interpreter, a boy of nineteen, came to you: both sides had been paid to be misunderstood.',
          with: [],
          guest: {
            name: 'The boy',
            called: 'the boy',
            alias: 'boy|interpreter|him',
            does: [
              'The boy holds his head back, and looks at your ceiling, and bleeds quite politely.',
              'The boy pulls the sleeves of his cardigan down over his hands.',
            ],
            knows: {
              'nose|blood|hurt|hit|who did':
                '“The door,” says the boy. “They said that I should say *the door*. It is the same word, in both languages.”',
              'offer|money|word|guest|hostage|both':
                '“To me they offered a flat,” says the boy. “With a balcony. I looked it up. It’s in the *river*.”',
            },
            asked: {
              who: '“I am the other one,” says the boy. “When you breathe in, I am the one who breathes out.”',
              age: '“Nineteen,” says the boy. “I said on the form that I was thirty. They said, *in which language?*”',
              well: '“I think that I am very frightened,” says the boy. “I don’t know. I’ve only ever said it for other people.”',
              want: '“To mistranslate a *menu*,” says the boy. “I want that to be the worst thing that I do.”',
              family: '“A grandmother,” says the boy. “She speaks neither. She just *shouts*.”',
            },
            says: {
              speech: [
                'The boy says it over to himself in the other language. “Yes,” says the boy. “It’s still true there.”',
              ],
            },
          },
          text: 'Two in the morning. A knock: not the door, the wall.\n\nThe General’s own interpreter is nineteen. He has a cardigan, and a bloody nose. “They have offered me the other word,” he says. “To say *guest*, when she means *hostage*. Both sides. Both *ways*.” He starts to laugh, and cannot stop. “We could just—” says the boy. “You and I. We could just say what they *mean*.”',
          things: {
            'cardigan|nose|handkerchief|water|help':
              'You give him a wet towel. He says *thank you* in one language, and *I’m sorry* in the other, both at the same time. It is the saddest thing that you have ever heard anybody do well.',
            'both words|swap|just say|what they mean':
              '“They’d shoot us,” says the boy. He thinks it over. “They would need somebody to *translate* it.”',
          },
          ask: [
            {
              do: 'Sit down with him, and make a dictionary of your own.',
              on: 'sit|sit down|sit with him|dictionary|make a dictionary|together|do it together|write words|write down words|work together|team up|let’s do it|make a list|make a plan|come in|let him in|i’m in|i agree|trust him|i trust you',
              so: 'You use the back of the hotel menu. By five you have eleven words that cannot be misheard. Number one is *tired*.',
            },
            {
              do: 'Send him away. It could be a test.',
              on: 'send away|send him away|go away|leave|get out|please leave|go back to your room|shut the door|close the door|no|it’s a test|it’s a trap|i don’t trust you|who sent you|not interested|i can’t help you|tell him to go|call security|report him',
              so: 'He nods. He leaves the cardigan. In the morning there is a new interpreter, a man of forty, who does not look at anybody.',
            },
          ],
          otherwise:
            'He goes to sleep in your chair, with his head back. At five he folds your blanket, and thanks you, in two languages, for not having said no.',
        },
        {
          name: 'sister',
          after: ['boy'],
          on: 'sister|phone|call|family|home|threat',
          recap:
            'Your sister rang, and told you in your secret language where she was held, and to do the right thing.',
          with: ['adaeze', 'tomas'],
          isQuiet: true,
          others: [
            {
              name: 'Your sister',
              called: 'your sister',
              alias: 'sister|sis',
              knows: {
                'where|find you|are you safe|where are you':
                  '“By a window,” says your sister. A chair creaks. “I’m to say that I’m by a *lovely* window.”',
              },
              asked: {
                who: '“It’s *me*, stupid,” says your sister.',
                well: '“They’ve been very polite,” says your sister. You can hear her find the place on the page.',
              },
            },
          ],
          text: 'Your sister rings. It is her voice, and she is reading.\n\n“I’m fine. It’s a lovely day. They’ve been very polite.” A breath. And then, fast, in the language you made up when you were six, in the back of your mother’s car: “*Blue door, two men, one’s asleep. Do the right one, stupid.*”',
          things: {
            'blue door|asleep|rescue|police|where':
              'There are eleven blue doors in that street. You painted one of them. You were six, and it was only meant to be the bottom half.',
            'answer|say|tell her|love you':
              'You say that it is nice to hear her voice. You put the stress on *nice*. A long way off, your sister, who knows what it means when you say *nice*, laughs out loud.',
          },
        },
      ],
      [
        {
          on: 'ten|word|general|speak|say|translate|meeting',
          recap: 'At ten the General said the word, and everybody looked at your mouth.',
          with: ['adaeze', 'tomas'],
          others: [
            {
              name: 'The General',
              called: 'the General',
              alias: 'general|old man|sir',
              knows: {
                'mean|did you mean|what do you mean|which':
                  'The General opens his hands on the table. There is half an orange in each of them.',
              },
              asked: {
                who: '“You know my name,” says the General. “You pronounce it better than my own staff.”',
                well: '“I have not slept,” says the General, in your language. It must have taken him all nine days to learn it.',
              },
            },
          ],
          text: 'Ten o’clock.\n\nThe General stands up. He is older than yesterday. He looks at Colonel Ruhl, and he says it: one word, four syllables, with a little catch on the third. It means *hostage*. It means *guest*. You are the only bridge there is.\n\nEverybody looks at your mouth.',
          things: {
            'water|drink|cough|breathe': 'You drink. Nobody else in the room has swallowed for some time.',
            'general|look at him|old|tired':
              'He looks at your mouth like everybody else. Then he looks higher up. He is a tired old man, and he has said something he meant, and he would very much like somebody to have heard it.',
          },
          ask: [
            {
              do: 'Say: guest.',
              on: 'guest|say guest|as a guest|our guest|honoured guest|visitor|he invites her|invited|friend|the kind word|the nice one|the better word|choose peace|as a visitor|a visitor|to be welcome|welcome in his house|welcome guest|invites your envoy|invites her to stay|the friendly way|the friendly word',
              so: 'You say it. You hear a pen stop.',
              ending: 0,
            },
            {
              do: 'Say: “He used a word with two meanings. I think he would like you to choose.”',
              on: 'two meanings|double meaning|both|means both|both words|two words|guest and hostage|hostage and guest|guest or hostage|hostage or guest|either|could mean either|choose|you choose|let them choose|ambiguous|explain the word|say i don’t know which|ask him which he means|truth|tell the truth',
              so: 'An interpreter never says *I*. You hear it go round the table like a dropped plate.',
              ending: 1,
            },
            {
              do: 'Say: hostage.',
              on: 'hostage|say hostage|as a hostage|prisoner|captive|the other word|the wrong word|do what brandt wants|obey brandt|take the money|save my sister|for my sister|dry throat|take your envoy prisoner|a prisoner|keep your man captive|keep her captive|holding her against her will',
              so: 'Your throat, in the event, is perfectly dry.',
              ending: 2,
            },
          ],
        },
      ],
    ],
    endings: [
      {
        type: 'happy',
        title: 'Guest',
        text: 'Ruhl inclines her head. The General sits. Somebody, somewhere, opens a window.\n\nBrandt is not in the corridor. There is a mint on the floor. At four your sister rings from a police station, in a filthy temper, to ask why there was a man asleep in her *bath*.',
        epilogue: 'The envoy stays eleven years. She marries a beekeeper. She sends honey to both armies.',
      },
      {
        type: 'true',
        title: 'I',
        text: 'Nobody breathes. Then Colonel Adaeze Ruhl puts down her pen, and answers him herself, in his own language, in the accent of his own worst prison.\n\n“*I’d prefer it if we were both guests*,” she says. “*I’ve been the other one.*”\n\nThe General covers his face with his hands.',
        epilogue: 'You never work again. The treaty is taught in schools. It has a footnote, and the footnote is you.',
      },
      {
        type: 'tragic',
        title: 'Nine Days',
        text: 'Chairs. Shouting, in two languages, and you go on turning each into the other, because that is what you do, until there is no one left in the room.\n\nOn the table there are two glasses, each a third gone.',
        epilogue: 'It is in the dictionary. Nobody could ever prove it. You have a lovely view.',
      },
    ],
  },
};
