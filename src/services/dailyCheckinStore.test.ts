import { useDailyCheckinStore } from './dailyCheckinStore';

test('a reward that nobody has seen yet is announced again after a restart', () => {
  const afterRestart = () => {
    let state = {};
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
