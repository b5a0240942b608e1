import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

// The least that an app of these packages can be. The home screen is measured against it.

const Stack = createStackNavigator()
const Page = () => <Text testID="ready">Hello</Text>

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Page" component={Page} />
    </Stack.Navigator>
  </NavigationContainer>
))
