/*
 * Holds the dialogue from which scripts are put together, as plain data. One table gives each kind
 * of script its turns in order, and the others offer single lines: by subject, for any topic, for
 * an activity, or for no topic at all. Words in braces have to be replaced, and a turn of '*' has
 * no words of its own. The tests reject a finished script that still contains a brace or an
 * asterisk. Speakers are not named here, so a line has to work without knowing its speaker's name.
 */
import type { ScriptKind } from './scriptRequest';

/**
 * Dialogue for each kind of script. Each turn has several variants; if none of them can be filled, the turn is left
 * out. {topic} stands only after words such as "about" or "of", so that any noun fits; {doing} stands after "are";
 * {place} and {name} may be missing. Text in brackets says how to speak the line.
 */
type Turns = readonly (readonly string[])[];

export const scenes: Record<ScriptKind, Turns> = {
  chat: [
    [
      'Sit down. No, not there, that is the good chair. We have to talk about {topic}.',
      'I have been thinking about {topic} all day.',
      'Can we talk about {topic} for a minute?',
      'Remind me why we are {doing}.',
      'There you are! I was about to start without you.',
    ],
    [
      '(laughing) About {topic}? Nobody here has ever needed less than an hour for that.',
      '(laughing) I knew it. You had that look. The look that means {topic}.',
      'We are {doing} because you said it would be easy.',
      '(laughing) You would have started without us? You have never started anything without us.',
    ],
    ['*'],
    ['*'],
    ['*'],
    [
      'Wait. Say that again, slowly, and listen to yourself.',
      'That is the most sensible thing you have said about {topic} since I have known you.',
      'I wrote that down. I am going to read it to you on your birthday.',
    ],
    ['*'],
    [
      '(quietly) Do you know what I like best? Not {topic}. That we are still sitting here.',
      '(quietly) I hope we still do this when we are old.',
    ],
    [
      '(laughing) Careful, or I will cry. All right: same time tomorrow, and somebody else brings the snacks.',
      'So we agree on nothing. Wonderful. Same time next week?',
    ],
  ],
  alone: [
    [
      'Let me tell you something about {topic}.',
      'You want to know about {topic}? Come closer.',
      'Do not ask how, but I am {doing}.',
      'Good. You are here. Then I can begin.',
    ],
    ['*'],
    ['*'],
    ['*'],
    [
      '(quietly) I have never told anybody. You have that kind of face.',
      'People nod when I say that. Then they go home and think about {topic}.',
    ],
    ['That is all. The rest you will have to find out by yourself.', 'And that, as far as I know, is the truth.'],
  ],
  story: [
    ['(softly) Close your eyes. Are they closed? Then listen.', '(softly) One story. Only one. Then you sleep.'],
    [
      'Once upon a time, in a house at the edge of the sea, somebody lay awake and thought about {topic}.',
      'Once upon a time, when the moon was still afraid of the dark, everybody was talking about {topic}.',
    ],
    [
      'Nobody in the village believed in it. “There is no such thing,” said the baker, and went on baking.',
      'The grown-ups only shook their heads, for grown-ups have a great many heads to shake.',
    ],
    [
      'So one night a small light went up the hill, all by itself, to see whether the old people were right.',
      'So somebody very small put on their boots, took a lantern and a piece of cheese, and went to look.',
    ],
    [
      '(whispering) And there, behind the last tree, something was breathing.',
      '(whispering) And the wind stopped, as if it wanted to hear this, too.',
    ],
    [
      '“I thought you would be bigger,” said the small one. “So did I,” said the other, and they shared the cheese.',
      '“Are you lost?” asked the small one. “Not any more,” came the answer.',
    ],
    [
      'From then on there was always a light in the window, and nobody was afraid of {topic} again.',
      'And if you hear steps on the roof tonight, it is only the two of them, looking for more cheese.',
    ],
    ['(whispering) Good night. Sleep well.', '(whispering) The end. No, not one more. Good night.'],
  ],
  advert: [
    [
      '(excited) Tired? Bored? Out of biscuits? Then you have not heard about {name}!',
      '(excited) Stop what you are doing! This is about {topic}!',
      '(excited) Stop what you are doing, and listen!',
    ],
    [
      'Nine out of ten neighbours say that life is better with {topic}. The tenth has not tried yet.',
      'Your friends are already talking about {topic}. Your friends’ dogs are talking about {topic}.',
    ],
    ['*'],
    [
      'No long queue. No small talk. Well, a little small talk. It comes free with {topic}.',
      'Come in tired, go home whistling.',
    ],
    [
      '{name}. You will wonder where you went before.',
      'Ask for {topic} today, before your neighbour does.',
      'Come today. Tomorrow there will be a queue.',
    ],
    ['(fast) Offer ends when we say so. Smiles cannot be returned.'],
  ],
  trailer: [
    ['(dark) In a world that had forgotten about {topic}…', '(dark) In a city that never asked for help…'],
    ['(dark) …one person remembered.', '(dark) …one light was still on.'],
    ['They said that it was impossible. They said it twice.', 'They told her to run. She tied her shoes.'],
    ['*'],
    ['(whispering) This summer, everybody will know about {topic}.', '(whispering) This summer, nobody sleeps.'],
    ['(dark) {name}.', '(dark) Coming soon. Sooner than you think.'],
  ],
  commentary: [
    [
      '(excited) Welcome back to {topic}! My coffee is cold, and I do not care!',
      '(excited) Welcome back! If you have just joined us: sit down, and hold on to something!',
    ],
    ['(fast) Here they come, round the outside, and the crowd is on its feet!'],
    ['(fast) Left! No, right! No… I do not believe it! He has lost a shoe!'],
    ['(quietly) And now it is silent. You could hear a pigeon think.'],
    ['(loud) Yes! Yes! Oh, what a moment! My grandmother could have done it, but not like that!'],
    ['*'],
    ['(laughing) I have been doing this for thirty years, and I have just hugged a stranger. Back to the studio!'],
  ],
  notice: [
    [
      'Attention, please. This is an announcement about {topic}.',
      'Ladies and gentlemen, may I have your attention, please.',
    ],
    [
      'We are sorry to tell you that there will be a delay of about twenty minutes. The reason is a goose.',
      'Please do not leave your bags alone. They get lonely, and then we have to talk to them.',
    ],
    ['Passengers with small children may go first. Passengers who behave like small children may wait.'],
    ['Would the owner of a green umbrella please come to the information desk. It has started to sing.'],
    ['Thank you for your patience. We know that you had no choice.'],
  ],
  support: [
    ['Hello? Hello! Is this the help desk?', 'Hello? Am I talking to a person?'],
    [
      'Thank you for calling. You are number one in the queue. You have been number one for an hour. How can I help?',
      'Good morning! I have been told that I am one. How can I help you today?',
    ],
    ['(sighing) It is about {topic}. It is always about {topic}.', '(sighing) It does not work. It has never worked.'],
    ['I am sorry to hear that. Have you tried turning it off and on again?'],
    ['(angry) I have turned it off. It turned itself on again. It looked at me.'],
    ['I see. Could you read me the number on the back?', 'I see. Is it looking at you now?'],
    ['(nervous) Seven, seven, four… It has just changed.', '(whispering) Yes. It can hear us.'],
    ['Then please stay calm, and put a towel over it. A colleague is on his way. He has done this before.'],
    ['(quietly) Can you stay on the line until he is here?'],
    ['(softly) Of course. Tell me about your day.'],
  ],
  order: [
    ['Excuse me, can I order?', 'Hello! I think that I have decided.'],
    ['Of course. What can I get you?', 'Already? Most people need an hour. What can I get you?'],
    ['(nervous) I would like something small. And something large, to go with it.'],
    ['Very good. With onions, without onions, or with an apology for the onions?'],
    ['Without. And what is the soup today?'],
    ['(quietly) Do not take the soup. I did not say that.'],
    ['(laughing) Then I will have what you would have.'],
    ['One cheese toast and an early evening. That will be nine fifty, please.'],
  ],
  news: [
    [
      'Good evening. Tonight there is only one subject: {topic}.',
      'We interrupt this programme for news of {topic}.',
      'Good evening. Here is the news.',
    ],
    [
      '(fast) I am standing {place}, where people have been talking about {topic} since this morning.',
      '(fast) Thank you. I am on the spot, and nobody here was prepared for {topic}.',
      '(fast) Thank you. I am on the spot, and so is everybody else.',
    ],
    ['*'],
    [
      'A woman who saw everything told us, and I quote: “I only went out for milk.”',
      'The mayor asks everybody to stay calm, and has been seen leaving by bicycle.',
    ],
    ['*'],
    [
      'Experts disagree about {topic}, which is what we pay them for.',
      'Experts are on their way. They have missed the train.',
    ],
    [
      'More about {topic} as soon as we know it. And now, the weather: yes.',
      'More at eleven. And now, the weather: yes.',
    ],
  ],
  calm: [
    ['(softly) Welcome. Find a place where you can sit, or lie down. There is nothing to do now.'],
    ['(softly) Breathe in, slowly. [pause] And out. [pause] Once more. In. [pause] And out.'],
    [
      '(softly) Perhaps your thoughts go to {topic}. That is all right. Let them come, and let them go on, like boats.',
      '(softly) Thoughts will come. Let them pass, like boats on a wide river.',
    ],
    ['(softly) Feel how heavy your hands are. Your shoulders. The small muscles around your eyes.'],
    [
      '(softly) You are {place}. It is warm. Nobody wants anything from you.',
      '(softly) Somewhere far away it is raining on a roof, and the roof is yours, and it holds.',
    ],
    ['(softly) Breathe in. [pause] And out. [pause] You may stay here for as long as you like.'],
    ['(whispering) And when you are ready, come back. Or sleep. Both are right.'],
  ],
  message: [
    [
      'Hello! It is me. You are not there. Of course you are not there.',
      '(nervous) Hi. Hello. It is me. I hate these machines.',
    ],
    [
      '(nervous) I am calling about {topic}. It is nothing bad. It is a little bad.',
      '(nervous) So. I am {doing}. Do not be cross.',
      '(nervous) I am calling because something has happened, and it was not the cat this time.',
    ],
    ['*'],
    [
      'There is a good explanation. I do not have it yet, but there is one.',
      'I can explain everything, only not in one minute.',
    ],
    [
      'Call me back. Or do not, and I will tell you about {topic} when I see you.',
      'Call me back when you hear this. Not before six. And not after half past.',
    ],
    ['(fast) All right, bye. Bye! How do I stop this thing…'],
  ],
  speech: [
    ['Friends! Put down your cups, and look at me.', 'Look at the person beside you. Go on. I will wait.'],
    [
      'They told us to forget about {topic}. They told us to be reasonable.',
      'Some of you are tired. Some of you are afraid. I have been both since breakfast.',
    ],
    [
      '(quietly) I was afraid too, once. I had a coat, a key, and nobody to call.',
      '(quietly) I know what it is to stand at the door and not go in.',
    ],
    ['*'],
    [
      '(loud) But nobody ever got anywhere by waiting for {topic}! We go, and we go together!',
      '(loud) But a door is only a wall that somebody believed in! So stand up!',
    ],
    [
      '(loud) Today it begins. Not tomorrow, not after lunch. Today!',
      '(loud) And when they ask who was there, you will say: I was!',
    ],
    ['(laughing) All right, maybe after lunch. Thank you!', 'Thank you. Now go, before I start to sing.'],
  ],
  show: [
    [
      '(excited) Hello and welcome! This is {name}, and today it is all about {topic}.',
      '(excited) Hello and welcome back! Today we talk about {topic}, and I have prepared nothing.',
      '(excited) Hello and welcome back! Make yourself comfortable.',
    ],
    ['*'],
    [
      'Stay with us: by the end of this hour you will know more about {topic} than your dentist does.',
      'Stay with us. There is a surprise at the end, and it is not me singing.',
    ],
    ['*'],
    [
      'But first, some tea. You can hear the cup. That is how you know it is live.',
      'But first, let me close this window. There. Now it is radio.',
    ],
    ['So take off your shoes, turn us up, and let us begin.'],
  ],
  apology: [
    [
      '(quietly) You do not have to say anything. I only want you to hear it.',
      '(quietly) Thank you for opening the door.',
    ],
    ['I heard you knocking for ten minutes. You always knock like the police.', 'You have until the kettle boils.'],
    [
      '(sad) I was wrong about {topic}. I knew it that same evening.',
      '(sad) I was wrong. I knew it on the stairs, and I went down all the same.',
    ],
    ['(quietly) Why did it take you so long?', '(quietly) Then why did you not turn round?'],
    [
      '(sad) Because I had a speech, and it got longer every year. Now I have forgotten it. I am sorry. That was all of it.',
    ],
    ['(softly) It was a good speech.', '(softly) That is shorter than I thought. I like it better.'],
    ['Is there tea?', 'May I come in?'],
    ['(laughing) Wipe your shoes first.'],
  ],
  interview: [
    [
      'Thank you for coming. Let us start at once: what do you know about {topic}?',
      'Sit down, please. How much do you know about why you are here?',
    ],
    ['More than I wanted to, and less than people think.', 'Enough to sleep badly. Please, ask.'],
    ['And when did you first hear about {topic}?', 'Where were you on Tuesday evening?'],
    ['*'],
    ['Interesting. That is not what you told my colleague.', 'Most people would have stopped there. Why did you not?'],
    ['(nervous) Your colleague asked nicely.', '(laughing) Most people have never seen it from that close.'],
    [
      'What would you say to somebody who is only starting to think about {topic}?',
      'Is there anything that you would like to add?',
    ],
    ['*'],
    [
      'Thank you. That will be all. For today.',
      'Thank you. I have nothing more to ask, and a great deal to think about.',
    ],
  ],
  parting: [
    ['(quietly) You have packed.', '(quietly) So this is it.'],
    ['(sad) Only the things that are mine. You can keep the lamp.', '(sad) The taxi is coming at six.'],
    ['Is it because of {topic}?', 'You could have said something. Any day. There were so many days.'],
    ['(sad) It is because we both stopped asking.', '(sad) I did say it. I said it to the window, mostly.'],
    ['It is raining. Take the umbrella.', 'Take your coat, at least.'],
    ['(quietly) You will need it.'],
    ['(softly) I will need a great many things. Go. Before one of us is clever.'],
    ['(whispering) Goodbye.'],
  ],
  quarrel: [
    [
      '(angry) No. No! We are not going to talk about {topic} again!',
      '(angry) You said that you would take care of it!',
    ],
    [
      '(angry) You started it! You always start with {topic}!',
      '(angry) I said that I would think about it! That is not the same!',
    ],
    ['*'],
    ['(loud) That is not what happened, and you know it!', '(loud) I have a witness! I have three!'],
    ['(angry) Then tell me what happened! Slowly!', '(angry) Your witnesses were asleep on the sofa!'],
    ['*'],
    [
      '(quietly) Are we really shouting because of {topic}?',
      '(quietly) The neighbours have turned off their television. They are listening.',
    ],
    ['(sighing) It seems so. Do you want the last slice?'],
    ['(laughing) Half of it. I am still angry.'],
  ],
  reunion: [
    ['Excuse me, is this seat… no. No! It is you!', 'I would know that coat anywhere. You still have that coat!'],
    [
      '(laughing) It took you long enough. I have been looking at you for ten minutes.',
      '(laughing) It is the same coat. I am a different person in it.',
    ],
    [
      'How long has it been? And do not count. I am afraid of the number.',
      'Say something. I had nearly forgotten your voice.',
    ],
    [
      '(quietly) I wrote to you. Twice. Then I moved, and then I was ashamed.',
      '(quietly) I kept your number. I only never had the right evening.',
    ],
    ['*'],
    ['And you? Do you still laugh in the wrong places?', 'And are you happy? You do not have to say yes.'],
    ['(laughing) Only there. It is the best part of every funeral.', '(softly) Since five minutes ago, quite a lot.'],
    [
      'I have an hour. No, I have the whole afternoon. I have just decided that.',
      'There is a café across the street. It is terrible. Come.',
    ],
    ['(softly) Then begin at the beginning, and leave nothing out.'],
  ],
  greeting: [
    [
      '(excited) Surprise! It is me! Do not look at the clock.',
      '(excited) Hello! Sit down, put down whatever you are holding, and listen.',
    ],
    [
      'All the best to you, from all of us, and from the dog, who has eaten your card.',
      'This is your day, and nobody may ask you where anything is.',
    ],
    ['*'],
    [
      '(softly) You have carried soup to half of this street. Today somebody carries the soup to you.',
      '(softly) I do not say it often enough, so I say it now: I am glad that you are here.',
    ],
    [
      'I would sing, but I want you to have a good day.',
      'There is cake. There was more cake. We will not talk about that.',
    ],
    [
      '(laughing) Congratulations! And open the door. We have been standing here for ten minutes.',
      '(laughing) Congratulations! Now blow, before the curtain catches fire.',
    ],
  ],
  threat: [
    [
      '(dark) Sit down. The chair is quite safe. The floor around it is another matter.',
      '(dark) You came alone. How very brave, and how very tidy.',
    ],
    [
      '(dark) For eleven years they laughed at me. Then I told them about {topic}, and the laughing stopped.',
      '(dark) For eleven years I was polite. People mistake that for weakness. You did, too.',
    ],
    [
      '(quietly) You are wondering whether I have thought of everything. I have thought of it twice.',
      '(quietly) You are looking at the window. Everybody looks at the window.',
    ],
    [
      '(angry) They could have had peace! They could have had roads! They wanted parking!',
      '(angry) All I ever asked for was an answer to my letters!',
    ],
    [
      'Do not take it personally. I have a list, and you are not even on the first page.',
      'I had a good teacher. He is still down there, I believe.',
    ],
    [
      '(dark) Tomorrow, when the bells ring, it begins. There is nothing that you can do, but you may keep your hat.',
      '(dark) Run, if you like. I enjoy the sound of it.',
    ],
  ],
  love: [
    [
      '(nervous) Hi. You look… I had a sentence for this.',
      '(nervous) I am early. I am an hour early. Do not tell anybody.',
    ],
    [
      '(laughing) I walked around the block four times. I know the dogs by name now.',
      '(laughing) Then we have both been early.',
    ],
    [
      'I practised talking about {topic}, so that there would be no silence.',
      'I made a list of things to say. I left it in the other coat.',
    ],
    ['*'],
    ['(quietly) I do not mind the silence. Not with you.', '(quietly) You do not need a list.'],
    [
      '(softly) Then I will say only one thing, and it is not about {topic}.',
      '(softly) Then I will say it without one. I like you. A great deal.',
    ],
    ['(softly) I know. The whole street knows. Ask the dogs.', '(softly) Say it again. The tram was too loud.'],
  ],
  scare: [
    ['(whispering) Do not turn on the light.', '(whispering) Did you hear that?'],
    [
      '(whispering) Everybody here knows about {topic}. Nobody talks about it after dark.',
      '(whispering) The house has eleven rooms. I have counted the doors. There are twelve.',
    ],
    ['*'],
    [
      '(afraid) Last night there were steps on the stairs. They only went up.',
      '(afraid) It says my name. It says it wrong, and it is getting better.',
    ],
    ['(whispering) Quiet. [pause] It has stopped. [pause] That is worse.'],
    ['(afraid) Who is holding my hand?', '(afraid) I live here alone. So who is breathing?'],
    ['(whispering) Do not turn round.'],
  ],
  jokes: [
    [
      'Good evening! You look wonderful. I can see almost nothing.',
      'Good evening! Is this thing on? It is. Then that was me.',
    ],
    [
      'Let us talk about {topic}. My doctor says that I should not, and he is in the second row.',
      'I told my plants a joke yesterday. They have been leaning away from me ever since.',
    ],
    ['*'],
    [
      'My grandmother says that she understands {topic} perfectly. She also says hello to the weather man.',
      'My phone knows when I sleep, when I eat and where I park. It still asks whether I am a robot.',
    ],
    ['*'],
    [
      '(laughing) You laughed! All of you! Both of you!',
      '(laughing) Thank you! I am here all week. Nobody will fetch me.',
    ],
  ],
  lesson: [
    [
      'Today we look at {topic}. You need nothing but ten minutes and some patience.',
      'Good morning. Please open the window, and your minds.',
    ],
    [
      'First: forget what you have heard about {topic}. Most of it came from an uncle.',
      'First, we look. We do not touch. That comes later, and somebody always regrets it.',
    ],
    ['*'],
    [
      'Second: go slowly. Whoever hurries with {topic} begins again at the beginning.',
      'Second, we ask. There are no stupid questions. There was one, in 1998.',
    ],
    ['*'],
    ['And last: try it yourself. You will make mistakes. Keep the best ones.'],
    ['That was all about {topic} for today. Any questions?', 'That was all for today. Any questions?'],
  ],
};

/**
 * Pairs a pattern for a subject with lines that fit it. The patterns have no i flag, so they
 * expect text in lower case. Narrow patterns stand before wide ones: "our favorite anime" matches
 * the first entry and also the later one for films, but only the first has answers such as "Mine
 * is the one about…". Some words, such as "island", are in two entries, so the order matters there
 * as well. Word boundaries keep "cat" from matching in "category", and "meeting" needs a word such
 * as "a" before it, so "meeting an old friend" doesn't count as work. The lines contain no
 * placeholders.
 */
export const scriptLinesByTopic: readonly (readonly [RegExp, readonly string[]])[] = [
  [
    /\bfavou?rite (?:anime|manga|films?|movies?|shows?|series|books?|novels?|games?|stor(?:y|ies)|comics?|cartoons?)\b/,
    [
      'Mine is the one about the girl who repairs clocks and never asks what time it is.',
      'For me it is the one with the night train. Nobody ever gets off, and nobody minds.',
      'The one where the villain opens a bakery. I cried at the bread.',
      'I have seen mine eleven times. I still think that she will turn round at the station.',
      'Mine has two episodes and a terrible ending, and I will fight for it.',
    ],
  ],
  [
    /\bfavou?rite (?:food|dish|meal|dessert|snack|pizza|restaurant|drink|cake|ice cream|breakfast)\b/,
    [
      'Noodles. At midnight, from the pot, standing up.',
      'My grandmother’s plum cake. She took the recipe with her, on purpose.',
      'Toast. Do not laugh. Good toast is a serious matter.',
      'The soup from the shop on the corner. They closed it, and I still walk past.',
    ],
  ],
  [
    /\b(?:anime|manga|films?|movies?|cinema|tv|series)\b/,
    [
      'The last episode made me late for work, and I would do it again.',
      'I only watch it for the music. And for the hair. And for the third one from the left.',
      'Nobody dies of love like that in real life. They get a cold.',
      'I told my mother about the plot, and she asked whether I was eating enough.',
    ],
  ],
  [
    /\b(?:games?|gaming|console|chess|dungeons?)\b/,
    [
      'I have been stuck on the same level since spring. The level knows me by now.',
      'One more round, I said. Then the birds began to sing.',
      'You cheated. I cannot prove it, but your eyebrows did something.',
      'I do not play to win. I play so that you lose.',
    ],
  ],
  [
    /\b(?:books?|novels?|library|reading|poems?|writing)\b/,
    [
      'I read the last page first. I need to know whether the dog lives.',
      'There is a coffee stain on page ninety, and it is the best part.',
      'I lent it to somebody in June. I know where they live.',
      'It is not a long book. It only feels long because it is true.',
    ],
  ],
  [
    /\b(?:music|songs?|band|concert|guitar|piano|singing)\b/,
    [
      'The second verse has been in my head for three days. It pays no rent.',
      'They played it at the wrong speed once, and it was better.',
      'I cannot sing. That has never stopped anybody in my family.',
      'When the drums come in, I forgive everyone.',
    ],
  ],
  [
    /\b(?:coffee|tea|caf[eé]|espresso|latte|barista)\b/,
    [
      'The first cup is for me. The second is for everybody who has to meet me.',
      'It smells like Sunday, even on a Tuesday.',
      'They write your name on the cup, and never the right one. That is part of it.',
      'Strong enough to hold the spoon, and kind enough to let it go.',
    ],
  ],
  [
    /\b(?:food|pizza|cake|dinner|lunch|breakfast|cook\w*|bak(?:e|es|ing|ery)|restaurant|recipe|soup|bread|burgers?|chocolate|cheese|pancakes?|ice cream)\b/,
    [
      'The secret is butter. The other secret is more butter.',
      'There was one slice left this morning. There are three of us. I have questions.',
      'It fell on the floor once. Nobody noticed. You did not hear that from me.',
      'You can smell it from the bus stop. People miss their bus.',
    ],
  ],
  [
    /\b(?:cats?|kittens?)\b/,
    [
      'She has three names and answers to none of them.',
      'He sat on the contract until I had read it properly.',
      'At four in the morning she tells me everything that she has seen.',
      'I do not have a cat. A cat has my armchair.',
    ],
  ],
  [
    /\b(?:dogs?|pupp(?:y|ies))\b/,
    [
      'He is afraid of umbrellas, and of nothing else in this world.',
      'She brought me a shoe. It was not mine. It was not anybody’s that I know.',
      'When I come home it is always a festival.',
      'He knows the word for park. We spell it now. He is learning to spell.',
    ],
  ],
  [
    /\b(?:weather|rain\w*|snow\w*|storms?|sunshine|forecast)\b/,
    [
      'It will rain, and then it will rain from the side.',
      'The wind took my hat at nine, and brought back somebody else’s.',
      'The sun was out for eleven minutes. I have photographs.',
      'Take a coat. Take two. Take a friend with a coat.',
    ],
  ],
  [
    /\b(?:space|astronauts?|planets?|mars|moon|stars?|rockets?|aliens?|ufos?|galaxy)\b/,
    [
      'It landed without a sound, next to the car park, between the lines.',
      'From up there you cannot see a single border. You can see my uncle’s roof. He painted it pink.',
      'They came a very long way, and the first thing they asked for was salt.',
      'It is so quiet out there that you can hear yourself change your mind.',
    ],
  ],
  [
    /\b(?:travel\w*|holidays?|vacation|trips?|journey|island|beach|camping|hotel)\b/,
    [
      'We took the wrong ferry, and it was the best day of the year.',
      'The map was upside down. So were we, by the end.',
      'I packed nine books and no socks.',
      'There is a bench there with a view that makes people speak quietly.',
    ],
  ],
  [
    /\b(?:school|exams?|homework|university|class(?:es|room)?|teachers?)\b/,
    [
      'I studied all night. The wrong chapter, but all night.',
      'She asked who had the answer, and I looked out of the window like a poet.',
      'The dog did not eat it. The dog read it, and looked sorry for me.',
      'There are two kinds of people: those with a spare pen, and me.',
    ],
  ],
  [
    /\b(?:work|jobs?|boss|office|(?:an?|the|team|work) meeting|meetings|salary|promotion)\b/,
    [
      'That meeting could have been a sigh.',
      'Somebody has labelled the milk. Somebody has labelled the label.',
      'I said “as discussed” four times before lunch. I have become one of them.',
      'He promised me a chair with wheels. That was two years ago.',
    ],
  ],
  [
    /\b(?:money|bank|heist|robbery|treasure|gold|diamonds?|jewels?|vault|steal\w*|stole\w*)\b/,
    [
      'The guard goes for his tea at ten past two. He takes the long way, because of his knee.',
      'The plan has four parts. I only worry about the third, and about the first.',
      'Nobody looks up. That is the whole secret. Nobody ever looks up.',
    ],
  ],
  [
    /\b(?:murder\w*|crimes?|case|mystery|killer|missing|clues?|evidence|alibi|painting)\b/,
    [
      'The window was closed from the inside, and the tea was still warm.',
      'Everybody in that house has told the truth, and it does not add up.',
      'There were two glasses on the table, and she lived alone.',
      'The clock stopped at ten past four. He always wound it at five.',
    ],
  ],
  [
    /\b(?:dragons?|knights?|castles?|magic\w*|wizards?|witch(?:es)?|spells?|kingdom|quest|swords?|elves|fairy|fairies|unicorns?)\b/,
    [
      'The old road is closed. Something is sleeping on it, and it snores smoke.',
      'My sword has a name. I have forgotten it, and now it sulks.',
      'Never thank a witch twice. The second time, she sends a bill.',
      'The prophecy says three of us come back. It does not say which three.',
    ],
  ],
  [
    /\b(?:sea|ocean|pirates?|ships?|boats?|sail\w*|fish\w*|lighthouse|harbou?r|island)\b/,
    [
      'The sea gives back everything, only never to the same person.',
      'There is a light out there where the map has only water.',
      'The captain never learned to swim. He says that it keeps him careful.',
      'Count the waves. The seventh one knows your name.',
    ],
  ],
  [
    /\b(?:love|dates?|dating|wedding|marriage|relationships?|boyfriend|girlfriend|kiss\w*)\b/,
    [
      'He remembered how I take my tea. He had only seen me drink it once.',
      'She laughed at the wrong part of the film, and I was lost.',
      'We danced, if you can call it that. The waiter called it something else.',
      'I wrote a letter. I have been carrying it since March.',
    ],
  ],
  [
    /\b(?:sports?|football|soccer|basketball|tennis|match|goals?|marathon|running|team|gym)\b/,
    [
      'Last minute, one shoe, and the ball went in off a pigeon.',
      'We have not won since the old scoreboard. That is why I keep a piece of it.',
      'He runs like somebody who has left the oven on.',
      'It is not about winning. People who win never say that.',
    ],
  ],
  [
    /\b(?:part(?:y|ies)|birthdays?|christmas|halloween|presents?|gifts?|surprise)\b/,
    [
      'There are forty balloons in the bath, and nobody may wash until Friday.',
      'She hates surprises. That is why it has to be a very good one.',
      'I bought the candles, and forgot the cake. It was a lovely fire.',
      'Everybody hides behind the sofa. It is a small sofa. We will have to be good friends.',
    ],
  ],
  [
    /\b(?:robots?|ai|computers?|phones?|internet|technology|apps?|future)\b/,
    [
      'It asked me how I was. I told it. It asked me to hold the line.',
      'It works perfectly, as long as nobody needs it.',
      'My fridge sent me a message. It is worried about the lettuce.',
      'In ten years it will do all this by itself, and we will miss complaining.',
    ],
  ],
  [
    /\b(?:garden\w*|flowers?|plants?|trees?|forest|woods|nature|bees?|climate)\b/,
    [
      'The tomatoes come up where they want to. I have stopped arguing with them.',
      'There is a fox behind the shed who thinks that I live in her garden.',
      'If you stand still for long enough, the birds go on with their meeting.',
      'That tree was here before the street. The street had to bend.',
    ],
  ],
  [
    /\b(?:sleep\w*|dreams?|bed|night|insomnia|stress)\b/,
    [
      'Last night I dreamt that I was awake. It was very tiring.',
      'The pillow has a warm side and a cold side, and life lies in between.',
      'At three in the morning every thought wears a hat.',
      'The house settles, and so do you.',
    ],
  ],
  [
    /\b(?:old days|childhood|memor(?:y|ies)|war|history|past|grandm\w*|grandf\w*|grandpa|granny|famil(?:y|ies))\b/,
    [
      'We had one bicycle for four of us, and everybody remembers it as theirs.',
      'The street smelled of bread and wet dog. I would give a lot for that smell.',
      'She kept every letter. She never answered one.',
      'There is a photograph, but somebody has cut out the hat.',
    ],
  ],
];

/**
 * Each line needs {topic}, so none of them can be used without one. The topic follows a
 * preposition, "about", "over" or "without", and is not the subject of a verb. That is why
 * singular, plural and longer phrases all fit: "our favorite anime" gives "My uncle lost a house
 * over our favorite anime. A small one, but still." A new line such as "{topic} is strange" would
 * break with a plural.
 */
export const scriptLinesForAnyTopic: readonly string[] = [
  'My uncle lost a house over {topic}. A small one, but still.',
  'I thought that I knew everything about {topic}, until Tuesday.',
  'The first time somebody told me about {topic}, I laughed. I do not laugh any more.',
  'There are people who live perfectly well without {topic}. I have met one. He was very quiet.',
  'Whatever you have heard about {topic}: it was louder.',
  'You never forget the day when you first thought about {topic}. Mine was a Thursday. It rained.',
  'If I had known about {topic} when I was young, I would have worn better shoes.',
  'Ask ten people about {topic}, and you get eleven answers and a headache.',
];

/**
 * Here {doing} follows a form of "be", sometimes with "not" between them, so it has to be a phrase
 * that begins with an -ing form. "planning a robbery in a museum" gives "If anybody asks, we are
 * not planning a robbery in a museum." The speakers mean themselves with "we", so words such as
 * "their" in the activity have to become "our" before they are put in.
 */
export const scriptLinesDuringActivity: readonly string[] = [
  'Nobody told me that we would be {doing}. I would have brought a sandwich.',
  'If anybody asks, we are not {doing}.',
  'Other people sit at home now, in the warm. Other people are not {doing}.',
  'I have a bad feeling. I always have a bad feeling when we are {doing}.',
  'Keep your voice down. We are {doing}, not singing.',
];

/**
 * These lines have no placeholders, so they fit even a prompt such as "hello". Each one is a small
 * story that is complete in itself and doesn't refer to the line before, so their order has no
 * meaning and they can stand between other turns. `chat` has four turns of '*', more than the
 * other scenes, and there are five lines here, so even those turns could be filled from this list
 * without a repetition. Keep that in mind before removing a line or adding open turns to a scene.
 */
export const scriptLinesWithoutTopic: readonly string[] = [
  'My neighbour waters his garden in the rain. He says that he started it, and he will finish it.',
  'I found a key this morning. It fits nothing. I have tried the whole street.',
  'Somebody sends me a postcard every June. There is never a name on it, only the weather.',
  'I once missed a train by ten seconds, and met everybody I know on the next one.',
  'The lift in our house stops at a floor that we do not have.',
];
