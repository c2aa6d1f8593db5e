/*
 * Supplies the written replies for one story as a single constant of plain data, with no logic or
 * state of its own. Each entry pairs a question, given in several wordings separated by a bar,
 * with the one reply those wordings share. The entries are split three ways: `tale` for the story
 * as a whole, `scenes` for questions tied to a particular scene, and `cast` for questions put to a
 * particular character. The same wording can therefore get a different reply depending on the
 * group: “is it safe” is answered in `tale`, in `opening` and again in `standing`.
 */
import type { StoryAnswers } from '../../story';

/**
 * Wordings are lower case, carry no question mark and mostly drop articles, as in “how heavy is
 * house”, so new ones should follow suit. Apostrophes are the curly kind; a straight one would end
 * the single-quoted string. TypeScript rejects an identical whole key within a group, but not one
 * wording repeated inside two different keys. Figures recur across replies and must change
 * together: thirty-six wheels appears in `tale`, `clause` and `meeting`, and the 572 fish in
 * `pipe` are eleven years of Fridays, 11 × 52. Likewise nine steps at ten minutes each give the
 * hour and a half in `opening`.
 */
export const tamarindHouseAnswers: StoryAnswers = {
  tale: {
    'are you proud|proud of it|are you proud of house':
      '“I have never told it so,” says Mrs Bhowmik. She puts her hand on the wall, where nobody can see.',
    'what was house like new|what was it like new|when it was new':
      '“It used to *hum*,” says Mrs Bhowmik. “People said that it was the pipes. It was so *pleased*.”',
    'how heavy house|how heavy is house':
      '“Four thousand tonnes,” says Mrs Bhowmik. “Five, with the Chairman’s *ferns*.”',
    'are you landlady|do you own house|who owns house': '“I’m *5A*,” says Mrs Bhowmik. “I only drew it.”',
    'who drew that|who drew it|whose drawing|where did you get that drawing|where did you get drawing|why does she have drawing of it':
      '“I was twenty-four,” says Mrs Bhowmik. “I had such a sharp *pencil*.”',
    'why river in hall|why is river here|why water':
      '“It hasn’t anywhere *else*,” says Mrs Bhowmik. “They’ve built on the rest.”',
    'should we wake people|wake everybody|wake them up':
      '“By name,” says Mrs Bhowmik. “Nobody’s ever got up for *fire*.”',
    'did you build it|who built it|who designed it|did you design house':
      '“I *drew* it,” says Mrs Bhowmik. “Another man built it. He thought that the legs were *stilts*.”',
    'can house walk|does house walk|house can walk|can it walk':
      '“It was *drawn* to,” says Mrs Bhowmik. “Nobody has ever asked it nicely.”',
    'where are pumps|where pumps|is there pump':
      '“There’s one pump, and it’s *under* the water,” says Mrs Bhowmik. “It was put there by a committee.”',
    'who else lives here|who lives here|how many tenants':
      '“A hundred and forty,” says Mrs Bhowmik. “And a dentist. He’s the *Association*.”',
    'why wear earrings|why earrings|earrings on for flood|you put earrings on for flood':
      '“One doesn’t go to a *flood* in the small ones,” says Mrs Bhowmik.',
    'how do i stop water|can we stop water|sandbags': '“One doesn’t stop it,” says Mrs Bhowmik. “One lets it *by*.”',
    'do you need help|can i help you|can i carry you':
      '“You may take the *drawing*,” says Mrs Bhowmik. “I’m only seventy-one.”',
    'what is behind bread bin|what is behind bread|what behind it':
      '“A wheel,” says Mrs Bhowmik. “It’s red. I’ve told people that it was for the *gas*.”',
    'what moved|what was that|what bent|what noise':
      '“That was the left one,” says Mrs Bhowmik. “It *cracks*, in the damp. So does mine.”',
    'is everyone awake|should i wake everyone|who is awake':
      '“They’ll wake,” says Mrs Bhowmik. “There’s a noise that no tenant has ever slept through. It’s a *meeting*.”',
    'should we leave|should we evacuate|can we get out':
      '“There’s a boat,” says Mrs Bhowmik. “It’s *tied* to us. I thought that it looked up to us, rather.”',
    'what knees|where are knees|whose knees':
      '“There are two,” says Mrs Bhowmik. “The right one is in 3D, and belongs to a dentist.”',
    'why does building have knees|why knees|why can building walk|why does it walk':
      '“The ministry had an idea,” says Mrs Bhowmik. “It was a very short ministry.”',
    'how high is water|how deep is water|how high is river|how deep is it|how deep is it downstairs':
      '“Fourth step,” says Mrs Bhowmik. “It was the third when you began the question.”',
    'how many people|how many tenants|how many people live here':
      '“A hundred and forty,” says Mrs Bhowmik, “and something on the sixth floor that *isn’t on the lease*.”',
    'how old building|when was it built|how old house':
      '“1978,” says Mrs Bhowmik. “It’s never looked its age. It’s been *sitting*.”',
    'who is in lift|who is talking|why does lift talk':
      '“It has twelve sentences,” says Mrs Bhowmik. “There wasn’t the money for more.”',
    'what does lift say|what other sentences|what twelve sentences':
      '“*Going up*,” says Mrs Bhowmik. “*Going down. Please stand clear.* One of them’s only ever been said at a wedding.”',
    'why is lift going up|why going up|where is lift going': '“It’s *excited*,” says Mrs Bhowmik.',
    'what happened last caretaker|who last caretaker|where last caretaker':
      '“He went to lie down,” says Mrs Bhowmik. “In 2011. He’s on the seventh floor. We take him *soup*.”',
    'what river called|which river|why flood':
      '“It’s called the Little Dhala,” says Mrs Bhowmik. “It’s sensitive about it.”',
    'how does it walk|how does building walk|how do we make it walk':
      '“Thirty-six people turn thirty-six wheels,” says Mrs Bhowmik, “at the same moment, in the same direction.”',
    'what time is it|what time': '“Four,” says Mrs Bhowmik. “Nothing sensible has ever been asked at four.”',
    'is it safe|will it fall|will it fall over':
      '“I’ve done the sum eleven times,” says Mrs Bhowmik. “It came out *nine*.”',
    'what key for|what does key open|which key fits':
      '“I’ve an idea about that one,” says Mrs Bhowmik. “It’s long. It’s for somewhere that you’d have to *reach*.”',
    'can lift hear us|does lift hear us|can lift hear|is lift listening':
      '“It hears *buttons*,” says Mrs Bhowmik. “But I’ve always lowered my voice for the bad news.”',
    'did you know this would happen|did you see this coming|did you expect this|did you know it would flood':
      '“I knew that it would *rain*,” says Mrs Bhowmik. “I’ve been right about that since 1978. I was never any good at the date.”',
    'what is below ground floor|what is under ground floor|what is below us|what is under house|what is under building':
      '“*Shins*,” says Mrs Bhowmik. “There’s a door to them, behind the meters. I had it marked *Brooms*.”',
    'is it in lease|is it in my contract|is it in lease that i do knees|is it my job|do i have to do knees':
      '“Page nine,” says Mrs Bhowmik. “*Bulbs; Gutters; Joints.*”',
    'has it done this before|has building done this before|has this happened before|has this building done this before|did it do this before':
      '“It *tried* to,” says Mrs Bhowmik. “Eleven years ago. It got as far as a grunt.”',
    'does anybody sleep on ground floor|who lives on ground floor|anyone on ground floor|does anybody still sleep on ground floor|is anyone on ground floor':
      '“Not since the last time,” says Mrs Bhowmik. “There’s a rubber plant. It has been sent for.”',
    'who is landlord|does landlord know|who owns this place|who do we pay rent to|who’s the landlord':
      '“A *ministry*,” says Mrs Bhowmik. “It was closed down in 1981. We go on sending it the rent. Somebody goes on saying thank you.”',
    'which bit am i|which part is mine|which bit of it am i|what is my wheel|what part am i|which bit of it am i in my flat|what part of body is my flat|which part of body am i':
      '“You’re the *neck*,” says Mrs Bhowmik. “The last man would never turn his. We have only ever seen the one side of the river.”',
    'does rent go up|will rent go up|does rent go up if we walk|what about rent':
      '“It goes by the *view*,” says Mrs Bhowmik. “I’m afraid that there are going to be a good many views.”',
    'who’s it going up for|who is it going up for':
      '“It isn’t for *anybody*,” says Mrs Bhowmik. “That’s what it would like you to see.”',
    'why has it got legs': '“It’s by a *river*,” says Mrs Bhowmik. She looks at you with some patience.',
    'why come to me':
      '“You say good morning to the *lift*,” says Mrs Bhowmik. “The Chairman has only ever written to it.”',
    'does it hear that': 'The banister has moved over, by about an inch, to be under your other hand.',
    'where should i go|what should i do|what do i do':
      '“Up,” says Mrs Bhowmik. “Thirty-six kitchens, and a wheel in each. They’ll want to know *why*. Don’t begin with the knees.”',
    'why don’t we leave|why don’t we just leave|can we get out':
      '“By the front door?” says Mrs Bhowmik. Something floats in through it. It’s the *gate*.',
    'what if someone refuses to turn|what if somebody won’t turn|what if one wheel doesn’t turn':
      '“Then we limp,” says Mrs Bhowmik. “It’s nine floors. One doesn’t want to be *under* a limp.”',
    'are there children in building|how many children': '“Nineteen,” says Mrs Bhowmik. “They have found the *lift*.”',
    'is my flat ok|is my flat all right': '“You’re the *ankle*,” says Mrs Bhowmik. “I’d put your shoes on the bed.”',
  },
  scenes: {
    opening: {
      'are we going to drown|will we drown|are we safe|is it safe':
        '“Not if we can get thirty-six people to *agree*,” says Mrs Bhowmik. She thinks about them. “Can you swim?” she says.',
      'how does it work|how does house work|how do you make it walk':
        '“Everybody has a wheel in the kitchen,” says Mrs Bhowmik. “They all turn it at once, and it gets *up*. It has never been tried. They have never done anything at once.”',
      'where are others|where is everybody|where are tenants':
        '“In *bed*,” says Mrs Bhowmik. “There’s a dentist on the third who’s been told. He’s calling a meeting.”',
      'does house have knees|has house got knees|has it got knees|are those knees':
        '“*Two*,” says Mrs Bhowmik. “I wanted four. There was a meeting.” Under your feet the larger of them goes *tock*.',
      'why do you ask about knees|why knees|why ask about knees|what about knees':
        '“Because you’re standing on one,” says Mrs Bhowmik, “and it hasn’t been *bent* since 1978. I’d like somebody there who won’t shout.”',
      'what’s in cellar|what is in cellar|what’s below|what is below ground floor|what is down there':
        '“Shins,” says Mrs Bhowmik. “And the bicycles that people have forgotten.” She listens. “The shins are on the *left*,” she says.',
      'how much time do we have|how long do we have|how much time is left|how long have we got':
        '“It’s a step every ten minutes,” says Mrs Bhowmik. “There are nine to the first landing, and somebody’s *grandmother* lives on that. Say, an hour and a half.”',
      'why does nobody know|why does no one know|why don’t people know|how come nobody knows':
        '“It’s in the lease,” says Mrs Bhowmik. “If you wish a thing to be kept secret in this country, you put it in *writing*.”',
      'what happens if river gets higher|what if river rises|what if water gets higher|what happens if water rises':
        '“The fuses, at six,” says Mrs Bhowmik. “Then the ground floor. Then the Low Town, all of it, and they have nothing to stand up *with*.”',
      'what’s on drawing|what is on drawing|what does drawing show':
        'She lets you see one corner. It’s Tamarind House, in pencil, from the side. It’s got its washing out, and it’s in the middle of a *step*.',
    },
    clause: {
      'who has to turn them|who has to turn wheels|who turns wheels|who must turn them':
        '“*Everybody*,” says Mrs Bhowmik. “At the same moment. It was thought at the ministry that that would be the easy part.”',
      'how many wheels|how many wheels are there':
        '“Thirty-six,” says Mrs Bhowmik. “One to a kitchen. Thirty-five have been *oiled*. I go round at Diwali, and say that I’ve come about the gas.”',
      'whose fault was it|whose fault is it|who was to blame':
        '“It was my *hip*,” says Mrs Bhowmik. She says it to the bread bin, and quite loudly, towards the floor. Two storeys down somebody has stopped moving about.',
      'what is wheel for|what’s wheel for|why wheel|what are wheels for':
        '“Each of them’s a *muscle*,” says Mrs Bhowmik. “There are thirty-six. This one is the hip. The dentist’s a knee. You have got, I think, a toe.”',
      'what does rest of lease say|what else does lease say|what does lease say|what’s in lease':
        '*18: No brass instruments. 19: the Wheel. 20: Tenants shall remain seated while the House is in motion.* “I was rather proud of twenty,” says Mrs Bhowmik.',
      'why is it asking|why does wheel turn|why is wheel turning|what does it want':
        '“It has wet *feet*,” says Mrs Bhowmik. “It would like to get up. It was brought up not to, until everybody had said yes.”',
      'whose wheel isn’t turning|whose wheel is not turning|which wheel isn’t turning|which wheel is missing':
        'She holds up a finger, and counts the creaks. She gets to thirty-five. “3B,” says Mrs Bhowmik. She doesn’t look cross. She looks down, through two floors, at somebody’s *ceiling*.',
      'where do we go|where will it go|where would house go':
        '“*Up*, first,” says Mrs Bhowmik. “I drew it as far as that. After that there’s only an arrow, and I’m afraid that I had run out of paper.”',
      'who told you never to mention it|who told you not to mention it|why weren’t you allowed to say|who told you to keep quiet':
        '“The ministry,” says Mrs Bhowmik. “There’d been an election. The new man asked what it was *for*. I said, for getting up. He had me moved to car parks.”',
      'does it hurt it|does it hurt house':
        '“It’s stood in the wet since Monday,” says Mrs Bhowmik. “What do *you* think?”',
      'who else has one|who has wheel|how many wheels':
        '“Everybody,” says Mrs Bhowmik. “The Chairman has a *fern* on his.”',
      'why did nobody read it|why nobody read':
        '“It’s on page *four*,” says Mrs Bhowmik. “There’s a picture on page one.”',
      'who signed|did everyone sign':
        '“Every one of them,” says Mrs Bhowmik. “It comes after *No Brass Instruments*. By then people have stopped reading.”',
      'where is oil|is there oil|where is oil can|have you got oil':
        '“In my *handbag*,” says Mrs Bhowmik. “I never go out without it. There was an incident, at a christening, with a gate.”',
      'what happens if we all turn|what happens if we turn them all|what if we all turn|what happens when we turn them|what happens if everyone turns':
        '“Then it gets *up*,” says Mrs Bhowmik. She says it very quietly, as one says *ice cream* in front of a child.',
      'what happens if we say no|what if we refuse|what if we say no|what if nobody turns':
        '“It will ask again,” says Mrs Bhowmik. “It’s very well brought up. It will go on asking nicely until it’s up to its *neck*.”',
      'what does it want|asking for what|what is it asking for|what is it asking|what does wheel want':
        '“It would like to get up,” says Mrs Bhowmik. “It’s asking whether we’d *mind*.”',
      'what is clause twenty|what is clause eighteen|what comes after clause nineteen|what clause twenty':
        '“*The Tenant shall not lean out while the House is in Motion*,” says Mrs Bhowmik. “It was taken, I believe, for a figure of speech.”',
      'how do you know what it’s asking|how do you know what it wants|how do you know it’s asking':
        '“It’s the only thing that I ever taught it to *say*,” says Mrs Bhowmik.',
      'who wrote clause nineteen|did you write clause nineteen|who wrote clause|who wrote contract|did you write it':
        '“I did,” says Mrs Bhowmik. “There was a lawyer. But he’d only have made it *clear*.”',
      'why thirty five|is there flat without wheel|thirty five or thirty six|is there one flat without wheel|how many flats':
        '“Thirty-five, and *this* one,” says Mrs Bhowmik. “I’m an architect. One never counts the room that one’s standing in.”',
      'has it asked before|did it ask before|when did it ask last|has it ever asked':
        '“Once,” says Mrs Bhowmik. She looks down at the lino, for a moment, as one looks at somebody who is asleep.',
      'what does your wheel do|what is your wheel|what your wheel do|what does this wheel do':
        '“It’s the left *hip*,” says Mrs Bhowmik. “It does what hips do. It goes first, and it gets the blame.”',
      'did anybody ever turn it|has anyone turned it|did anyone turn it before|has it been turned before|did anybody ever turn it before':
        '“The gas man did,” says Mrs Bhowmik, “in 1986. We all had to let out our *curtains*.”',
      'you kept it behind bread bin|did you hide it behind bread bin|you hid robot behind bread bin':
        '“I’d tried it behind the *toaster*,” says Mrs Bhowmik. “It made the whole house jump.”',
      'who asks|who is asking|does house ask|the house asks':
        '“It’s *weight*,” says Mrs Bhowmik. “One side goes down, and thirty-six wheels feel it.” She puts the bread bin straight. “I always say *please* back.”',
      'left or right|which way|which way do i turn|what if one turns wrong way':
        '“To the *right*,” says Mrs Bhowmik. “If anybody goes left, we shall sit on the tram stop.”',
      'why hide it|why hide it behind bread|why did you hide wheel':
        '“One doesn’t like to be *looked* at,” says Mrs Bhowmik, “by something that one has let down.”',
      'who told you not to mention it|who told you|who told you not to':
        '“A man in a very good hat,” says Mrs Bhowmik. “It was thought that people wouldn’t want to pay rent for a *thigh*.”',
      'do all have to turn|do all of them have to turn|what if one’s on holiday|what if someone is away':
        '“Thirty-five would do it, with a limp,” says Mrs Bhowmik. She isn’t looking at the floor. “It rather depends on which.”',
      'when did you last sleep|when did you sleep|have you slept':
        '“I had a very nice hour on *Thursday*,” says Mrs Bhowmik.',
      'does it want to run away|what does it want to run away|want to run':
        '“It has never so much as seen the *post office*,” says Mrs Bhowmik.',
    },
    meeting: {
      'do they believe her|do they believe you|do they believe tuli|does anyone believe her':
        '“She’s *eleven*,” says the Chairman. Somebody’s wheel goes round by itself, three floors up. You hear a saucepan fall off it. “Twelve in May,” says the Chairman, more thoughtfully.',
      'how can we convince them|how do we convince them|how do we persuade them':
        '“They won’t do it for the *river*,” says Mrs Bhowmik. “They might for the bicycles.”',
      'what does tuli know|what do you know tuli|what do you know':
        '“It’s got *eyes*,” says Tuli. “And it likes being told where it’s going. I’ve read it the bus map.”',
      'why don’t you listen to her|why does nobody listen to her|why don’t you listen':
        '“She isn’t on the *agenda*,” says the Chairman. He looks. “She is,” he says. “She’s Item Two.”',
      'where are wheels|where is my wheel':
        '“In your *kitchens*,” says Mrs Bhowmik. “Red. Mrs Patel dries her tea towels on hers.” There’s a silence, in which a great many people think of a tea towel.',
      'how long until we drown|how long do we have|how much time do we have':
        '“A step every ten minutes,” says Mrs Bhowmik. The bottom row of the Association stands up, and sits down one higher.',
      'why do you think that|how did you find out|how can you tell':
        '“I’ve seen the *eyes*,” says Tuli. “They’re in the water tanks. I’ve got a key.” Nobody hears, because of the helmet. She says it again, to you, with her hands.',
      'how do you know|how do you know it’s robot|tuli how do you know':
        '“I’ve seen the *eyes*,” says Tuli. “They’re in the water tanks. I’ve got a key.” Nobody hears, because of the helmet. She says it again, to you.',
      'what did you find|what have you found|what did you find tuli|where are eyes|where are its eyes':
        '“On the *roof*,” says Tuli. “With lids on. I gave one a wipe, and it looked at me, and then it looked at the school.”',
      'what is on ninth floor|what’s on ninth floor|what’s up there|what is upstairs':
        '“Me,” says Tuli. “And a door that isn’t on the plan. There’s a *tube* in it, that you talk down, and somebody’s left a cushion.”',
      'what’s on agenda|what is on agenda|what does agenda say|what else is on agenda':
        '*1: Bicycles. 2: That We Are A Robot (Miss Tuli). 3: Gutters. 4: The Smell On Six.* “It’s in order of *receipt*,” says the Chairman.',
      'what happens if they vote no|what if they vote no|what if they say no|what happens if we lose vote':
        '“Then it’s the *bicycles*,” says Mrs Bhowmik, “and we’ll all go up a step, and vote again. There are eighty-one steps.”',
      'what happens if i do nothing|what if i do nothing|what if nobody does anything':
        '“Then we shall be through Item One by *six*,” says the Chairman. The river has got to the bottom row’s knees. “Possibly swimming,” he adds.',
      'what’s under helmet|what is under helmet|why do you wear helmet|why helmet':
        '“*Me*,” says Tuli. “It’s in case we fall over. I’m the only one who’s thought about falling over.” Several people put a hand on top of their heads.',
      'who hasn’t come|who isn’t here|who is missing|who did not come':
        '“3B,” says the Chairman. “Apologies.” He has it written down already. It’s in the *printed* part.',
      'what do we need to do|what do we have to do|what should we do|what must we do':
        '“Turn thirty-six wheels,” says Mrs Bhowmik, “at once, the same way. They’ve never all turned off a *tap*.”',
      'who in favour|who agrees|who votes for': 'Nine hands go up. It turns out that they are for the *bicycles*.',
      'who is chairman|who is that man':
        '“Dr Pinto,” says Mrs Bhowmik. “Teeth. He’s the *right knee*. We don’t tell him when he’s talking.”',
      'how many bicycles': '“*Eleven*,” says the Chairman. “There is a hook for *nine*.”',
      'where is head|where is robot’s head|where is its head|who is head':
        '“*Me*,” says Tuli. “I’m the ninth floor. I’ve got a window for each ear.”',
      'is river tenant|is river member|does river want to join|can river join|river wants to join is it tenant|is it member|is it tenant':
        '“It would want two *references*,” says the Chairman, “and it has only ever lived in a bed.”',
      'whose bike is pink one|whose pink bike|whose bicycle is pink|whose bike is that|who owns pink bike':
        '“It has a *basket*,” says the Chairman. He has gone much the same colour. “One has to take one’s ferns out somehow.”',
      'who isn’t here|who is missing|has somebody checked|is anyone missing|who is not here|who isnt here':
        '“Apologies for absence,” says the Chairman, and reads them out. There is only the one. Mrs Bhowmik has found something the matter with a *banister*.',
      'why is old man from 3b not here|where is mr daulat|where is 3b|why isn’t mr daulat here|why is 3b not here':
        '“He sends his *apologies*,” says the Chairman. “He’s sent them to every meeting since the flood. We’ve never liked to ask what for.”',
      'why are you scared of item two|why not item two|why avoid item two|are you scared of item two':
        '“Item one has *hooks*,” says the Chairman, very low. “One knows where one is, with a hook.”',
      'what can it do|what can robot do|what can it do this robot|what does robot do':
        '“*Stairs*,” says Tuli. “It’s got loads.”',
      'who is against standing up|who is against|is anyone against|who against':
        'The whole of the fourth floor is. It comes out that they had heard *standing orders*.',
      'is dentist best we could do|why is dentist chairman|why dentist|who elected him|is dentist best we could do for chairman':
        '“He’s the only one who can make people stop *talking*,” says Tuli.',
      'does anyone know how to steer|who can steer|who can drive|can anyone drive this|does anyone know how to drive':
        'Tuli has her hand up. She has both of them up. She is holding up somebody else’s as *well*.',
      'can you swim|can you swim sir':
        '“I have a *certificate*,” says the Chairman. He looks at the letter boxes. “It was a warm bath. I mean, a public one.”',
      'how quickly is it rising|how fast is water rising|how fast is it rising':
        '“One step for every *amendment*,” says Mrs Bhowmik.',
      'who can’t do stairs|anyone who can’t do stairs|does anybody have someone who can’t do stairs':
        'Three hands go up. Then there are nine more, with a chair between every two of them, and the whole of the second floor has begun to ask *who has got Grandmother*.',
      'how many have to agree|how many votes|how many have to agree in rules':
        '“All of us,” says the Chairman. He turns the page. “It’s why we’ve never had a *plant*.”',
      'what are you expecting|what are you expecting tuli': '“*Stairs*,” says Tuli. “Going the other way.”',
      'all those with wet feet|vote on robot|can we vote on robot':
        '“*Aye*,” says the bottom step. The Chairman writes it down. He lifts one foot out of the minutes. “Aye,” says the Chairman.',
      'where are your parents': '“Third row,” says Tuli. “They’re voting *against*. They don’t know what it is yet.”',
      'who is in charge|who is chairman':
        '“I am in the *chair*,” says the Chairman. He’s on the fourth stair, in a dressing gown.',
      'how do we get them to agree|how can we make them agree':
        '“Get to item *two*,” says Tuli, from under his elbow. “He’s been on bicycles since I was *born*.”',
      'does it have name|what is its name': '“I call it *Tam*,” says Tuli. “It doesn’t mind.”',
    },
    pilot: {
      'does mrs bhowmik know|does she know|does shirin know':
        '“She thinks that it was her *hip*,” says Mr Daulat. “She got up in the meeting, and said so. I’ve left a fish at her door every Friday since. I thought that she’d take it for a cat.”',
      'did you stop house|did you stop it|did you hold wheel|was it you':
        '“With *these*,” says Mr Daulat. He looks at his hands, as one does at two people who had only done what they were told.',
      'why did you hold wheel|why did you hold it|why did you stop house':
        '“It’d have thrown her out of *bed*,” says Mr Daulat. “She weighed no more than a coat. I said to it: in the morning. I said *please*.”',
      'how did your wife die|how did she die|what did she die of':
        '“Quietly,” says Mr Daulat. “About six. The *Padma* was going by, with her lamps on. She said, *late again*.”',
      'do you feel guilty|do you blame yourself|do you feel bad':
        '“I carried their *cot* out,” says Mr Daulat. “It was wet through. They gave me a cup of tea for it. I drank it. That’s what I think about. That I drank it.”',
      'does anybody else know|does anyone else know|who else knows':
        '“Nobody,” says Mr Daulat. Through the ceiling there comes, quite distinctly, the sound of somebody *not* walking about.',
      'who are cups for|who are two cups for|why two cups|who is second cup for':
        '“Meena’s is the one with the handle to the *left*,” says Mr Daulat. “I do it before I’ve thought. And then I’d have to put it away.”',
      'what’s white line|what is white line|what happened to your hands|what are lines on your hands':
        '“That’s the *rim*,” says Mr Daulat. He fits his hands back on to it. They go into their own places, like spoons. “It pulled,” he says, “for five hours.”',
      'what is wrong with left knee|what’s wrong with knee|what is wrong with knee|why can’t house stand up|why can’t it stand up':
        '“There’s nothing *wrong* with it,” says Mr Daulat. “It’s me. I’m leaning on it.” He looks round at the wheel, and it gives him a very small push.',
      'what happens if you don’t turn it|what if you don’t turn it|what if you won’t turn it':
        '“Thirty-five can’t do it,” says Mr Daulat. “I’ve felt them try.” The floor lifts, by a finger, and comes down again under the two of you. “That was them,” he says.',
      'how high is water|how high is river|how high is it now':
        '“It’s on the second landing,” says Mr Daulat. He hasn’t looked. He has one hand flat on the lino. “It’s a spring tide, with a good deal of *furniture*.”',
      'what was your job|what did you do|what was your work|were you pilot':
        '“River pilot,” says Mr Daulat. “Thirty years. I’d bring them in from the bar, and hand them over, and go home.” He looks at the wheel. “I know when a thing wants to get *under way*.”',
      'did it hurt': '“Not till I let *go*,” says Mr Daulat.',
      'who is meena|what was meena like|what wife like':
        '“She’d shout at the ferries,” says Mr Daulat. “She said, *you’re late*. They’d toot.”',
      'who are eight families|what happened eight families|did anyone die|did eight families get out|did families get out|did they get out|were families ok':
        '“Nobody drowned,” says Mr Daulat. “There was a sewing machine. There was a *cot*.”',
      'is that why you never turned it|is that why you stopped|is that why you never turned it again|why did you never turn it again':
        '“I *oiled* it,” says Mr Daulat. “Every Friday. One can’t share a kitchen with a thing, and not feed it.”',
      'why did she take blame|why did she take blame for you|why did she say it was her hip|why did she cover for you':
        '“I thought that she’d got it *wrong*,” says Mr Daulat. “I’d lie there at night, and be sorry for her drawing.”',
      'what did you tell people|what did you say to people|what did you tell them|what did you tell people all these years':
        '“*Good morning*,” says Mr Daulat.',
      'what time did she die|what time was it when she died|when did she die|when did meena die|what time was it':
        '“Twenty past six,” says Mr Daulat. “She’d stopped up for the six o’clock. It was *late*. She was so pleased.”',
      'can we stand on one leg|can house stand on one leg|can it stand on one leg|can it hop':
        '“A heron can,” says Mr Daulat. He thinks about it. “A heron’s got no *tenants*.”',
      'was this hers|is this her cup|what did she take in it|how did she take her tea':
        '“Three sugars,” says Mr Daulat. “She told the doctor *one*. He used to look at me.”',
      'did it pull|did wheel pull|did it hurt your hands': '“Like a *ship* that has seen the sea,” says Mr Daulat.',
      'you held it whole night|did you hold it all night|held it all night':
        '“I sang to it,” says Mr Daulat. “I’d run out of *please*.”',
      'who left light on|did you never wonder|who left light on for you':
        '“On the third landing,” says Mr Daulat slowly. “Fridays. I thought that it was a *fault*.”',
      'what did she say about ferries|what did she say|what did meena say':
        '“She said, *that one’s late*,” says Mr Daulat. “Then she asked me if I’d had my tea.”',
      'why did you never tell her|why didn’t you go up and tell her|why never tell her':
        '“It’s forty-one *stairs*,” says Mr Daulat. “I’ve been as far as forty.”',
      'why is it still warm|is it still warm|who’s second cup for':
        '“I make it for *two*,” says Mr Daulat. “I never learned the other one.”',
      'why won’t you turn your wheel|why don’t you turn your wheel|why not turn wheel':
        '“I held it once, when it should have turned,” says Mr Daulat. “I don’t trust my hands with it. They did what I *wanted*.”',
      'what did doctor say|what was wrong with meena|what was wrong with her':
        '“That she wasn’t to be moved,” says Mr Daulat. “He said it very quietly. The *house* heard him.”',
    },
    pipe: {
      'have you forgiven him|do you forgive him|did you forgive him|can you forgive him':
        '“In about *ten minutes*,” says the pipe. “Eleven years ago. I’d only to look at the drawing. After that I was merely cross about the stairs.”',
      'why didn’t you talk|why didn’t you talk for eleven years|why haven’t you spoken':
        '“I’d got my hand *up* to knock,” says Mr Daulat. “I was saving her the trouble,” says the pipe. “Every Friday, at six.”',
      'did you eat fish|what did you do with fish|did you like fish':
        '“I gave it to the *Chairman*,” says the pipe. “He thinks that he’s popular.”',
      'what did he do wrong|what did he do':
        '“He stopped a house,” says the pipe, “so that somebody could look out of the *window*. I’ve been trying for eleven years to find the mistake.”',
      'do you miss each other|do you miss him|do you miss her|did you miss each other':
        '“It’s *two floors*,” says Mr Daulat. “It’s forty-one stairs,” says the pipe. They’ve both said it rather fast.',
      'are you in love with her|do you love her|do you love him|are you in love with him':
        '“I know what she *weighs*,” says Mr Daulat. “On the third tread. I don’t know what one calls that.” From up the pipe there’s no sound whatever.',
      'what happens on three|what happens at three|what is on three|what do we do on three':
        '“Everybody pulls,” says the pipe. “And you’d better hold on to your *crockery*.” In thirty-four kitchens there’s a rush to the shelves.',
      'was she comfortable|was meena comfortable|did she suffer|was she in pain':
        '“I’d put her by the window,” says Mr Daulat, to the sink. “She’d the *ferries*.” It’s a minute before the pipe says anything. “Good,” says the pipe.',
      'what happens if she doesn’t answer|what if she doesn’t answer|what if nobody answers':
        '“She’s *there*,” says Mr Daulat. “I can hear her not breathing. I’ve listened to that ceiling for eleven years.”',
      'what happens if i do nothing|what if i do nothing|what if you do nothing':
        '“Then we’ll have *talked*,” says the pipe. “I should be sorry to drown directly afterwards. Do take hold of something.”',
      'why didn’t you say anything|why did you never say anything|why didn’t she say anything|why did you not tell him|why did she never say':
        '“He’d have had to say that he was *sorry*,” says the pipe. “He had just buried his wife. I thought that I’d wait until he was less busy.”',
      'what does drawing show|what’s on drawing|what is on drawing':
        '“One man,” says the pipe, “on the *left* knee, pulling the wrong way. It’s as plain as a signature. It came out of my ceiling, at ten past one.”',
      'can he turn wheel now|can you turn wheel|can you turn it now|will you turn wheel':
        'He puts his hands where the white lines are. It comes round to him as a dog does. “I never *broke* it,” says Mr Daulat. “I only asked it to wait.”',
      'how long since you talked|when did you last talk|when last talk':
        '“Eleven years,” says Mr Daulat. “I left a fish on her mat, Fridays. One doesn’t have to *say* anything, with a fish.”',
      'did she know|how did she know|did you know': '“I can read a *drawing*,” says the pipe.',
      'how did she know signal|why did she know signal|how long have you known signals|how do you know signals|how did you know signal':
        '“One can’t live over a pilot for thirty years,” says the pipe, “and not know when he’s going *astern*.”',
      'how long has she known|how long have you known|when did you know|since when did you know|how did you know it was him':
        '“Since ten past one that night,” says the pipe. “I felt him take *hold*.”',
      'did you two talk through that pipe before|have you talked through pipe before|did you talk through pipe|ever talk through pipe':
        '“He used to *cough* in it,” says the pipe. “I’d run the tap. One didn’t like to seem not to have heard.”',
      'have you been lonely|are you lonely|if she’s been lonely|is she lonely|has she been lonely':
        '“I’ve had the *plumbing*,” says the pipe. And then, a good deal smaller, for a pipe: “Fridays were nice.”',
      'what is slow ahead|what does slow ahead mean|what is slow ahead for|what slow ahead|what’s slow ahead for':
        '“It’s for the engine room,” says Mr Daulat. “It’s when you’d like to get there, and not to *hit* it.”',
      'who taught you to knock|who taught you knock|where did you learn to knock': '“*Fog*,” says Mr Daulat.',
      'is water in kitchen|is water in here|how high is water now|is water in kitchen yet':
        '“It’s at the mat,” says Mr Daulat. He lifts up one foot, without looking, and it goes by *underneath*.',
      'did you catch fish|did you catch fish yourself|where did you get fish|did he catch fish':
        '“Off the window sill,” says Mr Daulat. “With a pin. One can’t *buy* a thing like that.”',
      'flirting through plumbing|are you flirting|have you been flirting|have you two been flirting|you two have been flirting through plumbing':
        '“We have been *estranged* through the plumbing,” says the pipe. “It’s a great deal more work.”',
      'what did you mean to say|what did you mean it to say|what does three and one mean|three and one what did you mean it to say':
        '“*Are you there*,” says Mr Daulat. “It’s the same, only you hang on to the last one.” “I *was*,” says the pipe.',
      'why did you never come down|why did she never come down stairs|why didn’t you visit|why did she never come down|why did you never go up':
        '“I got as far as the *fourth*,” says the pipe. “Most Sundays. It’s a very nice landing.”',
      'who left fish|who left fish him or her|who sent fish|who was leaving fish':
        '“I did,” says Mr Daulat. “I *know*,” says the pipe. “It was a cat with such large shoes.”',
      'did meena know about pipe|did meena know mrs bhowmik|did meena know her|did meena use pipe|did meena like her':
        '“She’d *sing* up it,” says Mr Daulat. “Of a morning.” For a moment there is only water. “I used to do the alto,” says the pipe.',
      'is this line private|is anyone listening|can others hear|who is listening|can anyone hear us':
        '“Perfectly private,” says the pipe. “*Perfectly*,” say a good many others.',
      'what is signal for thank you|what is signal for sorry|what signal for thank you is|signal for thank you':
        '“There isn’t one,” says Mr Daulat. “You dip your *flag*.” Two floors up, somebody lets a blind down by about a foot, and pulls it up again.',
      'does she know about ferries|tell her about ferries':
        '“There were *two*,” says Mr Daulat, into the sink. “I *saw* them,” says the pipe. “I was up.”',
      'who made up signals|when did you last use them|who made signals':
        '“He did,” says the pipe. “There’s one for *the milk’s gone off*. I’ve never had to use it. I’ve bought very good milk.”',
      'how many years fish|what fish|for how many years|how long did he leave fish':
        '“Five hundred and *seventy-two*,” says the pipe. “I don’t care for fish.”',
      'why let them say it was your hip|why did you say it was your hip|why take blame':
        '“He’d a *funeral* to see to,” says the pipe.',
      'was that slow ahead|is it one two three go|on three or go':
        '“*On*,” says the pipe. “I’ve never understood what people do with the *go*.”',
      'what did i say|what did i just say|what does one knock mean|what does one mean':
        '“You’ve asked her for her *papers*,” says Mr Daulat.',
      'what was her favourite|what was her favourite boat|which boat did meena like':
        '“The *Rosamund*,” says Mr Daulat. “She’d a list to the left. Meena said that it was only manners.”',
      'what do you need mrs bhowmik|ask her what she needs|what does she need':
        'It’s some time before the pipe says anything. “I’ve a jar,” it says, “that I can’t *open*.”',
    },
    standing: {
      'where does house want to go|where does it want to go|what does house want':
        'You put your hand on the wall, and ask. Under your feet one knee gives, by the width of a coin. It’s the one on the side where the *candles* are.',
      'are there people down there|is anybody down there|are people there|who is down there':
        '“On every *roof*,” says Tuli. “There’s one with a trumpet.” You can hear it, now that she has said so. It isn’t very good. It doesn’t stop.',
      'can we save them all|can we save them|can we save everybody|is there room for them':
        '“It’s nine floors,” says Mrs Bhowmik. “I always said that the corridors were too *wide*. I was told that it was a waste.”',
      'is it dangerous|is it safe|is it risky':
        '“It’s a building on *legs*,” says Mrs Bhowmik, “in a river, in the dark, with the fourth floor steering. Yes.”',
      'what would happen to house|what will happen to house|what happens to house':
        '“It was built to be *leaned* on,” says Mrs Bhowmik. She gives the wall a pat. One can hear that she’d like it to be true.',
      'where do you want to go|where do you want to go tuli|where should we go tuli':
        '“*There*,” says Tuli. She doesn’t point. She has got hold of one of the great eyes, and turned it; and the whole house is looking at her school.',
      'where would you go|where would you go mrs bhowmik|what would you do|what do you want to do':
        '“I’m seventy-one, and I’m holding a *hip*,” says Mrs Bhowmik. “I only know what it was built for. I wrote it on the first sheet. *For getting people out of the wet.*”',
      'what happens to them if we leave|what if we leave them|what happens to low town|what happens if we go to hills':
        '“It’s nine streets,” says Mr Daulat, down the tube, “and the tide’s got two hours in it yet.” He knows what that comes to. One can hear him put it *down*.',
      'what happens if we kneel|what happens to us if we kneel|what if we kneel|what if we kneel in gap':
        '“It’d come up to the sixth floor,” says Mrs Bhowmik, “and *lean*. We’d have to hold all the wheels till the ebb. Five hours.” There’s a cough in the tube. “It can be done,” says Mr Daulat.',
      'can house survive it|will house survive|can house do it|can it take it|will it hold':
        '“I gave it one chance in *nine*, to stand,” says Mrs Bhowmik. “It’s standing. I have stopped doing the sum.”',
      'how long can you hold on|how long can we hold|how long can they hold':
        '“As long as nobody *sneezes*,” says Mrs Bhowmik. From thirty-six kitchens there comes the sound of people thinking about their noses.',
      'what does tuli say|what does tuli want|what do you want tuli|what would you do tuli':
        '“That’s Miss *Farida*,” says Tuli. She has turned one of the great eyes by its rim, and is holding it there with both arms. “That’s her on the gym. She’s got the *hamster*.”',
      'what happens if i do nothing|what if i do nothing|what if we stay here':
        '“Then we’re a very tall thing in a river,” says Mrs Bhowmik, “with a good *view*.” One of the candles in the Low Town has gone out.',
      'what do we do|where do we go|where to':
        '“I only *drew* it,” says the speaking tube. “I never got as far as *where*.”',
      'who is in low town|how many people in low town|who are people|who has candles|who’s got candles over there|are there kids|are there kids there':
        '“That’s my *school*,” says Tuli. “That’s Miss Farida. She’s on the *gym*.”',
      'can house swim|does it float|can it float|can it swim':
        '“It can *stand*,” says Mrs Bhowmik. “I was told at the time not to be greedy.”',
      'how many are down there|how many are there down there|how many people down there|how many are there':
        '“Four hundred,” says Tuli. “I did the candles. There’s one that’s a *cat*.”',
      'does it hurt your knee|does your knee hurt|how is knee|is knee all right':
        '“It’s *humming*,” says Mr Daulat. “I’d forgotten. It used to do that when she had the wireless on.”',
      'will knee hold|if knee will hold|will your knee hold|can knee hold':
        '“It held for five hours the *wrong* way,” says Mr Daulat. “I’d like to see what it does when it’s asked.”',
      'will wall hold|will wall hold if we lean on it|can we lean on wall|is wall strong':
        '“It was built by whoever was *cheapest*,” says Mrs Bhowmik. “So were we. I expect that they’d hold each other up.”',
      'is house happy|is it happy|is house ok|is house all right':
        'From the ninth floor to the first, one after another, with nobody near them, the *doorbells* ring.',
      'how deep is river there|how deep is it|how deep is it round shins|how deep is water here':
        '“It’s *knee*-deep,” says Mr Daulat. One can hear that he has been waiting to say it.',
      'who broke river wall|what broke wall|how did wall break|who broke wall|why is wall broken':
        '“The *river*,” says Tuli. “It wanted to see what was on the other side.” She seems to think that fair.',
      'have we got enough tea|is there enough tea|have we got enough tea for nine streets|do we have enough tea':
        '“There’s the *tea*,” says Mrs Bhowmik. “It’s cups. They’ll have to be the kind of people who don’t mind whose.”',
      'does it have arms|has it got arms|where are arms|does house have arms':
        '“*Balconies*,” says Mrs Bhowmik. “I told the ministry that they were for washing.”',
      'what do eyes do when they’re sad|do eyes cry|can it cry|what do eyes do when sad':
        '“There’s an *overflow*,” says Mrs Bhowmik. “People are always writing to me about that gutter.”',
      'are my plants ok|is my plant all right|is my plant ok|are my things ok':
        '“I’ve got it on my *lap*,” says somebody, down the tube. “It’s looking out of the window.”',
      'how many can we fit|how many can we fit on stairs|is there room for everyone|how many people can we take|how many fit on stairs':
        '“Four to a stair,” says Mrs Bhowmik. “*Five*, if they’re on speaking terms.”',
      'can your knee take it|can knee take it': '“It’s had eleven years’ *rest*,” says the tube, in Mr Daulat’s voice.',
      'how many people on roofs|how many on those roofs|count people on roofs':
        '“Two hundred and *six*,” says Tuli, “and a goat.” She looks again. “Seven. One was under the goat.”',
      'is gap as wide as house|exactly as wide as house|is gap exactly as wide':
        '“To the *brick*,” says the tube. “I did the wall as well. I thought, one never knows.”',
      'what does it look at when you’re not here|what does it look at|what do eyes look at':
        '“The *trams*,” says Tuli.',
      'can we get up again|if we kneel can we get up|get up again after kneeling':
        '“It has got up *once*,” says the tube. “It’s considerably more than it had done yesterday.”',
      'where did eight families live|where are eight families now|was it down there':
        '“*Lantern Street*,” says the tube, in Mr Daulat’s voice. “I carried the beds.” It’s the one on the left. It has got the fewest candles.',
      'do we have room|have we got room|we have room right':
        '“There are a hundred and sixty-two *stairs*,” says the tube. “At two to a stair, and three where they’re fond of each other.”',
      'what does house want|has anybody asked it|has anyone asked house':
        'You put your hand on the parapet. It’s leaning. It isn’t much; you could put it down to the *wind*, if there weren’t all those candles on that side.',
      'what do you see|what can you see':
        '“Candles,” says Tuli. “On all the roofs. There’s a man down there with a *dog* on his head.”',
      'can house carry everybody|can we carry everybody|is there room for everybody':
        '“There are thirty-six sofas,” says Mrs Bhowmik, “and a good deal of *stair*.”',
      'is it tired|is house tired':
        '“It’s been sitting down for *forty* years,” says Mrs Bhowmik. “I should think that it’s lovely.”',
      'who do we save first|who should we save first': '“Whoever has the smallest *candle*,” says Mrs Bhowmik.',
      'how long can it stand|how long can house stand':
        '“Till somebody’s arm gives out,” says Mrs Bhowmik. “Mine’s seventy-one.”',
    },
  },
  cast: {
    shirin: {
      'how long you live here|how long you here|how long you architect':
        '“Forty-seven years,” says Mrs Bhowmik. “I asked for a flat with a view of the *hip*.”',
      'have you eaten|are you hungry':
        '“A biscuit,” says Mrs Bhowmik. “One doesn’t stand up in a house on an *empty* stomach.”',
      'were you married|did you marry|are you married':
        '“I was asked by a man who did bridges,” says Mrs Bhowmik. “He was very good. They all stood *still*.”',
      'favourite|what you like': '“A good hinge,” says Mrs Bhowmik.',
      'where you from|where you grow up':
        '“Up the river,” says Mrs Bhowmik. “It’s brought me some of it *back*, this evening.”',
      'do you like daulat|do you love him|what think of daulat|do you like mr daulat':
        '“He’s changed his slippers,” says Mrs Bhowmik. “They don’t drag. I lay awake for a *week*.”',
      'why you never tell|why didn’t you tell them|why lie':
        '“I did tell them,” says Mrs Bhowmik. “In 1994, under Any Other Business.”',
      'are you cold|are you wet|are you soaked|are you freezing':
        '“I’m *damp*,” says Mrs Bhowmik. “It’s on the drawings.”',
    },
    rafiq: {
      'how long you live here|how long you here':
        '“Thirty years,” says Mr Daulat. “She chose it. You can see the *ferries*.”',
      'have you eaten|are you hungry': '“There’s rice,” says Mr Daulat. “There’s always a bit *too much*.”',
      'what you miss|do you miss her|do you miss your wife': '“Being told,” says Mr Daulat.',
      'do you like shirin|do you love mrs bhowmik|why fish':
        '“She’s thin,” says Mr Daulat. “She lives on *toast*. You can hear it.”',
      'how long were you married|how long married|how long were you together':
        '“Thirty-one years,” says Mr Daulat, “and a *morning*.”',
    },
    tuli: {
      'how do you know|how do you know that':
        '“I’ve seen its *eyes*,” says Tuli. “They’re as big as a bath. I’ve got a key for them.”',
      'why helmet|why are you wearing helmet|why wear helmet':
        '“It’s *raining plaster*,” says Tuli. A piece bounces off her. “See?”',
      'what else you found|what you find':
        '“There’s a *tail*,” says Tuli. “It’s folded. I’m not supposed to have *said*.”',
      'have you eaten|are you hungry': '“I’ve got crisps,” says Tuli. “I’ve got them for the *journey*.”',
      'where your mum|where parents': '“She’s the right elbow,” says Tuli. “She’s *warming up*.”',
      'are you scared|are you afraid': '“Only that we’ll sit down again,” says Tuli.',
      'how do you know|how did you find out|how did you know it was robot|how do you know it’s robot':
        '“I asked the *lift*,” says Tuli. “It said, *Going up*. So I went up.”',
      'how did you get on roof|how do you get on roof|how did you get up there':
        '“You go up till there isn’t any more *up*,” says Tuli, “and then there’s a hatch.”',
    },
  },
};
