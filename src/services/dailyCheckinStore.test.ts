/*
 * Checks that an unseen reward outlives a restart, and that one the server repeats is neither
 * shown twice nor left unreported.
 */
import { apiService } from './api/apiService';
import { closeCheckin, receiveCheckin, useDailyCheckinStore } from './dailyCheckinStore';

test('a reward that nobody has seen yet is announced again after a restart', () => {
  const afterRestart = () => {
    let state = {};
    // A fresh copy of the module reads the stored announcement again as it loads, which is what a
    // restart does.
    jest.isolateModules(() => {
      state = jest.requireActual('./dailyCheckinStore').useDailyCheckinStore.getState();
    });
    return state;
  };
  useDailyCheckinStore.getState().arm({ title: 'Coins!', coin_amount: 5 });
  expect(afterRestart()).toMatchObject({ pending: true, title: 'Coins!', coinAmount: 5 });
  useDailyCheckinStore.getState().dismiss();
  expect(afterRestart()).toMatchObject({ pending: false, title: undefined });
});

test('a reward that the server repeats is shown once, and reported until that arrives', async () => {
  const syncEvents = jest.spyOn(apiService, 'syncEvents').mockRejectedValue(new Error('Offline'));
  const state = () => useDailyCheckinStore.getState();
  const reward = { title: 'Coins!', event: 'seen-on-monday' };
  receiveCheckin(reward);
  const { openNonce } = state();
  // The event equals the stored one, so the card is not armed again and `openNonce` stays.
  receiveCheckin(reward);
  expect(state()).toMatchObject({ pending: true, openNonce });

  closeCheckin();
  receiveCheckin(reward);
  expect(state().pending).toBe(false);
  // The first report comes from closing the card, the second from the repeated reward.
  expect(syncEvents.mock.calls).toEqual([[['seen-on-monday']], [['seen-on-monday']]]);

  receiveCheckin({ ...reward, event: 'seen-on-tuesday' });
  expect(state().pending).toBe(true);
});
