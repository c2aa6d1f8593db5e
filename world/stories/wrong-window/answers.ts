/*
 * Holds the canned replies for one story, as plain data with no logic: questions a reader might
 * type, each group paired with the line of prose that answers it. The replies sit at three levels:
 * the whole tale, a single scene, and a single character being spoken to. The same question can
 * appear at more than one level with a different answer, because what Theo knows and what is in
 * view change from scene to scene. Nothing here picks between the levels; that is left to whatever
 * reads the exported object, and the imported type fixes the shape it can rely on.
 */
import type { StoryAnswers } from '../../story';

/**
 * Each key packs several phrasings of one question, separated by a bar, so 'is he crying|is theo
 * crying' gives two wordings one reply. Phrasings are lower case, without question marks and
 * mostly without articles, as in 'who burned cake'; new ones should follow suit. Apostrophes are
 * curly, in keys and replies alike, so they never end the single-quoted strings. Only the whole
 * key must be unique within its block: a repeated phrasing in two different keys leaves both
 * entries standing. Asterisks in replies mark stressed words or written text, and need to stay in
 * pairs. Scene and cast names are lookup keys, so renaming one detaches its replies.
 */
export const wrongWindowAnswers: StoryAnswers = {
  tale: {
    'should i hide|can i hide': 'You could get behind the curtain, if you had one.',
    'how many pages|how many sheets':
      'Three sheets. The last one has only the one word on it, and a good deal of *tape*.',
    'what on his nose|what is on nose': 'It is pencil. He has drawn something, and then thought, and then *scratched*.',
    'can he hear me|can he hear':
      'You try a small *hello*. Across the way he turns his head to the side, as people do for rain.',
    'am i in her flat|is this her flat|did she live here':
      'It is her flat. It still has her hooks in it. Your coat has been on one of them for nine days.',
    'does anyone else see|who else can see|do neighbours know':
      'Eleven curtains move, one after another, in order of age.',
    'why doesn’t he ring|why not ring|why not phone|why letters':
      'There is only the one bell on his side that works, and it is for *Abara*.',
    'where did she go|where she now|who lived here before|where woman who lived here':
      'She left with two suitcases and the good pan. The postman thinks *Porto*.',
    'how long has he done this|how long writing|how long has he been doing this|how long has this been going on|how long has he been this':
      'Nine evenings, since you came. By the old tape on the glass there were a good many before that.',
    'what is he writing|what does letter say|what does it say':
      'It is about a cake. They are all about a cake, in the end. He has underlined *SMELLS*.',
    'whose fault|was it your fault|who burned cake': '“The *sponge’s*,” says Theo loyally.',
    'which oven|whose oven|where did you burn cake|where was fire':
      '“Yours,” says Theo. “It *leans*. You have to put a book under it.”',
    'is letter good|are letters beautiful|what else does he write':
      'Last Tuesday’s was about an umbrella. You had to go and stand in the kitchen.',
    'is he single|is theo single|does he have girlfriend': '“He has a *ladder*,” says Mrs Abara.',
    'why does he write|why letters|why write on window':
      '“He is *better* on paper,” says Mrs Abara. “I have heard him order soup.”',
    'what should i write|what do i say to him': 'You have one marker pen, and the rest of your life to regret it in.',
    'does he know i am here|does he know i read them|did he see me':
      'He has written *TO WHOM IT MAY CONCERN* on the glass with one finger, and rubbed it out again.',
    'is he cute|is he handsome|what does he look like':
      'Round glasses; a jumper that was a present; ink on the nose. You have seen him laugh once, at a pigeon.',
    'is he still there|is he looking|can he see me':
      'He is still there. He has lowered his hand, and is looking at it, as if it had gone on ahead.',
    'who are letters for|who letters for|who is letter for|who does he write to':
      '“Clara,” says Mrs Abara. “She had your flat. She had your *window*.”',
    'who is clara|who is she|what was clara like':
      '“A lovely girl,” says Mrs Abara. “She went to Porto with two suitcases, and left me the *plants*.”',
    'where is clara|where did clara go|where did she go':
      '“Porto,” says Mrs Abara. “She has a job with boats. She sends me a card. It is always the *same* boat.”',
    'what is his name|who is he|who is man across|what is man called':
      '“Mr Lindqvist,” says Mrs Abara. “Third floor, opposite. Theo. He holds doors for *prams*.”',
    'how long has he been writing|how many letters|when did letters start':
      'You count the marks on the glass, where the tape has been. There are nineteen nights that you know of. There may have been nights before you had a light to see by.',
    'what happened cake|how did cake burn|how did cake catch fire|what cake|why did cake burn|why did it burn':
      'Something goes up on the glass. *IT WAS A SPONGE*, it says. And then, after a time, *THE FIRE BRIGADE ATE SOME. TO BE POLITE.*',
    'how far is his window|how far away|how far': 'Eleven metres, you would say. He would know it to the centimetre.',
    'who lives here|who else lives here|what neighbours':
      '“Forty letter boxes,” says Mrs Abara. “Thirty-eight of them are *interesting*.”',
    'why no curtains|where are curtains':
      'You have thought of curtains every evening for nine days, at about this time. Then the light goes on over there.',
    'what city|where are we|what street':
      '“It’s the only courtyard in the city with an echo *and* a lemon tree,” says Mrs Abara. “The rest is traffic.”',
    'should i tell him|what should i do|what do i write':
      'You have a marker pen, and a feeling that he would rather have it from a person than from a *window*.',
    'does he know i’m not her|does he think i’m her|does he know i am not clara|does he know it’s not her':
      'She had curtains. You have a bare bulb, and a coat on a hook. He is an engineer. He *may* have noticed.',
    'who does he think i am|who does he see|what does he think of me':
      'He has put his head on one side. It’s how people look at a word that they have been saying for years, when they see it *written*.',
    'what was her name|what was she called|what is her name|what was old tenant called|what was old tenant’s name':
      'It’s still on your bell, where the tape has lifted. *CLARA*, it says. Somebody has gone over it again, quite lately, in *pencil*.',
    'do i smell cake|can i smell cake|is there cake|what do i smell':
      'You put your nose to the gap in the window. It’s onions. But you could swear that there’s a sponge somewhere behind them, keeping very *quiet*.',
    'what was cake for|why were they baking cake|whose cake was it|whose birthday was it':
      'It was a Tuesday. There are people who need no more *reason* than that, and two of them once had an oven.',
    'what happened to her things|is there anything left here|did she leave anything|what did she leave|anything left in flat':
      'There are eleven coat hangers, and a burnt tin, in the back of a drawer; and a tea towel with a bridge on it, that has never been *used*.',
    'is he crying|is it rain|crying or rain|is he crying or is it rain on window|are those tears':
      'It’s the rain. You wipe the glass with your sleeve, to make sure; and over there, to make sure, he wipes *his*.',
    'why did he look up|why look up now|why did he look':
      'It’s the bulb. You’ve put in a bigger one. For the first time in nine days there is somebody standing in the window that he has been writing to.',
    'where am i|where are we':
      'Number forty, third floor, with one pan and no curtains. You’ve been here for nine days. It still says *Clara* on the bell.',
    'what is he like': '“Tall,” says Mrs Abara, “and sorry about it.”',
    'is he crazy|is he mad':
      'He has ironed the sheet of paper. You can see it from here. People who are mad don’t mind about the *creases*.',
    'why doesn’t he knock|why doesn’t he just knock|why not knock':
      'It’s forty steps, two doors and a concierge. With paper there’s only the *air*.',
    'what colour is his jumper|what is he wearing':
      'Green, with one elbow in another green. Somebody has darned it who was thinking of something *else*.',
    'what is my flat like|what is in my flat':
      'One pan, no curtains, and a very good view of somebody else’s *feelings*.',
    'is he handsome|is he good looking':
      'It’s eleven metres, and it’s raining. You find that you’ve wiped the *glass*.',
    'what time is it': 'Nine. It’s when his light comes on. You’ve stopped looking at the *clock* for it.',
  },
  scenes: {
    opening: {
      'who is he writing to|who does he write to|who is it to':
        '*CLARA*, it says in one corner, very small, where he has tried out the pen. Nobody of that name lives here. You’d have *noticed*.',
      'he thinks i’m her|does he think i’m her|does he think i am clara':
        'He must do. You move to the left, and his eyes go with you. But he has put his head on one side, like somebody looking at a word that has for once been spelt *right*.',
      'who is parcel for|what is in parcel|whose parcel':
        'It’s addressed to somebody at number forty, with a *C*. It rattles. Mrs Abara has already pencilled on it what it is: *spoons*.',
      'who was tenant before me|who lived here before|who had flat before|who was here before me':
        'There’s still a name on your letter box, under the new tape. *Clara*, it says, with a very small boat.',
      'does he know she moved out|does he know she’s gone|does he know she left':
        'It doesn’t look like it. He has put *YOU* in four places, and gone over each of them twice.',
      'what happens if i don’t tell him|what if i don’t tell him|what happens if i say nothing|should i tell him|should i tell him she’s gone|do i tell him':
        'Then there’ll be another one tomorrow. You notice that you’ve thought of that as a point in *favour*.',
      'has he ever seen me|has he seen me|can he see me':
        'He’s looking at you now. You’re in a towel, with a fork. It would have to be *tonight*.',
      'did they break up|what happened between them|are they together':
        'One doesn’t write in capitals to somebody who’s in the next room.',
    },
    'pizza-box': {
      'who does he take me for|who does he think this is|who does he see':
        'Somebody taller, you’d say. He keeps looking a little way over your *head*.',
      'what do i write|what should i write|what can i write|what would be good thing to write|good thing to write|what is best to write':
        'The truth would fit. So would *HELLO*. You’ve room for about nine words, if the pen lives.',
      'what happens if i don’t write|what if i don’t write anything|what if i don’t answer|what happens if i don’t answer':
        'Then he’ll take his hand off the tape, and bow, and put out the light. You can see him getting *ready* to.',
      'what does he write back|what does he answer|what does he say back':
        'Nothing yet. It’s your turn. He’s holding up an empty sheet, to show that there’s no *hurry*.',
      'where is clara|where did clara go':
        'Not here. There’s a nail in your wall where she had something, and a clean place round it, in the shape of a *boat*.',
      'does he know|does he know she is gone|did he know':
        'He looks at you for rather a long time, for somebody who has only now been surprised.',
      'what pizza was it|what kind of pizza|which pizza|what was on pizza':
        '*Extra olives*, it says on the lid. You don’t like olives. It was the only way to get to the *minimum order*.',
      'has he been waiting long|how long has he stood there|how long has he been waiting there':
        'There was steam coming off his tea, when you began to look for the pen. There isn’t any *now*.',
      'does he look sad|does he look scared|how does he look|does he look sad or scared|does he look like he’d laugh|does he seem nice':
        'He looks like somebody who has put on a tie and a bathing suit, so as to be ready for *either*.',
      'what if he stops writing|what if he stops|will he stop writing|what if he never writes again|what if he stops writing when he knows':
        'You look at his window. There are years of old tape on that glass. It may very well be all that’s holding it *in*.',
      'how do i tell him|how do i tell him without breaking his heart|how do i say it|how do i break it to him|how can i tell him gently':
        'In capitals, you’d think, and not too near the *edge*.',
      'what does he do for living|why does he tape so neatly|what is his job|what does he do for living that he tapes so neatly':
        'There’s a drawing board behind him, and a very small bridge, made of spaghetti. Somebody has hung a *kettle* from it, to see.',
      'can he read my writing|can he read it from there|can he read that|is it big enough|can he read my writing from there':
        'He has put on his other glasses, on top of the first. He gives you a *thumb*.',
      'who are these for|who are they for|who were these for|who is it for|write who are they for|write who for':
        '*THEY WERE FOR CLARA*, he writes. He looks at the second word for so long that you could have made a *sandwich*.',
      'what is he wearing|what’s he wearing|what has he got on':
        'A jumper with a bridge on it. Whoever knitted it had run out of grey, and done the river in *orange*.',
      'what is your name|what’s your name|what’s he called|what is his name':
        '*THEO*, he writes. And under it, since there’s room: *SORRY. LINDQVIST.*',
      'does he read it twice|does he read it again|did he read it':
        'Twice, and then the *middle* again. You know that one. It’s how you read his.',
      'do i want him to stop|will he stop writing if i tell him|should i be honest':
        'You look at the pen, and at the clock. It’s ten past eight. You have been home by eight every evening this week, and you’d told yourself that it was the *bus*.',
      'is that worse|does it look cruel|is it cruel':
        'He has his head on one side. Whatever it is, he is reading it as if it had been *meant*.',
      'how do i know it’s eleven metres|how do i know|how did he know eleven metres':
        'You paced it out, on your second night, along the corridor, in socks. You would rather that nobody asked *why*.',
    },
    ladder: {
      'build bridge|is he building something|will he build bridge':
        '“He hasn’t *said* so,” says Mrs Abara. “He has only asked me what the wall can carry.”',
      'he likes me|does he like me|does he fancy me':
        '“He’s been up since five,” says Mrs Abara, “and he’s got on the jumper *without* the hole.”',
      'what was that noise|what noise|what was that sound':
        '“That was the *gutter*,” says Mrs Abara. “He’d leaned on it with his whole *education*.”',
      'why does he want to know distance|why want to know distance|why measure distance|why does distance matter|what is he measuring for|why measure':
        '“So as to know if it can be *crossed*,” says Mrs Abara. “I told him. I said, child, there’s a door.”',
      'what is under your coat|why are you in your nightdress|why are you in nightdress':
        '“He rang at *six*,” says Mrs Abara. “He said, did I have a ladder, and was I busy.”',
      'who else have you matched|who have you matched|how many couples':
        '“The whole of the third floor,” says Mrs Abara. “Both sides. They met over my *mop*.”',
      'does he know i’m not clara|does he know that i’m not clara|does he know who i am':
        '“He does *now*,” says Mrs Abara. “He came down to ask me how one spells you.”',
      'what will he build|what is he building|what is he going to build':
        '“He’s got a *pencil* out,” says Mrs Abara. “It’s always a bridge. Once it was a letter box, but you could see that it wanted to be a bridge.”',
      'what did he fall off|what fell|did he fall':
        '“The *gutter*,” says Mrs Abara. “It’s been waiting for somebody since 1988.”',
      'is he always like this|always like this': '“He waters my *plastic* one,” says Mrs Abara. “I haven’t the heart.”',
      'how old is he|how old theo':
        '“Thirty-one,” says Mrs Abara, “and he’s never once *fallen* before. It’s a good sign.”',
      'is he hurt|are you hurt|is theo hurt|where does it hurt|is he ok':
        '“Only in the *estimate*,” says Theo’s voice. A pencil comes down past the second floor.',
      'what is he doing|why ladder|what is he measuring|why up there':
        '“The *distance*,” says Mrs Abara. “I said, it’s a courtyard. He said, yes, but from *where*?”',
      'what snapped|what was that snap|what broke|did ladder snap|was that you or ladder|was that you or ladder that snapped':
        '“That was his *ruler*,” says Mrs Abara. “He has another. He has another of everything.”',
      'has he done this before|does he do this often|does he do this for every tenant|did he do this for clara|does he do this for everyone':
        '“For her he only *wrote*,” says Mrs Abara. “He never bought a ladder.”',
      'what was he like with her|what were they like together|were they happy|was he happy with clara|what was he like with clara|what was he like with one before':
        '“Careful,” says Mrs Abara. “They were both so careful that I had to go in there and drop a *tray*.”',
      'are you matchmaking|are you setting us up|is this set-up|are you trying to set us up|are you matchmaking mrs abara':
        '“I am holding a *ladder*,” says Mrs Abara.',
      'do you need plaster|do you need help|do you want plaster|do you need hand|do you need anything up there':
        '“Only a *small* one,” says Theo’s voice. “It’s for the geranium.”',
      'why is he scared to cross|why doesn’t he just cross|why can’t he come over|why doesn’t he use door|couldn’t he use door|why is he scared to just cross':
        '“It is only a courtyard to *you*,” says Mrs Abara. “He has seen bridges from underneath.”',
      'did he break anything|did you break anything|is anything broken|has he broken anything':
        '“One geranium,” says Mrs Abara. “It was *leaning*.”',
      'is he falling|coming down or falling|is he coming down or falling down|will he come down':
        '“He’s *negotiating*,” says Mrs Abara. A slate goes by.',
      'who is going to pay for gutter|who pays for gutter|who will pay for that|who’s going to pay for that gutter':
        '“It’s going on the *wedding*,” says Mrs Abara.',
      'are you bleeding|is he bleeding|any blood': '“It’s *ink*,” says Theo’s voice. “Mostly.”',
      'has he ever come down here|has he been down here before|does he ever come down':
        '“For the bins,” says Mrs Abara. “At *night*. He nods to the lemon tree.”',
      'how long have you been standing here|how long have you been here abara|how long have you stood here':
        '“Since the first rung,” says Mrs Abara. “He said *good morning* to it.”',
      'why measure now|why is he measuring now|why measure today|why only measure now':
        '“Because last night somebody wrote *back*,” says Mrs Abara.',
      'can he get down|can he get down alone|how will he get down':
        '“He can get *down*,” says Mrs Abara. “I’ve asked him to do it by the ladder.”',
      'is that my window box|whose window box|is that my plant':
        '“It was,” says Theo’s voice. “I’m so sorry. It’s more of a *hat*.”',
      'what is your rate|what do you charge|do you charge for it':
        '“One dance at the wedding,” says Mrs Abara, “and I choose the *uncle*.”',
      'did she know him|did clara know him|did they stand here together|did they ever stand here':
        '“Never here,” says Mrs Abara. “Always one up, and one down, and *me* with the messages.”',
      'how long have you known him': '“Six years,” says Mrs Abara. “He still says sorry to the *stairs*.”',
    },
    'letter-boxes': {
      'how long have you known|when did you find out|did you know i wasn’t clara|since when do you know|when did you know|since when have you known':
        '“Since the curtains went,” says Theo. “That’s a week. It’s seven letters. I did *know*, for all seven.”',
      'what is in your letter box|what is in your box|did you get post':
        '“A bill,” says Theo, “and a catalogue of *cable*.” He puts the catalogue behind his back.',
      'why do you write letters|why write letters|why not just talk|why don’t you just talk':
        '“On paper one can go back, and take out the *sorry*,” says Theo. “Sorry. Like that one.”',
      'what happened with clara|what happened to clara|what happened between you':
        '“She got a job with boats,” says Theo. “I carried the suitcases down. I’m told that I was very *helpful*.”',
      'which good pan|which pan good|which is good pan': '“Yours has got a *lid*,” says Theo, with respect.',
      'what other pan|whose pan|why pan|did you split up pans|did she split pans with you|who got pans|how did you divide pans|did you split up pans when she left':
        '“She took the lid,” says Theo, “and left me the pan. Yours will be the one that *sticks*.”',
      'do you want to come in|want to come up|want to cook|do you want tea|want dinner|want to bring it over|do you want to bring it over|will you bring it over':
        '“Yes,” says Theo. “Sorry. That was quick. *Yes.*”',
      'what else have you seen|what else have you seen from over there|what else do you know about me|what have you seen':
        '“You read the *cereal*,” says Theo. “All the way round. I’ve never seen anybody give it the time.”',
      'how did you see my pan|how do you know about my pan|how do you know i have pan|how can you see my pan':
        '“You hold it up to the light,” says Theo, “when you’ve washed it. I thought, there’s somebody who *checks*.”',
      'who has lid|where is lid|have you got lid|do you have lid':
        '“I do,” says Theo. “I’ve never liked to use it. It’s got nothing *under* it.”',
      'do you build real bridges|do you build things|are they real bridges|do you build things or only measure them':
        '“People do walk on them,” says Theo. “I stand underneath, on the first day. It’s only *manners*.”',
      'why didn’t you come over|why didn’t you ever just come over|why not come over|why didn’t you knock|why did you never come over':
        '“I did,” says Theo. “I got as far as the *mat*. Then I thought of something to write.”',
      'does your arm hurt|is your arm ok|how is your arm|are you bruised|if his arm hurts from ladder':
        '“Only when I *wave*,” says Theo.',
      'how did you get other one|how did you get other pan|where did you get other pan|why have you got other one':
        '“There were two,” says Theo, “and there were two of us. It was the only thing that came out *even*.”',
      'did you measure from glass|from glass or wall|where did you measure from|measured from where':
        '“Glass to glass,” says Theo. He’s delighted. “*Nobody* asks that.”',
      'what did you do to your knee|what happened to your knee|is your knee ok':
        '“It met the geraniums,” says Theo. “They were there *first*.”',
      'do you always carry tape|why do you carry tape|always carry that':
        '“Only since March,” says Theo. He feels in the other pocket. “And before that.”',
      'is it all right i read them|do you mind i read them|are you cross i read them|is it ok that i read them':
        '“I’d rather like to have *known*,” says Theo. “I’d have done the commas.”',
      'would you like to see pan|want to see my pan|like to see it':
        '“Very much,” says Theo. “I’ve only had it from the *front*.”',
      'why did you never cross yard|why never cross courtyard|why did you never cross':
        '“There’s nothing to hold on to in the *middle*,” says Theo.',
      'do pans know about each other|do pans know':
        '“They were a *set*,” says Theo. He lowers his voice. “I’ve not said anything to mine.”',
      'who got to choose|who chose pans|who got to choose pans':
        '“We were both very *polite*,” says Theo. “It took until Thursday.”',
      'do you want it back|want your letter back|shall i send it on|should i forward it':
        '“Could you *lose* it?” says Theo. “I’ve been trying, but I know where I put things.”',
      'what floor do you live on|which floor do you live on':
        '“Third,” says Theo. “Opposite. You’ve a plant that wants *turning*.”',
    },
    baking: {
      'who ended it|who left who|who broke up with who|who broke it off':
        '“She did the talking,” says Theo, “and I did the *packing*.”',
      'what happens if it burns':
        '“Then we’ve got two to *compare*,” says Theo. He has brought a thermometer, and a bucket.',
      'is this a date|are we on a date|is it a date':
        '“It’s a *Tuesday*,” says Theo. Then he hears the question. He goes slowly pink, from the apron up.',
      'how long does it take|how long take':
        '“Forty minutes,” says Theo. “Or until somebody rings the *fire brigade*.”',
      'do you still love her|do you love her|are you over her':
        '“I loved *writing* to her,” says Theo slowly. “I’m not sure that she was always in the room.”',
      'how long does it bake|when is cake ready|is cake ready':
        '“Forty minutes,” says Theo. “Or until somebody rings the *fire brigade*.”',
      'is it supposed to be grey|is it meant to be grey|why is it grey|should it be that colour|what colour should it be':
        '“That’s only the *undercoat*,” says Theo.',
      'who taught you to bake|where did you learn to bake|how did you learn to bake':
        '“There was a *leaflet*,” says Theo. “From the fire brigade.”',
      'how long does it stay in|how long does it go in for|how long in oven|how long does it stay in oven':
        '“It said *half an hour*, last time,” says Theo. “I’d like to give it the chance to say something else.”',
      'why did she leave|why did clara leave|why did she go|why did she move out':
        '“They offered her a job with boats,” says Theo. “I said that she must *take* it. I was so encouraging that I helped her with the boxes.”',
      'what is something to hold on to|what do you hold on to|what’s something you hold on to|something to hold on to like me':
        '“A *handrail*, as a rule,” says Theo. He’s looking at your elbow.',
      'do bridges fall down|do your bridges fall down|has bridge ever fallen|do bridges fall down as often as cakes':
        '“One *sighed*, once,” says Theo.',
      'is this her tin|does this tin belong to her|whose tin is it|is it clara’s tin|whose tin|are you sad it’s her tin':
        '“It was hers,” says Theo. He turns it, so that the dent’s at the back. “I suppose that it’s whoever’s *washing* it.”',
      'what was she like|what was clara like|what is clara like':
        '“She was always just going to *sea*,” says Theo. “Even in the bath.”',
      'are you nervous|is table shaking|are you shaking|why are you shaking|are you nervous or is table shaking':
        '“It’s *resonance*,” says Theo. “If we both stop breathing, it’ll go off.”',
      'how long did you leave it|how long was it in|how long did you leave cake':
        '“We’d gone to look at the *rain*,” says Theo. “It was quite a long rain.”',
      'what were you doing while it burned|what were you two doing|what were you doing while cake burned':
        '“Not talking,” says Theo. “We were each in a different *room*, being considerate.”',
      'is there anything here that’s ours|what is ours|anything ours':
        'Theo looks round the kitchen, and is honest about it. “The *smoke*,” he says.',
      'which drawer did you open|how do you know my kitchen|you know my kitchen':
        '“The one that *sticks*,” says Theo. He takes his hand off it. “I’m sorry. It’s only my elbow that remembers.”',
      'did it look like this last time|did it look like this before|is it same as last time':
        '“Last time it had *lumps*,” says Theo. “I thought that they were holding it up.”',
      'why are you laughing|what’s so funny|what are you laughing at':
        '“It’s the *timers*,” says Theo. “It’s the first cake that I’ve seen with air traffic control.”',
      'can you see me|can you see without glasses': '“You’re a sort of warm *patch*,” says Theo. “Don’t move.”',
      'and me what am i|am i air and patience|what am i then':
        '“You’re the *tin*,” says Theo. He hears it. It’s some time before he is any use with the whisk.',
      'what do we need|what do we need for cake': '“Eggs, flour, butter,” says Theo, “and an *exit*.”',
    },
    porto: {
      'who is letter from|who wrote letter|who is it from':
        '“Clara,” says Theo. “I know her sevens. They’ve got a *sail*.”',
      'what happens if we don’t open it|what if we don’t open it|what if you never open it|are you scared of what it says|are you scared|are you afraid of it|scared of letter':
        '“Then it says whatever I’m afraid of,” says Theo, “for as long as you’ve got a *table*.”',
      'aren’t you going to open it|why not open it|will you open it':
        '“I was going to look at the *stamp* first,” says Theo. He has been looking at the stamp for a quarter of an hour.',
      'what does it say|what does letter say|what did she write|what does clara say':
        'He reads it over your shoulder. *He takes sugar*, it says. *But I expect you know.* “That’s *nothing*,” says Theo, radiant. “That’s very nearly nothing.”',
      'are you scared|why don’t you open it|why not open it': '“As long as it’s shut,” says Theo, “it’s only *paper*.”',
      'what if it says come back|what if she wants you back|what if she asks you to come back|what would you do if it says come back':
        '“Then I should have to write a *short* one,” says Theo. “I’ve never done a short one.”',
      'who lives in porto|who’s porto|who is in porto|who is it from|who wrote it':
        '“Clara,” says Theo. “It’s her L. It’s like a *deckchair*.”',
      'how long did you wait for this|how long have you waited|how long have you been waiting for letter|how long have you waited for this':
        '“Two winters,” says Theo. “And then I’d *stopped*. That’s what’s awkward. I’d only just stopped.”',
      'are you afraid of what i think|are you worried what i think|do you care what i think|do you mind what i think':
        '“I walked past my own door with it,” says Theo, “and up *your* stairs.”',
      'are you scared it’s kind|are you afraid of it|are you afraid it’s kind|are you scared of letter':
        '“I’m afraid that it’ll be *nice*,” says Theo. “There’s nothing that one can do with nice. One has to get a box for it.”',
      'why did she write now|why now|why is she writing now|why write after all this time':
        '“I’d stopped putting things in the *window*,” says Theo. “I think that she must have felt the draught.”',
      'how old is stamp|what’s on stamp|what is on stamp|what stamp is it':
        '“It’s a *boat*,” says Theo. “She has put it on straight. She never did that for the rent.”',
      'does she know about me|does clara know about me|have you told her about me|did you tell clara about me':
        '“She left you a *note*,” says Theo. “It’s in the drawer, with the tin. I’ve never liked to ask what it said.”',
      'what would you write back|what will you write back|what will you answer|what would you write':
        '“*Dear Clara, thank you for yours*,” says Theo. “Then I’d want to tell her about the cake, and I’d have to get another *sheet*.”',
      'how long have you had it|when did it come|since this morning|when did letter come':
        '“Since *Tuesday*,” says Theo. “I’ve been taking it to work.”',
      'why did she never write before|why did clara never write':
        '“I never left her any *room*,” says Theo. “I used both sides.”',
      'did you write to her|did you write to porto|did you send her real letter':
        '“One,” says Theo. “With a stamp. I said that the window was *taken*.”',
      'who gave her news of you|does abara have her address|who told her about you':
        '“There’s a concierge,” says Theo, “who sends out a *bulletin*.”',
      'why bring it here|why did you bring it here|why not open it at home':
        '“It’s got your *lamp*,” says Theo. He has another go. “It’s got you.”',
      'hold your hand|want me to leave room|should i leave room':
        '“The *hand*,” says Theo, very fast, “please,” and puts his on the table, next to the salt, in case you should be passing.',
      'is that mean of me|am i mean|is that mean':
        '“I’d have said *generous*,” says Theo. “It’s a good deal of nothing, for two.”',
      'what if it says come|if it says come|what would you do if she says come':
        '“I’d have to write and say that I’d *been*,” says Theo.',
      'shall i read it in silly voice|read it silly voice|shall i read it to you':
        '“Could you do it as a *weather forecast*?” says Theo.',
      'what does she want|what does clara want':
        '“It’s quite thin,” says Theo. He holds it up to the lamp, and then looks at the *lamp*.',
    },
    'right-window': {
      'does he love me|do you love me':
        'He looks round for a sheet, and they’re all up. In the end he only nods. He does it so hard that he has to go and look for his *glasses*.',
      'is this one for me|is it for me|is letter for me|who is it for':
        '*YES*, he writes, and holds it up. He takes it down, and comes back with a thicker *pen*.',
      'what do you want to build|what would you build|what will you build|build what':
        'There’s a drawing on the last sheet, if you lean out. It’s a bridge. It has two people on it, to show the *scale*.',
      'what does letter say|what does it say|what do sheets say|what does he want me to do|what does he want|what should i do':
        'It says which window it’s for, and how far that is. If one leaves out the sorries, the rest of it says *COME DOWN*.',
      'what does mrs abara’s sheet say|why is mrs abara there|what is mrs abara holding|why is she holding':
        'He’d run out of window. She has got the word *RIGHT*. “My arm is *sixty-eight!*” calls Mrs Abara.',
      'what happens if i don’t come down|what if i don’t come down|what happens if i stay here|what if i stay here':
        '“Then he’ll *build* it,” calls Mrs Abara, “and I’ll have scaffolding until June!”',
      'did you open letter from clara|what did clara write|what did clara say|did clara want you back':
        '*SHE SAYS THAT I TAKE SUGAR*, he writes. *THAT WAS ALL. I’VE NEVER BEEN SO PLEASED WITH A LETTER.*',
      'how long did it take you|how long did it take|how long did this take':
        '*NINE DAYS*, he holds up. And then: *EIGHT WERE THE FIRST LINE.*',
      'who is letter for|who is it for':
        '*THE RIGHT WINDOW*, it says, in capitals. Mrs Abara is pointing at you with her whole free arm.',
      'did you run out of tape|have you any tape left|is there any tape left|who paid for all that tape|who paid for tape|how much tape did you use':
        'He holds up what’s left of the roll, and looks at you through the *hole*.',
      'what would you build|what would he build|what will you build|what are you going to build':
        'He turns round the last sheet. It’s all on the back, to scale, with a rail for the *cat*.',
      'why did it take nine days|why nine days|why did it take you so long|what took you so long|why did it take you nine days':
        '“He did it in pencil,” says Mrs Abara. “Then he did it in ink. Then he took out an *if*.”',
      'did you open letter from porto|did you open one from porto|did you ever open it|what happened to porto letter|did you ever open one from porto':
        'A small sheet goes up, in the corner. *IT SAID NEXT TO NOTHING. IT WAS WONDERFUL.*',
      'is ladder still there|where is ladder|is there still ladder':
        'It’s there, against the wall. Somebody has tied a ribbon to the one rung, with a card. *NOT THIS ONE*, it says.',
      'whose window is next door|whose window is one next door|who lives next door to him|whose window did he use':
        '“That’s Mr Ruiz’s,” says Mrs Abara, across the whole of the courtyard. “He’s behind me. He is holding the *and*.”',
      'how many sheets|how many sheets did you use|how many sheets is that|how many pages':
        'You count them. There are thirty, and one more, very small, that says *SORRY ABOUT ALL THE SHEETS*.',
      'what changed|what changed theo|what made you do it|what made you write this':
        'There’s one sheet that you hadn’t seen, behind the geranium. *I KEPT WRITING TO YOU BY MISTAKE*, it says.',
      'is that your twelfth|is that twelve|are we number twelve|is that your twelfth couple':
        '“Who’s *counting?*” says Mrs Abara. On the back of the sheet that she’s holding up there are eleven pencil strokes, and room.',
      'is that your best coat|is that your good coat|why best coat|is that your best coat mrs abara':
        '“It’s the one for *witnesses*,” says Mrs Abara.',
      'are neighbours watching|is everyone watching|are neighbours all watching|who is watching|is anyone watching':
        '“Nobody is *watching*,” says Mrs Abara. Thirty-eight curtains fall to.',
      'what did you do for nine days|why was light off|what were you doing nine days':
        '“He sat in the dark, with a *torch*,” says Mrs Abara, “and rubbed out.”',
      'who’s getting married|who is getting married|is that your wedding coat|is it wedding coat':
        '“Nobody has *said* anything,” says Mrs Abara. There’s rice in the pocket.',
      'is he crying|is theo crying': '“It is *condensation*,” says Mrs Abara, with her own handkerchief out.',
      'what is on last sheet|what does last sheet say|what’s it say on last sheet':
        'It’s quite small, and he has to hold it flat against the glass with his forehead. *PLEASE*, it says.',
      'when did you notice|when did he notice it was me|since when':
        'There’s a sheet for it. *THE WEDNESDAY. YOU WERE READING THE CEREAL.*',
      'could you build something|could you really build it|can you build it|what do you need for eleven metres':
        'He turns over a sheet. It’s the sums. At the bottom there are two lines under the answer, and it’s *YES*.',
      'how long did you know|how long did you know abara|when did you know abara':
        '“You came up the stairs with *one pan*,” says Mrs Abara.',
      'what did porto say|what did porto letter say|did you read letter|did you read it':
        'A small sheet goes up, in the corner. *IT SAID ONLY THAT I TAKE SUGAR. I DO. IT WAS WONDERFUL.*',
      'did you plan this|was this your idea':
        '“I only held the *tape*,” says Mrs Abara. She’s in her best coat. She has been in it since four.',
      'what are you building|what would you build':
        '*SOMETHING SHORT*, says the next sheet. *WITH A RAIL. I THOUGHT WE COULD START AT BOTH ENDS.*',
      'what does sign say|what does it say':
        '*THIS ONE IS FOR THE RIGHT WINDOW*, it says. It’s the only one that he has ever done in *ink*.',
    },
  },
  cast: {
    theo: {
      'have you ever baked|have you baked before|can you bake':
        '“Once,” says Theo. “There was an *engine*. It had a bell on it.”',
      'are you disappointed|disappointed': '“I’d got you down as an *elevation*,” says Theo. “You’ve got *sides*.”',
      'what you do for living|what you do|what your job':
        '“I draw bridges,” says Theo. “They generally ask me to make them *shorter*.”',
      'how tall you|how tall are you': '“One metre ninety-one,” says Theo. “I’ve got it on a *drawing*.”',
      'why bridges|why you build bridges|why always build bridges':
        '“There was a stream,” says Theo, “between me and a boy who had a *kite*.”',
      'how long you live here|how long you here': '“Six years,” says Theo. “I took it for the *span*.”',
      'what you do|what your job|what you build': '“Bridges,” says Theo. “Small ones. For people.”',
      'have you eaten|are you hungry|what you eat':
        '“I had toast,” says Theo. “I did it on one side. I was *thinking*.”',
      'where you from|where you grow up': '“An island,” says Theo. “I suppose that’s *obvious*.”',
      'favourite|favourite bridge|what you like|what bridge are you most proud of|which bridge are you proud of|best bridge':
        '“There’s a plank,” says Theo, “over a ditch, behind a school. I go and look at it. It’s *perfect*.”',
      'who knitted jumper|who made jumper|nice jumper':
        '“My mother,” says Theo. “You should see the *sleeves* of the other one.”',
      'do you like me|do you fancy me': '“I’ve used a great deal of *tape*,” says Theo.',
      'are you single|do you have girlfriend': '“I have a *ladder*,” says Theo.',
      'how long you with clara|how long together|why break up':
        '“Two years,” says Theo. “She said that it was like living with a very kind *diagram*.”',
      'what you scared of|are you scared': '“Courtyards,” says Theo.',
      'do you sleep|did you sleep': '“I drew,” says Theo. “It came out as a *staircase*. It went down on your side.”',
      'what were you measuring|what are you measuring':
        '“How far it was,” says Theo’s voice. “It’s eleven metres forty. I’d been hoping for *ten*.”',
    },
    abara: {
      'how long you here|how long you concierge': '“Thirty-four years,” says Mrs Abara. “I have outlived two lifts.”',
      'have you eaten|are you hungry':
        '“I have *cooked*,” says Mrs Abara. “You’ll take a plate up. You’ll take *two*.”',
      'what happened husbands|how did husbands die': '“One had a heart,” says Mrs Abara. “The other had a motorcycle.”',
      'what do you think of theo|do you like theo':
        '“A man like that, you don’t wait for,” says Mrs Abara. “You *stand in the way*.”',
      'where you from|where you grow up': '“Lagos,” says Mrs Abara. “Then here. It is quieter. I do what I *can*.”',
      'how many couples|how many couples have you matched|how many weddings|how many couples have you done':
        '“Eleven,” says Mrs Abara. “Nine of them *know*.”',
    },
  },
};
