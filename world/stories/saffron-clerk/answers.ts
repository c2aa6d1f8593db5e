/*
 * Holds the replies a player gets for typed questions in one caravan story, as plain data with no
 * logic of its own. Each entry pairs a key, which packs several wordings of one question between
 * vertical bars, with a single finished reply. The replies are grouped three ways: for the tale as
 * a whole, for a named scene, and for a named member of the cast. The grouping lets one question
 * earn different answers: "are you smuggler" gets "father of camels" in the general group, a
 * whispered "kindness" in the opening, and a confession from Matteo among the silkworms.
 */
import type { StoryAnswers } from '../../story';

/**
 * Keys keep one form: lower case, no question mark, articles dropped, as in "who owns tenth
 * camel"; a new wording should match it. A bar separates wordings, so it can't be part of one. The
 * compiler rejects two identical whole keys in a group, but doesn't compare the wordings inside
 * them, so search the group before adding one. Replies sit in single-quoted strings, where the
 * curly apostrophe needs no escape and a straight one would end the text. Asterisks surround
 * stressed words and belong to the reply. "have you eaten" recurs under all three cast members,
 * each with their own answer.
 */
export const saffronClerkAnswers: StoryAnswers = {
  tale: {
    'what under blanket|what under last blanket|what in tenth load|what on last camel':
      '“*Melons*,” says Farrukh. The melons sneeze.',
    'what language|what does she write|what script':
      '“*Sums*,” says Farrukh, and looks away. “It is the same in every market.”',
    'who riding last camel|who on last camel|who rides tenth':
      '“Nobody,” says Farrukh. “It is a very *contented* camel.”',
    'where tax man|who is tax man|where customs':
      '“Two days on,” says Farrukh, “in a very small hut, with very large *sons*.”',
    'who else can count|who else knows|does anybody else know':
      '“The Venetian can,” says Farrukh. “He says that he’s a monk. He counts like a man with a *brother*.”',
    'is it illegal|is this legal|is it allowed': '“It is *customary*,” says Farrukh. “That is much older.”',
    'what do you pay me|how much am i paid|what am i paid':
      '“Bread, and a corner of the fire,” says Farrukh, “and now and then the pleasure of my *not noticing*.”',
    'how long have i worked for you|how long i work here|how long have i been clerk':
      '“Since Bukhara,” says Farrukh. “You were thinner. You could not *count* so loudly.”',
    'are you smuggler|are you thief|are you criminal': '“I am a *father of camels*,” says Farrukh.',
    'are there bandits|is road dangerous|is it dangerous':
      '“The road loves me,” says Farrukh. “It’s never let me go home.”',
    'how long journey|how long does it take|how far':
      '“Forty days,” says Nasrin. “Thirty-eight, if Farrukh’s *singing*.”',
    'is it stolen|did you steal it|are we smuggling':
      '“We are *carrying*,” says Nasrin. “Smuggling is when one is asked.”',
    'what is my job|what do i do|who am i':
      '“You write down what is there,” says Nasrin. “It’s a *lovely* job, for as long as nobody looks.”',
    'who is boss|who is in charge|who are you': '“FARRUKH!” says Farrukh, and nine camels kneel.',
    'can i see|can i look in tenth|can i open it': '“You may *brush* it,” says Nasrin.',
    'why are you whispering|why secret|what secret': '“Because that camel *repeats* things,” says Nasrin.',
    'is that true|are you sure|are you sure nine':
      '“I am sure of *nine*,” says Farrukh. “I have been sure of it since Bukhara.”',
    'why nine|why write nine|why should i write nine':
      '“Because nine is a caravan,” says Nasrin, “and ten is a *question*.”',
    'what is in tenth|what in tenth camel|what is tenth load':
      '“Saffron,” says Nasrin. “It has had two figs and a bad night.”',
    'who is in tenth|who is hiding|who is hidden|is someone in there':
      'The tenth camel shifts its feet, and something inside the load says “*Ow*”, in very good Persian.',
    'where are we going|where does caravan go|where going':
      '“Tabriz,” says Nasrin. “Forty days. Thirty-eight, if Farrukh’s *singing*.”',
    'how much is saffron worth|how much saffron|what saffron cost|how much worth':
      '“Its weight in gold,” says Nasrin, “until one needs to *eat* it.”',
    'what is registan|where are we|what city': '“Samarkand,” says Nasrin. “It’s at its best from *behind*.”',
    'what happens if i write ten|what if i write ten|what happens if i tell truth':
      '“Then they will open ten,” says Nasrin.',
    'who weighs|why weigh at dawn': '“There’s no wind,” says Nasrin, “and nobody’s awake to *argue*.”',
    'how many people|how many drivers|who else is in caravan':
      '“Eleven drivers, a monk, a master, me,” says Nasrin. “And a clerk who *counts*.”',
    'what camel called|camel name|do camels have names':
      '“They’re called *Thursday*,” says the driver. “All of them. It’s when we’re paid.”',
    'what time is it|what time': '“The camels are up,” says Nasrin. “So it’s too early, or too *late*.”',
    'can i trust farrukh|is farrukh good|is he honest':
      '“He’s never once cheated a friend,” says Nasrin. “He has been *very careful* about having them.”',
    'who packed last camel|who packed extra one|who loaded tenth|who packed it|who packed tenth|who loaded last camel':
      '“It was there when I got up,” says Farrukh. “I am a heavy sleeper. I slept heavily the whole of that night, with my back to it, holding the *lamp*.”',
    'does somebody live in there|is somebody in there|does someone live in it|is there person in there|is somebody living in there':
      '“*Live!*” says Farrukh. “In a basket? With no window?” He laughs very much. Then he thinks about it, and goes and undoes a strap, to let in some air.',
    'is muezzin all right|is muezzin ill|is muezzin alright|what wrong with muezzin|does muezzin have cold|is muezzin ok':
      '“It’s the *tower*,” says Nasrin. “It’s damp at the top. He tells God about it five times a day.”',
    'what do you do to clerks who count|what happens to clerks who count|what happened to last clerk|where is last clerk|do to clerks who count':
      '“The last one counted,” says Farrukh. “He has a house in Isfahan, with a fountain. I send him something on the first of the month, so that he may *go on* having it.”',
    'why did you say it before i counted|why did he say it before i counted|why say nine before i counted|why did he say it first':
      '“I like to give a number a good *start*,” says Farrukh.',
    'do you need clerk or blind man|do you want clerk or blind man|do you want blind man|need blind man':
      '“I had a *blind* man,” says Farrukh. “He told everybody. He had counted the feet.”',
    'who dressed you|who chose your clothes|where did you get that robe|who made your robe|who dressed you carpet shop':
      '“My *daughters*,” says Farrukh. “It was to have been curtains. They said that I had more need of it than the window.”',
    'is someone robbing you|are you robbing someone|are you being robbed|is someone robbing you or are you robbing someone':
      '“*Both*,” says Farrukh. “It’s called trade.”',
    'who told you to say nine|who told you nine':
      '“My *wife*,” says Farrukh. “My mother. The Governor of Bukhara. It is a very popular number.”',
    'who’s being cheated|who is being cheated':
      '“*Cheated!*” says Farrukh. He thinks about it, honestly, with a date. “A prince,” says Farrukh. “And he has others.”',
    'why are you dressed up':
      '“Perhaps *nobody*,” says Farrukh. “I have dressed for that. When nobody comes, one should look as if one had been worth the ride.”',
    'is it alive': '“Is any of us?” says Farrukh. “Before *tea?*” Behind him the tenth load has sneezed.',
    'will i hang|will they hang me':
      '“For a *nine?*” says Farrukh. “It has such a good neck. It’s the ten that has a loop in it.”',
    'when do we leave|when does caravan leave':
      '“When the kettles are cold,” says Farrukh. “Before the snow. Before somebody else learns to *count*.”',
    'what do you sell|what do you make|what is your trade':
      '“Ink,” says Nasrin. “I’ve eleven blacks. There’s one that fades by the time the *husband* gets home.”',
    'how many camels are there|how many beasts':
      'There are forty on the list. You count the saffron again: nine loads, it says. There are *ten*.',
    'is it cold in pass|how cold is pass': '“The ink freezes,” says Nasrin. “One has to *keep* one’s secrets.”',
    'what do camels eat': '“Thorns,” says Farrukh, “and *sleeves*.”',
    'what is punishment for smuggling|what happens to smugglers':
      '“For silk, a hand,” says Farrukh. “For saffron, both. For a *girl*—” He looks at the tenth camel, and does up his coat.',
    'who can i trust|who should i trust':
      '“Whoever has robbed you already,” says Farrukh. “They know what you *have*.”',
  },
  scenes: {
    opening: {
      'are you smuggling something|smuggling something|are you smuggling|are you hiding something|are you smuggler':
        '“*Smuggling!*” says Farrukh, to the whole yard. Then he bends down, and it gets dark. “One *kindness*,” he says in your ear. “It weighs nothing. It hardly eats.”',
      'who owns tenth camel|whose camel is tenth|who does tenth camel belong to|whose is tenth camel':
        '“It’s hired,” says Farrukh. “From my cousin. He doesn’t *know*.”',
      'what happens if i write nine|what if i write nine|what happens if we say nine':
        '“Then we’re nine,” says Nasrin, “and everybody goes out through the gate. You’ll have told one lie, and it will be a *small number*.”',
      'why not sigh when weighing saffron|why must nobody sigh|why not sigh|why no sighing':
        '“It blows away,” says Farrukh. “I had a partner who sighed. It cost him a *house*.”',
      'what does scale say|what does scale show|how much does tenth weigh|what does tenth weigh':
        'Nine of them weigh the same, to the grain. The tenth weighs a little less; and then a little more; and then a little less. It is quite *regular*.',
      'who checks books|who reads accounts|who looks at ledger|who checks accounts|who checks ledger':
        '“The captains do, at every gate,” says Nasrin. “They can’t add up. But they can count *camels*.”',
      'what happens to clerks who lie|what happens if i lie|what happens to clerk who lies|what is punishment for lying':
        '“They lose the hand,” says Nasrin. “If you’re in any doubt, I should write with the *other* one.”',
    },
    margin: {
      'it’s somebody in tenth load|is somebody in tenth load|somebody in tenth|is there somebody in tenth|is there person in tenth|is it person in tenth':
        '“Yes,” says Nasrin. She says it to the kettle. “And now you know a thing that you can’t *write down*.”',
      'why hiding|why are they hiding|why hide|why is somebody hiding':
        '“Because somebody important was *wrong*,” says Nasrin, “and was told so. I only sold the ink.”',
      'what is fourth night|why fourth night|fourth night of what':
        '“We’ve been four nights on the road,” says Nasrin. “And so, it seems, has somebody *else*.”',
      'what does it say on other pages|what’s on other pages|what do other pages say|is there more|what does rest say':
        '“More of it, I should think,” says Nasrin. “Nobody buys four bottles for *one* margin. You’d have to hold them to the fire.”',
      'how can ink be invisible|how is ink invisible|how does ink work|why does it fade|what kind of ink':
        '“It’s milk,” says Nasrin. “It burns before the paper does. A *cow* could do it, if she had something to say.”',
      'what happens if i don’t leave fig|what if i don’t leave fig|what happens without fig|what happens if no fig':
        '“Without it somebody goes to sleep hungry,” says Nasrin, “within smell of a whole *basket* of them.”',
      'what happens if they look|what if they look|what happens if they find them|what happens if they search|what happens if they find out':
        '“Then there would be nine loads,” says Nasrin, “and it would be *true*.”',
      'is it man or woman|man or woman|boy or girl|is it girl|is it boy|is it woman':
        '“Small feet,” says Nasrin, “and a large opinion. I sold the ink through a *curtain*.”',
      'who else reads my book|who reads book|does anyone read': '“I never read,” says Farrukh. “I *weigh*.”',
      'how does ink work|how ink work|what ink': 'It smells of lemon. It smells a little of *camel*.',
      'what is she counting|what count|what she count':
        '*Bells*, says the margin. She has made it two more than you did. You go and check. She is *right*.',
      'how old is she|how old':
        'The hand is small, and in a hurry. It leans on its sevens, like somebody with their elbow on the *table*.',
      'does farrukh know|who knows':
        '“What do you read there, little clerk?” says Farrukh, from under his hat. “Read it *quietly*.”',
      'why fig|what does fig mean':
        'You look at the basket. There are always eleven figs at night. There have always been *ten*, in the morning.',
      'how do i write back|how answer|how reply':
        'There is half a lemon in the cook’s box. It has been squeezed before, by somebody with very small *hands*.',
      'where are you|where you':
        'You write it in the margin, small, with a thumb of lemon. The page takes it. You will have to wait for another *fire*.',
      'who is it for|who is fig for|who wrote letter|who is writing':
        '“Somebody who is alone, and can spell,” says Nasrin. “I sold them the ink. I did not ask.”',
      'why conceited sevens|what is wrong with my sevens|why sevens':
        'You look at your sevens. They do seem, now that you come to look at them, to be about to take a bow.',
      'who are you|who is this|who wrote this|who are you margin':
        '*At the moment*, says the margin, when you have got it warm enough, *I am mostly KNEES.*',
      'where are they hiding|where is she hiding|where is writer|is person inside load|is person inside one of loads|where is he hiding':
        '“Somewhere that *doesn’t* smell of saffron,” says Nasrin. “I’d say that there was only the one.”',
      'who hasn’t looked|who has not looked|who didn’t look|who hasnt looked':
        '“*Everybody*,” says Nasrin. “It takes eleven drivers, all night, in shifts.”',
      'are you hurt|are you all right|are you ok in there|are you stuck':
        '*I am not HURT*, says the margin. *I am FOLDED.*',
      'who bought your ink|who bought ink|who did you sell ink to|who buys your ink|who bought your ink lately':
        '“A thin person, in a hurry,” says Nasrin, “who had counted the change before I’d *given* it.”',
      'how does it write in my book|how did they get my ledger|how did he get at my ledger|how do they write in it|when do they write|how does it write without me seeing':
        '“You sleep on your *face*,” says Nasrin. “From about the second watch one could write on you.”',
      'is it your ink|is this ink yours|did you make this ink|is ink yours|is this ink hers':
        '“Milk and alum,” says Nasrin. “I’d know it anywhere. If anybody *asks* me, I’d know it nowhere.”',
      'why would they look|why does he think they’d look|who would look|why does he think they would look':
        '“People who can count always think that somebody’s *checking*,” says Nasrin. She looks at you with real affection.',
      'are there older messages|are there other messages|are there more messages|anything on other pages|are there older messages on other pages':
        'You warm a corner of last Thursday. *First night*, it says. *Somebody here rounds UP.*',
      'can you read this|can you read it':
        '*Backwards*, says the margin, as it warms. *In four languages. It’s dark. I do it to keep my feet from thinking.*',
      'who sells ink like that|who sells this ink|what’s this made with|what is it made with':
        '“*I* sell it,” says Nasrin. “Milk, and alum. I also sell the other kind. People buy the one, and are hanged by the other.”',
      'who bought it|who did you sell it to': '“Somebody who counted out the money in *elevenths*,” says Nasrin.',
      'are you cold|are you cold whoever you are':
        '*I have a camel*, says the margin. *It’s like being ill next to a stove.*',
      'what did you write on first night|what did first night say|first night':
        'You go back four pages, to the melons. *First night*, it says. *He has weighed everything but me. He moves his lips.*',
      'anybody in there|is anybody in there|is someone in there':
        'Nine camels look at you as camels do. Under the tenth something goes *sh*, and it isn’t to you. It’s to its own *stomach*.',
      'who put you in there|who put you there|how did you get in there':
        '*I put MYSELF in*, says the margin. *It was that, or a husband.*',
    },
    silkworms: {
      'why silkworms in stick|why are there silkworms in stick|why worms in stick|why hide them in stick|why in stick':
        '“Nobody searches a stick,” says Matteo. “One *leans* on it, and looks holy.”',
      'are you smuggler|is he smuggler|smuggler|are you smuggling silkworms|are you thief':
        '“I am a man of God,” says Matteo. A silkworm comes out over his collar, and looks about. “I’m a smuggler,” says Matteo.',
      'what are worms worth|how much are worms worth|what are silkworms worth|how much are silkworms worth|why steal silkworms':
        '“In Venice? A palace,” says Matteo. “A small one. With *damp*.”',
      'who is he stealing them for|who are worms for|who pays you|where are you taking them|where is he taking them|where are silkworms going|who are you stealing for':
        '“Venice,” says Matteo. “A gentleman there bet me that I couldn’t. I’d had *supper*.”',
      'why did you fall in river|why did he fall in|how did you fall in river|how did he fall in':
        '“I was blessing a bridge,” says Matteo. “It turned out to be a *log*.”',
      'what happens if i leave them here|what if we leave them|what happens if we leave silkworms|what happens if they stay here':
        '“They’d eat,” says Matteo, “and in a month there’d be one extremely well-dressed *bush*.”',
      'what’s under habit|what is under his habit|what is he wearing under habit|what’s under robe':
        'A coat. It is wine-red, and was cut in Venice, and it must have cost somebody a *vineyard*. “One feels the cold,” says Matteo, and pulls his habit together.',
      'what if they find them|what happens if they find them|what will happen|what if they look in my turban|what happens if customs men look in my turban|what if they search us':
        'Matteo draws a thumb across his throat, and then, because he is a monk, makes it into a *blessing*.',
      'how many are there|how many worms': '“Four hundred,” says Matteo. “I have *names* for nine.”',
      'what in padua|what is in padua|where padua':
        '“A garden,” says Matteo, “and a school, and a very *cross* widow.”',
      'why steal|why did you steal them|why you take them|who is paying you|who are you working for|who’s paying you in venice|who pays you':
        '“For a woman in Padua,” says Matteo. “She has a mulberry tree, and a great *need* to be proved right.”',
      'what are those|what are they|are they snails': '“*Holy* snails,” says Matteo.',
      'why did you bring them|why bring silkworms|why steal silkworms|why smuggle|why would he risk his neck for worms|why risk your neck|why would you risk your life':
        '“My sister has one good dress,” says Matteo. He has stopped smiling, and it suits him. “She lends it to the *street*.”',
      'what do they eat|what worms eat|what does he feed them|what do you feed them':
        '“Mulberry,” says Matteo. “And, last night, a *psalm*.”',
      'you tip your hat to them|do you tip your hat to them|did you tip your hat':
        '“They’re *working*,” says Matteo. For once he does not say it slyly. “It’s more than I’ve ever got done in a stick.”',
      'how did you get them in stick|how did they fit in stick|how did they all fit|how get them in stick|how did they all fit in stick':
        '“One at a time,” says Matteo, “in order of *faith*.”',
      'who else knows|does anyone else know|who else knows about this':
        '“There’s you,” says Matteo, “and there’s four hundred who can’t *talk*. I’d liked it better without the one who can.”',
      'do they have names|what are their names|what is its name|what is this one called|ask its name':
        '“That’s Paolo,” says Matteo. “That’s Saint Agnes. The others are on *approval*.”',
      'is your hat real|is hat real|is your hat real at least|is anything about you real':
        '“The *hat* is,” says Matteo. He seems to feel that it’s only fair to tell you which.',
      'where is frontier|how far is frontier|how far to border|where frontier':
        '“Two days off,” says Matteo. “It begins at the first man who wants to see the *stick*.”',
      'do they bite|do silkworms bite|are they dangerous|will they bite':
        '“Never,” says Matteo. “I was bitten by a *bishop* once. It gives one a great respect for insects.”',
      'is he really monk|is he monk|is matteo monk|is he priest':
        '“I’m very often *taken* for one,” says Matteo, “and I’ve always gone quietly.”',
      'what order are you monk of|say psalm|say me one psalm|what order are you':
        '“The Lord is my shepherd,” says Matteo, “I shall not want. *Carriage paid.*”',
      'what happens to them in venice|what happens to worms in venice':
        '“They’ll be *married*,” says Matteo. “To one another. It’s more than anybody has offered me.”',
      'why travel with caravan that gets searched|does this one not get searched|does this caravan get searched':
        '“They search it for *saffron*,” says Matteo. “They find it. Everybody’s so pleased that they go home.”',
      'where’s last|where is last one|where’s last one':
        '“It’s gone *on*,” says Matteo. There’s a thread, from his hat to the ford. “He’s the only one of us who knows the way.”',
      'what’s in it for camels|what do camels get': '“*Shade*,” says Matteo. “I walk on the sunny side.”',
    },
    girl: {
      'who is she|who is girl|who is this girl|who is that girl':
        '“She wrote in your margins,” says Nasrin. “Before that she put a *prince* right. She’s had a busy month.”',
      'why is she hiding|why are you hiding|why does she hide|why did she run|why did you run away':
        '“Because I was *right*,” says the girl. “They don’t mind it in boys.”',
      'who wants to marry her|who wants to marry you|who would you marry|who do you have to marry|marry whom':
        '“Nobody in *particular*,” says the girl. “I’m just to be married. So that I’d be busy.”',
      'what happens if they catch you|what happens if they catch her|what happens if they find you|what if they find her':
        '“A husband, or a hot needle,” says the girl. “I asked which was *quicker*.”',
      'how did she get in load|how did you get in load|how did you get in there|how did she get in there':
        '“I *folded*,” says the girl. “He took the saffron out, and I went in. I still can’t feel this leg.”',
      'is nasrin her teacher|did nasrin teach you|is nasrin teacher|do you know nasrin':
        '“She sold me ink,” says the girl. “And once she left a book about the moon on a wall, and went away very *slowly*.”',
      'who running from|who chasing us|who is after you':
        '“A *prince*,” says the girl. “He’s not important. He’s only got an *army*.”',
      'what your name|what girl called|what is her name':
        '“I’ll tell you when you’ve got the *moon* right,” says the girl.',
      'how old you|how old girl': '“Fifteen,” says the girl. “I was fourteen when I got *in*.”',
      'who is prince|who wants to marry you|why run away':
        '“He’s building a house for the stars,” says the girl. “I told him that it was crooked. He cried on my *notes*.”',
      'where do you want to go|where would you like to go':
        '“Up,” says the girl. “A roof. I don’t mind whose it is *underneath*.”',
      'what can you do with it|how does it work|how astrolabe work':
        '“You hold it up until it *agrees*,” says the girl. “Then you know where you’re standing. Most people find that they’d rather not.”',
      'are you hurt|are you all right|are you ok|did they hurt you':
        '“I’m *square*,” says the girl. She unfolds one arm, and looks along it. “I was never square before.”',
      'conceited what|what sevens|what is conceited|what is conceited sevens':
        '“Your *sevens*,” says the girl. “They come into a column as though it had been waiting for them.”',
      'whose sky|whose sky is wrong|wrong by two minutes whose sky|whose sky wrong':
        '“The *prince’s*,” says the girl. “He’d signed it.”',
      'who brought you out|who got you out|who smuggled you|how did you get out of city|who brought you out of city|who hid you':
        '“A fat man, with a carpet,” says the girl. “He sold it to the guard. Then he asked whether he might take away the *wrapping*.”',
      'how did you get in there|how did you get in|how did you get in load|how did you get in box':
        '“*Feet* first,” says the girl. “He’d wanted it to be head first. I had to draw him a diagram.”',
      'who is his son|who is prince’s son|what is son like|what is prince like|what is his son like':
        '“He’s got a *hawk*,” says the girl. “He told me its name before he told me his.”',
      'did you eat fig|did you like fig|did you get my fig|was fig nice|did you eat fig i left':
        '“In eleven parts,” says the girl. “It was to have been *twelve*. I lost my head.”',
      'why write in my book|why my book|why me|why did you write to me|why did you choose me|why me why write in my book':
        '“You’d ruled it so *straight*,” says the girl. She kicks a stone. “I thought, there’s somebody who’d mind.”',
      'why not say he was right|why didn’t you just say he was right|why not lie|why not just agree|why didn’t you just agree|why didn’t you lie':
        '“I *tried*,” says the girl. “I practised, on a wall. It kept on coming out as *two minutes*.”',
      'how long have you been in there|how long in that box|how long in box|how long have you been in that box|how long were you in there':
        '“Nine days,” says the girl, “and a bit that I was *asleep* for. I’ve had to estimate.”',
      'over day or year|over what|is it day or year':
        '“A *day*,” says the girl. “In thirty years they’ll be having lunch at *breakfast*.”',
      'how did you measure it|how did you measure that':
        '“With a wall,” says the girl, “and a nail, and my *brother’s* birthday. I’d had it marked on the floor since I was seven.”',
      'how did you breathe in there|how did you breathe':
        '“By the *bells*,” says the girl. “In for the first camel, out for the last. On hills I got giddy.”',
      'did anyone stand up for you|did anybody stand up for you|one person':
        '“The *gardener*,” says the girl. “He’d only come about the roses. He said, *But is she right?*” She scowls at the ground. “He’s not the gardener now.”',
      'what did prince say himself|what did prince say when you showed him':
        '“He went *white*,” says the girl, “and did it again, by himself, on his sleeve. Then he said, *Not in front of the ambassadors*.”',
      'can you ride|can you ride or only calculate':
        '“It’s only a *pendulum*,” says the girl, “with a bad temper.” She’s up. She’s facing the tail. “It doesn’t *matter* which way,” says the girl.',
      'is there copy of proof|is there copy|do you have copy':
        '“It’s in your *ledger*,” says the girl. “From page forty. I wrote it between the onions.”',
      'what does it do|what does brass thing do|can it tell us where we are':
        '“It says that we’re *here*,” says the girl. “People always look so disappointed.”',
      'what are you measuring|what is that instrument|what is brass thing':
        '“The height of that star,” says the girl. “He’s got it wrong in the *tables*. By two minutes! People set their prayers by it.”',
      'why were you in basket|why are you hiding|why in basket':
        '“Because nobody *weighs* saffron twice,” says the girl. “It’s very dull in there. I’ve done the moon.”',
      'who taught you sums|who taught you mathematics':
        '“Nobody *stopped* me,” says the girl. “They thought that it was embroidery.”',
    },
    riders: {
      'who sent riders|who sent you|who sent them|who sent captain':
        '“The prince’s son,” says the captain. “The prince was looking at the *sky*.”',
      'what happens if i say ten|what if i say ten|what happens if i tell truth|what if i tell truth':
        '“Then he has a number,” says Nasrin, without moving her lips, “and he’ll go along the line until he *gets* there.”',
      'what happens if i say nine|what if i say nine|what happens if i lie|what if i lie':
        '“Then he believes you, or he counts,” says Nasrin, very low. “Look at him. He has *people* for counting.”',
      'what happens if i say nothing|what if i say nothing|what happens if i don’t answer':
        '“Then he’ll open them all, for something to do,” says Nasrin. “Soldiers can’t bear a *pause*.”',
      'will they open tenth|will they search tenth|will they look in tenth|will they find her|will he open tenth':
        '“If they get as far,” says Nasrin. “People are generally tired of looking by about the *eighth*.”',
      'what’s in ledger about her|what does ledger say about her|is she in ledger|is girl in ledger':
        'In ink, there’s nothing. In the margins there’s all of her, nine nights of it, and it only wants somebody to hold it near a *fire*.',
      'does captain believe me|does he believe me|does captain believe us|does he believe us':
        '“He hasn’t asked you twice,” says Nasrin. “In a captain that’s very nearly *faith*.”',
      'want tea|do you want tea|would you like tea':
        'The captain looks at the glass. He has been in the saddle since Merv. “*One*,” says the captain.',
      'how many of you|how many riders|how many are you|how many are they|how many soldiers':
        '“Twenty,” says the captain. You had made it nineteen. He looks round. He begins to count, on his *fingers*.',
      'who sent you|who do you serve':
        '“The observatory,” says the captain. He looks up, quickly, as one looks at an employer.',
      'who are they looking for|who runaway|what did she do':
        '“A girl,” says the captain. He looks at the list. “Fifteen. *Argues*.”',
      'what happens if they find her|what will they do|what will you do with her|what do you do with her if you find her|what will you do to her':
        '“You have heard about the *needle*,” says Nasrin, very low. “They heat it.”',
      'how much is reward|is there reward|what is reward|how much reward|how much are they offering|how much is she worth':
        '“Her weight in silver,” says the captain. All down the line you can hear eleven drivers thinking how *thin* she is.',
      'what does list say|what does it say on list|what is on list|what does list say exactly':
        '“*One girl*,” reads the captain. “*One brass plate. One apology, in writing.*” He turns it over. “It doesn’t say who’s to *write* it,” says the captain.',
      'what is girl’s name on list|what is her name|her name on list|what is girls name on list|what is girl called':
        '“It’s down as *the daughter of*,” says the captain. He follows it along with his thumb. “And then there’s a place where he had something to *eat*.”',
      'do you pay him or threaten him|do you bribe him|will you bribe him|can we bribe him|does he take bribes|is captain type who takes bribes':
        '“First one *admires* him,” says Farrukh. “It is cheaper. They get so little of it.”',
      'where is girl|where is she hiding|where is girl hiding|where girl hiding right now':
        'Nobody looks at anything. There are eleven drivers, and every one of them is admiring the same *cloud*.',
      'does he know how to count|can he count|can you count captain|does he even know how to count':
        '“Up to a *troop*,” says the captain.',
      'what’s she done|what has she done|what did runaway do':
        '“*Sums*,” says the captain. He holds the list further off. “It does say *sums*.”',
      'who else is on list|who else is on your list':
        '“There’s a gardener,” says the captain, “and a *noon*.” He has never liked to ask about the noon.',
      'whose seal is it|father’s or son’s|is it father’s seal':
        '“The *son’s*,” says the captain. “The father’s asleep. He’d been up all night, with a nail.”',
      'have you no uncle|do you have uncle':
        '“He was *put down* for a horse,” says the captain. “In a will. It never came.”',
      'does he know what she looks like|have you ever seen her|has he ever seen her':
        '“It says *furious*,” says the captain. He looks along the drivers. It’s no help.',
      'did he hear that|did he hear that nasrin|did he hear it':
        '“He heard a *nine*,” says Nasrin. “One hears what one has got room for on the form.”',
      'what’s on tenth if he counts ten|what if he counts ten|if he counts ten camels':
        '“My *lunch*,” says Farrukh. He looks down at himself. Nobody is ever going to doubt it.',
      'how many men are there|how many riders':
        'Thirty. You have counted them twice. It’s a great deal of *horse*, for one girl and a sum.',
      'what do they want|what do you want|who are you looking for':
        '“One girl,” says the captain. “Fifteen. She is said to *correct* people.”',
      'what if i say no|what if i refuse':
        '“Then we open it all, with *knives*,” says the captain. “It’s hard on the melons.”',
    },
    last: {
      'want padua|do you want padua|do you want to go to padua|want to go to padua|do you want to go south':
        '“I want to be where it gets *dark*,” says the girl, “with somebody to write it down. They’re both quite good for that. It’s why I’m not choosing.”',
      'what is in padua|what’s in west|what is padua|what’s at padua|what is there in padua':
        '“A school,” says Matteo. “Four hundred students, and the best library that I was ever thrown *out* of.”',
      'what’s in south|what is in south|what is there in south|what’s down south':
        '“A flat roof, over a dyer’s,” says Nasrin. “It’s nine days from the nearest prince, and it hardly ever *clouds*.”',
      'what happens if we stay here|what if we stay|what happens if we stay|what happens if i don’t choose':
        '“They’d find us in the spring,” says Nasrin, “very well *kept*.”',
      'can girl study in padua|can girls study|can girl study|will they let her in|would they let girl in':
        '“With a hat on, she’s a boy with a cold,” says Matteo. “Without one she’s a *scandal*.”',
      'what will i be|what am i now|what could i be|what can i be|what will i be if not clerk':
        '“You could write down what I *say*,” says the girl. “It’s just like being a clerk. Only it’s true.”',
      'whose roof is it|whose roof|who owns roof|whose house is it':
        '“Mine,” says Nasrin. “It was my first husband’s. It’s the one thing that he ever looked *up* from.”',
      'what is she measuring|what are you measuring|what does astrolabe show|what does astrolabe say|what does brass show':
        '“How high the sun is,” says the girl, “behind all that *snow*. It’s just where I said.”',
      'what happened to silkworms|where are silkworms|how are silkworms|what happened to snails':
        '“They’ve *started*,” says Matteo. He opens his coat a little way. All down one side it has a new lining, very small, and very white.',
      'what will farrukh do|where will farrukh go|where is farrukh going|what about farrukh':
        '“I go home,” says Farrukh. “I have left four daughters with one *melon*.”',
      'which is better|which road|where should she go':
        '“South there’s a sky,” says Nasrin. “West there’s a *school*. I’ve never been able to sit still in one.”',
      'will i see her again|will we meet again': '“I’ll write in your margins,” says the girl. “Keep them *warm*.”',
      'what does widow want|what does nasrin want|what widow wants|ask widow what she wants':
        '“To be *asked*,” says Nasrin. “That was it. I find that I haven’t got anything ready for afterwards.”',
      'what padua like|what is padua like|what is padua like in winter|is padua cold|is padua nice':
        '“It’s *damp*,” says Matteo, “and it’s full of people who are perfectly sure of things. She’ll be so happy.”',
      'can we do both|can we go both ways|do both one then other|can we go to both|can we do both one then other':
        '“One can’t go *both*,” says Matteo. “I’ve tried. It was how I came to be a monk.”',
      'which road has less snow|which road is easier|which road is shorter|which way is warmer|which road is safer|which road shorter':
        '“South’s shorter,” she says, “by four days and a river. West’s got an *inn*.” She wipes the snow off the brass. “People always ask me for the one, and then go by the other.”',
      'what are you measuring|what do you see|what do you see through that thing|what are you looking at|what are you measuring up there|what can you see through it':
        '“Where I *was*,” she says. “It’s the only way to be certain that I’ve left.”',
      'what will nasrin do|what will you do if we go west|what will nasrin do if we go west|what will you do without us|what will you do':
        '“I shall have a roof,” says Nasrin, “and nobody on it to tell me what time it *isn’t*.” She has been trying to get the same cork into the same bottle for some while.',
      'is there room for all of us|is there room|is there room on roof|is there room on that roof for two|is there room for me|room for all of us':
        '“A roof’s the size of whoever is lying down on it,” says Nasrin. She sees to her veil. “I’ve only measured it for *three*.”',
      'did you see your mother again|did you see your mother|what about your mother|do you miss your mother|did you ever get to see your mother again':
        '“I *write* to her,” she says. “In milk. She thinks that I keep sending her clean paper. She always says how nicely it was folded.”',
      'are riders behind us|is anyone following us|are we being followed|are riders still behind us|is anyone still following us|who is following us':
        '“One,” she says, with her eye to the brass. “He’s got down, and he’s leading the horse. He keeps on letting it *rest*.” She lowers it. “He’s going the other way,” she says.',
      'what is person who tells truth|what is person called who tells truth|person called who tells truth to one person|what do you call somebody who tells truth':
        '“*Married*,” says Nasrin. “I never met one. I’ve had it described to me.”',
      'would they let her teach|would they let her teach without hat|does she have to wear hat|why does she need hat|why hat|would they let her in without hat':
        '“They’d let the *hat* teach without her,” says Matteo. “I’ve sat through it.”',
      'can silkworms live in snow|will worms survive|are worms cold|will snails be all right|are silkworms ok|will silkworms survive':
        '“They’re in my *shirt*,” says Matteo. “I haven’t been able to scratch since Merv.”',
      'who gets tenth camel|who gets camel|what happens to camel|where will camel go|what happens to tenth camel':
        '“Nobody *gets* it,” says Nasrin. “It knows too much.”',
      'would you visit|will you visit|would you come and visit|will you write to me|would you come and visit if i went other way':
        '“I’d be two minutes *early*,” she says.',
      'what does brass say|what does astrolabe say':
        '“It says *snow*,” says the girl. She wipes it. “It says that we’re two minutes late.”',
      'what happens to her in padua|what happens when somebody takes off hat|when someone takes off hat':
        '“They’ll see *hair*,” says Matteo. “Then they’ll see the blackboard. It’s a question of which way the door opens.”',
      'who will make you eat|who will make you eat in italy':
        '“I eat when the *moon’s* up,” says the girl. She thinks. “You could tell me that it was up.”',
      'how many lies may one tell|how many lies and still be clerk|how many lies':
        '“*One*,” says the girl. “After that you have to keep a second book.”',
      'what’s your name you never told me|you never told me your name|what is your name girl':
        'The girl goes on measuring. “It’s the one that you *left out*,” she says. “Between the onions and the rope.” You look. You had ruled that line yourself. There’s a name on it, in brown.',
      'which pass closes first|could she go to padua in spring|which road closes first':
        '“The *west*,” says Nasrin. “It opens again in April. Roads do. One forgets that, when one has been married.”',
      'will you come and visit|will you visit with melons':
        '“With *nine* melons,” says Farrukh. He gives you a look. “Write nine.”',
      'tell me one star|has it got anybody’s name on it|whose name is on star':
        '“That one’s *free*,” says the girl. “I’ve been keeping it. I thought that there might be somebody.”',
    },
  },
  cast: {
    nasrin: {
      'how long you travel|how long you sell ink|how long you here':
        '“Nine years,” says Nasrin. “I left to buy *thread*.”',
      'have you eaten|are you hungry':
        '“A date,” says Nasrin. “I’m told that there was a *stone* in it. I was thinking.”',
      'where you from|where you live|where you born':
        '“Shiraz,” says Nasrin. “It’s all roses. One gets so that one would give anything for a *plain wall*.”',
      'what happened husband|how did husband die|where husband':
        '“The first fell off a roof,” says Nasrin. “The second was *under* it.”',
      'favourite star|favourite|which star':
        '“That one,” says Nasrin. “It’s late every year. I find that I wait *up* for it.”',
      'who taught you|how you learn astronomy':
        '“A prince,” says Nasrin. “He told me to forget it. It’s the only thing that he ever asked me for that I hadn’t *got*.”',
      'how many blacks|what kind of ink|which ink':
        '“Eleven,” says Nasrin. “You’re writing in the *fourth*. I shouldn’t sign anything in it.”',
      'do you like farrukh|do you trust farrukh|what think of farrukh':
        '“He weeps at weddings,” says Nasrin, “and *charges* for it.”',
    },
    farrukh: {
      'how long you merchant|how long you travel|how long you do this':
        '“Thirty years!” says Farrukh. “I have worn out two roads!”',
      'what daughters called|where daughters|tell daughters':
        '“Parisa, Laleh, Mina,” says Farrukh. He holds up the fourth finger, and looks at it. “She could *count*,” says Farrukh.',
      'have you eaten|are you hungry': '“I am between melons,” says Farrukh.',
      'are you hiding something|what are you hiding':
        '“I am a *merchant*,” says Farrukh, deeply hurt. “I hide nothing that I have been asked to pay duty on.”',
    },
    matteo: {
      'why you bring them|why bring worms|why carry them|why risk':
        '“My sister has one good dress,” says Matteo. “She lends it to the *street*.”',
      'where you from|where you born|where you live':
        '“Venice,” says Matteo. “It’s a lovely town. One’s always slightly *in* it.”',
      'is it nice|what venice like|is venice nice':
        '“At seven in the morning,” says Matteo, “when nobody’s selling it.”',
      'are you really monk|are you monk|are you priest':
        '“I’ve been *called* Father,” says Matteo. “In Ancona. There was a misunderstanding.”',
      'have you eaten|are you hungry': '“I am fasting,” says Matteo, with his mouth full.',
      'what is in stick|what in your stick': '“*Faith*,” says Matteo. The stick rustles.',
      'are you hurt|did you hurt': '“Only in the *hat*,” says Matteo.',
    },
  },
};
