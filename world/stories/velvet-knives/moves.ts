/*
 * Holds the replies a velvet-knives story gives when the player does or says something, as plain
 * data with no logic of its own. Each entry pairs a key, which packs several wordings of one
 * action between vertical bars, with a single finished piece of prose. The entries under tale
 * stand apart from any scene, while those under scenes are grouped by scene name and lean on that
 * scene's place and people. Some wordings occur at both levels: sing is under tale and again under
 * alley, roof and vault, with different text each time. The import is type-only, so it leaves
 * nothing behind at run time.
 */
import type { StoryReactionsToPlayer } from '../../story';

/**
 * A bar separates wordings, so 'keep watch|keep my watch|you can keep it' is one property with
 * three alternatives and one reply. The compiler rejects a repeated whole key, but not a wording
 * shared by two longer keys, so search the block before adding one. Wordings are lower case, often
 * drop articles and use the curly apostrophe, which needs no escape inside straight quotes; a
 * straight one would end the string. Asterisks come in pairs around stressed words. Replies depend
 * on their scene: under roof, voices reach you by earpiece while you hang on a rope, so moving an
 * entry can contradict its new setting.
 */
export const velvetKnivesReactions: StoryReactionsToPlayer = {
  tale: {
    'look in sabine’s coat|sabine’s coat|search her coat|search sabine’s coat':
      'In the lining of Sabine’s coat there is a plane ticket. One way. It is in *your* name.',
    'hug pip|put arm pip|cuddle pip|ruffle pip hair|comfort pip|squeeze pip':
      'You put an arm round Pip. He goes as stiff as a coat hanger; and then he is simply *there*, up to the ears. When you let go you have to ask him twice for your watch.',
    'hug dominic|put arm dominic|comfort dominic|pat dominic|cuddle dominic|hug dom':
      'You put your arms round Dominic. He smells of a great deal of money, some time ago. “Mind the *lapels*,” says Dominic. He does not let go of yours.',
    'hug sabine|put arms sabine|kiss sabine|cuddle sabine|comfort sabine':
      'You put your arms round Sabine. It is like putting them round a very good safe. You listen, out of habit. Something, a long way in, goes *tick*. “Don’t you dare,” says Sabine.',
    'pick pip pocket|search pip|check pip pocket|steal from pip|pat down pip|frisk pip':
      'You slip your hand into Pip’s pocket. There is a hand in it already. You *shake* it.',
    'pick dominic pocket|search dominic|check dominic pocket|steal from dominic|frisk dominic|look in dominic coat':
      'You go through Dominic’s jacket, while he is in it. A pawn ticket. A pawn ticket. A dog biscuit, with a bite out of it. It is not a *dog’s* bite.',
    'pick sabine pocket|search sabine|open sabine bag|steal from sabine|look in her bag|search her bag|frisk sabine':
      'You have two fingers in Sabine’s bag when it shuts on them, quite gently. “The *other* side, darling,” says Sabine. “That’s where I keep what people are meant to find.”',
    'play poker|play cards|deal again|shuffle cards|card trick|play game|bored':
      'You deal. Everybody has four aces. You look at one another, over the top of them. It would take a very small thing to say so, and it would be the last *hand* that you ever played.',
    'toast|cheers|raise glass|propose toast|drink up|bottoms up':
      'You raise your glass. So do Sabine, and Dominic, and Pip. You all hold it there, smiling, and wait for somebody else to *swallow*.',
    'accuse dominic|dominic traitor|blame dominic|think it’s dominic|suspect dominic|dominic guilty|definitely dominic|def dominic|bet dominic|dominic sold us|probably dominic|point at dominic|point dominic':
      '“Thank *God*,” says Dominic. He puts down his glass. “I’d begun to think that nobody rated me.”',
    'accuse pip|money on pip|my money’s on pip|pip traitor|blame pip|think it’s pip|suspect pip|pip guilty|definitely pip|def pip|bet pip|pip sold us|probably pip|point at pip|point pip':
      'Pip puts his hands up. “It was me,” says Pip. “I had the last *biscuit*, and all.” Dominic throws an olive at him. He catches it in his cap.',
    'accuse sabine|sabine traitor|blame sabine|think it’s sabine|suspect sabine|sabine guilty|definitely sabine|def sabine|bet sabine|probably sabine|point at sabine|point sabine':
      '“I did look into it,” says Sabine. “I’d have wanted a better *price* for the three of you.”',
    'i’m traitor|i sold you|i’m the traitor|it was me|i betrayed you|i confess everything':
      'There is a silence, with a good deal of rain in it. Then Dominic goes, and then you are all holding on to the furniture. “*Don’t*,” says Sabine, with one finger under her eye. “I’d bought a hat, for if it was you.”',
    'i’m innocent|it’s not me|not traitor|i’m not the traitor|i didn’t do it|wasn’t me|it isn’t me|i would never|not me swear|swear not me|wasn’t me swear|i swear it wasn’t me':
      '“Nor am I,” says Dominic. “Nor me,” says Pip. It goes all the way round, and comes back to you, like the *salt*.',
    'truth or dare|play truth|everyone tell truth|let’s be honest|tell the truth everyone|lie detector':
      '“Truth,” says Pip. Nobody says a word. “*Dare*,” say you and Dominic and Sabine, all together.',
    'hands up traitor|vote|let’s vote|take vote|raise your hand|who votes|raise hand if|ok hands up|hands up':
      '“Hands up,” you say, “who’s going to sell us.” Nobody moves. Then it gets through to them what it was that you said first, and out of pure habit up go Dominic’s, and Pip’s, and, you notice, *yours*.',
    'sing|sing song|start singing|hum tune|hum':
      'You start the one from Trieste. Dominic has the low line, and Pip does the trumpet. It is only when you have stopped that you hear how long it is since anybody *did* that.',
    'tell joke|joke|crack joke|make laugh|lighten mood':
      '“A man walks into a bank,” you say. Dominic leans in. Pip leans in. “Front or *back?*” says Pip.',
    'take selfie|selfie|take photo|take picture|group photo|photograph everyone|take pic|pic':
      'You get them all in. When you look at it there are Sabine, and Dominic, and Pip, and not a face among them: only hands. It is a really lovely picture of some *rings*.',
    'give pip food|feed pip|share sandwich pip|give pip sandwich|pip hungry|offer pip|give pip drink':
      'You give Pip half. He eats a bit of it. He puts the rest in his cap. “For *after*,” says Pip. He has had his supper in that kitchen every night for nine years.',
    'lend dominic money|give dominic money|pay dominic debt|pay his debt|i’ll pay debt|offer dominic money':
      '“You’re a *prince*,” says Dominic. He takes out a pencil, and writes it on his cuff, to the penny, with the date. There is very little room left on that cuff. It has been turned once.',
    'borrow lipstick|use lipstick|fix makeup|put on lipstick|steal lipstick|fix my makeup':
      'You find one in the dish by the door, and take off the cap. “Not *that* one,” says Sabine. She takes it out of your fingers, and points it well away from everybody, and puts the cap back on.',
    'nice dress|compliment sabine|love dress|you look amazing|beautiful dress|love your dress|great dress':
      '“It’s got nine pockets,” says Sabine. “You’ve found *three*.”',
    'smoke|have cigarette|take cigarette|light cigarette|need cigarette|give me cigarette|borrow lighter|give me ciggie|have ciggie|ciggie|need ciggie|steal lighter|steal sabine lighter|borrow cigarette|cigarette':
      'You put one in your mouth. Three lighters come up, Sabine’s, and Dominic’s, and one of yours, with Pip on the end of it. You look at the flames. You find that you have *given up*.',
    'my dad died|my mum died|i lost someone|my gran died|my friend died|my brother died|my husband died|my wife died|my dog died':
      'Nobody is clever. Sabine moves the bottle nearer to you. Dominic comes, and stands behind your chair, as people do at a church door. And across the table, one after another, very quietly, come your keys, your ring, and a button that you had not missed. “You’ll want your *things*,” says Pip.',
    'i’m lonely|no friends|i have no one|nobody loves me|i’m sad|feel alone|i miss my family':
      '“I set four places,” says Sabine. “I’ve set four places since Trieste. I do it when you’re all *out*.” She is very busy with an ashtray.',
    'laugh|start laughing|haha|giggle|lol':
      'You laugh. Dominic laughs, and so does Pip. It is all quite genuine. You listen to it, on the way down, for whoever stops *first*.',
    'kiss dominic|kiss dom|snog dominic|kiss dominic cheek':
      'You kiss Dominic. It is very nicely done. When you open your eyes he has got his open already; and he’s looking, over your shoulder, at *Sabine*.',
    'wink|wink at sabine|wink sabine|wink at pip|wink dominic|give signal':
      'You wink at Sabine. So does Pip, and so does Dominic. It’s the signal for the fire alarm. You all four stay just where you are.',
  },
  scenes: {
    opening: {
      'it’s you sabine|it’s sabine|sabine is traitor':
        '“I did think of that,” says Sabine. “I’ve had myself *followed*.”',
      'it’s dominic|dominic is traitor|dominic did it|it’s dom':
        '“It *would* be, wouldn’t it?” says Dominic. He drinks. “That’s what’s wrong with it.”',
      'back of my card|back of card|turn joker over|other side of card':
        'You turn the joker over. On the back there is lipstick, a phone number, and the word *don’t*.',
      'show my card|show joker|show them joker|put joker on table|lay joker|reveal joker|flip card show|flip card|show everyone|flip mine|flip mine over|turn my card|tap card':
        'You turn it round, so that they can all see. It is the only face at the table that is really *smiling*.',
      'swap card|swap with pip|trade card|switch card|give pip joker|give card pip|change cards|exchange card':
        'You push yours across to Pip. He looks at the joker, and at you, and pushes his back. It’s the two of clubs. He has been holding it so tightly that it’s gone *soft*.',
      'card sleeve|hide card|put joker sleeve|hide joker|pocket joker|joker sleeve|joker up my sleeve':
        'You slip it up your sleeve. There is one up there. It is a *joker*. You can’t think how long you have been going about with that.',
      'watch faces|study faces|watch everyone|look around table|read their faces|observe them|smile mysteriously|mysterious smile':
        'You watch them. Dominic is doing his smile. Pip is doing Dominic’s smile. Sabine is doing nothing whatever; and it is *you* that she is doing it at.',
      'laugh|laugh too|start laughing|force laugh|giggle|haha|awkward laugh|laugh awkwardly|nervous laugh':
        'You laugh. It comes out even later than Pip’s did. He looks at you with such *thanks* that you would do it again.',
      'i love you too|love you too sabine|love you all|i love you all|we love you|love you sabine|we love you too|love you too boss|love you boss|love you too':
        '“I know you do,” says Sabine. “That’s the trouble with it. Otherwise I’d have been down to *two*.”',
      'lock door|nobody leaves|bar door|block door|guard door|shut door|lock everyone in|leaves this room|nobody leaves room|nobody leaves this room|no one leaves':
        'You get up, and turn the key, and put it in your pocket. Everybody is very nice about it. There are four people in here who do that for a *living*.',
      'look under table|check under table|search table|drop card|peek under table|under table':
        'You drop a glove, and go down after it. There are eight shoes under there. Seven of them are *tapping*.',
      'look at her shoes|nice shoes|what shoes|check shoes|look shoes|sabine’s shoes|like your shoes':
        '“These?” says Sabine. She turns one ankle, for you to see. They are green, with a strap. “These are for if it’s *Dominic*.”',
      'change day|do it thursday|do it tonight|go tonight|move it forward|let’s go now|do it tomorrow|different day|change plan|tonight instead|do tonight|tonight|do it now instead':
        '“*Tonight*,” says Sabine, as one tries a chocolate. She looks round the table. You have never seen three people think so hard about their *hair*.',
      'kick pip|kick dominic|kick someone|kick under table|footsie|kick him under table':
        'You kick out, under the table. “*Ow*,” says Dominic. “*Ow*,” says Pip. You have only put out the one *foot*.',
      'i trust you|trust you all|i trust everyone|trust you guys|i trust all of you|we’re family|we’re a family|like family|we’re like a family|family':
        'It goes so quiet that one can hear the neon. “*Well*,” says Dominic. He straightens his cuffs. “Nobody’s said that *here* before.” Pip has gone to see to the ice.',
      'light her cigarette|offer light|blow out match|take her cigarette|light it for her|give her light|put out cigarette':
        'You hold out a match. Sabine closes her hand round yours, to shield it, though there is no wind. It really is like a rock. It is *yours* that the flame is going all over the place in.',
      'i’m joker|i’m the joker|why so serious|do joker voice|joker laugh|i am batman':
        'You do the laugh. It is very good. Downstairs the dancing class stops. “You see?” says Sabine to the others. “I always *said* that it needn’t be the queen who worries me.”',
      'search each other|search everyone|pat down everyone|search everybody|empty pockets|turn out pockets|everyone empty pockets|check everyone pockets|check everyones pockets|look in everyone’s pockets':
        '“What a lovely *idea*,” says Sabine. You all turn out your pockets on the cloth. There are four watches, and three wallets, and an earring. It takes a good ten minutes for everybody to get their own things *back*.',
      'sniff drink|check my drink|is it poisoned|smell my drink|sniff my drink':
        'You sniff at your glass. So does Dominic, at his; and Pip has his nose in *Sabine’s*. “It’s only gin, darlings,” says Sabine. She drinks off all four.',
      'different card|another card|can i have different card|deal me another|new card|change my card':
        '“Have any card you *like*, darling,” says Sabine. She fans them out for you. They are all jokers.',
      'laughed late|pip laughed late|you laughed late|pip laughed|why you laugh late pip':
        '“I was *thinking*,” says Pip. Everybody is very kind about it.',
      'burn card|tear card|eat card|rip card|burn joker|rip joker|burn my card|tear up card|throw card away':
        'You hold the joker to the candle. It does not catch. It only goes on *smiling*. “They’re fireproof, darling,” says Sabine. “We had a bad year.”',
      'flip everyone’s card|flip everyone’s cards|flip all four cards|flip all four over|turn over everyone’s cards|turn all cards over|flip them all':
        'Your hand is quick. So are theirs. There are four hands flat on four cards, and not one of them is on its *own*.',
      'i’m out|count me out|i quit|i want out|not doing it|i’m done with this':
        '“Of *course* you are, darling,” says Sabine. She hands you your hat. It’s your own hat. The lining has been unpicked, and sewn up again, in much better thread. You sit down, to look at the thread.',
      'pour everyone drink|pour everybody drink|pour drinks|pour everybody drinks|fill glasses|top up glasses|buy round':
        'You pour four. They all say *thank you*, and they all wait; and then each of them, very nicely, passes it to the *left*.',
      'eat joker|eat mine|eat my card|eat mine so nobody can prove anything|swallow joker|chew card':
        'It takes a good deal of chewing. Nobody says a word. When you’ve got it down Sabine deals you another, face up. It’s the *menu*.',
      'lick card|lick joker|taste card|sniff card|smell card':
        'It’s lipstick, and gin, and under that, very faintly, glue. “I *said* that it’d be you,” says Sabine. She looks under the ashtray for a folded note, and pays Dominic. Dominic gives it to Pip.',
      'nobody sells anybody|no one sells anyone|nobody’s selling anybody|nobody is selling anyone|no selling|nobody sells us':
        '“Shake on it,” says Pip. So you do, all four, across the table, and all at once. It takes some time to get the hands back to the right *people*.',
      'watch their hands|watch hands|look at their hands|watch everyone’s hands|watch their hands while they turn|keep eye on hands':
        'You watch all six. It’s like watching a shoal. When they have done there are three cards lying face up, and you’ve got on somebody else’s *ring*.',
      'check cards for marks|look at backs of cards|look at backs of cards for marks|look for marks|are cards marked|inspect cards':
        'There’s a tiny cut in the corner of yours. You feel along the others: a cut; a cut; a cut. Somebody has gone to a great deal of trouble to be able to tell them *alike*.',
      'wear red ones|wear red shoes|red ones|red shoes|wear heels':
        '“The red are for *strangers*, darling,” says Sabine. “I’ve never had to put them on for anybody whose birthday I knew.”',
      'wear flat shoes|wear flats|wear trainers|wear comfortable shoes|wear boots|wear slippers':
        '“*Flat?*” says Sabine. She looks at you, for a moment, without any of the rest of it on. “One only wears those for somebody whom one isn’t going to run from.”',
      'deal everyone second card|deal second card|second card|another card each|one more card each|deal everyone another card':
        'They look. “*Snap*,” says Pip, before he can stop himself; and after that he won’t say with whom.',
      'look like milk|you look like milk|you look pale|pip looks pale|you look ill pip|pip you look awful':
        '“It’s the *neon*,” says Pip. It goes blue, and he’s blue. It goes red, and he isn’t.',
      'card on forehead|put card on my forehead|joker on forehead|stick card on head':
        'You stick it to your forehead. “Are you a *woman*?” says Pip. “Are you alive?” says Dominic. “Are you *leaving*?” says Sabine.',
      'take pip’s glass|take glass away from pip|pip’s had enough|no more for pip':
        'You take Pip’s glass away. It’s lemonade. It has been lemonade all evening, and he has been walking into things for *company*.',
      'have you been sold before|been sold before|sold before':
        '“Once by a husband,” says Sabine, “once by a bank, and once by *weight*.”',
      'did you deal or choose|did you choose cards or deal':
        '“I shuffled seven times, darling,” says Sabine. “It’s astonishing what one can’t *help* noticing.”',
      'which shoes for which traitor|which shoes for traitor':
        '“For Dominic, heels,” says Sabine. “For you, something I can *run* in. For Pip I haven’t got a pair.”',
      'who’s singing friday|who sings friday':
        '“A very large soprano,” says Sabine. “She jumps off a wall at ten to eleven. People *clap*. One could drop a safe.”',
      'who knows about this place|who else knows about this place':
        '“Us,” says Sabine. “The band. A man who thinks that we do *amateur theatricals*.”',
      'how much each':
        '“A quarter,” says Sabine. Three people look into their glasses, and do the same sum, and one of them *minds* the answer.',
    },
    mirror: {
      'look in mirror|look into mirror|see in mirror':
        'There’s you, and behind you there’s the whole bar, very small, with a red light in it. It’s a while before you turn round, and see that the bar hasn’t *got* a red light.',
      'touch mirror|finger on mirror|press mirror|feel mirror':
        'You lay a finger on it. There ought to be a gap between your finger and the one in the glass. There is no gap.',
      'search wall|feel wall|look at wall|check wall':
        'You go along the paper with your fingertips. Next to the frame there’s a join. It has been pasted down very neatly, by somebody who had to stand on a *chair*.',
      'follow wire|look for wire|trace wire|find wire':
        'It goes down behind the bar, and out by a hole that a *cat* would have thought twice about.',
      'mirror mirror|talk mirror|ask mirror|speak to mirror|mirror on the wall|say hello mirror':
        '“Mirror, mirror,” you say, “on the wall.” Nobody answers. But you have the strong impression that somebody has just turned over a *page*.',
      'write mirror|lipstick mirror|breathe on mirror|draw mirror|write on mirror|draw moustache|breathe glass|breathe on the glass|write lipstick|write hello lipstick':
        'You breathe on the glass, and write *HELLO* in it, backwards, so as to be polite. It stays there a little longer than it ought to. It is as though somebody else were *breathing* too.',
      'cover mirror|hang towel mirror|put cloth mirror|turn mirror|hang coat mirror|sheet over mirror|hide mirror|throw towel|throw towel over it|towel over it|towel mirror|cover it|cover it with my coat|coat over it|throw cloth|throw cloth over it|cloth over it':
        'You cover it up. There is a very small cough, from inside the wall, as of a person at the theatre who has got somebody’s *hat* in front of them.',
      'knock mirror|tap mirror|knock wall|tap glass|knock on glass|tap wall':
        'You knock on it, twice. It sounds like a door. One does not expect a mirror to sound so much like somebody deciding not to *answer*.',
      'burn photo|tear photo|rip photo|destroy photo|burn picture|throw photo|eat photo':
        'You hold a corner of it over the candle. Dominic takes hold of the other corner. “It’s the only one where my *hair’s* right,” says Dominic. You let him have it back. There is a brown mark now, just over the door.',
      'show sabine|tell sabine|tell pip|show pip|show everyone|call sabine|tell others':
        'You hold it up. They come and look, over both your shoulders. “Aren’t we *nice*,” says Sabine. It is quite true. If you did not know you would want to be asked to sit down.',
      'keep photo|pocket photo|frame photo|take photo back|put photo away|keep picture|save photo':
        'You put it in your wallet. There is a picture in there already, of the five-and-nine to Nice, and Pip asleep with his mouth open. It fits behind that as if it had been *cut* to.',
      'go next door|check next flat|other side wall|go around back|check next room|knock next door|look next door':
        'You go round to the next door on the landing. *Deportment*, it says, *and Ballroom*. The back room, says a lady with a cane, is let to a gentleman. He is very quiet, and has a great deal of *coffee* sent up.',
      'good eye dominic|thank dominic|well spotted|well done dominic|nice one dominic|clever dominic|good work|good spot|good spot dom|nice spot|well spotted dom|good work dom':
        '“I’m in it a good deal,” says Dominic, about the mirror. He tilts his head. So does the other one; and the other one, you think, looks rather the more *worried*.',
      'slap dominic|punch dominic|grab dominic|hit dominic|how do you know dominic|push dominic|you knew dominic|was it you dominic':
        'You have him by the tie before you have thought. It comes off in your hand. It is on an *elastic*. “They took the silk ones on Tuesday,” says Dominic. He holds out his palm for it.',
      'dance mirror|pose|strike pose|flex|make face mirror|stick tongue out|pull face|moon mirror':
        'You do your best side, and then your other best side. You give it a good long time. Somewhere behind the plaster there is a *snort*, and then the sound of a person being very angry with himself in a whisper.',
      'whisper dominic|write note|pass note|talk quietly|speak in code|turn up music|go somewhere else|talk outside|can’t hear us whisper|whisper can’t hear|whisper|talk in whispers':
        'You write it on a beer mat, with your back to the glass. *Who sits facing it?* Dominic reads it. He takes the pencil, and he is a long time writing *Pip*, and crossing it out, and writing *all of us*, and *eating* the mat.',
      'say something fake|fake plan|lie out loud|talk fake plan|feed them lies|say fake plan|pretend plan':
        '“*Thursday*, then,” you say, good and loud. “By the laundry.” “By the *laundry*,” says Dominic, to the looking-glass. Behind it, faintly, there’s a pencil; and then the pencil stops, and somebody, in there, asks somebody how to *spell* it.',
      'turn photo over|turn over photo|look at back of photo|back of photo|read back of photo|flip photo|written on photo|something written|writing on photo':
        '*Four of five*, says the back, in pencil. You count the people; and then you count the glasses. Dominic has got to the end before you. He picks one up, and puts it down again by the *stem*.',
      'you’re sweating|sweating dominic|dominic sweating|you look nervous|nervous dominic|you’re sweating dominic':
        '“It’s only *brilliantine*,” says Dominic. He touches his forehead with the corner of a silk handkerchief. There’s only the corner. Behind that it’s a pawn ticket.',
      'good angle of you|that’s good angle of you|your good side|good photo of you|you look good in it|nice picture of you':
        '“It’s my *left*,” says Dominic. Then he doesn’t say anything. “I always sit with my left to it,” says Dominic. He has gone rather pale, on both.',
      'someone small|someone small stood behind it|maybe someone small|maybe someone stood behind it|somebody short|must be small':
        '“There’s nobody small,” says Dominic, “but—” He moves his glass to the left, and moves it back. “It’ll have been on a *stand*,” says Dominic.',
      'taken from that stool|from that stool|could’ve been taken from that stool|sit on stool|look from stool|try stool':
        'You sit down on it, to see. Your eye comes just to where it ought to. It’s a tall stool. All the same there’s a telephone directory on it, with a *dent* in.',
      'ask sabine|ask sabine straight|ask her straight|confront sabine|ask her about mirror':
        '“*Is* there?” says Sabine. She doesn’t turn round. She takes out her powder, and looks at the two of you in the lid of it; and then she tilts the lid, and looks at what you’re standing in front of.',
      'put photo back|put photo back where i found it|put it back where i found it|leave photo where it was|put photo down':
        'You put it back just as it was. There’s a hair laid across it that wasn’t there before. You know about such hairs. This one is *yours*.',
      'stop being handsome|stop being handsome and tell me|you go handsome when you lie|you always go handsome when you’re lying|always go handsome when lying|stop smiling dominic|stop smiling':
        'He puts it away, a piece at a time: the eyebrow; the chin; the teeth. What’s left is about fifty, and hasn’t slept. “I can’t hold this for *long*,” says Dominic.',
      'check fingerprints|see if there are fingerprints|look for fingerprints|dust for fingerprints|fingerprints on mirror|breathe on it see fingerprints':
        'There are four sets of them, all down the edge. They’re thieves’: very light, and only where they had to be. One of them is yours. You can’t think when you ever *touched* it.',
      'draw target|draw target on glass|draw target in lipstick|draw target on mirror|draw bullseye':
        'You do it in lipstick, three rings and a dot, at about the height of a forehead. There’s a scrape in the wall, as of somebody moving his chair to the *left*.',
      'wave|wave hello|wave hello sabine|wave at my reflection|wave to mirror':
        'Your hand goes up, and so does the one in the glass. It’s a very good mirror. It’s only a shade *late*.',
      'check my hair|check my hair while i’m here|look at my hair|comb my hair|check my teeth|check my makeup':
        'It’s rather good, from there. It comes to you that somebody must have been thinking so for some *time*.',
      'order drinks|order two drinks|get drinks|buy dominic drink|pour dominic drink|get him drink':
        'Dominic drinks his as he does everything, as if it had been named after him. Then he drinks yours. “One of us ought to be *steady*,” says Dominic.',
      'unscrew it|unscrew mirror|unscrew it and take it with me|take out screws|steal mirror|remove screws':
        'You have three of the screws out. As you watch, the fourth turns itself a little further *in*; and then, very politely, so does the third.',
      'talk about weather|talk about weather loudly|act like nothing and talk about weather|make small talk|chat loudly|pretend everything’s fine':
        '“*Wet*,” you tell the mirror. “And yet so *close*,” says Dominic. You keep it up for four minutes. Somewhere behind the plaster a person who is paid by the hour has begun to hum.',
      'ask barman|talk to barman|question barman|bribe barman|where’s barman':
        '“*We’re* the barman,” says Dominic. So you are. You do a night each. There have never been any complaints but about yours, and those were all from *him*.',
      'stand where he pointed|stand there|stand on that spot':
        'You go and stand there. From there you can see all four chairs, and nobody’s cards, and everybody’s *hands*.',
      'fix his tie|straighten his tie|do his tie':
        'You put his tie straight. There’s a pulse under it. It’s keeping very good time with somebody who is *running*.',
      'look at me dominic|look me in eye dominic|did you sell us dominic':
        'Dominic looks at you. He does it with the smile; and then he takes that off, and does it again, and it’s you who looks *away*.',
      'turn photo face down|photo face down|turn picture over':
        'You turn it over. On the back somebody has written the date, and four sets of initials. There are only *three* in the same ink.',
      'hand me ashtray|pass me ashtray|give me ashtray':
        'Dominic passes you the ashtray. He keeps hold of his side of it. “That’s *crystal*,” says Dominic. “Use Pip’s boot.”',
    },
    alley: {
      'you’re selling us|you sold us|you’re the traitor':
        'You haven’t said it loudly. He shakes his head, all the same, just once, without turning it. It’s how one does it on a *job*.',
      'look in envelope|open envelope|see inside envelope':
        'It’s in the man’s hand, and you’re behind a drainpipe. You can see this much: nobody has troubled to *seal* it.',
      'look in bins|search bins|look in rubbish':
        'Bones, and a racing paper. Somebody has put a ring round a horse called *Old Friend*. It fell.',
      'hide bins|duck|crouch|hide|hide behind bins|get down|stay hidden|keep low|duck bins|behind bins|hide bin|behind car|crouch behind car|behind wall':
        'You get down behind the dustbins. There is a cat there. It moves up. You both put your chins on the same lid, and watch the *envelope*.',
      'pet dog|call dog|whistle dog|feed dog|give dog sausage|stroke dog|steal dog|pat dog|distract dog|here doggy|doggy|come here dog|grab dog|dog treat|pspsps|psst dog|here boy':
        'You hold out a bit of sausage, low down. The little dog comes to the end of its lead, and eats it, string and all. It does not once take its eyes off *Dominic*. It has been well brought up, by somebody.',
      'take photo|take picture|photograph them|film them|record them|get evidence|snap photo|photo of them|take photo of them|take pic|pic':
        'You take it, from behind the drainpipe. You look at it under the lamp. It’s from *inside* the alley; it is all there, the man, and the dog, and a friend of yours. You had not thought before what sort of person it is that takes that sort of *picture*.',
      'read lips|get closer|sneak closer|move closer|listen closer|creep closer|listen|try to hear|eavesdrop|get close enough|close enough to hear|get near|closer|closer look|get closer look':
        'You get two drainpipes nearer. You can hear “*please*”. It is Dominic’s voice, and you did not know that he had that word without anything *on* it.',
      'throw stone|throw bottle|make noise|throw something|knock over bin|kick can|distract them|lob can|throw can|lob can distract|can distract them':
        'You send a can down the cobbles. The man looks left. Dominic looks *up*: at the ledge, and the gutter, and the third window. It is where you would have been, any other night.',
      'go in butcher|buy sausages|go butcher|ask butcher|buy meat|talk butcher|hide in butcher|pop butcher|pop into butchers|butchers':
        'You go in by the shop door, and ask for four chops. “Is that for Mr Dominic’s lot?” says the butcher. “He’s always got the *one*. He says that the rest of you have eaten.”',
      'look in church|go to church|light candle|check church|pray|go in church|ask priest|see church|what he did church':
        'You look in at the church. There are four candles, just lit, in front of the saint for lost things. In the box there is money for three. There’s an IOU for the *other* one.',
      'check bookmaker|go bookmaker|ask bookmaker|bookie|go to bookies|what did he bet':
        'You ask the bookmaker. He shows you the slip, because you have had it out of his pocket. It is ten pounds, to win, on a horse called *Pip’s Birthday*. It is still running.',
      'pretend drunk|disguise|act drunk|put collar up|pretend to be tourist|pull hat down|walk past|stagger past':
        'You go by, with your hat over one eye, singing. The man with the dog gives you a penny. Dominic gives you nothing at all; but when you get to the corner your *scarf* has been done up for you.',
      'i knew it|he’s traitor|traitor|it’s him|knew it was dominic|bastard|he sold us|curse dominic|dominic traitor|him traitor|he’s the traitor|it’s him he’s traitor':
        'You say it, under your breath, to see. It fits. It fits so beautifully that you look at the *back* of it, as you would with any other card that somebody had dealt you.',
      'follow man|follow dog|follow him instead|follow man with dog|tail the man|see where man goes':
        'You take three steps after the little dog. It sits down in the road, and looks round at you. It has been followed by *professionals*. You can see it making allowances.',
      'i’m scared|cold|i’m cold|it’s cold|freezing|shiver|nervous|freezing my arse|arse freezing|so cold|my arse off|freeze':
        'You put your hands into your coat. In the left pocket there is a paper of hot chestnuts. You did not buy any chestnuts. You look up and down the wet street, for a *cap*.',
      'sing|whistle|hum|tell joke|dance|whistle tune':
        'You whistle two bars, very low; it is the one from Trieste. Down the alley Dominic’s foot begins to go, all by itself. He puts the other one on *top* of it.',
      'wait|keep watching|stay here|stay and watch|wait and see':
        'You stay where you are. Rain goes down your neck. You have kept watch for this man on eleven roofs; it comes to you that it’s the first time that you have ever done it from the *front*.',
      'sneeze|achoo|hiccup|burp|cough|cough loudly':
        'It gets out before you can stop it. “*Bless* you,” says Dominic, without turning his head. The man looks at him. “The *dog*,” says Dominic.',
      'light match|light match so he sees me|flash light at him|signal dominic|let him see me|wave at dominic':
        'You cup it, and let it burn down. Over the way he gets out his cigarettes; and his own light goes up, and out; and up, and out. It’s the one for *not now*.',
      'throw bone|throw bone between them|throw sausage|throw meat|throw dog bone':
        'It lands just half-way. Nobody stirs. The dog looks at the bone, and up at the man; and the man looks at his *watch*.',
      'take off my shoes|take off my shoes and creep closer|shoes off|take shoes off|go in my socks|tiptoe':
        'You go on in your socks. The cobbles are wet, and cold, and perfectly quiet. When you look round for your shoes there’s a cat in the *left* one.',
      'lend me tenner|lend me money|oi dominic lend me tenner|borrow tenner|lend me ten quid|spare some change':
        'Dominic doesn’t turn his head. But a hand comes out from behind his back, with ten pounds in it, folded very small. It’s the last one. You can tell by how long he takes to let it *go*.',
      'sold us for shoes|it’s shoes he sold us for|shoes|look at his shoes|he sold us for shoes|those shoes':
        'You look at them, under the lamp. They’re beautiful. He is standing in a puddle, on the outsides of his feet, and there’s *newspaper* coming through.',
      'shake of head was real|that shake was real|he shook his head|he said no|he meant no|that was real no|he refused first':
        'It was. You’ve played cards with him for six years. He has nine ways of shaking his head at you, and that wasn’t one of *them*.',
      'write down his shoes|write it down|take notes|write down time|write down collar':
        'You put it on the back of your hand: brown brogues; a blue collar; ten to six. Under that there’s still *milk*, from this morning.',
      'buy chop|get chop|buy pork chop':
        'You buy a chop. It’s wrapped up in yesterday’s racing. Somebody has put a ring round a horse called *Forgive Me Sabine*.',
      'take dominic’s arm|take his arm|link arms dominic':
        'Dominic’s arm jumps, and then it knows whose hand that is. It goes on trembling by itself for a bit, like a *rope*.',
      'good dog|shh dog|quiet dog|dog shh':
        'The dog looks at you, and at the man’s ankle, and yawns. It’s seen a great many people in a great many *doorways*.',
      'half my pie|share pie|have my pie|want some pie':
        'Dominic takes the half with the egg in. He eats it in two bites, like somebody who has told three people that he’s already *dined*.',
    },
    roof: {
      'in my pocket|look in my pockets|my pocket|search my pockets':
        'There’s a card in there that you didn’t put there. It’s the queen of hearts. *Don’t stop for anybody*, it says, in lipstick. *Stop for Pip.*',
      'count to nine|nine minutes|count minutes':
        'You get to four seconds. It’s a great deal of *building*, for four seconds.',
      'check knot|check rope|tie again|double knot|check harness|test rope|inspect rope|tighten rope':
        'You go over the knot with your thumb, where you hang. It is one of Pip’s. He always puts in a small extra turn, for luck. It’s there. You feel along; it is there *three* times.',
      'look down|look at street|check drop|peek down|look drop|look below|how far down':
        'You look. There are some very small taxis. There is a good deal of rain, going the same way as you are, and not being held by *anybody*.',
      'love you all|i love you guys|tell them i love them|love you guys|say goodbye|goodbye|love you lot|love you three':
        'You say it up the rope. The rope shivers, from one end to the other. Whichever of them it was, the other two have had to take up the *slack*.',
      'pull me up|go up again|can’t do it|climb rope|climb up|bring me up|not doing this|i want to go back|chicken out|get me up|you first|after you|send pip':
        '“*Up*,” you say. “Of course, darling,” says Sabine in your ear. “Which of us would you like to be standing next to?” You hang there, and think it over.',
      'blow kiss|kiss for luck|wish me luck|good luck|kiss cheek|kiss sabine|kiss pip':
        'You blow one, upwards, into the rain. After a moment something comes down, and lands on your cheek. All the rest of it has been cold.',
      'grab ledge|foot ledge|hold window|stand ledge|grab wall|hold ledge|tie end chimney|tie chimney|secure rope|backup rope':
        'You find a ledge with your foot, and take your weight off the rope, for just a second. Up there three people stop breathing. You can hear it, in your ear. What you can’t hear is which of them was *first*.',
      'watch hands|look at hands|count hands|whose hands|whose hands rope|look whose hands|see who is holding|watch my hands|count my hands':
        'You look up. There are six hands at the edge, no bigger than sparrows. Four of them have gloves on. The two that haven’t are Sabine’s. She has never in her life left a *print*.',
      'i’m scared|scared of heights|afraid heights|i’m terrified|nervous|i’m shaking|don’t like heights|vertigo|hate heights':
        '“Look at your *shoes*, darling,” says Sabine in your ear. You look at them. They are very good shoes. There is nothing whatever underneath them, and it is a moment before you see that you have been thinking about the *stitching*.',
      'hug them|group hug|hug everyone|hug sabine|hug pip|hug dominic|hug rope|hold rope':
        'You put both your arms round the rope. It is as near as one can get. Some way up, where they have had hold of it, it is *warm*.',
      'enjoy view|nice view|look at city|beautiful view|look at lights|nice night|what a view|view|wow view':
        'One can see as far as the sea. “That’s *our* window,” says Pip in your ear. It’s the one with the lamp on. Nobody will own to having left it.',
      'wave window|wave child|look in window|wave people|hello child|steal ice cream|take ice|eat ice cream|wave diners|smile at child|knock window':
        'There is a small face at the window, behind a spoon. You put a finger to your lips. The face thinks about that. It puts a finger to its own; and then, as between *professionals*, it holds out the spoon.',
      'take off heels|shoes off|take off shoes|fix dress|fix tie|straighten tie|fix my hair|take heels':
        'You stop, to see to your clothes. “*Collar*,” says Dominic, in your ear, from thirty feet up and the wrong side of a parapet. You put it straight. One ought to look nice. One is going past thirty *restaurants*.',
      'radio check|test earpiece|test radio|can you hear me|check earpiece|testing|hello hello|one two testing|one two three testing':
        '“Testing,” you say. “*Loud and clear*,” say three voices, in your ear. There is a breath on the line, besides, that does not belong to any of them.',
      'swing|kick off wall|spin|tarzan|woohoo|yolo|geronimo|wheee|run along wall|swing rope|push off wall|do tarzan':
        'You kick off from the wall. For a moment you are right out over the city, in evening dress, on a string. “Don’t show *off*,” says Dominic in your ear. He would have given a month’s interest to be doing it.',
      'trust you guys|i trust you|trust you all|i trust all of you|i trust you lot':
        'You say so, up the rope. For a moment you go *up*.',
      'go faster|faster|speed up|hurry up|quicker|can we go faster':
        '“There are only the two speeds, darling,” says Sabine in your ear. “This is the one that you’d *like*.”',
      'sing|hum|sing theme|whistle|sing to calm down|hum tune':
        'You hum, to keep your teeth still. Down the rope, after a bar or two, comes the bass; and then, very faint, and a little wet, the *triangle*.',
      'jump|i jump|jump off|jump before they can think|leap off|just jump|jump before they can think about it':
        'You go over backwards, before anybody can have a last thought about it. The rope takes you with a grunt. It’s three grunts; and they all sound, you could swear, *pleased*.',
      'stop smiling|stop smiling it’s creepy|stop smiling you creeps|you’re creepy|don’t smile like that|creepy smiles':
        'They stop, all three at once. It’s a great deal worse. “Put it *back*, darlings,” says Sabine.',
      'look who isn’t holding tight|see who isn’t holding tight|look at who isn’t holding tight|who isn’t holding tight|not holding tight':
        'They are all of them white at the knuckles. It’s only that two of them are looking at the rope, and one of them is looking at *you*.',
      'just tell me now|tell me now whoever it is|whoever it is tell me|confess now|last chance to confess|tell me now i’m not angry':
        'There’s a breath in your ear; and then there’s another, and that’s somebody else’s; and then there’s the third. They had all been going to *say* something.',
      'lower shoes first|lower dominic’s shoes first|lower dominic’s shoes|test rope with shoes|send something down first|send shoes down':
        'They go down beautifully, side by side, like two people with a taxi waiting. “If those come back *wet*,” says Dominic in your ear, “I’m letting go on principle.”',
      'tie other end round them|tie other end round all three of them|tie rope round all three|tie them together|tie them to rope|tie them all on':
        'You do it with a bow. They look down at it, and at one another, and at the edge. “Well, that’s *settled*,” says Dominic. Sabine has moved his carnation, so that the rope will lie flat.',
      'swap places with dominic|swap with dominic|change places with dominic|make dominic go|swap places with dominic at last moment|swap places':
        'You have the rope off, and round him, before he has finished being charming about it. He has it off, and round *you*, before you’ve done the knot. “Eight minutes,” says Sabine.',
      'not ready|i’m not ready|not born ready|never ready|wait not ready':
        '“Then come as you *are*, darling,” says Sabine in your ear.',
      'haunting pip|i’m haunting pip|haunt pip|i’ll haunt you|i’ll come back and haunt you':
        '“You can have the top *bunk*,” says Pip in your ear. It comes so fast that he must have thought about it before.',
      'haunt all of you|haunting you|come back and haunt':
        '“You’d have to *queue*,” says Dominic’s voice, through his teeth.',
      'take sabine’s glove|glove between my teeth|glove in teeth':
        'You take her glove between your teeth. It tastes of smoke and violets. “I shall want that *back*, darling,” says Sabine, and turns her face into the rain.',
      'second knot|tie another knot|tie second knot|knot round chimney':
        'You put a second rope round the chimney. Nobody says a word. Then Pip comes over, and tests it for you, and it’s *his* chin that’s going.',
    },
    vault: {
      'you set us up|you set me up|you tricked me':
        '“I set *it* up, darling,” says Sabine in your ear. “You were only meant to be cross.”',
      'look under cushion|lift cushion|search cushion':
        'There’s a smaller cushion, with a toffee on it, in gold paper. She’d thought that you might be *hungry*.',
      'search vault|look round vault|look at floor|search room':
        'Four walls, and a cushion. In the dust by the door are some footprints, going out. They’re quite small. One lace has been *trailing*.',
      'bang door|kick door|push door|hit door|knock door|shoulder door|pound door|hammer door|hammer on door|thump door':
        'You hit it with your fist. It is like hitting *Tuesday*. But low down, on the other side, after a moment, something taps twice, very lightly, as one taps on a bedroom door that hasn’t got a lock.',
      'pick lock|crack lock|crack safe|use lockpick|open door from inside|unlock door|hack door|break out|try handle|turn handle|use handle':
        'You feel for the lock. There isn’t one. There is a smooth steel place, where somebody has thought about people like you, and been *thorough*. “It’s only a door, darling,” says Sabine. She does not sound as if it were.',
      'call pip|call dominic|radio dominic|dominic help|pip help|radio pip|ask dominic|ask pip|dominic are you there|dominic there|pip there|pip are you there|is anyone out there|anyone out there':
        'You say the name, into your collar. There is a little rush of air on the line, as when somebody has opened their mouth. Then there is only the *rain*, from two places.',
      'keep card|pocket card|kiss card|save card|put card in pocket|take card|take queen|kiss queen|kiss the queen':
        'You put the queen into your breast pocket. There’s something there. It is the joker. You had left him on the table, on Monday, forty floors and a river from here. You let them get to know each *other*.',
      'how could you|you tested me|you lied|i hate you|that’s cruel|you used me|i’m angry|so angry|furious|believe you tested me|can’t believe you tested me|tested me|messed up|that’s messed up|so messed up':
        '“Yes,” says Sabine in your ear. That is all. There is wind on the line, and a heel going up and down on a wet roof. “Go *on*,” says Sabine. “I’ve left room for it.”',
      'steal cushion|take cushion|pocket cushion|pocket little cushion|sit on cushion|keep cushion|steal velvet|take pillow':
        'You take the cushion. It is a matter of pride. One does not come down forty storeys on a rope, in *those* shoes, and go home with nothing.',
      'of course i came|i came for you|i’d always come|i’ll always come|i love you sabine|love you|i trust you|i’d do it again|you’re my family|course i came|my family':
        'You say it to the card, since it’s the one with a face. The line crackles. It is a very expensive line, from Geneva. It has never *crackled*.',
      'steal something else|open other boxes|check other boxes|steal gold|take money|take something|look in boxes|other diamonds|other drawers|check drawers|open drawers|look drawers':
        'There are eleven little drawers. You have nine of them open before you know it. They’ve cards in, too. *Not here, either. Put that back, darling. S.*',
      'hold breath|save air|breathe slowly|breathe|stay calm|deep breath|calm down|keep calm':
        'You breathe in for four, and out for four. “That’s it,” says Sabine. She’s doing it as well. You can hear that she is doing it, and that somebody near her is, and that one of you is a good deal too *fast*.',
      'sing|hum|sing song|whistle|tell joke':
        'It’s a wonderful room for it. You do four bars of the second act. Through nine inches of steel comes the ghost of a *trumpet*, and stops dead, like a hand over a mouth.',
      'write card|write back|leave note|write on card|leave card|write note|leave message':
        'You’ve the stub of a pencil. You turn the queen over, and put, under what she has put: *Wore the wrong shoes. Worth it.* You stand it up on the cushion, where the light’s best.',
      'sit down|lie down|wait|sleep|nap|rest|give up hope|just wait|sit floor|sit on floor':
        'You sit down on the floor, with your back to the steel. It is cold, all but one patch, at about the height of somebody’s *shoulders*. You put yours there.',
      'shout help|press alarm|set off alarm|call guards|yell help|call police|help|help me|shout help me':
        'You fill your lungs. “Darling,” says Sabine, “if you shout, they’ll *come*.” You hadn’t looked at it like that. You let it out again by the nose.',
      'i’m scared|i’m terrified|i’m frightened|claustrophobic|i’m panicking|don’t like small spaces|i’m claustrophobic|so scared':
        '“Tell me what you can *see*,” says Sabine in your ear. You tell her: a cushion, a card, a light with a wire round it. “I can see you doing it,” says Sabine. “You’ve got one hand on the wall.” You have.',
      'eat card|eat the card|tear card|rip card|swallow card':
        'You get one corner of the queen between your teeth. “It’s *varnished*, darling,” says Sabine in your ear. You take it out again. How she knew is a thing that you put by, for later.',
      'read card again|read card|look at card|read it again|look card closely':
        'You read it again, slowly. It has not got any longer. But you know that hand. She crosses her *t*s from the right when she’s lying; and there they are, all three of them, crossed from the *left*.',
      'put joker on cushion|joker on cushion|put my joker next to queen|stick my joker next to her queen|joker next to queen|leave my joker|put my joker down':
        'You lay him down next to her, on the velvet. They look like something that’s going to be in the *papers*. “What are you doing?” says Sabine in your ear. “It’s gone so quiet.”',
      'try combination|try combination backwards|guess combination|try code|enter code|try numbers':
        'There’s no dial on this side. You do it on the bare steel, with one finger, as one goes over an old telephone number. It does you good to find that you still *know* it.',
      'could have asked|you could have just asked us|you could have just asked|should have asked us|could have asked us|why not just ask us':
        '“I *did*, darling,” says Sabine in your ear. “I said, one of you’s going to sell us. And you all said *not me*, and passed the olives.”',
      'jam card in door|jam card in door crack|card in door crack|slide card in door|use card on lock|credit card trick':
        'You work the queen into the crack, edge first. She goes in up to the waist. Then something, on the other side, takes hold of her, and quite gently gives her *back*.',
      'knock politely|knock|knock gently|knock quietly|do secret knock|tap politely':
        'You do it as you would at home: two, and then one. Nothing. And then, a long way off, through all of that steel, somebody begins to say “*Come in*”, and doesn’t.',
      'weird date|is this date|if this is date it’s weird one|worst date ever|strange date':
        '“I’ve had *worse*,” says Sabine in your ear. “I’ve married worse. You’ve brought your own card.”',
      'let me wear this corset|let me wear corset|let me wear this|you let me wear this corset|made me wear this corset|this corset is killing me':
        '“It’s a very *good* corset,” says Sabine in your ear. “I had it let out, for breathing. I thought that you might be doing some of that.”',
      'cut alarm wire|look for alarm wire|look for alarm wire and cut it|find alarm wire|cut wire|cut alarm':
        'You find it, behind the skirting. It has been cut already. It’s been cut, and joined up again, and *dusted*. “I do like to leave a place nice,” says Sabine in your ear.',
      'use hairpin|hairpin|use hairpin on inside plate|hairpin on plate|pick it with hairpin|try hairpin':
        'It has found something. You turn it, by a hair; and somewhere in the wall a very small drawer comes open. It’s full of *hairpins*.',
      'since tuesday|you had it since tuesday|had it since tuesday|you’ve had it all week|you already had it':
        '“It’s in my *shoe*,” says Sabine. “It’s been in my shoe since Tuesday. I’ve been *limping*, and not one of you said.”',
      'check card for another message|look for another message|check card for message|hold card to light|secret message on card|check card':
        'You turn it over. You turn it over again. Under the *S* there is one more line, quite small, in pencil: *I’m so glad it’s you. I’m so sorry it’s you.*',
      'air vent|find way out|look ceiling|look for exit|climb vent|search room|another exit|check walls|secret exit|look for vent|vent|feel along wall|feel along wall for way out|feel along walls|way out|look for way out|is there vent':
        'There’s a grille up by the ceiling, about the size of a book. You could get your arm through it. You can think of somebody who could get all of himself through, and a sandwich after. You look at it for longer than you need to.',
      'shoe in vent|wedge shoe in vent|wedge vent|take off my shoes':
        'You get the heel into the grating. A little air comes in, and with it, from a very long way down, a lady, singing that she has lived for *art*.',
    },
    last: {
      'hug pip|hold pip|go to pip|hand on glass|touch glass|reach for pip|comfort pip|put hand on glass|palm glass|put palm glass|palm against glass|hand against glass|put my hand on glass':
        'You put your hand flat on the glass. After a moment he puts up his, on the other side. It is quite small, for what it’s *done*. He has got your watch on. It is the right time.',
      'it’s ok pip|don’t cry pip|it’s all right|it’s okay pip|shh pip|don’t cry|it’s ok|there there|alright kid|it’s alright kid|alright pip|it’s alright':
        '“Don’t,” says Pip. “Don’t be *nice*. I can’t see the switch.” He is wringing the cap out like a flannel.',
      'how could you|traitor|i hate you pip|shout at pip|you sold us|you betrayed us|i trusted you|scream at pip':
        '“I know,” says Pip. “I *know*. I said it in the bathroom. I did all your voices.” He wipes his eyes. “Yours was the worst. You just went and looked for my *coat*.”',
      'press switch|flip switch|open door|pip open door|hit switch|pip press it|open it pip|turn switch':
        'He looks down at his own hand, and at what’s under it, as if somebody had given him it to *hold*. “It’s only got the two ways,” says Pip.',
      'hug sabine|hold sabine|stand with sabine|comfort sabine|hold her hand|take her hand|put arm sabine|kiss sabine':
        'You go and stand by Sabine. She gives you her hand, the other one, the empty one. In six years you have never felt it do that. It is going like a *moth*.',
      'break glass|smash glass|kick glass|punch glass|shoot glass|hit glass':
        'You hit it with your shoulder, and your elbow, and the heel of your shoe. It’s four inches thick. He winces, each time, for *you*. He can see that it hurts.',
      'take blame|arrest me|i’ll take fall|i’ll go to prison|blame me|i’ll take blame|my idea|it was my idea|it was all my idea|all my idea':
        '“*No*,” says Sabine. “*No*,” says Pip. They have said it in the same breath, in the same way, on the same note. They look at each other, through the glass. He had it from *her*.',
      'block door|barricade|hold door|barricade door|push something door|stop police|lock door|shut door':
        'You get your back to the stair door. Boots; and, under the boots, a long way down, somebody’s beautiful shoes, coming up two at a time. You would know that *squeak* anywhere. It’s the left one.',
      'run|escape|run away|let’s run|leave|need to run|we need to run|need run|go home|let’s go home|let’s all go home|all go home':
        'There’s the far door. It is open; there’s a breath of paint and violins in it. Nobody moves. There are three of you, and not one of you can do it from a room that has the other *two* in.',
      'give tissue|blow nose|dry his face|wipe his face|give handkerchief|wipe his tears|wipe nose|wipe his nose|his nose':
        'You find a handkerchief. There’s no way of getting it to him. He pulls one out of his own sleeve, and stops. It has your *initials* on. “I was going to give it back,” says Pip.',
      'surrender|hands up|i surrender|talk to police|wait for police|put my hands up|put hands up':
        'You put down what you are holding. It is a playing card. “Is that *all?*” says Sabine, very low. “All that, and we came away with a *card?*” She is not laughing. She has got hold of your sleeve.',
      'cry|i’m crying|start crying|tears|this is so sad|so sad|heartbreaking|in bits|i’m in bits|sobbing':
        'You are all three of you at it. Nobody makes a sound. It comes of the work.',
      'wait|stay silent|be quiet|stand still':
        'You do not say anything. Pip looks at Sabine. Sabine looks at his collar. It’s turned in, on the one side, as it always is, and her fingers have begun to *move*.',
      'remember toothbrush|you have home|you have a home|he lives with you|you live with us|remember trieste|your toothbrush|we have your room':
        '“There’s a *toothbrush*,” you say. It is all that you can think of. “There’s two, now,” says Pip. “She got me a new one. It was *Monday*.” His hand has come up off the switch by about the width of a bristle.',
      'stand between them|stand between|get between them|step between them|get in middle':
        'You go and stand half-way, with your arms a little out. It’s the place from which one can see that they have both got their weight on the *left* foot.',
      'keep watch|keep my watch|you can keep it': '“I’ve *GOT* your watch,” says Pip. It comes out as a howl.',
      'come here both|both of you come here|come here pip':
        '“You *can’t*,” says Pip. “There’s *glass*.” He has taken a step, all the same; and so has Sabine, and has stopped, and looks down at what’s in her hand.',
      'give him diamond|give pip diamond|give him diamond and let him run|let him have diamond|let him have stone|offer him diamond':
        'It’s in a shoe, on the wrong side of four inches of glass. “I don’t want *that*,” says Pip. “Where’d I put it?”',
      'you were always in|always in|you were in|you were always in you idiot|you’ve always been in|you were always in dummy|you were in pip':
        '“*Where?*” says Pip. It isn’t rude. He really looks, past you, as one looks for a thing that one has been told is on the table.',
      'leave together|we leave together|leave together or not at all|all four of us|we all go together|all four|all four together':
        '“*Four?*” says Pip. He does it on his fingers, against the glass. He has never been quite sure, you see, if it was four with him, or four besides.',
      'blow him kiss|blow pip kiss|blow kiss|blow kiss at pip':
        'It gets as far as the glass. He puts up his hand, on the other side, to where it must have *landed*.',
      'throw joker|throw joker at glass|throw my joker against glass|hold up joker|show pip joker|joker against glass':
        'It slides down the glass, smiling, and stops at about the height of his chin. “I had the *two*,” says Pip. “There isn’t anything under the two.”',
      'have mine|have mine it’s hardly been used|hardly been used|mine’s hardly been used|you can use mine':
        '“Your *what?*” says Pip. He has gone quite still. He knows what. He would only like to hear somebody say it.',
      'put it down before you drop it|sabine put it down|put it down sabine|put it down before you drop it on your shoes|careful with that':
        '“I don’t know where they *go*, darling,” says Sabine. She’s looking round for a table. “I’ve only ever taken them off other people.”',
      'bad haggling|bad deal|five years for name|five years for her and name for you|terrible deal|you could have got more':
        '“I *know*,” says Pip. “Dom’d have got me a middle one.”',
      'write pip on card|write his name on card|write name on card|write pip on card and push it under door|push card under door|slide card under glass':
        'There’s a gap, of about one card. He picks it up, and reads it. “That’s *me*,” says Pip. He looks on the back, for the rest.',
      'blame dog|blame butcher’s dog|blame butchers dog|it was dog|say it was dog':
        '“It wasn’t the *dog*,” says Pip. He laughs. It’s on time, for once. It has got a good deal of nose in it.',
      'soup i saved|saved you soup|soup for pip|there’s soup at home':
        '“Was it the one with the little *stars*?” says Pip. He has to put his sleeve across his face.',
      'feelings on roof|do this on roof|can we do this later|do feelings later':
        '“It’s *raining* on the roof,” says Sabine. She’s looking at his ears. He’s got no cap on.',
      'write pip on queen|put his name on card|write our address':
        'You write *PIP* on the back of the queen, and hold it to the glass. His lips move. “You’ve got a *good* P,” says Pip.',
      'look at him sabine|sabine look at him|forgive this one|he’s got his cap off':
        'Sabine looks. She cut that hair herself, on Sunday. There’s a bit over the left ear that she *missed*.',
    },
  },
};
