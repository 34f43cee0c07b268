import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/** One line of text: what the stack itself costs. */
function EmptyApp() {
  return (
    <View>
      <Text role="heading">Empty</Text>
    </View>
  );
}

registerRootComponent(EmptyApp);
