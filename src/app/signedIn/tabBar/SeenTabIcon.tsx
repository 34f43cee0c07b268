import { type ComponentType, createContext, use } from 'react';
import type { TabIconProps } from './tabIcons';

/** The route name of the tab that is selected in the bar. */
export const SelectedTabContext = createContext<string | undefined>(undefined);

interface SeenTabIconProps extends TabIconProps {
  tab: string;
  Icon: ComponentType<TabIconProps>;
}

/** The kit lays a selected icon over a plain one and hides one of the two: that one is not drawn. */
export function SeenTabIcon({ tab, Icon, ...props }: SeenTabIconProps) {
  const isSelected = use(SelectedTabContext) === tab;
  return props.focused === isSelected ? <Icon {...props} /> : null;
}
