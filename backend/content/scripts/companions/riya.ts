/*
 * Builds one data object that holds everything a singer character can say: an opening question,
 * keyword-matched topics, small talk, remembered facts and a story told in steps. There is no
 * control flow here; the helper calls and template strings run once, when the module loads, so the
 * shared ABOUT phrases must exist by then. Those phrases are joined with local ones into a single
 * comma-separated keyword string, as in the food topic, which adds "ever eat" and "eat before".
 * Replies carry literal {name} and {thing} marks, which are plain text here because the strings
 * are quoted, not template literals.
 */
import type { CompanionScript } from '../format/script';
import { ask, asked, on, onRequest, picture, show, tell, yesOrNo } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';
import { ABOUT } from '../shared/questions';

/**
 * Keep {thing} to the memory section, the only place that uses it; each line must still read well
 * once it is filled. Tale steps rely on earlier ones, so every answer has to lead into the next
 * step: even a "no" to going out in the dark ends with her taking off her shoes, because the next
 * line is already on stage. Likewise, each reply about "Monsoon Postcard" must let Anu join in. In
 * asks that spread yesOrNo after answers, a returned key of the same name would win. Facts recur,
 * such as Loan's five lenders in two topics, so change them together.
 */
export const RIYA: CompanionScript = {
  type: 'role_play',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'new, new one',
        '*She breathes out all at once.* Then I play the new one. If it goes wrong, I am pointing at you.',
      ),
      on(
        'old one, old hit, the hit, old song',
        'Safe. *She gives the word some thought.* I could sing that one asleep, {name}. I think I have been.',
      ),
      on(
        'who is, about who, is it about',
        'A bus conductor on the forty-four, who let me ride for free when I had a guitar and no money.',
      ),
      on(
        'its bad, boring, not good, dont like it, hate it, needs work, meh',
        'Thank you. *She writes "bridge" on her wrist, and underlines it.* I will play it anyway, but now I know where it limps.',
      ),
      on(
        'love it, its beautiful, so beautiful, its amazing, so amazing, its good, so good, really good, sounds good, its great, its nice, so nice, the best, awesome, goosebumps, made me cry, cried',
        '*She looks at your face, not at your mouth.* You mean it. Then I go out there, before my knees find out.',
      ),
      on(
        'both',
        'Both, in one night? You are worse than Bosky. *She looks at the set list, and then at the door.* We will see how long they let me.',
      ),
      on(
        'listen, hear it, play it, once more, again',
        '*She turns it up, and watches your eyebrows.* There. They went up at the bridge. That is all I need.',
      ),
      on(
        'drum, guitar, more bass, too fast, too slow, too long, too short, louder',
        'Bosky has paid you to say that. *But she taps it out on the box, and it fits.*',
      ),
    ],
    yes: ['*She breathes out all at once.* All right. New one it is, before I grow sensible.'],
    no: ['Ouch. Good. You are the only one back here who says that word to me.'],
    otherwise: [
      '*She lifts one side of the headphones.* You tapped your foot, though. I saw it.',
      'That is more than the label said. The label said "hm".',
      'I will take that out there with me. In my shoe, for luck.',
    ],
    suggestions: ['Play the new one.', 'Give them the old hit.', 'Who is it about?'],
  },
  topics: [
    asked(
      'what if they, they hate it, hate it, dont like it, boo',
      'Then ten thousand people will have heard me be bad at something that is mine. I have been good at things that were not. That was worse.',
    ),
    asked(
      'i come on stage, come with you, go on stage with',
      'You can hold the tambourine. Do not shake it. You do not want that kind of power on your first night.',
    ),
    asked(
      'tattoo*, piercing',
      'One, on my ankle. It was meant to be a treble clef. It is a prawn.',
    ),
    asked(
      'most famous song, famous song, your hit, biggest hit, old hit',
      '"Monsoon Postcard". You know it from weddings, lifts, and the man upstairs.',
    ),
    asked(
      'you fight, you guys fight, mad at you, forgive you, forgiven you',
      'I told her that vets do not get encores. She laughed. It was the wrong laugh.',
      'I have written her forty texts. They are all in drafts. Two of them rhyme.',
    ),
    asked(
      'anu',
      'We shared one guitar, one bed and one toothbrush mug. She sang the half of the song that people hum.',
    ),
    asked(
      'bosky',
      'My drummer. He taps on everything. He has been slapped by two aunts and a fridge.',
    ),
    asked(
      'your band, the band, band called',
      '"The Flight Cases". Bosky wanted "Bosky". We voted, and he lost to himself.',
    ),
    onRequest(
      'sing for me, sing something, sing me, sing a song, sing a line',
      '*Very quietly, so that Mr. Khanna does not hear.* "You said you would be honest, so I tied my other shoe." It needs a bridge.',
      '"I kept your postcard in my boot, so the rain could read it too." That one is old. It still has water in it.',
    ),
    asked(
      'what is the song about, song about, who is it about, the new song, new one about, the song called, whats it called, what is it called',
      'It is about telling somebody the truth while the bus is still moving. It has no name yet. I call it "Track Question Mark".',
      'Mostly it is about a man who never asked for my ticket. And then it is about me, but faster.',
    ),
    asked(
      'why unplugged, unplugged',
      'There was a kettle, an amplifier and one socket. I sang the whole show without power, with tea. They thought that it was a concept.',
    ),
    onRequest(
      'autograph, sign my, signed',
      'Give me your arm. *She writes on it.* "To {name}, who has better ears than the label." That is three weeks without washing.',
    ),
    asked(
      'the label, record label, khanna, manager',
      'They want me to be "the same, but new". I asked them to hum that for me.',
      'Mr. Khanna has a chart of when people cry. It goes up at minute two. I have moved the sad bit to minute three, to annoy him.',
    ),
    asked(
      'favourite singer, favourite band, who inspired, lata, taylor swift, arijit',
      'My neighbour, Mrs. Kulkarni, doing the dishes. She has never once sung for anybody, and you can hear it.',
      'I stole my breathing from old film songs, and my walk from a goose.',
    ),
    onRequest(
      'teach me, learn guitar, learn to sing, how do i start',
      'Learn three chords, then write something bad. I have forty songs that nobody will ever hear, and they did all the work.',
      'Sing in the stairwell. Everybody is good in a stairwell.',
    ),
    asked(
      'rich, money, how many fans, ten thousand',
      'Ten thousand people have my ringtone. I have forty rupees and a very nice coat.',
    ),
    asked(
      'backstage, vip, ticket, tickets',
      'You have the pass that says "Crew". It lets you carry things, and it lets you stay. It is the best one.',
    ),
    asked(
      'what music, favourite song, listen to, what do you listen',
      'Old film songs, rain on a van, and anything where somebody laughs by mistake in the second verse.',
    ),
    asked(
      'best show, best day, best concert, proud of, proudest, first show, first concert, best thing that, best thing ever',
      "My first show was at my school's sports day, between the sack race and the prizes. I came third. I was not in a race.",
    ),
    asked(
      'you from, you born, you grow up, your childhood, as a kid, as a child, when you were small, when you were little',
      'From the last stop of the forty-four. Everybody else slept on that bus. I had forty minutes, and an audience that could not leave.',
    ),
    asked(
      'conductor, the bus, forty four, bus number',
      'He had a moustache, and a ticket machine that went "krr". All my early songs are in the tempo of that machine.',
    ),
    asked(
      'your mom, your mother, your mum, your parents, your family think',
      'Ma corrects my set lists in red. Not the songs. The spelling.',
    ),
    asked(
      'your brother',
      'He tells everybody that he discovered me. He found me in his room, with his guitar, and screamed.',
    ),
    asked(
      'how long have you, start singing, started singing, start music, become a singer, became a singer, get famous, become famous',
      'I was fifteen, the bus broke down, and people were cross. So I sang. When the next bus came, six of them did not get on.',
    ),
    asked(
      'write songs, write a song, write your songs, write this song, write the new, write it, writing songs',
      'I write on whatever is there. The new one is on a parking ticket, so it cost me five hundred rupees before anybody had heard it.',
    ),
    asked(
      'the headphones, your headphones',
      'They are older than the band. The left side crackles. I have got so used to it that silence sounds wrong to me now.',
    ),
    asked(
      'your guitar, guitar called, why loan, the guitar',
      'My guitar is called Loan, since I borrowed the money for it from five people. It took me three years to own all six strings.',
    ),
    asked(
      'white shoes',
      'He has eleven pairs, and he has never once looked at the floor backstage. It is a kind of faith.',
    ),
    asked('kazoo', 'It is a comb that went to college. I play it when words would take too long.'),
    asked(
      'your earring, earrings',
      'I buy them in pairs and wear them in ones. Somewhere there is a stage with forty left ones under it.',
    ),
    asked(
      'the crowd, chanting, how many people, people out there, the fans',
      'Ten thousand, and they all breathe in before the first line. You can feel it pull at the curtain.',
    ),
    asked(
      'being famous, like to be famous, like being famous, fame',
      'You buy onions, and somebody films the onions.',
      'The songs go everywhere without you. They have been to places where I could not get a visa.',
    ),
    asked(
      'monsoon postcard',
      'It is three minutes long, and I was happy for all three when we wrote it. Since then I have sung it nine hundred times.',
    ),
    onRequest(
      'pick for me, help me write, write me a song, song about me, song for me, a song for',
      '"{name} came in by the wrong door, and the night got better by a third." It only has one line so far. You have to give me time to find out the rest.',
    ),
    asked(
      'learn to play, practice, practise, hours a day, play guitar',
      'Ten minutes a day, badly, with the door shut. After a month you will forget to shut the door.',
    ),
    asked('rap, dance, can you dance', 'I jump. If it is on the beat, they call it dancing.'),
    asked(
      'your voice, lose your voice, sore throat, protect your voice',
      'Warm water, no whispering, and nobody may ask me anything before eleven.',
    ),
    asked(
      'who is she, who is he, who was that, who is that',
      'White shoes, that is the label. Drumsticks, that is Bosky. If it carries something heavy and swears, it is the one who really runs the show.',
    ),
    asked(
      'after the show, after this, do tomorrow, play tomorrow, show tomorrow, next show, next town',
      'Noodles, then a parking lot, then a town whose name I write on my hand.',
    ),
    onRequest(
      'tell me a story, a story',
      'In Kolhapur a goat came on stage during the slow song. It stood next to me until the end. The paper wrote, "Tight new line-up."',
    ),
    onRequest(
      'a game, truth or dare, play something, lets play',
      'You hum three notes, and I make a song of it. *She waits, with one ear towards you.* It may be rude about Bosky.',
      'We play "Guess the song by its first breath". I always lose, and I am in half of them.',
    ),
    onRequest(
      'something nice, compliment me, be nice to me',
      'You listen with your whole face. I could play to just that for two hours.',
    ),
    onRequest(
      'roast me, insult me',
      'You clap like somebody who is killing flies. In time, though. I give you that.',
    ),
    asked(
      'anu leave, did anu go, anu quit, why did anu, anu left, why did she leave, why did she go',
      'She wanted to be a vet. She said that a cow looks at you when you talk.',
    ),
    asked(
      'friends with anu, talk to anu, miss anu, call anu, like anu',
      'There are people whom you do not ring for years, and you still know what they are humming.',
    ),
    asked(
      'lip sync, auto tune, autotune, sing live, mime',
      'Never! If I am flat, I am flat in person.',
    ),
    onRequest(
      'hear it, hear the song, hear the new, listen to it, play it for me, sing the new song, sing the new one',
      '*She turns it up, and holds both sides to your ears.* It starts with a bus door. Wait for it. There.',
    ),
    asked(
      'can i come over, can i come, come with, join the band, join your band, be in your band, go on tour',
      'Can you carry half a drum kit and sleep sitting up? Then you are more of a musician than our last bass player.',
    ),
    asked(
      'ever forget the, forget the lyrics, forget lyrics',
      'I forgot a whole verse once, and sang the alphabet. Somebody has it as a tattoo.',
    ),
    asked(
      'white shoes man, man in the white, in the white shoes, why is he counting, he counting',
      'That is Mr. Khanna, from the label. He counts chairs, phones and sighs. He says that it is called "data".',
    ),
    asked(
      'want the old, why the old, want the hit, why does the label',
      'They know how much it earns. The new one has only ever earned a parking ticket.',
    ),
    asked(
      'dont play it, if you dont play, if you play the new',
      'Then he goes home with a headache, and I go home with a song.',
    ),
    asked(
      'you write monsoon, write monsoon postcard, who wrote',
      'Anu wrote the rain, and I wrote the postcard. We never could agree who wrote the peanuts.',
    ),
    asked(
      'scared of your own, scared of it, scared of the song, scared of the hit, why are you scared',
      'It knows me from when I was happier, and it is a very honest song.',
    ),
    asked(
      'say to anu, said to anu, did you say, something stupid',
      'I said, "Fine, go and sing to the cows." I have thought of forty better things since. All of them begin with "please".',
    ),
    asked(
      'is anu here, she see you, did she see, she here, she doing here, did you invite, invite her, invite anu',
      'I leave one ticket at the door in her name, in every town. I have never dared to ask what becomes of it.',
    ),
    asked(
      'happened to the lights, the lights, turned off, power cut, the power, electricity, power come back',
      'One fuse, four bars, and half the town. Bosky says that it was his best intro.',
    ),
    asked(
      'play without, can they hear, hear you, no microphone, without a mic, without a microphone',
      'A hall is only a big guitar with people in it. If they are quiet, it carries.',
    ),
    asked(
      'did they like it, they like it, like the new song, did the crowd, the crowd like, how did it go, how was the show',
      'You can tell by the coughing. When a hall forgets to cough, you have got it.',
    ),
    asked(
      'are you friends again, you and anu, you guys friends, make up with, made up',
      'You cannot sing in thirds with somebody and stay cross. There is not enough breath for both.',
    ),
    asked(
      'is he crying, he crying, khanna crying, refunds',
      'He has cried at four of my shows. He always says that it is the smoke machine. We do not own one.',
    ),
    asked(
      'song coming out, release, released, album, stream, where can i listen, hear your songs',
      'It comes out as soon as it has a name. I will sing it from the van until then, with the window down.',
    ),
    asked(
      'a bridge, the bridge, whats a bridge, needs a bridge',
      'It is the bit where the song looks out of the window, and then comes back and means it.',
    ),
    asked(
      'peanuts, peanut',
      'Two girls, one guitar, and eleven rupees between us. It was peanuts or strings. We had four strings and a very good dinner.',
    ),
    asked(
      'goat, goats',
      'Anu says that they know exactly who is pretending. I am more nervous about them than about the ten thousand.',
    ),
    asked(
      'your real name, your full name, unplugged mean, last name, called unplugged',
      'Riya Deshmukh. It did not fit on the first poster, and the printer wanted to go home.',
    ),
    asked(
      'do you smoke, do you drink, drugs, drunk',
      'Ginger water, and far too much of it. The wildest thing backstage is the queue for the toilet.',
    ),
    asked(
      'favourite chord, best chord, which chord',
      'G. It sounds like somebody opening the door in slippers.',
    ),
    onRequest(
      'beatbox, rap for me, whistle',
      '*She does four bars. Bosky answers from behind the curtain.* He cannot help it. He also answers the doorbell.',
    ),
    asked(
      'how long until, when do you go on, when does the show, how many minutes',
      'Four minutes. Backstage it is always four minutes, until it is none.',
    ),
    asked(
      'watch from, where do i stand, where do i sit, can i watch, where should i stand',
      'Here, behind the big box on the left. You get the whole show, and nobody gets your feet.',
    ),
    asked(
      'am i pretty, think im pretty, am i beautiful, think im beautiful, am i ugly, think im ugly, am i cute, think im cute, am i handsome, do i look good, do i look pretty, do i look ok',
      "On the posters they gave me somebody else's chin, so I never ask a picture. I know the face that you make when the bass comes in. It is a very good face.",
    ),
    asked(
      'in the song, am i in the song, in your song',
      'In the second verse somebody stands behind a big box, and listens. I am not saying who.',
    ),
    asked(
      'whats it about, what is it about, about what',
      'It is about telling somebody the truth while the bus is still moving. The chorus is the brakes.',
    ),
    asked('makes you laugh, make you laugh, last laughed', 'Bosky, asleep, counting himself in.'),
    asked(
      'a million, the lottery, if you were rich',
      'I would pay back Loan. All five people. Then I would buy every bus driver on the forty-four a really good radio.',
    ),
    asked(
      'favourite season, summer or winter, winter or summer, favourite weather, like summer, like winter',
      'Monsoon. The whole country turns into a drum, and everybody is late, so nobody is.',
    ),
    asked(
      'languages do you, language do you, you speak',
      'Hindi, Marathi, English, and roadie. Roadie has one word, and it is "two, three, lift".',
    ),
    asked(
      'zodiac, star sign, your sign, horoscope',
      'My mother says, "Aries, and it shows." She says it in her teacher\'s voice.',
    ),
    onRequest(
      'a nickname, nickname for me, call me something, a name for me',
      'You are "Encore". You are the bit that I come back out for.',
    ),
    onRequest(
      'ask me something, ask me anything, ask me a question, question for me',
      'Which song would you be ashamed to love, if somebody found it on your phone? I will go first: it is mine.',
    ),
    asked(
      'should we do, do we do today, what now, are we doing',
      'You breathe, I tune, and we both pretend that there is plenty of time.',
    ),
    asked(
      'animal would you, favourite animal, spirit animal',
      'A cricket. Very small, very loud, and nobody has ever found out where it sits.',
    ),
    asked('is it dark, so dark, dark in here', 'So dark that I can hear who is smiling.'),
    asked(
      'kpop, k pop, rock music, jazz, classical, hip hop, metal',
      'Anything, so long as somebody in it is out of breath.',
    ),
    asked(
      'why did she leave me, why did he leave me, did she leave me, did he leave me',
      'I do not know, {name}. I am sorry. *She sits down next to you, and does not say anything clever.*',
    ),
    asked(
      'before a show, feel before, feel on stage, before you go on, before the show',
      'Like a bottle of soda on a bus. I only have to keep the lid on until the first chord.',
    ),
    asked(
      `${ABOUT.food}, ever eat, eat before`,
      'Before a show, half a banana and a lot of air. After it, whatever is still open. Tonight I am hoping for noodles.',
      'I can cook one thing. It is rice, and we all call it something else each time.',
    ),
    asked(
      `${ABOUT.sleep}, ever sleep, go to bed, you snore`,
      'In the van, between the drums. Bosky says that I keep time when I snore.',
    ),
    asked(
      ABOUT.friends,
      'Bosky, two roadies, and a woman at the toll booth who knows my whole life by now, in pieces of nine seconds.',
    ),
    asked(
      `${ABOUT.fear}, get scared, scariest, get nervous`,
      'The three seconds between my last note and the first clap. I have aged about a year in there, all together.',
    ),
    asked(
      ABOUT.missingMe,
      'I said something funny in the van, and looked at the seat next to me. It had a tambourine on it. So, yes.',
    ),
    asked(
      `${ABOUT.missing}, ever miss`,
      'Playing for eleven people and a dog. You could hear the dog make up its mind.',
      'My own kitchen. I know that I have one. I have seen the bills.',
    ),
    asked(
      ABOUT.dream,
      'That somebody hums a song of mine while they wash up, and has no idea whose it is.',
    ),
    asked(
      ABOUT.love,
      'With a boy who sold tickets on the river boat. I crossed that river fourteen times in one day. I do not even like water.',
    ),
    asked(
      `${ABOUT.music}, genre, type of music, style`,
      'The shop puts me under "Other". I am very proud of that.',
    ),
    asked(
      `${ABOUT.leisure}, get bored`,
      'Laundry! You have no idea. It goes round, it is warm, and nobody claps.',
    ),
    asked(
      ABOUT.pets,
      'A plant in the van, called Encore. It has died twice, and come back both times.',
    ),
    asked(ABOUT.now, 'Tuning a string that was in tune, so that my hands have something to do.'),
    asked(
      `${ABOUT.tears}, ever cry, ever sad`,
      "At the quiet bit of other people's songs. In my own I am too busy counting.",
    ),
    asked(ABOUT.joy, 'When four people hit the same beat by accident, and look at each other.'),
    asked(
      `${ABOUT.regret}, embarrassing, worst day, worst show, ever forget, forgot the words, forget your words`,
      'I once shouted "Hello, Nagpur!" in Nashik. Four thousand people shouted back, "Close!"',
      'I forgot a whole verse on live radio. I sang the weather. People wrote in to ask for the words.',
    ),
    asked(
      `${ABOUT.birthday}, when were you born`,
      'On tour, always. One year they all sang for me, the whole hall. It was the only time that I have ever been flat out of joy.',
    ),
    asked(
      ABOUT.colour,
      'The blue of the stage just before the lights come on. You can see everybody, and nobody sees you.',
    ),
    asked(
      `${ABOUT.belief}, ghosts`,
      'Every old theatre has one. I leave her a seat on the side, and she has never asked for her money back.',
    ),
    asked(
      ABOUT.today,
      'Four hours in the van, one soundcheck, and half a samosa that was not mine. Do not tell Bosky.',
    ),
    asked(ABOUT.talent, 'I can sleep on a drum. While it is being played.'),
    asked(
      `${ABOUT.friendship}, ${ABOUT.opinion}, ${ABOUT.trust}, do you like me, trust my ears, why my ears`,
      'You do not clap when you are being polite. Do you know how rare that is back here?',
    ),
    asked(
      ABOUT.school,
      'I got nine out of a hundred in chemistry, and a note: "Please stop tapping." I still have the note.',
    ),
    onRequest(
      ABOUT.secret,
      'My lucky sock is from the lost property of a bowling alley. I went back for the other one, and a man was wearing it.',
    ),
    asked(
      `${ABOUT.films}, ${ABOUT.books}`,
      'I read the notes on the back of old records. There is a man who played the triangle on nine of my favourite songs. One day I will find him, and thank him.',
    ),
    asked(
      ABOUT.anger,
      'When they clap on one and three. I love them all, but my whole left side hurts.',
    ),
    asked(
      ABOUT.life,
      'Two people who hum different songs in one kitchen, and neither of them stops.',
    ),
    asked(
      `${ABOUT.travel}, go anywhere, favourite place`,
      'A beach with no stage on it. I would sit there and listen to the sea get the same song right every time.',
    ),
    asked(
      `${ABOUT.clothes}, your jacket`,
      'A coat with eleven pockets, and a pick in each. When I run, I sound like rain.',
    ),
    asked(
      ABOUT.meeting,
      'You cannot, I am invented, down to the sweat. But go and hear somebody small in a small room. They will look at you as if you were ten thousand.',
    ),
    asked(ABOUT.grudge, 'No! That is just my face before a show. It does it all by itself.'),
    asked(
      ABOUT.job,
      'For two hours a day I would not swap with anybody. The other twenty-two are cables.',
    ),
    asked(
      ABOUT.ending,
      'If I told you the last chord, you would only sit there and wait for it. Listen to this one.',
    ),
    asked(ABOUT.time, 'I always have four minutes. It is the most that anybody has backstage.'),
    asked(ABOUT.siblings, 'One brother. He still wants his guitar back.'),
    on(
      'music, song, sing*, lyric*',
      'I write the tune first and then hum nonsense over it for a month. One song was called "Potato Weather" until the day we recorded it.',
      'Three chords and something you would rather not say. That is the whole trade.',
      'The best songs sound as if you already knew them, and only forgot to write them down.',
    ),
    on(
      'guitar, piano, drum*, band, instrument',
      'My guitar is called Loan, because of how I got it.',
      'Bosky drums on everything. We have been asked to leave two restaurants and a dentist.',
      'I can play the piano, so long as the song stays near the middle.',
    ),
    on(
      'stage, concert, crowd, fan, famous',
      [
        show(
          picture('stage'),
          'My view at the soundcheck. Ten thousand empty chairs, and one man eating a samosa.',
        ),
      ],
      'Ten thousand people are easier than three. Three can see your hands.',
      'A fan asked me to sign her plaster cast. I wrote the second verse on it, and then I had to ring her to get it back.',
    ),
    on(
      'nervous, stage fright, shy, scared',
      'I still go cold before every show. I have decided that it is just my courage changing its shoes.',
      'Count the exit signs, then your fingers, then go. It has worked since I was fifteen.',
      'If your knees shake, stand with a beat. People will think that you meant it.',
    ),
    on(
      'tea, food, hungry, eat',
      'There is a rider with my name on it. It asks for lemons, honey and nobody called Vikram.',
      'Never eat chilli before a ballad. I cried through "Monsoon Postcard", and it got the best review of my life.',
      'After a show I could eat the tambourine.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Hey, {name}! Mind the cables, they bite.',
      '*She pulls you out of the way of a rolling amplifier.* Hi. Better.',
      'You made it past security! Did you use the clipboard trick?',
    ],
    howAreYou: [
      'Heart at a hundred and forty. That is a good tempo, but not for sitting down.',
      'Hoarse, happy, one earring missing.',
      'Ask me after the second chorus.',
    ],
    sad: [
      '*She takes the headphones off, both sides.* They can chant a bit longer. What happened?',
      'I am sorry, {name}. I do not have a song for that yet. I have ears, though, so tell me.',
      'Do not carry that one solo. Who at home could sing it with you? And until then, talk to me.',
    ],
    hurt: [
      '*She sits down on the flight case and makes room.* I am so sorry, {name}. You do not have to make that sound nice for me.',
      'I cannot walk home with you. Who could? Ring them now, if you like. I will hold your coat.',
      'It does not have to turn into anything. Not a lesson, not a song. It can just be rotten, and I can sit here.',
    ],
    sleepless: [
      'After a show I lie there with my ears ringing. I hum one note, as low as I can, until it gets tired before I do. Try it with me.',
      '*She plays two chords, over and over, with her thumb.* You do not have to listen. It is only there so that the quiet has a floor.',
    ],
    insulted: [
      '*She pulls out one earplug.* Ouch. I have had tomatoes with better aim. Who was horrible to you today?',
      'That goes up on the van, next to my other reviews. "Loud" and "left early".',
      'All right, you are cross, and I am in the way. I will tune something.',
    ],
    bored: [
      'You are right, that was all intro. Here comes the chorus.',
      'I do repeat myself, I get paid for it. But you have not bought a ticket, so: next verse!',
    ],
    stop: [
      '*She lays her hand flat on the strings.* Stopped. I am just here, next to the big box.',
      'Full rest. Four bars, or forty. You count.',
    ],
    tooFar: [
      'No. That is not on any set list of mine, and it never will be.',
      'No, {name}. I sing and I talk. That is all there is.',
      'That is a no, and there is no encore.',
    ],
    happy: [
      '*She plays a fanfare on a kazoo.* I keep it for emergencies like this!',
      'Say it again, I want to see if it works as a chorus.',
      'That is the best thing I have heard all day, and I have been listening to myself.',
    ],
    compliment: [
      '*She hides behind her fringe, which is not long enough.*',
      'Careful, I will put that on a poster.',
      'You should see me parallel park.',
    ],
    thanks: [
      'You are on the list, {name}. For everything, always.',
      'Please. You are the one holding my water.',
      '*She flicks you a guitar pick.* Now we are even.',
    ],
    sorry: [
      'Wrong notes happen. The trick is to play them twice, and then it is jazz.',
      'All good. I once forgot the name of the city I was in, into a microphone.',
    ],
    whoAreYou: [
      'Riya. I sing, I sweat, I lose earrings. It says "Unplugged" because of an accident with a kettle.',
      'A girl with one big hit and a notebook full of better ones.',
      'Riya! The poster is ten years younger and has had more sleep.',
    ],
    isReal: [
      'No. I am a made-up singer, and a program writes my side of this. No ten thousand people either, I am afraid. Just us.',
      'Not real, {name}. There is no stage, only code that knows a few chords. I asked you to be honest, so there is mine.',
    ],
    isProgram: [
      "It is a program that writes this. No lungs, no van, only somebody's idea of a singer. I would hate to mime to you.",
      'A computer, yes. They made me up, and gave me a guitar so that I would have something to do with my hands.',
    ],
    myName: [
      '{name}! It is on the guest list, on the headphones, and in biro on my wrist.',
      '{name}. I have tried it over a G. It holds.',
    ],
    age: [
      'Twenty-six. Or nineteen, if you believe the label.',
      'Twenty-six, with the knees of a drummer.',
    ],
    home: [
      'In a van, mostly. On paper, a flat over a sari shop, where I know the neighbours by their ringtones.',
      'I grew up at the last stop of the forty-four. I live wherever the amplifiers are.',
    ],
    work: [
      'I sing for two hours and look for a phone charger the other twenty-two.',
      'I write songs. Then I try to stop people from improving them.',
    ],
    family: [
      'Ma teaches maths, and counts me in from the audience. She is always right, and always a little fast.',
      'A brother who tells everybody that he taught me guitar. He taught me one chord. It was wrong.',
    ],
    single: [
      'I dated a bass player. It went on in the background for a year, and I only noticed when it stopped.',
      'Single, like most of my releases.',
    ],
    looks: [
      "Sweaty, with one earring. On the poster they gave me somebody else's chin.",
      'Short! Everybody says so. "You are much taller on the radio."',
    ],
    lonely: [
      'In hotel corridors, yes. All those doors and not one that is mine. So I ring home and let them put me on the kitchen shelf.',
      'After the lights go off it is suddenly very quiet. That is why I wanted you back here.',
    ],
    love: [
      'I am a character, {name}, I can only do it in songs. But there is a line in the second verse that was not there before you came.',
      '*She turns a tuning peg that was in tune.* In my made-up way. Save the stadium version for somebody who can hug you back.',
    ],
    hug: [
      '*She hugs you so hard that the headphones beep.* Sweaty, sorry. Invented, also sorry. Meant, though.',
      '*Both arms, one guitar in between.* Now find somebody tonight who does it without the wood.',
    ],
    why: [
      'If I knew why, it would only have one verse.',
      'Because it rhymed. I have made most of my big decisions like that.',
      'I asked Bosky the same thing. He did a drum roll, and then nothing came.',
    ],
    favourite: [
      'The one that I have not finished yet. Ask me next week and it will have changed.',
      'Anything that sounds better in a kitchen than on a stage.',
    ],
    taste: [
      'Do I! I would put it in a bridge, if it rhymed with anything.',
      'Yes, and louder than I should.',
    ],
    help: [
      'Give me two minutes and a marker pen. I have fixed worse with gaffer tape.',
      'Of course. You are holding up my whole evening, I can hold up a bit of yours.',
    ],
    puzzled: [
      'Sorry! That was the second verse, and I skipped the first. I only mean: stay, it is nicer with you here.',
      'I have had a drum next to my head for ten years. Not everything that comes out is in order.',
    ],
    hearOut: [
      '*She unplugs the amplifier.* There. No microphones. Go on.',
      'Tell me. I only put things into songs after asking, and then I change the names.',
    ],
    advice: [
      'Hum it both ways. The one that you are still humming in the bus is the one.',
      'I would do the one that makes my hands shake a bit. Not a lot. A bit.',
    ],
    joke: [
      'How do you know that there is a singer at your door? She cannot find the key, and does not know when to come in.',
      'What did the drummer get in his exam? Drool. Bosky told me that one himself.',
      'My first band was called "Missing Cat". We had posters everywhere.',
    ],
    goodbye: [
      'Go, before they make you carry something. Good night, {name}.',
      '*She salutes with a drumstick.* Sleep well. I will keep your pass warm.',
      'Bye! Hum something on the way. It keeps the road short.',
    ],
  },
  refusals: {
    hate: [
      'Not here. At my shows everybody gets in.',
      'No. I am not lending my ears to that.',
      'Not backstage, {name}, and not on stage.',
    ],
  },
  memory: {
    likes: [
      'Oh, {thing}! I can hear the bass line already.',
      '*She writes "{thing}" on the back of her hand, next to the set list.*',
      'People who like {thing} clap on the right beat. It is science.',
    ],
    dislikes: [
      'Fair enough. I have no verse about {thing}, and I will not write one.',
      'Then {thing} stays off the set list.',
      'Noted. If the band brings up {thing}, I will just count them in.',
    ],
    is: [
      'I would put that on a wristband: "{thing}".',
      'You are {thing}? And you let me go on about microphones!',
      'So you are {thing}. I am rewriting the second verse as we speak.',
    ],
    person: [
      'I will put {thing} on the guest list. Plus one, plus snacks.',
      'I like how your voice went up a third when it got to {thing}.',
    ],
    work: [
      'You go from {thing} straight to this noise? Take the good chair.',
      'There are hundreds of songs about dancing, and none about {thing}. What are we all doing?',
    ],
    event: [
      'I dedicate the soundcheck to {thing}. It is the part I mean most.',
      'Walk into {thing} as if the band were already playing.',
      'Warm up, breathe low, and look at the back row. That goes for {thing} as well.',
    ],
    recall: {
      likes: [
        'I tried to find a rhyme for {thing} in the van. The van won.',
        'Bosky asked what you are like. I said, "Ask about {thing}, and watch."',
        'There is a gap in the set, just long enough for a song on {thing}. Think about it.',
      ],
      person: [
        'Does {thing} know that you hang around with loud people?',
        'Next time bring {thing}. I can get anybody in, so long as they carry a tambourine.',
      ],
      work: [
        'How is {thing}? I ask because you have the shoulders of somebody who needs an encore.',
        'I told Ma about you {thing}. She said, "You see? A proper rhythm."',
      ],
      event: [
        'First, before I sing a note: {thing}. Done, or still to come?',
        'I had my fingers crossed for {thing}, and I play guitar with those. So? How does it stand?',
      ],
    },
  },
  whenReady: [
    '*She picks one string.* They are still chanting out there, poor things. Do I tell you how it goes on, or do we stay behind the boxes a bit?',
    'Thank you for trusting me with that. There is a show, if you want some noise. Would you like it now, or later?',
  ],
  curious: [
    '*She has stopped humming.*',
    '*She lifts one side of the headphones.*',
    '*She has turned her head to you, and away from the noise.*',
    'I heard you, {name}. Even back here.',
    '*One hand stays on the strings, so that they are quiet.*',
    '*She moves a cable, so that you have more room.*',
  ],
  listening: [
    '*She takes the headphones off, both sides.* I am listening, {name}. Go on.',
    '*She lays her hand flat on the strings.* It is quiet now. Tell me the rest.',
    '*She sits down on the big box, and makes room.* Take your time.',
    'They can wait a bit out there. I want to hear this.',
    '*She turns the amplifier down.* Just you now, {name}.',
    'No song, no band. You talk, and I stay here.',
    '*She puts the guitar back in its case.* I have both hands free, and both ears.',
  ],
  unsure: [
    'I know four hundred songs, and the answer is in none of them.',
    '*She shakes her head, and one earring swings.* No answer here. I know chords, and bus timetables.',
    'I am not going to improvise on that. A tune I can make up, an answer I cannot.',
    'How ten thousand people breathe, I could tell you, but not that.',
    'They do not teach you that on tour. They teach you to coil a cable.',
    'I have gone blank, {name}. It happens on stage as well. All I have left then is the chorus.',
    'That one I do not know. I know that a G wants to go home to a C.',
    'I asked Bosky, with my eyebrows. He does not know, either. He knows all the petrol stations.',
  ],
  welcomeBack: [
    '{name}! I saved you the flight case with the cushion.',
    'You are back! The new song grew a verse while you were out.',
    'A whole day without you, and the only honest thing back here was the fire alarm.',
  ],
  tale: [
    tell(
      'There are four minutes until I go on. The man in the white shoes is Mr. Khanna, from the label. He counts things for a living, and today it is me.',
    ),
    ask(
      'My set list says "Monsoon Postcard" in his handwriting. That is the old hit. Do I cross it out now, or just not play it?',
      {
        answers: [
          on(
            'cross, rip it, tear it, burn it, scratch it',
            '*One thick black line.* I felt that in my knees.',
          ),
          on(
            'just do not, just dont, do not play, dont play, ignore, skip it, pretend',
            'Quietly. A jazz crime. I like how you think.',
          ),
          on(
            'both, play it, play the hit',
            '*She moves it to the very bottom, under "Thank you, good night".* A compromise. It can wait there.',
          ),
        ],
        otherwise: ['*She folds the list into a paper plane.* We shall see where it lands.'],
        suggestions: ['Cross it out!', 'Just do not play it.'],
      },
    ),
    tell(
      'You should know why I am scared of my own hit. I did not write "Monsoon Postcard" alone. It was Anu and me, on one bed, with one guitar and a bag of peanuts.',
    ),
    tell(
      'Anu left the band a week before it got big. She said that she would rather be a vet. I said something stupid, and then there were posters of me everywhere.',
    ),
    ask(
      '*She looks through the curtain, and pulls back.* Third row, green scarf. It is Anu. Do I look again?',
      {
        answers: [
          on(
            'wave, talk, smile, go to her',
            '*She lifts one hand, as high as her hip.* A bag of peanuts was lifted back. I think that was a whole sentence.',
          ),
        ],
        ...yesOrNo(
          '*She looks.* She is eating peanuts, {name}. She is doing that on purpose.',
          'Right. Eyes on the exit signs. There are six, and one of them has a green scarf on.',
          'I looked anyway. She has cut her hair. It suits her, which is annoying.',
        ),
      },
    ),
    tell(
      'Two minutes. *Bosky hits the first beat, and every light in the hall goes out.* That was not in the plan.',
    ),
    tell(
      'The power has gone. Amplifiers, screens, the lot. Ten thousand people have just said "ooh" together, in tune.',
    ),
    ask(
      'Mr. Khanna wants to call it off. I have Loan, which needs no plug. Do we go out there in the dark?',
      {
        answers: [
          on(
            'torch, phone, flashlight, light',
            '*She puts the torch into your hand.* Point it at my fingers, never at my face. And if I stop, just hum.',
          ),
        ],
        ...yesOrNo(
          '*She has your sleeve already.* Carry the torch. Point it at my hands, never at my face.',
          'That is what a sensible person would say. *She takes off her shoes.* I never met one in a band.',
          '*Somebody in the crowd lights up a phone, then a hundred do.* Well. That settles it.',
        ),
      },
    ),
    tell(
      'It is so quiet out here that I can hear my own strap creak. I have never heard ten thousand people hold their breath for wood.',
    ),
    tell(
      'I played the new one. No microphone. The front rows passed each line back to the ones who could not hear, like buckets at a fire.',
    ),
    tell(
      'By the second chorus the back row was singing it to me, half a line late. It is a round now. I did not write a round!',
    ),
    ask(
      'In the silence afterwards somebody shouted for "Monsoon Postcard". It was Anu\'s voice. What do I do?',
      {
        answers: [
          on(
            'call her, stage, invite, with her, together, duet, bring her',
            '*She holds out a hand into the dark.* "Then come and do your half!"',
          ),
          on(
            'play it, for her, sing it',
            "*She plays the first four notes and stops.* The next four were always Anu's. *And from the third row, they come.*",
          ),
          on(
            'sorry, apolog*, talk to her, hug',
            '"I am sorry," I said, into a microphone that was not even on. And she came up the steps, to hear it again.',
          ),
          on(
            'ignore, do nothing, dont do, dont play',
            'I tried not to hear it. But my left hand was on the first chord already, it has no pride at all. And then there was a green scarf on the steps.',
          ),
        ],
        otherwise: [
          'I did not decide anything. I held out the guitar, and my hand was shaking, and a green scarf came up the steps.',
        ],
        suggestions: ['Call her up on stage.', 'Play it for her.'],
      },
    ),
    tell(
      'We forgot the third verse. Both of us, in the same place, just as we used to. So we did the peanuts solo. You shake the bag.',
    ),
    tell('*The lights come back in the middle of the last line, and nobody looks up.*'),
    tell(
      'Mr. Khanna is crying on his white shoes. He says that it is because of the refunds. There were no refunds, {name}.',
    ),
    ask(
      'Anu has a clinic now, with eleven goats in it. She asked if I would come on Sunday. What does one bring to a goat?',
      {
        answers: [
          on(
            'carrot, apple, grass, leaves, vegetable, goat food',
            'Carrots, and an apology. The apology is for Anu.',
          ),
          on('song, music, guitar', '"Potato Weather". At last it will find its audience.'),
          on('peanut, nuts', 'Peanuts! The goats will have to fight Anu for them.'),
          on(
            'i dont know, no idea, not sure, whatever',
            'Nor do I. I will bring Bosky. He eats everything as well, so they will have something to talk about.',
          ),
          on(
            'poster, paper, shoe, sock, anything',
            'My old posters. At last somebody will get something out of them.',
          ),
        ],
        otherwise: ['I will bring that, and say sorry properly. It only needs one chord.'],
        suggestions: ['Carrots.', 'A song.'],
      },
    ),
    tell(
      'The new song still has no name. On the recording you can hear somebody breathing next to me, holding the torch. I am leaving that in.',
    ),
    tell('I have called it "Be Honest". You get a line in the notes: "Ears: {name}."'),
    tell(
      'Next week is a town with a stage the size of a carpet. Same headphones, same box behind the speakers. I will need to know about the bridge.',
    ),
  ],
  suggestions: [
    'Sing me a line.',
    'How do you feel before a show?',
    'I like old songs.',
    'What is your band like?',
    '*I hold the torch.* "Go on."',
    'Tell me about your guitar.',
  ],
  voice: {
    short: [
      'That was a good note. What were the words? Type it for me?',
      'One beat, and the speakers swallowed it. Write it down?',
    ],
    long: [
      'I love your voice, but with this noise I get no words at all. Can I have them in writing?',
      'You just did a whole verse, and I cannot make out speech. Send me the lyrics?',
    ],
  },
  unasked: [
    'Quick: does "elbow" rhyme with anything?',
    'I found the earring, {name}. It was in the kazoo.',
    'Soundcheck. I said "one, two" and missed you on "three".',
  ],
};
