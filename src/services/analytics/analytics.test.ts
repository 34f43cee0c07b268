/*
 * Runs the analytics functions against the vendor layer and compares the calls recorded in one log
 * for each vendor. The logs and the build switch are shared by the tests, so both are put back
 * before each one. Functions that return nothing leave promises behind, which is why tests let
 * these settle before reading a log. The cases cover which vendor gets which event, identification
 * and reset, a build that registers no events, and the Facebook events with their mirrors.
 */
import { appEventCalls } from '@/platform/analyticsVendors/appEvents';
import { attributionCalls } from '@/platform/analyticsVendors/attribution';
import { eventAnalyticsCalls } from '@/platform/analyticsVendors/eventAnalytics';
import {
  mixpanelAnalytics,
  productAnalyticsCalls,
} from '@/platform/analyticsVendors/productAnalytics';
import { queryClient } from '@/services/queryClient';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { flushAnalytics, identify, reset, setUserProperties, trackEvent } from './analytics';
import {
  logFBAchievedLevel,
  logFBCompletedTutorial,
  logFBCompleteRegistration,
  logFBRated,
  logFBViewedContent,
} from './facebookEvents';
import { singularUnsetCustomUserId } from './singularAnalytics';

/**
 * A mutable holder for the switch, so that a single test can turn registration off without loading
 * the modules again.
 */
const buildConfig = { REGISTER_EVENTS: true };
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  // A getter, not a copied value: analytics.ts consults the switch on each call, and a plain
  // property would freeze it at what it was when the mock was built.
  get REGISTER_EVENTS() {
    return buildConfig.REGISTER_EVENTS;
  },
}));

/**
 * The order matters, because the readers below are destructured by position.
 */
const logs = [eventAnalyticsCalls, productAnalyticsCalls, attributionCalls, appEventCalls];
/**
 * Each reader flattens its log to [call, ...args] and drops 'initialize'. When Mixpanel gets
 * initialised depends on which test ran first, so leaving that call in would tie the expectations
 * to test order.
 */
const [toFirebase, toMixpanel, toSingular, toFacebook] = logs.map(
  (log) => () =>
    log
      .entries()
      .filter(({ call }) => call !== 'initialize')
      .map(({ call, args }) => [call, ...args]),
) as [() => unknown[], () => unknown[], () => unknown[], () => unknown[]];

/**
 * A zero timeout fires after the promise callbacks already queued, which gives calls that nobody
 * can await the chance to reach the logs.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(async () => {
  buildConfig.REGISTER_EVENTS = true;
  // Work left over from the previous test must land before the logs are cleared, or it would show
  // up in the next test's expectations.
  await settle();
  for (const log of logs) log.clear();
});

// The first event is in the conversion set and so reaches Singular as well; 'logout' is not. For
// an event without parameters Firebase is given an empty object, while Mixpanel gets undefined.
test('conversion events reach all three vendors, others two', async () => {
  trackEvent('user_first_5_message_sent', { bot_id: 7 });
  trackEvent('logout');
  await settle();
  expect(toFirebase()).toEqual([
    ['logEvent', 'user_first_5_message_sent', { bot_id: 7 }],
    ['logEvent', 'logout', {}],
  ]);
  expect(toMixpanel()).toEqual([
    ['track', 'user_first_5_message_sent', { bot_id: 7 }],
    ['track', 'logout', undefined],
  ]);
  expect(toSingular()).toEqual([['eventWithArgs', 'user_first_5_message_sent', { bot_id: 7 }]]);
});

test('a build that registers no events calls no vendor', async () => {
  buildConfig.REGISTER_EVENTS = false;
  trackEvent('onboarding_completed');
  await identify('uid', 857);
  setUserProperties({ campaign: 'spring' });
  reset();
  await flushAnalytics();
  await logFBViewedContent('857');
  // Reads the raw entries instead of the filtered readers, so even an 'initialize' call would fail
  // the test.
  expect(logs.flatMap((log) => log.entries())).toEqual([]);

  // The Singular helper does not look at the switch itself. Keeping quiet in such a build is up to
  // its callers, as reset does by returning early.
  singularUnsetCustomUserId();
  expect(toSingular()).toEqual([['unsetCustomUserId']]);
});

// Firebase needs two steps, since the ids also sit in its default event parameters and would
// otherwise go on being attached to events.
test('every vendor can be made to forget the user', async () => {
  reset();
  await settle();
  expect(toFirebase()).toEqual([
    ['setUserId', null],
    ['setDefaultEventParameters', { tracking_firebase_uid: null, tracking_profile_user_id: null }],
  ]);
  expect(toMixpanel()).toEqual([['reset']]);
  expect(toSingular()).toEqual([['unsetCustomUserId']]);
});

test('a failed flush is told to the caller', async () => {
  await flushAnalytics();
  expect(toMixpanel()).toEqual([['flush']]);
  // Only this one flush fails. A failed initialisation is swallowed, but the rejection of the
  // flush itself has to come through.
  jest.spyOn(mixpanelAnalytics, 'flush').mockRejectedValueOnce(new Error('offline'));
  await expect(flushAnalytics()).rejects.toThrow('offline');
});

// Both halves use the same provider id. With null, Mixpanel and Singular stay untouched; with 857
// they are given the text '857'. The logs are not cleared in between, so the single entries at the
// end also show that the first call added nothing.
test('identification without a backend id concerns only event analytics', async () => {
  await identify('uid', null);
  expect(toFirebase()).toEqual([
    ['setUserId', 'uid'],
    ['setDefaultEventParameters', { tracking_firebase_uid: 'uid', tracking_profile_user_id: null }],
  ]);
  expect([...toMixpanel(), ...toSingular()]).toEqual([]);

  await identify('uid', 857);
  expect(toMixpanel()).toEqual([['identify', '857']]);
  expect(toSingular()).toEqual([['setCustomUserId', '857']]);
});

// The number 3 goes to Mixpanel unchanged but is left out for Firebase, whose user properties are
// filtered to strings.
test('event analytics takes text properties only', async () => {
  setUserProperties({ campaign: 'spring', clicks: 3 });
  await settle();
  expect(toMixpanel()).toEqual([['setUserProperties', { campaign: 'spring', clicks: 3 }]]);
  expect(toFirebase()).toEqual([['setUserProperty', 'campaign', 'spring']]);
});

// The cached user configuration changes between calls, which shows that the currency is looked up
// for each event: INR before there is a configuration, EUR once it names one.
test('standard app events carry the currency of the configuration and are mirrored', async () => {
  await logFBAchievedLevel(1);
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { location: { currency: 'EUR' } });
  await logFBViewedContent('857');
  queryClient.setQueryData(USER_CONFIG_QUERY_KEY, { location: { currency: '' } });
  await logFBRated('', '857', 4);
  await logFBCompleteRegistration('google', '857');
  await logFBCompletedTutorial('857');

  expect(toFacebook()).toEqual([
    ['logEvent', 'AchievedLevel', { parameters: { Level: 1, Currency: 'INR' } }],
    [
      'logEvent',
      'ViewedContent',
      { parameters: { Success: 1, ContentID: '857', Currency: 'EUR' } },
    ],
    [
      'logEvent',
      'Rated',
      {
        valueToSum: 4,
        parameters: { ContentType: 'rating', ContentID: '857', MaxRatingValue: 5 },
      },
    ],
    [
      'logEvent',
      'CompletedRegistration',
      { parameters: { RegistrationMethod: 'google', ContentID: '857', Currency: 'INR' } },
    ],
    ['logEvent', 'CompletedTutorial', { parameters: { ContentID: '857', Success: 1 } }],
  ]);
  // The mirrors have their own names and parameters. A rating of 4, for instance, is valueToSum
  // for Facebook and rating here, and the currency is not passed on.
  expect(toMixpanel()).toEqual([
    ['track', 'fb_achieved_level', { content_id: 1 }],
    ['track', 'fb_viewed_content', { content_id: '857' }],
    ['track', 'fb_rated', { content_type: 'rating', content_id: '857', rating: 4 }],
    ['track', 'fb_completed_registration', { registration_method: 'google', content_id: '857' }],
    ['track', 'fb_completed_tutorial', { content_id: '857' }],
  ]);
});
