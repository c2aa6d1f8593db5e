import type { Stock, Temper } from '../../../world/story';

/** How people of each temper put it, when the story has no words of their own for them. */
export const tempers: Record<Temper, Stock> = {
  grand: {
    question: [
      '“One has *people* to know {asked},” says {who}. There is a look round for the people. There are no people.',
      '“I was never told {asked},” says {who}. “I was told that it had been seen to.”',
      '“You ask {asked},” says {who}, “as if I had ever had to *do* anything about it.”',
      '“I could command somebody to find out {asked},” says {who}. “I suppose that it would have to be you.”',
      '“There was a speech about {asked},” says {who}. “It was a magnificent speech. I gave it. I have no idea what it meant.”',
      '“You are the first who has dared to ask {mine},” says {who}, and is silent, and then says, rather smaller, “I should like to have been asked before.”',
      '“History will say {mine},” says {who}. “I have left instructions.”',
      '“You wish to know {mine}? *You?*” says {who}. And then, since nobody else has ever wished to, you are told. It takes some time. There are gestures.',
    ],
    will: [
      '“I do not {favour},” says {who}. “It is done *for* me.” There is a pause, in which it is not done. “How does one begin?”',
      '“I shall {favour},” says {who}, “and you will not speak of it.” It is done with a great flourish, and only slightly wrong.',
    ],
    order: [
      '“You *order* me to {favour}?” says {who}, and rises to a full height. It is a long way up. Then it is done, to your astonishment, and rather well.',
      '“{Favour}?” says {who}, in the voice for balconies. A pause. “Nobody has told me to do anything since my nurse. I had forgotten how *restful* it is.”',
    ],
    propose: [
      '“{Favour},” says {who}, gazing over your head at posterity. “Yes. Let it be written that I thought of it.”',
    ],
    speech: [
      '“{Heard},” says {who}, as one unveils a statue. “Let it be known.”',
      '“{Echo}?” says {who}. “And nobody *informed* me?”',
      '“{Echo}? How very affecting,” says {who}, and appears, a moment later, actually to be affected, and to find it awkward.',
    ],
    do: [
      '“In my presence,” says {who}, “people do not {do}.” You have, though. “Evidently,” says {who}, “they *do*.”',
      '“{Doing}!” says {who}. “One sees it done so rarely by anybody one *knows*.”',
    ],
    remark: [
      '“I once had a man for that,” says {who}.',
      '“You may continue,” says {who}, who had not been asked.',
      '“It wants a trumpet,” says {who}, after reflection.',
      '“I shall allow it,” says {who}, when it is quite over.',
      '{who} inclines a head at it, a quarter of an inch, as one does to a lesser cousin.',
    ],
    tellMe: [
      '“{About}!” says {who}, and takes up a position. You gather that there is a long version, and that this is it.',
    ],
  },
  dry: {
    question: [
      '“If I knew {asked},” says {who}, “I’d be somewhere else, with my feet up.”',
      '“I don’t know {asked},” says {who}. “I did ask. They gave me a leaflet.”',
      '“People who can tell you {asked},” says {who}, “generally want something signed.”',
      '“There are two schools of thought about {asked},” says {who}. “They’re both shut.”',
      '“I stopped wondering {asked},” says {who}, “about the time that I stopped expecting to be thanked.”',
      '“I’ll tell you {mine},” says {who}. “Low expectations, and a good coat.”',
      '“There’s a story about {mine},” says {who}. “It isn’t funny. I only tell it as if it were.”',
      '“You want to know {mine}?” says {who}. “So did my doctor.”',
    ],
    will: [
      '“I’ll {favour},” says {who}. “I’d nothing planned but dread.”',
      '“I can {favour},” says {who}, “in the sense that nobody’s ever stopped me in time.”',
    ],
    order: [
      '“{Favour},” repeats {who}. “Anything else, while I’m at it? The moon?” But it has been done before you have thought of an answer.',
      '“I’d rather not {favour},” says {who}, doing it. “I’d like that minuted.”',
    ],
    propose: [
      '“We {favour},” says {who}, “and then what usually happens, happens. All right. I’ve had worse Tuesdays.”',
    ],
    speech: [
      '“{Heard},” says {who}. “Well, that’s cheered *everybody* up.”',
      '“{Echo}?” says {who}. “I’ll alert the newspapers.” It is not said unkindly.',
      '“{Echo}?” says {who}. “I’m sorry. That was my interested face. I don’t get it out much.”',
    ],
    do: [
      '“You’ll want to {do} *again* tomorrow,” says {who}. “That’s how it starts.”',
      '“{Doing},” says {who}, to nobody. “I gave up a pension for this.”',
    ],
    remark: [
      '“I’ve seen worse ideas,” says {who}. “They had uniforms.”',
      '“Well, that’s *that* done,” says {who}. “Only everything else, now.”',
      '{who} looks at it, and at you, and takes out a watch, and puts it away again.',
      '“Feel better?” says {who}. “No, I’m asking. I might try it.”',
      '“I didn’t see that,” says {who}. “I want to be clear about how much I didn’t see that.”',
    ],
    tellMe: ['“{About}?” says {who}. “It started badly, and then there was a middle.”'],
  },
  warm: {
    question: [
      '“Bless you, I don’t know {asked},” says {who}. “But I’ll worry about it *with* you, if that’s any use.”',
      '“Now who’s been making you wonder {asked}?” says {who}, and feels your forehead.',
      '“I never did find out {asked},” says {who}. “I’d always got something in the oven.”',
      '“I couldn’t tell you {asked}, not to swear to,” says {who}. “Have you *eaten*? It’s a question that gets bigger when you haven’t eaten.”',
      '“My mother could have told you {asked},” says {who}. “She’d have been wrong, but you’d have felt ever so much better.”',
      '“Nobody’s asked me {mine} in years,” says {who}, and has to find something to do with both hands. “Well! Sit down, then.”',
      '“You don’t want to hear {mine},” says {who}. You say that you do. “*Do* you?” says {who}, and is quite pink.',
      '“I’ll tell you {mine} one day,” says {who}, “with a cake. It’s that sort of a story.”',
    ],
    will: [
      '“Course I’ll {favour},” says {who}. “You’d only to say.” And it is done already, and you have been given a biscuit.',
      '“I’d {favour} for anybody who asked like that,” says {who}. “Mind your elbows.”',
    ],
    order: [
      '“{Favour}, is it?” says {who}. “And what’s the little word?” You say the little word. It is done before you have got to the end of it.',
      '“All right, all *right*,” says {who}. “I can {favour} and talk at the same time. I’ve had children.”',
    ],
    propose: ['“Let’s {favour},” says {who}. “Oh, *let’s*. I’ll bring something in a tin.”'],
    speech: [
      '“{Heard},” says {who}, and pats whatever part of you is nearest. “Well, I’m glad that you told somebody.”',
      '“{Echo}? Oh, *you*,” says {who}. It covers a good deal.',
      '“{Echo}?” says {who}. “And you’ve been carrying that about all day? Put it down. Put it *down*.”',
    ],
    do: [
      '“You {do},” says {who}. “You {do} as much as you like. I’ll see that nobody bothers you.”',
      '“My sister was a great one for {doing},” says {who}. “She lived to be ninety-four.”',
    ],
    remark: [
      '“There,” says {who}. “I knew that you had it in you.”',
      '“Mind you don’t catch cold,” says {who}. It does not seem to follow, but it helps.',
      '“You’ll want a cup of something, after that,” says {who}.',
      '{who} laughs, all the way down, and has to hold on to you.',
      '“You get that from your mother’s side,” says {who}, with complete certainty.',
    ],
    tellMe: ['“{About}!” says {who}. “Oh, you *have* got a nice way of asking. Budge up. It begins with a wedding.”'],
  },
  brisk: {
    question: [
      '“Don’t know {asked},” says {who}. “Next.”',
      '“Nobody’s told me {asked},” says {who}, “and I haven’t stood still long enough to ask.”',
      '“You’re asking me {asked}? *Now?*” says {who}. But you see it lodge, somewhere behind the eyes, like a burr.',
      '“I’d have to stop and think {asked},” says {who}. “I don’t stop.”',
      '“Wish I knew {asked},” says {who}. “I’d hit it with something.”',
      '“You want to know {mine}?” says {who}. “Short version? Somebody had to.”',
      '“I’ll say {mine} once,” says {who}. It takes four words. You would have liked more. You can see that four was a lot.',
      '“Never thought about {mine},” says {who}, and thinks about it, and is plainly annoyed.',
    ],
    will: [
      '“{Favour}? Done,” says {who}. It is, too.',
      '“Hold this,” says {who}. You hold it. “Right. I’ll {favour}. You owe me one.”',
    ],
    order: [
      '“{Favour}. Right,” says {who}, and has done it, and is waiting for the next thing.',
      '“Say it like you *mean* it,” says {who}. You say it again, louder. “*Better*,” says {who}, and does.',
    ],
    propose: ['“{Favour}? Fine,” says {who}. “Why are we still standing here?”'],
    speech: [
      '“{Heard}. Noted,” says {who}.',
      '“{Echo}?” says {who}. “Could’ve led with that.”',
      '“{Echo}? Good,” says {who}. “Or bad. Tell me which, and I’ll do something about it.”',
    ],
    do: [
      '“If you’re going to {do},” says {who}, “put your *back* into it.” You put your back into it.',
      '“Three things I never thought I’d see,” says {who}. “{Doing} was the second.”',
    ],
    remark: [
      '“Fine,” says {who}. “What’s next?”',
      '“Not how I’d have done it,” says {who}. It is high praise. You can tell by the nod.',
      '“Quicker,” says {who}, “next time.” There is going to be a next time, apparently.',
      '“Ha,” says {who}. It is over at once, like a match.',
      '“You’re stronger than you look,” says {who}. “Or dafter. I can use either.”',
    ],
    tellMe: ['“{About}. Right,” says {who}. “It was dark. I was late. We won. I don’t sleep on that side any more.”'],
  },
  shy: {
    question: [
      '“I don’t know {asked},” says {who}. “I’m sorry. I feel that I *ought* to know. I could look it up?”',
      '“I did wonder {asked},” says {who}, “but everybody else was nodding.”',
      '“Is it bad that I don’t know {asked}?” says {who}. “Is there a list? Am I on it?”',
      '“I had it on a card,” says {who}. “{Asked}. Only the card’s in my other trousers.”',
      '“I’d only be guessing {asked},” says {who}, “and then you’d go and do something because of it, and it’d be my *fault*.”',
      '“You really want to know {mine}?” says {who}. “It’s only that nobody does. I’ve got it ready. I’ve had it ready for *years*.”',
      '“I’d rather not say {mine},” says {who}. And then, in one breath, to the floor, you are told everything.',
      '“If I tell you {mine}, will you look the other way?” says {who}. You look the other way. It is a better answer than you expected.',
    ],
    will: [
      '“I’ve never had to {favour} in front of anybody,” says {who}. You shut your eyes. There is a good deal of breathing. “You can look,” says {who}.',
      '“I could {favour},” says {who}. “I mean, I *can*. I’ve practised. I didn’t know that it was going to be today.”',
    ],
    order: [
      '“Yes. Sorry. {Favour}. Yes,” says {who}, and does it so fast that it has to be done again.',
      '“*Me?*” says {who}. “{Favour}? Is there nobody *taller*?” But it gets done, in the end, with both eyes shut.',
    ],
    propose: ['“{Favour}?” says {who}. “*Together?*” You had not thought of it as a large word until now.'],
    speech: [
      '“{Heard}?” says {who}. “I’m so sorry. Or congratulations. I never know which it is.”',
      '“{Echo}?” says {who}, and is so plainly glad to have been told something that you try to think of something else to tell.',
      '“{Echo}? I thought that it was only me,” says {who}.',
    ],
    do: [
      '“Are we allowed to {do}?” whispers {who}. “I’ve wanted to for *weeks*.”',
      '“I couldn’t be caught {doing},” says {who}. “I’d die. Was it nice?”',
    ],
    remark: [
      '“Did anybody see?” says {who}, who did.',
      '“You’re so *brave*,” says {who}. You look at what you have done. It had not felt like that from inside.',
      '{who} has jumped, and is pretending to have been going that way.',
      '“I’ll just stand here, then,” says {who}, “and be supportive.”',
      '“I’d have asked first,” says {who}. “And then I’d have gone home.”',
    ],
    tellMe: [
      '“{About}?” says {who}. “It’s not very interesting. There’s a bit with a duck.” There is a bit with a duck. It is *extremely* interesting.',
    ],
  },
  eager: {
    question: [
      '“I don’t know {asked}!” says {who}. “*Nobody* knows! Shall we find out? We could find out *now*!”',
      '“I’ve got a theory about {asked},” says {who}. “It’s got eleven parts. In the first part there’s a shark.”',
      '“Once I asked somebody {asked},” says {who}, “and they said ‘Go and play.’ So it’s something *really good*.”',
      '“I bet that I could guess {asked},” says {who}, and guesses, four times, getting louder.',
      '“Grown-ups never say {asked},” says {who}. “They say *later*. I’ve got a list of laters. It’s this long.”',
      '“*I’ll* tell you {mine}!” says {who}. “Are you ready? You’re not ready. Sit *down*.”',
      '“You really want to know {mine}?” says {who}. “Because I can show you. I’d need a bucket.”',
      '“Everybody always asks {mine},” says {who}. “That’s a lie. Nobody asks. Ask me *again*.”',
    ],
    will: [
      '“I can {favour}!” says {who}. “I’m the best at it! Watch! Are you watching? You weren’t watching.” You were watching.',
      '“What do I get,” says {who}, “if I {favour}?” You offer a button. It is a deal.',
    ],
    order: [
      '“{Favour}? *Race* you!” says {who}. You have lost before you have understood that it was a race.',
      '“Do I *have* to?” says {who}. “{Favour}? Is it dangerous?” You say that it might be. “*Yes!*” says {who}.',
    ],
    propose: ['“{Favour}? Really? *Now*?” says {who}, who already has one shoe on.'],
    speech: [
      '“{Heard}!” shouts {who}, to everybody, in case they had missed it.',
      '“{Echo}? For *real*?” says {who}. “Swear on something.”',
      '“{Echo}? That’s the best thing that anybody’s told me since *Thursday*,” says {who}.',
    ],
    do: [
      '“I want to {do} too!” says {who}. And then there are two of you.',
      '“You can’t just {do}!” says {who}, thrilled. “Can you? Can *I*?”',
    ],
    remark: [
      '“Do it again,” says {who}. “Do it *again*.”',
      '“I could’ve done that,” says {who}, “but *bigger*.”',
      '“I’m telling everybody,” says {who}.',
      '{who} has already tried to copy it, and has to be helped up.',
      '“Is that in the rules?” says {who}. “I hope that it isn’t.”',
    ],
    tellMe: [
      '“{About}!” says {who}, and tells you, backwards, with noises. You would not have missed it for anything.',
    ],
  },
  learned: {
    question: [
      '“The literature is divided on {asked},” says {who}. “I’ve read both books. One of them is *upside down*.”',
      '“I don’t know {asked},” says {who}. “I’ll write that down. It’s important to know what one doesn’t know. I’m on the third volume.”',
      '“Strictly speaking, nobody has established {asked},” says {who}. “Loosely speaking, nobody dared.”',
      '“*That* is an interesting question,” says {who}. “I shall put it in the margin. ‘The reader wonders {asked}.’ So did the author.”',
      '“I had a student once who could have told you {asked},” says {who}. “He went to see. He sends a card at Christmas. It’s always the *same* card.”',
      '“I’ve never examined {mine},” says {who}. “One doesn’t, from the inside. Would you hold the lamp?”',
      '“I could give a lecture on {mine},” says {who}. “I did. One person came. I married them.”',
      '“Let us say that {mine} is a matter of record,” says {who}, “and that I’ve mislaid the record.”',
    ],
    will: [
      '“In principle I can {favour},” says {who}. There is a short silence, while principle is turned into practice. “*There*. I must make a note of how.”',
      '“I’m not qualified to {favour},” says {who}. “But I *have* read about it.” It goes surprisingly well.',
    ],
    order: [
      '“{Favour},” says {who}, looking at you over an imaginary pair of spectacles. “Imperative mood. Very well. But I shall do it *correctly*.”',
      '“And if I {favour},” says {who}, “what do we *learn*?” It is done all the same, with great attention.',
    ],
    propose: [
      '“That we should {favour},” says {who}. “Seconded. Are there any objections? I can think of nine. *Carried*.”',
    ],
    speech: [
      '“{Heard},” says {who}. “Do you have that in *writing*?”',
      '“{Echo}?” says {who}. “How very interesting. Does it do it often?”',
      '“{Echo}? That contradicts everything that I’ve published,” says {who}, rather happily.',
    ],
    do: [
      '“People used to {do} in the old days,” says {who}, “before there were *minutes*.”',
      '“{Doing},” says {who}. “I’ve only ever seen it in a footnote.”',
    ],
    remark: [
      '“For the record,” says {who}, “I advised against it. For the record, I was *wrong*.”',
      '“Fascinating,” says {who}, and walks round to see it from the other side.',
      '“There’s a word for that,” says {who}. “It’s in a dead language. One sees why it died.”',
      '“And what,” says {who}, “was the *hypothesis*?”',
      '{who} makes a small tick in the air.',
    ],
    tellMe: [
      '“{About},” says {who}. “I could give you the dates. I’d rather give you the one afternoon that mattered.” It is a short afternoon. You will remember it.',
    ],
  },
  sly: {
    question: [
      '“I might know {asked},” says {who}. “What’s it worth?” You turn out your pockets. “Then I don’t,” says {who}. “It’s nothing personal.”',
      '“I’ve told three people {asked},” says {who}, “and I told each of them something different. I’d hate to spoil it by being right.”',
      '“Honestly?” says {who}. “I don’t know {asked}. See? It feels dreadful. I don’t know how people do it.”',
      '“Never ask {asked},” says {who}. “Ask who’d *rather* you didn’t ask. You’ll get there quicker, and you’ll get lunch.”',
      '“If I were the sort of person who knew {asked},” says {who}, “would I be wearing *these shoes*?”',
      '“I could tell you {mine},” says {who}, “and every word of it would be beautiful.” And then, after a moment, in quite another voice: “No. You’d better not ask me that one. I might *answer*.”',
      '“A charming question,” says {who}. “You’ll notice how I’m not telling you {mine}. Watch the hands.”',
      '“People have paid good money to find out {mine},” says {who}. “I gave most of them change.”',
    ],
    will: [
      '“For you,” says {who}, “I’d {favour} twice, and charge for one.” It is done. You check your watch. You still have your watch.',
      '“I never {favour} for nothing,” says {who}. “I’ll put it on your bill. It’s a *long* bill. You’re not going to like the end.”',
    ],
    order: [
      '“{Favour}?” says {who}, with a bow. “I thought that you’d never ask. I’ve been *pretending* not to want to for an hour.”',
      '“I’ll {favour},” says {who}, “if you’ll look over *there* for a moment.” You look over there. When you look back it is done, and so, you feel, is something else.',
    ],
    propose: ['“{Favour},” says {who}. “Now you’re talking. Who takes the blame? I only ask because it’s your turn.”'],
    speech: [
      '“{Heard},” says {who}. “I shan’t use that. Not *soon*.”',
      '“{Echo}?” says {who}. “You shouldn’t tell me things like that. I’m the sort of person who *remembers*.”',
      '“{Echo}? I believe you,” says {who}. “I believe everybody. It makes them careless.”',
    ],
    do: [
      '“There are people who’d pay to see you {do},” says {who}. “I know them. I could have them here by six.”',
      '“{Doing},” says {who}, with professional interest. “And while everybody’s looking at *that*—? No? Pity.”',
    ],
    remark: [
      '“You’ve done that before,” says {who}. “Don’t tell me where. I’d only be jealous.”',
      '“While you were doing that,” says {who}, “nobody was looking at me. We should work together.”',
      '{who} claps, twice, without making a sound.',
      '“Very nice,” says {who}. “Next time, do it as if you were doing something *else*.”',
      '“I’ll say that it was me,” says {who}, “if it turns out well.”',
    ],
    tellMe: ['“{About}?” says {who}. “Which version? There’s the true one, but you have to be *very* drunk.”'],
  },
  strange: {
    question: [
      '“I have been here for a long time,” says {who}, “and nobody has ever needed to know {asked}. I find that I need to, now. Thank you. It’s like being *hungry*.”',
      '“I don’t know {asked},” says {who}. “I know what it would *sound* like, if I did.”',
      '{who} is silent for so long that you think that you have not been heard. “I went to look,” says {who}. “It doesn’t say {asked}. It only says your name.”',
      '“Do you ask each other {asked}, where you come from?” says {who}. “And does somebody always answer? How *kind* you all must be.”',
      '“That’s one of the questions that are warm,” says {who}. “I don’t know {asked}. May I keep it?”',
      '“I’ve wondered {mine},” says {who}. “I’ve had the time. I think that it’s so that somebody would ask.”',
      '“I was told {mine}, at the beginning,” says {who}. “It was a very short sentence. I’ve been adding to it.”',
      '“You’d like to know {mine}?” says {who}, and is very still. “I’d have to be somebody, to answer that. Let me try.”',
    ],
    will: [
      '“I’ve seen it done,” says {who}. “One moment. I’ll {favour} as *you* would.” It is very nearly right. There is one elbow too many.',
      '“You’d like me to {favour},” says {who}. “Nobody’s ever *liked* me to do anything. They only needed it.” It is done with terrible care.',
    ],
    order: [
      '“{Favour}. Yes,” says {who}, and does. “Was that it? Was that how it *feels*?”',
      '“I can {favour},” says {who}, “until you say stop. Please remember to say stop.”',
    ],
    propose: [
      '“We,” says {who}. It is the word that has been heard, and none of the others. “*We* {favour}. Yes. I should like to be in that.”',
    ],
    speech: [
      '“{Heard},” says {who}, in your voice, and then again, more quietly, in another. “I wanted to see what it was like to be the one who says it.”',
      '“{Echo}?” says {who}. “I’ll put that with the others. I have nineteen things that people have told me. I take them out when it’s dark.”',
      '“{Echo}? And is that a sad thing, or a glad thing?” says {who}. “I can’t always tell, from here.”',
    ],
    do: [
      '“Ah,” says {who}. “You {do}. I’d always thought that it was only an expression.”',
      '“Is {doing} something that one does once,” says {who}, “or does it have to be kept up?”',
    ],
    remark: [
      '“I didn’t know that you could do that with it,” says {who}.',
      '“Will you remember this?” says {who}. “I will. I only wondered if it would be the two of us.”',
      '{who} copies it, exactly, a moment late, like a shadow that is still learning.',
      '“That was new,” says {who}. “I don’t have many *new*.”',
      '“It’s what the others did, too,” says {who}, “at about this point.” There is nothing unfriendly in it.',
    ],
    tellMe: ['“{About},” says {who}. “I have all of it. Would you like it in order, or by how much it hurts?”'],
  },
};
