export const SPRING_REST_DISTANCE = 0.1;
/** In points a second. */
const SPRING_REST_SPEED = 1;

/** In seconds. A late frame counts as no more than `MAX_STEP`, or the spring would fly apart. */
const FIRST_STEP = 1 / 60;
const MAX_STEP = 1 / 30;

export interface BoundedSpring {
  stiffness: number;
  damping: number;
  lower: number;
  upper: number;
}

export interface SpringState {
  position: number;
  velocity: number;
}

export function isAtRest({ position, velocity }: SpringState, goal: number): boolean {
  'worklet';
  return (
    Math.abs(position - goal) <= SPRING_REST_DISTANCE && Math.abs(velocity) <= SPRING_REST_SPEED
  );
}

/** One frame of a chase. `elapsedMs` is null in its first. */
export function springStep(
  from: SpringState,
  goal: number,
  elapsedMs: number | null,
  { stiffness, damping, lower, upper }: BoundedSpring,
): SpringState & { isResting: boolean } {
  'worklet';
  const step = elapsedMs ? Math.min(elapsedMs / 1000, MAX_STEP) : FIRST_STEP;
  const force = -stiffness * (from.position - goal) - damping * from.velocity;
  const velocity = from.velocity + force * step;
  const position = from.position + velocity * step;

  if (isAtRest({ position, velocity }, goal)) {
    return { position: goal, velocity: 0, isResting: true };
  }
  if (position < lower)
    return { position: lower, velocity: Math.max(velocity, 0), isResting: false };
  if (position > upper)
    return { position: upper, velocity: Math.min(velocity, 0), isResting: false };
  return { position, velocity, isResting: false };
}
