/** A ring of dots in a 100 × 100 box that grow and brighten clockwise; turning it makes it spin. */
export const SPINNER_BOX = 100;
export const SPINNER_TURN_MS = 1000;

const COUNT = 8;
const RING_RADIUS = 38;

export const SPINNER_DOTS = Array.from({ length: COUNT }, (_, index) => {
  const angle = (index / COUNT) * 2 * Math.PI - Math.PI / 2;
  return {
    x: SPINNER_BOX / 2 + RING_RADIUS * Math.cos(angle),
    y: SPINNER_BOX / 2 + RING_RADIUS * Math.sin(angle),
    radius: 5 + index * 0.6,
    opacity: 0.15 + (0.85 * index) / (COUNT - 1),
  };
});
