import type { StoryScript } from '../format/script';
import { asked, choice, picture, STORY_PAGE, scene } from '../format/shorthand';

export const READING_BOOK: StoryScript = {
  type: 'story',
  page: STORY_PAGE,
  pushesSuggestions: true,
  openingChoices: [
    choice(
      'Read ahead',
      'I read ahead. Just one page.',
      'The page is blank until you look at it. Then it says: *Just one page, said the reader. They always say that.*',
    ),
    choice(
      'Find out',
      'Who tears a page out of a library book?',
      'Idris takes it very much to heart. "Nobody with a *card*," he says, and lights a second lamp.',
    ),
    choice('Close it', 'I close the book.', 'It opens again. *Do not sulk,* it says.'),
  ],
  beats: [
    {
      say: [
        scene('The Night Library', 'Open from dusk.', picture('manor')),
        'Where chapter nine should be there is a stump of paper, and in the fold a few crumbs of ginger biscuit. Below it the book has written, in a small, tight hand: *I do not wish to discuss it.*',
      ],
      choices: [
        choice(
          'The crumbs',
          'Who eats ginger biscuits in here?',
          '"Oh, everybody," says Idris, and moves a tin behind the dictionary.',
        ),
        choice(
          'Be kind',
          'I am sorry. That must have hurt.',
          'For a while nothing happens. Then, at the very foot of the page: *Thank you. It was done slowly. I think that they were sorry, too.*',
        ),
        choice(
          'The edge',
          'I hold the torn edge to the lamp.',
          'It was not ripped. It was eased out, a little at a time, by somebody who loves books. Idris is polishing a lamp that is already clean.',
        ),
      ],
    },
    {
      say: 'Everybody has a book here, Idris tells you. They stand downstairs, in the order in which people learned to read.\n\n"Then somebody else\'s will have a Friday in it," you say, "and I may be in that." Idris drops his keys.',
      choices: [
        choice(
          'My neighbour',
          'Let us see what my neighbour does on Friday.',
          '*On Friday Mrs. Bell walks to the shops. Where the library was, there is a gap between two houses, with a cat in it.*',
          'You told Mrs. Bell about her book. She returns it on time, and has started to live for the footnotes.',
        ),
        choice(
          'The postman',
          'The postman. He goes everywhere.',
          '*On Friday the postman has a letter for a library. He looks for it for an hour. There is only a gap between two houses, with a cat in it.*',
          'The postman found his library in the end. He comes in to get dry, and has got as far as M.',
        ),
        choice(
          'The cat',
          'Do cats have books?',
          'They have pamphlets. *Friday. Sat in the gap where the library was. Good sun.*',
          'The cat has been given a ticket. It takes out the same pamphlet every week.',
        ),
      ],
    },
    {
      say: 'Idris reads that line for a long time. He says that he will make some tea, and he does not come back.\n\n*He is in the cellar,* writes the book. *He goes there when he is ashamed. Take the lamp. Mind the poetry.*',
      choices: [
        choice(
          'Go down',
          'I take the lamp and go down.',
          'You mind the poetry. It gets you all the same, just above the heart.',
        ),
        choice(
          'Ask',
          'Why is he ashamed?',
          '*I could tell you,* writes the book. *But I am trying to be less of a gossip since Monday.* You take the lamp.',
        ),
        choice(
          'Make tea',
          'I make the tea myself, and take it to him.',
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
        choice(
          'Read it',
          'I read the first page.',
          '*He had been waiting, though he had not known that he was anybody.* You have to stop there for a little.',
        ),
        choice(
          'Ask him',
          'Idris? Have you ever been outside?',
          '"I have read about it," says a voice from the stairs.',
        ),
        choice(
          'Put it back',
          'I put it back. It is his.',
          '"You are the only one who ever would," says a voice from the stairs.',
        ),
      ],
    },
    {
      say: 'He is sitting on the bottom step with a page in his hands, folded very small.\n\n"It says: *On Friday the story ends*," says Idris. "That is how it goes. You come to the last page, and you go home, as you should. But this is where I live. I only wanted one more week." He holds it out to you. "I am so sorry about the binding."',
      choices: [
        choice(
          'Forgive',
          'I would have done the same.',
          '"You would have used a ruler," says Idris, wiping his glasses. Upstairs, faintly, something turns a page in a forgiving manner.',
          'The book has a scar along chapter nine. It shows it to new readers, and the story of how it got it grows each time.',
        ),
        choice(
          'Read on',
          'Is that all that it says? Unfold it.',
          'He never had. He could not bear to. Below the line there is half a page of clean paper.',
          'Idris reads everything to the end now, even the instructions for the kettle. He says that they are underrated.',
        ),
        choice(
          'Sit down',
          'I sit down beside him and say nothing.',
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
        choice(
          'A door',
          'I write: And Idris opened the door, and it was morning.',
          'Your hand shakes, so that the *r* in *morning* looks like a bird. It will always be a slightly feathery morning.',
          'There is a bird that nobody can name, in that street, only in the mornings. It looks a little like an *r*.',
        ),
        choice(
          'A card',
          'I write: He was given a library card, in his own name.',
          '"In my own..." says Idris to the wall. He has stamped thousands of them. He has never had one.',
          'Idris has a library card. He is nine days overdue, and glowing with pride.',
        ),
        choice(
          'A comma',
          'I cross out the full stop, and put a comma.',
          'It is the smallest mark that you could have made. The whole building breathes out.',
          'You have kept the full stop in a matchbox. It has not been needed.',
        ),
      ],
    },
    {
      say: 'The ink takes. It strikes twelve, and the library begins to fold itself up, shelf by shelf, like a picture book. At the front door Idris stops. There is one step down to the street, as high as a hand.\n\nIt is further than he has ever been.',
      choices: [
        choice(
          'My hand',
          'I hold out my hand.',
          'He takes it as one takes a very old book: with both of his, and hardly breathing.',
        ),
        choice(
          'Go first',
          'I go first, and leave the door open.',
          'You do not look round. You count. At seven, there are two pairs of feet on the pavement.',
        ),
        choice(
          'The book',
          'I let the book tell him.',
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
    'Idris puts down the stamp. "I beg your pardon," he says. "I was only half listening. What is it?"',
    '*I know these words,* writes the book, *but not how the reader meant them. How is the reader?*',
    '"Is that from a book," says Idris, "or is it about you? I would like to know before I say anything."',
    '*No page turns. The book waits until you turn it yourself.*',
    '"I should not like to put that on the wrong shelf," says Idris. "How are you?"',
    '*That I shall not write down,* writes the book. *Is the reader all right?*',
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
      'how does the book know, how does it know, who writes, who is writing, reading my mind, know about me',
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
      '"I do not know," says Idris. "I know where things stand, and not much else. Are you asking for yourself?"',
      '*It is on none of my pages,* writes the book. *I have looked under the cover as well.*',
      '"A librarian is taught to say so when he does not know," says Idris. "So I say so."',
      'Idris climbs the ladder, looks along the shelf, and comes down with empty hands. "Is it important?"',
      '*I could write something,* writes the book, *and then it would be written, and still not true.*',
      '"There is no card for that in any of the drawers," says Idris. "Where did you come across it?"',
    ],
  },
  comfort: [
    '*Idris takes off his glasses and moves his chair next to yours.* "I am so sorry. Would you like to tell me? It will not be written down."',
    '*The page stays empty. Then, in very small letters:* I am sorry. This part is yours. I am not reading it.',
    '"You may sit here for as long as you like," says Idris. "Is there somebody outside who would want to know how you are?"',
  ],
  voice: {
    short: ['*Shh,* writes the book. *In writing, please.*'],
    long: [
      'Idris points to the sign that says *Silence*. "Anything in ink is welcome," he whispers.',
    ],
  },
  unasked: ['*The ink on the last line is still wet. It has just added your name.*'],
};
