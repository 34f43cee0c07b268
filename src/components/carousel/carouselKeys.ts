export interface CarouselCommands {
  onOpen: () => void;
  /** Absent for a single card. */
  onStep?: (direction: 1 | -1) => void;
}

/** Phones have the accessibility actions for this. */
export function carouselKeys(_commands: CarouselCommands): object {
  return {};
}
