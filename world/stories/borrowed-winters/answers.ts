/*
 * Holds the written replies for one story as plain data, with no logic of its own. Each entry
 * pairs a key, made of several phrasings of a question joined by '|', with the single reply they
 * share. The entries sit in three groups: those for the tale at large, those tied to a particular
 * scene, and those put to a particular character. The grouping lets one question have different
 * replies: 'are you hungry' brings soup from Caelan under cast, but a pie in the sack from Sorrel.
 */
import type { StoryAnswers } from '../../story';

/**
 * The names under scenes and cast are lookup keys, so they must stay in step with the story's
 * scene names and role keys; 'opening' and 'last' are fixed, for the opening and for a scene
 * without a name. Phrasings are kept in lower case, without articles or question marks and with
 * curly apostrophes, as in 'what if i tear dress', and new ones should follow suit. A '|' inside a
 * phrasing would read as a separator: 'what are you king of|king of what' is two phrasings.
 * Replies carry their speaker in the prose, and asterisks mark the stressed word.
 */
export const borrowedWintersAnswers: StoryAnswers = {
  tale: {
    'what happens to brides|what happened to brides|what happens to bride|what becomes of brides':
      '“They go home,” says Caelan, “one year lighter. They can never quite say which *pocket* it was in.”',
    'why does he need brides|why do you need brides|why does he need year|why do you need year|why do you need their years|why years':
      '“It takes something warm to hold a winter back,” says Caelan. “I’d used up all of mine by the first *March*.”',
    'can’t take it off|you can’t take it off|can’t you take it off|does it come off|why can’t you take it off':
      '“I’ve tried *butter*,” says Caelan.',
    'why haven’t you called guards|why not call guards|why no guards|why not arrest me|why let me in|why don’t you stop me':
      '“They’d come,” says Caelan. “They’d bow, and you’d be taken away; and then it would be *Wednesday* again.”',
    'what makes you so tired|why so tired|why are you tired|what makes you tired|why king tired|when did you last sleep|when last sleep|when slept':
      '“I hold it up,” says Caelan: “all of it, from the sea to the hills. I did shut my eyes once, for a minute. They had snow in *June*.”',
    'how many tried|how many thieves|who tried before|where are other thieves|who robbed you before|how many tried to rob you':
      '“Thirty-one,” says Caelan. “They all went home, with a spoon and a cold. One of them still *writes*.”',
    'do you dance with thieves|do you dance with all thieves|do you dance with everyone|do you always dance|do you dance with all your thieves':
      '“The others went out by the window,” says Caelan, “before the band had sat down. You’re the first who used the *door*.”',
    'what in it for you|what do you get': '“Company,” says Caelan. “For about a *waltz*.”',
    'what are you king of|king of what': '“Everything that has *stopped*,” says Caelan.',
    'why hall made of ice|why ice|who built hall':
      '“It was quicker than stone,” says Caelan, “and one hears people *coming*.”',
    'what if i tear dress|what if it tears|what happens if dress tears':
      '“*Faint*,” mutters Sorrel, through the pins. “I told you. To the *left*.”',
    'who is watching|why everybody stare|why are they staring|who are courtiers':
      '“They’ve all given something up,” says Caelan. “It makes people such *good* listeners.”',
    'who made dress|whose dress|why pins|who pinned dress':
      '“It was a *tablecloth*,” mutters Sorrel. “Stand up straight, and it’s a duchess.”',
    'do you know i am thief|do you know why i am here|know i want to steal it':
      '“You came in by the front door,” says Caelan, “in somebody else’s shoes. It was a *sweet* touch.”',
    'always winter|does it ever get warm|is there summer':
      '“There was a Tuesday,” says Caelan. “People still speak of it.”',
    'why would anyone want crown|why steal crown|what is crown worth|what does crown do':
      '“It makes the winter do as it’s told,” says Caelan. “Nobody’s ever wanted it in *July*.”',
    'whose shoes|whose little shoes|why little shoes|what shoes behind tapestry':
      '“You’ve found the *shoes*,” says Caelan. He has the look of somebody who has been walked in on, and is not altogether sorry.',
    'can i touch crown|can i see crown|can i hold crown':
      '“People do,” says Caelan, quite kindly. “Mind your fingers. It keeps the *prints*.”',
    'do i have to marry|do i have to say yes|am i bride':
      '“You’ve only to say no,” says Caelan. “They do. I have a very warm *coat* for it.”',
    'are those people ok|are they frozen|why are they blue|are people ok':
      '“It’s the *fashion*,” says the nearest courtier, through blue lips.',
    'can i dance|do i have to dance|how do i dance':
      '“He goes forwards, you go backwards,” says Sorrel. “It’s like being *arrested*.”',
    'are we caught|does he know|does he know we are thieves':
      '“He had the sledge *mended*,” hisses Sorrel. “I don’t know what that IS.”',
    'are you unhappy|are you sad|is he sad': '“I’m *used* to it,” says Caelan. “People do take the one for the other.”',
    'why young|why is he so young|how young':
      '“I’ve been twenty-six for some time,” says Caelan. “One gets rather *good* at it.”',
    'does crown come off|take crown off|does he take off crown|can crown come off|why wear crown':
      '“It doesn’t come off,” says Caelan. “I don’t say that to discourage you. I’d be greatly obliged.”',
    'why is it so cold|why winter|why always winter':
      '“I’m holding it,” says Caelan. “Four hundred of them. One daren’t put one *down*.”',
    'how does king know my name|how do you know my name|who told you my name':
      '“You sang it, on the kitchen roof,” says Caelan. “There was a rhyme.”',
    'why did we come|what are we stealing|what is plan|why steal crown':
      '“In, curtsey, crown, out,” says Sorrel. “There was no *waltz* in the plan.”',
    'how much is crown worth|how much crown worth|who is paying us|who hired us|who wants crown|who sent us|what do we get paid|how much do we get|how much paid for crown|what do we get paid for crown':
      '“Eleven thousand,” says Sorrel. “There’s a man in a coat. He said that it was for a *museum*. He’d very cold hands.”',
    'how many brides|how many wives|who last bride':
      '“Four hundred and eleven,” says Caelan. “They’re all quite well. They only couldn’t say, afterwards, what they’d done with a *Tuesday*.”',
    'how old king|how old is he':
      '“He’s been twenty-six for four hundred years,” says Sorrel. “I’d *settle* for that.”',
    'what does he do with years|what happens to year|what do you do with years':
      '“I live on them,” says Caelan. “I’ve lived on a great deal of *rain*.”',
    'who is ysolt|who is that lady|who is regent':
      '“She sees to things,” says Sorrel. “She’s seen to *nine* of my pockets.”',
    'how many guards|how many guards here': '“Nine,” says Sorrel. “Eight and a *snore*.”',
    'what is this place|where are we|whose palace':
      '“It hasn’t a name,” says Caelan. “People say *up there*, and close the shutters.”',
    'who made crown|where crown from|why did you take crown':
      '“I asked for the winter to stop,” says Caelan. “I was very *young*. I ought to have said where I’d like it put.”',
    'is dress ok|how do i look|what am i wearing':
      '“It was a curtain,” says Sorrel. “It’s still *mostly* a curtain. Don’t stand near a window.”',
    'who says i’m here for crown|who said i want crown|what makes you think i want crown|how do you know i want crown|who told you about crown':
      '“You’ve looked at it nine times,” says Caelan, “and at me once. I was hoping to *draw*.”',
    'how many thieves|how many people tried to rob you|how many people robbed you|how many thieves danced|how many thieves have you danced with|how many people tried to steal':
      '“Nineteen,” says Caelan. “Eleven slipped, six signed, and one proposed. The last took a *spoon*.”',
    'what happened to last thief|what happened to last person who tried|what happened to others who tried|has anyone tried to steal it|did anyone try before|what happened to last one who tried':
      '“He keeps *bees*,” says Caelan. “He sends a pot of it, every autumn. I have it put where I can see the light through it.”',
    'who made doors|who made doors out of ice|who carved doors|who built ice doors|who made door':
      '“A carpenter,” says Caelan. “He did ask what there was to *work* with.”',
    'why does he look tired|why does he look so tired|why is he tired|why is king tired':
      '“*You* try it,” mutters Sorrel. “Four hundred years, and getting up every time that somebody comes *in*.”',
    'is he tired of being king|tired of being young or tired of being king|do you like being king|is it nice being king|is it fun being king':
      '“Of the *stairs*,” says Caelan. “They do tell one about the loneliness. Nobody says a word about the stairs.”',
    'does he know about sorrel|does he know about you too|does king know about sorrel|does he know about my partner':
      '“He’s left me a *ladder*,” hisses Sorrel. “With a rug at the top.”',
    'do you rob easily|are you easy to rob|do i have to get you drunk first|how hard is it to rob you|is it easy to rob you':
      '“I’m told that I stick a little,” says Caelan. “Like a drawer. One lifts, and *swears*.”',
    'why don’t you call guards|why not call guards|why don’t you arrest me|why not stop me|why let me rob you|why aren’t you stopping me':
      '“They’d *come*,” says Caelan. “It takes them an hour; and then they want to be thanked.”',
    'what happens if crown comes off|what happens if it comes off|what if crown comes off|what would happen if i pull it off|what happens without crown':
      '“My ears would be cold,” says Caelan. “After that I’m afraid that it’s mostly *valleys*.”',
    'will people melt|are people going to melt|will courtiers melt|do they melt':
      '“One has been told to expect some *colour*,” says the nearest courtier. “It sounded painful.”',
    'could have stolen it already|could have robbed you already|could have taken crown already':
      '“You had your hand on the *lid*,” says Caelan, “as it were, for a minute and a half. I held my head quite still.”',
    'only if i lead|i lead dance':
      '“Nobody ever *has*,” says Caelan. He looks down at his feet, to see what they think of it.',
    'who stole clock|who took clock|where did clock go': '“I did,” says Sorrel. “It was *ticking* at me.”',
    'where is crown|where is his crown':
      'It’s on his head, where you were told that it would be. Nobody had told you that it had *roots*.',
    'what am i supposed to do|what should i do|what do i do now':
      '“Dance with him,” mutters Sorrel, “and get your hand to the back of that crown. I’ll see to the *spoons*.”',
    'what does king get out of it|what do you get out of it|why do you take winters':
      '“A year in which I needn’t be cold by myself,” says Caelan. “It’s not much. One gets to depend on it.”',
    'is he bad|is king evil|is he evil': '“I’ve robbed evil,” says Sorrel. “It has better *locks*.”',
    'what happens when music stops|what happens after dance|what happens when dance ends':
      '“Supper,” says Caelan. “Then everybody goes to bed, and I stay up. Somebody has to hold the *roof*.”',
    'are there guards|how many guards':
      '“Nine,” says Caelan. “I’m told that they’re very fierce. I’ve never liked to *ask* them.”',
    'why did they send me|why was i sent|who sent me':
      '“Three valleys put their names in a hat,” says Sorrel. “You were the one who *stole* the hat.”',
    'how long has it been winter|how long has winter lasted':
      '“Here? Four hundred years,” says Caelan. “Outside it’s only *Thursday*.”',
    'who made bargain|who made deal|who did you make bargain with':
      '“I did,” says Caelan. “There was a bad winter, and I was twenty-six, and I said that I’d *hold* it for a bit.”',
    'what is wrong with courtiers|what is wrong with them|why are they like that':
      '“They’ve been at the same party since the wolves,” says Caelan. “They’d like to go home. They’ve forgotten that it’s *allowed*.”',
    'who rules when you sleep|who rules court|who runs court':
      '“Lady Ysolt,” says Caelan. “She does it when I’m awake as well. She’s very *thorough*.”',
    'is sorrel safe|will sorrel be all right':
      '“She has four of my spoons up one sleeve,” says Caelan. “I’d worry about the *guards*.”',
    'can i trust lady ysolt|is lady ysolt good|can we trust her':
      '“To the letter,” says Caelan. “I’d read the letter *twice*.”',
  },
  scenes: {
    opening: {
      'what happens if we get caught|what happens if they catch us|what if we get caught|what happens if i’m caught':
        '“You *have* been,” says the Winter King. “It’s generally followed by supper.”',
      'what happens if i dance|what happens if we dance|what if i dance|what if i dance with him':
        '“Your feet get cold,” says the Winter King, “and I’m happy for about four *minutes*.”',
    },
    dance: {
      'why is there no join|why no join|why has crown no join|why is it part of him':
        '“I only put it on for the one winter,” says Caelan. “It’s like a ring. One’s *head* swells.”',
      'what happens if i pull|what if i pull|what happens if i pull it|what happens if i pull crown':
        '“The candles go down,” says Caelan, “and then I do. Four people have tried it. They were all so *sorry*.”',
      'what happens if he takes it off|what happens if you take it off|what happens without crown|what if you take it off':
        '“Everything that I’ve been holding up comes down,” says Caelan, “on everybody that I’ve been holding it *off*.”',
      'what happens if he touches me|what happens if you touch me|what if you touch me':
        '“You’d remember me in that shoulder,” says Caelan, “every time that it was going to *rain*.”',
      'where are guards|where are nine guards':
        '“Eight at the doors,” says Caelan, “and one asleep, beneath where the clock *was*.”',
      'what would you do without crown|what if crown was gone|what if crown gone tomorrow|what would you do if crown gone|what if you lost crown':
        '“Sneeze, I believe,” says Caelan. “I’ve been *saving* one.”',
      'who put crown on you|who put it on you|who crowned you|did you say yes|did you agree to crown|who gave you crown':
        '“I did,” says Caelan. “There was a bad winter, and a great many people crying. I said yes before I’d asked how *long*.”',
      'how do you get it off at night|how take it off at night|do you sleep in crown|how sleep with crown|does crown come off at night':
        '“I don’t,” says Caelan. “I’ve gone through a great many *pillows*.”',
      'is guard single|is guard married|is sleeping guard single|why nobody wakes guard|why does nobody wake him|why nobody wake him':
        '“Married,” says Caelan, “with a daughter of six weeks, and a *tooth* on the way. Nobody in this palace would dream of waking him.”',
      'need to know time|does anyone need clock|does anybody need to know time|why have clock|what use is clock':
        '“It’s so that they can be *late*,” says Caelan. “One must leave people something.”',
      'has robbery gone well|has any robbery gone well|has robbery ever gone well|did anyone ever rob you':
        '“There was a man who got as far as the gate with a *footstool*,” says Caelan. “We all came out to cheer.”',
      'was that your foot|is that your foot|was that your toe':
        '“It was,” says Caelan. “I had quite lost *touch* with it.”',
      'what will you do to my friend|will you arrest her|will guards catch her':
        '“I’ve asked them not to hear the *spoons*,” says Caelan.',
      'what song|what is music|what waltz': '“It has no name,” says Caelan. “Everybody who knew it has *stopped*.”',
      'what is your friend stealing|what did my friend steal|what did she steal':
        '“The clock,” says Caelan. “It’s eleven minutes slow. I’d be *glad* to see it go.”',
      'why don’t you touch me|why not touch me|why hand above my back':
        '“You’d notice,” says Caelan. “For about a *week*.”',
      'does it hurt|does crown hurt|does that hurt': '“It used to,” says Caelan. “I was sorry when it stopped.”',
      'why do you look tired|why so tired|are you tired':
        '“I’ve been up since the year of the wolves,” says Caelan. “One gets a second wind, in the third century.”',
      'how steal clock with guards|how do you steal clock|how did she steal clock|how did your friend steal clock|how does anyone steal clock':
        '“She left a *cheese* in its place,” says Caelan. “Two people have asked it the time.”',
      'can you feel my hand|can he feel my hand|can you feel that|do you feel that|can he feel that':
        '“*Yes*,” says Caelan. “It’s the first warm thing that there has been up there since the pigeon.”',
      'what happens if you touch me|what happens if you put your hand on my back|would you hurt me if you touched me':
        '“You’d lose a little,” says Caelan. “A *birthday*, I should think. I’d give it back; but they’re never the same shape.”',
    },
    paper: {
      'what am i signing|what is this paper|what does paper say|what is paper|what does it say':
        '“One year of your life, dear,” says Lady Ysolt. “His Majesty keeps warm with it. You say which, and then you’ve never *had* it.”',
      'what happens if i don’t sign|what if i don’t sign|what happens if i refuse|what if i refuse|what happens if i sign|what if i sign':
        '“If you do, some morning you’ll look for a summer, and there’ll only be the *shelf*,” says Lady Ysolt. “If you don’t, I go on standing here.” She is standing in front of the door.',
      'what happened to her|what happened to last girl|what happened to girl|what happened to last one':
        '“She *ran*,” says Lady Ysolt. “She’s perfectly well. She’ll have all her years, and nobody to thank her for them.”',
      'what does ysolt get|what do you get out of it|what’s in it for you|what do you get|what does ysolt get out of it':
        '“I keep the *keys*,” says Lady Ysolt. “There’s no regent in June.”',
      'who were extra eleven|who are extra eleven|why 411|why eleven more|what about other eleven|why more names than years':
        '“*Guests*,” says Lady Ysolt. “There have been hard winters. One doesn’t like to run out at the end of February.”',
      'do they choose which year|who chooses year|can i choose which year|which year does he take|do i choose year|do you get to choose year':
        '“You choose,” says Lady Ysolt. “He’s *particular* about it. I’d have taken the summers.”',
      'does bride remember year|do brides remember|will i remember year|do they remember year afterwards|do you forget year':
        '“No,” says Lady Ysolt. “There is a place where it was. People put *furniture* in front of it.”',
      'have you given year|have you ever given him year|did you give year|did you sign|is your name on it|where is your name':
        '“Somebody has to hold the *pen*,” says Lady Ysolt. She has moved her thumb, so that it lies over the top of the list.',
      'what is year used for|what do you use year for|what year used for|what happens to year':
        '“He puts it between himself and the cold,” says Lady Ysolt, “like a newspaper in a shoe. By the thaw it has worn *through*.”',
      'why so cold|why paper cold|why does it smoke': '“It’s a *legal* document,” says Lady Ysolt.',
      'can i say no|what if i don’t sign|do i have to sign':
        '“Of course,” says Lady Ysolt. She goes on standing in front of the door.',
      'what year should i give|which year|can i choose year':
        '“People like to give the one with the *wedding* in it,” says Lady Ysolt. “You’d be surprised.”',
      'why ink wet|why wet|why still wet':
        '“It’s only *just* crossed out, dear,” says Lady Ysolt. “She got as far as the gate.”',
      'who is last one|who last|whose name is last|who crossed out':
        '“A girl who changed her *mind*,” says Lady Ysolt. “One does so hate waste. I’ve kept her place *damp*.”',
      'can i read it|can i read first': '“Of course, child,” says Lady Ysolt. The ink moves up to make room for you.',
      'what happened to them|where are they now':
        '“They went home,” says Lady Ysolt. “They were all so *well*. They could never say what was missing.”',
      'who on list|whose names|who signed':
        '“Girls, chiefly,” says Lady Ysolt. “And one *baker*. He’d had a very bad year.”',
      'whose name|whose name is wet|who crossed out|what name crossed out':
        '“She asked for it back,” says Lady Ysolt. “It was a Tuesday. She’d remembered that there had been a *kitten* in it.”',
      'what happens if i sign|what if i sign':
        '“Nothing whatever,” says Lady Ysolt. “One morning you’ll look for a summer, and there’ll only be the *shelf*.”',
      'does he know you do this|does he know you do this for him|does king know about paper|does caelan know|did he ask for this':
        '“He knows that it gets *done*,” says Lady Ysolt. “He has never asked me how. It’s what I like about him.”',
      'did anyone say no|did nobody say no|not one said no|has anyone refused|did anyone refuse':
        '“Nearly all of them,” says Lady Ysolt. “I stand here until they’re *tired*.”',
      'can i get year back|do they get year back|do they ever get it back|do i get it back|is it refundable|can i have refund':
        '“There’s a *form*,” says Lady Ysolt. “It takes a year.”',
      'is last bride alive|is last bride still alive|did last one die|did she just die|is she dead|what happened to last bride':
        '“Heavens, no,” says Lady Ysolt. “I mean, yes. She has a little shop. She’s always *looking* for something in it.”',
      'are they alive|are any of these women still around|are any still around|can i talk to one of them|can i ask one of them':
        '“They send cards,” says Lady Ysolt. “They’re all so *happy*. They only wonder whether I’ve seen a page.”',
      'do i get leap day|can i pick leap year|do i get to pick one with leap day|does leap year count':
        '“Oh, *do*,” says Lady Ysolt. “He puts the odd days by. I believe that he’s saving up for a weekend.”',
      'does bride get dinner|is there dinner|do i get fed|is there wedding cake|do i get cake':
        '“There’s a *cake*,” says Lady Ysolt. “It’s the same one. People admire it.”',
      'does it count as marriage|are we married if i sign|is this marriage|am i married|does it count if nobody asked':
        '“It counts as *weather*,” says Lady Ysolt. “He’s most correct. There’ll be a frost on your birthday.”',
      'who was first bride|which year did first bride give|who is first on list|what is first name|who signed first':
        '“One can’t quite make it *out*,” says Lady Ysolt. Her fan has come down over the top of the page.',
      'why are you in such hurry|why in hurry|what is hurry':
        '“The thaw bell,” says Lady Ysolt. “It’s due in eleven weeks. I like to have things *signed*.”',
    },
    sorrel: {
      'what happens if we leave without it|what if we leave without it|what happens if we go without crown|what if we leave without crown':
        '“The man in the coat comes to *see* us,” says Sorrel, “and we’re eating soup with four hundred pounds’ worth of spoon.”',
      'what do we need money for|why do we need money|what is money for|what’s money for':
        '“Your roof,” says Sorrel. “My teeth. And never going up anybody’s *drain* again, as long as I live.”',
      'do you trust king|do you trust him|can we trust him|can we trust king':
        '“He told us where the guards were,” says Sorrel. “Nobody honest does that. Nobody *crooked* does it, either. I hate it.”',
      'what would you do|what would you do if it was you|what if it was you|what would sorrel do':
        '“I’d take the crown,” says Sorrel. She moves a spoon from one hand to the other. “And I’d not sleep. And I’d tell you that it was the *cheese*.”',
      'why call my name so loud|why so loud|why did you say my name|why shout my name':
        '“He’s had you *announced*,” says Sorrel. “There’s a card with your name on, next to the soup.”',
      'did someone let you|how did you get past guards|how get past guards|who let you past|how past nine guards':
        '“One of them held the *door*,” says Sorrel. She has plainly been trying not to think about it. “He said, *Mind the step*.”',
      'is clock going|is clock working|what time does clock say|what time is it on clock|does clock work':
        'It is going, and it says ten to four. It has said so, by the look of the dust, since before your gran was born. “It’s very nearly *tea*,” says Sorrel.',
      'ever forget job|did you ever forget job|ever meet someone and forget job|have you been in love|did you ever like mark':
        '“Once,” says Sorrel. “He’d a bakery. I went back, and *paid*.”',
      'do you like him|do you fancy him|are you in love': '“*You’re* the one with a *face* on,” says Sorrel.',
      'where clock|is clock heavy|what time is it': 'The sack strikes eleven. Sorrel sits on it.',
      'are we in trouble|in trouble': '“I’ve got a *harp* in a *sack*,” says Sorrel. “What do you think?”',
      'did anyone see|did anybody see you|did guards notice you|did any guards see you|did any of guards notice':
        '“A footman,” says Sorrel. “I bowed. He’s still *bowing*.”',
      'how much worth|what is it worth|how much is lot worth':
        '“Forty crowns for the clock,” says Sorrel. “The spoons are *sentimental*.”',
      'where exit|how get out|where way out': '“Kitchens,” says Sorrel. “Behind the swans. Don’t look at the *swans*.”',
      'how did you steal clock|how did you get clock|where did you get harp':
        '“I said *excuse me*,” says Sorrel. “Nobody’s ever said it to them. They all *moved*.”',
      'why smiling|why am i smiling': '“You’re doing it *now*,” says Sorrel.',
      'what do you want harp for|why did you steal harp|what is harp for|can you play harp':
        '“It was the only thing in the room that wasn’t *looking* at me,” says Sorrel.',
      'why small harp and not big one|why not big harp|why not steal big one|why did you steal small harp|why did you steal small harp and not big one|why take small harp':
        '“The big one’s got a *harpist* on it,” says Sorrel.',
      'is he lonely|do you think he’s lonely|do you think king is lonely|is king lonely':
        '“He asked me how I *was*,” says Sorrel. “I was halfway up his curtains.”',
      'is there spoon older than him|how old are spoons|are spoons old|how old is that spoon|is there spoon in there':
        '“There’s one with *teeth* marks,” says Sorrel. “Milk teeth.” She has put it in a different pocket from the rest.',
      'are you in love sorrel|have you ever been in love sorrel|ever been in love sorrel|have you ever been in love sorrel or just in prison|have you been in prison sorrel':
        '“*Twice*,” says Sorrel. “I got nine months.” She thinks about it. “The second one brought *cake*.”',
    },
    shoes: {
      'did you love them|did you love any of them|you loved them': '“All of them,” says Caelan. “In *February*.”',
      'are they dead|did they die|are brides dead|are they all dead':
        '“Most of them,” says Caelan. “Of being *old*. I had cards from some of them.”',
      'what does label say|what do labels say|what’s on label|what is on label':
        '*Maud Ferrier*, it says. *The year it rained.* The ink has been gone over, each time that it faded, always by the same *hand*.',
      'where do years go|where does year go|what do you do with years|where did years go':
        'He puts up both his hands, flat, above his head, like somebody under a low ceiling. “*There*,” says Caelan. “There’s a good deal leaning on it.”',
      'what holds back winter|who holds back winter|what keeps winter back|how do you hold winter back':
        '“I do,” says Caelan. He puts a small boot straight. “*They* do.”',
      'did they walk home barefoot|did they go barefoot|how did they walk home without shoes|did they go home barefoot|who walked home barefoot':
        '“In *boots*,” says Caelan, quite shocked. “Fur ones. I have them made. One can’t take a year off somebody, and then their *feet*.”',
      'what was your worst year|what was his worst year|what your worst year|which was your worst year':
        '“The first,” says Caelan. “I thought that there would be a *second* king.”',
      'how old was she|how old was smallest|whose smallest shoes|how old was youngest|who wore smallest':
        '“Seventeen,” says Caelan. “She’d very small feet. She gave me the year of a *spelling* prize, and wouldn’t be told.”',
      'did nobody give good year|did anyone give good year|did nobody ever give you good one|who gave good year|any good years':
        '“One,” says Caelan. “A Mrs Pell. There was a whole *August* in it.” He shuts his hand, as if it might still be there. “I went to look at it far too often.”',
      'did she come back|did maud come back|did they come back to see you|did anyone visit|does anyone come back':
        '“She got as far as the gate,” says Caelan, “and couldn’t think why she’d come. I sent her down some *soup*.”',
      'why names|why say names|why read names': '“If I stop, they’re only *shoes*,” says Caelan.',
      'who anneke|who maud|who were they':
        '“Anneke whistled,” says Caelan. “Maud cheated at cards. I’ve *got* it all. It’s only that nobody ever asks.”',
      'what happens to them after|where do they go after':
        '“They marry,” says Caelan. “They have a great many children, and they’re always a little *early*. They’ve a year less to be late in.”',
      'how many are there|how many shoes|how many girls|how many pairs|how many pairs are there':
        '“Four hundred and eleven,” says Caelan. “And one odd one. She’d the other *in her hand*.”',
      'whose shoes|who are they|whose names':
        '“They left in such a hurry to be warm,” says Caelan. “I’ve kept them *dry*.”',
      'do you sleep|why aren’t you asleep|why awake':
        '“I did try it,” says Caelan. “In about 1640. I *missed* something.”',
      'which year|what would you like|which year do you want':
        '“One with a dog in it,” says Caelan, before he has thought.',
      'what if nobody gives you year|what if no one gives you year|what if nobody signs|what if no one gives|what happens if nobody gives you year':
        '“Then I let go,” says Caelan, “and it comes down, on everybody’s washing. I did say that I’d *rather* not.”',
      'why did they leave shoes|why did they leave their shoes behind|why leave shoes|why didn’t they take their shoes':
        '“I’d given them *boots*,” says Caelan. “It’s a long way down. They did all say thank you.”',
      'do you do this every night|every night|do you always do this|at four every night|do you say them every night':
        '“*Twice*, at Christmas,” says Caelan. “They seem to expect it.”',
      'what is it like living someone else’s year|what’s it like living somebody else’s broken arm|what does broken arm feel like|how does it feel to live their year|what is it like living broken arm|what like living somebody broken arm|what is it like broken arm':
        '“One keeps reaching for things,” says Caelan, “with the *other* hand.”',
      'did any of them love you|did they love you|did anyone love you back|did any of them like you':
        '“One of them stayed for *breakfast*,” says Caelan. He straightens a pump that was straight already.',
      'what did maud get out of it|what did maud get|did maud trick you|did they trick you|did they cheat you':
        '“She had the *sun*, the year after,” says Caelan. “I could see it from here. It looked so well on her.”',
      'who is tilda|who was tilda|tell me about tilda|what about tilda|what did tilda do|tilda who':
        '“Tilda Marsh,” says Caelan. “The year that she very *nearly*.” That is all that it says on the label.',
      'can you remember years|do you remember years|can he remember years himself|do you live their years|do you get their memories':
        '“I know the way to nine *schools*,” says Caelan. “I could never find out what they did with one inside.”',
      'did you give one back|did you ever give one back|have you given year back|did anyone get year back':
        '“I sent the *kitten*,” says Caelan. “She was very nice about it. It wasn’t the same kitten.”',
      'whose smallest shoe|which pair is smallest|whose small boot|who had smallest shoes|why is one boot so small':
        '“She *said* that she was eighteen,” says Caelan. “I gave her some soup, and her year back, and a ride home. She would leave the boot.”',
      'do they remember anything|do brides remember|do they remember you':
        '“Not me,” says Caelan. “They remember that it once snowed, and that somebody was kind about it.”',
      'can spell be broken|can curse be broken|how do we break spell':
        '“I gave my word,” says Caelan. “Nobody cast anything. It’d be so much easier to get *off*.”',
      'which one did you love|did you love any of them|who did you love most': '“Whichever I’m saying,” says Caelan.',
    },
    thaw: {
      'will he die|will you die|will king die|is he dying|are you dying':
        '“Oh, I do hope so,” says Caelan. “*Eventually*.”',
      'why is bell ringing|what is thaw bell|who rang bell|why does bell ring|who is ringing bell':
        '“Nobody rings it,” says Caelan. “It’s hung under the gutter. It goes when the first *drop* falls.”',
      'are you doing this|are you doing it|is he doing this|is king doing this|is it you':
        '“I believe that I’m *leaking*,” says Caelan. He looks at his cuffs with the greatest interest.',
      'because of me|is it because of me|is it my fault|did i do this|did i cause this':
        '“You came in and sat down on the *floor*,” says Caelan. “Nobody had ever thought of it.”',
      'what happens to king|what happens to you in spring|what happens to him in spring|what happens to king if spring comes':
        '“I should get to be *twenty-seven*,” says Caelan. He says it very low, in case anybody should stop it.',
      'what happens to court|what happens to court in spring|what happens to courtiers':
        '“They’d be *warm*,” says Caelan. “I don’t think that they remember they’re not.”',
      'is he in love with me|are you in love with me|do you love me|does he love me|in love with me':
        '“There’s a primrose in the *hall*,” says Caelan. “I don’t know how one could put it more plainly.”',
      'who rings thaw bell|who rings bell|who rang bell|does bell ring itself|person or ice ring bell':
        '“The *roof* does,” says Sorrel. “It drips on it. There’s a man with a rope as well, but he’s only ever had to hold it.”',
      'treason against who|who is treason against|treason against whom|what treason|who did treason':
        '“Against the *season*,” says Lady Ysolt. She looks at the king, to be agreed with. He is looking at his own hand, and at the water on it.',
      'has this happened before|did this ever happen before|has it ever come early|did spring come early before|has this ever happened':
        '“Never,” says Lady Ysolt. Behind her a very old duke has put up his hand. “There was a *crocus*,” he says. “We ate it, so as not to have to mention it.”',
      'what happens when it melts|what happens to you when it melts|what happens when ice melts|will you melt|do you melt':
        '“I’ve no idea,” says Caelan. “I may merely be *damp*.” He has not stopped looking at you.',
      'was it because of last night|was it because of shoes|did you do this or did i|did i do this|who did this|is this my fault|was it last night':
        '“I slept,” says Caelan, under his breath. “After the shoes. For a whole *hour*. I didn’t know that it would show.”',
      'can you be happy and winter king|can you be happy|can king be happy|can winter king be happy|are you happy':
        '“It appears *not*,” says Caelan. Another bit of ceiling comes down. He tries to look sorry for it.',
      'are lips still blue|are they still blue|are their lips blue':
        'The nearest courtier’s are a sort of *mauve*. She has got out a small glass, to look at them in, and it is she who has misted it.',
      'why are you looking at me|why looking at me like that|why do you look at me':
        '“I’m checking,” says Caelan. “It gets *warmer*.”',
      'what is primrose|where flower come from|whose flower':
        'It has come up between two flagstones. One of them has your heel mark on it.',
      'what will they do to you|what happens to you':
        '“They’ll be very respectful,” says Caelan. “It’ll take all day.”',
      'did i do that|was it me|is it my fault': 'Everybody looks at your shoes. There is grass on one of them.',
      'why eleven weeks early|why so early|why early|was it dance|was it kiss|what caused it|what made it thaw|did dance do it':
        '“Something has been *kind* in here,” says Lady Ysolt, and looks round for it.',
      'what happens when it thaws|what if it thaws|what happens in spring':
        '“*Wet feet*,” says Lady Ysolt, with loathing.',
      'did you make flower|did you make that grow|who grew primrose|where did flower come from':
        '“I don’t think that I’ve the *knack*,” says Caelan. He is looking at your boots, and at how wet the floor is round them.',
      'why treason|why is flower treason': '“It is *out of turn*,” says Lady Ysolt.',
      'is flower alive|is it still alive|is primrose dead|did flower die|is primrose ok':
        '“It is *not*,” says Lady Ysolt. Under her heel something gives a small push.',
      'has anything grown here before|has anything ever grown in here|did anything ever grow here|how long since flower grew|when did last flower grow':
        '“A *cheese*,” says Lady Ysolt. “In the west pantry. It was dealt with.”',
      'is crown loose|is crown looser now|did crown move|is crown melting|is crown coming off':
        'Caelan puts up a hand to it, and takes it away again at once, like a child who has felt a tooth *move*.',
      'is there another flower|is there another one|are there more flowers|any other flowers':
        '“*No*,” says Lady Ysolt. She has moved a little to the left, and is standing on that, too.',
      'can we stop thaw|can you stop it|can we stop it|can you freeze it again|can you stop thaw':
        '“I’ll *try*,” says Caelan. He shuts his eyes, and thinks of something cold. There is a second primrose.',
      'did you do that for me|did you do this on purpose|did you do that on purpose|did he do that on purpose for me':
        '“I was only thinking about your *feet*,” says Caelan, “and whether they were dry.”',
      'are blue people going to melt|will courtiers melt|are people going to melt|do courtiers melt|will they all melt|what will happen to courtiers|what happens to courtiers':
        'One of them has begun to. It is only the *manners*, so far. He has scratched his nose, and asked somebody how she is.',
      'treason arrest sun|treason then arrest sun': '“It has been on the *list*,” says Lady Ysolt, “for some time.”',
      'what does primrose mean|why is there primrose':
        '“It means that I’ve stopped minding the door,” says Caelan. He’s looking at you.',
    },
    last: {
      'will spring come|does spring come|when will spring come|is spring coming':
        '“It’s on the *stairs*,” says Caelan. In the quiet you can all hear it drip.',
      'what happens if i take it|what happens if i take crown|what happens if i run|what if i take it|what happens if i steal it':
        '“You’re rich,” says Caelan, “and I hold up the rest with my *hands*. They’re quite good hands. I’d think of you till about Thursday.”',
      'what happens if i put it on|what if i put it on|what happens if i wear it|what happens if i wear crown':
        '“Then it’s *you*,” says Caelan, “every night, for as long as there are nights. I wouldn’t wish it on a courtier.”',
      'what happens if i break it|what if i break it|what happens if i smash it|what happens if crown breaks':
        '“Then it’s *everywhere*,” says Caelan. He stops. “A little,” he says slowly. “It would be everywhere, a *little*.”',
      'what would ysolt do|what would you do ysolt|what does ysolt want me to do':
        '“I should put it back *on*,” says Lady Ysolt, “and say no more about it.”',
      'can years go back|can you give years back|can women have years back|can they get years back|can brides get their years back|who gets years back':
        '“If it breaks,” says Caelan, “I’ve wondered. I’ve kept them all *labelled*.”',
      'how long will you last|how long as long as i last|how long do you have|how long can you hold it|how long have you got|what does as long as i last mean':
        '“A winter,” says Caelan. “Two, if I don’t *talk*.”',
      'what would i regret|what will i regret|what would you do sorrel|which would i regret':
        '“You’ve never once been sorry for what you left *behind*,” says Sorrel. “It’s what you had in the bag.” She puts the spoons down, very carefully, in a row.',
      'what would you do with first spring|what would you do in spring|what will you do first spring|what about your first spring':
        '“I’d like to be caught in the *rain*,” says Caelan, “and to complain of it.”',
      'which of you asked him|who ever asked how he was|did anyone ask how he was|who asked how he is':
        'Nobody. It goes on for some time. Then a very small countess at the back puts up her hand. “I once asked whether he wanted the *salt*,” she says.',
      'was it you that was stuck|were you stuck|was crown stuck or you|was it you not crown':
        '“I held on,” says Caelan. “I’d been told that it was the *crown* that did.”',
      'which valley are you from|where is ysolt from|which valley ysolt':
        '“The *Mill*,” says Lady Ysolt. It’s out before she can shut her fan on it.',
      'will you die|what happens to king|what happens to you|what would happen to you|what happens to you if i take it|would you grow old|will you get old|would you grow old if it’s off|what would happen to you if i take it':
        '“I should think that I’d get *older*,” says Caelan. He says it as other people say *Italy*.',
      'what happens to winters|where will winter go':
        '“It has to be somewhere,” says Caelan. “That’s the whole of what I’ve *learned*.”',
      'will it kill you|will it kill you if i take it|does it kill you|would taking it kill you':
        '“Only in the *end*,” says Caelan. “I understand that it’s quite usual.”',
      'would you let me walk out|would you let me go|can i just walk out of here|would you let me leave':
        '“I’d hold the *door*,” says Caelan. “It’s what people say of one, afterwards. *He held the door.*”',
      'how long can you hold it back|how long can you hold it|how long will you last|how long have you got':
        '“Until the *hay*,” says Caelan. “I should so like to see the hay.”',
      'what will you do first warm day|what will you do on first warm day|what will you do when it’s warm|what would you do first|what will you do in summer':
        '“*Complain* of it,” says Caelan. “I’ve heard people. It sounds delightful.”',
      'do brides get years back|will brides get their years back|will they get their years back|do they get years back':
        '“Only the *tune*,” says Caelan. “They’ll be hanging out a sheet, one day, and not know where they had it from.”',
      'is this proposal|are you proposing|did you just propose|why are you on one knee|are you on one knee':
        '“It’s *two* knees,” says Caelan. “With one I’d have had to bring a ring, and I believe that you’ve got them all.”',
    },
  },
  cast: {
    caelan: {
      'how long you practise|how long you': '“Four hundred winters,” says Caelan. “I was told that they’d *fly*.”',
      'why keep shoes|why you keep their shoes':
        '“They’d walked here in them,” says Caelan. “It seemed rude to stop there.”',
      'mind if i take it|can i take crown|may i take crown': '“I’d be so *interested*,” says Caelan.',
      'how crown come off|how come off|why crown stuck|why stuck to your head|take crown off':
        '“It’s grown in,” says Caelan. “It comes off for whoever isn’t *pulling*. Nobody’s ever tried that.”',
      'where you learn to dance|who taught you to dance':
        '“By myself,” says Caelan. “With a *chair*. It was very patient.”',
      'how long you king|how long you been king':
        '“Four hundred winters,” says Caelan. “I was told that they’d *fly*.”',
      'have you eaten|are you hungry|what you eat': '“There was soup,” says Caelan. “I got as far as the *spoon*.”',
      'favourite|what you like|favourite season':
        '“The week when it can’t decide,” says Caelan. “I used to be able to *hear* it, from here.”',
      'what you miss|do you miss': '“Being *late*,” says Caelan. “Nothing begins, now, until I’m there.”',
      'where you from|where you born|where you grow up': '“A mill,” says Caelan. “I was rather good with *sacks*.”',
      'are you lonely|do you have friends': '“There’s a draught,” says Caelan, “on the second landing. We nod.”',
      'do you love me|do you like me|why me':
        '“You counted the guards,” says Caelan, “and then you looked at *me*, and counted again.”',
      'can i give you year|would you like year|what if i give you year':
        '“Choose a bad one,” says Caelan. He has to say it twice. “*Please.* I’ve got used to them.”',
      'how long crown stuck|how long have you worn crown|how long has crown been on|how long had crown been stuck on|how long crown been on':
        '“Since the year of the wolves,” says Caelan. “I was only *holding* it for somebody.”',
      'when did somebody last hold you|when last hug|who last held you|when did someone last touch you|when did someone last hug you':
        '“There was a *dentist*,” says Caelan. “He was very firm.”',
      'when did you wash your hair|how do you wash your hair|do you wash your hair|how do you sleep in crown|when did you last take it off':
        '“One goes *round* it,” says Caelan, “with a cloth. Like a gardener with a tree.”',
      'do you flirt with everybody|do you flirt with everyone who robs you|are you flirting|are you flirting with me':
        '“*Am* I?” says Caelan. He goes back over it, with his lips moving. “Well. Not the part about the guards.”',
      'are you blushing|did you blush|did you just blush|have you gone red':
        '“Is *that* what it is?” says Caelan. He has both hands to his face. “It’s like being read aloud.”',
      'what happens to you in spring|what happens to you when it thaws|what happens to king in spring|what becomes of you in spring':
        '“I don’t know,” says Caelan. “I’ve never been let stay *up* for it.”',
      'did anyone offer to stay|did anyone stay without paper|has anyone ever stayed|did anyone ever stay':
        '“There was a *cat*,” says Caelan. “We never discussed it.”',
      'are you scared|are you afraid|are you nervous|what are you afraid of':
        '“Of *April*,” says Caelan. “One hears such things.”',
    },
    sorrel: {
      'how long you thief|how long we partners': '“Six years,” says Sorrel. “You still can’t *whistle*.”',
      'have you eaten|are you hungry': '“There’s a pie in the sack,” says Sorrel. “It’s under the *harp*.”',
      'where you from|where you grow up': '“Under a market,” says Sorrel. “Things *fell*.”',
      'favourite|what you like': '“A window with a *sill*,” says Sorrel.',
      'are you scared|are you cold': '“I’ve got a spoon somewhere that I’ll never get *back*,” says Sorrel.',
      'have you ever been in love|were you ever in love|did you ever love anyone|have you been in prison|in love or in prison':
        '“*Twice*,” says Sorrel. “I got nine months.”',
    },
    ysolt: {
      'how old you|how long you regent|how long you here': '“One doesn’t *count*,” says Lady Ysolt. “He does that.”',
      'do you love him|do you love king|why keep him in winter':
        '“He was so very *warm*,” says Lady Ysolt. It is plain that she had not meant to say *was*.',
      'what year did you give|are you ysolt of mill':
        '“It’s quite a common name,” says Lady Ysolt. Her hand has gone to her jaw.',
      'what do you get out of this|what do you get|what is in it for you|why do you do this':
        '“A *morning*,” says Lady Ysolt, “exactly like the last one. You’re young. You’ll come to it.”',
      'why are you scared of sun|what are you afraid of|why are you scared of spring|are you scared of losing your job|why so scared|why are you scared of sunshine|why so scared of sunshine|afraid of losing your job|why are you so scared of bit of sunshine':
        '“I’ve seen what’s *under* it,” says Lady Ysolt.',
    },
  },
};
