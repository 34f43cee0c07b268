import type { ComponentType } from 'react';
import { Path } from 'react-native-svg';
import { LineIcon, type LineIconProps } from '@/components/icons/lineIcons';

export type RowDrawing = ComponentType<LineIconProps>;

const OUTLINES = {
  account_settings:
    'M10 2.5h4l.6 2.7 2 1.1 2.6-.8 2 3.5-2 1.9v2.2l2 1.9-2 3.5-2.6-.8-2 1.1-.6 2.7h-4l-.6-2.7-2-1.1-2.6.8-2-3.5 2-1.9v-2.2L2.8 9l2-3.5 2.6.8 2-1.1ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z',
  faq: 'M12 2.5a9.5 9.5 0 0 0-8.3 14.1L2.5 21.5l4.9-1.2A9.5 9.5 0 1 0 12 2.5ZM9.4 9.5a2.7 2.7 0 1 1 4.1 2.3c-.9.6-1.5 1-1.5 2M12 16.7v.1',
  logout: 'M10 3H6a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h4M9 12h12M16.5 7.5 21 12l-4.5 4.5',
  message_history:
    'M6 3.5h12a3.5 3.5 0 0 1 3.5 3.5v7.5A3.5 3.5 0 0 1 18 18H8l-5.5 3.5V7A3.5 3.5 0 0 1 6 3.5ZM7.5 8.7h9M7.5 12.8h5.5',
  rate_app: 'm12 2.7 2.9 6 6.6.9-4.8 4.6 1.2 6.6-5.9-3.2-5.9 3.2 1.2-6.6L2.5 9.6l6.6-.9Z',
  refund_policy:
    'M9.5 19h-4a3 3 0 0 1-3-3V7.5a3 3 0 0 1 3-3h13a3 3 0 0 1 3 3V12M2.5 9.5h19M21.5 18h-8M16.5 15l-3 3 3 3',
  support:
    'M3.5 13v-1.5a8.5 8.5 0 0 1 17 0V13M3.5 12.5H7V18H5.5a2 2 0 0 1-2-2ZM20.5 12.5H17V18h1.5a2 2 0 0 0 2-2ZM19 18c0 2.3-2 3.5-6.5 3.5',
  terms: 'M12 2.5 4 5.5v6c0 4.7 3.2 8.4 8 10 4.8-1.6 8-5.3 8-10v-6ZM8.6 11.9l2.4 2.4 4.5-4.6',
};

/** The app's own drawings, by the id of their row. */
export const MENU_ROW_DRAWINGS: ReadonlyMap<string, RowDrawing> = new Map(
  Object.entries(OUTLINES).map(([id, outline]) => [
    id,
    (props: LineIconProps) => (
      <LineIcon {...props} width={1.8}>
        <Path d={outline} />
      </LineIcon>
    ),
  ]),
);
