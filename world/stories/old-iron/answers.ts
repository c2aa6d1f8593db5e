/*
 * Holds a story's canned replies as one constant object, with no logic of its own. Each key packs
 * alternative wordings of a question, separated by "|", and its value is the finished line of
 * prose that answers them. The replies sit in three groups: one for the whole tale, one split by
 * scene and one split by character, so the same question can be answered differently by place or
 * by speaker. For example, "how old you" gives sixty-two under magpie and fourteen under rook. The
 * import is type-only, so it vanishes when compiled and this module loads nothing at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * A key is one string to TypeScript, so only an exact repeat of the whole key within a group is
 * rejected; single wordings can recur, as "is it loaded" does in two keys of the ines scene with
 * different replies. Check the neighbouring keys before adding or moving a wording. Wordings are
 * lower case without question marks, and many drop articles, as in "is it monster", though "did he
 * sleep in the end" keeps one. Curly apostrophes matter: a straight one would end the
 * single-quoted literal. The name ines labels both a scene and a character, with separate replies.
 */
export const oldIronAnswers: StoryAnswers = {
  tale: {
    'how did you know my grandmother|how did you meet my grandmother|how did you meet gran':
      '“She *knocked*, dear,” says MAGPIE. “In the middle of a bombardment. I’ve never forgotten it.”',
    'did gran get scared|was gran scared|was my grandmother scared|did gran ever get scared':
      '“She hummed, dear,” says MAGPIE. “I had to learn the *bass*.”',
    'what went quiet first|what went quiet|which went quiet first':
      '“The frogs, dear,” says MAGPIE. “Then the wireless. Then a Mrs Tupper, who had been *telling* me something.”',
    'did she leave it on purpose|did she leave sandwich on purpose|why did she leave sandwich':
      '“She said *keep that warm for me*,” says MAGPIE. “I did, dear, for the first eleven years.”',
    'did she say she’d be back|did my grandmother say she’d be back|did gran say she’d come back':
      '“She said *five minutes*, dear,” says MAGPIE.',
    'what happened to your other arm|where is your other arm|what happened to your arm|what happened to other one|why one arm':
      '“I *lent* it, dear,” says MAGPIE. “It’s a bridge now. I’m told that it’s very well thought of.”',
    'why gone quiet|why so quiet|why has it gone quiet':
      '“It’s *coming*, dear,” says MAGPIE. “It puts its finger to its lips first.”',
    'how old engine|how old are you|how old is engine':
      '“A lady doesn’t say, dear,” says MAGPIE. “The *plate* does. It’s behind the boiler.”',
    'where is everybody|where everyone|where are other people':
      '“Lying down,” says Rook. “All of them. Like it was *naptime*.”',
    'who are you talking to|who talking to':
      '“*You*, dear,” says MAGPIE. “I’ve been doing it since you were six. You had your hood up.”',
    'is it dangerous|is it safe|are we safe':
      '“Only if you lean on the *left*, dear,” says MAGPIE. “That’s where I keep the ladder.”',
    'what is wrong with clothes|what wrong with what i’m wearing':
      '“It’s very *brave*, dear,” says MAGPIE. A hatch opens, and a cardigan comes out.',
    'can you fly|can she fly|do you have rockets': '“I *hopped*, once,” says MAGPIE. “There’s a lake there now.”',
    'is it safe|will it break|does it work|does she still work':
      '“She’s held together with *bunting*,” says Rook. “I’m not kidding. It’s load-bearing.”',
    'who is rook|who is girl|who are you':
      '“Rook,” says Rook. “I’m the mechanic. I’m *fourteen*, and if you say anything I’ve got a spanner.”',
    'how long you here|how long in hill|where were you': '“I’ve been a *hill*,” says MAGPIE. “There were picnics.”',
    'can i have snack|can i eat sandwich|can i have sandwich':
      '“One bite, dear,” says MAGPIE. “You’ll want your strength.”',
    'am i pilot|why me pilot|do i have to drive':
      '“You’re sitting in the *seat*, dear,” says MAGPIE. “People have begun with less.”',
    'what do i do|how do i drive|how start|what does lever do':
      '“One *asks*, dear,” says MAGPIE. “It’s a very old system.”',
    'how old sandwich|how old is sandwich': '“Forty years on Thursday, dear,” says MAGPIE. “I’ve kept it *wrapped*.”',
    'what kind sandwich|what in sandwich|what sandwich': '“It’s ham, dear,” says MAGPIE. “It was ham.”',
    'what sound|what was that sound|what is that noise|what is coming|what is coming over hill|what’s over hill':
      '“It’s a *lullaby*,” says MAGPIE. “I’ve an ear trumpet. I only get the bass.”',
    'why me|why did you ask for me|why do you want me':
      '“You’ve her *ears*, dear,” says MAGPIE. “And nobody else’s mother answered the telephone.”',
    'what happened grandmother|where is gran|is grandmother dead|did you know gran|you knew my gran|you knew my grandmother|knew gran|were you friends with gran':
      '“She walked home,” says MAGPIE. “I watched her as far as the gate. She turned round *twice*.”',
    'what gran called|grandmother name': '“Greta,” says MAGPIE. “Flight Officer. She only ever put the *G*.”',
    'how big magpie|how tall|how heavy': '“Ninety tonnes,” says Rook. “Ninety-one, with the *cushions*.”',
    'why no weapons|where are weapons|where guns|do you have weapons':
      '“I gave those up,” says MAGPIE. “One just puts them down, and then one’s hands are *free*. Hand.”',
    'why doily|what doily for': '“It’s where the targeting was,” says MAGPIE.',
    'how many pilots|who other pilots|who were pilots':
      '“Nine,” says MAGPIE. “Greta, Tom, little Tom, the Captain, Bea, Aldous, the twins, and one who never said. I’ve his *umbrella*.”',
    'what happened other machines|why did others stop|why did machines stop|why fall asleep':
      '“They were told to lie down, ever so nicely,” says MAGPIE. “They’re *young*. They’ve good hearing.”',
    'why didn’t magpie stop|why are you awake|why not you|why doesn’t it work on you|why didn’t it get you':
      '“I’m *deaf*, dear,” says MAGPIE. “It’s come in very useful.”',
    'what happened arm|where other arm|why one arm':
      '“Your grandmother put me between the guns and a school,” says MAGPIE. “It was a perfectly good arm. I’ve never missed it.”',
    'are we going to die|will we win|can we win':
      '“Nobody’s ever died in *that* seat, dear,” says MAGPIE. “I shouldn’t allow it.”',
    'where are we|what place|where are we going':
      '“Cobb’s Top Field,” says Rook. “You can see four counties. You used to be able to *hear* them.”',
    'who built magpie|who made you|who programmed you':
      '“A Miss Eleanor Frisk,” says MAGPIE. “She’d taught juniors for thirty years. They asked her to make me *firm*.”',
    'did gran get hurt|was gran hurt|did my grandmother get hurt in here|did grandmother ever get hurt in here':
      '“She banged her *thumb*, dear,” says MAGPIE. “I’ve had that lever padded ever since.”',
    'who knitted doily|who made doily|who crocheted doily|where did you get doily':
      '“The second gunner,” says MAGPIE. “He’d such *steady* hands.”',
    'did gran mention me|did gran say anything about me|did gran ever say anything about me|did gran talk about me|did she talk about me':
      '“You had a *tooth*,” says MAGPIE. “She came up the whole of that hill to tell me. We were all so pleased.”',
    'does she run on tea|what do you run on|do you run on coal|do you run on petrol|what does she run on':
      '“Coal, dear,” says MAGPIE, “and being *asked*.”',
    'what does red button do|what is red button|what is red button for': '“It *did*, dear,” says MAGPIE.',
    'how did you find her|how did you find magpie':
      '“I sat on her,” says Rook. “I thought that she was a *hill*. She said, ‘Mind my paint.’”',
    'why did you lock her in knee|why lock rook in knee':
      '“Language, dear,” says MAGPIE. “It was quite a *clean* knee.”',
    'when did you last fight|when was last battle':
      '“Forty years ago, dear,” says MAGPIE. “On a Tuesday. We’d *both* rather not have.”',
    'how many people have you carried|how many pilots have you had':
      '“Nine in the seat, dear,” says MAGPIE, “and a school, *once*, in the arm.”',
    'do you know what tower is|what is tower': '“It isn’t one of ours,” says MAGPIE. “Ours were never so *clean*.”',
  },
  scenes: {
    opening: {
      'is it monster|monster|is that monster|is it dangerous|is it giant':
        '“I don’t hold with *monster*, dear,” says MAGPIE. “It’s tall, it’s by itself, and it hums. I’ve been called worse for less.”',
      'what’s making everything stop|what makes everything stop|what stops everything|why does everything stop':
        '“The humming,” says MAGPIE. “Anything with good ears lies down and sleeps. Mine have got *swallows* in.”',
      'what happens if nobody goes|what happens if we don’t go|what if we do nothing|what happens if we do nothing|what happens if i say no':
        '“Then it gets *here*,” says Rook. “It’s done the army. It’s done the main road. After us there’s only the village, and that hasn’t even got a door that *shuts*.”',
      'what do levers do|what are levers for|what does lever do|which lever does what':
        '“One for each leg, and one for the kettle,” says MAGPIE. “And none that starts me, dear. For that one has to *ask*.”',
    },
    please: {
      'why won’t she start|why not start|why doesn’t she start|why won’t it start|why doesn’t she move|why won’t magpie move':
        '“Because nobody has said the word, dear,” says MAGPIE. “It has six letters, and it isn’t on a *lever*.”',
      'what did gran do to start her|how did gran start her|what did grandmother do to start|how did my gran start you|what did gran do':
        '“She *asked*,” says MAGPIE. “On the Monday she had tried a hammer.”',
      'what stops windmill|why did windmill stop|what stopped windmill':
        '“Being told that it’s had a long *day*, dear,” says MAGPIE.',
      'what are you waiting for|what is she waiting for|what do you want me to say|what is magic word':
        '“It’s only the one word, dear,” says MAGPIE. “Your grandmother had it by the *Tuesday*.”',
      'who is we|who’s we|is there anyone else in here|who else is in here':
        '“The boiler, dear,” says MAGPIE, “and the thrush. I don’t like to speak for them. But they’re both standing very *straight*.”',
      'what did i do wrong|what did i do|what am i doing wrong':
        '“Nothing at *all*, dear,” says MAGPIE, as people say it in front of a list.',
      'why are your lamps brighter|why are your lights brighter|why are you glowing':
        '“I’ve something in them, dear,” says MAGPIE. A long way down a pump has come *on*.',
      'how many people live by windmill|did they get out|did people get out|who lives by windmill':
        '“Six, dear,” says MAGPIE, “and a goose. They’re sitting in a row, with their hands in their laps. The *goose* got out.”',
      'what time was it when you last walked|when did you last walk|when she last walked':
        '“A quarter past eight, dear,” says MAGPIE. “I remember thinking that it was rather early, for *peace*.”',
      'who taught you manners|who taught you talk':
        '“Miss Arkwright,” says MAGPIE. “She had a bell, and a *ruler*. I’ve still got the bell.”',
      'angry with me|are you angry|are you cross|is something wrong or are you just cross|is something wrong|are you just cross':
        '“I’m *waiting*,” says MAGPIE. “It’s quite a different noise.”',
      'do i say please|should i say please|say please': '“I couldn’t *possibly* tell you, dear,” says MAGPIE.',
      'what are you waiting for|what do i say|what magic word':
        '“There’s a *word*, dear,” says MAGPIE. “Your grandmother knew it.”',
      'what does cuckoo do|what is cuckoo for|why is there cuckoo|why cuckoo|whats cuckoo for':
        '“That’s the *co-pilot*, dear,” says MAGPIE. “He did the whole of the second war without a word.”',
      'who lives in windmill|whose windmill|is anyone in windmill':
        '“Mr Pask,” says Rook. “He was just going to *sneeze*. He’s still just going to.”',
      'how does it stop things|how does it stop things halfway|how does it do that|how does it work':
        '“It says *there, there*, dear,” says MAGPIE. “And so they *are*.”',
      'what are other levers for|what are levers for|what do levers do|what does this lever do':
        '“That’s the left leg, dear,” says MAGPIE. “That’s the bath. That’s *Wales*. I should leave that.”',
      'why has windmill stopped|why did windmill stop|what happened to windmill':
        '“It’s *listening*, dear,” says MAGPIE. “It’s only polite. That’s what makes it so very hard to fight.”',
      'is there manual|is there manual or did gran eat it|is there handbook|where is manual':
        '“There’s a handbook, dear,” says MAGPIE. “It’s under the short leg of the *bed*.”',
      'what did gran say|what did gran say when she started you|what did grandmother say to start you|how did gran start you':
        '“She said it with her *hat* off,” says MAGPIE. “It’s the same one that you use for the butter.”',
      'is there lever nobody touches|is there lever nobody ever touches|which lever shouldn’t i touch':
        '“*That* one,” says Rook. It has a small knitted cosy on, with a bobble.',
      'how long till it gets here|how long till that thing gets here|how long do we have|how long until it comes':
        '“It’s got as far as the *duck pond*,” says Rook. “It’s doing the ducks.”',
    },
    ines: {
      'are your soldiers in there|soldiers in there|are soldiers inside|are people inside|is your squad in there|are there people in machines':
        '“All of them,” says Ines. “I’ve knocked. I’ve been down the whole row, and read them their *post*.”',
      'why didn’t you fall asleep|why are you awake|how did you stay awake|why aren’t you asleep|why did you not sleep':
        '“I’d bent down to do my *bootlace*,” says Ines. “I felt it coming up through the boot, and I put my fingers in my ears. When I looked round there was nobody else *standing*.”',
      'what does it say on windscreen|what does windscreen say|what’s written on windscreen|what is on windscreen':
        '*WE’RE OK*, it says, from the inside, back to front. *TELL INES.*',
      'what happens if she shoots|what if she shoots|will she shoot|is she going to shoot':
        '“I shall say *ouch*, dear,” says MAGPIE. “She’s had a very long day.”',
      'what did you see yesterday|what did you see|what did ines see':
        '“Something white, on the skyline,” shouts Ines. “I thought that it was *weather!* And then they all knelt down!”',
      'why are you still standing|what did you do differently|why didn’t it get you|why are you awake':
        '“I’ve a boy of *six*,” says Ines. “It can’t do tired to me.”',
      'who told you to hold ridge|who gave you orders|are they still answering|who ordered you to stay':
        '“Colonel Ames,” says Ines. “He’s third from the *left*.”',
      'how many bullets are left|how many bullets|is it loaded|is gun loaded':
        '“None,” shouts Ines. She thinks about it. “There’s a *biscuit* in it.”',
      'were you shouting|why is your voice like that|who were you shouting to':
        '“I read them the *post*,” says Ines. “All forty of them. A lot of it was bills.”',
      'what did it sound like when they stopped|what did it sound like|how did it sound':
        '“Like when you’ve got the pram home,” says Ines, “and you stop at the *door*.”',
      'can it be fixed|can her machine be fixed|can you fix her machine|is it broken':
        '“She’s not broken,” says Rook. She has her ear against its knee. “She’s *comfy*.”',
      'how long since you slept|when did you sleep|did you sleep': '“Somebody had to be *up*,” says Ines.',
      'have you been crying|are you crying': '“It’s *hay fever*!” shouts Ines.',
      'are you on your own|are you alone':
        '“There’s *forty* of us!” shouts Ines. Then she looks. “There’s me,” she says.',
      'where rest of army|where is army|where others':
        '“They’re *here*,” shouts Ines. She waves the rifle at forty enormous backs. “They won’t get *up*!”',
      'who are you|who is she|who is that|who is that woman|what is your name|what’s your name sergeant':
        '“Sergeant Ines *Calloway*,” she shouts. “There’s— there’s forty of us! They’re *resting*!”',
      'who are statues|what are statues|what statues':
        '“Second Armoured,” says Ines. “They’re machines. There’s people in them. They’re *breathing*. I’ve listened at every one.”',
      'when did you last eat|have you eaten|are you hungry|when last eat':
        '“Yesterday,” says Ines. “A biscuit. I broke it in forty-one. I don’t know *why*.”',
      'are people alive|are they alive|are they dead|who is inside|are they people|are statues people|are people inside ok|are people inside statues ok':
        '“Asleep,” says Ines. “They’re *smiling*. That’s the worst of it.”',
      'how long you up here|how long you alone|how long you here':
        '“Since yesterday noon,” says Ines. “It was the longest *Wednesday*.”',
      'what happened to your friends|what happened here|what happened yesterday|what happened to them|what happened here yesterday':
        '“I was doing up my *bootlace*,” says Ines. “I looked up, and I was the tallest.”',
      'is it loaded|is gun loaded|is rifle loaded|is that loaded':
        '“*Yes!*” shouts Ines. She is a truthful woman. “With blanks!” shouts Ines. “It was for the *parade!*”',
      'why didn’t you run|why did you stay|why didn’t you go home|why not run away':
        '“It was my turn to do the *tea*,” says Ines. There are forty tin mugs, in a row, on the grass. She has put a saucer on each, to keep the dust out.',
      'which one is yours|which one is your machine|which machine is yours|where is your machine':
        '“Third along,” says Ines. “With the *dice*.” She doesn’t look at it. She has done its windscreen twice.',
      'why shin|why aim at shin|why are you aiming at shin|why my shin': '“It’s as high as I *go!*” shouts Ines.',
      'did they turn to stone|are they stone|are they frozen|did they turn to stone or did they stop':
        '“They’re *warm*,” says Ines. “I went round with my hand.”',
      'what are you guarding|what are you doing up here|who are you guarding':
        '“*Them*,” says Ines. She looks along the row, and has to think. “From the crows,” says Ines.',
      'where are your men|where is your squad|where are other soldiers':
        '“*There*,” says Ines. She doesn’t point. Forty machines stand along the ridge, with their heads down. “The crews walked home. I’d said that I’d *stay*.”',
      'what is on ridge|what is that on ridge|what are those statues':
        '“My machines,” says Ines. “Forty. They stopped yesterday, all on the same *foot*.”',
      'what is your rank|what rank are you':
        '“Sergeant!” says Ines. Then she looks along the ridge. “I’m the *regiment*,” she says.',
      'how long have you been awake|when did you sleep':
        '“Since they stopped,” says Ines. “I thought that one of us *ought*.”',
    },
    hum: {
      'can it see us|does it see us|has it seen us':
        '“It isn’t looking at *us*,” says Rook. “It’s looking at the cows. It’s pulled a HEDGE up over them.”',
      'is it alive|is tower alive|is it machine': '“There was a duck,” says Rook, “and it went *round*.”',
      'is it making us sleep|making us sleep|is it sending us to sleep|does it make us sleep|does it want us to sleep':
        '“*Yes!*” says Rook. “So don’t LISTEN! Say something! Say something really *annoying!*”',
      'why do i feel tired|why am i tired|why so tired|why am i sleepy|why are my arms heavy':
        '“It’s the tune, dear,” says MAGPIE. “That isn’t *your* tired. It’s been put on you, like a shawl.”',
      'what happens if i fall asleep|what if i fall asleep|what happens if we sleep|what happens if we fall asleep':
        '“You don’t wake *up*,” says Rook. “Nobody has. Not since yesterday.”',
      'is anybody inside it|is anyone inside|is there somebody in tower|who is inside it|who drives it|is there pilot in tower':
        '“There’s no seat,” says Rook, with her eye to the glass. “There’s not even a *door*. It’s doing it all by itself.”',
      'what’s written on bunting|what does bunting say|what is on bunting|what does it say on bunting':
        '“HAPPY 90TH MRS COBB,” says Rook. “It’s all there *was*.”',
      'why doesn’t hum work on magpie|why doesn’t it work on magpie|why doesn’t magpie sleep|why are you not asleep|why doesn’t it work on you':
        '“It’s pitched for the young ones,” says MAGPIE. “At my age one gets the bass, dear, and the *draught*.”',
      'where did it come from|where does it come from|where is tower from|where is it from':
        '“A very long way off, dear,” says MAGPIE. “It has worn its *heels* down.”',
      'what is bunting for|what’s bunting for|what is it for|why do you have bunting':
        '“For the end of the *war*, dear,” says MAGPIE. “I’d always meant to put it up.”',
      'does it hum at people|does it work on people|does it hum at people or machines':
        '“It hums at whoever’s *up*, dear,” says MAGPIE.',
      'what is under it|why has it got reflection|what is it walking on|what’s under it':
        '“It’s *polished* it,” says Rook, in disgust. “It’s polished a FIELD.”',
      'what does it do when you’ve kneeled|what happens when you kneel|what does it do to them':
        '“It tucks them *in*,” says Rook. “I saw it. It did the corners.”',
      'is it looking for something|is it looking for someone|what is it looking for':
        '“It’s *counting*, dear,” says MAGPIE. “I know that walk. I do it with the teaspoons.”',
      'are you sleepy|are you tired': '“*No*,” says Rook, and yawns so wide that you can see what she had for lunch.',
      'why kneel|why do they kneel|why want us to kneel|why want everybody to kneel':
        '“It isn’t *kneeling*, dear,” says MAGPIE. “It’s how one sits, at bedtime, when one’s being *told* something.”',
      'what does it want|why is it humming|why hum': '“It’s *shushing* us,” says Rook. “My aunt does it. I HATE it.”',
      'who is mrs cobb':
        '“It’s her field,” says Rook. “She’s ninety. She said that we could have the bunting back to *do* it in.”',
      'does it know what it’s doing|does it know what it’s doing to us|does it know it’s hurting us|does it know':
        '“It thinks that it’s being *kind*, dear,” says MAGPIE. “They’re much the strongest.”',
      'who built it|who made it|who built tower|where did tower come from':
        '“Somebody with no *neighbours*,” says MAGPIE.',
      'why is it walking on reflection|what is it walking on|why walk on reflection':
        '“It doesn’t like to tread on the *barley*,” says Rook. You can see that it has made her crosser.',
      'does it have face|has it got face|does it have eyes|does it have mouth':
        '“It’s got where one would *go*,” says Rook.',
      'is ines still standing|can ines hear it|is ines ok|where is ines':
        '“I can see her through the *glass*,” says Rook. “She’s marching. She’s doing it on the spot.”',
    },
    lullaby: {
      'what is it singing|what song is it|which song|what does it sound like|what is tower singing':
        '“Two notes, dear,” says MAGPIE. “Up, and down. There aren’t any words. There never are, by the *third* hour.”',
      'why is it walking up and down|why does it walk up and down|why walking up and down|why does it walk|why is it walking':
        '“You have to keep *moving*,” says Ines. “The minute that you stop, they know.”',
      'what is that walk|what walk|which walk|what walk do you mean':
        '“It’s the one that you do with a baby,” says Ines. “Six steps, and turn, and six steps. You’re not *going* anywhere.”',
      'who had colic|who is dan|where is son|where is ines’s son|where is your son|whose baby had colic|do you have son':
        '“Dan,” says Ines. “My little boy. He’s with my mother, where it’s still *noisy*.”',
      'what is colic|what does colic mean':
        '“They cry for three months,” says Ines, “and there’s nothing wrong, and you’re the only one who’s *up*.”',
      'what happens if nobody answers|what if nobody answers|what happens if we say nothing|what happens if we answer|what happens if we answer it|what happens if we don’t answer':
        '“If you do, they stop, and listen, to see whether you *meant* it,” says Ines. “If you don’t, it’s once more round the carpet.”',
      'is it dangerous|is tower dangerous|will it hurt us|is it evil|does it want to hurt us':
        '“It’s put everybody to sleep,” says Rook, “and it’s being *nice* about it. I don’t know what you DO with that.”',
      'where are its children|whose children|does it have children|where is its baby|does it have baby':
        '“I can’t see any, dear,” says MAGPIE, and turns both lamps up. “Nor can it. It stops, and looks into every *field*.”',
      'would it stop|would it stop or come here|what would it do if we answered|what would it mean to be answered':
        '“He’d stop,” says Ines, “and listen, to see whether you *meant* it.”',
      'how long has it been walking|since when|how long has it been doing that':
        '“You lose count,” says Ines. “You find your shoes in the *bread bin*.”',
      'did your mum do that walk|did your mum ever do that walk|did your mother walk you':
        '“Dunno,” says Rook. “I was the *baby*.” She wipes her nose with the spanner.',
      'is it putting them to sleep|does it go up or down|is it asking them to wake up':
        '“It goes *down*, at the end,” says Ines. “You go down; and then you stand there, and don’t breathe.”',
      'does it have kids|does it have children|whose children': '“She *thinks* so,” says MAGPIE.',
      'why lonely|why is it lonely|is it lonely':
        '“She’s been singing on her *own*, dear,” says MAGPIE. “You try it. It’s the second verse that does it.”',
      'did he sleep in the end|did baby sleep':
        '“On a Thursday,” says Ines. “I sat there with my arm dead till it got *light*. I didn’t like to move.”',
      'who baby|who is baby|what baby|who is dan|what son called|how old son|what was his name|what is his name|what is your son called':
        '“Dan,” says Ines. “He’s six.”',
      'what worked|what worked for colic|how did you stop|what helped':
        '“Nothing worked,” says Ines. “You just didn’t *leave*.”',
      'who is it singing to':
        '“All of them,” says Ines. She looks down the hill, at forty people kneeling in the barley. “It thinks that they’re *up late*.”',
      'do you know any lullabies|know any lullabies|you know any lullabies|do you know lullaby':
        '“I know *one*, dear,” says MAGPIE. “It’s about a depth charge. It had such a sweet tune.”',
      'who is it looking for|what is it looking for|who does it want':
        '“It isn’t *looking*,” says Ines. “It’s counting. You do it at the door, last thing. You do it when there’s only the *one*.”',
      'how many engines|how many engines are there in world|how many machines are there':
        '“There’s *one*,” says Rook, “just now,” and pats it.',
      'did he grow out of it|did your boy grow out of it|is he better now|did it stop':
        '“*He* did,” says Ines. “I still can’t hold a bag of flour without walking up and down.”',
      'how do you answer it|how do you answer something with no words|how do we answer it|how do we talk to it':
        '“You just make the *noise*,” says Ines. “Any noise. It’s not the noise. It’s that it’s you.”',
      'has nobody ever answered it|has no one ever said anything back|did nobody answer|why has nobody answered':
        '“Everybody was *asleep*, dear,” says MAGPIE. “It’s the drawback of being good at it.”',
      'is it tired|is tower tired|does it get tired':
        '“Look at its *shoulders*,” says Ines. “That’s somebody who’s said *just till he drops off*.”',
      'do you know songs without swearing|rook do you know any songs|do you know any songs without swearing|know any clean songs':
        '“I know *half* of one,” says Rook.',
    },
    last: {
      'why does it put machines to sleep|why put machines to sleep|why does it make them sleep|why does it send them to sleep':
        '“It thinks that they’re *its*,” says Rook. “It thinks it’s past their bedtime.”',
      'will machines wake up|will they wake up|will pilots wake up|when will they wake up|will soldiers wake up':
        '“When the humming stops,” says MAGPIE. “They’ll want their breakfasts, I should think, and somebody to *tell*.”',
      'what’s in letter|what does letter say|what’s written in letter|who wrote letter':
        '“*Dear Maggie*,” says MAGPIE, without having to look. “*I shall come on Sundays.* And so she did, dear.”',
      'whose glove is it|whose glove|who had glove|who did glove belong to':
        '“Tom’s,” says MAGPIE. “He only ever had the *one*. He would keep putting it down.”',
      'what seeds are they|what seeds|what kind of seeds|what will seeds grow into':
        '“Wallflowers,” says MAGPIE. “The other half’s in my *shoulder*, dear.”',
      'what happens if we do nothing|what if we do nothing|what happens if i do nothing|what happens if we wait':
        '“Then it sings,” says MAGPIE, “and they sleep. It’s quite happy to go on, dear. But nobody has had any *dinner*.”',
      'what does or mean|or what|what else could we do|what is other way|what other way':
        '“Or one could show it how to *keep* somebody, dear,” says MAGPIE, “when one can’t keep them up in one’s arms. It’s only a matter of drawers.”',
      'what’s in tenth drawer|what is in last drawer|whose is tenth drawer|is there tenth drawer|what’s in my drawer':
        '“That one’s yours, dear,” says MAGPIE. “There’s only a *doily* in it. I’m in no hurry.”',
      'does it understand asleep|does it understand|does it know they’re asleep':
        '“It has never understood anything *else*, dear,” says MAGPIE.',
      'would it be glad or frightened|would it be glad|would it be frightened|what if statues woke up':
        '“It would say *shh*, dear,” says MAGPIE. “And then I think that it would have to sit down on a barn.”',
      'could they be switched on again|can they be switched on|could others be switched on':
        '“There’s generally a little *curtain*, dear,” says MAGPIE, “and a switch.”',
      'where children|what happened its children|who switched off':
        '“Somebody finished with them,” says MAGPIE. She says it very drily. It is the driest that she can do.',
      'will you die|would you die|what happens if you walk':
        '“I’d be *off*, dear,” says MAGPIE. “It isn’t the same. I’ve been off before. It was quite restful.”',
      'who wrote letter|whose letter|who is letter from|who wrote that letter':
        '“*She* did, dear,” says MAGPIE. “She posted it. She lived at the bottom of the field.”',
      'what happened to pilots|what happened to nine pilots|where are pilots now|what happened to your pilots':
        '“I walked them home, dear,” says MAGPIE. “Every one. Two of them I *carried*.”',
      'why did they switch them off|why switch them off|why were they switched off|why switch off its children':
        '“I expect that it asked them, *Are you sure?*” says MAGPIE. “There’s always somebody who is.”',
      'can they be switched on again|could others be switched on|can you turn them back on|can it be switched on again':
        '“I was, dear,” says MAGPIE. “*Twice*. One does like there to be a face.”',
      'whose glove|whose glove is it|whose glove is that|who is glove from':
        '“Read the *tape*, dear,” says MAGPIE. “One ought to do it aloud.”',
      'do you want to go|do you want to die|are you just being brave|do you want to go or are you just being brave':
        '“I’d like to have seen how the *wallflowers* did,” says MAGPIE.',
      'is there drawer for me|do i have drawer|which drawer is mine|is there drawer with my name':
        'It’s the last on the right. There is nothing in it yet but a very small doily. It has been *dusted*.',
      'could it have drawer|could it have drawer with us|could tower have drawer|can tower have drawer':
        '“We’d want a bigger *chest*,” says Rook. She has got out her tape measure before she can stop herself.',
      'what did gran leave|what did gran leave besides sandwich|what else did gran leave|what else is in drawers':
        '“A hair slide,” says MAGPIE, “and the window *down*. I’ve never put it up.”',
      'does it know they’re off|does it know they’re not asleep|does it know they’re gone|does it know its children are off':
        '“To the *minute*, dear,” says MAGPIE. “Why else would one go on singing?”',
      'how do i show it|how do we show it|what do i show it|how do i show it how':
        '“You only say whose it *was*, dear,” says MAGPIE. “It does the rest.”',
      'are you afraid to die|are you scared to die':
        '“I’ve been switched off before, dear,” says MAGPIE. “It’s the *not being asked for* that I minded.”',
      'what is first thing you kept|what did you keep first':
        '“A glove,” says MAGPIE. “He said that he’d be back for it. I’ve kept the *other* one for him, as well.”',
    },
  },
  cast: {
    magpie: {
      'how old you': '“Sixty-two, dear,” says MAGPIE. “In *machine* years I’m scrap.”',
      'have you eaten|are you hungry|what you eat':
        '“Coal,” says MAGPIE. “And I do like a *bun*. I only like to have it by me.”',
      'what you miss|do you miss':
        '“Being slammed,” says MAGPIE. “She always slammed me. Everybody’s so *careful* now.”',
      'favourite|what you like': '“Ironing weather,” says MAGPIE.',
      'are you lonely|were you lonely|what you do all day':
        '“I’d the thrush,” says MAGPIE. “One does the crossword. One does the *same* crossword.”',
      'did you kill|have you killed|did you fight':
        '“I was very good at it, dear,” says MAGPIE. All the little drawers are quite still. “That’s why I stopped.”',
      'can you dance|can you run|can you jump':
        '“I did the Gay Gordons once,” says MAGPIE. “They had to redraw the *county*.”',
      'do you like rook|what think of rook':
        '“She’s a very *thorough* child,” says MAGPIE. “I’ve had bolts tightened that I was keeping for best.”',
      'do you like me|do you trust me': '“You wiped your *feet*, dear,” says MAGPIE.',
      'have you ever fallen asleep|has magpie ever fallen asleep|do you ever sleep|can you sleep':
        '“I *leant* on a church, once,” says MAGPIE. “I only shut the one lamp.”',
      'did anyone ever sing to you|did anybody sing to you|who sang to you':
        '“She sang *at* me, dear,” says MAGPIE. “I found that it did just as well.”',
    },
    ines: {
      'where you from|where you live':
        '“Two rooms by the gasworks,” says Ines. “He’s got the one with the *stars* on.”',
      'are you hurt|what happened hands|did you burn':
        '“I tried the hatches,” says Ines. She looks at her hands as if they had been issued to her. “They were hot.”',
      'are you scared|are you afraid': '“I’m a *sergeant*,” says Ines.',
      'who with your son|where your son|who looking after|where is your little one|where is your little one now|where is your baby|where is your boy|where’s your little one now|where’s your little one':
        '“My mum’s got him,” says Ines. “He’ll have had chips.”',
      'do you trust magpie|do you trust her|do you like magpie':
        '“She told me that I’d nice *posture*,” says Ines. “I’d been holding that gun for thirty hours. I nearly *cried*.”',
      'did nobody help you|did anyone help you|why three months|did you have help':
        '“My mum came, Sundays,” says Ines. “I used to go and stand in the *coal shed*. It was lovely.”',
    },
    rook: {
      'how old you': '“*Fourteen*,” says Rook. The spanner comes up.',
      'where parents|where your parents|who looks after you|where your mum':
        '“She does,” says Rook, and hits MAGPIE, quite fondly, with the flat of her hand.',
      'have you eaten|are you hungry': '“*Always*,” says Rook.',
      'who taught you|how you learn': '“I took her apart,” says Rook. “Then it was *dark*, so I had to put her back.”',
      'favourite|what you like': '“The noise when it *fits*,” says Rook.',
      'are you scared|are you afraid': '“I’m *furious*,” says Rook. “It’s the same, only you get more done.”',
      'why you swear|what you say|what did you call her|what did you say to her': '“I only said *bum*,” says Rook.',
      'what are you angry about|why are you angry|what is rook angry about|why are you so angry':
        '“*Washers*,” says Rook. “And bedtime. And anybody who says *just*.”',
    },
  },
};
