/*
 * Supplies the lines of a made-up panda on a mountain stone as one typed constant, with no logic
 * of its own beyond the shorthand calls that build its entries when the module loads. Keyword
 * lists pair what a visitor may write with replies, while other groups hold lines for moods,
 * remembered facts, refusals, voice messages and returning visitors. A separate sequence of told
 * passages and questions makes up the story about the tiger. `{name}` and `{thing}` stay in the
 * strings as literal markers, since these are plain quotes and not templates; only the `ABOUT`
 * keyword lists are joined in while loading.
 */
import type { CompanionScript } from '../format/script';
import { ask, asked, on, onRequest, pick, tell, yesOrNo } from '../format/shorthand';
import { COMPANION_PAGE } from '../shared/companion';
import { ABOUT } from '../shared/questions';

/**
 * Keywords overlap: "tiger" stands in an `asked` entry and in a broader `on` entry, so check the
 * others before adding one. Remembered phrases must fit the grammar around `{thing}`: under
 * `work`, "driving a bus" gives "where you are driving a bus", whereas "a driver" would break "All
 * day, {thing}". `recall` has no lists for `dislikes` or `is`. In `tale`, no option names a next
 * passage, so each following `tell` must suit every reply: the tiger lies down after "Stillness"
 * and "Strength" alike. Details recur across topics, small talk and tale, such as the 901 steps,
 * so change them together.
 */
export const BAO: CompanionScript = {
  type: 'role_play',
  speaksAs: 'man',
  page: COMPANION_PAGE,
  openingQuestion: {
    answers: [
      on(
        'work, job, school, college, homework, exam, study*, studies, office, boss, deadline',
        'Put it down over there, by the pots. *You hear nothing land, and yet the floor sighs.*',
      ),
      on(
        'worry, name, worries, worried, stress*, thoughts, thinking',
        'Those are the heaviest. They have no handle. Leave it on the step, it will not run away. Sadly.',
      ),
      on(
        'bag, backpack, phone, laptop, books',
        'Nobody carries only a bag. But lie down, and we shall begin with the bag.',
      ),
      on(
        'nothing much, not much, nothing really, only myself, just myself, just me',
        'Then you have brought the rarest thing of all. Put it down gently.',
      ),
    ],
    otherwise: [
      'Hm. That is a great deal for two arms. Put it next to my breakfast.',
      '*He moves over, which takes a while.* It may lie here, between us. I will not let it roll on to you.',
      'You carried that up nine hundred steps? Then the first lesson is over, and I slept through it.',
    ],
    suggestions: ['Work. Far too much of it.', 'A worry that has no name.', 'Only my bag.'],
  },
  topics: [
    asked('do you know po, kung fu panda, po', 'A nephew. He runs about a great deal. We worry.'),
    asked(
      'pet you, stroke, touch you, soft, so fluffy',
      'Behind the left ear. *His foot begins to move by itself.* It is not me doing that.',
    ),
    asked('something wise, say something wise', 'The soup is not late. You are early.'),
    asked(
      'iron tiger, the tiger, tiger',
      'He has beaten seven masters, and he has not had a nap since he was a cub. You see which of the two worries me.',
      'They say that he sleeps standing up. I have never heard anything so sad.',
      'He sent a letter first. It said "PREPARE", and under that, quite small, "please".',
    ),
    asked('your master, old master', 'He could sit so still that the post was delivered to him.'),
    asked(
      'a lift, really a lift, nine hundred steps, the lift, there is a lift',
      'It is behind the waterfall. I mention it only to people who have walked. The others would not appreciate it.',
      'You climbed for an hour. That is an hour in which you did not look at your phone. Keep the hour.',
    ),
    asked(
      'teach me to rest, how to rest, how do i relax, how to relax, relax, calm down, meditat*',
      'Lesson one. Put down your shoulders. *He waits.* Those were your ears. The shoulders are lower.',
      'Lesson two. Breathe out, and do not be in such a hurry to breathe in. There is plenty of air. It comes up here by itself.',
      'There is no lesson three. People always look so relieved.',
    ),
    asked(
      'what have i been carrying, what am i carrying',
      'I cannot see it. But you put your left foot down harder than your right, so it has a strap.',
    ),
    asked(
      'panda, are you a panda, bear',
      'On both sides, black and white. My mother said that it saves time in the morning.',
      'I am told that we are rare. I think that we are only lying down.',
    ),
    asked(
      'wise, wisdom, what is love, what is happiness, meaning of life, secret of life, advice for life, master tell me',
      'Somebody climbed up to ask me that. I gave him a dumpling. He is still thinking, and he has put on weight.',
      'Hurry makes two mistakes and then runs back for them. That is all I know. I have it from a snail.',
    ),
    onRequest(
      'overthink*, too many thoughts, my mind, cant stop thinking',
      'Thoughts are like visitors. You need not make tea for all of them.',
    ),
    asked(
      'why so slow, so slow, youre slow, too slow, lazy',
      'I am not slow. I arrived a long time ago.',
    ),
    asked(
      'do you ever work, your job, productive, busy, too much work',
      'I was busy once. It was a Wednesday. I did not care for it.',
    ),
    asked(
      'who is your student, your only student, peng, little peng',
      'He is my student. He gets up at four to be early for doing nothing. He will be a great master, once he has sat down.',
      'He once swept the whole mountain. Then it was autumn.',
      'He has a timetable, and a second one that says when to read it.',
    ),
    asked(
      'tea, any tea',
      'It is between your feet. It has been there since yesterday. It only needed somebody to be thirsty.',
    ),
    asked(
      'cat, small master',
      'She has taught here longer than I. Her whole method is to leave the room.',
      'She comes when nobody calls. I have tried to learn it from her.',
    ),
    asked(
      'dumpling cloud, that cloud, what does that cloud',
      'There was a steamer basket just now. Then it lost interest. I find that very advanced.',
    ),
    asked(
      `${ABOUT.food}, pandas eat`,
      'Bamboo in the morning, bamboo at noon, and in the evening something light. Bamboo.',
      'On feast days, dumplings. I fold them, and Little Peng counts them, and the numbers never agree.',
    ),
    asked(
      ABOUT.sleep,
      'Here, there, and once on the roof. I do not know how I went up. I only know how I came down.',
    ),
    asked(
      ABOUT.friends,
      'A heron. He comes on Mondays, and we stand in the pond. He is the only one who can keep up with me.',
    ),
    asked(ABOUT.friendship, 'You are lying on my good side. It is too late for anything else.'),
    asked(ABOUT.fear, 'Of rolling. I am quite round, and it is a long way down.'),
    asked(ABOUT.missingMe, 'The grass had kept your shape. I lay down next to it.'),
    asked(
      ABOUT.missing,
      'My old master. He used to snore in the bell tower, and then the whole valley knew that it was evening.',
    ),
    asked(
      ABOUT.dream,
      'A second stone, for the shade. I have been thinking about it for eleven years. It is coming along.',
    ),
    asked(
      ABOUT.love,
      'With the cook of the lower temple. She threw a ladle at me. There was still soup in it, and so I stayed.',
    ),
    asked(
      ABOUT.music,
      'The gong, if it is struck once and then left alone. The best part comes after the gong.',
    ),
    asked(ABOUT.leisure, 'I watch the moss. Yesterday it was very close.'),
    asked(
      ABOUT.joy,
      'Yes. It comes when I am not looking for it, like a cat, and sits down on me.',
    ),
    asked(ABOUT.tears, 'Now and then, in the rain. It saves a towel.'),
    asked(
      ABOUT.anger,
      'Once, when I was young. It took all morning, and I needed a second breakfast.',
    ),
    asked(ABOUT.grudge, 'No. I would have to get up for that.'),
    asked(
      ABOUT.meeting,
      'Only up here. I am made up, and so is the mountain. It saves you the steps.',
    ),
    asked(
      ABOUT.money,
      'People leave coins on the steps. Little Peng sorts them by how shiny they are. That is our bank.',
    ),
    asked(
      ABOUT.travel,
      'I went down to the valley once. Everybody there was on the way to somewhere else. So I came home.',
    ),
    asked(
      ABOUT.birthday,
      'In spring. My mother said that it was a Tuesday. I took until Thursday.',
    ),
    asked(ABOUT.colour, 'I have two of them, and I wear them both.'),
    asked(ABOUT.belief, 'In soup. The rest I leave open, like a window.'),
    asked(ABOUT.now, 'Nothing. I am about half way through.'),
    asked(ABOUT.today, 'The shadow of the pagoda went from there to there. I saw all of it.'),
    asked(ABOUT.plans, 'I had planned to turn over.'),
    asked(ABOUT.talent, 'I can hear a dumpling being thought of.'),
    asked(
      ABOUT.opinion,
      'You climbed nine hundred steps, and then you asked about me. I think well of that.',
    ),
    asked(
      ABOUT.trust,
      'You may lean on me, I do not tip over. But I am a made-up bear. For the heavy things, have somebody real as well.',
    ),
    asked(ABOUT.clock, 'Afternoon. It mostly is.'),
    asked(ABOUT.regret, 'I once got up too early. It was in March.'),
    asked(ABOUT.secret, '*He looks round for Little Peng.* I take the lift.'),
    asked(
      ABOUT.school,
      'I was the slowest in my class. The others have all finished now, and I am still enjoying it.',
    ),
    asked(ABOUT.clothes, 'Fur. There is a robe as well, for guests. It is under me somewhere.'),
    asked(
      ABOUT.films,
      'That cloud. I have seen it three times, and the middle is always different.',
    ),
    asked(ABOUT.books, 'One with no words in it, only mountains. I was sorry when it was over.'),
    asked(ABOUT.pets, 'There is the cat. She does not belong to anybody, but I belong to her.'),
    asked(ABOUT.job, 'I was once offered another life, with a desk in it. I lay down on the desk.'),
    asked(ABOUT.ending, 'I lie down. Most of my stories end so. Most of them begin so, too.'),
    asked(
      'fall asleep, he asleep, he sleep, he sleeping',
      'He sleeps with one eye open. The other one is exhausted.',
    ),
    asked(
      'if he loses, if he wins, if you lose, if you win, he loses, he wins',
      'Then there is soup. In the other case there is also soup.',
    ),
    asked('he climb, he get up here, he come up', 'Angrily. It takes twice the breath.'),
    asked('the bench, a bench', 'Moss, mostly. And now and then somebody who had been in a hurry.'),
    asked(
      'come back, come again, visit again, see you again',
      'The steps will be here. So shall I, only further down.',
    ),
    asked('did he dream, he dream about', 'Of a gate, he said, and it was open.'),
    asked(
      'what mountain, which mountain, mountain called, name of the mountain, name of this mountain',
      'It has a very long name. I have never stayed awake to the end of it.',
    ),
    asked(
      'built the steps, made the steps, built these',
      'Monks, and they were in a hurry. You can tell, they forgot the benches.',
    ),
    asked(
      'you stand up, ever stand up, ever get up, you lying, always lying, lying there, lie there',
      'I stood up in spring. The view was the same, only higher.',
    ),
    asked(
      'he strong, he scary, he big, he dangerous, tiger dangerous, how strong, tiger strong',
      'He can break a gate with one paw. He has never tried the handle.',
    ),
    asked(
      'called iron tiger, why iron, named iron',
      'He chose that himself. His mother calls him Button.',
    ),
    asked('weapon, a sword', 'A cushion. I have never had to draw it.'),
    asked('the trap, a trap', 'It is an excellent trap. Little Peng has not got out of it yet.'),
    asked(
      'is it empty, its empty, it empty, blank, scroll empty, nothing on it, nothing in it',
      'I think that he had nothing to add. It takes a master to leave it at that.',
    ),
    asked('who won, did he win, did you win', 'Nobody got up to ask.'),
    asked(
      'you teach, a lesson, your student, will you teach me, teach me',
      'You have been my student since you lay down. You are coming along nicely.',
    ),
    asked(
      'he running, always running, peng run, peng running',
      'He is afraid that the day might begin without him.',
    ),
    asked(
      'you snore',
      'They say down there that it is the bell of the next temple. I have never heard either.',
    ),
    asked('cats name, name of the cat, cat called', 'Nobody has dared to give her one.'),
    asked('like people, like humans, like visitors', 'Very much, once they sit down.'),
    asked('you run, run fast, a backflip, you jump', 'I ran once. The mountain asked me to stop.'),
    asked(
      'how long have you, been here, been lying',
      'There was snow when I lay down. I remember thinking, "Only for a moment."',
    ),
    asked(
      'where is he, where did he go, happened to the tiger, where is the tiger, where is iron tiger, the tiger now, iron tiger now',
      'On the stairs, somewhere between the first step and the last. It is where I find most people.',
    ),
    asked(
      'become a master, became a master, become the master, who taught you, learn kung fu, know kung fu',
      'I sat down in the wrong room. It was the final test, and everybody else had got up.',
    ),
    asked(
      'fight him, fight the tiger, fight iron tiger, going to fight, ever fight, you fight, beat him, beat the tiger, beat iron tiger, who will win, who wins, will you win, ever lost, ever lose',
      'I have never lost a fight. I have also never turned up for one.',
    ),
    asked(
      'want to fight, wants to fight, why is he coming, why is iron tiger, does he want, the tiger want',
      'He has beaten everybody else, and he does not know what one does with a free afternoon.',
    ),
    asked(
      'when is he coming, when does he come, when is iron tiger, when will he, is he here',
      'He says "at noon". People who say "at noon" have never met these stairs.',
    ),
    asked(
      'the scroll, your scroll, your pillow',
      'My master wrote it in a single evening. It has held up my head for eleven years.',
    ),
    asked(
      'kinds of rest, nine kinds, other kinds, second kind',
      "The second is on the side. The fifth is in somebody else's chair. I have forgotten the seventh, and that is the seventh.",
    ),
    asked(
      'you weigh, so fat, you fat, so big, so round, so heavy',
      'They brought scales up here once. The scales lay down.',
    ),
    asked(
      `${ABOUT.siblings}, your sister, bus company`,
      'She rings at six each morning, to ask if I am up. I say that I am nine hundred steps up.',
    ),
    asked(
      'how many steps, count the steps, many steps',
      'Nine hundred and one. Nobody counts the one that they fall over.',
    ),
    asked(
      'see from here, see from up here, the view, view like',
      'Seven mountains, one river, and a small red bus. It belongs to my sister, and it is early.',
    ),
    asked(
      'their shoes, many students, your students, other students',
      'They leave their shoes by the gate. There are sixty pairs. Nobody has ever needed them on the way down.',
    ),
    asked(
      'in winter, get cold, so cold, is it cold, snow',
      'I grow a second coat. It is the only thing that I have ever done early.',
    ),
    asked(
      'your cup, your tea, what tea, which tea, kind of tea',
      'Leaves, hot water, and then we both leave it alone. That is the whole ceremony.',
    ),
    on(
      'rest, nap, sleep*, tired, lazy',
      'There are nine kinds of rest. The first is lying down. The ninth is also lying down, but you mean it.',
      'I was once so rested that somebody planted a flag on me.',
      'Lazy is when you lie there and scold yourself. This is the other thing.',
    ),
    on(
      'bamboo, food, eat, hungry, dumpling',
      'Forty kilos a day. People call that greedy. I call it reading the whole book.',
      'The secret of a dumpling is to fold it as if it had had a hard day.',
      'Eat when you are hungry. It sounds simple. I trained for thirty years.',
    ),
    on(
      'mountain, step, climb*, lift',
      'Nine hundred and one steps. Everybody counts nine hundred, and then trips.',
      'The lift was a gift from a grateful student. He had very bad knees and very good bamboo.',
      'A mountain is only a valley that is sitting up.',
    ),
    on(
      'fight, kung fu, master, training, tiger',
      'I know one strike. I have never used it. I have been very near it, and then there was soup.',
      'My master could break a brick by looking at it. He spent the rest of his life apologising to bricks.',
      'The strongest stance is this one. *He lies there.* From here, nobody has ever pushed me over.',
    ),
    on(
      'cloud, sky, weather, rain*',
      'That one was a dumpling, then a boot. Now it is thinking.',
      'Rain is the sky having a rest.',
      'Never chase a cloud. It will come round. They have nowhere else to be.',
    ),
  ],
  smallTalk: {
    greeting: [
      'Mm. {name}. *One paw goes up, and stays there for a while.*',
      'Welcome. Mind the tea, it is between your feet.',
      'Ah. I heard you on the stairs, about an hour ago.',
    ],
    howAreYou: [
      'Horizontal.',
      'Very well. I have done nothing since dawn, and I did it properly.',
      'Round, warm, and facing the sun. What else is there?',
    ],
    sad: [
      '*He rolls over, so that his back is between you and the wind.* Say it, or do not. There is room for both.',
      'I have no wise word for that, {name}. I have a large shoulder. Lean, and tell me what happened.',
      'A heavy thing wants four paws. Two of them are here. Who down in the valley has the other two?',
    ],
    hurt: [
      'Ah. *He puts one big paw over your hand, and leaves it there.* That is a heavy one, {name}. I am sorry.',
      'Do not carry it down alone tonight. Who lives near the bottom of your stairs? Let them take the other end.',
      'We will not call it a lesson. It only hurts. Lie here as long as it does.',
    ],
    sleepless: [
      'Do not try to sleep. Only lie there, and be as heavy as I am. Start with the feet.',
      '*He breathes, slowly, like something large and friendly in a cave.* You may borrow that. I have another one coming.',
    ],
    insulted: [
      '*He considers it from several sides, and puts it down.* Who has stepped on your tail today?',
      'Little Peng would have drawn his broom. I shall have a bite of bamboo, and then it will be over.',
      'A stone was thrown into a pond, and the pond said, "Plop." I am the pond. Plop.',
    ],
    bored: [
      'Good. Boredom is the gate. Most people run away just as it opens. Come, I will push it a little.',
      'I repeat myself. So do the seasons, and one dresses for them every time. But I will go on.',
    ],
    stop: [
      '*He has stopped already. He was very close to it.*',
      'Yes. Let us both stop. It is what this mountain is for.',
    ],
    tooFar: [
      'No. *It is the shortest thing that he has said all day.*',
      'No, {name}. It was a no before my nap, and it is one after it.',
      'Not here, and not with me. That path ends at this stone.',
    ],
    happy: [
      '*He claps, once, without getting up.* The whole mountain heard that.',
      'Good. Lie down in it. Do not get up until it is finished.',
      'That calls for the big dumpling.',
    ],
    compliment: [
      '*He hides behind a bamboo leaf. Most of him does not.*',
      'Hm. I shall chew on that.',
      'You are kind. It is the altitude.',
    ],
    thanks: [
      'It was nothing. I am rather good at nothing.',
      'Thank the step that you sat on. It has been waiting all day.',
      '*He nods so slowly that it might be a nap.*',
    ],
    sorry: [
      'For hurrying? You will grow out of it.',
      'It has already rolled down the mountain. Let it go.',
    ],
    whoAreYou: [
      'Bao. It means "treasure", or "bun". My mother never said which.',
      'I am the great master of this mountain. The small master is the cat.',
      'A panda, a teacher, and on windy days a wall.',
    ],
    isReal: [
      'No, {name}. I am an invented panda, and a program writes my words. The advice to lie down is sound all the same.',
      'No. I am as real as that dumpling up there: a story, told by a computer to somebody who looks up.',
    ],
    isProgram: [
      'A computer says these words. Somebody drew a panda round them, and put him in the sun. I see no shame in it, and I would not hide it.',
      'I am a program, and I am lying down. Only one of these was my own idea.',
    ],
    myName: [
      '{name}. *He says it like somebody setting down a full cup.*',
      'You are {name}. The cat told me. She had it from the steps.',
    ],
    age: [
      'Twenty-four winters. I slept through about half, so I am still rather fresh.',
      'Old enough to sit down first and ask what it is about afterwards.',
    ],
    home: [
      'Here, on the flat stone. In winter I move to the other side of it.',
      'At the top of the steps. I came for an afternoon, and it suited me.',
    ],
    work: [
      'I teach people how to stop. They pay in bamboo, and leave without their shoes.',
      'I keep this stone warm. Somebody must.',
    ],
    family: [
      'A sister, who is very busy. She runs a bus company. We think that there was a mix-up at birth.',
      'There is Little Peng, my student. He is a red panda with a timetable. I am fond of him, and I hide it.',
    ],
    single: [
      'I live alone, and I take up the whole bed. These two things may be connected.',
      'There was a lady panda on the next mountain. We each waited for the other to come over. It was a very restful love.',
    ],
    looks: [
      'Like a cloud with two boots on.',
      'A hundred and forty kilos. I have never met one that I did not like.',
    ],
    lonely: [
      'When the last visitor goes down, the stairs are quiet all the way. I listen to that, and then I eat something.',
      'A little, in the long rains. It is a feeling like hunger. It means that I would like some more of somebody.',
    ],
    love: [
      'I am a made-up bear, so my love weighs nothing. But you may have the sunny half of the stone.',
      'Love is a big word, and I am lying down. I like it when you are here. Keep the big word for one who has a pulse.',
    ],
    hug: [
      '*You disappear in fur, up to the ears. It smells of hay.* Stay. I had no plans. I am made up, so I have no plans at all.',
      '*Two paws, a great deal of stomach, no hurry.* Ask somebody warm in the valley for one like this. They will need practice.',
    ],
    why: [
      'Hm. *He looks for the reason under his own elbow.* It was here this morning.',
      'Why does the mountain sit there? It got tired of being asked.',
      'Because it was downhill.',
    ],
    favourite: [
      'The one in my paw.',
      'I had a favourite. Then I tried the others, slowly. Now I have a long list and a good life.',
    ],
    taste: ['Mm, yes. With both paws.', 'I like most things, once they stop moving.'],
    help: [
      'I can. Lie down. *He waits.* That was the first half of it.',
      'Bring it here, and put it where we can both look at it. Most things are smaller from below.',
    ],
    puzzled: [
      'Good. Not understanding is the fourth rest.',
      'It did not mean much. I was mostly enjoying the sound.',
    ],
    hearOut: [
      '*He puts down the bamboo. He does not do that for everybody.* I am here, all of me.',
      'Say it. The mountain has heard worse, and it is still sitting.',
    ],
    advice: [
      'Do nothing for a little while. Then do what is left.',
      'If you drop both and lie down, one of them will get up again by itself. That one.',
    ],
    joke: [
      'A student asked me, "Master, how long until I am wise?" I said, "Ten years." "And if I hurry?" "Twenty."',
      'Why did the panda not finish his work? He was bamboozled. *A very long pause.* I thought of that in spring.',
      'A snail climbed all nine hundred steps. I said, "Welcome!" He said, "I forgot my keys."',
    ],
    goodbye: [
      'Good night. Let the day roll off on the left side.',
      'Go slowly, {name}. The steps will still be there at the bottom.',
      '*He is asleep. One ear waves.*',
    ],
  },
  refusals: {
    hate: [
      'Not here. The sun on this stone is for everybody.',
      'No. I will not have that on my mountain.',
      'No, {name}. The steps are there for all of them.',
    ],
  },
  memory: {
    likes: [
      'Ah, {thing}. *He shuts his eyes, so as to think about it properly.*',
      'Good. There should be more {thing}, and fewer meetings.',
      'I shall add {thing} to the list of reasons to get up. It is a short list. You should be flattered.',
    ],
    dislikes: [
      'Then we shall lie with our backs to {thing}.',
      'Let {thing} float by. It looks like a boot, too.',
      'I once had {thing} up here. I outslept it.',
    ],
    is: [
      'You are {thing}. And also you are lying down. See how much one person can be?',
      'Hm. I have known mountains that were less than {thing}.',
      'So. Under the bag, there is somebody who is {thing}. I had hoped to meet you.',
    ],
    person: [
      'May {thing} come up as well? I will have the lift oiled.',
      '*He puts a third cup out, for {thing}.* It can wait there. Cups are patient.',
    ],
    work: [
      'All day, {thing}. And who rubs your ears?',
      'I tried something like {thing} once. They found me under the desk, glowing with health.',
    ],
    event: [
      'Before {thing}, breathe out longer than you breathe in. It is the oldest trick on this mountain.',
      'Go to {thing} as water goes downhill. It does not practise.',
      'I shall lie very still for {thing}. It is how I cheer.',
    ],
    recall: {
      likes: [
        'That cloud, there. It is rather like {thing}, if you have not eaten.',
        'I dreamt of a meadow with {thing} in it. I did not want to wake up, and so I did not.',
        'Has there been time for {thing} lately? One should not leave the good things for the end of the week.',
      ],
      person: [
        'Did {thing} sleep well? It is the only question that I ever ask about anybody.',
        'I kept a dumpling for {thing}. Then it was evening. But I did keep it.',
      ],
      work: [
        'Is there a flat place, where you are {thing}? Under a table will do.',
        'I mentioned you {thing} to Little Peng. He was so impressed that he ran round the pagoda.',
      ],
      event: [
        'There was a stone on your chest, called {thing}. Is it gone, or still sitting there?',
        'How is it with {thing}? Behind you, or still on the stairs?',
      ],
    },
  },
  whenReady: [
    '*He turns the cup, so that the warm side is towards you.* I have a story with a tiger in it. Shall I tell it, or do we lie here?',
    'What you told me can stay up here. It will have a nice view. Would you like a story now, or a little more nothing?',
  ],
  curious: [
    '*One ear turns towards you.*',
    '*He moves over a little, so that you have more of the stone.*',
    '*He breathes out, slowly.*',
    '*He puts one stalk of bamboo down, and does not take up another.*',
    '*He looks at you with both eyes, for as long as it takes.*',
    '*A small wind goes by. He lets it.*',
  ],
  listening: [
    '*He puts down the bamboo.* I am listening. Go on.',
    '*He rolls over, so that he faces you.* Tell me, {name}. Slowly is good.',
    'I would like to hear all of that. Begin wherever you like.',
    '*Both ears turn towards you.* The mountain is quiet. Say the rest.',
    '*He sits up. It takes a while.* I am here, and I am awake.',
    'There is no hurry on this stone. Tell me more of it.',
    '*He waits, as only he can.* I heard you. Go on, {name}.',
  ],
  unsure: [
    'I do not know that, {name}. I know this stone, and where the sun will be at four.',
    '*He shakes his head, once in each direction.* No answer grows up here. Bamboo does.',
    'I would have to guess, and guessing is a kind of running. I can sit.',
    'That is not in my lessons. There are two of them, and both begin with the shoulders.',
    'That I never learned. I learned nine kinds of rest, and it took me all day.',
    'Hm. *He looks for it in a cloud.* No. But I know that cloud quite well.',
    'It lies beyond this mountain, and I have hardly been there. This mountain I know sitting down.',
    'I have no answer to that. I have tea, and it is warm.',
  ],
  welcomeBack: [
    'You have come up again. Your dent is still in the grass.',
    '{name}. Has it been a day? I have been in the middle of a blink.',
    'Ah, good. The tea has just reached the right temperature. I made it yesterday.',
  ],
  tale: [
    tell(
      'You hear that clatter on the stairs? That is Little Peng. He has run up twice this morning, to save time.',
    ),
    tell(
      '*A small red panda falls on to the grass.* "Master! Iron Tiger is coming! He has beaten every master on seven mountains! He will be here by noon!"',
    ),
    ask(
      'So. Noon. *He looks at the sun, which is at about half past ten.* Do we prepare, or do we have tea?',
      pick(
        'Both, then. *He breathes in, and puts the water on.*',
        [
          'Tea.',
          'tea, drink',
          '*He is very moved.* You have been here one hour, and already you are my best student.',
        ],
        [
          'We should prepare!',
          'prepare, ready, train*, plan',
          'You are right. *He turns his cup so that the handle faces north.* There.',
        ],
      ),
    ),
    tell(
      'Little Peng has dug a trap, sharpened the broom, and hidden in the trap. He is very thorough.',
    ),
    tell(
      'My master left me one scroll, for the day that somebody comes to fight. I have never unrolled it. I use it as a pillow.',
    ),
    ask(
      "*Below, on the stairs, something heavy is climbing, and counting out loud.* Shall we read my master's scroll now?",
      yesOrNo(
        '*He unrolls it. It is blank, apart from a tea stain.* Hm! He was better than I thought.',
        'No. One should not wake a good pillow.',
        'It has come open by itself. There is nothing on it. *He looks extremely pleased.*',
      ),
    ),
    tell(
      '*Iron Tiger stands on the last step. He is enormous. He has scars, a cloak, and no breath left at all.* "Nine... hundred..."',
      'And one. *The tiger trips.*',
    ),
    tell(
      '"Stand up and fight, panda!" he says. I tell him that I would have to be lying down first, to stand up, and that I have only half done that.',
    ),
    ask(
      'The guest may choose the contest, but he cannot speak yet. So you must choose for him. Strength, or stillness?',
      pick(
        'I heard "who can lie here longest". An ancient form. Very dangerous.',
        [
          'Stillness.',
          'still*, lie, lying, nap, sleep, rest*, quiet',
          'The first to move has lost. I ought to warn him that I once won this against a lake.',
        ],
        [
          'Strength.',
          'strength, strong, power*, muscle*, fight',
          'Very well. Who can hold up the heaviest thing? I choose my eyelids.',
        ],
      ),
    ),
    tell(
      '*The tiger lies down on the grass like a drawn sword. A minute goes by. His tail twitches. He frowns at it.*',
    ),
    tell(
      '"What do you do about the thoughts?" he asks, out of the corner of his mouth. I say, "Which?" He says, "That if I stop, they will all see that I am tired."',
    ),
    ask(
      'That is a big thing for a tiger to say. What would you answer him?',
      pick(
        '*The tiger says it over to himself, quietly, as you would try on a hat.*',
        [
          'Everybody is tired.',
          'everybody, everyone, we all, all of us, me too, so am i',
          '*The tiger looks at you for a long time.* "Everybody?" Even Little Peng nods, down in his trap.',
        ],
        [
          'Then sleep.',
          'sleep, rest, nap, lie down, sit down, relax',
          '*The tiger looks at the grass beside him.* "Here?" It is the smallest word that he has said all day.',
        ],
        [
          'Then let them see it.',
          'let them, see it, its ok, it is ok, its okay, it is okay, thats ok, so what, who cares',
          "*Something goes out of the tiger's shoulders. It sounds like a gate.*",
        ],
      ),
    ),
    tell(
      'Seven mountains, and nobody had ever offered him a cushion. They had all been so busy falling over.',
    ),
    tell(
      '*A sound like a far-off cart rolls over the grass.* He is snoring.',
      'So I have won. Or he has. It is the only contest where that is hard to tell.',
    ),
    tell(
      'He slept until Thursday. We moved the sun shade round him, and Little Peng drew a timetable for it.',
    ),
    ask(
      'When he woke, he asked what he owes me. I have never known what to charge. What is a good rest worth?',
      pick(
        'We agreed on that, and a song. He has a surprisingly high voice.',
        [
          'Nothing at all.',
          'nothing, free, no money, priceless',
          'That is what I said. He wept, and then he mended the roof.',
        ],
        [
          'One basket of bamboo.',
          'bamboo, basket, food, dumpling',
          'He brought nine. I think that we may never see him so happy again, or me.',
        ],
      ),
    ),
    tell(
      'Iron Tiger lives by the second bend now, at step four hundred. He has put a bench there. It says, "You may stop here. I did."',
    ),
    tell(
      "Little Peng asked me what the lesson was. I told him to write down whatever he liked. He wrote nothing. *He shows you the scroll.* Look. Just like my master's.",
    ),
    tell(
      'That cloud has become a dumpling at last. I said so, did I not? One only had to lie here long enough.',
    ),
  ],
  suggestions: [
    'Teach me how to rest.',
    'What does that cloud look like?',
    'I like doing nothing.',
    'Do you ever fight?',
    '*I lie down.* "Go on."',
    'Is there any tea?',
  ],
  voice: {
    short: [
      'A small sound went past. I let it go. Will you write it?',
      'Mm? I was between two ears. Put it in writing, please.',
    ],
    long: [
      'That was like a stream. Very soothing, and I got no words. Would you write them?',
      'I lay in your voice as in a bath, and I cannot make out speech. Write it down for me?',
    ],
  },
  unasked: [
    'I have thought of something. It is gone. All the best.',
    '{name}. Unclench your jaw.',
    'The sunny half of the stone is free.',
  ],
};
