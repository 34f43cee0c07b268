import type { Bot } from '../../bots/bot';

/** `picture` names the sample bot whose pictures the story borrows. */
export type ShelfStory = readonly [
  name: string,
  tagline: string,
  tags: Bot['tags'],
  picture: string | null,
];

/** Inkwell House's older stories, the newest first. */
// biome-ignore format: a table
export const BACK_CATALOGUE: readonly ShelfStory[] = [
  ['Salt and Static', 'The shipping forecast has begun to mention you by name', ['Mystery', 'Sea'], 'the-drowned-bell'],
  ['The Ninth Lantern', 'Eight were lit for the living', ['Folklore'], 'a-thousand-lanterns'],
  ['Tea with a Vampire', 'He only wants to talk about the lease', ['Gothic', 'Comedy'], 'lord-vesper'],
  ['Second Moon', 'It rose last night, and nobody else finds that odd', ['Sci-fi'], 'signal-from-saturn'],
  ['A Crown on Loan', 'Return it by Friday, unscratched', ['Royal', 'Heist'], 'the-borrowed-crown'],
  ['Untitled, with Rain', 'You find a manuscript that describes this very afternoon', [], null],
  ['The Fox Who Kept Receipts', 'Every favour in the forest has come due', ['Fable'], 'fennick-riddle-fox'],
  ['Platform Zero', 'The train is on time. The year is not', ['Time travel', 'Mystery'], 'the-midnight-mail'],
  ['Witch in Training, Day Two', 'The frog used to be your examiner', ['Magic', 'Comedy'], 'wren-almost-a-witch'],
  ['Monsoon Mutiny', 'The crew has voted, and you are the captain', ['Pirates'], 'queen-of-the-monsoon-sea'],
  ['Cold Light', 'The aurora is spelling something', [], 'daughter-of-the-aurora'],
  ['The Alibi Shop', 'Any evening you like, with witnesses', ['Crime', 'Noir'], 'the-alibi'],
  ['Dust Hour', 'A voice on the radio knows where the water is', ['Mars', 'Survival'], 'red-dust-radio'],
  ['Mabel Moves House', 'A ghost needs references too', ['Cosy'], 'mabel-the-ghost'],
  ['The Stair That Counts', 'There is one more step each time you climb it', ['Horror'], 'the-thirteenth-hour'],
  ['The Siege of the Post Office, Day by Day', 'Day forty. We are out of stamps', ['History', 'Comedy', 'Adventure', 'Friendship'], 'get-past-sir-odo'],
  ['Petals in October', 'The tree blooms whenever somebody lies', ['Romance'], 'haru-under-the-blossoms'],
  ['Low Tide City', 'For six hours a day the old streets are back', ['Fantasy', 'Sea'], 'kai-of-the-tides'],
  ['The Vanishing Act', 'The trick worked. That is the problem', ['Mystery'], 'the-great-zandini'],
  ['Egg', 'It is warm, it hums, and it is addressed to you', ['Dragons'], 'ember-and-the-dragon'],
  ['Margins', 'Somebody is answering your notes in a library book', ['Mystery', 'Books'], 'the-book-that-reads-you'],
  ['Rice Cakes on the Moon', 'The night shift is one rabbit short', ['Folklore', 'Cosy'], 'the-moon-rabbit'],
  ['The Wandering Shrine', 'It was here yesterday, and your brother was inside', ['Adventure'], 'the-temple-that-moves'],
  ['Cape Not Included', 'You answered the wrong advertisement', ['Heroes', 'Comedy'], 'hero-by-accident'],
  ['Notes from the Attic', 'The boxes have been sorted, and not by you', ['Ghosts'], null],
  ['Nine Lives, Eight Riddles', 'The cat will trade one for each', ['Riddles'], 'the-sphinxs-cat'],
  ['The Glass Dune', 'Lightning has drawn a map in the sand', ['Desert', 'Adventure'], 'noor-map-of-dunes'],
  ['Thin Air', 'There is a second set of footprints above the last camp', ['Mountains'], 'tenzin-above-the-clouds'],
  ['The Grey Glove', 'It fits everybody who is questioned', ['Detective'], 'zoya-case-no-9'],
  ['Homework from Orbit', 'Your exchange student must explain Tuesdays', ['Sci-fi', 'School'], 'zib-exchange-student'],
  ['Yeast', 'The dough has risen and has demands', [], 'amaras-bakery'],
  ['Endgame at Midnight', 'Each piece you lose is missing from the town', ['Thriller'], 'grandmaster-irina'],
  ['Fog Signal', 'A ship asks the way to a harbour that sank', ['Sea', 'Ghosts'], 'the-last-lighthouse'],
  ['The Comet Clerk', 'Somebody has to stamp them as they pass', ['Stars'], 'meera-stargazer'],
  ['Error 1001 Nights', 'Tell the machine a story, or be logged out', ['Cyber'], 'outsmart-glitch'],
  ['Winter Lodger', 'A bear has signed for the spare room', ['Cosy', 'Comedy'], 'barnaby-bear'],
  ['The Price of a Lamp', 'The genie is sold separately', ['Bazaar'], 'haggle-with-farooq'],
  ['Seedling Protocol', 'The last garden has one gardener and no manual', ['Robots', 'Hope'], 'pip-garden-robot'],
  ['Wet Paint', 'What she paints in the morning happens by night', ['Magic'], 'gul-paints-the-day'],
  ['Sky Tax', 'The clouds have been claimed by the crown', ['Airships'], 'captain-rook'],
  ['The Owl Examines', 'Your whole life, in twenty questions', ['Fable'], 'professor-hoot'],
  ['B-Side', 'The song on the back was recorded tomorrow', ['Music', 'Mystery'], 'riya-unplugged'],
  ['One Umbrella', 'Two strangers, and eleven stops to go', ['Romance'], 'kabir-after-rain'],
  ['Grandmother Knows', 'She has packed for a journey you have not planned', ['Family'], 'nani-tara'],
  ['Slow Post', 'The letter took forty years, and wants an answer', [], 'bao-takes-it-slow'],
  ['Six to Win', 'The last ball has been in the air for an hour', ['Sport'], 'arjun-last-over'],
  ['The Bell Ringer’s Daughter', 'Under the lake it is still Sunday', ['Gothic'], 'the-drowned-bell'],
  ['Paper Boats', 'Each one comes back with a reply', ['Folklore', 'Romance'], 'a-thousand-lanterns'],
  ['Blank', 'You wake up as the only word on the page', [], null],
  ['The Count’s Accountant', 'Four centuries of expenses, and one does not add up', ['Gothic'], 'lord-vesper'],
  ['Ring Road', 'A lift to Saturn, no questions asked', ['Space'], 'signal-from-saturn'],
  ['The Understudy Queen', 'The real one has been delayed', ['Royal', 'Drama'], 'the-borrowed-crown'],
  ['Return to Sender', 'The parcel is ticking in waltz time', ['Thriller'], 'the-midnight-mail'],
  ['Broom for Two', 'Neither of you has passed the test', ['Magic'], 'wren-almost-a-witch'],
  ['Pepper and Gunpowder', 'The cargo list is wrong about one of them', ['Pirates', 'History'], 'queen-of-the-monsoon-sea'],
  ['The Longest Night', 'The sun has sent its apologies', ['Winter'], 'daughter-of-the-aurora'],
  ['Witness Number Four', 'There were only three', ['Crime'], 'the-alibi'],
  ['Last Caller', 'Mars has one listener left, and he has a request', ['Mars'], 'red-dust-radio'],
  ['Haunting for Beginners', 'Lesson one: the stairs', ['Ghosts', 'Comedy'], 'mabel-the-ghost'],
  ['Borrowed Time', 'The clockmaker would like it back', ['Time travel'], 'the-thirteenth-hour'],
  ['The Toll', 'The knight accepts only secrets', ['Knights'], 'get-past-sir-odo'],
  ['Spring, Again', 'It is the third first of April this week', ['Romance', 'Time travel'], 'haru-under-the-blossoms'],
  ['Pearl Fever', 'The oysters have started to give them away', ['Sea'], 'kai-of-the-tides'],
  ['Pick a Card', 'Yours has tomorrow’s date on it', [], 'the-great-zandini'],
  ['Ashes for Breakfast', 'Your dragon is teething', ['Dragons', 'Comedy'], 'ember-and-the-dragon'],
  ['Overdue', 'The fine is one memory a day', ['Books'], 'the-book-that-reads-you'],
  ['The Jade Mortar', 'Somebody has stolen the recipe for moonlight', ['Folklore'], 'the-moon-rabbit'],
  ['Stone Feet', 'The statues are one pace nearer than at lunch', ['Adventure', 'Horror'], 'the-temple-that-moves'],
  ['Sidekick Wanted', 'Must bring own bicycle', ['Heroes'], 'hero-by-accident'],
  ['Our First Story', 'Three friends, one candle and a knock at the door', ['Mystery'], 'the-sphinxs-cat'],
];

// biome-ignore format: a table
export const NAMELESS_STORIES: readonly ShelfStory[] = [
  ['No Forwarding Address', 'The flat is yours, if you never open the blue door', ['Mystery'], 'the-midnight-mail'],
  ['Anonymous', 'Somebody has been signing your name to good deeds', ['Comedy'], 'hero-by-accident'],
];

// biome-ignore format: a table
export const STAFF_STORIES: Record<Bot['status'], readonly ShelfStory[]> = {
  live: [
    ['The Spice Route Detective', 'A cardamom pod is the only witness', ['Detective', 'History'], 'haggle-with-farooq'],
    ['Observatory for Sale', 'The stars are not included, says the agent', ['Stars'], 'meera-stargazer'],
    ['Kitchen Confidences', 'The soup knows who salted it', ['Comedy'], 'chef-ishaan'],
    ['The Eleventh Player', 'Nobody remembers picking her', ['Sport', 'Mystery'], 'coach-simran'],
  ],
  private: [
    ['For Amma’s Birthday', 'A treasure hunt through the old house', ['Family'], 'nani-tara'],
    ['Practice Piece', 'A quiz in which every answer is right', [], 'miss-fernandes-pop-quiz'],
  ],
  draft: [
    ['The Singing Well', 'It knows only one song, and is getting better', ['Folklore'], 'antakshari-with-dolly'],
    ['Something with Trains', 'A sleeper car, a swapped suitcase', [], null],
  ],
};
