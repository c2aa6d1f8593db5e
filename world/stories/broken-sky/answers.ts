/*
 * Holds a story's written replies to questions a player may ask, as one constant data object with
 * no functions and no state that changes. Each entry pairs a key, which lists several wordings of
 * one question separated by `|`, with the finished line of prose that answers it. Entries sit in
 * three groups: `tale` for the story at large, `scenes` split by scene, and `cast` split by
 * character. The import is type-only, so it vanishes when compiled and the object depends on
 * nothing at run time; `StoryAnswers` serves only to check the shape.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, without articles or question marks, as in `is there crack in sky`. One
 * wording may sit in several groups with different replies: `what do i do` gets breathing advice
 * in `tale` but “Knock him out of the ring” in `tournament`, and `how old you` differs between
 * `toad` and `qiao`. The whole joined string is the property name, so the compiler compares
 * complete keys and won't notice a single wording repeated inside another key. Replies name their
 * own speaker, whatever group they are in, and mark stress with asterisks. Apostrophes are curly
 * because a straight one would end the single-quoted string.
 */
export const brokenSkyAnswers: StoryAnswers = {
  tale: {
    'do i still get to stay|can i still stay|do i get to stay|am i allowed to stay|can i stay here|will you send me home':
      '“There’s a bowl with your name on it,” says Elder Qiao. “They paint them first, and ask *afterwards*.”',
    'what do you do with people like me|what happens to people like me|what do they do with people like me here':
      '“We had a pear, once,” says Elder Qiao. “He was very happy. He did the *stairs*.”',
    'did it smell for gold ones|does it smell for gold|did stone smell for others|did it smell for others':
      '“For the gold ones it *hums*,” says Elder Qiao. “Nobody has ever asked it for seconds.”',
    'where do i sleep|where i sleep|where is my room': '“There’s a shed,” says Elder Qiao. “It has a *toad*.”',
    'do i pass|did i pass|am i in':
      '“You are certainly *in*,” says Elder Qiao, looking at the root. “I’m not sure that you’ll come out.”',
    'who is laughing|who laughed|who said that|who said that at back|who at back|who said it’s turnip|who called it turnip':
      '“The back row,” says Elder Qiao. “They’re *Silver*. They have to have something.”',
    'is it bad|am i in trouble|are you angry':
      '“I’m four hundred and six,” says Elder Qiao. “I had thought that I was done with being *surprised*.”',
    'can i plant it|what do i do with turnip|can i keep turnip':
      '“It appears to have planted *itself*,” says Elder Qiao. The stone has got a root.',
    'what colour is jade|what is thunder|what are elements|what should i have got':
      '“Thunder is good,” says Elder Qiao. “Jade is better. There was once a boy who was *Soup*.”',
    'who qiao|are you in charge|who is elder':
      '“I teach *Breathing*,” says Elder Qiao. “People will keep *doing* it already.”',
    'were you constellation|were you really constellation|are you really star|were you celestial toad|were you really celestial toad|were you really in sky':
      '“The *Lesser Bucket*,” says Little Toad. “Third on the left. There’s a gap.”',
    'how long have i been here|when did i come here':
      '“Since breakfast,” says Elder Qiao. “There was a mistake with a *list*.”',
    'what are immortals like|what immortals like|are you immortal':
      '“Punctual,” says Elder Qiao. “It’s a dreadful thing, to be punctual for *ever*.”',
    'who strongest|who best here|who is strongest':
      '“That has always been rather *clear*,” says Elder Qiao, and looks at the leaf.',
    'is it edible|can i eat it|can i eat turnip|is turnip edible': 'Somebody at the back has already got the salt out.',
    'what did i do|did i do something wrong|what have i done':
      '“You put your hand on a stone,” says Elder Qiao, “and it grew a *vegetable*. I have been here for four hundred years. It had never so much as *sprouted*.”',
    'is sky falling|will sky fall|is it going to fall': '“It does not *fall*,” says Bai Ruolan. “It leaves.”',
    'where are we|what mountain|how high are we': '“High enough to hear it creak,” says Little Toad.',
    'can i learn sword|teach me sword|can you teach me': '“Stand,” says Bai Ruolan. “That is the first year.”',
    'did anyone else get vegetable|anyone else get turnip|has this happened before':
      '“Once,” says Elder Qiao, with his eyes shut. “A *leek*. He went a very long way.”',
    'can i touch stone again|can i try again': '“*Psst*,” says the stone. “I’m not supposed to have favourites.”',
    'what grade turnip|is turnip good|is it good or bad|is there grade for this|is there grade for turnip|what grade':
      '“They don’t *grade* them,” says Little Toad. “They boil them. It comes to the same, if you think about it.”',
    'who are you in my pocket|who is talking|who said that|where voice from':
      '“Down HERE, brat,” says your pocket. “The Celestial Toad. *Formerly*.”',
    'what happens to me now|am i expelled|do i have to leave': '“You get a robe,” says Elder Qiao, “and a bucket.”',
    'why is everyone laughing|why are they laughing|are they laughing at me':
      '“They are *relieved*,” says Bai Ruolan. “Each of them was afraid that it would be theirs.”',
    'why turnip|why is it turnip|why did i get turnip':
      '“Somebody had to,” says Elder Qiao. He sounds like a man who has been waiting to say so for four hundred years.',
    'what is spirit root|what root mean|what is root for':
      '“It’s what heaven sees when it looks at you,” says Little Toad. “It looked at you, brat, and thought of *lunch*.”',
    'what is sect called|what is this place|where is azure peak':
      '“The Azure Peak Sect,” says Bai Ruolan. “There are nine hundred of us, and one bath.”',
    'how many disciples|how many people here':
      '“Nine hundred,” says Bai Ruolan. “Eight hundred and ninety-nine have asked me about you.”',
    'what sky sound|what was that sound': '“Large crockery,” says Elder Qiao.',
    'why did sky crack|why sky breaking|who broke sky|what broke sky':
      '“It’s old,” says Little Toad. “And nobody ever *waters* it. I said so. I said so for an AGE.”',
    'what is behind sky|what above sky|what in crack': '“*Out*,” says Little Toad, and for once does not go on.',
    'who was mu|who senior sister mu|what happened mu':
      '“She braided my hair on my first day,” says Bai Ruolan. “She did it too tight. I have never been able to get it *that* tight.”',
    'can turnip fight|is turnip strong|what can turnip do':
      '“It can *stay where it is*,” says Little Toad. “You’d be surprised how few people have thought of that.”',
    'can i change root|can i get another root':
      '“You could have it out,” says Elder Qiao. “I knew a man who did. He became very *popular*. He’s dead.”',
    'who can teach me|who is my teacher|who teaches':
      '“I do,” says Bai Ruolan. “Unofficially. On the other side of a wall.”',
    'what am i supposed to do here|what do disciples do':
      '“Carry water,” says Bai Ruolan. “Up. After nine years they tell you about the *pump*.”',
    'how big is toad|why is toad small': '“I am *folded*,” says Little Toad.',
    'what is leaf for|is leaf edible|can i eat leaf':
      '“It’s your FACE, brat,” says Little Toad. “In a manner of speaking. Would you eat your face?”',
    'did you hear that sound|did you hear plate|did you hear that noise|did anyone hear that|did you hear plate sound':
      '“I *felt* it,” says Elder Qiao. “In the knee. As a rule it’s only rain.”',
    'is turnip root real|is turnip real root|is that real root|is turnip root real thing|does turnip root exist':
      '“There’s a drawing of one in the oldest scroll,” says Elder Qiao. “We’d always thought that it was a *stain*.”',
    'has stone ever grown anything|has stone grown anything before|has stone done this before|did stone ever grow something':
      '“Only *older*,” says Elder Qiao. He pats it. “Well done,” he says, to the stone.',
    'has stone ever been wrong|is stone ever wrong|can stone be wrong|does stone make mistakes|has stone been wrong before':
      '“Once,” says Elder Qiao. “It told me that I’d go *far*.” He has had the same bench since the last comet but two.',
    'where do people with no root go|where people without root go|what happens to people without root|what if you have no root|where do rejects go':
      '“Home,” says Elder Qiao. “They marry, and get fat. We send them a card, in the years when we feel *strong* enough.”',
    'can turnips fly|can turnip fly on sword|do turnips fly|can i fly on sword|can turnips fly on swords':
      '“One did,” says Little Toad. “I was *under* it.”',
    'does turnip beat thunder|does turnip beat jade|is turnip better than thunder|can turnip beat lightning|does turnip beat gold':
      '“Thunder goes *off*,” says Little Toad. “A turnip keeps.”',
    'how long turnip waiting in there|how long was turnip in there|how long was it in stone|how long has turnip been there':
      '“It’s been asking for you since the spring,” says Elder Qiao. “I told it that you were still in the *pond*.”',
    'why did nobody look up|why did nobody else look up|why didn’t they look up|why nobody looking at sky':
      '“They’re immortals,” says Elder Qiao. “If one doesn’t look, it has generally gone by the next *century*.”',
    'what am i meant to do now|what should i do|what do i do':
      '“Sit down, breathe in, and don’t let anybody *peel* you,” says Little Toad.',
    'how do i cultivate|how do you cultivate|teach me to cultivate':
      '“One breathes in heaven and earth, and doesn’t *fidget*,” says Little Toad. “Yours goes down. Let it. It knows the way.”',
    'what is root|what does root mean':
      '“What you do it all *with*,” says Little Toad. “Some have thunder. You’ve a vegetable. I’ve known thunder. It’s no good in a stew.”',
    'how did i get into sect|how did i get in|why was i admitted':
      '“There was a list,” says Elder Qiao. “You were the line below it. It’s where I’d rested my *cup*.”',
    'can i take test again|can i try again': '“You may,” says Elder Qiao. “The stone has asked to lie down first.”',
    'what is this book|what is book with volume four|what book is that|what is book about':
      '“It is a manual,” says Bai Ruolan. It has a pirate on the cover. He has lost several *buttons*.',
    'how do i apologise|are you offended': '“I have put it under *snow*,” says Bai Ruolan.',
    'who is my master|who teaches me|who will teach me':
      '“I have you on Tuesdays,” says Elder Qiao. “Do bring a cushion.”',
    'how strong is bai ruolan|is bai ruolan strong':
      '“She once cut the *north* wind,” says Little Toad. “It goes round us now.”',
  },
  scenes: {
    opening: {
      'has anybody ever had turnip|has anyone had turnip|ever had turnip|is there another turnip':
        '“There was a leek, under the last dynasty,” says Elder Qiao. “They sent him *home*. It has been ticking ever since.”',
      'what is wrong with sky|what’s wrong with sky|is sky breaking|what happened to sky|is there crack in sky|is sky broken':
        '“There’s a crack in it,” says Elder Qiao. “It has been there for a thousand years. One doesn’t mention it at *dinner*.”',
      'will they throw me out|will you throw me out|will you expel me|do i have to leave|can i stay|throw me out|will i be expelled':
        '“For a *vegetable?*” says Elder Qiao. “We once had a boy whose root was Fog. We never even found him to tell him.”',
      'what happens now|what happens next|what do i do now|what now':
        '“You sit with the others at dawn, and breathe,” says Elder Qiao, “and we see what comes *up*.”',
      'what is ninth root|why ninth root|which is ninth root':
        '“There are eight on the chart,” says Elder Qiao. “And then there’s a space, with a ring on it, where for nine hundred years I’ve been putting my *tea*.”',
      'what do others have':
        '“Thunder, jade and gold,” says Elder Qiao. “They’re extremely shiny. You can’t do a thing with them in a *stew*.”',
    },
    dawn: {
      'can i become immortal|can i still become immortal|will i become immortal|will i be immortal':
        '“It comes up again every *year*,” says Little Toad. “Up there we called that cheating.”',
      'growing something|am i growing something|what am i growing|what am i planting|what grows there|what is growing':
        '“A root,” says Little Toad. “It’s past the cellars. It has just asked somebody the way to the *river*.”',
      'what’s under ground|what is under ground|what’s down there|what is under me':
        '“Rock,” says Little Toad, with his ear to the seam of your pocket. “And then *you*. You go on for longer than the rock does.”',
      'what were you before|who were you before|what were you|what did you use to be':
        '“*Eleven stars*,” says Little Toad. “I fell out through the crack. I had been leaning on it.”',
      'is it dangerous|is this dangerous|will it hurt me|can it hurt me': '“Only to *floors*,” says Little Toad.',
      'what happens if i keep going|what if i keep going|what happens if i go on':
        '“You get bigger,” says Little Toad, “where nobody’s *looking*. I’d recommend it. I did it the other way.”',
      'what happens if i force it up|what if i force it up|what happens if i force it|what happens if i push it up':
        '“It’s very full up there,” says Little Toad. “I should expect a *bang*.”',
      'what do others see|what do others think|did anybody notice|has anybody noticed':
        '“Somebody on a warm patch,” says Little Toad. “Two of them are wondering whether there’s room for a *knee*.”',
      'why is ground warm|why is it warm|why ground warm':
        '“It’s *pleased*,” says Little Toad. “They’ve been breathing in off this mountain for a thousand years. You’re the first who has put anything back.”',
      'what does elder say|what does elder qiao say|what does elder qiao think':
        '“*Mm*,” says Elder Qiao, without opening his eyes. From him it’s very nearly a *diploma*.',
      'what did it see there|what did it see in there|what did energy see|why did energy turn round|what did it not like':
        '“*Furniture*,” says Little Toad. “You’ve no idea what most people’s are like: bare walls, and a sword. It didn’t care to come through in its *boots*.”',
      'has anyone gone down before|has anyone ever gone down|who went down before|did anyone plant before|who else went down':
        '“Worms,” says Little Toad. “And one very great king; but he’d been *buried*.”',
      'does it hurt them|does it hurt others too|does it hurt them too|does it hurt everyone':
        '“That’s what the *faces* are,” says Little Toad. “They’ve been told that it’s wisdom coming.”',
      'what is at bottom|what is that thing at bottom|what is down there|what thing at bottom':
        '“The rest of the mountain,” says Little Toad. “People *will* only ever sit on the end of it.”',
      'how did you become toad|why are you toad|how you toad':
        '“I was *looking down*,” says Little Toad. “You’d be surprised how few do. I leaned.”',
      'what if i plant too much|what happens if i plant too much|how much can i plant':
        '“Then there’ll be *lunch*,” says Little Toad.',
      'what are meridians|what wrong with my meridians|why backwards':
        '“They go *down*,” says Little Toad. “Everybody else’s go up. It’s very crowded up there.”',
      'where do you live|where you sleep|why are you toad': '“Your left sleeve,” says Little Toad. “It’s *roomy*.”',
      'what is qi|what is energy|what are we breathing':
        '“It’s like soup,” says Little Toad, “only you’re the *bowl*. You’re not. You’re the *carrot*.”',
      'can others see|does anyone see': '“They’ve got their eyes shut,” says Little Toad. “It’s the whole *method*.”',
      'how do i stop it|how stop':
        '“Think of something *cold*,” says Little Toad. You think of the stairs at home. A leaf comes up.',
      'is that bad|is it bad': '“It’s *original*,” says Little Toad. “That’s what they said about me.”',
      'why going down|why does it go down|where does it go':
        '“Where it’s *wanted*,” says Elder Qiao, with his eyes shut.',
      'what am i planting|what will grow|what growing':
        '“Ask me in spring,” says Elder Qiao. He seems to be looking forward to it.',
      'is floor hot for you|is ground warm for you too|does anyone else feel it|does anyone feel ground move|does anyone else feel ground|do you feel ground move|is it warm for anyone else':
        '“Eyes *shut*,” says a master, to nobody in particular. His own mat has begun, very slightly, to rise.',
      'how did you end up in my pocket|how you get in my pocket|why are you in my pocket|why my pocket|how did you get in my pocket':
        '“I was aiming for the *Emperor*,” says Little Toad. “You moved.”',
      'has any other cultivator done this|has any cultivator done this|has anybody done this before|did anybody else do this|am i only one who does this|has anyone planted it before':
        '“One,” says Little Toad. “He’s the *pine*, by the gate. Very good company. Drops things.”',
      'does it hurt mountain|does it hurt ground|am i hurting mountain|does mountain mind|does ground mind':
        '“You’re scratching its *back*,” says Little Toad. Under you nine miles of rock move over a little, so that you can get at the other side.',
      'how deep does it go|how deep is it|how far down does it go|where does it end':
        '“Right through,” says Little Toad. “There’s a man on the other side, this minute, looking at his *rice*.”',
      'who said that|is my pocket talking|who spoke|did my pocket talk|is pocket talking':
        '“Your pocket isn’t talking,” says Little Toad. “It’s being talked *from*.”',
      'what happens when it comes up|when will it come up|when does it come up|what comes up':
        '“It’ll want a *stick*,” says Little Toad. “Then it’ll want telling how tall it’s got. I was just the same.”',
      'why were you thrown out of heaven|were you thrown out|why thrown out|why did heaven throw you out|did they throw you out':
        '“I *left*,” says Little Toad. “They only held the door for me. It was in the floor.”',
      'is it dangerous|is it dangerous to plant heaven|is it safe to plant it|will heaven be angry|does heaven mind':
        '“Heaven’s got *plenty*,” says Little Toad. “It only counts it on feast days.”',
    },
    lake: {
      'are you cold|is she cold|why are you cold|why is she always cold|are you always cold|why is she cold':
        '“Since I was nine,” says Bai Ruolan. “It is entered under *talent*.”',
      'why does she practise alone|why do you practise alone|why alone|why are you alone':
        '“The others stand where I can see them *admire* me,” says Bai Ruolan.',
      'does turnip get cold|does my turnip get cold|does it get cold|is my turnip cold':
        'You feel for it. It’s a long way down, in the dark, with its collar turned up. It seems to be having a *wonderful* time.',
      'what are white flowers|what are flowers|what are those flowers|what are white things':
        '“Cuts,” says Bai Ruolan. “The air has not *noticed* yet.”',
      'what happens if i step on ice|is ice safe|will ice hold|will ice break|does ice hold':
        '“It will hold,” says Bai Ruolan. “I have *spoken* to it.”',
      'why do you cut nine|why nine|why nine cuts|why does she cut nine':
        '“The scroll says ten,” says Bai Ruolan, “and then *bed*.”',
      'what’s under ice|what is under ice|look under ice|what’s in lake':
        'A carp. It’s standing quite still, with its mouth open, just under her feet. It has been to every one of these since *November*.',
      'what is she afraid of|what are you afraid of|what does she fear':
        '“There was somebody before me who was the best,” says Bai Ruolan. She looks up, at a place where the dark does not quite *match*.',
      'what happens to flowers|do flowers fall|what happens to white flowers|do they fall or stay|where do flowers go':
        '“They come down at sunrise,” says Bai Ruolan, “all together. The cook believes that it is *hail*.”',
      'can you make another|can you make another flower|will you make another|make me another flower':
        '“I have made four hundred thousand,” says Bai Ruolan. She makes one more. She makes it rather *thicker*.',
      'has anyone made you something|did anyone ever make you something|has anybody ever made you anything|did anyone give you present':
        '“A timetable,” says Bai Ruolan. She thinks. “It had a *border*.”',
      'why always alone|why are you alone|why you alone':
        '“They’re afraid that I’ll *win*,” says Bai Ruolan. “At lunch. I don’t know how one would.”',
      'want some soup|do you want turnip|would you like some':
        'She looks at it for nine breaths. “Is it *hot*?” says Bai Ruolan, to the sword.',
      'why white flowers|how do you make flowers':
        '“It is only *water*,” says Bai Ruolan. “One tells it when to stop.”',
      'why practise at night|why here at night|why are you out here|why practise at midnight|why you practise at midnight|why midnight':
        '“By day they *clap*,” says Bai Ruolan.',
      'how deep ice|is ice safe|is it cold':
        '“I made it,” says Bai Ruolan. She looks at it as one looks at one’s own cooking. “It is safe. It is not *welcoming*.”',
      'do you ever rest|why always practise':
        '“There is a date,” says Bai Ruolan. “It is in my diary. It only says *sky*.”',
      'how did you know i was here|how you know i was here|did you hear me|did you hear me coming|how you know it was me':
        '“Things come up, where you have stood,” says Bai Ruolan. She points with the sword. There’s a line of daisies behind you, half the way round the lake, in the *snow*.',
      'why whisper to sword|why whisper it to sword|why talk to sword|why ask sword|why not say it to me':
        '“A sword does not look *back*,” says Bai Ruolan. She turns it a little, until she has you in the blade.',
      'who is pirate|what is book about':
        '“He’s *reluctant*,” says Bai Ruolan. “No. She is reluctant. He has a ship.” It is the most that you have ever heard her say.',
      'what are you practising for|why practise so hard|what are you training for':
        '“The sky,” says Bai Ruolan. “When it opens they’ll send whoever’s best. I should like it to be somebody who has *practised*.”',
    },
    tournament: {
      'making them slip|am i making them slip|did i make them slip|do i make them slip|is it me who makes them slip':
        '“You *shed*,” says Little Toad. “It’s nothing to be proud of. Be proud of it.”',
      'what happens if i lose|what if i lose':
        '“Then I shall have defeated a *vegetable*,” says the Young Master. It’s the first time that he has thought about it. The fan stops.',
      'what is his root|what root does he have|what does gold sword do|what is gold sword|what’s gold sword|what is gold sword sect':
        '“Gold,” says the Young Master. “It cannot be sharpened, and it is too heavy to *lift*. It is worth a great deal.”',
      'what does elder think|is elder watching|what does elder qiao think|where is elder qiao':
        '“He’s asleep,” says Little Toad. “He’s asleep with his *fingers crossed*.”',
      'is that me doing it|am i doing that|is leaf me|am i making them slip|same leaf|was it same leaf':
        '“You’re *leaning* on the floor,” says Little Toad. “It’s leaning back. It’s got no idea how strong it is.”',
      'did you want to be here|did you want to be here today|do you want to be here|do you like fighting|do you enjoy this':
        '“There isn’t a *form* for that,” says the Young Master. He looks at the crowd, and the flute, and the leaf. “There’s a lake near us,” he says, quite low. “It has boats.”',
      'is his father watching|who is he when his father isn’t watching|where is his father|which one is his father':
        '“Third row,” says Little Toad. “He’s the one who’s watching the *sword*.”',
      'what do you get if you win|what if you win|what does winner get|what is prize':
        '“Another one,” says the Young Master. “In the *spring*.” The fan has come down by about an inch.',
      'who is judging|who is judge|is elder asleep|is elder qiao asleep|is judge asleep':
        '“I’m listening for the *bump*,” says Elder Qiao, with his eyes shut.',
      'what is gold sword rooted in|how did he get first grade|does gold grow|where is gold rooted':
        '“In his *father*,” says Little Toad. “It’s a very dry soil.”',
      'any tips ruolan|have you any tips|do you have tips':
        '“Do not *beat* him,” calls Bai Ruolan. “He’d have to practise. Let him run *down*.”',
      'what is your name|who are you':
        '“The *Young Master*,” says the Young Master. Somebody at the back asks him what his mother calls him. The flute stops.',
      'why theme tune|who plays tune|who playing music|who is playing music|where musicians hiding':
        'There is a boy behind the Young Master, with a flute. He is eight. He would like to go *home*.',
      'what do i have to do|how do i win|what do i do':
        '“Knock him out of the ring,” says Little Toad. “Or stand there. It’s been *working*.”',
      'why is everyone slipping|why everybody slip|why do they slip':
        '“It’s a *leaf*, brat,” says Little Toad. “You’ve been leaving them about.”',
      'what do i win|what is prize|what does winner get|what winner get|what winner win':
        '“A sword,” says Little Toad, “and a speech. You can give back the sword.”',
      'who is young master|what his name|what young master called':
        '“He’s called Young Master,” says Little Toad. “His *mother* calls him that.”',
      'why did he come|why does he fight':
        '“My father wishes it,” says the Young Master. He looks up at the box. His father is eating a pear.',
      'what is fan for|why fan|why does he need fan|why do you need fan|why fan freezing':
        '“It’s for the *pauses*,” says the Young Master.',
      'did your mum buy fan|did your mum buy it|who bought your fan|where did you get fan|did daddy buy it|who gave you fan':
        '“She *painted* it,” says the Young Master. He has put it behind his back.',
      'is my first opponent all right|is first opponent ok|is opponent hurt|are others ok|what happened to others|are people who slipped ok':
        '“They’re all in the infirmary,” says Little Toad. “They’ve asked for *seeds*.”',
      'where leaves come from|where do all these leaves come from|whose leaves|why so many leaves|did i drop leaves|where leaves from|where all leaves from|where all these leaves':
        '“Off *you*,” says Little Toad. “It’s autumn, all down your left side.”',
      'is gold sword real gold|is sword real gold|is it real gold|is that gold|is your sword gold':
        '“It’s gold *leaf*,” says the Young Master. There is a silence. He has heard it, too.',
      'how much did your father pay|how much did your daddy pay for final|did your father pay|did your father buy your place|who paid for final':
        '“He gave them a wing,” says the Young Master. “It’s on the *infirmary*. I’m told that it’s full.”',
      'has he ever been hit|have you ever been hit|has he ever actually been hit before|has anyone ever hit you|did anybody ever hit you':
        '“One has *people*, for that,” says the Young Master.',
      'how do i beat him|how can i win|how do i win':
        '“He strikes upwards,” says Little Toad. “They all do. I’d be *lower*.”',
      'why does he hate me|why does young master hate me':
        '“He had a speech ready for somebody *important*,” says Little Toad.',
    },
    tuesday: {
      'you knew about this|you knew|did you know|did you know about this|did elder qiao know':
        '“I’ve felt the draught for nine hundred years,” says Elder Qiao. “Why do you suppose that I let in a *turnip?*”',
      'what happens if nobody closes it|what if nobody closes it|what happens if it stays open|what happens if nobody mends it|what happens if she fails':
        '“Then it’s the next mountain,” says Elder Qiao, “and after that it’s whoever would have *missed* it.”',
      'can she close it|can ruolan close it|can she mend it|can she hold it|will she close it':
        '“She can *hold* it,” says Elder Qiao. “They could all hold it. There has never been anything so well held.”',
      'what can i do|how can i help|what should i do|what must i do':
        '“What you’ve been doing to my *floors*,” says Elder Qiao.',
      'is she going to die|will she die|will ruolan die|is ruolan going to die|will she be ok':
        '“She’ll stay up there,” says Elder Qiao. “They’re all up there still. One sees a *hand*, on a clear day. I’ve stopped going out on clear days.”',
      'who closed it before|who mended it before|who went before|who held it before':
        '“Senior Sister Mu,” says Elder Qiao. “And before her a boy called Shen, who could juggle. I could go on. I *do*, about four in the morning.”',
      'were there people on mountain|were people on that mountain|was anybody on mountain|did anyone live there|who lived on mountain':
        '“There’ll have been a cook,” says Little Toad. “There’s always a cook.” He has got out of your pocket, and he isn’t looking at you.',
      'are you scared toad|are you scared|are you frightened|is toad scared':
        '“I’m a *toad*,” says Little Toad. “This is my colour.” He has hold of the lining of your pocket, all the same, with both hands.',
      'who papered sky|who papered it|what did they cover up|what did they want to cover up|who put up wallpaper|who made sky':
        '“People in a *hurry*,” says Little Toad. “One can tell by the corners.”',
      'did you know this would happen|did you know|did elder know|how long have you known':
        '“I heard it on your first morning,” says Elder Qiao. “I did so hope that it was the *plates*.”',
      'why tuesday|why on tuesday': '“Nobody’s ever *ready*, on a Tuesday,” says Little Toad.',
      'who pirate|what pirate|who is pirate':
        'You look at the page. He has a wooden leg, and a garden. He has just decided not to go back to *sea*.',
      'how do we fix it|how fix sky|how mend sky':
        '“With the strongest person there is,” says Little Toad. “It’s what they’ve always done. They’ve always had to do it *again*.”',
      'where did she go|where is ruolan|is she dead|will she die':
        '“Up,” says Elder Qiao. He is not asleep at all. “They always send the *best* one. I’ve never understood it. You don’t mend a roof with the cook.”',
      'what was mountain called|which mountain':
        '“S,” says Little Toad. “Something with an S. I used to set behind it.”',
      'what is that thing|what thing is that|you lived up there what is that|what is that toad|what lives up there':
        '“It’s what there was *before*,” says Little Toad. He has gone a very pale green. “It used to come to the window.”',
      'was there village on mountain|did people live on mountain|were there people on mountain|was there anybody on mountain':
        'Elder Qiao nods towards the gate. There’s a signpost there. *Tea, two miles*, it says, and points at nothing *whatever*.',
      'where did people on mountain go|where people on mountain go|what happened to people on mountain|are people on mountain dead':
        '“Nowhere, as long as somebody minds,” says Elder Qiao. “There was a woman up there who did a very good *dumpling*. Think of her, would you? I’m doing the goats.”',
      'what colour is it|what colour is that|what colour is behind sky|what colour is hole':
        '“Don’t *ask* it,” says Little Toad. “It’ll try one on.”',
      'why did she unpin her hair|why take her hair down|why her hair down|why unpin hair|why did she take her hair down':
        '“So that there’s something to pick *up*,” says Elder Qiao.',
      'can frost mend sky|can frost even mend sky|will frost hold|can she mend sky|is frost strong enough':
        '“Until the *spring*,” says Elder Qiao. He says so of most things. It’s the first time that it has sounded like that.',
      'has sky ever opened before|has sky opened before|did sky open before|when did sky last open':
        '“Once in a thousand years,” says Elder Qiao. “They took minutes, the last time. They stop in the middle of a *wo*.”',
      'is she coming back|will she come back|when will she come back|is ruolan coming back|will ruolan come back':
        '“She’s left her *slippers*,” says Little Toad. They stand side by side on the terrace, with their toes to the door.',
      'does it remember us|does it know us|will it remember us|does it remember anything|does it remember us whatever behind':
        '“It never had anything to remember *with*,” says Little Toad. He looks at where the mountain was. “I think it’s collecting.”',
      'did it start when i touched stone|did i start it|did stone start it|did i do this|did it start with stone|did it start|has it started because of me':
        '“Oh, it had *started*,” says Elder Qiao. “It only hadn’t had anybody to show it to.”',
    },
    last: {
      'why is it still cracking|why does it still crack|why can’t they close it|why don’t hands work|why doesn’t it hold':
        '“We are all holding it *shut*,” says Bai Ruolan. “Nobody has put anything in.”',
      'how do you mend sky|how do i mend sky|how can i close it|how do i fix it|how do i mend it|how can i mend it':
        '“How do you mend a *bank*, after rain?” calls Elder Qiao. “You want something in there with roots!”',
      'will i die|am i going to die|will it kill me':
        '“Whoever heard of anything dying of being *planted?*” calls Elder Qiao.',
      'are you dying|is she dying|are you going to die|will you die|is ruolan dying':
        '“I can no longer feel my feet,” says Bai Ruolan. You both look. There is some very clear evening there. “Ah,” says Bai Ruolan.',
      'who are others|who are other hands|whose are other hands|who are they':
        '“Everybody who was ever the *best*,” says Bai Ruolan.',
      'what do you do with crack in garden|crack in garden|what does elder qiao mean|what does he mean|what does elder mean':
        '“You don’t *hold* it!” calls Elder Qiao. “Did you ever see anybody keep a flower bed together with their *hands?*”',
      'what happens if they let go|what if they let go|what happens if you let go|what happens if she lets go':
        '“We have never *tried*,” says Bai Ruolan. All round the crack, for a moment, hundreds of fingers think about it.',
      'what happens if i go down|what if i go down|what happens if i go back|what happens if i leave':
        '“You live,” says Bai Ruolan. “And on clear days there is one more *hand*.”',
      'did pirate get home|does pirate marry her|does he marry her|what happens to pirate|how does book end|did pirate marry her':
        'He marries her. It’s on the very last page; you read it on the way up. He had only gone back for his *spade*.',
      'are they still people|are hands still people|are they people|are they human':
        'One of the oldest lets go with a single finger, and waves it. Then it has to take hold again, quickly. You felt the whole sky *notice*.',
      'what is behind it|what is behind crack|is it soil|is there soil behind it|what is stuff behind it':
        '“It’s what there was before anybody *swept*,” calls Elder Qiao. “Put your thumb in!”',
      'what does go down mean|does she mean leave her|what do you mean go down|does she mean leave or root':
        '“I mean go *home*,” says Bai Ruolan. One of her feet has got itself hooked round your ankle. She seems not to have been told.',
      'why did nobody bring gardener|why no gardener|did nobody bring gardener|why nobody brought gardener':
        '“They sent their *best*,” calls Elder Qiao. “The gardener would have been round the back. He’d have been wondering about the noise.”',
      'who are hands|whose hands': '“The strongest,” says Bai Ruolan. “In order.”',
      'can i save her|can she come down|how save her':
        '“You don’t hold up a *seedling*,” calls Elder Qiao, very far below. “You give it something to stand IN!”',
      'are they still alive|are hands alive|are they alive|are they dead|can they feel':
        '“One of them has done my hair,” says Bai Ruolan. It’s in a plait. It’s a good deal too *tight*.',
      'why can i see stars through you|why see through you|why are you see-through|are you disappearing|are you fading':
        '“I am becoming the *patch*,” says Bai Ruolan. “It begins at the sleeves.”',
      'what happens if it breaks|what happens if it breaks all way|what if sky breaks|what if you let go|what happens if you let go':
        '“Then it’ll be *Tuesday*,” says Little Toad. “Everywhere.”',
      'how long can you hold it|how long could you hold it alone|how long can you hold on|how long will it hold|how long hold it':
        '“A thousand years,” says Bai Ruolan. “It is the usual *term*.”',
      'did elder know|did elder know all along|did elder know about this|did qiao know about this|did you know elder':
        '“I *suspected!*” calls Elder Qiao. “One doesn’t dig them up to look!”',
      'does it hurt|does it hurt up here|does it hurt being up here|does it hurt holding|are you in pain':
        '“Only the *left*,” says Bai Ruolan. She looks along her arms, to see which that is.',
      'can turnip hold up sky|can turnip hold sky|will turnip hold|is turnip strong enough|can turnip do it':
        '“It’s had up four of my *flagstones!*” calls Elder Qiao.',
      'why didn’t elder come up|why didn’t elder qiao come|why elder not here|why didn’t elder do it|why didn’t qiao come himself':
        '“Somebody’s got to hold the *ladder!*” calls Elder Qiao. There isn’t one. A long way below he has both arms round your stalk.',
      'what will happen to me|what happens to me if i take root|what if i plant myself|what will happen to me up here|what happens to me up here':
        '“You’ll have a view,” says Little Toad. “And *birds*. I won’t lie to you about the birds.”',
      'would something nice come in|would something come in|what would come in|could something nice come in':
        '“It might,” says Bai Ruolan. “Nobody has ever held the *door* for it.”',
    },
  },
  cast: {
    ruolan: {
      'how long you practise|how long you':
        '“Since I was four,” says Bai Ruolan. “I had a very small sword. It’s still the one I miss.”',
      'what sword called|name of sword': '“*Patience*,” says Bai Ruolan. “It was that, or *Tuesday*.”',
      'why hate me|why you hate me|do you hate me':
        '“You *slept*,” says Bai Ruolan. “In the Hall of Ten Thousand Breaths. You *snored*. And heaven came and sat down beside you.”',
      'how long you here|how long you train|how long you practise':
        '“Since I was nine,” says Bai Ruolan. “I was told that it would be a *weekend*.”',
      'what you eat|have you eaten|are you hungry': '“I have had snow,” says Bai Ruolan. “It was adequate.”',
      'favourite book|which book|what you read|what are you reading|what reading these days|what you reading now|what reading these days besides':
        '“*The Pirate’s Reluctant Bride*,” says Bai Ruolan, to the horizon. “Volume four. It belongs to a friend.”',
      'favourite|what you like|what you do for fun':
        '“Plums,” says Bai Ruolan. “And the page before they speak to one another.”',
      'where you from|where you grow up|where you born':
        '“A village with one road,” says Bai Ruolan. “They put up a sign to say that I was from there. I have not been back to *read* it.”',
      'have you ever lost|did you ever lose': '“Once,” says Bai Ruolan. “To a duck. It had better footing.”',
      'do you have friends|who your friend':
        '“I have a *rival*,” says Bai Ruolan, “and a sword, and somebody with a turnip.” It is three more than she had expected.',
      'why white hair|why hair white': '“It was black,” says Bai Ruolan. “On a Monday.”',
      'what you miss|do you miss': '“Being bad at something,” says Bai Ruolan.',
      'do you like me|do you trust me': '“I have lent you a *scarf*,” says Bai Ruolan. “I do not lend scarves.”',
      'what would you do|what after|if you free':
        '“I would open a small tea house,” says Bai Ruolan, with such speed that it must have been furnished for years.',
      'are you cold all time|are you always cold|are you ever warm|do you ever get warm|when were you last warm|have you always been cold':
        '“There was a stove,” says Bai Ruolan. “I was *eight*.” She holds out both her hands, to where it was.',
      'what happened when you were nine|what happened at nine|what happened when nine|why since you were nine':
        '“They laid my hand on the stone, and it went white,” says Bai Ruolan. “I was told to be proud.” She flexes the fingers. “Nobody held it, after that. They would have *stuck*.”',
      'who taught you that cut|who taught you sword|who taught you to fight|who taught you|who was your teacher':
        '“Senior Sister Mu,” says Bai Ruolan. She does it again, more slowly. “It is for *melons*.”',
      'do you ever have fun|do you do anything for fun|do you do things for fun|do you have hobbies':
        '“On the eleventh,” says Bai Ruolan, “I sit *down*.”',
      'did you make joke|did you just make joke|was that joke|did you just joke|are you joking':
        '“It is possible,” says Bai Ruolan. She looks shaken. “I was not *watching*.”',
      'when did you last eat hot|when did you eat something hot|last hot meal|when did you last have hot food|do you eat hot food':
        '“I was given tea, in the Year of the Ox,” says Bai Ruolan. “I have heard that it begins *hot*.”',
    },
    toad: {
      'what you eat|are you hungry|have you eaten':
        '“A moth,” says Little Toad. “It was *beneath* me. Most things were, once.”',
      'how you fall|why you fall|how you get here': '“I leaned,” says Little Toad. “There was a *draught*.”',
      'what constellation like|what like being star':
        '“*Quiet*,” says Little Toad. “You’d be surprised. One twinkles, and one isn’t asked.”',
      'how old you': '“I was there when they hung the MOON,” says Little Toad. “It’s crooked. I *said*.”',
      'favourite|what you like': '“Being pointed at,” says Little Toad. “With the whole arm.”',
      'can you do magic|can you fight|what can you do':
        '“I can SWELL,” says Little Toad. He swells. It is about a quarter of an inch.',
    },
    qiao: {
      'how long you here|how long you elder|how old you':
        '“Nine hundred years,” says Elder Qiao. “I meant to leave after the spring onions.”',
      'what you dream|why you sleep|why always asleep': '“Compost,” says Elder Qiao happily.',
      'why you let me in|why accept me':
        '“You wiped your feet,” says Elder Qiao. “Nobody does that who isn’t thinking about what’s *under* them.”',
    },
  },
};
