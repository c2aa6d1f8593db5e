/*
 * Holds the ready-written replies for one story about a losing football team, as plain data with
 * no logic of its own. Each entry pairs a group of player questions with the one reply they share.
 * The entries sit at three levels: questions about the tale at large, questions tied to a single
 * scene, and questions put to one member of the cast. The same question can therefore get a
 * different reply as the match moves on or when a particular character is asked. The type import
 * is erased when compiled, so loading this data pulls in nothing else at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * A key lists alternative wordings split by `|`, so 'what league|which league' is two questions
 * with one reply. Wordings are lower case, without question marks, and mostly drop “the” and “a”;
 * keep new ones in that shape. Apostrophes are the curly ’, which needs no escaping in single
 * quotes but never equals a straight one. Replies must fit their level: 'what score' gives “Nil”
 * under `tale`, “Four” to the other side under 'half-time' and “Four–two” under `penalty`. Within
 * one object the whole key string must be unique, though single wordings may recur in other keys.
 * Asterisks mark the stressed words.
 */
export const fallowRoadAnswers: StoryAnswers = {
  tale: {
    'what happens if we lose|what if we lose|what happens if we don’t turn up|what if we don’t turn up|what happens to ground|happen to ground|what will happen to ground':
      '“Forty-one bays,” says Bernie, “and a ticket machine. It goes where my mam *is*.”',
    'what is it going to be|what are you measuring for|what are you building':
      '“Forty-one bays,” says the man in hi-vis. He looks at the girl with the chips. “They’d be *nice* bays,” he says.',
    'who burned crossbar|who burned half crossbar|was it cold or spite|why burn crossbar|who burnt crossbar':
      '“It was October,” says Bernie. “It was that or the *minutes*.”',
    'what was best moment|what was best moment of season|best moment of season|what was your best match':
      '“*Corner*,” says Bernie at once. “Against Dunmore. We’d never had one before. Nobody knew where to *stand*.”',
    'have we any more balls|have we got more balls|is there another ball|how many balls|any more balls':
      '“There were two,” says Bernie. “The other one went home with *Dunmore*, on the roof of the bus. We waved.”',
    'anyone ever seen ball|anybody played before|ever seen ball before': '“I’ve seen the *back* of it,” says Tilly.',
    'what league|which league': '“The one under the last one,” says Bernie. “They had to *dig*.”',
    'when kickoff|what time kickoff|when is match|what time is match':
      '“Three,” says Bernie. “They come at two, to *laugh*.”',
    'am i manager|am i coach|am i in charge': '“You’re the only one who turned up in *shoes*,” says Bernie.',
    'who has ball|who got ball|where ball': '“You have, gaffer,” says Bernie. “It’s under your *foot*.”',
    'what position|where do i play|what do i do':
      '“You stand there,” says Bernie, “and look like you’ve *seen* worse.”',
    'do you know who i am|did you see me play': '“Left foot,” says Saoirse. “Ninety-first minute. You *cried*.”',
    'what chips|can i have chip|who eating chips':
      'The woman with the chips looks at you, and at the bag. She gives you the *small* one.',
    'why did hi-vis man come|is he building on pitch|who is he measuring|who bloke in hi vis|who is hi vis man|who is bloke in hi vis|who guy with tape measure':
      '“He’s from the council,” says Bernie. “He’s got us down as *twenty-four spaces*.”',
    'is that your dog|what dog called|whose dog|who owns dog|who dog belong to':
      '“He’s nobody’s,” says Bernie. “He’s got a *contract*.”',
    'does rain stop|does it stop raining|when does rain stop':
      '“It stopped in *May*,” says Bernie. “We’d a match. We couldn’t see for the sun.”',
    'why won’t they pass|why don’t they pass|why not pass':
      '“You’ve got to *look* at somebody, to pass,” says Bernie. “And then they’ve got a face on.”',
    'who in charge|who is captain': '“You are, gaffer,” says Bernie. “It says so on the *bucket*.”',
    'why burn crossbar|why firewood|who burned crossbar': '“Because the *posts* were wet,” says Bernie.',
    'what club called|what is team called|name of club|name of team':
      '“Fallow Road Ladies,” says Bernie. “It was Fallow Road *United*. We weren’t.”',
    'do we have goalie|who in goal|do we have keeper|who is keeper':
      '“Tilly?” says Bernie. “Goalkeeper. Potter. *Flinches*.”',
    'why thirty nil|how thirty nil|how did you lose so much':
      '“We had the wind behind us,” says Bernie. “So did *they*. It changed ends.”',
    'how many of us|how many players|how many have we got': '“Elevenish,” says Bernie. “Ten and a *chip*.”',
    'who best player|who is good|who can play':
      'Everybody looks at Saoirse. Saoirse looks at her boots. “I’m all *right*,” says Saoirse.',
    'why did i stop playing|why stop playing football|why i quit':
      '“You tell us, gaffer,” says Bernie. “We’ve got a *sweepstake*. I’ve got knee.”',
    'who is man in hi-vis|who guy in hi-vis|who is that man':
      '“That’s the council,” says Bernie. “He’s got me down as a *ticket machine*.”',
    'where boots|where my boots|do i have boots':
      '“On the hook,” says Bernie. “I’ve had them on that hook since *Tuesday*. I dubbined them. I felt daft.”',
    'what are your names|what your names|what is everyone called':
      '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
    'how do we win|how can we win|what is plan': '“One more than them,” says Bernie. “I’ve thought about it a lot.”',
    'can dog play|is dog allowed|does dog play':
      '“There’s nothing in the rules,” says Bernie. “There’s a *page missing*. He may have eaten it.”',
    'do we have kit|what colour kit|where kit': '“It was red,” says Bernie. “It’s been a *hard wash*.”',
    'why are they sad|why are you sad|why nobody talking':
      '“You lose thirty,” says Bernie, “and you start saying sorry to the *goalposts*.”',
    'what is man measuring|why measuring|what is he doing':
      '“Bays,” says Bernie. “He’s got me down as a *ticket machine*.”',
    'is there tea|can i have tea|can i have chip':
      '“There’s a hut,” says Bernie. “The tea’s from *last* season. It was our best.”',
    'can i see team|who is in team|introduce me':
      '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
    'what formation|what position|where do i play': '“Anywhere that you can *stand*,” says Bernie.',
    'does anyone like football|do you like football': '“We *love* it,” says Bernie. “It’s never written back.”',
    'who hit ball|who kicked ball|who threw ball|who kicked that|who kicked that at my head|who aimed at my head':
      '“Saoirse,” says Bernie. “She’s saying *hello*.”',
    'what score|who winning': '“Nil,” says Bernie. “I always say nil. It’s *partly* true.”',
    'why elevenish|how many players|how many in team|what elevenish mean|what does elevenish mean|what is elevenish|do we have eleven|have we got eleven|are there eleven':
      '“Eleven,” says Bernie. “Twelve, if the dog’s fit. Nine, if it’s *Bake Off*.”',
    'what happened crossbar|why half crossbar|why firewood|how crossbar firewood|how did crossbar end up firewood|how crossbar broke':
      '“January,” says Bernie. “It was that or the tea hut. We had a *vote*.”',
    'who do we play|who are we playing|who other team|which team|who are other team':
      '“Marlpit Rovers,” says Bernie. “They’ve got a physio. He’s got a *van*.”',
    'why me|why did you pick me|why am i manager|whose idea to hire me|who hired me|whose idea was hiring me|who chose me':
      '“You were the only one that answered the advert,” says Bernie. “We spelled *manager* wrong. We thought that nobody had noticed.”',
    'when did we last win|have we ever won|ever won':
      '“1998,” says Bernie. “They’d gone to the wrong ground. We were *magnificent*.”',
    'what dog called|dog name': '“Gaffer,” says Bernie. She goes slowly pink. “He had it first.”',
    'what is your gran|what gran play':
      '“Outside left,” says the man in hi-vis. “She’d one boot. She *hopped*, and nobody could read it.”',
    'can we stop car park|how do we stop car park|how do we stop council building|how can we stop them building car park|how save ground|how do we save pitch':
      '“Win Saturday,” says Bernie. “There’s a by-law. *A ground in use by a victorious side.* My mam had it put in. She was on the committee, and she was *very* tired of them.”',
    'why losing|why do we lose|why so bad|why is it going so badly|why so badly|what is going wrong|what went wrong':
      '“We’re nervous,” says Bernie. “And the other lot keep *scoring*.”',
    'what do you do when not playing|what jobs|what team do for work':
      '“A baker, two nurses, a potter, a traffic warden,” says Bernie. “We keep *her* on the wing.”',
    'is there money|do i get paid|how much am i paid|is job paid|is gaffer paid|is gaffer job paid|paid or punishment':
      '“You get an orange,” says Bernie. “You get it at *half-time*.”',
    'what happened my knee|how did i hurt knee|when did i play last':
      '“Ninety-fourth minute,” says Bernie. “You got up and took the corner. I’ve never seen a corner *limp*.”',
    'why raining|does it always rain|when will rain stop': '“It’s a home game,” says Bernie.',
    'where changing room|where toilet|where dressing room':
      '“Behind the tea hut,” says Bernie. “Knock. It’s also where we keep the *goose*.”',
    'who wants to win|who wants to win one|do you want to win|want to win game':
      'Hands go up, one at a time, and not very high, like people at an auction who are afraid of getting the *piano*.',
    'was that compliment|is that compliment|was huh compliment|was that good': '“It was a *huh*,” says Saoirse.',
    'how many matches left|how many games left|how many matches have we got|is there another match':
      '“One,” says Bernie. “We’ve been *saving* it.”',
    'what happens if car park|what happens to you if they build car park|where do you go if car park|what happens if ground goes|what will you do without ground':
      '“There’s a pitch at the *prison*,” says Bernie. “We can have it Tuesdays. We’d just have to be a bit careful about *leaving*.”',
    'are you going to build car park here|will this be car park|are they building car park':
      '“If we lose on Saturday,” says Bernie. “Forty-one bays. He’s done me a *drawing*.”',
    'who are you all|who are you lot|who is everyone here':
      '“I’m Bernie,” says Bernie. “That’s Tilly, in goal, and that’s Saoirse, who kicked it. The rest’ll tell you when they’ve finished their *chips*.”',
    'what should we practise|what should we work on|what should we train':
      '“Looking *up*,” says Bernie. “We can do the ball after.”',
    'what do you want me to do first|what should i do first|where do i start|what do i do first':
      '“Stop them saying sorry to each other,” says Bernie. “After that I thought *running*.”',
    'who scored last season|who scores for us':
      '“Saoirse,” says Bernie. “All fifty-one. The rest of us got two, and they were for *them*.”',
    'who is youngest': '“Chips,” says Bernie. “Nineteen. She says that it’s the *bus* that’s aged her.”',
    'what is wrong with pitch|what is wrong with ground':
      '“It slopes,” says Bernie. “Both ways. You’re always going *up*.”',
    'what do we wear': '“Red,” says Bernie. “It’s gone a bit *salmon*. I’d a sock in with it.”',
    'what did you lose last week|what was score last week':
      '“Eleven–two,” says Bernie. “We were level for a bit. It was *before*.”',
    'do we have trophy|have we ever won anything':
      '“There’s a cup,” says Bernie. “It’s for *raffles*. We came second.”',
    'how long until saturday|how long have we got|how many days until match':
      '“Three nights,” says Bernie. “Two, if you count *sleeping*.”',
  },
  scenes: {
    opening: {
      'what is wrong with this team|why have you lost every game|why do you always lose|why do we always lose|why lose every game|why is this team so bad|why are you so bad|why are we so bad|why is team bad':
        '“They’re not *bad*,” says Bernie. “They’ve just stopped telling each other where they are.”',
      'who took crossbar|what happened to crossbar|where is crossbar':
        '“It was a cold February,” says Bernie. “We’d burnt the *linesman’s flag* by then.”',
      'who carved bench|who carved scores|who wrote on bench':
        '“My mam,” says Bernie, “and then me. It’s not the scores that wear out the knife. It’s the *next time*.”',
    },
    training: {
      'why won’t saoirse pass|why doesn’t saoirse pass|why does saoirse never pass':
        '“The last time that she passed one,” says Bernie, “she lost a cup and her best friend. It was all the one *ball*.”',
      'can baker play|is baker any good|what about baker':
        '“She’s got lovely *hands*,” says Bernie. “It’s a pity about the rules.”',
      'what does dog do|what is dog doing':
        'He has a look round before he runs. He’s the only one on the pitch who does.',
      'are we getting better|are they getting better|any better':
        '“We’ve stopped getting *worse*,” says Bernie. She looks quite shaken.',
      'what did last manager do|who was last manager|what happened to last manager':
        '“He went at half-time,” says Bernie. “He told us that he’d left something in the car. It was *him*.”',
      'what colour are tilly’s eyes|what colour are her eyes|what colour eyes':
        'There’s a good deal of studying of boots. “*Brown?*” says somebody. “*Glasses?*” says somebody else. “I’ve generally got them shut,” says Tilly, to be fair to them.',
      'when did they stop looking|when did they stop looking at each other|was there one match|when did it happen|which match did it':
        '“Eleven–nil, away,” says Bernie. “Nobody could look at anybody, on the bus home. And then it was *Tuesday*, and nobody’d started again.”',
      'who has fallen out|who fell out with who|who’s fallen out with who|has anyone fallen out|who hates who':
        '“Nobody,” says Bernie. “I wish they *would*. You’ve to look at somebody for that.”',
      'does anyone know surnames|does anyone know anyone’s surname|who knows surnames|what are their surnames':
        'There’s a silence. “She’s *Chips*,” says somebody, and points. “She’s Thursday,” says somebody else. Bernie knows them all. She does the *name tapes*.',
      'what did last manager tell them|what did last manager say|what did old manager say':
        '“‘Well,’” says Bernie, “‘that’s *that*.’ Every week. By the end he was saying it before.”',
      'who would you pass to|who would she pass to|who would saoirse pass to|which one would you pass to':
        '“The *wall*,” says Saoirse. “It gives it back.” She has looked round, all the same, to see who there is.',
      'when did you last win|last time you won|ever won':
        '“March,” says Bernie. “The others had gone to the wrong *park*.”',
      'what wrong with them|what is wrong with them': '“They’ve seen the *table*,” says Bernie.',
      'why don’t they look at each other|why not look|what is their problem|what is problem with them|what is problem':
        '“You’d see who was *crying*,” says Bernie.',
      'what are their names|what are you called|who is who':
        '“That’s Mo. That’s Sandra. That isn’t Sandra,” says Bernie. “You’ll get the *feel* of it.”',
      'are you tired|want a break': '“I’ve been tired since *Easter*,” says Bernie. “Blow your whistle.”',
      'which dog eat|why dog eat cones|did dog eat cone': '“He’s got a plan,” says Bernie. “I wish I’d *one*.”',
      'who fastest|who is best|who best player':
        '“Her who missed the bus,” says Bernie. “She’s never been beaten to anything but the bus.”',
      'do you like each other|do they like each other|do you lot even like each other|do you get on|are you friends':
        '“I’d give any one of them a *kidney*,” says Bernie. “It’s just never come into my head to give them the ball.”',
      'when last laugh|when did you last laugh|when did they last laugh together|when last have laugh|last time you laughed':
        '“On the minibus,” says Bernie. “When it went in the *canal*. We’d kept our shin pads on.”',
      'why keep coming|why keep playing|why keep coming if you lose|why do you bother|why still play|why turn up':
        '“It’s *Saturday*,” says Bernie. “What do other people do?” She would really like to know.',
      'is dog ok|will dog be ok|is dog ok after cone|is dog sick|should dog see vet':
        '“He had a corner flag in September,” says Bernie. “We just took our corners from *him*.”',
      'what saoirse do when she hasn’t ball|does saoirse pass to others|what does saoirse do for others|what if others have ball':
        '“They *haven’t*,” says Saoirse. “I have.”',
      'what are you angry about|what are you all angry about|why so angry|why are they angry|who are you angry with':
        '“Nobody’s *angry*,” says Bernie; and ten women go on not being it, with their arms folded.',
      'has anybody got name|have you got names|do you have names|do you just grunt|does anyone talk':
        '“Uh,” says the back four.',
      'who is worst|who is worst one|who worst player|which one is worst|who is worst at this':
        'Eleven hands come up, and point. Each of them is pointing at *herself*.',
      'is it something else|what else happened|did something else happen|what really happened|did something happen':
        '“It was the fourth match,” says Bernie. “We’d a lovely move on. Nine passes. And somebody said, ‘*Look* at us’, and we did.”',
      'did anyone tell them well done|has anyone ever praised them|did anyone ever say well done|anyone ever told you well done':
        '“The *ambulance* man,” says Bernie.',
      'why do you close your eyes|why shut your eyes|why do you flinch':
        '“It gets bigger,” says Tilly. “You look at it, and it gets *bigger*. If I don’t look it stays the size it was.”',
    },
    posts: {
      'why do you never give ball to anyone|why never give ball|why don’t you share ball|why keep ball':
        '“I gave one away *once*,” says Saoirse. Post. “I never got it back.”',
      'why are you still out here|why are you still here|why don’t you go home|why so late':
        '“It’s quiet,” says Saoirse. Post. “There’s nobody to be *better* than.”',
      'why didn’t you turn professional|why didn’t you go pro|why not play for anyone|why did academy let you go':
        '“They let me go at seventeen,” says Saoirse. “*Doesn’t pass*, it said. I’d only just *stopped*.”',
      'what happens if you pass|what if you pass|what happens if you let go':
        '“Then I’ve got to stand there,” says Saoirse, “and *watch*.”',
      'what happens on saturday|what about saturday|will we win on saturday':
        '“I get three,” says Saoirse, “and we lose.” Post. “I could get *four*.”',
      'have you had your tea|have you had tea|had your tea|have you eaten|did you have your tea':
        '“It’s in the oven,” says Saoirse. *Post.* “It can’t get any *harder*.”',
      'which match is she replaying|which match|which match is it|what match are you thinking of|is there one match':
        '“*The* match,” says Saoirse. “There’s only been the one. The others were just afterwards.”',
      'can you hear me breathing|can you hear me|do you hear me':
        '“I can hear your *knee*,” says Saoirse, out of the dark.',
      'did somebody not stay standing|did someone else not stay|who didn’t stay standing|did somebody leave|who left you':
        '“They all went *home*,” says Saoirse. “I looked round, and there was only the goal.”',
      'did anyone wait for you|did anyone wait for you after match|who waited for you|does anyone wait for you':
        '“The *bus* did, once,” says Saoirse. “It had a puncture.”',
      'why never pass|why do you never pass|why not pass|why hate passing|why do you hate passing':
        '“You pass it, and then it’s *theirs*,” says Saoirse. “And then you’ve to stand there and watch their face.”',
      'who are you angry at|who angry at|who are you so angry at':
        '“There’s a girl,” says Saoirse. “She’s *sixteen*. She’s always stood just there.”',
      'how long out here|how long you here|how long have you been':
        '“Since it was *light*,” says Saoirse. It is ten past nine, in November.',
      'how old were you|when was that|how long ago':
        '“Sixteen,” says Saoirse. “Ninety-first minute. I’ve got it on *tape*. I tape it again.”',
      'why hate me|why are you angry with me|what did i do':
        '“You went *off*,” says Saoirse. “You were the only one who’d ever stood up. And you went *off*.”',
      'who are you kicking at|who kicking it at|what are you aiming at':
        '“There’s a girl,” says Saoirse. “She’s *sixteen*. She’s always stood just there.”',
      'why so angry|why hate me|what wrong with you':
        '“You’re *nice* about it,” says Saoirse. “I had nice. I had nice for a week, in the papers.”',
      'how many goals|how many have you scored|how many this season':
        '“Sixty-one,” says Saoirse. “We lost every one of them.”',
      'what happened cup final|what happened when sixteen|what happened final|what happened six years ago|what happened years ago|what happened back then|what happened to you':
        '“I passed,” says Saoirse. Post. “She missed.” Post. “She was my best friend.” She lets the ball roll away.',
      'who was other girl|who missed|who did you pass to':
        '“Niamh,” says Saoirse. It is plain that nobody has got it out of her before. “She sells houses.”',
      'is anyone waiting at home|is there anyone at home|is somebody waiting for you|do you live alone|who waits for you':
        '“There’s a plate,” says Saoirse. “With another plate *on* it.” She looks over the wall, where the chip shop has a light in the upstairs window. It isn’t late, she says. It isn’t as late as all that.',
      'what do you think when you shoot|what think about when you shoot|what are you thinking about|what goes through your head':
        '“The *next* one,” says Saoirse.',
      'did somebody say not good enough|did somebody tell you weren’t good enough|did they say you were bad|did they throw you out|did academy drop you':
        '“They were dead *kind*,” says Saoirse. “They drove me home. Right to the door.” It takes her a while to kick the next one.',
      'how hard is that|do you know how hard that is|is it hard to hit post|how hard to hit post':
        '“It isn’t *hard*,” says Saoirse. “It’s just every night.”',
      'did you miss|did you miss something|did you miss once|did you miss something important|did you miss penalty':
        '“*I* didn’t,” says Saoirse. She hits the post with the next ball, and you notice that she has hit that word just as hard.',
      'do you talk to niamh|do you talk to her now|do you miss her|did you ever talk to her again|where is your friend now':
        '“She sent a card,” says Saoirse. “When I was eighteen. It’d a *cat* on it.” Post. “It’s on the fridge.”',
      'who are you shooting at|who are you really shooting at|who is it you’re shooting at':
        '“Whoever’s *in*,” says Saoirse. You look behind you. It’s only the curtain, and the dark; and she is not, you see, quite looking at you.',
      'who was your friend|what was her name|who was best friend': '“Niamh,” says Saoirse. Post. “She sells *houses*.”',
    },
    'half-time': {
      'given up|you have given up|have you given up': '“I’ve not given up,” says Bernie. “I’m having a *sit*.”',
      'why didn’t you pass|why don’t you pass|why not pass':
        '“Who *to?*” says Saoirse. Nobody looks up. “That’s who,” says Saoirse.',
      'what are you afraid of|what is tilly afraid of|why are you scared':
        '“The ball,” says Tilly. “And then everybody’s *faces*, after the ball.”',
      'how long have we got|how long left|how long until second half':
        '“Eight minutes,” says Bernie. “Seven, if you want the *toilet*. There’s a knack.”',
      'what does he want|what does man want|what do you want':
        '“To know if I can start on the corners,” says the man in hi-vis. He lowers his voice. “I’d much rather that you said *no*.”',
      'will you pass to bernie|will you pass|will you pass ball':
        '“Will she *be* there?” says Saoirse. Somebody speaks, from under a towel. “I’m always there, love,” it says.',
      'what happens if we don’t go out|what if we don’t go out|what if we stay here':
        '“Then it’s four–nil,” says Tilly, “for *ever*.”',
      'who told you second half was optional|who told him second half optional|who said it was optional|is second half optional':
        '“There’s a box for it,” says the man in hi-vis. He shows you the form. Next to the box somebody has drawn a very small *football*.',
      'why haven’t you looked at me|why won’t you look at me|why don’t you look at me saoirse':
        '“You’d have looked *kind*,” says Saoirse. She does up a boot that was done up.',
      'which goals were same mistake|which goal was same mistake|which of goals same mistake twice|what was same mistake|which mistake':
        '“One and three,” says Tilly. “I went to where the ball had *been*.” She thinks about it. “And four. I was still there.”',
      'does anyone know that song|do you know that song|what song is that|anybody know that song':
        '“It’s *ours*,” says Bernie. “They’ve put their own words in.” After a bit Tilly’s foot is going.',
      'what happens if we win|what happens to ground if we win|what does he lose if we play on|what if we win':
        '“He’d have to rub it all *out*,” says Bernie. She has a look at the man in hi-vis. “I think he’s brought the rubber.”',
      'who wants to swap positions|who wants to swap|does anyone want to swap':
        'Eleven hands go up. “I’ve always wanted to be the *bench*,” says Bernie.',
      'have we scored after half-time|has team scored after half-time|has this team ever scored|did we ever score':
        '“In March,” says Bernie. She doesn’t need the book. “It was disallowed. We did a *lap*.”',
      'how long left|how much time left': '“Forty-five minutes,” says Bernie. “It’ll *feel* like a half.”',
      'what score|what is score|what the score': '“Four,” says Bernie. “To *them*. I’d not say it out loud.”',
      'what do i say to them|what do i tell them':
        '“Don’t tell them they can *win*,” says Bernie. “They’ll go *stiff*.”',
      'can i have orange|any oranges|is there tea':
        '“There’s half an orange,” says Tilly. “We’ve been passing it *round*.” She stops. Everybody has heard it.',
      'what did they score|how did they score': '“Two headers, a penalty, and a *pigeon*,” says Bernie.',
      'who singing|who is singing': '“Them,” says Bernie. “They’ve got *harmonies*.”',
      'where dog|where is dog': '“In goal,” says Tilly. “He wanted to see how it *felt*.”',
      'how stop number nine|how do we stop her|how do we stop their number nine': '“With a *bus*,” says Bernie.',
      'who hurt|anybody hurt|is anyone injured':
        'Four hands go up. One of them is Bernie’s, and she has been sitting *down*.',
      'who scored|how did they score': '“Their nine,” says Tilly. “Four times. She said *sorry*, the last time.”',
      'what other team like|are they good': '“They’ve got matching *bags*,” says Tilly.',
      'can we still win|is it over|what chances':
        '“It’s only four,” says Bernie. “I’ve seen us *lose* four in ten minutes. So it can be done.”',
      'does coach have toilet|does their coach really have toilet|has coach got toilet|is there toilet on coach':
        '“*And* a hand dryer,” says Tilly. She had only asked. They gave her a tour.',
      'can we use toilet on coach|can i use their toilet|can we use toilet on their coach|may i use toilet on coach':
        '“Sandra went on it in September,” says Bernie. “She’s never been *happy* since.”',
      'what time do diggers come|when diggers come|when do bulldozers come|when do they start building|when will they dig':
        '“Monday, eight o’clock,” says the man in hi-vis. “I’ve told them that I’ve got the dentist.” He looks at his boots. “I *haven’t*,” he says.',
      'has my knee got 45 minutes|will my knee last|can my knee take it|has my knee got forty-five minutes|will my knee hold':
        'You ask the knee. It has got *eleven*, it says, and a sit-down.',
      'who win this for|who do you want to win this for|who are we playing for|who do we win for|who is this for':
        '“My nan,” says somebody. “*My* nan,” says somebody else. It goes right along the bench. It comes out that it’s the same nan. She does the tannoy.',
      'has anyone touched ball|have we touched ball|did anybody touch ball|has anyone touched ball yet':
        '“Four times,” says Tilly. “I had to get it *out*.”',
      'who mark number nine|who was supposed to mark number nine|who was marking her|who is marking nine':
        '“I was *with* her,” says Bernie. “I was with her right up to where she ran.”',
      'is manager allowed to play|can manager play|is it allowed manager plays|am i allowed to play|can i play':
        '“*Player*-manager,” says Bernie. “It’s on the form. I put the *player* first.”',
      'how much are you getting for this|how much do they pay you|how much for car park|how much does car park cost|how much you paid':
        '“Eleven pounds an hour,” says the man in hi-vis, “and the *jacket*.”',
      'what would make you look up|what make you look up from floor|what would cheer you up':
        '“A *goal*, I should think,” says Tilly. “We generally look up for those. It’s to see where it went in.”',
    },
    penalty: {
      'can we still win|can we win|will we win':
        '“Don’t *say* it!” says Bernie. She has put her hands over the dog’s ears.',
      'what happens if it goes in|what if it goes in|what if she misses it':
        '“Then it’s five,” says Bernie, “and I’ll have to be *nice* about it.”',
      'did saoirse pass|has saoirse passed|did she pass': '“She *nearly* did,” says Bernie. “I saw her look.”',
      'what does ball do|where does ball go|where is ball':
        'It comes low, and to the left, with half of the pitch on it. It gets as far as two very large *gloves*.',
      'what does crowd do|what do fans do|what do people do':
        'There are nineteen of them, and a pram. Somebody’s nan has hit somebody else’s nan with a *programme*, out of pure joy.',
      'what happens now|what now|what next':
        '“Somebody has got to kick it *out*,” says Bernie. “She won’t put it down. She says that it isn’t *dry*.”',
      'are her pots any good|are pots good|are they any good|what does she make|what pots does she make':
        '“They’re *lovely*,” says Bernie. “They lean.”',
      'when did she start flinching|why does she flinch|when did tilly start flinching|when did she start shutting her eyes':
        '“She caught one, once,” says Bernie. “She was nine. Everybody *clapped*. She’s not been right since.”',
      'how did you think of that|how did you think of pot|where did that come from bernie|what made you say pot':
        '“I’ve got one of her *jugs*,” says Bernie.',
      'why didn’t you say it before|why didn’t you say|did you know that all season|why not say before':
        '“I’d only just *thought* it!” says Bernie. “I was as surprised as you!”',
      'has number nine ever missed|did number nine ever miss|has their nine ever missed|does number nine miss':
        '“Once,” says Bernie. “They’ve never found it.”',
      'why has nobody noticed her eyes|why nobody noticed her eyes|did i not notice her eyes|why are her eyes so blue':
        '“You’d have to be the *ball*,” says Bernie.',
      'how long left|how much time left': '“Twenty minutes,” says Bernie. “I’ve never *wanted* twenty minutes.”',
      'what score|what is score|what score now':
        '“Four–*two*,” says Bernie. She says it as one says the name of a place that one has only read about.',
      'did she get it|did she save it|did she stop it|is it in|did it go in':
        'She has got it. She has got it in both hands, and is turning it round, to see where it wants to be thinner.',
      'can tilly do it|will she save it|can tilly save it': '“She’s never dropped a *vase*,” says Bernie.',
      'why penalty|why did they get penalty|who gave penalty|what was foul for|what was it foul for|what is penalty for|who fouled|was it foul|what foul|what was foul':
        '“She fell over a *worm*,” says Bernie. “I saw the worm.”',
      'what did dog do|why dog booked': '“*Dissent*,” says Bernie.',
      'how did she save|did she save|did tilly catch': 'She has it in both gloves. She is not going to give it back.',
      'who booked dog|why dog booked': '“Dissent,” says Bernie.',
      'how did bernie know|how did you know pot|how did bernie know to say that|how did you know that would work|how she knew that would work':
        '“I bought a bowl off her,” says Bernie. “I dropped it. She’d caught it before I’d got to the end of ‘*oh*’.”',
      'who scored our two|who scored our second|who scored our goals|who scored for us|who scored for fallow road|who scored':
        '“Saoirse,” says Bernie. “And Saoirse, off *Mo*. Mo’s asked for it in writing.”',
      'why scared of ball|why was she always scared of ball|why does she flinch|why tilly scared|did ball hurt her':
        '“She’d a brother,” says Bernie. “He’d a *swingball*.”',
      'what pots does she make|what sort of pots does she make|what kind of pots|does she really make pots|does tilly make pots':
        '“Bowls,” says Bernie. “I’ve nine. You can’t *put* anything in them. You’d feel that you were interrupting.”',
      'is she single|is number nine single|is number nine married|does number nine have boyfriend':
        '“Engaged,” says Bernie. “To a *quarry*, by the look of her.”',
      'what does she do with it|what she do with it now|what does she do once she’s caught it|what happens to ball now|what does she do once caught':
        '“She’ll *sign* it,” says Bernie. “On the bottom.”',
    },
    last: {
      'should she pass or shoot|pass or shoot|should she shoot':
        'You could tell her. She’s *looking* at you. Nobody has ever seen her look at anybody, with a ball at her feet.',
      'will she pass|will you pass|will saoirse pass|is she going to pass':
        'You can’t tell. But her head has come up. In all the time that you’ve known her it has never come *up*.',
      'what happens if bernie misses|what if bernie misses|what if she misses':
        'Then she misses. It has happened before. It wasn’t the *missing*, you think, that did it.',
      'what happens if she shoots|what if she shoots|what if saoirse shoots':
        'She’d very likely score. There’s the whole goal. She’d be in there all by *herself* with it.',
      'what happens if we draw|what if we draw|is draw enough|what happens if it’s a draw':
        'Nobody knows. They’ve never had one. On the touchline the man in hi-vis is going through his *regulations*.',
      'is bernie offside|is she offside|offside':
        'By a nose, perhaps. The linesman is looking the other way. It’s her *nephew*.',
      'how long is left|how long left|how much time':
        'A few seconds. The referee has the whistle in his mouth, and you can see him breathing *in*.',
      'what do i do|what should i do|what can i do':
        'There are two things that a manager can do from here. One of them’s *loud*.',
      'what happens if i do nothing|what if i say nothing':
        'Then she’ll do it by herself, as she has done everything since she was *sixteen*.',
      'has bernie ever scored|did bernie ever score|has bernie scored before|how many goals has bernie scored':
        'Never. She has hit the bar, the bucket and a Mr Ellis. It’s all in the book, in her own writing, under *Nearly*.',
      'who will she pick|who do you think she’ll pick|who will saoirse pick|will she pass':
        '“She’s never had to *pick*,” says Tilly. She has come out of her goal to watch, as far as the halfway line, and doesn’t know it.',
      'was somebody free|was somebody there|who was free on her left|who was standing free|was anyone free then':
        'There was. She had her arm up. It comes to you that, as far as Saoirse Flynn is concerned, it has been up for six *years*.',
      'who is coming for chips|who wants chips|who’s coming for chips':
        'Eleven hands go up, in the last minute, with the ball in play. The twelfth is a *paw*.',
      'are you on your own|is saoirse on her own|are you on your own or not':
        'It’s only for a second. Saoirse looks to her left. Nobody looks to the left who’s on her *own*.',
      'have you seen anything like her|have you ever seen anything like it|have you ever seen anything like her':
        '“I’ve a girl of *nine*,” says the man in hi-vis. He has put his pen away. “I ought to have brought her.”',
      'what minute|how long left|how much time':
        'The referee has his whistle in his mouth, and his eyes on his watch, and is breathing in.',
      'will bernie score|can she score|has bernie ever scored':
        '“I’m only *here*,” shouts Bernie. “That’s all I’m saying!”',
      'what happened when she was sixteen|what happened when sixteen|what happened in this minute|what happened six years ago|what happened to her':
        'It was a cup final, and a pass, and a friend who missed it. Nobody had told you that it was *this* minute. You can see it from here.',
      'is keeper coming out|is keeper coming|what is keeper doing|where is their keeper|is keeper good':
        'Their keeper has come out as far as the six-yard line. She has got very big. One would think that they’d had her *folded*.',
      'does it matter if we draw|what happens if we draw|what happens to pitch if we draw|what if we draw|is draw enough|does it matter':
        'Somebody’s nan is looking it up. “It doesn’t *say*,” she tells the whole ground, over the tannoy. “I don’t think they thought that we’d need it.”',
      'why is she looking at me|what is she seeing|what does she see when she looks at me|why me|what does saoirse want from me|what’s she seeing':
        'In this minute somebody has always shouted something at her. It may be that she’s only waiting for it to *begin*.',
      'who taught bernie to run|who taught her to run|where did bernie learn to run':
        '“*NOBODY!*” shouts Bernie. She has ears like a bat, at sixty yards. “CAN’T YOU TELL?”',
      'is hi vis man watching|is man watching this|is hi-vis man watching|is council watching':
        'The man in hi-vis has both hands over his eyes. Between two of the fingers he has left a *bay*.',
      'can dog get there first|will dog get there|is dog faster|can dog score':
        'He could. He’s sitting on the touchline with his paws together. He has been *booked*, and it has gone in.',
      'would you hate me|will you hate me|would you still hate me if it goes wrong|will she hate me|are you going to hate me':
        'Across all that mud she pulls a face. You know that one. It’s what she does when you have said something *soft*.',
    },
  },
  cast: {
    bernie: {
      'how long you play|how long you here|how long you coach|how long you run':
        '“Thirty-one years,” says Bernie. “I came for the exercise. I’m still waiting for it.”',
      'what you do for work|what your job|what you do':
        '“School dinners,” says Bernie. “Four hundred covers. After that *this* is a rest.”',
      'what you eat|have you eaten|are you hungry':
        '“I’d a pie at the whistle,” says Bernie. “Don’t ask which whistle.”',
      'where you from|where you live|where you grow up':
        '“That one,” says Bernie, and points at a bathroom window. “I could throw a towel on the pitch. I *have*.”',
      'favourite|what you like best':
        '“The minute before we kick off,” says Bernie. “It’s nil–nil. It’s *lovely*. We’re as good as anyone.”',
      'do you like saoirse|what think of saoirse':
        '“I’d die for her,” says Bernie. “I’d like a *throw-in* off her first.”',
      'what was mam like|tell mam|who your mother':
        '“Five foot nothing,” says Bernie, “and the whole road kept its voice down. She’d have had you *running*.”',
      'why own goal|how did you own goal': '“I’d my eyes shut,” says Bernie. “It was the best header that I ever hit.”',
      'did you sleep|are you tired': '“In June,” says Bernie.',
      'do you do everything|do you do everything here|do you do it all|do you do all jobs':
        '“Not the *goals*,” says Bernie.',
      'when did you last sit down|when last sit|do you ever sit down|when did you last rest|do you ever rest':
        '“I sat on a wasp in 2011,” says Bernie. “I’ve never seen the *point* of it since.”',
    },
    saoirse: {
      'how your knee|is your knee ok': '“It’s not *my* knee, is it,” says Saoirse, and looks at yours.',
      'why always hit post|why hit post|why post': '“It’s where it *went*,” says Saoirse. “I’m just checking.”',
      'who taught you|who taught you to shoot|who taught you football': '“A garage door,” says Saoirse.',
      'want to talk about it|do you want to talk': '“No,” says Saoirse, and hits the post. “*Do* you?”',
      'what you do for work|what your job|what you do':
        '“Vans,” says Saoirse. “I load vans. They don’t ask you for it *back*.”',
      'where you from|where you live': '“Over the chip shop,” says Saoirse. “I smell of it. I’ve stopped *minding*.”',
      'what you eat|have you eaten|are you hungry': '“I’d a banana,” says Saoirse. “On the way. I ran.”',
      'favourite|what you like': '“When it comes off the post,” says Saoirse, “and it’s *mine* again.”',
      'do you have friends|who your friend': '“I’ve a team,” says Saoirse. She looks at it. “Sort of.”',
      'are you mad at me|are you angry|do you hate me': '“I’m like this,” says Saoirse. “It’s just my *face*.”',
      'why you never pass|why not pass|why don’t you pass': '“Because then it’s up to *them*,” says Saoirse.',
      'what do you dream about|what do you dream of': '“A left foot,” says Saoirse. “It isn’t mine.”',
      'do you want lift home|can i walk you home':
        '“I run,” says Saoirse. She looks at your knee. “You could *time* me,” she says.',
      'where did you learn to shoot|where did you learn to shoot like that|where did you learn':
        '“Garages,” says Saoirse. “Ours, and then next door’s. Then I was *asked* to stop.”',
    },
    tilly: {
      'why you keeper|why you in goal|how you become keeper':
        '“I was tallest,” says Tilly. “And I’d brought my own gloves. They’re for the *kiln*.”',
      'what you make|what pots': '“Bowls,” says Tilly. “People say that they’re nice and *steady*.”',
      'have you saved|did you ever save': '“One hit me,” says Tilly. “It was ever so kind. It went *wide*, after.”',
      'why do you close your eyes|why shut your eyes|why don’t you look at ball':
        '“If I can’t see it,” says Tilly, “I can’t be *rude* to it.”',
      'why don’t you wear glasses|do you need glasses': '“I can see,” says Tilly. “That’s the *trouble*.”',
    },
  },
};
