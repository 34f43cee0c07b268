import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { TabName } from '@/config/routeNames';
import { onBackPress } from '@/platform/input/backPress';
import { goBackOrToTab } from './goBackOrToTab';

/** The action of a screen's back arrow. The system's back button does the same while it is in front. */
export function useScreenBack(tab?: TabName): () => void {
  const navigation = useNavigation();
  const goBack = () => goBackOrToTab(navigation, tab);
  useFocusEffect(() =>
    onBackPress(() => {
      goBack();
      return true;
    }),
  );
  return goBack;
}
