/*
 * Holds the canned replies for one murder story set on a snowbound train, as plain data with no
 * logic of its own. Each entry pairs a group of question phrasings, joined by a bar, with the one
 * line of prose that answers them. The entries sit at three levels: the whole tale, a single
 * scene, and a single member of the cast. The same question can appear at several levels with a
 * different answer, because what is known about the Baron changes as the scenes go on. The import
 * is type-only, so it checks the shape at compile time and leaves no dependency at run time.
 */
import type { StoryAnswers } from '../../story';

/**
 * Keys are lower case, without question marks, and use the curly apostrophe; a straight one would
 * end the quoted string. Keep new phrasings in that style. Scene answers must fit what has been
 * revealed: “what killed him” gives stabbing, shooting and poison under `tale`, a committee under
 * `berth`, and a marzipan swan under `lights`, so moving a line between scenes can spoil the plot.
 * Replies under `cast` belong to that person: “where were you when he died” is soda water from
 * Bela in `tale`, but the piano under `odile`. `finlay` is the speaker written as Dr Moss.
 * Asterisks mark the stressed words.
 */
export const snowLineAnswers: StoryAnswers = {
  tale: {
    'who hated him most|who hated him|who hates him':
      '“We took a *vote*,” says Irena. “It was unanimous, and then there was a recount.”',
    'what was his name|what baron called|who was he':
      '“Baron Kessler,” says Bela. “Berth seven. He tipped in *advice*.”',
    'are you mad|are you all mad|is everybody crazy': '“We’re *travelling*,” says Irena.',
    'where conductor going|where are you going|where going':
      '“From one end to the other,” says Bela, “and then *back*. It’s all that is left of the timetable.”',
    'who stabbed dummy|who stabbed your dummy': '“There was a *queue*,” says the Baron.',
    'who made dummy|who made doll|where did dummy come from':
      '“A theatre in Trieste,” says Bela. “I signed for it. It said *hams*.”',
    'are you lying|is that true|is anyone telling truth':
      '“Darling,” says Irena, “we have all been *perfectly* frank. It’s been dreadful.”',
    'can i search|can i search luggage|can i see berths':
      '“There are eleven trunks,” says Bela. “One of them says *Bless you*.”',
    'who is pianist|who is playing|what are you playing':
      '“Odile,” says Irena. “She has been playing since midnight. I should like somebody to bring her a *sandwich*.”',
    'who is doctor|who is moss|who is man with cup':
      '“Finlay Moss,” says Dr Moss. “I’m a doctor. I was. It depends how ill you are.”',
    'why is everyone so calm|why are you calm|why calm':
      '“It’s the *fish*,” says Irena. “One can’t be hysterical on a sturgeon.”',
    'who did it|who killed him|who was it':
      '“I did it,” says Irena. “Do write it down, darling. Nobody’s written it *down*.”',
    'is there coffee|is there tea|can i have coffee|can i have drink':
      '“There is tea,” says Bela. “There is also a *glass* on a napkin, with a label on it. I would have the tea.”',
    'am i detective|why am i detective|why me':
      '“You have a notebook,” says Bela. “And you asked for soda water in the *normal* way.”',
    'who is dead|who died|who body|who was murdered|who victim':
      '“Baron Kessler, darling,” says Irena. “Berth seven. He collected people, by their debts. I was the *third* shelf.”',
    'how was he killed|how did he die|what killed him':
      '“Stabbed, shot, poisoned,” says Bela. “He has also been *sat on*. I do not know by whom.”',
    'when did he die|what time did he die|when was murder':
      '“At eleven, a scream,” says Bela. “At five past, a shot. At ten past, a *sneeze*.”',
    'where are we|where is train|what country': '“Between Trieste and Thursday,” says Bela.',
    'how many people|who else is on train|how many passengers|who is on board':
      '“Eleven,” says Bela. “I have twelve *breakfasts*.”',
    'where is train going|where are we going|where does train go':
      '“Vienna,” says Bela. “It is still going there. It is only not *moving*.”',
    'when will train move|how long stuck|when does help come|when does plough come|how long until they dig us out|when will they dig us out|how long till they dig us out':
      '“At dawn,” says Bela. “There will be a plough, and an inspector, and I shall be asked about the *pillow*.”',
    'who has key|who had key|who could get in':
      '“One key,” says Bela. He holds it up. It has marzipan on it. “I was *baking*,” says Bela.',
    'why confess|why is everybody confessing|why did you all confess':
      '“Because he deserved it,” says Irena, “and one would so hate to be left *out*.”',
    'can i see body|where is body': '“Berth seven,” says Bela. “I shall look at the *wall*.”',
    'is there wolf|what wolf|is that wolf': '“There is always a wolf,” says Bela. “It is in the *brochure*.”',
    'what name day|whose name day': '“Odile’s,” says Bela. “She has no surname, but we found her a *day*.”',
    'who found body|who found him':
      '“I did,” says Bela. “I brought the soda water. I have still *got* the soda water.”',
    'why does she keep playing|why does pianist keep playing|why won’t she stop playing|why does she never stop':
      '“We did ask her to stop,” says Irena. “She looked at us. One found that one was asking for the *Chopin*.”',
    'when did train stop|when did we stop|how long have we been stopped|when did we get stuck':
      '“Between the soup and the fish,” says Bela. “It was a *beautiful* stop. Nobody spilled.”',
    'how did you do it|how did she do it|how did countess do it|ask countess how she did it':
      '“Between the fish and the cheese, darling,” says Irena. “One had simply nothing else *on*.”',
    'is this your first murder|first murder|have you had murder before|has this happened before':
      '“There was a goose,” says Bela, “in 1911. But she had no *ticket*.”',
    'what is pay|do i get paid|what does it pay|how much do i get paid|what do i get': '“There is a *cap*,” says Bela.',
    'what happened at midnight|what happened last night|what happened before midnight':
      '“Odile sat down to play,” says Bela. “Since then it has been very hard to *announce* anything.”',
    'how did each of you do it|how did you each do it|how did you all do it':
      '“Knife,” says Irena. “Cocoa,” says Dr Moss. The piano says *bang*, quite softly, in the bass.',
    'have you been outside': '“I went out to be *alone*,” says Irena. “There was a wolf. It’s becoming impossible.”',
    'who would it save':
      'Irena opens her cigarette case. It’s some time before she takes one. Behind her somebody has played a wrong note. “Nobody, darling,” says Irena. “I look well in *black*.”',
    'who complained|what was complaint': '“*He* did,” says Bela. “Berth seven. He wrote: *murdered*.”',
    'is there any food|what is there to eat|can i eat something':
      '“There is sturgeon,” says Bela. “There’s been a certain *falling off* in orders.”',
    'who was next door|who has next berth|who was in next berth':
      '“The Countess has eight,” says Bela, “and the doctor has six. The walls are very *thin*. Nobody heard a thing.”',
    'do you suspect anyone|who do you suspect':
      '“They have all *confessed*,” says Bela. “It leaves one nowhere to begin.”',
    'what should i do|what do i do':
      '“Detect,” says Bela. He’s holding your coat for you. “I believe that one begins with the *body*.”',
    'where were you at midnight|where were you when he died':
      '“With the soda water,” says Bela. “It was ordered for twelve. I was *prompt*.”',
    'how cold is it|how cold is it outside': '“Twenty below,” says Bela. “The *thermometer* has come inside.”',
    'what poison did you use|which poison':
      '“Something for the heart,” says Dr Moss. “In the right amount it’s a *kindness*. I’m afraid that I know the other amount.”',
    'did he have enemies|who hated him most': '“He had a whole dining car,” says Bela. “One had to *book*.”',
    'who saw you|did anyone see you': '“Everybody sees me, darling,” says Irena. “That’s the use of a *hat*.”',
    'was he rich|was baron rich':
      '“He owed nobody,” says Bela. “Everybody owed *him*. It comes to the same, with fewer *friends*.”',
    'was baron married|was he married': '“Twice,” says Irena. “They both looked so much better *afterwards*.”',
    'did anybody hear anything|did you hear anything':
      '“The piano,” says Bela. “One couldn’t hear anything *but* the piano. I have thought about that since.”',
  },
  scenes: {
    opening: {
      'did you kill him|did countess kill him|did countess do it|countess did it|did you kill him countess':
        '“At eleven, with a fish knife,” says Irena. “He didn’t so much as *thank* me.”',
      'bela did it|did bela do it|did conductor do it|was it bela|did bela kill him|conductor did it':
        '“I was making *tea*,” says Bela. “There are eleven witnesses. But they have all done it.”',
      'what did he do to them|what did baron do|why did they hate him|why did they want him dead|why does everybody hate him':
        '“He bought up whatever one owed,” says Irena. “Money, letters, one small indiscretion in Vienna. And then he’d ask one to *dinner*.”',
      'why has train stopped|why did train stop|why are we stopped|why is train not moving':
        '“Snow,” says Bela. “It is on the line. It has no *ticket*.”',
      'what happens if nobody finds murderer|what if nobody finds murderer|what if we don’t find murderer|what happens if i don’t solve it':
        '“Then they will arrest all eleven,” says Bela, “and for each there is a *form*. I have one pencil.”',
      'why would doctor kill him|why did doctor kill him|why did doctor do it|why did dr moss kill him|why did dr moss do it':
        '“He knew something about a patient of mine,” says Dr Moss. “She had asked me to be kind. I *was*.”',
    },
    berth: {
      'who shot him|who fired shot|who shot baron':
        '“The gentleman in berth four,” says Bela. “He was aiming at the *lamp*. He is very sorry about the lamp.”',
      'real body|is it real body|is he real|is it dummy|fake body|is it wax|is body fake|is he doll':
        '“He has been a little *stiff* since Vienna,” says Bela. He feels behind him for the sleeve, and then looks at his finger. There is sawdust on it.',
      'what’s under hat|what is under his hat|what is under hat':
        'A face, very pink, with its eyes shut, and the sort of smile that one buys *ready-made*.',
      'which killed him|what killed him|knife or poison|which one killed him':
        '“One would need a *committee*,” says Bela. “The knife was at eleven. The shot was at five past. And the cup is still full.”',
      'what happens if we leave him here|what if we leave him here|what happens if we leave him|what happens if we leave body':
        '“He keeps,” says Bela. “It is twenty below. It is the only thing on this train that *keeps*.”',
      'what smell|what that smell|what is that smell':
        '“Almonds,” says Bela, “and *gunpowder*, and a little of the fish.”',
      'whose knife|who owns knife':
        '“Dining car,” says Bela. “It’s a *fish* knife. One does not like to say so in front of him.”',
      'is he really dead|is he dead|are you sure he is dead': '“Eleven times,” says Bela, to the wall.',
      'why no blood|where is blood|how much blood is there|how much blood': '“He was a very *careful* man,” says Bela.',
      'why shoot|why would you shoot and stab and poison|why stab and shoot|why all three|why so many ways':
        '“Nobody had told the *others*,” says Bela.',
      'did he have family|did baron have family|was he married|did he have wife|did he have children':
        '“He had *debtors*,” says Bela. “They’re mostly here.”',
      'whose hat is it|whose hat|is that his hat|who owns hat':
        '“There’s a label in it,” says Bela. “It says *Lost Property*. It’s in my writing.”',
      'what did he do to them|what did he do to them all|why did they hate him|what had he done':
        '“He *remembered* things,” says Bela.',
      'why is he smiling|why is he smiling like that|why does he look calm|why is he so calm':
        '“I turned down the bed,” says Bela. “I always put a chocolate. I did not know that one *should* not.”',
      'why hat on in bed|why is he wearing hat|why is hat on his face|why has he got his hat on in bed':
        '“He was smothered with it,” says Bela. “It is a very light hat. It must have taken somebody the whole *evening*.”',
      'where is his luggage|where is luggage|where are his bags|where are his things':
        '“He’d sent it on,” says Bela. “He said that one travels so much better *without*.”',
      'who puts hat on man they’ve killed|why hat on his face|who puts hat on him|why is there hat':
        '“I did,” says Bela, to the wall. “He was *looking* at me. With such a good finish.”',
      'is there hole in shirt|is there one in shirt|hole in shirt underneath':
        'There’s no shirt underneath. There’s a *label*. It says that he must be kept away from damp.',
      'did anyone like him|did anyone here like him|did anybody like him':
        '“He tipped,” says Bela. One can hear him look for something to put after it.',
      'have you seen this much no blood|why is there no blood|ever seen no blood':
        '“He was *always* very economical,” says Bela.',
      'what was he wearing at dinner|is that same waistcoat|what did he wear at dinner':
        '“The same,” says Bela. “But at dinner there was *more* of him in it.”',
      'what do you make of that doctor|what do you make of it doctor':
        '“Rigor,” says Dr Moss. He taps it. It goes *tock*. “Rather an advanced case,” says Dr Moss.',
      'where’s his coat|where is his coat|did he have coat':
        '“He wore it to *bed*,” says Bela. “He said that he had a long way to go.” Bela hears that. He turns his face a little further into the wall.',
      'did anybody wash cup|whose lipstick|is there lipstick on it|did you drink from this cup':
        '“Everybody has *tasted* it,” says Bela. “It was thought only fair to Dr Moss.”',
      'what’s fourth one’s|what did odile do|how did odile do it': '“She says that she *played* at him,” says Bela.',
      'has he got anyone at home|does he have family': '“He had everybody’s *address*,” says Bela.',
      'did he complain about pillow':
        '“That was 1911,” says Bela. One can see that he has never been able to look at that pillow since.',
    },
    voice: {
      'what are you doing under train|what is he doing under train|why under train|what are you doing down there|what is he doing down there':
        '“I am being *dead*,” says the voice. “It was to have taken forty minutes.”',
      'is he alive|is baron alive|is he still alive|is baron dead':
        '“I am *complaining*,” says the voice. “I should have thought that that was conclusive.”',
      'who is under train|who’s under train|who is under floor|is it baron|it’s baron|is that baron|is that kessler':
        '“*Kessler*,” says the voice, as one says it to a cloakroom. “Baron. Is there anybody up there with a *ladder?*”',
      'what was music hiding|why were you playing|why did odile keep playing|why did you keep playing|why did odile have to keep playing|what is other noise|what was other noise':
        '“*Him*,” says Odile. “He’s been knocking since midnight. I played whatever had the most *left hand* in it.”',
      'what happens if we leave him there|what happens if he stays there|will he freeze|what if we leave him down there|will he die down there':
        '“By breakfast he’d be quite as dead as we’ve all *said*,” says Irena. She looks at the floor with new interest.',
      'how did you get under there|why are you down there|how get down there':
        '“One was *posted*,” says the voice, with great bitterness.',
      'who is that|who said that|who is down there':
        '“I should hardly care to say that to a *floor*,” says the voice. It sneezes.',
      'are you hurt|can you feel your toes|are you injured|are you ok|are you ok down there|are you hurt can you feel toes':
        '“I can feel *somebody’s*,” says the voice.',
      'how long have you been under there|how long under train|how long have you been under train|how long have you been down there':
        '“Since the *sorbet*,” says the voice.',
      'who is in berth seven|then who is in berth seven|who was body|who is that in berth seven|so who is in berth seven':
        '“I wished him a good *night*,” says Bela. He has gone the colour of the tablecloth.',
      'is that baron|is it baron|is that the baron|baron is that you':
        '“I should know that sneeze anywhere,” says Irena. She says it as one says that the *fish* has turned.',
      'did you know he was there|did you know|did you know countess|did you know he was down there':
        '“If I had, darling,” says Irena, “I’d have asked for a *polka*.”',
      'why did you want him to freeze|why leave him to freeze|did you want him to freeze|why let him freeze':
        '“I wanted him to *listen*,” says Odile. “He always talked, in the slow ones.”',
      'can you breathe|can you breathe floor': '“I can do it *out*,” says the voice. “In is rather more of a venture.”',
      'whose voice is that|whose voice is that countess|do you know that voice':
        '“It’s nobody whom one would *ask* up, darling,” says Irena.',
      'how long has he been under there': '“One has had *two* sandwiches,” says the voice, “and a stoat.”',
      'where’s trap|where is trap|bela where is trap':
        '“Under the *piano*,” says Bela. They all look at the piano. Odile has hooked her feet round the stool.',
      'why did you stop when i asked|why did you stop playing|you could’ve said no':
        '“You said *please*,” says Odile. She looks at her hands, as if they had gone over to somebody.',
      'who put you there|who put you down there|tell me who put you there':
        '“One climbed down *oneself*,” says the voice. “One was told that there’d be a rug.”',
      'did you agree on signal|did you two agree on signal|is that signal':
        '“It’s only *Chopin*,” says Odile. Under the boards somebody is knocking the left hand.',
    },
    alive: {
      'why did you want to be dead|why be dead|why did you fake your death|why did he want to be dead':
        '“The dead get no *letters*,” says the Baron. “I had been getting rather a lot of letters.”',
      'wanted insurance|did you want insurance|was it for insurance|was it for money|did you do it for money':
        '“I had only to be found,” says the Baron, “and to keep *still*. I had been practising since Salzburg. And then they all came in with *cutlery*.”',
      'why did they want to kill him|why did they all want to kill him|why did you want to kill him|why does everybody hate him|why do they hate him':
        '“He *owns* us,” says Dr Moss. “He’s very reasonable about it. One pays a little every month, for ever.”',
      'what did he do to odile|what does he have on odile|why does odile hate him|what does he know about odile':
        '“He came to all my concerts,” says Odile. “The next day there’d be a *bill*.”',
      'what did he do to dr moss|what did he do to doctor|what does he have on doctor|what does he know about dr moss':
        '“He found out why I was struck off,” says Dr Moss. “He has never told a soul. It comes to forty crowns a *month*.”',
      'what’s in berth then|what is in berth seven|who is in berth seven|what did we stab|who did they stab|what is in berth':
        '“A dummy,” says the Baron. “From a tailor’s in Graz. It had better *manners* than anybody here.”',
      'did anybody try to kill him|did anybody really try to kill him|did they really try to kill him|did you really try':
        '“Eleven of us,” says Dr Moss. He’s very much ashamed. He looks at the Baron, and is a little *less* so.',
      'why fake it|why did you fake it|why pretend dead':
        '“I owe a very great deal to some very *small* men,” says the Baron.',
      'who arranged it|who did you arrange it with|who helped baron|who helped you':
        '“He needed somebody to *find* the body,” says Bela Kovacs. He takes off his cap. “He said that there would be no *complaint*.”',
      'who stabbed dummy|who attacked dummy|who killed dummy|which of them stabbed|which of them stabbed and which shot|who shot dummy':
        '“I did the stabbing,” says Irena. “Dr Moss did the cup. There was quite a *queue*.”',
      'how much insurance|how much money': '“Sixty thousand,” says the Baron, “and a *plaque*.”',
      'where is other half of moustache|where is rest of moustache|where’s other half of moustache':
        '“In the ashtray,” says the Baron. “I had begun to *undress*.”',
      'who gets insurance|who gets insurance money|who was meant to get insurance|who gets money':
        '“My *widow*,” says the Baron. “I was to have been her, from the Monday.”',
      'how did you end up under train|how did you get under train|how did you get down there|how did you end up there':
        '“One steps *down*,” says the Baron. “I had reserved.”',
      'who made dummy|who made dummy its very good|who is dummy’s tailor|who is tailor':
        '“Somebody did the *eyelashes*,” says Dr Moss. They all look at Bela. Bela looks at the samovar.',
      'are you scared of them|are you scared of them now|are you afraid of them|are you scared now':
        '“Of *these?*” says the Baron. He has got his back so close to the stove that it’s beginning to smoke.',
      'what will you do now|what will you do when we get to station|what are you going to do|what happens now':
        '“I shall write some *letters*,” says the Baron. He smiles at them, one after another, along the row, as one does who’s counting spoons.',
      'what did you do to them|what did you do to these people|what did you do to everyone|what did you do to all these people':
        '“I *listened*,” says the Baron. “You’d be surprised what that comes to, at nine per cent.”',
      'were you disappointed|are you disappointed|were you disappointed countess':
        '“I’d ruined a *glove*,” says Irena.',
      'does insurance pay|does insurance pay for dummies|will insurance pay|does insurance pay out for dummies':
        '“They have never yet asked to lift the *hat*,” says the Baron.',
      'what were you going to live on|what would you live on|how would you live|what were you going to live on afterwards':
        '“*Everybody*,” says the Baron.',
      'who was going to find you|who was to find you|where would they find you':
        '“A man with a *telegram*,” says the Baron, “in Trieste, on a balcony.” He looks at the snow.',
      'insurance for whom|who gets money when you’re dead': '“A cousin,” says the Baron. “I had the *cards* printed.”',
      'who forgot|who forgot to let you out|who was to let you out':
        'Everybody looks at the ceiling. Bela looks at the floor. “I had the trap *oiled*,” says Bela. “Then there was the fish course. It was so peaceful.”',
      'why are they so scared of you|why are they afraid of you|why is everyone scared of you':
        '“I have never raised my *voice*,” says the Baron. “I only ever turn to the page.”',
      'is dummy ok|is the dummy ok|how is dummy':
        '“It has had a *very* trying evening,” says Dr Moss. He has put a blanket over it.',
      'do you know this man|do you know this man odile|odile do you know him':
        '“I know his *handwriting*,” says Odile. She hasn’t come any nearer than the end of the piano.',
      'why this train|who chose date|why this train baron':
        '“They were all on it,” says the Baron. “One doesn’t get *everybody* to one’s funeral as a rule.”',
      'what did you lose by his being alive|what did you lose|are you disappointed countess':
        '“I’d had such a *good* night’s sleep, darling,” says Irena. “It was twenty minutes.”',
      'who would you say sorry to|who would you apologise to first':
        'The Baron looks along all eleven of them. He gets as far as the piano, and finds something wrong with his *cuff*.',
      'what were you going to do with money|what were you going to do with insurance money|what would you do with money':
        '“*Vanish*,” says the Baron. “Somewhere warm. One has no idea what it costs, to be nobody.”',
    },
    lights: {
      'who killed baron|who did it this time|who did it|who really did it|who killed him':
        '“*I* did,” says Irena, and so does Dr Moss, and so does the gentleman from berth four. But nobody is holding out their *wrists*.',
      'how did he die|how was he killed|what killed him|how did baron die':
        '“He has a swan in his throat,” says Dr Moss, who has looked. “As far as the *wings*.”',
      'what is swan made of|what’s swan made of|who made swan':
        '“Marzipan,” says Bela. “Two kilos. I did the feathers with a *fork*.”',
      'who turned lights out|who put out lights|why did lights go out|who turned off lights|who switched off lights':
        '“Nobody,” says Bela. “It is the dynamo. It does it every night, for eleven seconds. Everybody knows it who has *travelled* with me.”',
      'who said sorry|who apologised|whose voice said sorry':
        '“It was quite a *small* voice,” says Dr Moss. He looks along the row. He stops, and finds that he has a great deal to do in his bag.',
      'push it in mouth|did somebody push it in his mouth|is it murder|was it accident|how did swan get in mouth|did somebody push swan':
        '“It was on the sideboard,” says Bela. “He was in the chair. That is four metres. It is a swan, but it cannot *swim*.”',
      'where is black book|where is book|who has book|who took book|who has black book':
        '“It was in his pocket,” says Dr Moss. “We all *saw* it there.” Everybody looks at everybody’s pockets.',
      'what happens if nobody says who did it|what happens if nobody confesses|what if nobody says|what happens if we don’t find out':
        '“Then it will be whoever the inspector likes *least*,” says Irena, “and I’m told that he can’t bear music.”',
      'why is nobody calm|why isn’t anybody calm|why are they nervous|why are they looking at each other':
        '“Because before,” says Dr Moss, “nobody *had*.”',
      'whose swan|who made swan': '“It was for the *Countess’s* birthday,” says Bela. He takes off his cap to it.',
      'who was standing next to him|who stood next|who was next to him|where was everyone|who was sitting nearest|who was sitting nearest to him|who was near light|who was near light switch|where was countess standing|where was countess':
        '“I was by the samovar,” says Bela. “The Countess was by the Baron. Odile was by—” He looks at the piano stool. It is still going round. “Odile was not *playing*,” says Bela.',
      'who has marzipan|whose hands|marzipan on hands':
        'They all hold out their hands. There are nine clean pairs. The tenth is in the Countess’s muff, and there are two pairs in there.',
      'who turned off lights|who put out lights': '“The *lamp* did,” says Bela. “It has been under a great strain.”',
      'is he dead now|is he really dead this time': '“He has *let go of his wallet*,” says Irena.',
      'why a swan|why swan|why use swan|why marzipan':
        '“It was *nearest*,” says Dr Moss. “One would have thought of the sturgeon. But then there’s the fork.”',
      'is it marzipan|is that marzipan swan|is that swan|is that marzipan': '“It *was*,” says Bela.',
      'where are matches|where are matches kept|who had matches|where were matches':
        '“In the timetable,” says Bela. “Under *M*.”',
      'did anyone hear steps|which way did steps go|did anyone hear which way steps went|did anyone hear anything|what did you hear':
        '“Somebody went by me,” says Dr Moss, “very lightly, in *three-four*.”',
      'who ate dessert|who had dessert|who ate dessert tonight':
        '“Everybody had the *small* swans,” says Bela. “I have nine heads here, in a napkin.”',
      'who was nearest cake|who was near cake|where did sugar swan come from':
        '“I was next to the Countess,” says Dr Moss, “and she was next to the piano.” He thinks. “There was nobody *at* the piano,” says Dr Moss. He looks as if he would like that back.',
      'why’s there sugar on your sleeve|why is there sugar on your sleeve|sugar on sleeve':
        '“It’s *resin*,” says Odile. It’s a piano.',
      'how long does swan take|doctor how long does swan take': '“In a healthy man?” says Dr Moss. “About a *waltz*.”',
      'did he choke or was he choked|did he choke|was he choked':
        '“One does, on a swan,” says Dr Moss. He’s looking at how far *down* it is. “One would have to be very hungry,” says Dr Moss. “Or somebody would.”',
      'is there one more than before|one more or one less|one less':
        '“There are as many as there *were*,” says Bela. “It’s only that one has stopped.”',
      'where were you|where were you when lights went out':
        '“On the stool,” says Odile. She holds up her hands. They smell of *marzipan*. So does everybody’s.',
    },
    last: {
      'which of you killed him|who really killed him|who really did it|which one of you did it|which of you did it':
        '“Put *me* down,” says Irena. “I’ve got the clothes for it.” She says it to you, and not to the girl whose hand she’s holding.',
      'was it odile|did odile do it|did odile kill him|is odile murderer':
        '“She has small hands,” says Irena. “So had I. Must you be so *good* at this?”',
      'did he choke|did he just choke|was it accident|could it be accident':
        '“He ate very *fast*,” says Bela, with sudden hope. “I have seen him with a trout.”',
      'what’s in book|what does book say|what is in black book|what is in book':
        '“Us,” says Irena. “What each of us owes, and whom one wouldn’t care to have *told*. There’s a page for the cook.”',
      'what happens if i accuse nobody|what happens if i say nothing|what happens if i don’t choose':
        '“If you don’t, he’ll have eleven confessions,” says Irena, “and no *murderer*. Poor man. He’d have to blame the swan.”',
      'what will inspector do|what does inspector want|what will inspector ask':
        '“He will ask who has done it,” says Bela. “And *everybody* will tell him.”',
      'why is she holding her hand|why are you holding her hand|why hold odile’s hand|why is countess holding her hand':
        '“It was cold,” says Irena. She looks down, and sees whose it is. She doesn’t let *go*.',
      'what happens to odile if i name her|what happens if i name odile|what happens to odile|what will happen to her|will they hang her':
        'The Countess does not answer. She has done up the top button of Odile’s coat.',
      'who did it|who was it': '“All of us,” says Irena. “It’s only that one of us was any *good* at it.”',
      'why did odile do it|what did he do to odile|why odile':
        '“He’d sold her the piano,” says Irena. “And then the *stool*. And then he’d started on the songs.”',
      'is odile your daughter|are you her mother|is she your daughter':
        '“I have only ever paid for *lessons*,” says Irena. Their hands are the same hand.',
      'what does it say about me|am i in book|what does book say about me|what does it say about me in there':
        '*No debts*, it says, and then, *How?* There’s a ring next to it, where he had put down his glass, to *think*.',
      'would you go to prison for her|you’d go to prison for her|go to prison for her|would you go to prison':
        '“I’ve the *wardrobe* for it,” says Irena.',
      'what happens to piano|what will happen to piano|who gets piano':
        '“It’s booked to Vienna,” says Irena. “It’s the only one of us with a *through* ticket.”',
      'are you tired|are you all tired|are you tired all of you':
        '“We’ve been guilty since *midnight*,” says Irena. “It does take it out of one.”',
      'what shelves|what is on shelves|what does shelf mean|what shelf':
        '“Bad debts, bad letters, bad *daughters*,” says Irena. You can see that she had only meant to say the first two.',
      'who was last shelf|who was last shelf about|what is last shelf|who is on last shelf':
        '“It’s *empty*,” says Irena. “He was keeping it for somebody that he liked.”',
      'who would miss him|will anyone miss him|who’d miss him|does anybody miss him':
        '“His *hatter*,” says Dr Moss, after a time.',
      'who said sorry|who said sorry in dark|who was it who said sorry':
        'Odile has opened her mouth. But the Countess has dropped a *glove*; and by the time that four people have found it for her nobody remembers what you’d asked.',
      'how long until plough|how long until plough gets here|when does plough arrive|when does inspector get here|how long till plough':
        '“Eleven minutes,” says Bela. He says it beautifully. It’s the first thing all night that he has been able to *announce*.',
      'would she let odile take blame|would you let odile take blame|would irena let her take blame':
        'You look at how the Countess has got hold of that hand. It’s how one holds a strap, when the train is going round something *steep*.',
      'how long did he make you pay|how long did you pay odile|how long did you pay':
        '“Since I could reach the *pedals*,” says Odile.',
      'is there one for me|is there page for me|is there shelf for me':
        'There is. It has your name, and the date of your ticket. Under *Weakness* he has put: *Says thank you to waiters.* “How *horrid* of him,” says Irena.',
      'is it her you’re protecting|who are you protecting|are you protecting odile':
        '“I’m holding her *hand*, darling,” says Irena. She looks down, and sees that it’s true.',
      'who put lights out|inspector will ask about lights':
        '“The *snow* did,” says Bela. “I have filled in the form. There was a space for *snow*.”',
      'would any of you do it again|would you do it again': '“One would bring a *smaller* swan,” says Irena.',
      'what will you play|what will you play when you get there': '“Something with a *rest* in it,” says Odile.',
      'did you love any of four|did you love any of them|did you love your husbands':
        '“The second,” says Irena. “For a *fortnight*. There was a child.” She has said it to the window, and in the window Odile has looked up.',
      'what did he have on bela|what did he have on you bela|what had bela done':
        '“There *was* a complaint,” says Bela. “In 1903. A lady found a hair. I ate the page.”',
      'who says it first|who’s going first|who goes first':
        '“*You*,” they all say. They have begun to make room for you in the row.',
    },
  },
  cast: {
    irena: {
      'what is shiny thing|what is that shiny|what are you hiding|what did you hide':
        'She opens her hand. It is a very small key. “*Piano*,” says Irena. “One likes to know that it can be *locked*.”',
      'where were you at midnight|where were you when he died|where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“In the *dark*, darling,” says Irena. “With everybody. It was quite the best-attended murder of the season.”',
      'what did old guy do|what he do to you|what baron do':
        '“He read me my own letters,” says Irena, “aloud, at *dinner*, and stopped where it got warm.”',
      'how many husbands|what happened husbands|how did husbands die':
        '“Four,” says Irena. “A cliff, a cough, a duchess, and a *surprise*.”',
      'what did he do to you|what did baron do to you|what did old man do to you|why hate him':
        '“He read me my own letters,” says Irena, “aloud, at *dinner*, and stopped where it got warm. And then one paid him to go on stopping.”',
      'what in your glove|what is in glove':
        'She turns it inside out for you. There is a hand in it, and, in the palm, a very small key. “*Piano*,” says Irena.',
      'have you eaten|are you hungry': '“I had a sturgeon,” says Irena. “We parted *friends*.”',
      'where you from|where you grow up|where you live':
        '“A castle,” says Irena. “Well. One could *see* it. We did their sheets.”',
      'are you really countess|are you countess': '“Not on *Tuesdays*,” says Irena.',
      'do you love odile|who odile to you|do you know odile':
        '“I’ve heard her play,” says Irena. “I have heard her play every night for *six years*, on nine different trains.”',
      'favourite|what you like': '“Being announced,” says Irena.',
    },
    bela: {
      'where were you at midnight|where were you when he died|where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“Looking for the *matches*,” says Bela. “It’s in the timetable.” It really is. He has written it in.',
      'how long you conductor|how long you work here|how long you here':
        '“Twenty-six years,” says Bela. “There was once a complaint about a *pillow*.”',
      'have you eaten|are you hungry': '“I have had a *button*,” says Bela. “I was upset.”',
      'are you married|do you have family': '“I have a sister in Györ,” says Bela. “She thinks that I *drive*.”',
      'did you do it|did you kill him': '“I wished to be *asked*,” says Bela.',
      'favourite|what you like': '“A train that arrives,” says Bela. “You cannot think how quietly it does it.”',
    },
    finlay: {
      'where were you at midnight|where were you when he died|where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“Under the table,” says Dr Moss. “I’m not proud of it. There was somebody there *already*.”',
      'why struck off|why lose job': '“I kept giving people what they *asked* for,” says Dr Moss.',
      'what in bag|what is in your bag': '“Mostly *kindness*,” says Dr Moss. “It’s two drops. Three’s a mistake.”',
      'how did you do it|how did you kill him': '“Almonds,” says Dr Moss. “In his chocolate. I’d warmed the *cup*.”',
    },
    odile: {
      'where were you at midnight|where were you when he died|where were you when lights went out|where were you at eleven|where were you last night|have you alibi':
        '“At the piano,” says Odile. “You’d have heard it *stop*.”',
      'why you never stop|why don’t you stop playing':
        '“If I stop,” says Odile, “somebody will hear the *other* noise.”',
      'who taught you|how you learn piano':
        '“There was always money,” says Odile. “In an envelope. It smelled of *fur*.”',
      'who your mother|where your mother':
        '“I’m told that she’s a *countess*,” says Odile. She plays one wrong note. It is the first all night.',
      'what did baron do|why hate him': '“He bought my songs,” says Odile. “He said that I could *hum* them.”',
    },
  },
};
