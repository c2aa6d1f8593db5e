/*
 * Holds the replies given to free actions and remarks a player may try in one story, as pure data:
 * nothing here runs, matches input or keeps state. Each key packs several wordings of one action,
 * parted by vertical bars, and its value is the single reply they share. The table has two levels:
 * `tale` holds replies tied to no scene, while `scenes` groups others under the five ids
 * `opening`, `sisters`, `exchange`, `twentieth` and `nine`. Some wordings stand at both levels, or
 * in several scenes, with different replies, so the level a reader of this table consults first
 * decides which text wins.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * A wording may recur across groups: `clap`, `applaud` and `bravo` sit in one `tale` key and again
 * in an `opening` key with another reply, whereas `clap choir` is in `opening` alone. The compiler
 * rejects a whole key repeated within one group, but not a single wording repeated inside two
 * different keys, so search the group before adding one. Wordings are lower case and often drop
 * articles, as in `open suitcase`, though `from the top` keeps its own. Apostrophes are curly; a
 * straight one would end the quoted string. Asterisks in replies mark stressed words, so keep them
 * paired.
 */
export const upperMarlReactions: StoryReactionsToPlayer = {
  tale: {
    'hug maris|cuddle maris|arm round maris|hold maris|comfort maris|squeeze maris|hug conductor':
      'You put your arms round Maris Piper. She allows it four bars. In the third you can feel her *counting*.',
    'hug rooster|hug mr rooster|arm round rooster|comfort rooster|hold mr rooster|hug little man|cuddle rooster|hug old man':
      'You put your arms round Mr Rooster. He keeps his own quite straight, as people do who are being measured. Then one of them comes up, and pats you, like a thing that he has *seen* done.',
    'hug essie|comfort essie|arm round essie|hold essie|cuddle essie|hug girl|hug kid':
      'You put an arm round Essie. “Everyone does that,” says Essie, into your coat. “It’s like living in a *sofa*.”',
    'hug vicar|comfort vicar|pat vicar|help vicar|calm vicar|calm down vicar|hold vicar':
      'You put a hand on the vicar’s shoulder. “Bless you,” says the vicar. He looks at his fingers. “I never know if it’s *loaded*,” he says.',
    'sing|sing song|start singing|hum|hum tune|sing along|join choir|sing with them|join in singing':
      'You sing. It’s only to see what it’s like. Somebody moves a quarter of a pace to the left; and there you are, in a gap that is just as wide as *you*.',
    'dance|do dance|dance with maris|waltz|start dancing|ask maris to dance|tap dance':
      'You dance, between the suitcases. It’s quite like a railway station. Two of the sopranos have joined in, and are careful not to *arrive*.',
    'dance with essie|dance with rooster|dance with mr rooster|dance with vicar|ask rooster to dance':
      'It’s mostly turning. He is terribly good at *turning*, and so, it appears, is everybody.',
    'tell joke|joke|knock knock|make them laugh|funny story|say something funny':
      '“Knock, knock,” you say. Nineteen people go under the chairs.',
    'i’m scared|scared|i’m frightened|terrified|this is scary|i’m nervous|i’m shaking|so scared|heart is pounding|bricking it|i’m bricking it|shitting myself':
      'Maris gives you a note. It’s an A. “Hold that,” says Maris. “You can’t be frightened on an A. There isn’t *room*.”',
    'my dad died|my mum died|my gran died|i lost someone|my friend died|lost my dad|lost my mum|my grandad died|passed away|my dog died|miss my dad|miss my mum':
      '“What was the *name?*” says Maris. You tell her. She says it once to the basses, and once to the altos. After that it’s somebody whom the village *knows*.',
    'i’m lonely|feel alone|no friends|live alone|nobody calls me|nobody rings me|on my own|all alone|always alone':
      'Essie writes something on your wrist. It’s a telephone number. “It’s me,” says Essie. “It’s *always* me.”',
    'my real name|tell them my name|introduce myself|my name is|i’m ellis|i’m called|i’m from department|i’m from the government':
      'You say your name. It’s the one that you were born with. People look at it with respect, as they’d look at somebody’s original *teeth*.',
    'selfie|take photo|take picture|take photograph|group photo|film them|take video|get camera|selfie with choir|take selfie|take selfie with choir':
      'You hold it up. You get a very good picture of a *curtain*, with forty shoes.',
    'call police|ring police|phone police|dial 999|call cops|call for help|ring for help|phone for backup|call backup|call department':
      'You ask for the police. “Upper Marl police,” says a careful voice. It’s coming from a tenor in the second row. He was given the *helmet*.',
    'drink tea|make tea|cup of tea|pour tea|put kettle on|have cuppa|tea for everybody|coffee|make coffee':
      'You make the tea. There’s a packet of sugar on the shelf with a bicycle pump hidden in it. Everybody has to keep their things *somewhere*.',
    'eat biscuit|biscuit|eat cake|have cake|eat sandwich|i’m hungry|hungry|eat something|steal biscuit|any biscuits|biscuits left|any biscuits left|have biscuit':
      'There is one custard cream left on the plate. There always is. In seventeen years no one has liked to be seen *taking* it. You eat it. Somebody at the back starts to clap.',
    'take pastille|eat pastille|have pastille|steal pastille|pastille please|take sweet|eat sweet|can i have sweet|blackcurrant':
      'Maris holds out the tin. You reach for the top one. The tin turns, very slightly. You get the one *beside* it.',
    'pet dog|stroke dog|pat dog|hello dog|scratch dog|good dog|feed dog':
      'You scratch him behind the ears. He rolls over, and shows you a different *colour*.',
    'steal suitcase|open suitcase|look in suitcase|search suitcase|open luggage|open bag|open case':
      'You undo the one that’s nearest. A small lamp goes on in the lid, and there’s a note. *If this is not Kenneth*, it says, *please put it back as it was.*',
    'sit on suitcase|sit down on suitcase|sit on luggage|sit on floor|take seat|sit down|find chair':
      'You sit down. The whole row turns its knees to you, to make a *hedge*.',
    'put on disguise|wear disguise|false moustache|put on wig|fake beard|borrow hat|change my clothes|swap clothes|disguise':
      'A box comes along the row to you, with no one at the end of it. It holds four wigs and a moustache. They’re all rather better than *yours*.',
    'conduct|take baton|grab baton|wave baton|let me conduct|borrow baton|conduct choir|let me conduct|can i conduct|have go conducting':
      'You lift the baton. You hadn’t known that people could look at you like that, all at once, and all *breathe*. You put it down again quickly, before they can go off.',
    'play piano|play tune|touch piano|play something|sit at piano|bang on piano|press key|play note':
      'You play the only thing that you can. Mr Rooster turns the page for you. There is no page. It does *help*.',
    'turn page|turn over|help turn pages|turn pages|read music|look at music':
      'You put out a hand to the corner. There is another hand there already. “Not *yet*,” whispers Mr Rooster.',
    'whisper|whisper to rooster|whisper back|talk quietly|lower my voice|speak softly':
      'You whisper it. “You’ve caught it,” whispers Mr Rooster, very much concerned, and feels in his waistcoat for a *scarf*.',
    'shout|scream|yell|shout at them|scream loudly|shout hello|make noise':
      'You shout. It’s years since anybody has, in here. It goes three times round the roof, and comes down on the *vicar*.',
    'this is ridiculous|this is crazy|you’re all mad|this is insane|what is going on|unbelievable|is this joke|you’re joking|mental|bonkers|this is bonkers|this is nuts|madness':
      '“We had a very nice *inspector* who said that,” says Maris. “He’s our second tenor.”',
    'quit my job|resign|not paid enough|i hate my job|worst first week|only started monday|my first week|new job|i’m new':
      '“You’re doing very well,” says Maris. “On her first day Miss Larch lost a *bishop*.”',
    'hide|hide under chair|hide behind piano|hide in cupboard|hide behind curtain|get under table|hide under stage|crawl under chair|get under chair|under chair|duck':
      'You find a very good place. There are two altos in it, with a flask. “*Occupied*,” says one of them.',
    'lock door|bar door|block door|barricade|push piano against door|bolt door|shut door|guard door':
      'You shoot the bolt. It’s a good one. There are five others, all by different *hands*.',
    'thank you|thanks everyone|you’re all so kind|you’re lovely|you sing beautifully|beautiful singing|lovely voices|bravo|applaud|clap':
      'They all go pink, from the left to the right. “*Nobody* heard that,” says Maris. She writes it down on the back of the Elgar, with the date.',
    'got kids|my son|my daughter|my kids|i’m mum|i’m dad|kids at home|my children|i have child|two kids|got two kids|have two kids|three kids':
      '“Do they *know* you?” says Essie. “I mean, who you used to be? Tell them something. Tell them something *bad*.”',
    'i’m in love|my girlfriend|my boyfriend|my wife|my husband|i’m married|broke up|divorced|i’m single':
      '“And does he *say* so?” says Maris. “Or she? I only ask.” She is rubbing at a tin with her thumb.',
    'give essie ticket|give girl ticket|take essie with me|come with me essie|take essie away|run away with me essie|take essie to london|my bus ticket':
      'You hold out your return ticket. Essie reads both sides of it. Then she clips it, with her teeth, so that it’ll have been *used*.',
    'it’s not your fault|not your fault|don’t blame yourself|nobody’s fault|it’s no one’s fault|it wasn’t your fault':
      'You say that it’s nobody’s fault. Everybody looks relieved, and then a little disappointed. They had all got a hand *half* up.',
    'pray|say prayer|cross myself|let us pray|ask vicar to pray|bless me father|vicar pray':
      '“Dear Sir,” says the vicar. He looks round for help. “Further to my *last*,” he says.',
  },
  scenes: {
    opening: {
      'sit down everybody|everyone sit down|everybody calm down|stay calm|nobody move|don’t panic|please sit|calm down everyone|everybody relax|nobody panic|relax everybody|just calm down|calm down|hands where i can see them':
        'They all sit down at once. It’s the suitcases that remain *standing*.',
      'hands up|freeze|nobody leaves|lock hall|nobody leaves this room|stop right there|don’t move':
        '“We’d got as far as *that*,” says Maris.',
      'hello|hi|good evening|evening all|hello everybody|hi everyone|say hello|wave|evening|hey|evening everyone':
        '“Good evening,” you say. You could have picked a better thing. Somebody at the back has *fainted*.',
      'clap|applaud|bravo|clap choir':
        'You clap. It’s the wrong moment; but it is the first time that anybody ever has, and three of the tenors *bow*.',
      'hide files|put files away|sit on files|close briefcase|files in briefcase|cover files|hide my files|hide briefcase|folders in my bag|files in my bag|hide folders|put folders away|files behind my back':
        'You slide the files under you, and sit on them. You’re two inches taller. Everybody has *seen* it. Everybody asks if you’re comfortable.',
      'drop files|files fall|throw files|files on floor|scatter files|i drop everything':
        'They go all over the floor. Nineteen people help you to pick them up. Each of them reads the name, and passes it on, face down, with a *nod*.',
      'check loudspeaker|unplug loudspeaker|pull out plug|turn off speaker|cut wire|unplug speaker|smash speaker|turn off loudspeaker|pull plug on loudspeaker|pull plug|pull plug on speaker':
        'You pull out the plug. The loudspeaker stops humming. It’s the *choir* that goes on.',
      'answer him|talk back|say good evening back|shout at loudspeaker|reply to voice|talk to voice|who is this|who are you|what do you want':
        'You say it to the loudspeaker. “One doesn’t *ask* him,” says Maris. She says it out of the side of her mouth. “One says, *Certainly, sir*.”',
      'i’ve got sister|my sister too|me too|so am i|going to my sister’s|i’m off to my sister’s as well':
        '“*You* as well?” says Maris. “They’ll be putting on a train.”',
      'give me suitcase|take her suitcase|carry suitcase|help with suitcase|carry her bag|help maris with her suitcase|carry luggage|help with bags|carry that for you|carry it for maris|i’ll carry that|let me carry that':
        'You take one end of it. Maris has the other. “It goes rather to the *left*,” she says. “That’s the gold.”',
      'count suitcases|count people|count them|count heads|count choir|how many people|count bags|how many bags|how many suitcases':
        'You count suitcases. There are nineteen in the aisle. You had nearly looked away before you saw the corner of one more, behind the *piano*.',
      'look at rooster|look at page turner|man at piano|look at man by piano|who didn’t stand up|look at pianist|who hasn’t moved|look at guy|man piano|guy piano|look at man':
        'There’s a small man by the piano. He alone hasn’t a suitcase in his hand. He is holding the music *down*, as though there were a wind.',
      'laugh|giggle|i laugh|burst out laughing|snort|try not to laugh|chuckle':
        'You laugh. You can’t help it. It’s the *potatoes*. “I know,” says Maris. “We had a Mr Spud, but he *left*.”',
      'run|run away|leg it|run for door|run outside|get out of here|run to bus|run to exit':
        'You’re at the door first. You hold it open. “After *you*,” says a soprano. “No, no,” says a bass. It closes by itself, in the end.',
      'it’s only loudspeaker|it’s only recording|it’s prank|it’s just prank|someone’s playing joke|wrong number|must be wrong number|it’s nothing|don’t worry about it':
        '“He rang my mother,” says a voice from the altos, “to say that it was nothing to *worry* about.”',
      'carry on singing|keep singing|sing again|from the top|finish song|go on with practice|sing on|next song':
        '“Page nine,” says Maris. They sing it, with their coats on. It’s about a lamb. You’ve never heard anybody *mean* a lamb like that.',
      'i know everything|you’re witnesses|you’re all in witness protection|potatoes|you’re all potatoes|you’re named after potatoes|i know who you all are':
        'You say the word. It’s only a vegetable. The whole front row looks at its *labels*.',
      'none of you have sister|none of you have sisters|nobody has sister|you don’t have sisters|you don’t have sister|you haven’t got sister|no such sister':
        '“Mine has a *conservatory*,” says Maris.',
      'follow wire|follow wire from speaker|trace call|trace speaker wire|see where wire goes|where does wire go|follow cable|where does loudspeaker go':
        'You follow it on your hands and knees: along the wall, behind the stage, past nineteen pairs of sensible shoes. It goes in under the door of a broom cupboard. The broom is on the *outside*.',
      'all of you on my bus|get on my bus|everyone on bus|all nineteen of you on my bus|take everyone to bus|get them on bus|everybody on bus':
        '“It’s *gone*, dear,” says Maris. “We always listen to it go.”',
      'i look after you now|me who looks after you now|it’s me who looks after you|i’m in charge of you|i’ll look after you|i’m your new officer':
        '“That’s very kind, dear,” says Maris. She is looking at your shoes. So is everybody. They’re wondering how *fast* they are.',
      'run in tune|run well in tune|panic in tune|you even panic in tune|so well rehearsed|move in time|you run really well in tune':
        '“It’s the *breathing*,” says Maris.',
      'hold up key|hide key|swallow key|put key in my pocket|keep key|i have key|take key':
        'You hold up the key. So do four of the basses, and the vet. They’re *all* for that door.',
      'throw hat at speaker|throw my hat|throw my hat at speaker|throw something at loudspeaker|throw shoe at speaker|hat on loudspeaker':
        'You throw your hat at it. It catches on the one corner, and stays there. Nobody had ever thought what he’d look like in a *hat*. You can see that it’s a help.',
      'mashed one|which of you is mashed one|which is mashed|mashed potato|who is mashed|which one is chips|which of you is roast':
        '“That’s the *vicar*,” says Maris. “After the harvest supper.”',
      'read out names|read out their names|call register|take register|roll call|read names out loud|call out first name':
        'You read out the first of the names. Nineteen people say “*Here*.”',
      'sit on folders':
        'You sit on the files. Now you’re an inch taller than anybody else in the back row. Nineteen people notice, and none of them would dream of *saying*.',
      'king edward|call me king edward|i’d like to be king edward|my potato name':
        '“We had one, dear,” says Maris. “He couldn’t take the *damp*.”',
      'look at her case|smile at lady next to me|help with case|lift case':
        'The lady next to you smiles back. She has moved her foot, so that you can’t see the label. There are three labels, one on top of the *other*.',
      'tap on loudspeaker|knock on loudspeaker|tap speaker':
        'You tap on the grille. It’s warm. From somewhere inside the building comes a very small *bump*, as of a head and a shelf.',
      'does anybody know that voice|anybody know that voice|do you know that voice|who knows that voice':
        '“What voice?” says everybody. It’s a beautiful chord.',
      'is it always the same bus|one bus or taxi|do you all get taxi': '“I was going to *walk*,” says everybody.',
      'how long has it been packed|how long has case been packed|how long packed': '“Since I *unpacked*,” says Maris.',
      'is there wire|who can reach loudspeaker|who can reach speaker':
        'There’s a wire. It goes along the wall, and round the poster for the concert, and you lose it behind a great many *coats*.',
      'is anyone hurt|is anyone having heart attack|is anybody hurt|heart attack':
        '“We’re all *perfectly* well,” says Maris. Nineteen people have got two fingers on their own wrists, and are counting.',
      'how did nobody notice|how did nobody notice that|same postcode|why did nobody notice':
        'It’s in pencil, in all nineteen, in the same neat hand. *Address checked in person. E. L.* She seems to have checked it every *Thursday*.',
      'was that live or recording|live or recording|was it recording':
        '“There wasn’t any *breath* behind it,” says Maris. She’s looking at the loudspeaker as one looks at a singer who has come in without his chest.',
      'which of you looked at speaker|who looked at door|who looked at speaker':
        '“I look at the *tenors*,” says Maris. “One has to.”',
      'did she pick names out of it|did she choose names from catalogue|did miss larch pick names':
        'There’s a ring round each of them, in red. Against *King Edward* she has put: *No. Talks.*',
    },
    sisters: {
      'ask anya|ask anya what she saw|anya what did you see|talk to anya|what did anya see':
        '“Nothing,” says Anya at once. “It was dark, and I was out, and I’ve never *been* there.”',
      'close files|hide files|cover names|put away files|shut folder|turn files over':
        'You turn them face down. “Thank you, dear,” says Maris. “I can read *through*, too. But it’s nice to be asked.”',
      'give them files|hand out files|give everybody file|let them read files|pass out files|give everyone their file|their own folder|give everyone folder':
        'You hand them round. Each of them reads their own, standing up. “*Keen on badminton*,” a bass says slowly. “Seventeen years I’ve *played* that.”',
      'i’m from department|i’m from the ministry|i’m your new officer|i’m here to protect you|i’m your case officer|miss larch died|miss larch is dead|tell them miss larch is dead|i replaced miss larch|i work for government|from department|department of addresses|i work for department|larch has passed away|miss larch passed away|from office that hides you|i’m from office that hides you|office that hides you|i hide you':
        'You tell them about Monday. For some time nobody says anything. Then Mr Rooster gets up, and shuts the lid of the piano, as one *does*.',
      'say my name|my name is|introduce myself|i’m nobody|i’m just visiting|i’m friend':
        '“And is that a *name*,” says Maris, “or is it what you’re called?”',
      'shake hands|shake maris hand|shake rooster hand|pleased to meet you|nice to meet you|how do you do|hello rooster|hello mr rooster|hello':
        'You shake hands. It goes on to the next one, and the next. Everybody tells you who they are. You can hear the *commas*, where they had to remember.',
      'give rooster scarf|scarf for rooster|give him lozenge|cough sweet|honey for throat|lemon and honey|hot drink for rooster|you should see doctor|cure his cold|get well soon|cough drop|throat sweet|here’s cough drop':
        '“You’re very good,” whispers Mr Rooster. He puts it in his pocket, where it can do no *harm*.',
      'ask vet|cat|cats|vet|are you vet|bring cat|are you really':
        'You look at the vet. The vet looks at the door. There’s a cat *sitting* in it.',
      'everybody unpack|unpack|put down suitcases|put your bags down|leave suitcases|drop your suitcases|put them down':
        'They put them down. It makes one sound. “*Together*,” says Maris. She couldn’t stop herself.',
      'wait for bus|check bus times|look for bus|steal car|find car|is there taxi|call taxi|order taxi|hitchhike|walk to next village':
        'You look out at the road. It goes down the hill, and doesn’t seem to have *told* anybody.',
      'why are you smiling|stop smiling|smile back|smile at them|smile':
        'You smile. They all smile a little *more*. It’s like pulling on a rope, and finding a village at the end of it.',
      'who is most scared|who’s guilty|one of you did this|which one of you|one of you is lying|someone here did it|traitor|it’s one of you|there’s spy':
        '“One of *us?*” says Maris. She looks along the row. It had honestly never struck her that there was an *us*.',
      'married|congratulations|you two are married|ask couple|talk to couple':
        'They are holding hands. They’re each looking at the other’s as if it had come with the *house*.',
      'stop reading|stop reading my knees|don’t read that|stop looking at my knees|that’s confidential|top secret|it’s confidential':
        '“I’m only on the *left* knee, dear,” says Maris.',
      'hold your coat|take your coat|can i hold your coat|hold her coat|take your coats off|hang up your coats|you’re boiling in that coat|it’s too hot for coats':
        'You hold out your arms. In no time at all you’ve got nineteen coats. There’s something sewn into the hem of each of them. You *clink*.',
      'sit on files|sit on them|sit on folders|hide files under me|sit on files start whistling':
        'You sit on them. “You’re on *Kenneth*,” says Maris.',
      'nobody will hurt you|nobody here will hurt you|i won’t let anyone hurt you|you’re safe with me|i’ll protect you|i promise you’re safe|i’ll keep you safe':
        '“It said so in the *leaflet*,” says Maris. “There was a drawing of a hedge.”',
      'burn files|burn files in stove|files in stove|set fire to files|burn list|burn my list|destroy files|tear up files|burn folders':
        'You open the stove. Somebody has been there before you. There’s half a passport in it, quite cold, and a recipe that they had evidently thought *better* of.',
      'let’s sing something|sing something till we calm down|sing to calm down|let’s all sing|sing till we calm down|sing something together':
        '“Not *standing*,” says Maris. “It’d look like a concert.” So they sit down on their suitcases, and do the one about the shepherds.',
      'i’m only child|only child|i have no sister|i haven’t got sister|i don’t have sister|no siblings|i’m an only child maris':
        '“So am *I*,” says Maris, before she can stop herself. A tenor drops his hat. He’d always sent her his regards.',
      'not hiding hand up|anyone not hiding put your hand up|put your hand up if you’re not hiding|who’s not hiding|who isn’t hiding|anyone who’s not hiding':
        'No hands go up. You can see the dog *thinking* about it.',
      'give maris her file|give maris her own file|show maris her file|maris her own file|hand maris her file|only maris file':
        'Maris reads it at arm’s length, as one reads a menu. “*Fond of dogs*,” says Maris. The dog looks out of the window.',
      'rooster it’s you|it was you rooster|rooster are you voice|it’s you isn’t it rooster|rooster is voice|sounds like mr rooster':
        '“He *whispers*, dear,” says Maris. “You’d never get a whisper down a trunk line.”',
      'paper plane|fold list into paper plane|make paper plane|fold my list into plane|fold files into plane|throw paper plane':
        'You fold it into a plane, and let it go. It sails the whole length of the hall, and comes down in the lap of the very person who is *on* it.',
      'group hug|everybody hug|let’s all hug':
        'Nineteen people put their arms round one another. They do it with great warmth, and without anybody’s quite letting go of the *luggage*.',
      'make room for her|make room on bench|sit down maris':
        'Maris sits down beside you. “What a lot of *paper*,” says Maris. “I do hope that none of it’s about people.”',
      'offer him my scarf|give him my scarf|give gentleman scarf':
        'Mr Rooster takes your scarf. He has to take off two, to get it on. “You’re very good,” he whispers. He folds the others like *flags*.',
      'count cups|twenty one cups|count cups again':
        'You count the cups. An alto takes one away. You count them again. She has put it *back*.',
    },
    exchange: {
      'look into piano stool|look in piano stool|open piano stool|search piano stool|what’s in piano stool':
        'There’s Elgar, and under the Elgar more Elgar, and under that a clean square in the dust, just the size of a tape. Somebody has lined it with *felt*.',
      'what’s on box|what does box say|read box|look at box|what’s written on box':
        '*EXHIBIT FOUR*, it says. *Not to be played.* There’s a telephone number, and under that, in a neat green pencil, *B flat*.',
      'you’re all witnesses|tell them they’re all witnesses|tell them truth|tell them about files|hold up files|show them files|you are all witnesses':
        'You tell them what’s in the files. “We *know*, dear,” says Maris. She thinks about it. “I don’t believe that we did at seven,” she says.',
      'destroy tape|burn tape|break tape|smash tape|throw tape|smash recorder|unspool tape|cut tape|erase tape|wipe tape':
        'You pull out a yard of it. “*Ning*,” says the tape. “He never liked to be interrupted,” says Maris. She has gone, and come back with a *pencil*, and is winding it in.',
      'put on headphones|listen on headphones|take headphones|listen in|pick up receiver|listen to line|listen on phone':
        'You put them on. It’s the sound that is on a line when there’s nobody there. Essie has written the date on the wall beside it, each time that it *changed*.',
      'give essie tissue|wipe her tears|handkerchief|hanky for essie|dry her eyes|give girl tissue|tissue|offer handkerchief|blow your nose|here blow your nose|give her hanky|hand her hanky|give her handkerchief|give her tissue|hanky':
        'You find her a handkerchief. So do nineteen other people. She’s holding a *bouquet*.',
      'shout at essie|how could you|stupid girl|what have you done|you idiot|you’ve killed us|are you mad|silly girl|tell essie off|stupid kid|you stupid|stupid':
        'You shout at her. Essie stops crying, and stares at you. “*Nobody’s* ever,” says Essie. “Do you mean it? Was it really that *bad?*”',
      'tell her parents|talk to her parents|where are her parents|essie’s mum|essie’s dad|essie’s parents|where mum and dad|her mum and dad':
        'They’re in the third row. Her father has put his diving medal back in his *pocket*.',
      'call them back|ring number again|ring number|dial number|phone number on box|call number on box|ring them back|phone them back|call them off|ring them|ring them again|phone them|tell them it’s mistake|tell them mistake':
        'It rings. It rings as a telephone does in a room with four chairs in it, and all of them still *warm*.',
      'play tape again|rewind tape|play it again|press play|play tape|listen to tape|play it|play it once more|one more time':
        'It coughs. You see Maris look at the tape recorder, and then very carefully at the *ceiling*.',
      'we need weapons|find weapons|get weapon|arm everybody|weapons|get gun|is there gun|knife|pitchfork|grab something heavy|arm ourselves':
        'You find a bread knife, a cricket bat, and the *handbells*. The handbells go first.',
      'make plan|we need plan|let’s set trap|set trap|ambush them|trap|let’s fight|we’ll fight them|fight|defend hall|prepare for battle':
        '“I was in *traps*,” says a small old alto. It is the first thing that you’ve heard her say. The people on either side of her move up a little.',
      'put up sign|change road sign|turn signpost|fake sign|move signpost|switch signs|switch road signs|swap signs|change village sign|change village sign to lower marl|change sign|sign to lower marl':
        'You send two tenors out to turn the signpost. They come back at once. It already says *Lower Marl*. It says it on both *arms*.',
      'i’d have done same|i was bored too|did something stupid too|when i was seventeen|i was teenager|been there|i grew up in small town|boring village|i was bored|bored when seventeen|i was bored as well':
        '“What did *you* do?” says Essie. You tell her. She’s so impressed that she forgets to sob on the next one.',
      'thank essie|good job essie|well done essie|clever girl|smart girl|good detective|brilliant essie|you worked it out|nice work|detective work|nice detective work':
        '“I did, didn’t I?” says Essie. “I found out *everything*.” She looks at it all. “I don’t know where to *put* it,” she says.',
      'look at rooster|watch rooster|ask rooster|why did you switch it off|rooster why|look at mr rooster':
        'He has gone back to his stool. He’s holding his right hand in his left one, as you’d hold somebody’s who has been told to *behave*.',
      'pack up|get everybody out|evacuate hall|we have to go|everybody out|let’s go|we need to leave|leave village|run for it':
        'There’s one tractor. It takes four, if they are fond of each other. Nineteen people look at it, and say that they’ll *wait*.',
      'block road|close road|roadblock|put tree across road|barricade road|block road with bus shelter|bus shelter across road':
        'Six of the basses carry the bus shelter down the hill, and put it across the road. Then they go back for the *timetable*. They hadn’t liked to leave it there by itself.',
      'not in trouble|you’re not in trouble|not in trouble essie|essie you’re not in trouble|nobody is angry with you':
        '“I’d sort of *like* to be,” says Essie. “Nobody’s ever been in trouble here. I don’t know where they’d put me.”',
      'that’s your voice|that’s your voice isn’t it|it’s your voice rooster|rooster it’s you|rooster that’s your voice|sounds like rooster|rooster is voice|is that your voice':
        '“I haven’t *got* one,” whispers Mr Rooster. He turns out his pockets, as though somebody might have put it there.',
      'take my gran|have my gran|you can have my gran|borrow my gran|share my gran':
        '“What does she *do?*” says Essie. You tell her. She writes it all down, on the back of a list of trunk codes, under *Gran*.',
      'you were lonely|you’re lonely|you were lonely weren’t you|you must be lonely|lonely essie|you were just lonely|you were lonely werent you|lonely werent you':
        '“I had the *speaking clock*,” says Essie. “She’s very good. She never once forgot where we’d got to.”',
      'pull every plug out|unplug exchange|unplug whole exchange|unplug switchboard|pull out plugs|pull plugs out of switchboard|every plug out of switchboard|disconnect exchange':
        'You pull out the lot. It’s very quiet. All over the village, in nineteen kitchens, nineteen telephones have stopped not *ringing*.',
      'talk to man|let me talk to man|let me talk to him|put me through to him|give me phone|put me through':
        '“There’s nobody *on*,” says Essie. “You can have the hum, if you like. I’ve had some very good talks with the hum.”',
      'you rang mob|you called mob|you rang mob from cupboard|rang mob|you phoned gangsters|you called killers|you invited them':
        '“I was ever so *polite*,” says Essie.',
      'send them somewhere else|send them wrong way|give them wrong address|send them to lower marl|tell them different village|send them to wrong village':
        'Essie rings the garage on the main road, and asks them to send a van to *Lower* Marl. She listens. “They’ve been by,” says Essie. “They bought a comb.”',
      'record my voice over it|record my own voice over it|record over it|record over tape|record myself|do him on tape':
        'You say it into the machine, and play it back. “*Good evening*,” you say. It’s somebody who has come to read the *meter*.',
      'give essie job|offer essie job|hire essie|come work for us|you should work for department|essie come work with me|job for essie':
        '“Would people *ring?*” says Essie.',
      'move mop|push mop aside|squeeze in|squeeze into cupboard':
        'You get in, between a bucket and France. There’s just room for the two of you, if one breathes *out*.',
      'you weren’t to know|you weren’t to know essie|not your fault|you couldn’t have known':
        '“*Everyone* else knew,” says Essie. “That’s what’s so unfair. They all knew, and none of them knew that they *did*.”',
      'put tape in my pocket|pocket tape|take tape out|keep tape':
        'It’s as warm as an egg. You put it in your pocket. All the way down the room heads turn, to see which *side*.',
      'sit down next to essie|sit next to essie|sit under coats|sit with essie':
        'You sit down on the floor, under eleven raincoats. Essie passes you half the headphones. It’s only the *dialling* tone. It’s quite restful, for two.',
      'give everybody job|you the lights|you the door|give them jobs':
        'They’re off before you’ve finished pointing. “She points like Miss *Larch*,” says somebody, with approval.',
    },
    twentieth: {
      'you were voice all along|you’re the voice|you were the voice|it was you|you’re him|so you’re him|it’s you':
        '“I’d have liked to be something else,” whispers Mr Rooster. “There wasn’t the *call* for it.”',
      'count again|count people again|count heads again|recount|count them again|count everybody|i count people':
        'You count them again. You begin at the other end. He’s over at *that* end, too.',
      'back away|step back|get away from him|move away|keep away from me|stay away from me|stay back|back off|i back off|back off slowly':
        'You take a step back. He sees it. He moves his stool a yard the other way, to save you the *trouble*.',
      'arrest him|arrest rooster|you’re under arrest|handcuff him|tie him up|lock him in cupboard|lock up rooster|call guards|put him in cupboard':
        'You haven’t any handcuffs. He holds out his wrists all the same. There’s a plaster on the left one, with a *rabbit* on it. “Essie,” whispers Mr Rooster.',
      'hit him|punch rooster|slap him|kick him|attack him|kill him|strangle him|hit rooster':
        'You have lifted your hand. He has shut his eyes, and turned his face up a little, so that you’ll have the *light*.',
      'take his hand|hold his hand|shake his hand|hand on his shoulder|sit with him|sit next to him|sit beside rooster|sit down next to rooster|arm round him|sit on stool|sit beside him|sit on piano stool|sit next to him on stool':
        'You sit down on the other half of the piano stool. It’s quite a time before he puts his *weight* back on his own.',
      'you’re good man|you’ve changed|people change|you’re different now|you’re not him anymore|you’re kind|you’re good person|proud of you|that was long ago|everyone deserves second chance':
        '“I’ve been *quiet*,” whispers Mr Rooster. “I’m told that from outside it looks much the same.”',
      'monster|you’re monster|murderer|you killed people|you ruined their lives|you’re evil|how could you|i hate you|shame on you|they’re here because of you|bastard':
        '“Yes,” whispers Mr Rooster. He gets out a pencil, and corrects something in the music. It was a *rest*. He makes it longer.',
      'take list|show me list|read list|tear up list|burn list|give me list|see list':
        'He gives it to you. It has been folded round a great many *nails*.',
      'look at maris|watch maris|point at maris|call maris|get maris|maris come here|shout for maris|wave maris over|wave to maris|beckon maris':
        'Maris looks up. She looks from him to you. “There are *eleven*,” she calls. There are a good many more torches than that. She starts again from one.',
      'you love her|you’re in love|do you love maris|tell her you love her|she loves you|you love maris|tell maris you love her|ask her out|kiss her|marry her':
        '“I’ve only ever rung people *up*,” whispers Mr Rooster.',
      'make him file|write file for him|give him file|new file|file number twenty|fill in form for him|add him to list|put him on list|twentieth file|start new file':
        'You take a clean sheet. *Name*, it says. *Rooster*, you write. *Protected from:* “Would you put *the telephone*,” whispers Mr Rooster.',
      'give him water|glass of water|drink for rooster|give rooster tea|tea for rooster|bring him tea|want some water|want water|some water|drink of water|honey for throat|pour him some hot honey':
        'He drinks it in sips, holding it in both hands. After each of them he waits, to make quite sure that it hasn’t done him any *good*.',
      'run|shout out|scream|warn them|shout he’s here|tell everyone it’s him|it’s him|he’s here|warn everybody|he’s the voice':
        'You’ve got your mouth open. A soprano comes by with a plate. “Mr Rooster,” she says, “you never had your *crust*.” She has cut it off for him. You shut it again.',
      'say goodbye|leave now|you should leave|run away rooster|get out while you can|escape rooster|go on bus|you should run|run rooster|run for it rooster':
        '“I did try,” whispers Mr Rooster. “In the second spring. They’d all come down to the stop, to see me *off*. They’d made a cake. One can’t get on a bus, with a *cake*.”',
      'i have secret too|i did something bad|i’ve done bad things|i feel guilty too|i hurt someone|i’m not perfect|done bad stuff|done bad things|i’ve done bad stuff too':
        '“Say it into the piano,” whispers Mr Rooster. “I find that it *keeps* things.”',
      'came to kill them|you came to kill them|you came to kill everybody|came to kill everybody|came here to murder them|you came to murder them|came to kill everyone':
        '“I’d come to *ring*,” whispers Mr Rooster. “It’s what I called it.”',
      'have pastille|offer pastille|give him pastille|give him sweet|have sweet|offer him sweet|pastille for rooster':
        'You hold one out to him. He puts his hands behind his back. “I only have them from *her*,” whispers Mr Rooster. “I might get better.”',
      'kind of you to be quiet|kind of you to be quiet for so long|good of you to be quiet|thank you for being quiet|thank you for not speaking|kind to be quiet':
        '“It wasn’t *kindness*,” whispers Mr Rooster. “Nobody had ever told me what to do. I found that I didn’t mind it.”',
      'coming because of you|they’re coming because of you|because of you|it’s your fault|they’re coming because of you so fix it|your mess|sort it out':
        '“I’ve mended most things here,” whispers Mr Rooster. “I’ve always had the *ladder*.”',
      'faking sore throat|seventeen years faking sore throat|that’s commitment|faked it for seventeen years|you faked it|fake sore throat':
        '“The first year was the worst,” whispers Mr Rooster. “There was a *wasp*.”',
      'look at his hands|watch his hands|look at his hands not his face|study his hands|not his face':
        'You look at his hands. There’s paint on them, and moss, and a plaster. In the tip of the one finger there’s still a small dent. It’s the size of the hole in a *dial*.',
      'play tape to him|play him tape|play exhibit four|play him his own voice|play tape for rooster|let him hear tape':
        'You press the button, and keep it low. “*Good evening*,” says the tape. Mr Rooster listens to the end, with his head on one side. “He wants a *hot drink*,” he whispers.',
      'back to hall|hide his face|so nobody sees his face':
        'You sit so that your back’s between him and the room. “You’ve done that before,” whispers Mr Rooster. You haven’t. It’s only that he looked *cold*.',
      'do they know you love them|you love them|do you love them':
        'Mr Rooster turns a page. There’s nothing on it. “I do the *gutters*,” he whispers.',
    },
    nine: {
      'look at maris|she knew|you knew|maris you knew|you knew all along|maris knew|you always knew':
        '“Hold the line, dear,” says Maris. She doesn’t look at you. She’s looking at him, as one looks at a light on a switchboard that has been lit for seventeen *years*.',
      'take tin|open tin|give him pastille|give rooster pastille|grab tin|offer him pastille|i have pastille':
        'You’ve got one in your pocket. You hold it out to him. He looks at it for a long while. “Keep it *warm*,” whispers Mr Rooster.',
      'wave at men|wave|wave at van|hello men|go out and talk to them|i talk to men|talk to driver|go outside myself|i walk up to van|shout at men|speak to men|wave to men|wave to old men|wave old guys':
        'You put your head out. “Is it *him?*” calls the driver. You say that it isn’t. Four faces go out, one after another, like a *seaside*.',
      'give men tea|take them tea|bring tea to van|offer men tea|sandwiches for men|take them biscuits|give them cake|invite them in|bring them soup':
        'You take a tray out to them. They say thank you. They hold the cups, and don’t drink. “We haven’t been *told* to,” says the driver.',
      'shoot|shoot them|throw something at van|slash tyres|let down tyres|puncture tyres|attack van|fight them|attack men|throw rock|air out of tyres|let air out|tyres':
        'You’ve got as far as the back wheel, with a hatpin. “That one’s a bit soft already,” says the driver, out of the window. “We came over the *tops*.”',
      'pretend to be him|i do voice|do voice myself|speak into microphone|say good evening into microphone|i say good evening|into microphone|take microphone|grab microphone|talk into mic':
        'You bend down to the microphone. “*Good evening*,” you say. In the van they look at each other. “That’s somebody with a *briefcase*,” says the driver.',
      'play tape|use tape|play exhibit|play recording|use recording|tape recorder|get tape':
        '“It only says *stay*,” says Essie. “It’s what got us all *into* this.”',
      'hold rooster hand|take rooster’s hand|hold his hand|squeeze his hand|pat his back|hand on his shoulder|you can do it|you can do this|believe in you|good luck rooster|hold mr rooster hand|hold rooster’s hand|take mr rooster hand':
        'You take his hand. It’s cold, and has music on it. Then there’s another on top of yours. That one’s holding a *baton*.',
      'hold essie hand|hold her hand|it’ll be ok essie|don’t worry essie|stay close essie|essie get down|stay behind me essie|protect essie':
        '“Something’s *happening*,” whispers Essie. She’s crushing your fingers. “Is it always so *quiet?*”',
      'kiss him|maris kiss him|kiss|tell them to kiss|just kiss|now kiss|kiss him already|kiss already|go on kiss him':
        'Nobody moves. But all along the front row people have found that they need to look for something *under* their chairs.',
      'turn on lights|lights on|switch on light|turn lights on|light candle|torch|put lights on|put light on':
        'You switch on the one. There’s only *on*. They’re all there: nineteen people with their hats on the wrong way round. Essie puts it off again.',
      'wait|hold my breath|stay quiet|say nothing|be quiet|keep quiet|listen|shh|silence|ssh|shush|hush':
        'You hold your breath with the rest. Out in the dark a thermos is being unscrewed, with *infinite* patience.',
      'i’m sorry|sorry everyone|apologise|forgive me|my fault|this is my fault':
        '“It’s the Department’s, dear,” says Maris. “They *always* send somebody nice.”',
      'tell them he died|say he’s dead|he’s dead|tell men he’s dead|he’s not here|wrong village|tell them wrong address|tell them they have wrong place|there’s nobody here|he died|he died years ago|died years ago':
        'You call it out to them. They think it over. “Then we’ll *wait*,” says the driver. He gets out four rugs.',
      'go home|go home boys|go home all of you|you can go home now|off you go home|just go home|go home your tea is getting cold':
        'You call it out of the window. They talk it over. “We’d *love* to,” says the driver. “Could he say it?”',
      'tell them it’s over|it’s over|it’s all over|tell them it’s finished|war is over|it’s finished':
        'You call it out to them. “Oh, *good*,” says the driver. Nobody moves. “Who won?”',
      'buy raffle ticket|raffle ticket|buy ticket|hold raffle|do raffle|win raffle':
        'You buy one, in the dark. It’s number twenty. “It’s the hamper,” whispers Maris. “It’s *always* the hamper. Nobody has ever liked to win it.”',
      'put him through|essie put him through|connect him|essie you’re operator|you’re operator put him through|essie connect him':
        'Essie takes hold of the plug. Then she turns round, and holds it out to *Maris*. “You do it,” whispers Essie. “I only know the hum.”',
      'hose them|hose on them|fire hose|fire brigade hose on them|put hose on them|spray them with water|turn hose on them':
        'There’s a hose, in a glass case, for emergencies. It gives you about a cupful. The driver puts on his *wipers*, and thanks you.',
      'got guns in there|got guns or just sandwiches|guns or sandwiches|they’ve got guns|they’re armed':
        '“*Egg*,” calls the driver. “There was a cress.”',
      'growl|i growl|growl at them|growl in my best him|do my best him|best impression of him':
        'You growl it. Four old men stay exactly where they are. But then, they *were*. It’s hard to say whether it has worked.',
      'tell them they’re retired|they’re retired|you’re retired|retire them|retired with nice clock|give them clock|gold watch':
        'You tell them that they’ve been retired. It goes along the front seat. “With a *clock?*” calls the driver. You say that there’d be a clock. He has to wind the window up for a moment.',
      'nice suit|nice suit grandad|nice suits|love your suit|smart suit|you look smart':
        '“It’s for the *occasion*,” says the driver. “We weren’t told which.”',
      'swap number plates|change number plates|steal number plate|take number plate|swap number plates while they stare|number plates':
        'You go round to the back, with a teaspoon. Behind the plate there is another plate, and behind that another. The last one says *JUST MARRIED*.',
      'open back door|open back door go|sneak out back|open back door for them|everybody out back':
        'You open the back door, and say *go*. They look at the dark; and then at the chair by the piano, with a cushion on it. “We’ll just hear the *end*,” says an alto.',
      'send vicar out|vicar go talk to them|vicar bless them|ask vicar to go out|send out vicar|vicar do something|vicar help':
        '“Should I *marry* somebody?” whispers the vicar.',
      'phone van|ring van|ring them in van|call van|ring driver|ring phone in van|telephone them':
        'They’ve brought it with them. You can hear it out there, on the dashboard. It doesn’t get to the end of the first *ring*. “Sir?” says the driver. You put the receiver down, very gently, as on something that is asleep.',
      'anyone sings bass|ask if anyone sings bass|ask them if anyone sings bass|do any of you sing bass|ask men to join choir|anybody sing bass':
        '“*Gerald* does,” says the driver. “In the bath. None of us has ever mentioned it.”',
      'breathe altos|breathe everyone|you can breathe':
        '“On the *third beat*,” says Maris, in the dark. Twenty people let it go together, and the curtain moves.',
      'trip on cable|trip over cable':
        'You go over the cable. Out on the hill all the lights of the van come on, and go off again. “*Sorry*, sir,” calls the driver. “That was Gerald’s elbow.”',
      'are they hungry|they look hungry|has anybody got cake|cake for them':
        'There’s a seed cake. An alto has cut it into four before anybody can ask whom it’s *for*.',
    },
  },
};
