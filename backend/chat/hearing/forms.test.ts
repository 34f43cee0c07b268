/** @jest-environment node */
import { asks } from './asks';
import { formOf } from './forms';

test.each([
  ['haha ok. who is norman', 'who'],
  ['nana ji kaun the', 'who'],
  ['whats the toads name', 'name'],
  ['wow ok where are we', 'where'],
  ['saturday ko kab aana hai', 'when'],
  ['so how long have you been married', 'howLong'],
  ['bhai kitne run chahiye', 'howMany'],
  ['a parking meter why is he crying', 'why'],
  ['how do you make tea up there?', 'how'],
  ['tea or coffee?', 'which'],
  ['usne phir kya bola', 'what'],
  ['kya hua', 'what'],
  ['kitne baje aana hai', 'when'],
  ['do you know what is in it', 'what'],
  ['omg did you tell anyone yet', 'whether'],
  ['is it ready or not', 'whether'],
  ['She has a shop?', 'whether'],
  ['tell me the carrot joke', 'begs'],
])('"%s" asks %s', (line, form) => {
  expect(formOf(line, asks(line))).toBe(form);
});

test.each([
  'what a day',
  'when i was small we had goats',
  'my sister does that too',
  'kya baat hai',
  'singapore is so hot',
  'pata nahi kya karu',
])('"%s" asks nothing', (line) => {
  expect(formOf(line, asks(line))).toBeNull();
});
