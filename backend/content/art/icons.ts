/*
 * Holds a drawing function for each icon name. Each starts with a disc in two colours, which fills
 * a square of 100 by 100, and lays a pale symbol over it. They are functions, so nothing is drawn
 * until one is called, and by then the disc helper at the end is defined.
 */
import { circle, line, linear, rect, shape } from './svg';

/** Round pictures for the rows that the app's configuration describes. */
export const ICONS: Record<string, () => string> = {
  chat: () =>
    disc('#FF8A6B', '#C8344F') +
    shape(
      'M26,34 C26,26 32,22 40,22 H60 C68,22 74,26 74,34 V50 C74,58 68,62 60,62 H48 L34,74 V62 C29,60 26,56 26,50 Z',
      '#FFF6EA',
    ) +
    circle(40, 42, 4, '#E5534F') +
    circle(50, 42, 4, '#E5534F') +
    circle(60, 42, 4, '#E5534F'),
  story: () =>
    disc('#8C7CE8', '#43308C') +
    shape(
      'M50,32 C42,25 30,25 22,28 V70 C30,67 42,67 50,74 C58,67 70,67 78,70 V28 C70,25 58,25 50,32 Z',
      '#FFF6EA',
    ) +
    line('M50,33 V72 M30,38 h10 M30,47 h12 M60,38 h10 M58,47 h12', '#6B55C4', 3.5),
  // The lines on the pencil repeat the disc's darker colour, so they look like gaps through which
  // the disc shows.
  create: () =>
    disc('#FFC65C', '#E0702E') +
    shape('M30,70 L34,54 L62,26 C66,22 78,34 74,38 L46,66 Z', '#FFF6EA') +
    line('M35,55 L45,65 M58,30 L70,42', '#E0702E', 3.5),
  spark: () =>
    disc('#5FD0B4', '#1F6F7C') +
    shape('M46,20 L53,42 L75,49 L53,56 L46,78 L39,56 L17,49 L39,42 Z', '#FFF6EA') +
    shape('M72,20 L75,29 L84,32 L75,35 L72,44 L69,35 L60,32 L69,29 Z', '#FFE39A'),
  draft: () =>
    disc('#7FB4F5', '#2B4FA8') +
    rect(30, 22, 40, 56, '#FFF6EA', 'rx="6"') +
    line('M39,36 h22 M39,46 h22 M39,56 h12', '#4A76CC', 4),
};

/**
 * The gradient runs from corner to corner, light at the top left.
 */
const disc = (light: string, dark: string) =>
  circle(50, 50, 50, linear([light, dark], [0, 0, 1, 1]));
