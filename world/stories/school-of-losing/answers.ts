/*
 * Holds the canned replies for one story, as plain data with no logic of its own. Each entry pairs
 * a key, made of several wordings of a player's question joined by "|", with the one line of prose
 * that answers them all. The entries sit at three levels: replies for the whole tale, replies tied
 * to a scene, and replies tied to one character. The same question can therefore be answered
 * differently as the plot moves on, by whoever is present and without giving away what a later
 * scene reveals. The facts in the replies are shared across the levels, so changing one usually
 * means changing others.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, without question marks or articles, and use the curly apostrophe; a new
 * one should match. An identical whole key twice in one group is a compile error, but a single
 * wording repeated inside two different keys is not, so search the group before adding one. For
 * example, "what happens if i win" has separate replies in purse, names and arena. Keep the plot's
 * sums consistent: the duel starts at eleven, the arena replies say a quarter past, and the sign
 * lapses at noon, which leaves the three quarters of an hour Tavit mentions. Asterisks mark
 * stressed words.
 */
export const schoolOfLosingAnswers: StoryAnswers = {
  tale: {
    'why tonight|why now|why come tonight': '“It’s tomorrow, tomorrow,” says Tavit. “I did look for a *later* night.”',
    'why eleven deaths|why so many deaths|why eleven': '“Ten were *rehearsed*,” says Master Zabel.',
    'how old is he|how old prince|how old are you':
      '“Twenty-four,” says Tavit. “There was a *parade*. I’d have liked a cake.”',
    'how die nicely|how do i die|how do you die well':
      '“You think of somebody who’ll be *annoyed*,” says Master Zabel. “And then you’re sorry. And then you drop the *left* hand.”',
    'where other shoe|where his shoe|where shoe': '“I believe that it got in *first*,” says Tavit.',
    'real sword|is sword real|are swords real': '“It’s real,” says Master Zabel. “It’s only been *talked* to.”',
    'do i get paid|how much am i paid|is there pay': '“Forty to fall,” says Master Zabel. “Forty more if they *cry*.”',
    'who are ten thousand|who comes tomorrow|who is watching tomorrow':
      '“People with sandwiches,” says Master Zabel. “They’ve come to see somebody die. It’d be *rude* to do it quickly.”',
    'what are lights|what are those fires|what fires': '“Those are cooking fires,” says Tavit. “Ten men to a fire.”',
    'will you be punished|what happens if you lose|what if you lose':
      '“I’d be a *disappointment*,” says Tavit. He says it as other people say *the seaside*.',
    'can you fight|are you good|how good are you':
      '“A hundred and four,” says Tavit. “I thought that I was *good*. Then one of them winked.”',
    'do you want tea|want tea|want drink|want food':
      '“Yes, please,” says Tavit. He catches the cup before you have let go of it. “*Sorry*,” says Tavit.',
    'who knows you are here|does anyone know|are guards looking|does anybody know|does anybody know you’re here|does anyone know you’re here':
      '“They think that I’m asleep,” says Tavit. “I’m *very* good at it. I’ve had lessons.”',
    'is he really prince|are you really prince|are you prince':
      '“I’ve got the *shoe*,” says Tavit. “It’s got a crown in it. I did ask for plain.”',
    'what do i do|what should i do|do i teach him': '“He’s on the wall,” says Master Zabel. “I’d start with *off* it.”',
    'who am i fighting|who do i fight tomorrow|who do i lose to':
      '“The heir,” says Master Zabel. She looks at the wall, where he is hanging. “*Him*.”',
    'how many times have i died|how many deaths':
      '“Two hundred and six,” says Master Zabel. “I’ve wept at three. I had a *cold*.”',
    'why does school lose|why do we lose|what is this school|why lose on purpose':
      '“Princes like to win,” says Master Zabel, “and somebody has to make it look *difficult*.”',
    'who is at war|who will march|who are soldiers|what army|why war':
      '“There’s a valley on the other side,” says Tavit. “It’s got people in it. I did *ask*.”',
    'what happens tomorrow|when is duel|when do we fight|what time duel':
      '“Eleven o’clock,” says Master Zabel. “There’ll be a triangle.”',
    'whose shoe|why shoe|why one shoe':
      '“It’s mine,” says Tavit. “I threw it over to see whether it was *safe*. I’d only the two.”',
    'who left rope|who put rope|how did he get over':
      '“Somebody left a rope out,” says Master Zabel. “Very *careless*.”',
    'how old school|how old is school':
      '“Three hundred years,” says Master Zabel. “We’ve never had to replace the *trophy shelf*.”',
    'why prince want to lose|why would he want to lose|why do you want to lose':
      '“If I win, it’s a *sign*,” says Tavit. “They’ve had the trumpets cleaned.”',
    'what country|where are we|what kingdom':
      '“Ardashen,” says Tavit. “It’s that one, and that one, and, from tomorrow, the one *behind*.”',
    'does it hurt|does dying hurt': '“Only if you’re *thinking* about it,” says Master Zabel.',
    'am i fighting you tomorrow|aren’t i fighting you tomorrow|is it you i’m supposed to lose to|is it you i’m supposed to lose to tomorrow|am i losing to you|do i fight you':
      '“At eleven,” says Tavit. “I’ve got you on my *card*. I’m so looking forward to it.” He thinks about that. “I’m so *sorry*.”',
    'what plans did i have|what plans|what plans did i have when i died|what do you mean plans':
      '“*Supper*,” says Master Zabel. “One could see it from the gate.” She does your face for you, with the eyebrows.',
    'how did you climb|how did you climb that|how did you climb in dark|how did you climb that in dark':
      '“There was a rope,” says Tavit. “And a lantern next to it. And somebody had *swept* the wall.” Master Zabel is looking at the moon.',
    'do princes pay extra|do you charge princes more|how much is lesson|how much do lessons cost|do princes pay extra for lessons':
      '“They pay the same,” says Master Zabel. “They just get the *good* cushion.” She moves it out of his way.',
    'how do you land without looking|how land without looking|how do i not look|how do i land':
      '“You trust the floor,” says Master Zabel. “It’s the only one here that’s never *moved*.”',
    'are you going to kick him out|will you kick him out|is she going to kick him out|going to kick him out':
      '“He isn’t *in*,” says Master Zabel. She goes on peeling. It’s beginning to be a good deal of apple, for two.',
    'what is behind wall|what is behind that wall|what behind wall|what is over wall':
      '“A *road*,” says Master Zabel. “It goes to the palace, and comes back. I’ve never seen what it gets out of it.”',
    'what is unposted letter|what’s unposted letter|what is unposted letter one':
      '“You find, too late, that you never sent it,” says Master Zabel. Her knee clicks. “It goes down very well in the *provinces*.”',
    'who’s chasing you|who is chasing you': '“Nobody,” says Tavit. “I did leave a *note*.”',
    'who left it there':
      '“I *felt* for one,” says Tavit. “There generally is one, when I put out my hand.” Master Zabel has begun to whistle.',
    'how did you get in|how did you climb wall|how did you get over':
      '“There was a *rope*,” says Tavit. “It was just hanging there. I thought that it was for the laundry.”',
    'how much do we get|how much are we paid|what do we get':
      '“Forty to fall,” says Master Zabel, “and forty more if they *cry*.”',
    'what weapons do we use|what do we fight with':
      '“Swords,” says Master Zabel. “They’re quite blunt. It’s only the *pride* that one has to mind.”',
    'where are other pupils|how many pupils': '“In bed,” says Master Zabel, “with *arnica*.”',
    'what is best way to fall|how should i fall|how do i fall': '“As if it were *news* to you,” says Master Zabel.',
    'is it honest work|is this honest': '“I’ve never once claimed to have *won*,” says Master Zabel.',
    'why do princes need to win|why must prince win':
      '“A lord who’s never won is a lord with *cousins*,” says Master Zabel.',
    'who is best loser': '“You are,” says Master Zabel. “You’d be better if you didn’t *know* it.”',
  },
  scenes: {
    opening: {
      'are you prince tavit|you’re prince':
        '“I’m afraid so,” says Tavit. “It’s on the *shoe*.” You look. There’s a small crown in the heel.',
      'are you prince|you’re prince|are you really prince|are you crown prince':
        '“I’m afraid so,” says Tavit. “It’s on the *shoe*.”',
      'is it fixed|is fight fixed|is duel fixed|is it all fake':
        '“It’s *rehearsed*,” says Master Zabel. She’s rather hurt. “You might as well say that of a wedding.”',
      'what happens if you win|what if you win|what if prince wins|what happens if he wins':
        '“They’re all so *pleased*,” says Tavit. He looks at the hills, and all the little lights on them. “That’s what’s the matter with it,” he says. “May I come down first?”',
      'why do i have to die|why do i have to die tomorrow|why must i die|why must i lose':
        '“Because he’s the heir,” says Master Zabel, “and heaven likes him to win, and heaven pays in *advance*. You’ll be up again by lunch. It’s a stage death. Mind your skirts.”',
      'why do people pay to win|why pay to win|why do princes pay':
        '“Anybody can win,” says Master Zabel. “But there has to be somebody on the other end who makes it look like *him*.”',
      'who pays us|who is paying|who pays for this|who pays school':
        '“The General does,” says Master Zabel. “Forty crowns. He cries on the receipt.”',
      'did you bring anything|what did you bring|what do you have with you|have you brought anything':
        '“A *cheese*,” says Tavit. He gets it out of his coat, up there, by one elbow. It’s wrapped in tomorrow’s programme. “One ought to bring something,” he says.',
      'did you leave rope out|did you leave rope|was it you who left rope|did zabel leave rope':
        '“Somebody was careless,” says Master Zabel. She has had the same rope on the same nail for thirty-one years. She has never been *careless* in her life.',
    },
    lesson: {
      'why is it so hard for you|why is it hard|why is it so difficult':
        '“They began when I was *four*,” says Tavit. “They’d throw a cup. If I dropped it, they were so kind about it that I never could again.”',
      'is there going to be war|will there be war|is there war|is it about war':
        '“At *noon*,” says Tavit. He’s looking at the little lights. “If I win. I don’t know how not to.”',
      'what would happen to soldiers|what happens to soldiers|what will happen to soldiers':
        '“My father’s lot were *sixty* thousand, too,” says Tavit. “There’s a room at home, with their names in. It’s the longest room that we’ve got.”',
      'who are you trying to protect|who do you want to save|who are you doing this for':
        '“There’s a boy who brings my water,” says Tavit. “He has bought the *boots*. They’re too large. He says that he’ll grow.”',
      'do your hands have mind of their own|have your hands got mind of their own|can’t you control your hands':
        '“I told them to drop it,” says Tavit. He looks at them. They’re holding the lamp, the apple, and now, somehow, your *collar*.',
      'who is letter to|who is it to|who was letter to|who do you write letter to':
        '“You never say,” says Master Zabel. “You only have to *know*. They can tell, at the back.” Her knee clicks, though she hasn’t moved.',
      'what’s in letter|what is in letter|what does letter say|what is written in letter':
        '“Whatever you ought to have sent,” says Master Zabel. “Mine was two words long.” She goes and turns down the lamp, which was perfectly all right.',
      'what if i do nothing|what happens if i do nothing|what if he can’t learn|what if you can’t lose':
        '“Then I win again,” says Tavit. “By *accident*. I’ve won a race that I was only crossing the road in.”',
      'could we not fight|could we just not fight|can we refuse to fight|what if we don’t fight':
        '“Then heaven’s offended,” says Master Zabel, “and they find another pupil for noon. There are forty upstairs. The youngest is *eight*.”',
      'what if we both lose|what if you both lose|can we both lose|could both lose':
        'Master Zabel has stopped peeling. “There are forty deaths,” she says slowly, “and not one of them’s for *two*.” “Is that a no?” says Tavit. She doesn’t say that it is.',
      'why can’t you lose|why can’t you fall|why always win':
        '“They began when I was four,” says Tavit. “They threw things. If I dropped one, somebody else was *sorry* for it.”',
      'can i teach you|how do i teach you|what should i do':
        '“He’s never been *let go of*,” says Master Zabel. “Begin there.”',
      'what would happen if you won|what if you won|what if you won tomorrow|what would happen if you won tomorrow|what happens if you won':
        '“They’d throw flowers,” says Tavit. He’s looking at the hills. “They’ve *ordered* them. They’re mostly lilies.”',
      'have you ever tripped|have you ever fallen|has he ever fallen over|did you fall as baby|have you ever tripped even once|has he ever fallen':
        '“There was a *rug*, once,” says Tavit. “They took it away. I used to go and visit it.”',
      'why are you so sorry|why is he so sorry|why so sorry all the time|why do you say sorry|why is he sorry all the time':
        '“It’s in *case*,” says Tavit. “One’s so often standing on somebody, and they don’t like to mention it.”',
      'how did you lose shoe|how did you lose your shoe|how did you lose it':
        '“I wasn’t thinking of *anything*,” says Tavit. They both look at you, as if you might know where one gets that.',
      'did your father teach you|did your father teach you to win|did king teach you':
        '“He *waved*,” says Tavit. “From the balcony, when I was four. I took it for a parry, and practised it all summer.”',
      'can he lose at cards|can you lose at cards|have you lost game|can he lose at anything|have you ever lost game':
        '“I was dealt a *two*, once,” says Tavit. “They had it reprinted.” He would have liked to keep the two.',
      'were you ever allowed to break anything|ever break anything|allowed to break things':
        '“There was a *vase*,” says Tavit. “I was four. They said that it had been in the way.”',
      'did you feel that|did it hurt tavit|did you feel it':
        '“It was *cold*,” says Tavit, in wonder. “Nobody had warmed it.”',
      'do you sleep at night|do you sleep tavit|do you sleep':
        '“On my *back*,” says Tavit. “With my hands out. I’ve never once fallen off.”',
      'who do you think of|who do you miss|think of someone you miss':
        '“There was a tutor,” says Tavit, “who’d beat me at *draughts*. They found him something in the provinces.”',
      'were others letting him win|how do we know others weren’t letting him win|did others let you win':
        '“I’ve *asked* them,” says Tavit. “They said that it was an honour. They’d all said it in the same order.”',
    },
    purse: {
      'who is going to die|who will die|who dies|how many will die':
        '“*Nobody*, one hopes,” says General Voskan. “One always hopes.” He has ordered eleven thousand crosses. They’re on the same bill as the boots.',
      'why do you need prince to win|why must he win|why does prince have to win':
        '“Heaven has to say *something*,” says General Voskan. “It can’t simply be me.”',
      'what happens if i win|what if i win|could i win':
        '“*You?*” says General Voskan. He pats your cheek. “Then heaven wouldn’t be with us, and I’d have to burn this dear old place. I’ve brought the torch. It’s only for the *look* of it.”',
      'why should i lose|why must i lose|why do i have to lose|why does it matter':
        '“My dear child, it’s a *sign*,” says General Voskan. “If the heir wins, heaven wants us over the pass. And heaven can’t be expected to leave that to *chance*.”',
      'who are they fighting|who are they going to fight|who is enemy|who will they fight':
        '“The valley,” says General Voskan. “They’ve a river, and a mill.” He looks at his map. “They’ve about four hundred *people*,” he says. “It’s to be quite quick.”',
      'who is boy|who do you mean boy|what boy':
        '“His *Highness*,” says General Voskan. “I put him on his first pony. He’s in bed, with a hot brick. I looked in.” Under Master Zabel the hot brick holds its breath.',
      'what is prince doing|where is prince|did you see prince|did you see prince tonight|have you seen prince':
        '“*Asleep*,” says General Voskan tenderly. “I saw the shape of him. He’d pulled the blanket right up.” Under the cushions somebody’s proud of his *bolster*.',
      'what if it rains|what happens if it rains|what if weather is bad':
        '“Then heaven is *moved*,” says General Voskan. “There’s a line for it in the speech. It’s a very good line. I’ve been hoping for rain since March.”',
      'what if nobody wins|what happens if nobody wins|what if it’s draw|what happens if it is draw':
        '“Nobody?” says General Voskan. He goes through his programme, and turns it over. “There isn’t a *trumpet* for that,” he says. “They’d have to go home.” He laughs. One of the cushions doesn’t.',
      'why new boots|why do they have new boots|why boots':
        '“One can’t ask a man to die in *old* ones,” says General Voskan. He’s quite shocked. He has plainly always found that the kind part.',
      'how much money|how much in purse|how much': '“Forty now, and forty after,” says General Voskan.',
      'how many came home|how many died last time|how many died': '“One rides at the *front*,” says General Voskan.',
      'does he know prince is here|did he see':
        '“He knows that I’m sitting *comfortably*,” says Master Zabel. The cushions do not breathe.',
      'are they going to war|is there going to be war|is it war|is this war|will there be war':
        '“It is a *parade*,” says General Voskan, “that goes on rather further than usual.”',
      'can he breathe|can he breathe under there|is he ok under there|can you breathe under there':
        '“*He?*” says General Voskan. “My *knee*,” says Master Zabel. She lifts herself an inch, on the one side. Something under her breathes in.',
      'what if boy doesn’t win|what if he doesn’t win|what if prince loses|what if boy doesn’t strike|what if he doesn’t strike|what if boy loses':
        '“He has won a hundred and four,” says General Voskan. “I have all the *receipts*.” Under Master Zabel one of the cushions makes a very small sound.',
      'who lives on other side|who lives on other side of pass|who is on other side of pass|what is on other side|who is over pass|who is other side':
        '“The *enemy*,” says General Voskan. He shows you, on the map. There’s a mill, and a school, and somebody has coloured in the ducks.',
      'does prince know|does prince know what it’s for|does prince know there’s war|has anyone told prince|does prince know about war':
        '“One does not trouble the boy with *details*,” says General Voskan. One of the cushions has gone, quite slowly, flat.',
      'how much without war|how much to do it without war|how much for no war|what does peace cost':
        '“*Without?*” says General Voskan. He turns the purse round, to see if it says. “Nobody has ever ordered one without.”',
      'what happened to old ones|what happened to old boots|where are old boots|what happened to old ones boots':
        '“They were sent *back*,” says General Voskan. “Most of them were sent back.” It seems to come to him that somebody must have had to undo the laces.',
      'where are they marching|where are they marching to|where are they going|where do they march to|where are soldiers going':
        '“*OVER*,” says General Voskan. He does it with his whole arm, like somebody throwing out bathwater.',
      'do you always cry|do you always cry before breakfast|always cry before breakfast|do you cry often':
        '“Only at sunrise,” says General Voskan. “And sunset. And *bugles*.” He counts up. “I am quite dry at lunch.”',
      'how many are over twenty|how many of them are over twenty|how old are soldiers|how young are they|how old are they':
        '“They are all of military *age*,” says General Voskan. “It was lowered on Monday.”',
      'what if i fall late|what if i fall after noon|what if i fall at ten past twelve|what if it’s after noon|what if i’m late':
        '“Then it’s only an *accident*,” says General Voskan. “Heaven shuts at twelve.”',
      'whose names are in it|what is in purse|whose money is it':
        '“It’s the *widows’* fund,” says General Voskan. “One borrows it. There’s always such a lot of it, afterwards.”',
      'why does he need to win first|can’t they march on draw|can you march on draw|why does army need him to win':
        '“A *draw?*” says General Voskan. “What would one *sing*?”',
      'have you got son|have you son|you’ve son haven’t you|is your son going':
        '“Three,” says General Voskan. “They’re in the first row. They’ve such *excellent* seats.”',
      'why that one|why letter one|what does letter do to people':
        '“One thinks that somebody’s going to *read* it,” says General Voskan. He has to hold on to the gate.',
      'who says that|is it password|is that password|weird hello': '“It was on the *invitation*,” says General Voskan.',
      'what do you pay real ones|what do soldiers get|how much do soldiers get':
        '“Fourpence,” says General Voskan, “and the *boots*.” He has heard it next to the forty. He looks at the purse as if it had put on weight.',
      'if boy lost by accident|what if he lost by accident|what would you do if he lost':
        '“One would have to send them home, by *name*,” says General Voskan. “All of them. One would have to learn them.”',
      'what do you do at noon yourself|do you ride over pass|do you ride or wave':
        '“I *lead*,” says General Voskan. “As far as the bridge. There’s a luncheon.”',
      'how many soldiers|how many men|how big is army':
        '“Sixty thousand,” says General Voskan. “They’re all in *step*. I wept.”',
      'what do you get out of it|what do you get from this':
        '“A valley,” says General Voskan. “It has a view of the *next* one.”',
    },
    names: {
      'did you ever tell anyone|did you tell anybody|does anyone know|who knows':
        '“I told the *wall*,” says Master Zabel. “You’ve been dusting it for nine years.”',
      'do you regret it|do you regret it zabel|would you do it again|do you wish you hadn’t':
        '“I’d miss the letter,” says Master Zabel. “I’d get it out, and look at it, and I’d put it *back*. And I’d still be standing there. I’ve done it every night for thirty-one years.”',
      'what happens if i do nothing|what if i do nothing|what if i don’t go':
        '“There’ll be a triangle,” says Master Zabel, “and nobody under it. They’ll send up for the next pupil. She’s *eleven*. She’s quite good.”',
      'did they die|did your brothers die|are your brothers dead|are they dead':
        '“At the mill,” says Master Zabel. “On the first afternoon. It was in the *dispatch*. They’d spelt it wrong.”',
      'why did you leave rope out|why leave rope out|why leave rope|why did you leave rope':
        '“In case he’d like to get *out*,” says Master Zabel. “Nobody left one for his father. It took him a month to find it. They’re very well brought up.”',
      'who did you lose to|who did you lose against|who beat you':
        '“His *father*,” says Master Zabel. “He was twenty-four, and he’d a cold. He thanked me. He never knew that there was anything to thank me for.”',
      'what else is on wall|what’s on wall|what is on wall|what does wall say|what do names say':
        'Four hundred and eleven defeats. Next to eleven of them somebody has scratched a small boot. You’ve dusted those boots for nine years, and thought that they were *leaves*.',
      'what is written under tomorrow|what does it say under tomorrow|what’s under tomorrow|is tomorrow on wall':
        'It’s there already, in pencil: your name, and *Lost to the Heir*. There’s a place rubbed thin, over *Lost*. Master Zabel’s thumb is grey.',
      'what happens if i lose|what happens if i lose tomorrow|what if i lose|what if i lose tomorrow':
        '“Then you’ll be very *good*,” says Master Zabel, “and sixty thousand go by you in step.” She looks at the wall. “They’ll wave,” she says.',
      'what happens if i win|what happens if i win tomorrow|what if i win|what if i win tomorrow':
        '“No sign, no march,” says Master Zabel. “And they burn the school. It’s in the regulations.” She puts her hand flat on the wall, as one does with a horse. “It’s only *plaster*,” she says.',
      'why did they wave|why did your brothers wave|why wave':
        '“They thought that I’d *done* something for them,” says Master Zabel. The lamp’s quite steady. It’s the prince who is holding it.',
      'what happened brothers|what happened your brothers|where brothers|did brothers die':
        '“They’re on the other wall,” says Master Zabel. “In the second room. Under *D*. Our mother spelled it with a *D*.”',
      'what brothers called|brothers names|what were their names|what were they called|what were your brothers called':
        '“Davit and Dikran,” says Master Zabel. “They shared a pair of *boots*.”',
      'who are names|whose names':
        'They are all yours: three hundred years of people who fell down beautifully at eleven, and were never told what happened at noon.',
      'did you love king|did you love him|what was king like':
        '“He said *thank you*,” says Master Zabel. “They don’t, as a rule.”',
      'did your brothers come back|did any of your brothers come back|did brothers come home|did they come back|did they come home':
        '“Their *boots* did,” says Master Zabel. “Somebody had cleaned them. I thought that that was kind.”',
      'what one thing|what is one thing you know|which one thing do you know|which one is one thing you know|what is one thing':
        '“How to *lie* there,” says Master Zabel. She puts out a foot, and straightens a cushion that isn’t there.',
      'who was heir|who was heir then|who was heir back then|was it his father|was it your father|his dad':
        '“That’s Father,” says Tavit. He’s holding the lamp quite close. “He still does the *wave* from it. He did it at my christening.”',
      'why did you keep teaching it|why keep teaching|why keep teaching it after|why teach it after that|why did you go on':
        '“I changed the *hand*,” says Master Zabel. “It used to be the right. I thought that it might be that.”',
      'why does war need someone to lose|why someone lose first|why does every war need someone to lose|why does every war need loser':
        '“So that nobody need ask who *has*,” says Master Zabel, “afterwards.” She turns up the lamp, to see the rest of the row.',
      'were your brothers younger|how old were your brothers|were they younger|how old were they|were your brothers older':
        '“They are *now*,” says Master Zabel. She wipes a bit of nothing off the wall, with her thumb.',
      'how many names have war|how many names have war next to them|how many wars|how many wars were there|how many have war':
        '“I’ve never liked to put the two lists *side by side*,” says Master Zabel. “One might find that they were the same length.”',
      'what is in letter|what did letter say|what was in letter|what does letter say|what letter':
        '“*Don’t go*,” says Master Zabel. “I’d left room at the bottom, for them to say that they weren’t.”',
      'did any of them write to you|did they write to you|did your brothers write':
        '“*Hagop* did,” says Master Zabel. “He’d seen the sea. He wanted to know if I’d had good notices.”',
      'can i leave it empty|can i leave my name off|would you be cross':
        'Master Zabel holds up the lamp to the place. She has already *plastered* it.',
      'what did you want to shout|what did you want to say then|what would you have shouted':
        '“*Left* foot,” says Master Zabel. “Aram was out of step. He was always out of step. I thought, he’ll look round, if I say it.”',
      'can we be bad at it|can we be bad at it for one day|can we do it badly':
        '“*Badly*,” says Master Zabel. She says it as other people say the name of a seaside town.',
      'what did your father say about that day|what did king say about it':
        '“He says that it was the last time that he was really *surprised*,” says Tavit.',
      'who was youngest|who was youngest brother':
        '“*Hagop*,” says Master Zabel. “He carried the drum. He’d told them that he could play it.”',
      'is it losing or making them breathe|which one thing':
        '“I know how to make them *look*,” says Master Zabel. She stops. She looks at her own hands, as if they’d put something by.',
      'how many brothers|how many brothers did you have': '“Two,” says Master Zabel. “They were very good *winners*.”',
    },
    arena: {
      'how do we stop war|how can we stop war|can we stop war|can we stop it':
        '“If nobody’s won by noon,” says Tavit slowly, “there isn’t one.” He’s looking at the sundial, and then at you; and his hands, by themselves, have picked up both swords.',
      'did i lose|did i win|who lost': '“We *both* did,” says Tavit. “I’ve got sand in my ear. It’s wonderful.”',
      'can we keep it up till noon|can we keep going till noon|could we keep going|could we just keep fighting':
        '“I’ve never been allowed to go on for so *long*,” says Tavit. “It’s always over, just when I’ve begun to like them.” He’s holding out a hand, to pull you up.',
      'what happens if i win|what if i win':
        '“No sign,” says Tavit. “No war. And he burns your school down. He’d be *heartbroken*. He’d do it, though.”',
      'what do we do now|what do we do|what now|what next':
        '“We could go *on*,” says Tavit, without moving his lips. “I’ve three quarters of an hour. I’ve never had so much time with nothing *won* in it.”',
      'why by noon|why noon|why must it be by noon|why does it have to be noon':
        '“The sign’s only good till *noon*,” says Tavit. “It’s in the almanac. After that it’s an excellent day for haircuts.”',
      'what happens at noon|what will happen at noon|what happens after noon':
        '“If somebody’s won, they march,” says Tavit. He looks up at the top rows, at all the helmets. “If nobody has,” he says, and stops. You can see it arrive. “Nobody ever *hasn’t*.”',
      'what happens if nobody wins|what if nobody wins|what if it’s draw':
        '“There’s no trumpet for it,” says Tavit. “I’ve read the whole programme.” He has sat up. “They’d have to stand there. They’d have to go *home*.”',
      'what happens if i lose|what if i lose|what if you win':
        '“Then it’s the long trumpet,” says Tavit. He’s looking at a boy in the top row, who brings his water. The boy waves.',
      'what does zabel say|what is zabel doing|what does zabel think|what does master zabel say':
        'Master Zabel is in the front row, on her hands. She isn’t saying anything. But her lips are moving, and it’s *again*.',
      'what does sundial say|what time is it|what’s time|how much time until noon':
        'A quarter past eleven. The shadow has a hand’s breadth to go to the bronze line, and it’s going as slowly as it *can*.',
      'what are soldiers doing|what are soldiers up to|what do soldiers do':
        'Eating your death. They’ve been given a pie each, for the march, and have started on it. One of them has taken his boots *off*, and is looking at his feet with love.',
      'how long until noon|how long till noon|what time is it':
        '“Three-quarters of an hour,” says Tavit. “I’m told that it’s quite a long time, if one’s *losing*.”',
      'who won|who is winning|does it count': '“Who WON?” says somebody’s grandmother again.',
      'how long until noon|what time is it|how long do we need':
        'It is a quarter past eleven. The shadow on the sundial is in no hurry whatever.',
      'what does king think|where king|is king watching':
        'The king is leaning forward. He had forgotten, you think, that it was possible not to know.',
      'who is grandmother|who is that grandmother|whose grandmother|who is grandma|whose grandmother is that':
        '“*Mine*,” says Tavit. He has turned rather pale. “She comes for the stabbing.”',
      'what if trumpets go anyway|what happens if trumpets go|what happens if trumpets go anyway':
        '“Then people stand *up*,” says Tavit. “One can’t help it. I’ve seen cows do it.”',
      'what happens if it’s past noon|what happens after noon|what if noon passes|what happens when it’s past noon|what happens past noon':
        '“It’s only a sign until *twelve*,” says Tavit. “After that it’s just two people, and some sand.”',
      'can they march without winner|can they go without winner|can army march without winner|can they go to war without sign':
        '“They wouldn’t know what to *sing*,” says Tavit. “It’s all got my name in it. It rhymes with *have it*.”',
      'is zabel watching|is master watching|is master zabel watching|where is zabel sitting|where is master zabel sitting|where is master sitting':
        'She’s in the front row, on her hands. She isn’t looking at your elbows. In nine years you’ve never once seen her look at your *face*.',
      'what in programme|what’s in programme|what is in programme for second half|what is next in programme|what happens in second half':
        '“*Noon: Departure*,” reads Tavit. “There’s a little drawing of a boot.” He turns it over, to see what comes after. They’ve left that side for *autographs*.',
      'are soldiers at gate|are soldiers already at gate|where are soldiers|are they marching yet|are soldiers ready':
        '“They’ve been in their rows since *six*,” says Tavit. “They mayn’t sit down, because of the creases.”',
      'does anyone want war|does anyone in crowd want war|who wants war|does anybody want this war|do people want war':
        '“They want to see how it comes *out*,” says Tavit. “It isn’t the same. I do see how one might mix them up.”',
      'can you do it another forty times|can you do that again|can you do it forty times':
        '“I’ve got *sand* in my ear,” says Tavit. Nobody has ever been so happy about an ear.',
      'how’s your arm|how is your arm|is your arm ok': '“It’s *tired!*” says Tavit. “Is this tired? It’s wonderful.”',
      'who decides it’s noon|who decides noon|who says it’s noon':
        '“There’s a man with a *gong*,” says Tavit. “He’s called Levon. He’s got a brother in the second row of tents.”',
      'is she crying|is zabel crying|are you watching zabel|can you see zabel':
        '“She’s got her hand over her *mouth*,” says Tavit. “Her shoulders are going.” He looks again. “I think that she’s *laughing*,” says Tavit.',
      'are your boots new|what’s matter are your boots new':
        '“They are *ceremonial!*” roars General Voskan. He has never walked down a stair in them. One can see him look at the stair.',
      'does there have to be winner|does programme say winner|must there be winner':
        'General Voskan turns the programme over. There’s an advertisement for *hats*. “It is *UNDERSTOOD!*” roars General Voskan.',
      'did you enjoy it|did you enjoy that|are you enjoying it':
        '“I’d like to do it on a *staircase*,” breathes Tavit.',
      'what do they do tomorrow|what happens tomorrow if neither wins|has anyone thought about tomorrow':
        '“There’s nothing *down* for tomorrow,” says Tavit. He looks up at the hills. “I suppose that they’d want breakfast.”',
    },
  },
  cast: {
    tavit: {
      'who taught you|who taught you fight':
        '“Eleven fencing masters,” says Tavit. “They’ve all retired. It was the *thanking* that did it.”',
      'how many times have you won|how often have you won|have you always won':
        '“I once lost a *glove*,” says Tavit. “It was returned with a medal.”',
      'how old you': '“Twenty-four,” says Tavit. “There was a *parade*. I’d have liked a cake.”',
      'have you eaten|are you hungry|what you eat':
        '“I’ve got a cheese,” says Tavit. He has been holding it behind his back the whole time.',
      'favourite|what you like': '“Thursdays,” says Tavit. “Nobody’s ever *won* anything on a Thursday.”',
      'what you want to be|what you do instead|if you not prince':
        '“I’d like to keep a shop,” says Tavit. “A small one. And be *out of* things.”',
      'do you have friends|who your friend':
        '“There’s the boy who brings my water,” says Tavit. “And there was a pony.”',
      'are you scared|what you scared of':
        '“Of applause,” says Tavit. “You can hear how many *feet* there are under it.”',
      'do you love your father|what father like|what king like': '“He’s got very good *posture*,” says Tavit.',
      'what boy called|who water boy|who is boy':
        '“Aram,” says Tavit. “He’s sixteen. He’s had his name sewn in his *collar*. I asked him why.”',
      'are you in trouble|is something wrong|are you in trouble your highness|are you in danger':
        '“I’ve never been let,” says Tavit. “There’s a man who’s in it *for* me. He’s got a little room.”',
      'does your mother know|does your mother know you’re out|does your mum know|does your father know|do your parents know':
        '“I could send her a *card*,” says Tavit. “She’s always been very good about cards.”',
      'did anyone follow you|were you followed|did anyone follow you here|did anybody follow you':
        '“One man did,” says Tavit. “I held the gate for him. He was so upset that he went *home*.”',
      'what are you afraid of losing|what would you hate to lose|afraid of losing what':
        '“The boy who brings my water,” says Tavit, before he can catch it. He looks quite frightened. “The *cheese*,” says Tavit.',
      'what is worst thing you did|what worst thing you ever did|what is worst thing you ever did at school|worst thing you did at school|naughtiest thing you did':
        '“I was *late*, once,” says Tavit. “They moved eight o’clock.”',
    },
    zabel: {
      'why didn’t you tell me|why not tell me': '“You were *nineteen*,” says Master Zabel. “You’d such a nice fall.”',
      'are you angry|are you cross': '“I dust,” says Master Zabel. “It’s a very *good* wall.”',
      'how long you teach|how long you here|how long you master':
        '“Thirty-one years,” says Master Zabel. “Before that I was *good*.”',
      'have you eaten|are you hungry': '“Apple,” says Master Zabel. She looks at it. “*Some* of an apple.”',
      'what happened knee|does your knee hurt': '“I landed on a king,” says Master Zabel.',
      'favourite death|best death|which death best':
        '“The Dropped Glove,” says Master Zabel. “There’s no blood in it. It’s all in the *gloves*.”',
      'are you proud of me|am i good':
        '“You’re *late* on the left,” says Master Zabel. She has peeled you the whole apple.',
      'what you miss|do you miss': '“Being *surprised*,” says Master Zabel.',
    },
    voskan: {
      'why you cry|why are you crying': '“It’s the BRASS,” says General Voskan.',
      'have you eaten|are you hungry':
        '“One dines *after*,” says General Voskan. “With the survivors.” He stops. “That is what it’s called. It’s only a *dinner*.”',
      'have you killed|how many wars': '“Eleven campaigns,” says General Voskan. “I have all the *menus*.”',
    },
  },
};
