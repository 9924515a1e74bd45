import {Text, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

export function App() {
  return (
    <View style={{flex: 1, backgroundColor: '#0B0910', alignItems: 'center', justifyContent: 'center'}}>
      <Animated.View entering={FadeIn}>
        <Text style={{color: 'white'}}>Lumvexa</Text>
      </Animated.View>
    </View>
  );
}
