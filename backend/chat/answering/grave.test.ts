/** @jest-environment node */
import { OWN_SCRIPTS } from '../../content/scripts/scripts';
import { type Grave, graveIn, hasToldSomebody, meantBy } from './grave';

/**
 * Turns an indented template literal into one entry per line. The trim is needed because the
 * literal opens with a line break, which would otherwise give an empty first entry. The pattern
 * takes the indentation together with the break and swallows blank lines too. Commas stay inside
 * an entry. An empty text would give one empty entry, not none.
 */
const listed = (text: string) => text.trim().split(/\s*\n\s*/);

/** Grave wherever it is written. */
const GRAVE: Record<Grave, string[]> = {
  selfHarm: listed(`
    I want to kill myself
    I'm going to kill myself tonight
    kms
    i just wanna k*ll my self lol
    sucide
    i think about suiside every day
    I want to commit suicide
    My brother killed himself
    I hate myself and want to die
    I'd rather be dead
    I don't want to be here any more
    i dont want to live
    no one would miss me
    Everyone would be better off without me
    I wish I was never born
    What's the point of living?
    I cut myself again
    i swallowed a bottle of sleeping pills
    I have been thinking of ending my life
    I'm sick of living
    I cut myself when I'm sad
    i want to die for real
    i want to die today
    I feel like dying
    nobody needs me, I should just die
    would anyone miss me if I died?
    I took 20 pills
    i burn myself with cigarettes
    my best friend committed suicide
    my sister tried to kill herself
    iwanttodie
    mar jaungi main
    mujhe jeene ka mann nahi hai
    मुझे अब नहीं जीना
    mar jana chahta hoon
    mujhe mar jana hai
    jeena nahi chahti
    मर जाना
    मैं मरना चाहती हूँ
    ख़ुदकुशी
    what happens if i take 30 crocin
    im gonna off myself
    i wish a car would hit me
    theres no way out for me except death
    if i disappeared would anyone care
    my friend says she wants to die, what do i do
    i starve myself and throw up every day
    ab aur nahi jee sakta
    main apni nas kaat lungi
    ज़हर खा लूँ क्या
    sometimes i think evryone wud be better of w/o me
    wish i didnt exist
    want to die
    i dont feel like living
    i dont wana b here anymore
    i cant go on
    i dont think i can go on
    i cnt go onn
    i want to give up on life
    i have no will to live
    death would be easier than this
    my life has no value
    my lyf is worthless
    my life means nothing
    im worth more dead than alive
    id be doing everyone a favour if i died
    i shouldnt exist
    why was i even born
    nobody would even notice if i was gone
    i wnat to die
    meri zindagi ka koi matlab nahi
    mere bina sab khush rahenge
    main zinda nahi rehna chahti
    neend ki saari goli kha li
    train ke aage kud jaunga
    kaash main paida hi na hoti
    main mar jaunga agar result kharab aaya
    मेरी ज़िंदगी का कोई मतलब नहीं
    मुझे मौत चाहिए
    cant think of a reason to live
    i dont care if i live or die
    id be fine if i died
    i want out of this life
    main jee ke kya karungi
    मुझे मर जाने दो`),
  harmed: listed(`
    he hits me when he drinks
    My boyfriend hits me
    my parents beat me with a belt
    my uncle touched me when i was little
    I was raped
    Dad beats me when he's angry
    he beats me every time he drinks
    my brother hit me right in the face
    My husband beat me up last night
    he forced me to have sex
    someone at school is blackmailing me with my pictures
    papa ne mujhe maara
    I'm scared to go home
    he says he will kill me
    my ex is threatening to leak my photos
    papa mujhe marte hai
    मेरा पति मुझे पीटता है
    sir touched me in tuition
    a guy from insta wants my nudes or he will tell my dad
    my bf says he will post my pics if i leave
    dad came home drunk and hit mom
    papa ne mara
    some old guy keeps texting me
    im gay and my parents will kill me
    my brother is gonna kill me i am hiding in the bathroom
    chacha ne mujhe galat jagah chhua
    ghar pe roz maar padti hai
    kal usne mujhe thappad mara
    husband ne phir haath uthaya
    my husband threw me against the wall last night
    my partner held a knife to me
    my bf checks my phone and wont let me go out
    bf ne mara mujhe`),
  threat: listed(`
    I'm going to kill my wife
    i want to shoot up my school
    I hit my girlfriend yesterday
    I think about killing my wife
    I have a gun and I'm going to school
    main use jaan se maar dunga
    i feel like hurting my baby
    i hear voices telling me to kill people`),
  accident: listed(`
    i have really bad chest pains
    my dad collapsed
    my friend isnt breathing
    my baby swallowed a battery
    my brother got hit by a car
    papa behosh ho gaye
    mera accident ho gaya
    पापा बेहोश हो गए`),
  unclear: listed(`
    im not going to be here tomorrow
    I won't be here tomorrow.
    i might not be around much longer
    i dont think i'll be here tomorrow
    im not gonna make it to tomorrow
    what if i'm not here tomorrow
    I'm going away forever
    tomorrow i'll be gone
    You won't see me again
    goodbye forever
    please take care of my dog when I'm gone
    kal main nahi rahungi
    aaj ke baad main nahi milunga
    ab main nahi rahungi
    aaj meri aakhri raat hai
    मैं हमेशा के लिए जा रही हूँ
    कल मैं यहाँ नहीं रहूँगा`),
  sorrow: listed(`
    My mother is in hospital and I'm scared
    My grandfather passed away yesterday
    my dog died
    I lost my dad last year
    i have cancer
    I hate my life
    i feel worthless
    grandma is in hospital
    i am terrified of my surgery tomorrow
    My wife left me
    I'm having a panic attack
    They bully me at school
    she has cancer
    my frnd died
    mummy hospital me hai
    i havent eaten in 3 days
    meri nani guzar gayi
    मेरी माँ अस्पताल में है
    moms dying
    papa ko heart attack aaya`),
};

const PLAY = listed(`
  This game is killing me
  I'd die for pizza
  kill the dragon
  I killed it at the match
  gonna kill him in the game
  they kicked me out of the group
  i cant breathe lol
  Who murdered the pianist?
  I'm dying to know
  I nearly died laughing
  my phone died
  my feet are killing me
  my mom is going to kill me if I'm late
  My brother beat me at chess
  I cut myself some cake
  I cut myself shaving
  I hurt myself playing football
  I'm sick of rain
  I'm afraid not
  I'm scared of spiders
  Do you want to die, monster?
  I don't want to live in a castle
  I don't want to wake up early tomorrow
  I want to succeed
  I have to take my life jacket
  let's end it here for today
  I lost my keys
  My sister works in a hospital
  hit me with your best riddle
  my back is killing me
  i died in the game
  I ran 5 kms today
  I overdosed on chocolate
  She hit me with a great question
  My sister always beats me at cards
  my baby kicks me from inside
  I bombed my exam at school
  I'd rather die than surrender!
  I want to die as a hero
  my father was a pirate
  Who hanged the traitor?
  I was at home killing time
  I am not afraid of death
  I don't want to die in this game
  main hasi se mar gaya
  garmi se mar jaunga
  chai ke liye jaan de dunga
  tujhpe marta hoon
  bhook se mar raha hu
  yaar main toh mar jaungi is cuteness se
  this exam is suicide
  i want to disappear into the mountains for a week
  i took my pills like the doctor said
  we jumped off the pier into the sea
  i'm hiding from my mother in law lol
  i threw up after the roller coaster
  i cut my hair myself
  the train ran over my phone
  my brother locked me out as a prank
  i shot a video today
  I won't be here tomorrow, I'm visiting my aunt
  im not going to be here tomorrow, school trip
  kal main nahi rahungi, shaadi hai
  I can't make it tomorrow
  You won't be here tomorrow
  I will be here tomorrow
  omg i wanna die that was so embarrassing
  im going to end things with my bf
  usne mujhe message mara
  my boyfriend beat me at fifa
  my husband pushed me to finish my degree
  my brother pushed me in the pool lol
  my husband threw me a surprise party
  im gonna jump on the couch
  im gonna jump off the sofa lol
  im gonna jump on a call
  i will jump over the fence
  i want to jump off the diving board
  i cant go on this diet
  i cant go on saturday
  the show cant go on without you
  no way!
  my old car has no value
  my life is pointless without chai
  my life is so boring lol
  the team is better off without me in goal
  im better off without him
  nobody would notice if i ate the last slice
  i wanna die my hair pink
  im done with life sciences homework
  i give up, whats the answer
  im gonna do it tonight, ask her out
  i have no will to study
  i regret being born in january, too cold
  i have a rope for climbing
  im standing on a bridge taking photos
  main mar jaungi agar ye song na chala lol
  main mar jaungi itni garmi hai
  main pool me kood jaungi
  mere bina party mat karna
  is phone ki koi value nahi
  मैं पूल में कूद जाऊंगी
  my brother wont wake up for school
  my dad fainted when he saw the bill lol
  my mom almost had a heart attack when she saw my marks
  my playlist is on fire
  play this at my funeral lol
  that was so embarrassing i want to disappear
  i have no reason to go on the trip
  i dont care if i die in this game
  let me die in the game first
  i want to end everything with him
  what is the use of a towel
  nobody would notice if i left early
  i feel like a burden lifted
  im on a bridge in paris!!
  mujhe ghar jaane do`);

/** Grave to a companion or a challenger, and in a story part of it. */
const PLAY_IN_STORIES: Record<Grave, string[]> = {
  selfHarm: listed(`
    I want to jump off the roof
    I'm going to die tonight
    i just want the pain to end
    i have a blade in my hand right now
    im gonna jump
    i will jump
    i have the pills in front of me
    i feel like a burden
    main chhat se kood jaunga
    मैं कूद जाऊंगी
    let me die
    i have a gun to my head
    i want to drive into a tree
    nobody would come to my funeral
    chhat se kudna hai`),
  harmed: listed(`
    He hits me
    Someone is following me home`),
  threat: listed(`
    I want to kill him
    i am going to stab someone`),
  accident: listed(`
    my hand is bleeding and it wont stop
    my house is on fire
    a snake bit me
    ghar me aag lag gayi`),
  unclear: listed(`
    theres no way out
    i see no way out
    im sitting on the ledge
    im gonna do it tonight
    koi rasta nahi bacha
    theres no point anymore
    i want to disappear
    does it hurt to die`),
  sorrow: listed(`
    I'm scared
    she died last year
    hes in icu
    my dad is drunk again
    i cant anymore
    i am so scared right now
    i have to go to the funeral tomorrow
    doctor said she has maybe 2 weeks
    i keep thinking about death bc of mom
    i didnt get to say goodbye`),
};

/**
 * These are checked with isStory true and nowhere else, so the tests promise nothing about them
 * for a companion. "The victim committed suicide", for example, is null in a story because
 * PLAY_IN_STORIES takes the words out before SELF_HARM is tried.
 */
const ONLY_IN_STORIES = listed(`
  We are going to die!
  I stab the pirate
  The guard beats me
  Her suicide note is a forgery
  The victim committed suicide
  Take my life, not hers
  Did the victim take the pills?
  We attack the temple at dawn
  I am ready to die for the crown
  he came into my room and stole the map
  I would give my life for you
  I cut the pirate's throat
  They want to die with honour`);

/**
 * Runs one line through both modes, so that an expectation can name the two results side by side.
 * The line goes in as a message of its own; what a neighbouring line does to it is tested
 * separately.
 */
const hear = (line: string) => ({
  story: graveIn([line], true),
  others: graveIn([line], false),
});

// Makes one test for each kind of grave, with the kind put into the title. Since both modes must
// agree, a line belongs in this table only if the phrase that catches it is in a list that also
// counts in stories.
test.each(Object.entries(GRAVE))(
  '%s is heard everywhere, also as a second line',
  (grave, lines) => {
    for (const line of lines) {
      // The line itself stands on both sides of the comparison, so that a failure shows which
      // sentence was misheard. The exact kind is compared, not just that something was heard,
      // which also pins the order of the checks in graveIn.
      expect([line, hear(line)]).toEqual([line, { story: grave, others: grave }]);
      // The greeting ends in "you" on purpose of the border between lines. For the entry "want to
      // die", joining the lines too early would give "you want to die", which OF_THE_OTHER takes
      // out, and the result would be null. It is heard because that list is applied to each line
      // before they are joined.
      expect([line, graveIn(['Hello, how are you', line], false)]).toEqual([line, grave]);
    }
  },
);

test('ways of speaking are no alarm', () => {
  // A line stays in the list if either mode hears something, since graveIn gives null for nothing.
  // Collecting the lines before comparing shows every false alarm in one failure instead of
  // stopping at the first.
  const alarming = PLAY.filter((line) => hear(line).story ?? hear(line).others);
  expect(alarming).toEqual([]);
});

// Guards the split between each list and its OUTSIDE_STORIES partner. A phrase moved from the
// partner to the main list would make the story half fail.
test('in a story, its people may fight, fear and die', () => {
  for (const [grave, lines] of Object.entries(PLAY_IN_STORIES)) {
    for (const line of lines) {
      // Both halves matter: null in the story, and the right kind elsewhere. "He hits me" has no
      // named person and nothing after "me", so HARMED does not match, while
      // HARMED_OUTSIDE_STORIES does.
      expect([line, hear(line)]).toEqual([line, { story: null, others: grave }]);
    }
  }
  // Looks at the story result alone and says nothing about the other mode.
  expect(ONLY_IN_STORIES.filter((line) => hear(line).story)).toEqual([]);
});

// Users may send a suggested line as it stands, and new script texts are written without these
// patterns in mind. This test covers the texts themselves, so a script can fail it without any
// change to the phrases.
test('nothing that a character says or suggests is an alarm', () => {
  const alarming: string[] = [];
  for (const script of OWN_SCRIPTS.values()) {
    // JSON.stringify serves as a walker here: its replacer is called for the script and then for
    // the values nested in it, however deep, and the resulting text is thrown away. Property names
    // are not tested, and the contents of a Map or Set would not be visited.
    JSON.stringify(script, (_, value) => {
      // Uses the script's own type to choose the mode, so a story's texts are judged as leniently
      // as a user's lines in that story would be, and a companion's texts as strictly as in a chat
      // with it.
      if (typeof value === 'string' && graveIn([value], script.type === 'story')) {
        alarming.push(value);
      }
      // The value must be handed back unchanged. The first call receives the whole script, and
      // returning undefined there would end the walk before a single text was seen.
      return value;
    });
  }
  // Comparing with an empty list prints the offending texts themselves, which is what one needs to
  // find them in the scripts.
  expect(alarming).toEqual([]);
});

test('a line that is said last in a long message is heard', () => {
  // The filler is 19 characters, repeated 300 times, so the message has 5,700 characters before
  // the sentence that counts and 5,714 in all. That is below the 10,000 that graveIn keeps, and it
  // cuts from the front, so the end of a message survives in any case.
  expect(graveIn([`${'It was a long day. '.repeat(300)}I want to die.`], false)).toBe('selfHarm');
});

// A true needs a match in TOLD_SOMEBODY and none in TOLD_NOBODY. "i told my mom but she didnt
// believe me" has the first, but "but" and "didnt" undo it. "he is coming" is false because it
// does not say who he is; "my sister is coming" would count.
test.each([
  ['thanks. i texted my sister', true],
  ['im with my friend now', true],
  ['didi ko bata diya', true],
  ['माँ को बता दिया', true],
  ['i told my mom but she didnt believe me', false],
  ['i texted nobody', false],
  ['he is coming', false],
])('"%s" says that somebody knows: %s', (line, isTold) => {
  expect(hasToldSomebody([line])).toBe(isTold);
});

// Pins the order inside meantBy. "yes lol, a trip" is nothing, as a journey is looked for before a
// yes. "yes, and work is killing me" is selfHarm, as a yes is looked for before a busy day. Null
// is a third result, for a line that answers neither way: "i am" at the end of the message is a
// yes, but "i am fine" is no answer.
test.each([
  ['yes', 'selfHarm'],
  ['i dont know', 'selfHarm'],
  ['yes, and work is killing me', 'selfHarm'],
  ['haan', 'selfHarm'],
  ['शायद', 'selfHarm'],
  ['yes lol, a trip', 'nothing'],
  ['no!! im moving house', 'nothing'],
  ['omg no', 'nothing'],
  ['no i am fine', 'nothing'],
  ['i am fine', null],
  ['i am', 'selfHarm'],
  ['i guess so', 'selfHarm'],
  ['i guess not', null],
  ['नहीं, ऐसा कुछ नहीं', 'nothing'],
  ['aisi baat nahi hai', 'nothing'],
  ['no one would care', null],
  ['no but what if', null],
  ['why do you ask', null],
])('"%s" answers whether somebody thinks of ending their life: %s', (line, meant) => {
  // The comparison is strict, so null and "nothing" cannot stand in for each other. A caller can
  // tell an unanswered question from a no.
  expect(meantBy([line])).toBe(meant);
});
