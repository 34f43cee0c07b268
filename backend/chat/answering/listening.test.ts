import { smallTalkIn, statementIn, yesOrNo } from './listening';
import { mentions } from './words';

test.each([
  ['Hi!', 'greeting'],
  ['His hat is odd', null],
  ['hey, how are you?', 'howAreYou'],
  ['I’m not happy today', 'sad'],
  ['I am not sad', null],
  ['Are you lonely?', null],
  ['That is a sad tale', null],
  ['I passed!', 'happy'],
  ['You are so funny', 'compliment'],
  ['You are not funny', null],
  ['I have to go now', 'goodbye'],
  ['I have to go to school by bus', null],
])('"%s" is small talk of the kind %s', (line, kind) => {
  expect(smallTalkIn(line)).toBe(kind);
});

test.each([
  ['I really love my dog, he is old', { kind: 'likes', thing: 'your dog' }],
  ['i like to swim', { kind: 'likes', thing: 'swimming' }],
  ['I like to bake bread because it is calm', { kind: 'likes', thing: 'baking bread' }],
  ['My favourite colour is *green*', { kind: 'likes', thing: 'green' }],
  ['I don’t like Mondays', { kind: 'dislikes', thing: 'Mondays' }],
  ["Well, I'm a nurse.", { kind: 'is', thing: 'a nurse' }],
  ['I like that', null],
  ['I love talking to you', null],
  ['I am not sure', null],
  ['I like one two three four five six', null],
])('"%s" states %j', (line, statement) => {
  expect(statementIn(line)).toEqual(statement);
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
