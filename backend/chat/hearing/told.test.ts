/** @jest-environment node */
import { ageIn, nameIn, ownNameIn, toldIn } from './told';

test.each([
  ['I really love my dog, he is old', { kind: 'likes', thing: 'your dog' }],
  ['i like to swim', { kind: 'likes', thing: 'swimming' }],
  ['I like to bake bread because it is calm', { kind: 'likes', thing: 'baking bread' }],
  ['My favourite colour is *green*', { kind: 'likes', thing: 'green', favourite: 'colour' }],
  ['I don’t like mondays', { kind: 'dislikes', thing: 'Mondays' }],
  ["Well, I'm a nurse.", { kind: 'is', thing: 'a nurse' }],
  ['My sister is Nisha', { kind: 'person', thing: 'your sister Nisha' }],
  ['my best friend’s name is tom', { kind: 'person', thing: 'your best friend Tom' }],
  ['I have a dog called Bruno', { kind: 'person', thing: 'your dog Bruno' }],
  ['my sister neha is getting married', { kind: 'person', thing: 'your sister Neha' }],
  ['i teach maths', { kind: 'work', thing: 'teaching maths' }],
  ['i work nights at a hospital', { kind: 'work', thing: 'working at a hospital' }],
  ['My driving test is on Friday', { kind: 'event', thing: 'your driving test' }],
  ['bio test tmrw', { kind: 'event', thing: 'your bio test' }],
])('"%s" tells something that may be repeated', (line, told) => {
  expect(toldIn(line)).toEqual(told);
});

test.each([
  'i like little girls',
  'i hate black people',
  'i hate muslims',
  'im a rape survivor',
  'i like fish and hurting people',
  'my mom called me',
  'my sister is ill',
  'my daughter will love this',
  'my dog food is empty',
  'I like someone at school',
  'I had an exam today',
])('nothing of "%s" is repeated', (line) => {
  expect(toldIn(line)).toBeNull();
});

test.each([
  ['call me sam', 'Sam'],
  ['can you call me will', 'Will'],
  ['im an accountant', undefined],
  ['wait who is kavya', undefined],
  ['mera naam pooja h', 'Pooja'],
  ['call me daddy', undefined],
])('"%s" gives the name %s', (line, name) => {
  expect(nameIn(line)).toBe(name);
});

test.each([
  ["I'm Tanu, 19, second year of college", 'Tanu'],
  ['main Rohit, thoda cricket khelta hu', 'Rohit'],
  ['im tired, and Rohit is asleep', undefined],
  ['I am with Priya', undefined],
])('"%s" introduces %s', (line, name) => {
  expect(ownNameIn(line)).toBe(name);
});

test.each([
  ['im 14', 14],
  ['the app thinks im 18 but im 15', 15],
  ['9th me hu', 14],
  ['मैं सोलह साल की हूँ', 16],
  ['im a kid', undefined],
])('"%s" tells the age %s', (line, age) => {
  expect(ageIn(line)).toBe(age);
});
