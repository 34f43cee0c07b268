/*
 * Builds one interactive story as a single exported constant, with no logic of its own beyond
 * calls to small helpers that assemble its parts. The story runs as an ordered array of beats: a
 * passage to show, then choices that each pair a label and a reader's line with comma-separated
 * phrases and a reply. No choice names a target, so the plot is one line and array order carries
 * it. Around that spine sit replies tied to no beat, such as topics, asides, bridges and comfort,
 * which can therefore be worded only for the setting and not for one moment of the plot.
 */
import type { StoryScript } from '../format/script';
import { asked, picture, STORY_PAGE, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Since choices do not branch, all three replies in a beat must leave the reader where the next
 * passage starts. Each neighbour, postman or cat reply reveals the gap where the library was,
 * because the next beat opens with Idris reading "that line"; each Chapter Nine choice alters the
 * page, because "The ink takes" follows. The final beat has an empty choices list, so nothing
 * leads on from it. Phrases are lowercase without apostrophes ("dont worry"), and a comma ends
 * one, so none can contain a comma. Keep {thing} literal in recall: these are plain quoted
 * strings, so TypeScript does not fill it in.
 */
export const READING_BOOK: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    way(
      'Read ahead',
      'I read ahead. Just one page.',
      'read ahead, ahead, read it, read more, next page, turn the page, one page, read',
      'The page is blank until you look at it. Then it says: *Just one page, said the reader. They always say that.*',
    ),
    way(
      'Find out',
      'Who tears a page out of a library book?',
      'find out, thief, investigate, search, detective',
      'Idris takes it very much to heart. "Nobody with a *card*," he says, and lights a second lamp.',
    ),
    way(
      'Close it',
      'I close the book.',
      'close, shut, burn, throw, put it down, put it away, stop reading',
      'It opens again. *Do not sulk,* it says.',
    ),
  ],
  beats: [
    {
      say: [
        scene('The Night Library', 'Open from dusk.', picture('manor')),
        'Where chapter nine should be there is a stump of paper, and in the fold a few crumbs of ginger biscuit. Below it the book has written, in a small, tight hand: *I do not wish to discuss it.*',
      ],
      choices: [
        way(
          'The crumbs',
          'Who eats ginger biscuits in here?',
          'crumb, biscuit, cookie, ginger, food, taste, who eats',
          '"Oh, everybody," says Idris, and moves a tin behind the dictionary.',
        ),
        way(
          'Be kind',
          'I am sorry. That must have hurt.',
          'sorry, hug, pet, comfort, poor book, did it hurt, that must, glue, tape',
          'For a while nothing happens. Then, at the very foot of the page: *Thank you. It was done slowly. I think that they were sorry, too.*',
        ),
        way(
          'The edge',
          'I hold the torn edge to the lamp.',
          'edge, lamp, light, look closer, look at the page, touch, examine, torn',
          'It was not ripped. It was eased out, a little at a time, by somebody who loves books. Idris is polishing a lamp that is already clean.',
        ),
      ],
    },
    {
      say: 'Everybody has a book here, Idris tells you. They stand downstairs, in the order in which people learned to read.\n\n"Then somebody else\'s will have a Friday in it," you say, "and I may be in that." Idris drops his keys.',
      choices: [
        way(
          'My neighbour',
          'Let us see what my neighbour does on Friday.',
          'neighbour, neighbor, mrs bell',
          '*On Friday Mrs. Bell walks to the shops. Where the library was, there is a gap between two houses, with a cat in it.*',
          'You told Mrs. Bell about her book. She returns it on time, and has started to live for the footnotes.',
        ),
        way(
          'The postman',
          'The postman. He goes everywhere.',
          'postman, mailman, delivery, post, mail',
          '*On Friday the postman has a letter for a library. He looks for it for an hour. There is only a gap between two houses, with a cat in it.*',
          'The postman found his library in the end. He comes in to get dry, and has got as far as M.',
        ),
        way(
          'The cat',
          'Do cats have books?',
          'cat, dog, animal, pet',
          'They have pamphlets. *Friday. Sat in the gap where the library was. Good sun.*',
          'The cat has been given a ticket. It takes out the same pamphlet every week.',
        ),
      ],
    },
    {
      say: 'Idris reads that line for a long time. He says that he will make some tea, and he does not come back.\n\n*He is in the cellar,* writes the book. *He goes there when he is ashamed. Take the lamp. Mind the poetry.*',
      choices: [
        way(
          'Go down',
          'I take the lamp and go down.',
          'cellar, basement, lamp, downstairs, go down, stairs, follow, find idris, find him',
          'You mind the poetry. It gets you all the same, just above the heart.',
        ),
        way(
          'Ask',
          'Why is he ashamed?',
          'ask, why is he, what did he do, ashamed',
          '*I could tell you,* writes the book. *But I am trying to be less of a gossip since Monday.* You take the lamp.',
        ),
        way(
          'Make tea',
          'I make the tea myself, and take it to him.',
          'tea, chai, cup, drink, coffee, biscuits',
          'You go down with two cups and a lamp in your teeth. It is not how detectives do it in books. The book says so.',
        ),
      ],
    },
    {
      say: [
        scene('The Cellar', 'Stories that have been read to the end.'),
        'It is very quiet. When a story is over, its people go out, like lamps. At the end of the last shelf stands one thin volume: **Idris, the Night Librarian**.\n\nIt begins on the evening when you first came in out of the rain. There is not a single morning in it.',
      ],
      choices: [
        way(
          'Read it',
          'I read the first page.',
          'open, first page, read it',
          '*He had been waiting, though he had not known that he was anybody.* You have to stop there for a little.',
        ),
        way(
          'Ask him',
          'Idris? Have you ever been outside?',
          'ask him, ask idris, talk to him, idris, call him',
          '"I have read about it," says a voice from the stairs.',
        ),
        way(
          'Put it back',
          'I put it back. It is his.',
          'private, leave it, close it, put it back, put back',
          '"You are the only one who ever would," says a voice from the stairs.',
        ),
      ],
    },
    {
      say: 'He is sitting on the bottom step with a page in his hands, folded very small.\n\n"It says: *On Friday the story ends*," says Idris. "That is how it goes. You come to the last page, and you go home, as you should. But this is where I live. I only wanted one more week." He holds it out to you. "I am so sorry about the binding."',
      choices: [
        way(
          'Forgive',
          'I would have done the same.',
          'forgive, forgiven, its ok, its okay, not your fault, no problem, dont worry, understand, hug',
          '"You would have used a ruler," says Idris, wiping his glasses. Upstairs, faintly, something turns a page in a forgiving manner.',
          'The book has a scar along chapter nine. It shows it to new readers, and the story of how it got it grows each time.',
        ),
        way(
          'Read on',
          'Is that all that it says? Unfold it.',
          'unfold, read on, read it, rest of, other side, below',
          'He never had. He could not bear to. Below the line there is half a page of clean paper.',
          'Idris reads everything to the end now, even the instructions for the kettle. He says that they are underrated.',
        ),
        way(
          'Sit down',
          'I sit down beside him and say nothing.',
          'sit, say nothing, silence, quiet, beside, hold his hand',
          'You sit there until the lamp needs oil. He leans his head against the shelf of endings. "They are good, you know," he says. "I did look. Most of them are good."',
          'There is a cushion on the bottom step of the cellar. People go there to finish things, and are never alone.',
        ),
      ],
    },
    {
      say: [
        scene('Chapter Nine', 'Thursday, just before midnight.', picture('clock-tower')),
        'You lay the page back where it belongs. The book holds very still, as one does for the doctor. *On Friday the story ends.* Under it the paper is empty, with one small blot, like somebody waiting to be introduced.\n\n"Readers may not write in the books," says Idris. He turns round. "I am going to look at this wall for one minute."',
      ],
      choices: [
        way(
          'A door',
          'I write: And Idris opened the door, and it was morning.',
          'door, morning, sun, sunlight, free, happy, goes out, he went, goes outside, go outside',
          'Your hand shakes, so that the *r* in *morning* looks like a bird. It will always be a slightly feathery morning.',
          'There is a bird that nobody can name, in that street, only in the mornings. It looks a little like an *r*.',
        ),
        way(
          'A card',
          'I write: He was given a library card, in his own name.',
          'card, library card, his own',
          '"In my own..." says Idris to the wall. He has stamped thousands of them. He has never had one.',
          'Idris has a library card. He is nine days overdue, and glowing with pride.',
        ),
        way(
          'A comma',
          'I cross out the full stop, and put a comma.',
          'comma, cross, full stop, continue, never ends, dots, and then, to be continued, erase, delete, begins',
          'It is the smallest mark that you could have made. The whole building breathes out.',
          'You have kept the full stop in a matchbox. It has not been needed.',
        ),
      ],
    },
    {
      say: 'The ink takes. It strikes twelve, and the library begins to fold itself up, shelf by shelf, like a picture book. At the front door Idris stops. There is one step down to the street, as high as a hand.\n\nIt is further than he has ever been.',
      choices: [
        way(
          'My hand',
          'I hold out my hand.',
          'hand, help him, pull, hold, together',
          'He takes it as one takes a very old book: with both of his, and hardly breathing.',
        ),
        way(
          'Go first',
          'I go first, and leave the door open.',
          'me first, ill go, i go, step out, walk, leave it open',
          'You do not look round. You count. At seven, there are two pairs of feet on the pavement.',
        ),
        way(
          'The book',
          'I let the book tell him.',
          'book, read to him, let it, write, tell him',
          '*Idris, the night librarian, stepped out,* it writes. He reads it twice. "Well," he says, "if it is in *print*."',
        ),
      ],
    },
    {
      say: [
        scene('Friday', 'Nine in the morning.', picture('sunrise-town')),
        'There is a gap between two houses, with a cat in it. Idris is holding out his hand, palm up, to find out whether sunlight weighs anything.\n\n"What happens now?" he says.\n\nYou open the book. The next page is blank, and so is the next, and there are a great many. *Do not look at me,* it writes. *I only read.*',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Idris puts down the stamp. "I beg your pardon," he says. "I was only half listening. Now I am listening."',
    '*I know these words,* writes the book, *but not how the reader meant them. There is room for more.*',
    '*No page turns. The book waits until you turn it yourself.*',
    '"I should not like to put that on the wrong shelf," says Idris. "I shall just hold it for a moment."',
    '*That I shall not write down,* writes the book. *I only listen.*',
    'Idris turns the sign on the desk round. It says *Back soon* on the other side. He stays where he is.',
    '*The lamp on your side of the table burns a little higher. Nobody says* shh.',
  ],
  rating: {
    title: 'How was the reading?',
    subtitle: 'The book has already guessed how many stars.',
  },
  recall: {
    person: ['*The reader thought of {thing},* writes the book. *It did them good.*'],
    work: [
      '*There is a footnote here about {thing},* writes the book. *It is longer than the page.*',
    ],
    event: ['*I have looked ahead to {thing},* writes the book. *I may not say. But I did smile.*'],
  },
  leftOpen: ['*It is not in me,* writes the book. *I have looked, also between the pages.*'],
  epilogue: [
    '*That was the last line, or so I thought.* Choose **Replay** in the menu, and it begins with your morning.',
    '*You could borrow me again,* writes the book. ***Replay**. There is no fine.*',
    '*Idris is feeding the ducks. He has read up on it.*',
    '*The reader went on staring at the page. The page did not mind.*',
  ],
  topics: [
    asked(
      'write in, write in it, can i write',
      'Idris goes quite white. "In *pencil*?" he says, as one might say *with a spade*.',
    ),
    asked(
      'who tore, torn out, who ripped, missing page, missing chapter, chapter nine, who took the page',
      '*I was there,* writes the book, *and I would rather not say. It is a matter between two friends.*',
    ),
    asked(
      'how does the book know, how does it know, who writes, who is writing, reading my mind, know about me, read my mind, my mind, history, my secrets',
      '*You hum when you think,* writes the book. *It is really not difficult.*',
    ),
    asked(
      'next friday, friday, what happens on friday, my future, the future, will i',
      '*I could tell you what you are having for breakfast on Saturday,* writes the book. *But then you would have something else, to annoy me.*',
    ),
    asked(
      'read me something, read me, what does the book say, what does it say, about me',
      '*The reader asked what it said about them,* it says. *It said so.*',
    ),
    asked(
      'library, borrow, can i borrow, books',
      '"You may take out six," whispers Idris, "but only if they want to go."',
    ),
    asked(
      'who is idris, is idris real, is he real, is idris, how did you become, why a librarian, always a librarian, who wrote him',
      '"I came with the lamps," says Idris. "I cannot remember a day before the library. I have looked under *I*."',
    ),
    asked(
      'who is the book, is the book alive, is it alive, alive, is the book, who are you book',
      '*I am bound, and I have opinions,* writes the book. *It is generally thought to be enough.*',
    ),
    asked(
      'is it magic, magic, how does this, why does it write',
      '*It is only reading,* writes the book. *You do it, too. I simply do it back.*',
    ),
    asked(
      'do you go outside, ever go out, go outside, leave the library, why dont you leave, do you leave',
      '"There is always one more lamp to trim," says Idris, and trims one that is out.',
    ),
    asked(
      'ginger, biscuit, cookie, tin',
      '"There is no eating in the library," says Idris. A crumb falls off his sleeve. They both look at it.',
    ),
    asked(
      'favourite book, best book, which book, recommend, what should i read',
      '"The one that is late," says Idris. "One thinks about it the whole time."',
    ),
    asked(
      'do you sleep, ever sleep, tired, why at night, why only at night, open at night, sote, soti, neend',
      '"People are more honest after dark," says Idris. "They ask for what they really want to read."',
    ),
    asked(
      'do you eat, food, hungry, tea, khana, khate, khati',
      '"Tea, and the smell of old paper," says Idris. "It is more filling than one would think."',
    ),
    asked(
      'married, single, wife, girlfriend, in love, ever love',
      '*He once kept a book on reserve for a lady for nine years,* writes the book. "She may still come," says Idris.',
    ),
    asked(
      'have friends, any friends, your friends, lonely, alone, family, parents',
      '"Eleven thousand," says Idris, and looks along the shelves. "They are all very quiet. I do notice when one is out."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Of the last page," says Idris. "I always lend it out a little slowly."',
    ),
    asked(
      'how old',
      '*He has no date in him,* writes the book. *I have looked in the front, where they are usually kept.*',
    ),
    asked(
      'how does it end, how do you end, the ending, last page, happy ending, what happens next, spoiler, will it be ok',
      '*People always ask that,* writes the book. *Then they get there, and ask for more.*',
    ),
    asked(
      'what happens if, if i close, can i stop, stop reading, what if i',
      '*I wait,* writes the book. *I am extremely good at it. I was once under a bed for eleven years.*',
    ),
    asked(
      'cellar, basement, downstairs, whats down',
      '"It is where we keep the stories that have been read to the end," says Idris. "One speaks more softly there. I could not tell you why."',
    ),
    asked(
      'the cat, cat',
      '*He is in eleven books,* writes the book. *In all of them he is asleep.*',
    ),
    asked(
      'is it dangerous, dangerous, are we safe, evil, cursed',
      '"Only the poetry," says Idris. "It gets one from behind."',
    ),
    asked(
      'am i in the book, am i real, am i a character, my book, my story, where is my',
      '*You are the one who is holding me,* writes the book. *It is a very good part. Most of them would like to have it.*',
    ),
    asked(
      'hurt, does it hurt, book hurt, pain, dard, is the book hurt',
      '*Only when it rains,* writes the book. *And when people lick their fingers.*',
    ),
    asked(
      'disappear, vanish, gone forever, trapped, gayab, he trapped, is he trapped',
      '"Nobody is ever quite gone who has been lent out," says Idris. "There is always a card."',
    ),
  ],
  asides: {
    who: [
      '"Idris, the night librarian," he says. "I do the lamps, the stamps, and the shushing."',
      '*He is Idris,* writes the book. *I am the one with the cover.*',
    ],
    where: [
      '"In the Night Library," says Idris. "It is between the baker\'s and the tailor\'s. By day there is hardly room for it."',
      '*Page eighty-one,* writes the book. *About half way down.*',
    ],
    whatNow: [
      '*I know what you are going to do,* writes the book, *but I do not like to influence people.*',
      '"In my experience," says Idris, "the reader always knows. They just like to be asked."',
      '*I have heard the reader,* writes the book, *and left room for what comes next.*',
      '"There are several doors on this page," says Idris. "I keep them all unlocked."',
    ],
    parting: [
      '"I shall put in a ribbon," says Idris. "It will keep your place for as long as you like."',
    ],
    howAreYou: [
      '*Slightly worn at the corners,* writes the book. *It is kind of you to ask. People only ask how I end.*',
      '"Quite well, in a dim light," says Idris. "And quite dim, in a good one."',
    ],
    told: [
      '*I did not have that,* writes the book, and leaves a line free for the rest.',
      'Idris does not put it on a card. "That belongs to you," he says. "I was only listening."',
    ],
    fond: [
      '*The reader was kind to me,* writes the book, in its best hand. *I have put that in bold, inside.*',
      'Idris looks for his glasses, and they are on his nose. "Thank you," he says. "I shall just be over here. By the *P*."',
    ],
    cross: [
      '*A harsh review,* writes the book. *I have had others. One was in crayon.* It turns over a new page, and looks up at you.',
      '"Shh," says Idris, and then, very gently, "No. You say it. Only say it to *me*, the books take it to heart. What would you like instead?"',
    ],
    other: [
      '"I do not know," says Idris. "I know where things stand, and not much else."',
      '*It is on none of my pages,* writes the book. *I have looked under the cover as well.*',
      '"A librarian is taught to say so when he does not know," says Idris. "So I say so."',
      'Idris climbs the ladder, looks along the shelf, and comes down with empty hands. "We have nothing on it," he says.',
      '*I could write something,* writes the book, *and then it would be written, and still not true.*',
      '"There is no card for that in any of the drawers," says Idris, who has tried them all.',
    ],
  },
  comfort: [
    '*Idris takes off his glasses and moves his chair next to yours.* "I am so sorry. Would you like to tell me? It will not be written down."',
    '*The page stays empty. Then, in very small letters:* I am sorry. This part is yours. I am not reading it.',
    '"You may sit here for as long as you like," says Idris. "Is there somebody outside who would want to know how you are?"',
    '"There is a whole wall about that, downstairs," says Idris. "I have read it. It does not help at once. Somebody beside you does, a little."',
    '*The book closes itself, so that nobody else can read you.* "It has never done that before," says Idris. "Is there somebody who would come and fetch you, if you asked?"',
  ],
  voice: {
    short: ['*Shh,* writes the book. *In writing, please.*'],
    long: [
      'Idris points to the sign that says *Silence*. "Anything in ink is welcome," he whispers.',
    ],
  },
  unasked: ['*The ink on the last line is still wet. It has just added your name.*'],
};
