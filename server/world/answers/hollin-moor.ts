import type { StoryAnswers } from '.';

export const hollinMoor: StoryAnswers = {
  tale: {
    'what did i pay with|with what|pay with what': '“One memory,” says Miss Marsh. “It was the *good* one.”',
    'did my mum send me|did my mother send me|who sent me here':
      '“You came by yourself,” says Miss Marsh. “In August. In the *rain*.”',
    'why so dark|why dark|can we turn light on':
      '“It’s *lit*,” says Miss Marsh. “It is only that you’ve been walking towards the window.”',
    'who kid with red hair|who boy with red hair|who boy':
      '“Bram,” says Bram. He looks at his wrist. “*Bram*,” he says, with more confidence.',
    'is it night|why lessons at night|what time is it':
      '“Thirteen,” says Bram. “You get used to it. You’re just hungry at the wrong *end*.”',
    'what is on your wrist|why write on your wrist':
      '“*BRAM*,” says Bram. He shows you. “And that’s the lake. And that says *don’t*. I don’t know what about.”',
    'why boy red hair|why your hair|is that your real hair': '“It was brown,” says Bram. “I sold the *brown*.”',
    'what did it cost|how much did i pay|how much did it cost':
      '“*Everything* is such a round number,” says Miss Marsh.',
    'who is robin|why my name|how do you know my name':
      '“It’s in the *book*,” says Miss Marsh. “It’s in your own hand. You press so hard.”',
    'who cleverest|who best student|which is cleverest': '“Isaure,” says Bram. “She’s got *eleven* people’s Latin.”',
    'why blazer inside out|why your blazer':
      '“So that it can’t tell I’m *leaving*,” says Bram. “I do it every night. It’s never worked.”',
    'who headteacher|who is head|who in charge': '“There’s a portrait,” says Bram. “Nobody can ever remember whose.”',
    'do we get food|is there food|when do we eat':
      '“Soup,” says Bram. “It tastes of whatever you’ve lost most recently. Mine’s always *gravy*.”',
    'what year you|are you student|which year are you in':
      '“Second,” says Bram. “For the third time. I keep selling the *exam*.”',
    'is this real school|is this really school':
      '“We are inspected,” says Miss Marsh. “They go away very *content*. They can never say with what.”',
    'where other kids|where everybody|where other students':
      '“In bed,” says Bram. “Or in the *walls*. It depends who’s got detention.”',
    'who would buy mother name|why buy name|who buys names':
      '“Third years,” says Bram. “They’ve nothing *left*. There’s one who’ll give you a whole Easter for a good surname.”',
    'what do they teach|what will i learn|what lessons|what subjects':
      '“Forgetting, on Mondays,” says Miss Marsh. “You’ll be surprised how much of it is *spelling*.”',
    'can i go to bed|is it late|do i have to stay':
      '“You’ve *gone*,” says Miss Marsh. “You’re asleep upstairs. Do try not to wake yourself.”',
    'what is on your arm|what does it say on arm|why write on arm':
      '“It’s the *important* ones,” says Bram. “You’re on the left, near the elbow.”',
    'who is r|who is isaure|who is that girl':
      '“Isaure Vane,” says Bram. “Top of *everything*. I’ve got it written down that I don’t mind.”',
    'what is under your name|what is in margin|what did i write':
      'You read it upside down. *Are you sure?* it says, in red. And under it, in your own hand: *yes*.',
    'where are we|what is this place|what is hollin moor':
      '“A school,” says Miss Marsh. “We teach what cannot be taught by day.”',
    'who paid|who paid for me|who paid my fees': '“You did,” says Miss Marsh. “In August. In person. In the *rain*.”',
    'can i get refund|can i have refund|can i have money back':
      '“We don’t *do* refunds,” says Miss Marsh. “We do regret. It’s on Thursdays.”',
    'what thirteen o’clock|why thirteen o’clock|is there thirteen':
      '“It comes after twelve,” says Bram. “You’ve got to not be looking.”',
    'which memory|what memory did i sell|what did i sell|which memory did i pay with':
      '“I am not at liberty to say,” says Miss Marsh. “You made me sign something. It was very well drafted.”',
    'what is night school|what do you teach|what lessons|what is this school':
      '“Doors, Weather, Forgetting, and Advanced Apology,” says Miss Marsh. “There is no homework. You will find that it *comes home* with you.”',
    'what happens in day|what is day school|who teaches by day':
      '“By day they do French,” says Miss Marsh. “It’s the same staff. We are all *very tired*.”',
    'what time|what time is it|why thirteen':
      '“Twenty past thirteen,” says Miss Marsh. “It’s a good hour. Hardly anybody *uses* it.”',
    'how many pupils|how many students|who else is here':
      '“Thirty,” says Miss Marsh. “Thirty-one, if Mr Lisle has sat down.”',
    'how old school|who founded school|when was school founded':
      '“I opened it at twenty,” says Miss Marsh. “There was a cake. I’ve been told that there was a *cake*.”',
    'can i get it back|can i buy it back|can i have memory back':
      '“Everything can be bought back for what was paid,” says Miss Marsh. She squares the register with the edge of the table. “I shouldn’t ask what was *paid*.”',
    'why can’t i remember|why don’t i remember|have i been here before':
      '“You asked us to see to that,” says Miss Marsh. “You were *very* clear. You had underlined it.”',
    'is it safe|is lake safe|what is in lake|why not lake': '“It’s *deep*,” says Bram. “It’s on my arm.”',
    'where do i sleep|where is my bed|where dormitory':
      '“You’re asleep in it,” says Miss Marsh. “Do go up and *look*. Don’t wake yourself.”',
    'what is price|how much is term|how much lesson':
      '“One memory a term,” says Miss Marsh. “Your own, freely given, and never the same one twice.”',
  },
  scenes: {
    doors: {
      'whose door is red|whose red door|whose door':
        '“That is Isaure’s,” says Miss Marsh. “It has eleven locks. They’re all on the *outside*.”',
      'why no walls|where are walls|why are there no walls':
        '“We had walls,” says Miss Marsh. “People would keep *leaning* on them.”',
      'can i knock|should i open it|shall i open it':
        '“It’s very bad manners to open a thing that’s still making up its *mind*,” says Miss Marsh.',
      'did i live there|is it my house|whose house':
        '“You were *measured* there,” says Miss Marsh. “Every birthday. You stood on your toes for *seven*.”',
      'what behind yours|what behind your door|what is behind mine':
        '“You’ll have to be *in* to find out,” says Miss Marsh.',
      'why green|why is it green':
        '“Somebody loved it,” says Miss Marsh. “One doesn’t paint a door that colour for *sense*.”',
      'do you have door|have you door': '“I had it *bricked*,” says Miss Marsh.',
      'where does it go|where does door go|where does it lead':
        '“*Back*,” says Miss Marsh. “They all do. It’s only a question of whose.”',
      'which one mine|which door mine': '“The one that looks pleased to see you,” says Miss Marsh.',
      'what is behind bram’s door|what behind yours': '“Broom cupboard,” says Bram, too fast.',
      'what last mark say|what does last one say|how tall was i|what do marks say':
        'The last is just the height that you are. *You can stop now*, somebody has written, and has drawn the fish waving.',
      'what is behind mine|what behind green door|what is behind door|where does door go':
        'You put your ear to it. Somebody is laying a table for four.',
      'whose handwriting|who wrote heights|who measured me':
        'It is a man’s hand, with a pencil that wanted sharpening. He has put a small fish by every birthday.',
    },
    isaure: {
      'did you look at my memory|you looked at my memory|did you look':
        '“For one second,” says Isaure. “I’d bought eleven childhoods. I’d never *looked* at one that was looking back.”',
      'how much did you offer|what did you offer|how many offer':
        '“*Forty*,” says Isaure. “There was a circus in one.”',
      'are you rich|why you rich|how do you pay': '“I pay in *Augusts*,” says Isaure. “I never cared for August.”',
      'how many memories you have|how many have you got':
        '“Two hundred and six,” says Isaure. “I keep them in *order*. I can’t tell which one’s first.”',
      'who are you|what your name': '“Isaure Vane,” says Isaure. “I’ve eleven middle names. They’re not all *mine*.”',
      'why collect memories|why you buy memories|why collect': '“Mine were all of *corridors*,” says Isaure.',
      'do you want it back|do you still want it': '“No,” says Isaure. “I want one of my *own*.”',
      'was i happy|was i': '“*Disgustingly*,” says Isaure.',
      'why stand on my shoelace|why standing on shoelace':
        'Isaure looks down, and steps off it. “I wanted you to *stop*,” she says. “I’ve only ever bought people. I don’t know how one does it for nothing.”',
      'what did you see|what did isaure see|what was in memory|who was in boat':
        '“Somebody laughing,” says Isaure. “In a boat. I’ve eleven childhoods, and I’d never had *that*.”',
      'can i have it back|do you have it|who has it now':
        '“*She’s* got it,” says Isaure, with a nod at the study. “It’s in a tin. One can hear it *rowing*.”',
    },
    cocoa: {
      'did i write this|did i write that|who wrote this':
        'It is your hand. You cross your sevens like that. There are no sevens in it. You *know* it, all the same.',
      'who wrote note|whose note|is that my handwriting':
        'It is your hand. You cross your sevens like that. There are no sevens in it. You *know* it, all the same.',
      'why forget|why do we forget|what is point of forgetting':
        '“It makes *room*,” says Mr Lisle. He looks about, to see what for.',
      'is there sugar|any sugar':
        '“There *was*,” says Mr Lisle. He looks for it in his pockets, and finds a bus ticket, and is very much moved by it.',
      'did you forget something|what did you forget':
        '“I had a *teaspoon*,” says Bram. He looks at his hand. “I’m almost sure that I had a teaspoon.”',
      'who is r|who wrote note|what was i right about':
        'It is your own hand, and it was pressed so hard that it has gone through the paper, and into the saucer.',
      'what did i forget|what did you forget':
        '“Something *small*,” says Mr Lisle. He looks at his shoes. There is only one of them.',
    },
    ledger: {
      'who is alive|who alive shouldn’t be|who shouldn’t be alive':
        '“There’s a new one in the kitchens,” says Bram slowly. “Since August. He *whistles*.”',
      'did i save somebody|did i save someone|did i save': '“You must have,” whispers Bram. “It says *paid*.”',
      'who did i sell|whose life|who is person|who is it':
        'Nobody’s name is there. There is only a place where the paper has been rubbed thin, by somebody’s thumb.',
      'is it my brother|do i have brother|who is my brother':
        '“There’s a *gap*,” whispers Bram. “After your name. I thought that it was a blot. It’s about the size of a *person*.”',
    },
    lake: {
      'did we have boat|did we ever have boat|boat':
        '“It *leaked*,” they say, and then, quickly, to the water: “Boats do. One hears.”',
      'why you sit here|why are you sitting here':
        '“It’s where I came out,” they say. “I like to check that it’s still *wet*.”',
      'what your name|who are you|what are you called':
        '“I’m in the kitchens,” they say. It is not what you had asked.',
      'do i know you|have we met|are you my brother':
        'They look at the water for a good while. “I’d *like* to,” they say.',
      'did you like soup|what soup|do you like soup':
        '“Every Thursday,” they say, and look hard at the water. “You hated the carrots. You used to put them in my—” They stop.',
    },
    last: {
      'what was he like|what is he like|what brother like':
        '“He whistles,” says Miss Marsh. “Flat. He *hides people’s spoons*.”',
      'does he know|does he remember|does brother know':
        '“All of it,” says Miss Marsh. “He asked for the kitchens. He said that you never *could* walk past soup.”',
      'what brother called|what is his name|brother name':
        '“I gave you my word that I’d not say it first,” says Miss Marsh. “But he *answers* to it.”',
    },
  },
  cast: {
    ottoline: {
      'how long you teach|how long you here|how long headmistress':
        '“Forty years,” says Miss Marsh. “I have not lost a pupil. Some have lost rather a lot of *themselves*.”',
      'have you eaten|are you hungry':
        '“I dine at eight,” says Miss Marsh. She looks at the clock. It is twenty past thirteen. “I *dined* at eight.”',
      'where you from|where you grow up|where you born':
        '“I’ve a photograph of a gate,” says Miss Marsh. “I’m told that I *swung* on it.”',
      'favourite|what you like':
        '“The first snow,” says Miss Marsh. “I have to be told, every year, that I’ve *seen* it.”',
      'what you miss|do you miss childhood|do you regret':
        '“One can’t,” says Miss Marsh. “That’s what’s so very *neat*.”',
      'did you have pony|what pony called|tell pony':
        '“He was called *Biscuit*,” says Miss Marsh, “or he *ate* one. The note’s smudged.”',
      'are you married|were you married': '“It doesn’t say so,” says Miss Marsh, having looked.',
    },
    bram: {
      'how many years have you been here|how many years|how long you here':
        '“Three,” says Bram. “I did the second one *three* times.” He counts it up on his wrist.',
      'how many you sold|how many memories|what you sold': '“Loads,” says Bram. “I’ve got it down as *loads*.”',
      'have you eaten|are you hungry':
        'Bram looks at his wrist. “*Yes*,” reads Bram. He looks at his other wrist. “*No*,” reads Bram, much happier.',
      'where you from|where you live':
        '“Tully’s Yard,” says Bram, off his elbow. “There’s a dog. He’s *fine with it*.”',
      'why inside out|why blazer inside out': '“So the day school won’t know that it’s me,” says Bram.',
      'favourite|what you like': '“Finding one,” says Bram. “In a *pocket*. That I’d forgotten I’d still got.”',
      'are you scared|are you afraid': '“I sold it,” says Bram. “I got a *ruler*.”',
    },
    isaure: {
      'why you so mean|why buy memories|why you buy': '“I’m *prepared*,” says Isaure.',
      'have you eaten|are you hungry': '“I remember a marvellous picnic,” says Isaure. “It wasn’t *mine*.”',
      'do you have friends|who your friend':
        '“I remember several,” says Isaure. She turns her notebook round, so that it is square. “They wouldn’t know *me*.”',
      'where you from|what your parents like|where parents': '“Which?” says Isaure.',
    },
  },
};
