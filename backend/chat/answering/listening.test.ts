import { inEnglish } from './hinglish';
import { isQuestion, smallTalkIn, yesOrNo } from './listening';
import { lastingIn, statementIn } from './statements';
import { mentions } from './words';

test.each([
  ['Hi!', 'greeting'],
  ['His hat is odd', null],
  ['hey, how are you?', 'howAreYou'],
  ['I’m not happy today', 'sad'],
  ['I am not sad', null],
  ['Are you lonely?', 'lonely'],
  ['That is a sad tale', null],
  ['I passed!', 'happy'],
  ['You are so funny', 'compliment'],
  ['You are not funny', 'insulted'],
  ['I have to go now', 'goodbye'],
  ['I have to go to school by bus', null],
  ['Sorry, I was asleep', 'sorry'],
  ['Are you a real person?', 'isReal'],
  ['r u a bot', 'isProgram'],
  ['Am I talking to a human?', 'isReal'],
  ['Are you really from the city?', null],
  ['how old r u', 'age'],
  ['So where are you from?', 'home'],
  ['Where are you going with this?', null],
  ['What do you do for a living?', 'work'],
  ['What do you do when it rains?', null],
  ['Do you have any brothers?', 'family'],
  ['Do you love me?', 'love'],
  ["What's your favorite film?", 'favourite'],
  ['Do you like pizza?', 'taste'],
  ['Can you help me?', 'help'],
  ['Know any good jokes?', 'joke'],
  ['Can I tell you a secret?', 'hearOut'],
  ['they call me fat', 'hurt'],
  ['Did you ever break up?', null],
  ["I can't sleep", 'sleepless'],
  ['you already said that', 'bored'],
  ['leave me alone', 'stop'],
  ['I stopped the car', null],
  ['Do you have a girlfriend?', 'single'],
  ['Is this ChatGPT?', 'isProgram'],
  ['\u2764\ufe0f', 'compliment'],
  ['What should I wear?', 'advice'],
  ['what do you mean', 'puzzled'],
  ['that makes no sense', 'puzzled'],
  ['gn', 'goodbye'],
  ['im good wbu', 'howAreYou'],
  ['who made u', 'isProgram'],
  ['ur so funny', 'compliment'],
  ['She ignored me all day', 'hurt'],
  ['aww thats so sad', null],
  ['so stressed about my exams', 'hurt'],
  ['brb means be right back', null],
  ['who dis', 'whoAreYou'],
  ['im priya whats ur name', 'whoAreYou'],
  ['What should I call you?', 'whoAreYou'],
  ['wat r u doing', 'howAreYou'],
  ['u there?', 'howAreYou'],
  ['fine thx and u', 'howAreYou'],
  ['u single', 'single'],
  ['fav color?', 'favourite'],
  ['any tips', 'advice'],
  ['heyyyy', 'greeting'],
  ['good morningg', 'greeting'],
  ['r u mad at me', 'howAreYou'],
  ['omg stop 😭', null],
  ['im crying this is so sweet', 'compliment'],
  ['byeee', 'goodbye'],
  ['gtg mom is calling', 'goodbye'],
  ['nite', 'goodbye'],
  ['later', 'goodbye'],
  ['I left it for later', null],
  ['i miss u', 'love'],
  ['good one lol', 'compliment'],
  ['tysm', 'thanks'],
  ['who is your best friend', 'family'],
])('"%s" is small talk of the kind %s', (line, kind) => {
  expect(smallTalkIn(line)).toBe(kind);
});

test.each([
  ['kya kr rhi ho', 'howAreYou'],
  ['tumhara naam kya hai', 'whoAreYou'],
  ['phir milte hain', 'goodbye'],
  ['boss ne sabke saamne daanta', 'hurt'],
  ['mera koi dost nahi hai', 'hurt'],
  ['aaj bahut bura din tha', 'sad'],
  ['koi baat nahi', null],
  ['kon ho tum', 'whoAreYou'],
  ['shadi karoge', 'love'],
  ['कैसी हो?', 'howAreYou'],
  ['क्या आप इंसान हैं', 'isReal'],
  ['माफ़ करना', 'sorry'],
  ['माफ करना', 'sorry'],
  ['सब मेरा मज़ाक उड़ाते हैं', 'hurt'],
  ['मुझे अकेला लग रहा है', 'sad'],
])('the Hindi "%s" is small talk of the kind %s', (line, kind) => {
  expect(smallTalkIn(inEnglish(line))).toBe(kind);
});

test.each([
  ['I really love my dog, he is old', { kind: 'likes', thing: 'your dog' }],
  ['i like to swim', { kind: 'likes', thing: 'swimming' }],
  ['I like to bake bread because it is calm', { kind: 'likes', thing: 'baking bread' }],
  ['My favourite colour is *green*', { kind: 'likes', thing: 'green', favourite: 'colour' }],
  ['I don’t like Mondays', { kind: 'dislikes', thing: 'Mondays' }],
  ["Well, I'm a nurse.", { kind: 'is', thing: 'a nurse' }],
  ['my name is priya', { kind: 'is', thing: 'Priya' }],
  ['im on the bus', null],
  ['im dead lol', null],
  ['My sister is Nisha', { kind: 'person', thing: 'your sister Nisha' }],
  ['my best friend’s name is tom', { kind: 'person', thing: 'your best friend Tom' }],
  ['I have a dog called Bruno', { kind: 'person', thing: 'your dog Bruno' }],
  ['My cat Momo is asleep', { kind: 'person', thing: 'your cat Momo' }],
  ['my sister neha is getting married', { kind: 'person', thing: 'your sister Neha' }],
  ['my sister always is late', null],
  ['my dog food is empty', null],
  ['hey im priya and im a nurse', { kind: 'is', thing: 'a nurse' }],
  ['i teach maths', { kind: 'work', thing: 'teaching maths' }],
  ['i work nights at a hospital', { kind: 'work', thing: 'working at a hospital' }],
  ['i got a job at a bakery', { kind: 'work', thing: 'working at a bakery' }],
  ['I like someone at school', null],
  ['my sister is ill', null],
  ['My husband is Indian', null],
  ['I work at a hospital', { kind: 'work', thing: 'working at a hospital' }],
  ['I work in my uncle’s shop', { kind: 'work', thing: "working in your uncle's shop" }],
  ['I have an exam tomorrow', { kind: 'event', thing: 'your exam' }],
  ['My driving test is on Friday', { kind: 'event', thing: 'your driving test' }],
  ['I had an exam today', null],
  ['I have a cold today', null],
  ['i hate u', null],
  ['I like that', null],
  ['I love talking to you', null],
  ['I am not sure', null],
  ['I like one two three four five six', null],
])('"%s" states %j', (line, statement) => {
  expect(statementIn(line)).toEqual(statement);
});

test.each([
  ['I am a nurse', 'being a nurse'],
  ['I am hungry', undefined],
  ['I love tea', 'tea'],
])('of "%s", "%s" lasts', (line, lasting) => {
  const statement = statementIn(line);
  expect(statement && lastingIn(statement)?.thing).toBe(lasting);
});

test.each([
  ['do u like rain', true],
  ['hi do u like rain', true],
  ['im good wbu', true],
  ['Is there a moon', true],
  ['What a day!', false],
  ['I wonder why', false],
  ['u like cats', true],
  ['ever been to india', true],
  ['tea or coffee', true],
  ['two or three', false],
  ['omg who is it', true],
  ['will we die here', true],
  ['tumhe kya pasand hai', true],
])('"%s" asks something: %s', (line, asks) => {
  expect(isQuestion(line)).toBe(asks);
});

test.each([
  ['Sure, why not', 'yes'],
  ['Of course not!', 'no'],
  ['No idea', null],
  ['I don’t know', null],
  ['Nobody does', null],
])('"%s" means %s', (line, side) => {
  expect(yesOrNo(line)).toBe(side);
});

test.each([
  ['Two MAPS!', 'map', true],
  ['a maple', 'map', false],
  ['I was painting', 'paint*', true],
  ['the ice-cream van', 'ice cream', true],
  ['anything', '', false],
])('in "%s", "%s" is found: %s', (text, keyword, isFound) => {
  expect(mentions(text, [keyword])).toBe(isFound);
});
