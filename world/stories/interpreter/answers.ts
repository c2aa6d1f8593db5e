/*
 * Supplies canned replies to questions a player may put during the interpreter story, as plain
 * data with no logic of its own. Each entry joins several phrasings of one question with '|' in
 * its key and holds the reply as its value. The replies are split by reach: one table for the tale
 * as a whole, one for each named scene, and one for each of two cast members. The same question
 * can thus be answered differently by moment and by speaker. The tables share no state and don't
 * refer to each other, so matching a question and choosing between tables is left to the code that
 * reads them.
 */
import type { StoryAnswers } from '../../story';

/**
 * Phrasings are lower case, without question marks or articles, as in 'who poured water'; new ones
 * should keep that form. Apostrophes are the curly ’, which also can't end the single-quoted
 * string. Asterisks are ordinary characters marking stressed words. An object compares whole keys,
 * so a phrase listed under two keys leaves two separate entries, and editing one reply doesn't
 * change the other. For example, 'what does general want' gives “What we want” in tale, pruning in
 * scenes.boy and sitting down in scenes.last. In cast, adaeze holds Ruhl's lines and tomas holds
 * Brandt's.
 */
export const interpreterAnswers: StoryAnswers = {
  tale: {
    'who laid mats|who put mats down|who laid out mats|who put mat there':
      '“Somebody from the hotel,” says Ruhl. “He has a *medal* for it.”',
    'who sat here before me|did you see who sat here before|did you see who sat here|who was here before me':
      '“She had a cough,” says Ruhl. “Then she had a *replacement*.”',
    'is there one under everybody’s glass|is there one under everyone’s|are there words under other glasses|does everyone have one':
      'There’s a word under each of them. You can read four from here, upside down. They say *Hotel*.',
    'does colonel know what i think|does she know what i think|do you know what i think':
      '“Half a second after you do,” says Ruhl.',
    'was it crossed out by hand|is it printed|crossed out by hand or printed|guest crossed out by hand':
      'By hand, and twice. The second time was to be *sure*.',
    'is number for me|who number for|for me or you|is it for me':
      '“It was under *your* glass,” says Ruhl. “I looked under mine. I was rather *hurt*.”',
    'who guy by door|who man by door|who is by door|who is he':
      '“That is Mr Brandt,” says Ruhl. “He’s here to see that everybody’s *comfortable*.”',
    'how many of them|how many are there|how many people here': '“Eleven,” says Ruhl, “and ten *breathing*.”',
    'what bridge called|which bridge|name of bridge':
      '“It depends which end you’re standing at,” says Ruhl. “That’s page *one*.”',
    'why are they looking at me|why they look at me|why do they stare':
      '“They can’t hear *me*,” says Ruhl. “They can only hear how you *took* it.”',
    'what are they like|do they like us|do they hate us':
      '“They’re *tired*,” says Ruhl. “It’s the best thing that I’ve seen all week.”',
    'what did general say|what does article say|what did she say':
      'You said it yourself, a moment ago. It was about a *bridge*. You never keep it. It goes through you like tea.',
    'who is my sister|where my sister|do i have sister': 'You rang her on Sunday. It went on ringing.',
    'who is brandt|who is that man|who is man by door':
      '“That is Mr Brandt,” says Ruhl. “He’s here to see that everybody’s *comfortable*.”',
    'am i in danger|are we in danger|is it dangerous':
      '“You’re the only person here who has heard *everything*,” says Ruhl.',
    'who crossed it out|who wrote it|who put mat there':
      'It is pencil, and it was done by somebody right-handed, in a hurry, leaning on a tray.',
    'who across table|who are they|who is on other side':
      '“A general, two ministers, and a man who brings them water,” says Ruhl. “I’d watch the *water*.”',
    'what are they negotiating|what is treaty|what are we negotiating|what is this about':
      '“Who gets the bridge,” says Ruhl, “and who gets to say that they never *wanted* it.”',
    'how long has this gone on|how long talks|how many days':
      '“Nine days,” says Ruhl. “The first four were about the *table*.”',
    'how much is it|how much money|what number':
      'Six noughts. You have never been able to say a number like that without doing the *voice*.',
    'which countries|what countries|which two countries':
      '“The one with the river, and the one that says so,” says Ruhl, without moving her lips.',
    'is that a threat|are you threatening me': '“Heavens, no,” says Brandt. “A threat would have a *verb* in it.”',
    'what if i tell you|should i tell|can i tell you something':
      'Ruhl looks at the sugar bowl, and then at you. “I should wait,” she says, “until the soup.”',
    'can i refuse|can i quit|can i leave':
      '“There’s a door,” says Ruhl. “There’s a man who holds it. He’s never once asked for a *tip*.”',
    'are they watching me|who is watching|why watching my mouth':
      'Eleven people look at your mouth. One of them has begun, very slightly, to move his own.',
    'are we winning|who is winning|is there ceasefire':
      '“It’s quiet,” says Ruhl. “One mustn’t call it anything *else*. It might hear.”',
    'what are they talking about|what article|what is treaty': '“Article nine,” says Ruhl. “Who may fish.”',
    'who is general|who is man with orange|what general called':
      '“He took the bridge, in the second year,” says Ruhl. “He’s never got over what was *on* it.”',
    'what does it say|what number|how much money|how many noughts':
      'Six noughts, and one word. You have never seen so much money look so like a coaster.',
    'who is fighting|what war about|why war|what is war':
      '“A river,” says Ruhl. “Then the bridge over it. Then the people who had burnt the bridge. Nobody has mentioned the river for years.”',
    'how long war|how long has war lasted|when did war start':
      '“Eleven years in April,” says Ruhl. “We have a different April from theirs. We’ve tried to *discuss* it.”',
    'who wrote guest|who crossed out guest|why crossed out':
      '“Somebody who wants you to see that there are two words,” says Ruhl, “and that one of them is in the way.”',
    'who offered money|who is paying|who left mat':
      '“The glasses are set out at eight,” says Ruhl, “by a man with very good shoes.”',
    'how many days|how long talks|how long have we been here': '“Nine days,” says Ruhl. “We have agreed on the soup.”',
    'what time|why no clock|what time is it':
      '“There was a clock,” says Ruhl. “The north said that it was fast. The south said that it was *loaded*.”',
    'who is envoy|who is guest|who would be hostage|which envoy':
      '“A young woman who reads *timetables*, for pleasure,” says Ruhl. “She’s been told that the room has a bath.”',
    'what languages|what language do they speak|which languages':
      '“Northern and southern,” says Ruhl. “They have nine thousand words in common. It’s the other *two* that kill people.”',
    'what happened person before me|who before me|what happened before me|who is lena|who last interpreter|what happened last interpreter|where last interpreter':
      'Somebody has scratched an L on the underside of your chair. Nobody in the building uses her name. They say *your predecessor*, and then look at the carpet.',
    'what happens if i lie|what if i say wrong word|what happens if i refuse':
      '“Then the war has another autumn,” says Ruhl, “and you will have said it very *clearly*.”',
    'where are we|which hotel|what city':
      '“The Hotel Concordia,” says Ruhl. “It’s had eleven owners. It has never changed the *name*. I find that plucky.”',
    'can i trust him|can i trust brandt|is brandt lying':
      '“Mr Brandt has never told me a lie,” says Ruhl. “Watch what he leaves *out*. He leaves it out beautifully.”',
    'is water poisoned|is water safe|who tested water':
      '“I drank first,” says Ruhl. “I thought that somebody ought to.”',
    'what does general want|what do they want': '“What we want,” says Ruhl. “But he’d like to be *asked* for it.”',
    'is that phone number or my price|phone number or price|is it phone number|is that my price':
      '“There’s no code for the *town*,” says Ruhl, into her papers.',
    'who poured water|who served water|who brought water|who could have put it there|who put this here':
      '“Somebody who never asked which of us was *thirsty*,” says Ruhl.',
    'how does colonel look|how does ruhl look today|does colonel look tired|is colonel tired|how is she today':
      'She looks like a house at night, with one lamp lit, a long way in. On most days you can’t see even *that*.',
    'why test water|has someone been poisoned|has anyone been poisoned|was somebody poisoned|why was water tested':
      '“There was a *trifle*,” says Ruhl. “Nobody was ever charged.”',
    'do they know i’m being paid|do they know i’m paid by someone else|do they know about money|does anyone know about bribe|do they know i’m being bribed':
      '“They’re being paid by somebody else *themselves*,” says Ruhl. “It’s what keeps it so civil.”',
    'who wins if i change word|what happens if i say wrong word':
      'A chair would be pushed back. After that it would be nobody’s chair, and then there would be the *guns*.',
    'when does truce end|how long is truce|how long does truce last':
      '“Tomorrow,” says Ruhl. “It’s why they’ve taken away the *clock*.”',
    'what should i do|what am i supposed to do here|what is my job':
      '“Say what I say,” says Ruhl, “and let me be the one who *regrets* it.”',
    'what happens if talks fail|what if talks fail|what if we fail':
      '“Then I shall know the names of the boys,” says Ruhl. “I always do learn them. It’s only ever *afterwards*.”',
    'why did you choose me|why me|why am i interpreter':
      '“You left a silence in,” says Ruhl. “At the first meeting. The others *translated* it.”',
    'how long have i worked here|how long have i been doing this':
      '“Nine days,” says Ruhl. “You’ve aged. So has my *grammar*.”',
  },
  scenes: {
    opening: {
      'who is trying to bribe me|who wants to bribe me|who is bribing me|who left it':
        '“Somebody who knows that you’re *thirsty* at ten past,” says Ruhl, to her papers. “I’d look at the shoes.”',
      'was it brandt|is it brandt|did brandt write it|did brandt put it there':
        '“I’d look at who brings the *water*,” says Ruhl, to her papers. By the door a man in very good shoes is counting the glasses.',
      'what does number mean|what is number|what’s number for|what is number for':
        'It’s what you earn in thirty years. You’d have to say *one word* for it. You look at the word again, and at the line through it.',
      'what do they want me to do|what do they want from me|what am i supposed to do|what does mat want':
        'It doesn’t say. It only says *guest*, and then that it would rather you *didn’t*.',
      'what word do they want instead|what word instead|what should i say instead|which word instead':
        'There’s only the one that’s like it, in the northern language. You’ve known it since you were nineteen. You find that you don’t care to *think* it, with so many people looking at your mouth.',
      'what is money for|what’s money for|why money|who would pay that':
        'For a slip of the tongue. You’ve made eleven in your life, and nobody ever gave you so much as a *biscuit*.',
    },
    recess: {
      'why do you want talks to fail|why do you want them to fail|why should talks fail|why do you want war':
        '“I don’t *want* it,” says Brandt. “I’m told how many crates there are. It’d be a pity about the crates.”',
      'who pays you|who pays for this|who is paying':
        '“People who have bought *ahead*,” says Brandt. “They’re very good about Christmas.”',
      'what’s in it for you|what do you get|what do you get out of it':
        '“A house by a *lake*,” says Brandt. “I’ve had it for years. I’ve never been able to sleep there.”',
      'what do i have to say|what must i say|what should i say':
        '“*Hostage*,” says Brandt, to the mirror. “Where he means *guest*. You needn’t raise your voice.”',
      'who wants war|who wants this war|who wants war to go on|who is behind this':
        '“Nobody *wants* one,” says Brandt. “There are people who make boots. There are people who make what one needs after the boots. They’d like another nine days.”',
      'why do you want me to say it|why should i say it|why me|why do you need me':
        '“Because they watch your *mouth*,” says Brandt. “If I said it, I’d be a man in a corridor.”',
      'what happens if i say it|what if i say it|what happens if i say hostage':
        '“She stands up,” says Brandt. “They all stand up. One’s so sorry; one goes home. And on Thursday somebody blows up a *bridge*.” He has missed a bit, by the thumb.',
      'what happens if i don’t|what if i don’t|what happens if i do nothing|what happens if i refuse|what if i refuse':
        '“Then you’ll have been very *brave*,” says Brandt. “I’d ring your sister, and tell her so. I’ve the number here.”',
      'who is envoy|who’s envoy|who is her envoy':
        '“A woman called Sorrel,” says Brandt. “She’s good at dams, and bad at cards. She’s packed for a *month*. I thought that that was touching.”',
      'what happens at ten|what will happen at ten|what is at ten|when is it':
        '“He says a word,” says Brandt, “and you say a word. It’s half a second. I’ve seen people take longer over *soup*.”',
      'who else knows|who knows about this|who else is in on it':
        '“You,” says Brandt. “And I.” A cubicle door is closed, very softly, by somebody who’d thought that it *was*.',
      'who gets hurt|who gets hurt if i say it|will anyone get hurt|who will get hurt':
        '“Nobody in *here*,” says Brandt. He does between his fingers.',
      'how do you know what general will say|how do you know|who told you her lines|how do you know what general’s going to say':
        '“There’s a rehearsal,” says Brandt, “at *seven*. One isn’t asked in. One only does the chairs.”',
      'what have they got on you|what do they have on you|what have they got on him':
        '“My *handwriting*,” says Brandt.',
      'are you frightened|are you frightened tomas|are you scared|are you afraid':
        '“I’m washing my *hands*,” says Brandt.',
      'will you get in trouble|will you be in trouble|would you get in trouble':
        '“I’ve been in it for eleven years,” says Brandt. “It’s very well *heated*.”',
      'has envoy got children|does envoy have children|has he got children|has envoy got family':
        '“Two,” says Brandt. “They drew me a *tank*.” He looks at the towel. “It had a window box,” he says.',
      'who is your handler|who’s your handler|who’s yours|who handles you':
        '“There’s a man who sees to the *soap*,” says Brandt.',
      'why should i help you|why would i help|why help you':
        '“Oh, you needn’t,” says Brandt. “It’s only that you have such a lot of *sister*.”',
      'do you like your job|do you enjoy this': '“I’ve a lawn,” says Brandt. “I think about it.”',
      'why are you washing your hands|why wash hands':
        '“It’s the *tap*,” says Brandt, and looks at the ceiling. “One can hardly hear oneself think. Nor can *they*.”',
      'how do you know my sister|where is my sister|do you have my sister':
        '“Such a *light* flat,” says Brandt. “She ought to draw the curtains.”',
      'do you have kids|do you have children|do you have family':
        '“That’s what they asked,” says Brandt, and turns the tap on again.',
      'who sent you|who do you work for': '“A very pleasant man,” says Brandt, “with no *shoes* that I ever heard.”',
      'what is word|what would i say|which word|what word instead of guest|what’s word instead of guest|what’s other word':
        '“*Hostage*,” says Brandt. He says it as another man might say *biscuit*. “Three syllables. You’ve said it in your sleep.”',
      'who is listening|can anyone hear|is room bugged':
        '“There’s a tap running,” says Brandt. “There generally is, when I’m about.”',
      'does colonel know what you do|does colonel know what you do in toilets|do you always meet in toilets|why toilets|why are we in toilet':
        '“I’ve an *office*,” says Brandt. “Nobody has ever told me anything in it.”',
      'what happens to envoy|what will happen to envoy|who gets hurt|will anyone die|who gets hurt if i say other one':
        '“She goes home,” says Brandt. “Everybody does. They only come back, a little later, with the *guns*.”',
      'what if i say no|what happens if i say no|if i say no|and if i say no|what if i refuse':
        '“Then I go up one floor,” says Brandt, “to a man with a mortgage. I’d so much sooner that it were *you*.”',
      'what have you done|what did you do|what did you do with your hands|what’s on your hands':
        '“Oh, *they* haven’t done anything,” says Brandt. He turns them over. “It’s what I say to them.”',
      'do you know envoy|is envoy person you know|have you met envoy|is envoy friend':
        '“We’ve *corresponded*,” says Brandt. “I wrote both halves. She has a charming style.”',
      'how do you know what general will say|how does he know what she’ll say at ten|how do you know what he’ll say|how can you know what he will say at ten':
        '“He practises,” says Brandt, “in the *bath*. It’s a very good bath. I chose it for the echo.”',
      'does colonel know|does ruhl know|does colonel know about this|does colonel know her general has plan':
        '“The Colonel knows everything,” says Brandt. “It’s only that nobody has ever told her which *bits*.”',
    },
    salt: {
      'did she get it|did she understand|does she understand|did she hear me':
        'She has moved her fork to the left of her plate. At the north’s prison tables that’s where one puts it, for *yes*. You’d read about it. She hadn’t *read* about it.',
      'does anybody suspect us|did anyone notice|does anyone suspect|did they notice':
        'The man by the door has written something down. He looks at it, and at you, and crosses it out; and then you see that it was only the *soup*.',
      'what’s your plan|what is your plan|what will you do|what will she do|what are you going to do':
        '“I shall *stay in my chair*,” says Ruhl. “It’s astonishing what one can stop, by not getting up.”',
      'who else heard|who else heard it|did anybody hear|did anyone hear us|who heard':
        '“The flowers are *real*,” says Ruhl, looking at them. “I had supposed that they’d be wired.” One of the roses is a little slow to be looked at.',
      'what is brandt doing|where is brandt|what’s brandt doing':
        'There’s a man at the door, with a napkin over his arm, and very good shoes. He’s watching your *lips*. You put some bread between them.',
      'what’s in salt cellar|what is in salt cellar|what is in salt|what’s in salt':
        '*Salt*; and, when you’ve tipped it, a small round thing with a wire. The Colonel takes it out with her spoon, and lays it on the edge of her plate, like an olive stone.',
      'what happens if she walks out|what if she walks out|what happens if she leaves|what happens if i do nothing':
        'There’s a row of cars in the yard, with their engines on. They aren’t facing the *airport*. You know what’s on the other road. It has been quiet there for nine days.',
      'are you going to walk out|will you walk out|are you going to leave|will she walk out':
        '“I never leave before the *cheese*,” says Ruhl. Across the table somebody puts a hand in his pocket, and turns something off.',
      'why aren’t you supposed to have that language|why shouldn’t you know it|why can’t you speak it|why aren’t you supposed to know it':
        'She turns back her cuff, to reach the bread. There’s a row of small marks on the wrist, in ink that doesn’t come off. It’s a northern *number*.',
      'where did you learn it|how did you learn it|where did you learn northern|who taught you':
        '“I was a *guest*,” says Ruhl, “for fourteen months.” She says it in your language, and looks at you, to see which word you’d have used.',
      'what is in soup|what’s in soup|what kind of soup':
        '“*Cabbage*,” says Ruhl. “There are two words for it as well. I’ve seen a man hit over it.”',
      'how long has she understood|has she understood me all along|how long have you understood|do you understand me':
        '“Since *Monday*,” says Ruhl, to her soup. “It’s a great deal to swallow.”',
      'will you be awake|will you be awake at three|are you awake at three':
        '“I never take coffee after *two*,” says Ruhl, to the minister on her left. “It keeps me up until four.”',
      'who are they|who wants you to walk out|who wants her to walk out|who wins if she walks out|who wins':
        '“I know who *they* are,” says Ruhl, and passes the bread to six of them.',
      'what did your mother put in soup|what did your mother put in hers|what did your mother put in it':
        '“Whatever there *was*,” says Ruhl. On the other side of the table somebody has put down his spoon. “Mine, too,” he says.',
      'who is at table|who sits there|who is listening': '“Everybody,” says Ruhl, “and the *flowers*.”',
      'what soup|how is soup|what are we eating|what is in this|what’s in soup|what is in soup':
        '“Beetroot,” says Ruhl. “It gives everybody such *guilty* hands.”',
      'why are they watching me|why watch me': '“You have the only mouth here that does *both*,” says Ruhl.',
      'who else speaks it|who else understands': '“A grandmother, and two *goats*,” says Ruhl, into her spoon.',
      'what did she write back|what did she say back|did she answer|what did colonel write':
        'The Colonel folds the napkin twice, and wipes her mouth with it. There are four words on the inside, in pencil: *Not without my envoy.*',
      'did she understand|does she understand|did you understand':
        'The Colonel reaches for the pepper. She taps the pot twice on the cloth, and does not use any.',
      'what does she mean|what does time mean':
        'It may mean *wait*. It may mean *not here*. It may, you suppose, mean that the soup wants longer.',
      'how long have you known language|how long have you known that language|when did you learn it|how long have you spoken it':
        '“Long enough,” says Ruhl to her bread, “to know when you’re being *kind* to me.”',
      'who wants you to walk out|who wants that|who wants us to fail':
        '“Some people with a *warehouse*,” says Ruhl. “It’s full.”',
      'why do they want you to walk out|why walk out|why should you walk out|why would you walk out':
        '“So that it can be said that I *did*,” says Ruhl. She moves her chair in.',
      'does general know you know|does general know that she knows|do they know you understand|does other side know you know|does he know you speak it':
        '“He told a joke, on Tuesday, to his aide,” says Ruhl. “He was watching my *ears*.”',
      'how much time|how much time do you need|how long do you need|how much longer do you need':
        '“Until it has stopped *steaming*,” says Ruhl.',
      'did anyone see my lips|did anyone see|did anybody notice|did anyone see me talk':
        '“The *salt* did,” says Ruhl. “I should finish it.”',
      'does time mean wait|does time mean wait or hurry|does she mean wait|do you mean wait|does it mean wait':
        '“It means that it’s *hot*,” says Ruhl. “One blows on it.”',
      'are you flirting|are you flirting with me|are you flirting over soup': '“I’m *seasoning*,” says Ruhl.',
      'what will you do if they say hostage|what’ll you do if they say hostage|what will you do if he says it|what if they say hostage|what’ll you do':
        '“Pack,” says Ruhl. “I *have* packed. I packed on the first day. It makes it so much easier to sit still.”',
      'what were their names|what were your sons called': '“Idris and Sol,” says Ruhl. She says it to the salt.',
      'what will you do tomorrow|what will you do':
        '“Sit down,” says Ruhl. “It’s what I’m best at. I shall try to be the last one *doing* it.”',
      'how many sons did you have|how many children did you have|did you have sons':
        '“Two,” says Ruhl. “One in each army. They wrote to me about each other’s *boots*.”',
    },
    boy: {
      'did they beat you up|did they hit you|did they hurt you':
        '“Only in the one *language*,” says the boy. He tries to smile, and has to put his head back.',
      'are you on my side|are you on our side|can i trust you|can we trust each other':
        '“There are two sides,” says the boy, “and they’ve each got *one* of us. I thought that we might be a third.”',
      'who offered it to you|who offered you word|who offered it|who offered you money':
        '“A man with a *mint*,” says the boy. “He was so sorry to wake me.” You know the mint.',
      'why is your nose bleeding|why are you bleeding|what happened to your nose|why bleeding':
        '“I said that I’d think about it,” says the boy. “They said that I might think about it with my head *back*.”',
      'what is other word|what’s other word|which word do they want|what word did they offer':
        '“They want *hostage* from you,” says the boy, “and from me they want *guest*. So she’d be insulted, and he’d think that she was *pleased*.” He wipes his nose on his sleeve.',
      'what would we say|what would we say to them|what should we say|what do we say':
        '“That he’s seventy-one, and he’d like to stop,” says the boy. “And that she’s two sons, and would like him to have *said* so.” He looks at the door. “It doesn’t even rhyme.”',
      'what happens if i do nothing|what happens if we do nothing|what if we do nothing|what if i do nothing':
        '“Then it’s ten o’clock,” says the boy, “and there are two of us, with our mouths open.”',
      'what happens if they find out|what if they find out|what if they catch us|what will they do to us':
        '“There’s a river,” says the boy. “They’ve promised me a *flat* in it.”',
      'what’s behind wall|what is behind wall|what is in your room|what’s next door':
        '“My room,” says the boy. “It’s the same as yours, only it’s on the other *side*. They’ve even hung the picture the wrong way round.”',
      'what does general want|what does your general want|what does he want|does general want peace':
        '“To go home and prune something,” says the boy. “He said so on Tuesday. I had to put it as *the northern position*.”',
      'how did you know i was next door|how did you know i was here|how did you find me':
        '“You talk in your sleep,” says the boy. “I’ve been *correcting* it.”',
      'what happened to older one|what happened to last one|how did they get nineteen year old|who was before you':
        '“He said *I*,” says the boy. “In the middle of a sentence. It was only about lunch.”',
      'if we both lie does it come true|does it come out true|do two lies make truth|what if we both lie':
        '“Two lies make a *communiqué*,” says the boy.',
      'why hold talks|why hold talks at all|why are there talks|why talk at all':
        '“It’s *indoors*,” says the boy. “I think that it’s mostly that.”',
      'what is your word for afraid|what’s your word for afraid|what is word for afraid':
        '“It’s the same as for *cold*,” says the boy. “You have to look whether they’ve a coat on.”',
      'what did you say to them|did you say yes to them|did you say yes|what did you tell them':
        '“I said that I’d got a nosebleed,” says the boy. “And then I *had*.”',
      'what do they have of yours|what do they have on you|who do they have of yours|what have they got of yours':
        '“My dog,” says the boy. “They sent a photograph. He looks so *well*.”',
      'who your boss|who do you work for|who employs you':
        '“The General,” he says. “He thinks that I’m his *voice*. He told me so. I had to translate it.”',
      'what is your name|what you called': '“They call me *Left*,” he says. “I sit on the left. It’s Mikael.”',
      'how did you get here|how did you get out|how did you find me':
        '“I counted *doors*,” he says. “I’m good at the small numbers.”',
      'want towel|do you want towel|do you want tissue':
        'He takes it, and holds it to his nose. “You say *thank you*,” he says. “I’m off duty.”',
      'who hit you|who did that|what happened your nose':
        '“The door,” says the boy. “They said that I should say *the door*.”',
      'how old you|what your name|what boy called':
        '“Nineteen,” says the boy. “My name means *quiet one*. It was a joke of my mother’s. I was a very loud baby.”',
      'who paid them|who pays both|who pays you':
        '“He had a nice coat,” says the boy. “He gave me a pen.” You look at each other’s pens.',
      'how much did they offer you|what did you get|what did they offer you|how much are they paying you':
        '“They asked what I earn,” says the boy. “Then they were quiet for a bit. Then they said, *a flat*.”',
      'why aren’t you drunk somewhere|why aren’t you out drinking|why aren’t you at party|why aren’t you drunk':
        '“I tried it, on Friday,” says the boy. “I was sick in *both*.”',
      'why do both sides want it to fail|why would both sides want war|who wants war|why do they want war|do both sides want war':
        '“It’s only *one* man,” says the boy. “He has two coats.”',
      'did your mum knit cardigan|who knitted cardigan|who made cardigan|where did you get cardigan':
        '“My grandmother,” says the boy. “One arm’s longer. She said that I’d *grow* to it.”',
      'has anyone said what they mean|has anyone ever said what they mean in there|does anyone say what they mean|is anyone honest in there':
        '“The man who came about the *radiator*,” says the boy. “He said that it was broken; and it was. We all looked at him.”',
      'would they shoot us|will they shoot us|will they kill us|are we going to die|would they kill us':
        '“They’d have to agree on a *wall*,” says the boy.',
      'is room bugged|is this room bugged|are we being listened to|can they hear us|is anyone listening':
        '“Only the lamp,” says the boy. “And the kettle, on *weekdays*.”',
      'what do they mean|what do they actually mean|what do they really mean|what does general really mean|what do they want to say|what do they mean in your opinion':
        '“*Sorry*,” says the boy. “The pair of them. They walk right up to it, and then somebody says *paragraph*.”',
      'does general know you’re here|does your general know you’re here|does your boss know|does anyone know you’re here':
        '“He told me to get some *sleep*,” says the boy. “I translated it.”',
      'both say hostage cancel|both say hostage cancel out|does it cancel out|what if we both say hostage|what if we both lie':
        '“In mine,” says the boy, “two *no*s make a *no, thank you*.”',
      'are you scared|who are you scared of|are you scared of her|are you scared of her or of them|what are you scared of':
        '“Of the *pause*,” says the boy. “You know the one. They’ve both stopped, and they’re looking at *you*.”',
      'what happens to us after ten|what happens to us|what happens after ten o’clock|what happens tomorrow|what happens after':
        '“I’ve seen the card,” says the boy. “It says *lunch*. Then there’s a question mark, in the General’s own hand.”',
    },
    sister: {
      'where are they keeping you|where are you being kept|where did they take you':
        '“By the *sea*,” says your sister. A page is turned back. “I’m to say, somewhere *nice*,” she says.',
      'is it because of me|is this because of me|is it my fault':
        '“It’s a *lovely day*,” reads your sister. And then, in the other language: “*Obviously. Don’t be vain about it.*”',
      'what does stupid mean|why do you call me stupid|why stupid':
        'She has called you that since you were four, and had eaten the *candle*. It’s as near as she comes to your name.',
      'which word should i say|which word should i choose|which word|what should i say|which is right word':
        '“*Stupid*,” says your sister. She turns a page. It’s the word that she has always had for when you know something, and *ask*.',
      'what happens if i say guest|what if i say guest|what happens if i do right thing|what happens if i say right one':
        '“I’m told that it would *spoil the view*,” reads your sister. And then, without a breath, in the other language: “*Window’s open. I can climb. I could always climb.*”',
      'what happens if i do nothing|what if i do nothing|what if i say nothing':
        '“They’d like you to have a good *night*,” reads your sister. “They say that it’s only one word, and then I can go back to my beans.” You can hear what she thinks of *that*.',
      'what did she say in our language|what did she say|what did you say|what does it mean':
        '*Blue door, two men, one’s asleep. Do the right one, stupid.* Nobody else alive speaks it. It has forty words, and eleven of them are for *biscuits*.',
      'what is she reading|what are you reading|who wrote that|what are you reading from':
        '“It’s *typed*,” says your sister. “They’ve spelt *lovely* wrong.” A hand’s put over the telephone, and taken off. “It’s spelt beautifully,” says your sister.',
      'what is your name|what’s your name sister|what’s your name':
        '“I’m not to use *names*,” says your sister. “You used to call me Bean.” That isn’t on the page, and somebody has noticed.',
      'what can you hear outside|what can you hear|is there tram|what do you hear':
        '“*Tram*,” says your sister, in the old language, very fast. “*Then a bell. Then that AWFUL dog.*”',
      'does she mean right word or right door|do you mean word or door|right word or right door|which right one':
        '“*Both, stupid*,” says your sister.',
      'is it typed|who is holding paper|is paper typed|what language is it in':
        '“*Typed*,” says your sister, in the old language. “*They’ve spelt LOVELY wrong.*”',
      'what do you want from me|what do they want|what do you want|would you like me to speak slower':
        '“It’s only one word,” says a man’s voice, very civilly. “You’ll know it when you come to it.”',
      'how did they find out about her|how did they find you|how did they get your number|how did they find out':
        '“*You send me CARDS*,” says your sister, in the old language. “*With a STAMP on.*”',
      'do you remember|do you remember car|remember mum car':
        '“*You were sick in the glovebox*,” says your sister, in the language that nobody else has. You can hear that she is smiling.',
      'who with you|who is with you': '“Such polite gentlemen,” she reads. “*Both* of them.”',
      'where are you|where are you now':
        '“It’s a lovely *house*,” she reads. And then, between two words, in a breath: “*Gulls*.”',
      'where is she|where sister|which blue door|where held|where is blue door':
        'Blue door, two men. You know the street. The two of you painted one of those doors yourselves, and were smacked for it.',
      'who has her|who took her|who are men':
        '“They say that they’re from the embassy,” says your sister. She turns a page. “They’ve not said *whose*.”',
      'how many blue doors|how many blue doors in that street|how many blue doors in this city':
        '“Eleven, in that street,” says Ruhl, who isn’t listening. “I once had occasion to count them, from a *van*.”',
      'are they feeding you|have you eaten|are you hungry|what did they give you to eat':
        '“There’s *soup*,” she reads. And then, not reading: “It needs salt.”',
      'what can you see|what can you see from window|is there window|what’s outside window|what can you see outside':
        '“A *lovely* view,” she reads. And then, inside a cough: “*Crane. Yellow.*”',
      'which one is asleep|which one of them is asleep|which man is asleep|who is asleep|which one of two is asleep':
        '“*The one with the keys*,” says your sister, in the old language. She says it as one says *the one with the nuts*.',
      'how long have they had her|how long have they had you|how long has she been there|how long have you been there':
        '“Since the *washing-up*,” says your sister.',
      'did brandt do this|was it brandt|is brandt behind this|did brandt take her': '“I sent *flowers*,” says Brandt.',
      'what is right one|which is right one|what does she mean right one|which word is right one|what does she mean with right one':
        'You know which. You have known it since you were six, and there was a lamp in pieces, and two of you, and somebody’s feet on the *stairs*.',
      'did they hurt you|are you hurt|did they hurt her':
        '“Only my *feelings*,” says your sister. “They’ve been at my records. They’ve put them back in the wrong sleeves.”',
      'is it lovely day there|is it raining there|what’s weather like there|is it sunny there|is it lovely day where she is':
        '“I’ll *look*,” says your sister. There’s a curtain, and a word from somebody, and the curtain again. “Lovely,” she reads.',
      'does anyone else know that language|does anyone else speak it|who else knows our language|does anyone else in world know that language':
        '“Only *Bear*,” says your sister. You had forgotten about Bear.',
    },
    last: {
      'will there be war|will there be war now|is there going to be war':
        'It’s half a second off. It has been half a second off for nine days, and each time you have breathed *in*.',
      'what does he want|what does he really want|what does general want':
        'He’d like to sit down. He’d like somebody to have asked him to. It’s all in the *catch*, on the third syllable, and nobody but you has heard it; and one other.',
      'what would my sister say|what would she say|what would my sister do':
        '*Do the right one, stupid.* You know quite well which it is. You always did. You only ever asked so as to have somebody to *blame*.',
      'what does he mean|what do you mean by that word|what did he mean|which does he mean|what does general mean':
        'You look at his eyes, and not at his mouth. He hasn’t slept. He has left the *door* of the word open, on both sides, and he’s standing in it, to see who’ll come.',
      'does he mean guest|did he mean guest|does he mean hostage|did he say guest|did he say hostage':
        'It’s the one word. He said it with a catch on the third syllable. In the north one does that for *guest*, if one’s fond of them; and for *hostage*, if one’s ashamed.',
      'which word did he say|what word did he say|what did he say|what was word':
        'Four syllables. It’s on the prison gates up there, and it’s on the *doormats*.',
      'what did boy say|what does boy say|what is boy doing|where is boy':
        'The chair on the left has a man of forty in it, or a cardigan. You can’t look for long enough to see. On the table in front of it there’s a menu, folded small. *1*, it says. *Tired.*',
      'what happens if i say hostage|what if i say hostage':
        'You can see it from here. She’d stand; they would all stand. Somebody by the wall would be *so* sorry. And the bridge would be gone by Thursday.',
      'what happens if i say guest|what if i say guest':
        'She’d nod. He would sit down. It’d be true, if they both *wanted* it to be. And by the door a man would take out a telephone, and ring somebody who has your sister.',
      'what happens if i say nothing|what if i say nothing|what happens if i do nothing|what if i stay silent':
        'You’ve never gone over half a second. You’re at *four*. Two men by the wall have unbuttoned their jackets, and an old man’s still standing there, with his word.',
      'what is brandt doing|what’s brandt doing|where is brandt':
        'He’s by the door, with his pen uncapped. His lips are a little apart. He’s saying it *for* you, as one does with a child at a concert.',
      'what is ruhl doing|what’s ruhl doing|what is colonel doing|what does ruhl think':
        'She isn’t looking at your mouth. She’s the only one. She is looking at *him*; and it comes to you that she has understood every word for nine days, and is waiting to hear what you’ll do.',
      'is envoy safe|is envoy all right|what happens to envoy|where is envoy':
        'She’s in the second row, with her suitcase between her feet. It has a sunhat strapped to it. She looks from you to the General, like somebody whose *taxi* is being discussed.',
      'does he know she understands|does he know you understand|does general know she understands':
        'He does now. The Colonel has just passed him the water, and he hadn’t asked for it in *her* language.',
      'will you say it colonel|colonel will you say it|can you say it colonel|you say it':
        '“I haven’t got that language,” says Ruhl, *in* it.',
      'who are you afraid of losing|who is he afraid of losing|who are you afraid to lose':
        '“Everybody who is *left*,” says the General. It’s no longer than the other word. It has no second meaning.',
      'what does general mean|which did he mean|what did he say':
        'He has said it once, and he will not say it again. He looks like a man who has put something down and hopes that it will be picked up by the right end.',
      'what will happen|what happens now': '“That depends,” says Ruhl, to the tablecloth, “on how one hears it.”',
      'why did he catch on third syllable|why did he catch|why did his voice catch|why did he hesitate|why did he stop':
        '“It’s where he *breathes*,” says Ruhl, “when he isn’t reading.”',
      'is envoy someone he loves|does he love envoy|does general know envoy|who is envoy to him':
        '“He has asked whether she minds *stairs*,” says Ruhl.',
      'did general sleep|has general slept|did general get any sleep|did he get any sleep last night':
        'He has shaved twice, in different places; and his collar is yesterday’s. It’s the neatest wreck that you have ever seen.',
      'is my sister safe|is my sister safe yet|is she safe|is my sister ok':
        '“I sent a young man for a *walk*,” says Ruhl. “He isn’t back.”',
      'where is my sister now|where is my sister|where is she now':
        'Behind a blue door. There are two men, and one’s *asleep*. You find that you are saying it over, as other people say their prayers.',
      'did he say it on purpose|did he say it on purpose like that|was it on purpose|did he mean to say it':
        '“He’s had nine days,” says Ruhl, “in which to *avoid* it.”',
      'what does colonel’s face say|what does her face say|what is colonel thinking|what does ruhl’s face say|what does ruhl think|what does colonel think':
        'Nothing. It says it in perfect *northern*.',
      'is there word for neither|is there third word|is there another word|is there word for both':
        '“There was *neighbour*,” says Ruhl. “It fell out of use.”',
      'would he be treated well|would guest be treated well|will envoy be treated well|will envoy be safe|would she be treated well':
        '“He’s had the tap seen to,” says Ruhl. “I’m told that he did it *himself*.”',
    },
  },
  cast: {
    adaeze: {
      'how long you soldier|how long you army':
        '“Thirty-one years,” says Ruhl. “I joined for the boots. It was a cold *street*.”',
      'what happened sons|how did sons die|what sons called|who your sons':
        '“Emeka and Joseph,” says Ruhl. She says it in both languages. It is the same.',
      'have you eaten|are you hungry|what you eat':
        '“I had what they had,” says Ruhl. “I waited until they’d *had* it.”',
      'how you learn language|where you learn northern|who taught you':
        '“Through a wall,” says Ruhl. “He was teaching his daughter her letters. I was eleven months behind her.”',
      'do you sleep|did you sleep': '“Between the second article and the third,” says Ruhl.',
      'where you from|where you live|where you grow up': '“Halfway,” says Ruhl. “There was a bridge there.”',
      'why no medals|why no ribbons|where medals':
        '“They’re very bright,” says Ruhl. “One can be seen a long way off in them. I’ve been to the funerals.”',
      'what you do after|what you do when over|if peace': '“Leaves,” says Ruhl. “I have bought a *rake*.”',
      'favourite|what you like': '“A meeting that ends early,” says Ruhl. “I read about one once.”',
      'how many languages do you have|how many languages do you speak|how many languages colonel':
        '“One for speaking,” says Ruhl, “and two for *hearing*.”',
    },
    tomas: {
      'where you get pen|why pens|why pen':
        '“I have a man who does them,” says Brandt. “They write upside down. One’s friends so often have to.”',
      'are you spy|who are you really': '“I introduce people,” says Brandt. “Some of them to *themselves*.”',
      'have you eaten|are you hungry': '“I lunch late,” says Brandt. “One hears so much more in an empty dining room.”',
      'where you from|where you live': '“One has a flat,” says Brandt. “One has a number of flats.”',
      'do you feel guilty|do you sleep|how do you sleep':
        '“On my left side,” says Brandt. “Thank you. People so rarely ask.”',
      'were you interpreter|did you use to be interpreter|have you ever interpreted|what did you do before':
        '“I was a *florist*,” says Brandt. “It’s wonderful what people will say, if you hand them the right card.”',
    },
  },
};
