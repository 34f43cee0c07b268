/*
 * Runs whole coin flights under fake timers, and checks the angles and anchors that they are built
 * from. `launch` makes a swarm through its hook, starts a flight and records the callbacks. The
 * tests then advance the time, or interrupt the flight, and read the coins through `looksOf`, as
 * the layer does when it draws them.
 */
import { act, renderHook } from '@testing-library/react';
import type { HostInstance } from 'react-native';
import * as layout from '@/components/layout/measureInColumn';
import { S, windowHeight, windowWidth } from '@/platform/display/scaling';
import {
  cancelCoinFlight,
  looksOf,
  resetCoinFlight,
  runCoinFlight,
  useCoinFlightSwarm,
} from './coinFlight';
import { coalesceFlightAnchors, measureNodeInWindow, rectCentreInLayer } from './flightAnchors';
import { COIN_FLIGHT_SHAPE_POP, COIN_FLIGHT_SHAPE_RING, coinPath } from './flightPath';

// The test's page has no width, which would scale every size to nothing.
jest.mock('@/platform/display/scaling', () => ({
  ...jest.requireActual('@/platform/display/scaling'),
  S: (size: number) => size,
}));

/**
 * The async form also lets pending promises run between timers, and `act` applies the React
 * updates that follow.
 */
const run = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const WAY = { startX: 10, startY: 20, targetX: 300, targetY: 500 };

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function launch() {
  const { result, unmount } = renderHook(() => useCoinFlightSwarm());
  const coins = result.current;
  const heard: string[] = [];
  runCoinFlight(coins, {
    ...WAY,
    onArrive: () => heard.push('arrived'),
    onComplete: () => heard.push('completed'),
  });
  const looks = () => coins.map(looksOf);
  return { coins, heard, unmount, looks, opacities: () => looks().map(({ opacity }) => opacity) };
}

// The default timing lands at 300 + 950 = 1250 ms and has faded at 1450 ms. The checks at 1200,
// 1350 and 1600 ms lie on either side of these moments.
test('the coins land around the target, fade, and report each once', async () => {
  const { heard, looks, opacities } = launch();
  await run(1200);
  expect(heard).toEqual([]);
  expect(opacities()).toEqual([1, 1, 1, 1, 1]);
  await run(150);
  expect(heard).toEqual(['arrived']);
  await run(250);
  expect(heard).toEqual(['arrived', 'completed']);
  expect(opacities()).toEqual([0, 0, 0, 0, 0]);
  // The coins end on a circle of 6 points around the target, not on the target itself.
  for (const { x, y } of looks()) expect(Math.hypot(x - 300, y - 500)).toBeCloseTo(S(6));
});

type Flight = ReturnType<typeof launch>;
// The last column is the opacity long after the interruption. Cancelling and unmounting freeze the
// clock at about 600 ms, in mid-flight, so the coins stay visible. A reset hides them, and a
// replacement flight has run to its end and faded within the 3000 ms.
test.each([
  ['cancelled', ({ coins }: Flight) => cancelCoinFlight(coins), 1],
  ['reset', ({ coins }: Flight) => resetCoinFlight(coins, 0, 0), 0],
  ['replaced', ({ coins }: Flight) => runCoinFlight(coins, WAY), 0],
  ['left by its owner', ({ unmount }: Flight) => unmount(), 1],
])('a flight that is %s calls nobody back', async (_name, interrupt, opacity) => {
  const flight = launch();
  await run(600);
  interrupt(flight);
  await run(3000);
  expect(flight.heard).toEqual([]);
  expect(flight.opacities()).toEqual(Array(5).fill(opacity));
});

test('without coins a flight is over at once', () => {
  const heard: string[] = [];
  runCoinFlight([], { ...WAY, onArrive: () => heard.push('a'), onComplete: () => heard.push('c') });
  expect(heard).toEqual(['a', 'c']);
});

// Five coins in a ring stand 72 degrees apart, and in a fan 30 degrees apart around 270, which is
// up because y grows downwards. A single coin of a fan bursts to 180, straight away from the
// target.
test.each([
  ['a ring', COIN_FLIGHT_SHAPE_RING, [36, 108, 180, 252, 324]],
  ['a fan', COIN_FLIGHT_SHAPE_POP, [210, 240, 270, 300, 330]],
  ['a fan of one', COIN_FLIGHT_SHAPE_POP, [180]],
])('%s on its way to the right bursts at its angles', (_name, shape, degrees) => {
  const angles = degrees.map((_, index) => {
    const { burst } = coinPath(index, degrees.length, { x: 0, y: 0 }, { x: 99, y: 0 }, shape);
    // `atan2` gives angles from -180 to 180, so a full turn is added before the remainder: -90
    // becomes 270.
    return Math.round((Math.atan2(burst.y, burst.x) * 180) / Math.PI + 360) % 360;
  });
  expect(angles).toEqual(degrees);
});

test('a view without a size, or one that never answers, has no place', async () => {
  const view = {} as HostInstance;
  jest
    .spyOn(layout, 'measureInColumn')
    .mockResolvedValueOnce({ x: 1, y: 2, width: 0, height: 9 })
    .mockReturnValueOnce(new Promise(() => {}));
  expect(await measureNodeInWindow(view)).toBeNull();
  // The promise is not awaited here, since its time limit passes only when the fake clock is
  // advanced.
  const silent = measureNodeInWindow(view);
  await run(400);
  expect(await silent).toBeNull();
});

test('only the source of a flight must be known', () => {
  const source = { x: 100, y: 200, width: 40, height: 40 };
  expect(coalesceFlightAnchors({ target: source }, {})).toBeNull();
  expect(coalesceFlightAnchors({}, { source })).toEqual({
    source,
    layer: { x: 0, y: 0, width: windowWidth, height: windowHeight },
    target: { x: windowWidth - S(64), y: S(52), width: S(28), height: S(28) },
  });
  // The centre is 100 + 20 by 200 + 20, and the layer's own offset of 50 comes off y, which leaves
  // 170.
  expect(rectCentreInLayer(source, { x: 0, y: 50 })).toEqual({ x: 120, y: 170 });
});
