/*
 * Holds the canned replies for one story as plain data: nothing is computed, and the single
 * exported object is the whole product. Each entry pairs a key, made of alternative question
 * wordings joined by a pipe, with one reply. Entries sit at three levels: the tale as a whole, a
 * single scene, or a single character. The same question can therefore have a different reply at
 * each level. The type is brought in with a type-only import, which is erased on compiling, so
 * loading this data does not load the story module.
 */
import type { StoryAnswers } from '../../story';

/**
 * Write key phrases as the others are: lower case, no question mark, no articles (“did you break
 * door”), curly apostrophes. A straight apostrophe would end the string. “will you destroy my
 * house” shows the levels: the tale says she has drawn it, the opening gives ninety miles an hour,
 * the step answers “You’re ninth”. Replies name their own speaker, so moving one can put words in
 * the wrong mouth: tale replies are all Mildred’s, and each cast block keeps to its own character.
 * TypeScript rejects two identical whole keys, but a phrase repeated inside two different keys
 * passes unnoticed.
 */
export const stormCalledMildredAnswers: StoryAnswers = {
  tale: {
    'what happens if you don’t go|what happens if she doesn’t go|what if you don’t go|what if she doesn’t go':
      '“If I stay in, it doesn’t go *away*,” says Mildred. “I’ve looked into it. I only get bigger.”',
    'where are we|what is this place|what school is this|where am i':
      '“It’s where it says LOW,” says Mildred. “On the map. There’s a HIGH as well, but they’re all so *pleased* with themselves.”',
    'are you storm|are you really storm|how are you storm|what are you':
      '“I’m a depression,” says Mildred. “I’m quite cheerful about it.”',
    'why is your hair|why does your hair|what happened to your hair|is it windy|why is it windy':
      '“That’s me,” says Mildred. “I do try to keep it to the one *side*.”',
    'did you break door|why did you break door|what happened to door|why are you holding door':
      '“I knocked,” says Mildred. “I think that I may have knocked *through*.”',
    'can you be drizzle|is it allowed|are you allowed to be drizzle|can storm be drizzle':
      '“There’s nothing about it in the rules,” says Mildred. “There’s only the one rule. It’s *mind the piano*.”',
    'why drizzle|why do you want to be drizzle|why not storm|why don’t you want to be storm|what’s wrong with being storm|why not be storm|what is wrong with being storm':
      '“Nobody’s ever come out to look at a storm,” says Mildred, “and brought the *baby*.”',
    'what happens at six|when do you go|what time do you leave|when do you leave|what is at six':
      '“There’s a step,” says Mildred, “and then there isn’t. Augusta rings the *bell*.”',
    'what happens after|what happens to you|will you die|do you come back|do storms come back|what happens to storms':
      '“One goes in over the land,” says Mildred, “and gets less. I’ve seen the charts. There’s a dotted line, and then there’s *Poland*.”',
    'why my house|why over my house|why pump lane|who drew line|who drew map|who sent you to my street|who sent you|who decides where line goes|who decides where it goes':
      '“It was a ruler,” says Mildred. “I don’t believe that it had anything *against* you.”',
    'how fast are you|how strong are you|how big are you|how windy':
      '“Ninety miles an hour,” says Mildred. “With a following *breakfast*.”',
    'am i teacher|do they think i am teacher|what am i supposed to teach|what is landfall|what do i teach':
      '“Landfall,” says Mildred. “It’s how to arrive. The last one said that it’s all in the *knees*. Then he went out of the window.”',
    'what happened to last teacher|where is last teacher|who was last teacher|what happened to teachers|where did last landfall blow to|who was last landfall|where did he blow to|where is last landfall|what happened to last landfall':
      '“He’s in a tree near Aarhus,” says Mildred. “He writes. He says that it’s a good *tree*.”',
    'who is clement|who was clement|what happened to clement|tell me about clement':
      '“He sat next to me,” says Mildred. “He could whistle through a *keyhole*. From both sides.”',
    'what is in folder|what is in your folder|can i see folder|may i see folder|what are your questions':
      '“There are forty,” says Mildred. “The second one is whether people *mind*.”',
    'who took my roof|who broke my roof|which storm took roof|who had my roof':
      '“Gerald did slates,” says Mildred. “Harriet was chimneys. Ivor only wanted to see what you’d got *in* there.”',
    'why alphabet|why alphabetical|why in order|who decides order|why names':
      '“It’s so that the people down there know who to be cross with,” says Mildred. “I think it’s rather *considerate*.”',
    'are there other pupils|how many pupils|how many students|who else is here|who is left':
      '“There were twenty-one of us in the autumn,” says Mildred. “One could hardly hear the *soup*.”',
    'is there food|what is for dinner|is there tea|can i have tea|is there anything to eat':
      '“There’s soup,” says Mildred. “It’s in a bottle. One’s quite safe if one keeps a thumb on the *top*.”',
    'what should i do|what do i do|what now|what can i do':
      '“You’re the teacher,” says Mildred, with her pencil ready. It’s a terrible thing to see, how *ready* it is.',
    'are there boys and girls|do you have friends|who is your friend|do you have any friends':
      '“One,” says Mildred. “He’s a *C*.”',
    'can i go home|how do i get home|how do i leave|where is exit':
      '“There are three hundred steps,” says Mildred, “and one *gust*.”',
    'can you make tornado|can you make thunder|can you do lightning|can you make rain|can you make snow':
      '“Only indoors,” says Mildred. “Outdoors it *counts*.”',
    'what is lesson|what do you learn|what lessons do you have|what do they teach':
      '“Howling, spelling, and furniture,” says Mildred. “On Fridays there’s *Denmark*.”',
    'will you destroy my house|will my house be ok|is my house safe|will you break my house':
      '“I’ve drawn it,” says Mildred. “One doesn’t like to knock down a thing that one has *drawn*.”',
    'does anyone live on step|why is it so high|how high are we|how far down is it':
      '“It’s four thousand feet,” says Mildred. “And then there’s a *hedge*.”',
    'are there exams|do you have exams|what exam is there|do you get marks':
      '“There’s only the one,” says Mildred, “and one’s marked by *insurance*.”',
    'why are cups glued|why is everything glued|why glue': '“We had them in *sets*, once,” says Mildred.',
    'is it ever sunny|does sun shine here|is it always windy|does it ever stop':
      '“On Sundays,” says Mildred, “between the second hymn and the *roof*.”',
    'who built school|how old is school|how long has school been here':
      '“It was a lighthouse,” says Mildred. “Then it was two. Then somebody’s *conservatory* came.”',
    'what do you want to learn|what do you want to know|what should i teach you':
      '“What people say,” says Mildred, “when they’re glad that it’s *you*.”',
    'are storms alive|are you person|are you human|are you ghost':
      '“I’m warm air and cold air,” says Mildred, “that couldn’t leave it *alone*.”',
    'what is high|who is at high|where is high|is there high school':
      '“They’re all called *Azores*,” says Mildred. “They sit on one for *weeks*.”',
    'can i see your room|where do you sleep|where is your room|what is your bed like':
      '“It’s the one with no *curtains*,” says Mildred. “They’re in Fife.”',
    'who is on duty|are there any adults|are there any other teachers|who looks after you':
      '“Augusta does the sheets,” says Mildred. “We’ve had nineteen Maths. They don’t seem to *stick*.”',
    'is this safe|am i safe|is it dangerous here|will i get hurt':
      '“You’d want to keep your *pockets* full,” says Mildred.',
    'who pays for door|who is going to pay|who will pay for that|who pays for this':
      '“It generally comes out of *Denmark*,” says Mildred.',
    'why do storms go to school|why is there storm school|why school for storms|why do you have to go to school|why do storms have to go to school':
      '“One used simply to *burst in*,” says Mildred. “Now one’s taught to hum first.”',
    'what comes after m|who is after you|who comes next|who is next|who’s after m|what letter is next':
      '“*N*,” says Mildred, very low. “One doesn’t say it too loud. He *comes*.”',
    'does it hurt|does it hurt being windy|does it hurt being that big|does it hurt being storm|does wind hurt':
      '“It only tickles,” says Mildred, “at the *coast*.”',
    'are you scared of tomorrow|are you nervous about tomorrow|are you worried about tomorrow|do you want to go tomorrow':
      '“I’ve never been out with *all* of me,” says Mildred.',
    'is there desert that needs rain|could you go to desert|where needs rain|is there somewhere that needs rain|why not desert|does anywhere need rain':
      '“I did write,” says Mildred. “The Sahara said that it would sooner not get *used* to it.”',
    'does it have to be lower thripp|why lower thripp|can it be somewhere else|does it have to be there':
      '“It was that or *Upper*,” says Mildred.',
    'what is lower thripp like|do you like lower thripp|do you like it down there|is it nice down there':
      '“It’s so low,” says Mildred, “and they’ve put *doors* in it.”',
    'who runs this place|who is in charge here':
      '“The Head Girl,” says Mildred. “She doesn’t *run*. That’s rather the point of her.”',
    'have you ever hurt anyone': '“There was a *deckchair*,” says Mildred. “I’ve written to it.”',
    'have you come far|where do you come from': '“From the north-west,” says Mildred. “One nearly always does.”',
  },
  scenes: {
    opening: {
      'will you destroy my house|what happens to my house|what will happen to my house|destroy my house|are you going to destroy my house':
        '“I’m to go over it at ninety miles an hour,” says Mildred. She turns the page round, so that you can see. “I’ve put *sorry* at the top.”',
      'who am i|who am i here|what am i|am i teacher|what am i here':
        '“You’re Landfall,” says Mildred. “You’re the *teacher*. It’s on the back of your gown, in chalk.”',
      'what happened to last one|what happened to last teacher|what happened to last landfall|who was last landfall|where is last one':
        '“He was showing us *gusts*,” says Mildred. “He’s sent a card, from Denmark.”',
      'who crossed out names|who crosses out names|why are names crossed out|who crossed them out':
        '“Whoever’s Landfall,” says Mildred. “One does it as soon as they’ve *gone*. It’s quite a nice pencil.”',
      'who is after mildred|who’s after mildred|who is next on register|who’s on register after mildred|who comes after you':
        '“Norris,” says Mildred. “He’s Thursday. He’s *ten*.”',
      'what happened to my roof|what happened to roof|why was my roof damaged':
        '“It was on the way,” says Mildred. “To *Gerald*, and Harriet, and Ivor. They all got very good marks for it.”',
      'must she be storm|must you be storm|do you have to be storm|why must you be storm':
        '“I’m down as one,” says Mildred. “I did ask whether there was a *form*.”',
    },
    hall: {
      'what happens to names|what happens to other names|what about other names|what happens to rest of names':
        '“They’re used again,” says Augusta. “One would run *out*, otherwise.”',
      'what happens if she doesn’t howl|what if she doesn’t howl|what happens if she can’t howl|what happens if she won’t howl':
        '“If she can’t, she goes off at six all the same,” says Augusta, “and doesn’t know where to *put* it. It’s much the worst thing for roofs.”',
      'why does everything go round her|why does it go round|why is everything flying|what is going round':
        '“She’s the eye,” says Mildred. “It’s not rude. It’s where one looks *out*.”',
      'who was beatrix|who is beatrix|tell me about beatrix|what did beatrix do':
        '“Eleven miles of coast,” says Augusta. “It says so on the *plate*.” She doesn’t look at the plate. She doesn’t look any higher, either.',
      'why retire name|what does retired mean|why are names retired|what happens when name is retired':
        '“It means that nobody will ever be called that again,” says Augusta. “Not *ever*. I’m told that it’s a great compliment.”',
      'what did clement do|why umbrella|why is there umbrella|whose umbrella is it|why is umbrella there':
        '“It was a lady’s, in a car park,” says Mildred. “He turned it inside out, and she *laughed*. So he did it again.”',
      'how old is norris|why is he upside down|why is he hanging': '“I’m not upside down,” says Norris. “You *are*.”',
      'why do you call her m|why letters|why don’t you use her name|why not say her name':
        '“There isn’t the *time*, by six,” says Augusta.',
      'what is key for|what does key open|what is that key': '“The boilers,” says Augusta. It’s bitterly cold in here.',
      'do you ever go out|when is your turn|have you been out|did you ever go out|have you ever been out there|have you been outside|have you been down there':
        '“I ring the *bell*,” says Augusta. A hymn book flies into the wall.',
      'can you stop piano|why is piano flying|who plays piano':
        '“We did have it nailed down,” says Augusta. “Then we were short of a *floor*.”',
      'who was hector|who is hector|what did hector do':
        '“He was ever so polite,” says Augusta. “He said, *after you*. That was the *first* pier.”',
      'why is she so young|how old was beatrix|why is beatrix so small|how old is beatrix':
        '“They took the likeness from her *bus pass*,” says Augusta.',
      'do storms get portraits|will mildred get portrait|will you have portrait|do you want portrait':
        '“I’d rather have a *peg*,” says Mildred.',
      'why do you stand still|why do you never move|why don’t you move|why are you so still|why do you stand so still':
        '“If I moved,” says Augusta, “it would all have to come *down*.” You both look at the piano.',
      'did you know clement well|was clement your friend|were you close to clement|did you like clement|do you miss clement':
        '“He drew on my ruler,” says Mildred. She gets it out. *Ha ha*, it says, from four inches to seven. “I can’t quite *use* it,” says Mildred.',
      'how many people got hurt|did anyone get hurt|did people die|how many people did beatrix hurt|how many people did she hurt|was anybody hurt':
        '“They don’t put that on the *plate*,” says Augusta. The hymn books are going round a good deal faster.',
      'who is next frame for|who is next portrait|whose portrait is next|who gets next frame|who is frame for':
        '“It’s generally whoever had the most *breakfast*,” says Augusta.',
      'can norris go somewhere else|can norris do thursday somewhere else|does norris have to go|where is norris going thursday':
        '“*No!*” says Norris. “I’ve packed. I’ve got a *brick*.”',
      'what does howl sound like|what is good howl|how do you howl|what does good howl sound like|what’s good howl like|what is howling':
        '“Like somebody,” says Augusta, “who has been told to wait in the *car*.”',
      'has anyone ever said no|did anybody ever say no|has anyone said no to you|can they say no|can mildred refuse|has anyone ever said no to you':
        '“One girl did,” says Augusta. She looks at the clock. She goes on looking at it for some time after she must have *read* it.',
      'does lighthouse know|does lighthouse know norris is coming|has anyone told lighthouse|did you tell lighthouse':
        '“It keeps *winking* at me,” says Norris.',
      'what’s prize|what do you win|what is prize for pier|is there prize|what do you get for it':
        '“A frame,” says Augusta. “One has it *afterwards*.”',
      'what if she isn’t ready|what happens if she isn’t ready|what if i can’t teach her|what if she can’t howl|what happens if she isn’t ready by six':
        '“They’re never ready,” says Augusta. “It’s six, and then they’re *gone*, and one sees that they must have been.”',
      'how do you keep so still|how do you stay so still':
        '“I’m not *keeping* still,” says Augusta. “It’s only that everybody else left.”',
      'did he cry about it|did clement cry|did he cry':
        '“He came back for the *card*,” says Norris. “He wanted to see if they’d spelled *umbrella*.” Augusta looks at him. “Before he *went*,” says Norris.',
      'was he your friend|do you do that every day':
        '“It goes crooked,” says Mildred. “It’s only the *draught*.” She is the draught. She’s aware of it.',
      'who lived under eleven miles|who lived under beatrix’s eleven miles|is there picture of people':
        'There’s the coast in the picture, very dark, in oils. Somebody has gone up close to it, with a hard pencil, and put in the *windows*.',
      'what did you hit augusta|why no portrait augusta|augusta why no peg|what did you do augusta':
        '“I ring the *bell*,” says Augusta. For about a second the piano doesn’t go round.',
      'whose shoe is it|whose is it|whose shoe|whose left shoe':
        '“That’s *Gerald’s*,” says Norris. “He went out hopping.”',
      'was there name that mattered|name that mattered|any name that mattered': '“They’re all in *pen*,” says Mildred.',
      'what happens to storm when name’s retired|where are beatrix and hector|where is beatrix now|where is hector now':
        '“On the *wall*,” says Augusta. She says it as one says it to visitors. A hymn book has come down, and she doesn’t pick it up.',
    },
    roof: {
      'who waters geraniums|who waters them|who waters my geraniums|who waters flowers':
        '“Nobody *else* does,” says Mildred. She has gone as pink as one.',
      'what are you doing|what is she doing|what is mildred doing|what is she doing up here|what are you doing up here':
        '“I’m only going down for a *minute*,” says Mildred. She has put the can behind her back. It drips.',
      'what is watering can for|why watering can|what’s watering can for|what do you do with watering can':
        '“Pump Lane,” says Mildred. “There are eleven window boxes, and a *fern*.”',
      'where do you go at night|where do you go|where does she go at night':
        '“Down there,” says Mildred. “I go along by the gutters. One doesn’t wake anybody.”',
      'what’s in folder|what is in folder|what does folder say':
        '“Everybody,” says Mildred. “What they’ve planted, and when they’re asleep, and which of the gates one mustn’t *bang*.”',
      'what’s at number one|who lives at number one|what does it say about number one|who is at number one':
        '“A very old dog,” says Mildred. “He thinks that I’m the *post*. I haven’t liked to say.”',
      'what happens if norris goes|what if norris goes|what happens if norris takes her turn':
        '“I’d have the *lot*,” says Norris. “He’d be all by himself out there,” says Mildred, and does up his top button.',
      'what will happen to street|what happens to street|what happens to pump lane|what will happen to pump lane':
        'Mildred turns to the last page. It’s the same street. She has drawn it with hardly any pencil at all, and there aren’t any *roofs*. “That’s ten past,” says Mildred.',
      'how long have you done this|how long have you been watering|since when|how many nights':
        '“Since the first of May,” says Mildred. “I was only going to *look*.”',
      'who lives at number nine|do you know who lives there|have you seen them':
        '“I’ve seen them asleep at the table,” says Mildred. “I blew out the candle. One *can* do that, you know. It’s only breath.”',
      'why do you water them|why do you water flowers|why water plants|why flowers|why do you do it|why do you do this':
        '“Clement used to say that I’d be no good at parties,” says Mildred. “I thought that I’d begin with somebody who *stays* where they are.”',
      'does augusta know|does head girl know|who knows|does anybody know':
        '“There’s always a towel by the door, when I come in,” says Mildred. “I’ve never looked into that.”',
      'are you scared norris|why are you up|why aren’t you in bed|can’t you sleep':
        '“There was a *noise*,” says Norris. He listens. “It was small. I don’t like it when it’s *small*.”',
      'how do you get down|how do you get there|how do you water them|can you fly':
        '“I let a bit of me down over the edge,” says Mildred. “Like a *sleeve*.”',
      'what is best plant|what is your favourite flower|which garden is best|favourite garden':
        '“Number seven’s moss,” says Mildred. “It has never asked for *anything*.”',
      'can you slow down|can you go slower|could you go slowly':
        '“I could lean *back*,” says Mildred. She tries it. In the yard four bicycles fall over.',
      'whose boots are those|whose boots|where did you get boots':
        '“They were in the boot room,” says Mildred. “Right at the back. There was a *blanket* there, too, and a very old bun.”',
      'is that my house|did you draw my house|is that me|who is that at table':
        '“I don’t know their name,” says Mildred. “I’ve put *N. Nine*.”',
      'what is wrong with fern|what about fern|what is number forty':
        '“It’s indoors,” says Mildred. “I can only *look* at it.”',
      'how often do you do this|how often|do you come here every night|do you do this every night|how often do you water them':
        '“When it’s dry,” says Mildred. “On the other nights I only come and *look*.”',
      'why didn’t anyone thank you|did anyone ever thank you|has anyone thanked you|why did nobody thank you|why didn’t anyone ever thank you':
        '“They thanked the *vicar*,” says Mildred. “He’d prayed for some.”',
      'what’s number four got|what does it say about number four|what about number four|who lives at number four|is anyone at home at number four|is anyone home':
        '“Four small socks,” says Mildred, “and a *sunflower*. On Saturday it’s going to be measured.”',
      'who lives at number one|what about number one|what does it say about number one|what is number one like':
        '“A Mr Tapp,” says Mildred. “He has a gnome, with a *rod*. I fill up the pond for him. I can’t do anything about the fish.”',
      'did you water them|you watered them|why twice|you watered them twice|why twice for number nine|why do they get water twice':
        '“The once is for the *flowers*,” says Mildred.',
      'have you ever talked to them|have you ever talked to anyone down there|have you talked to them|did you ever speak to them|do they know you':
        '“I said *good evening* to a man with a dog,” says Mildred. “He put up his collar. I think that it was a sort of *bow*.”',
      'who taught you to draw|where did you learn to draw|how did you learn to draw':
        '“One gets a good view from above,” says Mildred. “It’s only *faces* that I can’t do. I’ve had a great many hats.”',
      'did they like it|did geraniums like it|do they like it':
        '“They lean,” says Mildred. “They didn’t use to. They’ve begun to lean a bit *before* I come.”',
      'what made you think i was unhappy|what did you see at number nine|why did you think unhappy':
        '“There’s a light on at two,” says Mildred, “and only the one *cup*.”',
      'who lives in number one|why is number one blank|why is it blank':
        '“I always come to it *first*,” says Mildred. “I thought that if I didn’t know who it was—” She shuts the folder. “It’s a Mrs Platt,” she says. “She’s got a *budgie*.”',
      'what do you mean properly|properly how':
        '“With *bits*,” says Norris. “Going round.” He has a look over the edge, and moves in nearer to your leg.',
      'would you fit|would you fit in my porch|would you fit in my house':
        '“If I came in a *Tuesday* at a time,” says Mildred.',
      'where does rest of you wait|where does rest wait|where is rest of you':
        '“In my *bed*,” says Mildred. “It’s awfully full. It breathes.”',
      'what does my house look like|what does it look like from here|what does my house look like from here':
        '“It’s the one that looks as if it had *just* thought of something,” says Mildred.',
      'who lives at number nine|do you know who lives at number nine':
        '“Somebody who works late,” says Mildred, “and means to *water* things.”',
    },
    infants: {
      'what happens to storms afterwards|what happens to storms|what happens to them afterwards|where do storms go afterwards':
        '“They come back here,” says Augusta, “if they’ve done no harm. They’re only a good deal *smaller*.”',
      'what are cradles for|what is this room|who sleeps in cradles|who are babies|why are there cradles':
        '“For when they come home,” says Augusta. “One’s so tired, after weather.”',
      'why is there no hector|where is hector|where is beatrix|why is beatrix not here|what happened to beatrix|where are hector and beatrix':
        '“Nobody may ever be called that again,” says Augusta. “I *said* so. So there’s nobody left for them to come back as.”',
      'what happened forty-two years ago|what did you do forty-two years ago|you hid|did you hide|what did augusta do|why did you hide':
        '“I sat among the boots,” says Augusta. “I heard them call my letter, three times. And then I heard them call the *next*.”',
      'whose is first cradle|whose is yellow cradle|who is first cradle for|why is first cradle empty|whose cradle is empty|whose is empty cradle':
        '“Mine,” says Augusta. “One has to have *been* out, before one can come back to it.”',
      'who sleeps in third cradle|who is in third cradle|who’s in third cradle|whose is third cradle':
        '“Clement,” says Mildred. “He’s still got his *hiccup*.”',
      'what happens to mildred if she does harm|what happens if mildred does harm|what if she does harm|what happens if she does harm':
        '“There’d be a portrait,” says Augusta. Nobody looks at the cradle with its corner turned down.',
      'why do they retire names|why retire names|why did you retire names|why are names retired':
        '“So that I should never read out the register,” says Augusta, “and get to B, and have somebody *answer*.”',
      'do they remember|does he remember|does clement remember|does he know her|does he know me':
        '“He doesn’t know the *joke*,” says Augusta. “But he knows that there’s going to be one.”',
      'why didn’t you tell them|why did you hide it|why keep it secret|why not tell anyone':
        '“Then they’d have asked where B was,” says Augusta.',
      'where is beatrix|what happened to beatrix|will beatrix come back|can beatrix come back':
        '“I make up the bed each time,” says Augusta. “It’s always *Bernard*. He’s a very nice child.”',
      'who painted card|who paints cards|who changes names':
        '“They send a new name up from below,” says Augusta, “and I do it in *white*.”',
      'will mildred come back|will i come back|will she come back|can mildred come back':
        '“If I do no harm,” says Mildred. She looks at the turned-down corner. “Somebody’s put a *bottle* in,” she says.',
      'do i come back|will norris come back|what about norris|what about me':
        '“So if I have the lighthouse,” says Norris slowly, “I don’t get another go?” You can see him put it *back*.',
      'how do they come back|how does it work|why do they come back|where do they come from':
        '“They’re blown out, and then they’re only air,” says Augusta. “If nobody is cursing it, it comes *home*.”',
      'why did you hide|why did you hide in boot room|what were you afraid of|why didn’t you go':
        '“It was dark,” says Augusta, “and it was *me*.”',
      'whose bed is that|whose cradle is first|who is first cradle|why is first cradle empty':
        '“That one isn’t aired,” says Augusta, too fast.',
      'who looks after them|do you look after them|who feeds them|what do they eat':
        '“I do the three o’clock,” says Augusta. “They have a spoonful of *yawn*.”',
      'is my storm here|which one took my roof|is gerald here|where is gerald|is harriet here':
        '“That’s Gerald,” says Augusta. “With his foot in his mouth. I expect that he’d like to *apologise*.”',
      'can i hold one|may i hold one|can i hold him|can i hold baby|can i pick him up':
        '“Mind his *head*,” says Augusta. “It’s generally at the front.”',
      'where is hector|where is hector now|what happened to hector|will hector come back|what about hector':
        '“He’s in *people*,” says Augusta. “They say, *do you remember Hector?* And then he can’t get out.”',
      'did beatrix know|did she know she wouldn’t come back|did b know|did beatrix know she wouldn’t come back':
        '“She thought that it was a *day trip*,” says Augusta. “She’d taken an apple.”',
      'how old is draught|how old are they|how old is clement|how old are babies|how old are draughts':
        '“He’s about a *sigh*,” says Augusta. “They’re crawling by a sniff.”',
      'is dorothea nice|is dorothea nice one|what is dorothea like|what did dorothea do':
        '“She once took a hat,” says Augusta, “and brought it *back*. She’d done the brim.”',
      'could augusta still go|could you still go|can you still go|is it too late for you|is it too late for augusta':
        '“I’m still in the *register*,” says Augusta. “I don’t suppose that anybody has looked.”',
      'why is hers made up|why is her bed ready|why is mildred’s cradle ready|why is there card for mildred|why is hers made up already':
        '“I do it the night *before*,” says Augusta. “So that they’ll have been expected.”',
      'why are they tied down|why are cradles tied down|why tie cradles': '“They do so like *France*,” says Augusta.',
      'what about other nine|what about other nine cradles|who are other nine for':
        '“*N*,” reads Norris. He has found it by himself. There’s a night light in it. “I’m not *tired*,” says Norris.',
      'who thought of that|whose idea was that|who thought of frames':
        '“*I* did,” says Augusta. “One had to say something at prayers.”',
      'did she know she was there instead of you|did she know':
        '“She thought that it was *early*,” says Augusta. “She said, *Is it my birthday?*”',
      'how old were you|how old were you augusta|how old were you then':
        '“Seventeen,” says Augusta. “I’d got as far as the *gate*.”',
      'can norris come back if he breaks something small|how small must it be|if he only breaks something small':
        '“How small’s *small*?” says Norris. He’s holding up two fingers. He brings them a bit nearer together. “I could do a *gnome*,” says Norris.',
      'could you still lie in it|are you too big|are you too big for it':
        '“It’s only a matter of letting *go*,” says Augusta. She hasn’t let go of the rail.',
      'does clement know you|does he know you each time|do you have to be introduced':
        '“He always thinks that I’m somebody’s *mother*,” says Augusta.',
      'when did you begin to believe it|did you believe it|when did you start to believe it':
        '“About the time of the second *frame*,” says Augusta. “It was the gold. One can’t think that gold’s a mistake.”',
      'what happens to mildred|what will happen to mildred':
        '“That depends upon what she *breaks*,” says Augusta. She turns down the corner of the eleventh sheet, and smooths it.',
      'who is crying': '“That’s Bernard,” says Augusta. “He was only a *squall*.”',
      'who was supposed to go|whose turn was it|who should have gone':
        '“I was,” says Augusta. “A comes before B. It’s the only thing that I’ve ever been asked to *spell*.”',
    },
    step: {
      'what happens if she goes|what happens if you go|what happens when she goes|what happens at six|what if she goes|what happens if she doesn’t go':
        '“If I go, it’s ninety miles an hour, from number one to the church,” says Mildred, “unless somebody were to tell me where to *turn*. If I don’t, I only get bigger.”',
      'can you stop it|can you stop storm|can you stop yourself|can we stop it|can you stop':
        '“I can’t *stop*,” says Mildred. “I might be able to lean.”',
      'will my house be destroyed|will you hit my house|what happens to my house|will you destroy my house|what will happen to number nine':
        '“You’re ninth,” says Mildred. “I’ll have had eight others to practise *slowing down* on.” She looks at what she has just said, and shuts her eyes.',
      'why is norris holding her|why are you holding her|why does norris hold her|why is norris holding on':
        '“I’m *not*,” says Norris. “Her belt’s got hold of my hands.”',
      'what happens if gate is shut|what happens if i shut gate|what happens if we shut gate|what if we close gate|what happens if we keep you here':
        '“Then I’m in here,” says Mildred, “and I go on *growing*. I’ve measured the Great Hall. It would do until June.”',
      'are you ready|are you scared|are you afraid|are you all right|how do you feel':
        '“I’m full,” says Mildred. “I should like to be *spread* a little.”',
      'is there another way|what are options|what can we do|what else can we do|can somebody else go':
        '“It has to go somewhere,” says Mildred. “It doesn’t say in the rules that I have to go by *myself*.” Augusta’s looking at the step.',
      'how long have we got|how much time|what time is it|how long until six':
        '“Nine minutes,” says Augusta. She has never said it aloud before. She always rang.',
      'can i come with you|can people come|can teacher go with storm|can i go with you':
        '“Nobody’s ever *asked* me that,” says Mildred. Her feet come down on the step again, both at once.',
      'why haven’t you rung bell|why not ring bell|will you ring bell|are you going to ring':
        '“I was just thinking about the *order*,” says Augusta.',
      'can two storms go|what happens if two storms meet|can augusta take it|could somebody share it|what happens if two of you go|what if two of you go|what if two go together':
        '“They go round each other,” says Mildred. “I’ve looked into it. It’s a sort of a *waltz*. The big one takes the little one’s coat.”',
      'what if she stays|what happens if you stay|can you stay':
        '“I took up two desks at Easter,” says Mildred. “I’d be very *careful*.”',
      'what do i do with folder|what is folder for|why give me folder':
        '“Somebody ought to know about the fern,” says Mildred.',
      'what is it like out there|what will it be like|what happens out there|what is it like':
        '“I’ve got it from the *postcards*,” says Augusta. There are no postcards.',
      'will you come back|will i see you again|will we see you again|when will you come back|will i see you again in six years':
        '“In six years,” says Mildred, “if I’m *good*. I’ll be the one who doesn’t know you.”',
      'can you aim|can you steer|do you know way':
        '“Left at the church,” says Mildred. “I’ve only ever done it on *tiptoe*.”',
      'how long till it bursts|when will she burst|how long can you hold it|how long can she hold it|how long until you burst':
        '“Until somebody says something *kind*,” says Mildred.',
      'what do you want augusta|what would you like augusta|what do you want for once|what does augusta want':
        '“I should like to get my hair *wet*,” says Augusta. It’s out before she can do up a button.',
      'how far out to sea could you start|could you start further out|can you start out at sea|how far out could you start':
        '“One starts where the *step* is,” says Mildred. “I did ask if it could be moved. They said that it’s only been put there to *look* like a step.”',
      'what if all of you went|what if everybody went|what if all of you went small|what if all of you went one after other':
        '“Somebody’s got to do the *sausages*,” says Norris.',
      'which way is slowest|what is slowest way|what’s slowest way':
        '“By the *allotments*,” says Mildred. She hasn’t needed to look.',
      'does it have to go all at once|all at once|must it all go at once':
        '“Nobody’s ever *asked* it,” says Mildred. You can see it going down in the folder, without the folder.',
      'how long could you rain|how long could you rain gently|if you went gently how long':
        '“Until *August*,” says Mildred. She has gone quite still. “Nobody would have to carry a can.”',
      'what comes after number nine|what’s after number nine|who lives after number nine':
        '“Eleven’s got a *frog*,” says Mildred. She has shut her eyes. Her lips go on, down the street, as far as the pump.',
      'what does bell do if you don’t ring it|what if you don’t ring bell|what if nobody rings bell':
        '“I’ve never found *out*,” says Augusta. She’s looking at her hand.',
      'have you ever looked over edge|ever looked over edge|come and look augusta|isn’t it small':
        'Augusta looks over. She holds on to you with both hands. “They’ve got *lamps*,” says Augusta. “I always thought that B had made that up.”',
      'are you cold|are you cold mildred': '“It’s only my *front*,” says Mildred.',
      'why don’t you go with her|will you go with her|would you go with her':
        'Augusta looks at the step. “I’ve got the *bell*,” she says. After a moment she looks at her hand, to see whether that’s true.',
    },
  },
  cast: {
    mildred: {
      'where you from|where you born|where you grow up':
        '“The Azores,” says Mildred. “One’s so *warm* there, and then one hears about Ireland.”',
      'favourite|what you like': '“The noise that gravel makes,” says Mildred, “just as it *starts*.”',
      'do you like me|do you trust me': '“You said ‘come in’,” says Mildred. “It was a bit *late*, but you said it.”',
      'do you sleep|did you sleep|when do you sleep': '“In a bath,” says Mildred. “With the *lid* on.”',
      'have you eaten|are you hungry|what you eat': '“I had an egg,” says Mildred. “It’s on the *ceiling*.”',
      'do you have hobby|what your hobby|what do you do for fun':
        '“I press flowers,” says Mildred. “I do it from quite a long way *off*.”',
      'can you sing|do you sing|can you dance': '“I do chimneys,” says Mildred. “I’ve a *low G*.”',
      'what you want to be|when you grow up': '“I’d thought of dew,” says Mildred. “But one has to be so *punctual*.”',
      'are you dangerous|are you going to hurt me|will you hurt me': '“Only if you’re made of *tiles*,” says Mildred.',
      'do you like norris|what you think of norris':
        '“He’s all front,” says Mildred. She’s a storm. It’s quite a *technical* remark.',
      'are you angry|do you ever get angry|what makes you angry':
        '“Once,” says Mildred. “There used to be a *cricket pavilion*.”',
      'do you get tired|are you tired': '“Towards *Poland*,” says Mildred.',
      'can you read|do you read|favourite book':
        '“Seed catalogues,” says Mildred. “I skip to the *end*, to see if it comes up.”',
    },
    augusta: {
      'where you from|where you born':
        '“Off Newfoundland,” says Augusta. “There were two of us. They couldn’t tell which of us was *crying*.”',
      'favourite|what you like': '“Five to six,” says Augusta.',
      'do you like me|do you trust me': '“You came in by the *door*,” says Augusta. “I’d forgotten that people do.”',
      'are you lonely|are you sad|do you miss her|do you miss beatrix':
        '“One’s never alone,” says Augusta. “There’s always the *piano*.”',
      'do you sleep|did you sleep': '“They wake at three,” says Augusta. “The *pipes*, I mean.”',
      'are there teachers|where are other teachers|who runs school':
        '“I do the timetable,” says Augusta. “I do the *sheets*. I find that it runs itself, if one doesn’t stop.”',
      'can you sing|do you sing': '“Only to the boilers,” says Augusta.',
      'what would you do|what would you take|where would you go':
        '“Out,” says Augusta. “I’d only want to see how it goes *on*.”',
      'do you want to go out|do you want to be storm|would you like to go': '“I’ve got a *badge*,” says Augusta.',
    },
    norris: {
      'where you from|where you born': '“A *puddle*,” says Norris. “It was a really big one.”',
      'favourite|what you like': '“Bins,” says Norris. “They go *on*.”',
      'do you like me|do you trust me': '“You can be in my picture,” says Norris. “At the *bottom*.”',
      'do you like school|what lesson do you like|favourite lesson':
        '“Furniture,” says Norris. “I got a B. It was a *sideboard*.”',
      'can you spell|spell your name|can you read': '“N, O, R,” says Norris. “Then it’s *all* R.”',
      'what do you want to break|what will you do thursday|what are you having':
        '“The lighthouse,” says Norris, “and a bandstand, and *one* cow. I’d put her down again.”',
      'do you have friends|who your friend': '“I had a marble,” says Norris. “It was *Clement’s*.”',
      'have you eaten|are you hungry': '“I’m having *yours*,” says Norris.',
      'are you scared|are you afraid|what you scared of': '“*No*,” says Norris. “What’ve you heard?”',
      'what is your torch for|why torch|why do you have torch': '“It’s for *hitting*,” says Norris. He turns it on.',
      'do you still want portrait|do you want portrait now|still want portrait':
        '“Not if you have to stay *in* it,” says Norris.',
    },
  },
};
