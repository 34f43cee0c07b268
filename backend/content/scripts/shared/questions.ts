/** Keywords of what people ask anybody: each companion has answers of its own to `asked(ABOUT.food, …)`. */
export const ABOUT = {
  food: 'you eat, you eating, you eaten, you ate, you hungry, your breakfast, your lunch, your dinner, you have for breakfast, you have for lunch, you have for dinner, you cook, how to cook, favourite food, favourite dish, favourite snack',
  sleep: 'you sleep, you slept, your bed, you go to bed, you get up, you wake up',
  friends:
    'have friends, any friends, many friends, have a friend, your friend, best friend, closest friend',
  /** "Can we be friends?" */
  friendship:
    'be friends, we friends, be my friend, be my best friend, you my friend, want to be friends, want to be my friend',
  fear: 'you scared, you afraid, you nervous, you ever scared, you ever afraid, scares you, scare you, frightens you, your fear, biggest fear, worst fear',
  missingMe: 'you miss me, you missed me',
  missing: 'you miss, you missing',
  siblings:
    'have siblings, any siblings, brothers or sisters, have a brother, have a sister, have brothers, have sisters',
  dream:
    'your dream, biggest dream, your goal, you dream of, you dream about, you wish for, your wish, one wish, you want most, you want in life, you want to be, your future',
  love: 'been in love, ever in love, ever loved, first love, have a crush, your crush, fall in love, fallen in love, love somebody, love someone, love anyone, like someone, like anyone, broke your heart',
  music:
    'what music, kind of music, like music, you listen to, you sing, you singing, an instrument, favourite song, favourite music, favourite singer, favourite band',
  leisure:
    'free time, spare time, for fun, your hobby, your hobbies, any hobbies, a hobby, your weekend, on weekends, on the weekend, at the weekend, do when you are not, do when youre not, do when your not',
  joy: 'you happy, makes you happy, make you happy, made you happy, makes you smile, makes you laugh, best day, best moment, happiest',
  tears:
    'you cry, you cried, you crying, you sad, you ever sad, makes you cry, made you cry, makes you sad, made you sad',
  anger:
    'you angry, you mad, get angry, makes you angry, made you angry, makes you mad, annoys you, what do you hate',
  /** "Are you mad at me?" */
  grudge: 'angry with me, angry at me, mad at me, cross with me, upset with me, you hate me',
  /** "Can we meet?" and "What is your number?": each says that it is made up. */
  meeting:
    'can we meet, meet you, meet me, meet up, call you, text you, your number, phone number, have a phone, your phone, have instagram, have whatsapp, your instagram, your insta, your snap',
  money:
    'you rich, you poor, much money, make money, you earn, your salary, you paid, you get paid',
  travel:
    'you travel, you travelled, been abroad, been to, ever left, ever leave, other countries, on holiday, where do you want to go, where would you go, where would you like to go',
  birthday: 'your birthday, you born, star sign, zodiac',
  colour: 'favourite colour, favourite color',
  belief: 'believe in, superstitious',
  now: 'what are you doing, what you doing, you up to, you doing now, you doing right now',
  /** "How was your day?" */
  today:
    'how was your day, hows your day, how is your day, day going, you do today, you do yesterday, you been up to, whats new, what is new',
  plans:
    'your plans, any plans, plans for, doing tomorrow, doing tonight, doing later, doing this weekend, do tomorrow, do tonight',
  talent:
    'you good at, you best at, your talent, any talents, hidden talent, makes you special, special about you, your superpower',
  /** "What do you think of me?" */
  opinion: 'think of me, think about me, describe me, like about me',
  trust: 'trust you',
  life: 'meaning of life, purpose of life, secret of life, secret of happiness, what is love, whats love, what is happiness, whats happiness',
  clock: 'what time is it, whats the time, what is the time, what day is it',
  time: 'are you busy, you busy, are you free, you have time, have a minute',
  regret:
    'you regret, any regrets, biggest regret, biggest mistake, worst mistake, you do differently',
  secret:
    'your secret, a secret, any secrets, have secrets, nobody knows, no one knows, fun fact, something about you, something about yourself',
  school:
    'go to school, went to school, your school, you at school, good at school, favourite subject, you study, you studied, your teacher, go to college',
  clothes: 'you wear, you wearing, your clothes, your outfit',
  films:
    'favourite movie, favourite film, favourite show, you watch, watch movies, watch films, watch tv, like movies, like films',
  books: 'favourite book, you read, like reading, like books, like to read',
  pets: 'any pets, have pets, a pet, your pet, have a cat, have a dog, like cats, like dogs, like animals, favourite animal',
  job: 'like your job, enjoy your job, love your job, hate your job, like your work, like working, like being, enjoy being',
  /** Of the tale. */
  ending:
    'how does it end, how will it end, how does this end, how does the story end, the ending, happy ending, happens at the end, happens in the end',
} as const;
